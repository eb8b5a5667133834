/*
 * Describes a laughing racing driver with a silver cup, her goggles pushed up and her scarf
 * flying, in front of a race track. The head is made first and the look of its skin is then
 * replaced by one that adds dust, before the head is posed with helmet, hair and goggles. Coat,
 * collar, buttons and sleeves build on the trunk and on one another, and share the same creases.
 */
import {
  arms,
  brass,
  button,
  cord,
  garment,
  glasses,
  head,
  leather,
  lock,
  locks,
  noise,
  outline,
  pin,
  place,
  plain,
  rgb,
  ring,
  scalp,
  silver,
  step,
  strands,
  trunk,
  turnery,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, cloud, corners, glow, line, oval, rect, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(922, () => {
  const face = head({
    skin: '#edbd9a',
    jaw: 0.84,
    chin: 0.74,
    cheeks: 1.2,
    blush: 0.9,
    nose: { long: 0.82, wide: 0.9, tip: 0.88, up: 0.8 },
    eyes: { iris: '#7a4f24', up: 0.72, low: 0.4, lashes: 0.7 },
    brows: { at: [0.4, 0.52, 0.38], thick: 0.85, color: '#4a2a1a' },
    mouth: { smile: 1.15, open: 0.85, wide: 1.15, full: 1, lips: '#c0443f' },
  })
  // dust but where the goggles were
  const flesh = face.solids[0],
    clean = flesh.look as (x: number, y: number, z: number) => ReturnType<typeof plain>
  // Wraps the earlier look, which has to be saved in clean first: reading flesh.look in here would
  // make the function call itself without end.
  flesh.look = (x, y, z) => {
    // t is the share of dust, at most 0.9, and a product, so one zero factor keeps the skin bare.
    // Round each eye, at x 0.41 either way, it is zero within 0.36 and unhindered from 0.43. Noise
    // makes the dust patchy, and the last factor fades it out towards the chin.
    const look = clean(x, y, z),
      t =
        0.9 *
        step(0.36, 0.43, Math.hypot(Math.abs(x) - 0.41, y)) *
        step(0.2, 0.6, noise(x * 4.5, y * 4.5, z * 4.5)) *
        step(-0.95, -0.7, y + Math.abs(x) * 0.3)
    // Moves each colour channel towards the dust by t: a red of 0.8 at t 0.9 becomes 0.8 - 0.64 *
    // 0.9 = 0.224. Spreading into a new object keeps gloss and the rest, and leaves the look
    // returned by clean unchanged.
    return {
      ...look,
      color: look.color.map((c, i) => c + ([0.16, 0.1, 0.06][i] - c) * t) as typeof look.color,
    }
  }
  // The flaps outline goes down both cheeks and closes over the brow, leaving the face open
  // between about -0.7 and 0.7 below y 0.5. Helmet and flaps have the same thickness, 0.09, so
  // they meet without a ledge.
  const brown = leather('#7a4a2c'),
    coatBrown = leather('#8a5a34'),
    white = plain('#fbf7ee', { fuzz: 0.3 }),
    body = trunk({ neck: 0.88, shoulders: 0.96, chest: 0.92, bust: 0.6 }),
    creased = (x: number, y: number, z: number) =>
      0.09 * noise(x * 2.4 + y, y * 1.2, z * 1.6) + 0.01 * noise(x * 18, y * 18, z * 18),
    coat = garment(body, '-3,-1.7! 3,-1.7! 3,-7! -3,-7!', 0.14, coatBrown, { side: 0, relief: creased }),
    helmet = wrap(face.skull, outline('-1.5,0.3 -0.7,0.58 0,0.72 0.7,0.58 1.5,0.3 1.6,2 -1.6,2'), 0.09, 0),
    flaps = wrap(
      face.skull,
      outline(
        '-1.5,0.5! -0.8,0.5! -0.72,-0.2 -0.66,-0.85! -0.85,-1.0! -1.5,-0.6! -1.5,2! 1.5,2! 1.5,-0.6! 0.85,-1.0! 0.66,-0.85! 0.72,-0.2 0.8,0.5! 1.5,0.5!',
      ),
      0.09,
      0,
    )
  // Passes the same path as both guides, so the single lock has no spread between them. The first
  // entry of d is the one used, and w needs a width for each of its points.
  const scarf = (d: string[], w: number[]) =>
    locks(1, [d[0], d[0]], w, white, { flat: 0.45, grooves: 2, core: [0, -2, -1.5], wild: 0 })
  const arm = arms({ look: leather('#5a3424'), sleeve: coatBrown, relief: creased, on: coat, thick: 1.12 })
  // The scarf's tail begins close to the two rings round the neck, so it seems to come out of
  // them. The hands, at x -0.75 and 0.98, lie evenly about the cup at 0.12; shift the three
  // together. In the crowd, the floor of r() * 4 picks one of four colours, so the list length and
  // the factor must agree.
  return {
    zoom: 180,
    eyes: [318, 440],
    solids: [
      place(
        { turn: 16, tilt: 7, nod: -5 },
        face.solids,
        {
          field: helmet,
          look: brown,
          // Leather grain, less a seam at x 0.36 on both sides: the groove is 0.03 deep within
          // 0.01 of the line and gone at 0.03.
          relief: (x, y, z) =>
            0.012 * noise(x * 16, y * 16, z * 16) - 0.03 * step(0.03, 0.01, Math.abs(Math.abs(x) - 0.36)),
        },
        { field: flaps, look: brown, relief: (x, y, z) => 0.012 * noise(x * 16, y * 16, z * 16) },
        locks(
          3,
          ['-10,52,.1 -24,44,.14 -34,30,.1 -36,20,.08', '6,52,.1 -6,42,.14 -18,30,.12 -26,24,.08'],
          [0.06, 0.1, 0.07, 0.01],
          strands('#6a3c22'),
          { on: scalp(face.skull) },
        ),
        place(
          { at: [0, 0.78, -0.14], nod: -26 },
          glasses(brass, { apart: 0.38, r: 0.3, thick: 0.05, z: 1.08, deep: 1.8, strap: leather('#3a2420') }),
          [-1, 1].map(s => ({
            // A disc of radius 0.3 and thickness 0.06, made by intersecting a cylinder with a
            // slab. The 0.38 and 0.3 repeat apart and r of the glasses above, so change them
            // together or the lenses leave their frames.
            field: (x: number, y: number, z: number) =>
              Math.max(Math.hypot(x - s * 0.38, y) - 0.3, Math.abs(z - 1.02) - 0.03),
            // A slanting streak through the middle of the lens glows at 1.2 and the rest at 0.15.
            // At y 0.1 the streak has moved 0.06 sideways.
            look: (x: number, y: number) => ({
              color: rgb('#7ab0c8'),
              gloss: 0.95,
              glow: Math.abs(x - s * 0.38 - y * 0.6) < 0.07 ? 1.2 : 0.15,
            }),
          })),
        ),
      ),
      { field: body, look: face.flesh },
      coat,
      garment(coat.field, '0,-2.2! 0.6,-1.6! 1.25,-1.9! 1.05,-2.75! 0.3,-3.3!', 0.06, coatBrown, {
        relief: creased,
      }),
      garment(coat.field, '0,-2.2! -0.6,-1.6! -1.25,-1.9! -1.05,-2.75! -0.3,-3.3!', 0.06, coatBrown, {
        relief: creased,
      }),
      // the scarf flies behind her
      place(
        { at: [0, -1.72, -0.12], nod: 10 },
        {
          field: ring([0, 0, 0], 0.52, 0.2),
          look: white,
          // Mixing the angle with the height makes the folds run aslant round the neck. The jump
          // in the angle lies at the back, behind the neck.
          relief: (x, y, z) => 0.09 * noise(Math.atan2(x, z) * 2 + y * 9, y * 6, 1),
        },
      ),
      place(
        { at: [0, -1.92, -0.05], nod: 16, tilt: 5 },
        {
          field: ring([0, 0, 0], 0.58, 0.17),
          look: white,
          // The last argument is 5 where the other ring has 1, so the two coils do not show the
          // same folds.
          relief: (x, y, z) => 0.09 * noise(Math.atan2(x, z) * 2 + y * 9, y * 6, 5),
        },
      ),
      scarf(
        ['-0.4,-1.85,0.3 -0.95,-1.65,0.2 -1.35,-1.25,0 -1.75,-1.2,-0.1 -2.2,-0.85,-0.1'],
        [0.16, 0.28, 0.33, 0.34, 0.3],
      ),
      [-2.95, -3.5].flatMap(y =>
        [-0.5, 0.5].flatMap(x => pin(coat.field, x, y, button(0.1, plain('#3a2420', { gloss: 0.7 })))),
      ),
      cord(coat.field, '0.1,-3 0.12,-6', 0.02, plain('#5a3420')),
      place(
        { at: [0.12, -3.2, 1.5], tilt: -5, size: 1.05 },
        {
          field: turnery(
            outline(
              '0,-0.8! 0.36,-0.8! 0.36,-0.7! 0.1,-0.56 0.09,-0.4 0.3,-0.2 0.5,0.2 0.58,0.68! 0.52,0.7! 0.44,0.3 0,-0.05!',
            ),
          ),
          look: silver,
          // Sixteen raised ribs run round the cup, as max drops the negative half of the sine.
          // They are full below y -0.1 and gone above 0.05, which leaves the rim smooth.
          relief: (x, y, z) => 0.02 * Math.max(0, Math.sin(Math.atan2(x, z) * 16)) * step(0.05, -0.1, y),
        },
        [-1, 1].map(s =>
          lock(
            `${s * 0.5},0.45,0 ${s * 0.85},0.5,0 ${s * 0.82},0.1,0 ${s * 0.4},-0.08,0`,
            [0.045, 0.05, 0.05, 0.04],
            silver,
            { flat: 1, grooves: 1 },
          ),
        ),
      ),
      arm(-1, '-0.75,-3.55,1.45 0.85,0.3,0.45 0.4,0,-1', [0.5, 0.35, 0.35, 0.38, 0.4, 0.4]),
      arm(1, '0.98,-3.5,1.45 -0.85,0.3,0.45 -0.4,0,-1', [0.5, 0.35, 0.35, 0.38, 0.4, 0.4]),
    ],
    lamps: [
      { from: [2.8, 2.4, 3.8], color: '#ffedc4', power: 1.3, soft: 0.4 },
      { from: [-4, 2, -2.5], color: '#ffe0a0', power: 2, bare: true },
    ],
    sky: '#d8d4c8',
    ground: '#b09468',
    air: 0.58,
    behind:
      air([0, '#b8c8cc'], [0.4, '#f2dfae'], [0.55, '#f6e6c0'], [1, '#c49c68']) +
      glow(520, 200, 480, '#fff4cc', 0.95) +
      cloud(4, 180, 200, 380, '#fff8e4', 0.5) +
      // the grandstand with its flags, and the curve of the track
      rect(-20, 500, 320, 150, '#a88a6a') +
      scatter(5, 90, r =>
        oval(
          r() * 290,
          510 + r() * 120,
          9,
          10,
          ['#d86a4a', '#f2e2c0', '#4a7aa8', '#6a4a44'][Math.floor(r() * 4)],
        ),
      ) +
      [20, 110, 200, 290]
        .map(
          (x, i) =>
            line(`M${x} 500V390`, '#7a5a44', 6) +
            shape(`M${x} 390l62 20l-62 22Z`, ['#d8433a', '#f2c23a', '#3a78c0', '#3f9a5a'][i]),
        )
        .join('') +
      shape('M-20 720C200 650 460 650 660 700V1216H-20Z', '#d8b684') +
      shape('M660 760C420 720 160 760 -20 900V1216H660Z', '#b88e5e') +
      // a red racing car in its dust
      oval(560, 690, 110, 34, '#f6e6c8', 'opacity=".8"') +
      shape('M430 690L450 660L560 650L600 690Z', '#c8342c') +
      oval(458, 694, 20, 20, '#3a2c2c') +
      oval(572, 694, 20, 20, '#3a2c2c') +
      corners(0.25),
    haze: 5,
  }
})
