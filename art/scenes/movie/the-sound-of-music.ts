import { type Act, type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  mountain,
  oval,
  pines,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** On an Alpine meadow a woman in apron and wide skirt whirls with open arms, her guitar in the grass; seven children, all in clothes of the same green curtain cloth, run up the slope to her. */
export default function hillsAlive(): string {
  const r = dice(65),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#fff2c0', shade: '#2c2460', depth: 0.6, edge: 0.95 },
    sun = { from: 308, sun: '#fff2c0', shade: '#2c2460', lit: 0.85, dim: 0.85 }
  // ---- the woman: her skirt flies round like a bell ----
  const wool = '#8c5c54',
    woman = group(
      'translate(560 0)',
      blur(9, oval(-20, 494, 150, 15, '#1c4430', 'opacity=".6"')),
      figure(0, 496, 430, pose(-5, [-98, -116], [92, 74], [-12, -2], [16, -12]), {
        lamp,
        top: '#e8e0d8',
        legs: wool,
        bare: true,
        shoes: '#4a2c30',
        skin: '#f0bc98',
        hair: '#d8a050',
        style: 'short',
        mood: 'smile',
        turn: 0.5,
        waist: 0.84,
        bulk: 0.94,
      }),
      // Bodice, skirt, apron.
      group(
        'translate(0 226) rotate(-4)',
        round(
          sun,
          10,
          shape(soft('-26,-58! -10,-46 10,-46 26,-58! 31,-20 26,24 30,52! -30,52! -26,24 -31,-20'), wool),
        ),
        line('M-8-44V46M8-44V46M-8-30L8-18M8-30L-8-18M-8-8L8 4M8-8L-8 4', '#f0dcc8', 2, 'opacity=".8"'),
        round(
          sun,
          18,
          shape(
            soft(
              '-30,44! 30,44! 74,92 128,142 168,168! 150,196 100,182 56,204 6,190 -46,210 -98,190 -142,200 -168,176! -124,146 -72,94',
            ),
            mix(wool, '#c87c5c', 0.35),
          ),
        ),
        line(
          'M-22 54Q-62 120-130 184M-8 56Q-26 130-50 204M8 56Q20 130 30 196M22 54Q66 120 122 180',
          dark(wool, 0.4),
          3,
          'opacity=".6"',
        ),
        round(
          sun,
          11,
          shape(soft('-20,50! 22,50! 48,104 66,168! 24,184 -16,178 -50,186! -38,110'), '#f4ece4'),
        ),
        line('M-8 56Q-22 120-28 180M10 56Q24 120 34 176', '#c8b8c8', 2.4),
        shape('M-31 42Q0 52 31 42L32 54Q0 64-32 54Z', '#f4ece4'),
      ),
    )
  const guitar = group(
    'translate(246 480) rotate(-22)',
    blur(7, oval(6, 34, 120, 12, '#1c4430', 'opacity=".6"')),
    round(
      sun,
      10,
      shape(
        soft('-104,4 -92,-26 -60,-32 -36,-20 -12,-26 16,-18 24,4 16,26 -12,34 -36,28 -60,40 -92,34'),
        '#d88c40',
      ),
    ),
    oval(-30, 4, 13, 13, '#4a2428'),
    shape('M14-3H112V10H14Z', '#5a3030'),
    round(sun, 2, shape('M108-8H138L136 15H108Z', '#7a4434')),
    line('M-76-2H128M-76 3.6H128M-76 9H128', '#fff0d8', 1),
    shape('M-80-10H-72V18H-80Z', '#5a3030'),
  )
  // ---- the children come up the slope, small ones last ----
  const cloth = '#5c9a4c',
    hop: Act = pose(10, [-66, -100], [70, 118], [-36, -92], [60, 2], -6),
    run: Act = pose(12, [-50, 10], [60, 130], [-26, -84], [58, 10], -6),
    wave: Act = pose(6, [-130, -160], [50, 110], [-30, -70], [44, -6], -8)
  const child = (
    x: number,
    y: number,
    h: number,
    act: Act,
    girl: boolean,
    hair: string,
    style: 'short' | 'bob' | 'long' | 'tail',
    flip = false,
  ) =>
    blur(3, oval(x, y + 3, h * 0.22, h * 0.035, '#1c4430', 'opacity=".6"')) +
    figure(x, y, h, act, {
      view: 'side',
      flip,
      lamp,
      head: 1.14 + (170 - h) * 0.002,
      top: girl ? cloth : '#f4ece0',
      sleeves: 'short',
      legs: girl ? '#f0bc98' : cloth,
      bare: true,
      shoes: '#4a2c30',
      skin: '#f0bc98',
      skirt: girl ? [cloth, 20, 10.5, -4] : undefined,
      hair,
      style,
      mood: 'smile',
      chest: girl
        ? many(
            5,
            i =>
              oval(-2.4 + (i % 2) * 4.6, 7 + i * 5, 1.2, 0.8, '#d8f0b0') +
              oval(-0.6 + (i % 2) * 3, 9 + i * 5, 0.9, 1.2, '#d8f0b0'),
          )
        : line('M-3-1L-4.4 33M3.4-1L4.6 33M-4 12H4.4', cloth, 1.7),
    })
  const flowers = many(120, () => {
    const t = r() ** 0.7,
      y = 420 + t * 116,
      x = r() * 960,
      s = 1.4 + t * 4.4,
      c = ['#fff6f0', '#ffd84a', '#e86c9c', '#7c8ce8', '#ff9a5c'][Math.floor(r() * 5)]!
    return (
      line(`M${x} ${y}v${s * 3.4}`, '#2c6c3c', s * 0.3) +
      many(5, i =>
        oval(x + Math.cos(i * 1.257) * s * 0.8, y + Math.sin(i * 1.257) * s * 0.7, s * 0.62, s * 0.56, c),
      ) +
      oval(x, y, s * 0.4, s * 0.4, '#ffb03c')
    )
  })
  const hill = 'M-10 470Q150 428 360 410T760 414Q880 426 970 452V560H-10Z'
  return (
    sky([0, '#3c78d0'], [0.4, '#8cc0ec'], [0.66, '#ffeccc'], [1, '#e8d8b0']) +
    glow(860, 70, 330, '#fff8d8', 0.95) +
    cloud(190, 116, 300, '#ffffff', '#a8c0e8', 4) +
    cloud(700, 90, 230, '#fffaf0', '#b0c4e8', 7) +
    mountain(150, 380, 210, 420, '#f8f4fc', '#7c90cc', 5, 1) +
    mountain(820, 380, 230, 460, '#fff8f4', '#8094cc', 9, 1) +
    mountain(470, 380, 276, 520, '#fffaf6', '#7488c4', 2, 1) +
    fog(364, 60, '#e8f0ff', 0.6) +
    ridge(4, 388, 44, '#6c9cb0', '#5c9c84') +
    pines(8, 392, 40, 44, '#3c7c74') +
    // A lake with a yellow castle far below.
    oval(250, 398, 130, 9, '#b8e4f4') +
    shape('M226 394V376H244V366L254 358L264 366V376H284V394Z', '#ffe0a0') +
    shape('M222 377L235 368L248 377ZM262 377L274 368L288 377Z', '#c8604c') +
    fog(408, 30, '#f0f8f0', 0.5) +
    rough(
      { grain: [26, 60], height: 0.3, seed: 6, from: 300, fine: 2 },
      shape(hill, linear(0, 410, 0, 540, [0, '#a8d458'], [0.5, '#5cac4c'], [1, '#2c7444'])),
    ) +
    child(66, 474, 92, hop, true, '#e8b860', 'tail') +
    child(128, 462, 106, run, true, '#8a5a3c', 'bob') +
    child(196, 452, 118, wave, true, '#d89c50', 'long') +
    child(266, 446, 130, run, false, '#6c4430', 'short') +
    child(334, 440, 142, hop, true, '#a86c40', 'tail') +
    child(806, 438, 150, run, false, '#e0b060', 'short', true) +
    child(890, 446, 160, wave, true, '#a8643c', 'long', true) +
    woman +
    flowers +
    guitar +
    vignette(0.34, '#1c2450')
  )
}
