import { type Glow, haze, round } from '../form.ts'
import { beam, glow, group, H, line, linear, many, oval, rect, shape, soft, vignette, W } from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const sunrise: Glow = { from: 250, sun: '#fff0c0', shade: '#4a1c40', lit: 0.8, dim: 0.75 },
  cam = camera({ eye: [0, 1.9, -3.4], tilt: 13 })

/** Sunrise in a museum: on the velvet cushion of an opened show case lies a fish bone in place of the diamond; wet prints of webbed feet waddle over the polished floor to the window, from which a rope of knotted trousers hangs. */
export default function thiefWithWebbedFeet(): string {
  const wall = cam.wall(5, 4.6, -6),
    floor = cam.floor(0, -6, 5)
  const picture = (x: number, art: string, ground: string) =>
    shape(wall(tile(x, 2.4, 1.9, 1.35)), '#f0b84a') +
    shape(wall(tile(x + 0.13, 2.53, 1.64, 1.09)), ground) +
    shape(wall(art), '#ffe2b0')
  const pane = tile(7.1, 2.2, 1.9, 1.9)
  const hall =
    shape(wall('M0 0H12V4.6H0Z'), linear(0, 0, 0, 300, [0, '#8a3a48'], [1, '#e8946a'])) +
    shape(wall('M0 4.35H12V4.6H0Z'), '#7a3444') +
    shape(floor('M0 0H12V9H0Z'), linear(0, 250, 0, H, [0, '#f4cc98'], [1, '#a85a58'])) +
    line(floor(joints(0, 0, 12, 8, 1, 1)), '#8a4450', 2, 'opacity=".5"') +
    picture(1.7, 'M2.2 3.1Q2.7 2.65 3.1 3.1L3.35 2.85V3.35L3.1 3.1Q2.7 3.55 2.2 3.1Z', '#2a5a7a') +
    picture(9.5, 'M9.9 3.2H11L10.8 3.45H10.1ZM10.4 2.7V3.15H10.85Z', '#3a7a8a') +
    shape(wall(pane), linear(0, 20, 0, 230, [0, '#ffb88a'], [1, '#fff6c8'])) +
    glow(690, 150, 240, '#fff0b0', 0.85) +
    line(wall(`${pane}M8.05 2.2V4.1M7.1 3.1H9`), '#7a3444', 7)
  // ---- trousers, knotted leg to leg ----
  const pair = (y: number, c: string, turn: number) =>
    group(
      `translate(700 ${y}) rotate(${turn})`,
      round(sunrise, 5, shape(soft('-27,0! 27,0! 30,44 22,98! 4,98! 0,36! -4,98! -22,98! -30,44'), c)),
      rect(-27, 0, 54, 9, '#5a2c3c'),
      line('M0 10V32M-18 14q8 12 0 22', '#fff0d0', 2, 'opacity=".6"'),
    )
  const rope =
    pair(196, '#5a8a6a', -4) +
    pair(104, '#d8a03a', 5) +
    pair(12, '#4a6ab0', -5) +
    [108, 200].map(y => round(sunrise, 4, oval(700, y, 19, 12, '#b86a4a'))).join('')
  // ---- wet prints that waddle away, toes first ----
  const web = soft('0,30! -10,6 -34,-22! -16,-16 0,-36! 16,-16 34,-22! 10,6')
  const prints = many(10, i => {
    const t = (i / 9) ** 0.85,
      s = i % 2 ? 1 : -1,
      z = -0.35 + t * 4.9,
      [x, y] = cam.at(0.75 + t * 1.25 + s * 0.17, 0, z),
      k = cam.size(0, 0, z) / 330
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(k * 1.9).toFixed(3)} ${(k * 1.15).toFixed(3)}) rotate(${s * 13 + 12})`,
      shape(web, '#5a4a88', 'opacity=".8"'),
      line('M0 26L-28-18M0 26V-30M0 26L28-18', '#e8f4ff', 4, 'opacity=".7"'),
    )
  })

  // ---- the show case ----
  const pedestal =
    haze(330, 522, 210, 26, '#4a1c34', 0.7) +
    round(sunrise, 14, shape('M220 380H440L456 560H204Z', '#f0dcc0')) +
    round(sunrise, 7, rect(194, 356, 272, 34, '#fff0d8', 'rx="6"')) +
    rect(276, 424, 108, 42, '#d8a03a', 'rx="4"') +
    line('M306 440L316 430H344L354 440L330 461ZM306 440H354', '#fff4d0', 3)
  const cushion =
    round(
      sunrise,
      13,
      shape(soft('224,352! 214,320 240,302 330,310 420,302 446,320 436,352! 330,362'), '#1f8a88'),
    ) +
    line('M228 346Q330 362 432 346', '#ffd070', 6) +
    [222, 438].map(x => round(sunrise, 3, oval(x, 350, 9, 11, '#ffd070'))).join('') +
    oval(330, 312, 60, 12, '#0c4a58', 'opacity=".7"')
  const bone = group(
    'translate(330 296) rotate(-9)',
    round(
      { ...sunrise, shade: '#8a5a78' },
      3,
      shape(soft('-84,0 -70,-22 -40,-22! -34,0 -40,20! -70,20'), '#fffaf0'),
      rect(-40, -4, 104, 8, '#fffaf0', 'rx="4"'),
      many(5, i => rect(-22 + i * 17, -22 + i * 3, 6, 44 - i * 6, '#fffaf0', 'rx="3"')),
      shape('M60 0L92-24L82 0L92 24Z', '#fffaf0'),
    ),
    oval(-64, -5, 5, 5, '#4a1c40'),
  )
  // The dome hangs open on its hinge.
  const dome = group(
    'translate(196 352) rotate(-48) scale(.7)',
    shape(
      'M0 0V-130Q0-250 126-250T252-130V0Z',
      linear(0, 0, 252, 0, [0, '#ffffff', 0.5], [0.3, '#c8f0f0', 0.14], [1, '#ffffff', 0.4]),
    ),
    line('M0 0V-130Q0-250 126-250T252-130V0Z', '#fff8e8', 5),
    line('M28-30V-130Q32-210 90-222', '#ffffff', 9, 'opacity=".7"'),
    oval(126, -260, 13, 13, '#ffd070'),
  )
  return (
    rect(0, 0, W, H, '#b8604a') +
    hall +
    beam([690, 130], [420, 520], 130, 420, '#fff2c0', 0.4, 12) +
    prints +
    rope +
    group('translate(60 0)', pedestal, cushion, bone, dome) +
    scatter(4, 7, r => spark(320 + r() * 150, 240 + r() * 70, 4 + r() * 8, '#fffbe0')) +
    vignette(0.35, '#3a1030')
  )
}
