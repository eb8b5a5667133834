import { type Lamp, pose } from '../actors.ts'
import { grip } from '../bodies.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  grass,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  poly,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { rough } from '../surface.ts'

/** In a misty graveyard a blonde cheerleader sits on a headstone with her pompons beside her and twirls a wooden stake; behind her back a pale hand and a head with yellow eyes come out of a grave. */
export default function cheerleaderOnTheHeadstone(): string {
  const r = dice(1997),
    lamp: Lamp = { from: [0.7, -0.7], rim: '#e8ffe0', shade: '#10203c', depth: 0.55, edge: 0.95 },
    moon = { from: 310, sun: '#e4ffe0', shade: '#0c1830', lit: 0.7, dim: 0.9 }
  const stone = (x: number, y: number, w: number, h: number, c: string, turn = 0, cross = false) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      blur(6, oval(0, 2, w * 0.7, 7, '#081428', 'opacity=".7"')),
      round(
        moon,
        w * 0.07,
        cross
          ? shape(
              `M${-w * 0.12} 0V${-h * 0.6}H${-w * 0.42}V${-h * 0.78}H${-w * 0.12}V${-h}H${w * 0.12}V${-h * 0.78}H${w * 0.42}V${-h * 0.6}H${w * 0.12}V0Z`,
              c,
            )
          : shape(`M${-w / 2} 0V${-h + w * 0.4}A${w / 2} ${w * 0.4} 0 0 1 ${w / 2} ${-h + w * 0.4}V0Z`, c),
      ),
      cross
        ? ''
        : many(3, i =>
            line(`M${-w * 0.26} ${-h * 0.6 + i * h * 0.12}H${w * (0.26 - i * 0.06)}`, dark(c, 0.45), 2.4),
          ),
    )
  // ---- who gets up in the background: earth, a clawed hand, a brow with ridges ----
  const ghoul = '#a8bcb0'
  const riser = group(
    'translate(712 404)',
    blur(8, oval(0, 6, 130, 18, '#060e20', 'opacity=".8"')),
    round(moon, 9, shape(soft('-86,30! -74,-30 -46,-62 0,-72 46,-62 74,-28 88,30!'), '#2c2a40')),
    shape(soft('-20,-56! 0,-10 20,-56!'), '#8a98a0'),
    group(
      'translate(-4 -124) scale(8.4)',
      face({
        skin: ghoul,
        hair: '#1c1a2c',
        style: 'receding',
        eyes: 'wide',
        iris: '#ffd02a',
        worry: -1.6,
        mouth: 'laugh',
        turn: -0.5,
        gaze: [0.7, 0.1],
        age: 1,
        jaw: 0.94,
      }),
      // Fangs and the ridges of his brow.
      shape('M-1.9 4.4L-1.5 6.4L-1.1 4.5ZM.5 4.5L.9 6.4L1.3 4.4Z', '#ffffff'),
      line('M-3.8-2.6Q-1.4-4.4-.9-2.2M1.8-2.6Q.2-4.4-.2-2.2M-3-4Q-1-5.2 1.4-4', '#5a6e70', 0.5),
    ),
    // One arm leans on the edge, the other reaches for her.
    round(
      moon,
      7,
      shape(
        ribbon(
          [
            [-58, -20],
            [-112, -52],
            [-128, -126],
          ],
          [44, 38, 28],
          18,
          true,
        ),
        '#2c2a40',
      ),
    ),
    group(
      'translate(-130 -134) rotate(-14)',
      many(4, i => {
        const a = -0.62 + i * 0.36,
          [x, y] = [Math.sin(a) * 30, -18 - Math.cos(a) * 14],
          [tx, ty] = [x + Math.sin(a - 0.2) * 42, y - Math.cos(a - 0.2) * 42]
        return (
          round(
            moon,
            2.4,
            shape(
              ribbon(
                [
                  [x * 0.6, y + 10],
                  [(x + tx) / 2 + 3, (y + ty) / 2],
                  [tx, ty],
                ],
                [12, 10, 6],
                10,
                true,
              ),
              ghoul,
            ),
          ) +
          shape(
            poly([
              [tx - 3.4, ty + 2],
              [tx + 3.4, ty + 2],
              [tx - 3, ty - 14],
            ]),
            '#3a3448',
          )
        )
      }),
      round(moon, 4, shape(soft('-22,4 -20,-26 0,-34 22,-26 18,4 0,12'), ghoul)),
      round(
        moon,
        2.4,
        shape(
          ribbon(
            [
              [16, -6],
              [34, -18],
              [36, -38],
            ],
            [12, 10, 6],
            10,
            true,
          ),
          ghoul,
        ),
      ),
      shape('M33-38L40-36L32-52Z', '#3a3448'),
    ),
  )
  const clods = many(30, () => {
    const x = 712 + (r() - 0.5) * 250,
      y = 414 + r() * 26,
      s = 5 + r() * 13
    return round(moon, 2, oval(x, y, s * 1.3, s, r() < 0.5 ? '#4a3c44' : '#32303e'))
  })

  // ---- the headstone she sits on ----
  const seat = rough(
      { grain: [60, 44], height: 0.7, from: 315, seed: 4 },
      shape('M196 560L204 350Q206 318 240 316H470Q504 318 506 350L516 560Z', '#8a9ca4'),
    ),
    carving =
      line('M262 392H450M290 420H422M262 448H450', '#4a5c6c', 5) +
      line('M355 340V376M340 352H370', '#4a5c6c', 6) +
      line('M214 350Q216 328 242 326H468', '#eafff0', 3, 'opacity=".7"') +
      shape(soft('196,560! 200,460 226,480 240,520 270,530 290,560!'), '#3a6a4a', 'opacity=".8"') +
      line('M420 318l-12 34l16 20l-10 30', '#3a4a5c', 2.6)
  const maroon = '#9a2038',
    gold = '#f4b83a'
  const pompon = (x: number, y: number, s: number) => {
    const q = dice(x)
    return (
      blur(5, oval(x, y + s * 0.8, s, s * 0.22, '#060e20', 'opacity=".7"')) +
      many(110, i => {
        const a = q() * 6.28,
          l = s * (0.7 + q() * 0.5)
        return line(
          `M${x} ${y}q${(Math.cos(a) * l * 0.5).toFixed(1)} ${(Math.sin(a) * l * 0.4 - 8).toFixed(1)} ${(Math.cos(a) * l).toFixed(1)} ${(Math.sin(a) * l * 0.8).toFixed(1)}`,
          [maroon, gold, '#ffffff', light(maroon, 0.2)][i % 4]!,
          3.4,
        )
      })
    )
  }
  const stake = group(
    'rotate(8) scale(1.7 1)',
    round(moon, 4, shape('M-10-118L0-176L10-118L12 92Q0 100-12 92Z', '#c89260')),
    line('M-3-128L-4 88M4-120L5 84', '#8a5a3c', 2),
    shape('M-10-118L0-176L10-118Q0-108-10-118Z', '#f0cc98'),
  )
  const skin = '#fbd4b4',
    pleats = soft('318,276! 386,276! 406,320 408,352! 390,372 352,378 314,374 280,350! 300,318')
  /** A bare leg by thigh and shin, with sock and white shoe; the foot points down by `turn` degrees. */
  const leg = (thigh: string, shin: string, turn: number) => {
    const way = points(shin),
      [x, y] = way.at(-1)!
    return (
      round(
        moon,
        5,
        shape(ribbon(points(thigh), [46, 44, 38], 12, true), skin),
        oval(way[0]![0], way[0]![1], 19, 19, skin),
      ) +
      round(moon, 5, shape(ribbon(way, [37, 35, 20], 16, true), skin)) +
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        round(moon, 3, rect(-12, -16, 24, 22, '#fff4ec', 'rx="5"')),
        line('M-11-9H11', maroon, 3),
        round(moon, 3, shape(soft('-13,2! 13,2! 20,22 19,36 4,42 -13,38 -18,20'), '#ffffff')),
        line('M-8 12H9M-9 19H11', '#8aa0b0', 2),
      )
    )
  }
  const head = face({
    skin: '#fbd4b4',
    hair: '#f4d070',
    style: 'bun',
    lips: '#d84a5c',
    mouth: 'wry',
    eyes: 'narrow',
    turn: 0.55,
    gaze: [1, -0.1],
    worry: -0.5,
    iris: '#4a8a6a',
  })
  return (
    sky([0, '#0c2038'], [0.35, '#1f5a5c'], [0.6, '#5aa07e'], [0.75, '#a8d09a']) +
    stars(5, 70, 200) +
    glow(800, 108, 300, '#e8ffd0', 0.9) +
    oval(800, 108, 62, 62, '#f8ffe4') +
    oval(782, 92, 13, 11, '#d4e8c4') +
    oval(820, 122, 17, 13, '#d4e8c4') +
    oval(796, 134, 8, 6, '#d4e8c4') +
    ridge(4, 330, 50, '#2c6a64', '#3a7a6c') +
    bareTree(70, 400, 400, 40, '#10283c', 3, 0.12) +
    bareTree(926, 390, 340, 28, '#143246', 7, -0.14) +
    // A mausoleum and rows of stones in the mist.
    group(
      'translate(560 330)',
      rect(-62, -92, 124, 96, '#2a5660'),
      shape('M-76-90L0-132L76-90Z', '#34666c'),
      rect(-20, -62, 40, 66, '#10283c'),
      many(4, i => rect(-58 + i * 34, -88, 9, 90, '#4a8484')),
    ) +
    many(9, i =>
      stone(
        [40, 130, 210, 420, 480, 640, 850, 905, 330][i]!,
        344 + (i % 3) * 10,
        34 + (i % 3) * 6,
        50 + (i % 4) * 10,
        '#4a7a80',
        (i % 5) * 4 - 8,
        i % 4 === 1,
      ),
    ) +
    fog(350, 80, '#b8e0b8', 0.5) +
    shape(
      soft('-20,380! 200,362 480,372 760,358 980,372! 980,560! -20,560!'),
      linear(0, 360, 0, 540, [0, '#3a7a5a'], [0.5, '#1c4a48'], [1, '#0c2434']),
    ) +
    stone(880, 442, 84, 128, '#5a8088', 7) +
    stone(104, 446, 80, 118, '#5a8088', -6, true) +
    riser +
    clods +
    grass(3, 448, 26, '#1f5a4c', 130) +
    fog(470, 50, '#9ad0b0', 0.35) +
    seat +
    carving +
    // She sits there with her legs crossed, quite at ease.
    figure(352, 322, 470, pose(-3, [-40, -8], [36, 150, 1, 0.9], [0, 0], [0, 0]), {
      on: 'hips',
      bust: true,
      lamp,
      top: '#fff4ec',
      legs: maroon,
      skin,
      waist: 0.78,
      head: 1.14,
      face: head,
      behind: tresses(
        '#f0c860',
        [
          '-4,-18 -9,-8 -9.6,4 -9,17',
          '-1,-19 -4,-8 -5,6 -5,20',
          '1,-19 4,-8 5,6 5,20',
          '4,-18 9,-8 9.6,4 9,17',
        ],
        { count: 44, width: 2.4, stray: 1 },
      ),
      chest:
        line('M-7.4 9H7.4', maroon, 2.6) +
        line('M-7.6 7.2H7.6M-7.2 10.8H7.2', gold, 0.8) +
        shape('M-4-.6L0 7L4-.6Z', skin) +
        line('M-4.4-.6L0 8L4.4-.6', maroon, 1.2) +
        line('M0 2V5.6M-1.2 3.2H1.2', '#e8f0ff', 0.6),
    }) +
    leg('338,326 312,350 298,376', '298,376 292,430 286,484', 12) +
    leg('372,326 350,346 322,358', '322,358 356,404 396,440', -38) +
    round(moon, 6, shape(pleats, maroon)) +
    line(
      'M324 290Q306 330 292 362M342 292Q334 336 322 374M362 292Q362 338 354 376M380 290Q390 330 388 366',
      dark(maroon, 0.45),
      3,
      'opacity=".7"',
    ) +
    line('M282 352Q316 382 352 378Q388 376 406 356', gold, 5) +
    pompon(170, 492, 50) +
    pompon(552, 508, 52) +
    group(
      'translate(480 176) scale(-.5 .5)',
      grip({ ...moon, from: 230, dim: 0.34, shade: '#8a3a4a' }, '#fbd4b4', stake, '#d84a5c'),
    ) +
    haze(800, 500, 220, 40, '#b8e8c0', 0.3) +
    vignette(0.5, '#040c20')
  )
}
