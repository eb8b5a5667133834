/*
 * Describes a pilot in a fleece-collared leather jacket holding up a paper plane before an
 * airfield at dusk. Clothes are layered by building each on the field of what lies beneath: shirt
 * and jacket on the trunk, tie on the shirt, lapels, zip and badge on the jacket. A change to the
 * trunk therefore carries through to the clothes.
 */
import {
  arms,
  button,
  cap,
  cord,
  flat,
  garment,
  head,
  leather,
  lock,
  moustache,
  noise,
  pin,
  place,
  plain,
  scalp,
  silver,
  strands,
  trunk,
  wool,
} from '../../people/sculpt/kit.ts'
import { air, cloud, corners, glow, line, oval, rect, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(923, () => {
  const face = head({
    skin: '#efc2a0',
    jaw: 1,
    chin: 1,
    blush: 0.7,
    nose: { long: 0.98, wide: 0.92, tip: 0.92 },
    eyes: { iris: '#5a7a3a', up: 1, low: 0.7, gaze: [0.35, 0.75] },
    brows: { at: [0.46, 0.54, 0.36], thick: 1, color: '#5a3822' },
    mouth: { smile: 0.45, wide: 0.85, full: 0.9 },
  })
  // The jacket outline runs up one front edge, round the outside and back down a narrow slit,
  // which leaves the front open: about 0.2 wide at the hem, 0.28 at y -3.1 and 1.2 at y -1.6. The
  // shirt is 0.05 thick and the tie adds 0.05 more, so both stay below the jacket's 0.15.
  const brown = strands('#7a4c2c', { gloss: 0.6 }),
    on = scalp(face.skull),
    jacketLook = leather('#6e3f26'),
    fleece = plain('#f6ead2', { fuzz: 0.9, gloss: 0.02 }),
    woolly = (x: number, y: number, z: number) =>
      0.07 * noise(x * 8, y * 8, z * 8) + 0.012 * noise(x * 19, y * 19, z * 19),
    body = trunk({ shoulders: 1.08, chest: 1.02, neck: 0.98 }),
    shirt = garment(body, '-3,-1.55! 3,-1.55! 3,-7! -3,-7!', 0.05, plain('#e6dcc0'), { side: 0 }),
    creased = (x: number, y: number, z: number) =>
      0.1 * noise(x * 2.4 + y, y * 1.1, z * 1.6) + 0.012 * noise(x * 16, y * 16, z * 16),
    jacket = garment(
      body,
      '0.14,-3.1! 0.6,-1.6! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.6,-1.6! -0.14,-3.1! -0.1,-7! 0.1,-7!',
      0.15,
      jacketLook,
      { side: 0, relief: creased },
    )
  const collar = {
    // Negative values are inside the collar. It is a band bent round the neck, given by its
    // distance from a centre line in height and radius.
    field: (x: number, y: number, z: number) => {
      // The ring's centre lies 0.14 behind the axis and the ring is a little wider than deep. v
      // lowers the front: at z 0.6 the band hangs 0.3 lower than at the sides, and behind the axis
      // it is zero.
      const r = Math.hypot(x * 0.86, z + 0.14),
        v = Math.max(0, z) * 0.5
      // The radius is 0.8 at y -2 and shrinks upwards. In front of z 0.3 the last term opens the
      // collar: at x 0 it adds 0.4, more than the 0.19 of thickness, so nothing is left there, and
      // it fades out at 0.2 to either side. The factor 0.75 leaves the surface in place and
      // tempers values that can grow faster than true distance.
      return (
        (Math.hypot(
          Math.max(0, Math.abs(y + 1.86 + v + Math.abs(x) * 0.08) - 0.24),
          r - 0.8 - (y + 2) * -0.12,
        ) -
          0.19 +
          (z > 0.3 ? Math.max(0, 0.2 - Math.abs(x)) * 2 : 0)) *
        0.75
      )
    },
    look: fleece,
    relief: woolly,
  }
  // Two mirrored wings and a keel turned by 90 degrees share the nose at 0,0.85. Their slightly
  // different whites keep the folds readable.
  const plane = [
    flat('0,0.85! 0.1,-0.6! 0.62,-0.75!', 0.012, plain('#ffffff')),
    flat('0,0.85! -0.1,-0.6! -0.62,-0.75!', 0.012, plain('#e4eaf6')),
    place({ turn: 90 }, flat('0,0.85! 0.26,-0.62! 0,-0.6!', 0.012, plain('#cfd8ea'))),
  ]
  const arm = arms({ look: face.flesh, sleeve: jacketLook, relief: creased, on: jacket, thick: 1.12 })
  // The six combed locks shift with i: the first starts at -26,54 on the scalp and the last at
  // -11,79, so they lie side by side instead of on top of one another. Backdrop pieces are joined
  // as SVG, where later ones paint over earlier ones, so sky comes first and corners last.
  return {
    zoom: 182,
    eyes: [300, 460],
    solids: [
      place(
        { turn: 20, tilt: -8, nod: -12 },
        face.solids,
        cap(face.skull, brown, {
          line: [0.86, 0.52, -0.1, -0.45, -0.55],
          thick: 0.09,
          flow: 'side',
          part: -0.42,
        }),
        // combed over from the parting
        [0, 1, 2, 3, 4, 5].map(i =>
          lock(
            [
              on([-26 + i * 3, 54 + i * 5, 0.05]),
              on([0 + i * 6, 54 + i * 6, 0.2]),
              on([34 + i * 8, 46 + i * 6, 0.17]),
              on([64 + i * 6, 30 + i * 5, 0.08]),
            ],
            [0.07, 0.15, 0.16, 0.05],
            brown,
          ),
        ),
        moustache(face.skin, brown, '0.025,-0.585,0.022 0.16,-0.585,0.034 0.3,-0.625,0.016', 0.012),
      ),
      { field: body, look: face.flesh },
      shirt,
      garment(
        shirt.field,
        '-0.13,-1.8! 0.13,-1.8! 0.1,-2.05! 0.17,-7! -0.17,-7! -0.1,-2.05!',
        0.05,
        wool('#3a5a8c'),
      ),
      jacket,
      collar,
      garment(jacket.field, '0.14,-3.2! 0.45,-2.2! 1.0,-2.1! 0.95,-2.75 0.4,-3.3!', 0.12, fleece, {
        relief: woolly,
      }),
      garment(jacket.field, '-0.14,-3.2! -0.45,-2.2! -1.0,-2.1! -0.95,-2.75 -0.4,-3.3!', 0.12, fleece, {
        relief: woolly,
      }),
      cord(jacket.field, '0.13,-3.2 0.12,-7', 0.035, silver, { beads: 0.06 }),
      // silver wings on his chest
      pin(
        jacket.field,
        -0.98,
        -3.05,
        place(
          { at: [0, 0, 0.03] },
          flat(
            '0,-0.08 0.12,0.02 0.42,0.14! 0.36,0 0.12,-0.14 0,-0.2! -0.12,-0.14 -0.36,0 -0.42,0.14! -0.12,0.02',
            0.035,
            silver,
          ),
        ),
        button(0.1, silver),
      ),
      arm(1, '1.08,-2.95,1.25 -0.1,1,0.15 -0.6,0,0.6', [0.6, 0.35, 0.3, 0.75, 0.85, 0.1]),
      place(
        { at: [0.82, -1.98, 1.62], up: [0.5, 0.62, 0.35], front: [-0.55, 0.35, 0.65], size: 1.05 },
        plane,
      ),
      arm(-1, '-1.42,-4.5,0.5 0.2,-1,0.2 1,0,0'),
    ],
    lamps: [
      { from: [3, 2, 3.6], color: '#ffd8cc', power: 1.3, soft: 0.4 },
      { from: [-4, 1.5, -2.5], color: '#ff9aa8', power: 2.4, bare: true },
      { from: [4, 2, -2.5], color: '#ffd0a0', power: 1.4, bare: true },
    ],
    sky: '#c8b8e0',
    ground: '#a07a88',
    air: 0.58,
    behind:
      air([0, '#7a86d0'], [0.3, '#d69ac8'], [0.5, '#ffb4a4'], [0.6, '#ffe0b4']) +
      cloud(2, 140, 170, 420, '#ffb8c4', 0.6) +
      cloud(7, 520, 330, 380, '#ffd0b8', 0.7) +
      glow(560, 680, 460, '#fff0c0') +
      // an airfield with a biplane and a wind sock
      shape('M-20 720C200 700 420 704 660 710V1216H-20Z', '#6a6a7c') +
      shape('M-20 800H660V1216H-20Z', '#54586c') +
      shape('M20 740C40 690 150 690 190 730L230 660H250L246 742L190 750Z', '#c8443c') +
      rect(10, 668, 190, 12, '#e05a4a') +
      rect(20, 742, 180, 12, '#b8342c') +
      line('M40 680V742M170 680V742', '#4a2c34', 6) +
      oval(80, 770, 17, 17, '#2c2430') +
      line('M600 720V520', '#4a4458', 8) +
      shape('M600 520L520 540L524 570L600 566Z', '#f2f0f0') +
      shape('M575 526L550 533V570L575 568Z', '#e0503c') +
      corners(0.25),
    haze: 5,
  }
})
