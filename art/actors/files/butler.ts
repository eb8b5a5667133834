/*
 * Describes an elderly butler in a tailcoat who offers a sealed letter on a silver tray, in a
 * panelled hall. Shirt, vest and coat are cut from the same trunk and lie over one another, and
 * the field of each layer holds what is fastened to it. Collar, tray and rim are written directly
 * as distance formulas, negative inside and positive outside. The letter is nested in the tray's
 * group and tips with it, but the gloved hands are placed separately.
 */
import {
  arms,
  button,
  cap,
  cord,
  flat,
  garment,
  gold,
  head,
  pin,
  place,
  plain,
  ring,
  satin,
  sheet,
  silver,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, rect, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(930, () => {
  // The second set of brow heights, other, lies above the first, so one brow is raised.
  const face = head({
    skin: '#eec4a8',
    long: 1.2,
    wide: 0.87,
    jaw: 0.9,
    chin: 1,
    cheeks: 0.85,
    age: 0.7,
    ears: 1.1,
    blush: 0.35,
    nose: { long: 1.2, wide: 0.85, hook: 0.35, tip: 0.9, up: 0.3 },
    eyes: { iris: '#5a6a7c', up: 0.5, low: 0.55, gaze: [0, -0.25], size: 0.94 },
    brows: { at: [0.32, 0.4, 0.3], other: [0.42, 0.62, 0.44], thick: 0.85, color: '#8c8a92' },
    mouth: { smile: -0.15, wide: 0.72, full: 0.55 },
  })
  // The layers get thicker outwards, 0.05 for the shirt, 0.09 for the vest and 0.14 for the coat.
  // Equal values would put their surfaces in the same place. The cut-outs at the front let the
  // lower layers show.
  const grey = strands('#b4b4be', { gloss: 0.75 }),
    cloth = plain('#2e2c38', { fuzz: 0.45, gloss: 0.15 }),
    silk = plain('#3a3746', { gloss: 0.6 }),
    white = plain('#fbfafc'),
    glove = plain('#fcfcfe', { fuzz: 0.3 }),
    body = trunk({ shoulders: 0.94, chest: 0.88, neck: 0.85 }),
    shirt = garment(body, '-3,-1.5! 3,-1.5! 3,-7! -3,-7!', 0.05, white, { side: 0 }),
    vest = garment(
      body,
      '0,-3.2! 0.58,-1.8! 2,-1.8! 2,-7! -2,-7! -2,-1.8! -0.58,-1.8!',
      0.09,
      plain('#c8c4cc', { gloss: 0.3 }),
      { side: 0, relief: x => 0.01 * Math.sin(x * 60) },
    ),
    coat = garment(
      body,
      '0.35,-7! 0.42,-3.6 0.78,-1.65! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.78,-1.65! -0.42,-3.6 -0.35,-7!',
      0.14,
      cloth,
      { side: 0 },
    )
  const arm = arms({ look: glove, sleeve: cloth, on: coat, hem: white })
  // The hands at x 1.58 and -1.18 are both 1.38 from the tray's centre at 0.2, so shift the three
  // together. The letter's front points up from the tray, and flap and seal sit at 0.012 and 0.025
  // so that they lie on top of the paper. In the hall, two stops at 0.62 make a hard edge near y
  // 754, which the rail from 742 to 764 covers.
  return {
    zoom: 178,
    eyes: [318, 430],
    solids: [
      place(
        { turn: -9, nod: -7 },
        face.solids,
        // not a hair out of place
        {
          ...cap(face.skull, grey, {
            line: [0.84, 0.55, -0.2, -0.45, -0.55],
            thick: 0.1,
            flow: 'side',
            part: 0.34,
          }),
        },
      ),
      { field: body, look: face.flesh },
      shirt,
      // a stiff collar
      place(
        { at: [0, -1.62, -0.14] },
        {
          // Keeps the wall of a tube of radius 0.5, cut to a height of 0.2 either way and slit at
          // the front. At x 0, z 0.5 the slit term is 0.06 and beats the wall's -0.03, so the
          // point is empty. Behind, -1 can't win, since the wall term is at least -0.03.
          field: (x, y, z) =>
            Math.max(
              Math.abs(Math.hypot(x, z) - 0.5) - 0.03,
              Math.abs(y) - 0.2,
              z > 0 ? 0.06 - Math.abs(x) : -1,
            ) * 0.9,
          look: white,
        },
      ),
      [0, 180].map(tilt =>
        pin(
          shirt.field,
          0,
          -1.9,
          place(
            { at: [0, 0, 0.1], tilt },
            flat(
              '0.02,-0.05! 0.34,-0.14! 0.38,0 0.34,0.14! 0.02,0.05!',
              0.05,
              plain('#f4f4f8', { gloss: 0.4 }),
              0.04,
            ),
          ),
        ),
      ),
      pin(shirt.field, 0, -1.9, button(0.07, white)),
      [-2.3, -2.6].map(y => pin(shirt.field, 0, y, button(0.035, gold))),
      vest,
      coat,
      garment(coat.field, '0.42,-3.55! 0.8,-1.6! 1.12,-2.0! 1.05,-2.6! 0.92,-2.62!', 0.05, silk),
      garment(coat.field, '-0.42,-3.55! -0.8,-1.6! -1.12,-2.0! -1.05,-2.6! -0.92,-2.62!', 0.05, silk),
      cord(vest.field, '0.08,-3.45 0.25,-3.62 0.42,-3.5', 0.025, gold, { beads: 0.06 }),
      garment(
        coat.field,
        '-1,-2.72! -0.68,-2.72! -0.72,-2.5! -0.84,-2.62! -0.94,-2.48!',
        0.06,
        satin('#ffffff'),
      ),
      // the tray
      place(
        { at: [0.2, -3.05, 1.65], nod: 17 },
        {
          // Dividing x and z makes an ellipse of 1.12 by 0.8 out of a unit circle. It also
          // steepens the field to 1.25 along z, and 0.7 brings that down to 0.875.
          field: (x, y, z) => Math.max(Math.hypot(x / 1.12, z / 0.8) - 1, Math.abs(y) - 0.025) * 0.7,
          look: silver,
        },
        {
          // The same divisors as in the plate bend a round ring of radius 1 onto its edge. Change
          // both or the rim leaves the tray.
          field: (x, y, z) => ring([0, 0.05, 0], 1, 0.045)(x / 1.12, y, z / 0.8) * 0.75,
          look: silver,
          relief: (x, _y, z) => 0.012 * Math.sin(Math.atan2(x, z) * 60),
        },
        place(
          { at: [-0.05, 0.09, 0.05], up: [0.12, 0.35, -1], front: [0, 1, 0.35] },
          sheet(0.95, 0.62, plain('#fbf3de')),
          place({ at: [0, 0, 0.012] }, flat('-0.47,0.31! 0.47,0.31! 0,-0.05!', 0.01, plain('#efe2c2'))),
          place({ at: [0, -0.04, 0.025] }, button(0.09, plain('#b8202c', { gloss: 0.7 }))),
        ),
      ),
      arm(1, '1.58,-3.3,1.6 -1,-0.02,0.1 0,1,0.1', [0.9, 0.1, 0.1, 0.1, 0.1, 0.3]),
      arm(-1, '-1.18,-3.3,1.6 1,-0.02,0.1 0,1,0.1', [0.9, 0.1, 0.1, 0.1, 0.1, 0.3]),
    ],
    lamps: [
      { from: [-3, 1.8, 3.6], color: '#ffdca4', power: 1.35, soft: 0.55 },
      { from: [4, 2, -2.5], color: '#a8b8e0', power: 1.4, bare: true },
    ],
    sky: '#b4b4cc',
    ground: '#8a6450',
    air: 0.52,
    behind:
      air([0, '#4a5a4c'], [0.62, '#5f7260'], [0.62, '#6a4632'], [1, '#3c2620']) +
      // a hall with panels, a picture and a lamp
      [-10, 150, 310, 470].map(x => rect(x + 14, 790, 130, 380, '#8a5c3e', 'rx="4" opacity=".75"')).join('') +
      rect(-10, 742, 660, 22, '#8a5c3e') +
      rect(430, 120, 180, 240, '#c89a4a') +
      rect(448, 138, 144, 204, '#3c5a6a') +
      shape('M448 300C490 250 530 290 592 240V342H448Z', '#5a7a4a') +
      line('M90 760V470', '#a87c3c', 12) +
      shape('M20 470L50 330H130L160 470Z', '#ffe2a0') +
      glow(90, 420, 420, '#ffcf80', 0.9) +
      oval(90, 764, 46, 12, '#a87c3c') +
      corners(0.45),
    haze: 6,
  }
})
