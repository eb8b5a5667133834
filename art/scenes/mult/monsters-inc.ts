import { type Lamp, lit } from '../actors.ts'
import { kid, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  perspective,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const cold: Lamp = { from: [0.2, -0.98], rim: '#c8f4ff', shade: '#140c34', edge: 1, depth: 0.6 }

/** A child's room at night. The wardrobe door stands open, yet behind it lies an endless hall of hanging doors; against its light stand a huge shaggy shape with horns and a small round one with a single eye. The little girl in the bed spreads her arms. */
export default function wardrobeDoor(): string {
  const gap = 'M372 74H690V432H372Z'
  // ---- the hall: rows of coloured doors on rails that run to one point ----
  const at = perspective(540, 214)
  const door = (x: number, y: number, far: number, c: string) => {
    const [px, py] = at(x, y, far),
      k = 1 / far,
      tone = mix(c, '#bfeaff', Math.min(0.78, (far - 1) * 0.14))
    return (
      line(`M${px} ${py - 84 * k}V${py - 62 * k}`, '#5a86b8', 4 * k) +
      rect(px - 27 * k, py - 62 * k, 54 * k, 118 * k, mix('#ffffff', '#bfeaff', 0.3)) +
      rect(px - 22 * k, py - 57 * k, 44 * k, 113 * k, tone) +
      rect(px - 15 * k, py - 48 * k, 30 * k, 40 * k, dark(tone, 0.14)) +
      rect(px - 15 * k, py + 2 * k, 30 * k, 44 * k, dark(tone, 0.14)) +
      oval(px + 15 * k, py - 2 * k, 3 * k, 3 * k, '#ffe08a')
    )
  }
  const tones = ['#f0607a', '#ffa83a', '#5ac86a', '#4a9af0', '#b070e8', '#f4d04a', '#f080c0', '#3ac0b8']
  const spots: [number, number, number][] = []
  for (let far = 7; far >= 1.1; far *= 0.86)
    for (const row of [-250, -60, 130])
      for (const s of [-1, 1]) spots.push([540 + s * (250 + (row === -60 ? 60 : 0)), 214 + row, far])
  const hall = clip(
    gap,
    rect(372, 74, 318, 358, linear(0, 74, 0, 432, [0, '#4aa0e0'], [0.45, '#e8fbff'], [1, '#6ab8e8'])),
    glow(540, 214, 210, '#ffffff', 1),
    [-334, -144, 46]
      .map(row =>
        [-1, 1]
          .map(s => line(`M540 214L${540 + s * 320} ${214 + row * 1.2}`, '#5a86b8', 2.4, 'opacity=".6"'))
          .join(''),
      )
      .join(''),
    spots.map(([x, y, f], i) => door(x, y, f, tones[(i * 5) % 8]!)).join(''),
    shape(
      poly([
        [372, 432],
        [500, 262],
        [580, 262],
        [690, 432],
      ] as Pt[]),
      '#3a78b0',
      'opacity=".55"',
    ),
    glow(531, 84, 60, '#ff3a3a', 0.9),
  )
  // ---- who stands there: dark against the light, the fur's edge glowing ----
  const fur = '#24306a'
  const giant = lit(
    { ...cold, depth: 0.2 },
    3,
    shape(soft('-74,-262! -92,-292 -94,-322 -82,-330! -64,-306 -50,-276!'), '#4a4a74'),
    shape(soft('74,-262! 92,-292 94,-322 82,-330! 64,-306 50,-276!'), '#4a4a74'),
    shape(
      shag(
        '-84,-6 -96,-110 -110,-190 -84,-250 -44,-284 0,-292 44,-284 84,-250 110,-190 96,-110 84,-6 40,8 0,-30 -40,8',
        6,
        150,
        0.5,
      ),
      fur,
    ),
    shape(shag('-96,-190 -122,-130 -120,-66 -92,-50 -82,-110', 5, 50, 0.5), fur),
    shape(shag('92,-200 128,-210 158,-250 152,-292 130,-290 118,-250 88,-232', 5, 60, 0.4), fur),
    many(3, i => limb(`142,-284 ${126 + i * 16},${-312 - (i === 1 ? 8 : 0)}`, [15, 9], fur)),
  )
  const patches = [
    [-50, -120, 20],
    [44, -90, 24],
    [-22, -60, 15],
    [58, -170, 16],
    [-70, -180, 15],
    [6, -140, 17],
  ]
    .map(([x, y, s]) => oval(x!, y!, s!, s! * 0.8, '#5a3f94', 'opacity=".75"'))
    .join('')
  const gaze = [-1, 1]
    .map(s => oval(s * 27, -222, 13, 14, '#e8fbff') + oval(s * 25 - 4, -219, 6, 7, '#14103a'))
    .join('')
  const small =
    lit(
      { ...cold, depth: 0.2 },
      2.4,
      limb('-14,-24 -18,-2', [11, 9], '#2a4a4a'),
      limb('14,-24 18,-2', [11, 9], '#2a4a4a'),
      oval(0, -64, 44, 44, '#2c5048'),
      limb('-40,-60 -62,-40 -58,-14', [10, 9, 8], '#2a4a4a'),
      limb('40,-66 62,-80 72,-104', [10, 9, 8], '#2a4a4a'),
      shape('M-26-98L-32-114L-16-104ZM26-98L32-114L16-104Z', '#4a6a74'),
    ) +
    oval(0, -70, 21, 21, '#e8fbff') +
    oval(-5, -67, 10, 10, '#2a9a74') +
    oval(-6, -67, 5, 5, '#10102c')

  // ---- the door leaf, painted with stars, and the wardrobe round it ----
  const leaf = 'M372 74L226 40V486L372 432Z'
  const wardrobe =
    lit(
      { ...cold, depth: 0.3 },
      3,
      shape('M344 46H718V446H690V74H372V446H344Z', linear(344, 0, 718, 0, [0, '#a86a9a'], [1, '#5a3a78'])),
    ) +
    shape('M334 34H728V48H334Z', '#b87aa4') +
    lit(
      { ...cold, from: [0.9, -0.4] },
      3,
      shape(leaf, linear(226, 0, 372, 0, [0, '#7a4a8a'], [1, '#e8b0cc'])),
    ) +
    line('M246 68L354 92V230L246 242ZM246 262L354 252V408L246 452Z', '#8a5a9a', 4) +
    [
      [300, 120, 15],
      [276, 186, 11],
      [330, 176, 9],
      [300, 320, 16],
      [328, 374, 10],
      [270, 396, 11],
    ]
      .map(([x, y, s]) => spark(x!, y!, s!, '#ffe08a'))
      .join('') +
    oval(352, 244, 7, 8, '#ffd86a')

  // ---- the girl: pigtails up, arms wide; a plush bear beside her ----
  const skin = '#f6caa8'
  const girl = group(
    'translate(804 300)',
    lit(
      { ...cold, from: [-0.9, -0.4] },
      2.4,
      limb('-30,70 -74,44 -104,0', [30, 24, 20], '#ff9ac0'),
      limb('40,70 84,50 104,4', [30, 24, 20], '#e080b0'),
      oval(-108, -8, 13, 13, skin),
      oval(108, -4, 13, 13, skin),
      shape(soft('-44,150! -42,80 -24,48 28,48 46,80 50,150!'), '#ff9ac0'),
    ),
    lit(
      { ...cold, from: [-0.9, -0.4] },
      2.4,
      shape(soft('-34,-46 -70,-66 -82,-100 -58,-106 -38,-84 -22,-56'), '#3a2440'),
      shape(soft('34,-46 66,-70 74,-104 50,-106 34,-82 22,-56'), '#3a2440'),
      group('scale(1.04)', kid({ skin, turn: -0.55, look: [-0.9, -0.2], mouth: 'laugh', brow: '#3a2440' })),
      shape(
        soft('-50,0! -54,-34 -30,-60 6,-64 44,-48 54,-10 48,10! 42,-18 22,-32 -10,-34 -36,-24'),
        '#3a2440',
      ),
    ),
    oval(-34, -58, 7, 7, '#ff5a8a') + oval(34, -58, 7, 7, '#ff5a8a'),
  )
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#2a1a54'], [0.7, '#4a2a6a'], [1, '#241446'])) +
    many(13, i => rect(i * 76, 0, 38, 440, '#6a3a86', 'opacity=".22"')) +
    // Glowing stars stuck to the wall, a crooked drawing, toys on the shelf.
    scatter(3, 17, q => spark(q() * 230, 20 + q() * 240, 5 + q() * 8, '#d8f48a', 'opacity=".8"')) +
    scatter(5, 14, q => spark(736 + q() * 220, 20 + q() * 130, 5 + q() * 8, '#d8f48a', 'opacity=".8"')) +
    // A light falls across boards and rug.
    shape('M-10 432H970V550H-10Z', linear(0, 432, 0, H, [0, '#4a2a5a'], [1, '#1c1038'])) +
    many(11, i => line(`M${480 + (i - 5) * 90} 432L${480 + (i - 5) * 190} 550`, '#2a1840', 2.4)) +
    blur(
      8,
      shape('M372 432H690L800 560H250Z', linear(0, 432, 0, H, [0, '#c8f4ff', 0.95], [1, '#6ab8e8', 0.35])),
    ) +
    blur(
      6,
      shape('M470 432H632L680 560H430Z', '#14103a', 'opacity=".62"'),
      shape('M386 432H440L404 560H330Z', '#14103a', 'opacity=".5"'),
    ) +
    glow(531, 250, 400, '#7ad8ff', 0.55) +
    hall +
    clip('M300 0H730V560H300Z', group('translate(530 432) scale(.9)', giant, patches, gaze)) +
    group('translate(420 436) scale(.86)', small) +
    wardrobe +
    // ---- the bed in the right corner ----
    lit(
      { ...cold, from: [-0.9, -0.4] },
      3,
      shape(soft('930,560! 930,250 944,226 980,224! 980,560!'), '#d8a0c8'),
      shape(soft('850,330 900,296 960,300 980,330! 980,420! 860,410'), '#fff0fa'),
    ) +
    girl +
    lit(
      { ...cold, from: [-0.8, -0.6] },
      3,
      shape(
        soft('668,560! 672,470 700,430 760,418 860,412 980,404! 980,560!'),
        linear(668, 0, 980, 0, [0, '#ffc8e0'], [1, '#9a5a9a']),
      ),
    ) +
    many(12, i =>
      oval(712 + (i % 6) * 46, 458 + Math.floor(i / 6) * 46 + (i % 2) * 12, 9, 8, '#ff7ab0', 'opacity=".7"'),
    ) +
    line(
      'M700 436Q720 480 700 540M800 420Q824 480 810 540M890 414Q906 470 900 540',
      dark('#c880b0', 0.2),
      3,
      'opacity=".5"',
    ) +
    // Building blocks and a lost slipper in the light.
    lit(
      { ...cold, from: [0.6, -0.8] },
      1.8,
      rect(142, 470, 44, 42, '#f0c040'),
      rect(170, 430, 40, 40, '#4ab0a0'),
      rect(204, 474, 40, 38, '#e8607a'),
    ) +
    scatter(8, 34, q =>
      oval(
        300 + q() * 460,
        90 + q() * 420,
        1.2 + q() * 2,
        1.2 + q() * 2,
        '#e8fbff',
        `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`,
      ),
    ) +
    vignette(0.5, '#0c0628')
  )
}
