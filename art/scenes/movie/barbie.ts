import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'

/** Past open-fronted doll's houses and plastic palms a blonde woman in gingham drives a pink convertible; a man on yellow skates pops up from the back seat. */
export default function pinkDrive(): string {
  const r = dice(140),
    pink = '#ff5fa8',
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffffff', shade: '#8a1c78', depth: 0.4, fine: 0.8 }
  const room = (x: number, y: number, w: number, h: number, paper: string, thing: string) =>
    rect(x, y, w, h, linear(x, y, x, y + h, [0, light(paper, 0.35)], [1, paper])) +
    many(Math.floor(w / 14), i => rect(x + 5 + i * 14, y, 5, h, '#ffffff', 'opacity=".25"')) +
    rect(x, y + h - 8, w, 8, '#ffd0e4') +
    thing
  const bed = (x: number, y: number) =>
    shape(
      soft(
        `${x},${y}! ${x},${y - 42} ${x + 13},${y - 54} ${x + 24},${y - 42} ${x + 35},${y - 54} ${x + 48},${y - 42} ${x + 48},${y}!`,
      ),
      '#e83c90',
    ) +
    rect(x, y - 20, 84, 14, '#ffffff') +
    rect(x, y - 12, 84, 12, '#ff8ac0') +
    oval(x + 22, y - 23, 15, 6, '#ffe0ee')
  const tub = (x: number, y: number) =>
    shape(soft(`${x},${y - 26}! ${x + 66},${y - 26}! ${x + 58},${y - 4} ${x + 8},${y - 4}`), '#ffffff') +
    many(6, i => oval(x + 8 + i * 10, y - 28, 8, 6, '#e0f8ff')) +
    line(`M${x + 60} ${y - 26}v-18h-9`, '#ffc23c', 4)
  const table = (x: number, y: number) =>
    line(`M${x} ${y - 26}H${x + 58}M${x + 29} ${y - 26}V${y}`, '#ffffff', 6) +
    rect(x - 14, y - 34, 6, 34, '#e83c90') +
    rect(x + 66, y - 34, 6, 34, '#e83c90') +
    oval(x + 29, y - 34, 9, 7, '#58d0d8')
  const wardrobe = (x: number, y: number) =>
    rect(x, y - 62, 70, 62, '#ffffff') +
    many(5, i =>
      shape(
        `M${x + 10 + i * 12} ${y - 56}l6 20h-12Z`,
        ['#ff5fa8', '#ffc23c', '#58d0d8', '#b87af0', '#ff8a5c'][i]!,
      ),
    )
  const house = (x: number, y: number, w: number, floors: string[], top: string) => {
    const h = 96
    return (
      lit(
        lamp,
        3,
        rect(x - 12, y - floors.length * h - 10, w + 24, floors.length * h + 10, pink),
        top === 'arch'
          ? shape(
              soft(
                `${x - 12},${y - floors.length * h - 8}! ${x + w * 0.16},${y - floors.length * h - 62} ${x + w * 0.5},${y - floors.length * h - 80} ${x + w * 0.84},${y - floors.length * h - 62} ${x + w + 12},${y - floors.length * h - 8}!`,
              ),
              '#e83c90',
            )
          : shape(
              `M${x - 24} ${y - floors.length * h - 8}L${x + w / 2} ${y - floors.length * h - 72}L${x + w + 24} ${y - floors.length * h - 8}Z`,
              '#e83c90',
            ),
      ) +
      floors.join('') +
      many(floors.length, i => rect(x - 12, y - (i + 1) * h - 10, w + 24, 10, '#ffffff')) +
      many(5, i => rect(x - 12 + (i * (w + 18)) / 4, y - 26, 6, 26, '#ffffff')) +
      rect(x - 12, y - 30, w + 24, 5, '#ffffff')
    )
  }
  const palm = (x: number, y: number, h: number) =>
    lit(
      lamp,
      2,
      shape(
        ribbon(
          [
            [x, y],
            [x + 8, y - h * 0.5],
            [x + 2, y - h],
          ],
          [20, 15, 11],
          10,
        ),
        '#ffb07a',
      ),
    ) +
    many(9, i => line(`M${x - 7 + i * 0.5} ${y - 14 - (i * h) / 10}q9 6 17-1`, '#d8703c', 3)) +
    many(7, i => {
      const a = -Math.PI + i * 0.52,
        l = 62
      return lit(
        lamp,
        1.6,
        shape(
          ribbon(
            [
              [x + 2, y - h],
              [x + Math.cos(a) * l * 0.6, y - h + Math.sin(a) * l * 0.75 - 8],
              [x + Math.cos(a) * l * 1.16, y - h + Math.sin(a) * l * 0.4 + 22],
            ],
            [10, 25, 3],
            12,
            true,
          ),
          i % 2 ? '#2cc8a0' : '#5ce0b4',
        ),
      )
    }) +
    oval(x - 4, y - h + 5, 7, 7, '#e83c90') +
    oval(x + 9, y - h + 6, 7, 7, '#ffc23c')
  const wheel = (x: number) =>
    oval(x, 446, 46, 46, '#5c2450') +
    oval(x, 446, 34, 34, '#ffffff') +
    oval(x, 446, 23, 23, '#ff8ac0') +
    many(8, i =>
      line(`M${x} 446L${x + Math.cos(i * 0.785) * 21} ${446 + Math.sin(i * 0.785) * 21}`, '#ffffff', 3),
    ) +
    oval(x, 446, 8, 8, '#ffe0a0')
  const check = (a: string, b: string) =>
    many(5, i => line(`M${-6 + i * 3} 0V33`, a, 1.1, 'opacity=".75"')) +
    many(10, i => line(`M-7 ${2 + i * 3.2}H7`, b, 1.1, 'opacity=".75"'))
  const she = figure(486, 440, 366, pose(-6, [58, 92], [52, 84], [80, 0], [80, 0], -2), {
    on: 'hips',
    bust: true,
    view: 'side',
    lamp,
    skin: '#f8c49c',
    hair: '#ffd75a',
    style: 'long',
    mood: 'smile',
    top: '#fff2f6',
    sleeves: 'short',
    legs: pink,
    waist: 0.78,
    chest: check(pink, pink),
    hat:
      line('M2.6-8.6Q-3-9.4-5.6-3', '#ff5fa8', 1.8) +
      shape(soft('-4,4 -9,6 -14,4 -20,9 -19,13 -12,11 -8,14 -3,10'), '#ffd75a') +
      line('M-5 8Q-11 7-17 10M-5-3Q-7 3-5 10', '#e8a030', 0.5) +
      shape(soft('1.4,-1.8! 5.8,-2 5.6,1.2 2,1.6'), '#e83c90') +
      line('M1.4-1.4L-2-.6', '#e83c90', 0.8),
  })
  const he = figure(322, 402, 360, pose(4, [-148, -162], [140, 168], [0, 0], [0, 0]), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#f0b080',
    hair: '#ffe48a',
    mood: 'smile',
    turn: 0.5,
    top: '#5ce0d0',
    sleeves: 'short',
    legs: pink,
    bulk: 1.1,
    chest: shape('M-7 4L7 12V18L-7 10Z', '#ffe63c') + shape('M-7 13L7 21V25L-7 17Z', '#e83c90'),
    hat: line('M-6-4.4Q0-6.4 6-4.4', '#ffe63c', 2),
    // A yellow skate in his hand.
    hold: [
      shape(soft('-5,-16! 2,-16! 2.6,-8 9,-6 9.4,-1! -5,-1!'), '#ffe63c') +
        rect(-5.4, -1.4, 15, 1.8, '#e83c90') +
        many(4, i => oval(-3 + i * 3.8, 1.8, 1.8, 1.8, '#ff5fa8')) +
        line('M3-9L0-8M3.4-12H0', '#ffffff', 0.7),
    ],
  })
  const body = soft(
    '196,426! 200,384 236,362 330,356 404,362! 430,368 560,366 596,362 700,372 768,394 784,430! 778,452 740,456! 236,456! 204,452',
  )
  const car =
    blur(6, oval(488, 496, 320, 12, '#8a1c78', 'opacity=".55"')) +
    // Seats and the far door.
    shape(soft('250,372! 256,330 300,324 312,372!'), '#ffffff') +
    shape(soft('408,378! 402,318 430,306 452,318 458,378!'), '#ffffff') +
    he +
    she +
    // Steering wheel and windscreen.
    line('M578 344L562 384', '#ffffff', 6) +
    `<ellipse cx="580" cy="342" rx="9" ry="26" fill="none" stroke="#ffffff" stroke-width="5" transform="rotate(14 580 342)"/>` +
    shape('M604 366L580 284L598 282L640 368Z', '#dffcff', 'opacity=".55"') +
    line('M604 366L580 284', '#ffffff', 5) +
    lit(lamp, 4, shape(body, linear(0, 356, 0, 456, [0, '#ff9ccb'], [0.4, pink], [1, '#d82c86']))) +
    clip(
      body,
      shape(soft('420,400! 640,390 700,420 640,440 420,440!'), '#ffe4f0', 'opacity=".85"'),
      line('M190 372Q480 356 800 392', '#ffffff', 4, 'opacity=".7"'),
    ) +
    line('M406 366V448M586 368V448', '#b81c74', 2) +
    line('M424 396H446', '#ffffff', 5) +
    shape(soft('196,420! 176,392 168,366! 206,378 232,366'), pink) +
    oval(764, 408, 14, 15, '#fffbe0') +
    glow(768, 408, 40, '#fff6c0', 0.7) +
    line('M186 446H236M742 446H796', '#ffffff', 9) +
    wheel(300) +
    wheel(680)
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 400, [0, '#4cc8ec'], [0.6, '#a8ecf4'], [1, '#ffe6f0'])) +
    cloud(250, 96, 260, '#ffffff', '#ffc8e0', 3) +
    cloud(700, 70, 300, '#ffffff', '#ffc8e0', 8) +
    shape(
      soft(
        '-20,340! 60,250 130,214 210,260 300,220 380,250 470,200 560,246 660,214 760,250 860,206 980,260! 980,360! -20,360!',
      ),
      linear(0, 200, 0, 350, [0, '#c8a0f0'], [1, '#ffc8e4']),
    ) +
    house(
      60,
      364,
      190,
      [
        room(60, 268, 190, 96, '#ffb8d8', table(92, 356)),
        room(60, 172, 190, 90, '#a8ecf0', bed(84, 256) + oval(214, 206, 15, 18, '#ffffff')),
      ],
      'arch',
    ) +
    house(
      690,
      364,
      200,
      [
        room(690, 268, 200, 96, '#ffe0a0', wardrobe(790, 356) + oval(732, 316, 18, 24, '#ffffff')),
        room(690, 172, 200, 90, '#d8b8ff', tub(780, 256)),
      ],
      'roof',
    ) +
    // A slide winds down into a pool.
    lit(lamp, 2, line('M686 176Q610 190 640 236T612 300T590 352', '#ffffff', 17)) +
    line('M686 174Q610 188 640 234T612 298T590 350', '#ff8ac0', 9) +
    rect(0, 362, W, 50, linear(0, 362, 0, 412, [0, '#8af0b8'], [1, '#4cd0a0'])) +
    oval(560, 374, 76, 11, '#ffffff') +
    oval(560, 373, 66, 8, '#4cc8ec') +
    palm(398, 378, 200) +
    palm(916, 384, 150) +
    palm(28, 390, 170) +
    rect(0, 408, W, 140, linear(0, 408, 0, 540, [0, '#ffa8d0'], [1, '#f06cb0'])) +
    rect(0, 408, W, 9, '#ffffff') +
    dashes('M0 516H960', '#ffffff', 7, '58 34') +
    car +
    many(26, () => {
      const x = r() * 170,
        y = 400 + r() * 70
      return line(`M${x} ${y}h${20 + r() * 40}`, '#ffffff', 2, 'opacity=".7"')
    }) +
    vignette(0.25, dark('#a82c8a', 0.2))
  )
}
