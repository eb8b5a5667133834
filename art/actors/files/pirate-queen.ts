/*
 * Describes a pirate queen with a spotted headscarf, a lantern in one fist and a rolled map in the
 * other. Scarf and map carry their patterns as look functions that work out a colour from the
 * position on the surface, so no image is needed. The lantern is shown twice over, as a glowing
 * solid and as a nearby lamp that lights the figure.
 */
import {
  arms,
  ball,
  cap,
  eggAt,
  garment,
  gold,
  head,
  leather,
  locks,
  noise,
  oneOf,
  outline,
  place,
  plain,
  plait,
  rgb,
  ring,
  rod,
  strands,
  trunk,
  turnery,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, scatter } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(902, () => {
  // The second brow has its own numbers under other, which together with the strong skew of the
  // mouth makes the face uneven.
  const face = head({
    skin: '#7d4c36',
    jaw: 0.78,
    chin: 0.72,
    cheeks: 1.1,
    nose: { long: 0.85, wide: 1.15, tip: 0.95 },
    eyes: { iris: '#6a3d16', tilt: 0.5, lashes: 0.8, up: 0.9, low: 0.8, shade: '#5a2c2c', gaze: [0.3, 0] },
    brows: { at: [0.3, 0.42, 0.36], other: [0.34, 0.52, 0.4], thick: 0.9, color: '#1a1014' },
    mouth: { smile: 0.5, skew: 0.9, wide: 1.05, full: 1.3, lips: '#963a40' },
    blush: 0.4,
  })
  const black = strands('#2a2026'),
    red = plain('#d22f3c', { fuzz: 0.3 }),
    linen = plain('#f4ecdd', { fuzz: 0.2 })
  const scarf = {
    field: wrap(face.skull, outline('-1.4,0.3 -0.6,0.58 0,0.68 0.6,0.58 1.4,0.3 1.5,1.9 -1.5,1.9'), 0.1, 0),
    // Draws linen diamonds on red, one per cell of about 0.45. The sum of the two distances from
    // the cell's middle gives the diamond shape: the point 0.227,0.227 is the middle of one, while
    // 0,0 is a cell corner and stays red. Adding 50 keeps the remainder positive for negative
    // coordinates.
    look: (x: number, y: number) =>
      Math.abs(((x * 2.2 + 50) % 1) - 0.5) + Math.abs(((y * 2.2 + 50) % 1) - 0.5) < 0.16 ? linen : red,
    // The angle is measured round the point 1.1,0.2, close to the knot, and changes quickly while
    // z changes slowly. The folds therefore fan out from the knot, with a finer unevenness on top.
    relief: (x: number, y: number, z: number) =>
      0.14 * noise(Math.atan2(x - 1.1, y - 0.2) * 7, z * 0.7, 1) + 0.03 * noise(x * 3, y * 3, z * 3),
  }
  // The glass is at most 0.28 in radius and the bars stand at 0.31 to 0.34, so the frame encloses
  // it.
  const lantern = [
    {
      field: oneOf(
        ring([0, 0, 0], 0.3, 0.045),
        ring([0, -0.85, 0], 0.34, 0.05),
        rod([0, 0.3, 0], [0, 0.1, 0], 0.06, 0.3),
        ...[0, 1, 2, 3, 4, 5].map(i =>
          rod(
            [Math.sin(i) * 0.31, 0, Math.cos(i) * 0.31],
            [Math.sin(i) * 0.34, -0.85, Math.cos(i) * 0.34],
            0.022,
          ),
        ),
        ring([0, 0.42, 0], 0.07, 0.025),
      ),
      look: { color: rgb('#a8743a'), metal: 1, gloss: 0.5 },
    },
    {
      field: turnery(outline('0,-0.82! 0.28,-0.8 0.27,-0.05 0,-0.03!')),
      look: { color: rgb('#ffd070'), glow: 2.2, gloss: 0 },
    },
  ]
  // The neckline dips to y -2.9. The leather garment further down is 0.2 thick against the shirt's
  // 0.09, so it lies over the linen.
  const body = trunk({ neck: 0.8, shoulders: 0.88, chest: 0.88, bust: 0.95 }),
    shirt = garment(
      body,
      '0,-2.9! 0.75,-1.75! 2.5,-1.4! 2.5,-6! -2.5,-6! -2.5,-1.4! -0.75,-1.75!',
      0.09,
      linen,
      { side: 0 },
    )
  const arm = arms({ look: face.flesh, sleeve: linen, on: shirt, thick: 1.2 })
  // The plaits stand outside the head's place call and do not turn with it, so check their upper
  // ends after changing the pose. The first lamp belongs to the lantern and has to be moved with
  // it.
  return {
    zoom: 186,
    eyes: [318, 420],
    solids: [
      place(
        { turn: 16, tilt: -5 },
        face.solids,
        scarf,
        // its knot and its ends, over the ear
        { field: eggAt([0.98, 0.32, -0.05], [0.17, 0.19, 0.2]), look: red },
        locks(
          2,
          [
            '1.0,0.28,-0.05 1.3,0.2,0 1.42,-0.15,0.05 1.62,-0.5,0.1',
            '1.0,0.25,-0.1 1.2,0,-0.05 1.18,-0.4,0 1.3,-0.78,0.05',
          ],
          [0.07, 0.15, 0.19, 0.15],
          red,
          { flat: 0.35, grooves: 3, wild: 0 },
        ),
        cap(face.skull, black, { line: [0.62, 0.4, 0, -0.5, -0.7], thick: 0.06 }),
        { field: ball([1.0, -0.42, 0], 0.05), look: gold },
        {
          field: place(
            { at: [1.0, -0.55, 0.02], up: [0, 0.1, 1] },
            { field: ring([0, 0, 0], 0.12, 0.025), look: gold },
          )[0].field,
          look: gold,
        },
      ),
      plait('-0.82,-0.3,0.1 -0.98,-1.1,0.25 -0.85,-1.9,0.45 -0.75,-2.9,0.62', 0.17, black, gold),
      plait('0.92,-0.3,0.1 1.02,-1.1,0.25 0.85,-1.9,0.45 0.7,-2.9,0.62', 0.17, black, gold),
      { field: body, look: face.flesh },
      shirt,
      garment(body, '-2,-3.75! 2,-3.75! 2,-6! -2,-6!', 0.2, leather('#7a3b2a'), { side: 0 }),
      arm(1, '1.05,-2.75,0.9 -0.2,1,0.2 -0.6,0,-1', 'fist'),
      place({ at: [0.95, -3.0, 1.25] }, lantern),
      arm(
        -1,
        '-0.75,-3.7,0.95 0.7,0.6,0.3 0.2,0,-1',
        'fist', // the map: a coast, a dotted way, and the cross
        {
          // The added term is zero up to 0.98 from the middle and then grows, which pulls in the
          // rounded ends of the roll.
          field: (x, y, z) => rod([0, -1, 0], [0, 1, 0], 0.17)(x, y, z) + Math.max(0, Math.abs(y) - 0.98),
          look: (x, y, z) => {
            // The angle times the radius 0.17 gives the distance round the roll, and 0.534 is half
            // its girth. Straight ahead, 1.468 leaves 0.4, so a is 0.133. The cross is centred at
            // u 0.62, and the dashes stop at 0.45 to stay clear of it. Adding 20 keeps their
            // remainder positive.
            const a = ((Math.atan2(x, z) * 0.17 + 1.068 + 0.4) % 0.534) - 0.267, // once on each side
              u = y * 0.9,
              cross = Math.abs(Math.abs(a) - Math.abs(u - 0.62)) < 0.025 && Math.abs(a) < 0.09,
              dots =
                Math.abs(a - 0.09 * Math.sin(u * 6)) < 0.022 &&
                (u * 9 + 20) % 1 < 0.6 &&
                u < 0.45 &&
                u > -0.5,
              coast = Math.abs(noise(a * 7 + 3, u * 3.4, 2) - 0.5) < 0.05
            // The route wins over the coast, and the coast over land and sea. Coast and land read
            // the same noise, the coast near 0.5 and the land above it, so change the arguments in
            // both places or the line leaves the border.
            return plain(
              cross || dots
                ? '#c8281f'
                : coast
                  ? '#8a6030'
                  : noise(a * 7 + 3, u * 3.4, 2) > 0.5
                    ? '#efd9a4'
                    : '#c9cfa8',
            )
          },
        },
        { field: ring([0, -0.35, 0], 0.185, 0.03), look: plain('#b8202c') },
      ),
    ],
    lamps: [
      { from: [1.0, -2.9, 2.0], color: '#ffc060', power: 5.5, near: true },
      { from: [2.4, 1.6, 4], color: '#ffd29a', power: 1, soft: 0.5 },
      { from: [-4, 2, -2], color: '#5a90ff', power: 1.5, bare: true },
    ],
    sky: '#5a70b8',
    ground: '#8a5a40',
    air: 0.42,
    behind:
      air([0, '#0e1a3e'], [0.55, '#1d3266'], [1, '#2b2440']) +
      scatter(4, 60, r =>
        oval(r() * 640, r() * 640, 1.5 + r() * 2.5, 1.5 + r() * 2.5, '#dfe8ff', `opacity="${r()}"`),
      ) +
      glow(120, 190, 230, '#9ab8ff', 0.6) +
      oval(120, 190, 54, 54, '#f0f2ff') +
      line('M470 0L520 1216M470 0L250 1216M470 0L640 900', '#3a2a3c', 7) +
      line('M60 1216L90 820H640', '#54343a', 40) +
      glow(500, 980, 420, '#ffae50', 0.7) +
      corners(0.5),
  }
})
