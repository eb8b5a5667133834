import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { eye, scatter, snow, spark } from '../toon.ts'

const low: Lamp = { from: [0.4, -0.92], rim: '#ffe8b0', shade: '#1f1c52', edge: 1, depth: 0.55 }

/** A mammoth that walks to the left, 300 high at the dome of its head. */
const mammoth = () => {
  const wool = '#6a4044'
  const leg = (x: number, foot: number, c: string) =>
    limb(`${x},-110 ${(x + foot) / 2},-56 ${foot},-14`, [62, 50, 48], c) +
    shape(soft(`${foot - 27},-16 ${foot + 25},-16 ${foot + 28},0! ${foot - 32},0!`), dark(c, 0.2)) +
    many(3, i => oval(foot - 20 + i * 13, -4, 6, 5, '#d8b8a0'))
  return (
    leg(-34, -64, dark(wool, 0.4)) +
    leg(112, 136, dark(wool, 0.4)) +
    lit(
      low,
      2.4,
      line('M158-176Q182-140 174-96', wool, 8),
      leg(-10, 4, wool),
      leg(134, 100, wool),
      shape(
        shag(
          '-70,-200 -20,-250 60,-246 126,-206 166,-150 160,-92 130,-66 70,-58 10,-56 -40,-70 -74,-120',
          7,
          96,
          0.9,
        ),
        wool,
      ),
      // Trunk, then the high domed head with a shock of hair.
      shape(ribbon(points('-108,-186 -138,-134 -142,-78 -126,-44 -102,-44'), [58, 40, 28, 20, 14], 26), wool),
      shape(
        shag('-134,-190 -122,-256 -78,-296 -34,-288 -10,-240 -20,-184 -50,-150 -96,-146', 5, 60, 0.7),
        light(wool, 0.06),
      ),
      shape(soft('-96,-286! -104,-316 -82,-304! -74,-330 -58,-304! -40,-318 -42,-284!'), dark(wool, 0.25)),
      shape(soft('-30,-240 -6,-236 4,-204 -8,-166 -30,-172 -40,-206'), dark(wool, 0.18)),
    ) +
    hairs(4, 60, [-60, -220, 190, 120], wool, 22, 3) +
    line(
      'M-122-150Q-128-146-134-148M-126-126Q-134-122-142-124M-128-104Q-136-100-144-102',
      dark(wool, 0.4),
      3,
    ) +
    oval(-96, -214, 5.4, 6.4, '#1a1020') +
    oval(-98, -217, 2, 2.2, '#ffffff') +
    line('M-108-228L-84-226', dark(wool, 0.5), 5) +
    lit(
      low,
      1.8,
      shape(
        ribbon(points('-92,-164 -120,-104 -178,-62 -236,-76 -250,-122'), [20, 18, 15, 10, 3], 30),
        '#fff2d8',
      ),
    )
  )
}
/** A lanky sloth that trots upright to the left with dangling arms. */
const sloth = () => {
  const fur = '#b8a04a'
  return (
    limb('14,-62 26,-34 22,-4', [26, 20, 14], dark(fur, 0.35)) +
    limb('10,-130 34,-96 28,-56', [18, 15, 11], dark(fur, 0.35)) +
    lit(
      low,
      1.8,
      limb('0,-62 -18,-36 -12,-4', [28, 22, 15], fur),
      shape(soft('-34,-2 -14,-12 0,-6 0,2 -32,2'), fur),
      shape(soft('2,0 22,-8 34,-2 32,2 2,3'), dark(fur, 0.35)),
      shape(shag('-16,-136 6,-146 24,-126 32,-84 26,-50 0,-42 -22,-54 -26,-92', 3, 46, 0.8), fur),
      limb('-2,-140 -16,-164 -18,-182', [24, 20, 20], fur),
      shape(soft('-56,-196 -36,-214 -8,-216 8,-198 4,-180 -14,-172 -40,-174 -58,-182'), fur),
      shape(soft('-60,-190 -46,-198 -26,-190 -28,-178 -46,-173 -60,-180'), light(fur, 0.4)),
      limb('-6,-128 -36,-104 -58,-118', [18, 14, 10], fur),
    ) +
    line('M-58-118l-12-4M-58-116l-12 3M-56-114l-9 8', '#f4e8c8', 3) +
    oval(-26, -205, 7, 8, '#ffffff') +
    oval(-10, -207, 6, 7.4, '#ffffff') +
    oval(-29, -204, 3, 3.6, '#1a1020') +
    oval(-13, -206, 2.8, 3.4, '#1a1020') +
    oval(-58, -187, 4, 3, '#3a2430') +
    line('M-52-177Q-40-171-28-177', '#6a4a30', 2.4)
  )
}
/** A sabre-toothed cat that stalks to the left. */
const sabre = () => {
  const fur = '#c07c44'
  return (
    limb('-46,-62 -70,-34 -62,-6', [30, 20, 16], dark(fur, 0.35)) +
    limb('66,-66 90,-36 96,-6', [36, 22, 16], dark(fur, 0.35)) +
    lit(
      low,
      1.8,
      line('M86-92Q116-96 118-126', fur, 9),
      limb('-34,-62 -26,-32 -36,-6', [32, 22, 18], fur),
      limb('64,-70 42,-38 58,-6', [44, 24, 17], fur),
      shape(soft('-52,-4 -36,-12 -22,-4 -22,2 -54,2'), fur),
      shape(soft('42,-4 58,-12 72,-4 72,2 40,2'), fur),
      shape(
        soft('-70,-96 -44,-116 -10,-104 40,-104 82,-104 94,-80 82,-52 40,-46 -10,-44 -50,-44 -68,-66'),
        fur,
      ),
      shape(soft('-116,-104 -100,-126 -78,-136 -52,-128 -44,-98 -60,-76 -92,-74 -114,-86'), fur),
      shape(soft('-84,-130! -82,-150 -62,-134!'), fur),
      shape(soft('-120,-98 -104,-104 -90,-94 -92,-78 -112,-78 -122,-88'), '#f4dcb4'),
    ) +
    shape('M-113-82L-107-44L-102-81ZM-99-80L-91-44L-88-80Z', '#ffffff') +
    oval(-119, -97, 4, 3.2, '#3a2430') +
    oval(-92, -108, 4, 4.4, '#dff0a0') +
    oval(-93, -108, 2, 3.4, '#1a1020') +
    line('M-104-118L-86-114', dark(fur, 0.5), 4) +
    line(
      'M0-102q6 12 2 22M18-104q6 12 2 22M36-104q6 12 2 22M54-104q6 12 2 22',
      dark(fur, 0.3),
      4,
      'opacity=".6"',
    )
  )
}

