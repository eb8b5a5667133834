/*
 * Sculpts a jester with a puppet on one hand and hands the scene to portrait. Looks and small
 * builders come first because the solids reuse them: the coat is cut from the trunk, the hood and
 * its cord follow the skull, and the sleeves need the finished coat. A solid pairs a field,
 * negative inside and zero at the surface, with a look that is either fixed or worked out from the
 * point. The returned object joins the solids with lamps and a painted backdrop.
 */
import {
  arms,
  ball,
  cord,
  eggAt,
  garment,
  gold,
  head,
  lock,
  oneOf,
  outline,
  petals,
  pipe,
  place,
  plain,
  trunk,
  type V3,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, rect, scatter } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(910, () => {
  // The hood and cord read face.skull, and the bare hand and neck read face.flesh, so the head is
  // built first. The two crease paths are one path with x negated; change them together or the
  // cheeks stop matching.
  const face = head({
    skin: '#efc2a2',
    long: 1.06,
    wide: 0.88,
    jaw: 0.8,
    chin: 0.9,
    cheeks: 1.12,
    ears: 1.15,
    blush: 0.9,
    nose: { long: 1.15, wide: 0.95, tip: 1.1, up: 0.9 },
    eyes: { iris: '#4f8f4a', up: 0.75, low: 0.45, gaze: [-0.75, -0.2], tilt: 0.4 },
    brows: { at: [0.36, 0.54, 0.34], other: [0.32, 0.46, 0.32], thick: 0.9, color: '#7a3f1c' },
    mouth: { smile: 1.35, open: 0.42, wide: 1.42, full: 0.75 },
    lines: ['0.24,-0.36 0.5,-0.5 0.56,-0.72', '-0.24,-0.36 -0.5,-0.5 -0.56,-0.72'].map(line => [line, 1.1]),
  })
  // The seam at x = 0 falls to yellow. A bell joins a ball with a very flat egg that sticks out as
  // a rim: for r = 0.15 the egg is 0.168 wide but 0.021 high.
  const red = plain('#d8262f', { fuzz: 0.3 }),
    yellow = plain('#f7c22c', { fuzz: 0.3 }),
    halves = (x: number) => (x > 0 ? red : yellow),
    bell = (at: V3, r = 0.12) => ({
      field: oneOf(ball(at, r), eggAt(at, [r * 1.12, r * 0.14, r * 1.12])),
      look: gold,
    })
  // Five points carry five radii, from 0.62 inside the hood to 0.06 at the tip. The tip ends about
  // 0.13 from the bell's centre, less than the bell's 0.15 radius, so the bell hides it. Move both
  // together.
  const horn = (s: number) => [
    pipe(
      `${s * 0.15},0.95,0 ${s * 0.55},1.55,0.05 ${s * 1.05},1.72,0.15 ${s * 1.4},1.42,0.24 ${s * 1.5},0.95,0.3`,
      [0.62, 0.5, 0.36, 0.2, 0.06],
      s > 0 ? yellow : red,
    ),
    bell([s * 1.51, 0.82, 0.32], 0.15),
  ]
  const body = trunk({ neck: 0.82, shoulders: 0.92, chest: 0.86 }),
    coat = garment(body, '-3,-1.6! 3,-1.6! 3,-7! -3,-7!', 0.08, halves, { side: 0 })
  // a round collar with points, each with its bell
  const collar = place(
    { at: [0, -1.95, -0.1], up: [0, 0.35, 1], front: [0, 1, -0.2] },
    {
      field: petals(
        9,
        (x, y, z) =>
          Math.max(
            Math.abs(x) - 0.46 * (1.5 - y) * 0.95,
            y - 1.5,
            0.3 - y,
            Math.abs(z + y * y * 0.33 - 0.1) - 0.03,
          ) * 0.6,
      ),
      // Dividing the angle into ninths numbers the petals from the one on the y axis: 40 degrees
      // gives 1 and red, 80 gives 2 and yellow. A negative odd remainder is -1, which still counts
      // as true. Nine is odd, so petals 4 and -4 meet as two yellows.
      look: (x, y) => (Math.round((Math.atan2(x, y) / Math.PI) * 4.5) % 2 ? red : yellow),
    },
    { field: petals(9, ball([0, 1.42, -0.62], 0.09)), look: gold },
  )
  // the puppet looks like him, and has the last word
  const puppet = [
    {
      field: eggAt([0, 0.62, 0.05], [0.25, 0.28, 0.25]),
      look: (x: number, y: number) => {
        // Taking |x| lets one disc test paint both eyes. The grin lies between a flat top at 0.57
        // and a parabola: 0.12 deep in the middle, about 0.066 at x = 0.15, where it is cut off.
        const eye = Math.hypot(Math.abs(x) - 0.09, y - 0.67) < 0.035,
          grin = y < 0.57 && y > 0.5 - 0.05 + x * x * 2.4 && Math.abs(x) < 0.15
        return eye
          ? plain('#1c1216', { gloss: 0.9 })
          : grin
            ? plain('#a01f28')
            : plain('#f4cfa8', { gloss: 0.4 })
      },
    },
    { field: ball([0, 0.62, 0.32], 0.055), look: plain('#e0473c', { gloss: 0.6 }) },
    { field: eggAt([0, 0.83, 0], [0.27, 0.17, 0.26]), look: halves },
    [-1, 1].map(s => [
      lock(
        `${s * 0.08},0.86,0 ${s * 0.28},1.08,0 ${s * 0.44},0.9,0.05`,
        [0.14, 0.1, 0.02],
        s > 0 ? yellow : red,
        { flat: 1 },
      ),
      bell([s * 0.45, 0.84, 0.06], 0.06),
    ]),
    [-1, 1].map(s =>
      lock(
        `${s * 0.1},0.25,0.05 ${s * 0.3},0.3,0.1 ${s * 0.42},0.42,0.16`,
        [0.1, 0.09, 0.07],
        s > 0 ? yellow : red,
        { flat: 1 },
      ),
    ),
    [-1, 1].map(s => ({ field: ball([s * 0.45, 0.46, 0.18], 0.07), look: plain('#f4cfa8') })),
    lock('0,0.4,0 0,0,0 0,-0.45,0', [0.17, 0.3, 0.4], halves, { flat: 1 }),
    {
      // A ruff cut from a slab 0.06 thick, its radius waving nine times between 0.24 and 0.3. The
      // factor 0.8 leaves the surface where it is and shrinks the distances, which offsets the
      // steeper slope of the ripple.
      field: (x: number, y: number, z: number) =>
        Math.max(Math.hypot(x, z) - 0.27 + 0.03 * Math.sin(Math.atan2(x, z) * 9), Math.abs(y - 0.37) - 0.03) *
        0.8,
      look: plain('#fff6e6'),
    },
  ]
  // This hand is yellow like its sleeve because it works the puppet from below; the sleeve matches
  // the coat half on its side, as the red one does on the other.
  const inside = arms({ look: yellow, sleeve: yellow, on: coat })
  const other = arms({ look: face.flesh, sleeve: red, on: coat })
  return {
    zoom: 176,
    eyes: [330, 480],
    solids: [
      place(
        { turn: -22, tilt: 8 },
        face.solids,
        {
          field: wrap(
            face.skull,
            outline('-1.4,0.2 -0.55,0.68 0,0.78 0.55,0.68 1.4,0.2 1.5,2 -1.5,2'),
            0.1,
            0,
          ),
          // The reverse of halves, so that each side of the hood matches its horn and contrasts
          // with the coat below.
          look: (x: number) => (x > 0 ? yellow : red),
        },
        cord(
          (x, y, z) => face.skull(x, y, z) - 0.1,
          '-0.98,0.3 -0.55,0.68 0,0.78 0.55,0.68 0.98,0.3',
          0.05,
          gold,
        ),
        [-1, 1].map(horn),
      ),
      { field: body, look: face.flesh },
      coat,
      collar,
      inside(-1, '-0.98,-3.75,1.05 -0.05,1,0.05 0.3,0,1', 'fist'),
      place({ at: [-0.95, -2.85, 1.1], turn: 16, tilt: 5, size: 1.2 }, puppet),
      other(1, '0.95,-3.5,1.15 -0.15,1,0.2 -0.5,0,1', [0.2, 0.05, 0.35, 0.6, 0.75, 0.6]),
    ],
    lamps: [
      { from: [-4, -0.6, 3.2], color: '#ffad52', power: 1.9, soft: 0.45 },
      { from: [2.4, 2.5, 4], color: '#ffd9b8', power: 0.45 },
      { from: [4, 2, -2.6], color: '#8a7aff', power: 1.3, bare: true },
    ],
    sky: '#a08ab0',
    ground: '#b0683c',
    air: 0.5,
    behind:
      air([0, '#2a1a24'], [0.6, '#5a2e24'], [1, '#2c1618']) +
      scatter(6, 60, (r, i) =>
        rect(
          (i % 6) * 116 - (Math.floor(i / 6) % 2) * 58,
          Math.floor(i / 6) * 124,
          108,
          116,
          '#d08a58',
          `opacity="${0.05 + r() * 0.14}" rx="10"`,
        ),
      ) +
      glow(-40, 760, 720, '#ff8a2c', 0.95) +
      glow(0, 820, 260, '#ffe09a', 0.9) +
      scatter(3, 40, r => glow(r() * 420, 200 + r() * 900, 5 + r() * 9, '#ffc860')) +
      corners(0.55),
  }
})
