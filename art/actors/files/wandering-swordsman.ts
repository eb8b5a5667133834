import {
  arms,
  cap,
  cord,
  eggAt,
  garment,
  gold,
  head,
  iron,
  leather,
  lock,
  locks,
  noise,
  place,
  plain,
  ring,
  rod,
  scalp,
  strands,
  trunk,
  wool,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, oval, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(915, () => {
  const face = head({
    skin: '#e3b288',
    jaw: 1.2,
    chin: 1.1,
    nose: { long: 0.92, wide: 1.08, tip: 0.98 },
    eyes: { up: 0, low: 0.5, apart: 0.42, tilt: 0.25, shade: '#c48e68' },
    brows: { at: [0.3, 0.4, 0.34], thick: 1.15, color: '#1d181c' },
    mouth: { smile: 0.1, wide: 0.72, full: 0.85 },
    blush: 0.45,
    stubble: 0.15,
  })
  const black = strands('#2a262e', { gloss: 0.55 }),
    on = scalp(face.skull),
    indigo = wool('#3c4f94'),
    white = plain('#f2f0ea'),
    bamboo = (x: number, y: number, z: number) =>
      plain(
        Math.abs(((y * 1.6 + 20.3) % 1) - 0.5) < 0.035
          ? '#8a5f2c'
          : noise(x * 20, y * 3, z * 20) > 0.6
            ? '#d9b05c'
            : '#e6c47a',
        { gloss: 0.6 },
      ),
    body = trunk({ shoulders: 1.06, chest: 1.02, neck: 1.02 }),
    under = garment(
      body,
      '0.12,-2.75! 0.62,-1.5! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.62,-1.5! -0.1,-2.6!',
      0.06,
      white,
      { side: 0 },
    ),
    robe = garment(
      body,
      '0.2,-3.1! 0.85,-1.5! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.85,-1.5! -0.1,-2.95!',
      0.14,
      indigo,
      { side: 0, relief: (x, y, z) => 0.12 * noise(x * 2.6 + y, y * 0.5 + x, z) },
    ),
    straw = (x: number, y: number) =>
      plain(noise(Math.atan2(x, y) * 34, Math.hypot(x, y) * 2, 1) > 0.5 ? '#d8b06a' : '#b98a48')
  const arm = arms({ look: face.flesh, sleeve: indigo, on: robe, thick: 1.35 })
  return {
    zoom: 186,
    eyes: [318, 470],
    solids: [
      place(
        { turn: 10, nod: 7 },
        face.solids,
        cap(face.skull, black, { line: [0.86, 0.52, -0.05, -0.45, -0.55], thick: 0.09, flow: 'back' }),
        // the topknot
        locks(
          5,
          ['-70,60,.06 -30,80,.2 0,88,.35', '0,58,.06 0,76,.22 0,88,.38', '70,60,.06 30,80,.2 0,88,.35'],
          [0.02, 0.14, 0.12],
          black,
          { on },
        ),
        lock('0,1.55,-0.15 0.05,1.95,-0.2 0.1,2.12,-0.05 0.12,2.05,0.28', [0.17, 0.2, 0.22, 0.1], black, {
          flat: 0.8,
          core: [0, 1.6, -2],
        }),
        { field: ring([0.01, 1.66, -0.16], 0.15, 0.055), look: plain('#e8e4da') },
        // strands that the wind has loosened
        locks(
          3,
          ['-48,42,.04 -56,16,.1 -58,-18,.13', '-56,46,.04 -66,20,.1 -70,-10,.14'],
          [0.03, 0.045, 0.01],
          black,
          { on },
        ),
        locks(
          2,
          ['50,42,.04 58,16,.1 60,-12,.14', '56,46,.04 66,20,.1 72,-6,.15'],
          [0.03, 0.045, 0.01],
          black,
          { on },
        ),
      ),
      // the straw hat on his back
      place(
        { at: [0.05, -1.45, -1.05], tilt: -6, nod: -6 },
        {
          field: (x, y, z) =>
            Math.max(Math.hypot(x, y) - 1.62, Math.abs(z - 0.4 + Math.hypot(x, y) * 0.3) - 0.05) * 0.9,
          look: straw,
          relief: (x, y) => 0.03 * Math.abs(Math.sin(Math.hypot(x, y) * 34)),
        },
      ),
      cord(
        (x, y, z) => body(x, y, z) - 0.08,
        '-0.75,-1.55 -0.4,-2.1 0,-2.28 0.4,-2.1 0.75,-1.55',
        0.035,
        plain('#b8352e'),
      ),
      { field: body, look: face.flesh },
      under,
      robe,
      cord(robe.field, '-0.85,-1.5 -0.5,-2.25 0.15,-3.05 0.6,-3.6', 0.14, plain('#2c3a72', { fuzz: 0.4 }), {
        flat: 0.3,
      }),
      cord(robe.field, '0.85,-1.5 0.6,-2.2 0.22,-3.0', 0.14, plain('#2c3a72', { fuzz: 0.4 }), { flat: 0.3 }),
      cord(robe.field, '-2,-3.95 0,-4.05 2,-3.95', 0.3, plain('#a83a34', { fuzz: 0.3 }), { flat: 0.25 }),
      // the sword in his sash
      {
        field: rod([0.62, -3.95, 0.95], [1.3, -3.15, 1.45], 0.1),
        look: leather('#2a2430'),
        relief: (x, y) => 0.03 * Math.abs(Math.sin((x + y) * 22)),
      },
      place(
        { at: [0.62, -3.95, 0.95], up: [0.68, 0.8, 0.5] },
        { field: eggAt([0, 0, 0], [0.24, 0.045, 0.24]), look: gold },
      ),
      { field: rod([1.32, -3.13, 1.47], [1.36, -3.08, 1.5], 0.115), look: iron },
      // the flute
      place(
        { at: [0.08, -0.78, 1.12], up: [0.02, -1, 0.42] },
        { field: rod([0, 0, 0], [0, 2.6, 0], 0.085, 0.1), look: bamboo },
      ),
      arm(-1, '-0.52,-2.15,1.42 0.95,0.35,0.35 0.3,0.1,-1', [0.5, 0.5, 0.55, 0.6, 0.6, 0.5]),
      arm(1, '0.72,-2.8,1.55 -0.95,0.35,0.35 -0.3,0.1,-1', [0.5, 0.5, 0.55, 0.6, 0.6, 0.5]),
    ],
    lamps: [
      { from: [-2.8, 2.6, 4], color: '#f4f6ff', power: 1.15, soft: 0.7 },
      { from: [4, 2, -2.5], color: '#ffffff', power: 1.8, bare: true },
    ],
    sky: '#dce6f6',
    ground: '#a8b4cc',
    air: 0.65,
    behind:
      air([0, '#b4c4dc'], [0.5, '#dbe4ee'], [1, '#f2f5fa']) +
      shape('M-20 620C120 430 220 350 300 360C400 370 520 540 660 600V1216H-20Z', '#a3b4d0', 'opacity=".7"') +
      shape('M-20 720C160 640 420 700 660 650V1216H-20Z', '#c3d0e2') +
      // bare boughs under snow
      shape('M640 120C520 150 440 130 330 60L345 50C450 110 540 120 640 90Z', '#5c5a74') +
      shape('M640 110C530 138 440 118 345 50L352 42C450 96 540 104 640 76Z', '#ffffff') +
      glow(140, 200, 420, '#ffffff', 0.8) +
      corners(0.2, '#4a5a80'),
    before: scatter(11, 90, r => {
      const [x, y, s] = [r() * 640, r() * 1216, 3 + r() ** 2.4 * 22],
        onFace = Math.hypot((x - 325) / 190, (y - 470) / 200) < 1
      return onFace
        ? ''
        : glow(x, y, s, '#ffffff', 1) + oval(x, y, s * 0.4, s * 0.4, '#ffffff', 'opacity=".9"')
    }),
  }
})
