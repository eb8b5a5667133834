import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { shag } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { biplane } from '../props.ts'
import { rough } from '../surface.ts'
import { fade, scatter, spark } from '../toon.ts'

const starlight: Lamp = { from: [0.6, -0.8], rim: '#ffeeb0', shade: '#0a2440', edge: 1, depth: 0.5 },
  form: Glow = { from: 305, sun: '#ffeab0', shade: '#0c2846', lit: 0.6, dim: 0.75 }

/** On a planet hardly bigger than a house a fair-haired boy in green stands with his back to us, his yellow scarf in the wind, a fox sits against his leg and a red rose grows under a glass; paper stars hang in the night. */
export default function planetWithOneRose(): string {
  // ---- paper stars on threads; the lamplighter's and the king's little worlds ----
  const star = (x: number, y: number, s: number, t: number) => {
    const pts = Array.from({ length: 10 }, (_, i): Pt => {
      const a = (i / 10) * 6.283 - 1.571,
        d = i % 2 ? s * 0.46 : s
      return [Math.cos(a) * d, Math.sin(a) * d]
    })
    return (
      line(`M${x} -10V${y}`, '#a8c8c0', 1.2, 'opacity=".5"') +
      glow(x, y, s * 3.6, '#ffd870', 0.6) +
      group(
        `translate(${x} ${y}) rotate(${t})`,
        shape(poly(pts), '#ffd45a'),
        // Every second face of the folded paper lies in shade.
        pts.map((p, i) => (i % 2 ? shape(poly([[0, 0], p, pts[(i + 1) % 10]!]), '#e8962e') : '')).join(''),
        pts
          .map((p, i) => (i % 2 ? '' : line(`M0 0L${p[0].toFixed(1)} ${p[1].toFixed(1)}`, '#fff2b8', 1.6)))
          .join(''),
      )
    )
  }
  const world = (x: number, y: number, s: number, c: string, top: string) =>
    group(
      `translate(${x} ${y})`,
      top,
      round(form, 8, oval(0, 0, s, s, c)),
      oval(-s * 0.3, s * 0.2, s * 0.22, s * 0.12, dark(c, 0.25)),
      oval(s * 0.36, s * 0.44, s * 0.16, s * 0.1, dark(c, 0.25)),
    )
  const street =
    line('M0-30V-92', '#123048', 5) +
    glow(0, -102, 70, '#fff0a0', 0.95) +
    shape('M-9-92H9L12-112H-12Z', '#fff6c0') +
    shape('M-14-112L0-122L14-112Z', '#123048') +
    shape(soft('18,-32! 20,-58 27,-64 34,-58 34,-30!'), '#123048') +
    oval(27, -70, 6, 7, '#123048') +
    line('M22-56L4-86', '#123048', 4)
  const throne =
    shape(soft('-24,-30! -26,-78 -14,-92 0,-98 14,-92 26,-78 24,-30!'), '#c8384a') +
    shape('M-14-98L-18-116L-7-107L0-120L7-107L18-116L14-98Z', '#ffd45a') +
    shape(soft('-34,-28! -18,-64 0,-70 18,-64 34,-28!'), '#7a3a8a')

  // ---- the planet: crumpled paper, three volcanoes as high as a knee, sprouts of baobab ----
  const [px, py, pr] = [470, 560, 262] as const,
    ball = `M${px - pr} ${py}a${pr} ${pr} 0 1 0 ${2 * pr} 0a${pr} ${pr} 0 1 0 ${-2 * pr} 0Z`,
    /** Puts something on the planet, `a` degrees right of the top. */
    on = (a: number, ...art: string[]) =>
      group(
        `translate(${(px + Math.sin((a * Math.PI) / 180) * pr).toFixed(1)} ${(py - Math.cos((a * Math.PI) / 180) * pr).toFixed(1)}) rotate(${a})`,
        ...art,
      )
  const planet =
    glow(px, py, 430, '#7ad0b8', 0.35) +
    lit(
      starlight,
      5,
      rough(
        { grain: 64, height: 0.8, from: 310, fine: 2, seed: 6 },
        shape(
          ball,
          radial(560, 360, 420, [0, '#fff0c8'], [0.4, '#e0c498'], [0.75, '#8a9a8c'], [1, '#3a5a6c']),
        ),
      ),
    ) +
    clip(
      ball,
      [
        [330, 420, 44, 17, -22],
        [590, 440, 56, 22, 24],
        [450, 480, 34, 13, 0],
      ]
        .map(([x, y, a, b, t]) =>
          group(
            `translate(${x} ${y}) rotate(${t})`,
            oval(0, 0, a!, b!, '#a88a74', 'opacity=".55"'),
            oval(3, 4, a! * 0.84, b! * 0.74, '#f0d8ac', 'opacity=".6"'),
          ),
        )
        .join(''),
    )
  const volcano = (s: number, lively: boolean) =>
    group(
      `scale(${s})`,
      lit(
        starlight,
        3,
        shape(
          soft('-52,8! -22,-40 -15,-58! 15,-58! 24,-40 54,8!'),
          linear(-50, 0, 50, 0, [0, '#6a5a5c'], [1, '#c89a78']),
        ),
      ),
      oval(0, -58, 15, 5, lively ? '#ff8a3a' : '#3a2a3a'),
      lively
        ? glow(0, -62, 34, '#ffb04a', 0.9) +
            many(4, i =>
              oval(
                (i % 2 ? 6 : -4) + i * 4,
                -76 - i * 17,
                8 + i * 4,
                7 + i * 3.4,
                '#f4e4d0',
                `opacity="${0.75 - i * 0.15}"`,
              ),
            )
        : '',
    )
  const sprout = (s: number) =>
    group(
      `scale(${s})`,
      line('M0 4Q2-14 0-26', '#3f8a5a', 4),
      shape(soft('0,-24! -18,-40 -26,-30 -12,-20'), '#6ac07a'),
      shape(soft('0,-24! 14,-44 26,-36 14,-22'), '#8ad88a'),
    )

  // ---- the rose and her glass ----
  const rose =
    line('M0 0Q8-40 0-78', '#3f8a4a', 5) +
    shape(soft('2,-36! 24,-56 38,-46 20,-32'), '#5ab05a') +
    shape(soft('2,-24! -22,-40 -34,-28 -16,-18'), '#4a9a50') +
    line('M4-50l7-3M2-14l-7-3', '#3f8a4a', 3) +
    round(form, 4, shape(soft('-24,-92 -16,-116 0,-122 18,-116 25,-92 12,-76 -12,-76'), '#e8283c')) +
    line('M-10-108Q0-118 10-108Q16-96 2-92Q-8-92-4-100M-22-94Q-10-80 4-84M23-96Q20-84 6-80', '#8a1030', 3.4) +
    line('M-34 2V-100A34 38 0 0 1 34-100V2', '#dffcff', 3, 'opacity=".85"') +
    shape('M-34 2V-100A34 38 0 0 1 34-100V2Z', '#c8f4ff', 'opacity=".14"') +
    oval(0, -142, 5, 5, '#dffcff') +
    line('M-24-40V-100A25 28 0 0 1-12-124', '#ffffff', 5, 'opacity=".65"') +
    oval(0, 3, 38, 7, '#dffcff', 'opacity=".5"')

  // ---- the boy and the fox, backs to us ----
  const gold = '#ffd25a',
    tousled =
      shape(
        soft(
          '-6.4,-1 -8.4,-4! -6.6,-5 -8,-8.6! -4.6,-7.8 -4,-11.4! -1,-8.8 1.6,-12! 3.4,-8.4 7.4,-10! 6.4,-6 9,-4! 6.6,-1 6.6,3 4,6! 2,5 0,7! -2,5 -4,6.4! -6.4,3',
        ),
        gold,
      ) + line('M-3-6Q-4-1-3 3M1-7Q1-2 1 4M4-6Q5-1 4 3', '#d8963a', 0.5, 'opacity=".7"'),
    scarf =
      shape(soft('-5.4,-1.6 0,-3 5.4,-1.6 5.8,2.4 0,4 -5.8,2.4'), '#ffc02e') +
      shape(soft('3,0! 14,-5 24,0 34,-5 46,-2! 47,5! 36,3 25,8 14,4 4,5!'), '#ffcf45') +
      shape(soft('3,1! 12,4 20,11 30,10 38,16! 35,22! 26,17 17,18 9,11 2,5!'), '#f0a828') +
      line('M6 1Q15-2 24 3T45 1M40-1V4M6 4Q16 9 22 14T35 18', '#c8781e', 0.5, 'opacity=".8"')
  const boy = figure(0, 6, 216, pose(0, [-12, -6], [16, 20], [-6, -4], [6, 4]), {
    view: 'back',
    lamp: starlight,
    skin: '#f8cca0',
    hair: gold,
    style: 'short',
    top: '#5ab07a',
    legs: '#4a9c70',
    shoes: '#7a5238',
    head: 1.46,
    bulk: 1.08,
    hat: tousled,
    chest: line('M-6 26H6M0 4V26', '#2f7a5a', 0.5, 'opacity=".6"'),
    behind: scarf,
  })
  const red = '#ee7a30',
    fox = group(
      'scale(.98)',
      round(
        form,
        7,
        shape(shag('26,-6 64,-22 92,-8 104,22 84,34 52,22 22,12', 4, 44, 0.2), red),
        shape(soft('-30,8! -36,-30 -22,-70 0,-84 22,-70 36,-30 32,8!'), red),
      ),
      shape(soft('82,0 100,4 106,24 92,34 80,28! 90,18'), '#fff6e4'),
      round(
        form,
        5,
        shape(soft('-32,-92! -34,-140 -26,-146! -6,-116!'), red),
        shape(soft('32,-92! 36,-138 28,-146! 8,-116!'), red),
        shape(soft('-38,-82 -24,-112 0,-118 24,-112 38,-82 20,-66 0,-62 -20,-66'), red),
      ),
      shape(soft('-31,-124! -31,-142 -26,-146! -20,-134!'), '#3a2434') +
        shape(soft('32,-124! 34,-140 28,-146! 22,-134!'), '#3a2434'),
      line('M0-62Q3-34 0-2M-18-4Q-24 2-14 6M18-4Q24 2 14 6', dark(red, 0.35), 3, 'opacity=".6"'),
    )
  return (
    rect(
      0,
      0,
      W,
      540,
      radial(620, 150, 780, [0, '#2f8a90'], [0.35, '#185a74'], [0.75, '#0c2c50'], [1, '#08183a']),
    ) +
    stars(43, 260, 520) +
    // A milky way of torn paper.
    fade(
      0.15,
      rough(
        { grain: [90, 40], height: 0.7 },
        shape(
          soft('-20,330! 200,210 420,150 700,60 980,-20! 980,70! 740,150 470,230 240,310 -20,430!'),
          '#bff4e4',
        ),
      ),
    ) +
    star(90, 92, 26, -8) +
    star(222, 190, 18, 12) +
    star(330, 66, 21, 4) +
    star(640, 86, 32, -10) +
    star(742, 232, 19, 8) +
    star(906, 170, 23, -4) +
    world(140, 356, 48, '#b8a4c8', street) +
    world(838, 402, 56, '#d89a7a', throne) +
    // Far away a small plane writes a line into the night.
    line('M1000 20Q900 70 838 92', '#fff0c8', 3, 'opacity=".45" stroke-dasharray="14 9"') +
    group('translate(800 106) rotate(160) scale(.42 -.42)', biplane(starlight, '#e8583a', '#ffe0a8')) +
    planet +
    on(46, volcano(0.9, true)) +
    on(66, volcano(0.66, false)) +
    on(-56, volcano(0.72, false)) +
    on(-40, sprout(0.8)) +
    on(33, sprout(0.6)) +
    on(-24, blur(5, oval(20, 6, 46, 7, '#2a3a4c', 'opacity=".5"')), group('scale(.98)', rose)) +
    on(-2, blur(5, oval(-16, 6, 60, 8, '#2a3a4c', 'opacity=".55"')), boy) +
    on(13, blur(4, oval(-8, 8, 46, 7, '#2a3a4c', 'opacity=".5"')), fox) +
    scatter(5, 14, q => spark(q() * W, q() * 420, 3 + q() * 6, '#fff6d0')) +
    vignette(0.45, '#040c24')
  )
}
