import { pinch } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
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
  shape,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { furry } from '../surface.ts'

const bulbs: Glow = { from: 268, sun: '#ffffff', shade: '#0a0a10', lit: 0.7, dim: 0.8 },
  skin = '#ccb4a4'

/** A double bass from its scroll down, 0, 0 in the middle of the strings; somebody has shot a row of holes into it. */
const bass = () =>
  round(
    bulbs,
    14,
    shape(both('0,-80 66,-70 116,-24 120,40 84,96 86,140 140,196 166,290 150,400! 0,400!'), '#8a6a54'),
  ) +
  line(both('0,-66 60,-58 102,-18 106,40 70,96 74,146 126,202 152,290'), '#f0e0c8', 2.6, 'opacity=".7"') +
  pair(() => line('M58 70q-22 4-12 40t-14 44', '#18141c', 7)) +
  round(bulbs, 4, shape('M-13-300H13L19 80H-19Z', '#2a2228')) +
  line('M-9-290L-12 230M-3-290L-4 230M3-290L4 230M9-290L12 230', '#f0ece4', 1.8) +
  round(
    bulbs,
    6,
    shape(soft('-17,-298! -24,-350 -14,-392 10,-398 26,-380 22,-360 4,-362 14,-340 20,-298!'), '#6a5044'),
  ) +
  pair(() => line('M18-318H46M18-342H42', '#c8b8a8', 7)) +
  many(7, i => {
    const [x, y] = [-84 + i * 28, -22 + i * 17 + (i % 2) * 8]
    return (
      line(
        many(
          5,
          k =>
            `M${x} ${y}l${(Math.cos(k * 1.26 + i) * 22).toFixed(1)} ${(Math.sin(k * 1.26 + i) * 22).toFixed(1)}`,
        ),
        '#2a1c1c',
        2.4,
      ) +
      oval(x, y, 13, 13, '#e8d4b8') +
      oval(x, y, 9.6, 9.6, '#08060a')
    )
  })

/** Dress, fur collar and pearls below a head at 0, 0. */
const finery = (cloth: string) =>
  round(bulbs, 9, shape(both('0,60 46,64 52,140 0,190'), dark(skin, 0.12))) +
  round(bulbs, 18, shape(both('0,200 60,170 150,160 212,200 236,290 244,420! 0,420!'), cloth)) +
  many(9, i => line(`M${-180 + i * 45} 230q10 80 0 160`, light(cloth, 0.3), 3, 'opacity=".5"')) +
  furry(
    { length: 15, seed: 5 },
    round(
      bulbs,
      12,
      shape(
        soft(
          '-70,128! -120,140 -190,176 -196,222 -130,236 -50,244 0,262 50,244 130,236 196,222 190,176 120,140 70,128! 50,176 0,206 -50,176',
        ),
        '#e8e0d4',
      ),
    ),
  ) +
  many(15, i => {
    const t = (i / 14) * 2 - 1
    return round(bulbs, 2.6, oval(t * 58, 188 - t * t * 48, 8, 8, '#fffaf0'))
  })

