/*
 * Sculpts a stern lawman with hat, star and open pocket watch before a plank-built street. Clothes
 * are layered from trunk to shirt to vest, and later pieces take the field of the layer beneath
 * them, so that order has to stand. The watch is made of small distance functions, negative
 * inside, with a face painted by a function of position. Its place is set apart from the hand that
 * holds it, so the two must move together.
 */
import {
  arms,
  brass,
  button,
  cap,
  cord,
  felt,
  flat,
  garment,
  hat,
  head,
  leather,
  moustache,
  noise,
  on,
  petals,
  pin,
  place,
  plain,
  ring,
  satin,
  silver,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, rect, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(914, () => {
  // The four creases are two mirrored pairs, each given the weight 1.6. Inside the map, line is a
  // crease string and hides the imported drawing function of that name.
  const face = head({
    skin: '#cf9672',
    wide: 1.1,
    jaw: 1.25,
    chin: 1.2,
    age: 1,
    blush: 0.5,
    ears: 1.15,
    nose: { long: 1.1, wide: 1.3, tip: 1.25 },
    eyes: { iris: '#6a7a88', up: 0.5, low: 0.6, gaze: [0.1, -0.1], size: 0.95 },
    brows: { at: [0.17, 0.36, 0.28], thick: 1.9, color: '#a7a3a0' },
    mouth: { smile: -0.5, wide: 0.95, full: 0.6 },
    lines: [
      '-0.07,0.3 -0.09,0.55',
      '0.07,0.3 0.09,0.55',
      '0.5,-0.55 0.55,-0.85',
      '-0.5,-0.55 -0.55,-0.85',
    ].map(line => [line, 1.6]),
  })
  // The vest closes at -3.25, so the first button at -3.55 sits 0.3 below the opening. Its relief
  // is slow noise of small height, which reads as soft creases rather than grain.
  const grey = strands('#bdbab8'),
    felts = felt('#85838c'),
    black = plain('#34323e', { gloss: 0.3, fuzz: 0.3 }),
    white = plain('#efe6d4'),
    body = trunk({ shoulders: 1.14, chest: 1.12, belly: 1.18, neck: 1.15 }),
    shirt = garment(body, '-3,-1.55! 3,-1.55! 3,-7! -3,-7!', 0.06, white, { side: 0 }),
    vest = garment(
      body,
      '0,-3.25! 0.6,-1.75! 1.18,-1.75! 1.12,-2.6 1.35,-3.3! 2,-3.5! 2,-7! -2,-7! -2,-3.5! -1.35,-3.3! -1.12,-2.6 -1.18,-1.75! -0.6,-1.75!',
      0.13,
      black,
      { side: 0, relief: (x, y, z) => 0.05 * noise(x * 2, y, z) },
    )
  // Serves as a look: it is given a point and answers with the material there. It ignores depth,
  // so the marks run straight through the disc. The disc has radius 0.36, which leaves a blank rim
  // beyond the marks ending at 0.33.
  const dial = (x: number, y: number) => {
    // The angle is turned into hours from the top, and the distance to the nearest whole hour
    // decides a mark. At x 0.3, y 0 the angle gives 3, plus 12.5 is 15.5, the remainder 0.5 less
    // 0.5 is 0, so a mark is drawn. The 12.5 also keeps the remainder positive for angles left of
    // the top. The short hand follows x = y / 2, about 27 degrees off the upright one.
    const r = Math.hypot(x, y),
      hour = Math.abs((((Math.atan2(x, y) / Math.PI) * 6 + 12.5) % 1) - 0.5) < 0.09 && r > 0.25 && r < 0.33,
      hand =
        (Math.abs(x) < 0.018 && y > 0 && y < 0.26) || (Math.abs(x - y * 0.5) < 0.022 && y > 0 && y < 0.15)
    return plain(hour || hand ? '#2a2430' : '#fffaf0', { gloss: 0.5 })
  }
  // Arms start from the shirt, not the vest, because the white sleeves belong to it and the vest
  // is cut away at the armholes.
  const arm = arms({ look: face.flesh, sleeve: white, on: shirt, thick: 1.1 })
  // The star alternates radii 0.42 and 0.19 over ten steps of 36 degrees: step 0 gives 0,0.42 and
  // step 1 gives 0.112,0.154. Small balls at 0.43 cap its points. The chain starts at the height
  // of the middle button, -4.05.
  return {
    zoom: 180,
    eyes: [326, 500],
    solids: [
      place(
        { turn: -12, nod: 5, tilt: 2 },
        face.solids,
        cap(face.skull, grey, { line: [0.8, 0.45, -0.15, -0.5, -0.6], thick: 0.08 }),
        moustache(face.skin, grey, '0.02,-0.55,0.09 0.2,-0.57,0.14 0.42,-0.72,0.12 0.56,-0.98,0.03', 0.05),
        on(
          0.7,
          { nod: -2 },
          hat({
            crown: '0,0.92! 0.55,0.98 0.84,0.86 0.97,0.4 1.07,0! 0,0!',
            brim: 1.72,
            look: felts,
            band: leather('#3c2c2c'),
            high: 0.18,
            // Grows with the square of x, so both sides bend alike: 0 in the middle, about 0.27 at
            // 1.72.
            bend: x => 0.18 * x * x * 0.5,
            // Negative inside a long hollow centred at height 1.26. Dividing 0.42 by the factors
            // gives half-sizes of about 0.26 across, 0.38 in height and 1.05 front to back, so the
            // crease runs lengthwise and reaches down to about 0.88.
            dent: (x, y, z) => Math.hypot(x * 1.6, (y - 1.26) * 1.1, z * 0.4) - 0.42,
          }),
        ),
      ),
      { field: body, look: face.flesh },
      shirt,
      garment(
        shirt.field,
        '-0.5,-1.55! 0,-1.75 0.5,-1.55! 0.62,-1.95! 0.2,-2.1 0,-1.98! -0.2,-2.1 -0.62,-1.95!',
        0.07,
        white,
      ),
      garment(
        shirt.field,
        '-0.12,-1.95! 0.12,-1.95! 0.3,-2.5 0.14,-2.75! 0,-2.45! -0.14,-2.75! -0.3,-2.5',
        0.08,
        satin('#8c2430'),
      ),
      vest,
      [-3.55, -4.05, -4.55].map(y => pin(vest.field, 0, y, button(0.085, brass))),
      pin(
        vest.field,
        -0.74,
        -2.85,
        place(
          { at: [0, 0, 0.03] },
          flat(
            Array.from(
              { length: 10 },
              (_, i) =>
                `${(Math.sin((i * Math.PI) / 5) * (i % 2 ? 0.19 : 0.42)).toFixed(3)},${(Math.cos((i * Math.PI) / 5) * (i % 2 ? 0.19 : 0.42)).toFixed(3)}!`,
            ).join(' '),
            0.05,
            silver,
            0.03,
          ),
          { field: petals(5, (x, y, z) => Math.hypot(x, y - 0.43, z) - 0.06), look: silver },
          place(
            { up: [0, 0, 1], front: [0, 1, 0] },
            { field: ring([0, 0.05, 0], 0.13, 0.015), look: silver },
          ),
        ),
      ),
      cord(vest.field, '0.1,-4.05 0.35,-4.4 0.75,-4.3', 0.03, brass, { beads: 0.07 }),
      arm(1, '1.02,-3.75,1.3 -0.5,0.85,0.25 -0.1,0.35,1', [0.35, 0.35, 0.35, 0.36, 0.4, 0.3]),
      place(
        { at: [0.72, -3.1, 1.85], nod: -12, tilt: -6 },
        { field: (x, y, z) => Math.max(Math.hypot(x, y) - 0.42, Math.abs(z) - 0.06), look: brass },
        { field: (x, y, z) => Math.max(Math.hypot(x, y) - 0.36, Math.abs(z) - 0.075), look: dial },
        place({ up: [0, 0, 1], front: [0, 1, 0] }, { field: ring([0, 0.05, 0], 0.4, 0.045), look: brass }),
        { field: (x, y, z) => Math.hypot(x, y - 0.5, z) - 0.065, look: brass },
        // its lid stands open
        place(
          { at: [-0.46, 0, 0], turn: -52 },
          {
            // A domed sheet 0.05 thick, at depth 0.12 in the middle and about 0.03 at the rim, cut
            // to a circle by the max. The circle is shifted by 0.4 so its edge lies near the
            // origin and the turn swings it like a hinge. The curve makes the value rise faster
            // than true distance, up to about 1.08 times; 0.8 brings that below 1.
            field: (x, y, z) =>
              Math.max(
                Math.hypot(x + 0.4, y) - 0.42,
                Math.abs(z - 0.12 + (x + 0.4) ** 2 * 0.5 + y * y * 0.5) - 0.025,
              ) * 0.8,
            look: brass,
          },
        ),
      ),
      arm(-1, '-1.45,-4.6,0.7 0.5,-0.8,0.3 0.2,0,-1', 'fist'),
    ],
    lamps: [
      { from: [-1.2, 4.6, 2.8], color: '#fff4dc', power: 1.9, soft: 0.08 },
      { from: [2, 0, 5], color: '#ffd8a8', power: 0.3, bare: true },
      { from: [4, 2, -2.5], color: '#fff0d0', power: 1.4, bare: true },
    ],
    sky: '#b8c8e4',
    ground: '#d0a070',
    air: 0.55,
    behind:
      air([0, '#4f9ad8'], [0.4, '#a8d4ee'], [0.55, '#f4e2b8']) +
      // the main street at noon: house fronts of planks
      scatter(2, 2, (_, i) =>
        i ? shape('M440 1216V220H660V1216Z', '#b87848') : shape('M-20 1216V300L70 240H190V1216Z', '#c99460'),
      ) +
      Array.from({ length: 16 }, (_, i) =>
        line(`M440 ${260 + i * 60}H660M-20 ${330 + i * 60}H190`, '#8a5434', 4, 'opacity=".6"'),
      ).join('') +
      rect(480, 420, 110, 170, '#5a3a38') +
      rect(30, 480, 100, 170, '#5a3a38') +
      rect(420, 700, 240, 26, '#8a5434') +
      shape('M190 1216V800H440V1216Z', '#eccb94') +
      glow(300, 60, 420, '#fffbe8', 0.9) +
      corners(0.25),
  }
})
