import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  glow,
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
  shape,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'

/** A desert road in hard sun: a yellow sports car with black stripes has unfolded into a kneeling giant; a boy drops his bicycle and gapes. */
export default function unfoldingCar(): string {
  const r = dice(141),
    lamp: Lamp = { from: [-0.7, -0.7], rim: '#fffbd8', shade: '#4a2040', depth: 0.6, edge: 0.95 },
    steel = '#6a7490',
    yellow = '#ffc01c'
  const plate = (d: string, c: string, size = 3) => {
    const p = points(d),
      ys = p.map(q => q[1])
    return lit(
      lamp,
      size,
      shape(poly(p), linear(0, Math.min(...ys), 0, Math.max(...ys), [0, light(c, 0.2)], [1, dark(c, 0.12)])),
    )
  }
  const rod = (d: string, w: number, c = steel) => {
    const p = points(d)
    return (
      lit(lamp, 2, shape(ribbon(p, [w, w * 0.86], 8), c)) +
      many(3, i =>
        line(
          `M${p[0]![0] + (i - 1) * w * 0.2} ${p[0]![1]}L${p.at(-1)![0] + (i - 1) * w * 0.2} ${p.at(-1)![1]}`,
          dark(c, 0.4),
          1.6,
        ),
      )
    )
  }
  const joint = (x: number, y: number, s: number) =>
    lit(lamp, 2, oval(x, y, s, s, steel)) +
    oval(x, y, s * 0.6, s * 0.6, '#39415c') +
    oval(x, y, s * 0.26, s * 0.26, '#c8d4e8')
  const wheel = (x: number, y: number, rx: number, ry: number) =>
    lit(lamp, 2, oval(x, y, rx, ry, '#2a2438')) +
    oval(x, y, rx * 0.66, ry * 0.66, '#c8d0e4') +
    many(5, i =>
      line(
        `M${x} ${y}L${x + Math.cos(i * 1.257 + 0.4) * rx * 0.6} ${y + Math.sin(i * 1.257 + 0.4) * ry * 0.6}`,
        '#4a5270',
        5,
      ),
    ) +
    oval(x, y, rx * 0.16, ry * 0.16, '#2a2438')
  const fist = (x: number, y: number, s: number, turn = 0) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      plate('-34,-26 30,-28 38,8 28,30 -30,30 -38,6', '#4a5270'),
      many(4, i =>
        plate(`${-34 + i * 17},4 ${-20 + i * 17},4 ${-20 + i * 17},30 ${-33 + i * 17},30`, '#7a86a4', 1.6),
      ),
      plate('24,-14 44,-2 40,18 26,14', '#7a86a4', 1.6),
    )
  // Door wings, still swinging out.
  const wings =
    plate('352,176 206,92 188,136 214,196 338,222', yellow) +
    plate('322,176 232,122 222,146 238,176 318,198', '#3a4a6c', 1.6) +
    plate('566,168 716,76 738,118 716,184 584,216', yellow) +
    plate('600,168 694,108 706,134 690,166 604,192', '#3a4a6c', 1.6)
  const legs =
    rod('420,352 352,396', 46) +
    plate('330,330 400,336 402,396 330,420 300,380', yellow) +
    rod('330,400 372,470', 40) +
    plate('296,410 352,396 392,462 356,500 286,498', yellow) +
    plate('278,482 400,482 412,508 262,508', '#4a5270') +
    wheel(302, 452, 29, 36) +
    joint(338, 398, 21) +
    rod('510,352 592,350', 48) +
    plate('520,312 616,306 640,352 606,384 520,376', yellow) +
    plate('586,366 654,348 670,470 594,482', yellow) +
    plate('604,384 640,376 650,440 612,452', '#2c2840', 1.6) +
    plate('574,474 690,462 712,506 562,508', '#4a5270') +
    wheel(680, 426, 27, 38) +
    joint(620, 352, 23)
  const trunk =
    plate('414,280 516,280 530,350 500,376 428,376 398,350', '#4a5270') +
    many(5, i => line(`M${424 + i * 20} 284L${430 + i * 17} 370`, '#8a96b4', 5)) +
    plate('398,344 532,344 512,386 420,386', yellow) +
    // The bonnet has become a chest: stripes, grille, head lamps.
    plate('330,164 464,176 456,282 396,290 338,250', yellow, 4) +
    plate('596,158 466,176 474,282 534,290 588,244', yellow, 4) +
    plate('406,170 436,173 434,286 410,288', '#2c2840', 1) +
    plate('524,168 494,172 496,286 520,288', '#2c2840', 1) +
    plate('396,278 534,278 522,306 408,306', '#2c2840', 2) +
    line('M410 286H520M412 295H518', '#8a96b4', 3) +
    lit(lamp, 2, oval(364, 230, 24, 20, '#e8f4ff'), oval(564, 226, 24, 20, '#e8f4ff')) +
    glow(364, 230, 62, '#fffbd0', 0.85) +
    glow(564, 226, 62, '#fffbd0', 0.85) +
    line('M340 182L390 178M590 176L540 178', '#fff6c0', 4)
  const head =
    rod('466,172 466,150', 36) +
    plate('424,92 438,58 494,58 508,92 502,140 482,164 450,164 430,140', yellow) +
    plate('452,42 480,42 486,88 446,88', '#2c2840', 2) +
    plate('420,72 408,42 424,56 432,96', '#4a5270', 2) +
    plate('512,72 524,42 508,56 500,96', '#4a5270', 2) +
    plate('440,102 492,102 486,146 474,158 458,158 446,146', '#8a96b4', 2) +
    line('M454 136H478M456 144H476M458 151H474', '#39415c', 2.4) +
    glow(452, 114, 26, '#5ce0ff', 1) +
    glow(480, 114, 26, '#5ce0ff', 1) +
    shape('M442 108L460 113L458 120L444 117ZM490 108L472 113L474 120L488 117Z', '#e8fcff')
  const arms =
    // One fist on the asphalt, the other arm flung back.
    joint(330, 186, 40) +
    rod('318,200 250,300', 42) +
    plate('336,142 286,152 262,206 306,238 352,204', yellow) +
    wheel(296, 178, 30, 34) +
    joint(246, 306, 25) +
    rod('244,312 226,432', 40) +
    plate('208,312 274,318 262,410 198,404', yellow) +
    plate('224,324 250,326 244,398 218,396', '#2c2840', 1.6) +
    fist(222, 458, 1.18) +
    joint(602, 180, 38) +
    rod('616,190 706,232', 40) +
    plate('586,138 636,142 668,190 628,232 586,204', yellow) +
    wheel(634, 176, 30, 34) +
    joint(712, 236, 24) +
    rod('716,234 782,148', 36) +
    plate('700,222 738,244 800,164 764,134', yellow) +
    fist(798, 126, 0.9, 222)
  const bike = (x: number, y: number) =>
    group(
      `translate(${x} ${y}) rotate(-58)`,
      many(
        2,
        i => `<circle cx="${i * 62 - 31}" cy="0" r="23" fill="none" stroke="#2a2438" stroke-width="4"/>`,
      ),
      line('M-31 0L-8-30L22-32L31 0M-8-30L2 0L22-32M-31 0H2M-12-36H-3M22-32L18-44H28', '#e83c3c', 4),
    )
  const boy = figure(832, 500, 132, pose(-8, [-60, -100], [62, 96], [-16, -10], [22, 4]), {
    view: 'front',
    lamp,
    skin: '#f0b890',
    hair: '#4a2c28',
    mood: 'shock',
    turn: -0.9,
    head: 1.2,
    top: '#3a8ad0',
    sleeves: 'short',
    legs: '#5c6484',
    shoes: '#fff0e0',
  })
  const mesa = (x: number, y: number, w: number, h: number, c: string) =>
    shape(
      soft(
        `${x - w},${y}! ${x - w * 0.62},${y - h * 0.5} ${x - w * 0.56},${y - h}! ${x + w * 0.5},${y - h * 0.96}! ${x + w * 0.58},${y - h * 0.5} ${x + w},${y}!`,
      ),
      linear(x - w, 0, x + w, 0, [0, light(c, 0.25)], [0.5, c], [1, dark(c, 0.25)]),
    ) +
    many(7, i =>
      line(
        `M${x - w * 0.5 + i * w * 0.15} ${y - h * 0.92}l-4 ${h * (0.3 + r() * 0.3)}`,
        dark(c, 0.2),
        3,
        'opacity=".4"',
      ),
    )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 380, [0, '#2c94a8'], [0.6, '#8ad4c8'], [1, '#fff0c0'])) +
    sun(104, 78, 32, '#fffef0', '#fff2b8') +
    cloud(790, 84, 280, '#ffffff', '#b8dcd4', 4, 0.85) +
    mesa(140, 392, 180, 110, '#d88a6a') +
    mesa(850, 392, 170, 160, '#d07a5c') +
    mesa(560, 392, 120, 64, '#e0a07c') +
    fog(384, 40, '#ffe8c0', 0.7) +
    rect(0, 388, W, 160, linear(0, 388, 0, 540, [0, '#f0bc84'], [1, '#b86a4c'])) +
    shape('M300 390H620L1120 545H-180Z', linear(0, 390, 0, 540, [0, '#8a7c94'], [1, '#4c4060'])) +
    dashes('M452 392L330 545', '#ffe08a', 7, '26 18') +
    line('M300 392L-170 540M620 392L1110 540', '#f4e8e0', 4) +
    // Skid marks and dust of the car that was.
    line('M560 396Q620 430 590 500M500 396Q520 440 430 500', '#2a2038', 13, 'opacity=".55"') +
    blur(
      14,
      many(12, i => oval(380 + i * 40, 470 - (i % 3) * 22, 56, 26, '#f4d8b0', 'opacity=".6"')),
    ) +
    oval(460, 506, 330, 16, '#2a1838', 'opacity=".6"') +
    wings +
    legs +
    trunk +
    arms +
    head +
    blur(
      8,
      many(10, i => oval(150 + i * 62, 512, 50, 12, '#f0d0a8', 'opacity=".7"')),
    ) +
    many(36, () => {
      const x = 140 + r() * 640,
        y = 60 + r() * 420,
        s = 3 + r() * 6
      return group(
        `translate(${x} ${y}) rotate(${r() * 90})`,
        shape(`M${-s}-2H${s}L${s * 0.5} 3H${-s}Z`, r() < 0.5 ? '#ffd75a' : '#6a7490'),
      )
    }) +
    oval(836, 502, 44, 5, '#2a1838', 'opacity=".5"') +
    bike(900, 484) +
    boy +
    vignette(0.42, '#3a1438')
  )
}
