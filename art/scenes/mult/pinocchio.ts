import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const candle: Lamp = { from: [0.8, -0.6], rim: '#ffe2a0', shade: '#1c0f2c', edge: 1, depth: 0.55 }

/** By candlelight on a carver's bench sits a puppet of fresh wood, strings still at its wrists. It has just told a lie: the nose has grown into a branch that reaches across the bench, with leaves, a nest and an indignant bird. A cricket on the candlestick covers its eyes. */
export default function oneLieTooMany(): string {
  const pale = '#e8b478',
    mid = '#c8884c'
  /** Turned wood: a ball or a limb with growth rings and a peg at its end. */
  const rings = (d: string, x: number, y: number, s: number) =>
    clip(
      d,
      many(
        6,
        i =>
          `<ellipse cx="${x}" cy="${y}" rx="${s * (0.3 + i * 0.26)}" ry="${s * (0.2 + i * 0.2)}" fill="none" stroke="${dark(mid, 0.18)}" stroke-width="2" opacity=".45"/>`,
      ),
    )
  const part = (at: string, w: number[]) =>
    lit(candle, 2, limb(at, w, pale)) +
    limb(
      at,
      w.map(v => v * 0.16),
      mix(pale, mid, 0.6),
    ).replace(/<ellipse[^>]*>/g, '')
  const peg = (x: number, y: number, s = 9) =>
    lit(candle, 1.4, oval(x, y, s, s, mid)) + line(`M${x - s * 0.5} ${y}h${s}`, dark(mid, 0.45), 2)

  // ---- the wall behind: clocks and half-made toys in the dark ----
  const clock = (x: number, y: number, k: number, i: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      blur(6, rect(-34, -34, 80, 90, '#0c0616', 'opacity=".5"')),
      lit(
        candle,
        2,
        shape(
          soft('-40,46! -44,-20! 44,-20! 40,46! 0,60'),
          linear(-44, 0, 44, 0, [0, '#4a2a2c'], [1, '#a8643c']),
        ),
        shape('M-58-14L0-64L58-14L48-4L0-46L-48-4Z', '#7a4430'),
      ),
      oval(0, 16, 24, 24, '#f4dcae'),
      many(12, j => oval(Math.cos(j * 0.524) * 19, 16 + Math.sin(j * 0.524) * 19, 1.6, 1.6, '#4a2430')),
      line(
        `M0 16L${Math.cos(i * 1.3) * 13} ${16 + Math.sin(i * 1.3) * 13}M0 16L${Math.cos(i * 2.9) * 17} ${16 + Math.sin(i * 2.9) * 17}`,
        '#3a1c28',
        2.6,
      ),
      shape(soft('-10,-12! -10,-30 0,-36 10,-30 10,-12!'), i % 3 ? '#2a1420' : '#ffd070'),
      i % 3 ? '' : oval(0, -20, 6, 6, '#4a9ad0') + shape('M5-21L14-18L5-15Z', '#f4a83a'),
      line('M-14 58V104M14 58V88', '#d8a45a', 2),
      oval(-14, 110, 6, 11, '#8a5a34') + oval(14, 94, 6, 11, '#8a5a34'),
    )
  const shelf = (x: number, y: number, w: number) =>
    rect(x, y, w, 9, '#7a4a34') +
    many(Math.floor(w / 34), i => {
      const px = x + 18 + i * 34
      return [
        lit(candle, 1.4, oval(px, y - 13, 11, 13, '#c86a4a'), oval(px, y - 32, 8, 8, '#e8b890')),
        lit(
          candle,
          1.4,
          shape(
            soft(
              `${px - 13},${y}! ${px - 12},${y - 16} ${px + 4},${y - 18} ${px + 6},${y - 32} ${px + 16},${y - 28} ${px + 12},${y}!`,
            ),
            '#5a8a9a',
          ),
        ),
        lit(candle, 1.4, rect(px - 11, y - 22, 22, 22, '#d8a44a')),
        lit(
          candle,
          1.4,
          shape(soft(`${px - 10},${y}! ${px - 5},${y - 34} ${px + 5},${y - 34} ${px + 10},${y}!`), '#8a5a8a'),
        ),
      ][(i + Math.round(y)) % 4]!
    })

  // ---- the puppet, sitting on the bench with dangling legs ----
  const skull = soft('-66,-6 -60,-52 -24,-80 24,-80 60,-52 66,-6 44,38 0,52 -44,38'),
    body = soft('-42,-60! 0,-70 42,-60! 50,-10 42,44! 0,54 -42,44! -50,-10')
  const puppet = group(
    'translate(232 330)',
    // Strings go up out of the picture.
    line('M-92 34L-70 -330M96 26L40 -330M-10 -196L-14 -330', '#e8dcc8', 1.8, 'opacity=".7"'),
    part('-44,-40 -88,-14 -94,34', [22, 19, 16]) +
      peg(-44, -42) +
      peg(-88, -14, 8) +
      lit(candle, 1.8, oval(-95, 42, 14, 15, pale)),
    part('-20,52 -30,96 -26,146', [28, 22, 18]) + part('24,52 56,92 52,142', [28, 22, 18]),
    peg(-31, 96) + peg(57, 92),
    lit(
      candle,
      2,
      shape(soft('-48,150! -30,136 -10,140 2,156! -46,164'), '#8a4430') +
        shape(soft('30,146! 48,132 70,136 88,152! 32,160'), '#8a4430'),
    ),
    lit(candle, 2.6, shape(body, linear(-50, 0, 50, 0, [0, mid], [0.7, pale], [1, '#ffdca8']))),
    rings(body, 10, -8, 60),
    // A waistcoat he has only half put on.
    lit(
      candle,
      2.2,
      shape(soft('-44,-60! -16,-66 -8,-20 -14,46! -44,46! -52,-10'), '#3a7a6a') +
        shape(soft('44,-60! 18,-66 14,-20 20,46! 44,46! 52,-10'), '#3a7a6a'),
    ),
    oval(-18, -8, 4, 4, '#ffd070') + oval(-18, 14, 4, 4, '#ffd070'),
    part('44,-40 92,-24 98,24', [22, 19, 16]) +
      peg(44, -42) +
      peg(92, -24, 8) +
      lit(candle, 1.8, oval(99, 32, 14, 15, pale)),
    rect(-11, -90, 22, 30, mid),
    group(
      'translate(4 -132) rotate(-4)',
      lit(
        candle,
        2.8,
        oval(-62, 2, 10, 14, mid),
        shape(skull, radial(20, -30, 120, [0, '#ffdca8'], [0.5, pale], [1, '#a8643c'])),
      ),
      rings(skull, -30, -30, 60),
      // Carved hair: shavings that curl.
      many(9, i =>
        line(
          `M${-50 + i * 12} ${-62 - Math.sin((i / 8) * 3.14) * 18}q-14 -16 4 -20t6 14`,
          i % 2 ? '#8a5030' : '#a8683c',
          7,
        ),
      ),
      [-12, 34]
        .map(
          x =>
            oval(x, -16, 14, 16, '#fff8ea') +
            oval(x + 6, -14, 7, 8, '#3a5a8a') +
            oval(x + 4, -18, 2.6, 3, '#ffffff'),
        )
        .join(''),
      line('M-28-42Q-14-54 0-44M24-46Q38-54 50-40', '#7a4430', 5),
      oval(-26, 12, 11, 8, '#e8583a', 'opacity=".45"') + oval(46, 12, 9, 8, '#e8583a', 'opacity=".45"'),
      line('M-6 26Q14 18 36 28', '#8a3a34', 4),
      line('M-12 26V44M42 26V40', dark(mid, 0.3), 2.4),
    ),
  )
  // ---- the nose: it starts as a peg and ends as a tree ----
  const bark = '#a86a3c'
  const leaf = (x: number, y: number, s: number, t: number, c = '#7ac04a') =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${s})`,
      lit(candle, 1.4, shape(soft('0,0! 14,-12 34,-10 46,0! 34,9 14,10'), c)),
      line('M4 0H38', dark(c, 0.35), 1.8),
    )
  const nose =
    lit(
      candle,
      2.6,
      limb('256,196 360,186 470,196 590,170 700,152', [25, 23, 21, 18, 10], pale),
      limb('470,196 520,226 570,232', [13, 9, 5], bark),
      limb('600,168 640,120 690,96', [13, 9, 5], bark),
      limb('560,176 556,146 570,124', [10, 7, 4], bark),
    ) +
    line('M280 190Q380 178 470 190T690 148M300 200Q400 192 480 202', dark(mid, 0.25), 2.2, 'opacity=".6"') +
    leaf(566, 232, 1, 14) +
    leaf(536, 226, 0.8, 70, '#9ad65a') +
    leaf(688, 96, 1.05, -18) +
    leaf(660, 108, 0.8, -84, '#9ad65a') +
    leaf(698, 152, 1.15, -4, '#9ad65a') +
    leaf(684, 152, 0.9, 60) +
    leaf(568, 126, 0.8, -66) +
    leaf(420, 188, 0.7, -52, '#9ad65a') +
    leaf(640, 120, 0.7, 20)
  const nest =
    lit(candle, 2, shape(soft('430,150! 536,150! 522,184 484,194 446,184'), '#9a6a3c')) +
    many(15, i =>
      line(
        `M${430 + i * 7} ${152 + (i % 3) * 5}q10 ${10 + (i % 4) * 4} ${24 - (i % 5) * 5} 22`,
        i % 2 ? '#d8a45a' : '#6a4028',
        2.4,
      ),
    ) +
    oval(462, 150, 9, 8, '#bfe8f4') +
    oval(512, 151, 9, 8, '#bfe8f4') +
    lit(
      candle,
      2,
      shape(soft('438,132 462,120 490,118 512,104 530,108 536,124 520,146 484,156 454,148'), '#3f8ad0'),
      shape(soft('444,134 416,122 404,128 424,142'), '#2a62a8'),
      shape(soft('466,128 496,126 502,142 478,150'), '#5aa8e8'),
    ) +
    shape('M534 112L554 116L535 122Z', '#ffb43a') +
    oval(522, 113, 3.4, 4, '#141020') +
    line('M514 102L528 106', '#141020', 3)

  // ---- the candle, and the cricket who cannot look ----
  const light2 =
    glow(826, 268, 420, '#ffb04a', 0.9) +
    glow(826, 268, 130, '#fff2c0', 0.95) +
    lit(
      candle,
      2,
      shape(soft('756,452! 896,452! 880,470 826,476 772,470'), '#c89a4a'),
      rect(800, 318, 52, 134, linear(800, 0, 852, 0, [0, '#e8cfa0'], [0.6, '#fff6dc'], [1, '#d8b078'])),
    ) +
    shape(
      soft('800,318! 826,310 852,318! 852,350 846,360 840,344 832,372 824,340 814,352 806,338'),
      '#fff8e4',
    ) +
    line('M826 312V296', '#3a1c1c', 4) +
    shape(soft('826,306 812,290 816,264 828,232! 840,264 842,290'), '#ff9a2e') +
    shape(soft('826,304 818,290 821,272 828,252! 835,274 836,290'), '#fff6c0')
  const green = '#6a9a3c'
  const cricket = group(
    'translate(900 436) scale(1.04)',
    lit(
      { ...candle, from: [-0.8, -0.6] },
      1.6,
      line('M-6-2L-22-34L-14-52M8-2L26-32L16-52', dark(green, 0.25), 5.4),
      shape(soft('-12,0 -16,-34 -8,-60 10,-60 16,-32 10,0'), green),
      shape(soft('6,-56 22,-30 18,6 8,8 4,-24'), light(green, 0.25)),
      oval(-2, -72, 17, 16, light(green, 0.12)),
      line('M-8-86Q-24-112-40-108M4-87Q10-116 28-120', dark(green, 0.2), 2.4),
      limb('-10,-48 -28,-58 -12,-74', [6, 5, 5], dark(green, 0.15)) +
        limb('10,-48 24,-60 4,-74', [6, 5, 5], dark(green, 0.15)),
    ),
    shape(soft('-18,-75 -4,-81 12,-75 8,-67 -14,-67'), dark(green, 0.18)),
    line('M-8-60Q-2-64 4-60', '#2a3a1c', 2.2),
  )
  const bench = soft('-20,424! 480,412 980,424! 980,560! -20,560!')
  return (
    rect(
      0,
      0,
      W,
      H,
      radial(826, 268, 900, [0, '#a8603a'], [0.4, '#5a3034'], [0.8, '#2a182c'], [1, '#160c1e']),
    ) +
    many(13, i => line(`M${i * 78 - 10} 0V430`, '#1c0f20', 3.4, 'opacity=".5"')) +
    clock(400, 74, 0.8, 1) +
    clock(530, 60, 0.62, 3) +
    clock(908, 90, 0.86, 2) +
    shelf(690, 66, 150) +
    shelf(20, 120, 130) +
    light2 +
    lit(
      candle,
      3,
      rough(
        { grain: [260, 12], height: 0.3, from: 320 },
        shape(bench, linear(0, 412, 0, H, [0, '#c88a54'], [0.3, '#8a5034'], [1, '#33181f'])),
      ),
    ) +
    blur(12, shape('M60 430L420 424L300 470L20 480Z', '#12081a', 'opacity=".6"')) +
    blur(7, oval(826, 476, 100, 11, '#12081a', 'opacity=".6"')) +
    light2.slice(light2.indexOf('<g filter')) +
    puppet +
    nose +
    nest +
    // Tools and shavings.
    lit(
      candle,
      2,
      shape('M470 470L640 452L644 462L474 484Z', '#c8d0dc'),
      shape(soft('396,482! 470,468! 476,486! 400,504 386,494'), '#a85a34'),
    ) +
    lit(candle, 2, rect(580, 486, 110, 13, '#d8a060'), rect(676, 470, 30, 44, '#7a8294', 'rx="5"')) +
    scatter(7, 34, q => {
      const [x, y, s] = [330 + q() * 560, 452 + q() * 80, 7 + q() * 9]
      return line(
        `M${x} ${y}q${s} ${-s * 1.4} ${s * 1.7} 0t${-s * 0.9} ${s * 0.4}`,
        q() < 0.5 ? '#ffdca0' : '#d8a060',
        4,
      )
    }) +
    cricket +
    scatter(4, 26, q => spark(300 + q() * 600, 60 + q() * 330, 2 + q() * 5, '#ffe8b0')) +
    vignette(0.5, '#0c0614')
  )
}
