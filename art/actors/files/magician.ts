/*
 * Sculpts a magician in a top hat who fans five cards in one hand and carries a white rabbit on
 * the other. Shirt and coat are cut from one trunk; the bow tie and studs are pinned to the shirt,
 * the lapels laid on the coat. Cards and rabbit are each modelled around their own origin and
 * moved to a hand afterwards, so their inner numbers do not depend on the pose. Lamps and the
 * striped backdrop complete the scene.
 */
import {
  arms,
  ball,
  button,
  cap,
  curtain,
  eggAt,
  flat,
  garment,
  gold,
  hat,
  head,
  lock,
  locks,
  noise,
  on,
  pin,
  place,
  plain,
  satin,
  scalp,
  sheet,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, lights, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(926, () => {
  const face = head({
    skin: '#eec6aa',
    jaw: 0.8,
    chin: 0.7,
    cheeks: 1.08,
    blush: 0.5,
    nose: { long: 0.86, wide: 0.82, tip: 0.84, up: 0.6 },
    eyes: { iris: '#7a4ab0', up: 0.66, low: 0.6, tilt: 0.55, lashes: 1.2, gaze: [0.8, 0], shade: '#6a3f86' },
    brows: { at: [0.28, 0.48, 0.42], other: [0.32, 0.58, 0.46], thick: 0.8, color: '#1e181e' },
    mouth: { smile: 0.55, skew: 0.6, wide: 0.72, full: 1.05, lips: '#a81f3a' },
  })
  // The coat is thicker than the shirt, 0.12 against 0.05, so it covers the shirt wherever both
  // are present. Its outline leaves a V open down to y = -3.35, and the tie and studs, the lowest
  // at -3.1, sit inside it.
  const black = strands('#27222e', { gloss: 0.65 }),
    silk = plain('#34313f', { gloss: 0.55, fuzz: 0.5 }),
    cloth = plain('#302d3c', { gloss: 0.2, fuzz: 0.4 }),
    white = plain('#fbfafc'),
    red = satin('#d8263a'),
    body = trunk({ neck: 0.84, shoulders: 0.88, chest: 0.84, bust: 0.65 }),
    shirt = garment(body, '-3,-1.55! 3,-1.55! 3,-7! -3,-7!', 0.05, white, {
      side: 0,
      // Pleats depend on x alone, so they run straight down, one about every 0.16.
      relief: x => 0.02 * Math.abs(Math.sin(x * 20)),
    }),
    coat = garment(
      body,
      '0.1,-3.35! 0.7,-1.6! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.7,-1.6! -0.1,-3.35!',
      0.12,
      cloth,
      { side: 0 },
    )
  // spades, hearts, diamonds
  const suit = [
    '0,0.17! 0.14,-0.02 0.085,-0.11 0.02,-0.05! 0.05,-0.17! -0.05,-0.17! -0.02,-0.05! -0.085,-0.11 -0.14,-0.02',
    '0,-0.17! 0.14,0.01 0.085,0.13 0,0.06! -0.085,0.13 -0.14,0.01',
    '0,0.17! 0.11,0! 0,-0.17! -0.11,0!',
  ]
  // Builds card i of the fan for i from 0 to 4. The tilts run -34, -17, 0, 17, 34, so card 2
  // stands upright; another number of cards needs another middle than 2.
  const card = (i: number) => {
    // Suits repeat after three: cards 0 and 3 are spades, 1 and 4 hearts, 2 a diamond. A remainder
    // of 0 counts as false and gives the dark colour, so the spade must stay first in the list.
    const mark = place({ at: [0, 0, 0.015] }, flat(suit[i % 3], 0.012, plain(i % 3 ? '#d02438' : '#24202c')))
    // The tilt is applied outside the lift of 0.62, so the card swings about a point 0.2 below its
    // lower edge, and the fan spreads as if from the fingers. Each card also lies 0.035 in front
    // of the one before, which keeps them from cutting through each other. One mark serves three
    // times, the last turned upside down.
    return place(
      { tilt: (i - 2) * 17 },
      place(
        { at: [0, 0.62, i * 0.035] },
        sheet(0.56, 0.84, plain('#fffdf6', { gloss: 0.4 })),
        mark,
        place({ at: [-0.19, 0.3, 0.004], size: 0.45 }, mark),
        place({ at: [0.19, -0.3, 0.004], size: 0.45, tilt: 180 }, mark),
      ),
    )
  }
  const fur = plain('#ffffff', { fuzz: 0.9, soak: 0.5 }),
    fluffy = (x: number, y: number, z: number) => 0.03 * noise(x * 16, y * 16, z * 16)
  // The rabbit's lowest point, -0.7 in its own units, comes to about -3.87 after scaling by 1.1,
  // level with the flat hand at -3.85. One ear tip leans out to 0.3 and the other to 0.2; the pink
  // lining repeats that choice and has to follow any change to the ears.
  const rabbit = place(
    { at: [0.82, -3.1, 1.25], turn: -26, size: 1.1 },
    {
      // The smaller of two distances joins both eggs into one solid. Body and head overlap between
      // y = -0.1 and 0.1, so no gap opens at the neck.
      field: (x, y, z) =>
        Math.min(
          eggAt([0.12, -0.3, -0.05], [0.46, 0.4, 0.38])(x, y, z),
          eggAt([0, 0.16, 0.1], [0.28, 0.26, 0.29])(x, y, z),
        ),
      look: fur,
      relief: fluffy,
    },
    [-1, 1].map(s => [
      lock(
        `${s * 0.1},0.34,0 ${s * 0.17},0.62,-0.06 ${s * (s > 0 ? 0.3 : 0.2)},0.92,-0.05`,
        [0.08, 0.12, 0.045],
        fur,
        { flat: 0.45, core: [0, 0.5, -3], grooves: 1 },
      ),
      lock(
        `${s * 0.11},0.42,0.035 ${s * 0.175},0.62,-0.005 ${s * (s > 0 ? 0.28 : 0.2)},0.85,0`,
        [0.03, 0.065, 0.02],
        plain('#f4a8b4'),
        { flat: 0.45, core: [0, 0.5, -3], grooves: 1 },
      ),
      { field: ball([s * 0.15, 0.22, 0.31], 0.05), look: plain('#2a1620', { gloss: 1 }) },
      { field: ball([s * 0.13, 0.245, 0.355], 0.014), look: plain('#ffffff', { glow: 1 }) },
      { field: eggAt([s * 0.07, 0.06, 0.35], [0.09, 0.07, 0.08]), look: fur },
      { field: eggAt([s * 0.16, -0.3, 0.34], [0.1, 0.09, 0.13]), look: fur },
    ]),
    { field: eggAt([0, 0.12, 0.42], [0.045, 0.032, 0.03]), look: plain('#f0808e', { gloss: 0.7 }) },
  )
  // One builder makes both arms, so gloves, cuffs and sleeves match; each call adds the side and
  // the pose.
  const arm = arms({ look: white, sleeve: cloth, on: coat, hem: white })
  // The tie is one wing drawn twice, the second time turned by 180 degrees. Its outline is even
  // about y = 0, so the turn looks like a mirror image, and the button covers the small gap in the
  // middle. The lapels are cut over coat.field, not the body, or the coat would swallow them.
  return {
    zoom: 178,
    eyes: [322, 510],
    solids: [
      place(
        { turn: -15, tilt: 5, nod: 3 },
        face.solids,
        cap(face.skull, black, { line: [0.7, 0.45, 0.05, -0.5, -0.7], thick: 0.09, flow: 'down' }),
        curtain(face.skull, black, {
          from: 52,
          low: 44,
          count: 11,
          lift: 0.14,
          width: 0.16,
          tip: 0.85,
          wild: 0.02,
        }),
        locks(
          7,
          ['-44,58,.06 -42,42,.11 -40,26,.08', '0,60,.06 0,46,.12 0,28,.08', '44,58,.06 42,42,.11 40,26,.08'],
          [0.1, 0.14, 0.12],
          black,
          { on: scalp(face.skull), wild: 0.015 },
        ),
        on(
          0.82,
          { nod: -5, tilt: -10 },
          hat({
            crown: '0,1.42! 1.08,1.42! 1.0,0.7 1.0,0! 0,0!',
            brim: 1.5,
            look: silk,
            band: red,
            high: 0.24,
            // Sides and front bend in opposite directions: at the brim's edge of 1.5 the shift is
            // about 0.3 at the side and -0.07 at front and back. It is 0 at the centre, and
            // squaring x and z keeps the hat even.
            bend: (x, z) => 0.22 * x * x * 0.6 - 0.06 * z * z * 0.5,
          }),
        ),
      ),
      { field: body, look: face.flesh },
      shirt,
      [0, 180].map(tilt =>
        pin(
          shirt.field,
          0,
          -1.82,
          place(
            { at: [0, 0, 0.1], tilt },
            flat('0.02,-0.06! 0.42,-0.19! 0.46,0 0.42,0.19! 0.02,0.06!', 0.06, red, 0.04),
          ),
        ),
      ),
      pin(shirt.field, 0, -1.82, button(0.09, red)),
      [-2.35, -2.75, -3.1].map(y => pin(shirt.field, 0, y, button(0.045, gold))),
      coat,
      garment(coat.field, '0.12,-3.3! 0.72,-1.55! 1.1,-1.95! 1.05,-2.5! 0.85,-2.5!', 0.05, silk),
      garment(coat.field, '-0.12,-3.3! -0.72,-1.55! -1.1,-1.95! -1.05,-2.5! -0.85,-2.5!', 0.05, silk),
      arm(-1, '-0.98,-3.25,1.25 0.1,1,0.1 0.3,0,1', [0.6, 0.5, 0.52, 0.55, 0.6, 0.2]),
      place({ at: [-0.92, -2.85, 1.5], tilt: -6 }, [0, 1, 2, 3, 4].map(card)),
      rabbit,
      arm(1, '1.05,-3.85,1.15 -0.95,0.12,0.3 0,0.8,0.3', 'flat'),
    ],
    lamps: [
      { from: [-2.6, 2.6, 4], color: '#f4e0ff', power: 1.2, soft: 0.4 },
      { from: [4, 2, -2.4], color: '#c25cff', power: 3, bare: true },
      { from: [-4, 2, -2.4], color: '#7a5cff', power: 2.4, bare: true },
    ],
    sky: '#a88ae0',
    ground: '#6a3f80',
    air: 0.52,
    behind:
      air([0, '#2c1258'], [0.6, '#5a2492'], [1, '#241040']) +
      scatter(2, 13, (r, i) =>
        shape(
          `M${i * 54 - 20} -20C${i * 54 + 10} 400 ${i * 54 - 20} 800 ${i * 54 + 6} 1216h24C${i * 54 + 20} 800 ${i * 54 + 40} 400 ${i * 54 + 14} -20Z`,
          r() < 0.5 ? '#8a44d0' : '#3a1668',
          'opacity=".6"',
        ),
      ) +
      glow(320, 380, 520, '#c880ff', 0.7) +
      lights(7, 12, ['#ffd0ff', '#a880ff'], [0, 60, 640, 700], 15) +
      corners(0.55),
    haze: 6,
  }
})
