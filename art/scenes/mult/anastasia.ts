import { type Lamp, lit } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { emerge, type Glow, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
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
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { blend } from '../surface.ts'
import { scatter, snow, spark } from '../toon.ts'

const gold: Glow = { from: 20, sun: '#ffe08a', shade: '#1c1a54', lit: 0.85, dim: 0.75 },
  rim: Lamp = { from: [0.9, -0.4], rim: '#fff0b0', shade: '#1c1a54', edge: 0.9, depth: 0.4 },
  skin = '#fbd0b0',
  brass = '#ffc84a',
  coat = '#5f7a4c'

/** The palace behind her, dark and frozen: tall windows, torn curtains, onion domes in the snow outside. */
function palace(): string {
  const dome = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      rect(-15, 0, 30, 90, dark(c, 0.25)),
      round(
        { ...gold, from: 230, sun: '#ffffff', dim: 0.5 },
        3,
        shape(both('0,-62! 5,-44 24,-26 24,-8 14,2! 0,4'), c),
      ),
      line('M-17-24Q0-4 20-20M-12-34Q2-18 16-32', light(c, 0.6), 3, 'opacity=".8"'),
      line('M0-60V-84M-6-76H6M-5-69L5-67', '#ffe08a', 2.4),
    )
  const tall = (x: number) => {
    const pane = `M${x} 420V110A74 80 0 0 1 ${x + 148} 110V420Z`
    return (
      clip(
        pane,
        rect(x, 20, 148, 400, linear(0, 20, 0, 420, [0, '#2f5cb0'], [0.6, '#8ac0ec'], [1, '#dceeff'])),
        dome(x + 44, 300, 1, '#d8506a'),
        dome(x + 104, 320, 0.8, '#3a9a9a'),
        dome(x + 76, 262, 1.15, '#e8a83a'),
        shape(
          soft(`${x - 10},372! ${x + 40},356 ${x + 90},366 ${x + 160},350! ${x + 160},430! ${x - 10},430!`),
          '#f4faff',
        ),
      ) +
      line(`M${x + 50} 40V420M${x + 98} 40V420M${x} 150H${x + 148}M${x} 280H${x + 148}`, '#c8b48a', 4) +
      line(pane, '#d8bc7a', 9) +
      // Frost in the corners.
      clip(
        pane,
        oval(x, 420, 50, 60, '#ffffff', 'opacity=".5"'),
        oval(x + 148, 420, 40, 46, '#ffffff', 'opacity=".5"'),
      ) +
      shape(
        `M${x - 30} 10H${x + 34}C${x + 20} 120 ${x - 6} 220 ${x - 2} 380L${x - 12} 350L${x - 20} 396L${x - 34} 360Z`,
        linear(x - 30, 0, x + 30, 0, [0, '#7a1c40'], [0.5, '#b83a58'], [1, '#6a1838']),
      )
    )
  }
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#16205a'], [1, '#2f4a8c'])) +
    [-30, 190, 410, 630, 850].map(tall).join('') +
    many(5, i => {
      const x = 154 + i * 220
      return (
        rect(
          x - 17,
          0,
          34,
          H,
          linear(x - 17, 0, x + 17, 0, [0, '#3f9a90'], [0.4, '#2a7470'], [1, '#123a50']),
        ) + line(`M${x - 8} 0Q${x + 10} 120 ${x - 6} 240T${x + 4} 460`, '#8ae0c0', 2, 'opacity=".45"')
      )
    })
  )
}

/** A couple in mid-waltz, about 100 high, made of the light of the box. */
const couple = (gown: string, sash: string, turn: 1 | -1) => {
  const skirt = soft('-9,-58 9,-58 18,-36 42,-10 38,4 14,12 -12,13 -34,7 -42,-6 -18,-36'),
    white = '#fff8e4'
  return group(
    `scale(${turn} 1)`,
    glow(6, -40, 92, '#ffc85a', 0.9),
    lit(
      rim,
      1.2,
      limb('17,-62 20,-30 22,2', [22, 20, 16], white),
      limb('26,-64 44,-70 54,-84', [8, 7, 6], white),
      limb('14,-64 -4,-58 -14,-60', [8, 7, 6], white),
    ),
    oval(13, -70, 5, 3, brass) + oval(28, -70, 5, 3, brass),
    round(
      gold,
      2,
      oval(20, -82, 8, 9, skin),
      shape(soft('12,-83 13,-93 22,-95 29,-88 28,-80! 20,-86'), '#8a4a2c'),
    ),
    line('M14-66L28-36', sash, 4),
    round(gold, 4, shape(skirt, gown)),
    clip(
      skirt,
      many(9, i =>
        line(
          `M${-7 + i * 1.7} -54Q${-16 + i * 4} -22 ${-40 + i * 10} 12`,
          light(gown, 0.6),
          1.8,
          'opacity=".75"',
        ),
      ),
      line('M-44-4Q0 17 44-6', '#fffbe8', 3.4, 'opacity=".9"'),
    ),
    round(
      gold,
      1.4,
      limb('-7,-60 2,-70 14,-72', [7, 6, 5], skin),
      limb('7,-58 32,-66 52,-82', [7, 6, 5], skin),
      oval(0, -72, 7.6, 8.6, skin),
      shape(soft('-9,-71 -8,-82 0,-86 8,-82 9,-71! 0,-77'), '#b8602c'),
      oval(-1, -88, 5, 4.4, '#b8602c'),
    ),
    line('M-7-82Q0-88 7-82', '#fff4b0', 3),
  )
}

