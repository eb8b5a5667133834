/*
 * Sculpts an old sailor with a telescope at sunset and hands the scene to portrait. The head comes
 * first, because hair and beard are fitted to its skull and skin; the coat is then cut on the
 * trunk, and lapels, buttons, ropes and arms are set on the coat. The result joins these solids
 * with lamps and a backdrop built as one string.
 */
import {
  arms,
  beard,
  brass,
  button,
  cap,
  cord,
  garment,
  head,
  locks,
  moustache,
  noise,
  outline,
  pin,
  place,
  plain,
  ring,
  scalp,
  strands,
  trunk,
  turnery,
  wool,
} from '../../people/sculpt/kit.ts'
import { air, cloud, corners, glow, line, oval, sea } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(901, () => {
  // The tone '#d9a384' is written here and again in the head, so change both or neck and hands
  // will differ from the face.
  const grey = strands('#c9c6c4'),
    skin = plain('#d9a384', { soak: 1 })
  const face = head({
    skin: '#d9a384',
    wide: 1.08,
    jaw: 1.2,
    chin: 1.25,
    age: 0.9,
    blush: 0.7,
    nose: { wide: 1.25, tip: 1.25, long: 1.05 },
    eyes: { up: 0.5, low: 0.45, iris: '#5a90b0', gaze: [-0.5, 0] },
    brows: { at: [0.24, 0.34, 0.22], thick: 1.7, color: '#9d9a98' },
    mouth: { smile: 0.25, skew: 0.3, full: 0.7 },
  })
  // The line runs down one cheek, under the chin at -1.4 and back along an inner edge at -0.8,
  // leaving the mouth free. Points are mirrored in x, so edit them in pairs.
  const whiskers =
    '-1.02,0.15! -1.04,-0.5 -0.75,-1.1 0,-1.4 0.75,-1.1 1.04,-0.5 1.02,0.15! 0.86,0.02! 0.74,-0.35 0.5,-0.6 0.3,-0.64! 0.18,-0.78 0,-0.8 -0.18,-0.78 -0.3,-0.64! -0.5,-0.6 -0.74,-0.35 -0.86,0.02!'
  // Built apart from the head but placed in the same group, so it turns with it. The five widths
  // answer to the five points of a lock.
  const hair = [
    cap(face.skull, grey, { line: [0.8, 0.45, -0.2, -0.5, -0.6], thick: 0.1, flow: 'back' }),
    // blown back by the wind from the left
    ...locks(
      9,
      [
        '-50,38,.05 -20,58,.12 30,62,.2 75,45,.32 92,38,.5',
        '-8,44,.05 10,58,.14 50,52,.2 82,36,.25 96,24,.42',
      ],
      [0.08, 0.16, 0.17, 0.12, 0.01],
      grey,
      { on: scalp(face.skull), wild: 0.05 },
    ),
    beard(face.skin, whiskers, 0.14, grey, 1),
    ...moustache(face.skin, grey, '0.02,-0.53,0.07 0.2,-0.56,0.1 0.38,-0.68,0.08 0.5,-0.82,0.02'),
  ]
  // The coat's neckline is a V from 0.7 at -1.5 to 0 at -2.5, about 0.35 wide per side at -2,
  // where the linen shows.
  const body = trunk({ shoulders: 1.12, chest: 1.08, neck: 1.2 }),
    navy = wool('#2c4a80'),
    rope = plain('#d9b584'),
    linen = plain('#f2ead8'),
    coat = garment(body, '0,-2.5! 0.7,-1.5! 2.5,-1.5! 2.5,-6! -2.5,-6! -2.5,-1.5! -0.7,-1.5!', 0.1, navy, {
      side: 0,
    })
  const telescope = {
    field: turnery(
      outline('0,-1! 0.15,-1! 0.15,-0.9! 0.12,-0.9! 0.12,0.2! 0.15,0.2! 0.15,1! 0.19,1! 0.19,1.15! 0,1.15!'),
    ),
    look: brass,
  }
  const arm = arms({ look: skin, sleeve: navy, on: coat, hem: linen })
  // Backdrop pieces paint in string order. The sun ends at 610 + 52 = 662, just above the sea at
  // 676. Crossbars start at 478 for y 500 and 394 for y 920, following the left shroud.
  return {
    zoom: 190,
    eyes: [325, 430],
    solids: [
      place({ turn: -26, tilt: 4, nod: 2 }, face.solids, hair),
      { field: body, look: skin },
      garment(body, '-1,-1.3 1,-1.3 0.6,-3 -0.6,-3', 0.06, linen),
      // a knotted neckcloth
      place(
        { at: [0, -1.5, -0.1], nod: 12 },
        {
          field: ring([0, 0, 0], 0.5, 0.16),
          look: linen,
          // Adding height to the angle makes the folds run aslant around the neck.
          relief: (x, y, z) => 0.08 * noise(Math.atan2(x, z) * 2 + y * 10, y * 5, 1),
        },
      ),
      locks(
        2,
        [
          '0.06,-1.72,0.5 -0.12,-1.95,0.62 -0.2,-2.3,0.6 -0.26,-2.62,0.52',
          '0.1,-1.72,0.5 0.2,-1.95,0.6 0.2,-2.25,0.56 0.22,-2.5,0.5',
        ],
        [0.1, 0.17, 0.2, 0.16],
        linen,
        { flat: 0.4, core: [0, -2, -3], grooves: 3, wild: 0 },
      ),
      coat,
      garment(coat.field, '0.72,-1.5! 1.2,-1.9! 1.05,-2.5! 0.85,-2.55! 0.5,-3.2! 0,-2.55!', 0.05, navy),
      garment(coat.field, '-0.72,-1.5! -1.2,-1.9! -1.05,-2.5! -0.85,-2.55! -0.5,-3.2! 0,-2.55!', 0.05, navy),
      cord(coat.field, '0,-2.56 0.18,-3.2 0.2,-4 0.2,-5', 0.02, brass),
      [-0.42, 0.75].flatMap(x =>
        [-3.35, -3.8, -4.3].flatMap(y => pin(coat.field, x, y, button(0.11, brass))),
      ),
      [0, 0.16, 0.32].map(k =>
        cord(coat.field, `${1.5 - k},-1.6 ${1.25 - k},-2.3 ${0.75 - k},-3.1 ${-0.2 - k},-4.2`, 0.085, rope, {
          twist: 30,
        }),
      ),
      arm(-1, '-0.85,-3.2,1 1,0.25,0.1 0,0,-1', 'fist', telescope),
      arm(1, '1.5,-4.6,0.2 0,-1,0 -1,0,0'),
    ],
    lamps: [
      { from: [-4, 1.4, 3.2], color: '#ffd8ac', power: 1.5 },
      { from: [4, 2, -3], color: '#8ab4e8', power: 1.4, bare: true },
    ],
    sky: '#a8bce0',
    ground: '#6a6a88',
    air: 0.6,
    behind:
      air([0, '#5a76a8'], [0.3, '#a9a0b4'], [0.5, '#ffb070'], [0.56, '#ffd08a']) +
      cloud(3, 480, 180, 520, '#e8b8a8') +
      cloud(5, 120, 330, 420, '#ffc890', 0.7) +
      glow(70, 600, 420, '#ffcf7a') +
      oval(70, 610, 52, 52, '#fff4d0') +
      sea(676, '#8a86a0', '#2f4468', '#ffd9a0', 70) +
      // the rigging of his ship
      line('M560 0V1216', '#4a3440', 30) +
      line('M560 90L330 1216M560 90L760 1216M560 90L440 1216', '#4a3440', 5) +
      [500, 640, 780, 920].map(y => line(`M${560 - (y - 90) * 0.2} ${y}H640`, '#4a3440', 5)).join('') +
      corners(0.4),
  }
})
