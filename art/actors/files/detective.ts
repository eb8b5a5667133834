/*
 * Builds the portrait of an unshaven man in a wet trench coat and hat, writing in a notebook in
 * the light of a window blind. Clothes are stacked on the body by growing thickness, shirt 0.05,
 * tie 0.1, coat 0.12, and lapels, belt and buttons are laid on the coat's own field. One rain
 * relief is shared by coat, lapels, collar and hat, so the drops match.
 */
import {
  arms,
  button,
  cap,
  cord,
  drops,
  eggAt,
  felt,
  garment,
  hat,
  head,
  noise,
  on,
  outline,
  pin,
  pipe,
  place,
  plain,
  type Solid,
  sheet,
  step,
  strands,
  trunk,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, rect } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(905, () => {
  const face = head({
    skin: '#dcae90',
    jaw: 1.28,
    chin: 1.35,
    age: 0.75,
    stubble: 0.62,
    blush: 0.25,
    nose: { long: 1.1, wide: 1.1, hook: 0.5, tip: 1.05 },
    eyes: { up: 0.45, low: 0.75, iris: '#5c7078', gaze: [0.55, 0], tilt: -0.3 },
    brows: { at: [0.3, 0.36, 0.22], thick: 1.35, color: '#2c1e1a' },
    mouth: { smile: -0.25, skew: -0.35, full: 0.75 },
  })
  // The coat's relief adds noise that changes slowly with y, which makes long upright folds, to
  // the finer drops.
  const coat = plain('#d6bf95', { gloss: 0.22 }),
    grey = felt('#5c5a68'),
    body = trunk({ shoulders: 1.16, chest: 1.1, neck: 1.1 }),
    rain = (x: number, y: number, z: number) => 0.07 * drops(x * 9, y * 9, z * 9, 0.4),
    trench = garment(
      body,
      '0.2,-3.0! 0.9,-1.5! 2.6,-1.4! 2.6,-6! -2.6,-6! -2.6,-1.4! -0.9,-1.5! -0.1,-3.0!',
      0.12,
      coat,
      { side: 0, relief: (x, y, z) => 0.08 * noise(x * 2.2 + y, y * 0.6, z * 1.6) + rain(x, y, z) },
    )
  // the collar stands up round the jaw
  const collar: Solid = {
    field: (x, y, z) => {
      // The collar widens and opens as it rises. At its foot, y = -2.35, the radius is 0.72 and
      // half the gap 0.075; at y = -1.02 they are about 1.04 and 0.53.
      const r = Math.hypot(x * 0.92, z + 0.12),
        flare = 0.78 + (y + 2.1) * 0.24,
        open = 0.16 + (y + 2.1) * 0.34
      // Math.max keeps only what lies inside every term: a wall 0.1 thick, a lower cut, an upper
      // cut that is higher at the sides, and the front gap. At the back the last term is -1, which
      // never wins because the wall term is at least -0.05. The factor 0.8 leaves the surface in
      // place and keeps the slanted terms from growing faster than true distance.
      return (
        Math.max(
          Math.abs(r - flare) - 0.05,
          -2.35 - y,
          y + 1.02 - Math.abs(x) * 0.1,
          z > 0 ? open - Math.abs(x) : -1,
        ) * 0.8
      )
    },
    look: coat,
    relief: rain,
  }
  // Ink falls on seven rows 1/9 apart, their ends made ragged by noise. Adding 50 keeps the
  // remainder positive below zero: y = -0.05 gives 49.55, remainder 0.55, so ink, while y = 0
  // gives remainder 0, so paper.
  const page = (x: number, y: number) =>
    plain(
      y < 0.42 &&
        y > -0.3 &&
        Math.abs(x) < 0.26 - 0.1 * noise(y * 9, 1, 1) &&
        Math.abs(((y * 9 + 50) % 1) - 0.5) < 0.12
        ? '#5a6a90'
        : '#fbf4dc',
    )
  const arm = arms({ look: face.flesh, sleeve: coat, on: trench })
  // The notebook's dark cover is nested in the page's place call, 0.04 behind and slightly larger,
  // so it follows the page and shows as a border. The pencil's three pipes share end points, so
  // moving a joint means editing two strings.
  return {
    zoom: 188,
    eyes: [318, 450],
    solids: [
      place(
        { turn: 20, tilt: -3, nod: 5 },
        face.solids,
        cap(face.skull, strands('#33241f'), { line: [0.9, 0.5, -0.05, -0.4, -0.55], thick: 0.05 }),
        on(
          0.6,
          { nod: 3, tilt: 5 },
          hat({
            crown: '0,0.92! 0.5,0.98 0.82,0.86 0.95,0.4 1.04,0! 0,0!',
            brim: 1.66,
            look: grey,
            band: plain('#2a2634', { gloss: 0.4 }),
            high: 0.26,
            // At the brim's edge, 1.66 out, this gives about 0.15 at the sides and -0.27 at the
            // front.
            bend: (x, z) => 0.12 * Math.abs(x) - 0.13 * Math.max(0, z) - 0.05,
            dent: eggAt([0, 1.22, -0.1], [0.26, 0.42, 1.1]),
            relief: rain,
          }),
        ),
      ),
      { field: body, look: face.flesh },
      garment(body, '-1,-1.3 1,-1.3 0.7,-3.4 -0.7,-3.4', 0.05, plain('#eef0f6')),
      {
        field: wrap(
          body,
          outline('-0.1,-1.75! 0.1,-1.75! 0.07,-2.0! 0.16,-3.3! -0.16,-3.3! -0.07,-2.0!'),
          0.1,
        ),
        look: plain('#7c2a36', { gloss: 0.4 }),
      },
      trench,
      collar,
      garment(trench.field, '0.5,-2.1! 1.3,-2.0! 1.2,-2.75! 0.2,-3.2! 0.3,-2.8', 0.06, coat, {
        relief: rain,
      }),
      garment(trench.field, '-0.5,-2.1! -1.3,-2.0! -1.2,-2.75! -0.1,-3.2! -0.3,-2.8', 0.06, coat, {
        relief: rain,
      }),
      cord(trench.field, '-2,-4.5 0,-4.55 2,-4.5', 0.12, plain('#b89a68'), { flat: 0.3 }),
      [-0.55, 0.55].flatMap(x => pin(trench.field, x, -3.75, button(0.1, plain('#6a4630', { gloss: 0.6 })))),
      arm(1, '1.12,-3.55,0.95 -0.75,0.75,0.35 0.1,0.35,1', [0.5, 0.25, 0.25, 0.3, 0.35, 0.3]),
      place(
        { at: [0.52, -2.9, 1.72], tilt: -10, nod: -18 },
        sheet(0.72, 0.95, page),
        place({ at: [0, -0.02, -0.04] }, sheet(0.8, 1.02, plain('#2a2028', { gloss: 0.5 }))),
      ),
      arm(
        -1,
        '-0.85,-3.5,1.35 0.85,0.6,0.35 0.3,0.1,-1',
        'pinch',
        pipe('-0.58,0.12,-0.1 0.42,0.42,-0.2', 0.04, plain('#e8a020')),
        pipe('-0.7,0.08,-0.09 -0.58,0.12,-0.1', [0.008, 0.038], plain('#f2d8a8')),
        pipe('0.42,0.42,-0.2 0.5,0.445,-0.21', 0.043, plain('#d8606a')),
      ),
    ],
    lamps: [
      // a street lamp shines through the blind
      {
        from: [-3.2, 1.6, 3.6],
        color: '#ffdf9c',
        power: 2.1,
        soft: 0.1,
        // The bars of light repeat every 0.77 in y, and the x and z terms slant them over the
        // figure. The base of 0.12 leaves a little of this lamp in the dark bars.
        through: (x, y, z) => 0.12 + 0.88 * step(-0.3, 0.05, Math.sin((y - z * 0.4 - x * -0.3) * 8.2)),
      },
      { from: [3.5, 2, -2.6], color: '#6f96e0', power: 1.6, bare: true },
    ],
    sky: '#6a80b8',
    ground: '#403c58',
    air: 0.42,
    behind:
      air([0, '#141a30'], [0.5, '#28324e'], [1, '#14182a']) +
      glow(560, 380, 420, '#ffcf7a', 0.35) +
      Array.from({ length: 15 }, (_, i) =>
        rect(
          -20,
          30 + i * 86,
          700,
          34,
          '#ffdf9c',
          `opacity="${0.34 - i * 0.012}" transform="rotate(-5 320 600)"`,
        ),
      ).join('') +
      rect(440, 0, 16, 1216, '#10142a', 'opacity=".6"') +
      corners(0.7),
    haze: 5,
  }
})
