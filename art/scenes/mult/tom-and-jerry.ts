import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const noon: Glow = { from: 235, sun: '#fffbd8', shade: '#4a2a5a', lit: 0.75, dim: 0.65 }

/** War in the kitchen: a wedge of cheese lies on a plate before a mouse hole, a string runs from it over two reels to a flat iron that hangs above the very spot; the shadow of a cat with raised paw already creeps up the wall. */
export default function cheeseOnAString(): string {
  const kitchen =
    rect(0, 0, W, 390, linear(0, 0, 0, 390, [0, '#ffe08a'], [1, '#f8c05a'])) +
    many(13, i => many(3, j => line(`M${i * 80} ${j * 80}h78v78h-78Z`, '#fff0b8', 3, 'opacity=".6"'))) +
    rect(0, 326, W, 66, linear(0, 326, 0, 392, [0, '#ffffff'], [1, '#c8d8d0'])) +
    rect(0, 326, W, 7, '#fffdf4') +
    many(7, j =>
      many(16, i => {
        const row = (t: number) => 392 + t * t * 3.1 + t * 3,
          at = (x: number, t: number): [number, number] => [480 + (x - 8) * (70 + t * 17), row(t)]
        return shape(
          poly([at(i, j), at(i + 1, j), at(i + 1, j + 1), at(i, j + 1)]),
          (i + j) % 2 ? '#4ab0a0' : '#f4fff0',
        )
      }),
    )
  // An ordinary cat, as the window throws it on the wall.
  const cat =
    shape(
      soft(
        '90,392! 96,300 130,236 150,196! 140,150 148,92! 184,128 218,128! 254,92! 262,150 252,196! 290,230 330,214 366,168 386,150 406,166 396,200 350,262 306,290 312,392!',
      ),
      '#a8683c',
      'opacity=".72"',
    ) +
    many(3, i =>
      line(`M${376 + i * 12} ${158 + i * 5}l${13 + i * 3}-${21 - i * 5}`, '#a8683c', 6, 'opacity=".72"'),
    ) +
    line('M150 172L90 160M150 182L92 190M252 172L312 160M252 182L310 190', '#a8683c', 3, 'opacity=".7"') +
    line('M100 380Q20 360 36 280T70 226', '#a8683c', 21, 'opacity=".72"')
  // ---- the hole: a light is on ----
  const arch = 'M704 392V330Q704 262 774 262T844 330V392Z',
    hole =
      shape(arch, '#5a2c3c') +
      clip(
        arch,
        glow(774, 320, 90, '#ffb84a', 0.95),
        round(noon, 4, rect(716, 344, 46, 50, '#d8483a', 'rx="9"')),
        rect(790, 352, 46, 7, '#8a5a3a'),
        rect(808, 352, 8, 44, '#8a5a3a'),
        oval(812, 344, 9, 8, '#fff0b0'),
        line('M774 260V292', '#2a1424', 3),
        shape('M758 304L766 290H782L790 304Z', '#4ab0a0'),
      ) +
      line(arch, '#b87a4a', 8)
  // ---- the trap ----
  const reel = (x: number, y: number) =>
    round(noon, 5, oval(x, y, 27, 27, '#d8483a')) +
    oval(x, y, 16, 16, '#fff0c8') +
    oval(x, y, 6, 6, '#5a2c3c')
  const iron = group(
    'translate(560 158) rotate(-5)',
    line('M-44-42Q-48-84 0-86T52-42', '#5a2c3c', 17),
    round({ ...noon, lit: 1 }, 11, shape(soft('-104,46! -96,-10 -40,-46 76,-44! 96,46!'), '#8a94c0')),
    round(noon, 5, rect(-110, 38, 212, 20, '#c8d0f0', 'rx="5"')),
    line('M-70 8Q-30-28 60-28', '#ffffff', 6, 'opacity=".7"'),
  )
  const string =
    line('M562 76V44L560 26L846 36L908 60V448Q800 486 664 462', '#fff8e8', 6) +
    line('M562 76V44L560 26L846 36L908 60V448Q800 486 664 462', '#a85a3a', 2.4)
  const cheese =
    haze(562, 494, 190, 22, '#1f5a5a', 0.6) +
    round(noon, 6, oval(560, 480, 168, 31, '#ffffff')) +
    `<ellipse cx="560" cy="477" rx="128" ry="21" fill="none" stroke="#5a8ad0" stroke-width="5"/>` +
    round(noon, 9, shape('M452 430L668 416V474L452 478Z', '#ffc83a')) +
    shape('M452 430L600 362L668 416Z', '#ffe88a') +
    [
      [496, 452, 13],
      [556, 460, 9],
      [590, 438, 15],
      [640, 456, 10],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.9, '#d8902a'))
      .join('') +
    oval(592, 398, 15, 7, '#e8b040')
  // The owner of the hole is just going home.
  const tail = round(noon, 3, limb('772,388 744,410 716,398 700,416', [9, 8, 6, 4], '#c87a6a'))
  return (
    kitchen +
    cat +
    hole +
    tail +
    string +
    reel(560, 30) +
    reel(884, 48) +
    iron +
    cheese +
    line('M470 236V300M640 230V290M556 250V318', '#ffffff', 4, 'opacity=".7"') +
    scatter(7, 16, r => oval(420 + r() * 300, 496 + r() * 26, 3 + r() * 4, 2.4, '#ffc83a')) +
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#fffbe0', 0.22], [0.6, '#fffbe0', 0])) +
    vignette(0.3, '#4a1c3a')
  )
}
