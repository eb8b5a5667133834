import { define } from '../../kit/paint.ts'
import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  clip,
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
  perspective,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { spark } from '../toon.ts'

const blue = '#1f4fae',
  warm: Glow = { from: 20, sun: '#ffe0a0', shade: '#120c34', lit: 0.7, dim: 0.8 },
  lamp: Lamp = { from: [0.6, -0.8], rim: '#ffe9b8', shade: '#2a1444', depth: 0.5 }

/** Whirling through time, a blue police box has thrown open its doors: inside it is a hall far too large for it, and a man in tweed, bow tie and fez leans out and offers us his hand. */
export default function comeAlong(): string {
  const r = dice(1963)
  // ---- the whirl: streaks that wind outwards ----
  const streak = (a: number, w: number, c: string) => {
    const way = Array.from({ length: 9 }, (_, i): Pt => {
      const d = 70 * 1.31 ** i,
        t = a + 0.9 * Math.log(d)
      return [490 + Math.cos(t) * d, 262 + Math.sin(t) * d * 0.8]
    })
    return shape(ribbon(way, [0, w * 0.2, w * 0.5, w], 40), c, `opacity="${(0.3 + r() * 0.5).toFixed(2)}"`)
  }
  const whirl =
    rect(
      0,
      0,
      960,
      540,
      radial(
        490,
        262,
        620,
        [0, '#8ae0ff'],
        [0.16, '#3a7af0'],
        [0.45, '#4a28a8'],
        [0.75, '#2a1068'],
        [1, '#120638'],
      ),
    ) +
    `<g filter="${define('<filter filterUnits="userSpaceOnUse" x="-20" y="-20" width="1000" height="580"><feGaussianBlur stdDeviation="5"/></filter>')}">${many(46, i => streak(i * 0.1366, 30 + r() * 70, ['#5ac8ff', '#9a4af0', '#f06ad0', '#2a3ad0', '#ffb070', '#1c0c54'][i % 6]!))}</g>` +
    many(40, () => streak(r() * 6.28, 3 + r() * 5, '#ffffff')) +
    stars(5, 90, 540)

  // ---- the hall inside ----
  const far = perspective(500, 236),
    frame = (d: number) =>
      poly([
        far(240, 40, d),
        far(300, -60, d),
        far(680, -60, d),
        far(740, 40, d),
        far(740, 520, d),
        far(240, 520, d),
      ])
  const hall =
    rect(300, 100, 400, 420, linear(0, 110, 0, 500, [0, '#ffb85a'], [0.5, '#ffe9b0'], [1, '#d8783a'])) +
    // Walls with round lamps in rows, ribs between them, a floor of grating.
    many(7, k => {
      const d = 1 + k * 0.55,
        e = d + 0.55
      return many(2, s => {
        const x = s ? 740 : 240,
          quad = poly([far(x, 40, d), far(x, 40, e), far(x, 520, e), far(x, 520, d)])
        return (
          shape(quad, mix('#a8542c', '#ffd890', k / 7)) +
          many(4, j => {
            const [px, py] = far(x, 90 + j * 116, d + 0.24),
              [, qy] = far(x, 140 + j * 116, d + 0.24),
              h = qy - py
            return (
              oval(px, py, h * 0.42, h * 0.86, mix('#7a3420', '#ffc870', k / 7)) +
              oval(px, py, h * 0.32, h * 0.7, '#fff6d0')
            )
          })
        )
      })
    }) +
    shape(
      poly([far(240, 520, 1), far(240, 520, 6), far(740, 520, 6), far(740, 520, 1)]),
      linear(0, 280, 0, 500, [0, '#e8a860'], [1, '#6a2c24']),
    ) +
    many(11, i =>
      line(`M${far(240 + i * 50, 520, 1)}L${far(240 + i * 50, 520, 6)}`, '#4a1c1c', 2, 'opacity=".5"'),
    ) +
    many(7, k => line(frame(1.2 + k * 0.62), '#8a4424', 8 / (1 + k * 0.5)))
  const pillar = group(
    'translate(548 300)',
    glow(0, -60, 130, '#7affe8', 0.9),
    shape('M-17-150H17V20H-17Z', linear(-17, 0, 17, 0, [0, '#2ac0b8'], [0.5, '#f0fffa'], [1, '#2ac0b8'])),
    many(6, i => rect(-12, -140 + i * 25, 24, 13, '#ffffff', 'opacity=".75" rx="3"')),
    rect(-24, -158, 48, 12, '#8a5424', 'rx="4"'),
    round(
      warm,
      4,
      shape(both('0,10 30,12 62,34 56,44! 0,52'), '#b8743a'),
      shape(both('0,48 22,48 30,96! 0,100'), '#7a4428'),
    ),
    many(9, i =>
      oval(
        -44 + i * 11,
        30 + Math.sin((i / 8) * 3.14) * 7,
        3.4,
        2.6,
        ['#ff5a4a', '#5affd0', '#ffe04a'][i % 3]!,
      ),
    ),
  )

  // ---- the box: posts, sign, roof, lamp ----
  const plank = (x: number, y: number, w: number, h: number, c = blue) =>
    round(warm, 4, rect(x, y, w, h, c, 'rx="2"'))
  const box =
    plank(288, 96, 44, 430) +
    plank(656, 96, 44, 430) +
    plank(274, 506, 440, 26, dark(blue, 0.2)) +
    plank(284, 60, 420, 52) +
    rect(318, 68, 352, 34, '#0c1c4c', 'rx="3"') +
    rect(323, 72, 342, 26, linear(0, 72, 0, 98, [0, '#ffffff'], [1, '#fff0b8']), 'rx="2"') +
    // The words on the sign have long since worn off.
    many(9, i =>
      rect(344 + i * 33 + (i > 4 ? 14 : 0), 78, 20, 14, '#20305c', `rx="2" opacity="${i % 3 ? 0.25 : 0.4}"`),
    ) +
    plank(300, 42, 388, 20) +
    plank(324, 26, 340, 18) +
    glow(494, 4, 120, '#d8f4ff', 0.9) +
    rect(478, -14, 32, 40, '#e8fbff', 'rx="6"') +
    rect(474, 18, 40, 10, '#143a80')

  // ---- the doors, thrown open towards us ----
  const leaf = (s: number) => {
    const hinge = s < 0 ? 332 : 656,
      at = (u: number, v: number): Pt => [hinge + s * 128 * u, 112 - 34 * u + v * (394 + 74 * u)],
      quad = (u: number, v: number, w: number, h: number) =>
        poly([at(u, v), at(u + w, v), at(u + w, v + h), at(u, v + h)]),
      tone = linear(hinge, 0, hinge + s * 128, 0, [0, '#5a8ae8'], [0.3, blue], [1, '#0f2a70'])
    return (
      shape(quad(0, 0, 1, 1), tone) +
      // Window of six panes, then three sunken panels.
      shape(quad(0.14, 0.05, 0.72, 0.19), '#e8f0ff') +
      many(6, i =>
        shape(
          quad(0.17 + (i % 3) * 0.235, 0.062 + Math.floor(i / 3) * 0.088, 0.2, 0.076),
          i % 3 === 1 ? '#fff0b0' : '#ffe08a',
        ),
      ) +
      many(3, i => {
        const v = 0.28 + i * 0.24
        return (
          shape(quad(0.12, v, 0.76, 0.2), '#0c2260') +
          shape(
            quad(0.17, v + 0.012, 0.7, 0.186),
            linear(hinge, 0, hinge + s * 128, 0, [0, '#4a7ad8'], [1, '#143484']),
          ) +
          line(`M${at(0.17, v + 0.198)}L${at(0.87, v + 0.198)}`, '#7aa4f4', 2)
        )
      }) +
      line(`M${at(1, 0)}L${at(1, 1)}`, '#8ab4ff', 5) +
      line(`M${at(0, 0)}L${at(1, 0)}`, '#6a98f0', 3)
    )
  }

  // ---- the man ----
  const tweed = '#8a6444',
    skin = '#eeb892'
  const body = soft('296,540! 302,420 322,336 362,304 400,296! 448,296! 492,314 520,360 528,430 548,540!')
  const sleeve = shape(ribbon(points('462,346 560,352 610,374 648,398'), [88, 84, 94, 106], 30, true), tweed)
  const man =
    round(warm, 14, shape(body, tweed), sleeve) +
    clip(
      body,
      many(14, i => line(`M${300 + i * 17} 290V540`, i % 2 ? '#5a3c30' : '#b08a60', 2, 'opacity=".45"')),
      many(14, i => line(`M300 ${300 + i * 18}H520`, '#5a3c30', 1.6, 'opacity=".4"')),
    ) +
    shape(soft('396,294! 424,330 452,294! 452,420 428,470 406,420!'), '#f4f0fa') +
    round(
      warm,
      4,
      shape(soft('398,290! 374,318 372,360 392,352! 388,380 424,480! 410,380'), light(tweed, 0.15)),
      shape(soft('450,290! 474,318 476,360 458,352! 462,380 428,480! 440,380'), light(tweed, 0.15)),
    ) +
    line('M404 330Q396 420 410 520M446 330Q454 420 446 520', '#b8283a', 8) +
    round(warm, 6, shape('M398 250H450L454 300H394Z', mix(skin, '#7a3444', 0.3))) +
    round(
      warm,
      4,
      shape(
        soft('424,308! 396,290 384,300 386,322 398,328! 424,312 450,328! 462,322 464,300 452,290'),
        '#c8283a',
      ),
      oval(424, 310, 8, 10, '#a81c30'),
    ) +
    group(
      'translate(424 214) rotate(5) scale(9.6)',
      face({
        skin,
        hair: '#4a2a20',
        style: 'quiff',
        turn: 0.3,
        gaze: [0.2, 0.5],
        mouth: 'grin',
        jaw: 1.05,
        iris: '#4a7a4a',
      }),
      group(
        'scale(.1)',
        round(
          warm,
          9,
          shape(soft('-58,-66! -50,-152! 54,-156! 66,-70! 4,-58'), '#c42a34'),
          oval(2, -154, 52, 10, '#d84a4a'),
        ),
        line('M4-154Q60-166 84-140L86-96', '#1c1020', 5),
        rect(80, -98, 12, 34, '#1c1020', 'rx="5"'),
      ),
    )
  const reach =
    emerge([488, 344], [568, 368], round(warm, 12, sleeve)) +
    round(warm, 5, shape(ribbon(points('634,390 664,410'), [108, 110], 6), '#fbf6ff')) +
    group(
      'translate(656 406) rotate(26) scale(2.05)',
      hand(lamp, skin, {
        palm: true,
        fingers: [
          [-14, 4],
          [-5, 3],
          [5, 3],
          [17, 4],
        ],
        thumb: [-58, 12],
      }),
    )
  return (
    whirl +
    glow(490, 290, 420, '#ffd890', 0.55) +
    group(
      'translate(10 16) rotate(-5 490 280) scale(.975)',
      box,
      clip('M332 112H656V506H332Z', hall, pillar, haze(500, 260, 200, 220, '#fff6d0', 0.3)),
      leaf(-1),
      leaf(1),
      clip('M0-60H1000V506H0Z', man),
      haze(640, 420, 300, 180, '#ffe0a0', 0.25),
      reach,
    ) +
    spark(818, 74, 22) +
    spark(112, 420, 18) +
    vignette(0.45, '#0c0430')
  )
}
