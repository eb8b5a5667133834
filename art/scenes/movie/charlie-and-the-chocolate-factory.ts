import { pose } from '../actors.ts'
import { attire, grip } from '../bodies.ts'
import { figure } from '../figure.ts'
import { kid } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, dashes } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const lamp: Glow = { from: 300, sun: '#fff4c8', shade: '#2c1050', lit: 0.85, dim: 0.85 },
  sun = { from: [0.5, -0.85] as [number, number], rim: '#fff4c8', shade: '#2c1050' }

/** A girl who has swollen into a blue berry, 400 wide around 0, 0: hands and feet stick out, her belt is about to burst. */
function berry(): string {
  const skin = '#6c78ea',
    suit = '#3c46c8',
    ball = soft(
      '0,-176 96,-164 172,-98 196,0 176,100 100,168 0,184 -100,168 -176,100 -196,0 -172,-98 -96,-164',
    ),
    tiny = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        many(4, i =>
          round(lamp, 2.4, rect(14, -19 + i * 10, 24 - Math.abs(i - 1.5) * 4, 9, skin, 'rx="4.5"')),
        ),
        round(lamp, 3, rect(-2, -26, 10, 22, skin, 'rx="5" transform="rotate(30)"')),
        round(lamp, 5, shape(soft('-10,-18 8,-22 24,-14 26,14 8,22 -10,18'), skin)),
        round(lamp, 5, rect(-22, -23, 20, 46, dark(suit, 0.1), 'rx="9"')),
      )
  return (
    [-1, 1]
      .map(s =>
        group(
          `translate(${s * 62} 176) rotate(${s * -16})`,
          round(lamp, 6, shape(soft('-26,-10! 26,-10! 34,10 30,24 -30,24 -34,10'), '#f4f0fa')),
          line('M-30 18H30', '#e83c5a', 6),
        ),
      )
      .join('') +
    // The golden ticket that brought her here.
    group(
      'translate(-236 -40) rotate(-24)',
      round(lamp, 4, shape('M-56-23H56V23H-56Z', '#ffc83c')),
      line('M-46-14H46V14H-46Z', '#fff8c0', 2.6),
      spark(-44, -20, 19),
    ) +
    tiny(-190, -22, 196) +
    tiny(190, -22, -16) +
    round(lamp, 34, shape(ball, suit)) +
    clip(
      ball,
      // Seams of the suit, stretched to the limit; a belt.
      line(
        'M0-180C-26-60-26 60 0 190M-96-168C-190-60-190 60-96 176M96-168C190-60 190 60 96 176',
        mix(suit, '#9aa4ff', 0.6),
        5,
        'opacity=".6"',
      ),
      line('M-210 34Q0 84 210 34', '#c81c3c', 30),
      line('M-210 24Q0 74 210 24', '#ff8a9a', 4, 'opacity=".8"'),
      haze(70, -110, 100, 60, '#c8d0ff', 0.75),
    ) +
    round(lamp, 4, rect(-30, 42, 60, 44, '#ffd45a', 'rx="8"')) +
    rect(-16, 54, 32, 20, '#c81c3c', 'rx="3"') +
    // A face between puffed cheeks, gum still in its corner.
    group(
      'translate(0 -196) scale(1.12)',
      round(
        lamp,
        8,
        shape(soft('-56,44 -74,20 -70,-30 -44,-64 0,-74 44,-64 70,-30 74,20 56,44 0,30'), '#f0c04a'),
      ),
      kid({ skin, turn: 0.25, look: [0.2, -0.5], mouth: 'oh', iris: '#2c2a6a', brow: '#b88a30' }),
      round(lamp, 6, oval(-34, 26, 22, 20, '#7a86f4'), oval(46, 25, 18, 19, '#7a86f4')),
      oval(7, 32, 8, 9, '#2c1458'),
      round(
        lamp,
        6,
        shape(
          soft(
            '-56,4! -66,-32 -42,-66 0,-78 44,-66 66,-32 58,4! 52,-20 40,-34! 20,-24 0,-28 -24,-24 -42,-32! -50,-18',
          ),
          '#f8d060',
        ),
      ),
      line('M-40-46Q-20-66 6-66M16-64Q36-58 46-40', '#fffbd0', 4, 'opacity=".8"'),
    )
  )
}

