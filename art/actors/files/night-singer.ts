/*
 * Describes a singer at a microphone as data for portrait: solids, lamps and a backdrop string.
 * The head comes first, because its skull carries the hair and its flesh look is reused for the
 * body and arms. The trunk's field is then the surface that gown, necklace and arms are built on.
 */
import {
  arms,
  box,
  cap,
  cord,
  cut,
  garment,
  head,
  locks,
  noise,
  oneOf,
  place,
  rod,
  satin,
  scalp,
  silver,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, oval, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(906, () => {
  const face = head({
    skin: '#f0cdb6',
    jaw: 0.84,
    chin: 0.76,
    cheeks: 0.95,
    nose: { long: 0.84, wide: 0.82, tip: 0.82, up: 0.8 },
    eyes: { iris: '#3f8a5a', up: 0.3, low: 0.6, lashes: 1.4, shade: '#5a6a58', size: 1.04 },
    brows: { at: [0.36, 0.5, 0.34], thick: 0.65, color: '#6a2c1a' },
    mouth: { smile: 0.25, open: 0.55, wide: 0.72, full: 1.3, lips: '#c2222f' },
  })
  // These constants are initialised in order, so green and body must stand before gown. In the
  // relief the noise changes about 2.2 per unit across one diagonal and about 0.7 along the other,
  // which draws the folds out roughly three times as long as they are wide.
  const auburn = strands('#a8401f', { gloss: 0.55 }),
    on = scalp(face.skull),
    glove = satin('#2b2835'),
    green = satin('#12875a'),
    body = trunk({ neck: 0.9, shoulders: 0.84, chest: 0.84, bust: 1.05 }),
    gown = garment(
      body,
      '0,-2.72! 0.42,-2.45 0.85,-2.6! 2,-2.85! 2,-6! -2,-6! -2,-2.85! -0.85,-2.6! -0.42,-2.45',
      0.06,
      green,
      { side: 0, relief: (x, y, z) => 0.12 * noise(x * 1.6 + y * 1.5, y * 0.5 - x * 0.5, z) },
    )
  // A guide has as many points as the width list has entries, eight for the long waves and five
  // for the other side. Keep them in step when adding a point.
  const hair = [
    cap(face.skull, auburn, { line: [0.92, 0.55, 0.1, -0.4, -0.6], thick: 0.12, flow: 'side', part: -0.36 }),
    // the long waves over one shoulder
    locks(
      9,
      [
        '-22,62,.08 24,50,.2 56,24,.22 72,-2,.1 62,-30,.26 78,-56,.16 62,-72,.42 66,-80,.5',
        '-22,74,.1 50,64,.2 88,28,.24 98,-4,.22 92,-34,.3 104,-56,.34 88,-70,.6 92,-77,.8',
      ],
      [0.08, 0.19, 0.2, 0.2, 0.21, 0.2, 0.17, 0.02],
      auburn,
      { on, wild: 0.04 },
    ),
    locks(
      6,
      [
        '-24,62,.06 -50,42,.12 -74,14,.13 -92,-14,.1 -120,-40,.1',
        '-22,78,.08 -90,60,.12 -118,24,.12 -130,-16,.1 -150,-45,.1',
      ],
      [0.08, 0.16, 0.17, 0.14, 0.04],
      auburn,
      { on },
    ),
  ]
  // Seven bars, at x from -0.27 to 0.27, are cut from the front of the rounded box as slots. The
  // second solid shares the same origin, so one place call moves the head, band and stand
  // together.
  const microphone = [
    {
      field: cut(
        box([0, 0, 0], [0.36, 0.52, 0.26], 0.24),
        oneOf(...[-3, -2, -1, 0, 1, 2, 3].map(i => box([i * 0.09, 0, 0.26], [0.022, 0.4, 0.1], 0.02))),
        0.02,
      ),
      look: silver,
    },
    {
      field: oneOf(
        box([0, 0, 0], [0.385, 0.05, 0.285], 0.04),
        rod([0, -0.5, 0], [0, -0.72, 0], 0.14),
        rod([0, -0.6, 0], [0, -3, 0], 0.055),
      ),
      look: silver,
    },
  ]
  const arm = arms({
    look: glove,
    sleeve: glove,
    on: { field: body, look: face.flesh },
    cover: [0.62, 3],
    flesh: face.flesh,
    thick: 0.62,
  })
  // Face and hair go through one place call, so the hair follows the turn of the head. The hands
  // and the microphone have separate coordinates: moving one means moving the other.
  return {
    zoom: 186,
    eyes: [300, 420],
    solids: [
      place({ turn: 17, tilt: -8, nod: -4 }, face.solids, hair),
      { field: body, look: face.flesh },
      gown,
      cord(body, '-0.5,-1.7 -0.3,-2.15 0,-2.3 0.3,-2.15 0.5,-1.7', 0.035, silver, { beads: 0.085 }),
      place({ at: [0.42, -2.35, 1.65], tilt: 4, nod: -12 }, microphone),
      arm(-1, '-0.1,-3.45,1.35 0.65,0.75,0.2 0.5,0,-1', 'fist'),
      arm(1, '1.12,-2.95,1.3 -0.6,0.8,0.25 -0.5,-0.2,-0.8', [0.35, 0.4, 0.42, 0.46, 0.5, 0.7]),
    ],
    lamps: [
      { from: [2.4, 4, 2.6], color: '#b8d4ff', power: 1.25, soft: 0.2 },
      { from: [-3, 0.5, 3.5], color: '#ffc8a0', power: 0.5 },
      { from: [-3.5, 2, -2.6], color: '#4a9aff', power: 2.4, bare: true },
    ],
    sky: '#5a86d0',
    ground: '#4a3a58',
    air: 0.5,
    behind:
      air([0, '#0c1c48'], [0.5, '#123070'], [1, '#0a1230']) +
      // one beam falls through the haze
      shape('M640 -80L760 -20L420 1300H-160Z', '#4f9cff', 'opacity=".38"') +
      shape('M650 -60L720 -20L300 1300H-20Z', '#bfe0ff', 'opacity=".34"') +
      scatter(5, 26, r =>
        oval(r() * 640, 200 + r() * 900, 60 + r() * 130, 20 + r() * 40, '#8fc2ff', 'opacity=".07"'),
      ) +
      glow(640, -20, 360, '#dff0ff', 0.9) +
      corners(0.6),
    haze: 10,
  }
})
