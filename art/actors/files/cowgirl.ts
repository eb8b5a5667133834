/*
 * Builds the portrait of a freckled woman in a pale hat who swings a lasso before a sunset. The
 * builder makes head, body and clothes first, then returns one object with the solids, the lamps
 * and the painted backdrop. A solid pairs a field, which gives its shape, with a look and
 * sometimes a relief. Order matters among the constants: the jacket is cut on the body, and the
 * fringes on the jacket.
 */
import {
  arms,
  button,
  cap,
  cord,
  felt,
  garment,
  hat,
  head,
  leather,
  on,
  pin,
  pipe,
  place,
  plain,
  plait,
  ring,
  silver,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, cloud, corners, glow, oval, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(913, () => {
  // Besides its solids, this result supplies the skull that carries the hair and the flesh used
  // for the body, so neck and face share one skin.
  const face = head({
    skin: '#f2c3a0',
    wide: 1.03,
    jaw: 0.98,
    chin: 0.82,
    cheeks: 1.22,
    freckles: 1,
    blush: 1,
    nose: { long: 0.78, wide: 0.95, tip: 0.95, up: 1.2 },
    eyes: { iris: '#3f9a8a', up: 0.75, low: 0.6, lashes: 0.5, gaze: [0.25, 0] },
    brows: { at: [0.32, 0.44, 0.32], thick: 0.95, color: '#b04a1c' },
    mouth: { smile: 0.7, skew: -0.7, wide: 0.95, full: 1, lips: '#c05a52' },
  })
  // The shirt adds 40 before % 1 because JavaScript remainders keep the sign: x = -0.1 gives 39.6,
  // remainder 0.6, only 0.1 from the middle, so it lands on a pale stripe. In twist the angle is
  // multiplied by r, which spaces the ridges by length along the rope, about 0.22 apart, whatever
  // the ring's size.
  const fire = strands('#e0501c', { gloss: 0.55 }),
    suede = plain('#c08448', { fuzz: 0.6, gloss: 0.05 }),
    rope = plain('#e6c48c'),
    twist = (r: number) => (x: number, y: number, z: number) =>
      0.022 * Math.abs(Math.sin(Math.atan2(z, x) * r * 14 + Math.atan2(y, Math.hypot(x, z) - r) * 1.5)),
    body = trunk({ neck: 0.9, shoulders: 0.92, chest: 0.9, bust: 0.8 }),
    shirt = garment(
      body,
      '0,-2.2! 0.5,-1.6! 3,-1.6! 3,-7! -3,-7! -3,-1.6! -0.5,-1.6!',
      0.05,
      (x, y) =>
        plain(
          Math.abs(((x * 4 + 40) % 1) - 0.5) < 0.12 || Math.abs(((y * 4 + 40) % 1) - 0.5) < 0.12
            ? '#f4efe2'
            : '#4f86c0',
        ),
      { side: 0 },
    ),
    jacket = garment(
      body,
      '0.42,-6! 0.5,-3 0.72,-1.6! 3,-1.6! 3,-7! -3,-7! -3,-1.6! -0.72,-1.6! -0.5,-3 -0.42,-6!',
      0.12,
      suede,
      { side: 0 },
    )
  /** Fringes hang from the seam over the chest. */
  const fringe = garment(
    jacket.field,
    `-1.7,-2.35! -0.6,-2.85! ${Array.from({ length: 9 }, (_, i) => `${-0.62 - i * 0.12},${-3.5 - (i % 2) * 0.14 + i * 0.03}!`).join(' ')} -1.75,-3.1!`,
    0.05,
    plain('#a86c34', { fuzz: 0.5 }),
    { relief: x => -0.07 * Math.max(0, Math.cos(x * 62)) ** 3 },
  )
  // Mirrors the fringe by asking its field about -x. The groove relief is a cosine, equal at x and
  // -x, so it needs no mirroring.
  const other = { ...fringe, field: (x: number, y: number, z: number) => fringe.field(-x, y, z) }
  const arm = arms({ look: leather('#f2dca8'), sleeve: suede, on: jacket })
  // Head, hair and hat share one place call and turn together. The plaits lie outside it in body
  // coordinates, so a new head angle means moving their upper ends by hand. In the backdrop later
  // strings cover earlier ones: the ground starts at 730 and hides the feet of the mesas, which
  // end at 740.
  return {
    zoom: 176,
    eyes: [300, 520],
    solids: [
      place(
        { turn: 15, tilt: -7 },
        face.solids,
        cap(face.skull, fire, { line: [0.75, 0.45, 0, -0.5, -0.7], thick: 0.1, flow: 'side', part: 0 }),
        pipe('0.16,-0.7,0.98 0.55,-0.78,1.35 0.82,-0.66,1.6', 0.022, plain('#f2d070')),
        pipe('0.82,-0.66,1.6 0.93,-0.58,1.68', 0.045, plain('#e8b848')),
        on(
          0.74,
          { nod: -10, tilt: 6 },
          hat({
            crown: '0,0.78! 0.5,0.86 0.82,0.74 0.95,0.36 1.05,0! 0,0!',
            brim: 1.75,
            look: felt('#fbf6ea'),
            band: leather('#8a4a2a'),
            high: 0.17,
            // Squaring x bends both sides alike, 0.425 at x = 1.5 or -1.5, while the second term
            // acts only in front, where z is positive.
            bend: (x, z) => 0.42 * x * x * 0.45 - 0.1 * Math.max(0, z),
            // Negative inside an egg centred at y = 1.12 that reaches 0.27 sideways but 0.89 front
            // to back, so the crease runs lengthwise.
            dent: (x, y, z) => Math.hypot(x * 1.5, (y - 1.12) * 1.1, z * 0.45) - 0.4,
          }),
        ),
      ),
      plait('-0.85,-0.35,0.15 -1.02,-1.2,0.3 -0.92,-2.1,0.5 -0.85,-2.9,0.62', 0.18, fire, plain('#3f86d0')),
      plait('0.95,-0.35,0.15 1.08,-1.2,0.3 0.95,-2.1,0.5 0.85,-2.9,0.62', 0.18, fire, plain('#3f86d0')),
      { field: body, look: face.flesh },
      shirt,
      jacket,
      fringe,
      other,
      cord(jacket.field, '-1.8,-2.3 -0.6,-2.85', 0.045, plain('#8a5426')),
      cord(jacket.field, '1.8,-2.3 0.6,-2.85', 0.045, plain('#8a5426')),
      [-2.75, -3.3, -3.85, -4.4].map(y => pin(shirt.field, 0, y, button(0.055, silver))),
      // the lasso circles over her hand
      place(
        { at: [0.62, -2.55, 1.75], nod: 24, tilt: 8 },
        { field: ring([0, 0, 0], 0.95, 0.055), look: rope, relief: twist(0.95) },
      ),
      pipe('0.98,-3.1,1.6 0.94,-2.8,1.95 1.1,-2.6,2.25 1.2,-2.5,2.2', 0.05, rope),
      pipe('0.95,-3.2,1.5 0.8,-3.9,1.4 0.95,-4.6,1.2', 0.05, rope),
      arm(1, '1.15,-3.65,1.3 -0.15,1,0.15 -0.7,0,-1', [0.8, 0.1, 0.85, 0.9, 0.9, 0]),
      arm(-1, '-1.25,-4.4,0.9 0.6,-0.6,0.3 0.2,0,-1', 'fist'),
    ],
    lamps: [
      { from: [-2.6, 1.4, 4], color: '#ffd8b8', power: 1.1, soft: 0.5 },
      { from: [3.6, 1.5, -2.4], color: '#ff8a3c', power: 3.4, bare: true },
      { from: [-4, 1.5, -2.4], color: '#ff9a50', power: 2.4, bare: true },
    ],
    sky: '#d8a8b8',
    ground: '#b06a4a',
    air: 0.55,
    behind:
      air([0, '#5a4a9a'], [0.25, '#d8607a'], [0.45, '#ff9a4a'], [0.6, '#ffd070']) +
      cloud(3, 130, 210, 460, '#ff8f8a', 0.55) +
      cloud(8, 560, 330, 360, '#ffb070', 0.6) +
      glow(430, 640, 560, '#ffe08a') +
      oval(430, 640, 92, 92, '#fff6cc') +
      // mesas
      shape('M-20 740V560L30 540H120L150 700L210 740Z', '#8a3a50') +
      shape('M470 740L510 600H640V740Z', '#a04a4c') +
      shape('M-20 730H660V1216H-20Z', '#7a3444') +
      corners(0.35),
  }
})
