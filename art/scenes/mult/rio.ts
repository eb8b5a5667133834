import type { Lamp } from '../actors.ts'
import { type Glow, round } from '../form.ts'
import {
  birds,
  cloud,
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
  rect,
  ribbon,
  sea,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { chain, dashes } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const morning: Glow = { from: 215, sun: '#fff0c0', shade: '#3a2a6a', lit: 0.8, dim: 0.65 },
  steel: Lamp = { from: [-0.6, -0.8], rim: '#ffffff', shade: '#2a2a5a', edge: 0.9, depth: 0.3 }

/** High above the bay a blue macaw clings to the rope of a cable car with beak and wings, while a second one, chained to him by the foot, flaps with all her might to get away; on its peak stands the statue with wide open arms before the rising sun, and the car comes nearer. */
export default function chainedAboveTheBay(): string {
  const [sx, sy] = [592, 128]
  const house = (x: number, y: number, w: number, h: number, c: string) =>
    rect(x, y - h, w, h, c) +
    rect(x + w * 0.68, y - h, w * 0.32, h, dark(c, 0.3)) +
    rect(x - 1, y - h - 2, w + 2, 4, light(c, 0.5)) +
    many(Math.floor(h / 11), i =>
      rect(x + w * 0.16, y - h + 6 + i * 11, w * 0.4, 5, '#3a4a7a', 'opacity=".7"'),
    )
  const statue =
    shape(
      soft(
        `${sx},${sy - 62} ${sx + 8},${sy - 55} ${sx + 7},${sy - 43} ${sx + 12},${sy - 38}! ${sx + 50},${sy - 39} ${sx + 92},${sy - 35}! ${sx + 92},${sy - 29}! ${sx + 52},${sy - 21} ${sx + 20},${sy - 18}! ${sx + 17},${sy + 30} ${sx + 21},${sy + 74}! ${sx - 21},${sy + 74}! ${sx - 17},${sy + 30} ${sx - 20},${sy - 18}! ${sx - 52},${sy - 21} ${sx - 92},${sy - 29}! ${sx - 92},${sy - 35}! ${sx - 50},${sy - 39} ${sx - 12},${sy - 38}! ${sx - 7},${sy - 43} ${sx - 8},${sy - 55}`,
      ),
      linear(0, sy - 60, 0, sy + 74, [0, '#a85a6a'], [1, '#5a3a6a']),
    ) +
    line(
      `M${sx - 8} ${sy - 14}V${sy + 70}M${sx + 7} ${sy - 14}V${sy + 70}M${sx - 90} ${sy - 35}L${sx - 12} ${sy - 39}M${sx + 12} ${sy - 39}L${sx + 90} ${sy - 35}`,
      '#ffd8a0',
      1.6,
      'opacity=".7"',
    ) +
    rect(sx - 27, sy + 72, 54, 16, '#5a3a5a')
  const bay =
    rect(
      0,
      0,
      W,
      H,
      linear(0, 0, 0, 380, [0, '#3ac0d8'], [0.28, '#b8f0d0'], [0.55, '#fff2a8'], [1, '#ffb060']),
    ) +
    glow(sx, sy, 430, '#fff2a8', 1) +
    oval(sx, sy - 12, 94, 94, '#fffbe0') +
    cloud(420, 250, 230, '#fffaf0', '#f0d0a8', 6, 0.9) +
    cloud(830, 96, 250, '#fffaf0', '#a8dcd8', 3) +
    statue +
    // The peak below it, the ring of mountains, the sugarloaf.
    shape(
      soft('360,400! 450,330 520,262 560,214! 624,214! 664,262 740,312 860,350 980,380! 980,420! 360,420!'),
      linear(0, 210, 0, 400, [0, '#4a7a7a'], [1, '#8ac0a8']),
    ) +
    shape(soft('-20,390! 60,346 140,356 240,330 330,362 420,372 520,390! 520,420! -20,420!'), '#d8a878') +
    sea(388, '#ffe0a0', '#1f94b0', '#ffffff', 560, 4, 170) +
    round(
      morning,
      9,
      shape(soft('30,470! 56,398 76,340 110,318 144,336 166,398 200,428 260,442 290,470!'), '#4a9a6a'),
    ) +
    shape(soft('-20,560! -20,486 120,470 300,480 470,506 700,476 980,486! 980,560!'), '#2f8a62') +
    scatter(3, 74, (r, i) => {
      const t = i / 74
      return house(
        -10 + r() * 970,
        494 + t * 60,
        13 + t * 18,
        14 + r() * 18 + t * 26,
        ['#fff2d8', '#ffc08a', '#ff8a6a', '#ffe07a', '#8ad8d0', '#f08ab0'][Math.floor(r() * 6)]!,
      )
    }) +
    birds(4, 420, 120, 120, 4, '#ffffff')

  // ---- the rope and the car that comes along it ----
  const rope = 'M-20 604L980 136',
    car =
      line('M852 196V262', '#3a3a5a', 9) +
      round(morning, 4, rect(826, 178, 52, 20, '#4a4a6a', 'rx="8" transform="rotate(-25 852 188)"')) +
      round(
        morning,
        12,
        shape(soft('770,262! 852,250 934,262! 946,330 934,398! 852,410 770,398! 758,330'), '#ff5a3a'),
      ) +
      shape(soft('770,262! 852,250 934,262! 937,278! 852,268 767,278!'), '#ffe07a') +
      [796, 852, 908]
        .map(
          x =>
            rect(x - 23, 288, 46, 54, linear(0, 288, 0, 342, [0, '#bff4f0'], [1, '#3a8aa8']), 'rx="9"') +
            line(`M${x - 14} 330L${x + 6} 294`, '#ffffff', 5, 'opacity=".5"'),
        )
        .join('') +
      // A bulldog and a toucan look out.
      shape(soft('778,342! 780,316 796,306 812,316 814,342!'), '#c88a5a') +
      oval(790, 322, 3, 3.6, '#241a34') +
      oval(802, 322, 3, 3.6, '#241a34') +
      oval(796, 332, 8, 5, '#7a4a3a') +
      shape(soft('838,342! 838,314 854,306 866,318 866,342!'), '#241a34') +
      shape(soft('840,316! 822,312 812,324 818,332! 840,328!'), '#ffb02f') +
      oval(848, 319, 4.4, 5, '#ffffff') +
      oval(846, 319, 2.2, 2.8, '#241a34') +
      line('M762 360Q852 376 942 360', '#ffe07a', 7)
  const cable =
    line(rope, '#2a2a4a', 17) +
    line(rope, '#8a8ab0', 10) +
    dashes(rope, '#4a4a6e', 10, '3 11') +
    line(rope, '#fff0c8', 2.6, 'transform="translate(-2 -5)" opacity=".8"')

  // ---- feathers: a wing is three rows of them ----
  const feather = (turn: number, l: number, w: number, c: string) => {
    const d = soft(
      `0,${-w * 0.3}! ${l * 0.5},${-w * 0.55} ${l * 0.9},${-w * 0.4} ${l},0! ${l * 0.88},${w * 0.42} ${l * 0.5},${w * 0.5} 0,${w * 0.3}!`,
    )
    return group(
      `rotate(${turn.toFixed(1)})`,
      shape(d, linear(0, -w / 2, 0, w / 2, [0, light(c, 0.28)], [0.4, c], [1, dark(c, 0.3)])),
      line(d, dark(c, 0.45), 1.6, 'opacity=".7"'),
      line(`M${l * 0.2} 0H${l * 0.92}`, light(c, 0.5), 1.6, 'opacity=".6"'),
    )
  }
  const [deep, azure, pale] = ['#1a4fd0', '#2286f0', '#72ccff']
  const wing = (x: number, y: number, from: number, to: number, len: number) =>
    group(
      `translate(${x} ${y})`,
      round(
        morning,
        5,
        many(9, i =>
          feather(
            from + ((to - from) * i) / 8,
            len * (0.72 + Math.sin((i / 8) * 2.4 + 0.5) * 0.28),
            38,
            deep,
          ),
        ),
      ),
      round(
        morning,
        5,
        many(7, i => feather(from + ((to - from) * (i + 0.5)) / 7.6, len * 0.62, 36, azure)),
      ),
      round(
        morning,
        5,
        many(6, i => feather(from + ((to - from) * (i + 0.5)) / 6.6, len * 0.36, 34, pale)),
      ),
    )
  /** A macaw's head that looks to the left; `eye` is drawn at its place. */
  const head = (c: string, eye: string, beak: string) =>
    round(
      morning,
      5,
      many(4, i => feather(-64 + i * 22, 62 - i * 4, 19, c)),
    ) +
    round(morning, 11, shape(soft('0,-46 34,-36 48,-4 42,32 10,48 -26,40 -46,16 -46,-14 -28,-38'), c)) +
    beak +
    shape(soft('-34,-18 -12,-28 8,-14 8,10 -10,22 -32,12'), light(c, 0.65)) +
    eye
  const bill = (open: number) =>
    round(
      morning,
      4,
      shape(
        soft(`-34,${14 + open * 0.4}! -52,${22 + open} -54,${34 + open} -40,${40 + open} -22,34!`),
        '#3a3450',
      ),
    ) +
    round(morning, 5, shape(soft('-34,-24! -62,-22 -78,2 -72,38! -62,20 -44,14 -30,18!'), '#4a4468')) +
    line('M-44-16Q-62-10-66 8', '#c8c0e0', 4, 'opacity=".8"')
  const lash = '#1c1434'

  // ---- she wants to be off ----
  const she =
    wing(214, 140, -72, -12, 150) +
    group(
      'translate(250 158)',
      many(4, i => feather(14 + i * 9, 150 - i * 10, 24, [deep, azure][i % 2]!)),
    ) +
    round(morning, 13, shape(soft('128,84! 180,80 236,116 268,160 250,186 204,190 150,168 112,130'), azure)) +
    shape(soft('120,120! 150,140 196,160 236,178 204,190 150,168'), pale, 'opacity=".7"') +
    wing(190, 148, 162, 92, 208) +
    group(
      'translate(120 92) rotate(8)',
      head(
        azure,
        oval(-12, -3, 15, 17, '#fffdf4') +
          oval(-17, -3, 9, 11, '#1f9ab0') +
          oval(-18, -3, 5, 7, lash) +
          oval(-20, -7, 2.6, 3, '#ffffff') +
          line('M-30-14Q-12-30 6-12', lash, 5) +
          line('M-34-26L2-32', deep, 6) +
          line('M4-12l11-6M6-6l12-2', lash, 3),
        bill(6),
      ),
    )

  // ---- he does not ----
  const [navy, royal, sky] = ['#16389c', '#2060d0', '#5aa4f4'],
    he =
      group(
        'translate(470 268)',
        round(
          morning,
          4,
          many(5, i => feather(122 + i * 11, 138 - i * 9, 25, [navy, royal][i % 2]!)),
        ),
      ) +
      round(
        morning,
        15,
        shape(soft('590,240! 560,214 500,204 446,222 424,250 448,284 510,300 570,292 604,270'), royal),
      ) +
      shape(soft('430,262! 470,272 540,276 590,270 560,296 500,300 448,284'), sky, 'opacity=".8"')
  const hug =
    group(
      'translate(588 236) scale(-1 1) rotate(6)',
      head(
        royal,
        line('M-32-8Q-14 6 6-6M-30-14l10 6M-26 6l8-6M-6-16l-4 9M8 6l-8-5', lash, 5) +
          line('M-34-30L0-24', navy, 7),
        bill(8),
      ),
    ) +
    round(
      morning,
      5,
      group(
        'translate(556 274)',
        many(6, i => feather(-16 + i * 9, 136 - i * 7, 30, [royal, sky, navy][i % 3]!)),
      ),
    )

  // ---- two feet and the chain between them ----
  const leg = (at: string) =>
    round(morning, 4, shape(ribbon(points(at), [17, 11, 10], 12, true), '#5a5470')) +
    many(3, i => {
      const [x, y] = points(at).at(-1)!
      return line(`M${x} ${y}l${[-16, -6, 8][i]!} ${[3, 15, 15][i]!}`, '#5a5470', 6)
    })
  const cuff = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round({ ...morning, lit: 1 }, 3, rect(-9, -12, 18, 24, '#c8d0e8', 'rx="5"')),
    )
  const link =
    leg('232,180 264,200 282,214') +
    leg('448,244 412,236 390,240') +
    group('translate(286 208) rotate(-75)', chain(0, 0, 104, 10, '#d8e0f4', steel)) +
    cuff(278, 208, 30) +
    cuff(396, 238, 6) +
    glow(340, 222, 70, '#ffffff', 0.5)
  return (
    bay +
    group('translate(-26 12)', car) +
    group('translate(14 24)', she) +
    group('translate(-4 20)', he, link) +
    cable +
    group('translate(-4 20)', hug) +
    scatter(8, 7, r =>
      group(
        `translate(${(60 + r() * 420).toFixed()} ${(240 + r() * 180).toFixed()}) rotate(${(r() * 360).toFixed()})`,
        feather(0, 34, 13, azure),
      ),
    ) +
    scatter(5, 8, r => spark(260 + r() * 180, 150 + r() * 130, 4 + r() * 6)) +
    vignette(0.28, '#4a1a4a')
  )
}
