/*
 * Describes a laughing astronaut in an orange suit with a helmet under one arm, before a blue
 * planet and stars. The suit is laid over the trunk, and its field then carries straps, zip,
 * buttons and badge. The helmet is a separate group whose shell takes its colour from visor, point
 * by point. The hose is drawn in scene coordinates from the spot of the blue button, so moving
 * that button means moving the start of the hose too.
 */
import {
  arms,
  button,
  cap,
  cord,
  eggAt,
  flat,
  garment,
  head,
  iron,
  noise,
  pin,
  pipe,
  place,
  plain,
  ring,
  silver,
  step,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, glow, oval, scatter } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(907, () => {
  const face = head({
    skin: '#80503a',
    wide: 1.04,
    jaw: 1.05,
    chin: 0.95,
    cheeks: 1.25,
    nose: { long: 0.85, wide: 1.25, tip: 1.1 },
    eyes: { iris: '#4a2a16', lashes: 0.5, up: 0.9, low: 0.7 },
    brows: { at: [0.36, 0.48, 0.34], thick: 1, color: '#1c1216' },
    mouth: { smile: 1, open: 0.75, wide: 1.3, full: 1.15, lips: '#93483f' },
  })
  const orange = plain('#f5791d', { gloss: 0.3 }),
    white = plain('#f4f6fa', { gloss: 0.7 }),
    body = trunk({ shoulders: 1.08, chest: 1.1, belly: 1.12, neck: 0.95 }),
    suit = garment(body, '-3,-1.75! 3,-1.75! 3,-7! -3,-7!', 0.16, orange, {
      side: 0,
      // The broad folds sag towards the sides because x * x is added to the height: at x 1 it adds
      // 1.6, as much as raising y by 0.5. The second, finer noise adds small creases at less than
      // a third of the strength.
      relief: (x, y, z) =>
        0.1 * noise(x * 1.2, y * 3.2 + x * x * 1.6, z * 1.2) + 0.03 * noise(x * 4, y * 7, z * 4),
    })
  // Paints dark glass where z is above 0.1 and the point lies within a radius of roughly 0.5, and
  // white shell elsewhere, so the back of the helmet stays white. The glow depends on y - x * 0.4,
  // which makes a slanted streak: it peaks near 0.33 at 0.2 + 2.4 = 2.6 and sinks to 0.2 outside
  // the streak. The cast keeps the colour a triple, where TypeScript would infer number[].
  const visor = (x: number, y: number, z: number) =>
    z > 0.1 && step(0.5, 0.47, Math.hypot(x * 0.9, y + 0.04)) > 0.5
      ? {
          color: [0.09, 0.13, 0.3] as [number, number, number],
          gloss: 0.95,
          glow: 0.2 + 2.4 * step(-0.1, 0.32, y - x * 0.4) * step(0.42, 0.34, y - x * 0.4),
        }
      : white
  const arm = arms({ look: plain('#e8ecf4', { gloss: 0.4 }), sleeve: orange, on: suit, thick: 1.25 })
  // The badge's layers grow from 0.03 to 0.045 to 0.055, so planet and ring stand out from the
  // plate instead of sharing its surface. Behind him the order of drawing counts: the planet
  // covers stars, the clouds turn about its centre at 500 640, and the half-transparent dark oval
  // comes last to shade one side.
  return {
    zoom: 184,
    eyes: [312, 430],
    solids: [
      place(
        { turn: 14, tilt: -4 },
        face.solids,
        cap(face.skull, strands('#2c2224', { gloss: 0.25 }), {
          line: [0.82, 0.5, 0, -0.4, -0.5],
          thick: 0.17,
          curly: 0.13,
        }),
      ),
      { field: body, look: face.flesh },
      suit,
      place(
        { at: [0, -1.75, -0.2], nod: 8 },
        { field: ring([0, 0, 0], 0.86, 0.15), look: white },
        { field: ring([0, 0.13, 0], 0.78, 0.05), look: silver },
        { field: ring([0, -0.17, 0], 0.9, 0.06), look: iron },
      ),
      [-0.72, 0.72].map(x =>
        cord(suit.field, `${x},-2 ${x * 0.95},-3 ${x * 0.8},-5`, 0.1, plain('#c9551a'), { flat: 0.35 }),
      ),
      cord(suit.field, '0,-2.4 0,-5', 0.03, silver, { beads: 0.05 }),
      pin(suit.field, -0.36, -3.05, button(0.15, plain('#2f7fe0', { gloss: 0.7 }))),
      pin(suit.field, 0.36, -3.05, button(0.15, plain('#e03a3a', { gloss: 0.7 }))),
      pipe(
        '-0.36,-3.05,0.75 -0.42,-3.35,1.05 -0.75,-3.75,0.95 -1.1,-4.3,0.6 -1.2,-5,0.4',
        0.075,
        plain('#e8ecf4', { gloss: 0.4 }),
      ),
      // his crew's badge: a planet with a ring
      pin(
        suit.field,
        -0.36,
        -2.5,
        flat('-0.26,0 0,0.26 0.26,0 0,-0.26', 0.03, plain('#243a78')),
        flat('-0.13,0 0,0.13 0.13,0 0,-0.13', 0.045, plain('#7ad0ff')),
        flat('-0.24,-0.07 0,0 0.24,0.09 0,0.03', 0.055, plain('#ffe08a')),
      ),
      place(
        { at: [0.92, -3.42, 1.05], turn: -16, nod: -8, tilt: 8 },
        { field: eggAt([0, 0, 0], [0.76, 0.78, 0.76]), look: visor },
        { field: ring([0, -0.6, 0], 0.5, 0.08), look: silver },
        { field: eggAt([0.72, -0.02, 0], [0.12, 0.2, 0.2]), look: orange },
        { field: eggAt([-0.72, -0.02, 0], [0.12, 0.2, 0.2]), look: orange },
      ),
      arm(1, '1.5,-4.0,1.5 -0.95,0.05,0.3 0,0.6,-0.8 1,-0.3,-0.2', 'loose'),
      arm(-1, '-1.5,-4.8,0.3 0,-1,0.1 1,0,0'),
    ],
    lamps: [
      { from: [-2.6, 2.2, 4], color: '#fff0e0', power: 1.15, soft: 0.4 },
      { from: [4, 1.5, -2.2], color: '#4fa8ff', power: 3.2, bare: true },
      { from: [-4, 2, -2.6], color: '#4fa8ff', power: 2, bare: true },
    ],
    sky: '#86aef0',
    ground: '#4a5a90',
    air: 0.5,
    behind:
      air([0, '#050818'], [1, '#0c1638']) +
      scatter(9, 110, r =>
        oval(r() * 640, r() * 1216, 1 + r() * 2, 1 + r() * 2, '#ffffff', `opacity="${0.3 + r() * 0.7}"`),
      ) +
      glow(500, 620, 720, '#3f9cff', 0.8) +
      oval(500, 640, 430, 430, '#1f5cc0') +
      oval(480, 620, 395, 395, '#3a8ae6') +
      scatter(12, 26, r =>
        oval(
          200 + r() * 480,
          330 + r() * 560,
          60 + r() * 100,
          8 + r() * 20,
          r() < 0.7 ? '#e8f6ff' : '#3fb07a',
          'opacity=".5" transform="rotate(-18 500 640)"',
        ),
      ) +
      oval(700, 800, 500, 520, '#061030', 'opacity=".5"'),
    haze: 4,
  }
})
