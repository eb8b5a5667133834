import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  fog,
  foliage,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'
import { fade, scatter } from '../toon.ts'

const mist: Lamp = { from: [0.3, -0.95], rim: '#fffbe0', shade: '#0c3a44', edge: 1, depth: 0.5 }

/** A drowned world, green and still: in an old sailing boat a small black cat sits in the bow and looks down at its image in the water; behind it a capybara dozes, a lemur admires itself in a hand mirror, and a long-legged white bird steers. All round stand the tops of stone towers. */
export default function boatWithoutPeople(): string {
  const tower = (x: number, y: number, w: number, h: number, c: string) =>
    rough(
      { grain: [40, 26], height: 0.3, from: 300 },
      shape(
        `M${x - w} ${y}L${x - w * 0.86} ${y - h}H${x + w * 0.86}L${x + w} ${y}Z`,
        linear(x - w, 0, x + w, 0, [0, dark(c, 0.2)], [0.7, light(c, 0.2)], [1, c]),
      ),
    ) +
    shape(
      soft(
        `${x - w * 1.1},${y - h}! ${x - w * 0.8},${y - h - w * 0.7} ${x},${y - h - w * 1.2} ${x + w * 0.8},${y - h - w * 0.7} ${x + w * 1.1},${y - h}!`,
      ),
      linear(x - w, 0, x + w, 0, [0, dark(c, 0.1)], [1, light(c, 0.3)]),
    ) +
    many(3, i =>
      shape(
        `M${x - w * 0.56 + i * w * 0.46} ${y - h * 0.46}V${y - h * 0.72}Q${x - w * 0.46 + i * w * 0.46} ${y - h * 0.84} ${x - w * 0.36 + i * w * 0.46} ${y - h * 0.72}V${y - h * 0.46}Z`,
        dark(c, 0.45),
      ),
    ) +
    many(6, i =>
      line(
        `M${x - w * 0.9 + i * w * 0.36} ${y - h + 2}q4 ${12 + (i % 3) * 12} -2 ${24 + (i % 4) * 14}`,
        '#5a9a6a',
        4.4,
        'opacity=".8"',
      ),
    )

  // ---- the boat from the side, its crew in a row ----
  const hull = soft(
    '150,366! 176,346! 300,372 480,378 650,368 770,330! 806,296! 796,360 742,424 640,446 320,446 214,428',
  )
  const boat =
    // Mast and patched sail.
    lit(mist, 2, line('M470 380V24', '#7a5a48', 11), line('M470 60L740 128', '#7a5a48', 6)) +
    lit(
      mist,
      2.6,
      shape(
        soft('480,52! 600,70 736,124! 716,210 640,300 604,336! 540,326 482,330! 494,200'),
        linear(480, 0, 736, 0, [0, '#d8b88a'], [0.6, '#fff0cc'], [1, '#e8cfa0']),
      ),
    ) +
    line(
      'M488 110Q600 124 728 160M490 170Q600 186 706 224M488 234Q580 250 664 276M486 290Q550 302 616 318',
      '#b8906a',
      2.4,
      'opacity=".7"',
    ) +
    lit(mist, 1.4, shape(soft('560,150! 612,156! 606,204! 556,196!'), '#a86a4a')) +
    line('M562 154l46 6M558 192l44 8M470 60L190 350M470 60L782 310', '#6a4a3c', 2.4) +
    shape(soft('168,350! 300,376 480,382 650,372 786,316! 770,346 640,388 320,392'), '#3a2428')
  const planks =
    lit(mist, 3, shape(hull, linear(0, 300, 0, 446, [0, '#b87a4c'], [0.5, '#8a5438'], [1, '#3f2a30']))) +
    clip(
      hull,
      line(
        'M150 382Q480 416 800 340M170 402Q480 432 790 366M196 420Q480 446 770 392',
        '#4a2c2c',
        3,
        'opacity=".7"',
      ),
      many(9, i => oval(230 + i * 66, 438 - (i % 3) * 6, 20, 8, '#4a8a5a', 'opacity=".6"')),
    ) +
    line('M152 362Q300 384 480 388T802 298', '#e8b880', 5)

  // capybara: a sofa of an animal, asleep
  const brown = '#a8724a'
  const capybara = group(
    'translate(392 388)',
    lit(
      mist,
      2.4,
      shape(
        shag('-96,20 -102,-40 -76,-86 -20,-104 44,-92 74,-56 78,20', 3, 70, 0.6),
        linear(0, -100, 0, 20, [0, light(brown, 0.1)], [1, dark(brown, 0.3)]),
      ),
      oval(30, -108, 12, 11, dark(brown, 0.14)),
      shape(soft('4,-60 8,-100 34,-116 68,-110 100,-92 116,-70 112,-38 84,-24 40,-26'), brown),
    ),
    hairs(4, 46, [-84, -80, 120, 80], brown, 15, 2.4),
    line('M60-84Q68-78 78-82', '#2a1824', 4),
    oval(106, -70, 4, 6, '#3a2028') + line('M112-46Q98-40 86-46', '#4a2a28', 3),
    oval(44, -112, 9, 9, brown),
  )
  // lemur: ringed tail up, mirror in hand
  const grey = '#b8b4bc'
  const lemur = group(
    'translate(590 380)',
    lit(
      mist,
      1.8,
      shape(ribbon(points('-26,-10 -66,-30 -78,-86 -50,-138 -66,-182'), [14, 18, 20, 20, 8], 40), '#f4f2f4'),
    ),
    ...Array.from({ length: 7 }, (_, i) => {
      const [x, y] = [
        [-50, -22],
        [-72, -46],
        [-77, -74],
        [-68, -102],
        [-55, -126],
        [-54, -150],
        [-62, -172],
      ][i]!
      return group(
        `translate(${x} ${y}) rotate(${[60, 20, -6, -24, -20, 10, 20][i]})`,
        rect(-10, -4.5, 20, 9, '#2a2430', 'rx="3"'),
      )
    }),
    lit(
      mist,
      2,
      shape(shag('-28,14 -30,-40 -18,-72 18,-74 32,-42 30,14', 3, 44, 0.5), grey),
      limb('16,-58 48,-46 60,-76', [15, 12, 10], grey),
      shape(soft('-30,-84! -32,-122 -14,-110!') + soft('14,-112! 34,-124 30,-84!'), '#f4f2f4'),
      shape(soft('-30,-90 -20,-114 4,-120 26,-110 32,-90 20,-70 2,-64 -20,-70'), '#f4f2f4'),
    ),
    shape(soft('-14,28! -16,-30 0,-58 16,-30 14,14!'), '#ffffff', 'opacity=".75"'),
    [-9, 15]
      .map(
        x =>
          oval(x, -92, 12, 11, '#2a2430') +
          oval(x + 2, -92, 7.4, 7.4, '#ffa82e') +
          oval(x + 4, -92, 3.2, 3.6, '#140c14'),
      )
      .join(''),
    shape(soft('-6,-82 4,-86 16,-82 12,-70 4,-66 -2,-70'), '#2a2430'),
    lit(mist, 1.6, line('M62-78L66-92', '#c8963a', 6), oval(70, -114, 20, 24, '#e8b84a')),
    oval(70, -114, 15, 19, '#e8fff8') + line('M62-120L74-132', '#ffffff', 4),
    glow(70, -114, 40, '#ffffff', 0.6),
  )
  // the bird at the tiller
  const bird = group(
    'translate(258 378)',
    line('M-4-60L-12 8M10-60L8 10', '#5a6a78', 5),
    lit(
      mist,
      2.2,
      shape(soft('-62,-74 -40,-108 0,-122 34,-108 40,-78 20,-54 -16,-50 -70,-44! -84,-50!'), '#fdfdf8'),
      shape(ribbon(points('22,-100 44,-132 30,-176 50,-210'), [30, 19, 14, 13], 30), '#fdfdf8'),
      shape(soft('34,-214 44,-232 64,-232 74,-218 66,-202 46,-200'), '#fdfdf8'),
    ),
    shape(soft('-60,-70 -30,-92 10,-90 24,-76 -10,-66 -62,-50!'), '#c8d4d8') +
      line('M-50-62Q-20-78 12-80M-58-54Q-24-68 4-68', '#8a9aa4', 2.4),
    many(5, i =>
      shape(
        soft('0,0! -7,-20 -4,-36! 5,-20!'),
        '#2a3444',
        `transform="translate(${46 + i * 4} -230) rotate(${-50 + i * 19})"`,
      ),
    ),
    shape(soft('56,-228 74,-224 74,-210 60,-206!'), '#f08a4a'),
    shape('M72-222L112-208L72-208Z', '#5a6a78'),
    oval(62, -218, 3.6, 4, '#140c14'),
  )
  // the cat in the bow, looking straight down
  const fur = '#3a3a50'
  const cat = group(
    'translate(724 344) scale(1.08)',
    lit(
      mist,
      2.2,
      line('M-44-8Q-86-20-84-60T-104-92', fur, 10),
      shape(shag('-54,12 -52,-38 -22,-72 16,-76 36,-52 40,-12 44,10', 2.4, 60, 0.4), fur),
      limb('20,-30 44,-4 54,6', [18, 14, 12], fur),
      shape(soft('2,-86! -2,-124 20,-106!') + soft('44,-104! 66,-114 60,-76!'), fur),
      shape(shag('0,-76 10,-104 36,-112 62,-92 70,-64 54,-42 26,-40 6,-54', 2.4, 46, 0.3), fur),
    ),
    shape('M6-90L6-114L18-104ZM48-100L61-107L58-86Z', '#8a6a84'),
    [22, 50]
      .map(
        x =>
          oval(x + 2, -70, 11.4, 12.4, '#ffd23a') +
          oval(x + 4, -66, 5.4, 7.4, '#10101c') +
          oval(x, -74, 2.8, 3, '#ffffff'),
      )
      .join(''),
    shape('M36-56H44L40-51Z', '#e88a8a'),
    line('M40-51V-47M33-44Q40-49 47-44', '#1a1a2c', 2),
    line('M24-52L-4-48M56-52L84-52M56-48L82-42', '#f4f4ff', 1.4, 'opacity=".8"'),
  )
  const crew = bird + capybara + lemur
  const mirrored = (art: string, a: number) => fade(a, blur(3.4, group('translate(0 892) scale(1 -1)', art)))
  return (
    sky([0, '#7ac0b0'], [0.3, '#b8e4c4'], [0.52, '#f4f4d0'], [0.6, '#fff8dc']) +
    glow(640, 230, 400, '#fffbe0', 0.95) +
    shape(
      soft('-20,330! 90,250 210,290 330,246 460,300 600,262 740,304 880,256 980,300! 980,360! -20,360!'),
      '#a8d4bc',
      'opacity=".8"',
    ) +
    fog(320, 50, '#fffbe4', 0.8) +
    tower(560, 340, 18, 96, '#b8ccb8') +
    tower(862, 350, 36, 190, '#98b0a0') +
    tower(106, 352, 44, 230, '#8aa898') +
    tower(318, 338, 16, 80, '#b8ccb8') +
    foliage(930, 340, 54, 34, '#6aa07a', 4, 1) +
    foliage(24, 346, 60, 34, '#5f9a76', 7, 1) +
    fog(344, 22, '#ffffe8', 0.6) +
    // Water like glass: everything stands in it a second time.
    rect(
      0,
      350,
      W,
      190,
      linear(0, 350, 0, H, [0, '#e8f4d4'], [0.2, '#9ad0bc'], [0.6, '#3f8a8a'], [1, '#14505c']),
    ) +
    fade(
      0.35,
      blur(
        3,
        group(
          'translate(0 702) scale(1 -1)',
          tower(862, 350, 36, 150, '#6a8a84'),
          tower(106, 352, 44, 160, '#5f8280'),
        ),
      ),
    ) +
    mirrored(planks + cat, 0.4) +
    many(30, i =>
      oval(
        60 + ((i * 151) % 860),
        366 + ((i * 41) % 160),
        24 + (i % 5) * 14,
        1.4,
        '#fffbe4',
        'opacity=".45"',
      ),
    ) +
    scatter(8, 18, q => oval(q() * W, 380 + q() * 150, 8 + q() * 8, 3, '#5aa86a', 'opacity=".8"')) +
    boat +
    crew +
    planks +
    cat +
    line('M200 448Q480 470 780 430M160 458Q480 486 830 436', '#ffffff', 2.4, 'opacity=".5"') +
    // Fish below, leaves on top.
    scatter(6, 9, q => {
      const [x, y, s, f] = [80 + q() * 800, 470 + q() * 56, 15 + q() * 14, q() < 0.5 ? 1 : -1]
      return group(
        `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${f} 1)`,
        shape(
          soft(`${-s},0 0,${-s * 0.42} ${s},0 0,${s * 0.42}`),
          ['#ffb04a', '#ff8a8a', '#8af0d0'][Math.floor(q() * 3)]!,
          'opacity=".55"',
        ) + shape(`M${-s * 0.9} 0L${-s * 1.5} ${-s * 0.4}V${s * 0.4}Z`, '#ffb04a', 'opacity=".45"'),
      )
    }) +
    patchy(
      { grain: [260, 40], cover: 0.4, edge: 3, seed: 5 },
      rect(
        0,
        300,
        W,
        140,
        linear(0, 300, 0, 440, [0, '#ffffe8', 0], [0.5, '#ffffe8', 0.45], [1, '#ffffe8', 0]),
      ),
    ) +
    vignette(0.35, '#0a3440')
  )
}
