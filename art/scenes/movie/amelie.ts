import { freeHand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  dice,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'

const lamp: Glow = { from: 250, sun: '#ffe49a', shade: '#3a0c24', lit: 0.75, dim: 0.85 },
  skin = '#fbd0ac',
  red = '#d8182c'

/** A raspberry worn like a hat; 0, 0 lies where the finger ends. */
const berry = (x: number, y: number, turn: number, seed: number) => {
  const r = dice(seed),
    rows = [
      [4, 11, 21],
      [5, -3, 26],
      [4, -17, 21],
      [3, -29, 14],
      [1, -37, 0],
    ] as const
  return group(
    `translate(${x} ${y}) rotate(${turn}) scale(.84)`,
    round(lamp, 8, shape(soft('-25,14! -31,-6 -20,-32 0,-44 20,-32 31,-6 25,14! 0,20'), '#a80c24')),
    rows
      .map(([n, py, w]) =>
        many(n, i => {
          const px = n > 1 ? ((i / (n - 1)) * 2 - 1) * w : 0,
            s = 9.4 - Math.abs(px) * 0.07
          return (
            oval(px, py, s, s, radial(px - 3, py - 4, s * 1.3, [0, '#ff7a84'], [0.45, red], [1, '#8a0a24'])) +
            oval(px - 3, py - 4, 2, 1.7, '#ffffff', `opacity="${(0.6 + r() * 0.4).toFixed(1)}"`)
          )
        }),
      )
      .join(''),
  )
}

/** A large dark eye; `s` is its side of the face. */
const look = (s: 1 | -1) => {
  const ball = soft('-33,8! -18,-20 6,-28 28,-17 38,2! 20,21 -4,24 -22,18')
  return (
    shape(ball, '#fffaf4') +
    clip(
      ball,
      oval(0, -1, 22, 23, radial(0, 6, 24, [0, '#a8602c'], [0.6, '#4a2014'], [1, '#20101a'])),
      oval(0, -1, 11, 12, '#14080f'),
      oval(-8 * s, -10, 6.4, 6.4, '#ffffff'),
      oval(8 * s, 8, 3, 3, '#ffd8a0', 'opacity=".8"'),
      line('M-34 4Q-14-24 8-28T40 0', '#2a1420', 10, 'opacity=".3"'),
    ) +
    line('M-34 8Q-18-22 6-29Q28-20 40 1L50-6M33-9L45-19M22-20L31-32', '#20101a', 5.4) +
    line('M-20 19Q4 30 30 14', '#c87a6a', 2.4, 'opacity=".7"')
  )
}

/** In a green and red café a young woman with a short black bob shows her ten fingers, a raspberry on every one; before her stands a caramel cream with a cracked crust, behind her a garden gnome in a red cap among snapshots of his travels. */
export default function tenRaspberries(): string {
  // ---- her head; 0, 0 lies between the eyes ----
  const nape = round(
      lamp,
      12,
      shape(both('0,-150 70,-142 132,-92 152,-10 160,70 184,118! 150,142 100,146 0,150'), '#2a1420'),
    ),
    head =
      round(
        { ...lamp, dim: 0.5 },
        20,
        shape(both('0,-120 70,-104 106,-50 108,10 88,74 50,116 0,130'), skin),
      ) +
      pair(() => oval(72, 46, 30, 22, radial(72, 46, 30, [0, '#ff6a6a', 0.5], [1, '#ff6a6a', 0]))) +
      pair(
        s =>
          group('translate(49 2)', look(s)) +
          // Thin brows, raised in the middle.
          line('M16-38Q44-66 88-40', '#3a1c24', 6),
      ) +
      line('M-12 46Q2 58 14 46', '#b85a4a', 4) +
      shape(soft('-34,74! -12,71 0,76 12,71 34,74! 16,94 -16,94'), red) +
      line('M-40 71Q-20 84 0 83T40 71', '#7a0c20', 3.4) +
      // The bob: a short fringe, ends that turn up.
      tresses(
        '#2c1622',
        [
          '-8,-146 -90,-126 -142,-50 -134,50 -176,130',
          '-6,-146 -80,-116 -116,-40 -112,50 -120,140',
          '-4,-146 -66,-110 -98,-50 -104,30 -96,108',
        ],
        { count: 34, width: 13, sheen: 0.34, sun: '#c87a4a', seed: 4 },
      ) +
      tresses(
        '#2c1622',
        [
          '8,-146 90,-126 142,-50 134,50 176,130',
          '6,-146 80,-116 116,-40 112,50 120,140',
          '4,-146 66,-110 98,-50 104,30 96,108',
        ],
        { count: 34, width: 13, sheen: 0.34, sun: '#c87a4a', seed: 7 },
      ) +
      tresses(
        '#2c1622',
        [
          '-4,-148 -70,-126 -104,-86 -108,-46',
          '-4,-148 -34,-120 -48,-86 -50,-62',
          '0,-148 0,-120 2,-90 2,-66',
          '4,-148 34,-120 48,-86 50,-62',
          '4,-148 70,-126 104,-86 108,-46',
        ],
        { count: 52, width: 13, sheen: 0.45, sun: '#c87a4a', seed: 5, stray: 2 },
      )

  // ---- a hand held up, its palm towards us, the thumb to the right ----
  const hand = (seed: number) =>
    freeHand(
      lamp,
      skin,
      '-34,10 -44,-30 -52,-82 -20,-98 20,-98 46,-84 48,-44 34,10',
      [
        ['0,-50 -2,30 -16,120 -40,240', [86, 70, 76, 96]],
        ['-36,-70 -62,-116 -84,-166', [30, 26, 22]],
        ['-14,-78 -28,-140 -38,-198', [33, 28, 24]],
        ['10,-80 12,-148 12,-214', [34, 29, 25]],
        ['32,-76 50,-136 62,-196', [33, 28, 24]],
        ['20,-24 66,-56 98,-104', [50, 34, 26]],
      ],
      { size: 8 },
    ) +
    line('M-38-62Q-10-72 30-58M-44-42Q0-56 22-26M22-56Q0-36 10-4', '#c87a6a', 2.6, 'opacity=".55"') +
    many(4, i =>
      line(
        `M${[-68, -36, 2, 42][i]! - 10} ${[-112, -128, -134, -122][i]}q10 4 20 0`,
        '#c87a6a',
        2,
        'opacity=".5"',
      ),
    ) +
    berry(-86, -170, -26, seed) +
    berry(-39, -202, -11, seed + 1) +
    berry(12, -218, 0, seed + 2) +
    berry(63, -200, 12, seed + 3) +
    berry(102, -110, 36, seed + 4)

  // ---- the cream in its dish, the crust just broken by the spoon ----
  const dish = group(
    'translate(480 476)',
    blur(8, oval(0, 40, 170, 20, '#14060c', 'opacity=".6"')),
    round(lamp, 8, shape(soft('-150,0! 150,0! 134,58! 0,74 -134,58!'), '#fff4e4')),
    many(19, i => line(`M${-142 + i * 15.8} 8L${-128 + i * 14.2} 58`, '#d8b8a8', 3, 'opacity=".6"')),
    round(lamp, 4, oval(0, 0, 154, 34, '#fffaf0')),
    oval(0, 2, 140, 27, radial(-30, -4, 150, [0, '#ffc85a'], [0.5, '#d87a1c'], [1, '#8a3a10'])),
    many(9, i =>
      oval(-104 + i * 26, -6 + ((i * 7) % 17), 15, 4.4, '#6a2408', `opacity="${0.3 + (i % 3) * 0.15}"`),
    ),
    line('M26 4L-22-8L-60-4M26 4L-6 18L-30 26M26 4L66-10L104-8M26 4L80 12M26 4L34 26', '#4a1408', 3.4),
    line('M27 6L-20-6L-58-2M27 6L68-8L102-6', '#ffe8a0', 1.6, 'opacity=".8"'),
    shape(soft('4,2! 20,-8 48,-6! 52,8 30,14 10,10!'), '#fff0b8'),
    // The spoon stands in it.
    round(lamp, 3, shape(soft('20,4! 30,-10 48,-8 52,4! 38,10'), '#d8e0ec')) +
      line('M44-8L92-84', '#8a94b0', 9) +
      line('M42-10L90-86', '#ffffff', 3.4),
  )

  // ---- the gnome and where he has been ----
  const gnome = group(
    'translate(842 322) scale(1.02)',
    round(lamp, 8, shape(soft('-46,0! -50,60 -40,104! 40,104! 50,60 46,0!'), '#2a5ab0')),
    round(
      lamp,
      4,
      shape(soft('-44,92! -4,92! -4,116 -52,116!'), '#5a2c1c'),
      shape(soft('44,92! 4,92! 4,116 52,116!'), '#5a2c1c'),
    ),
    rect(-47, 56, 94, 10, '#3a1c14') + rect(-9, 53, 18, 16, '#ffd04a'),
    round(lamp, 6, oval(0, -22, 34, 32, '#f4b48c')),
    round(
      lamp,
      7,
      shape(soft('-37,-22! -20,-8 0,-12 20,-8 37,-22! 42,16 20,44 0,56 -20,44 -42,16'), '#fffaf0'),
    ),
    round(lamp, 3, oval(0, -14, 9, 8, '#e8806a')),
    pair(() => oval(13, -28, 3.8, 4.8, '#2a1420') + line('M6-39q8-5 15 0', '#fffaf0', 5)),
    round(lamp, 8, shape(soft('-42,-36! -30,-70 -8,-120 8,-146! 20,-110 34,-70 42,-36! 0,-48'), red)),
  )
  const snapshot = (x: number, y: number, turn: number, art: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      rect(-36, -42, 76, 90, '#0c2018', 'opacity=".4"'),
      rect(-38, -45, 76, 90, '#fffaf0'),
      clip(
        'M-31-38H31V24H-31Z',
        rect(-31, -38, 62, 62, '#6ac0e0'),
        art,
        shape('M8 26L12 6L16 26Z', '#3a6ac0'),
        shape('M7 6L12-12L17 6Z', red),
      ),
    )
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#1c5a3c'], [0.7, '#2f8a50'], [1, '#0c3424'])) +
    haze(480, 120, 560, 260, '#ffd86a', 0.5) +
    shape('M228 36L980 300V540H560L28 254Z', '#ffe08a', 'opacity=".13"') +
    many(14, i => line(`M${10 + i * 72} 0V420`, '#0c3c2c', 3, 'opacity=".35"')) +
    // Out of focus: red seats, lamps, bottles.
    blur(
      5,
      shape(soft('-20,330! 60,300 180,300 250,330! 250,540! -20,540!'), '#a8182c'),
      shape(soft('700,420! 980,420! 980,540! 700,540!'), '#a8182c'),
    ) +
    blur(
      2.5,
      // Through the window: white domes on their hill.
      rect(14, 22, 214, 246, '#6a2c1c', 'rx="8"'),
      rect(28, 36, 186, 218, linear(0, 36, 0, 254, [0, '#f0a04a'], [1, '#fff0b0'])),
      clip(
        'M28 36H214V254H28Z',
        shape(soft('10,256! 60,214 121,204 182,214 240,256!'), '#5a8a4a'),
        shape('M66 214V170H84V214ZM158 214V170H176V214ZM88 214V150H154V214Z', '#fffaf0'),
        shape(soft('92,152! 98,112 121,78 144,112 150,152!'), '#fff4e0'),
        shape(soft('64,172! 66,152 75,138 84,152 86,172!'), '#fff4e0'),
        shape(soft('156,172! 158,152 167,138 176,152 178,172!'), '#fff4e0'),
        shape('M112 214V190Q121 176 130 190V214Z', '#c89a7a'),
      ),
      line('M121 36V254M28 140H214', '#6a2c1c', 6),
    ) +
    snapshot(768, 86, -7, shape('M-12 26L0-36L4-10L14 26L0 14Z', '#8a5a4a')) +
    snapshot(884, 94, 8, shape('M-40 26L-12-16L16 26Z', '#e8b04a')) +
    rect(680, 434, 300, 14, '#6a3420') +
    gnome +
    // Shoulders in a red dress with green dots.
    group('translate(480 196)', nape) +
    group(
      'translate(480 0)',
      round(lamp, 9, shape(both('0,270 42,280 44,340 60,400 0,410'), '#e0a084')),
      round(lamp, 18, shape(both('0,396! 20,394 58,364! 150,392 220,450 240,580 0,580'), '#2f9a58')),
      round(lamp, 4, shape(both('0,396! 22,392 58,362! 70,374 30,412 0,418'), '#fff4e4')),
    ) +
    group('translate(480 196)', head) +
    group('translate(282 452) rotate(5) scale(1.14)', hand(3)) +
    group('translate(678 452) scale(-1.14 1.14) rotate(5)', hand(9)) +
    rect(0, 500, 960, 40, linear(0, 500, 0, 540, [0, '#f0a04a'], [1, '#8a3a1c'])) +
    dish +
    vignette(0.4, '#14080c')
  )
}
