/*
 * Describes a rock singer in mid-shout with a mane of blond hair, a studded leather jacket and a
 * red guitar, under stage lights. Much of it is made for one side and mirrored by a factor s of -1
 * or 1, as with the mane, lapels and studs. The guitar is built upright round its own origin and
 * posed as a whole. The results are nested arrays, which go into place and solids without being
 * flattened.
 */
import {
  arms,
  button,
  cap,
  flat,
  garment,
  head,
  leather,
  locks,
  noise,
  outline,
  pin,
  pipe,
  place,
  plain,
  scalp,
  silver,
  strands,
  trunk,
  wood,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, lights, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(927, () => {
  // The creases beside the mouth and between the brows are mirrored pairs of paths. The map gives
  // the four of them the same strength, 1.2.
  const face = head({
    skin: '#eab792',
    long: 1.16,
    wide: 0.94,
    jaw: 0.95,
    chin: 1.1,
    cheeks: 0.95,
    blush: 0.7,
    nose: { long: 1.05, wide: 1.05 },
    eyes: { iris: '#3f8ad0', up: 0.4, low: 0.35, shade: '#5a3a4a', lashes: 0.3 },
    brows: { at: [0.24, 0.44, 0.34], thick: 1.2, color: '#8a5a2c' },
    mouth: { open: 1.5, wide: 1.02, smile: 0.1, full: 0.85 },
    lines: [
      '0.24,-0.4 0.46,-0.6 0.5,-0.95',
      '-0.24,-0.4 -0.46,-0.6 -0.5,-0.95',
      '0.06,0.24 0.08,0.42',
      '-0.06,0.24 -0.08,0.42',
    ].map(line => [line, 1.2]),
  })
  // The jacket outline leaves the front open, from 0.45 either side of the middle at the hem to
  // 0.75 at y -1.6, so the vest shows. The vest is 0.04 thick against the jacket's 0.14 and stays
  // beneath it. One stud solid is made here and pinned many times.
  const blond = strands('#f4cf6a', { gloss: 0.6 }),
    on = scalp(face.skull),
    black = leather('#2f2c38'),
    creased = (x: number, y: number, z: number) =>
      0.1 * noise(x * 2.4 + y, y * 1.2, z * 1.6) + 0.01 * noise(x * 18, y * 18, z * 18),
    body = trunk({ shoulders: 1.02, chest: 0.92, neck: 0.95 }),
    vest = garment(
      body,
      '0,-2.5! 0.55,-1.75! 3,-1.6! 3,-7! -3,-7! -3,-1.6! -0.55,-1.75!',
      0.04,
      plain('#f2f0f6'),
      { side: 0 },
    ),
    jacket = garment(
      body,
      '0.45,-7! 0.55,-3 0.75,-1.6! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.75,-1.6! -0.55,-3 -0.45,-7!',
      0.14,
      black,
      { side: 0, relief: creased },
    ),
    stud = button(0.062, silver)
  // from the middle of the head outwards, in layers
  const mane = [-1, 1].map(s => [
    locks(
      12,
      [
        `${s * 2},58,.08 ${s * 22},62,.34 ${s * 48},46,.4 ${s * 62},14,.3 ${s * 70},-18,.36 ${s * 76},-48,.34 ${s * 70},-70,.6`,
        `${s * 2},76,.16 ${s * 60},72,.52 ${s * 84},46,.6 ${s * 92},10,.58 ${s * 96},-22,.68 ${s * 92},-50,.8 ${s * 84},-70,1.15`,
        `${s * -20},84,.2 ${s * 120},70,.6 ${s * 122},40,.68 ${s * 124},4,.66 ${s * 120},-30,.74 ${s * 112},-54,.84 ${s * 100},-70,1.1`,
      ],
      [0.14, 0.24, 0.26, 0.24, 0.22, 0.18, 0.02],
      blond,
      { on, wild: 0.1, seed: 5 + s, flat: 0.45 },
    ),
    locks(
      5,
      [
        `${s * 4},66,.1 ${s * 20},72,.5 ${s * 52},60,.72 ${s * 74},36,.85`,
        `${s * 8},84,.16 ${s * 70},82,.62 ${s * 96},62,.86 ${s * 108},42,1.02`,
      ],
      [0.12, 0.2, 0.14, 0.01],
      blond,
      { on, wild: 0.16, seed: 21 + s },
    ),
  ])
  // The outline runs along the lower edge and back along the upper one, 0.24 higher throughout, so
  // the band keeps an even height while it arches over the brow.
  const band = wrap(
      face.skull,
      outline('-1.6,0.5 -0.6,0.62 0,0.66 0.6,0.62 1.6,0.5 1.6,0.74 0.6,0.86 0,0.9 -0.6,0.86 -1.6,0.74'),
      0.13,
      0,
    ),
    red = plain('#e01f32', { gloss: 0.95 })
  // Parts are stacked by small steps in z, and nested place calls add up: the plate sits at 0.125
  // and its pickups 0.02 further out. Thirteen frets run from y 0.62 to 2.18, inside the neck that
  // ends at 2.3. The strings lie at 0.085 to 0.075 over frets at 0.055, so they clear them. Change
  // these depths together, or parts sink into one another. The outer tilt of 58 then slants the
  // finished instrument.
  const guitar = place(
    { at: [-0.25, -3.5, 1.35], tilt: 58, nod: -4 },
    flat(
      '-0.25,0.55! -0.5,0.95 -0.72,0.72 -0.6,0.2 -0.75,-0.35 -0.55,-0.85 0,-0.95 0.55,-0.85 0.78,-0.3 0.6,0.2 0.66,0.62 0.45,0.9 0.25,0.55!',
      0.12,
      red,
      0.07,
    ),
    place(
      { at: [0, 0, 0.125] },
      flat(
        '-0.18,0.5! 0.36,0.42 0.42,0 0.5,-0.4 0.1,-0.55! -0.24,-0.3! -0.24,0.2!',
        0.012,
        plain('#fbf8f2', { gloss: 0.6 }),
      ),
      [0.26, -0.08].map(y =>
        place(
          { at: [0, y, 0.02] },
          flat('-0.2,-0.06! 0.2,-0.06! 0.2,0.06! -0.2,0.06!', 0.035, plain('#1f1c26', { gloss: 0.6 })),
        ),
      ),
      place({ at: [0, -0.48, 0.02] }, flat('-0.19,-0.07! 0.19,-0.07! 0.19,0.07! -0.19,0.07!', 0.045, silver)),
      [
        [0.36, -0.25],
        [0.42, -0.45],
      ].map(([x, y]) => place({ at: [x, y, 0.02] }, button(0.055, silver))),
    ),
    place(
      { at: [0, 0, 0.13] },
      flat('-0.085,0.42! 0.085,0.42! 0.07,2.3! -0.07,2.3!', 0.05, wood('#8a5230')),
      Array.from({ length: 13 }, (_, i) =>
        pipe(`-0.075,${0.62 + i * 0.13},0.055 0.075,${0.62 + i * 0.13},0.055`, 0.01, silver),
      ),
      flat('-0.08,2.28! 0.08,2.28! 0.2,2.5 0.12,2.85! -0.1,2.75 -0.16,2.5', 0.05, red),
      [-0.045, -0.015, 0.015, 0.045].map(x => pipe(`${x},-0.5,0.085 ${x},2.4,0.075`, 0.006, silver)),
    ),
  )
  // Sleeves take the jacket's leather and creases, so they match it, while the hands stay bare.
  const arm = arms({ look: face.flesh, sleeve: black, relief: creased, on: jacket })
  // Lapel studs are pinned to the jacket's field less 0.06, the thickness of the lapel, so they
  // sit on top of it; the three further out use the plain jacket field. Both sides of the mane
  // share mirrored guides but get different seeds, 4 and 6, then 20 and 22, so they are not exact
  // reflections. The headband's stripes run diagonally and repeat every 0.25, with 40 added to
  // keep the remainder positive. The light beams fan outwards: the first starts at x 60 and lands
  // from -420, the last starts at 590 and lands from 890.
  return {
    zoom: 172,
    eyes: [322, 430],
    solids: [
      place(
        { turn: -16, tilt: -9, nod: -9 },
        face.solids,
        cap(face.skull, blond, { line: [0.85, 0.5, 0, -0.5, -0.7], thick: 0.16, flow: 'back', top: 0.12 }),
        mane,
        { field: band, look: (x, y) => plain(((x - y) * 4 + 40) % 1 < 0.5 ? '#e0337a' : '#2f2c58') },
      ),
      { field: body, look: face.flesh },
      vest,
      jacket,
      [-1, 1].map(s => [
        garment(
          jacket.field,
          `${s * 0.6},-3! ${s * 0.78},-1.5! ${s * 1.25},-1.9! ${s * 1.15},-2.75!`,
          0.06,
          black,
          { relief: creased },
        ),
        [
          [0.86, -1.95],
          [0.98, -2.12],
          [1.06, -2.32],
          [1.06, -2.54],
          [0.96, -2.7],
          [0.84, -2.82],
          [0.72, -2.94],
        ].map(([x, y]) => pin((a, b, c) => jacket.field(a, b, c) - 0.06, s * x, y, stud)),
        [1.35, 1.5, 1.42].map((x, i) => pin(jacket.field, s * x, -2.0 - i * 0.17, stud)),
      ]),
      guitar,
      arm(-1, '-0.9,-2.95,1.75 0.75,-0.62,0.2 0,-0.2,-1', 'pinch'),
      arm(1, '1.52,-2.75,1.2 -0.35,0.9,0.5 -0.3,0.2,1', [0.5, 0.6, 0.62, 0.64, 0.66, 0.3]),
      pin(
        vest.field,
        0,
        -2.9,
        place(
          { size: 0.5 },
          flat('0.1,0.7! -0.3,-0.05! -0.02,-0.02! -0.12,-0.7! 0.32,0.12! 0.03,0.1!', 0.03, plain('#e0337a')),
        ),
      ),
    ],
    lamps: [
      { from: [2.6, 2.2, 4], color: '#fff0e8', power: 1.2, soft: 0.3 },
      { from: [-4, 1.6, -2.2], color: '#ff3fa0', power: 4, bare: true },
      { from: [4, 1.6, -2.2], color: '#ff5fb0', power: 3.4, bare: true },
    ],
    sky: '#c08ac8',
    ground: '#803a70',
    air: 0.5,
    behind:
      air([0, '#3a0f4a'], [0.6, '#b02478'], [1, '#2c0c38']) +
      [60, 230, 420, 590]
        .map(
          (x, i) =>
            shape(`M${x} -20L${x + (i - 1.5) * 260 - 90} 1216h180Z`, '#ff8ac8', 'opacity=".28"') +
            glow(x, 10, 130, '#ffd8f0'),
        )
        .join('') +
      glow(320, 470, 480, '#ff58ac', 0.9) +
      scatter(4, 20, r =>
        shape(
          `M${r() * 660 - 20} 1216c-6 -60 -4 -110 0 -150c8 -30 40 -30 46 0c6 40 4 90 0 150Z`,
          '#1c0826',
          'opacity=".6"',
        ),
      ) +
      lights(9, 14, ['#ffb0dc', '#ff70b8'], [0, 40, 640, 560], 16) +
      corners(0.45),
    haze: 6,
  }
})
