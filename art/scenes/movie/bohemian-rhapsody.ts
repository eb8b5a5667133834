import { grip } from '../bodies.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { nearMan } from '../hair.ts'
import {
  beam,
  clip,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'

const sunset: Glow = { from: 318, sun: '#fff2b8', shade: '#3a1444', lit: 0.85, dim: 0.85 },
  skin = '#d89468',
  black = '#1a1020'

/** The singer's head from the side, thrown back; the mouth is wide open under his moustache. */
const head = () =>
  nearMan(sunset, skin, { eyes: 'closed', brow: black }) +
  // An open mouth instead of the closed one.
  round(sunset, 6, shape(soft('84,58! 108,52 128,58! 126,92 138,112 122,128 96,122 80,96'), skin)) +
  shape(soft('86,64! 108,60 126,62! 122,82 126,104! 108,108 92,92'), '#5a1020') +
  shape(soft('92,62! 108,59 125,61! 122,73 106,74!'), '#fffaf0') +
  shape(soft('98,98 112,90 125,103! 112,108'), '#d8586a') +
  round(sunset, 3, shape(soft('70,66! 84,44 108,36 134,42 138,50! 132,62 112,58 92,62 78,78!'), black)) +
  many(7, i => line(`M${86 + i * 8} ${44 - i * 0.6}l-5 15`, '#6a4a5a', 1.8, 'opacity=".6"')) +
  // Short black hair.
  round(
    sunset,
    11,
    shape(
      soft(
        '104,-92! 110,-124 84,-150 30,-164 -40,-160 -104,-134 -146,-80 -150,-10 -138,50 -118,92! -96,84 -72,60 -48,30! -40,4 -34,-30! -14,-34 -6,-50! 10,-84 46,-100',
      ),
      black,
    ),
  ) +
  many(13, i =>
    line(
      `M${70 - i * 13} ${-142 - Math.sin(i / 4) * 12 + i * 2}q${-18 - i} ${20 + i * 3} ${-16 + i} ${52 + i * 5}`,
      '#7a5a70',
      2.4,
      'opacity=".45"',
    ),
  )

/** A singer in a white vest sings with his head thrown back, a microphone on half a stand in one hand, the other fist up; below him a stadium full of raised hands in the evening sun. */
export default function singerBeforeTheStadium(): string {
  const r = dice(1985),
    chrome = linear(-9, 0, 9, 0, [0, '#6a6080'], [0.3, '#ffffff'], [0.55, '#b8b0c8'], [1, '#4a3c5a']),
    bare = (way: string, w: number[]) => round(sunset, 13, shape(ribbon(points(way), w, 26, true), skin))
  const microphone =
    rect(-7, 40, 14, 330, chrome, 'rx="5"') +
    rect(
      -13,
      -64,
      26,
      124,
      linear(-13, 0, 13, 0, [0, '#1c1424'], [0.35, '#8a80a0'], [1, '#140c1c']),
      'rx="7"',
    ) +
    rect(-20, -76, 40, 16, '#c8c0d8', 'rx="6"') +
    round(sunset, 7, oval(0, -104, 30, 32, '#a8a0b8')) +
    clip(
      soft('0,-136 24,-124 30,-104 24,-82 0,-72 -24,-82 -30,-104 -24,-124'),
      many(9, i =>
        line(`M${-44 + i * 10}-140l30 74M${-24 + i * 10}-140l-30 74`, '#3a3048', 1.6, 'opacity=".8"'),
      ),
    )
  /** Arms that clap above their heads, in rows: the farther, the paler. */
  const crowd = (y: number, h: number, n: number, color: string) =>
    many(n, i => {
      const x = ((i + r() * 0.7) * 980) / n - 10,
        up = h * (0.8 + r() * 0.5),
        w = h * 0.15
      const arm = (side: number) => {
        const hand = x + side * w * (0.8 + r() * 1.2)
        return (
          line(
            `M${x + side * w} ${y + h}Q${x + side * w * 2.8} ${y + h * 0.3} ${hand} ${y - up * 0.4}`,
            color,
            w * 0.9,
          ) + oval(hand, y - up * 0.5, w * 0.62, w * 0.95, color)
        )
      }
      return (
        arm(-1) +
        arm(1) +
        oval(x, y + h * 0.4, w * 1.3, w * 1.6, color) +
        rect(x - w * 2, y + h * 0.74, w * 4, h, color, `rx="${(w * 1.4).toFixed()}"`)
      )
    })
  return (
    // ---- evening over the stadium ----
    rect(
      0,
      0,
      960,
      540,
      linear(0, 0, 0, 420, [0, '#3a7ac0'], [0.35, '#ffd46a'], [0.7, '#ff9a3a'], [1, '#d84a4a']),
    ) +
    glow(770, 190, 520, '#fff6c0', 0.95) +
    oval(770, 190, 40, 40, '#ffffff') +
    shape(
      soft('-40,250! 160,216 480,204 800,216 1000,250! 1000,420! -40,420!'),
      linear(0, 200, 0, 400, [0, '#a84a6a'], [1, '#6a2c6a']),
    ) +
    many(900, () => {
      const x = r() * 960,
        y = 232 + r() * 130 + ((x - 480) / 480) ** 2 * 18
      return rect(
        x,
        y,
        3.4,
        3.4,
        ['#ffd88a', '#ff8a5a', '#ffffff', '#8a3a6a'][Math.floor(r() * 4)]!,
        'opacity=".75"',
      )
    }) +
    line('M-20 250Q480 160 980 250', '#fff0c0', 9) +
    line('M-20 296Q480 226 980 296M-20 342Q480 290 980 342', '#5a1c50', 6, 'opacity=".6"') +
    // Lamps on the edge of the roof.
    many(9, i => {
      const x = 40 + i * 110,
        y = 246 - (1 - ((x - 480) / 500) ** 2) * 40
      return glow(x, y - 8, 46, '#ffffff', 0.8) + rect(x - 13, y - 16, 26, 11, '#fffbe8', 'rx="3"')
    }) +
    many(4, i => beam([150 + i * 220, 214], [60 + i * 300, 560], 8, 90, '#fff6c8', 0.4, 7)) +
    haze(480, 380, 620, 80, '#ffd08a', 0.6) +
    crowd(386, 34, 44, '#b8506a') +
    crowd(424, 50, 30, '#8a3464') +
    crowd(474, 76, 19, '#521c4c') +
    // ---- the fist behind him ----
    bare('402,352 300,318 250,250 280,104', [60, 74, 62, 46]) +
    group(
      'translate(214 74) scale(.86)',
      grip(sunset, skin, shape(soft('-16,-38 20,-42 50,-20 40,36 0,42 -16,30'), dark(skin, 0.25))),
    ) +
    // ---- head, body and vest ----
    group('translate(420 212) rotate(-30) scale(.66)', head()) +
    round(
      sunset,
      18,
      shape(
        soft(
          '330,318! 380,300 420,330 470,326 492,316! 526,348 548,420 528,500 536,620! 330,620! 318,500 318,400',
        ),
        skin,
      ),
    ) +
    round(
      { ...sunset, shade: '#7a4a8a' },
      15,
      shape(
        soft(
          '352,304! 366,308 372,316! 386,384 434,412 478,380 480,312! 496,322! 524,372 546,430 528,510 536,620! 332,620! 318,510 322,420 346,366',
        ),
        '#fffaf2',
      ),
    ) +
    line(
      'M400 430Q380 500 396 560M470 420Q500 480 484 560M520 440Q500 500 512 550',
      '#b89ac0',
      4,
      'opacity=".6"',
    ) +
    // ---- the arm with the microphone ----
    emerge([420, 340], [450, 390], bare('404,336 446,420 530,470 566,446 588,356', [66, 82, 74, 62, 44])) +
    // A band with studs on the upper arm.
    group(
      'translate(452 424) rotate(40)',
      round(sunset, 5, shape(soft('-20,-42! 0,-46 20,-42! 26,0 20,42! 0,46 -20,42! -12,0'), black)),
      many(8, i =>
        round(
          sunset,
          1.6,
          oval(
            -4 + (i % 2) * 14 - 3 + Math.cos((i >> 1) - 1.5) * 6,
            -32 + (i >> 1) * 21,
            5.4,
            5.4,
            '#f0ecf8',
          ),
        ),
      ),
    ) +
    group('translate(608 276) rotate(-36) scale(-.9 .9)', grip(sunset, skin, microphone)) +
    many(40, () => oval(r() * 960, r() * 400, 1 + r() * 2.4, 1 + r() * 2.4, '#fff6c8', 'opacity=".7"')) +
    vignette(0.42, '#2a0c34')
  )
}
