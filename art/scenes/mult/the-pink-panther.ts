import { define } from '../../kit/paint.ts'
import { limb } from '../folk.ts'
import {
  clip,
  dice,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const PINK = '#ff78b4',
  BLUE = '#3f9ae8',
  INK = '#2a2140'

/** One line of ink round everything in `body`. */
const inked = (...body: string[]) =>
  `<g filter="${define(
    `<filter x="-5%" y="-5%" width="110%" height="110%"><feMorphology in="SourceAlpha" operator="dilate" radius="1.7" result="fat"/><feFlood flood-color="${INK}"/><feComposite in2="fat" operator="in" result="edge"/><feMerge><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/></feMerge></filter>`,
  )}">${body.join('')}</g>`

/** A house with nothing in it but white: a little man with a big nose paints one column blue and does not see that behind his back a slender cat turns the others pink. */
export default function pinkOrBlue(): string {
  const r = dice(52)
  /** Paint in flat, quick strokes that miss the edge here and there, as on a hurried drawing. */
  const wash = (d: string, color: string, dx = 5, dy = -4) => group(`translate(${dx} ${dy})`, shape(d, color))
  /** A column of the house; `wet` is how far down it is painted. */
  const column = (x: number, k: number, paint = '', wet = 1) => {
    const w = 62 * k,
      top = 232 - 214 * k,
      foot = 262 + 226 * k,
      shaft = `M${x - w * 0.44} ${top + 22 * k}H${x + w * 0.44}L${x + w * 0.5} ${foot - 20 * k}H${x - w * 0.5}Z`,
      end = top + 22 * k + (foot - top - 42 * k) * wet,
      drips = many(7, i => {
        const px = x - w * 0.5 + (i + 0.5) * (w / 7),
          l = (10 + r() * 34) * k
        return rect(px - w / 15, end - 4, w / 7.5, l, paint || '#fff', `rx="${(w / 15).toFixed(1)}"`)
      })
    return (
      // Its shadow leans over the floor to the right.
      shape(
        `M${x - w * 0.6} ${foot}H${x + w * 0.6}L${x + w * 3.4} ${foot + 66 * k}H${x + w * 2}Z`,
        '#c8c4e4',
        'opacity=".55"',
      ) +
      shape(shaft, '#ffffff') +
      (paint
        ? clip(
            shaft,
            wash(`M${x - w} ${top}H${x + w}V${end}H${x - w}Z`, paint, 0, 0),
            wet < 1 ? drips : '',
            many(5, i =>
              line(
                `M${x - w * 0.36 + i * w * 0.18} ${top + 24 * k + r() * 40}V${end - 20 - r() * 60}`,
                light(paint, 0.35),
                3 * k,
                'opacity=".6"',
              ),
            ),
          )
        : '') +
      rect(x + w * 0.2, top + 22 * k, w * 0.27, foot - top - 42 * k, INK, 'opacity=".1"') +
      line(shaft, INK, 2.6 * k) +
      [
        [top, 1.36, 12],
        [top + 11 * k, 1.14, 12],
        [foot - 21 * k, 1.2, 10],
        [foot - 11 * k, 1.44, 12],
      ]
        .map(([y, a, h]) =>
          rect(
            x - (w * a!) / 2,
            y!,
            w * a!,
            h! * k,
            '#fffdf6',
            `stroke="${INK}" stroke-width="${(2.6 * k).toFixed(1)}" rx="${3 * k}"`,
          ),
        )
        .join('')
    )
  }
  // ---- the room: pale planes, a staircase that goes nowhere, a window with the only colour of the day ----
  const room =
    rect(0, 0, W, H, '#f8f4ff') +
    shape('M0 0H960V60L700 132H300L0 44Z', linear(0, 0, 0, 132, [0, '#e4def6'], [1, '#f4f0fc'])) +
    shape('M300 132H700V318H300Z', '#ece6fa') +
    shape('M0 44L300 132V318L0 430Z', linear(0, 0, 300, 0, [0, '#ffffff'], [1, '#f0ecfa'])) +
    shape('M960 60L700 132V318L960 430Z', linear(700, 0, 960, 0, [0, '#d8d0f0'], [1, '#e8e2f8'])) +
    shape('M300 318H700L960 430V560H0V430Z', linear(0, 318, 0, H, [0, '#f4ecf4'], [1, '#fff8f0'])) +
    line(
      'M0 44L300 132H700L960 60M300 132V318M700 132V318M0 430L300 318H700L960 430',
      INK,
      2,
      'opacity=".55"',
    ) +
    many(9, i => line(`M${340 + i * 40} 318L${(i - 4) * 150 + 480} 560`, '#d8cce8', 2)) +
    many(4, i =>
      line(
        `M${300 - [20, 70, 150, 260][i]!} ${318 + [9, 30, 64, 110][i]!}H${700 + [20, 70, 150, 260][i]!}`,
        '#d8cce8',
        2,
      ),
    ) +
    // The window throws a slanted patch of yellow on the floor.
    wash('M440 166H560V270H440Z', '#ffe070', 6, -5) +
    line('M440 166H560V270H440ZM500 166V270M440 218H560', INK, 3) +
    shape('M520 336L620 336L760 420H610Z', '#ffe98a', 'opacity=".8"') +
    line('M568 336L685 420M560 374H688', '#f8f0ff', 5) +
    many(5, i =>
      shape(
        `M${734 + i * 34} ${300 - i * 17}H${772 + i * 34}V${400 - i * 4}H${734 + i * 34}Z`,
        i % 2 ? '#f4f0fc' : '#ffffff',
        `stroke="${INK}" stroke-width="1.6" stroke-opacity=".5"`,
      ),
    )

  // ---- the cat: mostly tail and legs, his head behind the column, one paw with a brush round it ----
  const cat =
    // The tail writes a question mark in the air.
    shape(
      ribbon(
        points('-20,-150 -74,-120 -104,-170 -92,-240 -130,-286 -176,-262 -172,-216 -146,-214'),
        [15, 14, 13, 12, 12, 12, 13, 15],
        60,
        true,
      ),
      PINK,
    ) +
    oval(-146, -214, 9, 9, PINK) +
    limb('-14,-140 -56,-84 -26,-26', [31, 24, 17], mix(PINK, '#c83a8a', 0.3)) +
    shape(soft('-40,-24 -14,-30 18,-10 22,4! -36,4! -44,-8'), mix(PINK, '#c83a8a', 0.3)) +
    limb('6,-140 44,-92 28,-34', [32, 25, 18], PINK) +
    shape(soft('16,-40 40,-38 66,-14 74,0! 14,0! 10,-18'), PINK) +
    shape(soft('-24,-128 -30,-190 -18,-252 10,-268 34,-250 34,-190 26,-130 0,-116'), PINK) +
    shape(soft('6,-134 8,-190 16,-244 30,-240 30,-186 22,-136'), light(PINK, 0.5)) +
    limb('10,-262 22,-296', [20, 19], PINK) +
    shape(soft('-4,-336 -20,-372 -8,-382 22,-350'), PINK) +
    shape(soft('-4,-344 -12,-368 -6,-372 10,-350'), '#ffc0d8') +
    shape(soft('-14,-300 -18,-326 4,-348 36,-348 62,-330 70,-306 58,-292 20,-286'), PINK) +
    shape(soft('20,-340 30,-378 44,-376 48,-336'), PINK) +
    limb('-12,-250 -54,-228 -62,-192', [17, 15, 13], PINK) +
    limb('-62,-192 -50,-172 -30,-176', [13, 12, 15], PINK)
  const brush = (turn: number, c: string) =>
    group(
      `rotate(${turn})`,
      rect(-5, -40, 10, 46, '#d8945a', 'rx="4"'),
      rect(-13, -56, 26, 18, '#c8c4e0'),
      shape(soft('-13,-56! 13,-56! 15,-78 6,-92 0,-82 -8,-92 -15,-76'), c),
    )
  const can = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      oval(8, 2, 38, 7, '#c8c4e4', 'opacity=".7"'),
      shape('M-30-46H30L27 0Q0 9-27 0Z', '#e4e0f4', `stroke="${INK}" stroke-width="2.6"`),
      oval(0, -46, 30, 8, c, `stroke="${INK}" stroke-width="2.6"`),
      shape(soft('-26,-44! -18,-30 -12,-16 -4,-26 6,-30 10,-8 18,-24 26,-42! 0,-38'), c),
      line('M-30-46Q0-96 30-46', INK, 2.6),
    )

  // ---- the little man: overalls, cap, moustache, and a nose to lean on ----
  const skin = '#ffd8b8',
    man =
      limb('-12,-44 -14,-12', [22, 19], '#fffdf8') +
      limb('14,-44 18,-12', [22, 19], '#fffdf8') +
      shape(soft('-34,2! -32,-12 -8,-14 -2,2!'), INK) +
      shape(soft('6,2! 6,-14 30,-12 38,2!'), INK) +
      shape(
        soft('-30,-34 -34,-76 -20,-104 22,-104 36,-76 32,-34 0,-26'),
        '#fffdf8',
        `stroke="${INK}" stroke-width="2.6"`,
      ) +
      line('M-14-104V-66H18V-104M-14-66Q2-56 18-66', INK, 2.4) +
      limb('-22,-92 -46,-70 -44,-44', [15, 13, 11], '#fffdf8') +
      oval(-44, -36, 8, 8, skin) +
      shape(soft('-26,-110 -28,-136 0,-150 28,-136 30,-112 0,-100'), skin) +
      shape(
        soft('24,-132 52,-140 70,-126 62,-110 34,-108'),
        light('#ff9a8a', 0.3),
        `stroke="${INK}" stroke-width="2"`,
      ) +
      shape(soft('18,-112 34,-106 52,-104 44,-94 24,-94 10,-102'), INK) +
      oval(16, -130, 3, 4, INK) +
      line('M8-140L24-142', INK, 3.4) +
      oval(-16, -124, 6, 8, mix(skin, '#d8806a', 0.4)) +
      shape(
        soft('-31,-136 -28,-162 0,-174 26,-164 30,-142 0,-146'),
        '#ffffff',
        `stroke="${INK}" stroke-width="2.6"`,
      ) +
      shape(soft('18,-146 50,-148 48,-138 20,-138'), BLUE) +
      limb('20,-92 54,-104 84,-122', [15, 13, 11], '#fffdf8') +
      group('translate(92 -126)', brush(64, BLUE), oval(0, 0, 8.5, 8.5, skin))
  const steps = (x: number, y: number, k: number, c: string, turn: number) =>
    group(
      `translate(${x} ${y}) scale(${k} ${k * 0.5}) rotate(${turn})`,
      oval(0, 0, 13, 15, c),
      [-13, -4.5, 4.5, 13].map((a, i) => oval(a, -20 + (i % 3 ? -3 : 3), 5, 6, c)).join(''),
    )
  return (
    room +
    column(352, 0.42, PINK) +
    column(448, 0.4, PINK) +
    column(560, 0.4, BLUE) +
    column(650, 0.42, PINK) +
    column(110, 0.98, PINK) +
    group('translate(270 470) scale(1.04)', inked(cat)) +
    inked(limb('300,214 380,226 400,262 392,292', [17, 16, 15, 14], PINK)) +
    column(352, 0.92, PINK, 0.62) +
    // His paw comes round the wet column.
    inked(
      group('translate(394 298)', brush(-52, PINK), shape(soft('-14,-8 0,-15 14,-8 15,8 0,15 -13,8'), PINK)),
    ) +
    line('M388 292v10M396 290v12', INK, 2) +
    // Whiskers on the other side.
    line('M383 158L420 148M383 166L424 166M383 174L418 184', INK, 2) +
    can(214, 498, 0.9, PINK) +
    column(800, 0.98, BLUE, 0.5) +
    group('translate(648 494) scale(1.26)', inked(man)) +
    can(560, 506, 0.96, BLUE) +
    // Pink paw marks lead once round the little man.
    [
      [450, 484, 0.8, 60],
      [500, 452, 0.7, 70],
      [560, 430, 0.62, 80],
      [640, 424, 0.58, 96],
      [716, 440, 0.66, 120],
      [884, 486, 0.84, 140],
    ]
      .map(([x, y, k, t]) => steps(x!, y!, k!, PINK, t!))
      .join('') +
    scatter(5, 26, q => {
      const left = q() < 0.5
      return oval(
        (left ? 150 : 640) + q() * 240,
        500 + q() * 30,
        2 + q() * 5,
        1.4 + q() * 2.4,
        left ? PINK : BLUE,
      )
    }) +
    vignette(0.16, '#5a3a8a')
  )
}
