import { grip } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rain,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'

const night: Glow = { from: 275, sun: '#ffe08a', shade: '#140c3c', lit: 0.75, dim: 0.85 },
  sunny = '#ffcf1c',
  horn = '#2a6cf0'

/** A train that waits at the platform; behind one of its windows two teenagers sit on a sofa and have heard this story before. */
function train(): string {
  const pane = (x: number, w = 150) =>
    `M${x} 236Q${x} 226 ${x + 10} 226H${x + w - 10}Q${x + w} 226 ${x + w} 236V354Q${x + w} 364 ${x + w - 10} 364H${x + 10}Q${x} 364 ${x} 354Z`
  const teen = (x: number, hair: string, top: string, long: boolean) =>
    shape(soft(`${x - 26},350! ${x - 22},320 ${x},310 ${x + 22},320 ${x + 26},350!`), top) +
    (long ? shape(soft(`${x - 17},286 ${x},270 ${x + 17},286 ${x + 19},322 ${x - 19},322`), hair) : '') +
    oval(x, 292, 13, 16, '#c88a6a') +
    shape(
      soft(`${x - 15},292! ${x - 14},276 ${x},270 ${x + 14},276 ${x + 15},292! ${x + 8},281 ${x - 8},281`),
      hair,
    ) +
    line(`M${x + 8} 318Q${x + 20} 312 ${x + 10} 302`, top, 7)
  return (
    rect(-10, 176, 980, 290, linear(0, 176, 0, 466, [0, '#8a98c0'], [0.2, '#5a6898'], [1, '#2a2c5c'])) +
    rect(-10, 390, 980, 16, '#d8485a') +
    line('M-10 204H970M-10 384H970M-10 410H970', '#c8d4f0', 2, 'opacity=".5"') +
    [24, 206, 620, 800]
      .map(
        x =>
          shape(pane(x), linear(0, 226, 0, 364, [0, '#fff0b8'], [1, '#f8b860'])) +
          clip(
            pane(x),
            x === 24
              ? round(night, 5, shape(soft('30,364! 32,316 50,306 150,306 170,316 174,364!'), '#b0483c')) +
                  teen(76, '#3a2430', '#6a4a9a', true) +
                  teen(126, '#4a3028', '#3a6a8a', false)
              : rect(x + 10, 318, 44, 60, '#8a5a7a', 'rx="10"') +
                  rect(x + 96, 318, 44, 60, '#8a5a7a', 'rx="10"'),
            shape(`M${x} 364L${x + 70} 226H${x + 100}L${x + 30} 364Z`, '#ffffff', 'opacity=".3"'),
          ) +
          line(pane(x), '#1c1c48', 7),
      )
      .join('')
  )
}

/** A French horn, its coils round 0, 0 and its bell up to the left. */
function frenchHorn(): string {
  const pipe = (d: string, w: number) =>
      line(d, dark(horn, 0.62), w + 4) +
      line(d, horn, w) +
      group('translate(-1.6 -2.2)', line(d, '#a8d8ff', w * 0.2, 'opacity=".9"')),
    ring = (r: number) => `M${-r} 0A${r} ${r} 0 1 1 ${r} 0A${r} ${r} 0 1 1 ${-r} 0`
  return (
    pipe(ring(72), 14) +
    pipe(ring(51), 11) +
    pipe('M-40-30L34 34M-48 12L10 52', 9) +
    many(3, i =>
      group(
        `translate(${-16 + i * 20} ${-14 + i * 13}) rotate(40)`,
        round(night, 4, rect(-9, -26, 18, 48, '#d8e4f8', 'rx="5"')),
        oval(0, -30, 9, 4, '#ffffff'),
      ),
    ) +
    pipe('M50-54Q86-92 128-84', 8) +
    round(night, 3, oval(134, -83, 9, 9, '#e8f0ff')) +
    // The bell.
    round(
      night,
      11,
      shape(soft('-64,34! -98,20 -124,-30 -152,-86! -96,-122 -34,-112! -44,-60 -44,-20 -40,10!'), horn),
    ) +
    group(
      'translate(-94 -104) rotate(-24)',
      round(night, 5, oval(0, 0, 66, 27, light(horn, 0.2))),
      oval(2, 2, 55, 19, '#0c1a5c'),
      oval(8, 8, 30, 9, '#2a50b8'),
      line('M-58-8Q0-32 58-8', '#d8f0ff', 3),
    )
  )
}

