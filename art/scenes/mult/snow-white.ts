import { type Lamp, lit } from '../actors.ts'
import {
  clip,
  glow,
  group,
  H,
  light,
  line,
  linear,
  mix,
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
import { scatter, spark } from '../toon.ts'

const dusk: Lamp = { from: [-0.5, -0.87], rim: '#d8ffb8', shade: '#1f1a4a', edge: 0.95, depth: 0.55 }
const hearth: Lamp = { from: [0.8, -0.6], rim: '#ffc87a', shade: '#2a1440', edge: 0.95, depth: 0.5 }

/** A hooded crone holds a shining red apple through the window of a cottage where seven little caps hang and seven bowls stand. */
export default function appleAtTheWindow(): string {
  // ---- outside: a green evening in the wood ----
  const opening = 'M236 404V190Q236 120 300 112H560Q624 120 624 190V404Z'
  const wood =
    rect(220, 100, 420, 310, linear(0, 100, 0, 404, [0, '#3f8a7a'], [0.6, '#b8dc7a'], [1, '#f0f0a0'])) +
    glow(500, 250, 240, '#fbffc0', 0.95) +
    [
      [262, 26],
      [330, 12],
      [560, 16],
      [600, 30],
      [476, 8],
    ]
      .map(([x, w]) =>
        shape(
          soft(
            `${x! - w! * 1.4},410! ${x! - w! * 0.5},300 ${x! - w! * 0.6},90! ${x! + w! * 0.6},90! ${x! + w! * 0.5},300 ${x! + w! * 1.5},410!`,
          ),
          '#2a5a5a',
        ),
      )
      .join('') +
    line('M330 200Q380 170 400 120M560 210Q520 180 510 130M262 240Q300 230 316 200', '#2a5a5a', 7) +
    shape(soft('220,390! 320,370 430,380 540,366 640,384 640,420! 220,420!'), '#2f7a5a') +
    scatter(4, 16, r => oval(250 + r() * 350, 130 + r() * 220, 2, 2, '#fbffd8'))

  const skin = '#d8c48a'
  const crone =
    lit(
      dusk,
      3.4,
      shape(
        soft(
          '-150,210! -146,90 -112,10 -84,-60 -40,-116 20,-128 66,-100 82,-50 72,-10 96,50 118,120 120,210!',
        ),
        linear(-150, 0, 110, 0, [0, '#4a3a70'], [1, '#2a1f48']),
      ),
      shape(soft('-10,-60 14,-92 52,-84 64,-50 58,-4 34,24 2,10 -14,-24'), '#1a1230'),
    ) +
    lit(
      { ...dusk, from: [0.6, -0.8], rim: '#ffd8a0' },
      2.6,
      shape(
        soft(
          '2,-58 20,-78 48,-70 60,-50 66,-46 96,-28! 100,-16 84,-14 66,-22 62,-12 66,-6 58,0 68,16 64,26 50,22 28,10 8,-10',
        ),
        skin,
      ),
      shape(soft('-4,-70 10,-86 30,-84 16,-66 6,-30 2,10 -10,30 -6,-20'), '#e8e4f4'),
    ) +
    shape(soft('34,-52 46,-58 58,-50 48,-42'), '#fffbe0') +
    oval(52, -49, 3.4, 4.2, '#2a1440') +
    line('M30-64Q48-70 62-56', '#e8e4f4', 6) +
    line('M62-6Q50 2 38-6', '#5a2a3a', 3.4) +
    shape('M54-1l3 9l4-8Z', '#fffbe0') +
    oval(90, -24, 3.4, 3, '#a86a4a') +
    line('M28-30Q36-26 40-18M66-30Q74-26 78-28', '#a88a5a', 2.4)

  const apple =
    glow(0, 0, 130, '#ff5a3a', 0.85) +
    lit(
      hearth,
      2.6,
      shape(
        soft('0,-30 18,-42 42,-34 48,-4 36,30 14,44 0,38 -14,44 -36,30 -48,-4 -42,-34 -18,-42'),
        radial(-14, -16, 70, [0, '#ff8a5a'], [0.35, '#f0283a'], [1, '#8a0a3a']),
      ),
    ) +
    line('M0-30Q-2-46 8-56', '#5a3428', 5) +
    shape(soft('6,-48 22,-64 42,-60! 30,-46'), '#7ad04a') +
    shape(soft('-30,-22 -20,-32 -10,-30 -22,-18 -30,0'), '#ffffff', 'opacity=".9"') +
    line('M30 24Q40 10 38-8', '#ffb08a', 3, 'opacity=".7"') +
    spark(-20, -24, 22)

  // ---- the girl, lit by the hearth behind her ----
  const fair = '#ffe8d6'
  const girl =
    lit(
      hearth,
      3.2,
      shape(
        soft('-96,260! -92,150 -74,92 -34,66 24,64 66,92 84,160 92,260!'),
        linear(-96, 0, 92, 0, [0, '#8ab0e8'], [0.5, '#5a7ad0'], [1, '#3f4aa0']),
      ),
      shape(soft('-72,82 -40,58 -6,66 30,58 62,86 30,96 -6,90 -44,98'), '#ffffff'),
      shape(soft('-28,86 -14,60 -13,26 20,10 24,50 34,84 0,94'), mix(fair, '#c87a8a', 0.35)),
      shape(soft('52,40! 48,-10 60,-56 30,-92 -14,-94 -30,-60 4,-40 20,0 26,46!'), '#241a3a'),
      shape(
        soft(
          '-24,-66 -33,-52 -36,-38 -34,-28 -41,-17 -48,-9 -45,-5 -38,-4 -37,0 -41,4 -37,7! -40,11 -35,15 -36,21 -35,28 -26,34 -12,32 6,22 20,4 28,-16 28,-46 10,-74 -12,-74',
        ),
        fair,
      ),
      shape(
        soft('-34,-56 -36,-82 -10,-102 30,-98 60,-70 66,-26 58,24 40,44 20,40 26,10 16,-14 10,-40 -12,-54'),
        '#2f2248',
      ),
      shape(soft('-28,-88 -10,-100 34,-84 56,-50 48,-46 26,-74 -12,-88'), '#f0404a'),
      shape(soft('6,-98 -8,-120 -26,-122 -24,-104 -4,-94 12,-112 30,-122 34,-106 16,-94'), '#f0404a'),
    ) +
    oval(-23, -20, 5, 7.6, '#ffffff') +
    oval(-25, -19, 3.8, 6.6, '#4a3a3a') +
    oval(-26.2, -22, 1.4, 1.9, '#fff') +
    line('M-15-23Q-22-31-31-25M-15-23L-9-25M-16-25L-11-29', '#2a1a40', 2.4) +
    line('M-13-39Q-23-45-32-39', '#2a1a40', 2.2) +
    shape(soft('-41,4 -36,2 -30,6 -35,11 -40,11.4 -37,7'), '#e0203f') +
    oval(-14, 2, 10, 7, '#ff8a8a', 'opacity=".5"')
  const reach = lit(
    hearth,
    2.6,
    shape(ribbon(points('640,420 590,430 556,366'), [58, 46, 30], 16, true), '#5a7ad0'),
    shape(soft('600,392 548,372 538,390 590,420'), '#ffffff'),
    shape(
      soft('544,372 536,352 520,334 524,326 538,336 538,322 546,322 552,338 562,336 566,356 562,374'),
      fair,
    ),
  )

  const caps = ['#e8483f', '#f0a83a', '#5fb84a', '#3aa0c8', '#8a5ad0', '#e8d04a', '#d0609a']
    .map((c, i) => {
      const x = 104 + i * 125,
        s = i % 2 ? 1 : -1
      return (
        line(`M${x} 34V50`, '#3a2030', 6) +
        group(
          `translate(${x} 44)`,
          lit(
            hearth,
            2.4,
            shape(
              soft(
                `${-s * 26},54 ${-s * 22},24 ${-s * 6},0 ${s * 16},-8 ${s * 36},8 ${s * 42},34! ${s * 28},24 ${s * 18},20 ${s * 20},34 ${s * 26},54`,
              ),
              c,
            ),
            shape(
              soft(`${-s * 28},46 ${s * 2},54 ${s * 34},44 ${s * 36},60 ${s * 2},68 ${-s * 28},62`),
              light(c, 0.45),
            ),
          ),
          oval(s * 42, 38, 8, 8, '#fff6e0'),
        )
      )
    })
    .join('')
  const bowls = Array.from({ length: 7 }, (_, i) => {
    const x = 66 + i * 92,
      c = ['#e8a05a', '#d8885a', '#f0b870'][i % 3]!
    return (
      oval(x + 4, 504, 36, 6, '#2a1030', 'opacity=".5"') +
      lit(hearth, 2.4, shape(soft(`${x - 34},476! ${x + 34},476! ${x + 24},500 ${x - 24},500`), c)) +
      oval(x, 476, 34, 7, '#7a4030') +
      oval(x, 477, 29, 5, '#f4dca0') +
      line(`M${x + 10} 474L${x + 34} 448`, '#d8a870', 5) +
      oval(x + 35, 446, 5, 7, '#d8a870')
    )
  }).join('')

  return (
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#4a2f5a'], [0.5, '#8a5a50'], [1, '#e0884a'])) +
    glow(960, 330, 420, '#ffb04a', 0.9) +
    // Half-timbered wall with a carved rail for the caps.
    [30, 196, 664, 860]
      .map(x => rect(x, 0, 26, 470, linear(x, 0, x + 26, 0, [0, '#4a2a34'], [1, '#9a5a3a'])))
      .join('') +
    line('M56 240L196 120M690 420L860 250', '#6a3c38', 18) +
    rect(0, 16, W, 24, linear(0, 16, 0, 40, [0, '#c87a48'], [1, '#6a3438'])) +
    scatter(
      5,
      22,
      (_, i) => oval(24 + i * 44, 28, 6, 6, '#8a4a3a') + oval(24 + i * 44, 28, 2.4, 2.4, '#ffc88a'),
    ) +
    clip(opening, wood, group('translate(350 262) scale(1.05)', crone)) +
    line(opening, '#5a3030', 22) +
    line(opening, '#c8804a', 12) +
    line(opening, '#ffc88a', 2.4, 'opacity=".8"') +
    // Open shutters with hearts.
    [
      [176, -1],
      [684, 1],
    ]
      .map(([x, s]) =>
        group(
          `translate(${x} 0) scale(${s} 1)`,
          lit(hearth, 2.6, shape('M-50 130L24 108V420L-50 398Z', '#6a8a4a')),
          line('M-26 123V405M0 116V413', '#4a6a3a', 3),
          shape('M-14 216C-30 196-44 216-14 244C14 212 0 194-14 216Z', '#e8e0a0'),
        ),
      )
      .join('') +
    rect(206, 400, 448, 22, linear(0, 400, 0, 422, [0, '#ffc88a'], [0.3, '#c8804a'], [1, '#6a3438'])) +
    caps +
    // Her arm comes in over the sill with the apple.
    lit(dusk, 3, shape(ribbon(points('300,396 366,392 424,352'), [76, 62, 40], 16, true), '#3f3060')) +
    lit(
      { ...dusk, rim: '#fff0b0' },
      2.4,
      shape(
        soft('412,336 440,330 470,328 500,334 504,342 480,346 504,354 500,362 470,362 446,368 420,366'),
        skin,
      ),
    ) +
    line('M464 332L496 338M462 346L494 348M460 356L492 358', '#8a6a4a', 2.4) +
    group('translate(472 290)', apple) +
    reach +
    group('translate(736 286) scale(1.16)', girl) +
    shape('M-10 492H660L700 560H-10Z', linear(0, 492, 0, 540, [0, '#d8885a'], [1, '#5a2a40'])) +
    line('M-10 492H660', '#ffd0a0', 3) +
    bowls +
    vignette(0.5, '#1a0a30')
  )
}
