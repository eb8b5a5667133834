/*
 * Sculpts a princess in wide white sleeves who holds a glowing paper lantern in a garden at night.
 * Both robes are cut from the same trunk, and the sashes, the arms and the gold ornament then rest
 * on the outer one. The hanging sleeves are separate solids with a hand-made field, one builder
 * serving both sides by sign. The lantern is modelled around its own origin and then placed
 * between the hands, with a nearby warm lamp to cast its light.
 */
import {
  arms,
  cap,
  cord,
  eggAt,
  flower,
  garment,
  gold,
  head,
  locks,
  noise,
  outline,
  pin,
  place,
  plain,
  rgb,
  ring,
  rod,
  type Solid,
  satin,
  scalp,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(916, () => {
  const face = head({
    skin: '#f6d8bc',
    jaw: 0.92,
    chin: 0.72,
    cheeks: 1.05,
    blush: 0.9,
    nose: { long: 0.78, wide: 0.85, tip: 0.82, up: 0.5 },
    eyes: {
      iris: '#3a241c',
      up: 0.66,
      low: 0.62,
      tilt: 0.45,
      lashes: 0.9,
      gaze: [-0.3, -0.45],
      shade: '#d88a78',
    },
    brows: { at: [0.45, 0.48, 0.33], thick: 0.62, color: '#2a2024' },
    mouth: { smile: 0.85, wide: 0.7, full: 1.05, lips: '#cf3a44' },
  })
  // Both robes start from the body, so their thickness decides which is outside: 0.12 for the
  // white one against 0.05 for the red. The white neckline is also wider, 0.72 against 0.52 at the
  // top, and this leaves a red band in view. Keep both differences or the inner robe vanishes.
  const black = strands('#221e2a', { gloss: 0.62 }),
    white = satin('#faf7f4'),
    body = trunk({ neck: 0.84, shoulders: 0.84, chest: 0.82, bust: 0.5 }),
    inner = garment(
      body,
      '0.1,-2.6! 0.52,-1.6! 3,-1.6! 3,-7! -3,-7! -3,-1.6! -0.52,-1.6! -0.05,-2.5!',
      0.05,
      plain('#e2566a'),
      { side: 0 },
    ),
    robe = garment(
      body,
      '0.18,-3! 0.72,-1.6! 3,-1.6! 3,-7! -3,-7! -3,-1.6! -0.72,-1.6! -0.08,-2.85!',
      0.12,
      white,
      { side: 0, relief: (x, y, z) => 0.1 * noise(x * 2.6 + y, y * 0.5, z) },
    )
  /** A sleeve as wide as a wing hangs from the arm, with blossoms at its hem. */
  const wing = (s: number): Solid => {
    // The flat shape of the sleeve as seen from the front. Multiplying x by s mirrors it, so one
    // list of points serves both sides.
    const fall = outline(
      `${s * 0.35},-2.75! ${s * 0.95},-2.35 ${s * 1.75},-2.3 ${s * 2.05},-3.4 ${s * 1.95},-5 ${s * 0.95},-5 ${s * 0.5},-4.1 ${s * 0.28},-3.3`,
    )
    return {
      field: (x, y, z) => {
        // The ripple fades in with depth: none above y = -2.6, half at -3.1, full from -3.6 down,
        // so the cloth stays smooth near the arm. The sheet also slopes back as it goes out, its
        // middle lying near z = 1.15 at the body and 0.31 at x = 2 before the ripple. Here u
        // measures across the outline and v through the cloth, both drawn in by 0.16 to make room
        // for the rounding.
        const wave = 0.09 * Math.sin(x * 7 + y * 0.7) * Math.min(1, Math.max(0, -2.6 - y)),
          [u, v] = [fall(x, y) + 0.16, Math.abs(z - 1.15 + Math.abs(x) * 0.42 + wave) - 0.16]
        // Joins the two distances into a slab and then grows it by 0.16, which rounds the rim. On
        // the outline at mid-thickness u is 0.16 and v is -0.16, so the result is 0 and the
        // outline keeps its size. Well inside it, the cloth reaches 0.32 either side of its
        // middle.
        return (Math.min(Math.max(u, v), 0) + Math.hypot(Math.max(u, 0), Math.max(v, 0)) - 0.16) * 0.8
      },
      // The noise is read at a fixed third coordinate, so a blossom has the same place on the
      // front and the back of the cloth. Raising 0.66 thins the blossoms out, and -3.2 keeps them
      // to the lower part.
      look: (x, y) => (y < -3.2 && noise(x * 3.4, y * 3.4, 4) > 0.66 ? plain('#f3a7b4') : white),
      // Noise runs about eight times faster across than down, which draws it out into long hanging
      // folds.
      relief: (x, y, z) => 0.05 * noise(x * 5, y * 0.6, z),
    }
  }
  const lantern = [
    {
      field: eggAt([0, 0, 0], [0.62, 0.56, 0.62]),
      // Light is strongest at the lantern's waist, 1.9, and drops to about 1.28 at the poles,
      // where |y| is 0.56. The colour switches to the deeper orange above y = 0.2.
      look: (_x: number, y: number) => ({
        color: rgb(y > 0.2 ? '#ffb85c' : '#ffd484'),
        gloss: 0.1,
        glow: 1.9 - Math.abs(y) * 1.1,
      }),
      // The abs makes rounded ribs with sharp grooves between them, one about every 0.12 of
      // height.
      relief: (_x: number, y: number) => 0.03 * Math.abs(Math.sin(y * 26)),
    },
    { field: ring([0, 0.53, 0], 0.2, 0.055), look: plain('#3a2228', { gloss: 0.6 }) },
    { field: ring([0, -0.53, 0], 0.2, 0.055), look: plain('#3a2228', { gloss: 0.6 }) },
  ]
  // The two hands are posed with mirrored x values and the same finger numbers. Change one and the
  // other must follow, or the lantern is no longer held evenly.
  const arm = arms({ look: face.flesh, sleeve: white, on: robe })
  // The long locks stay outside the head's group, so they hang over the robe and do not swing when
  // the head is turned. The warm lamp is placed by hand near the lantern and does not follow it.
  // In the backdrop, the stroked circle covers the cut edge of the moon gate, so their centres
  // must agree.
  return {
    zoom: 184,
    eyes: [318, 420],
    solids: [
      place(
        { turn: -13, tilt: 7, nod: 8 },
        face.solids,
        cap(face.skull, black, { line: [0.95, 0.58, 0.05, -0.5, -0.7], thick: 0.1, flow: 'side', part: 0 }),
        // a comb with flowers
        place(
          { at: [0.82, 0.72, 0.52], turn: 52, nod: -22 },
          place({ size: 0.62 }, flower(0.5, 7, plain('#ff8fa6', { soak: 0.7 }), gold)),
          place({ at: [0.28, -0.2, 0], size: 0.4 }, flower(0.5, 7, plain('#ffd0d8', { soak: 0.7 }), gold)),
          { field: rod([0.05, -0.3, 0.05], [0.05, -0.75, 0.05], 0.012), look: gold },
          { field: rod([0.05, -0.75, 0.05], [0.05, -0.78, 0.05], 0.05), look: gold },
          { field: rod([0.2, -0.3, 0.05], [0.2, -0.62, 0.05], 0.012), look: gold },
          { field: rod([0.2, -0.62, 0.05], [0.2, -0.65, 0.05], 0.05), look: gold },
        ),
        [-1, 1].map(s =>
          locks(
            8,
            [
              `${s * 4},80,.02 ${s * 26},64,.08 ${s * 48},36,.1 ${s * 62},6,.1 ${s * 68},-24,.13 ${s * 74},-50,.2`,
              `${s * 5},84,.02 ${s * 80},60,.1 ${s * 110},32,.14 ${s * 112},0,.16 ${s * 110},-30,.2 ${s * 105},-52,.3`,
            ],
            [0.07, 0.15, 0.16, 0.16, 0.17, 0.17],
            black,
            { on: scalp(face.skull), wild: 0.02 },
          ),
        ),
      ),
      // very long hair falls over her shoulders
      [-1, 1].map(s =>
        locks(
          7,
          [
            `${s * 0.72},0.1,0.25 ${s * 0.74},-1.1,0.36 ${s * 0.78},-1.9,0.4 ${s * 0.85},-2.8,0.62 ${s * 0.8},-3.8,0.7 ${s * 0.75},-4.8,0.7`,
            `${s * 0.98},0.2,-0.3 ${s * 1.14},-1.1,-0.1 ${s * 1.3},-1.9,0.15 ${s * 1.4},-2.8,0.42 ${s * 1.4},-3.8,0.5 ${s * 1.35},-4.8,0.5`,
          ],
          [0.05, 0.16, 0.17, 0.16, 0.15, 0.14],
          black,
          { core: [0, -2, -3], wild: 0.03 },
        ),
      ),
      { field: body, look: face.flesh },
      inner,
      robe,
      cord(robe.field, '-0.72,-1.6 -0.45,-2.2 0.1,-2.95 0.5,-3.4', 0.13, satin('#f3d3da'), { flat: 0.3 }),
      cord(robe.field, '0.72,-1.6 0.5,-2.2 0.18,-2.9', 0.13, satin('#f3d3da'), { flat: 0.3 }),
      cord(robe.field, '-2,-3.75 0,-3.85 2,-3.75', 0.34, satin('#d2485c'), { flat: 0.25 }),
      [-1, 1].map(wing),
      place({ at: [0, -2.95, 1.7] }, lantern),
      arm(-1, '-0.72,-3.3,1.45 0.9,0.25,0.35 0.35,0.75,0.2', [0.3, 0.25, 0.25, 0.28, 0.32, 0.5]),
      arm(1, '0.72,-3.3,1.45 -0.9,0.25,0.35 -0.35,0.75,0.2', [0.3, 0.25, 0.25, 0.28, 0.32, 0.5]),
      pin(robe.field, 0, -3.8, { field: eggAt([0, 0, 0], [0.1, 0.1, 0.07]), look: gold }),
    ],
    lamps: [
      { from: [-0.3, -2.2, 2.75], color: '#ffc276', power: 4.2, near: true, soft: 0.8 },
      { from: [-3, 2.4, 4], color: '#e4e4ff', power: 0.75, soft: 0.5 },
      { from: [4, 2, -2.5], color: '#6a9aff', power: 1.8, bare: true },
      { from: [-4, 2, -2.5], color: '#6a9aff', power: 1, bare: true },
    ],
    sky: '#8a94c0',
    ground: '#8a6a60',
    air: 0.45,
    behind:
      air([0, '#0c1834'], [0.6, '#16304a'], [1, '#142430']) +
      // a garden at night: a round moon gate, blossoms, fireflies
      shape('M-20 -20H660V1216H-20ZM330 130A330 330 0 1 0 331 130Z', '#1f2a4c', 'fill-rule="evenodd"') +
      `<circle cx="330" cy="460" r="336" fill="none" stroke="#3a4a7c" stroke-width="18"/>` +
      oval(430, 250, 52, 52, '#eef2ff') +
      glow(430, 250, 260, '#9ab8ff', 0.6) +
      line('M-20 220C120 240 200 190 290 90M90 236C130 160 150 120 210 90', '#3a2836', 11) +
      scatter(6, 70, r =>
        oval(
          r() * 290,
          60 + r() * 190,
          9 + r() * 10,
          8 + r() * 8,
          r() < 0.5 ? '#f6a9bd' : '#d87a9a',
          'opacity=".8"',
        ),
      ) +
      scatter(8, 22, r => glow(r() * 640, 420 + r() * 700, 12 + r() * 22, '#ffe08a')) +
      corners(0.5),
    haze: 6,
  }
})
