/*
 * Sculpts a laughing mountaineer with a frosted red beard, a knitted hat, a rope over his jumper
 * and an ice axe in his fist. Small functions of the point supply the surfaces: frost whitens hair
 * and rope, while ribs and knit give relief to the woollens. Hat, fold, hair and beard are fitted
 * to the face and turn with it; collar, rope and button rest on the jumper's field. The snow is
 * painted apart from the mountains, in before instead of behind.
 */
import {
  arms,
  ball,
  beard,
  button,
  cap,
  cord,
  flat,
  garment,
  head,
  iron,
  lock,
  moustache,
  noise,
  outline,
  pin,
  place,
  plain,
  rod,
  silver,
  step,
  strands,
  trunk,
  wood,
  wool,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, oval, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(917, () => {
  const face = head({
    skin: '#eeb294',
    wide: 1.1,
    jaw: 1.15,
    cheeks: 1.3,
    blush: 1.3,
    age: 0.5,
    nose: { long: 0.95, wide: 1.25, tip: 1.35, up: 0.4 },
    eyes: { iris: '#4f8ad0', up: 0.62, low: 0.35 },
    brows: { at: [0.36, 0.5, 0.34], thick: 1.6, color: '#b8552a' },
    mouth: { smile: 1.1, open: 0.85, wide: 1.25, full: 0.8 },
  })
  // Fine noise weighs 0.75 and coarse noise 0.3, so the frost is speckled but gathers in patches.
  // The fine part changes more slowly along y, which stretches the specks downwards. Hair and rope
  // share this function, so a new threshold alters both.
  const frost = (x: number, y: number, z: number) =>
      step(0.5, 0.82, noise(x * 26, y * 9, z * 26) * 0.75 + noise(x * 4, y * 4, z * 4) * 0.3),
    ginger = strands('#cf5a22'),
    /** Red hair, white where the breath has frozen. */
    icy = (x: number, y: number, z: number) => {
      const look = ginger(x, y, z),
        t = frost(x, y, z)
      // Each channel moves towards 0.86 by the share t: at t = 0.5 a channel of 0.2 becomes 0.53.
      // The spread keeps the gloss and whatever else ginger returns, and map makes a new array, so
      // ginger's own colour is left alone. The cast is needed because map forgets the length of
      // the tuple.
      return { ...look, color: look.color.map(c => c + (0.86 - c) * t) as typeof look.color }
    },
    ribs = (x: number, y: number, z: number) =>
      0.05 * Math.abs(Math.sin(Math.atan2(x, z) * 26)) * (0.75 + 0.25 * Math.sin(y * 46)),
    knit = (x: number, y: number) =>
      0.035 * Math.abs(Math.sin(x * 24 + Math.abs(((y * 7 + 70) % 1) - 0.5) * 2.4)),
    blue = wool('#2f76c4'),
    cream = wool('#efe2c8'),
    hat = wrap(face.skull, outline('-1.5,0.56 -0.6,0.74 0,0.78 0.6,0.74 1.5,0.56 1.6,2.4 -1.6,2.4'), 0.22, 0),
    fold = wrap(
      face.skull,
      outline('-1.6,0.42 -0.6,0.6 0,0.64 0.6,0.6 1.6,0.42 1.6,0.86 0.6,1.04 0,1.08 -0.6,1.04 -1.6,0.86'),
      0.3,
      0,
    ),
    body = trunk({ shoulders: 1.14, chest: 1.14, belly: 1.15, neck: 1.15 }),
    jumper = garment(
      body,
      '-3,-1.6! 3,-1.6! 3,-7! -3,-7!',
      0.16,
      (x, y) => {
        // Measures height from the middle of the pattern band at y = -2.95. The stars are
        // diamonds, one every 0.42 in x, about 0.27 wide and 0.43 high. Adding 40 keeps the value
        // positive across the jumper, so that % repeats evenly on both sides of the middle.
        const row = (y + 2.95) * 6,
          star = Math.abs(row) < 1.6 && Math.abs(((x * 2.4 + 40) % 1) - 0.5) * 4 + Math.abs(row) < 1.3
        // Two blue lines frame the stars where |row| is near 2, at about y = -2.62 and -3.28.
        // Stars end at 1.3 and lines begin at 1.78, so they never compete for a point.
        return star ? wool('#c8343a') : Math.abs(Math.abs(row) - 2) < 0.22 ? wool('#2f5f9c') : cream
      },
      { side: 0, relief: (x, y, z) => knit(Math.atan2(x, z + 0.5) * 1.15, y) },
    )
  const curls = Array.from({ length: 11 }, (_, i) => {
    // Eleven curls give t from -0.5 to 0.5 in steps of 0.1, and x from -0.775 to 0.775. Curl 5
    // hangs in the middle.
    const t = i / 10 - 0.5,
      x = t * 1.55
    // |t| lifts the outer curls and sets them back along the jaw: the middle root is at y = -0.95,
    // z = 0.75, the outermost at -0.7 and 0.5. Odd curls end 0.12 higher, so the beard's edge is
    // uneven. The four radii belong to the four points, so add or remove them in pairs.
    return lock(
      `${x * 0.9},${-0.95 + Math.abs(t) * 0.5},${0.75 - Math.abs(t) * 0.5} ${x * 1.12},${-1.3 + Math.abs(t) * 0.4},${0.85 - Math.abs(t) * 0.5} ${x * 1.05 + 0.04},${-1.72 + Math.abs(t) * 0.55},${0.78 - Math.abs(t) * 0.4} ${x * 0.9 - 0.05},${-1.98 + Math.abs(t) * 0.75 + (i % 2) * 0.12},${0.85 - Math.abs(t) * 0.4}`,
      [0.17, 0.23, 0.17, 0.02],
      icy,
      { flat: 0.7, core: [0, -1, -1], grooves: 4 },
    )
  })
  const arm = arms({
    look: wool('#b83a3a'),
    sleeve: cream,
    // Mixing z into the stitch coordinate keeps the pattern running where the arm faces sideways
    // and x hardly changes. The relief is 0.7 as deep as on the jumper.
    relief: (x, y, z) => 0.7 * knit(x * 0.6 + z, y),
    on: jumper,
    thick: 1.15,
  })
  // The axe is built around its own origin and passed to arm with the fist, so it needs no scene
  // position. The rope is one path drawn three times, each 0.17 further along -x. The hat's fold
  // is 0.3 thick against the hat's 0.22, which is why it shows as a turned-up edge.
  return {
    zoom: 176,
    eyes: [322, 455],
    solids: [
      place(
        { turn: -14, tilt: 5, nod: -6 },
        face.solids,
        { field: hat, look: blue, relief: ribs },
        { field: fold, look: blue, relief: ribs },
        {
          // Builds the hat's bobble in head coordinates, so it nods and turns with the head.
          field: (x, y, z) => ball([0, 1.75, -0.1], 0.34)(x, y, z) * 0.8,
          look: plain('#f6f2ec', { fuzz: 1 }),
          // Equal frequency in all three directions gives round tufts, not the stretched grain of
          // the hair.
          relief: (x, y, z) => 0.05 * noise(x * 12, y * 12, z * 12),
        },
        cap(face.skull, icy, { line: [0.9, 0.5, -0.2, -0.5, -0.6], thick: 0.14 }),
        beard(
          face.skin,
          '-0.95,0.1! -0.95,-0.5 -0.7,-1.1 0,-1.45 0.7,-1.1 0.95,-0.5 0.95,0.1! 0.78,-0.3 0.6,-0.56 0.52,-0.72! 0.36,-0.94 0,-1.02 -0.36,-0.94 -0.52,-0.72! -0.6,-0.56 -0.78,-0.3',
          0.2,
          icy,
          1,
        ),
        curls,
        moustache(face.skin, icy, '0.02,-0.53,0.08 0.22,-0.55,0.12 0.45,-0.6,0.11 0.66,-0.78,0.03', 0.04),
      ),
      { field: body, look: face.flesh },
      jumper,
      garment(jumper.field, '-0.85,-1.45! 0.85,-1.45! 0.9,-1.95 0,-2.1 -0.9,-1.95', 0.14, cream, {
        side: 0,
        relief: ribs,
      }),
      [0, 0.17, 0.34].map(k =>
        cord(
          jumper.field,
          `${1.55 - k},-1.7 ${1.2 - k},-2.5 ${0.5 - k},-3.5 ${-0.4 - k},-4.5`,
          0.088,
          (x, y, z) => (frost(x, y, z) > 0.5 ? plain('#ffffff') : plain('#d04848')),
          { twist: 28 },
        ),
      ),
      arm(
        -1,
        '-1.0,-3.05,1.1 0.8,0.6,0.2 0.2,0,-1',
        'fist',
        place(
          { tilt: -16 },
          { field: rod([0, -1.6, 0], [0, 1.35, 0], 0.07), look: wood('#b0793f') },
          flat(
            '-0.95,1.2! -0.5,1.42 -0.1,1.5 0.1,1.5 0.55,1.52! 0.72,1.6! 0.74,1.3! 0.5,1.33! 0.1,1.3 -0.1,1.3 -0.5,1.26',
            0.05,
            silver,
            0.03,
          ),
          { field: rod([0, 1.2, 0], [0, 1.5, 0], 0.1), look: iron },
        ),
      ),
      arm(1, '1.5,-4.4,0.6 0,-1,0.2 -1,0,0'),
      pin(jumper.field, 0.05, -4, button(0.14, silver)),
    ],
    lamps: [
      { from: [-2.8, 3, 4], color: '#ffffff', power: 1.3, soft: 0.25 },
      { from: [4, 1.5, -2.5], color: '#cfe8ff', power: 1.8, bare: true },
    ],
    sky: '#b4d6ff',
    ground: '#d8e6fa',
    air: 0.6,
    behind:
      air([0, '#1f6fd0'], [0.5, '#6fb4f0'], [0.7, '#d8eefc']) +
      shape('M-60 900L90 420L170 520L330 210L470 470L540 400L700 820V1216H-60Z', '#f4f9ff') +
      shape('M330 210L470 470L540 400L700 820V1216H420L360 640L390 420Z', '#9fc2ea') +
      shape('M90 420L170 520L150 700L60 900H-60Z', '#c4dcf6') +
      shape('M-20 900C200 820 420 880 660 840V1216H-20Z', '#ffffff') +
      glow(80, 80, 360, '#ffffff', 0.8) +
      corners(0.2),
    before: scatter(4, 34, r =>
      oval(r() * 640, r() * 1216, 2 + r() * 4, 2 + r() * 4, '#ffffff', `opacity="${0.4 + r() * 0.5}"`),
    ),
    haze: 7,
  }
})
