import { grip } from '../bodies.ts'
import { blaze } from '../elements.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mountain,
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
import { scatter } from '../toon.ts'

/** Everything indoors is lit by the fire, from below. */
const ember: Glow = { from: 120, sun: '#ffb44a', shade: '#2a1030', lit: 0.8, dim: 0.75 },
  day: Glow = { from: 250, sun: '#fff6d0', shade: '#3a2a5a', lit: 0.7, dim: 0.6 }

/** In a soot-black hearth a cross little fire with round eyes must carry a heavy pan of bacon and eggs; through the window one sees the shadow of a castle with chimneys and turrets stalk over a meadow on four thin bird's legs. */
export default function breakfastOnTheFire(): string {
  // ---- the window: mountains, a meadow far below, and on it the shadow of the house we are in ----
  const pane = 'M690 322V160C690 14 934 14 934 160V322Z',
    castle =
      shape(
        soft(
          '708,214 716,196 736,186! 736,160! 746,160! 746,182! 758,178! 758,152! 770,128! 782,152! 782,176! 792,174! 792,132! 803,132! 803,172! 814,172! 814,124! 830,90! 846,124! 846,174! 858,176! 858,142! 869,142! 869,180! 880,166! 892,186! 888,196 916,182! 908,208 916,226! 888,222 868,240 816,250 762,246 728,236! 696,240! 700,228!',
        ),
        '#157048',
      ) +
      [
        '748,236 726,262 738,302',
        '786,240 806,270 788,312',
        '840,240 822,270 834,306',
        '868,232 892,262 880,304',
      ]
        .map(leg => {
          const [x, y] = points(leg)[2]!
          return (
            shape(ribbon(points(leg), [12, 8, 6], 12), '#157048') +
            line(`M${x} ${y}l-13 6M${x} ${y}l-1 9M${x} ${y}l13 5`, '#157048', 4)
          )
        })
        .join(''),
    outside = clip(
      pane,
      rect(680, 20, 270, 310, linear(0, 40, 0, 110, [0, '#4ab4f0'], [1, '#e8fbff'])),
      cloud(760, 92, 150, '#ffffff', '#b8dcf4', 4),
      mountain(884, 112, 70, 150, '#ffffff', '#8ab0dc', 5),
      mountain(716, 108, 44, 110, '#ffffff', '#9ac0e4', 8),
      shape(
        soft('660,92! 740,84 840,94 960,82! 960,340! 660,340!'),
        linear(0, 84, 0, 320, [0, '#c8f08a'], [0.5, '#8ae070'], [1, '#5ac86a']),
      ),
      blur(1, castle),
      scatter(3, 60, r => {
        const t = r()
        return oval(
          690 + r() * 244,
          100 + t * 220,
          1 + t * 2,
          0.8 + t * 1.6,
          ['#ffffff', '#ff7a9a', '#ffe86a'][Math.floor(r() * 3)]!,
        )
      }),
    )
  const wall =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#4a2a48'], [1, '#7a3c40'])) +
    scatter(6, 40, r => {
      const row = Math.floor(r() * 12)
      return rect(
        560 + r() * 400,
        row * 46,
        60 + r() * 40,
        40,
        r() < 0.5 ? '#6a3a4c' : '#3c2244',
        'rx="9" opacity=".5"',
      )
    })
  const frame =
    round(
      day,
      5,
      `<path d="M668 340V158C668-14 956-14 956 158V340ZM692 322H932V160C932 18 692 18 692 160Z" fill="#a8683c" fill-rule="evenodd"/>`,
    ) +
    line('M812 54V322M692 128H932', '#a8683c', 7) +
    line('M809 54V322M692 126H932', '#ffd9a0', 1.6) +
    round(day, 5, rect(650, 322, 330, 24, '#b87a48', 'rx="6"'))
  // The dial that says where the door opens.
  const dial = group(
    'translate(632 74)',
    round(day, 4, oval(0, 0, 44, 44, '#a8683c')),
    ['#e8485a', '#4a9ae8', '#6ad06a', '#1c1428']
      .map((c, i) => shape('M0 0H35A35 35 0 0 1 0 35Z', c, `transform="rotate(${i * 90 + 20})"`))
      .join(''),
    shape('M-5 6L0-36L5 6Z', '#ffe6a0', 'transform="rotate(-28)"'),
    oval(0, 0, 7, 7, '#ffe6a0'),
  )
  // Under the window stands what a wizard leaves lying about.
  const flask = (x: number, y: number, k: number, c: string) =>
    glow(x, y - 24 * k, 60 * k, c, 0.5) +
    group(
      `translate(${x} ${y}) scale(${k})`,
      round(day, 5, shape(soft('-9,-78! 9,-78! 9,-52 34,-20 30,0! -30,0! -34,-20 -9,-52'), c)),
      shape(soft('-24,-30! 24,-30! 30,-12 26,-3! -26,-3! -30,-12'), dark(c, 0.25), 'opacity=".6"'),
      rect(-10, -90, 20, 14, '#c88a5a', 'rx="3"'),
      line('M-18-34Q-24-24-24-14', '#ffffff', 5, 'opacity=".8"'),
    )
  const shelf =
    round(day, 6, rect(740, 500, 260, 70, '#8a5040', 'rx="5"')) +
    line('M744 503H960', '#ffc890', 3, 'opacity=".7"') +
    flask(900, 502, 0.95, '#5ad8c8') +
    flask(836, 502, 0.7, '#c87af0') +
    round(day, 5, shape(soft('764,502! 760,470 778,452 800,462 812,484 808,502!'), '#f0c24a')) +
    many(4, i => oval(774 + i * 9, 476 + (i % 2) * 12, 4, 3.4, '#c8882a'))

  // ---- the hearth: a dark mouth in a ring of stones ----
  const mouth = 'M70 560V250C70 30 610 30 610 250V560Z',
    stones =
      many(15, i => {
        const a = Math.PI + (i / 14) * Math.PI,
          c = ['#8a5a64', '#7a4c60', '#9a6862'][i % 3]!
        return group(
          `translate(${(340 + Math.cos(a) * 298).toFixed(1)} ${(262 + Math.sin(a) * 200).toFixed(1)}) rotate(${((a * 180) / Math.PI + 90).toFixed()})`,
          rect(-29, -30, 58, 62, c, 'rx="13"'),
        )
      }) +
      many(10, i =>
        rect(
          i % 2 ? 604 : 14,
          296 + Math.floor(i / 2) * 56,
          62,
          52,
          ['#8a5a64', '#7a4c60', '#9a6862'][i % 3]!,
          'rx="12"',
        ),
      ),
    hearth =
      round(ember, 7, stones) +
      shape(mouth, radial(340, 380, 330, [0, '#c8401f'], [0.5, '#6a1c2c'], [1, '#1c0c20']))

  // ---- the fire ----
  const tongue = (way: string, seed: number) =>
    blaze(points(way), [110, 100, 70, 30], {
      seed,
      lick: 30,
      count: 4,
      colors: ['#d8282c', '#ff5a1f', '#ff8a2a', '#ffb83a'],
    })
  const flame = (d: string, ...stops: [number, string][]) => shape(soft(d), radial(340, 430, 260, ...stops)),
    fire =
      glow(340, 370, 330, '#ff7a1f', 0.9) +
      // Tongues lick round the pan.
      clip(
        mouth,
        tongue('190,480 140,400 132,280 128,130', 4),
        tongue('490,480 540,400 548,280 556,120', 7),
        tongue('250,260 240,180 262,96', 2),
        tongue('430,260 440,180 418,80', 9),
      ) +
      flame(
        '170,470 134,400 150,330 160,280! 250,300 430,300 520,280! 530,330 548,400 512,470 430,506 340,510 250,506',
        [0, '#ff9a2a'],
        [0.7, '#ff7a1f'],
        [1, '#ff5a1f'],
      ) +
      flame(
        '196,466 164,404 184,340 164,280! 200,300 220,284 340,292 462,284 480,300 516,276! 500,340 518,404 486,466 420,494 340,498 260,494',
        [0, '#ffd24a'],
        [0.7, '#ff9a2a'],
        [1, '#ff6a1f'],
      ) +
      flame(
        '232,460 212,410 228,350 226,306! 262,322 340,306 420,322 456,304! 454,350 470,410 450,460 400,482 340,484 282,482',
        [0, '#fff2a0'],
        [0.7, '#ffd24a'],
        [1, '#ffb02f'],
      )
  const eye = (x: number, s: number) => {
    const ball = `M${x - 40} 366a40 42 0 1 0 80 0a40 42 0 1 0-80 0Z`
    return (
      shape(ball, '#fffdf0') +
      clip(
        ball,
        oval(x + s * 5, 354, 17, 19, '#2a1024'),
        oval(x + s * 5 - 6, 348, 5.4, 6, '#ffffff'),
        // The weight presses the lid down.
        shape(
          `M${x - 50} 300H${x + 50}V${s > 0 ? 352 : 336}Q${x} 336 ${x - 50} ${s > 0 ? 336 : 352}Z`,
          '#ff9a2a',
        ),
      ) +
      shape(
        ribbon(points(`${x - s * 48},326 ${x - s * 6},330 ${x + s * 44},354`), [8, 17, 13], 12, true),
        '#d8401f',
      )
    )
  }
  const face =
    eye(284, 1) +
    eye(396, -1) +
    shape(
      soft('278,432! 300,420 340,416 380,420 402,432! 384,448 360,444 340,450 318,444 296,448'),
      '#a81f2a',
    ) +
    line('M276 434Q340 404 404 434', '#8a1424', 5) +
    oval(232, 414, 20, 12, '#ff6a3a', 'opacity=".55"') +
    oval(448, 414, 20, 12, '#ff6a3a', 'opacity=".55"')
  const arms = ['176,420 130,360 150,292', '504,420 552,360 530,292']
    .map(at =>
      round({ ...ember, from: 270, shade: '#d8321f', sun: '#fff2a0' }, 6, limb(at, [40, 34, 40], '#ff8a2a')),
    )
    .join('')
  const fingers = [150, 530]
    .map(x =>
      many(3, i => {
        const y = 262 + i * 3,
          px = x + (i - 1) * 22
        return shape(
          soft(`${px - 12},${y + 30} ${px - 10},${y} ${px},${y - 20}! ${px + 10},${y} ${px + 12},${y + 30}`),
          ['#ffb02f', '#ffc84a', '#ffb02f'][i]!,
        )
      }),
    )
    .join('')
  const log = (at: string, width: number, c: string) => {
    const [x, y] = points(at).at(-1)!
    return (
      round(ember, 8, limb(at, [width * 0.92, width, width * 0.94], c)) +
      oval(x, y, width * 0.36, width * 0.46, '#d88a4a') +
      `<ellipse cx="${x}" cy="${y}" rx="${width * 0.2}" ry="${width * 0.26}" fill="none" stroke="#8a4a34" stroke-width="3"/>`
    )
  }
  const logs =
    log('500,446 340,430 168,452', 52, '#6a3434') +
    log('130,500 340,478 556,506', 54, '#7a3c34') +
    log('500,540 360,526 200,546', 50, '#54283a') +
    many(20, i =>
      line(
        `M${176 + (i % 10) * 34} ${i < 10 ? 424 + (i % 3) * 9 : 476 + (i % 3) * 9}q14-4 27 2`,
        '#ff9a3a',
        3,
        'opacity=".8"',
      ),
    )

  // ---- pan, bacon, eggs ----
  const egg = (x: number, y: number, k: number, seed: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      round(
        { ...ember, from: 270, sun: '#ffffff', shade: '#e8a04a', dim: 0.6 },
        5,
        shape(
          soft(
            seed % 2
              ? '-66,2 -44,-20 -8,-16 20,-25 54,-14 66,6 36,22 4,17 -34,25'
              : '-62,-4 -30,-22 10,-18 44,-22 68,2 44,20 12,26 -20,18 -48,20',
          ),
          '#fffaf0',
        ),
      ),
      round({ ...ember, from: 270, sun: '#fff6a0', shade: '#e85a1f' }, 6, oval(0, -6, 25, 17, '#ffb42a')),
      oval(-8, -13, 7, 3.4, '#ffffff', 'opacity=".9"'),
    )
  const bacon = (at: string) =>
    round(
      { ...ember, from: 270, sun: '#ffd0a0' },
      4,
      shape(ribbon(points(at), [30, 32, 32, 30], 26), '#c83a3a'),
    ) +
    line(`M${at.replaceAll(' ', 'L')}`, '#ffd8b8', 6, 'opacity=".9"') +
    line(`M${at.replaceAll(' ', 'L')}`, '#8a1f30', 2.4, 'transform="translate(0 9)" opacity=".7"')
  const pan =
    round(ember, 7, limb('520,214 640,198 760,188', [26, 25, 30], '#3a2c44')) +
    round(ember, 10, shape(soft('128,206! 552,206! 536,262 470,296 340,306 210,296 144,262'), '#3a2c44')) +
    oval(340, 206, 214, 52, '#5a4460') +
    oval(340, 209, 200, 45, linear(0, 164, 0, 254, [0, '#1f1428'], [1, '#4a2c38'])) +
    bacon('170,206 220,186 280,196 330,180') +
    bacon('190,228 250,212 300,222 360,206') +
    egg(410, 192, 1, 1) +
    egg(330, 226, 1.1, 2) +
    egg(458, 224, 0.9, 3)
  const steam = blur(
    5,
    line(
      'M250 150Q220 110 256 76T240 10M350 136Q386 96 350 62T372-6M452 150Q430 112 462 84T450 20',
      '#fff0e0',
      13,
      'opacity=".4"',
    ),
  )

  // ---- whoever cooks: a wide white sleeve ----
  const cook =
    round(
      day,
      16,
      shape(soft('640,236! 700,300 752,400 780,560! 560,560! 590,440 604,320 598,262!'), '#f4f0fc'),
    ) +
    line(
      'M626 270Q676 380 690 540M610 290Q640 420 630 540M650 266Q720 370 742 540',
      '#a894c8',
      4,
      'opacity=".5"',
    ) +
    round(day, 5, shape(soft('646,222! 662,240 614,282 594,276! 586,258 628,226'), '#ffffff')) +
    group('translate(588 194) scale(-.86 .86) rotate(74)', grip(day, '#f4c09a'))
  return (
    wall +
    glow(810, 190, 300, '#bff0ff', 0.5) +
    outside +
    frame +
    dial +
    shelf +
    group('translate(-22 30) scale(.92)', hearth, fire, arms, face, logs, pan, fingers, steam) +
    cook +
    haze(290, 540, 360, 60, '#ff8a2a', 0.5) +
    scatter(9, 40, r => {
      const s = 1.2 + r() * 2
      return oval(
        60 + r() * 560,
        40 + r() * 190,
        s,
        s,
        '#ffd26a',
        `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    vignette(0.45, '#14061c')
  )
}
