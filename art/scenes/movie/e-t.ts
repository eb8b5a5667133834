import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  fog,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  pines,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'

const ship: Glow = { from: 300, sun: '#c8fff0', shade: '#120c30', lit: 0.85, dim: 0.8 }

/** Late at night a boy in striped pyjamas signals with his torch from his window: above the wood behind the houses a round guest with four arms waves from a spaceship, and a second cup of cocoa is ready. */
export default function signalFromTheWindow(): string {
  const outside =
    sky([0, '#0c1440'], [0.5, '#2a4a80'], [0.75, '#5a8a9a']) +
    stars(6, 130, 300) +
    glow(600, 150, 300, '#7affd8', 0.75) +
    ridge(4, 330, 50, '#23466a') +
    pines(7, 384, 120, 30, '#12304a') +
    fog(372, 50, '#8af0d8', 0.3, 4)
  // A flat shell with portholes; in the open hatch stands a round guest with four arms, waving.
  const guest = round(
    ship,
    3,
    oval(0, 10, 17, 19, '#4a2a68'),
    limb('-12,4 -30,-14', [7, 6], '#4a2a68'),
    limb('12,4 30,-14', [7, 6], '#4a2a68'),
    limb('-14,14 -32,16', [7, 6], '#4a2a68'),
    limb('14,14 32,16', [7, 6], '#4a2a68'),
  )
  const saucer = group(
    'translate(600 168) rotate(-5) scale(.92)',
    beam([0, 50], [10, 240], 90, 250, '#8affdc', 0.6, 9),
    round(ship, 10, shape(soft('-92,-16! -80,-96 0,-134 80,-96 92,-16!'), '#5a6ab8')),
    shape(soft('-60,-16! -54,-84 0,-108 54,-84 60,-16!'), '#fff2b0'),
    group(
      'translate(0 -66) scale(1.35)',
      guest + oval(-6, 4, 3.4, 4, '#c8fff0') + oval(6, 4, 3.4, 4, '#c8fff0'),
    ),
    round(ship, 11, shape(soft('-190,4! -110,-24 0,-32 110,-24 190,4! 110,44 0,56 -110,44'), '#e8905a')),
    line('M-176 6Q0 40 176 6', '#fff0b8', 5),
    many(9, i => {
      const x = -140 + i * 35,
        y = -4 + (1 - (x / 150) ** 2) * 8
      return glow(x, y, 20, '#a8fff0', 0.9) + oval(x, y, 7, 6, '#ffffff')
    }),
  )
  const houses = many(5, i => {
    const x = 120 + i * 180
    return (
      shape(`M${x} 420V372L${x + 48} 340L${x + 96} 372V420Z`, '#1a2448') +
      rect(x + 20, 380, 16, 16, i % 2 ? '#ffc86a' : '#2a3a68') +
      rect(x + 60, 380, 16, 16, '#2a3a68')
    )
  })
  // ---- the window of his room ----
  const frame =
    shape(
      'M0 0H960V540H0ZM120 34V436H850V34Z',
      linear(0, 0, 0, H, [0, '#3a2450'], [1, '#201438']),
      'fill-rule="evenodd"',
    ) +
    line('M120 34H850V436H120Z', '#8a6a90', 14) +
    round(
      ship,
      10,
      shape(soft('60,-20! 210,-20! 190,120 150,260 130,440! 50,440!'), '#7a3a6a'),
      shape(soft('900,-20! 770,-20! 786,120 820,260 838,440! 910,440!'), '#7a3a6a'),
    ) +
    round(ship, 7, rect(80, 430, 810, 32, '#a07a90', 'rx="6"'))
  const telescope = group(
    'translate(700 380)',
    line('M0 0L-36 62M0 0L36 62M0 0V64', '#6a4a50', 9),
    group(
      'rotate(-38)',
      round(
        ship,
        7,
        rect(-80, -16, 110, 32, '#c88a3a', 'rx="5"'),
        rect(26, -21, 84, 42, '#e0a850', 'rx="5"'),
      ),
      rect(-98, -10, 20, 20, '#4a3048', 'rx="4"'),
    ),
  )
  const cup = (x: number, c: string) =>
    line(`M${x + 20} 408q20 0 18 14t-20 12`, c, 7) +
    round(ship, 5, rect(x - 22, 396, 46, 44, c, 'rx="7"')) +
    oval(x + 1, 398, 21, 6, '#5a2c2c') +
    line(`M${x - 6} 384q-9-14 0-26t0-24M${x + 9} 384q-9-14 0-26`, '#ffffff', 4, 'opacity=".35"')
  // ---- the boy, with his back to us ----
  const cloth = '#5a7ac8',
    boy =
      round(ship, 9, limb('400,440 470,420 486,344', [62, 52, 40], cloth)) +
      round(ship, 17, shape(soft('330,356 384,366 426,400 440,560! 220,560! 234,400 276,366'), cloth)) +
      many(6, i =>
        line(`M${264 + i * 26} ${382 - (i % 5 ? 8 : 0)}L${254 + i * 30} 560`, '#e8f0ff', 6, 'opacity=".6"'),
      ) +
      round(ship, 7, rect(306, 326, 48, 48, '#b87a60', 'rx="14"')) +
      round(ship, 6, oval(268, 272, 12, 18, '#d09070'), oval(392, 272, 12, 18, '#d09070')) +
      round(
        ship,
        16,
        shape(
          soft('330,188 374,196 396,240 390,290 360,334 330,342 300,334 270,290 264,240 286,196'),
          '#a8583a',
        ),
      ) +
      line('M330 196Q300 230 296 300M334 196Q364 230 362 300M332 200V300', '#e89a6a', 3, 'opacity=".5"') +
      // The torch in his fist.
      group(
        'translate(490 318) rotate(28)',
        round(
          ship,
          5,
          rect(-12, -34, 24, 66, '#e8c04a', 'rx="5"'),
          shape('M-12-34L-20-56H20L12-34Z', '#d8e0f0'),
        ),
      ) +
      round(
        ship,
        5,
        ...[0, 1, 2, 3].map(i =>
          limb(`${474 + i * 2},${338 - i * 11} ${500 + i * 2},${342 - i * 11}`, [14, 13], '#d09070'),
        ),
      )
  return (
    outside +
    houses +
    beam([514, 270], [580, 190], 24, 70, '#fff6c0', 0.9, 5) +
    saucer +
    frame +
    telescope +
    cup(580, '#e8705a') +
    cup(800, '#5ab0a0') +
    haze(330, 530, 200, 30, '#0c0824', 0.5) +
    boy +
    vignette(0.42, '#080620')
  )
}
