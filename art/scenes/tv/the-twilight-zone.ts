/*
 * Composes a surreal night scene in greys and returns it as one string. The floating things are
 * drawn around their own origins and then moved and tilted into place, while the door is set
 * directly in picture coordinates. One random source feeds first the stars of the whirl and then
 * the splinters, so a change to the stars' draws also changes the splinters.
 */
import { hats, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  toned,
  vignette,
} from '../kit.ts'
import { patchy, worn } from '../surface.ts'

/** In black and white a door stands open among the stars, light falls out of it and a man in a suit hesitates on the sill; round it float a great eye, a clock, a broken window and a wooden doll. */
export default function doorAmongTheStars(): string {
  const r = dice(1959),
    moon: Glow = { from: 215, sun: '#ffffff', shade: '#000000', lit: 0.8, dim: 0.9 }
  // A whirl of stars that draws everything in; each of its three arms is mist first.
  const spiral = (t: number, arm: number, off = 0): Pt => {
    // From t = 0 to 1 an arm turns 7.4 radians, a little more than once round, while its distance
    // grows from 30 to 590. The step of 2.094 is a third of a turn and spaces the three arms
    // evenly.
    const a = t * 7.4 + arm * 2.094 + off,
      d = 30 + t * 560
    return [540 + Math.cos(a) * d, 250 + Math.sin(a) * d * 0.6]
  }
  const whirl =
    many(3, arm =>
      blur(
        9,
        shape(
          ribbon(
            Array.from({ length: 26 }, (_, i) => spiral(i / 25, arm)),
            [6, 30, 46, 60],
            60,
          ),
          '#ffffff',
          'opacity=".24"',
        ),
      ),
    ) +
    many(760, i => {
      // The power 0.7 moves stars outwards, 0.5 becoming 0.62, and the sum of two draws makes them
      // densest along the middle of the arm. The fifth power keeps large stars rare: 0.5 gives a
      // radius of 0.69, while the limit is 3.4.
      const [x, y] = spiral(r() ** 0.7, i % 3, (r() + r() - 1) * 0.3),
        s = 0.6 + r() ** 5 * 2.8
      // The arms reach beyond the picture, so stars outside it or within 3 units of its edge are
      // dropped. A dropped star makes no opacity draw, so changing these limits also alters the
      // stars after it.
      return x < 3 || x > 957 || y < 3 || y > 537
        ? ''
        : oval(x, y, s, s, '#ffffff', `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`)
    })

  // ---- the door, a little ajar in every sense ----
  const frame: Pt[] = [
    [430, 86],
    [602, 62],
    [610, 462],
    [436, 436],
  ]
  // The first and last corners are the right edge of the frame, where the leaf hangs. The panels
  // rely on this order: top hinge, top outer, foot outer, foot hinge.
  const leaf: Pt[] = [
    [602, 62],
    [716, 104],
    [722, 520],
    [610, 462],
  ]
  const panel = (u1: number, v1: number, u2: number, v2: number) => {
    // Goes along the top and the foot by u, then between those two points by v, so the panels
    // follow the slant of the leaf. For u = 0.14 and v = 0.05 the top point is 618, 67.9, the foot
    // point 625.7, 470.1, and the result about 618.3, 88.
    const at = (u: number, v: number): Pt => {
      const [a, b, c, d] = leaf as [Pt, Pt, Pt, Pt],
        top = [a[0] + (b[0] - a[0]) * u, a[1] + (b[1] - a[1]) * u],
        foot = [d[0] + (c[0] - d[0]) * u, d[1] + (c[1] - d[1]) * u]
      return [top[0]! + (foot[0]! - top[0]!) * v, top[1]! + (foot[1]! - top[1]!) * v]
    }
    const d = poly([at(u1, v1), at(u2, v1), at(u2, v2), at(u1, v2)])
    return (
      shape(d, '#6a6a6a') +
      line(d, '#2c2c2c', 3) +
      line(`M${at(u1, v2).join(' ')}L${at(u2, v2).join(' ')}L${at(u2, v1).join(' ')}`, '#d8d8d8', 2)
    )
  }
  // He has come as far as the sill.
  const visitor = figure(518, 438, 262, pose(0, [-13, -5], [12, 6], [-8, -3], [7, 4]), {
    lamp: { from: [0, -1], rim: '#ffffff', shade: '#000000', edge: 0.5 },
    view: 'back',
    skin: '#6a6a6a',
    hair: '#1c1c1c',
    top: '#242424',
    legs: '#1c1c1c',
    shoes: '#0c0c0c',
    skirt: ['#242424', 9, 8],
    hat: hats.brim('#2a2a2a', '#0c0c0c'),
  })
  // The visitor is clipped to the opening, and the frame's strokes come after him and cover the
  // cut edge. The dark stroke of 20 under the grey one of 13 shows as a border of 3.5 on both
  // sides.
  const door =
    glow(518, 250, 380, '#ffffff', 0.6) +
    shape(poly(frame), linear(0, 62, 0, 462, [0, '#ffffff'], [1, '#d8d8d8'])) +
    clip(poly(frame), glow(518, 220, 190, '#ffffff', 1), visitor) +
    line(poly(frame), '#1c1c1c', 20) +
    line(poly(frame), '#a8a8a8', 13) +
    line(poly(frame.map(([x, y]): Pt => [518 + (x - 518) * 1.035, 260 + (y - 260) * 1.018])), '#f0f0f0', 2) +
    shape(poly(leaf), linear(602, 0, 722, 0, [0, '#b8b8b8'], [1, '#4a4a4a'])) +
    panel(0.14, 0.05, 0.86, 0.42) +
    panel(0.14, 0.49, 0.86, 0.94) +
    line('M722 104V520L729 516V108Z', '#1c1c1c', 4) +
    round(moon, 3, oval(703, 306, 10, 11, '#f0f0f0'))
  // Light that falls out on nothing at all.
  const light = shape(
    'M436 440L610 466L520 560H150Z',
    linear(480, 440, 340, 560, [0, '#ffffff', 0.7], [1, '#ffffff', 0]),
  )

  // ---- what floats there ----
  const lids = soft('-112,4! -70,-40 -8,-58 58,-42 112,2! 62,40 0,54 -64,40')
  // The 44 rays at 0.1428 radians make one full turn. They start at the pupil's edge, 20 from the
  // centre, and end at 36, 38 or 40, inside the iris of 43.
  const eye = group(
    'translate(222 150) rotate(-8) scale(1.14)',
    glow(0, -20, 190, '#ffffff', 0.75),
    shape(lids, radial(-10, -10, 120, [0, '#ffffff'], [0.7, '#d8d8d8'], [1, '#7a7a7a'])),
    clip(
      lids,
      oval(4, -4, 47, 47, '#2c2c2c'),
      oval(4, -4, 43, 43, radial(4, -4, 43, [0, '#3a3a3a'], [0.55, '#9a9a9a'], [1, '#3a3a3a'])),
      many(44, i =>
        line(
          `M${4 + Math.cos(i * 0.1428) * 20} ${-4 + Math.sin(i * 0.1428) * 20}L${4 + Math.cos(i * 0.1428) * (36 + (i % 3) * 2)} ${-4 + Math.sin(i * 0.1428) * (36 + (i % 3) * 2)}`,
          i % 2 ? '#e0e0e0' : '#2c2c2c',
          1.5,
          'opacity=".75"',
        ),
      ),
      oval(4, -4, 20, 20, '#060606'),
      // The door is mirrored in it.
      shape('M-1-15L9-17L9 5L-1 3Z', '#ffffff'),
      oval(-14, -22, 8, 6, '#ffffff'),
      shape(soft('-116,-2! -70,-46 -8,-64 58,-48 116,-4! 58,-30 -6,-42 -68,-28'), '#000000', 'opacity=".4"'),
    ),
    line('M-112 4Q-70-40-8-58Q62-56 112 2', '#0c0c0c', 7),
    line('M-104-26Q-64-66-6-80Q58-78 106-34', '#8a8a8a', 3),
    many(11, i => {
      // Angles from 1.12 to 1.89 times pi follow the upper lid, since y grows downwards. The
      // cosine makes lashes on the left lean left and those on the right lean right.
      const a = Math.PI * (1.12 + i * 0.077),
        [x, y] = [Math.cos(a) * 100, 4 + Math.sin(a) * 62]
      return line(`M${x} ${y}q${Math.cos(a) * 8} ${-14} ${Math.cos(a) * 28} ${-22}`, '#0c0c0c', 3.4)
    }),
  )
  // The x offset of a mark is minus half its width, so it stays centred on the axis it is turned
  // about.
  const clock = group(
    'translate(826 156) rotate(14) scale(1 1.06)',
    round(moon, 8, oval(0, 0, 88, 88, '#8a8a8a')),
    oval(0, 0, 75, 75, radial(-20, -24, 110, [0, '#ffffff'], [0.7, '#e0e0e0'], [1, '#8a8a8a'])),
    many(60, i =>
      group(`rotate(${i * 6})`, rect(i % 5 ? -0.8 : -2.6, -70, i % 5 ? 1.6 : 5.2, i % 5 ? 6 : 15, '#161616')),
    ),
    group('rotate(-38)', shape('M-4 12L-2.6-44L0-54L2.6-44L4 12Z', '#161616')),
    group('rotate(64)', shape('M-3 14L-2-58L0-68L2-58L3 14Z', '#161616')),
    oval(0, 0, 7, 7, '#161616'),
    line('M-60-44Q-40-66-10-68', '#ffffff', 5, 'opacity=".8"'),
  )
  const sash = poly([
    [-70, -84],
    [70, -84],
    [70, 84],
    [-70, 84],
  ])
  // The black pane stops 2.5 short of the bars, whose stroke of 11 takes 5.5 to either side. The
  // four triangles in its corners are the glass still held by the frame.
  const window = group(
    'translate(204 392) rotate(13) skewX(-7)',
    clip(
      sash,
      rect(-70, -84, 140, 168, linear(-70, -84, 70, 84, [0, '#d8d8d8', 0.5], [1, '#3a3a3a', 0.4])),
      shape('M-70 40L20-84H50L-70 78Z', '#ffffff', 'opacity=".3"'),
    ),
    round(moon, 3, line(`${sash}M0-84V84M-70 0H70`, '#e0e0e0', 11)),
    // One pane has burst; its splinters drift away.
    rect(8, 8, 54, 68, '#060606'),
    shape(
      poly([
        [8, 8],
        [30, 8],
        [16, 30],
      ]) +
        poly([
          [62, 8],
          [62, 40],
          [46, 20],
        ]) +
        poly([
          [8, 76],
          [8, 52],
          [28, 68],
        ]) +
        poly([
          [62, 76],
          [40, 76],
          [56, 58],
        ]),
      '#c8c8c8',
      'opacity=".8"',
    ),
  )
  // The splinters lie in picture coordinates, to the right of the burst pane, so they stay behind
  // if the window is moved.
  const splinters = many(17, () => {
    const [x, y, s] = [250 + r() * 130, 400 + r() * 110, 5 + r() * 13]
    return group(
      `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 360).toFixed()})`,
      shape(
        `M${-s} 0L${s * 0.4} ${-s * 0.6}L${s * 0.7} ${s * 0.5}Z`,
        '#e8e8e8',
        `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
      ),
    )
  })
  const wood = '#c0c0c0'
  // The joints are listed apart from the limbs and painted over them. They sit between
  // neighbouring pieces, as -33, -12 is the middle of -24, -24 and -42, 0, so a moved limb needs
  // its joint moved too.
  const doll = group(
    'translate(832 396) rotate(-24) scale(1.12)',
    round(
      moon,
      4,
      oval(0, -62, 16, 21, wood),
      rect(-4, -44, 8, 8, wood),
      shape(soft('-18,-36! 18,-36! 14,-8 17,14! -17,14! -14,-8'), wood),
      ...[
        [-24, -24, 24],
        [-42, 0, 40],
        [24, -28, -40],
        [46, -46, -52],
      ].map(([x, y, a]) => group(`translate(${x} ${y}) rotate(${a})`, oval(0, 0, 6, 15, wood))),
      ...[
        [-12, 34, 8],
        [-20, 68, 12],
        [16, 32, -24],
        [36, 58, -50],
      ].map(([x, y, a]) => group(`translate(${x} ${y}) rotate(${a})`, oval(0, 0, 7.4, 18, wood))),
    ),
    [
      [-19, -33],
      [-33, -12],
      [19, -33],
      [35, -37],
      [-10, 15],
      [-16, 51],
      [10, 15],
      [26, 47],
    ]
      .map(([x, y]) => oval(x!, y!, 5, 5, '#5a5a5a') + oval(x! - 1.4, y! - 1.4, 1.8, 1.8, '#ffffff'))
      .join(''),
  )
  // The first two arguments are colours and the rest are layers from back to front. The fallen
  // light comes before the door, so the frame covers its upper edge, and the wear and the vignette
  // lie over the whole scene.
  return toned(
    '#0a0c14',
    '#f4f2ea',
    rect(0, 0, 960, 540, radial(540, 250, 620, [0, '#5a5a5a'], [0.4, '#2a2a2a'], [1, '#080808'])),
    patchy({ grain: [220, 120], cover: 0.46, edge: 2.4, seed: 7 }, haze(520, 260, 520, 280, '#8a8a8a', 0.6)),
    stars(8, 190, 540),
    whirl,
    beam([520, 300], [250, 560], 150, 330, '#ffffff', 0.35, 12),
    light,
    door,
    eye,
    clock,
    window,
    splinters,
    doll,
    worn(5, 0.3, '#ffffff'),
    vignette(0.5, '#000000'),
  )
}
