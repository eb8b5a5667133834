import { hairs, limb, shag } from '../folk.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import { tresses } from '../hair.ts'
import { horse } from '../horse.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy, rough, worn } from '../surface.ts'
import { scatter } from '../toon.ts'

const lamps: Glow = { from: 275, sun: '#ffffff', shade: '#05050a', lit: 0.85, dim: 0.95 },
  soften: Glow = { ...lamps, shade: '#24242e', dim: 0.7 }

/** Night in Rome: a woman with long fair hair and a black strapless gown stands in a great fountain and lifts her bare arms into the falling water; on its rim before us wait her shoes, a glass of milk and a white kitten. */
export default function nightInTheFountain(): string {
  const r = dice(1960)

  // ---- the fountain: niche with columns, a shell, falls lit from below ----
  const stone = '#a8a8b0',
    column = (x: number) =>
      round({ ...lamps, from: 90 }, 9, rect(x - 26, -20, 52, 330, stone)) +
      many(5, i => line(`M${x - 18 + i * 9}-20V300`, '#4a4a54', 2.4, 'opacity=".6"')),
    niche =
      rect(0, 0, W, H, linear(0, 0, 0, 330, [0, '#24242c'], [1, '#7c7c86'])) +
      many(6, j => line(`M0 ${j * 60}H${W}`, '#14141a', 3, 'opacity=".4"')) +
      shape(
        'M250 340V150Q250-60 480-60Q710-60 710 150V340Z',
        radial(480, 250, 330, [0, '#8a8a94'], [0.6, '#3a3a44'], [1, '#14141a']),
      ) +
      many(11, i =>
        line(
          `M480 230L${480 + Math.cos((i / 10) * Math.PI) * 250} ${150 - Math.sin((i / 10) * Math.PI) * 210}`,
          '#b4b4bc',
          4,
          'opacity=".28"',
        ),
      ) +
      [128, 226, 734, 832].map(column).join(''),
    rocks = rough(
      { grain: [70, 44], height: 1, seed: 6, from: 90 },
      shape(
        soft(
          '-20,420! -20,250! 40,236 96,262 150,244 220,282 300,262 360,290 480,272 600,290 660,262 740,284 810,244 870,264 920,236 980,250! 980,420!',
        ),
        '#8c8c96',
      ),
    )
  // Horses of marble rear on both sides, their manes full of spray.
  const steed = (x: number, s: 1 | -1) =>
    group(
      `translate(${x} 352) scale(${s * 0.86} 0.86) rotate(-26)`,
      horse(0, 0, 178, '#a0a0ac', {
        lamp: { from: [0.5, 0.85], rim: '#ffffff', shade: '#1a1a22', depth: 0.7 },
        mane: '#d8d8e2',
        trot: true,
        air: true,
      }),
    )
  /** Water that pours over an edge of half the width `w`: threads that lean outwards, soft mist round them. */
  const fall = (x: number, y: number, w: number, h: number, n: number) =>
    blur(
      8,
      shape(
        soft(
          `${x - w},${y}! ${x},${y - 8} ${x + w},${y}! ${x + w * 1.12},${y + h}! ${x - w * 1.12},${y + h}!`,
        ),
        '#e8e8f0',
        'opacity=".55"',
      ),
    ) +
    many(n, i => {
      const t = ((i * 0.618) % 1) * 2 - 1,
        from = y + 4 - (1 - t * t) * 9 + (r() < 0.4 ? r() * h * 0.5 : 0),
        a = 2 + r() * (w / 26)
      return shape(
        ribbon(
          [
            [x + t * w, from],
            [x + t * w * 1.05, from + (y + h - from) * 0.4],
            [x + t * w * 1.12, y + h],
          ],
          [a * 0.5, a, a * 1.8],
          8,
        ),
        i % 4 ? '#ffffff' : '#4a4a56',
        `opacity="${(0.25 + r() * 0.5).toFixed(2)}"`,
      )
    })
  const shell =
    round(
      { ...lamps, from: 70 },
      8,
      shape(soft('300,84! 480,70 660,84! 640,122 560,146 480,152 400,146 320,122'), '#b8b8c2'),
    ) +
    many(13, i =>
      line(
        `M${480 + (i - 6) * 27} ${80 + Math.abs(i - 6) * 0.6}L${480 + (i - 6) * 15} ${148 - Math.abs(i - 6) * 2}`,
        '#5a5a66',
        3,
        'opacity=".6"',
      ),
    )
  const pool =
    rect(0, 372, W, H, linear(0, 372, 0, 520, [0, '#dcdce4'], [0.3, '#7a7a86'], [1, '#1c1c24'])) +
    scatter(5, 130, q => {
      const t = q() ** 1.4,
        y = 378 + t * 110
      return oval(
        q() * W,
        y,
        12 + t * 54,
        1.4 + t * 3,
        q() < 0.66 ? '#ffffff' : '#1a1a22',
        `opacity="${(0.2 + q() * 0.5).toFixed(2)}"`,
      )
    }) +
    patchy(
      { grain: [120, 20], cover: 0.55, edge: 4, seed: 3 },
      rect(
        0,
        356,
        W,
        110,
        linear(0, 356, 0, 466, [0, '#ffffff', 0], [0.2, '#ffffff', 0.9], [1, '#ffffff', 0]),
      ),
    )

  // ---- the woman, her back to us; 0, 0 is the nape of her neck ----
  const skin = '#dcd4d4',
    arm = (s: number) =>
      limb(`${s * 70},48 ${s * 128},34 ${s * 172},-2`, [50, 40, 33], skin) +
      limb(`${s * 170},0 ${s * 214},-40 ${s * 238},-88`, [33, 28, 20], skin),
    fingers = (s: number) =>
      shape(
        soft(`${s * 228},-80 ${s * 248},-88 ${s * 266},-110 ${s * 262},-128 ${s * 242},-124 ${s * 228},-104`),
        skin,
      ) +
      [
        [260, -108, 290, -124],
        [260, -118, 284, -144],
        [254, -124, 268, -158],
        [244, -122, 246, -154],
        [232, -96, 212, -116],
      ]
        .map(([a, b, c, d], i) =>
          limb(
            `${s * a!},${b} ${s * ((a! + c!) / 2 + 2)},${(b! + d!) / 2} ${s * c!},${d}`,
            [13, 11, i > 3 ? 9 : 7],
            skin,
          ),
        )
        .join(''),
    back = both('0,10 20,12 30,34 70,44 92,66 88,110 68,160 62,200 0,204'),
    gown = both('0,152 40,144 76,128! 74,170 62,206 74,246 100,300 118,372! 0,380'),
    lady = group(
      'translate(480 190) scale(1.02)',
      round(soften, 11, arm(-1), arm(1), fingers(-1), fingers(1), shape(back, skin)),
      relief(
        { ...lamps, lit: 0.4, dim: 0.6 },
        9,
        5,
        shape(
          soft('-66,66 -30,74 -22,120 -50,132 -70,100') + soft('66,66 30,74 22,120 50,132 70,100'),
          '#ffffff',
        ),
      ),
      line('M0 96V146', '#6a6468', 5, 'opacity=".45"'),
      round(lamps, 13, shape(gown, '#24242c')),
      relief(
        { ...lamps, lit: 0.7 },
        8,
        4,
        line(
          'M-40 200Q-60 280-74 372M-6 190Q-14 290-20 378M36 196Q50 280 54 374M62 220Q88 290 98 370',
          '#ffffff',
          10,
        ),
      ),
      line('M0 152V220', '#05050a', 3),
      // Head tipped back; hair falls to the waist.
      round(lamps, 9, shape(soft('-33,-20 -36,-50 -22,-78 0,-86 22,-78 36,-50 33,-20 0,4'), '#e8e0d4')),
      tresses(
        '#d8d0c4',
        [
          '-6,-84 -34,-66 -44,-24 -50,20 -40,60 -54,104',
          '-3,-85 -20,-66 -28,-20 -32,30 -20,76 -34,126',
          '0,-86 -4,-60 -8,-14 -4,40 -10,86 -2,136',
          '3,-85 20,-66 26,-20 30,30 18,76 32,124',
          '6,-84 34,-66 44,-24 50,20 38,60 52,100',
        ],
        { count: 64, width: 11, seed: 9, sun: '#ffffff', deep: '#0c0c14', sheen: 0.26, cut: 0.16, stray: 7 },
      ),
    )

  // ---- on the rim: shoes, milk, kitten ----
  const rim =
    round(
      { ...lamps, from: 270 },
      9,
      shape(soft('-30,476! 240,462 480,458 720,462 990,476! 990,600! -30,600!'), '#b0b0ba'),
    ) + line('M-20 500Q480 476 980 500', '#4a4a54', 4, 'opacity=".6"')
  const shoe = (x: number, y: number, s: number, flip = 1) =>
    group(
      `translate(${x} ${y}) scale(${s * flip} ${s})`,
      blur(3, oval(6, 3, 74, 6, '#05050a', 'opacity=".8"')),
      round(lamps, 3, shape(soft('-62,-56! -54,-60 -46,-30 -47,2! -54,2! -58,-28'), '#1a1a20')),
      round(
        lamps,
        6,
        shape(
          soft(
            '-66,-72! -50,-70 -30,-46 0,-22 36,-20! 62,-14 78,-3 74,3! 30,3! 4,-1 -24,-18 -46,-34 -62,-38',
          ),
          '#24242c',
        ),
      ),
      shape(soft('-60,-70! -48,-68 -26,-44 2,-22 34,-20! 12,-14 -14,-24 -44,-50'), '#8a8a94'),
    )
  const tumbler = soft('-22,-62! 22,-62! 19,2! -19,2!'),
    milk = group(
      'translate(286 504)',
      blur(3, oval(6, 4, 34, 5, '#05050a', 'opacity=".8"')),
      shape(tumbler, '#ffffff', 'opacity=".3"'),
      clip(tumbler, round(lamps, 6, rect(-24, -42, 48, 46, '#ffffff'))),
      line(tumbler, '#ffffff', 2.4),
      `<ellipse cx="0" cy="-62" rx="22" ry="4.600" fill="none" stroke="#ffffff" stroke-width="2.6"/>`,
    )
  const fur = '#f4f2f0',
    kitten = group(
      'translate(170 498) scale(1.02)',
      blur(4, oval(0, 6, 70, 7, '#05050a', 'opacity=".8"')),
      round(
        { ...soften, shade: '#5a5a68' },
        4,
        limb('-44,-8 -84,-12 -94,-46 -78,-66', [19, 20, 17, 10], fur),
      ),
      round(
        { ...soften, shade: '#5a5a68' },
        9,
        shape(shag('-56,4! -60,-36 -40,-66 0,-76 32,-60 40,-28 42,4!', 4, 44), fur),
      ),
      round(
        { ...soften, shade: '#5a5a68' },
        7,
        shape(
          shag(
            '-31,-98 -30,-136! -4,-119 14,-119 40,-136! 41,-98 48,-78 28,-60 4,-55 -18,-60 -40,-78',
            3.4,
            56,
          ),
          fur,
        ),
      ),
      hairs(5, 26, [-44, -56, 70, 40], '#b8b4b4', 10, 1.6),
      shape('M-24-104L-23-126L-8-115ZM34-104L33-126L18-115Z', '#8a7c80'),
      many(
        2,
        i =>
          oval(-9 + i * 28, -90, 7, 8.4, '#9aa4a8') +
          oval(-7.5 + i * 28, -90, 3.4, 7, '#101014') +
          oval(-10 + i * 28, -93, 2, 2, '#ffffff'),
      ),
      shape('M1-78h9l-4.500 5Z', '#6a5c60') + line('M5.500-73v4q-6 4-10 0M5.500-69q6 4 10 0', '#4a4044', 1.8),
      line('M-12-76l-26-4M-12-72l-25 4M24-76l26-4M24-72l25 4', '#ffffff', 1.4),
      line('M-12 0v-16M10 0v-16', '#8a8488', 2.4),
    )
  return toned(
    '#08080e',
    '#fbf9f4',
    niche +
      glow(480, 330, 460, '#ffffff', 0.7) +
      rocks +
      steed(206, -1) +
      steed(754, 1) +
      fall(480, 92, 172, 300, 150) +
      shell +
      fall(120, 318, 84, 70, 40) +
      fall(840, 318, 84, 70, 40) +
      haze(480, 388, 330, 40, '#ffffff', 0.9) +
      pool +
      lady +
      // Water breaks on her hands and shoulders.
      scatter(8, 90, q => {
        const s = q() < 0.5 ? -1 : 1,
          a = q() * Math.PI * 2,
          d = q() ** 0.7 * 92,
          k = 0.8 + q() ** 3 * 3
        return oval(
          480 + s * 268 + Math.cos(a) * d,
          60 + Math.sin(a) * d * 0.9 + d * 0.3,
          k,
          k * 1.3,
          '#ffffff',
          `opacity="${(0.4 + q() * 0.6).toFixed(2)}"`,
        )
      }) +
      patchy({ grain: [60, 14], cover: 0.6, edge: 5, seed: 8 }, oval(480, 470, 190, 18, '#ffffff')) +
      rim +
      kitten +
      milk +
      shoe(704, 512, 1) +
      shoe(812, 500, 0.94) +
      worn(4, 0.22) +
      vignette(0.42, '#05050a'),
  )
}
