/*
 * Builds the portrait of an old woman with a cloud of curls, a raven on her shoulder and a
 * steaming cup in both hands. The dress lies on the body and the shawl on the dress, so each layer
 * must exist before the next. Curls, raven and cup are modelled from small fields: Math.min joins
 * shapes and Math.max cuts them. The green lamp from the left goes with the green glow painted low
 * on that side of the backdrop.
 */
import {
  arms,
  ball,
  button,
  cap,
  cord,
  eggAt,
  garment,
  head,
  lock,
  noise,
  outline,
  pin,
  place,
  plain,
  scalp,
  silver,
  strands,
  trunk,
  turnery,
  type V3,
  wool,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, rect, scatter, shape, steam } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(920, () => {
  const face = head({
    skin: '#e9bb9c',
    wide: 1.08,
    jaw: 1.02,
    chin: 1.0,
    cheeks: 1.3,
    age: 0.65,
    blush: 0.9,
    nose: { long: 1.05, wide: 1.1, tip: 1.35, hook: 0.5 },
    eyes: { iris: '#5fa04a', up: 0.85, low: 0.6, gaze: [0.45, 0.15], lashes: 0.3 },
    brows: { at: [0.3, 0.38, 0.28], other: [0.42, 0.66, 0.42], thick: 1.1, color: '#8f8d98' },
    mouth: { smile: 0.6, skew: 0.7, wide: 0.9, full: 0.85, lips: '#b4584e' },
  })
  // In knit two sets of ridges cross at right angles, and their product leaves bumps about 0.18
  // apart. The name on is the scalp function here: it turns a side angle, an up angle and a height
  // into a point on the head.
  const curl = strands('#d5d5e0', { gloss: 0.5 }),
    on = scalp(face.skull),
    body = trunk({ shoulders: 1, chest: 1.02, belly: 1.1, bust: 0.9, neck: 0.95 }),
    dress = garment(body, '-3,-1.65! 3,-1.65! 3,-7! -3,-7!', 0.07, plain('#6a3f6c', { fuzz: 0.4 }), {
      side: 0,
    }),
    knit = (x: number, y: number) =>
      0.045 * Math.abs(Math.sin(x * 15 + y * 8)) * Math.abs(Math.sin(y * 15 - x * 8)),
    green = wool('#3f9a52'),
    shawl = garment(
      dress.field,
      '0,-3.4! 0.35,-2.3 0.5,-1.65! 3,-1.3! 3,-3.6 1.6,-4.4! 0.7,-3.9 0,-3.4! -0.7,-3.9 -1.6,-4.4! -3,-3.6 -3,-1.3! -0.5,-1.65! -0.35,-2.3',
      0.17,
      green,
      { side: 0, relief: knit },
    )
  /** Rings of hair all round the head. */
  const cloud = Array.from({ length: 84 }, (_, i) => {
    // The 84 curls make three passes from 88 down to about -36 degrees, while steps of 137.5
    // degrees spread them round the head. Curl 28 has the same height as curl 0 but sits 250
    // degrees further round.
    const up = 88 - (i % 28) * 4.6,
      side = ((i * 137.5) % 360) - 180
    // Leaves the face free. Curl 12, at side 30 and up 32.8, is dropped, and its empty list adds
    // nothing to the scene.
    if (Math.abs(side) < 52 && up < 46) return []
    // The vector out runs from a point inside the head to the curl's root, so it gives the
    // direction in which the curl grows.
    const p = on([side, up, 0.16]),
      k = 0.13 + (i % 5) * 0.012,
      out = p.map((v, c) => v - [0, 0.25, -0.1][c]),
      ring: V3[] = [0, 1, 2, 3, 4, 5, 6].map(j => {
        // Seven points 1.05 radians apart make one full turn, and adding i starts each curl at a
        // different angle.
        const t = j * 1.05 + i
        // The outward shift grows with j, so the last point ends beyond the first and the ring
        // becomes an open coil.
        return [
          p[0] + Math.cos(t) * k + out[0] * j * 0.035,
          p[1] + Math.sin(t) * k + out[1] * j * 0.03,
          p[2] + Math.sin(t * 0.7) * 0.06 + out[2] * j * 0.035,
        ]
      })
    return lock(ring, [0.06, 0.1, 0.11, 0.11, 0.1, 0.05], curl, { flat: 0.85, grooves: 3 })
  })
  const black = plain('#23232f', { gloss: 0.65, fuzz: 0.6 }),
    wing = (x: number, y: number, z: number) =>
      0.03 * Math.abs(Math.sin(x * 13 + y * 7)) + 0.015 * noise(x * 20, y * 8, z * 20)
  // The bird is modelled upright round its own origin, with its beak towards positive z, and only
  // then moved, turned and enlarged. The pupils sit 0.04 further forward than the eyeballs, so
  // they show through the front.
  const raven = place(
    { at: [1.12, -1.5, 0.2], turn: -32, size: 1.12 },
    {
      field: (x, y, z) =>
        Math.min(
          eggAt([0.05, 0.05, 0], [0.32, 0.42, 0.34])(x, y, z),
          eggAt([0, 0.5, 0.12], [0.23, 0.22, 0.25])(x, y, z),
        ),
      look: black,
      relief: wing,
    },
    {
      // Fills the neck between the body egg at y = 0.05 and the head egg at y = 0.5.
      field: (x, y, z) => Math.min(eggAt([-0.05, 0.27, 0.06], [0.23, 0.25, 0.24])(x, y, z)),
      look: black,
      relief: wing,
    },
    [-1, 1].map(s =>
      lock(
        `${s * 0.25},0.28,0 ${s * 0.34},0,-0.05 ${s * 0.28},-0.35,-0.18 ${s * 0.16},-0.66,-0.3`,
        [0.15, 0.22, 0.18, 0.02],
        black,
        { flat: 0.4, grooves: 7 },
      ),
    ),
    {
      // The beak is a cone cut at z = 0.25 and 0.74. Its radius term falls from 0.12 at z = 0.28
      // to 0.06 at 0.51 and zero at the tip, while its centre line sinks from about 0.47 to 0.36,
      // which gives the droop.
      field: (x, y, z) =>
        Math.max(
          Math.hypot(x * 1.3, (y - 0.47 + (z - 0.3) * 0.25) * 1.1) -
            0.12 * (1 - Math.max(0, z - 0.28) / 0.46),
          0.25 - z,
          z - 0.74,
        ) * 0.7,
      look: plain('#4a4656', { gloss: 0.7 }),
    },
    [-1, 1].map(s => ({
      field: ball([s * 0.15, 0.56, 0.26], 0.058),
      look: plain('#ffca4a', { gloss: 0.9, glow: 0.25 }),
    })),
    [-1, 1].map(s => ({ field: ball([s * 0.165, 0.565, 0.3], 0.034), look: plain('#0c0a12', { gloss: 1 }) })),
  )
  const cup = place(
    { at: [-0.05, -3.1, 1.55] },
    {
      field: turnery(outline('0,-0.4! 0.3,-0.4! 0.4,-0.2 0.44,0.36! 0.37,0.36! 0.34,0.2 0,0.18!')),
      // Paints a pale band from y = 0.04 to 0.16 and the clay colour elsewhere.
      look: (_x: number, y: number) =>
        plain(Math.abs(y - 0.1) < 0.06 ? '#f2dca8' : '#b8563c', { gloss: 0.7 }),
    },
    {
      // The drink is a thin disc 0.1 below the rim. Its radius of 0.38 is larger than the cup's
      // inside there, about 0.35, but smaller than the outside, so its edge is buried in the wall
      // and no gap shows.
      field: (x, y, z) => Math.max(Math.hypot(x, z) - 0.38, Math.abs(y - 0.24) - 0.02),
      look: plain('#5a8a3a', { gloss: 0.9 }),
    },
  )
  const arm = arms({ look: face.flesh, sleeve: green, relief: knit, on: shawl, thick: 1.1 })
  // The arms start at x = -0.82 and 0.72, whose middle is -0.05, the cup's own x. If the cup
  // moves, both arms must move with it.
  return {
    zoom: 178,
    eyes: [300, 455],
    solids: [
      place(
        { turn: 13, tilt: -5, nod: 3 },
        face.solids,
        cap(face.skull, curl, { line: [0.85, 0.5, 0, -0.5, -0.7], thick: 0.18 }),
        cloud,
        [-1, 1].map(s => ({ field: ball([s * 1.0, -0.42, 0.02], 0.07), look: silver })),
      ),
      { field: body, look: face.flesh },
      dress,
      shawl,
      pin(shawl.field, 0.02, -3.3, button(0.14, silver)),
      cord(
        dress.field,
        '-0.45,-1.65 -0.2,-2.3 0,-2.5 0.2,-2.3 0.45,-1.65',
        0.05,
        (x, y) =>
          plain(['#d24a3a', '#e8a63a', '#4a7ac0'][Math.floor(((x - y) * 9 + 90) % 3)], { gloss: 0.7 }),
        { beads: 0.11 },
      ),
      raven,
      cup,
      arm(-1, '-0.82,-3.45,1.35 0.8,0.45,0.4 0.7,0,-0.7', [0.5, 0.38, 0.38, 0.4, 0.42, 0.4]),
      arm(1, '0.72,-3.45,1.35 -0.8,0.45,0.4 -0.7,0,-0.7', [0.5, 0.38, 0.38, 0.4, 0.42, 0.4]),
    ],
    lamps: [
      { from: [-3.4, -0.8, 3.4], color: '#c4f09a', power: 0.95, soft: 0.4 },
      { from: [2.6, 2.4, 4], color: '#ffe6c8', power: 1, soft: 0.5 },
      { from: [4, 2, -2.5], color: '#9a8aff', power: 1.4, bare: true },
    ],
    sky: '#a0a8c0',
    ground: '#5a7a4a',
    air: 0.5,
    behind:
      air([0, '#1f2a24'], [0.6, '#33422c'], [1, '#1a2018']) +
      // shelves with jars and herbs over the stove
      [250, 520].map(y => rect(330, y, 330, 18, '#5a4030')).join('') +
      scatter(6, 10, (r, i) =>
        rect(
          344 + (i % 5) * 60,
          (i < 5 ? 250 : 520) - 70 - r() * 30,
          44,
          70 + r() * 30,
          ['#7ac06a', '#c07a4a', '#d8c060', '#6a8ac0'][i % 4],
          'rx="10" opacity=".75"',
        ),
      ) +
      scatter(3, 9, r => line(`M${r() * 600} -10v${90 + r() * 110}`, '#6f8a4a', 16, 'opacity=".8"')) +
      shape('M-40 1216V760C0 690 150 690 190 760V1216Z', '#2c2c30') +
      glow(70, 900, 430, '#8af05a', 0.9) +
      oval(72, 900, 64, 44, '#e0ffb0') +
      corners(0.5),
    before: steam(270, 945, 235, 2, 0.9) + steam(322, 945, 200, 5, 0.8),
    haze: 6,
  }
})
