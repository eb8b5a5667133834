import { pose } from '../actors.ts'
import { figure } from '../figure.ts'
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
  shape,
  sky,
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
  const cloth = '#dcc4a8',
    boy =
      blur(8, shape('M530 470L590 470L480 540L330 540Z', '#2c1434', 'opacity=".65"')) +
      figure(560, 478, 372, pose(0, [-10, -4], [48, 66], [-7, -4], [8, 3]), {
        view: 'back',
        lamp: { from: [0.96, -0.28], rim: '#a8dcff', shade: '#1c1038', depth: 0.62, edge: 0.95 },
        style: 'short',
        hair: '#a8744c',
        skin: '#d89c78',
        top: cloth,
        legs: '#a8887c',
        boots: '#5a3c44',
        shoes: '#4a3038',
        skirt: [cloth, 15, 10.5, -4],
        chest:
          shape('M-7.4 20.6Q0 22.4 7.4 20.6L7.6 24Q0 25.8-7.6 24Z', '#5a3438') +
          line(
            'M-5 2Q-2 10-1.4 20M5 2Q2.6 10 1.6 20M-4 26Q-5 32-9 39M2 26.4Q2.6 32 1 40',
            '#8a6a68',
            0.5,
            'opacity=".7"',
          ),
        hold: [
          undefined,
          group('rotate(36)', line('M0-5V-62', '#f4fdff', 2), shape('M-1.1-6H1.1V4H-1.1Z', '#c8ccd8')),
        ],
      })
  return (
    sky([0, '#2a2362'], [0.34, '#8a4886'], [0.56, '#f07c6c'], [0.74, '#ffc070'], [1, '#ffe0a0']) +
    stars(5, 60, 170) +
    glow(404, 290, 420, '#fff0b0', 0.9) +
    oval(404, 262, 66, 66, radial(394, 250, 70, [0, '#ffffff'], [1, '#fff0b4'])) +
    glow(474, 352, 150, '#ff8a50', 0.6) +
    oval(474, 360, 35, 35, radial(470, 354, 37, [0, '#ffc890'], [1, '#ff7a50'])) +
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
    blur(18, line('M694 246L817 74', '#2c8cff', 30, 'opacity=".95"')) +
    blur(6, line('M694 246L817 74', '#7fd0ff', 17)) +
    boy +
    glow(740, 150, 190, '#4aa8ff', 0.35) +
    vignette(0.45, '#120a28')
  )
}
