import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Under blades of grass as tall as trees four tiny children ride an ant towards a giant biscuit; dewdrops hang like balls of glass. */
export default function antRide(): string {
  const r = dice(168),
    lamp: Lamp = { from: [0.5, -0.85], rim: '#fbffb0', shade: '#10304a', depth: 0.5 }
  // A blade: bright where the sun shines through, folded along its middle.
  const blade = (x: number, lean: number, w: number, top: number, c: string, blurry = 0) => {
    const pts: Pt[] = [
      [x, 580],
      [x + lean * 0.12, 380],
      [x + lean * 0.45, 180],
      [x + lean, top],
    ]
    const art =
      shape(
        ribbon(pts, [w, w * 1.05, w * 0.8, w * 0.12], 22),
        linear(
          x - w,
          0,
          x + w + lean * 0.4,
          0,
          [0, dark(c, 0.3)],
          [0.48, c],
          [0.52, light(c, 0.35)],
          [1, light(c, 0.12)],
        ),
      ) +
      many(4, i =>
        line(
          `M${x + (i - 1.5) * w * 0.2} 580C${x + lean * 0.1 + (i - 1.5) * w * 0.2} 400 ${x + lean * 0.4 + (i - 1.5) * w * 0.14} 220 ${x + lean * 0.97} ${top + 14}`,
          dark(c, 0.2),
          w * 0.016,
          'opacity=".5"',
        ),
      )
    return blurry ? blur(blurry, art) : art
  }
  const dew = (x: number, y: number, s: number) =>
    oval(
      x,
      y,
      s,
      s,
      radial(
        x + s * 0.2,
        y + s * 0.35,
        s * 1.2,
        [0, '#f4ffe0', 0.9],
        [0.45, '#b8f0c0', 0.45],
        [0.8, '#3f9a8a', 0.5],
        [1, '#e8fff0', 0.95],
      ),
    ) +
    `<path d="M${x - s * 0.72} ${y + s * 0.25}A${s * 0.76} ${s * 0.76} 0 0 0 ${x + s * 0.66} ${y + s * 0.38}" fill="none" stroke="#f8ffd0" stroke-width="${s * 0.09}" opacity=".9"/>` +
    oval(
      x - s * 0.36,
      y - s * 0.42,
      s * 0.24,
      s * 0.16,
      '#ffffff',
      `transform="rotate(-35 ${x - s * 0.36} ${y - s * 0.42})"`,
    ) +
    oval(x + s * 0.3, y + s * 0.5, s * 0.1, s * 0.07, '#ffffff')
  // ---- the ant, walking to the right ----
  const shell = '#b8502a',
    shine = (x: number, y: number, s: number) =>
      radial(x - s * 0.1, y - s * 0.5, s * 1.5, [0, '#ffb070'], [0.35, shell], [1, '#4a1830'])
  const far = ['M40 6L78-40L116 66L134 68', 'M0 8L-14-46L-40 70L-24 74', 'M-40 6L-92-44L-128 66L-112 70'],
    near = ['M52 14L104-24L150 86L172 86', 'M6 16L24-34L30 92L54 92', 'M-36 16L-72-36L-112 90L-90 92']
  const ant = group(
    'translate(452 400) scale(1.08)',
    oval(0, 92, 230, 14, '#123a2c', 'opacity=".55"'),
    group('translate(0 -4)', far.map(d => line(d, '#6a2830', 9)).join('')),
    lit(
      lamp,
      2.4,
      shape(soft('-62,-4 -96,-44 -158,-50 -204,-20 -206,24 -170,46 -112,40 -74,18'), shine(-140, 0, 76)),
    ),
    many(4, i =>
      line(
        `M${-98 - i * 24} ${-38 - (i === 1 ? 6 : 0)}Q${-114 - i * 23} 0 ${-100 - i * 23} ${36 + (i % 2) * 4}`,
        '#6a2430',
        3,
        'opacity=".7"',
      ),
    ),
    lit(lamp, 1.6, oval(-58, 4, 17, 18, shine(-58, 4, 18))),
    lit(lamp, 2.2, shape(soft('-44,0 -24,-28 20,-34 56,-22 66,2 44,24 0,28 -34,20'), shine(10, 0, 56))),
    near.map(d => lit(lamp, 1.4, line(d, '#8a3626', 11))).join(''),
    lit(
      lamp,
      2.4,
      shape(soft('62,-4 74,-42 112,-56 146,-36 156,-4 138,22 104,26 74,16'), shine(108, -14, 50)),
    ),
    lit(
      lamp,
      1.4,
      shape(soft('140,10! 168,16 172,34 156,40! 160,28 136,22'), '#6a2430'),
      shape(soft('126,18! 146,30 140,46 126,46! 134,34 116,24'), '#6a2430'),
    ),
    oval(122, -20, 14, 17, radial(118, -28, 22, [0, '#7a6aa8'], [0.4, '#241438'], [1, '#120a24'])),
    oval(117, -27, 4.6, 5.4, '#ffffff'),
    line('M112 6Q128 12 142 2', '#6a2430', 3),
    line('M112-52Q122-104 160-112Q186-112 196-92M96-52Q92-112 124-134Q150-142 164-126', '#8a3626', 6.4),
  )
  const child = (
    x: number,
    y: number,
    h: number,
    top: string,
    legs: string,
    act: ReturnType<typeof pose>,
    head: string,
    extra = {},
  ) =>
    figure(x, y, h, act, {
      view: 'side',
      on: 'hips',
      lamp,
      top,
      legs,
      shoes: '#f4f0e8',
      head: 1.24,
      face: head,
      ...extra,
    })
  const children =
    child(
      304,
      352,
      178,
      '#5a8ae0',
      '#3a4a80',
      pose(-8, [40, 60], [-130, -160], [70, 8], [78, 0]),
      face({ hair: '#3a2430', style: 'parted', turn: 0.7, mouth: 'laugh', glasses: 'round' }),
    ) +
    child(
      390,
      392,
      176,
      '#f0c040',
      '#8a4a6a',
      pose(4, [62, 78], [58, 70], [66, 4], [74, -4]),
      face({ hair: '#e0a04a', style: 'long', turn: 0.7, mouth: 'smile', lips: '#d05a68', eyes: 'wide' }),
    ) +
    child(
      452,
      380,
      168,
      '#e8503f',
      '#4a5a98',
      pose(0, [60, 76], [64, 74], [66, 4], [74, -4]),
      face({ hair: '#8a5230', style: 'mop', turn: 0.75, mouth: 'grin', eyes: 'wide' }),
    ) +
    child(
      516,
      372,
      182,
      '#3fb08a',
      '#5a4a70',
      pose(6, [70, 84], [100, 108], [60, 2], [72, -6]),
      face({ hair: '#2a1a2c', style: 'crop', turn: 0.8, mouth: 'shout', eyes: 'wide' }),
      { hat: shape(soft('-6.6,-3 -5.6,-9 0,-10.6 5.6,-8.6 6.6,-4 12,-3.4 12,-2 5,-2.4'), '#e8503f') },
    )
  // ---- the biscuit: two dark wafers with cream, larger than a house ----
  const crumb = (x: number, y: number, s: number, c = '#6a3a34') =>
    lit(
      lamp,
      1,
      shape(
        soft(
          `${x - s},${y + s * 0.4}! ${x - s * 0.7},${y - s * 0.5} ${x + s * 0.1},${y - s * 0.8}! ${x + s * 0.9},${y - s * 0.2} ${x + s},${y + s * 0.5}!`,
        ),
        c,
      ),
    )
  const wafer = (y: number) => {
    const d = soft(
      `640,${y} 660,${y - 26} 800,${y - 34} 1000,${y - 34}! 1000,${y + 40}! 800,${y + 38} 664,${y + 30}`,
    )
    return (
      lit(lamp, 3, shape(d, linear(0, y - 34, 0, y + 40, [0, '#8a5044'], [0.4, '#5a2f34'], [1, '#32182c']))) +
      many(
        16,
        i =>
          oval(672 + i * 22, y + 4 + ((i * 7) % 5), 8, 13, '#3a1c2c', 'opacity=".8"') +
          oval(670 + i * 22, y - 2 + ((i * 7) % 5), 6, 4, '#a86a54', 'opacity=".5"'),
      )
    )
  }
  const biscuit =
    blur(8, oval(820, 476, 210, 18, '#123a2c', 'opacity=".7"')) +
    wafer(424) +
    lit(
      lamp,
      3,
      shape(
        soft('656,402! 650,376 664,352! 800,346 1000,346! 1000,404! 800,408'),
        linear(0, 346, 0, 404, [0, '#ffffff'], [0.5, '#fff4dc'], [1, '#d8b8b0']),
      ),
    ) +
    shape(soft('690,404! 704,404! 706,424 698,434 690,424'), '#fff4dc') +
    wafer(322) +
    lit(
      lamp,
      3,
      shape(
        soft('640,300 700,262 820,250 1000,250! 1000,300! 800,306 680,314'),
        linear(0, 250, 0, 310, [0, '#b8705a'], [1, '#6a3a38']),
      ),
    ) +
    many(18, i =>
      oval(690 + (i % 9) * 34 + (i > 8 ? 14 : 0), i > 8 ? 272 : 290, 12, 4.6, '#4a2430', 'opacity=".75"'),
    ) +
    crumb(612, 474, 17) +
    crumb(584, 488, 9) +
    crumb(656, 486, 12, '#8a5044') +
    crumb(548, 492, 6)
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#e8ffa8'], [0.5, '#8ad86a'], [1, '#1f6a4a'])) +
    glow(620, 40, 480, '#ffffd0', 0.95) +
    many(13, i =>
      blade(
        -20 + i * 84 + r() * 30,
        (r() - 0.4) * 200,
        40 + r() * 22,
        -60 + r() * 110,
        mix('#a8e46a', '#e8ffb0', r()),
        5,
      ),
    ) +
    many(7, i => beam([560 + i * 40, -40], [120 + i * 120, 560], 16, 90, '#ffffd0', 0.34, 9)) +
    many(8, i =>
      blade(
        [20, 130, 246, 372, 520, 640, 770, 900][i]!,
        [130, -90, 150, 60, -120, 130, -60, 80][i]!,
        58 + (i % 3) * 14,
        -80 + (i % 4) * 50,
        ['#5ac04e', '#7ad458', '#48a84a'][i % 3]!,
      ),
    ) +
    dew(170, 150, 34) +
    dew(566, 96, 28) +
    dew(840, 190, 40) +
    dew(330, 74, 20) +
    // Ground of earth, stones, clover
    shape(
      soft('-20,456! 160,440 360,462 560,446 780,462 980,444! 980,560! -20,560!'),
      linear(0, 440, 0, 540, [0, '#7a5a3c'], [1, '#2c2434']),
    ) +
    many(60, () => {
      const s = 3 + r() * 11,
        y = 464 + r() * 70
      return oval(r() * W, y, s * 1.4, s * 0.7, mix('#a88458', '#3c2c3c', r()), 'opacity=".8"')
    }) +
    biscuit +
    ant +
    children +
    blade(20, -60, 96, 60, '#2f8a42') +
    blade(84, 70, 56, 250, '#3a9a48') +
    dew(62, 392, 46) +
    dew(122, 470, 25) +
    dew(724, 498, 27) +
    dew(380, 506, 18) +
    dew(260, 512, 12) +
    many(50, () => {
      const s = 1 + r() * 2.6
      return oval(r() * W, r() * 440, s, s, '#ffffd8', 'opacity=".75"')
    }) +
    vignette(0.45, '#062a24')
  )
}
