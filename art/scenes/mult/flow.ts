import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { crown, eye, ripples, scatter, spark } from '../toon.ts'

const morning: Lamp = { from: [0.5, -0.87], rim: '#fff8c8', shade: '#123a44', edge: 1, depth: 0.5 }

/** An old sailing boat comes straight towards us between the drowned tops of stone towers: at its bow a small dark cat, behind it a capybara, a lemur with a mirror and a tall white bird. */
export default function drownedTowers(): string {
  const r = dice(56),
    level = 330
  /** A tower of pale stone that the water has swallowed to the neck. */
  const tower = (x: number, top: number, w: number, far: number) => {
    const stone = mix('#c8b890', '#bfe0c8', far),
      green = mix('#5aa05a', '#bfe0c8', far * 0.9)
    const art =
      rect(
        x - w / 2,
        top,
        w,
        level - top + 4,
        linear(
          x - w / 2,
          0,
          x + w / 2,
          0,
          [0, dark(stone, 0.3 * (1 - far))],
          [0.7, stone],
          [1, light(stone, 0.3)],
        ),
      ) +
      rect(x - w * 0.62, top - w * 0.13, w * 1.24, w * 0.16, light(stone, 0.15)) +
      shape(
        `M${x - w * 0.5} ${top - w * 0.12}Q${x} ${top - w * 0.9} ${x + w * 0.5} ${top - w * 0.12}Z`,
        linear(x - w / 2, 0, x + w / 2, 0, [0, dark(stone, 0.2)], [1, light(stone, 0.3)]),
      ) +
      many(3, i =>
        shape(
          soft(
            `${x - w * 0.3 + i * w * 0.24},${top + w * 0.9}! ${x - w * 0.3 + i * w * 0.24},${top + w * 0.34} ${x - w * 0.22 + i * w * 0.24},${top + w * 0.22} ${x - w * 0.14 + i * w * 0.24},${top + w * 0.34} ${x - w * 0.14 + i * w * 0.24},${top + w * 0.9}!`,
          ),
          dark(stone, 0.5 - far * 0.3),
        ),
      ) +
      // Creepers hang from the cornice.
      many(6, i =>
        line(
          `M${x - w * 0.55 + i * w * 0.22} ${top}q${(r() - 0.5) * 8} ${w * 0.3} ${(r() - 0.5) * 10} ${w * (0.3 + r() * 0.7)}`,
          green,
          w * 0.05,
        ),
      )
    return {
      art,
      mirror: rect(
        x - w / 2,
        level,
        w,
        (level - top) * 0.8,
        linear(0, level, 0, level + (level - top) * 0.8, [0, stone, 0.7], [1, stone, 0]),
      ),
    }
  }
  const towers = [
    tower(300, 196, 40, 0.75),
    tower(690, 176, 46, 0.7),
    tower(610, 236, 30, 0.85),
    tower(210, 236, 34, 0.8),
    tower(806, 130, 86, 0.35),
    tower(904, 214, 60, 0.2),
  ]
  // A stone cat as big as a hill sits in the water up to its chest.
  const idol =
    lit(
      { ...morning, rim: '#fffbe0', depth: 0.3 },
      4,
      shape(
        soft(
          '-20,340! -20,230 0,190 30,170! 24,120 34,84 48,76! 70,110 108,110 134,72! 150,84 156,124 150,170! 190,206 206,260 210,340!',
        ),
        linear(0, 80, 200, 300, [0, '#a8c8a8'], [1, '#e0dcb0']),
      ),
    ) +
    line('M52 140Q64 128 78 140M108 140Q120 128 134 140', '#6a8a78', 4) +
    shape('M86 156H100L93 164Z', '#6a8a78') +
    line('M93 164V170M93 170Q84 178 76 172M93 170Q102 178 110 172M40 210Q90 232 146 212', '#6a8a78', 3) +
    crown(4, 40, 226, 70, 40, '#7ab878') +
    crown(8, 168, 240, 60, 36, '#7ab878')

  // ---- the boat, bow first ----
  const wood = '#a8683f',
    hull = soft('480,508! 430,490 372,440 336,372! 420,352 480,348 540,352 624,372! 588,440 530,490'),
    sail = soft('486,34! 560,70 640,150 676,240 684,300! 600,286 540,284 484,300!'),
    rig =
      lit(
        morning,
        3,
        shape(sail, linear(486, 40, 684, 300, [0, '#fff0c8'], [0.6, '#f0c890'], [1, '#c8906a'])),
      ) +
      clip(
        sail,
        many(5, i =>
          line(`M484 ${84 + i * 46}Q580 ${70 + i * 48} 690 ${110 + i * 46}`, '#b8784f', 2.4, 'opacity=".6"'),
        ),
        shape(soft('560,150! 610,160 606,206 566,198!'), '#d89a78'),
      ) +
      line('M566 152l-6-3M566 196l-6 4M606 162l7-3M602 204l6 5', '#8a5040', 2.6) +
      lit(morning, 2.4, rect(474, 22, 12, 330, '#8a5438')) +
      line('M480 30L344 372M480 30L620 372M484 300L690 302', '#7a4a38', 3)
  const bird =
    // Long white legs, a crest, a stern eye.
    lit(
      morning,
      2.4,
      line('M-10-70L-14 0M10-70L14 0', '#e8a05a', 6),
      shape(soft('-34,-76 -44,-120 -20,-152 20,-152 44,-118 36,-76 0,-60'), '#ffffff'),
      shape(soft('-44,-116 -60,-70 -36,-52 -24,-80'), '#2f3a50'),
      limb('0,-146 14,-196 4,-232', [30, 17, 18], '#ffffff'),
      ...[-20, 4, 28, 50].map(a =>
        group(`translate(10 -240) rotate(${a})`, shape(soft('-3,0! -7,-34 0,-50 7,-34 3,0!'), '#2f3a50')),
      ),
      oval(-4, -240, 22, 18, '#ffffff'),
      shape(soft('-18,-248! -50,-236 -54,-222! -22,-228'), '#5a6a78'),
    ) +
    shape(soft('-18,-250 2,-252 8,-240 -8,-234'), '#ff9a5a') +
    oval(-5, -243, 4, 4.6, '#1a2430')
  const capybara =
    lit(
      morning,
      3,
      shape(soft('-62,40! -70,-20 -50,-70 0,-84 50,-70 70,-20 62,40!'), '#a8703f'),
      shape(soft('-50,-60 -56,-100 -44,-132 0,-144 44,-132 56,-100 50,-60 30,-34 -30,-34'), '#b87c48'),
      oval(-44, -132, 11, 10, '#8a5634') + oval(44, -132, 11, 10, '#8a5634'),
      shape(soft('-34,-60 -36,-92 -20,-102 20,-102 36,-92 34,-60 20,-44 -20,-44'), '#8a5a3a'),
    ) +
    hairs(5, 40, [-48, -30, 96, 60], '#a8703f', 11) +
    line('M-40-108Q-32-114-24-108M24-108Q32-114 40-108', '#2a1a1c', 4.4) +
    oval(-11, -86, 5, 7, '#3a2420') +
    oval(11, -86, 5, 7, '#3a2420') +
    line('M0-72V-60M-14-56Q0-62 14-56', '#3a2420', 3)
  const lemur =
    limb('40,10 80,-20 74,-84 96,-130', [24, 24, 23, 20], '#e8ecec') +
    many(6, i =>
      line(`M${[52, 70, 78, 76, 75, 86][i]! - 10} ${[4, -8, -32, -56, -82, -108][i]}h21`, '#2a2a38', 10),
    ) +
    lit(
      morning,
      2.4,
      shape(soft('-36,30! -42,-10 -26,-56 26,-56 42,-10 36,30!'), '#a8a8b0'),
      shape(soft('-20,24 -24,-16 0,-44 24,-16 20,24'), '#f4f4f0'),
      limb('-26,-42 -56,-58 -52,-92', [17, 14, 11], '#a8a8b0'),
      shape(soft('-34,-76 -44,-118 -28,-112 0,-124 28,-112 44,-118 34,-76 16,-52 -16,-52'), '#f4f4f0'),
      shape(soft('-18,-74 -8,-86 8,-86 18,-74 10,-58 -10,-58'), '#3a3a48'),
    ) +
    [-16, 16]
      .map(
        x =>
          oval(x, -88, 12, 12, '#2a2a38') +
          oval(x, -88, 8.4, 8.4, '#ffb03a') +
          oval(x - 1, -88, 3.6, 4, '#14141e'),
      )
      .join('')
  const mirror =
    glow(0, 0, 150, '#fffbd0', 1) +
    lit(morning, 2, limb('0,20 0,44', [9, 9], '#c88a3a'), oval(0, 0, 24, 24, '#e8b04a')) +
    oval(0, 0, 17, 17, '#ffffff') +
    spark(4, -4, 34, '#ffffff')

  const fur = '#3a3c4e',
    cat =
      lit(
        morning,
        3,
        limb('40,-6 80,-4 96,-40 84,-70', [19, 17, 14, 9], fur),
        shape(
          shag('-46,6 -56,-40 -40,-92 40,-92 56,-40 46,6', 4, 60),
          radial(-10, -60, 110, [0, '#5a5e78'], [1, fur]),
        ),
        limb('-16,-60 -18,-24 -18,0', [26, 22, 24], '#454860') +
          limb('16,-60 18,-24 18,0', [26, 22, 24], '#454860'),
        shape(soft('-56,-106 -60,-172 -50,-180 -20,-152'), fur) +
          shape(soft('56,-106 60,-172 50,-180 20,-152'), fur),
        shape(
          shag('-62,-108 -54,-142 -24,-160 24,-160 54,-142 62,-108 36,-78 -36,-78', 4, 66),
          radial(-16, -140, 120, [0, '#666a86'], [0.7, '#454860'], [1, fur]),
        ),
      ) +
      shape(soft('-50,-128 -54,-164 -32,-150'), '#8a6a80') +
      shape(soft('50,-128 54,-164 32,-150'), '#8a6a80') +
      eye(-25, -118, 18, 0, 0.05, '#14141e', 0.5).replace('#ffffff', '#ffd84a') +
      eye(25, -118, 18, 0, 0.05, '#14141e', 0.5).replace('#ffffff', '#ffd84a') +
      shape(soft('-6,-100 0,-103 6,-100 0,-94'), '#d88a98') +
      line('M0-94V-90M0-90Q-7-84-12-89M0-90Q7-84 12-89', '#14141e', 2.4) +
      line('M-40-98L-78-104M-40-92L-78-90M40-98L78-104M40-92L78-90', '#d8dce8', 1.6)
  const boat =
    rig +
    group('translate(604 330) scale(.92)', bird) +
    group('translate(392 346) scale(1)', capybara) +
    group('translate(606 348) scale(.9)', lemur) +
    group('translate(558 234) scale(.86)', mirror) +
    lit(
      morning,
      4,
      shape(
        hull,
        linear(336, 0, 624, 0, [0, '#6a3f38'], [0.5, wood], [0.52, light(wood, 0.2)], [1, '#d89a60']),
      ),
    ) +
    clip(
      hull,
      many(4, i =>
        line(
          `M${336 + i * 12} ${392 + i * 24}Q440 ${420 + i * 20} 480 ${432 + i * 20}Q520 ${420 + i * 20} ${624 - i * 12} ${392 + i * 24}`,
          '#5a3030',
          2.6,
          'opacity=".7"',
        ),
      ),
      scatter(6, 20, q => oval(350 + q() * 260, 460 + q() * 40, 10, 4, '#6a9a5a', 'opacity=".7"')),
    ) +
    line('M336 372Q420 396 480 404Q540 396 624 372', '#ffe0a0', 9) +
    lit(morning, 2, rect(472, 392, 16, 110, '#c8885a', 'rx="6"'))

  return (
    sky([0, '#8ad8c8'], [0.3, '#d0f0c8'], [0.55, '#fffbd0']) +
    glow(700, 120, 480, '#fffff0', 1) +
    many(3, i =>
      shape(
        soft(
          `${-40 + i * 300},340! ${60 + i * 300},${200 + i * 20} ${150 + i * 300},${150 + i * 24} ${260 + i * 300},${230 + i * 10} ${420 + i * 300},340!`,
        ),
        mix('#8ac8b0', '#f0fbd8', 0.4 + i * 0.12),
      ),
    ) +
    fog(300, 90, '#ffffe8', 0.7) +
    towers
      .slice(0, 4)
      .map(t => t.art)
      .join('') +
    group('translate(10 0)', idol) +
    fog(320, 40, '#ffffe8', 0.6, 5) +
    towers
      .slice(4)
      .map(t => t.art)
      .join('') +
    rect(0, level, W, H - level, linear(0, level, 0, H, [0, '#e0f8d0'], [0.25, '#7ad0b8'], [1, '#1a6a78'])) +
    towers.map(t => t.mirror).join('') +
    rect(8, level, 208, 120, linear(0, level, 0, level + 120, [0, '#b8d0a8', 0.7], [1, '#b8d0a8', 0])) +
    scatter(9, 120, q => {
      const t = q() ** 1.3
      return oval(
        q() * W,
        level + 3 + t * 200,
        6 + t * 40,
        0.8 + t * 2,
        q() < 0.6 ? '#fffff0' : '#2a8a8a',
        'opacity=".45"',
      )
    }) +
    // The boat's image trembles below it.
    blur(4, shape(soft('400,500 480,560 560,500 620,470 340,470'), '#3a4a48', 'opacity=".45"')) +
    boat +
    group('translate(474 400) scale(.9)', cat) +
    ripples(480, 500, 150, '#ffffff', 4) +
    line('M330 470Q300 486 240 492M630 470Q660 486 720 492', '#ffffff', 4, 'opacity=".7"') +
    // Fish like coloured glass; leaves float by.
    [
      [180, 470, 1, '#ff8a6a'],
      [236, 506, 0.8, '#ffd86a'],
      [764, 500, -1, '#ff7aa0'],
      [840, 462, -0.8, '#8af0e0'],
    ]
      .map(([x, y, k, c]) =>
        group(
          `translate(${x} ${y}) scale(${k} ${Math.abs(k as number)})`,
          shape(soft('34,0! 14,-11 -12,-8 -30,0! -12,8 14,11'), c as string, 'opacity=".7"'),
          shape('M-26 0L-46-11L-40 0L-46 11Z', c as string, 'opacity=".7"'),
        ),
      )
      .join('') +
    scatter(12, 12, q =>
      group(
        `translate(${(q() * W).toFixed()} ${(380 + q() * 150).toFixed()}) scale(1 .4)`,
        oval(0, 0, 13, 13, '#5ab068'),
        line('M0 0L13 0', '#e0f8d0', 3),
      ),
    ) +
    scatter(15, 30, q => spark(q() * W, 340 + q() * 180, 3 + q() * 7, '#ffffff')) +
    vignette(0.34, '#0a3a40')
  )
}
