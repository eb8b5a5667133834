import type { Lamp } from '../actors.ts'
import { garment, hand } from '../bodies.ts'
import { face } from '../faces.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  group,
  light,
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
  sun,
  vignette,
} from '../kit.ts'
import { cog } from '../props.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const noon: Glow = { from: 205, sun: '#fff0b8', shade: '#2a1a4a', lit: 0.8, dim: 0.8 },
  lamp: Lamp = { from: [-0.8, -0.6], rim: '#fff4cc', shade: '#4a2440', depth: 0.5 }

/** A young woman in a blue overall with a yellow stripe steps out of a shelter whose round door, thick and toothed like a gear wheel, has rolled aside; she shades her eyes, a computer on her wrist: desert, a ruined pier with its big wheel, a dog that waits. */
export default function firstDayOutside(): string {
  const blue = '#2c62c0',
    gold = '#ffc92f',
    skin = '#e8b08c'
  // ---- the pier: half its legs and cabins are gone ----
  const wheel = group(
    'translate(196 196) rotate(-9)',
    line('M0 0L-44 138M0 0L44 138M-22 70H22', '#8a5a5a', 8),
    `<circle r="104" fill="none" stroke="#a8685c" stroke-width="6"/><circle r="88" fill="none" stroke="#a8685c" stroke-width="3"/>`,
    many(16, i =>
      i === 5 || i === 11
        ? ''
        : line(
            `M0 0L${(Math.cos(i * 0.3927) * 104).toFixed(1)} ${(Math.sin(i * 0.3927) * 104).toFixed(1)}`,
            '#a8685c',
            2.4,
          ),
    ),
    many(16, i => {
      const [x, y] = [Math.cos(i * 0.3927) * 104, Math.sin(i * 0.3927) * 104]
      return [2, 5, 6, 11, 14].includes(i)
        ? line(`M${x} ${y}v14l5 9`, '#8a5a5a', 2)
        : group(
            `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(9)`,
            round(noon, 2, shape('M-11 4H11L8 21H-8Z', ['#d8584a', '#e8a83a', '#4a9aa0'][i % 3]!)),
            line('M0 0V4M-12 4Q0-6 12 4', '#8a5a5a', 2.4),
          )
    }),
    oval(0, 0, 9, 9, '#c88a6a'),
  )
  const pier =
    many(13, i =>
      line(`M${8 + i * 32} 336L${4 + i * 32 + (i % 3) * 5} ${384 - (i % 4 === 2 ? 26 : 0)}`, '#7a5058', 6),
    ) +
    shape(
      'M-10 326H300L318 332L352 350L346 356L310 342H-10Z',
      linear(0, 326, 0, 344, [0, '#d89a74'], [1, '#8a5a5a']),
    ) +
    shape('M28 326V286L62 270L96 286V326Z', '#b8705c') +
    shape('M22 290L62 266L102 290L62 280Z', '#4a8a8c') +
    rect(44, 298, 14, 28, '#4a3048')
  // ---- the shelter: a toothed hole in the rock, lamps in the tunnel behind; its door leans beside it ----
  const [hx, hy] = [596, 262],
    rock = soft('400,560! 376,470 352,400 378,300 366,210 420,120 500,40 560,-20! 980,-20! 980,560!')
  const shelter =
    rough(
      { grain: [120, 80], height: 1.5, from: 200, fine: 2 },
      shape(rock, linear(370, 0, 960, 0, [0, '#d8946a'], [0.5, '#a8644e'], [1, '#6a3c48'])),
    ) +
    oval(hx + 6, hy + 8, 246, 246, '#4a2c40', 'opacity=".6"') +
    round(noon, 5, oval(hx, hy, 238, 238, '#8a9494')) +
    many(18, i => oval(hx + Math.cos(i * 0.349) * 226, hy + Math.sin(i * 0.349) * 226, 5, 5, '#4a5462')) +
    cog(hx, hy, 214, 14, '#2c3a48', { arms: 0, thick: 0, tooth: 27.82, turn: 6 }) +
    oval(
      hx,
      hy,
      178,
      178,
      radial(hx + 10, hy - 10, 180, [0, '#ffd87a'], [0.3, '#c88a4a'], [0.6, '#4a4a54'], [1, '#182430']),
    ) +
    many(
      4,
      i =>
        `<circle cx="${hx + 4}" cy="${hy - 4}" r="${166 - i * 32}" fill="none" stroke="#141c2a" stroke-width="${11 - i * 2}" opacity=".6"/>`,
    ) +
    many(
      2,
      i =>
        glow(hx + (i ? 112 : -112), hy - 96, 60, '#ffb02c', 1) +
        oval(hx + (i ? 112 : -112), hy - 96, 9, 9, '#fff0b0'),
    )
  const door = `${blur(9, oval(900, 512, 150, 22, '#3a1c34', 'opacity=".7"')) + cog(902, 300, 208, 14, '#74868c', { arms: 0, thick: 26, tooth: 27, turn: 10 })}<circle cx="902" cy="300" r="128" fill="none" stroke="#e8b030" stroke-width="13" stroke-dasharray="34 22"/>`

  // ---- a shepherd dog that sits and looks up at her ----
  const coat = '#c88a54',
    mask = '#3a2630'
  const dog = group(
    'translate(292 508) scale(.96)',
    blur(4, oval(10, 0, 76, 8, '#5a2c34', 'opacity=".7"')),
    limb('-50,-8 -84,-4 -104,-22', [13, 12, 6], coat),
    round(noon, 6, shape(soft('-8,-126 -34,-100 -52,-60 -62,-20 -50,0! 34,0! 30,-40 38,-80 34,-112'), coat)),
    round(noon, 4, shape(soft('-58,-8 -46,-46 -14,-48 0,-22 -2,0! -54,0!'), dark(coat, 0.1))),
    shape(soft('-10,-122 -36,-96 -52,-58 -34,-70 -14,-88 2,-110'), mask, 'opacity=".65"'),
    limb('22,-64 26,-30 26,-8', [20, 14, 12], light(coat, 0.08)),
    shape(soft('18,0! 18,-10 30,-12 44,-4 44,0!'), light(coat, 0.08)),
    round(
      noon,
      4,
      shape(
        soft(
          '-14,-108 -18,-140 0,-162 22,-162 36,-150 62,-152 72,-146 70,-136 50,-130 34,-124 32,-104 16,-92',
        ),
        coat,
      ),
    ),
    shape(soft('38,-151 62,-153 72,-146 70,-136 50,-130 36,-132'), mask),
    shape(soft('-12,-146! -20,-178 -12,-192! 2,-176 8,-158!'), mask),
    round(noon, 2, shape(soft('2,-156! 0,-184 8,-196! 20,-178 22,-158!'), coat)),
    oval(27, -147, 2.8, 3, '#140c14'),
    oval(26.4, -148.2, 0.9, 0.9, '#ffffff'),
    shape(soft('46,-131! 58,-130 60,-118 52,-116'), '#ff8a94'),
    line('M-14-112Q8-96 32-108', '#b83a34', 5),
  )

  // ---- the woman, drawn around the root of her neck ----
  const suit = soft(
    '-26,-10! 0,4 26,-10! 66,4 84,34 76,110 62,168 78,226 82,350! 12,350! 0,266! -12,350! -82,350! -78,226 -62,168 -76,110 -84,34 -66,4',
  )
  const woman = group(
    'translate(566 226) scale(.98)',
    // Hair tied at the back, neck, overall.
    round(noon, 5, shape(soft('24,-116 58,-116 74,-86 66,-50 76,-24 58,-28 46,-60'), '#4a2c28')),
    round(noon, 4, shape('M-21-50H21L25 4H-25Z', skin)),
    garment(
      noon,
      blue,
      suit,
      ['-44,52 -104,46 -144,0 -114,-60 -84,-100', '46,50 102,104 88,176'],
      [62, 55, 49, 43],
      13,
    ),
    clip(
      suit,
      shape('M-9 0H9L8 168L9 266H-9L-8 168Z', gold),
      line('M0 8V266', '#a8702c', 2),
      line('M0 266Q-40 246-70 250M0 266Q40 246 70 250', dark(blue, 0.5), 3, 'opacity=".6"'),
      line(
        'M-60 60Q-50 120-62 160M58 60Q50 120 60 160M-40 180Q-50 250-46 330M40 180Q50 250 46 330',
        dark(blue, 0.5),
        4,
        'opacity=".5"',
      ),
    ),
    round(noon, 4, shape(soft('-34,-14! -20,-20 0,6 20,-20 34,-14! 30,12 0,30 -30,12'), gold)),
    shape('M-64 158H64L68 182H-68Z', '#6a4434') +
      rect(-15, 156, 30, 28, '#d8b45a', 'rx="4"') +
      rect(-8, 163, 16, 14, '#6a4434'),
    // A canteen on its strap.
    line('M-52 0L66 176', '#7a5238', 9),
    round(noon, 4, oval(76, 204, 30, 34, '#8a9a6a')),
    oval(76, 204, 18, 22, '#74845a'),
    rect(68, 162, 16, 12, '#5a4a3c'),
    group('translate(90 172) rotate(96) scale(.5 -.5)', hand(lamp, skin)),
    group(
      'translate(2 -82) scale(7.4)',
      face({
        skin,
        hair: '#4a2c28',
        turn: -0.35,
        gaze: [0.5, -0.1],
        eyes: 'narrow',
        iris: '#3a6a4a',
        mouth: 'smile',
        lips: '#c8605a',
        style: 'bun',
      }),
    ),
    // Her hand throws a strip of shade over the eyes.
    clip(
      soft('-42,-104! 0,-110 40,-100! 40,-72 0,-76 -42,-72!'),
      rect(-50, -112, 100, 44, '#4a1c3c', 'opacity=".35"'),
    ),
    // Flat hand, and the computer on the forearm.
    group(
      'translate(-80 -104) rotate(4) scale(.74 .62)',
      hand(lamp, skin, {
        fingers: [
          [-4, 1],
          [-1, 1],
          [2, 1],
          [5, 1],
        ],
        thumb: [24, 6],
      }),
    ),
    group(
      'translate(-121 -50) rotate(-58)',
      round(noon, 4, rect(-34, -30, 70, 58, '#7a7a5c', 'rx="9"')),
      rect(-22, -21, 44, 36, '#12241c', 'rx="5"'),
      rect(-19, -18, 38, 30, '#2f9a54', 'rx="4"'),
      line('M-14-10H8M-14-3H12M-14 4H2', '#b8ffb0', 2.6),
      oval(28, -12, 4.4, 4.4, '#e8503c') + oval(28, 2, 4.4, 4.4, gold),
    ),
    glow(-121, -50, 54, '#5aff8a', 0.5),
  )
  // Somebody has drunk lemonade here, long ago.
  const cap = (x: number, y: number, s: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s} ${s * 0.56})`,
      oval(5, 9, 30, 30, '#5a2c34', 'opacity=".6"'),
      many(21, i => oval(Math.cos(i * 0.2992) * 27, Math.sin(i * 0.2992) * 27, 5, 5, '#a82c34')),
      round(noon, 3, oval(0, 0, 25, 25, '#e0413c')),
      shape(soft('-12,-2 0,-16 12,-2 6,12 -6,12'), '#fff0dc'),
    )
  return (
    sky([0, '#5ab0b0'], [0.4, '#f0e0a0'], [0.66, '#ffc070']) +
    sun(330, 74, 28, '#fffbe0', '#fff0b0') +
    cloud(60, 70, 200, '#fff4d8', '#f0c8a0', 4, 0.8) +
    ridge(5, 350, 60, '#d8a070', '#e8b478') +
    wheel +
    pier +
    rect(0, 372, 960, 170, linear(0, 372, 0, 540, [0, '#f4c888'], [1, '#c07c50'])) +
    scatter(6, 70, r => {
      const t = r() ** 1.3
      return oval(
        r() * 420,
        378 + t * 160,
        10 + t * 44,
        1 + t * 4,
        r() < 0.5 ? '#fff0c0' : '#a8644a',
        'opacity=".45"',
      )
    }) +
    shelter +
    door +
    shape(
      soft('340,560! 380,500 460,478 600,472 760,480 980,506! 980,560!'),
      linear(0, 470, 0, 540, [0, '#d89a68'], [1, '#8a4c44']),
    ) +
    dog +
    cap(112, 486, 0.9, -12) +
    cap(176, 508, 1.1, 10) +
    woman +
    haze(330, 120, 420, 260, '#fff6c8', 0.25) +
    vignette(0.34, '#3a1838')
  )
}
