import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const sun: Lamp = { from: [0.55, -0.84], rim: '#fff4c0', shade: '#33265a', edge: 1, depth: 0.5 }

/** High beside an old oak a stout little bear, smeared with mud so that the bees may take him for a rain cloud, dangles from a blue balloon. Far below, small, a piglet looks up from under an umbrella and pretends that it rains. */
export default function littleBlackRainCloud(): string {
  const trunk = soft('-20,-20! 250,-20! 236,90 226,200 232,330 262,450 330,560! -20,560!'),
    bark = '#a8744a'
  const bee = (x: number, y: number, t: number, k = 1, flip = 1) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${k * flip} ${k})`,
      oval(-3, -12, 6, 11, '#ffffff', 'opacity=".75" transform="rotate(-24 -3 -12)"') +
        oval(7, -12, 5.4, 10, '#ffffff', 'opacity=".75" transform="rotate(18 7 -12)"'),
      lit(sun, 0.9, oval(0, 0, 15, 10.5, '#ffc72e')),
      clip('M-15 0a15 10.5 0 1 0 30 0a15 10.5 0 1 0-30 0Z', line('M-5-14V14M3-14V14M11-14V14', '#2e1c28', 4)),
      oval(-13, -1, 6, 6.4, '#2e1c28'),
      oval(-15, -3, 1.8, 2, '#ffffff'),
    )
  // ---- the bear: honey-coloured where the mud has not stuck ----
  const mud = '#dfa048',
    clay = '#5a4244'
  const bear = group(
    'translate(560 330) rotate(5)',
    lit(
      sun,
      2.4,
      limb('-34,66 -50,104 -40,132', [50, 42, 38], dark(mud, 0.16)),
      limb('36,66 56,98 66,126', [50, 42, 38], mud),
      shape(shag('-56,-24 -66,20 -58,66 -30,92 20,94 54,70 62,20 50,-26 0,-44', 3, 90, 0.6), mud),
      limb('-44,-16 -78,14 -84,50', [34, 30, 26], mud),
      limb('38,-22 66,-84 44,-146', [36, 30, 26], mud),
      shape(shag('-46,-66 -40,-106 0,-122 42,-106 50,-66 34,-34 0,-24 -32,-34', 3, 70, 0.5), mud),
      oval(-36, -108, 16, 16, mud),
      oval(36, -110, 16, 16, mud),
    ),
    // Where the mud has dripped off.
    clip(
      soft('-56,-24 -66,20 -58,66 -30,92 20,94 54,70 62,20 50,-26 0,-44'),
      shape(soft('-70,100! -70,40 -52,28 -40,48 -24,40 -8,62 10,50 26,68 42,46 70,40! 70,100!'), clay),
      shape(soft('20,-30! 70,-30! 66,16 50,26 44,6 30,8'), clay),
    ),
    clip(
      soft('-46,-66 -40,-106 0,-122 42,-106 50,-66 34,-34 0,-24 -32,-34'),
      shape(soft('-60,-130! 10,-130! 16,-104 2,-96 -10,-108 -22,-92 -32,-100 -44,-80 -60,-84!'), clay),
    ),
    lit(sun, 2.4, limb('-47,98 -42,128', [42, 40], clay), limb('61,106 66,126', [39, 38], clay)),
    shape(soft('-26,-62 -12,-72 12,-72 26,-60 24,-42 0,-34 -24,-42'), light(mud, 0.14)),
    oval(0, -62, 9, 6.4, '#1a1018') + oval(-3, -64, 3, 1.8, '#ffffff', 'opacity=".8"'),
    line('M0-55V-47M0-47Q-8-40-16-46M0-47Q8-40 16-46', '#1a1018', 2.6),
    oval(-17, -78, 5.4, 6.4, '#ffffff') + oval(17, -78, 5.4, 6.4, '#ffffff'),
    oval(-19, -78, 3, 4, '#1a1018') + oval(15, -78, 3, 4, '#1a1018'),
    line('M-24-90Q-17-95-10-90M10-90Q17-95 24-90', '#1a1018', 2.6),
    hairs(5, 40, [-48, -20, 90, 96], mud, 10, 2),
    ...[
      [-62, 84],
      [-30, 112],
      [30, 118],
      [62, 150],
      [-40, 168],
      [4, 146],
    ].map(([x, y]) => shape(`M${x} ${y! - 12}q7 11 0 16q-7-5 0-16Z`, clay)),
  )
  const balloon = group(
    'translate(598 84)',
    lit(
      sun,
      3,
      shape(
        soft('0,-78 52,-62 74,-14 58,36 10,78! 16,88! -16,88! -10,78! -58,36 -74,-14 -52,-62'),
        radial(-20, -26, 120, [0, '#a8dcff'], [0.4, '#4a9af0'], [1, '#1c4ab0']),
      ),
    ),
    shape(soft('-50,-22 -40,-50 -20,-60 -24,-48 -38,-28 -42,-10'), '#ffffff', 'opacity=".8"'),
    line('M0 88Q8 96 6 104', '#fff6e0', 2.4),
  )
  // ---- the piglet, far below ----
  const piglet = group(
    'translate(830 478) scale(1.02)',
    blur(4, oval(0, 4, 40, 7, '#1c3a2a', 'opacity=".5"')),
    lit(
      sun,
      1.8,
      limb('-9,-20 -12,-2', [13, 11], '#f4a8a8') + limb('9,-20 12,-2', [13, 11], '#f4a8a8'),
      shape(soft('-18,-56 0,-62 18,-56 22,-28 12,-14 -12,-14 -22,-28'), '#f4a8a8'),
      limb('16,-50 30,-54 34,-72', [9, 8, 7], '#f4a8a8'),
      limb('-16,-50 -30,-40 -32,-26', [9, 8, 7], '#f4a8a8'),
      shape(soft('-20,-100! -26,-128 -12,-118 -6,-102!'), '#e88a94') +
        shape(soft('20,-100! 22,-130 8,-118 4,-102!'), '#f4a8a8'),
      shape(soft('-23,-84 -16,-104 4,-110 20,-100 24,-82 14,-64 -12,-64'), '#ffbcb4'),
    ),
    shape(soft('-20,-98 -30,-104 -34,-96 -24,-88'), '#f4a8a8'),
    oval(-33, -99, 3, 5, '#d8788a'),
    oval(-12, -92, 2.6, 3.4, '#2a1626') + oval(4, -94, 2.6, 3.4, '#2a1626'),
    line('M-20-78Q-12-72-4-76', '#a84a5a', 2.4),
    line('M34-70L24-168', '#6a4430', 4),
    lit(
      sun,
      1.8,
      shape(
        soft(
          '-58,-138! -44,-176 10,-196 62,-186 96,-150! 78,-152 62,-142! 44,-150 22,-140! 0,-148 -18,-138! -38,-146',
        ),
        linear(-58, 0, 96, 0, [0, '#3a8a8a'], [1, '#7ad0b8']),
      ),
    ),
    line('M22-196Q-14-180-18-138M22-196L22-140M22-196Q56-180 62-142', '#1c5a64', 2.4),
  )
  const hole = 'translate(150 210)'
  return (
    sky([0, '#3f98e0'], [0.5, '#a8dcf0'], [0.8, '#fff4cc']) +
    glow(860, 40, 420, '#fff8d0', 0.95) +
    cloud(790, 190, 300, '#ffffff', '#b8d4ec', 5) +
    cloud(420, 330, 240, '#ffffff', '#c8dff0', 9) +
    // The wood from above: treetops, a clearing, a little path.
    ridge(3, 400, 26, '#8ac0a0', '#a0cc90') +
    many(26, i =>
      foliage(270 + i * 29, 424 + (i % 3) * 8, 30, 25, ['#6aa86a', '#7ab05a', '#5a9a6a'][i % 3]!, i, 1),
    ) +
    shape(
      soft('260,470! 420,440 620,446 820,438 980,452! 980,560! 260,560!'),
      linear(0, 438, 0, H, [0, '#c8e07a'], [1, '#5a9a4a']),
    ) +
    shape(soft('600,560! 660,510 740,476 830,462! 860,464! 800,486 740,520 720,560!'), '#f0e0a8') +
    piglet +
    // ---- the oak with the nest ----
    lit(
      sun,
      3,
      rough(
        { grain: [26, 130], height: 0.7, from: 330, fine: 3 },
        shape(trunk, linear(0, 0, 300, 0, [0, dark(bark, 0.4)], [0.6, bark], [1, light(bark, 0.25)])),
      ),
    ) +
    many(7, i =>
      line(`M${24 + i * 34} -10Q${14 + i * 33} 240 ${10 + i * 44} 560`, dark(bark, 0.4), 4, 'opacity=".4"'),
    ) +
    lit(
      sun,
      2.6,
      shape(
        soft('210,60! 300,52 390,20 470,-20! 400,-30! 300,6 220,10!'),
        linear(0, 0, 0, 60, [0, light(bark, 0.1)], [1, dark(bark, 0.3)]),
      ),
    ) +
    group(
      hole,
      lit(
        { ...sun, from: [-0.5, 0.86] },
        3,
        shape(soft('-66,0 -58,-56 -20,-86 24,-84 58,-52 64,4 50,54 10,76 -34,70 -60,38'), dark(bark, 0.1)),
      ),
      shape(soft('-48,0 -42,-42 -12,-66 20,-64 44,-38 48,6 36,42 6,58 -26,52 -46,28'), '#3a1c1c'),
      glow(0, 34, 74, '#ffb02e', 0.95),
      clip(
        soft('-48,0 -42,-42 -12,-66 20,-64 44,-38 48,6 36,42 6,58 -26,52 -46,28'),
        many(18, i =>
          shape(
            `M${-44 + (i % 6) * 17 + (Math.floor(i / 6) % 2) * 8} ${4 + Math.floor(i / 6) * 15}l8-5l8 5v9l-8 5l-8-5Z`,
            ['#ffc23a', '#f09a1e'][i % 2]!,
            'stroke="#b8601a" stroke-width="2"',
          ),
        ),
      ),
      lit(
        sun,
        2,
        shape(
          soft(
            '-46,40! 0,56 46,34! 46,66 36,76 28,62 20,96 18,134 6,140 0,126 0,84 -12,74 -18,104 -30,108 -34,84 -46,64',
          ),
          linear(0, 36, 0, 140, [0, '#ffe07a'], [0.5, '#ffb52a'], [1, '#e07a14']),
        ),
      ),
      line('M10 72V124M-26 70V92', '#fff6cc', 4),
    ) +
    foliage(110, 4, 190, 54, '#4a9a4a', 5, 1) +
    foliage(370, -6, 150, 40, '#5aa84a', 8, 1) +
    foliage(20, 60, 70, 40, '#3f8a48', 11, 1) +
    balloon +
    bear +
    // Suspicious bees on their way.
    bee(254, 196, 8, 1, -1) +
    bee(300, 160, -12, 1.1, -1) +
    bee(352, 214, 16, 0.9, -1) +
    bee(392, 148, 4, 1.16, -1) +
    bee(436, 246, -10, 1.2, -1) +
    bee(462, 112, 10, 1, -1) +
    bee(686, 236, -16, 1.2) +
    bee(712, 150, 14, 1) +
    bee(656, 414, 10, 0.9) +
    bee(84, 116, 20, 0.9) +
    line(
      'M206 204Q240 230 254 196M306 170Q330 200 346 206M400 156Q420 210 430 236M730 146Q780 130 790 170T760 230',
      '#ffffff',
      2.4,
      'opacity=".8" stroke-dasharray="1 8"',
    ) +
    grass(9, 556, 36, '#3f7a3c', 120).replace(/<rect[^>]*>/, '') +
    scatter(4, 20, q => spark(240 + q() * 700, q() * 500, 3 + q() * 6, '#fffbe0')) +
    vignette(0.32, '#2a2450')
  )
}
