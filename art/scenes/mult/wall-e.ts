import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  bulb,
  clip,
  curve,
  dark,
  dice,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

const dusk: Glow = { from: 300, sun: '#ffd09a', shade: '#22103c', lit: 0.7, dim: 0.8 },
  pearl: Glow = { from: 250, sun: '#ffffff', shade: '#4a5aa8', lit: 0.5, dim: 0.7 },
  edge: Lamp = { from: [0.5, -0.86], rim: '#ffd8a0', shade: '#1c0c30', edge: 0.9, depth: 0.45 },
  rust = '#c87a34'

/** Evening above towers of pressed rubbish, seen from behind: a little rusty box on tracks, wound about with coloured bulbs, dares to take the hand of a smooth white egg that floats beside it. A seedling grows in an old boot at their feet. */
export default function holdingHands(): string {
  const r = dice(8)
  // ---- the dead town: houses and towers of cubes ----
  const tower = (x: number, foot: number, cubes: number, rows: number, s: number, c: string) =>
    many(rows, row =>
      many(cubes - Math.floor(row / 5), i => {
        const tone = r() < 0.5 ? light(c, r() * 0.16) : dark(c, r() * 0.2),
          px = x + i * s + Math.floor(row / 5) * s * 0.5
        return (
          rect(px, foot - (row + 1) * s, s - 1, s - 1, tone) +
          line(
            `M${px + 2} ${foot - row * s - s * (0.3 + r() * 0.4)}h${s * 0.6}`,
            r() < 0.5 ? light(tone, 0.3) : dark(tone, 0.3),
            1.6,
            'opacity=".6"',
          )
        )
      }),
    )
  const town =
    sky([0, '#23205a'], [0.35, '#6a3a7a'], [0.62, '#e0705a'], [0.8, '#ffb86a']) +
    stars(5, 130, 230) +
    glow(560, 400, 460, '#ffc06a', 0.9) +
    [
      [30, 96, 210],
      [150, 60, 160],
      [700, 80, 240],
      [810, 70, 180],
      [900, 90, 280],
    ]
      .map(([x, w, h]) =>
        rect(x!, 420 - h!, w!, h! + 60, linear(0, 420 - h!, 0, 440, [0, '#7a4470'], [1, '#d87a60'])),
      )
      .join('') +
    fog(400, 60, '#ffb070', 0.4) +
    rect(0, 432, W, 60, linear(0, 432, 0, 480, [0, '#c86a5a'], [1, '#7a3a50'])) +
    tower(-20, 440, 9, 15, 22, '#7a4258') +
    tower(760, 440, 10, 19, 22, '#744058') +
    tower(590, 440, 6, 7, 18, '#a8585a') +
    fog(430, 40, '#ff9a60', 0.35, 5)
  // Bulbs on a cable from tower to tower.
  const colours = ['#ff5a4a', '#ffd04a', '#4ad88a', '#4ab8ff', '#ff8ad0']
  const garland = (at: string, count: number, s: number) =>
    line(curve(points(at)), '#2a1838', 3) +
    sample(points(at), count)
      .slice(1, -1)
      .map(([x, y], i) => bulb(x, y + s * 1.5, s, colours[i % 5]!, true))
      .join('')
  // ---- the edge they sit on: a roof of pressed cubes ----
  const ledge =
    rough(
      { grain: [60, 26], height: 0.7, seed: 4 },
      shape('M-10 476H970V560H-10Z', linear(0, 470, 0, H, [0, '#8a4a44'], [1, '#3a1c3a'])),
    ) +
    line('M-10 477H970', '#ffb87a', 3, 'opacity=".8"') +
    many(11, i => line(`M${i * 96 - 20} 480V560`, '#2a1230', 4, 'opacity=".5"'))

  // ---- the little box on tracks ----
  const track = (x: number) => {
    const d = soft(`${x - 34},480! ${x - 36},400 ${x - 20},362 ${x + 20},362 ${x + 36},400 ${x + 34},480!`)
    return (
      lit(edge, 2.4, shape(d, '#4a3444')) +
      clip(
        d,
        many(10, i =>
          rect(
            x - 30,
            366 + i * 12.4,
            60,
            7,
            linear(x - 30, 0, x + 30, 0, [0, '#3a2638'], [0.7, '#8a6a6a'], [1, '#5a4050']),
          ),
        ),
      )
    )
  }
  const box = soft('224,240! 330,234 424,240! 430,330 424,424! 330,430 224,424! 218,330')
  const eyes = group(
    'translate(330 146) rotate(9)',
    // Two barrels that droop to the sides; one lens looks over to her.
    [-1, 1]
      .map(s =>
        group(
          `translate(${s * 46} 0) rotate(${s * 13})`,
          round(dusk, 8, shape(soft('-42,-26 -20,-42 22,-42 42,-26 44,14 26,36 -26,36 -44,14'), '#8a8294')),
          round(dusk, 5, shape(soft('-28,-16 -10,-26 12,-26 28,-14 28,10 16,22 -16,22 -28,10'), '#6a6278')),
          line('M-16-8H16M-16 2H16M-16 12H16', '#2a1c38', 3.4),
        ),
      )
      .join(''),
    round(dusk, 4, shape(soft('86,-34! 104,-30 110,0 104,26 88,32! 96,0'), '#3a3048')),
    shape(soft('98,-22 106,0 98,18 94,0'), '#8ae8ff', 'opacity=".9"'),
    round(dusk, 3, rect(-12, -10, 24, 26, '#5a5068')),
  )
  const robot =
    haze(330, 484, 170, 14, '#1c0c28', 0.8) +
    shape('M230 400H424V470Q330 440 230 470Z', '#2a1838') +
    track(216) +
    track(436) +
    lit(edge, 2, rect(316, 176, 12, 70, '#6a6074'), rect(334, 176, 12, 70, '#564c64')) +
    many(6, i => line(`M314 ${186 + i * 9}H348`, '#2a1c38', 2.4)) +
    rough({ grain: [46, 60], height: 0.55, seed: 7 }, round(dusk, 12, shape(box, rust))) +
    clip(
      box,
      line('M222 290H428M222 396H428', dark(rust, 0.5), 3.4),
      rect(252, 306, 150, 74, '#8a4a2c', 'rx="8"'),
      line('M262 318H392M262 330H392M262 342H392M262 354H392M262 366H392', '#4a2430', 4.4),
      many(9, i =>
        shape(
          `M${232 + i * 22} 288L${243 + i * 22} 262H${254 + i * 22}L${243 + i * 22} 288Z`,
          i % 2 ? '#3a2230' : '#ffc83a',
          'opacity=".85"',
        ),
      ),
      scatter(5, 26, q =>
        oval(
          220 + q() * 210,
          240 + q() * 190,
          3 + q() * 12,
          2 + q() * 6,
          q() < 0.5 ? '#7a3a24' : '#e8a060',
          'opacity=".5"',
        ),
      ),
    ) +
    many(
      4,
      i =>
        oval(i % 2 ? 414 : 236, i > 1 ? 412 : 252, 5, 5, '#5a3028') +
        oval((i % 2 ? 414 : 236) + 1, (i > 1 ? 412 : 252) - 1.5, 2, 2, '#ffd8a0'),
    ) +
    eyes +
    garland('222,258 280,300 360,300 432,262', 8, 6) +
    garland('220,372 290,412 370,404 430,360', 8, 6)

  // ---- the white egg: head turned, so that one blue eye shows ----
  const egg = soft('640,212 706,224 738,270 736,340 700,412 650,440 600,412 562,340 556,270 580,224')
  const lady =
    haze(648, 486, 110, 12, '#8ad8ff', 0.7) +
    glow(648, 330, 240, '#b8e8ff', 0.4) +
    round(pearl, 24, shape(egg, '#f4f4ff')) +
    line('M648 236V330M610 262Q648 280 688 262', '#b0b8dc', 2.4, 'opacity=".8"') +
    round(pearl, 10, limb('734,262 766,330 752,398', [34, 38, 12], '#eef0ff')) +
    group(
      'translate(640 146) rotate(-9)',
      round(pearl, 18, shape(soft('0,-62 52,-48 74,-6 70,34 30,50 -30,50 -70,34 -74,-6 -52,-48'), '#f8f8ff')),
      shape(soft('-30,-38! -56,-30 -72,-4 -68,26 -46,34! -34,16 -28,-8'), '#141a34'),
      line('M-62 4Q-52-14-40 0', '#6ae0ff', 9),
      line('M-62 4Q-52-14-40 0', '#e0faff', 3),
    )
  // ---- the two hands ----
  const hands =
    lit(edge, 2, shape(ribbon(points('420,318 452,334 486,326'), [30, 27, 24], 12), '#7a7084')) +
    line('M432 310L438 336M446 314L452 340M462 314L466 340', '#2a1c38', 3) +
    round(dusk, 4, shape(soft('476,296! 494,300 496,350 478,356! 470,326'), '#6a6078')) +
    round(dusk, 4, shape(soft('490,344! 510,336 546,342! 548,358 516,362 492,360'), '#9a90a4')) +
    round(pearl, 7, limb('566,262 544,280 530,304', [36, 38, 30], '#f4f4ff')) +
    round(
      pearl,
      5,
      limb('524,300 508,318 500,336', [18, 16, 11], '#ffffff'),
      limb('532,304 520,326 514,344', [18, 16, 11], '#ffffff'),
      limb('540,306 534,328 530,344', [17, 15, 10], '#ffffff'),
    ) +
    round(dusk, 4, shape(soft('488,296! 512,288 540,300! 538,316 512,310 490,314'), '#a89eb0')) +
    glow(516, 322, 90, '#fff0b0', 0.5)

  // ---- boot and seedling ----
  const boot = group(
    'translate(70 76) scale(.855)',
    haze(524, 520, 90, 12, '#1c0c28', 0.8) +
      rough(
        { grain: 24, height: 0.5, seed: 2 },
        round(
          dusk,
          9,
          shape(
            soft('478,436! 504,430 532,436! 534,470 560,482 590,494 594,518! 478,520! 474,480'),
            '#7a4a34',
          ),
        ),
      ) +
      shape('M474 514H596V524H474Z', '#2a1626') +
      line('M508 448L530 452M508 460L532 464M512 472L540 474', '#f0d8b0', 3) +
      oval(505, 436, 27, 7, '#3a1c24') +
      line('M505 436Q502 412 508 398', '#5ac04a', 5) +
      round(
        { ...dusk, shade: '#0c4a3a' },
        4,
        shape(soft('508,400! 484,404 464,390 462,374! 488,372 504,384'), '#6ad84a'),
        shape(soft('508,402! 530,402 548,386 548,372! 524,374 510,388'), '#8aec5a'),
      ),
  )
  return (
    town +
    garland('-10,120 110,200 250,110', 9, 7) +
    garland('730,70 850,150 970,90', 8, 7) +
    ledge +
    lady +
    robot +
    hands +
    glow(504, 400, 60, '#c8ff8a', 0.45) +
    boot +
    scatter(9, 40, q => {
      const s = 1 + q() * 2
      return oval(q() * W, q() * 470, s, s, '#ffe0b0', 'opacity=".6"')
    }) +
    rect(0, 0, W, H, radial(500, 300, 620, [0.5, '#180a2c', 0], [1, '#180a2c', 0.5])) +
    vignette(0.25, '#180a2c')
  )
}
