import { heads, round } from '../form.ts'
import {
  beam,
  blur,
  fog,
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
  toned,
  vignette,
} from '../kit.ts'
import { patchy, worn } from '../surface.ts'

/** On a foggy airfield at night a man in hat and trench coat lifts the chin of a woman whose brim hides a tear; behind them a small plane starts its engines. */
export default function farewell(): string {
  const back = { from: 315, sun: '#ffffff', shade: '#08080c', lit: 0.85, dim: 0.9 },
    face = { from: 0, sun: '#ffffff', shade: '#101014', lit: 0.9, dim: 0.9 }
  // ---- the plane stands on its tail wheel, nose up ----
  const metal = linear(0, -60, 0, 60, [0, '#f4f4f8'], [0.45, '#a8a8b4'], [1, '#34343e']),
    engine = (x: number, k: number) =>
      group(
        `translate(${x} 6) scale(${k})`,
        oval(0, 0, 25, 25, metal),
        oval(0, 0, 18, 18, '#2a2a32'),
        oval(0, 0, 46, 46, radial(0, 0, 46, [0, '#ffffff', 0.1], [0.85, '#ffffff', 0.34], [1, '#ffffff', 0])),
        line('M-33-29L33 29M-30 33L30-33', '#ffffff', 4, 'opacity=".45"'),
        oval(0, 0, 7, 7, '#f0f0f4'),
        line('M0 24V74', '#24242c', 6),
        oval(0, 80, 9, 16, '#16161c'),
      )
  const plane =
    shape('M-6-108Q0-116 6-108L9-30H-9Z', metal) +
    shape(soft('-96,-66 0,-74 96,-66 96,-56 0,-60 -96,-56'), '#f0f0f6') +
    shape(
      'M-236-24L-50-4V16L-232-16ZM236-24L50-4V16L232-16Z',
      linear(0, -24, 0, 16, [0, '#e4e4ec'], [1, '#4a4a54']),
    ) +
    shape(soft('0,-62 30,-50 42,-10 34,34 0,50 -34,34 -42,-10 -30,-50'), metal) +
    shape('M-27-24L-3-30V-12L-30-6ZM27-24L3-30V-12L30-6Z', '#16161e') +
    oval(0, 20, 8, 7, '#ffffff') +
    engine(-96, 1) +
    engine(96, 1)

  // ---- she looks up, he bends down a little ----
  const coat = '#8e8e98',
    wool = '#4c4c56'
  const her = group(
    'translate(318 262) rotate(-7)',
    round(face, 9, shape(soft(heads.woman), '#c4c4cc')),
    round(
      back,
      14,
      shape(soft('-44,62 -20,80 4,92 22,86 62,112 84,176 92,330! -150,330! -138,190 -104,106'), wool),
    ),
    round(back, 6, shape(soft('-46,56! -14,80 12,92 30,84! 44,110 28,146! -8,118 -44,92'), '#8c8c98')),
    line('M28 146Q34 220 26 330', '#24242c', 4),
    round(
      back,
      11,
      shape(soft('8,-40 -2,-18 -6,10 6,30 -4,50 -34,60 -62,48 -66,6 -52,-34 -20,-50'), '#34343c'),
    ),
    line('M19-5Q27 0 33-5M33-5L36-8', '#16161c', 3),
    line('M19-14Q27-19 35-15', '#34343c', 2.6),
    shape(soft('42,22! 34,24 29,27! 35,32 40,32! 38,27'), '#34343e'),
    oval(32, 6, 2.4, 4, '#ffffff'),
    round(back, 8, shape(soft('-44,-30 -46,-62 -14,-84 22,-78 36,-50 34,-34'), '#d4d4dc')),
    line('M-45-40Q-6-30 35-42', '#24242c', 9),
    round(back, 5, shape(soft('-84,-6 -48,-34 6,-38 54,-46 82,-36 54,-28 6,-20 -44,-4 -76,6'), '#e8e8f0')),
  )
  const him = group(
    'translate(622 214) rotate(6) scale(-1.12 1.12)',
    round(back, 16, shape(soft('-40,74! 26,76! 74,110 92,180 96,360! -176,360! -164,210 -130,122'), coat)),
    round(face, 9, shape(soft(heads.man), '#acacb6')),
    shape(soft('-6,-30 -4,-8 -12,2 -14,24 -34,30 -49,10 -50,-20'), '#1c1c22'),
    oval(-6, 4, 7, 12, '#8c8c96'),
    line('M24-6Q30-3 36-6', '#16161c', 3),
    line('M20-13L38-15', '#16161c', 4),
    line('M41 31L30 30', '#34343c', 3),
    // Collar turned up, shoulder strap.
    round(back, 6, shape(soft('-60,26! -24,58 10,74 30,66! 46,104! 8,118 -40,104 -74,74'), '#9c9ca8')),
    round(back, 5, shape(soft('30,66! 46,104! 40,150! 12,116'), '#b4b4be')),
    line('M-96 118L-48 104', '#34343c', 5),
    line('M34 128Q46 200 44 330', '#34343c', 4),
    round(back, 9, shape(soft('-46,-28 -50,-64 -28,-86 -6,-80 14,-88 36,-74 42,-32'), '#5c5c66')),
    line('M-48-38Q-4-26 42-40', '#101014', 13),
    round(
      back,
      5,
      shape(soft('-82,-26 -48,-32 0,-26 44,-34 80,-32 62,-18 10,-10 -44,-12 -74,-16'), '#6c6c76'),
    ),
  )
  // His hand under her chin.
  const arm =
    round(
      back,
      12,
      shape(soft('640,450 600,420 520,392 436,356 424,388 500,440 580,500 650,520'), '#9a9aa4'),
    ) +
    line('M452 360L438 396', '#34343c', 4) +
    round(
      face,
      6,
      shape(
        soft('446,360 420,346 392,330 374,318 366,324 380,340 372,348 384,364 404,378 434,388'),
        '#c0c0c8',
      ),
    ) +
    line('M381 341L400 348M385 362L402 362', '#54545e', 2)

  const field =
    sky([0, '#08080e'], [0.5, '#3c3c48'], [0.72, '#c4c4cc'], [1, '#54545e']) +
    beam([930, 92], [300, 20], 8, 130, '#ffffff', 0.55) +
    shape('M0 330V262Q60 196 150 262V330Z', '#1c1c26', 'opacity=".75"') +
    shape('M892 330V120H876V84H964V120H946V330Z', '#16161e') +
    rect(882, 92, 76, 20, '#f0f0f8') +
    glow(930, 92, 90, '#ffffff', 0.8) +
    glow(476, 250, 330, '#ffffff', 0.85) +
    rect(0, 328, 960, 212, linear(0, 328, 0, 540, [0, '#e8e8f0'], [0.3, '#8c8c98'], [1, '#1c1c24'])) +
    blur(8, oval(476, 338, 240, 12, '#24242c', 'opacity=".7"')) +
    group('translate(476 236) scale(.98)', plane) +
    many(9, i => glow(30 + i * 112, 342 + (i % 2) * 4, 16, '#ffffff', 0.9)) +
    patchy(
      { grain: [260, 60], cover: 0.62, edge: 3, seed: 8 },
      rect(
        0,
        90,
        960,
        360,
        linear(0, 90, 0, 450, [0, '#f4f4fa', 0], [0.5, '#f4f4fa', 0.6], [1, '#f4f4fa', 0]),
      ),
    ) +
    fog(350, 90, '#ffffff', 0.3)
  return (
    toned(
      '#0a0c16',
      '#f4f2ea',
      field,
      her,
      him,
      arm,
      fog(520, 60, '#c4c4cc', 0.3),
      vignette(0.55, '#050508'),
    ) + worn(4, 0.25)
  )
}
