import { grip } from '../bodies.ts'
import { type Glow, round } from '../form.ts'
import {
  cloud,
  dark,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'

// The moon stands behind his right shoulder, a lantern glows from below.
const moon: Glow = { from: 300, sun: '#cfe4ff', shade: '#050614', lit: 0.8, dim: 1.1 },
  black = '#1e2036',
  skin = '#c88a62'

/** The masked head under its hat, 0, 0 between the eyes; he bows his head to salute, so the brim cuts off his brow. */
function mask(): string {
  return (
    // Neck and face.
    round(moon, 10, shape(both('0,40 44,50 50,110 62,170 0,190'), dark(skin, 0.2))) +
    round(
      moon,
      12,
      shape(soft('-78,-60! 78,-60 80,0 74,44 50,92 18,112 -16,112 -50,94 -74,46 -80,0'), skin),
    ) +
    shape(soft('6,22! 14,36 18,46 8,51 -8,51 4,44'), '#8a4a3c', 'opacity=".55"') +
    line('M-14 46Q0 54 14 46', '#6a2c30', 3.4) +
    // A thin moustache above half a smile.
    shape(soft('0,61! 14,57 34,64 50,62! 38,74 16,71 0,67 -16,71 -38,75 -50,64! -34,65 -14,57'), '#1a1018') +
    line('M-26 81Q4 94 32 78', '#7a2c34', 4.4) +
    line('M36 70Q44 78 40 86', '#8a4a3c', 3, 'opacity=".7"') +
    line('M-12 98Q0 102 12 97', '#8a4a3c', 3, 'opacity=".5"') +
    // The mask, with eyes that shine out of it.
    round(moon, 5, shape(both('0,22 9,20 18,27 40,33 64,26 80,8! 80,-60! 0,-60'), black)) +
    [-1, 1]
      .map(s =>
        group(
          `translate(${s * 34} 0) scale(${s} 1)`,
          shape(soft('-17,3! -6,-8 10,-9 20,-3! 12,7 -4,9'), '#fff6e8'),
          oval(s * 5, -1, 7.6, 8.4, '#5a3420'),
          oval(s * 5, -1, 4, 4.6, '#120a14'),
          oval(s * 5 - 2.6, -4, 2, 2, '#ffffff'),
          line('M-19 3Q-4-13 21-4', '#080812', 4.6),
        ),
      )
      .join('') +
    // Hat: a flat crown behind a wide brim with silver thread, the cord under his chin.
    line('M-82 0Q-70 100-10 146M82 0Q70 100 10 146', '#0c0c1a', 5) +
    oval(0, 148, 7, 9, '#c8d0e4') +
    round(moon, 8, shape(soft('-92,-62! -88,-124 -76,-142 0,-150 76,-142 88,-124 92,-62!'), black)) +
    shape(soft('-93,-86 0,-74 93,-86 94,-58 0,-44 -94,-58'), '#5a1828') +
    many(9, i => oval(-80 + i * 20, -72 + Math.sin((i / 8) * 3.14) * 12, 4.4, 4.4, '#dfe6f4')) +
    round(
      moon,
      7,
      shape(
        soft('-218,-58! -150,-74 -94,-62 0,-46 94,-62 150,-74 218,-58! 150,-26 70,-12 0,-8 -70,-12 -150,-26'),
        black,
      ),
    ) +
    line('M-212-56Q-110-14 0-13Q110-14 212-56', '#aab8d8', 2.4, 'stroke-dasharray="7 5"')
  )
}

/** A rearing horse about 270 high that looks to the right, as a dark shape; its hind hooves stand at 80, 0. */
const rearing = (color: string) =>
  many(2, i =>
    shape(
      ribbon(
        points(
          i ? '150,-150 196,-168 214,-140 212,-118 222,-110' : '150,-138 188,-134 204,-108 194,-86 200,-76',
        ),
        [34, 20, 13, 9, 10],
        18,
      ),
      color,
    ),
  ) +
  shape(ribbon(points('92,-100 112,-66 92,-36 104,0 114,2'), [54, 26, 13, 10, 9], 18), color) +
  shape(ribbon(points('78,-96 84,-62 60,-38 72,0 82,2'), [56, 28, 13, 10, 9], 18), color) +
  shape(
    soft(
      '58,-104 70,-138 104,-176 122,-212 142,-244 158,-254! 156,-272! 168,-258 178,-248 196,-226 206,-212 204,-202 194,-200 172,-210 164,-196 172,-160 160,-126 126,-92 112,-70 78,-64 54,-78',
    ),
    color,
  ) +
  shape(ribbon(points('62,-112 26,-128 6,-90 14,-44 -2,-16'), [12, 22, 30, 22, 2], 18), color) +
  shape(
    soft('160,-262! 130,-262 120,-240 100,-232! 108,-216 86,-204! 98,-190 84,-172! 120,-180 140,-230'),
    color,
  )

/** By moonlight a masked man in a black hat and cape salutes with his rapier, right before us; on the hill behind him a black horse rears before the mission. */
export default function saluteUnderTheMoon(): string {
  const steel = linear(-5, 0, 5, 0, [0, '#8a9ac0'], [0.45, '#ffffff'], [0.55, '#c0cce4'], [1, '#5a6a94']),
    gold = '#d8a84a'
  const mission =
    shape(
      'M30 470V300H60V262Q60 236 100 236Q140 236 140 262V300H236V470Z',
      linear(0, 236, 0, 460, [0, '#5c66aa'], [1, '#2c2f66']),
    ) +
    shape('M22 300H148V309H22ZM136 318H244V306H136ZM52 260H148V267H52Z', '#8a4a5c') +
    shape('M96 236V204H90V197H96V188H104V197H110V204H104V236Z', '#4a5494') +
    many(2, i => shape(`M${70 + i * 36} 296V276Q${82 + i * 36} 258 ${94 + i * 36} 276V296Z`, '#ffc860')) +
    shape('M76 284Q82 268 88 284L91 291H73ZM112 284Q118 268 124 284L127 291H109Z', '#2c2040') +
    many(3, i =>
      shape(
        `M${160 + i * 24} 350V330Q${168 + i * 24} 320 ${176 + i * 24} 330V350Z`,
        '#ffc860',
        'opacity=".8"',
      ),
    )
  const rapier = group(
    'translate(232 424) rotate(-9)',
    shape('M-5-40L-1.6-368L0-380L1.6-368L5-40Z', steel),
    line('M0-60V-360', '#ffffff', 1, 'opacity=".8"'),
    line('M-84-52Q0-64 84-52', gold, 8) + oval(-86, -51, 8, 8, gold) + oval(86, -51, 8, 8, gold),
    grip(
      moon,
      '#34365a',
      round(moon, 3, rect(-8, -60, 16, 122, '#5a2428'), oval(0, 66, 12, 12, gold)),
      '#34365a',
    ),
    // The shell that guards the fingers, and its bow.
    line('M-46-40C-66 0-50 56-6 66', gold, 6),
    round({ ...moon, sun: '#fff2c0' }, 7, shape(soft('-58,-44! 0,-38 58,-44! 48,-70 0,-84 -48,-70'), gold)),
    line('M-40-58Q0-70 40-58M-26-70Q0-76 26-70', dark(gold, 0.5), 2.4),
  )
  return (
    sky([0, '#0a1238'], [0.5, '#28408a'], [0.8, '#6a7cc0'], [1, '#2a2c5a']) +
    stars(5, 120, 320) +
    glow(716, 200, 420, '#a8c4ff', 0.6) +
    oval(716, 196, 152, 152, radial(690, 170, 190, [0, '#fffbe8'], [0.7, '#fff0bc'], [1, '#f0d89a'])) +
    many(6, i =>
      oval(
        [650, 760, 700, 800, 640, 740][i]!,
        [130, 110, 210, 190, 240, 270][i]!,
        18 + (i % 3) * 9,
        14 + (i % 3) * 7,
        '#e8cc94',
        'opacity=".5"',
      ),
    ) +
    cloud(880, 300, 300, '#8a9ad8', '#4a5aa0', 4, 0.75) +
    shape(
      soft('-20,560! -20,400 160,380 400,430 560,400 720,348 860,364 980,400! 980,560!'),
      linear(0, 340, 0, 540, [0, '#2a2c62'], [1, '#0c0c28']),
    ) +
    mission +
    shape(soft('-20,560! -20,440 120,452 300,440 460,560!'), '#10112e') +
    many(7, i =>
      shape(
        soft(
          `${20 + i * 30},462! ${10 + i * 30},430 ${4 + i * 30 + (i % 3) * 10},412! ${24 + i * 30},430 ${32 + i * 30},462!`,
        ),
        '#10112e',
      ),
    ) +
    group('translate(660 354) scale(.74)', rearing('#0c0a20')) +
    // Shirt with silver braid; the cape over both shoulders, its red lining turned out by the wind.
    round(moon, 14, shape(soft('440,350! 330,384 260,440 240,560! 680,560! 650,440 550,384'), '#262a4c')) +
    group('translate(440 232) rotate(-4)', mask()) +
    round(
      moon,
      8,
      shape(soft('362,390! 372,362 390,346! 420,392 452,412! 446,450 420,440'), black),
      shape(soft('544,380! 530,352 508,340! 484,386 452,412! 462,448 496,432'), black),
    ) +
    many(
      4,
      i =>
        line(
          `M${444 - i} ${446 + i * 28}h22M${430 - i} ${458 + i * 28}q25 12 50 0`,
          '#c8d4ee',
          2.6,
          'opacity=".8"',
        ) + oval(455, 458 + i * 28, 5, 5, '#dfe6f4'),
    ) +
    round(
      moon,
      12,
      shape(soft('560,360! 620,386 700,404 800,396 900,430! 850,470 800,560! 560,560! 600,470'), '#b81c34'),
      shape(soft('536,362! 610,372 690,398 740,440 770,560! 640,560! 640,470 600,410'), black),
      shape(soft('366,372! 300,384 220,420 160,480 110,560! 300,560! 300,480 330,420'), black),
    ) +
    line(
      'M600 410Q640 470 636 560M690 420Q730 470 736 560M330 420Q300 480 296 560',
      '#7a8ac0',
      2.4,
      'opacity=".6"',
    ) +
    shape(soft('806,560! 820,480 862,440! 850,500 846,560!'), '#7a1028', 'opacity=".8"') +
    line('M382 392Q452 440 540 384', '#dfe6f4', 4) +
    oval(384, 390, 10, 10, '#dfe6f4') +
    oval(540, 383, 10, 10, '#dfe6f4') +
    // His right arm comes out of the cape.
    round(moon, 10, shape(ribbon(points('316,474 356,516 420,580'), [58, 74, 96], 12, true), '#262a4c')) +
    round(moon, 5, shape(ribbon(points('306,464 330,490 350,512'), [62, 74, 82], 8), '#34365a')) +
    rapier +
    vignette(0.4)
  )
}
