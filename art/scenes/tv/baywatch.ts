import { type Glow, round } from '../form.ts'
import { tresses } from '../hair.ts'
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
  oval,
  points,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { scatter, splash } from '../toon.ts'

// The sun stands low before the runners: bodies are dark in the middle and burn at their edges.
const evening: Glow = { from: 270, sun: '#ffe29a', shade: '#3a0c2c', lit: 0.9, dim: 0.7 },
  red = '#f0202c'

/** Somebody who runs away from us, 400 high, the foot on the ground at 0, 0 and the sole of the other one in the air. */
function runner(o: { skin: string; lady?: boolean; suit: string; head: string }): string {
  const { skin, lady } = o,
    k = lady ? 0.82 : 1,
    limb = (way: string, widths: number[], color = skin) => {
      const w = widths.map(v => v * (lady ? 0.86 : 1)),
        [x, y] = points(way).at(-1)!
      return shape(ribbon(points(way), w, 24, true), color) + oval(x, y, w.at(-1)! / 2, w.at(-1)! / 2, color)
    }
  const trunk = lady
      ? both('0,-334 18,-331 48,-319 52,-296 42,-256 33,-230 42,-196 48,-168 34,-146 0,-142')
      : both('0,-338 26,-334 60,-320 68,-296 56,-250 43,-214 45,-180 42,-150 0,-146'),
    shaded = dark(skin, 0.2)
  // What lies far comes first: the forearm that swings ahead, the legs; then the trunk with shoulders and upper arms in one piece.
  const layers = [
    limb(`${94 * k},-240 ${112 * k},-262 ${104 * k},-304`, [25, 23, 16]) +
      oval(102 * k, -312, 13 * k, 14 * k, skin),
    limb(`${-92 * k},-238 ${-78 * k},-212 ${-46 * k},-198`, [25, 23, 17], shaded),
    limb('-24,-178 -36,-140 -36,-112', [50, 48, 40], shaded),
    limb('20,-178 29,-120 23,-92 21,-52 14,-8', [56, 48, 34, 37, 17]),
    shape(trunk, skin) +
      shape(both('0,-374 15,-370 16,-350 32,-334 0,-318'), skin) +
      limb(`${-38 * k},-300 ${-78 * k},-282 ${-94 * k},-236`, [30, 35, 25]) +
      limb(`${38 * k},-300 ${78 * k},-284 ${98 * k},-240`, [30, 35, 25]),
  ]
  return (
    `<g stroke="#ffedb4" stroke-width="5">${layers.join('')}</g>` +
    layers.map(art => round(evening, 8, art)).join('') +
    // The lifted foot turns its sole to us.
    round(
      evening,
      4,
      shape(soft('-47,-132 -28,-134 -24,-104 -21,-78 -30,-66 -47,-70 -49,-104'), light(skin, 0.2)),
    ) +
    many(4, i => oval(-43 + i * 6, -68 + Math.abs(i - 1) * -1.2, 3.6, 4.4, light(skin, 0.26))) +
    blur(
      1.6,
      line('M0-312Q-2-260 0-206', dark(skin, 0.6), 4, 'opacity=".6"'),
      line(
        'M-12-300Q-36-296-40-264M12-300Q36-296 40-264M-26-232Q-14-220-12-204M26-232Q14-220 12-204',
        dark(skin, 0.6),
        4,
        'opacity=".4"',
      ),
    ) +
    clip(
      trunk,
      shape(o.suit, red),
      shape(o.suit, linear(0, -330, 0, -140, [0, '#ffb070', 0.35], [0.5, '#ffb070', 0], [1, '#5a0828', 0.5])),
    ) +
    // He wears shorts.
    (lady
      ? ''
      : round(
          evening,
          6,
          shape(ribbon(points('-24,-180 -34,-152 -35,-134'), [52, 54, 54], 12, true), red),
          shape(ribbon(points('22,-180 29,-150 29,-128'), [56, 58, 56], 12, true), red),
        )) +
    o.head
  )
}

/** A rescue float, 300 long, its nose to the right. */
const float = () => {
  const hull = soft('-150,0 -138,-30 -90,-44 20,-44 100,-32 150,0 100,32 20,44 -90,44 -138,30')
  return (
    round({ ...evening, from: 280, lit: 1 }, 15, shape(hull, red)) +
    clip(
      hull,
      shape('M-96-60H-62V60H-96ZM66-60H92V60H66Z', '#fff4e8'),
      shape('M-96 10H-62V60H-96ZM66 10H92V60H66Z', '#a85a78', 'opacity=".5"'),
    ) +
    shape(soft('-110,-31 -40,-36 40,-34 92,-25 40,-28 -40,-29'), '#ffffff', 'opacity=".75"') +
    // Grips along its side.
    line('M-40-8Q-36-22-20-22H30Q46-22 50-8', '#5a0828', 15) +
    line('M-40-10Q-36-24-20-24H30Q46-24 50-10', '#ff6a50', 9)
  )
}

