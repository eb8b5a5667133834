/*
 * Sculpts a winking rogue with ponytail, goggles and spanner under neon light. The vest is the
 * working surface: patches, stitches, buttons and belt are laid on its field, so it must exist
 * before them. Head pieces are gathered in one group and turn together, the goggles having a
 * further tilt of their own inside it. The backdrop stacks dark panels, coloured tubes and glows,
 * painted in the order they are joined.
 */
import {
  arms,
  beard,
  brass,
  button,
  cap,
  cord,
  garment,
  glasses,
  head,
  iron,
  leather,
  locks,
  moustache,
  noise,
  pin,
  place,
  plain,
  rgb,
  spanner,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, rect, scatter } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(908, () => {
  // The face is lopsided on purpose: the brows have separate curves, the mouth is skewed, and the
  // creases lie on the positive x side alone. Mirroring them would lose the wink's effect.
  const face = head({
    skin: '#c39a70',
    long: 1.14,
    wide: 0.93,
    jaw: 0.92,
    chin: 1.05,
    nose: { long: 1.15, wide: 1.02, hook: 0.35 },
    eyes: { iris: '#7a8a3a', wink: true, up: 0.9, low: 0.75, gaze: [0.1, 0] },
    brows: { at: [0.3, 0.48, 0.36], other: [0.2, 0.27, 0.2], thick: 1.15, color: '#1f1719' },
    mouth: { smile: 0.55, skew: 0.8, wide: 0.95, full: 0.8 },
    lines: [
      ['0.72,-0.02 0.86,0.04', 1],
      ['0.72,-0.08 0.87,-0.1', 1],
      ['0.45,-0.58 0.52,-0.78', 1],
    ],
    blush: 0.4,
  })
  // The vest mixes fine grain with slower, larger creases. The patch helper takes a centre and
  // half-sizes: for 0.62, -2.75, 0.26, 0.24 the cloth spans x 0.36 to 0.88, and its stitches stay
  // inside at roughly 0.8 of that. The stitch line repeats its first point at the end to close the
  // loop. Both parts sit on the vest, so they follow its shape.
  const black = strands('#2d2428'),
    brown = leather('#8a5a36'),
    shirt = plain('#b9b6a6'),
    body = trunk({ shoulders: 1, chest: 0.98, neck: 0.98 }),
    linen = garment(
      body,
      '0,-2.6! 0.55,-1.6! 2.4,-1.4! 2.4,-6! -2.4,-6! -2.4,-1.4! -0.55,-1.6!',
      0.06,
      shirt,
      { side: 0 },
    ),
    vest = garment(
      body,
      '0.3,-3.3 0.7,-1.7! 1.1,-1.8! 1.05,-2.6 1.25,-3.2! 1.6,-3.4 1.6,-6! 0.12,-6! -0.12,-6! -1.6,-6! -1.6,-3.4 -1.25,-3.2! -1.05,-2.6 -1.1,-1.8! -0.7,-1.7! -0.3,-3.3 0,-3.7!',
      0.13,
      brown,
      { side: 0, relief: (x, y, z) => 0.03 * noise(x * 9, y * 9, z * 9) + 0.05 * noise(x * 2, y, z) },
    )
  /** A patch with its stitches. */
  const patch = (x: number, y: number, w: number, h: number, color: string) => [
    garment(
      vest.field,
      `${x - w},${y - h}! ${x + w},${y - h * 0.9}! ${x + w * 0.9},${y + h}! ${x - w},${y + h * 0.95}!`,
      0.03,
      plain(color, { fuzz: 0.3 }),
    ),
    cord(
      vest.field,
      `${x - w * 0.84},${y - h * 0.84} ${x + w * 0.84},${y - h * 0.78} ${x + w * 0.78},${y + h * 0.84} ${x - w * 0.84},${y + h * 0.8} ${x - w * 0.84},${y - h * 0.84}`,
      0.015,
      plain('#f6e6c0'),
      { beads: 0.06, lift: 1.6 },
    ),
  ]
  // The sleeve cover stops at 1.15, so the forearm beyond it shows the same flesh as the face,
  // like a shirt with rolled sleeves.
  const arm = arms({ look: face.flesh, sleeve: shirt, on: linen, cover: [-1, 1.15], thick: 0.92 })
  // The goggles' lenses are added by hand and repeat the frame's 0.36 spacing and 0.27 radius;
  // change both places together. Each neon tube is drawn twice, a wide red line and then a thin
  // pale one as its bright core. Panels stand in four columns and three rows, 300 tall at steps of
  // 400, so a shift of up to 90 still leaves a gap.
  return {
    zoom: 182,
    eyes: [330, 440],
    solids: [
      place(
        { turn: -18, tilt: -6 },
        face.solids,
        cap(face.skull, black, { line: [0.82, 0.5, -0.05, -0.4, -0.5], thick: 0.1, flow: 'back' }),
        // the ponytail
        locks(
          6,
          [
            '120,30,.1 110,20,.4 108,-10,.5 112,-45,.5 108,-66,.62',
            '150,40,.1 135,30,.55 125,0,.7 122,-40,.7 116,-62,.85',
          ],
          [0.1, 0.17, 0.19, 0.15, 0.02],
          black,
          {
            // Turns angle, elevation in degrees and offset into a point, around a centre at height
            // 0.25. The first triple, 120, 30, 0.1, becomes about 0.86, 0.95, -0.48: to the side
            // and behind the head. A larger offset moves the point outwards, so the rise to 0.62
            // and 0.85 lets the tail swing free. Angles past 90 are what put it at the back.
            on: ([a, e, o]) => [
              Math.sin((a * Math.PI) / 180) * Math.cos((e * Math.PI) / 180) * (1.05 + o),
              0.25 + Math.sin((e * Math.PI) / 180) * (1.3 + o),
              Math.cos((a * Math.PI) / 180) * Math.cos((e * Math.PI) / 180) * (1 + o),
            ],
            wild: 0.05,
          },
        ),
        beard(
          face.skin,
          '-0.8,-0.1! -0.76,-0.75 -0.5,-1.15 0,-1.45 0.5,-1.15 0.76,-0.75 0.8,-0.1! 0.68,-0.6 0.46,-0.88 0.2,-0.98 0,-0.98 -0.2,-0.98 -0.46,-0.88 -0.68,-0.6',
          0.07,
          black,
        ),
        moustache(face.skin, black, '0.03,-0.6,0.035 0.2,-0.6,0.048 0.38,-0.66,0.035 0.54,-0.72,0.012', 0.02),
        place(
          { at: [0, 0.74, -0.2], nod: -24 },
          glasses(brass, {
            apart: 0.36,
            r: 0.27,
            thick: 0.06,
            z: 1.06,
            deep: 1.6,
            strap: leather('#4a2c22'),
          }),
          [-1, 1].map(s => ({
            // A flat disc: the first term limits the radius, the second the thickness to 0.06. It
            // sits at depth 1.0, slightly behind the frame's 1.06, so the rim stands proud. This
            // look is a bare object, so its hex colour has to go through rgb first.
            field: (x: number, y: number, z: number) =>
              Math.max(Math.hypot(x - s * 0.36, y) - 0.27, Math.abs(z - 1.0) - 0.03),
            look: { color: rgb('#2f6a5a'), gloss: 0.95, glow: 0.25 },
          })),
        ),
      ),
      { field: body, look: face.flesh },
      linen,
      vest,
      patch(0.62, -2.75, 0.26, 0.24, '#3f7a78'),
      patch(-0.72, -2.35, 0.24, 0.2, '#b8453a'),
      patch(-0.6, -4.05, 0.3, 0.26, '#c99a3a'),
      patch(0.75, -3.85, 0.26, 0.3, '#6a5a8a'),
      [-4.0, -4.45].map(y => pin(vest.field, 0.1, y, button(0.08, brass))),
      cord(vest.field, '-2,-4.75 0,-4.85 2,-4.75', 0.17, leather('#4a2c22'), { flat: 0.3 }),
      arm(
        -1,
        '-0.95,-3.05,1.15 0.85,0.55,0.1 0.2,0,-1',
        'fist',
        place({ at: [0, 0, 0], tilt: -2 }, spanner(1.95, { ...iron, color: [0.62, 0.64, 0.7], gloss: 0.6 })),
      ),
      arm(1, '1.6,-4.6,0.4 -0.3,-1,0.2 -1,0,0'),
    ],
    lamps: [
      { from: [3.6, 1.2, 3], color: '#ff4f5e', power: 1.5, soft: 0.3 },
      { from: [-3, 2, 4], color: '#cfe0ff', power: 1, soft: 0.5 },
      { from: [-4, 1, -2.4], color: '#2fd0d8', power: 2, bare: true },
    ],
    sky: '#6f7fc0',
    ground: '#5a3a50',
    air: 0.5,
    behind:
      air([0, '#180c28'], [0.6, '#3a1638'], [1, '#1a0c20']) +
      scatter(4, 12, (r, i) =>
        rect(
          (i % 4) * 170 - 30,
          Math.floor(i / 4) * 400 + r() * 90,
          120,
          300,
          '#4a2a4c',
          'opacity=".6" rx="10"',
        ),
      ) +
      // neon tubes of a harbour in space
      line('M520 80H640M520 80V420H640', '#ff3a50', 20) +
      line('M520 80H640M520 80V420H640', '#ffe0e0', 7) +
      glow(560, 260, 420, '#ff3a50', 0.8) +
      oval(110, 300, 70, 70, '#1fb0c0', 'opacity=".8"') +
      glow(110, 300, 260, '#2fd0e0', 0.5) +
      line('M0 760H640M0 800H640', '#0e0818', 16) +
      corners(0.5),
    haze: 5,
  }
})
