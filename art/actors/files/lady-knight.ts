/*
 * Sculpts a knight in mail and a blue cloak, both fists on a sword that points down, before a
 * chapel window. The clothes are layered in order: the mail is cut over the trunk, the cloak over
 * the mail's field, and the brooches are pinned to the cloak's field. One ring pattern serves the
 * mail, the sleeves and the collar, so the armour reads as one fabric. The head and its hair turn
 * as a group, while the sword is laid out in the coordinates of the scene.
 */
import {
  arms,
  ball,
  blade,
  cap,
  curtain,
  garment,
  gold,
  head,
  iron,
  leather,
  locks,
  noise,
  outline,
  pin,
  place,
  plain,
  rod,
  scalp,
  silver,
  strands,
  trunk,
  turnery,
  wool,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, oval, rect, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(909, () => {
  const face = head({
    skin: '#efc6a8',
    jaw: 1.12,
    chin: 1.1,
    blush: 0.45,
    nose: { long: 1, wide: 0.95, tip: 0.9, hook: 0.25 },
    eyes: { iris: '#4c7fb8', up: 0.72, low: 0.75, lashes: 0.4, gaze: [0.1, 0] },
    brows: { at: [0.26, 0.36, 0.26], thick: 1.05, color: '#a8793c' },
    mouth: { smile: -0.12, wide: 0.88, full: 1, lips: '#b8605c' },
  })
  // The cloak's outline joins across the top and stays open below, from 0.3 either side of the
  // middle to 1.15 at the hem, which lets the mail show. Steel spreads iron first and then
  // replaces its colour and gloss; the other order would bring iron's own values back.
  const blonde = strands('#e8bd62', { gloss: 0.55 }),
    body = trunk({ neck: 0.86, shoulders: 1, chest: 0.95, bust: 0.6 }),
    /** Rows of rings, each over the next. */
    links = (x: number, y: number) => {
      // A ring cell is 1/11 wide, and odd rows shift by half a cell. The 200 keeps u and v
      // positive, because % keeps the sign of a negative number and the fractions would leave the
      // 0 to 1 range. At y = -2.5, v is 172.5: row 172, unshifted, halfway up its cell.
      const v = y * 11 + 200,
        u = x * 11 + (Math.floor(v) % 2) * 0.5 + 200,
        d = Math.hypot((u % 1) - 0.5, (v % 1) - 0.5)
      // The wire is a ridge 0.035 high at 0.34 from the cell's centre, falling to nothing at 0.17
      // and 0.51. The clamp keeps the hole flat; without it the centre would sink to -0.035.
      return 0.035 * Math.max(0, 1 - Math.abs(d - 0.34) / 0.17)
    },
    steel = { ...iron, color: [0.42, 0.46, 0.54] as [number, number, number], gloss: 0.55 },
    mail = garment(body, undefined, 0.07, steel, { side: 0, relief: links }),
    blue = wool('#2859b8'),
    cloak = garment(
      mail.field,
      '0.3,-1.4! 0.7,-2.1 1.02,-3.2 1.15,-6! 3,-6! 3,-1.2! -3,-1.2! -3,-6! -1.15,-6! -1.02,-3.2 -0.7,-2.1 -0.3,-1.4!',
      0.16,
      blue,
      { side: 0, relief: (x, y, z) => 0.26 * noise(x * 3.4 + z, y * 0.3, z * 2) },
    )
  const arm = arms({ look: leather('#7a4c30'), sleeve: steel, relief: links, thick: 0.9 })
  // Blade, guard, grip and pommel each have their own absolute position, and the fists sit at
  // -2.95 and -3.25, within the grip's run from -3.4 to -2.35. Moving the sword means moving all
  // of these by the same amount.
  return {
    zoom: 184,
    eyes: [320, 425],
    solids: [
      place(
        { turn: -14, tilt: 3, nod: -9 },
        face.solids,
        cap(face.skull, blonde, { line: [0.85, 0.5, 0.1, -0.5, -0.7], thick: 0.1, flow: 'side' }),
        curtain(face.skull, blonde, {
          from: 46,
          low: 46,
          count: 12,
          lift: 0.13,
          width: 0.16,
          tip: 0.9,
          wild: 0.02,
        }),
        // a straight fringe
        locks(
          8,
          ['-42,66,.08 -40,48,.12 -37,24,.08', '0,70,.1 0,50,.14 0,26,.09', '42,66,.08 40,48,.12 37,24,.08'],
          [0.1, 0.14, 0.12],
          blonde,
          { on: scalp(face.skull), wild: 0.015 },
        ),
      ),
      { field: body, look: face.flesh },
      mail,
      {
        // The inner abs turns a cone into a shell 0.1 thick, and the second term keeps the part
        // from y = -2.02 to -1.54. The radius grows downwards, from 0.475 at the top to 0.715 at
        // the bottom, so the collar spreads over the shoulders.
        field: (x, y, z) =>
          Math.max(
            Math.abs(Math.hypot(x, z + 0.2) - 0.58 + (y + 1.75) * 0.5) - 0.05,
            Math.abs(y + 1.78) - 0.24,
          ) * 0.8,
        look: steel,
        relief: links,
      },
      cloak,
      [-0.72, 0.72].flatMap(x =>
        pin(
          cloak.field,
          x,
          -2.05,
          { field: (x, y, z) => Math.hypot(x, y, z * 2) - 0.17, look: gold },
          {
            // The gem's front reaches z = 0.123 and the gold behind it 0.085, so the stone stands
            // proud. Without the 0.07 shift it would be buried in the gold.
            field: (x, y, z) => Math.hypot(x, y, (z - 0.07) * 1.5) - 0.08,
            look: plain('#c02838', { gloss: 0.9 }),
          },
        ),
      ),
      place({ at: [0, -3.45, 1.35], up: [0.03, -1, 0.12], front: [0, 0, 1] }, blade(3, 0.17, silver)),
      { field: rod([-0.62, -3.4, 1.34], [0.62, -3.4, 1.34], 0.075, 0.075), look: gold },
      { field: ball([-0.64, -3.4, 1.34], 0.11), look: gold },
      { field: ball([0.64, -3.4, 1.34], 0.11), look: gold },
      { field: rod([0, -3.4, 1.34], [0, -2.35, 1.22], 0.075), look: leather('#5a2c20') },
      place(
        { at: [0, -2.27, 1.2] },
        { field: turnery(outline('0,-0.14! 0.1,-0.12 0.17,0 0.1,0.12 0,0.14!')), look: gold },
      ),
      arm(-1, '-0.55,-2.95,1.12 1,0.25,0.25 0.15,0,-1', 'fist'),
      arm(1, '0.55,-3.25,1.12 -1,0.2,0.25 -0.15,0,-1', 'fist'),
    ],
    lamps: [
      // candles at her feet
      { from: [-2.2, -4.4, 4], color: '#ffb45c', power: 1.5, soft: 0.6 },
      { from: [2, 2.4, 4], color: '#c8b8e8', power: 0.55 },
      { from: [4, 2, -2.6], color: '#7aa4ff', power: 1.7, bare: true },
    ],
    sky: '#7a86b8',
    ground: '#c0824c',
    air: 0.45,
    behind:
      air([0, '#1e2038'], [0.55, '#4a3a48'], [1, '#a86a3c']) +
      // a chapel: an arched window at night between stones
      scatter(3, 70, (r, i) =>
        rect(
          (i % 7) * 96 - (Math.floor(i / 7) % 2) * 48,
          Math.floor(i / 7) * 122,
          90,
          116,
          '#c89a78',
          `opacity="${0.05 + r() * 0.12}" rx="8"`,
        ),
      ) +
      shape('M430 760V330C430 200 500 130 540 90C580 130 650 200 650 330V760Z', '#2a4a9a') +
      shape('M450 740V340C450 220 510 160 540 125C570 160 630 220 630 340V740Z', '#5a8ae0', 'opacity=".8"') +
      rect(534, 110, 12, 650, '#2c2840') +
      rect(440, 420, 220, 10, '#2c2840') +
      scatter(
        8,
        9,
        (r, i) =>
          glow(30 + i * 74, 1080 + r() * 70, 130, '#ffc060', 0.9) + oval(30 + i * 74, 1090, 9, 24, '#fff2c0'),
      ) +
      corners(0.5),
  }
})
