import { pose } from '../actors.ts'
import { blaze } from '../elements.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { chrome } from '../surface.ts'

const night: Glow = { from: 200, sun: '#9ad0ff', shade: '#060818', lit: 0.7, dim: 0.9 },
  fire: Glow = { from: 10, sun: '#ff9a4a', shade: '#060818', lit: 0.8, dim: 0 },
  /** Cold light from the left, fire from the right. */
  both2 = (size: number, ...body: string[]) => round(fire, size * 0.6, round(night, size, ...body)),
  skin = '#d09a78'

/** The steel head under the skin, about 330 high round the bridge of its nose. */
function skull(): string {
  const steel = linear(
    0,
    -160,
    0,
    160,
    [0, '#e8f2ff'],
    [0.28, '#6a7ea4'],
    [0.45, '#dce8fa'],
    [0.62, '#4a5a80'],
    [0.8, '#b8c8e4'],
    [1, '#3a4668'],
  )
  const pair = (draw: (s: number) => string) => [-1, 1].map(s => group(`scale(${s} 1)`, draw(s))).join('')
  return (
    rect(-130, -180, 260, 360, '#0a0c1a') +
    round(
      { ...night, lit: 1, dim: 1 },
      12,
      shape(both('0,-162 60,-156 106,-112 114,-50 104,-8 110,24 92,54 64,60 40,84 0,88'), steel),
    ) +
    relief(
      { ...night, lit: 0.9, dim: 1 },
      13,
      4,
      shape(both('0,-40 30,-52 80,-52 110,-30 100,-16 70,-34 34,-34 0,-22'), '#fff'),
      pair(() => shape(soft('30,34 60,44 104,16 108,34 84,60 52,66 34,56'), '#fff', 'opacity=".8"')),
    ) +
    // Sockets, nose.
    pair(() =>
      round(
        { ...night, from: 20, lit: 0.8 },
        4,
        shape(soft('18,-14 34,-34 70,-36 92,-18 88,12 62,26 32,20'), '#0a0a16'),
      ),
    ) +
    shape(both('0,14 10,22 20,48 14,58 0,54'), '#0a0a16') +
    // Teeth and the pistons of the jaw.
    round(
      { ...night, lit: 0.9 },
      8,
      shape(both('0,112 48,108 74,84 96,40 104,60 92,118 60,156 0,166'), steel),
    ) +
    rect(-62, 74, 124, 40, '#0a0a16', 'rx="10"') +
    many(10, i =>
      round(
        night,
        2,
        rect(-58 + i * 11.8, 72 + Math.abs(i - 4.5) * -0.8, 10, 19, '#f0f4fc', 'rx="3"') +
          rect(-54 + i * 11, 94 - Math.abs(i - 4.5) * 0.8, 9, 17, '#d8e0f0', 'rx="3"'),
      ),
    ) +
    pair(() => line('M78 70L70 120', '#e8f2ff', 7) + line('M80 72L72 118', '#4a5a80', 2.4)) +
    line('M-40-120Q0-132 40-120M-20-90H20M60-100Q84-80 90-56', '#3a4a70', 3, 'opacity=".7"') +
    oval(70, -92, 5, 5, '#3a4a70') +
    oval(92, 34, 5, 5, '#2a3658')
  )
}

