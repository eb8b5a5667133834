/*
 * Sculpts a circus strongman who balances a dumbbell on one finger beneath a striped tent. Muscles
 * are added to the trunk first, and skin, suit, trim and arms use that swollen shape, so they
 * agree on where the surface is. The fur pattern is computed from position and shared by suit and
 * sleeves. Dumbbell and pointing hand have separate coordinates and must be moved together.
 */
import {
  arms,
  ball,
  button,
  cord,
  gold,
  head,
  iron,
  leather,
  moustache,
  noise,
  outline,
  pin,
  place,
  plain,
  rod,
  strands,
  trunk,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, lights, oval, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(925, () => {
  const face = head({
    skin: '#e2a884',
    wide: 1.04,
    jaw: 1.32,
    chin: 1.4,
    cheeks: 1.1,
    blush: 0.8,
    ears: 1.1,
    nose: { long: 0.95, wide: 1.2, tip: 1.15 },
    eyes: { iris: '#4a3420', up: 0.62, low: 0.65, size: 0.95, gaze: [0.35, 0] },
    brows: { at: [0.3, 0.46, 0.34], thick: 1.7, color: '#1c161a' },
    mouth: { smile: 0.3, wide: 0.8, full: 0.85 },
  })
  // Subtracting from the distance pushes the skin outwards, here by up to 0.09 around x 0.55 on
  // either side at height -2.62. The suit wraps this shape; wrapping the plain trunk would let the
  // muscles break through. Its slanting top edge is repeated by the fur trim further down, so
  // change both.
  const black = strands('#221c22', { gloss: 0.7 }),
    fur = (x: number, y: number, z: number) => {
      // The second sample is taken 40 away, so it varies independently of the first and can break
      // up the spots' outlines.
      const n = noise(x * 4.6, y * 4.6, z * 2),
        m = noise(x * 4.6 + 40, y * 4.6, z * 2)
      // High values form brown centres, and the belt from 0.6 to 0.78 around them turns dark where
      // m exceeds 0.3. With n 0.7, m 0.5 gives dark and m 0.1 gives yellow, so the rings have gaps
      // like a leopard's.
      return plain(n > 0.6 && n < 0.78 && m > 0.3 ? '#4a2a18' : n >= 0.78 ? '#b8752c' : '#eeb044', {
        fuzz: 0.7,
      })
    },
    body = trunk({ shoulders: 1.28, chest: 1.26, belly: 1.05, neck: 1.45 }),
    // muscles
    chest = (x: number, y: number, z: number) =>
      body(x, y, z) - 0.09 * Math.exp(-((Math.abs(x) - 0.55) ** 2) / 0.16 - (y + 2.62) ** 2 / 0.12),
    suit = {
      field: wrap(
        chest,
        outline(
          '-1.4,-1.55! -0.85,-1.5! -0.3,-2.3 0.7,-3.05 1.6,-3.35! 2.4,-3.4! 2.4,-7! -2.4,-7! -2.4,-3.2! -1.6,-2.9 -1.5,-2.2',
        ),
        0.1,
        0,
      ),
      look: fur,
      // A lower rate in y stretches the tufts downwards, like lying hair.
      relief: (x: number, y: number, z: number) => 0.03 * noise(x * 26, y * 14, z * 20),
    }
  const arm = arms({
    look: face.flesh,
    sleeve: fur,
    cover: [3, 4],
    on: { field: chest, look: face.flesh },
    shoulder: [1.45, -2.3, -0.3],
    thick: 1.32,
    size: 1.15,
  })
  // The bar reaches 0.55 while the balls begin at 0.78 - 0.46 = 0.32, so its ends are buried and
  // no gap shows. Tent stripes are 145 wide at steps of 290, which makes stripe and gap equal at
  // the base.
  return {
    zoom: 170,
    eyes: [275, 440],
    solids: [
      place(
        { turn: 15, tilt: -3, nod: -7 },
        face.solids,
        moustache(
          face.skin,
          black,
          '0.02,-0.56,0.07 0.2,-0.58,0.12 0.42,-0.66,0.1 0.66,-0.6,0.06 0.78,-0.42,0.035 0.68,-0.3,0.015',
          0.05,
        ),
      ),
      { field: chest, look: face.flesh },
      suit,
      cord(chest, '-0.85,-1.5 -0.3,-2.3 0.7,-3.05 1.6,-3.35', 0.07, plain('#f6e2b8', { fuzz: 1 })),
      cord(suit.field, '-3,-3.95 0,-4.05 3,-3.95', 0.18, leather('#7a2a24'), { flat: 0.2 }),
      pin(suit.field, 0, -4.0, button(0.26, gold)),
      // an iron weight on one finger
      place(
        { at: [0.84, -1.7, 1.8], tilt: 4, turn: -8, size: 0.88 },
        { field: rod([-0.55, 0, 0], [0.55, 0, 0], 0.085), look: iron },
        [-1, 1].map(s => ({
          field: ball([s * 0.78, 0, 0], 0.46),
          look: { ...iron, color: [0.1, 0.1, 0.13] as [number, number, number], gloss: 0.6 },
          relief: (x: number, y: number, z: number) => 0.006 * noise(x * 20, y * 20, z * 20),
        })),
      ),
      arm(1, '1.0,-2.82,1.72 0,1,0.03 -0.2,0,1', 'point'),
      arm(-1, '-0.95,-4.05,1.0 0.6,-0.25,0.2 0.3,-0.2,-1 -1,0,-0.2', 'fist'),
    ],
    lamps: [
      { from: [-3, 2.6, 3.8], color: '#ffe0b0', power: 1.35, soft: 0.35 },
      { from: [4, 1.5, -2.5], color: '#ffb060', power: 2.2, bare: true },
      { from: [-4, 1.5, -2.5], color: '#ff8a50', power: 1.3, bare: true },
    ],
    sky: '#c8a8a8',
    ground: '#a0604c',
    air: 0.52,
    behind:
      air([0, '#7c1c2c'], [1, '#3c1020']) +
      // the big top
      scatter(1, 7, (_, i) => shape(`M320 -60L${-700 + i * 290} 1216h145Z`, '#f2d9a8', 'opacity=".85"')) +
      shape('M-20 760C200 860 440 860 660 760V1216H-20Z', '#3c1626') +
      [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
        .map(i => {
          // Half a sine wave hangs the bulbs in a sagging row: y is 60 at both ends and about 208
          // in the middle, with larger y lower in the picture.
          const [x, y] = [i * 58, 60 + Math.sin((i / 11) * Math.PI) * 150]
          // The glow comes first so that the bulb is painted over it.
          return glow(x, y, 90, '#ffc860', 0.9) + oval(x, y, 17, 20, '#fff4cc')
        })
        .join('') +
      lights(5, 14, ['#ffc860', '#ff9a50'], [0, 800, 640, 380], 22) +
      corners(0.5),
    haze: 5,
  }
})
