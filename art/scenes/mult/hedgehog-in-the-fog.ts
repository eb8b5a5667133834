import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import {
  blur,
  fog,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blades, fade, scatter } from '../toon.ts'

const pearl: Lamp = { from: [0.6, -0.8], rim: '#ffffff', shade: '#4a4a5c', edge: 0.9, depth: 0.45 }

/** Nothing but pale mist: a little hedgehog with a spotted bundle under his arm looks up at a white horse that bows its head, half dissolved. */
export default function whiteHorse(): string {
  // ---- the horse: only what the fog lets through ----
  const white = linear(420, 100, 900, 420, [0, '#ffffff'], [0.5, '#f4f4f2'], [1, '#d4d8dc']),
    leg = (d: string, w: number[]) => limb(d, w, '#eceef0'),
    horse =
      glow(640, 230, 360, '#ffffff', 0.95) +
      fade(
        0.96,
        lit(
          { ...pearl, from: [-0.5, -0.87], shade: '#7a8090', depth: 0.4 },
          4,
          leg('852,250 880,330 858,400 866,480', [76, 44, 30, 24]),
          leg('660,270 650,350 664,410 650,490', [60, 36, 28, 22]),
          leg('812,260 820,340 796,410 806,500', [82, 46, 30, 24]),
          leg('620,270 606,350 616,420 604,500', [60, 36, 28, 22]),
          // Tail, trunk, neck that bends down, and the long head.
          shape(soft('884,150 926,176 944,250 930,350 950,420 910,380 896,300 892,220 874,180'), '#c4c8d0'),
          shape(
            soft(
              '560,170 600,120 680,112 780,122 860,128 906,170 908,240 880,290 800,306 700,304 620,310 566,270',
            ),
            white,
          ),
          shape(
            soft('640,112 590,92 530,104 486,150 452,214 434,262! 486,300! 520,262 560,250 600,290 660,200'),
            white,
          ),
          shape(
            soft(
              '438,210 468,208 500,240 496,286 470,336 448,384 424,404 396,398 388,376 400,340 408,290 418,240',
            ),
            white,
          ),
          shape(soft('452,216 444,182 456,164 470,186 472,214'), '#e4e6ea'),
          shape(soft('482,220 486,184 500,172 506,196 498,230'), '#f4f4f4'),
        ),
      ) +
      // The mane hangs forward over the brow.
      shape(
        shag(
          '660,96 610,72 544,82 494,124 462,180 450,230 462,262 482,216 520,170 560,150 600,140 650,130',
          10,
          70,
          0.9,
        ),
        '#c8ccd4',
        'opacity=".9"',
      ) +
      shape(soft('462,184 440,210 432,250 444,270 456,236 476,206'), '#b8bcc8') +
      oval(430, 268, 6, 8, '#3a3a48') +
      oval(428, 265, 2, 2.4, '#ffffff') +
      line('M420 254Q430 246 442 256', '#8a8e9c', 3) +
      oval(402, 380, 4, 5.4, '#8a8a98') +
      line('M398 396Q414 400 430 388', '#8a8a98', 2.4)

  // ---- the hedgehog: round, prickly, a knotted handkerchief under his arm ----
  const spines = '#4a4446',
    hedgehog =
      lit(
        pearl,
        2.6,
        limb('-16,-22 -18,-4', [15, 13], '#a88a70') + limb('18,-22 20,-4', [15, 13], '#a88a70'),
        shape(soft('-34,4! -30,-8 -12,-8 -6,4!'), '#8a6a58') +
          shape(soft('8,4! 12,-8 32,-8 40,4!'), '#8a6a58'),
        shape(
          shag('40,-120 4,-146 -40,-138 -76,-102 -88,-56 -70,-20 -20,-10 20,-20 36,-60', 17, 52, 0.3),
          spines,
        ),
        shape(
          shag('30,-110 0,-130 -36,-122 -64,-92 -72,-54 -56,-26 -16,-18 16,-26 28,-60', 13, 42, 0.3),
          '#6a6060',
        ),
        shape(soft('-14,-20 -24,-56 0,-84 30,-84 46,-56 40,-22 14,-12'), '#d8bc98'),
        // Face up, long nose.
        shape(soft('0,-108 22,-136 48,-138 68,-126 94,-126 96,-116 74,-104 56,-88 24,-82'), '#d8bc98'),
      ) +
      scatter(7, 40, r => {
        const a = -50 + r() * 50,
          b = -108 + r() * 74
        return line(
          `M${a.toFixed()} ${b.toFixed()}l${(-8 - r() * 7).toFixed()} ${(-6 + r() * 8).toFixed()}`,
          r() < 0.5 ? '#b8a898' : '#2f2a30',
          2.4,
          'opacity=".8"',
        )
      }) +
      oval(97, -122, 7, 6, '#2f2a30') +
      oval(56, -120, 9, 10, '#ffffff') +
      oval(59, -122, 5, 6, '#2f2a30') +
      oval(57, -125, 2, 2, '#ffffff') +
      oval(26, -126, 9, 10, '#c0a080') +
      line('M72-106Q64-98 54-98', '#7a5a4a', 2.6) +
      lit(
        pearl,
        2.4,
        shape(soft('6,-44 20,-62 44,-62 58,-42 50,-18 26,-12 8,-22'), '#c8483f'),
        shape(soft('22,-60 12,-80 26,-78 32,-64'), '#d8584a') +
          shape(soft('36,-62 48,-80 56,-70 44,-58'), '#d8584a'),
      ) +
      [
        [22, -46],
        [40, -48],
        [32, -30],
        [48, -32],
        [16, -30],
      ]
        .map(([x, y]) => oval(x!, y!, 4, 4, '#fff4e0'))
        .join('') +
      lit(pearl, 2, limb('-10,-70 16,-34 44,-26', [17, 14, 12], '#c8a884'))

  const trunk = (x: number, w: number, c: string, a: number) =>
    shape(
      soft(
        `${x - w * 1.5},470! ${x - w},330 ${x - w * 0.8},150 ${x - w},-20! ${x + w},-20! ${x + w * 0.8},150 ${x + w},330 ${x + w * 1.7},470!`,
      ),
      c,
      `opacity="${a}"`,
    ) +
    line(
      `M${x} 150Q${x - w * 4} 90 ${x - w * 7} 50M${x} 210Q${x + w * 4} 140 ${x + w * 7} 130M${x - w * 4} 98L${x - w * 5} 40`,
      c,
      w * 0.5,
      `opacity="${a}"`,
    )
  return (
    sky([0, '#8e9aa4'], [0.4, '#c8ced0'], [0.8, '#e4e4dc'], [1, '#b0b0a4']) +
    blur(5, trunk(130, 17, '#7a8890', 0.5), trunk(330, 10, '#98a4a8', 0.45)) +
    blur(3, trunk(930, 24, '#76848c', 0.5)) +
    fog(200, 160, '#f4f4ee', 0.5, 3) +
    // On a far branch an owl watches, as curious as ever.
    blur(
      1.6,
      group(
        'translate(86 150)',
        shape(soft('-26,40 -32,0 -24,-30 -16,-40! 0,-30 16,-40! 24,-30 32,0 26,40 0,50'), '#69757e'),
        oval(-11, -12, 10, 10, '#d8dcd4'),
        oval(11, -12, 10, 10, '#d8dcd4'),
        oval(-10, -11, 4.4, 5, '#4a545c'),
        oval(12, -11, 4.4, 5, '#4a545c'),
        shape('M-4-4L0 6L4-4Z', '#4a545c'),
      ),
    ) +
    line('M-10 200Q80 186 190 206', '#69757e', 8, 'opacity=".8"') +
    horse +
    fog(430, 130, '#f8f8f2', 0.9, 5) +
    fog(480, 110, '#f4f4ec', 0.85, 8) +
    shape(
      soft('-20,486! 140,470 320,476 500,490 700,484 980,498! 980,560! -20,560!'),
      linear(0, 470, 0, H, [0, '#c4c4b0', 0.6], [1, '#6f7468']),
    ) +
    blur(5, oval(250, 496, 84, 9, '#4a4e50', 'opacity=".6"')) +
    group('translate(244 494) scale(1.3)', hedgehog) +
    fog(512, 40, '#f4f4ec', 0.5, 6) +
    // Grass heads, a burdock leaf, a snail, and a single firefly for a lamp.
    blades(
      '#5f6a5c',
      [40, 560, 10, 400, 9],
      [56, 560, 74, 430, 8],
      [80, 560, 120, 460, 8],
      [20, 560, -10, 460, 8],
      [900, 560, 930, 410, 9],
      [880, 560, 850, 450, 8],
      [920, 560, 890, 430, 8],
      [860, 560, 820, 490, 7],
    ) +
    many(4, i => oval([10, 74, 930, 850][i]!, [398, 428, 406, 448][i]!, 4, 13, '#7a7a64')) +
    lit(pearl, 2.4, shape(soft('560,540 600,500 660,490 720,506 756,540 700,552 620,552'), '#8a947c')) +
    line('M574 540Q650 520 744 538M640 526L630 498M690 528L700 504', '#5f6a5c', 2.4) +
    group(
      'translate(668 500) scale(.9)',
      lit(
        pearl,
        2,
        shape(soft('-30,0! -20,-8 10,-8 34,-14 40,-8 30,2!'), '#c8b090'),
        oval(-4, -18, 18, 17, '#b08a6a'),
      ),
      line('M-4-18a5 5 0 1 1 6 5a10 10 0 1 1-14-8M34-14L38-28M38-12L46-24', '#6a5048', 2.4),
    ) +
    glow(372, 236, 92, '#ffe9a0', 0.95) +
    oval(372, 236, 5, 5, '#fffbd8') +
    scatter(5, 18, r => oval(r() * W, 40 + r() * 420, 1.6, 1.6, '#ffffff', 'opacity=".8"')) +
    // One leaf floats down.
    group(
      'translate(318 120) rotate(34)',
      lit(pearl, 1.6, shape(soft('0,-26! 15,-8 13,12 0,26! -13,12 -15,-8'), '#c8924a')),
      line('M0-22V34', '#7a5434', 2),
    ) +
    rect(0, 0, W, H, radial(480, 280, 620, [0.4, '#3f4a54', 0], [1, '#3f4a54', 0.45])) +
    vignette(0.25, '#2a343c')
  )
}
