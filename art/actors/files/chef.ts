/*
 * Describes a stout cook who tastes from a wooden spoon, with a whisk under his arm and copper
 * pans behind him. The jacket lies on the trunk, and its field carries the overlapping front,
 * neckerchief, buttons and apron string. The hat starts as a turned profile whose field is
 * reshaped where it is used, so that the crown puffs while the band keeps its form. Spoon and
 * hands are placed independently, and steam is drawn as a separate layer in before.
 */
import {
  arms,
  button,
  cap,
  cord,
  eggAt,
  garment,
  head,
  lock,
  noise,
  on,
  outline,
  pin,
  pipe,
  place,
  plain,
  rod,
  silver,
  step,
  strands,
  trunk,
  turnery,
  wood,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, rect, scatter, shape, steam } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(929, () => {
  const face = head({
    skin: '#f2bd9c',
    wide: 1.12,
    jaw: 1.15,
    chin: 1.1,
    cheeks: 1.5,
    blush: 2.2,
    nose: { long: 0.9, wide: 1.2, tip: 1.3, up: 0.6 },
    eyes: { iris: '#4a6a9a', up: 0.72, low: 0.5, gaze: [0.15, 0.45] },
    brows: { at: [0.46, 0.56, 0.36], thick: 1.1, color: '#5a3a28' },
    // pursed to taste
    mouth: { smile: -0.1, wide: 0.46, open: 0.16, full: 1.15, lips: '#c85a58', teeth: false },
  })
  // hatField stays a bare function rather than a finished solid, because the hat below has to
  // alter its value at each point.
  const brown = strands('#6a4430'),
    white = plain('#fbfaf6', { fuzz: 0.3 }),
    red = plain('#d8303a', { fuzz: 0.3 }),
    body = trunk({ shoulders: 1.05, chest: 1.14, belly: 1.32, neck: 1.15 }),
    coat = garment(body, '-3,-1.6! 3,-1.6! 3,-7! -3,-7!', 0.12, white, { side: 0 }),
    hatField = turnery(outline('0,0! 1.0,0! 0.98,0.72 1.3,1.05 1.34,1.45 1.05,1.78 0.5,1.9 0,1.92!'))
  const arm = arms({ look: face.flesh, sleeve: white, on: coat, thick: 1.15, hem: red })
  // The front panel adds 0.03 to the jacket, so the buttons are pinned to the jacket's field minus
  // 0.03, which is the panel's surface; on the plain field they would sink in. Five wire loops at
  // steps of 36 degrees are enough for the whisk, as a loop has two sides and makes two ribs. The
  // steam rises from y 1230 and 1240, below the frame's edge at 1216, which hides where it starts.
  return {
    zoom: 168,
    eyes: [312, 560],
    solids: [
      place(
        { turn: 10, tilt: 4, nod: 3 },
        face.solids,
        cap(face.skull, brown, { line: [0.8, 0.45, -0.2, -0.5, -0.6], thick: 0.07 }),
        on(
          0.6,
          { nod: -7, tilt: 7 },
          {
            // Subtracting from a field swells the solid where the noise is positive. The step
            // fades this in from y 0.6 to 0.95, so the band below stays round.
            field: (x, y, z) =>
              hatField(x, y, z) * 0.9 - 0.05 * step(0.6, 0.95, y) * noise(Math.atan2(x, z) * 3, y * 2, 1),
            look: white,
            // Two patterns share the hat: soft folds that fade in above y 0.62, and pleats that
            // fade out between 0.6 and 0.7. The absolute value doubles the 18 waves of the sine to
            // 36 pleats around the band.
            relief: (x, y, z) =>
              0.09 * step(0.62, 0.9, y) * noise(Math.atan2(x, z) * 5.5, y * 0.8, 1) +
              0.02 * step(0.7, 0.6, y) * Math.abs(Math.sin(Math.atan2(x, z) * 18)),
          },
        ),
      ),
      { field: body, look: face.flesh },
      coat,
      garment(coat.field, '0.55,-1.6! 0.72,-3 0.75,-7! -3,-7! -3,-1.6!', 0.03, white),
      // the neckerchief
      garment(coat.field, '-0.95,-1.45! 0,-1.9 0.95,-1.45! 0.85,-1.95 0,-2.35! -0.85,-1.95', 0.12, red, {
        relief: (x, y, z) => 0.07 * noise(x * 3, y * 6 + x * x * 2, z),
      }),
      pin(
        coat.field,
        0.02,
        -2.2,
        place({ at: [0, 0, 0.14] }, { field: eggAt([0, 0, 0], [0.15, 0.13, 0.1]), look: red }),
        lock('0,-0.05,0.12 -0.15,-0.3,0.15 -0.28,-0.5,0.1', [0.07, 0.14, 0.03], red, {
          flat: 0.4,
          core: [0, 0, -3],
          grooves: 2,
        }),
        lock('0,-0.05,0.12 0.13,-0.3,0.15 0.22,-0.54,0.1', [0.07, 0.14, 0.03], red, {
          flat: 0.4,
          core: [0, 0, -3],
          grooves: 2,
        }),
      ),
      [-0.42, 0.42].flatMap(x =>
        [-2.85, -3.25, -3.65].map(y =>
          pin((a, b, c) => coat.field(a, b, c) - 0.03, x, y, button(0.085, plain('#2c3a5c', { gloss: 0.6 }))),
        ),
      ),
      // a whisk under his arm
      place(
        { at: [-1.15, -2.95, 0.95], tilt: 58, nod: -14 },
        { field: rod([0, -1.2, 0], [0, -0.1, 0], 0.075), look: wood('#a8683a') },
        [0, 36, 72, 108, 144].map(turn =>
          place(
            { turn },
            pipe(
              '0,-0.1,0 0.14,0.15,0 0.26,0.5,0 0.2,0.8,0 0,0.92,0 -0.2,0.8,0 -0.26,0.5,0 -0.14,0.15,0 0,-0.1,0',
              0.018,
              silver,
            ),
          ),
        ),
      ),
      // the spoon at his lips
      place(
        { at: [0.28, -0.86, 1.28], up: [0.55, -1, 0.28], front: [0.2, 0.5, 1] },
        {
          // Carves the bowl by taking the larger of one egg and the negative of another. At z 0.05
          // on the axis the point is inside both, the negated value is positive, and the spot is
          // hollow. At z -0.05 it is outside the second egg and stays wood. The hollow reaches to
          // z 0.16, past the bowl's 0.1, so it is open at the front.
          field: (x, y, z) =>
            Math.max(
              eggAt([0, 0, 0], [0.16, 0.22, 0.1])(x, y, z),
              -eggAt([0, 0, 0.08], [0.13, 0.18, 0.08])(x, y, z),
            ),
          look: wood('#c08a4c'),
        },
        { field: rod([0, 0.18, 0], [0, 1.75, 0], 0.04, 0.055), look: wood('#c08a4c') },
      ),
      arm(1, '1.2,-2.6,1.5 -0.35,0.95,0.2 -0.5,-0.1,-0.9', 'pinch'),
      arm(-1, '-1.05,-4.3,0.9 0.7,-0.5,0.3 0.2,0,-1'),
      cord(coat.field, '-3,-3.95 0,-4.05 3,-3.95', 0.05, white, { flat: 0.4 }),
    ],
    lamps: [
      { from: [-2.8, 2.4, 4], color: '#fff0d8', power: 1.05, soft: 0.45 },
      { from: [4, 2, -2.5], color: '#ffb870', power: 1.6, bare: true },
    ],
    sky: '#dcd4d0',
    ground: '#c09070',
    air: 0.58,
    behind:
      air([0, '#e8b878'], [0.5, '#d89a60'], [1, '#9a5a3c']) +
      // tiles, copper pans on their rail
      scatter(3, 90, (r, i) =>
        rect(
          (i % 9) * 74 - 10,
          Math.floor(i / 9) * 74 + 330,
          68,
          68,
          '#fff0d0',
          `opacity="${0.2 + r() * 0.25}" rx="6"`,
        ),
      ) +
      rect(-10, 96, 660, 12, '#6a4a3a') +
      [50, 170, 480, 600]
        .map(
          (x, i) =>
            line(`M${x} 100V${170 + i * 8}`, '#6a4a3a', 8) +
            oval(x, 235 + i * 8, 54, 62, '#c8683a') +
            oval(x - 12, 220 + i * 8, 22, 26, '#f2a870', 'opacity=".8"'),
        )
        .join('') +
      shape('M-20 1216V980H660V1216Z', '#5a4a4c') +
      glow(110, 400, 460, '#fff0c0', 0.6) +
      corners(0.3),
    before: steam(540, 1230, 980, 3, 0.75) + steam(70, 1240, 900, 8, 0.6),
    haze: 7,
  }
})
