/*
 * Sculpts a musketeer in a plumed hat with a raised sword, before a castle in morning mist. The
 * clothes form a chain in which each layer is cut over the field of the one below: shirt on trunk,
 * tabard on shirt, lace on tabard. Braid and cross are then fixed to the tabard. Hat and feather
 * share one tilt and ride on the turned head, and the sword is given to the arm that holds it.
 */
import {
  arms,
  ball,
  beard,
  blade,
  cap,
  cord,
  curtain,
  feather,
  felt,
  flat,
  garment,
  gold,
  hat,
  head,
  leather,
  moustache,
  on,
  pin,
  place,
  plain,
  ring,
  rod,
  satin,
  silver,
  strands,
  trunk,
  wool,
} from '../../people/sculpt/kit.ts'
import { air, cloud, corners, glow, oval, rect, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(912, () => {
  const face = head({
    skin: '#eebf9e',
    jaw: 0.96,
    chin: 0.88,
    nose: { long: 1.12, wide: 0.95, hook: 0.3 },
    eyes: { iris: '#5a3c20', up: 0.8, low: 0.65, gaze: [0.35, 0] },
    brows: { at: [0.3, 0.4, 0.28], other: [0.38, 0.62, 0.4], thick: 1.05, color: '#3a2218' },
    mouth: { smile: 0.35, skew: 0.7, wide: 0.85, full: 0.85 },
    blush: 0.5,
  })
  // The order matters, since each garment needs the finished field beneath it. Cutting the lace
  // from the body, for instance, would leave it under the leather and the blue wool. The tabard is
  // 1.5 wide either side at the top and 1.25 at the bottom, so the shirt shows beside it.
  const brown = strands('#5c3a26', { gloss: 0.5 }),
    blue = wool('#2a6cc8'),
    white = plain('#fbf6ec', { soak: 0.4 }),
    body = trunk({ shoulders: 1.03, chest: 0.98 }),
    shirt = garment(body, '-3,-1.6! 3,-1.6! 3,-7! -3,-7!', 0.08, leather('#a06a3c'), { side: 0 }),
    tabard = garment(shirt.field, '-1.5,-1.5! 1.5,-1.5! 1.25,-7! -1.25,-7!', 0.07, blue, { side: 0 }),
    lace = garment(
      tabard.field,
      '0,-1.95! 0.3,-1.6! 1.1,-1.65! 1.5,-2.05 1.42,-2.45 1.2,-2.5! 1.08,-2.75 0.8,-2.8! 0.62,-2.98 0.35,-2.95! 0.18,-3.08 0,-2.98! -0.18,-3.08 -0.35,-2.95! -0.62,-2.98 -0.8,-2.8! -1.08,-2.75 -1.2,-2.5! -1.42,-2.45 -1.5,-2.05 -1.1,-1.65! -0.3,-1.6!',
      0.05,
      white,
      {
        // Leaves the lace smooth near the neck and knots it towards the edge. The border is an
        // ellipse around (0, -1.6): the pattern starts below y = -2.58 in the middle and beyond x
        // = 1.225 at the sides. The product of two sines makes a grid of bumps up to 0.04 high,
        // about 0.21 apart.
        relief: (x, y) =>
          Math.hypot(x * 0.8, y + 1.6) > 0.98 ? 0.04 * Math.abs(Math.sin(x * 15) * Math.sin(y * 15)) : 0,
      },
    )
  // The arms join the shirt and not the tabard, and the sleeve repeats the shirt's leather colour.
  // Change both colours together, or a seam appears at the shoulder.
  const arm = arms({ look: leather('#d8b078'), sleeve: leather('#a06a3c'), on: shirt, hem: white })
  // The sword's parts line up on the y axis around the grip, with the pommel at -0.38 and the
  // guard rings at 0.2 and 0.28, and move as one piece with the fist. The cross spreads silver and
  // sets metal to 0, so it looks like stitched cloth. The backdrop is painted in the order of the
  // string: the pale strip from y = 660 to 790 must come after castle and hills to veil them.
  return {
    zoom: 176,
    eyes: [312, 500],
    solids: [
      place(
        { turn: 18, tilt: 4 },
        face.solids,
        cap(face.skull, brown, { line: [0.85, 0.5, 0, -0.4, -0.5], thick: 0.08 }),
        curtain(face.skull, brown, {
          from: 74,
          low: 62,
          count: 10,
          lift: 0.14,
          high: 26,
          width: 0.17,
          tip: 0.2,
          wild: 0.14,
        }),
        beard(face.skin, '-0.1,-0.92! 0.1,-0.92! 0.17,-1.1 0,-1.62! -0.17,-1.1', 0.12, brown),
        moustache(face.skin, brown, '0.03,-0.6,0.05 0.18,-0.6,0.055 0.34,-0.64,0.04 0.5,-0.55,0.012', 0.02),
        on(
          0.74,
          { nod: -7, tilt: -8 },
          hat({
            crown: '0,0.72! 0.75,0.7 0.92,0.5 1.04,0! 0,0!',
            brim: 1.78,
            look: felt('#4a3a44'),
            band: satin('#c8a050'),
            high: 0.16,
            // Turns up one side of the brim. Up to x = 0.5 the shift stays at 0.05, then it climbs
            // to about 0.59 at the edge, 1.78. The front dips slightly instead, to about -0.04.
            // Both max terms start from 0, so the brim bends without a step.
            bend: (x, z) => 0.42 * Math.max(0, x - 0.5) - 0.05 * Math.max(0, z) + 0.05,
          }),
          feather(
            '0.75,0.2,0.95 1.05,0.7,0.8 0.75,1.25,0.35 0,1.45,-0.1 -0.85,1.2,-0.2 -1.4,0.75,-0.1',
            0.3,
            plain('#ffffff', { fuzz: 0.9 }),
          ),
        ),
      ),
      { field: body, look: face.flesh },
      shirt,
      tabard,
      lace,
      cord(tabard.field, '-1.2,-1.7 -1.14,-3 -1.1,-6', 0.035, silver),
      cord(tabard.field, '1.2,-1.7 1.14,-3 1.1,-6', 0.035, silver),
      pin(
        tabard.field,
        -0.52,
        -3.7,
        flat(
          '-0.09,-0.7! 0.09,-0.7! 0.06,-0.08! 0.5,-0.1! 0.5,0.1! 0.06,0.08! 0.09,0.5! 0,0.62! -0.09,0.5! -0.06,0.08! -0.5,0.1! -0.5,-0.1! -0.06,-0.08!',
          0.05,
          { ...silver, metal: 0, gloss: 0.5 },
        ),
      ),
      arm(
        1,
        '1.1,-2.95,1.35 -0.42,-0.9,0.3 -0.15,0.1,-1',
        'fist',
        place(
          { up: [0, 1, 0], front: [0, 0, 1] },
          blade(3.6, 0.055, silver),
          { field: ring([0, 0.28, 0], 0.24, 0.03), look: gold },
          { field: ring([0, 0.2, 0], 0.3, 0.028), look: gold },
          { field: rod([0, -0.3, 0], [0, 0.25, 0], 0.06), look: leather('#3a2420') },
          { field: ball([0, -0.38, 0], 0.1), look: gold },
        ),
      ),
      arm(-1, '-1.45,-4.7,0.5 0.3,-1,0.2 1,0,0'),
    ],
    lamps: [
      { from: [-3, 2.6, 3.8], color: '#fff4de', power: 1.35, soft: 0.35 },
      { from: [4, 2, -2.5], color: '#cfe8ff', power: 1.5, bare: true },
    ],
    sky: '#bcd6f6',
    ground: '#8a8a70',
    air: 0.6,
    behind:
      air([0, '#8cc4f0'], [0.45, '#dff0f4'], [0.6, '#f6efd0']) +
      cloud(2, 480, 160, 420, '#ffffff', 0.7) +
      cloud(9, 90, 300, 300, '#ffffff', 0.6) +
      // a castle beyond the morning mist
      shape('M380 700V470H410V440H440V470H500V380L535 300L570 380V470H640V700Z', '#a9b4d0') +
      shape('M-20 760C160 690 420 700 680 740V1216H-20Z', '#9ac27a') +
      shape('M-20 860C200 800 460 830 680 850V1216H-20Z', '#6f9f5a') +
      scatter(5, 22, r =>
        oval(r() * 640, 800 + r() * 120, 30 + r() * 34, 30 + r() * 30, '#4f8a52', 'opacity=".8"'),
      ) +
      rect(0, 660, 640, 130, '#ffffff', 'opacity=".35"') +
      glow(60, 260, 460, '#fff6d0', 0.8) +
      corners(0.25),
  }
})
