import { type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import { figure, glowOf } from '../figure.ts'
import { heads, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  foliage,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  shape,
  soft,
  vignette,
} from '../kit.ts'

const lamp: Lamp = { from: [-0.5, -0.85], rim: '#fff6d0', shade: '#3a3a6a', depth: 0.5 },
  sun = glowOf(lamp),
  /** White linen in the shade of a room. */
  linen = '#e4e2f0'

/** Links of a chain along a way, seen in turn from the front and from the side. */
const links = (at: string, size: number) => {
  const way = points(at)
  return way
    .slice(1)
    .map((p, k) => {
      const q = way[k]!,
        n = Math.round(Math.hypot(p[0] - q[0], p[1] - q[1]) / (size * 1.45)),
        a = (Math.atan2(p[1] - q[1], p[0] - q[0]) * 180) / Math.PI
      return many(n, i => {
        const t = (i + 0.5) / n
        return group(
          `translate(${(q[0] + (p[0] - q[0]) * t).toFixed(1)} ${(q[1] + (p[1] - q[1]) * t).toFixed(1)}) rotate(${a.toFixed()})`,
          i % 2
            ? line(`M${-size * 0.8} 0H${size * 0.8}`, '#4a4658', size * 0.42) +
                line(`M${-size * 0.7} -1H${size * 0.7}`, '#a8a4b8', 1.4)
            : `<ellipse rx="${size}" ry="${size * 0.56}" fill="none" stroke="#3c384a" stroke-width="${size * 0.42}"/><ellipse rx="${size}" ry="${size * 0.56}" fill="none" stroke="#8a869c" stroke-width="1.3"/>`,
        )
      })
    })
    .join('')
}

/** A young woman in white sits in the deep window of a colonial house, an iron cuff and chain on her wrist, and looks out over sugar cane, workers and the big house. */
export default function whiteDressAndChain(): string {
  const skin = '#eeb892'
  const palm = (x: number, y: number, h: number) =>
    line(`M${x} ${y}Q${x + 4} ${y - h * 0.5} ${x} ${y - h}`, '#c8b08a', h * 0.045) +
    many(9, i => frond(x, y - h, h * 0.3, -196 + i * 26, '#4a8a4a'))
  // The big house: a long white front with blue doors, a veranda, a tiled roof.
  const mansion =
    shape('M232 214H470L452 178H252Z', linear(0, 178, 0, 214, [0, '#e08a54'], [1, '#b05a3c'])) +
    rect(240, 214, 222, 58, '#fffaf0') +
    many(
      8,
      i => rect(250 + i * 27, 226, 13, 46, '#3a6ab8') + line(`M${244 + i * 27} 214V272`, '#e8e0d4', 4),
    ) +
    rect(236, 270, 230, 8, '#d8c8b0')
  const cane = (y: number, h: number, color: string, count: number, seed: number) => {
    const q = dice(seed)
    return many(count, i => {
      const x = 190 + (i * 600) / count + q() * 12,
        t = h * (0.75 + q() * 0.4)
      return (
        line(`M${x} ${y}L${x + 2} ${y - t}`, light(color, 0.25), h * 0.05) +
        many(5, k =>
          shape(
            `M${x + 1} ${y - t * (0.5 + k * 0.11)}q${(k % 2 ? 1 : -1) * h * 0.2} ${-h * 0.3} ${(k % 2 ? 1 : -1) * h * 0.42} ${-h * 0.02}q${(k % 2 ? -1 : 1) * h * 0.16} ${-h * 0.14} ${(k % 2 ? -1 : 1) * h * 0.42} ${h * 0.1}Z`,
            q() < 0.5 ? color : dark(color, 0.2),
          ),
        )
      )
    })
  }
  const tile = (x: number, y: number, s: number) =>
    rect(x, y, s, s, '#e8ecf4') +
    line(
      `M${x + 4} ${y + s / 2}Q${x + s / 2} ${y + s / 2} ${x + s / 2} ${y + 4}Q${x + s / 2} ${y + s / 2} ${x + s - 4} ${y + s / 2}Q${x + s / 2} ${y + s / 2} ${x + s / 2} ${y + s - 4}Q${x + s / 2} ${y + s / 2} ${x + 4} ${y + s / 2}`,
      '#3a5cb0',
      3,
    ) +
    line(
      `M${x} ${y + 10}Q${x + 10} ${y + 10} ${x + 10} ${y}M${x + s} ${y + 10}Q${x + s - 10} ${y + 10} ${x + s - 10} ${y}M${x} ${y + s - 10}Q${x + 10} ${y + s - 10} ${x + 10} ${y + s}M${x + s} ${y + s - 10}Q${x + s - 10} ${y + s - 10} ${x + s - 10} ${y + s}`,
      '#5a7ac8',
      2.4,
    )
  const torso = soft(
      '594,206! 634,206! 640,232 672,252 684,286 680,326 664,368! 588,368! 570,334 553,302 566,270 584,248 592,230',
    ),
    bodice = soft('560,274! 600,292 640,284 683,270! 686,310 664,368! 588,368! 570,336 551,302'),
    skirt = soft('588,360! 510,368 400,388 330,408 270,470 240,560! 800,560! 780,470 730,396 664,360!'),
    upper = ribbon(points('652,262 668,310 656,366 636,392'), [46, 40, 34, 30], 20),
    lower = ribbon(points('652,372 610,404 560,402 528,398'), [34, 33, 27, 20], 20)
  const curl = (x: number, y: number, l: number) =>
    many(4, i => oval(x + (i % 2) * 2, y + (i * l) / 4, 7 - i * 0.6, l * 0.16, i % 2 ? '#3c2420' : '#54342a'))
  const view = clip(
    'M200 26H770V420H200Z',
    rect(190, 0, 600, 430, linear(0, 20, 0, 300, [0, '#5ab8e0'], [0.6, '#c8ecdc'], [1, '#fff2c0'])),
    glow(300, 60, 300, '#fff6c0', 0.9),
    cloud(560, 110, 260, '#ffffff', '#b8d4e0', 4),
    ridge(5, 210, 70, '#8ab8a8', '#a8c890'),
    ridge(9, 240, 36, '#6aa070', '#a8c070'),
    foliage(230, 246, 40, 30, '#4a8a50', 3),
    foliage(490, 250, 44, 28, '#4a8a50', 5),
    mansion,
    many(5, i => palm(484 + i * 40, 290 - i * 3, 130 - i * 12)),
    rect(190, 276, 600, 150, linear(0, 276, 0, 420, [0, '#e8d080'], [1, '#b8a050'])),
    cane(318, 36, '#7ab04a', 74, 3),
    many(5, i => {
      const [x, y] = [252 + i * 56, 356 + (i % 2) * 5]
      return (
        figure(x, y, 74, pose(4, [-158, -170], [158, 170], [-14, -6], [16, 2]), {
          lamp,
          skin: '#7a4a34',
          hair: '#2c1a1c',
          mood: 'none',
          top: i % 2 ? '#f4ecd8' : '#d8a070',
          legs: '#f0e4cc',
          shoes: '#7a4a34',
          sleeves: 'short',
        }) +
        shape(`M${x - 27} ${y - 78}l56-5l3 12l-58 4Z`, '#9ac04e') +
        line(`M${x - 25} ${y - 74}l54-4M${x - 8} ${y - 80}v11`, '#5a7a2c', 1.4)
      )
    }),
    cane(420, 74, '#5a9a3c', 44, 8),
  )
  return (
    rect(0, 0, 960, 540, linear(200, 0, 960, 0, [0, '#8a5c4a'], [1, '#4a2c3c'])) +
    rect(0, 0, 200, 540, linear(0, 0, 200, 0, [0, '#4a2c3c'], [1, '#8a5c4a'])) +
    // The niche: a thick white wall round the view, blue shutters folded back.
    shape('M176 0H796V430H176Z', '#f0e4d0') +
    view +
    shape('M176 0H200V420L176 440Z', '#c8b8b0') +
    shape('M770 20H800V440L770 420Z', '#fff4dc') +
    many(2, i =>
      group(
        i ? 'translate(960 0) scale(-1 1)' : '',
        lit(
          { ...lamp, edge: 0.4 },
          2,
          shape('M30 -10L172 10V432L30 470Z', linear(30, 0, 172, 0, [0, '#1c3a7a'], [1, '#3a6ac0'])),
        ),
        line('M46 30L156 44V210L46 214ZM46 240L156 234V404L46 424Z', '#16305f', 5),
        line('M50 34L152 47M50 244L152 238', '#8ab0f0', 2),
      ),
    ) +
    // Below the sill: painted tiles.
    many(24, i => tile((i % 12) * 80, 440 + Math.floor(i / 12) * 80, 80)) +
    rect(0, 440, 960, 100, linear(0, 440, 0, 540, [0, '#4a3a6a', 0.25], [1, '#2a1a4a', 0.7])) +
    shape('M150 420H820L850 446H120Z', linear(0, 420, 0, 446, [0, '#fffaf0'], [1, '#d8c0a8'])) +
    rect(120, 446, 730, 10, '#a88a7a') +
    // She: linen and lace, bare shoulders, hair pinned up.
    blur(8, shape('M240 560L280 470L350 430H740L800 560Z', '#2a1a4a', 'opacity=".4"')) +
    round(
      sun,
      8,
      shape(torso, skin),
      group('translate(598 162) scale(-.94 .94)', shape(soft(heads.woman), skin)),
    ) +
    round(sun, 20, shape(skirt, linen)) +
    clip(
      skirt,
      many(9, i =>
        blur(
          3,
          line(
            `M${604 + i * 7} 366Q${470 + i * 34} ${410 + i * 3} ${300 + i * 56} 560`,
            '#7a7ab0',
            5,
            'opacity=".6"',
          ),
        ),
      ),
      many(2, i =>
        line(
          many(26, k => `M${216 + k * 26} ${494 + i * 18}q13 14 26 0`),
          '#ffffff',
          3,
        ),
      ),
    ) +
    round(sun, 8, shape(bodice, linen)) +
    line(
      'M620 292Q616 330 624 362M590 290Q590 330 606 362M652 282Q654 326 642 362',
      '#8a8aba',
      1.6,
      'opacity=".7"',
    ) +
    round(sun, 3, shape('M586 358Q626 370 668 358V372Q626 384 584 372Z', '#5a82c8')) +
    group(
      'translate(598 162) scale(-.94 .94)',
      clip(
        'M-90-90H90V58H-90Z',
        visage(sun, 'woman', { skin, hair: '#3c2420', iris: '#4a3020', mouth: 'calm', lips: '#c84a5a' }),
      ),
      round(sun, 5, oval(-60, 14, 21, 24, '#3c2420')),
      line('M-72 2Q-56-4-48 10M-76 14Q-62 6-50 22M-70 28Q-60 20-52 30', '#7a5444', 2.2),
      tresses(
        '#44291f',
        [
          '24,-48 0,-66 -40,-56 -60,-22 -58,8',
          '31,-38 6,-50 -22,-40 -44,-12 -54,12',
          '30,-30 14,-28 0,-14 -20,2 -48,22',
        ],
        { count: 70, width: 8, stray: 2, sheen: 0.3, sun: '#ffe0a8' },
      ),
      shape(soft('-44,-34! -64,-50 -80,-34 -60,-26! -74,-10 -54,-4!'), '#5a82c8'),
      curl(0, 0, 70),
      curl(-12, 8, 62),
      oval(-6, 22, 3, 4, '#ffe9a0'),
    ) +
    round(sun, 6, shape(upper, skin), shape(lower, skin)) +
    round(sun, 7, shape(soft('628,268! 660,240 690,256 700,290 684,318! 656,324 634,310!'), linen)) +
    line('M634 308Q656 322 686 316', '#ffffff', 4) +
    line('M562 276Q600 296 640 286', '#ffffff', 5) +
    line(
      many(9, i => `M${560 + i * 9} ${277 + Math.sin((i / 8) * 2.6) * 12}q4 8 9 1`),
      '#ffffff',
      2.6,
    ) +
    // The cuff on her wrist.
    links('534,404 512,440 470,470 410,486 352,530 330,570', 9) +
    group(
      'translate(532 398) rotate(172) scale(.56 -.56)',
      hand(lamp, skin, {
        fingers: [
          [0, 8],
          [3, 8],
          [6, 8],
          [10, 8],
        ],
        thumb: [-20, 16],
      }),
    ) +
    lit(lamp, 1.2, shape('M526 384L546 386L545 413L524 411Z', '#4a4658')) +
    line('M528 389L545 391M527 406L544 408', '#a8a4b8', 1.6) +
    vignette(0.45, '#1c0c2c')
  )
}
