import { face } from '../faces.ts'
import { haze, round } from '../form.ts'
import {
  clip,
  cloud,
  dark,
  dice,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  poly,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** Seen from the back seat a man in a flowered Hawaiian shirt drives an open red sports car along the coast, his moustache grins in the mirror; a striped helicopter flies ahead and two dobermans bark over the door. */
export default function openCarOnTheIsland(): string {
  const r = dice(1980),
    sun = { from: 250, sun: '#fff2c8', shade: '#2a1450', lit: 0.65, dim: 0.75 },
    red = '#e0202c'
  const palm = (x: number, y: number, h: number, lean: number) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean * 0.2, y - h * 0.5],
          [x + lean, y - h],
        ],
        [h * 0.05, h * 0.034, h * 0.03],
        12,
      ),
      '#8a5a48',
    ) + many(11, i => frond(x + lean, y - h, h * 0.42, -200 + i * 22, i % 3 ? '#2f9a4a' : '#57bf4a'))

  // ---- helicopter: an egg with a wide band of three colours ----
  const egg = soft('-66,4 -54,-24 -20,-42 18,-42 48,-26 74,-12 70,8 40,26 -10,32 -48,26')
  const helicopter = group(
    'translate(640 94) rotate(5) scale(1.28)',
    round(
      sun,
      2,
      shape('M50-20L168-14V-4L50 10Z', '#fff0d8'),
      shape('M150-14L166-50H184L176-4Z', '#8a4a2c'),
      shape('M148-52H196V-46H148Z', '#f0a02c'),
    ),
    line('M60 0L166-8', '#f0a02c', 4),
    round(sun, 5, shape(egg, '#fff0d8')),
    clip(
      egg,
      shape('M4-60L44-60L14 50H-34Z', '#7a3a24'),
      shape('M44-60H60L34 50H14Z', '#f07a24'),
      shape('M60-60H74L52 50H34Z', '#ffc43a'),
      shape(
        soft('-80,10! -66,-40 -20,-56 10,-46! -6,-14 -24,8!'),
        linear(-60, -40, 0, 10, [0, '#8ad0f0'], [0.5, '#2a5a8a'], [1, '#16305c']),
      ),
    ),
    line('M6-42Q-8-14-24 8H-62M-28-40Q-40-12-44 8', '#fff0d8', 2.4),
    shape(soft('-48,-18 -34,-33 -22,-36 -36,-18 -44,-4'), '#ffffff', 'opacity=".6"'),
    line('M-28 32L-34 46M28 28L34 46M-62 44Q-64 48-56 48H58', '#4a3040', 4),
    rect(-2, -56, 8, 16, '#5a4050'),
    oval(2, -57, 148, 7, '#ffffff', 'opacity=".28"'),
    line('M-146-54L150-60M-60-52L66-62', '#4a3450', 3.4),
    oval(174, -26, 4, 26, '#ffffff', 'opacity=".45"'),
  )
  // ---- a doberman that looks to the right ----
  const hound = (x: number, y: number, s: number, turn: number) => {
    const tan = '#c8743a',
      coat = '#2a2030'
    return group(
      `translate(${x} ${y}) scale(${-s} ${s}) rotate(${turn})`,
      round(sun, 3, shape(soft('-30,-40! -40,-84 -26,-122! -6,-92 8,-50!'), mix(coat, '#000000', 0.2))),
      round(sun, 3, shape(soft('24,12! 60,30 100,40 108,48 100,56 60,56 20,48 -4,30!'), tan)),
      shape(soft('30,10! 70,20 104,24! 100,42 60,36 28,24!'), '#7a1c34'),
      shape(soft('44,24 80,32 108,36 122,50 112,56 84,44'), '#ff8a94'),
      many(5, i => shape(`M${52 + i * 11} ${31 + i * 2}l4-9l3 10Z`, '#ffffff')),
      round(
        sun,
        7,
        shape(
          soft(
            '-110,170! -100,70 -78,6 -56,-34 -20,-56 14,-54 32,-38 70,-30 112,-22 122,-12 118,4 100,14 60,16 30,24 14,50 20,90 30,170!',
          ),
          coat,
        ),
      ),
      shape(soft('40,-14 80,-12 110,-2 104,12 62,15 30,20 22,4'), tan),
      shape(soft('10,44! -10,70 -14,110 6,130! 24,100 18,66'), tan),
      oval(28, -37, 5.6, 3.6, tan),
      oval(26, -24, 6, 5.6, '#ffb03a') +
        oval(27, -24, 3.2, 4, '#120c14') +
        oval(25.5, -25.6, 1.3, 1.3, '#ffffff'),
      oval(116, -15, 9, 7, '#120c14') + oval(113, -18, 3, 1.6, '#ffffff', 'opacity=".7"'),
      many(5, i => shape(`M${58 + i * 11} ${14 - i * 1.4}l3 ${i === 3 ? 14 : 8}l4-9Z`, '#ffffff')),
      round(sun, 2, shape(soft('-44,-38! -62,-96 -44,-148! -14,-104 -8,-52!'), coat)),
      shape(soft('-36,-48! -48,-94 -40,-126! -24,-98 -18,-56!'), '#8a5058'),
      line('M-92 62Q-40 96 20 78', '#b03030', 13) +
        many(5, i => oval(-80 + i * 23, 70 + Math.sin(i * 0.8) * 12, 3.4, 3.4, '#ffe08a')),
    )
  }
  // ---- the shirt ----
  const flower = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${(r() * 70).toFixed()}) scale(${s})`,
      many(3, i =>
        shape(
          soft('4,4 22,-14 40,-12 30,4 12,10'),
          i % 2 ? '#2f8a4a' : '#4aa84a',
          `transform="rotate(${i * 125 + 20})"`,
        ),
      ),
      many(5, i => shape(soft('0,0 -10,-12 -7,-24 0,-21 7,-24 10,-12'), c, `transform="rotate(${i * 72})"`)),
      many(5, i => line('M0-3V-14', mix(c, '#d8406a', 0.5), 1.6, `transform="rotate(${i * 72})"`)),
      oval(0, 0, 3.6, 3.6, '#ffc43a'),
    )
  const back = soft(
    '186,276! 120,300 66,330 40,400 24,560! 440,560! 424,420 396,330 350,302 284,276! 236,290',
  )
  const shirt = clip(
    back,
    many(30, i =>
      flower(
        20 + (i % 6) * 78 + (Math.floor(i / 6) % 2) * 38 + r() * 12,
        292 + Math.floor(i / 6) * 58 + r() * 12,
        0.86 + r() * 0.25,
        i % 4 ? '#fff4e4' : '#ffd23a',
      ),
    ),
  )
  const driver =
    round(sun, 5, shape('M196 216H276L290 306H182Z', '#c8885e')) +
    round(sun, 14, shape(back, red), shirt) +
    round(
      sun,
      3,
      shape(soft('176,288! 196,268 236,276 276,268 296,288! 268,306 236,298 204,306'), dark(red, 0.12)),
    ) +
    line('M120 330Q104 420 96 540M356 330Q372 420 384 540', dark(red, 0.5), 3, 'opacity=".5"') +
    line('M236 300V560', dark(red, 0.5), 2, 'opacity=".35"') +
    // Head from behind: ears, dark waves, a cap that sat in the sun.
    round(sun, 3, oval(163, 192, 12, 20, '#c8885e'), oval(309, 192, 12, 20, '#c8885e')) +
    round(
      sun,
      9,
      shape(
        soft('168,150 304,150 311,190 304,222 284,244 262,240 236,250 210,240 188,244 168,222 161,190'),
        '#3a2424',
      ),
    ) +
    many(9, i =>
      line(`M${184 + i * 13} 168q${(i - 4) * 1.5} 34 ${(i - 4) * 1.2} 70`, '#8a5a48', 2.4, 'opacity=".5"'),
    ) +
    round(sun, 9, shape(soft('160,162! 158,112 190,74 236,64 282,74 314,112 312,162! 236,150'), '#2c4a9a')) +
    line('M236 66V150M236 68Q196 84 186 156M236 68Q276 84 286 156', '#1c3070', 2.4) +
    oval(236, 66, 7, 5, '#4a6ac0') +
    shape('M206 154Q236 128 266 154Z', '#3a2424') +
    line('M204 155H268', '#1c3070', 6)

  // ---- mirror: what is behind it is in front ----
  const frame = 'M-134-50H134Q156-50 154-30L148 26Q146 44 126 44H-126Q-146 44-148 26L-154-30Q-156-50-134-50Z'
  const mirror = group(
    'translate(560 252) rotate(-2)',
    rect(-9, -70, 18, 30, '#241a30'),
    round(sun, 3, shape(frame, '#241a30')),
    group(
      'scale(.93 .88)',
      clip(
        frame,
        rect(
          -160,
          -60,
          320,
          120,
          linear(0, -60, 0, 50, [0, '#8fd4f4'], [0.55, '#dff4ee'], [0.56, '#58b04a'], [1, '#3a8a3a']),
        ),
        shape(
          poly([
            [60, 12],
            [80, 12],
            [170, 60],
            [60, 60],
          ]),
          '#8a86a4',
        ),
        group(
          'translate(-28 -34) scale(1.34 1.5)',
          group(
            'scale(9.2)',
            face({
              skin: '#d8986a',
              hair: '#3a2424',
              style: 'crop',
              glasses: 'shades',
              beard: 'moustache',
              mouth: 'grin',
              turn: 0.2,
              jaw: 1.1,
            }),
          ),
        ),
        shape('M-190-70L40-70L-60 60H-190Z', '#ffffff', 'opacity=".14"'),
      ),
    ),
  )
  return (
    sky([0, '#1888e0'], [0.3, '#6ac8f4'], [0.52, '#e0f6ee']) +
    cloud(420, 216, 380, '#ffffff', '#b8d4f0', 6) +
    cloud(890, 246, 300, '#ffffff', '#b8d4f0', 2) +
    // The old crater, green to the top, above the bay.
    shape(
      soft('330,300! 400,262 470,236 540,196 590,186 640,206 690,198 740,232 830,262 960,290!'),
      linear(0, 186, 0, 300, [0, '#7ac05a'], [1, '#2f8a5a']),
    ) +
    many(15, i =>
      shape(
        soft(
          `${420 + i * 30},${300}! ${430 + i * 28},${256 - Math.sin(i / 4.8) * 40} ${438 + i * 27},${232 - Math.sin(i / 4.8) * 30}! ${444 + i * 28},${264 - Math.sin(i / 4.8) * 30}`,
        ),
        '#1f6a5a',
        'opacity=".4"',
      ),
    ) +
    sea(288, '#2ac0cc', '#1480b8', '#ffffff', 800, 5, 160) +
    shape(soft('300,292! 640,290 700,300 760,330 860,400! 200,400!'), '#f4dca8') +
    shape(soft('250,300! 600,294 650,304 720,340 760,400! 100,400!'), '#5ab84a') +
    shape(
      poly([
        [478, 292],
        [500, 292],
        [700, 400],
        [330, 400],
      ]),
      '#8a84a4',
    ) +
    line('M489 294L512 392', '#fff4dc', 4, 'stroke-dasharray="12 12"') +
    palm(430, 312, 150, -20) +
    palm(356, 306, 120, -40) +
    palm(870, 318, 150, 30) +
    palm(376, 350, 250, -30) +
    helicopter +
    // Bonnet with its slats and the humps over the wheels.
    round(
      sun,
      12,
      shape(
        soft(
          '10,460! 40,360 110,328 210,326 290,348 400,352 620,352 730,348 810,326 900,330 960,360 980,460!',
        ),
        red,
      ),
    ) +
    shape(soft('420,372! 510,364 600,372! 614,394 406,394!'), '#7a1028') +
    many(4, i => line(`M${415 - i * 4} ${372 + i * 6.4}H${605 + i * 4}`, '#2a0c20', 3)) +
    line('M290 350Q330 380 340 430M730 350Q690 380 680 430', dark(red, 0.35), 2.4) +
    shape(soft('120,344 190,334 266,350 190,348'), '#ffffff', 'opacity=".85"') +
    shape(soft('744,350 820,334 890,342 820,347'), '#ffffff', 'opacity=".85"') +
    // Windscreen.
    shape('M70 196H890L978 430H-18Z', linear(0, 196, 0, 392, [0, '#ffffff', 0.16], [1, '#9ad8f0', 0.1])) +
    shape('M690 200H760L700 390H600ZM784 200H800L750 390H726Z', '#ffffff', 'opacity=".16"') +
    round(sun, 2, line('M-18 430L70 196H890L978 430', '#241a30', 13)) +
    line('M72 192H888', '#a89ab8', 2.4) +
    mirror +
    // Dashboard, wheel, passenger seat.
    round(sun, 10, shape(soft('-20,424! 300,410 480,416 700,410 980,424! 980,560! -20,560!'), '#2c2236')) +
    many(
      3,
      i =>
        oval(468 + i * 66, 458, 27, 27, '#d8ccd8') +
        oval(468 + i * 66, 458, 23, 23, '#120c1c') +
        many(7, k =>
          line(
            'M0-20V-16',
            '#ffe8c0',
            1.8,
            `transform="translate(${468 + i * 66} 458) rotate(${-120 + k * 40})"`,
          ),
        ) +
        line(
          'M0 4V-17',
          '#ff5a2c',
          2.6,
          `transform="translate(${468 + i * 66} 458) rotate(${[-60, 20, 70][i]})"`,
        ),
    ) +
    round(sun, 8, shape(soft('560,580! 566,530 620,506 760,502 840,516 870,580!'), '#d8a468')) +
    many(6, i =>
      line(`M${606 + i * 42} 514Q${600 + i * 44} 530 ${596 + i * 45} 560`, '#8a5a44', 3, 'opacity=".6"'),
    ) +
    driver +
    hound(836, 372, 0.98, -6) +
    hound(900, 440, 1.1, 4) +
    shape('M700 560Q860 500 980 506V560Z', dark(red, 0.1)) +
    line('M700 558Q860 498 980 504', light(red, 0.5), 4) +
    haze(120, 30, 420, 260, '#fff6c8', 0.3) +
    glow(40, 20, 200, '#ffffff', 0.4) +
    vignette(0.34, '#1a0c3c')
  )
}
