/*
 * Describes a ballerina with a bun and tiara who holds a rose and a pair of slippers in a beam of
 * stage light. The bodice lies on the trunk and carries trimming and studs, while three frills
 * stand out below it as fields of their own. The tiara is nested in the head's group and so gets
 * both its own tilt and the head's. Rose, ribbons and shoes are placed apart from the arms, so a
 * new hand position needs new numbers for them as well.
 */
import {
  arms,
  cap,
  cord,
  eggAt,
  garment,
  head,
  lock,
  noise,
  pin,
  pipe,
  place,
  plain,
  ring,
  rose,
  satin,
  silver,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, oval, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(924, () => {
  const face = head({
    skin: '#e9bf9e',
    wide: 0.93,
    jaw: 0.84,
    chin: 0.76,
    cheeks: 0.98,
    blush: 0.8,
    nose: { long: 0.88, wide: 0.82, tip: 0.82 },
    eyes: { iris: '#4a3020', up: 0.8, low: 0.7, lashes: 1.2, gaze: [-0.2, 0.1], shade: '#a87a80' },
    brows: { at: [0.38, 0.5, 0.34], thick: 0.7, color: '#221a1c' },
    mouth: { smile: 0.4, wide: 0.7, full: 1.05, lips: '#c4485a' },
  })
  // The eighth power squeezes the sine into thin vertical seams: 0.03 at x 0.175, but only about
  // 0.002 at x 0.087. The outline's narrow steps between 0.66 and 0.76 form the shoulder straps.
  const black = strands('#241f26', { gloss: 0.65 }),
    white = satin('#fbfafc'),
    pink = satin('#f4b4bc'),
    tulle = plain('#ffffff', { soak: 0.7, fuzz: 0.6 }),
    body = trunk({ neck: 0.78, shoulders: 0.76, chest: 0.76, belly: 0.66, bust: 0.55 }),
    bodice = garment(
      body,
      '0,-2.55! 0.4,-2.32 0.62,-2.3! 0.66,-1.9! 0.76,-1.9! 0.86,-2.5! 2,-2.8! 2,-7! -2,-7! -2,-2.8! -0.86,-2.5! -0.76,-1.9! -0.66,-1.9! -0.62,-2.3! -0.4,-2.32',
      0.05,
      white,
      { side: 0, relief: x => 0.03 * Math.abs(Math.sin(x * 9)) ** 8 },
    )
  /** Stiff frills that stand out from the hips. */
  const frill = (y: number, r: number, n: number, tip: number) => ({
    // The field is negative inside the cloth and positive outside. Pass a whole number for n: the
    // angle jumps from pi to -pi at the back, and only then do the waves meet there.
    field: (px: number, py: number, pz: number) => {
      // The wave is zero up to d 0.6 and grows outwards, so the frill lies flat at the waist and
      // ripples at the rim.
      const d = Math.hypot(px, pz * 0.95),
        a = Math.atan2(px, pz),
        wave = 0.11 * Math.max(0, d - 0.6) * Math.sin(a * n + d * 2)
      // The largest term wins, which keeps only points inside the thin sheet, within the scalloped
      // rim and beyond the hole of 0.4. With tip 0.17 the cloth hangs 0.255 lower at d 2.1. The
      // factor 0.55 leaves the surface in place but tames the slope, which the waves raise to
      // about 1.6 at the rim of the first frill.
      return (
        Math.max(
          Math.abs(py - y - wave + (d - 0.6) * tip) - 0.022,
          d - r - 0.05 * Math.sin(a * n * 2),
          0.4 - d,
        ) * 0.55
      )
    },
    look: tulle,
  })
  // The shoe hangs down from its origin, so tilt swings it about the point where the ribbon ends.
  // The at values below therefore follow the last points of the ribbons.
  const slipper = (tilt: number) =>
    place(
      { tilt },
      lock('0,0,0 0.02,-0.3,0.06 0.02,-0.62,0.05 0,-0.86,0', [0.13, 0.18, 0.19, 0.14], pink, {
        flat: 0.8,
        core: [0, -0.4, -3],
        grooves: 1,
      }),
      { field: eggAt([0, -0.2, 0.14], [0.1, 0.27, 0.07]), look: plain('#b86a74') },
    )
  // Here on wants a solid with field and look, while trunk gives a bare field, hence the wrapper.
  const arm = arms({
    look: face.flesh,
    sleeve: white,
    cover: [3, 4],
    on: { field: body, look: face.flesh },
    thick: 0.62,
  })
  return {
    zoom: 160,
    eyes: [320, 360],
    solids: [
      place(
        { turn: -18, tilt: 3, nod: -5, size: 0.94 },
        face.solids,
        cap(face.skull, black, { line: [0.88, 0.55, 0.05, -0.4, -0.5], thick: 0.07, flow: 'back' }),
        {
          field: eggAt([0.05, 1.5, -0.35], [0.4, 0.34, 0.4]),
          look: black,
          // Adding y * 8 to five times the angle twists the strands by about 31 degrees over a
          // height of 0.34.
          relief: (x, y, z) => 0.06 * noise(Math.atan2(x, z + 0.35) * 5 + y * 8, y, 1),
        },
        place(
          { at: [0.05, 1.32, -0.28], nod: -14 },
          {
            field: ring([0, 0, 0], 0.38, 0.045),
            look: silver,
            // Forty whole waves go round the ring, so the beads close without a seam at the back.
            relief: (x, _y, z) => 0.02 * Math.sin(Math.atan2(x, z) * 40),
          },
        ),
        [-1, 1].map(s => ({ field: eggAt([s * 0.95, -0.4, 0.05], [0.05, 0.09, 0.05]), look: silver })),
      ),
      { field: body, look: face.flesh },
      bodice,
      cord(
        bodice.field,
        '-0.66,-2.28 -0.4,-2.3 0,-2.52 0.4,-2.3 0.66,-2.28',
        0.05,
        plain('#ffffff', { fuzz: 1 }),
        { beads: 0.09 },
      ),
      [-2.8, -3.1, -3.4, -3.7].map(y =>
        pin(bodice.field, 0, y, { field: eggAt([0, 0, 0], [0.045, 0.045, 0.03]), look: silver }),
      ),
      frill(-4.1, 1.95, 17, 0.02),
      frill(-4.22, 2.05, 19, 0.09),
      frill(-4.36, 2.1, 16, 0.17),
      arm(-1, '-0.5,-2.95,1.2 0.75,0.6,0.25 0.3,0.1,-1', [0.5, 0.4, 0.5, 0.58, 0.5, 0.5]),
      // the rose
      pipe('-0.18,-2.75,1.55 -0.32,-2.4,1.5 -0.42,-2.02,1.42', 0.028, plain('#3f8a46')),
      pipe('-0.1,-2.95,1.56 -0.18,-2.75,1.55', 0.028, plain('#3f8a46')),
      place({ at: [-0.45, -1.88, 1.42], nod: 12, turn: -12 }, rose(0.36, '#d21f38')),
      // her shoes hang by their ribbons
      arm(1, '1.2,-2.35,1.0 0.15,1,0.2 -0.7,0,-0.6', 'fist'),
      place(
        { at: [1.08, -1.95, 1.35] },
        pipe('0,0,0 -0.06,-0.55,0.05 -0.16,-1.15,0.1', 0.028, pink),
        pipe('0.05,0,0 0.1,-0.5,0.05 0.14,-0.95,0.12', 0.028, pink),
        place({ at: [-0.17, -1.15, 0.1] }, slipper(-6)),
        place({ at: [0.17, -0.95, 0.14] }, slipper(9)),
      ),
    ],
    lamps: [
      { from: [-1.4, 3, 3.8], color: '#ffffff', power: 1.3, soft: 0.55 },
      { from: [4, 2.5, -2.5], color: '#b8c8ff', power: 1.6, bare: true },
      { from: [-4, 2, -2.5], color: '#b8c8ff', power: 0.9, bare: true },
    ],
    sky: '#aab4dc',
    ground: '#7a7a98',
    air: 0.5,
    behind:
      air([0, '#11142c'], [0.7, '#1c2244'], [1, '#2c3358']) +
      shape('M230 -40H330L760 1216H-140Z', '#c8d4ff', 'opacity=".24"') +
      shape('M250 -40H310L640 1216H-20Z', '#ffffff', 'opacity=".2"') +
      glow(285, -30, 330, '#ffffff', 0.95) +
      scatter(3, 36, r =>
        oval(120 + r() * 400, 120 + r() * 900, 2 + r() * 3, 2 + r() * 3, '#ffffff', `opacity="${r() * 0.6}"`),
      ) +
      oval(300, 1190, 420, 90, '#dfe6ff', 'opacity=".35"') +
      corners(0.5),
  }
})
