import { type Lamp, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  fog,
  group,
  light,
  line,
  linear,
  many,
  mix,
  mountain,
  oval,
  pines,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { snow } from '../toon.ts'

/** On a raft in an icy river a small girl in a padded red kimono kneels with her bundle and looks back; through the snow on the bank her father runs and calls, her mother stretches out her hands. */
export default function raftInTheSnow(): string {
  const r = dice(1907),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffffff', shade: '#3a4470', depth: 0.5, edge: 0.8 },
    day = { from: 240, sun: '#ffffff', shade: '#3a4470', lit: 0.7, dim: 0.75 },
    red = '#c83440'

  // ---- the girl: bowl of black hair, red cheeks, straw boots, everything padded; 1 unit = 1 pixel ----
  const coat = soft('-44,-6! -84,14 -108,64 -118,150 -126,206! 126,206! 118,150 108,64 84,14 44,-6! 0,10')
  const sleeve = (s: 1 | -1) =>
    round(
      day,
      9,
      shape(ribbon(points(`${s * 88},40 ${s * 112},124 ${s * 62},164`), [26, 66, 50], 18, true), red),
    )
  const girl =
    round(
      day,
      12,
      shape(soft('-140,190 -90,166 0,160 90,166 140,190 130,224 0,234 -130,224'), dark(red, 0.12)),
    ) +
    round(day, 14, shape(coat, red)) +
    clip(
      coat,
      // Woven pattern: white crosses and darker stripes.
      many(8, i => line(`M${-118 + i * 34} -10L${-130 + i * 37} 230`, dark(red, 0.28), 6, 'opacity=".5"')),
      many(40, i => {
        const [x, y] = [-112 + (i % 8) * 32 + (Math.floor(i / 8) % 2) * 16, 26 + Math.floor(i / 8) * 40]
        return line(`M${x - 5} ${y}h10M${x} ${y - 5}v10`, '#ffe4d8', 3)
      }),
    ) +
    // Collar crossed left over right, sash.
    round(
      day,
      3,
      shape('M-46-8L-30-16L34 88L14 100Z', '#2c3a66'),
      shape('M46-8L30-16L-38 96L-18 104Z', '#3a4a7c'),
    ) +
    shape('M-26-16L4 30L26-16Q0 4-26-16Z', '#fff4ec') +
    round(day, 5, shape('M-104 112Q0 140 104 112L108 146Q0 172-108 146Z', '#e8b84a')) +
    line('M-100 124Q0 150 100 124', '#a87a2c', 2.4) +
    // A cloth bundle in her arms.
    round(day, 10, shape(soft('-62,150 -50,108 -16,92 30,94 58,116 62,156 40,186 -36,188'), '#4a6a8a')) +
    many(16, i =>
      oval(-44 + (i % 4) * 29 + (i % 8 > 3 ? 8 : 0), 116 + Math.floor(i / 4) * 19, 3.4, 3.4, '#dfe8f4'),
    ) +
    round(
      day,
      3,
      shape(soft('-4,96! -30,74 -38,84 -22,98!'), '#4a6a8a'),
      shape(soft('4,96! 32,72 42,84 24,100!'), '#4a6a8a'),
      oval(1, 97, 9, 8, '#5a7a9a'),
    ) +
    // Sleeves round it, small red hands.
    sleeve(-1) +
    sleeve(1) +
    line('M-112 96Q-98 120-74 132M112 96Q98 120 74 132', dark(red, 0.4), 4, 'opacity=".6"') +
    many(2, i =>
      group(
        `translate(${i ? 34 : -34} 160) scale(${i ? -1 : 1} 1)`,
        round(day, 3, shape(soft('-14,-13 6,-14 22,-6 25,4 18,14 -12,14'), '#f0a890')),
        line('M8-6L23-3M8 1L24 4M6 8L19 11', '#a84a4a', 1.8, 'opacity=".6"'),
      ),
    ) +
    round(day, 3, shape('M-20-34H20L24 6Q0 18-24 6Z', '#f0b49a')) +
    group(
      'translate(0 -74) scale(9.2)',
      face({
        skin: '#fbcdb2',
        hair: '#1c1620',
        style: 'bob',
        turn: -0.35,
        eyes: 'wide',
        gaze: [0.9, -0.2],
        worry: 1,
        mouth: 'sad',
        iris: '#2a1a20',
        jaw: 1.12,
      }),
    ) +
    haze(-33, -43, 15, 11, '#f0485a', 0.5) +
    haze(24, -43, 17, 12, '#f0485a', 0.45) +
    oval(-36, -52, 3, 6, '#ffffff', 'opacity=".9"') +
    // Snow on hair and shoulders.
    many(12, () => oval(-46 + r() * 92, -150 + r() * 22, 3 + r() * 4, 2.4 + r() * 2, '#ffffff')) +
    many(14, i =>
      oval((i % 2 ? 1 : -1) * (60 + r() * 36), 12 + r() * 22, 4 + r() * 4, 3 + r() * 2, '#ffffff'),
    )

  // ---- the raft: logs towards us, bound with straw rope, snow on them ----
  const log = (i: number) => {
    const x = 250 + i * 66,
      [fx, fy] = [330 + i * 43, 398]
    return (
      round(
        day,
        7,
        shape(
          ribbon(
            [
              [fx, fy],
              [x, 520],
            ],
            [42, 64],
            6,
            true,
          ),
          mix('#9a6a52', '#7a5048', r()),
        ),
      ) +
      line(
        `M${fx - 8} ${fy + 6}L${x - 14} 500M${fx + 8} ${fy + 10}L${x + 12} 506`,
        '#5a3440',
        2,
        'opacity=".6"',
      ) +
      round(day, 3, oval(x, 520, 32, 27, '#e0b488')) +
      many(3, k => oval(x, 520, 8 + k * 8, 6 + k * 7, 'none', 'stroke="#9a6a52" stroke-width="1.8"')) +
      shape(
        soft(
          `${fx - 18},${fy + 4} ${fx},${fy - 6} ${fx + 17},${fy + 4} ${fx + 10},${fy + 14 + r() * 12} ${fx - 8},${fy + 18 + r() * 16}`,
        ),
        '#ffffff',
      )
    )
  }
  const rope = (y: number, x1: number, x2: number) =>
    many(8, i => {
      const w = (x2 - x1) / 8,
        x = x1 + w * i
      return (
        line(`M${x + 3} ${y}q${w / 2}-13 ${w - 6} 0`, '#e8c880', 8) +
        line(`M${x + 8} ${y - 3}l6-5M${x + w / 2} ${y - 7}l7-2M${x + w - 14} ${y - 6}l6 4`, '#a87a3a', 2)
      )
    })

  const straw = '#d8b878'
  const cape = (c: string) =>
    shape(soft('0,-2 6,0 11,10 13,26! 8,24 4,28! 0,25 -4,28! -8,24 -13,26! -11,10 -6,0'), c) +
    many(9, i => line(`M${-4 + i} 2L${-11 + i * 2.8} 25`, dark(c, 0.3), 0.5))
  return (
    sky([0, '#b8c4dc'], [0.3, '#dfe6f0'], [0.5, '#f8f4f0']) +
    mountain(190, 250, 190, 560, '#f4f6fc', '#b4c0dc', 3, -1) +
    mountain(720, 250, 220, 620, '#f4f6fc', '#b4c0dc', 7, -1) +
    fog(210, 80, '#f4f4f8', 0.8) +
    pines(5, 262, 78, 34, '#8a9cb8') +
    fog(256, 40, '#eef0f6', 0.6) +
    // The far bank with the farm they leave behind.
    shape(
      soft('-20,270! 120,246 300,238 480,250 700,232 980,246! 980,340! -20,340!'),
      linear(0, 236, 0, 330, [0, '#ffffff'], [1, '#d4dcec']),
    ) +
    shape('M690 246L700 214H792L804 246Z', '#6a5460') +
    shape(soft('672,222! 700,176 746,160 792,176 822,222! 746,212'), '#ffffff') +
    shape(soft('684,222! 746,208 812,222! 746,232'), '#8a7078') +
    rect(730, 226, 22, 20, '#ffc870') +
    line('M770 176q8-20-4-34t6-34', '#c8ccd8', 7, 'opacity=".6"') +
    // Father runs along the water, mother kneels.
    figure(206, 312, 176, pose(16, [-40, -20], [120, 140], [-34, -80], [44, 2], -8), {
      view: 'side',
      lamp,
      top: '#4a5878',
      legs: '#5a5a6c',
      boots: straw,
      shoes: straw,
      skin: '#e0aa88',
      hair: '#1c1620',
      mood: 'shock',
      skirt: ['#4a5878', 12, 8],
      behind: group('translate(-8 1) rotate(16)', cape(straw)),
    }) +
    many(12, i => oval(150 - i * 9, 312 - r() * 12, 3 + r() * 4, 2 + r() * 3, '#ffffff')) +
    figure(92, 316, 166, pose(10, [60, 96], [70, 110], [-10, -8], [12, 4], -6), {
      view: 'side',
      lamp,
      top: '#7a5a7a',
      legs: '#7a5a7a',
      skin: '#f0c4a4',
      hair: '#1c1620',
      style: 'bun',
      skirt: ['#7a5a7a', 42, 9, -3],
      shoes: straw,
    }) +
    // Dark water with ice.
    shape(
      soft('-20,322! 160,316 400,308 640,300 980,288! 980,560! -20,560!'),
      linear(0, 300, 0, 540, [0, '#8aa0c0'], [0.3, '#4a648c'], [1, '#1c2c54']),
    ) +
    many(46, () => {
      const t = r() ** 1.4,
        y = 322 + t * 210
      return line(
        `M${r() * 960} ${y}q${20 + t * 40} ${4 + t * 5} ${40 + t * 90} 0`,
        r() < 0.5 ? '#c8d8ec' : '#2c4470',
        1.4 + t * 2.4,
        'opacity=".55"',
      )
    }) +
    many(11, i => {
      const x = [60, 190, 300, 690, 800, 900, 120, 840, 740, 40, 910][i]!,
        y = [350, 338, 352, 330, 346, 372, 420, 440, 384, 490, 506][i]!,
        s = (y - 290) / 90
      return group(
        `translate(${x} ${y}) scale(${s.toFixed(2)})`,
        shape(soft('-40,4! -24,-8 10,-9 36,-3! 30,9 -8,13'), '#8aa4c8'),
        shape(soft('-40,0! -24,-12 10,-13 36,-7! 30,4 -8,8'), '#ffffff'),
      )
    }) +
    // The raft with her on it, and the boatman's pole.
    blur(12, shape(soft('220,470! 760,470! 820,560! 160,560!'), '#0c1838', 'opacity=".7"')) +
    many(8, i => log(i)) +
    rope(424, 304, 656) +
    rope(478, 258, 702) +
    group('translate(484 262) scale(.98)', girl) +
    line('M716 560L800 -20', '#7a5a3a', 13) +
    line('M712 560L796-20', light('#b88a5a', 0.3), 4) +
    many(5, i => line(`M${722 + i * 16} ${500 - i * 110}h11`, '#5a3a2c', 3)) +
    snow(9, 240, 0.95) +
    vignette(0.3, '#2c3a6a')
  )
}
