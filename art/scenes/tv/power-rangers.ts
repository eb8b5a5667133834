import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const blast: Glow = { from: 262, sun: '#fff0c0', shade: '#160c3a', lit: 0.85, dim: 0.95 },
  white = '#f4f2fa',
  pair = (draw: (i: number) => string) => many(2, i => group(`scale(${i ? -1 : 1} 1)`, draw(i)))

/** What makes each helmet a beast of its own: drawn behind the dome, and on it. */
const crests: Record<string, (c: string) => [string, string]> = {
  tyrant: c => [
    '',
    // Eyes and a ridge; the visor looks out between its teeth.
    round(blast, 4, shape(both('0,-134 12,-126 16,-84 10,-50 0,-46'), light(c, 0.12))) +
      pair(() => shape(soft('34,-84! 66,-88 78,-66! 52,-64'), '#fff6d8') + oval(58, -76, 5, 6, '#140c1c')) +
      pair(() => many(4, i => shape(`M${12 + i * 21} ${-42 + i * 2}l8 ${17 - i}l9-${16 - i}Z`, white))),
  ],
  mammoth: c => [
    '',
    pair(
      () =>
        round(blast, 4, shape(soft('26,-120! 58,-108 72,-70 64,-48! 48,-70 28,-84'), '#d8b040')) +
        round(blast, 3, limb('74,42 86,74 76,104', [15, 12, 5], white)),
    ) + round(blast, 4, limb('0,-112 0,-72', [26, 20], light(c, 0.25))),
  ],
  horns: c => [
    pair(() => round(blast, 4, shape(soft('40,-86! 66,-150 92,-176! 84,-120 74,-66!'), white))),
    round(blast, 4, shape(soft('-11,-84! -4,-128 0,-152! 4,-128 11,-84!'), white)) +
      pair(() => shape(soft('22,-78! 50,-84 66,-66! 42,-60'), light(c, 0.5))),
  ],
  tiger: c => [
    pair(() => round(blast, 5, shape(soft('44,-100! 62,-136 86,-144! 92,-110 88,-72!'), c))),
    pair(
      () =>
        shape(soft('24,-84! 52,-86 64,-68! 40,-66'), '#140c1c') +
        shape(soft('30,18! 44,18 38,64!'), white) +
        line('M80-40L98-50M84-28L102-32', '#140c1c', 5),
    ),
  ],
  wing: c => [
    '',
    round(blast, 4, shape(soft('-26,-60! -12,-104 0,-146! 12,-104 26,-60! 0,-44'), light(c, 0.3))) +
      pair(() => shape(soft('30,-74! 58,-84 84,-104! 76,-66 56,-56!'), white)),
  ],
}

/** A fighter down to the belt; 0, 0 is the middle of the visor, the helmet about 250 high. */
function fighter(color: string, crest: string): string {
  const dome = both('0,-124 58,-116 98,-70 106,-8 94,52 64,98 28,118 0,121'),
    [behind, on] = crests[crest]!(color),
    torso = both('0,118 40,120 74,138 132,152 162,186 160,250 136,330 128,420! 0,420!'),
    visor = both('0,-30 46,-34 90,-30! 94,-6 74,20 34,26 0,18')
  return (
    round(blast, 18, shape(torso, color)) +
    // White lozenges run across the chest.
    clip(
      torso,
      many(5, i => shape(`M${-136 + i * 68} 232l34-38l34 38l-34 38Z`, white)),
      line('M-170 286H170', dark(color, 0.45), 3, 'opacity=".6"'),
    ) +
    round(blast, 9, shape(both('0,96 44,96 54,138 0,158'), white)) +
    behind +
    round(blast, 17, shape(dome, color)) +
    // Mouth guard with carved lips.
    round(blast, 5, shape(both('0,34 34,32 58,40! 54,78 32,102 0,108'), '#c4c8dc')) +
    line('M-22 66Q-10 60 0 65Q10 60 22 66Q10 78 0 78Q-10 78-22 66M-22 66H22', '#5a5f84', 3.4) +
    line('M-40 44L-34 88M40 44L34 88', '#7a80a4', 2.6) +
    shape(visor, radial(0, -4, 100, [0, '#3a3458'], [0.6, '#17122c'], [1, '#0a0618'])) +
    clip(
      visor,
      // It mirrors the fire before them.
      blur(
        4,
        shape(soft('-90,20! -50,-4 -20,8 10,-14 50,4 96,-8! 96,40! -90,40!'), '#ff8a2c', 'opacity=".75"'),
      ),
      shape('M-84-34L-40-34L-66 30H-104Z', '#ffffff', 'opacity=".32"'),
      shape('M-30-34L-20-34L-46 30H-56Z', '#ffffff', 'opacity=".26"'),
    ) +
    line(visor, white, 5) +
    on +
    shape(soft('-70,-70 -46,-100 -16,-112 -40,-88 -62,-58'), '#ffffff', 'opacity=".5"')
  )
}
/** A fist in a white glove that comes straight at us, about 130 wide. */
const punch = () =>
  round(blast, 10, shape(soft('-62,-34 -40,-52 40,-54 64,-34 66,30 40,56 -40,56 -66,30'), white)) +
  many(4, i => round(blast, 6, rect(-62 + i * 31, -52 + Math.abs(i - 1.4) * 5, 31, 62, white, 'rx="14"'))) +
  round(blast, 6, limb('-60,36 -16,34 30,26', [36, 34, 27], white)) +
  line('M-44-16h12M-12-20h12M18-18h12M48-12h10', '#8a8cb4', 3, 'opacity=".7"')

