import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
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

const sun: Lamp = { from: [0.5, -0.86], rim: '#fff3b8', shade: '#3a2a7a', edge: 0.95, depth: 0.45 }

/** Morning in a child's room with clouds on the wallpaper: a cowboy doll and a toy spaceman sit on the window sill. */
export default function windowSill(): string {
  let paper = ''
  for (let row = 0; row < 5; row++)
    for (let i = 0; i < 8; i++)
      paper += group(
        `translate(${i * 150 + (row % 2) * 75 - 30} ${48 + row * 92}) scale(${0.72 + ((i * 7 + row * 3) % 3) * 0.1})`,
        shape(soft('-52,14 -50,-2 -34,-8 -22,-24 2,-28 20,-18 38,-14 52,0 52,14 20,18 -20,18'), '#f4fbff'),
        shape(soft('-50,10 -20,10 10,6 40,10 52,8 48,16 0,18 -48,16'), '#bfdcf4'),
      )

  // ---- what they look at: a lawn, the neighbours' roofs and a great tree in the sun ----
  const garden =
    rect(250, 20, 460, 340, linear(0, 20, 0, 330, [0, '#58b8f2'], [0.6, '#bfeaf6'], [1, '#fff6cf'])) +
    glow(590, 90, 260, '#fffbd8', 1) +
    oval(590, 90, 26, 26, '#ffffff') +
    cloud(360, 120, 170, '#ffffff', '#c4e4f4', 4) +
    shape('M250 262L300 214L352 262V340H250Z', '#d8788a') +
    shape('M244 264L300 208L358 264L350 270L300 222L252 270Z', '#8a4a72') +
    rect(286, 250, 28, 30, '#fff1b8') +
    shape('M400 268L446 232L494 268V340H400Z', '#f4d08a') +
    shape('M394 270L446 226L500 270L492 276L446 238L402 276Z', '#a8604a') +
    shape(soft('240,300 360,284 480,290 600,280 720,296 720,380! 240,380!'), '#7ecb5a') +
    shape(soft('240,326 400,312 560,320 720,308 720,380! 240,380!'), '#a8e06a') +
    shape(soft('612,336! 634,300 636,240 628,180 654,180 654,240 658,300 684,336!'), '#7a5040') +
    [
      [640, 176, 70],
      [596, 196, 44],
      [690, 204, 52],
      [660, 130, 50],
      [616, 150, 42],
    ]
      .map(([x, y, r]) =>
        oval(x!, y!, r!, r! * 0.86, radial(x! - 12, y! - 24, r! * 1.3, [0, '#b4ec6e'], [1, '#3f9a58'])),
      )
      .join('')
  const pane = 'M262 30H698V346H262Z'
  const frame = (d: string, w: number) =>
    line(d, '#b9a6d0', w + 4) + line(d, '#fffaf0', w) + line(d, '#ffffff', w * 0.3)

  // ---- the doll: felt hat, checked shirt, waistcoat and the ring of its pull string ----
  const shirt = soft('-40,4! -42,-30 -46,-66 -30,-88 0,-94 30,-88 46,-66 42,-30 40,4!')
  const cowboy = lit(
    sun,
    2.6,
    shape(shirt, '#f0b93a'),
    clip(
      shirt,
      line(
        'M-44-80H44M-44-62H44M-44-44H44M-44-26H44M-44-8H44M-36-96V6M-18-96V6M0-96V6M18-96V6M36-96V6',
        '#d8483f',
        3.4,
        'opacity=".8"',
      ),
      shape(soft('-30,-98! -30,-60 -34,-20 -30,8! 30,8! 34,-20 30,-60 30,-98!'), '#7a4630'),
      line('M0-92V-60M-20-64Q0-54 20-64', '#a8683f', 3),
    ),
    line('M-40 2H40', '#5a3020', 9),
    shape(soft('-11,-104 11,-104 13,-86 -13,-86'), '#e8a878'),
    shape(soft('-23,-126 -20,-146 20,-146 23,-126 16,-102 -16,-102'), '#6a3a2a'),
    shape(soft('-25,-90 0,-80 25,-90 20,-98 0,-93 -20,-98'), '#e0483f'),
  )
  const hat = lit(
    sun,
    2.6,
    shape(
      soft('-34,-136 -33,-168 -18,-184 0,-177 18,-184 33,-168 34,-136'),
      linear(-34, 0, 34, 0, [0, '#8a4f30'], [1, '#b5713f']),
    ),
    shape(soft('-35,-144 0,-136 35,-144 35,-132 0,-124 -35,-132'), '#5a3020'),
    shape(
      soft(
        '-74,-146 -58,-138 -30,-136 0,-132 30,-136 58,-138 74,-146 60,-122 30,-116 0,-114 -30,-116 -60,-122',
      ),
      '#a8653a',
    ),
  )
  const string =
    line('M4-52C10-30-6-10 6 14', '#fff6e0', 2.4) +
    oval(7, 22, 8, 8, 'none', 'stroke="#fff6e0" stroke-width="4"') +
    oval(4, -54, 4, 4, '#3a2018')

  // ---- the spaceman: white armour, a glass dome and striped wings ----
  const wing = (s: 1 | -1) =>
    group(
      `scale(${s} 1) rotate(-16)`,
      shape(soft('22,-76! 60,-92 116,-104! 126,-96 120,-78! 70,-58 24,-44!'), '#f6f4ff'),
      shape(soft('34,-66! 70,-80 112,-90 110,-84 70,-70 34,-56!'), '#7a5ad0'),
      shape('M100-101L116-104Q126-98 120-78L106-73Z', '#e8483f'),
      oval(122, -91, 5, 6, s > 0 ? '#7dff8a' : '#ff8a7a'),
    )
  const spaceman =
    lit(
      sun,
      2.8,
      wing(1),
      wing(-1),
      shape(soft('-50,4! -54,-30 -58,-64 -40,-88 0,-96 40,-88 58,-64 54,-30 50,4!'), '#f4f2fc'),
      shape(soft('-52,-18 0,-10 52,-18 52,-4 0,2 -52,-4'), '#6fc24a'),
      shape(soft('-32,-86 0,-92 32,-86 36,-50 30,-22 0,-16 -30,-22 -36,-50'), '#dcd6f2'),
      shape(soft('-22,-78 22,-78 24,-52 0,-44 -24,-52'), '#7a5ad0'),
      line('M-14-36V-26M0-33V-23M14-36V-26', '#8f86b8', 5),
      shape(soft('-34,-92 0,-84 34,-92 30,-102 0,-98 -30,-102'), '#6fc24a'),
      shape(soft('-22,-122 -16,-146 0,-152 16,-146 22,-122 16,-102 -16,-102'), '#6a48b8'),
    ) +
    oval(
      0,
      -124,
      39,
      39,
      radial(14, -144, 60, [0, '#ffffff', 0.55], [0.5, '#cfeaff', 0.16], [1, '#a8d8ff', 0.5]),
    ) +
    line('M-39-124A39 39 0 1 1 39-124', '#ffffff', 2.4, 'opacity=".9"') +
    shape(soft('12,-152 28,-140 32,-122 26,-134 16,-144'), '#ffffff', 'opacity=".95"')

  // ---- friends on the sill and on the bed ----
  const pig =
    lit(
      sun,
      2.2,
      shape(soft('-30,0! -30,-10 -20,-10 -18,0!'), '#e07a9a') +
        shape(soft('14,0! 16,-10 28,-10 28,0!'), '#e07a9a'),
      shape(soft('-40,-28 -30,-50 0,-56 30,-48 42,-26 30,-6 0,-2 -30,-6'), '#ff9fb8'),
      shape(soft('14,-50 20,-66 32,-54'), '#ff9fb8'),
      oval(42, -26, 9, 11, '#ffb8c8'),
      line('M-8-55H8', '#8a3a62', 4),
      line('M-40-30C-52-34-50-46-42-42', '#ff9fb8', 4),
    ) +
    oval(45, -27, 2, 3, '#8a3a62') +
    oval(27, -36, 3.4, 4, '#3a1a3a') +
    oval(28, -38, 1.2, 1.2, '#fff')
  const dino =
    lit(
      sun,
      2.4,
      shape(ribbon(points('16,-20 46,-8 66,-2'), [34, 16, 3]), '#62b84a'),
      shape(soft('-22,0! -26,-30 -20,-58 -4,-70 14,-58 24,-30 22,0!'), '#74c84f'),
      shape(soft('-44,-78 -46,-92 -30,-104 -6,-106 12,-96 14,-74 -2,-62 -30,-64'), '#74c84f'),
      shape(soft('-18,-2! -18,-30 -12,-46 2,-46 6,-30 4,-2!'), '#d8f08a'),
      shape(ribbon(points('-14,-50 -28,-46 -30,-54'), [9, 7, 5], 8, true), '#62b84a'),
      line('M16-92L24-96L20-82L30-80L22-68L32-62L22-52L32-42', '#4a9a44', 5),
    ) +
    line('M-42-78Q-26-70-10-78', '#2f6a3a', 2.4) +
    oval(-17, -95, 6, 7, '#fff') +
    oval(-18, -95, 3, 4, '#1a2a3a')
  const block = (x: number, y: number, turn: number, c: string, mark: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape('M-26-52L-14-62H38L26-52Z', light(c, 0.5)),
      shape('M26-52L38-62V-10L26 0Z', dark(c, 0.3)),
      rect(-26, -52, 52, 52, c),
      rect(-20, -46, 40, 40, '#fff3d6'),
      mark,
    )

  // The window's light on the blanket, and in it the two friends' shadows.
  const patch = 'M318 424H642L800 560H160Z'
  const sunlight =
    blur(4, shape(patch, linear(0, 420, 0, 540, [0, '#8fd0ff'], [1, '#6fa8ff']), 'opacity=".85"')) +
    clip(
      patch,
      blur(
        3,
        group(
          'translate(478 414) scale(1.16 -.72)',
          shape(soft('-110,0! -108,-80 -80,-92 -24,-92 -16,-80 -18,0!'), '#2f3fae'),
          shape(
            soft(
              '-142,-134 -104,-126 -100,-170 -66,-164 -32,-170 -28,-126 8,-134 -20,-112 -66,-104 -112,-112',
            ),
            '#2f3fae',
          ),
          shape(soft('10,0! 8,-70 30,-92 90,-92 112,-70 110,0!'), '#2f3fae'),
          shape('M0-80L-20-76L90-50L184-112L160-118L70-80Z', '#2f3fae'),
          oval(60, -120, 36, 36, '#2f3fae'),
          oval(-66, -104, 20, 22, '#2f3fae'),
        ),
      ),
    )

  return (
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#5f9fe0'], [0.5, '#7cc0f4'], [1, '#5a94dc'])) +
    paper +
    rect(
      0,
      0,
      W,
      H,
      linear(
        0,
        0,
        W,
        0,
        [0, '#2a2f8a', 0.5],
        [0.26, '#2a2f8a', 0.1],
        [0.74, '#2a2f8a', 0.1],
        [1, '#2a2f8a', 0.5],
      ),
    ) +
    clip(pane, garden) +
    frame('M262 30V346M698 30V346M258 28H702', 15) +
    frame('M480 30V346M262 140H698', 7) +
    // Curtains catch the light at their inner edge.
    [1, -1]
      .map(s =>
        group(
          s > 0 ? '' : `translate(${W} 0) scale(-1 1)`,
          shape(
            soft('176,0! 268,0! 270,90 258,190 206,262 190,300 206,372! 150,380! 158,200'),
            linear(150, 0, 270, 0, [0, '#b8344f'], [0.6, '#f0604f'], [1, '#ffc27a']),
          ),
          line(
            'M196 0C200 110 196 190 176 270M228 0C232 90 224 170 196 240M186 310L178 372',
            '#9a2848',
            4,
            'opacity=".55"',
          ),
          line('M160 276Q186 290 210 268', '#ffd45a', 9),
        ),
      )
      .join('') +
    rect(150, 6, 660, 12, '#c98a4a') +
    rect(150, 6, 660, 4, '#ffdc9a') +
    // The sill.
    rect(206, 352, 548, 26, linear(0, 352, 0, 378, [0, '#fffdf4'], [0.4, '#f4e6e0'], [1, '#b8a4cc'])) +
    rect(226, 378, 508, 12, '#2a2f7a', 'opacity=".35"') +
    group('translate(286 354) scale(.86)', pig) +
    group('translate(694 354) scale(.8)', dino) +
    oval(406, 356, 56, 6, '#4a3a8a', 'opacity=".4"') +
    oval(552, 356, 66, 6, '#4a3a8a', 'opacity=".4"') +
    group('translate(552 356) scale(1.2)', spaceman) +
    group('translate(408 356) scale(1.2) rotate(2)', cowboy, hat, string) +
    // His arm lies round the new friend's shoulders.
    lit(
      sun,
      2.4,
      shape(ribbon(points('446,272 478,262 506,268'), [34, 28, 20], 10, true), '#f0b93a'),
      line('M470 250L474 282M488 254L490 280', '#d8483f', 3.6),
      shape(soft('502,258 516,256 530,264 528,276 514,282 502,280'), '#e8a878'),
    ) +
    // The bed in front, with the sun lying across it.
    shape(
      soft('-20,452! 160,424 480,416 800,424 980,452! 980,560! -20,560!'),
      linear(0, 416, 0, 540, [0, '#4a6ae0'], [1, '#2a2f8a']),
    ) +
    sunlight +
    Array.from({ length: 14 }, (_, i) => {
      const x = 40 + i * 68,
        y = 462 + (i % 2) * 44
      return group(
        `translate(${x} ${y}) scale(${0.8 + (i % 2) * 0.3} .6) rotate(${i * 23})`,
        shape('M0-14L4-4L14-4L6 3L9 13L0 7L-9 13L-6 3L-14-4L-4-4Z', '#ffe07a', 'opacity=".85"'),
      )
    }).join('') +
    block(146, 470, -6, '#e8483f', shape('M0-40L12-12H-12Z', '#e8483f')) +
    block(212, 488, 7, '#3fb85a', oval(0, -26, 13, 13, '#3fb85a')) +
    block(176, 414, 3, '#ffb52a', rect(-11, -37, 22, 22, '#4a7ae8')) +
    group(
      'translate(800 452)',
      oval(4, 44, 50, 8, '#1a1a5a', 'opacity=".45"'),
      lit(
        sun,
        3,
        oval(0, 0, 46, 46, '#ff5a4a'),
        shape(soft('-8,-46 8,-46 20,0 8,46 -8,46 4,0'), '#fff6e0'),
        shape(soft('-46,-8 -30,-34 -18,0 -30,34 -44,14'), '#ffc83a'),
      ),
    ) +
    vignette(0.4, '#1a1a5a')
  )
}