/** Malachite and gold; the key turns in its side, on the lid's mirror lies the glow of what comes out. */
function musicBox(): string {
  const green = linear(-96, 0, 96, 0, [0, '#1a6a5a'], [0.5, '#2fa07a'], [1, '#5ad09a']),
    tub = soft('-98,-54! -94,-8 -72,16 0,26 72,16 94,-8 98,-54! 60,-40 0,-34 -60,-40')
  return (
    lit(rim, 2.6, oval(6, -132, 90, 72, green)) +
    oval(6, -128, 76, 59, brass) +
    oval(6, -128, 68, 52, radial(0, -90, 120, [0, '#fffbe0'], [0.5, '#ffdc8a'], [1, '#c88a5a'])) +
    line('M-30-148L14-168M-22-126L40-156', '#ffffff', 5, 'opacity=".8"') +
    oval(0, -54, 98, 25, brass) +
    oval(0, -55, 86, 20, '#b8324a') +
    glow(0, -84, 150, '#fff0a0', 1) +
    oval(0, -58, 40, 10, '#fff8d0') +
    lit(rim, 2.8, shape(tub, green)) +
    clip(
      tub,
      many(2, i =>
        line(
          `M-90 ${-22 + i * 22}Q-40 ${-6 + i * 22} 0 ${-18 + i * 22}T92 ${-16 + i * 22}M-92 ${-8 + i * 22}Q-30 ${6 + i * 22} 20 ${-6 + i * 22}T92 ${-4 + i * 22}`,
          '#a0f0c4',
          2.4,
          'opacity=".5"',
        ),
      ),
    ) +
    line('M-98-54Q-60-36 0-32T98-54', '#fff0b0', 7) +
    line('M-95-6Q-70 16 0 25T95-6', brass, 7) +
    many(9, i => {
      const t = -1 + i / 4
      return group(
        `translate(${t * 84} ${-10 + (1 - t * t) * 16}) rotate(${-t * 24})`,
        shape('M0-15L6 0L0 15L-6 0Z', '#ffd468'),
        oval(0, 0, 2.8, 3.4, i % 2 ? '#ff5a6a' : '#ffffff'),
      )
    }) +
    // The key, shaped like a flower: she has worn it round her neck all her life.
    lit(
      rim,
      1.8,
      line('M92-20L126-26', brass, 8),
      ...Array.from({ length: 6 }, (_, i) =>
        oval(142 + Math.cos(i * 1.047) * 13, -29 + Math.sin(i * 1.047) * 13, 9.4, 9.4, '#ffd868'),
      ),
    ) +
    oval(142, -29, 7, 7, '#e8405a') +
    line('M134-62A34 34 0 0 1 174-42M179-52L174-41L164-44', '#fff8d8', 3.4)
  )
}

