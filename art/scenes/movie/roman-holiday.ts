import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import { visage } from '../hair.ts'
import {
  blur,
  clip,
  foliage,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { rough } from '../surface.ts'

const sun: Glow = { from: 330, sun: '#fff0c0', shade: '#2c1a48', lit: 0.8, dim: 0.85 },
  lamp: Lamp = { from: [0.8, -0.6], rim: '#fff2cc', shade: '#2c1a48', depth: 0.5 }

/** In a Roman portico a short-haired woman with a neckerchief slowly puts her hand into the mouth of a great stone mask. Outside in the sun waits a scooter with a tiny crown on its headlamp. */
export default function mouthOfStone(): string {
  // ---- the mask: a disc of old marble; what is opaque in the relief stands out ----
  const [cx, cy] = [490, 236],
    bump = (d: string, a = 0.6) => shape(d, '#ffffff', `opacity="${a}"`),
    marble = '#c9b8a0'
  const mask = group(
    `translate(${cx} ${cy})`,
    blur(12, oval(16, 20, 226, 226, '#1c1030', 'opacity=".6"')),
    round(sun, 12, oval(0, 0, 222, 222, marble)),
    rough({ grain: 74, height: 0.5, seed: 8, from: 330 }, oval(0, 0, 214, 214, marble)),
    relief(
      { ...sun, lit: 0.75, dim: 1 },
      26,
      4,
      `<circle r="204" fill="none" stroke="#ffffff" stroke-width="18" opacity=".5"/>`,
      // Hair and beard run out like rays.
      many(34, i => {
        const a = (i / 34) * 360 + 5
        return a > 20 && a < 160
          ? group(`rotate(${a})`, bump(soft('112,-8 150,-13 186,2 180,11 150,5 116,8'), 0.5))
          : group(`rotate(${a})`, bump(soft('128,-9 158,-15 190,0 184,10 156,5 130,8'), 0.45))
      }),
      bump(both('0,-134 64,-126 108,-84 122,-20 112,50 78,106 40,130 0,136'), 0.42),
      pair(() => bump(soft('12,-62 44,-86 86,-74 104,-44 80,-56 44,-60 18,-40'), 0.7)),
      pair(() => bump(soft('54,10 88,2 96,30 74,56 50,44'), 0.4)),
      bump(both('0,-76 13,-50 16,0 33,28 24,42 0,44'), 0.85),
      pair(() => bump(soft('4,42 38,40 78,58 96,84 60,68 20,56'), 0.6)),
      bump(both('0,126 34,124 54,128 24,150 0,152'), 0.6),
    ),
    // Eyes and nostrils are holes worn by time.
    pair(
      () =>
        shape(soft('26,-36 48,-46 72,-36 74,-22 50,-12 28,-20'), '#2a1a38') +
        line('M28-20Q50-8 74-22', '#ecdcc0', 3, 'opacity=".7"') +
        oval(13, 31, 6, 5, '#2a1a38'),
    ),
    shape(
      both('0,56 44,54 76,76 66,110 32,126 0,128'),
      radial(0, 84, 80, [0, '#080410'], [0.8, '#080410'], [1, '#2a1838']),
    ),
    line('M-74 92Q-46 126 0 129Q46 126 74 92', '#ecdcc0', 4, 'opacity=".75"'),
    line(
      'M-96-150L-60-118L-72-84L-50-60M150-108L118-66L126-30M-130 96L-88 74L-78 40',
      '#5a4450',
      3.4,
      'opacity=".7"',
    ),
    line('M-94-148L-58-116M152-106L120-64', '#fff2d8', 1.6, 'opacity=".6"'),
  )

  // ---- portico in the shade, Rome in the sun beyond its arch ----
  const wall =
    rough(
      { grain: [110, 60], height: 0.4, seed: 3, from: 330 },
      rect(-10, -10, W + 20, H + 20, linear(0, 0, W, 0, [0, '#6a5478'], [0.5, '#a4808a'], [1, '#d0a088'])),
    ) +
    many(
      7,
      j =>
        line(`M0 ${30 + j * 84}H740`, '#4a3458', 3, 'opacity=".35"') +
        many(5, i => line(`M${(j % 2) * 80 + i * 160} ${30 + j * 84}v84`, '#4a3458', 3, 'opacity=".3"')),
    )
  const arch = 'M740 560V170Q740 40 860 40Q980 40 980 170V560Z',
    rome =
      clip(
        arch,
        rect(720, 0, 260, H, linear(0, 40, 0, 400, [0, '#4ab8e8'], [1, '#fff0c4'])),
        shape('M770 330V230Q850 206 970 222V330Z', '#e8a86a'),
        many(3, j => many(7, i => shape(`M${778 + i * 28} ${262 + j * 33}v-13q8-10 16 0v13Z`, '#a05a48'))),
        line('M766 236Q850 212 970 228M766 268H970M766 300H970', '#fff0c8', 4),
        foliage(950, 270, 56, 30, '#3f8a4a', 4) + rect(944, 280, 9, 80, '#8a5a44'),
        rect(720, 330, 260, 220, linear(0, 330, 0, 540, [0, '#ffe4a8'], [1, '#f0b878'])),
        haze(850, 350, 200, 60, '#ffffff', 0.5),
      ) + round(sun, 5, line('M740 560V170Q740 40 860 40Q980 40 980 170', '#e8c8a0', 20))
  const mint = '#5cc4a4',
    wheel = (x: number) =>
      oval(x, 0, 27, 27, '#2a1c34') + oval(x, 0, 16, 16, '#d8dce4') + oval(x, 0, 6, 6, '#5a5068'),
    scooter = group(
      'translate(846 446) scale(.9)',
      blur(4, oval(-10, 27, 108, 9, '#5a2a34', 'opacity=".6"')),
      wheel(-64) + wheel(66),
      round(sun, 7, shape(soft('8,8! 20,-38 62,-52 98,-30 104,6! 88,-10 62,-14 44,10 20,20'), mint)),
      round(sun, 4, shape(soft('-44,8! 20,6! 16,20! -44,20!'), mint)),
      round(sun, 5, shape(soft('-44,16! -56,-40 -66,-84 -54,-90! -36,-50 -30,14!'), mint)),
      round(sun, 4, shape(soft('-88,-8 -82,-28 -60,-32 -40,-16 -44,-2! -64,-14 -80,2!'), mint)),
      round(sun, 3, shape(soft('16,-46! 28,-58 78,-60 92,-50 70,-42'), '#b0543c')),
      line('M-62-84L-64-110M-64-112L-44-118', '#3a3048', 7),
      round(sun, 3, oval(-74, -108, 13, 12, '#f0f4f8')) + oval(-81, -108, 6, 9, '#fff4b8'),
      round(sun, 2, shape('M-90-118L-96-144L-84-134L-76-150L-68-134L-56-144L-62-118Z', '#ffd040')),
      many(3, i => oval(-96 + i * 20, i === 1 ? -152 : -146, 3.4, 3.4, '#ff5a6a')),
    )

  // ---- the princess ----
  const skin = '#f4c4a0',
    hair = '#3a2230',
    head = group(
      'translate(176 226) scale(2.02)',
      round(sun, 7, shape(soft('-38,70! -70,88 -92,124 -100,180! 60,180! 52,120 36,92 14,78!'), '#fff6ea')),
      visage(sun, 'woman', { skin, hair, eyes: 'open', mouth: 'calm', iris: '#5a3424', lips: '#d8404a' }),
      round(
        sun,
        6,
        shape(
          soft(
            '38,-26! 38,-46 20,-62 -8,-66 -40,-56 -58,-28 -58,6 -46,32 -34,46! -26,40 -24,26! -14,20 -16,4! -8,-6 -6,-16! 4,-6 10,-22! 18,-14 22,-30! 30,-20',
          ),
          hair,
        ),
      ),
      many(8, i =>
        line(
          `M-14-58Q${-30 - i * 2}-40 ${-50 + i * 4.4} ${12 + i * 3}`,
          i % 2 ? '#7a4a44' : '#1c0f1c',
          1.5,
          'opacity=".6"',
        ),
      ) +
        many(6, i =>
          line(
            `M-12-59Q${8 + i * 4}-${56 - i * 2} ${-2 + i * 7} ${-20 - (i % 2) * 4}`,
            i % 2 ? '#7a4a44' : '#1c0f1c',
            1.5,
            'opacity=".6"',
          ),
        ) +
        // Neckerchief with stripes, knotted at the side.
        round(sun, 4, shape(soft('-38,62! -4,74 14,62! 20,78 0,92 -40,82!'), '#d83a3c')),
      line('M-34 68Q-6 84 16 70M-36 76Q-6 92 14 80', '#fff0d8', 2.4),
      round(
        sun,
        3,
        shape(
          soft('6,80! 22,84 36,100 34,112! 18,106 6,94!') + soft('2,84! 8,100 6,118 -4,124! -8,106 -6,90!'),
          '#d83a3c',
        ),
      ),
    )
  // Her arm, the sleeve rolled up; the fingertips already lie in the dark.
  const arm =
    line('M70 440Q50 480 56 540M150 470Q130 500 112 540', '#b8a0b8', 4, 'opacity=".6"') +
    blur(8, line('M250 500Q340 470 420 372', '#1c1030', 40, 'opacity=".45"')) +
    round(sun, 12, limb('262,456 330,412 384,352', [62, 54, 40], skin)) +
    round(sun, 13, limb('140,500 206,486 262,456', [124, 104, 80], '#fff6ea')) +
    round(sun, 5, shape(ribbon(points('264,456 306,427'), [92, 84], 8), '#f0e4e4')) +
    line('M176 446Q196 470 188 520M226 434Q244 456 240 494', '#b8a0b8', 4, 'opacity=".6"') +
    group(
      'translate(384 352) rotate(-24) scale(1.1)',
      hand(lamp, skin, {
        nails: '#f4a0a0',
        fingers: [
          [-14, 5],
          [-3, 6],
          [7, 8],
          [18, 10],
        ],
        thumb: [-52, 16],
      }),
    )
  return (
    wall +
    haze(480, 120, 420, 260, '#ffe0b0', 0.35) +
    rome +
    scooter +
    shape(
      'M740 540L980 540L700 300L560 300Z',
      linear(740, 540, 560, 300, [0, '#fff0c0', 0.2], [1, '#fff0c0', 0]),
    ) +
    mask +
    head +
    arm +
    glow(900, 120, 300, '#fff4d0', 0.4) +
    vignette(0.36, '#1c0c30')
  )
}
