/*
 * Describes a pale count with a candle, in evening dress and a high-collared cape, before a
 * moonlit castle. Shirt, vest and coat are built on the trunk, the mantle on the coat, and the red
 * piping on the mantle, so a change to a lower layer moves those above it. The standing collar is
 * a field of its own, with a look that tells lining from outside. The candle goes with the hand as
 * extra solids of arm, but the lamp that gives its light has fixed scene coordinates and must be
 * moved by hand.
 */
import {
  arms,
  button,
  cap,
  cord,
  eggAt,
  garment,
  gold,
  head,
  lock,
  noise,
  outline,
  pin,
  place,
  plain,
  rgb,
  rod,
  satin,
  silver,
  strands,
  trunk,
  turnery,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(919, () => {
  const face = head({
    skin: '#e6e0e2',
    long: 1.18,
    wide: 0.9,
    jaw: 0.88,
    chin: 0.95,
    cheeks: 0.85,
    ears: 1.1,
    blush: 0,
    nose: { long: 1.2, wide: 0.9, hook: 0.6, tip: 0.9 },
    eyes: { iris: '#a0342c', up: 0.55, low: 0.6, shade: '#7a6a88', gaze: [-0.45, 0], tilt: 0.35 },
    brows: { at: [0.22, 0.5, 0.42], thick: 0.95, color: '#17141c' },
    mouth: { smile: 0.5, skew: 0.4, wide: 0.95, full: 0.55, lips: '#8a3a48' },
    lines: [
      ['0.26,-0.4 0.42,-0.56 0.44,-0.74', 0.7],
      ['-0.26,-0.4 -0.42,-0.56 -0.44,-0.74', 0.7],
    ],
  })
  // Thickness rises from 0.05 through 0.1 to 0.15, so vest covers shirt and coat covers vest. In
  // the vest's relief the sine of y bends the vertical stripes into wavy ones.
  const black = strands('#1f1c28', { gloss: 0.75 }),
    cloth = plain('#2c2a38', { gloss: 0.3, fuzz: 0.4 }),
    white = plain('#f6f4fa'),
    body = trunk({ shoulders: 0.98, chest: 0.92, neck: 0.88 }),
    shirt = garment(body, '-3,-1.5! 3,-1.5! 3,-7! -3,-7!', 0.05, white, { side: 0 }),
    vest = garment(
      body,
      '0,-3.3! 0.55,-1.8! 2,-1.8! 2,-7! -2,-7! -2,-1.8! -0.55,-1.8!',
      0.1,
      satin('#8a1f30'),
      { side: 0, relief: (x, y) => 0.012 * Math.sin(x * 30 + Math.sin(y * 9) * 2) },
    ),
    coat = garment(
      body,
      '0.42,-7! 0.5,-3.4 0.85,-1.7! 3,-1.6! 3,-7! -3,-7! -3,-1.6! -0.85,-1.7! -0.5,-3.4 -0.42,-7!',
      0.15,
      cloth,
      { side: 0 },
    )
  // black outside, red inside; it stands up behind his head
  const cape = {
    // A bowl-shaped shell around the neck, cut off at several planes; values below zero are cloth.
    field: (x: number, y: number, z: number) => {
      // The radius grows with the height above -2.1 and again beyond 0.6 to either side, so the
      // collar flares upwards and outwards.
      const h = Math.max(0, y + 2.1),
        r = 0.95 + h * 0.42 + 0.12 * Math.max(0, Math.abs(x) - 0.6),
        shell = Math.abs(Math.hypot(x * 0.86, (z + 0.1) * 1.05) - r) - 0.035
      // The largest term decides, so a point must pass every cut. The upper edge follows 0.62 *
      // |x| - 0.42: it reaches y 0.32 at x 1.2, while the extra 0.3 lowers it to -0.72 in the
      // middle. The last term opens the front, and further back the higher it gets.
      return (
        Math.max(
          shell,
          -2.4 - y,
          y - 1,
          y + 0.42 - Math.abs(x) * 0.62 + (Math.abs(x) < 0.5 ? 0.3 : 0),
          z - 0.42 + h * 0.1,
        ) * 0.75
      )
    },
    // Repeats the radius from field to find the middle of the cloth, and paints what lies nearer
    // the axis red. At x 0 and y -2.1 the border is 0.95: z -1 gives 0.945 and is lining, z -1.02
    // gives 0.966 and is outside. Keep both formulas equal, or the colours no longer change inside
    // the cloth.
    look: (x: number, y: number, z: number) =>
      Math.hypot(x * 0.86, (z + 0.1) * 1.05) <
      0.95 + Math.max(0, y + 2.1) * 0.42 + 0.12 * Math.max(0, Math.abs(x) - 0.6)
        ? satin('#d01f33')
        : cloth,
  }
  // The noise changes slowly with y and quickly with x, which draws the folds out into long
  // vertical ones. The piping below follows this front edge 0.03 further out, so the two outlines
  // belong together.
  const mantle = garment(
    coat.field,
    '0.75,-1.7! 0.95,-3 1.1,-7! 3,-7! 3,-1.2! -3,-1.2! -3,-7! -1.1,-7! -0.95,-3 -0.75,-1.7!',
    0.12,
    cloth,
    { side: 0, relief: (x, y, z) => 0.15 * noise(x * 4 + z, y * 0.3, z * 2) },
  )
  const arm = arms({ look: face.flesh, sleeve: cloth, on: coat, hem: white })
  // The candle's parts are stacked along y in the grip's coordinates: holder up to 0.2, dish to
  // 0.36, wax from 0.3 to 1.05, flame around 1.3. Overlaps between dish and wax leave no gap.
  return {
    zoom: 180,
    eyes: [318, 430],
    solids: [
      place(
        { turn: -16, tilt: 3, nod: 3 },
        face.solids,
        // hair that grows to a point on the forehead
        { ...cap(face.skull, black, { line: [0.9, 0.55, -0.05, -0.45, -0.55], thick: 0.08, flow: 'back' }) },
        lock('0,0.55,0.93 0,0.78,0.93 0,1.05,0.8 0,1.3,0.45', [0.01, 0.17, 0.34, 0.42], black, {
          flat: 0.28,
          grooves: 7,
        }),
      ),
      { field: body, look: face.flesh },
      shirt,
      vest,
      coat,
      mantle,
      cape,
      cord(mantle.field, '0.78,-1.7 0.98,-3 1.13,-7', 0.05, satin('#d01f33')),
      cord(mantle.field, '-0.78,-1.7 -0.98,-3 -1.13,-7', 0.05, satin('#d01f33')),
      // a white bow and a medal
      [-1, 1].map(s =>
        pin(
          shirt.field,
          0,
          -1.86,
          place(
            { at: [s * 0.2, 0, 0.08], tilt: s * 8 },
            { field: eggAt([0, 0, 0], [0.2, 0.12, 0.07]), look: white },
          ),
        ),
      ),
      pin(shirt.field, 0, -1.86, button(0.08, white)),
      cord(vest.field, '-0.45,-1.8 -0.2,-2.35 0,-2.55 0.2,-2.35 0.45,-1.8', 0.06, satin('#c8202f'), {
        flat: 0.4,
      }),
      pin(
        vest.field,
        0,
        -2.68,
        button(0.17, gold),
        place({ at: [0, 0, 0.07] }, button(0.1, plain('#c81e3a', { gloss: 0.95 }))),
      ),
      [-3.3, -3.7].map(y => pin(vest.field, 0, y, button(0.06, silver))),
      arm(
        1,
        '1.02,-3.4,1.25 -0.85,0.25,0.25 -0.1,0,-1',
        'fist',
        { field: rod([0, -0.25, 0], [0, 0.2, 0], 0.07), look: silver },
        { field: turnery(outline('0,0.2! 0.1,0.2! 0.26,0.3 0.24,0.36! 0,0.32!')), look: silver },
        {
          field: rod([0, 0.3, 0], [0, 1.05, 0], 0.1),
          look: { color: rgb('#fff2da'), soak: 1, gloss: 0.4, glow: 0.15 },
          relief: (x, y, z) => 0.03 * noise(Math.atan2(x, z) * 3, y * 2, 1),
        },
        {
          // The egg is made anew for each point so that its width can depend on y, from about
          // 0.075 at the foot to 0.067 at the tip. The floor of 0.3 matters for points far above,
          // where the width would otherwise reach zero at y 4.67.
          field: (x, y, z) => eggAt([0, 1.3, 0], [0.07 * Math.max(0.3, 1.4 - y * 0.3), 0.19, 0.07])(x, y, z),
          look: { color: rgb('#ffd98a'), glow: 3.4, gloss: 0 },
        },
      ),
    ],
    lamps: [
      { from: [3.4, 2.2, 3], color: '#b4ccff', power: 1.35, soft: 0.25 },
      { from: [0.75, -1.75, 2.2], color: '#ffb45c', power: 1.5, near: true, soft: 0.5 },
      { from: [4, 2.4, -2.4], color: '#9cc0ff', power: 2.2, bare: true },
      { from: [-4, 0.5, -2.4], color: '#7a4aa0', power: 1.3, bare: true },
    ],
    sky: '#7686c4',
    ground: '#4a3858',
    air: 0.48,
    behind:
      air([0, '#10142e'], [0.6, '#2a3064'], [1, '#14142a']) +
      glow(500, 230, 420, '#bcd0ff', 0.8) +
      oval(500, 230, 96, 96, '#f4f6ff') +
      scatter(3, 7, r => {
        const [x, y, s] = [60 + r() * 520, 60 + r() * 330, 12 + r() * 14]
        // A bat is 4 * s wide, so 48 to 104 for s from 12 to 26, and mirrored about x. Drawn after
        // the moon, it shows dark against it.
        return shape(
          `M${x - s * 2} ${y - s}Q${x - s} ${y - s * 0.6} ${x} ${y}Q${x + s} ${y - s * 0.6} ${x + s * 2} ${y - s}Q${x + s * 1.2} ${y + s * 0.5} ${x} ${y + s * 0.6}Q${x - s * 1.2} ${y + s * 0.5} ${x - s * 2} ${y - s}Z`,
          '#0c0e22',
        )
      }) +
      // towers on the rocks
      shape(
        'M-20 1216V640L40 600V430L74 340L108 430V560L150 590V480L180 400L210 480V700L260 760V1216Z',
        '#141630',
      ) +
      shape('M660 1216V760L560 820L470 900L420 1216Z', '#141630') +
      [
        [66, 470],
        [172, 520],
        [80, 650],
      ]
        .map(([x, y]) => oval(x, y, 8, 15, '#ffc060'))
        .join('') +
      line('M-20 900L260 800', '#0c0e22', 8) +
      corners(0.55),
    haze: 4,
  }
})
