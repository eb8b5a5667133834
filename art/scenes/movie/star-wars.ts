import { round } from '../form.ts'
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
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** On the rim of a sunk clay yard in the desert a young man in a wind-blown tunic holds a blade of blue light and watches two suns set. */
export default function twoSuns(): string {
  const r = dice(12),
    dusk = { from: 320, sun: '#ffcf8a', shade: '#1c1038', lit: 0.9, dim: 0.9 },
    sand = (seed: number, d: string, a: string, b: string, y: number) =>
      rough(
        { grain: [190, 9], height: 0.3, seed, from: 300, fine: 2 },
        shape(d, linear(0, y, 0, y + 170, [0, a], [1, b])),
      )
  const tower = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      round(
        dusk,
        3,
        shape('M-5 0V-84H-11V-92H-5V-128H-14V-140H-3V-186H3V-140H14V-128H5V-92H11V-84H5V0Z', '#6a4258'),
      ),
      oval(0, -188, 2.4, 2.4, '#ff8a6a'),
    )
  // ---- clay dome with a lit door ----
  const hut = group(
    'translate(196 392)',
    blur(10, oval(-30, 8, 190, 16, '#2c1434', 'opacity=".6"')),
    round(
      dusk,
      24,
      rough(
        { grain: 36, height: 0.3, seed: 4 },
        shape('M-150 14C-146-90-84-142 0-142C84-142 146-90 150 14Z', '#c48c74'),
      ),
    ),
    round(
      dusk,
      9,
      rough({ grain: 30, height: 0.3, seed: 5 }, shape('M44 18V-44C44-86 128-86 128-44V18Z', '#cf987c')),
    ),
    shape('M62 18V-38C62-68 110-68 110-38V18Z', '#3a1c34'),
    shape('M68 18V-36C68-60 104-60 104-36V18Z', linear(0, -54, 0, 18, [0, '#fff0b0'], [1, '#ff9a4c'])),
    shape('M68 18V-36C68-50 80-58 86-58V18Z', '#7a3444'),
    glow(88, -10, 70, '#ffc070', 0.6),
    shape('M-54-94q16-16 32 0v14h-32Z', '#4a2840'),
    line('M-118-40Q-40-28 30-40M-96-84L-78-70M-126 0H-60', '#7a4850', 2.4, 'opacity=".5"'),
  )
  // ---- the young man, from behind; his blade lights one side ----
  const blade = { from: 0, sun: '#9fe0ff', shade: '#1c1038', lit: 0.8, dim: 0.75 },
    cloth = '#e6d2b8'
  const boy = group(
    'translate(560 470)',
    blur(8, shape('M-30 0L30 0L-110 66L-240 66Z', '#2c1434', 'opacity=".65"')),
    round(
      blade,
      7,
      shape(soft('-34,-130 -4,-130 -6,-70 -12,-6! -38,-4! -40,-66'), '#b89c8c'),
      shape(soft('4,-130 34,-130 38,-66 34,-4! 8,-6! 4,-70'), '#b89c8c'),
    ),
    round(
      blade,
      5,
      shape(soft('-42,-56 -8,-56 -10,0! -46,4! -46,-20'), '#5a3c44'),
      shape(soft('8,-56 42,-56 46,-20 46,4! 10,0!'), '#5a3c44'),
    ),
    // Tunic: the wind lifts its tails to the left.
    round(
      blade,
      12,
      shape(
        soft('-44,-214 0,-220 44,-214 52,-150 48,-104! 6,-96 -30,-100 -84,-80! -66,-130 -52,-170'),
        cloth,
      ),
    ),
    round(
      blade,
      12,
      shape(
        soft('-20,-314 20,-314 56,-298 62,-262 50,-214 46,-186! -46,-186! -50,-214 -62,-262 -56,-298'),
        cloth,
      ),
    ),
    line(
      'M-30-292Q-6-250-4-196M30-290Q10-250 6-196M-20-180Q-34-140-62-96M10-178Q12-140 8-100M32-180Q38-140 36-104',
      '#9a7c78',
      2.6,
      'opacity=".7"',
    ),
    shape(soft('-47,-204 0,-198 47,-204 48,-188 0,-182 -48,-188'), '#6a4038'),
    rect(-8, -202, 16, 15, '#c8a060'),
    round(
      blade,
      9,
      shape(soft('-58,-296 -44,-290 -44,-250 -54,-214 -62,-182 -78,-184 -76,-220 -70,-266'), cloth),
    ),
    round(blade, 4, shape(soft('-78,-186 -62,-184 -60,-166 -68,-154 -78,-162'), '#d89c78')),
    round(
      blade,
      9,
      shape(soft('44,-294 60,-296 78,-262 100,-232 118,-216 108,-202 82,-216 58,-244 46,-268'), cloth),
    ),
    round(blade, 6, shape(soft('-13,-340 13,-340 18,-306 0,-298 -18,-306'), '#c88c6c')),
    round(
      blade,
      10,
      shape(
        soft('-34,-372 -26,-396 0,-404 26,-396 34,-372 34,-348 24,-328 10,-322 -10,-322 -24,-328 -34,-348'),
        '#a8744c',
      ),
    ),
    line('M-16-396Q-26-366-20-330M0-400Q-4-366 0-326M16-396Q26-366 20-330', '#6a4034', 2.6, 'opacity=".5"'),
  )
  const light = 'M686 256L828 52'
  const sword =
    blur(16, line(light, '#2c8cff', 30, 'opacity=".9"')) +
    blur(6, line(light, '#6fc8ff', 17)) +
    line(light, '#f4fdff', 8) +
    round(dusk, 2, shape('M664 276L674 284L696 253L686 246Z', '#c8ccd8')) +
    line('M668 276L676 282M673 269L681 275', '#3a3444', 2.6) +
    round(blade, 4, shape(soft('662,254 676,250 688,262 682,276 668,278 658,268'), '#d89c78'))
  return (
    sky([0, '#2a2362'], [0.34, '#8a4886'], [0.56, '#f07c6c'], [0.74, '#ffc070'], [1, '#ffe0a0']) +
    stars(5, 60, 170) +
    glow(420, 300, 420, '#fff0b0', 0.9) +
    oval(420, 268, 66, 66, radial(410, 256, 70, [0, '#ffffff'], [1, '#fff0b4'])) +
    glow(318, 356, 160, '#ff8a50', 0.6) +
    oval(330, 366, 40, 40, radial(330, 360, 42, [0, '#ffc890'], [1, '#ff7a50'])) +
    many(6, i => oval(300 + i * 90, 300 + ((i * 37) % 60), 150 - i * 12, 2.6, '#ffe8b8', 'opacity=".5"')) +
    sand(3, 'M0 396Q240 372 480 388T960 366V560H0Z', '#e8a070', '#b86c62', 372) +
    tower(700, 388, 0.55) +
    tower(884, 392, 0.86) +
    sand(7, 'M0 420Q200 396 460 410T960 398V560H0Z', '#d88c66', '#7a4258', 396) +
    tower(36, 420, 1.2) +
    hut +
    clip(
      'M0 440Q300 420 560 462T960 442V560H0Z',
      sand(9, 'M0 440Q300 420 560 462T960 442V560H0Z', '#c47a60', '#3a1c40', 440),
      oval(640, 476, 260, 56, radial(640, 476, 250, [0, '#7cc8ff', 0.5], [1, '#7cc8ff', 0])),
    ) +
    many(34, () => {
      const t = r()
      return oval(r() * 960, 462 + t * 70, 3 + t * 8, 1.6 + t * 3, '#4a2440', 'opacity=".6"')
    }) +
    boy +
    sword +
    glow(760, 150, 190, '#4aa8ff', 0.35) +
    vignette(0.45, '#120a28')
  )
}