/** Night, a burning lorry: a man in a leather jacket and dark glasses faces us; half of his face is torn off, and below it shine steel, bare teeth and a glowing red eye. Behind him somebody of liquid silver walks out of the flames. */
export default function underTheSkin(): string {
  const r = dice(1991),
    pair = (draw: (s: number) => string) => [-1, 1].map(s => group(`scale(${s} 1)`, draw(s))).join('')
  const head = both('0,-176 70,-168 114,-124 122,-50 120,10 112,66 92,118 54,158 0,168'),
    hair = soft(
      '-122,-20! -128,-80 -118,-150 -80,-196 -20,-206 40,-204 88,-192 116,-150 122,-100! 108,-120 70,-154 30,-152! 0,-142 -50,-146 -90,-126 -106,-80 -112,-30!',
    ),
    tear = soft(
      '22,-150 70,-156 112,-112 120,-40 117,20 106,76 84,122 50,132 40,110! 18,104 26,80! 4,60 14,30! 2,6 16,-24! 6,-60 22,-84! 10,-120',
    )
  const face =
    pair(() => both2(5, shape(soft('116,-24 134,-28 138,0 130,34 114,36'), skin))) +
    both2(18, shape(head, skin)) +
    // Brow, nose, mouth, the lines of somebody who never smiles.
    relief(
      { ...night, lit: 0.5, dim: 0.8 },
      10,
      5,
      shape(soft('-100,-44 -60,-60 0,-50 0,-20 -30,-36 -94,-24'), '#fff', 'opacity=".8"'),
      shape(soft('-14,-24 0,-30 8,30 10,52 -4,58 -22,50 -18,30'), '#fff', 'opacity=".9"'),
      shape(soft('-56,84 0,74 20,84 20,110 0,112 -40,104'), '#fff', 'opacity=".6"'),
      shape(soft('-40,130 0,124 30,130 24,160 -30,160'), '#fff', 'opacity=".7"'),
    ) +
    line('M-50 92Q-20 86 20 91', '#6a2c34', 5) +
    line('M-58 66Q-70 84-66 104M-28 54Q-22 60-14 57', '#7a4444', 3, 'opacity=".7"') +
    line(tear, '#7a1c24', 15) +
    clip(tear, skull()) +
    line(tear, '#b8503f', 5) +
    clip(tear, blur(5, line(tear, '#04040c', 16, 'opacity=".8"'))) +
    // The eye.
    glow(55, -6, 120, '#ff1c1c', 0.95) +
    oval(55, -6, 17, 17, '#3a0408') +
    oval(55, -6, 12, 12, radial(55, -6, 12, [0, '#fff0d8'], [0.4, '#ff5a3a'], [1, '#e0101c'])) +
    // Short hair that stands up.
    both2(
      7,
      shape(hair, '#4a3028'),
      many(34, i => {
        const t = i / 33,
          [x, y] = [-112 + t * 222, -150 - Math.sin(t * 3.14) ** 0.6 * 44]
        return shape(
          `M${x - 9} ${y + 26}L${x + (t - 0.5) * 22 + r() * 6 - 3} ${y - 12 - r() * 9}L${x + 9} ${y + 26}Z`,
          '#4a3028',
        )
      }),
    ) +
    clip(
      hair,
      many(70, () => {
        const [x, y] = [-118 + r() * 236, -196 + r() * 80]
        return line(`M${x} ${y}l${x * 0.07} -17`, r() < 0.5 ? '#8a6450' : '#241418', 2.4, 'opacity=".6"')
      }),
    ) +
    // What is left of the glasses.
    both2(
      4,
      shape(soft('-118,-34! -96,-40 -30,-38 -10,-32! -10,-4 -26,20 -56,26 -92,16 -106,-8'), '#0c0c18'),
    ) +
    clip(
      soft('-112,-30! -94,-35 -32,-33 -15,-28! -15,-6 -30,16 -56,21 -88,12 -101,-8'),
      rect(-120, -50, 120, 80, linear(0, -40, 0, 26, [0, '#2a3a66'], [0.55, '#0c0e20'], [1, '#c8502c'])),
      shape('M-100-40L-74-40L-96 20H-120Z', '#b8dcff', 'opacity=".5"'),
      shape('M-66-40L-58-40L-82 24H-90Z', '#b8dcff', 'opacity=".35"'),
    ) +
    line('M-12-28Q4-36 18-30L26-24', '#14141f', 8) +
    line('M-12-31Q4-39 18-33', '#9ad0ff', 1.8) +
    line('M114-22L96-26L88-38', '#14141f', 7)
  const leather = '#1c1c28'
  const jacket =
    both2(22, shape(both('0,150 60,160 120,186 210,214 268,262 300,360 310,420! 0,420!'), leather)) +
    both2(8, shape(both('0,190 40,196 70,240 60,420 0,420'), '#3a3a4c')) +
    both2(10, shape(both('0,120 66,110 74,180 46,214 0,222'), skin)) +
    clip(both('0,120 66,110 74,180 46,214 0,222'), blur(8, oval(0, 146, 90, 30, '#0a0614', 'opacity=".8"'))) +
    pair(() =>
      both2(
        7,
        shape(
          soft('66,146! 92,156 128,190! 150,236 112,262! 124,290 84,420! 50,420! 60,300 44,226 40,196'),
          '#262634',
        ),
      ),
    ) +
    line('M-84 280L-60 420M84 280L60 420', '#c8d8f0', 3, 'stroke-dasharray="5 4"') +
    line(
      'M-196 230Q-150 300-160 420M196 230Q150 300 160 420M-230 300l40 20M236 300l-44 24',
      '#07070f',
      5,
      'opacity=".8"',
    )
  // The other one, still without a face of his own.
  const silver = '#98a8cc',
    other = figure(182, 470, 330, pose(0, [-20, -8], [16, 26], [-7, -3], [9, 16], 0), {
      lamp: { from: [0.85, -0.5], rim: '#ffe0b0', shade: '#14244c', depth: 0.9, edge: 1 },
      skin: silver,
      style: 'bald',
      mood: 'none',
      face:
        round(
          { ...night, lit: 1 },
          1.6,
          oval(-5.6, 1, 0.9, 1.6, silver),
          oval(5.6, 1, 0.9, 1.6, silver),
          shape(soft('0,-8 4.6,-6.4 5.8,-1 5,4 2.4,7.6 -2.4,7.6 -5,4 -5.8,-1 -4.6,-6.4'), silver),
        ) + line('M-3.4-1Q-2.2-2-1-1M1-1Q2.2-2 3.4-1M-1.6 4.6H1.6M0-.6L-.6 2.4H.6', '#4a5a84', 0.5),
      top: silver,
      legs: silver,
      shoes: silver,
    })
  return (
    sky([0, '#060a22'], [0.5, '#1c3a70'], [1, '#0a1024']) +
    glow(800, 280, 460, '#ff6a1c', 0.8) +
    // The wreck in its fire.
    blur(
      3,
      blaze(points('800,520 820,330 790,70'), [440, 330, 20], {
        seed: 4,
        lick: 100,
        count: 5,
        colors: ['#7a1c1c', '#c8401c', '#ff8a2c', '#ffd07a'],
      }),
    ) +
    round(
      fire,
      5,
      shape('M700 470V250L724 190H936L960 250V470Z', '#12101e'),
      rect(668, 120, 14, 330, '#2a2438', 'rx="6"'),
    ) +
    shape(
      'M728 252L742 206H824V252ZM836 252V206H918L932 252Z',
      linear(0, 206, 0, 252, [0, '#ffe8a0'], [1, '#ff7a24']),
    ) +
    many(9, i => line(`M${748 + i * 21} 284V396`, '#e8703a', 5, 'opacity=".8"')) +
    rect(690, 410, 290, 26, '#5a4a5c', 'rx="6"') +
    rect(690, 410, 290, 5, '#ffb06a', 'rx="2"') +
    haze(480, 480, 560, 110, '#ff8a3a', 0.5) +
    rect(0, 458, 960, 100, linear(0, 458, 0, 540, [0, '#5a2c2c'], [1, '#0c0c1c'])) +
    blur(
      2,
      blaze(points('170,480 180,420 160,250'), [330, 210, 20], {
        seed: 9,
        lick: 70,
        count: 5,
        colors: ['#7a1c1c', '#c8401c', '#ff8a2c'],
      }),
    ) +
    chrome('#1c2c54', '#ffffff', other) +
    many(7, i => {
      const [x, w, h] = [
        [20, 150, 130],
        [250, 140, 100],
        [96, 120, 90],
        [330, 110, 60],
        [190, 170, 120],
        [130, 100, 60],
        [290, 90, 50],
      ][i]! as [number, number, number]
      return blur(
        1.6,
        blaze(points(`${x},560 ${x + 4},${530 - h * 0.4} ${x - 8},${520 - h}`), [w, w * 0.7, 6], {
          seed: 12 + i,
          lick: 30,
          count: 4,
          colors: ['#b8381c', '#f0702c', '#ffb85a'],
        }),
      )
    }) +
    group('translate(488 252)', jacket, face) +
    many(50, () =>
      oval(
        r() * 960,
        r() * 540,
        1 + r() * 2.4,
        1 + r() * 2.4,
        r() < 0.6 ? '#ffb04a' : '#ffe8b0',
        'opacity=".85"',
      ),
    ) +
    vignette(0.55, '#04040c')
  )
}