/** In a sleeping car two men make themselves up as ladies of the twenties: one paints his lips under a cloche hat, the other shaves under blonde curls; behind them a ukulele and a double bass full of bullet holes. */
export default function ladiesWhoShave(): string {
  const lips = '#4a1c28'
  const brows = line('M-31-17Q-18-27-1-19M14-19Q30-28 45-15', '#1c1a22', 7.4),
    /** A mouth like a heart, as one wore it. */
    pout =
      shape(soft('-13,49! -4,38 6,43 16,38 28,48! 17,62 -1,62'), lips) +
      line('M-13 49Q7 53 28 48', '#140a10', 2) +
      line('M2 56Q8 58 14 56', '#f8f0f0', 2.6, 'opacity=".7"'),
    cloche =
      shape(
        soft('-68,-14! -74,-50 -58,-92 0,-112 58,-92 74,-50 70,-14! 80,-4 60,-20 0,-30 -60,-20 -82,-4'),
        linear(-60, -100, 70, 0, [0, '#8a8690'], [0.4, '#4a4650'], [1, '#1c1a22']),
      ) +
      shape(soft('-70,-34! 0,-54 72,-34! 70,-16 0,-34 -68,-16'), '#e8e4dc') +
      shape(soft('44,-40! 50,-70 70,-78 66,-56! 88,-62 92,-44 72,-38! 84,-22 70,-14 54,-26!'), '#f8f4ec')
  const one = face({
      skin,
      hair: '#3a3034',
      style: 'bob',
      beard: 'stubble',
      lips,
      turn: 0.35,
      eyes: 'open',
      gaze: [0.5, 0.1],
      mouth: 'calm',
      jaw: 1.14,
      worry: 0.6,
      over: brows + pout + cloche,
    }),
    foam = soft('-55,14! -52,46 -28,82 6,92 36,82 55,42 56,12! 46,24 30,32 8,29 -14,32 -40,26'),
    two = face({
      skin,
      hair: '#f4ece0',
      style: 'waves',
      lips,
      turn: -0.35,
      eyes: 'wide',
      gaze: [0.6, 0],
      mouth: 'wry',
      jaw: 1.16,
      worry: 0.8,
      over:
        brows +
        round(bulbs, 5, shape(foam, '#ffffff')) +
        many(15, i => oval(-48 + i * 7, 52 + Math.sin((i / 14) * 3.14) * 28 + (i % 2) * 5, 8, 7, '#ffffff')) +
        // Painted lips look out of the foam.
        pout +
        shape(soft('-70,-40! 0,-66 72,-44! 74,-30 0,-50 -72,-26'), '#1c1a22') +
        many(6, i => oval(-56 + i * 22, -42 - Math.sin((i / 5) * 3.1) * 14, 3.4, 3.4, '#ffffff')),
    })
  const lipstick =
      rect(64, -6, 58, 17, '#2a262c', 'rx="3"') +
      rect(120, -5, 16, 14, '#f4f0e4') +
      shape('M136-4H152Q164 0 158 8H136Z', '#7a2438'),
    razor =
      rect(40, -3, 116, 10, linear(0, -3, 0, 7, [0, '#ffffff'], [1, '#6a6a74']), 'rx="4"') +
      rect(152, -27, 16, 58, linear(152, 0, 168, 0, [0, '#ffffff'], [1, '#7a7a84']), 'rx="5"') +
      rect(166, -25, 5, 54, '#2a2a34')
  const forearm =
    round(bulbs, 9, shape(ribbon(points('-150,26 -70,10 4,0'), [60, 48, 38], 14), skin)) +
    many(5, i => round(bulbs, 2, oval(-30 + i * 1.4, -17 + i * 9, 6, 6, '#fffaf0')))
  const ukulele =
    round(bulbs, 5, shape(both('0,0 22,4 30,24 20,42 34,62 30,92 0,104'), '#b89a7a')) +
    oval(0, 40, 10, 10, '#1c1418') +
    rect(-5, -74, 10, 100, '#3a2c2c') +
    rect(-9, -92, 18, 24, '#5a4440', 'rx="4"') +
    line('M-2-80V78M2-80V78', '#f4f0e8', 1)
  return toned(
    '#0a090c',
    '#f8f5ee',
    // ---- corridor of the sleeping car: curtained berths, up and down ----
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#5a5660'], [1, '#1c1a20'])),
    many(2, k =>
      many(5, i => {
        const x = i * 205 - 30,
          y = 60 + k * 250
        return (
          round(bulbs, 9, rect(x, y, 190, 222, '#8a8690', 'rx="4"')) +
          many(7, f =>
            shape(`M${x + 8 + f * 26} ${y}q9 110 0 222h11q9-110 0-222Z`, '#4a4650', 'opacity=".6"'),
          )
        )
      }),
    ),
    rect(0, 44, 960, 12, '#d8d4cc'),
    rect(0, 288, 960, 14, '#d8d4cc'),
    haze(480, 200, 520, 300, '#ffffff', 0.3),
    line('M420 60V96', '#d8d4cc', 3),
    group('translate(420 172) rotate(-6)', ukulele),
    group('translate(484 336) rotate(3) scale(.72)', bass()),
    // ---- the two ----
    group('translate(236 238) rotate(-3)', finery('#2a2830')),
    group('translate(236 238) rotate(-3) scale(17.5)', one),
    group('translate(722 238) rotate(4)', finery('#8a8078')),
    group('translate(722 238) rotate(4) scale(17.5)', two),
    group(
      'translate(378 486) rotate(-122) scale(1.12 -1.12)',
      forearm,
      pinch(bulbs, skin, { held: lipstick, closed: true }),
    ),
    group(
      'translate(566 474) rotate(-56) scale(1.12)',
      forearm,
      pinch(bulbs, skin, { held: razor, closed: true }),
    ),
    // ---- bulbs along the edge of the mirror ----
    rect(-10, -10, 980, 34, linear(0, 0, 0, 24, [0, '#3a3840'], [1, '#b8b4b0'])),
    many(9, i => glow(60 + i * 105, 26, 90, '#ffffff', 0.8) + oval(60 + i * 105, 24, 15, 17, '#ffffff')),
    shape('M0 0H150L-120 540H-200ZM700 0H760L480 540H400Z', '#ffffff', 'opacity=".07"'),
    vignette(0.5, '#000000'),
  )
}