/** Against the low sun two lifeguards in red, seen from behind, race into the surf; a red rescue float leaps after them on its rope. */
export default function raceIntoTheSurf(): string {
  const blond = '#f0b848',
    waves =
      round(evening, 8, shape(both('0,-444 30,-436 36,-404 26,-374 0,-366'), blond)) +
      tresses(
        blond,
        [
          '0,-440 -34,-430 -50,-396 -78,-372 -92,-330 -130,-318',
          '0,-444 -20,-440 -36,-400 -44,-360 -50,-318 -76,-296',
          '0,-446 0,-430 -8,-390 -12,-350 -14,-316 -22,-290',
          '0,-444 20,-438 30,-400 30,-360 22,-326 20,-300',
          '0,-440 30,-430 40,-396 46,-366 44,-340 50,-318',
        ],
        { seed: 5, count: 90, width: 10, stray: 14, sheen: 0.16, sun: '#fff8d0', deep: '#7a2c24' },
      ),
    cropped =
      round(evening, 4, oval(-37, -404, 7, 11, '#7a4434'), oval(37, -404, 7, 11, '#7a4434')) +
      round(evening, 9, shape(both('0,-450 28,-442 38,-412 32,-384 18,-368 0,-366'), '#2c1820'))
  const breaker = (y: number, h: number, seed: number) =>
    shape(
      soft(
        `-20,${y + h}! -20,${y} 150,${y - h * 0.5} 330,${y + 4} 520,${y - h * 0.6} 720,${y} 980,${y - h * 0.4}! 980,${y + h}! 480,${y + h * 1.2}`,
      ),
      linear(0, y - h, 0, y + h * 1.2, [0, '#fff4d0'], [0.4, '#e8a878'], [1, '#a8606c', 0]),
    ) +
    scatter(seed, 60, q =>
      oval(q() * 960, y - q() * h * 0.3, 5 + q() * 12, 3 + q() * 5, '#fff6dc', 'opacity=".8"'),
    )
  return (
    sky([0, '#e8703c'], [0.3, '#ffb04a'], [0.56, '#fff0b0']) +
    glow(480, 262, 420, '#fffbe0', 0.95) +
    oval(480, 254, 62, 62, '#fffdf0') +
    sea(302, '#f0a050', '#8a4468', '#fff6c8', 480, 5, 260) +
    breaker(352, 20, 2) +
    breaker(404, 30, 3) +
    // Somebody out there waves for help; the tower stands on the spit.
    group(
      'translate(480 330)',
      line('M-8 0Q-12-16-6-26', '#5a1c34', 5) +
        oval(2, -3, 7, 8, '#5a1c34') +
        line('M-22 4Q0 10 26 3', '#fff6dc', 3),
    ) +
    shape(soft('840,304! 880,292 980,288! 980,312! 880,310'), '#7a3444') +
    group(
      'translate(900 292)',
      line('M-26 0L-18-40M26 0L18-40M-22-16L20-36M22-16L-20-36', '#5a1c34', 4),
      shape('M-32-40H32V-45H-32ZM-24-44V-76H22V-44ZM-32-74L0-94L30-74Z', '#5a1c34'),
      rect(-16, -68, 18, 12, '#ffd890'),
      line('M24-76V-112', '#5a1c34', 2.6),
      shape('M24-112Q36-116 50-108V-94Q36-102 24-98Z', red),
    ) +
    group(
      'translate(300 560) rotate(3) scale(1.16)',
      runner({
        skin: '#b8704c',
        lady: true,
        head: waves,
        suit: 'M-60-306L-26-300Q-22-214 0-212Q22-214 26-300L60-306V-100H-60Z',
      }),
      line('M-40-322Q10-250 50-220', '#ffd23a', 6),
    ) +
    group(
      'translate(676 590) rotate(-2) scale(-1.24 1.24)',
      runner({ skin: '#7a4434', head: cropped, suit: 'M-90-206H90V-100H-90Z' }),
    ) +
    splash(4, 310, 556, 300, 120, '#fff6dc', '#e8a888') +
    splash(9, 690, 566, 330, 140, '#fff6dc', '#e8a888') +
    line('M356 300Q420 330 410 380T330 452', '#ffd23a', 6) +
    group('translate(478 452) rotate(-14)', float()) +
    scatter(6, 54, q => {
      const s = 1 + q() ** 2 * 3.6
      return oval(300 + q() * 400, 360 + q() * 150, s, s * 1.2, '#fff6dc')
    }) +
    vignette(0.25, '#4a1030')
  )
}