/** In the frozen hall of an abandoned palace a red-haired girl in a patched coat has opened a music box of malachite and gold; three couples of warm light waltz out of it, past the windows with their onion domes. */
export default function onceInDecember(): string {
  const armWay = '118,420 124,520 270,548 420,494 500,468',
    armWidths = [44, 96, 86, 64, 50],
    head = 'translate(254 232) rotate(7) scale(1.62)',
    face = group(
      head,
      visage(gold, 'woman', {
        skin,
        hair: '#a8441c',
        iris: '#2f8ad8',
        eyes: 'wide',
        mouth: 'smile',
        lips: '#e0586a',
      }),
    ),
    hair = group(
      head,
      // A tail behind, then the locks that run to the ribbon, then the fringe.
      tresses(
        '#e0622a',
        [
          '-44,-34 -84,-56 -112,-20 -104,30 -120,70',
          '-46,-28 -76,-30 -90,0 -82,40 -94,86',
          '-44,-20 -64,-14 -70,14 -64,46 -72,76',
        ],
        {
          seed: 3,
          count: 70,
          width: 9,
          stray: 7,
          sheen: 0.3,
          sun: '#ffd890',
          deep: '#4a1440',
        },
      ),
      tresses(
        '#e0622a',
        [
          '18,-56 -6,-72 -40,-62 -50,-32',
          '26,-46 2,-58 -30,-44 -48,-28',
          '26,-32 10,-30 -16,-20 -46,-22',
          '4,-6 -2,0 -24,2 -44,-16',
        ],
        {
          count: 84,
          width: 8,
          stray: 2,
          sheen: 0.3,
          sun: '#ffd890',
          deep: '#4a1440',
        },
      ),
      tresses(
        '#ec7434',
        ['14,-58 24,-60 40,-44 40,-24', '12,-58 20,-52 30,-38 28,-22', '10,-56 8,-44 12,-26 6,-10'],
        {
          seed: 5,
          count: 30,
          width: 7,
          stray: 3,
          sheen: 0.35,
          sun: '#ffe8a8',
          deep: '#4a1440',
        },
      ),
      round(gold, 3, shape(soft('-40,-40! -54,-40 -56,-14 -42,-12! -38,-26'), '#3a7ad0')),
    ),
    body = attire(
      gold,
      coat,
      soft('170,372! 240,392 292,376! 336,420 352,500 350,600! 10,600! 40,470 96,400'),
      [[armWay, armWidths]],
      16,
    ),
    // A patch with big stitches, a scarf that was once blue.
    patch = group(
      'translate(112 470) rotate(-12)',
      round(gold, 3, rect(-30, -26, 60, 52, '#a8804a', 'rx="5"')),
      line(
        'M-36-18h12M-36 0h12M-36 18h12M24-18h12M24 0h12M24 18h12M-18-32v12M0-32v12M18-32v12M-18 20v12M0 20v12M18 20v12',
        '#fff0c8',
        3,
      ),
    ),
    scarf =
      round(
        gold,
        8,
        shape(soft('152,336! 214,362 288,340! 318,372 300,412 226,424 150,402 138,366'), '#4a6ac0'),
      ) +
      line('M150 366Q224 396 308 362M152 386Q226 412 304 386', '#2c3f8a', 3, 'opacity=".8"') +
      round(gold, 6, shape(soft('268,400! 306,392 330,470 334,520! 312,528 288,520! 284,460'), '#4a6ac0')) +
      line('M292 520v18M304 524v18M316 524v18M328 518v18', '#8aa8f0', 4),
    arm =
      emerge([210, 0], [290, 0], round(gold, 10, shape(ribbon(points(armWay), armWidths, 30, true), coat))) +
      round(gold, 6, shape(ribbon(points('462,482 500,468'), [64, 62], 8), '#c89a6a')) +
      group(
        'translate(500 468) rotate(-10) scale(1.16)',
        hand(rim, skin, {
          fingers: [
            [-4, 3],
            [0, 3],
            [4, 4],
            [8, 6],
          ],
          thumb: [-44, 20],
        }),
      )
  const trail = '640,400 760,350 900,290 780,190 560,150 520,60 700,20'
  const way = (at: string, w: number[], a: number) =>
    shape(ribbon(points(at), w, 60), '#fff0b0', `opacity="${a}"`)
  return (
    palace() +
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#0c1448', 0.25], [1, '#1c2464', 0.5])) +
    glow(640, 300, 460, '#ffb84a', 0.75) +
    // Light winds up out of the box and carries the dancers.
    blend(
      'screen',
      1,
      blur(7, way(trail, [10, 44, 60, 54, 46, 34, 6], 0.55)),
      way(trail, [2, 5, 6, 5, 4, 3, 0], 0.9),
      way('630,400 750,366 920,320 800,214 570,176 500,70 700,36', [1, 3, 4, 3, 3, 2, 0], 0.7),
    ) +
    group('translate(506 152) rotate(-6) scale(1.14)', couple('#ff9ab0', '#3a7ad0', 1)) +
    group('translate(700 178) rotate(5) scale(1.4)', couple('#ffb03a', '#e0384a', -1)) +
    group('translate(850 320) rotate(-5) scale(1.66)', couple('#ff7a5a', '#3a7ad0', 1)) +
    snow(8, 90, 0.8) +
    // The snowed-up rail on which the box stands.
    lit(rim, 3, rect(-20, 500, W + 40, 70, linear(0, 500, 0, H, [0, '#8a98d8'], [1, '#4a5aa4']))) +
    round(
      { ...gold, from: 290 },
      6,
      shape(
        soft(
          '330,512! 430,494 520,502 640,494 760,500 860,490 980,500! 980,526! 860,520 740,530 600,522 460,530 330,524!',
        ),
        '#e8f0ff',
      ),
    ) +
    lit(rim, 2, body) +
    patch +
    face +
    scarf +
    hair +
    blur(8, oval(640, 508, 120, 12, '#2c2a6a', 'opacity=".6"')) +
    group('translate(634 480) scale(1.02)', musicBox()) +
    arm +
    scatter(4, 36, q =>
      spark(440 + q() * 470, 40 + q() * 400, 3 + q() * 9, q() < 0.5 ? '#fffbe0' : '#ffe08a'),
    ) +
    vignette(0.46, '#0a0c38')
  )
}