/** Low over the ice: a mad-eyed squirrel hugs a huge acorn and has rammed it into the glacier. The crack runs off to a mammoth, a sloth and a sabre-toothed cat on their trek. */
export default function crackInTheIce(): string {
  // The crack: a jagged gap that narrows with the distance, black-blue with a bright lip.
  const way: Pt[] = points(
      '250,480 318,452 296,438 388,420 376,408 470,396 462,386 548,380 540,374 610,370 700,366',
    ),
    gap = (k: number) =>
      poly([
        ...way.map(([x, y], i): Pt => [x - 6 * k, y - (16 - i * 1.5) * k]),
        ...way.map(([x, y], i): Pt => [x + 8 * k, y + (20 - i * 1.9) * k]).reverse(),
      ])
  const branch = (d: string, w: number) =>
    line(d, '#ffffff', w + 2.4, 'transform="translate(0 1.6)" opacity=".8"') + line(d, '#1c4a9c', w)

  const nut = 'M-78-8C-84 46-46 96 0 128C46 96 84 46 78-8Z',
    cap = soft('-94,0 -90,-44 -50,-80 0,-90 50,-80 90,-44 94,0 50,12 0,16 -50,12')
  const acorn = group(
    'translate(196 356) rotate(9) scale(1.02)',
    lit(low, 3, shape(nut, radial(-24, 10, 130, [0, '#ffca7a'], [0.4, '#d8843a'], [1, '#7a3a2a']))),
    clip(nut, line('M-40-10Q-44 50-6 118M0-10V124M42-10Q46 50 8 118', '#8a4828', 3, 'opacity=".45"')),
    shape(soft('-52,12 -40,8 -40,44 -28,72 -40,66 -54,40'), '#fff2cc', 'opacity=".8"'),
    lit(
      low,
      3,
      shape(cap, '#7a4a34'),
      shape(soft('-10,-84! -12,-112 4,-130 18,-124 12,-106 14,-84!'), '#5a3428'),
    ),
    clip(
      cap,
      many(6, j =>
        many(11, i => {
          const y = -80 + j * 17,
            x = -104 + i * 20 + (j % 2) * 10
          return (
            line(`M${x} ${y}q10 14 20 0`, '#4a2a24', 3.4) + line(`M${x + 4} ${y + 4}q6 5 12 0`, '#b0784c', 2)
          )
        }),
      ),
    ),
  )
  // Thin brown arms round the nut, with black claws; behind it stands a bush of a tail.
  const fur = '#9a6a48'
  const claw = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      many(
        4,
        i =>
          limb(`0,${i * 8 - 12} 22,${i * 11 - 20} 40,${i * 12 - 18}`, [11, 10, 8], fur) +
          shape(`M38 ${i * 12 - 22}L54 ${i * 12 - 15}L38 ${i * 12 - 14}Z`, '#2a1a24'),
      ),
    )
  const tail = lit(
    low,
    2.6,
    shape(
      shag(
        '84,440 40,340 26,230 52,126 116,72 176,84 190,128 160,146 130,128 108,166 108,240 128,330 160,440',
        5,
        150,
        0.3,
      ),
      fur,
    ),
  )
  return (
    sky([0, '#2f5ab8'], [0.35, '#8aaae4'], [0.55, '#ffd8c0'], [0.66, '#fff0c8']) +
    sun(770, 176, 38, '#fffdf0', '#ffd890') +
    cloud(420, 150, 300, '#fff0e4', '#b8b4e0', 4) +
    cloud(900, 96, 230, '#fff4e4', '#a8b0e0', 7) +
    mountain(300, 340, 170, 330, '#ffeedd', '#7a8ad0', 3) +
    mountain(560, 340, 220, 420, '#fff4e0', '#6a82cc', 5) +
    mountain(900, 340, 190, 360, '#ffeedd', '#7a8ad0', 8) +
    fog(326, 40, '#ffe8d0', 0.7) +
    // The plain of ice, with the low sun on it.
    shape(
      soft('-20,330! 200,318 460,326 700,316 980,326! 980,560! -20,560!'),
      linear(0, 318, 0, H, [0, '#fff4e4'], [0.2, '#c8e0f8'], [0.6, '#6aaee8'], [1, '#2a62b8']),
    ) +
    scatter(3, 70, q => {
      const t = q() ** 1.5
      return oval(
        780 + (q() + q() - 1) * (40 + t * 190),
        330 + t * 200,
        8 + t * 50,
        0.8 + t * 2.4,
        '#fff0c4',
        `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`,
      )
    }) +
    many(16, i => {
      const x = ((i * 173) % 960) - 20,
        y = 380 + ((i * 61) % 150),
        k = (y - 330) / 100
      return shape(
        `M${x} ${y}l${50 * k} ${-7 * k}l${36 * k} ${10 * k}l${-40 * k} ${12 * k}Z`,
        i % 2 ? '#ffffff' : '#1c5ab8',
        `opacity="${i % 2 ? 0.22 : 0.14}"`,
      )
    }) +
    // ---- the crack ----
    branch(
      'M322 444L380 462L420 456L470 476M398 410L450 424L500 420M300 428L330 400L372 392M486 388L530 398',
      3,
    ) +
    branch('M262 470L320 500L360 496L420 530M200 480L150 510L110 504L60 530M262 470L236 512L260 540', 5) +
    shape(gap(1.3), '#ffffff') +
    shape(gap(1), linear(0, 360, 0, 490, [0, '#2a6ac0'], [1, '#0a1c5a'])) +
    // ---- the trek ----
    blur(
      8,
      oval(700, 376, 150, 9, '#2a3a8a', 'opacity=".5"'),
      oval(444, 388, 34, 6, '#2a3a8a', 'opacity=".5"'),
      oval(846, 426, 88, 8, '#2a3a8a', 'opacity=".45"'),
    ) +
    group('translate(672 374) scale(.82)', mammoth()) +
    group('translate(838 424) scale(.86)', sabre()) +
    group('translate(444 388) scale(.74)', sloth()) +
    tail +
    // Behind the nut: the whole squirrel, of which two mad eyes and the ears look over the edge.
    lit(
      low,
      2,
      shape(shag('92,470 84,400 110,330 200,300 284,330 306,410 296,470', 4, 70, 0.4), dark(fur, 0.15)),
      shape(soft('118,262 112,236 128,226 142,248'), fur),
      shape(soft('112,290 124,250 158,240 190,252 204,296'), fur),
    ) +
    lit(
      low,
      2,
      limb('150,420 70,392 74,346 112,328', [40, 28, 20, 14], fur),
      limb('240,424 318,398 312,358 272,346', [40, 28, 20, 14], fur),
    ) +
    eye(146, 258, 15, 0.5, -0.1, '#1a1020', 0.26) +
    eye(177, 256, 13, 0.4, -0.2, '#1a1020', 0.26) +
    glow(196, 480, 110, '#e8f8ff', 0.9) +
    acorn +
    // What splinters round the point of the nut.
    shape('M110 476L140 452L150 474L176 456L190 480L216 458L232 480L262 460L276 490L200 500Z', '#e8f8ff') +
    shape('M110 476L140 452L146 480ZM176 456L190 480L172 484ZM216 458L232 480L212 486Z', '#8ac4f0') +
    lit(low, 2, claw(108, 328, 14)) +
    lit(low, 2, group('translate(392 0) scale(-1 1)', claw(118, 346, 12))) +
    scatter(6, 16, q => {
      const x = 90 + q() * 260,
        y = 380 + q() * 90,
        s = 5 + q() * 9
      return shape(
        `M${x} ${y - s}L${x + s * 0.7} ${y}L${x} ${y + s}L${x - s * 0.6} ${y}Z`,
        '#d8f2ff',
        'opacity=".95"',
      )
    }) +
    spark(160, 380, 26) +
    snow(9, 70, 0.8) +
    rect(0, 470, 960, 70, linear(0, 470, 0, H, [0, '#12306a', 0], [1, '#12306a', 0.5])) +
    vignette(0.4, '#101c5a')
  )
}