/** Five fighters in red, blue, black, yellow and pink, their helmets like heads of beasts, stand shoulder to shoulder before a wall of fire, the red one's fist right in front of us; behind them the eyes of a giant robot light up in the smoke. */
export default function fiveColoursOneFist(): string {
  const r = dice(1993)
  // ---- a giant of steel in the smoke ----
  const iron = '#3a2c5c',
    giant =
      round(
        { ...blast, sun: '#ff9a5a', lit: 0.7 },
        9,
        shape(
          'M300 260L240 190L150 176L110 120L96 30L130 60L176 108L262 120L330 150L372 96L360 36L392 -30H568L600 36L588 96L630 150L698 120L784 108L830 60L864 30L850 120L810 176L720 190L660 260Z',
          iron,
        ),
      ) +
      shape('M398 30L462 50L456 72L404 60ZM562 30L498 50L504 72L556 60Z', '#fff6b0') +
      glow(430, 52, 110, '#ffe06a', 0.95) +
      glow(530, 52, 110, '#ffe06a', 0.95) +
      line('M480-10V40M440 100H520M446 116H514', '#1c1440', 6)
  const team: [number, number, number, string, string][] = [
    [150, 290, 0.74, '#ffc81e', 'tiger'],
    [810, 290, 0.74, '#ff6ab0', 'wing'],
    [300, 252, 0.9, '#2e2a44', 'mammoth'],
    [660, 252, 0.9, '#2468e0', 'horns'],
    [480, 212, 1.14, '#e8202c', 'tyrant'],
  ]
  return (
    sky([0, '#2a1450'], [0.4, '#8a2a6a'], [0.7, '#f0703a'], [1, '#ffc04a']) +
    giant +
    // Fire and coloured smoke.
    many(16, i => {
      const x = i * 66 - 10,
        y = 300 - Math.abs(Math.sin(i * 1.7)) * 110
      return blur(
        6,
        shape(
          soft(
            `${x - 60},520! ${x - 50},${y + 90} ${x - 14},${y + 30} ${x},${y}! ${x + 20},${y + 50} ${x + 54},${y + 100} ${x + 60},520!`,
          ),
          i % 2 ? '#ff8a2c' : '#ffc83a',
          'opacity=".85"',
        ),
      )
    }) +
    haze(480, 400, 620, 200, '#fff0a0', 0.6) +
    scatter(5, 46, q => {
      const a = -Math.PI * q(),
        d = 200 + q() * 380,
        [x, y] = [480 + Math.cos(a) * d, 380 + Math.sin(a) * d * 0.8]
      return line(
        `M${x.toFixed()} ${y.toFixed()}l${(Math.cos(a) * 26).toFixed()} ${(Math.sin(a) * 22).toFixed()}`,
        q() < 0.5 ? '#fff2b0' : '#ffb03a',
        2 + q() * 2.4,
      )
    }) +
    team
      .map(
        ([x, y, k, c, crest]) =>
          glow(x, y - 40, 190 * k, '#ffb04a', 0.3) +
          group(`translate(${x} ${y}) scale(${k})`, fighter(c, crest)),
      )
      .join('') +
    // ---- the punch ----
    blur(14, oval(600, 470, 128, 92, '#3a0818', 'opacity=".55"')) +
    round(blast, 14, oval(612, 470, 112, 88, '#e8202c')) +
    round(blast, 9, oval(600, 462, 92, 74, '#dcd8ec')) +
    group('translate(588 448) rotate(-6) scale(1.26)', punch()) +
    scatter(8, 22, q => spark(q() * 960, q() * 500, 3 + q() * 8, '#fff6d0', 'opacity=".8"')) +
    many(10, () => oval(r() * 960, r() * 540, 2.4, 2.4, '#ffd26a')) +
    rect(0, 0, 960, 540, linear(0, 440, 0, 540, [0, '#1c0830', 0], [1, '#1c0830', 0.5])) +
    vignette(0.4, '#14062c')
  )
}
