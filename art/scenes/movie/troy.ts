import { freeHand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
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
  points,
  poly,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { rough } from '../surface.ts'
import { sample } from '../toon.ts'

const moon: Glow = { from: 215, sun: '#c8e0ff', shade: '#0a0826', lit: 0.75, dim: 0.95 },
  torch: Glow = { from: 100, sun: '#ffb45a', shade: '#1a0a24', lit: 0.9, dim: 0.8 },
  wood = ['#8a5c3c', '#9c6a44', '#7a5036', '#a87850', '#86583a']

/** Boards between two lines, each given as text; every board is a little rounded and nailed at its ends. */
const boards = (a: string, b: string, count: number, seed: number) => {
  const r = dice(seed),
    [top, low] = [sample(points(a), 20), sample(points(b), 20)],
    way = (t: number) => top.map(([x, y], i): Pt => [x + (low[i]![0] - x) * t, y + (low[i]![1] - y) * t])
  return many(count, i => {
    const [p, q] = [way(i / count), way((i + 0.94) / count)],
      tone = wood[Math.floor(r() * 5)]!,
      cut = 4 + Math.floor(r() * 12),
      [cx, cy] = p[cut]!,
      [dx, dy] = q[cut]!
    return (
      round(moon, 4, shape(poly([...p, ...q.toReversed()]), tone)) +
      line(`M${cx} ${cy}L${dx} ${dy}`, '#1c0e1c', 2.6) +
      [0.3, 0.7].map(k => oval(cx + (dx - cx) * k + 7, cy + (dy - cy) * k + 3, 2.3, 2.3, '#1c0e1c')).join('')
    )
  })
}

/** A Greek helmet from the front, about 130 high, with a crest and two eyes in its dark slits. */
const helmet = (crest: string) =>
  round(torch, 6, shape(both('0,-112 12,-108 20,-84 16,-50 0,-44'), crest)) +
  many(5, i => line(`M${-10 + i * 5} -56L${-13 + i * 6.4} -100`, dark(crest, 0.5), 2, 'opacity=".6"')) +
  round(torch, 9, shape(both('0,-66 32,-58 52,-24 50,20 42,74! 10,82! 0,40'), '#d0903c')) +
  [-1, 1]
    .map(s =>
      group(
        `scale(${s} 1)`,
        shape(soft('6,12! 12,-10 30,-16 45,-4! 38,14 20,18'), '#1c0c18'),
        oval(25, 1, 11, 8, '#fff8e4'),
        oval(25 - s * 4, 1, 5.4, 6.6, '#3a1c1c'),
        oval(23 - s * 4, -2, 1.8, 1.8, '#ffffff'),
        line('M4-14Q22-30 48-14', '#ffe4a8', 4),
      ),
    )
    .join('') +
  shape('M-3 26H3L9 84H-9Z', '#1c0c18') +
  line('M0-62V22', '#ffe4a8', 4, 'opacity=".8"')

/** At night a huge horse of ship's timber, hung with garlands, towers above the sleeping roofs of a walled city; in its neck a hatch stands open, and two men in bronze helmets look out. */
export default function theyWaitInside(): string {
  const r = dice(1184)
  // ---- the city far below ----
  const tower = (x: number, y: number, w: number, c: string) =>
    shape(`M${x} 560V${y}H${x + w}V560Z`, linear(x, 0, x + w, 0, [0, light(c, 0.16)], [1, dark(c, 0.3)])) +
    many(4, i => rect(x - 6 + i * ((w + 12 - w * 0.2) / 3), y - 14, w * 0.2, 16, light(c, 0.1))) +
    rect(x - 6, y, w + 12, 10, light(c, 0.14)) +
    many(3, i => (r() < 0.7 ? rect(x + w * (0.2 + (i % 2) * 0.42), y + 34 + i * 38, 8, 15, '#ffb84a') : ''))
  const city =
    tower(30, 250, 74, '#3a3a70') +
    shape('M-10 560V330H300V560Z', '#32346a') +
    many(8, i => rect(-8 + i * 40, 316, 22, 16, '#42447e')) +
    tower(170, 288, 60, '#40427c') +
    tower(868, 196, 84, '#3a3a70') +
    many(19, i => {
      const x = -20 + i * 56 + r() * 20,
        y = 430 + (i % 3) * 30 + r() * 18,
        w = 60 + r() * 40
      return (
        rect(x + 6, y, w - 12, 120, mix('#4a4480', '#2a2858', r())) +
        shape(`M${x} ${y}L${x + w / 2} ${y - 20}L${x + w} ${y}Z`, '#6a4a78') +
        (r() < 0.6
          ? rect(x + w * 0.4, y + 14, 8, 12, '#ffb84a') + glow(x + w * 0.45, y + 20, 30, '#ff9a3a', 0.6)
          : '')
      )
    })

  // ---- the horse ----
  const headTop = '566,92 500,106 430,138 350,206 280,262 222,300',
    headLow = '560,396 490,404 430,394 360,384 300,396 236,378',
    neckBack = '590,80 690,130 764,240 800,380 812,600',
    neckFront = '470,150 476,260 490,360 470,470 440,600'
  const mane = many(11, i => {
    const p = sample(points('560,66 640,84 716,150 766,236 796,336 808,450'), 11)[i]!,
      a = -62 + i * 14
    return group(
      `translate(${p[0]} ${p[1]}) rotate(${a})`,
      round(moon, 4, shape('M-26 15L-22-15L52-9L74 2L50 13Z', wood[i % 5]!)),
      line('M-14 2H44', '#3a2020', 2, 'opacity=".6"'),
    )
  })
  const rope = (way: string, w = 13) => {
    const band = ribbon(points(way), [w, w, w], 18)
    return (
      round(moon, 3, shape(band, '#c8a878')) +
      line(
        `M${points(way)
          .map(p => `${p[0]} ${p[1]}`)
          .join('L')}`,
        '#5a3c34',
        w,
        `stroke-dasharray="2 8" style="stroke-linecap:butt" opacity=".6"`,
      )
    )
  }
  const horse =
    mane +
    // Between the boards it is dark.
    shape(poly([...sample(points(neckFront), 20), ...sample(points(neckBack), 20).toReversed()]), '#1c0e1c') +
    shape(poly([...sample(points(headTop), 20), ...sample(points(headLow), 20).toReversed()]), '#1c0e1c') +
    boards(neckFront, neckBack, 9, 4) +
    // Ears of two boards each.
    round(moon, 6, shape(soft('520,104! 512,60 534,14 556,-2! 576,40 580,96!'), '#8a5c3c')) +
    shape(soft('534,96! 530,62 544,30 554,20! 562,50 562,92!'), '#3c2230') +
    round({ ...moon, dim: 0.6 }, 13, boards(headTop, headLow, 8, 9)) +
    round(
      moon,
      7,
      shape(soft('222,298! 250,282 270,300 276,340 262,384 236,380! 212,352 210,318'), '#7a5036'),
    ) +
    oval(238, 318, 9, 12, '#160a18', 'transform="rotate(24 238 318)"') +
    line('M216 356Q260 366 322 352', '#160a18', 6) +
    // The eye: a shield with a boss, under a heavy lid of timber.
    round(moon, 5, oval(452, 208, 36, 33, '#c8923c')) +
    oval(452, 210, 25, 23, '#2a1424') +
    round(moon, 4, oval(448, 208, 13, 13, '#ffd070')) +
    round(moon, 6, shape(soft('396,196! 430,160 480,156 512,184! 478,180 436,186'), '#a87850')) +
    rope('300,246 322,300 318,392') +
    rope('412,150 404,220 414,300 396,392') +
    rope('540,96 568,250 540,402', 17)

  // ---- the hatch ----
  const hatch = 'M566 268L716 252L738 410L580 420Z',
    inside =
      shape(hatch, '#120818') +
      clip(
        hatch,
        glow(650, 420, 150, '#ff9a3a', 0.9),
        line('M706 240L690 430M600 250L596 430', '#b8a088', 5),
        group('translate(692 338) rotate(6) scale(.8)', helmet('#2a4a9c')),
        group('translate(626 352) rotate(-3) scale(.92)', helmet('#d8283a')),
      ) +
      line(hatch, '#2a1420', 9) +
      line(hatch, '#c89868', 3)
  const flap =
    round(moon, 5, shape('M738 252L850 286L862 440L754 412Z', '#7a5036')) +
    line('M774 264L788 420M812 276L826 430', '#1c0e1c', 3) +
    line('M742 288L858 322M750 376L862 404', '#c89868', 8)
  const fingers = freeHand(
    torch,
    '#c88a64',
    '596,424 606,410 640,408 652,420 640,430 606,432',
    [
      ['612,416 608,428 608,442', [15, 15, 13]],
      ['624,416 621,430 621,446', [15, 15, 13]],
      ['637,416 635,430 634,443', [15, 15, 13]],
    ],
    { size: 4 },
  )
  // A ladder of rope falls from it.
  const ladder =
    line('M600 426Q590 500 600 560M660 420Q654 500 668 560', '#e0c498', 6) +
    many(4, i => round(torch, 3, rect(590, 456 + i * 30, 76, 8, '#b8804c', 'rx="4"')))

  const garland = sample(points('470,430 520,486 610,508 700,486 806,420'), 34)
    .map(([x, y], i) => {
      const k = i % 3
      return (
        group(
          `translate(${x} ${y}) rotate(${i * 47})`,
          shape(soft('0,0! 12,-9 26,0! 12,9'), '#4a9a5a'),
          shape(soft('0,0! -12,-9 -26,0! -12,9'), '#2f7a50'),
        ) +
        (k
          ? ''
          : round(moon, 3, oval(x, y, 11, 11, i % 2 ? '#ff7a9a' : '#fff0d8')) + oval(x, y, 4, 4, '#ffc84a'))
      )
    })
    .join('')
  return (
    sky([0, '#0c1040'], [0.5, '#2a3a8a'], [0.85, '#5a5aa8']) +
    stars(4, 90, 300) +
    glow(134, 116, 300, '#b8d4ff', 0.8) +
    oval(134, 116, 54, 54, '#f4f8ff') +
    oval(120, 104, 12, 9, '#c8d4f0', 'opacity=".7"') +
    oval(150, 134, 9, 7, '#c8d4f0', 'opacity=".7"') +
    city +
    haze(300, 470, 420, 70, '#ff9a4a', 0.25) +
    rough({ grain: [80, 14], height: 0.25, from: 235, seed: 7, fine: 2 }, horse) +
    flap +
    inside +
    ladder +
    garland +
    fingers +
    vignette(0.45, '#060420')
  )
}
