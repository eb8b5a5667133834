import { type Lamp, lit } from '../actors.ts'
import {
  blob,
  clip,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  mix,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, sample, scatter, spark } from '../toon.ts'

const bedroom: Lamp = { from: [-0.95, -0.3], rim: '#ffd8a0', shade: '#14306a', edge: 1, depth: 0.5 }

/** In a hall where thousands of doors hang on rails one stands open: a tiny girl gives her hand to a huge furry monster. */
export default function doorHall(): string {
  const colors = [
    '#ff7a8a',
    '#ffd04a',
    '#5fd08a',
    '#6aa8ff',
    '#c88aff',
    '#ff9a4a',
    '#f4f0e4',
    '#4ad0d0',
    '#e85a9a',
  ]
  /** A closed door hanging from its hook; the top of the rail is at 0, 0. */
  const door = (i: number, x: number, y: number, k: number, haze: number) => {
    const c = mix(colors[i % 9]!, '#7ab8f0', haze),
      d = mix(dark(colors[i % 9]!, 0.3), '#6aa4e4', haze)
    const sign = [
      'M0-8L3-2L9-2L4 2L6 8L0 4L-6 8L-4 2L-9-2L-3-2Z',
      'M0 8C-14-2-7-11 0-4C7-11 14-2 0 8Z',
      'M-7-7H7V7H-7Z',
    ][i % 3]!
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${k.toFixed(3)})`,
      line('M0-2V14', mix('#3a4a80', '#7ab8f0', haze), 5),
      rect(-31, 12, 62, 118, mix('#fff6e8', '#8ac0f4', haze * 0.8), 'rx="3"'),
      rect(-25, 18, 50, 112, c),
      haze > 0.6
        ? ''
        : i % 2
          ? rect(-18, 26, 15, 40, d, 'rx="2"') +
            rect(3, 26, 15, 40, d, 'rx="2"') +
            rect(-18, 76, 15, 42, d, 'rx="2"') +
            rect(3, 76, 15, 42, d, 'rx="2"')
          : rect(-18, 28, 36, 90, d, 'rx="3" opacity=".5"') +
            group('translate(0 52) scale(1.1)', shape(sign, '#fff6d8')),
      oval(18, 74, 3, 3, '#ffe08a'),
    )
  }
  // ---- rails run towards a vanishing point; doors grow as they come near ----
  const [vx, vy] = [430, 214]
  const rails = Array.from({ length: 11 }, (_, j) => ({
    a: [-1.6, -1.2, -0.8, -0.44, 0.44, 0.8, 1.2, 1.6, -1.05, 0, 1.05][j]!,
    h: [-0.2, -0.62, -0.2, -0.66, -0.66, -0.2, -0.62, -0.2, 0.34, -0.95, 0.34][j]!,
  }))
  const hung = rails
    .flatMap(({ a, h }, j) =>
      Array.from({ length: 13 }, (_, i) => {
        const z = 0.9 + i * 0.62 + (j % 3) * 0.2
        return { z, x: vx + (a * 620) / z, y: vy + (h * 460) / z, i: i * 5 + j * 3 }
      }),
    )
    .sort((p, q) => q.z - p.z)
    .filter(d => d.z > 1.05 || Math.abs(d.x - 480) > 330)
  const room =
    rect(
      0,
      0,
      W,
      H,
      radial(vx, vy, 620, [0, '#e8fbff'], [0.25, '#a8dcfa'], [0.7, '#4a80d0'], [1, '#24408f']),
    ) +
    rails
      .map(({ a, h }) =>
        line(`M${vx + a * 60} ${vy + h * 44}L${vx + a * 1300} ${vy + h * 960}`, '#5a7ac0', 4, 'opacity=".7"'),
      )
      .join('') +
    hung.map(d => door(d.i, d.x, d.y, 1.5 / d.z, Math.min(0.88, Math.max(0, (d.z - 1.1) / 5)))).join('')

  // ---- the open door: a bedroom at night behind it ----
  const [dx, dy, w, h] = [330, 118, 188, 320]
  const inside = `M${dx} ${dy}H${dx + w}V${dy + h}H${dx}Z`
  const nursery =
    glow(dx + w / 2, dy + h / 2, 330, '#ffc0d8', 0.9) +
    line(`M${dx + w / 2} 40V${dy - 10}`, '#2a3a70', 13) +
    rect(dx + w / 2 - 40, dy - 34, 80, 20, '#3a4a8a', 'rx="6"') +
    glow(dx + w / 2, dy - 46, 60, '#ff4a4a', 0.95) +
    oval(dx + w / 2, dy - 40, 15, 13, '#ff5a4a') +
    oval(dx + w / 2 - 4, dy - 45, 4, 3, '#fff') +
    rect(
      dx - 17,
      dy - 17,
      w + 34,
      h + 17,
      linear(dx, 0, dx + w, 0, [0, '#ffffff'], [1, '#d8c8e8']),
      'rx="5"',
    ) +
    clip(
      inside,
      rect(dx, dy, w, h, linear(0, dy, 0, dy + h, [0, '#6a4aa8'], [0.6, '#c86ab0'], [1, '#ffb09a'])),
      rect(dx + 26, dy + 34, 78, 84, '#2a2f7a') +
        scatter(4, 12, q => oval(dx + 30 + q() * 70, dy + 38 + q() * 76, 1.6, 1.6, '#fff')) +
        oval(dx + 80, dy + 62, 15, 15, '#fff6c8') +
        oval(dx + 87, dy + 58, 13, 13, '#2a2f7a') +
        line(`M${dx + 26} ${dy + 34}h78v84h-78ZM${dx + 65} ${dy + 34}v84`, '#ffd8e8', 5),
      shape(
        soft(
          `${dx + 90},${dy + 232} ${dx + 120},${dy + 206} ${dx + 200},${dy + 202} ${dx + 200},${dy + 290}! ${dx + 84},${dy + 290}!`,
        ),
        '#ff9ac0',
      ) + rect(dx + 150, dy + 190, 50, 34, '#fff6f0', 'rx="12"'),
      rect(dx, dy + 278, w, 50, '#a85a7a'),
      glow(dx + 140, dy + 150, 60, '#fff0a0', 0.9) + spark(dx + 140, dy + 150, 15, '#fff6b0'),
    ) +
    // The leaf swings out to the left, white with pink flowers.
    lit(
      bedroom,
      3,
      shape(
        `M${dx} ${dy}L${dx - 96} ${dy - 24}V${dy + h + 32}L${dx} ${dy + h}Z`,
        linear(dx - 96, 0, dx, 0, [0, '#fff8f4'], [1, '#e0c8dc']),
      ),
    ) +
    [
      [-48, 60],
      [-30, 130],
      [-64, 180],
      [-36, 250],
      [-68, 100],
      [-70, 290],
    ]
      .map(([x, y], k) =>
        group(
          `translate(${dx + x!} ${dy + y!}) scale(.7 1)`,
          Array.from({ length: 5 }, (_, i) =>
            oval(Math.cos(i * 1.257) * 9, Math.sin(i * 1.257) * 9, 7, 7, k % 2 ? '#ff8ab8' : '#ffb0d0'),
          ).join(''),
          oval(0, 0, 5, 5, '#ffe04a'),
        ),
      )
      .join('') +
    oval(dx - 82, dy + 170, 6, 8, '#ffd04a')

  const girl =
    glow(0, -60, 80, '#ffe0d0', 0.6) +
    lit(
      bedroom,
      2.2,
      shape(ribbon(points('-10,-26 -12,-10 -12,2'), [13, 12, 11], 8, true), '#f4c0a0') +
        shape(ribbon(points('10,-26 12,-10 12,2'), [13, 12, 11], 8, true), '#f4c0a0'),
      shape(soft('-30,-16! -22,-60 0,-68 22,-60 30,-16! 0,-10'), '#ffa0d0'),
      shape(ribbon(points('-18,-58 -34,-44 -40,-28'), [13, 11, 9], 10, true), '#ffa0d0') +
        oval(-41, -24, 6, 6, '#f4c0a0'),
      shape(ribbon(points('18,-58 42,-64 60,-76'), [13, 11, 9], 10, true), '#ffa0d0') +
        oval(64, -78, 6, 6, '#f4c0a0'),
      oval(-34, -108, 13, 16, '#3a2440') + oval(34, -108, 13, 16, '#3a2440'),
      shape(soft('-30,-88 -28,-112 0,-124 28,-112 30,-88 16,-70 -16,-70'), '#f8c8a8'),
      shape(soft('-32,-92 -32,-116 0,-130 32,-116 32,-92 22,-110 0,-112 -20,-110'), '#3a2440'),
    ) +
    oval(-25, -110, 4, 4, '#ff6a9a') +
    oval(25, -110, 4, 4, '#ff6a9a') +
    oval(-6, -92, 4, 5.4, '#2a1a38') +
    oval(14, -92, 4, 5.4, '#2a1a38') +
    shape(soft('-4,-82! 5,-80 14,-82! 10,-73 0,-73'), '#a82a4a') +
    oval(-15, -83, 5, 4, '#ff9a9a', 'opacity=".7"') +
    oval(23, -83, 4, 4, '#ff9a9a', 'opacity=".7"')

  // ---- the big one kneels at the right: shaggy outline, patches, small horns ----
  const fur = '#5a7cf0',
    shag = (pts: Pt[], tuft: number) => {
      // Points along the outline with a lock of fur between each pair.
      const way = sample([...pts, pts[0]!], 90)
      return blob(
        way.map((p, i): Pt => {
          const a = way[(i + 89) % 90]!,
            b = way[(i + 1) % 90]!,
            l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1,
            k = i % 2 ? tuft : 0
          return [
            p[0] + ((b[1] - a[1]) / l) * k,
            p[1] - ((b[0] - a[0]) / l) * k + k * 0.5,
            i % 2 ? 1 : undefined,
          ]
        }),
      )
    }
  const bulk = shag(points('640,560 650,430 676,330 730,272 820,250 900,280 960,350 990,460 990,560'), 11),
    face = shag(points('664,226 668,160 706,116 770,104 834,122 866,172 862,238 820,280 752,292 694,272'), 9)
  const patches = (seed: number, n: number, x: number, y: number, pw: number, ph: number) =>
    scatter(seed, n, q => {
      const a = x + q() * pw,
        b = y + q() * ph,
        s = 12 + q() * 15
      return shape(
        soft(
          `${a - s},${b} ${a - s * 0.2},${b - s * 0.8} ${a + s},${b - s * 0.2} ${a + s * 0.3},${b + s * 0.8}`,
        ),
        '#5ae0c0',
      )
    })
  const hairs = (seed: number, n: number, x: number, y: number, pw: number, ph: number) =>
    scatter(seed, n, q => {
      const a = x + q() * pw,
        b = y + q() * ph
      return line(
        `M${a} ${b}q${q() * 8 - 4} 8 ${q() * 10 - 5} 16`,
        q() < 0.5 ? '#c8d8ff' : '#3a48b8',
        2.4,
        'opacity=".6"',
      )
    })
  const giant =
    lit(bedroom, 4, shape(bulk, linear(640, 0, 980, 0, [0, '#9ab4ff'], [0.4, fur], [1, '#3a3fae']))) +
    clip(bulk, patches(5, 13, 690, 300, 270, 240), hairs(8, 80, 650, 290, 320, 260)) +
    lit(
      bedroom,
      3,
      shape(ribbon(points('700,140 676,112 680,84'), [24, 17, 4], 14, true), '#fff0d0'),
      shape(ribbon(points('834,140 862,116 864,86'), [24, 17, 4], 14, true), '#f0dcc0'),
    ) +
    lit(bedroom, 4, shape(face, linear(660, 0, 870, 0, [0, '#a8c0ff'], [0.5, fur], [1, '#444cc0']))) +
    clip(face, patches(12, 4, 800, 130, 50, 100), hairs(9, 34, 680, 120, 170, 160)) +
    eye(722, 182, 17, -0.8, 0.5, '#2a6ad0', 0.56) +
    eye(772, 180, 17, -0.8, 0.5, '#2a6ad0', 0.56) +
    line('M700 154Q720 146 738 156M758 154Q778 144 796 156', '#2a2f88', 7) +
    shape(soft('726,208 742,202 758,208 752,222 734,222'), '#2a2f88') +
    line('M696 232Q736 264 788 234', '#1f2470', 5) +
    shape('M712 243l4 11l7-7ZM768 245l-4 11l-7-7Z', '#fff') +
    lit(
      bedroom,
      4,
      shape(shag(points('740,330 690,400 610,372 566,344 572,322 620,330 680,336 716,296'), 6), fur),
    ) +
    hairs(15, 16, 610, 336, 80, 40) +
    lit(
      bedroom,
      3,
      shape(
        soft('578,314 556,310 536,320 532,334 548,332 538,346 552,350 562,344 566,356 580,354 590,340'),
        '#7a98f8',
      ),
    )

  // ---- his small round colleague on the left has one eye for everything ----
  const helper =
    oval(0, 4, 62, 9, '#0f1a4a', 'opacity=".5"') +
    lit(
      { ...bedroom, from: [0.9, -0.4] },
      3,
      line('M-20-30L-24-2M20-30L26-2', '#8ac82f', 11),
      shape(soft('-42,4! -40,-6 -16,-6 -14,4!'), '#e8703a') +
        shape(soft('14,4! 16,-6 42,-6 44,4!'), '#e8703a'),
      line('M-54-80Q-84-70-78-36', '#8ac82f', 10),
      line('M54-84Q84-104 80-140', '#8ac82f', 10),
      oval(80, -146, 10, 10, '#a4e04a'),
      oval(-78, -30, 10, 10, '#a4e04a'),
      oval(0, -84, 62, 60, radial(-14, -110, 100, [0, '#dcf87a'], [0.5, '#a4d83a'], [1, '#4a9a3a'])),
      shape(soft('-52,-118 -44,-146 0,-164 44,-146 52,-118 0,-130'), '#ffc83a'),
      rect(-62, -124, 124, 11, '#ffdf7a', 'rx="5"'),
    ) +
    eye(6, -88, 29, 0.6, 0.1, '#3a9a5a', 0.52) +
    line('M-22-48Q8-34 36-50', '#2f6a2a', 5) +
    shape('M-8-43l5 9l6-7Z', '#fff')
  return (
    room +
    shape(
      'M-10 470L300 434H620L970 480V560H-10Z',
      linear(0, 434, 0, 540, [0, '#a8c8f0'], [0.3, '#5a7ac8'], [1, '#24357a']),
    ) +
    line('M0 500L960 510M300 434L120 560M440 434V560M560 434L700 560', '#2a3f8a', 3, 'opacity=".5"') +
    line('M-10 470L300 434H620L970 480', '#ffd84a', 6) +
    shape(
      `M${dx} ${dy + h}H${dx + w}L${dx + w + 130} 560H${dx - 80}Z`,
      linear(0, dy + h, 0, 560, [0, '#ffd0c8', 0.9], [1, '#ffd0c8', 0]),
    ) +
    nursery +
    giant +
    oval(468, 474, 50, 7, '#4a2a6a', 'opacity=".5"') +
    group('translate(464 472) scale(1.1)', girl) +
    group('translate(138 502) scale(1.12)', helper) +
    vignette(0.45, '#0f1a4a')
  )
}
