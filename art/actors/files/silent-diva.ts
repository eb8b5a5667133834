/*
 * Sculpts a film star of the silent age with waved hair, a feathered headband, pearls and a fan.
 * Hair, band and jewel are built on the skull and placed in one group with the face, so they share
 * its turn. Gown and arms start from the bare trunk, and the fan is placed by its own coordinates
 * near the raised hand. The backdrop lays pale rays and a glow over a dark gradient.
 */
import {
  arms,
  cap,
  cord,
  curtain,
  fan,
  garment,
  head,
  lock,
  noise,
  outline,
  pin,
  place,
  plain,
  rgb,
  satin,
  silver,
  strands,
  trunk,
  wrap,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(904, () => {
  const face = head({
    skin: '#f4dcd0',
    jaw: 0.86,
    chin: 0.72,
    blush: 0.35,
    nose: { long: 0.9, wide: 0.8, tip: 0.8 },
    eyes: {
      iris: '#4a5a78',
      up: 0.62,
      low: 0.8,
      shade: '#2a2230',
      lashes: 1.5,
      size: 1.08,
      gaze: [-0.35, 0.1],
    },
    brows: { at: [0.46, 0.54, 0.28], thick: 0.42, color: '#17131a' },
    mouth: { smile: 0.15, wide: 0.6, full: 1.25, lips: '#7c1424' },
  })
  const black = strands('#26222c', { gloss: 0.6 }),
    glove = satin('#f6f4fa'),
    beads = plain('#f4eef0', { gloss: 0.85 }),
    feather = plain('#f2f2fa', { fuzz: 0.8 })
  // The cap is made first and its relief is then replaced, before the solids are gathered below.
  // Its thickness of 0.2 matters to the headband, which is wrapped at 0.24 to lie outside it.
  const waves = cap(face.skull, black, { line: [0.8, 0.36, -0.5, -0.6, -0.7], thick: 0.2 })
  waves.relief = (x, y, z) => {
    // The angle around the head lets the waves run on past the temples, which x alone would not
    // do.
    const a = Math.atan2(x, z)
    // Crests repeat about every 0.42 in height and are pushed up or down by as much as 0.1 as the
    // angle changes, giving bent rows. The finer noise follows the angle closely, so it draws
    // strands, and its sway with height stops them from being straight.
    return 0.05 * Math.sin(y * 15 + 1.5 * Math.sin(a * 4)) + 0.02 * noise(a * 22 + Math.sin(y * 7), y * 2, 1)
  }
  // Lower and upper edge stay 0.24 apart along the whole line. The result is a bare distance
  // function, used both as the field of the band and as the ground for the jewel.
  const band = wrap(
    face.skull,
    outline('-2,0.5! -0.6,0.66 0,0.7 0.6,0.66 2,0.5! 2,0.74! 0.6,0.9 0,0.94 -0.6,0.9 -2,0.74!'),
    0.24,
    0,
  )
  // The neckline dips to -2.72 in the middle and rises to -2.5 on either side, following the bust.
  const body = trunk({ neck: 0.9, shoulders: 0.82, chest: 0.82, bust: 0.85 }),
    gown = garment(
      body,
      '0,-2.72! 0.5,-2.5 0.95,-2.62! 2,-2.9! 2,-6! -2,-6! -2,-2.9! -0.95,-2.62! -0.5,-2.5',
      0.05,
      satin('#8e9cc4'),
      {
        side: 0,
        // The product of sines makes a grid of tiny bumps about 0.12 apart, like sewn beads; the
        // slower noise adds broad folds.
        relief: (x, y, z) =>
          0.012 * Math.abs(Math.sin(x * 26) * Math.sin(y * 26)) + 0.04 * noise(x * 2, y, z),
      },
    )
  // Hand and sleeve share one satin, so they read as a single long glove. Its cover begins at 0.62
  // and bare flesh fills the part above. With no garment at the shoulder, the trunk is wrapped up
  // as a solid to attach to.
  const arm = arms({
    look: glove,
    sleeve: glove,
    on: { field: body, look: face.flesh },
    cover: [0.62, 3],
    flesh: face.flesh,
    thick: 0.62,
  })
  // On the fan, t above 0.9 is the pale rim. The dark band around 0.72 has a half-width swinging
  // between 0 and 0.1, so it breaks into separate spots and ends at 0.82, short of the rim. Pearl
  // spacing of 0.125 is about twice their 0.062 radius, so they nearly touch.
  return {
    zoom: 182,
    eyes: [318, 480],
    solids: [
      place(
        { turn: -20, tilt: 5, nod: -5 },
        face.solids,
        waves,
        curtain(face.skull, black, {
          from: 56,
          to: 110,
          low: 28,
          count: 5,
          width: 0.16,
          lift: 0.13,
          tip: 0.3,
        }),
        { field: band, look: silver, relief: (x, y) => 0.02 * Math.sin(x * 60) * Math.sin(y * 60) },
        // one tall feather above the ear
        lock(
          '0.72,0.75,0.62 0.8,1.25,0.55 0.72,1.8,0.45 0.45,2.3,0.4 0.1,2.5,0.42',
          [0.04, 0.2, 0.27, 0.22, 0.03],
          feather,
          { flat: 0.16, grooves: 9, core: [0.4, 1.4, -2] },
        ),
        pin((x, y, z) => band(x, y, z), 0.66, 0.72, {
          // Stretching z by 1.5 flattens the ball to a depth of about 0.087 against 0.13 across.
          field: (x, y, z) => Math.hypot(x, y, z * 1.5) - 0.13,
          look: { color: rgb('#9fd0ff'), gloss: 0.95, metal: 1 },
        }),
      ),
      { field: body, look: face.flesh },
      gown,
      cord(body, '-0.52,-1.6 -0.4,-2.1 0,-2.35 0.4,-2.1 0.52,-1.6', 0.062, beads, { beads: 0.125 }),
      cord(gown.field, '-0.6,-1.6 -0.55,-2.6 -0.2,-3.6 0.05,-3.9 0.25,-3.6 0.6,-2.5 0.6,-1.6', 0.062, beads, {
        beads: 0.125,
      }),
      arm(1, '0.85,-3.35,0.95 -0.25,1,0.2 -0.5,0,1', [0.6, 0.7, 0.72, 0.74, 0.76, 0.1]),
      place(
        { at: [0.72, -2.95, 1.2], tilt: 14, nod: -8 },
        fan(
          1.35,
          130,
          (t, a) =>
            plain(
              t > 0.9
                ? '#f6f6ff'
                : Math.abs(t - 0.72) < 0.05 + 0.05 * Math.cos(a * 14)
                  ? '#2a2a48'
                  : '#c4cbe6',
              { gloss: 0.4 },
            ),
          plain('#2a2638', { gloss: 0.7 }),
        ),
      ),
      arm(-1, '-0.62,-2.45,0.95 0.35,1,0 0.3,-0.3,-1', [0.3, 0.3, 0.45, 0.5, 0.42, 0.6]),
    ],
    lamps: [
      { from: [-1.8, 3, 3.6], color: '#f6f6ff', power: 1.25, soft: 0.6 },
      { from: [4, 2.5, -2.5], color: '#c8d4ff', power: 2, bare: true },
      { from: [-4, 1, -2.5], color: '#c8d4ff', power: 1, bare: true },
    ],
    sky: '#a8b2d4',
    ground: '#5a5a7c',
    air: 0.55,
    behind:
      air([0, '#3a4060'], [0.6, '#1c2038'], [1, '#10121f']) +
      // rays of a theatre's wall
      scatter(1, 13, (_, i) => shape(`M320 1250L${-900 + i * 190} -60h95Z`, '#aab6e0', 'opacity=".17"')) +
      glow(250, 60, 620, '#dfe6ff', 0.7) +
      corners(0.6),
  }
})