/** Tall hat, bobbed hair, plum velvet: the master of the house from behind, a stick full of sweets in his glove. */
function master(): string {
  const plum = '#8a1c5c',
    coat = both('0,-40 36,-38 70,-18 112,6 128,60 124,200 150,420! 0,420!')
  return (
    attire({ ...lamp, lit: 0.75 }, plum, coat, [
      ['-84,30 -138,110 -196,150 -226,96', [60, 74, 62, 46]],
      ['86,30 132,130 138,260 120,360', [60, 76, 66, 54]],
    ]) +
    line('M0-10V420M-60 60Q-44 200-70 420M60 60Q44 200 70 420', dark(plum, 0.5), 4, 'opacity=".6"') +
    round(lamp, 7, shape(soft('-66,-30! 0,-6 66,-30! 58,-62 0,-48 -58,-62'), light(plum, 0.08))) +
    round(lamp, 9, shape(both('0,-150 48,-140 66,-100 70,-50 58,-36 30,-30 0,-28'), '#5a2c24')) +
    many(11, i =>
      line(`M${-50 + i * 10}-120Q${-60 + i * 12}-80 ${-54 + i * 10.8}-40`, '#c87a4a', 2.4, 'opacity=".4"'),
    ) +
    // The hat.
    round(
      lamp,
      12,
      shape(soft('-56,-140! -50,-220 -62,-294! 0,-306 62,-294! 50,-220 56,-140! 0,-122'), '#5a1c50'),
    ) +
    shape(soft('-54,-168! 0,-150 54,-168! 56,-140! 0,-120 -56,-140!'), '#e8a43c') +
    round(
      lamp,
      6,
      shape(soft('-108,-150! -60,-146 0,-132 60,-146 108,-150! 84,-122 0,-106 -84,-122'), '#6a2460'),
    ) +
    // Glove and stick.
    group(
      'translate(-236 54) rotate(-8) scale(.74)',
      grip(
        lamp,
        '#b07ae0',
        rect(-11, -190, 22, 420, '#dff4ff', 'rx="10" opacity=".75"') +
          many(26, i =>
            oval(
              (i % 2) * 8 - 4,
              -178 + i * 15.6,
              6.4,
              6.4,
              ['#ff5a7a', '#ffd84a', '#5ad0a0', '#ff9a3c'][i % 4]!,
            ),
          ) +
          rect(-6, -190, 4, 420, '#ffffff', 'opacity=".8"') +
          round(lamp, 5, oval(0, -204, 24, 24, '#ffb02c')),
        '#b07ae0',
      ),
    )
  )
}

