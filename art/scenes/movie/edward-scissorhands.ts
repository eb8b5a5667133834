import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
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
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { snow, spark } from '../toon.ts'

/** Seen from behind at night: a slight wild-haired man with shears and blades for hands carves an angel of ice on a ladder; a girl in white dances in the flakes, around them hedges cut into animals. */
export default function iceAngel(): string {
  const r = dice(90),
    moon = { from: 305, sun: '#e8f0ff', shade: '#160c38', lit: 0.9, dim: 0.95 },
    cold = { from: 235, sun: '#ffffff', shade: '#4a6cd0', lit: 0.95, dim: 0.6 },
    lamp: Lamp = { from: [0.5, -0.86], rim: '#e0ecff', shade: '#140a30', depth: 0.75, edge: 0.95 }
  // ---- suburb: small houses in ice-cream colours below a black castle ----
  const house = (x: number, c: string, lit: boolean) =>
    rect(x, 322, 118, 66, c) +
    shape(`M${x - 12} 324L${x + 20} 288H${x + 98}L${x + 130} 324Z`, '#f0f0ff') +
    shape(`M${x - 10} 324L${x + 20} 292H${x + 98}L${x + 128} 324Z`, '#6a5c94') +
    rect(x + 16, 342, 28, 24, lit ? '#ffe08a' : '#3c3468') +
    rect(x + 74, 340, 20, 48, '#4a3c70')
  const castle = shape(
    'M96 300L150 190L146 150H140L150 96L160 150H156L160 176H176V112H170L182 60L194 112H188V170H206L208 134H202L212 92L222 134H218L222 196L290 300Z',
    linear(0, 60, 0, 300, [0, '#241448'], [1, '#4a3478']),
  )
  // ---- hedges cut into animals, with snow on their backs ----
  const hedge = (size: number, d: string, seed: number) =>
    round(moon, size, rough({ grain: [13, 11], height: 1, seed, fine: 2 }, shape(soft(d), '#2f7a58')))
  const deer = group(
    'translate(150 470)',
    haze(0, 4, 110, 14, '#140a30', 0.7),
    hedge(
      9,
      '-66,0! -70,-60 -78,-96 -60,-124 0,-132 44,-124 58,-96 54,-50 58,0! 38,0! 34,-70 -36,-70 -44,0!',
      3,
    ),
    hedge(8, '30,-112 48,-150 56,-190 76,-214 104,-208 118,-190! 96,-180 88,-150 72,-108', 4),
    line(
      'M80-208Q66-246 40-262M74-230Q60-226 50-232M92-208Q100-246 124-258M98-232Q110-228 118-234',
      '#2f7a58',
      9,
    ),
    shape(soft('-74,-108 -56,-126 0,-134 34,-128 20,-120 -20,-124 -56,-114'), '#f4f8ff'),
    oval(96, -196, 3, 3, '#140a30'),
  )
  const dino = group(
    'translate(846 476) scale(-1 1)',
    haze(0, 4, 130, 14, '#140a30', 0.7),
    hedge(
      14,
      '-70,0! -84,-50 -120,-30 -150,4! -140,-60 -92,-110 -30,-134 20,-120 44,-160 50,-214 74,-236 112,-226 118,-208 92,-200 84,-160 76,-106 52,-60 56,0! 30,0! 20,-46 -30,-46 -40,0!',
      7,
    ),
    shape(soft('-100,-104 -60,-126 -20,-136 10,-128 -20,-122 -70,-108'), '#f4f8ff'),
    shape(soft('56,-232 76,-240 106,-230 80,-230'), '#f4f8ff'),
    oval(90, -218, 3, 3, '#140a30'),
  )
  // ---- the angel grows out of a block of ice ----
  const ice = linear(330, 60, 640, 440, [0, '#ffffff', 0.95], [0.4, '#c8e4ff', 0.9], [1, '#7ca8f0', 0.9]),
    wing = (s: 1 | -1) =>
      group(
        `translate(470 236) scale(${s} 1)`,
        round(
          cold,
          10,
          shape(
            soft(
              '14,-20! 40,-96 96,-170 140,-184 156,-160! 150,-110 164,-96! 140,-56 146,-34! 110,-6 106,16! 60,22 20,40!',
            ),
            ice,
          ),
        ),
        line(
          'M20-6Q60-90 136-166M22 4Q80-56 148-104M22 16Q70-20 130-44M22 26Q60 6 96 8',
          '#ffffff',
          2.4,
          'opacity=".9"',
        ),
      ),
    angel =
      glow(470, 240, 260, '#a8ccff', 0.7) +
      wing(-1) +
      wing(1) +
      round(
        cold,
        15,
        shape(
          soft('470,206 500,216 512,262 508,300 528,370 552,440! 388,440! 412,370 432,300 428,262 440,216'),
          ice,
        ),
      ) +
      round(cold, 9, shape(soft('470,138 492,148 498,174 490,200 470,212 450,200 442,174 448,148'), ice)) +
      round(
        cold,
        7,
        shape(
          soft('432,232 420,262 440,286 468,270! 470,284 500,286 520,262 508,232 500,256 470,266 440,256'),
          ice,
        ),
      ) +
      line(
        'M452 300Q436 370 424 436M470 296V438M488 300Q504 370 516 436M458 176Q462 180 466 176M474 176Q478 180 482 176',
        '#ffffff',
        2.6,
        'opacity=".9"',
      ) +
      `<ellipse cx="470" cy="124" rx="30" ry="8" fill="none" stroke="#ffffff" stroke-width="5"/>` +
      round(cold, 12, rough({ grain: 50, height: 0.3, seed: 5 }, shape('M360 436L584 430L604 500H344Z', ice)))
  // ---- the carver on his ladder, from behind ----
  const blades = (turn: number) =>
    group(
      `rotate(${turn})`,
      many(5, i => {
        const a = -38 + i * 19,
          l = [13, 19, 22, 18, 12][i]!
        return group(
          `rotate(${a})`,
          round(
            { ...moon, sun: '#ffffff' },
            0.7,
            shape(`M-1.1 0L-1.5 ${l * 0.5}L0 ${l}L1.3 ${l * 0.5}L1.1 0Z`, '#b8c4dc'),
          ),
          line(`M0 1V${l * 0.9}`, '#ffffff', 0.3),
        )
      }),
      oval(0, 0, 2.2, 2, '#3a3044'),
    )
  const wild = round(
      moon,
      1.8,
      shape(
        soft(
          '-6,4 -9,2! -7,-1 -11,-5! -7,-6 -10,-12! -5,-10 -5,-16! -1,-11 2,-17! 4,-11 9,-14! 7,-8 12,-8! 7,-4 11,0! 7,1 8,6! 4,6 2,9! 0,7 -3,9! -4,6',
        ),
        '#16102c',
      ),
    ),
    carver = figure(668, 408, 280, pose(-4, [-96, -124], [-30, -96, 1, 1], [-14, 6, 1, 0.9], [10, -4]), {
      view: 'back',
      lamp,
      skin: '#e8e0f0',
      top: '#2c2444',
      legs: '#2c2444',
      shoes: '#1c142c',
      bulk: 0.84,
      waist: 0.86,
      face: wild,
      chest:
        line('M-6.6 9H6.6M-6 16H6M-6 23H6M-6.4 30H6.4', '#8c84a8', 1.1) +
        [9, 16, 23, 30].map(y => rect(-1.4, y - 1, 2.8, 2, '#d8dcec')).join(''),
      hold: [blades(0), blades(0)],
    }),
    ladder =
      line('M620 500L650 300M734 500L704 300', '#8a6450', 8) +
      many(5, i => line(`M${626 + i * 6} ${460 - i * 38}H${728 - i * 6}`, '#a87c5c', 7))
  const girl = figure(236, 498, 226, pose(-5, [-150, -172], [128, 160], [-5, -3], [14, -46]), {
    lamp: { ...lamp, rim: '#ffffff' },
    skin: '#f0c8b0',
    hair: '#e0a850',
    style: 'long',
    mood: 'smile',
    turn: 0.4,
    top: '#f4f0fc',
    legs: '#f0c8b0',
    sleeves: 'short',
    bare: true,
    shoes: '#d8c8e8',
    skirt: ['#f4f0fc', 27, 17, 5],
    waist: 0.82,
  })
  return (
    sky([0, '#1c1448'], [0.4, '#54349c'], [0.66, '#c878b8'], [1, '#ffc8c8']) +
    stars(5, 110, 200) +
    glow(200, 190, 260, '#d8a0e0', 0.5) +
    ridge(7, 312, 50, '#5c4498', '#7a5cac') +
    castle +
    rect(147, 160, 6, 9, '#ffe08a') +
    rect(179, 126, 6, 9, '#ffe08a') +
    house(18, '#8ccfc0', true) +
    house(180, '#f0a0b0', false) +
    house(342, '#f4d890', true) +
    house(620, '#a0b8f0', false) +
    house(792, '#e0b0e8', true) +
    rough(
      { grain: [90, 20], height: 0.3, seed: 4 },
      shape(
        'M-10 388Q240 372 480 384T970 380V560H-10Z',
        linear(0, 376, 0, 540, [0, '#b8d8d0'], [0.3, '#5ca088'], [1, '#1c4c58']),
      ),
    ) +
    clip('M0 380H960V540H0Z', haze(470, 470, 420, 60, '#e8f4ff', 0.75)) +
    deer +
    dino +
    angel +
    ladder +
    carver +
    girl +
    // Chips of ice fly like snow.
    many(90, () => {
      const a = -2.9 + r() * 2.2,
        d = r() * 330,
        x = 560 + Math.cos(a) * d,
        y = 240 + Math.sin(a) * d * 0.7 + (d * d) / 700
      return shape(
        `M${x.toFixed(0)} ${y.toFixed(0)}l${(3 + r() * 7).toFixed(1)}-3l-2 ${(4 + r() * 5).toFixed(1)}Z`,
        '#ffffff',
        `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
      )
    }) +
    snow(6, 120, 0.9) +
    spark(556, 232, 20) +
    spark(392, 150, 12) +
    spark(300, 300, 9) +
    blur(1, rect(0, 0, 960, 540, radial(470, 260, 620, [0, '#ffffff', 0], [1, '#140a38', 0.3]))) +
    vignette(0.42, '#140a38')
  )
}