/** Rain at night on a railway platform: seen from behind, two people stand close together under one large yellow umbrella; behind his back he hides a blue French horn. */
export default function underOneUmbrella(): string {
  const r = dice(2030),
    [cx, cy] = [484, 262]
  // ---- the umbrella: eight panels, six of them towards us ----
  const edge = [-318, -226, -96, 60, 206, 306],
    top = [cx + 4, 34] as const,
    lift = (x: number) => cy - ((x - cx) / 318) ** 2 * 34,
    bow = (x: number) => `${cx + (x - cx) * 0.86} ${80 + Math.abs(x - cx) * 0.1}`
  const panel = (i: number) => {
    const [a, b] = [edge[i]! + cx, edge[i + 1]! + cx]
    return `M${top}Q${bow(a)} ${a} ${lift(a)}Q${(a + b) / 2} ${lift((a + b) / 2) - 30} ${b} ${lift(b)}Q${bow(b)} ${top}Z`
  }
  const canopy =
    glow(cx, 190, 430, '#ffc83a', 0.6) +
    // The far panels, seen from below.
    shape(`M${cx - 316} 228Q${cx} 152 ${cx + 304} 232Q${cx} 270 ${cx - 316} 228Z`, '#b8740c') +
    round(
      { ...night, shade: '#8a3a0c', dim: 0.6 },
      16,
      many(5, i => shape(panel(i), linear(0, 34, 0, 270, [0, '#fff07a'], [0.5, sunny], [1, '#f0a010']))),
    ) +
    many(5, i => (i % 2 ? shape(panel(i), '#e88a0c', 'opacity=".2"') : '')) +
    many(4, i => {
      const x = edge[i + 1]! + cx
      return line(`M${top}Q${bow(x)} ${x} ${lift(x)}`, '#c87a0c', 3, 'opacity=".7"')
    }) +
    edge.map(x => oval(cx + x, lift(cx + x) + 3, 4.6, 6, '#fff4c0')).join('') +
    round(night, 3, rect(cx - 1, 8, 10, 32, '#5a3a2c', 'rx="5"')) +
    // Rain bursts on the cloth.
    many(34, () => {
      const x = cx + (r() * 2 - 1) * 270,
        y = 52 + ((x - cx) / 290) ** 2 * 140 + r() * 10
      return line(
        `M${x.toFixed()} ${y.toFixed()}m-4-5l-3-3M${x.toFixed()} ${y.toFixed()}m0-6v-4M${x.toFixed()} ${y.toFixed()}m4-5l3-3`,
        '#fffbe0',
        1.6,
        'opacity=".7"',
      )
    })

  // ---- he and she ----
  const coat = '#4a5688',
    red = '#b8304c',
    skin = '#eab492'
  const him = group(
    'translate(388 318)',
    round(
      night,
      17,
      shape(soft('-34,50! -70,72 -116,92 -140,150 -146,280! 130,280! 128,150 112,96 64,72 32,50!'), coat),
    ),
    line('M-4 80Q2 160-2 280M-96 130Q-108 200-104 280', dark(coat, 0.5), 3.4, 'opacity=".6"'),
    round(night, 8, shape(both('0,20 31,24 33,66 0,78'), skin)),
    round(night, 6, shape(soft('-46,52! 0,70 46,50! 56,80 0,98 -58,82'), dark(coat, 0.25))),
    round(night, 4, oval(-56, 4, 9, 15, skin), oval(57, 2, 9, 15, skin)),
    round(
      night,
      12,
      shape(soft('0,-68 38,-60 58,-28 56,6 40,34 14,46 0,42 -14,46 -40,34 -56,6 -58,-28 -38,-60'), '#33222c'),
    ),
    many(11, i =>
      line(
        `M${-40 + i * 8} ${-48 - Math.sin((i / 10) * 3.14) * 14}q${(i - 5) * 2.4} 40 ${(i - 5) * 1.6} 82`,
        '#8a6a5a',
        2,
        'opacity=".45"',
      ),
    ),
  )
  const her = group(
    'translate(570 330) rotate(-5)',
    round(
      night,
      17,
      shape(soft('-30,50! -64,74 -104,98 -122,150 -126,290! 136,290! 132,150 110,96 62,72 32,50!'), red),
    ),
    line('M90 130Q104 200 100 290M-84 140Q-92 200-88 290', dark(red, 0.5), 3.4, 'opacity=".6"'),
    tresses(
      '#6a3c2a',
      [
        '-2,-68 -44,-58 -66,-10 -70,60 -62,128',
        '0,-69 -26,-40 -38,20 -36,80 -30,146',
        '2,-69 8,-30 6,30 4,90 4,152',
        '4,-69 32,-40 42,20 40,80 36,144',
        '6,-68 48,-56 68,-10 74,60 66,126',
      ],
      { count: 90, width: 13, seed: 6, sheen: 0.22, sun: '#ffd890', deep: '#1c0c2c', stray: 9, cut: 0.12 },
    ),
  )
  const gleam = (x: number, y: number, w: number, h: number, c: string, a: number) =>
    blur(6, oval(x, y, w, h, c, `opacity="${a}"`))
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#1c1650'], [0.4, '#4a3a8a'], [1, '#1a1240'])) +
    // Roofs and lamps of a small station.
    many(
      2,
      i =>
        line(`M${i ? 868 : 92} 180V60`, '#141034', 8) +
        glow(i ? 868 : 92, 66, 150, '#ffd8a0', 0.75) +
        round(night, 4, shape(`M${i ? 840 : 64} 62L${i ? 868 : 92} 40L${i ? 896 : 120} 62Z`, '#2a2458')) +
        oval(i ? 868 : 92, 66, 20, 10, '#fffbe0'),
    ) +
    train() +
    // Wet platform.
    rect(0, 452, 960, 100, linear(0, 452, 0, 540, [0, '#6a5a9a'], [0.3, '#3a2c6a'], [1, '#140e34'])) +
    rect(0, 452, 960, 9, '#ffd84a', 'opacity=".85"') +
    gleam(100, 492, 90, 12, '#ffd08a', 0.7) +
    gleam(280, 500, 90, 10, '#ffd08a', 0.5) +
    gleam(700, 494, 90, 13, '#ffc83a', 0.8) +
    gleam(880, 504, 90, 12, '#ffd08a', 0.6) +
    rain(5, 90, 0.16, 0.35) +
    line(`M${cx + 4} 200L${cx + 2} 470`, '#5a3a2c', 9) +
    line(`M${cx + 2} 200L${cx} 470`, '#d8a878', 2) +
    her +
    him +
    haze(cx, 290, 300, 60, '#ffc83a', 0.16) +
    // ---- what he hides ----
    blur(9, oval(322, 452, 92, 78, '#0c0830', 'opacity=".6"')) +
    group('translate(304 438) rotate(4) scale(1.04)', frenchHorn()) +
    round(
      night,
      11,
      shape(ribbon(points('256,420 214,470 226,540 300,560'), [60, 74, 70, 60], 24, true), coat),
    ) +
    group('translate(352 486) rotate(24) scale(-.84 .84)', grip(night, skin, '')) +
    canopy +
    rain(9, 50, 0.16, 0.5) +
    vignette(0.42, '#0c0628')
  )
}
