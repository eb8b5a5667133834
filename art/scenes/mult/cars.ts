import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const neon: Lamp = { from: [-0.5, -0.87], rim: '#ff9ae0', shade: '#1a1450', edge: 0.95, depth: 0.5 }

/** Neon dusk in a desert town: a red racing car with eyes in its windscreen comes down the main street, an old tow truck beams. */
export default function neonMainStreet(): string {
  const tube = (d: string, c: string, w = 4) =>
    blur(5, line(d, c, w * 2.4, 'opacity=".8"')) + line(d, c, w) + line(d, '#ffffff', w * 0.4, 'opacity=".9"')
  // ---- far rocks that look like the bonnets and fins of old cars ----
  const rocks =
    shape(
      soft('-20,330! 20,240 90,196 170,186 236,206 262,250 340,262 372,330!'),
      linear(0, 186, 0, 330, [0, '#ff8a5a'], [1, '#8a3a80']),
    ) +
    line('M30 268Q130 224 262 250M20 296Q160 262 352 296', '#7a2f74', 5, 'opacity=".5"') +
    oval(108, 262, 25, 25, '#7a2f74', 'opacity=".45"') +
    shape(
      'M560 330L600 236L640 230L668 130L700 118L706 232L770 226L800 140L836 128L838 236L930 262L980 330Z',
      linear(0, 118, 0, 330, [0, '#ff9a62'], [1, '#8a3a80']),
    ) +
    shape('M668 130L700 118L706 232L690 232ZM800 140L836 128L838 236L822 236Z', '#a84a7a', 'opacity=".6"') +
    line('M600 262H900M590 290H940', '#7a2f74', 5, 'opacity=".4"')

  // ---- main street: a diner, cone cabins, a tyre shop; signs without words ----
  const building = (x: number, y: number, w: number, h: number, c: string, glass: string) =>
    rect(x, y - h, w, h, linear(0, y - h, 0, y, [0, light(c, 0.15)], [1, dark(c, 0.4)]), 'rx="6"') +
    rect(x - 8, y - h - 8, w + 16, 14, light(c, 0.3), 'rx="6"') +
    Array.from({ length: Math.floor(w / 46) }, (_, i) =>
      rect(x + 12 + i * 46, y - h * 0.64, 34, h * 0.42, glass, 'rx="3"'),
    ).join('')
  const cone = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        neon,
        3,
        shape(
          soft('-58,0! -20,-118 -12,-132 12,-132 20,-118 58,0!'),
          linear(-58, 0, 58, 0, [0, '#ffa04a'], [0.5, '#f0702a'], [1, '#a83a3a']),
        ),
        shape('M-37-58L-28-84H28L37-58Z', '#fff3e0'),
        rect(-70, -8, 140, 14, '#e0602a', 'rx="5"'),
      ),
      shape(soft('-17,0! -17,-26 0,-38 17,-26 17,0!'), '#ffe9a0'),
      tube('M-58 0L-18-122M58 0L18-122', '#5ae8ff', 3),
    )
  const left =
    building(-30, 392, 190, 92, '#5a9ac0', '#ffe08a') +
    tube('M-30 292H168M-30 306H168', '#ff5aa0', 4) +
    tube('M60 286V220M36 250Q60 196 84 250Z', '#5affc8', 4) +
    building(176, 372, 120, 66, '#c87ac0', '#a8f4ff') +
    tube('M170 300H302', '#ffd84a', 4) +
    group('translate(236 268)', tube(ring(0, 0, 24), '#5ae8ff', 4), tube(ring(0, 0, 11), '#ff5aa0', 3)) +
    building(312, 358, 76, 46, '#e0a05a', '#fff0b0') +
    tube('M308 306H392', '#7aff7a', 3)
  const right =
    cone(630, 362, 0.5) +
    cone(704, 374, 0.68) +
    cone(812, 394, 0.96) +
    building(900, 404, 120, 120, '#7a6ad0', '#ffe08a') +
    tube('M888 276H990', '#ff5aa0', 5) +
    tube('M918 262V180L950 206L918 226', '#ffd84a', 5)

  // ---- the racer from the front: low, wide, eyes in the windscreen, a grin for a grille ----
  const red = '#e8243a'

  const racer =
    oval(0, 44, 236, 20, '#140a38', 'opacity=".65"') +
    lit(
      neon,
      4,
      rect(-196, -26, 56, 70, '#1f1a3a', 'rx="16"'),
      rect(140, -26, 56, 70, '#1f1a3a', 'rx="16"'),
      shape(soft('-118,-166! 118,-166! 150,-186 160,-176 154,-158 -154,-158 -160,-176 -150,-186'), '#ffb52a'),
      rect(-112, -166, 10, 34, '#a82a3a'),
      rect(102, -166, 10, 34, '#a82a3a'),
      shape(soft('-128,-72! -104,-134 -64,-150 64,-150 104,-134 128,-72!'), red),
    ) +
    clip(
      soft('-112,-74! -94,-126 -58,-139 58,-139 94,-126 112,-74! 0,-66'),
      rect(-130, -150, 260, 90, '#f4fbff'),
      oval(-38, -92, 25, 27, '#3a9ae0') +
        oval(38, -92, 25, 27, '#3a9ae0') +
        oval(-36, -91, 14, 16, '#14204a') +
        oval(40, -91, 14, 16, '#14204a') +
        oval(-43, -100, 6, 6, '#ffffff') +
        oval(33, -100, 6, 6, '#ffffff') +
        line('M0-140V-66', '#c8d8e8', 4),
      shape('M-130-150H130V-121L0-110L-130-121Z', red),
      line('M-130-120L0-109L130-120', '#a81034', 4),
    ) +
    line(soft('-112,-74! -94,-126 -58,-139 58,-139 94,-126 112,-74! 0,-66'), '#8a1430', 4) +
    lit(
      neon,
      4,
      shape(
        soft(
          '-204,20! -214,-20 -196,-56 -150,-72 -96,-74 0,-84 96,-74 150,-72 196,-56 214,-20 204,20! 150,36 0,42 -150,36',
        ),
        linear(0, -84, 0, 40, [0, '#ff6a5a'], [0.4, red], [1, '#8a1038']),
      ),
    ) +
    shape('M-40-80L-18 2H18L40-80Q0-88-40-80Z', '#ffc83a') +
    shape('M-26-82L-8 0H8L26-82Q0-87-26-82Z', '#fff6e0') +
    shape(soft('-172,-44 -136,-56 -110,-46 -122,-32 -158,-30'), '#fffbe0') +
    shape(soft('172,-44 136,-56 110,-46 122,-32 158,-30'), '#fffbe0') +
    glow(-142, -42, 60, '#fff3b0', 0.8) +
    glow(142, -42, 60, '#fff3b0', 0.8) +
    shape(soft('-104,-10! 0,4 104,-10! 84,20 40,32 0,34 -40,32 -84,20'), '#4a0f30') +
    shape(soft('-98,-6! 0,8 98,-6! 90,6 0,18 -90,6'), '#ffffff') +
    line('M-60 0V12M-30 4V15M0 6V17M30 4V15M60 0V12', '#d8d0e8', 2) +
    line('M-190 26Q0 46 190 26', '#ff9ac0', 3, 'opacity=".8"') +
    shape(soft('-184,-52 -150,-66 -100,-70 -120,-62 -160,-56'), '#ffffff', 'opacity=".6"')

  // ---- the tow truck: rust, one lamp, a hook on its crane ----
  const rust = '#a8683a'
  const truck =
    oval(0, 46, 150, 15, '#140a38', 'opacity=".6"') +
    lit(
      neon,
      3.4,
      line('M70-120L128-196L140-190', '#6a5a5a', 13),
      line('M138-192V-150', '#c8b8c8', 3),
      line('M138-150Q154-146 150-132Q142-124 132-132', '#c8b8c8', 6),
      rect(-122, -22, 44, 66, '#1f1a3a', 'rx="14"'),
      rect(78, -22, 44, 66, '#1f1a3a', 'rx="14"'),
      shape(
        soft('-84,-74! -76,-146 -52,-162 52,-162 76,-146 84,-74!'),
        linear(0, -160, 0, -70, [0, '#c88a50'], [1, rust]),
      ),
      shape(
        soft('-134,24! -140,-16 -122,-48 -80,-54 0,-78 80,-54 122,-48 140,-16 134,24! 0,34'),
        linear(-140, 0, 140, 0, [0, '#5a9a9a'], [0.35, rust], [1, '#7a4034']),
      ),
      shape(soft('-22,-162 -18,-178 18,-178 22,-162'), '#ff9a2a'),
    ) +
    glow(0, -174, 60, '#ffb03a', 0.9) +
    clip(
      soft('-70,-78! -62,-136 -44,-148 44,-148 62,-136 70,-78!'),
      rect(-80, -150, 160, 80, '#f4fbf4'),
      oval(-22, -104, 18, 20, '#5aa84a') +
        oval(28, -104, 18, 20, '#5aa84a') +
        oval(-16, -102, 10, 12, '#1a2a20') +
        oval(34, -102, 10, 12, '#1a2a20') +
        oval(-22, -109, 4, 5, '#fff') +
        oval(28, -109, 4, 5, '#fff'),
      shape('M-80-150H80V-128Q0-122-80-128Z', rust),
    ) +
    oval(-100, -20, 18, 18, '#fffbe0') +
    glow(-100, -20, 46, '#fff3b0', 0.8) +
    oval(100, -20, 18, 18, '#4a2a30') +
    line('M90-28L110-12M110-28L90-12', '#8a6a5a', 3) +
    shape(soft('-60,-14! 0,-6 60,-14! 46,14 0,24 -46,14'), '#3a1a28') +
    rect(-17, -9, 15, 15, '#fff6d8', 'rx="2"') +
    rect(1, -9, 15, 15, '#fff6d8', 'rx="2"') +
    scatter(4, 18, q =>
      shape(
        soft(
          ((x, y, s) => `${x - s},${y} ${x},${y - s * 0.7} ${x + s},${y} ${x},${y + s * 0.6}`)(
            -120 + q() * 240,
            -50 + q() * 26,
            4 + q() * 8,
          ),
        ),
        '#d8955a',
        'opacity=".6"',
      ),
    )

  const r = dice(12)
  return (
    sky([0, '#241a6a'], [0.25, '#7a3aa8'], [0.45, '#f0609a'], [0.6, '#ffb06a']) +
    stars(5, 100, 150) +
    glow(470, 320, 330, '#ffe08a', 0.95) +
    oval(470, 312, 40, 40, '#fff6c8') +
    cloud(430, 110, 260, '#ff8ab8', '#7a3fa8', 4, 0.7) +
    rocks +
    rect(0, 326, W, 220, linear(0, 326, 0, 540, [0, '#d8607a'], [0.3, '#7a3a80'], [1, '#2a1a50'])) +
    left +
    right +
    // The new road, still shining, with all the colours of the signs in it.
    shape(
      'M430 330H512L900 560H60Z',
      linear(0, 330, 0, 540, [0, '#a85a9a'], [0.3, '#4a3a80'], [1, '#1f1848']),
    ) +
    clip(
      'M430 330H512L900 560H60Z',
      ...[
        ['#ff5aa0', 250, 90],
        ['#5ae8ff', 360, 70],
        ['#ffd84a', 600, 60],
        ['#ff8a3a', 720, 90],
        ['#5affc8', 160, 70],
      ].map(([c, x, w]) =>
        blur(
          9,
          shape(
            `M${468 + ((x as number) - 468) * 0.2} 340L${x as number} 560H${(x as number) + (w as number)}Z`,
            c as string,
            'opacity=".5"',
          ),
        ),
      ),
    ) +
    line('M471 336V352M470 366V394M469 414V456M468 486V540', '#ffe08a', 7) +
    line('M430 330L60 560M512 330L900 560', '#ffc8e0', 3.4, 'opacity=".7"') +
    [
      [52, 470, 1],
      [920, 476, 0.9],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) scale(${k})`,
          lit(neon, 2.4, line('M0 0V-92M0-40H-24V-66M0-26H22V-56', '#3f8a6a', 17)),
        ),
      )
      .join('') +
    group('translate(222 436) scale(.92)', truck) +
    group('translate(536 462) scale(1.2)', racer) +
    blur(
      4,
      scatter(8, 16, () =>
        oval(300 + r() * 480, 506 + r() * 24, 20 + r() * 30, 7, '#ffb0c8', 'opacity=".35"'),
      ),
    ) +
    vignette(0.45, '#140a3a')
  )
}

const ring = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`
