import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  perspective,
  poly,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const dawn: Lamp = { from: [0, -1], rim: '#ffe2a0', shade: '#0c1c34', edge: 1, depth: 0.4 }
const ahead: Glow = { from: 270, sun: '#ffdc98', shade: '#101c3a', lit: 0.75, dim: 0.9 }

/** On the bottom of a sea that has parted a long line of people with carts, sheep and torches walks between two walls of water as high as towers; in front, from behind, a man in a striped cloak lifts his staff, and through the left wall drifts the shadow of a whale. */
export default function throughTheSea(): string {
  const r = dice(40),
    [vx, vy] = [500, 300],
    at = perspective(vx, vy)
  // ---- the walls: light falls through them from behind ----
  const side = (s: number) => {
    const foot = s < 0 ? 130 : 860,
      edge = (top: number): Pt[] =>
        Array.from({ length: 12 }, (_, i) => at(foot, top + Math.sin(i * 2.1 + s) * 26, 1 + i ** 2 * 0.1))
    const crest = edge(-330),
      out = [
        [s < 0 ? -420 : 1380, -340] as Pt,
        ...crest,
        at(foot, 560, 14),
        at(foot, 560, 1),
        [s < 0 ? -420 : 1380, 620] as Pt,
      ]
    const d = poly(out)
    return (
      rough(
        { grain: [16, 230], height: 0.35, from: s < 0 ? 0 : 180, seed: 5 + s, fine: 2 },
        shape(
          d,
          linear(
            s < 0 ? 0 : W,
            0,
            vx,
            0,
            [0, '#0c3a64'],
            [0.45, '#1a7a9c'],
            [0.8, '#5ad0d0'],
            [1, '#d8fff0'],
          ),
        ),
      ) +
      clip(
        d,
        // Long threads of falling water.
        many(46, i => {
          const k = 1 + (i / 46) ** 2 * 7 + r() * 0.2,
            [x1, y1] = at(foot, -320 + r() * 500, k),
            [x2, y2] = at(foot, 60 + r() * 500, k)
          return line(
            `M${x1.toFixed()} ${y1.toFixed()}L${x2.toFixed()} ${y2.toFixed()}`,
            '#e8fffa',
            3.4 / k,
            'opacity=".4"',
          )
        }),
      ) +
      // Foam on the crest and at the foot.
      many(70, i => {
        const k = 1 + (i / 70) ** 1.7 * 8,
          [x, y] = at(foot + s * -14 * r(), 548 + r() * 20, k),
          z = (10 + r() * 26) / k
        return oval(x, y, z * 1.4, z * 0.8, '#f4fffc', 'opacity=".75"')
      })
    )
  }
  // ---- the whale: a shadow with one long fin ----
  const whale = group(
    'translate(146 150) rotate(-10) scale(.94)',
    blur(
      2.4,
      shape(
        soft(
          '-150,6 -120,-40 -50,-62 40,-52 110,-22 160,-6! 196,-44 222,-48! 206,-10 224,26! 196,18 158,6! 110,26 40,44 -50,50 -120,38',
        ),
        '#062440',
        'opacity=".72"',
      ),
      shape(soft('-50,36! -20,50 10,100 -6,120! -50,92 -76,48'), '#062440', 'opacity=".8"'),
    ),
    line('M-138 16Q-90 30-40 20M-126 28Q-80 42-36 34', '#5ab8c8', 2.4, 'opacity=".5"'),
    oval(-98, 4, 4, 4, '#a8f0e8', 'opacity=".9"'),
  )
  const fishes = scatter(8, 15, q => {
    const x = 760 + q() * 180,
      y = 120 + q() * 220,
      s = 0.5 + q() * 0.7
    return group(
      `translate(${x.toFixed()} ${y.toFixed()}) scale(${s.toFixed(2)})`,
      shape(soft('-22,0 -6,-8 14,-4 24,0! 34,-9 34,9! 24,0! 14,5 -6,8'), '#063050', 'opacity=".6"'),
    )
  })

  // ---- the people: the nearer, the larger ----
  const walker = (x: number, k: number, i: number) => {
    const [px, py] = at(x, 548, k),
      h = 250 / k,
      cloth = ['#8a4a3c', '#4a5a8a', '#a87a44', '#6a3a5a', '#4a7a6a', '#b8946a'][i % 6]!
    const veil = i % 3,
      scarf = ['#e8d4b0', '#c8785a', '#7a9ab0'][veil]!,
      step = i % 2 ? 1 : -1
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${((h / 100) * step * (i % 6 === 2 ? 0.66 : 0.92 + r() * 0.12)).toFixed(3)} ${((h / 100) * (i % 6 === 2 ? 0.66 : 0.92 + r() * 0.12)).toFixed(3)})`,
      oval(2, 1, 19, 3, '#20142c', 'opacity=".5"'),
      // Bare feet, one ahead of the other, under a hem that swings.
      shape('M-9-6H-3L-2 1H-10ZM5-8H10L12-1H4Z', '#8a5a40'),
      shape(soft('-14,-3! -13,-34 -11,-58 -15,-74 -7,-81 7,-81 15,-74 11,-58 14,-34 17,-6! 4,-1'), cloth),
      line('M-4-56L-6-6M5-50L9-8', dark(cloth, 0.35), 1.4, 'opacity=".7"'),
      line('M-11-54H11', light(cloth, 0.5), 2.4),
      i % 4 === 1
        ? line('M-13-72L-20-86L-8-98', dark(cloth, 0.1), 6) +
            shape(soft('-15,-100! -18,-114 0,-124 18,-114 15,-100! 0,-97'), '#d8a868')
        : line('M13-72L19-54L10-44', dark(cloth, 0.12), 6.4),
      shape(soft('-7,-88 -5,-97 0,-100 5,-97 7,-88 4,-81 -4,-81'), '#5a3a34'),
      veil < 2
        ? shape(soft('-8,-86 -8,-97 0,-102 8,-97 8,-86 12,-68 3,-62 -9,-66'), scarf)
        : line('M-7-93H7', scarf, 3),
      line('M-8-95Q0-103 8-95M-15-73L-8-81M15-73L8-81', '#ffe2a0', 1.8, 'opacity=".95"'),
      i % 5 === 0
        ? line('M19-40V-98', '#6a4434', 3) +
            glow(19, -104, 36, '#ffb04a', 0.95) +
            oval(19, -105, 5, 9, '#fff0a8')
        : '',
    )
  }
  const cart = (x: number, k: number) => {
    const [px, py] = at(x, 548, k)
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(2.5 / k).toFixed(3)})`,
      shape(soft('-44,-34! -40,-72 -10,-88 24,-78 42,-60 44,-34!'), '#d8b888'),
      line('M-40-70Q-10-92 24-79Q40-68 43-40', '#ffe2a0', 2.4),
      rect(-50, -38, 100, 16, '#7a4a38'),
      line('M-18-84V-36M14-82V-36', '#8a5a44', 3),
      ...[-30, 30].map(
        w =>
          `<circle cx="${w}" cy="-16" r="16" fill="none" stroke="#4a2c34" stroke-width="4.4"/>` +
          line(
            many(
              4,
              i =>
                `M${w - Math.cos(i * 0.785) * 15} ${-16 - Math.sin(i * 0.785) * 15}L${w + Math.cos(i * 0.785) * 15} ${-16 + Math.sin(i * 0.785) * 15}`,
            ),
            '#4a2c34',
            2.4,
          ),
      ),
    )
  }
  const sheep = (x: number, k: number) => {
    const [px, py] = at(x, 548, k)
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(2.5 / k).toFixed(3)})`,
      line('M-9-10V0M9-10V0', '#3a2a34', 3.4),
      shape(soft('-18,-12 -16,-28 0,-34 16,-28 18,-12 0,-6'), '#e8dcc8'),
      line('M-15-26Q0-36 15-26', '#fff6d0', 3),
      shape(soft('10,-32 18,-38 26,-32 25,-22 17,-18 11,-22'), '#4a3440'),
    )
  }
  const crowd = [
    ...Array.from({ length: 64 }, (_, i) => {
      const k = 9.5 - (i / 64) ** 0.8 * 7.4,
        x = 300 + r() * 440
      return { k, art: i % 9 === 4 ? sheep(x, k) + sheep(x + 40, k * 0.98) : walker(x, k, i) }
    }),
    { k: 2.42, art: cart(706, 2.42) },
    { k: 4.4, art: cart(420, 4.4) },
    { k: 1.96, art: sheep(566, 1.8) + sheep(620, 1.74) },
  ]
    .sort((a, b) => b.k - a.k)
    .map(({ art }) => art)
    .join('')

  // ---- he who raised the staff ----
  const robe = '#a83a34',
    skin = '#a8693f'
  const cloak = soft('-24,-290! 24,-290! 62,-272 80,-230 74,-130 96,20! -96,20! -76,-130 -82,-230 -62,-272')
  const leader = group(
    'translate(338 580) scale(.86)',
    // The staff, worn by many years of sheep.
    lit(dawn, 2, limb('134,20 128,-160 118,-330 126,-420 112,-452', [13, 13, 12, 13, 15], '#8a5a3a')),
    round(ahead, 8, limb('56,-250 110,-268 120,-322', [48, 40, 29], robe)),
    round(ahead, 5, oval(120, -334, 15, 14, skin)),
    line('M108-340H132M108-332H132', dark(skin, 0.35), 2.4, 'opacity=".7"'),
    round(ahead, 8, limb('-58,-246 -104,-190 -96,-110', [50, 44, 34], robe), oval(-94, -98, 15, 17, skin)),
    round(ahead, 15, shape(cloak, robe)),
    clip(
      cloak,
      many(4, i =>
        line(`M${-64 + i * 42} -290Q${-58 + i * 38} -140 ${-78 + i * 52} 30`, '#e8b868', 11, 'opacity=".75"'),
      ),
      many(4, i =>
        line(`M${-50 + i * 42} -290Q${-44 + i * 38} -140 ${-62 + i * 52} 30`, '#4a2040', 4, 'opacity=".7"'),
      ),
      line('M-30-280Q-60-140-50 20M34-280Q64-140 56 20', '#3a1430', 5, 'opacity=".35"'),
    ),
    round(ahead, 6, limb('0,-286 0,-312', [44, 42], skin)),
    round(
      ahead,
      11,
      shape(
        soft('-40,-344 -34,-384 0,-400 34,-384 40,-344 38,-306 24,-280 0,-272 -24,-280 -38,-306'),
        '#3a2430',
      ),
    ),
    line(
      'M-20-388Q-34-340-22-286M-6-396Q-10-340-6-276M10-396Q14-340 12-278M24-386Q34-340 24-286',
      '#7a5450',
      3,
      'opacity=".6"',
    ),
  )
  return (
    sky([0, '#2a2c6a'], [0.3, '#c86a7a'], [0.52, '#ffc07a'], [1, '#ffe2a8']) +
    patchy(
      { grain: [240, 50], cover: 0.55, edge: 3, seed: 7 },
      rect(0, 0, W, 300, linear(0, 0, 0, 300, [0, '#1c1c50', 0.9], [1, '#e87a6a', 0.5])),
    ) +
    glow(vx, vy - 20, 330, '#fff0b0', 1) +
    // ---- the sea floor: wet sand, pools, weeds ----
    shape(
      poly([at(130, 560, 14), at(860, 560, 14), at(1300, 620, 1), at(-300, 620, 1)]),
      linear(0, vy, 0, H, [0, '#ffe0a0'], [0.25, '#c88a64'], [1, '#4a3048']),
    ) +
    scatter(3, 34, q => {
      const k = 1 + q() ** 2 * 7,
        [x, y] = at(180 + q() * 640, 552, k)
      return oval(x, y, 60 / k, 7 / k, '#ffe8b8', 'opacity=".6"')
    }) +
    side(-1) +
    side(1) +
    whale +
    fishes +
    haze(vx, vy + 10, 120, 70, '#fff4c8', 0.9) +
    crowd +
    haze(vx, vy + 30, 260, 50, '#ffe0a0', 0.4) +
    // A starfish and shells that never saw the sky.
    group(
      'translate(604 514) rotate(14)',
      lit(
        dawn,
        1.4,
        shape(
          soft(
            Array.from(
              { length: 10 },
              (_, i) =>
                `${(Math.cos(i * 0.628) * (i % 2 ? 9 : 26)).toFixed(1)},${(Math.sin(i * 0.628) * (i % 2 ? 6 : 16)).toFixed(1)}`,
            ).join(' '),
          ),
          '#f08a5a',
        ),
      ),
    ) +
    leader +
    // Spray hangs in the air.
    scatter(12, 60, q => {
      const s = 1 + q() ** 4 * 4
      return oval(q() * W, q() * H, s, s, '#f4fff8', `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`)
    }) +
    rect(0, 0, W, H, radial(vx, vy, 560, [0, '#ffe0a0', 0.12], [1, '#ffe0a0', 0])) +
    vignette(0.5, '#040c24')
  )
}
