/*
 * Describes a queen in gold brocade with a ruff and crown, holding a quill and a sealed letter
 * beside a tall window. The brocade function dresses both the gown and the sleeves, so the pattern
 * is kept in one place. Head, hair, earrings and crown are posed as one group, while the ruff,
 * chain and hands are set in the body's own space.
 */
import {
  arms,
  ball,
  blend,
  button,
  cap,
  cord,
  feather,
  flat,
  garment,
  gold,
  head,
  locks,
  petals,
  pin,
  pipe,
  place,
  plain,
  rgb,
  ring,
  scalp,
  sheet,
  step,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, rect, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(911, () => {
  const face = head({
    skin: '#6f4534',
    long: 1.16,
    wide: 0.93,
    jaw: 0.86,
    chin: 0.82,
    cheeks: 0.95,
    nose: { long: 1.08, wide: 1.08, tip: 0.95 },
    eyes: {
      iris: '#4a2a16',
      up: 0.55,
      low: 0.7,
      gaze: [0.95, 0.05],
      lashes: 0.9,
      shade: '#6a3a2c',
      tilt: 0.3,
    },
    brows: { at: [0.34, 0.5, 0.36], thick: 0.65, color: '#1c1114' },
    mouth: { smile: 0.05, skew: 0.15, wide: 0.78, full: 1.3, lips: '#8e2f3a' },
    blush: 0.3,
  })
  const black = strands('#2b2024'),
    on = scalp(face.skull),
    body = trunk({ neck: 0.86, shoulders: 0.95, chest: 0.86, bust: 0.5 }),
    dark = rgb('#9a5a14'),
    /** Gold thread in a pattern of leaves on dark silk. */
    brocade = (x: number, y: number) => {
      // Columns are about 0.59 wide and leaves repeat every 0.8 in height. The 20.5 keeps the
      // remainder positive and centres a column on x 0, where u is 0. Odd columns are shifted by
      // half a repeat, so the leaves are staggered. At 0,0 u is 0 and v is -0.5, which falls on
      // the stem.
      const u = Math.abs(((x * 1.7 + 20.5) % 1) - 0.5),
        v = ((y * 1.25 + 40 + (Math.floor(x * 1.7 + 20.5) % 2) * 0.5) % 1) - 0.5,
        leaf =
          Math.abs(Math.hypot(u * 1.6, v) - 0.3) < 0.07 ||
          Math.hypot(u, v - 0.05) < 0.1 ||
          (u < 0.03 && v < 0)
      // The leaf is an oval outline, a round spot and a thin stem below. Metal is set for the
      // thread alone; the silk gets fuzz instead.
      return leaf
        ? { color: rgb('#ffd26a'), metal: 1, gloss: 0.6 }
        : { color: blend(dark, rgb('#c8862a'), 0.4), gloss: 0.45, fuzz: 0.4 }
    },
    gown = garment(body, '-3,-1.75! 3,-1.75! 3,-7! -3,-7!', 0.1, brocade, { side: 0 }),
    pearl = plain('#fdf4ec', { gloss: 0.9 }),
    lace = plain('#fbf8f4', { soak: 0.5 })
  // One ruff serves for both layers: it is placed twice, the upper copy 0.06 higher and at 0.86 of
  // the size, so the lower one shows beyond its edge.
  const ruff = {
    field: (x: number, y: number, z: number) => {
      // There are 24 folds round the neck, flat at radius 0.5 and at full height from 1.1. Keep 24
      // a whole number, or the folds would not meet behind, where the angle jumps from pi to minus
      // pi.
      const r = Math.hypot(x, z),
        a = Math.atan2(x, z),
        wave = 0.13 * step(0.5, 1.1, r) * Math.sin(a * 24)
      // The largest of three limits wins: a sheet 0.06 thick that rises slightly outwards, the
      // outer edge at 1.42 and the neck hole at 0.5. The folds climb by up to 2.8 per unit near
      // radius 1.1, so the raw value overstates distance. Scaling by 0.45 lowers it without moving
      // the surface.
      return Math.max(Math.abs(y - wave - (r - 0.6) * 0.12) - 0.03, r - 1.42, 0.5 - r) * 0.45
    },
    look: lace,
    // Depends on the radius alone, so it makes fine rings about 0.1 apart that run across the
    // folds.
    relief: (x: number, _y: number, z: number) => 0.01 * Math.sin(Math.hypot(x, z) * 60),
  }
  const arm = arms({ look: face.flesh, sleeve: brocade, on: gown, hem: lace, thick: 1.15 })
  // The crown's spikes, pearls and stones repeat eight times round their own axis, which the inner
  // place turns upright. Spikes stand at 0.47, the radius of the gold ring, and end at 0.46, where
  // the pearls at 0.48 cap them. The stones are turned by pi/8, half a step, and so sit between
  // the spikes. Feather and quill shaft share the point -0.3,-3.35,1.55 and must be moved
  // together. In the backdrop, join('') keeps commas out of the SVG.
  return {
    zoom: 178,
    eyes: [322, 500],
    solids: [
      place(
        { turn: -20, tilt: 2, nod: -4 },
        face.solids,
        cap(face.skull, black, { line: [0.9, 0.55, 0.05, -0.4, -0.5], thick: 0.16, flow: 'back', top: 0.3 }),
        // piled up
        locks(
          9,
          [
            '-62,50,.1 -40,72,.45 0,84,.62 60,76,.4',
            '0,62,.12 0,78,.5 0,89,.7 178,70,.4',
            '62,50,.1 40,72,.45 0,84,.62 -60,76,.4',
          ],
          [0.14, 0.22, 0.2, 0.08],
          black,
          { on, wild: 0.04 },
        ),
        [-1, 1].map(s => ({ field: ball([s * 0.9, -0.45, 0.05], 0.085), look: pearl })),
        place(
          { at: [0, 1.68, 0.28], nod: 10, size: 1.02 },
          { field: ring([0, 0, 0], 0.47, 0.08), look: gold },
          place(
            { up: [0, 0, 1], front: [0, 1, 0] },
            {
              field: petals(
                8,
                (x, y, z) =>
                  Math.max(
                    Math.abs(x) - 0.13 * (1 - Math.max(0, z) / 0.5),
                    Math.abs(y - 0.47 - z * 0.12) - 0.025,
                    -z,
                    z - 0.46,
                  ) * 0.8,
              ),
              look: gold,
            },
            { field: petals(8, ball([0, 0.54, 0.48], 0.055)), look: pearl },
            {
              field: petals(8, ball([0, 0.52, 0.03], 0.06), Math.PI / 8),
              look: plain('#c81e3a', { gloss: 0.95 }),
            },
          ),
        ),
      ),
      { field: body, look: face.flesh },
      gown,
      place({ at: [0, -1.62, -0.1], nod: 15 }, ruff),
      place({ at: [0, -1.56, -0.1], nod: 15, size: 0.86 }, ruff),
      cord(gown.field, '-0.75,-2.2 -0.45,-3 0,-3.3 0.45,-3 0.75,-2.2', 0.06, pearl, { beads: 0.12 }),
      pin(
        gown.field,
        0,
        -3.32,
        button(0.19, gold),
        place({ at: [0, 0, 0.08] }, button(0.11, plain('#1f9a5a', { gloss: 0.95 }))),
      ),
      arm(-1, '-0.72,-3.75,1.15 0.5,0.85,0.2 0.4,0,-1', 'pinch'),
      feather(
        '-0.3,-3.35,1.55 -0.42,-2.9,1.6 -0.62,-2.45,1.58 -0.95,-2.05,1.5 -1.3,-1.85,1.4',
        0.17,
        plain('#f6f2ff', { fuzz: 0.6 }),
      ),
      pipe('-0.3,-3.35,1.55 -0.17,-3.85,1.5', 0.02, plain('#f0dcb0')),
      arm(1, '0.95,-3.95,1.1 -0.5,0.9,0.2 -0.3,0.2,1', [0.6, 0.3, 0.3, 0.32, 0.36, 0.3]),
      place(
        { at: [0.6, -3.05, 1.85], tilt: 9, nod: -12 },
        sheet(0.95, 0.66, plain('#f8ecd0')),
        place({ at: [0, -0.02, 0.01] }, flat('-0.47,0.33! 0.47,0.33! 0,-0.06!', 0.012, plain('#efdcb4'))),
        place({ at: [0, -0.05, 0.03] }, button(0.13, plain('#c4202e', { gloss: 0.7 }))),
      ),
    ],
    lamps: [
      { from: [-3.4, 2.4, 3.4], color: '#fff8ec', power: 1.45, soft: 0.45 },
      { from: [4, 2, -2.5], color: '#a8c4f0', power: 1.4, bare: true },
    ],
    sky: '#c2d0ec',
    ground: '#7a5a4a',
    air: 0.5,
    behind:
      air([0, '#5a3a34'], [0.7, '#3e2630'], [1, '#241824']) +
      // a tall window with small panes
      shape('M-40 -40H210V900H-40Z', '#cfe2fa') +
      [0, 1, 2, 3, 4, 5, 6, 7].map(i => line(`M-40 ${60 + i * 116}H210`, '#6a5248', 10)).join('') +
      line('M40 -40V900M125 -40V900', '#6a5248', 10) +
      rect(210, -40, 34, 980, '#7a5a48') +
      shape('M420 -20H700V1216H470C500 800 480 400 420 -20Z', '#7c1f34') +
      line('M470 -20C520 400 540 800 520 1216M560 -20C590 400 600 800 590 1216', '#4e1024', 16) +
      glow(60, 300, 520, '#eef6ff', 0.55) +
      corners(0.45),
    haze: 7,
  }
})