/** Beside a river of chocolate a girl who could not wait has turned into a huge blue berry; two small workers roll her away, and a man in a tall hat watches, leaning on a stick full of sweets. */
export default function ripe(): string {
  const lolly = (x: number, y: number, r: number, a: string, b: string) =>
    line(`M${x} ${y}V${y + r * 3.6}`, '#fff8f0', r * 0.16) +
    round(lamp, r * 0.14, oval(x, y, r, r, a)) +
    line(
      `M${x} ${y}q${r * 0.3}-${r * 0.3} 0-${r * 0.42}q-${r * 0.6} 0-${r * 0.5} ${r * 0.5}q${r * 0.2} ${r * 0.56} ${r * 0.8} ${r * 0.3}q${r * 0.5}-${r * 0.4} ${r * 0.3}-${r * 0.94}`,
      b,
      r * 0.17,
    )
  const floss = (x: number, y: number, s: number, c: string) =>
    round(
      lamp,
      4,
      shape(`M${x - s * 0.1} ${y}L${x - s * 0.06} ${y - s}H${x + s * 0.06}L${x + s * 0.1} ${y}Z`, '#fff4f0'),
    ) +
    many(5, i => line(`M${x - s * 0.09} ${y - i * s * 0.2}l${s * 0.18}-${s * 0.1}`, '#ff5a7a', s * 0.05)) +
    round(
      lamp,
      s * 0.16,
      oval(x, y - s * 1.1, s * 0.5, s * 0.36, c),
      oval(x - s * 0.36, y - s * 0.94, s * 0.3, s * 0.24, c),
      oval(x + s * 0.36, y - s * 0.94, s * 0.3, s * 0.24, c),
    )
  const stick = (x: number, y: number, h: number, c: string) => {
    const d = `M${x} ${y + h}V${y}q0-22 17-22t17 20`
    return round(lamp, 3, line(d, '#fffaf4', 13)) + dashes(d, c, 12, '8 11')
  }
  const jelly = (x: number, y: number, c: string) =>
    round(
      lamp,
      5,
      shape(
        soft(`${x - 18},${y}! ${x - 12},${y - 26} ${x},${y - 34} ${x + 12},${y - 26} ${x + 18},${y}!`),
        c,
      ),
    )
  const worker = (x: number, y: number, h: number) =>
    figure(x, y, h, pose(16, [112, 96], [98, 88], [-34, -42], [12, -10]), {
      view: 'side',
      lamp: sun,
      skin: '#ff9a3c',
      hair: '#3ab05a',
      top: '#d8203c',
      legs: '#d8203c',
      boots: '#f4f0fa',
      shoes: '#f4f0fa',
      head: 1.35,
      bulk: 1.2,
      hat: line('M-7-4Q0-9 6-5', '#fff4f0', 1.6),
    })
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 360, [0, '#ffdca0'], [1, '#fff4d8'])) +
    haze(620, 40, 420, 240, '#ffffff', 0.9) +
    // ---- hills, the fall of chocolate, the river ----
    round(lamp, 22, shape(soft('-40,400! -40,140 60,110 200,114 330,106 430,120! 440,400!'), '#7ac84a')) +
    round(lamp, 22, shape(soft('300,400! 306,150 380,100 520,110 700,70 1000,110! 1000,420!'), '#8ad44e')) +
    // It runs over the edge of the hills like icing over a cake, and down into the river.
    round(
      lamp,
      10,
      shape(
        soft(
          '-40,150! 40,118 150,112 260,118 350,104 420,112! 424,150 410,196 394,214 380,196 374,170 362,166 352,190 356,290 372,392! 214,392! 230,300 228,210 218,190 206,196 204,246 194,270 178,268 170,240 168,204 156,194 146,206 142,234 128,246 114,232 112,200 98,188 84,200 80,284 68,304 52,300 44,276 42,214 28,200 14,214 8,250 -40,260!',
        ),
        linear(0, 110, 0, 390, [0, '#8a4a2c'], [1, '#6a2e20']),
      ),
    ) +
    line(
      'M58 206V284M122 206V230M184 206V252M242 150Q262 240 250 360M290 146Q300 260 294 372M322 150Q330 230 336 330',
      '#d8986a',
      6,
      'opacity=".75"',
    ) +
    line('M-10 150Q60 128 150 126T400 122', '#e0a878', 5, 'opacity=".7"') +
    floss(70, 138, 80, '#ff9ac0') +
    floss(420, 146, 84, '#c8a4f4') +
    lolly(160, 66, 26, '#ffd84a', '#ff7a3c') +
    lolly(560, 70, 30, '#ff6a8a', '#ffffff') +
    lolly(500, 96, 20, '#5ad0c0', '#ffffff') +
    // Sugar sticks and jelly drops on the far bank.
    stick(628, 250, 74, '#ff5a7a') +
    stick(664, 214, 96, '#ff5a7a') +
    stick(930, 196, 100, '#5a9af0') +
    jelly(606, 346, '#ffb02c') +
    jelly(640, 352, '#e86ac8') +
    jelly(676, 344, '#5ad0c0') +
    jelly(914, 350, '#ff5a7a') +
    jelly(944, 344, '#ffb02c') +
    shape(
      soft('-20,352! 160,360 330,350 600,378 980,366! 980,470! 500,462 200,440 -20,452!'),
      linear(0, 350, 0, 460, [0, '#8a4628'], [1, '#5a2820']),
    ) +
    scatter(5, 34, q =>
      oval(q() * 960, 368 + q() * 66, 18 + q() * 40, 2.4, q() < 0.5 ? '#c8784a' : '#4a1c1c', 'opacity=".7"'),
    ) +
    // ---- mint grass in front ----
    round(lamp, 12, shape(soft('-30,440! 180,424 420,444 700,430 990,446! 990,580! -30,580!'), '#6ac048')) +
    scatter(9, 120, q => {
      const x = q() * 960,
        y = 450 + q() * 90
      return line(`M${x} ${y}q2-8 ${q() * 12 - 6}-${10 + q() * 10}`, q() < 0.5 ? '#a4e468' : '#3a8a3c', 2.6)
    }) +
    blur(10, oval(430, 494, 220, 22, '#1c3a2c', 'opacity=".6"')) +
    worker(168, 504, 178) +
    worker(232, 516, 172) +
    group('translate(444 318) rotate(9) scale(.96)', berry()) +
    group('translate(806 312) scale(.98)', master()) +
    glow(640, 20, 360, '#fff6d0', 0.4) +
    vignette(0.35, '#3a1438')
  )
}
