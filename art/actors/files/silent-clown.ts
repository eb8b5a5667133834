/*
 * Sculpts a sad comedian in a tight checked jacket with a broken umbrella, in front of a grey
 * stage curtain. Clothing is cut on a narrow trunk, and one pattern function colours jacket,
 * lapels and sleeves alike. The jacket's button is the centre of the design: the outline, the
 * creases and the pinned button share the point 0,-3.72. The umbrella is built around its own
 * origin and handed to the arm, which holds it.
 */
import {
  arms,
  button,
  cap,
  cord,
  flower,
  garment,
  hat,
  head,
  locks,
  noise,
  on,
  outline,
  pin,
  pipe,
  place,
  plain,
  ring,
  scalp,
  strands,
  trunk,
  turnery,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, rect, scatter } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(903, () => {
  // Brow and mouth do the sadness: smile is negative, and the two forehead creases peak in the
  // middle, at 0.62 against 0.68 and at 0.75 against 0.8.
  const face = head({
    skin: '#f3e2d6',
    long: 1.14,
    wide: 0.92,
    jaw: 0.84,
    chin: 0.95,
    cheeks: 0.85,
    blush: 0.2,
    ears: 1.25,
    nose: { long: 1.1, wide: 0.95, tip: 1.1 },
    eyes: { iris: '#3a3030', size: 1.08, up: 0.8, low: 0.8, tilt: -0.7, shade: '#4a3a3a', gaze: [0.1, 0.15] },
    brows: { at: [0.56, 0.46, 0.26], thick: 1.1, color: '#1c1818' },
    mouth: { smile: -0.7, wide: 0.7, full: 0.9, lips: '#5a2c2c' },
    lines: ['-0.3,0.68 0,0.62 0.3,0.68', '-0.25,0.8 0,0.75 0.25,0.8'].map(line => [line, 0.9]),
  })
  const black = strands('#2a2422'),
    straw = plain('#f0dca8', { gloss: 0.2 }),
    dark = plain('#3a3434')
  // Returns the cloth at a point from x and y alone, so the pattern goes straight through in depth
  // instead of wrapping around the body.
  const checks = (x: number, y: number) => {
    // Stripes repeat every third of a unit, half on and half off. The whole numbers 30 and 60 keep
    // the remainder positive; without them the stripes would mirror at 0. For x 0.1 the remainder
    // is 0.3, on; for x 0.2 it is 0.6, off.
    const [a, b] = [Math.abs((x * 3 + 30) % 1) < 0.5, Math.abs((y * 3 + 60) % 1) < 0.5]
    // Where stripes cross the cloth is darkest, under a single stripe it is middling, elsewhere
    // pale.
    return plain(a && b ? '#4a4444' : a || b ? '#9a9088' : '#e8dccc', { fuzz: 0.3 })
  }
  // The jacket's two halves meet between -3.62 and -3.82, a bridge 0.2 high that holds the button;
  // above and below it the edges fall away and show the shirt.
  const body = trunk({ shoulders: 0.84, chest: 0.88, belly: 0.92, neck: 0.82 }),
    shirt = garment(body, undefined, 0.04, plain('#faf4ea'), { side: 0 }),
    // buttoned once, and far too tight there
    jacket = garment(
      body,
      '0,-3.62! 0.35,-2.6 0.62,-1.7! 2.5,-1.5! 2.5,-6! 0.7,-6! 0.5,-4.6 0,-3.82! -0.5,-4.6 -0.7,-6! -2.5,-6! -2.5,-1.5! -0.62,-1.7! -0.35,-2.6',
      0.1,
      checks,
      {
        side: 0,
        relief: (x, y, z) => {
          // Angle around the button. Move the 3.72 here and below together with the pin and the
          // outline, or the creases will pull towards an empty spot.
          const a = Math.atan2(y + 3.72, x)
          // The first noise changes with angle alone, so its ridges run out from the button like
          // rays. They fade with distance, from 0.09 to about 0.033 one unit away, while the fine
          // weave stays even.
          return (
            0.09 * noise(a * 5, 2, 1) * Math.exp(-Math.hypot(x, y + 3.72)) + 0.02 * noise(x * 4, y * 4, z * 4)
          )
        },
      },
    )
  // The shaft ends at 0.95 and the canopy is placed at that same height, so its tilt of 32 bends
  // the umbrella at the joint. Lengthening the shaft means moving both.
  const umbrella = [
    pipe('0,-1.05,0 0,0.95,0', 0.035, plain('#b89a70')),
    pipe('0,-1.05,0 0.04,-1.28,0 0.18,-1.36,0 0.32,-1.28,0 0.34,-1.12,0', 0.055, plain('#b89a70')),
    // broken in the middle
    place(
      { at: [0, 0.95, 0], tilt: 32 },
      {
        field: turnery(outline('0,-0.15! 0.12,-0.1 0.26,0.2 0.13,1 0.03,1.45 0,1.5!')),
        look: plain('#57505a', { gloss: 0.45 }),
        // The absolute sine of four times the angle gives eight bulges around the canopy with
        // sharp creases between. Height plays no part, so they run its full length.
        relief: (x, _y, z) => 0.07 * Math.abs(Math.sin(Math.atan2(x, z) * 4)),
      },
      { field: ring([0, 0.62, 0], 0.2, 0.03), look: dark },
    ),
  ]
  const arm = arms({ look: face.flesh, sleeve: checks, on: jacket, thick: 0.86, hem: plain('#faf4ea') })
  // The two sets of locks are one set with the sign of the first number flipped; change them in
  // pairs to keep the middle parting even. Curtain strips are 20 wide at steps of 46, so a shift
  // of up to 12 leaves gaps between them.
  return {
    zoom: 180,
    eyes: [322, 470],
    film: ['#17161a', '#fbf8f2'],
    solids: [
      place(
        { turn: 12, tilt: 7 },
        face.solids,
        cap(face.skull, black, { line: [0.95, 0.6, 0.1, -0.4, -0.5], thick: 0.09, part: 0 }),
        locks(
          5,
          ['58,50,.05 72,30,.16 80,12,.24', '88,48,.05 98,26,.16 104,8,.26'],
          [0.1, 0.13, 0.02],
          black,
          { on: scalp(face.skull) },
        ),
        locks(
          5,
          ['-58,50,.05 -72,30,.16 -80,12,.24', '-88,48,.05 -98,26,.16 -104,8,.26'],
          [0.1, 0.13, 0.02],
          black,
          { on: scalp(face.skull) },
        ),
        on(
          1.12,
          { tilt: -9, nod: -4, size: 0.82 },
          hat({
            crown: '0,0.62! 0.86,0.62 0.9,0.56 0.9,0! 0,0!',
            brim: 1.32,
            look: straw,
            band: dark,
            high: 0.3,
            // Rings by distance from the axis show on brim and top, where that distance changes;
            // the term in y gives the upright side its own bands.
            relief: (x, y, z) => 0.02 * Math.sin(Math.hypot(x, z) * 70) + 0.02 * Math.sin(y * 60),
          }),
        ),
      ),
      { field: body, look: face.flesh },
      shirt,
      garment(body, '-0.44,-1.55 0,-1.72 0.44,-1.55 0.4,-1.95! 0,-1.85! -0.4,-1.95!', 0.09, plain('#ffffff')),
      pin(shirt.field, 0, -2.0, {
        // Half the height is 0.05 at the knot and grows by 0.45 of x to about 0.2 at the ends,
        // which makes a bow. The slanted edge rises about 1.1 times too fast, and 0.8 scales it
        // back under 1.
        field: (x, y, z) =>
          Math.max(Math.abs(y) - 0.05 - Math.abs(x) * 0.45, Math.abs(x) - 0.34, Math.abs(z) - 0.07) * 0.8,
        look: dark,
      }),
      jacket,
      garment(jacket.field, '0.6,-1.75! 0.95,-2.0! 0.85,-2.45! 0.62,-2.5! 0.1,-3.5! 0.35,-2.6', 0.04, checks),
      garment(
        jacket.field,
        '-0.6,-1.75! -0.95,-2.0! -0.85,-2.45! -0.62,-2.5! -0.1,-3.5! -0.35,-2.6',
        0.04,
        checks,
      ),
      pin(jacket.field, 0, -3.72, button(0.13, dark)),
      cord(shirt.field, '0,-2.1 0,-6', 0.012, plain('#b8b0a8')),
      pin(
        jacket.field,
        0.68,
        -2.72,
        ...place(
          { at: [0, 0, 0.12], nod: -6 },
          flower(0.62, 17, plain('#ffd23c', { soak: 0.6 }), plain('#4a2c1c')),
        ),
      ),
      arm(-1, '-1.2,-3.45,1.05 1,0.12,0.2 0.1,0,-1', 'fist', umbrella),
      arm(1, '1.3,-4.7,0.3 0,-1,0.2 -1,0,0'),
    ],
    lamps: [
      { from: [-1.4, 1.8, 4], color: '#ffffff', power: 1.25, soft: 0.6 },
      { from: [4, 2, -2.5], color: '#ffffff', power: 1.3, bare: true },
    ],
    sky: '#c8c8c8',
    ground: '#808080',
    air: 0.5,
    behind:
      air([0, '#2c2c2c'], [0.7, '#6a6a6a'], [1, '#3a3a3a']) +
      // the folds of a stage curtain in the limelight
      scatter(2, 15, (r, i) =>
        rect(i * 46 - 10 + r() * 12, 0, 20, 1216, i % 2 ? '#a0a0a0' : '#1c1c1c', 'opacity=".35"'),
      ) +
      glow(330, 420, 520, '#ffffff', 0.55) +
      corners(0.75, '#000000'),
  }
})
