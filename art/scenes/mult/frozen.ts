import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const sun: Glow = { from: 300, sun: '#fffbe0', shade: '#3a5ab0', lit: 0.7, dim: 0.7 },
  lamp: Lamp = { from: [0.5, -0.86], rim: '#fffbe0', shade: '#3a4a98', depth: 0.45 }

/** High summer by a fjord: a little snowman with a carrot nose smells a flower and does not melt, for a woman with a thick fair plait, seen from behind, has just conjured up a snow cloud of his own over his head. */
export default function aCloudOfHisOwn(): string {
  const r = dice(2013)

  // ---- fjord, harbour town, meadow ----
  const house = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      shape('M-16 0V-26L0-44L16-26V0Z', c),
      shape('M-20-24L0-48L20-24L16-22L0-40L-16-22Z', '#4a5a98'),
      shape('M-5-6h10v-13h-10Z', '#ffe49a'),
    )
  const land =
    sky([0, '#2f8fe4'], [0.34, '#8ad4f6'], [0.6, '#f0fbe8']) +
    glow(800, 40, 360, '#fffbd8', 0.9) +
    mountain(150, 300, 190, 420, '#d8e8f8', '#7a9ad0', 4) +
    mountain(470, 300, 130, 380, '#c8def4', '#7a9ad0', 7) +
    mountain(860, 300, 210, 460, '#d8e8f8', '#6a90cc', 9) +
    haze(480, 300, 620, 50, '#f0fbff', 0.8) +
    sea(292, '#7ac8ec', '#2f8ad0', '#ffffff', 640, 4, 110) +
    shape(soft('740,308! 780,292 850,284 920,290 980,306!'), '#5aa05a') +
    // The castle on its island.
    group(
      'translate(846 290) scale(.92)',
      shape('M-44 6V-30H-28V-62H-14V-40H10V-92H24V-40H44V6Z', '#f4ecd8'),
      shape('M-31-60L-21-86L-11-60ZM7-90L17-132L27-90ZM-46-29L-36-50L-26-29ZM34-38L44-58L54-38Z', '#3f7a8a'),
      shape('M-4 6V-12Q2-22 8-12V6Z', '#7a5a48'),
    ) +
    house(906, 302, 0.7, '#e0604a') +
    house(932, 304, 0.7, '#f0b848') +
    house(784, 304, 0.6, '#6aa0c8') +
    shape(
      soft('-20,380! 160,340 420,352 640,344 820,362 980,346! 980,560! -20,560!'),
      linear(0, 344, 0, 540, [0, '#a8d84a'], [0.5, '#5ab04a'], [1, '#2a7a4c']),
    )
  const bloom = (x: number, y: number, s: number, c: string, heart = '#ffd040') =>
    line(`M${x} ${y}q${s * 0.2} ${s * 1.2} 0 ${s * 2.4}`, '#3a8a3c', s * 0.16) +
    many(
      7,
      i =>
        `<ellipse rx="${s * 0.24}" ry="${s * 0.44}" fill="${c}" transform="translate(${x} ${y}) rotate(${i * 51.4}) translate(0 ${-s * 0.52})"/>`,
    ) +
    oval(x, y, s * 0.3, s * 0.3, heart)
  const meadow = scatter(6, 90, q => {
    const t = q() ** 1.3,
      [x, y, s] = [q() * 960, 366 + t * 150, 3 + t * 8]
    return bloom(x, y, s, ['#ffffff', '#ff8ab0', '#ffe04a', '#b88af0', '#ff6a5a'][Math.floor(q() * 5)]!)
  })

  // ---- the snowman; his feet at 0, 0 ----
  const white = '#f4faff',
    smile = soft('-42,-246! -12,-232 26,-232 52,-250! 50,-216 18,-200 -22,-206'),
    ball = (d: string) => round(sun, 19, shape(soft(d), white)),
    twig = (at: string, w: number[]) =>
      round({ ...sun, shade: '#2a1428' }, 2, shape(ribbon(points(at), w, 14), '#7a4a34')),
    snowman = group(
      'translate(664 508) scale(0.97)',
      blur(7, oval(14, 4, 120, 12, '#1a5a3c', 'opacity=".6"')),
      round(
        sun,
        8,
        shape(soft('-60,0! -66,-22 -42,-34 -16,-26 -12,0!'), white),
        shape(soft('60,0! 66,-22 42,-34 16,-26 12,0!'), white),
      ),
      twig('52,-176 96,-196 132,-246', [8, 7, 5]) +
        twig('116,-226 138,-228 156,-240', [6, 5, 3]) +
        twig('124,-238 122,-258 112,-272', [5, 4, 3]) +
        twig('130,-244 144,-262 146,-278', [5, 4, 3]),
      ball('0,-134 50,-122 76,-82 66,-36 30,-14 -30,-14 -66,-36 -76,-82 -50,-122'),
      ball('0,-206 34,-198 50,-170 40,-138 0,-126 -40,-138 -50,-170 -34,-198'),
      [-168, -104, -62]
        .map(y => round({ ...sun, shade: '#05050c' }, 3, oval(y === -168 ? 4 : 2, y, 8.6, 8, '#2a2a3a')))
        .join(''),
      // Head: wide at the jaw, narrow above; three twigs for hair.
      twig('-6,-352 -16,-378 -10,-404', [6, 5, 3]) +
        twig('2,-354 6,-384 22,-408', [6, 5, 3]) +
        twig('10,-350 30,-370 46,-376', [5, 4, 3]),
      round(
        sun,
        20,
        shape(
          soft(
            '4,-358 32,-342 42,-306 40,-278 62,-244 52,-204 14,-186 -28,-190 -58,-212 -58,-246 -34,-278 -30,-318 -18,-346',
          ),
          white,
        ),
      ),
      // Eyes shut with delight, brows up.
      line('M-20-296Q-8-310 4-296M20-296Q30-309 39-296', '#2a2036', 5.4),
      line('M-24-322Q-10-336 4-326M20-328Q32-336 40-322', '#4a3038', 6),
      shape(smile, '#4a2038'),
      shape(soft('-12,-212 8,-218 26,-212 16,-203 -6,-204'), '#ff8a94'),
      clip(
        smile,
        shape(soft('-46,-250! -12,-236 26,-236 56,-254! 52,-240 26,-222 -10,-222 -42,-236'), '#ffffff'),
      ),
      oval(-44, -252, 9, 6, '#ff9ab0', 'opacity=".5"') + oval(54, -256, 7, 5, '#ff9ab0', 'opacity=".5"'),
    ),
    carrot = group(
      'translate(664 508) scale(0.97)',
      round(
        { ...sun, shade: '#8a2a2c' },
        6,
        shape(soft('16,-290 30,-282 26,-262! -24,-254 -78,-256 -92,-262! -70,-272 -20,-282'), '#ff8c2c'),
      ),
      line('M-4-282l3 11M-30-272l2 9M-52-270l2 7', '#c8502c', 2.6),
      // The flower, held under his nose by the other arm.
      twig('-46,-170 -86,-168 -112,-196', [8, 7, 5]) +
        twig('-106,-190 -124,-192 -134,-204', [5, 4, 3]) +
        twig('-108,-192 -100,-206 -104,-220', [5, 4, 3]),
      line('M-110-150Q-114-200-106-246', '#3a8a3c', 6),
      shape(soft('-110,-186! -132,-190 -146,-206! -126,-208'), '#4aa04a'),
      many(13, i =>
        round(
          sun,
          2,
          `<ellipse rx="9" ry="21" fill="${i % 2 ? '#ffd23a' : '#ffc02c'}" transform="translate(-106 -264) rotate(${i * 27.7}) translate(0 -30)"/>`,
        ),
      ),
      round({ ...sun, shade: '#2a1014' }, 4, oval(-106, -264, 17, 17, '#8a4a2c')),
    )

  // ---- his cloud, snowing on him alone ----
  const cloud = group(
      'translate(672 58) scale(.8)',
      round(
        { ...sun, from: 270 },
        14,
        ...[
          [-104, 12, 38],
          [-62, -10, 48],
          [-8, -24, 56],
          [50, -12, 50],
          [102, 10, 40],
          [0, 18, 60],
          [-50, 22, 42],
          [56, 22, 42],
        ].map(([x, y, k]) => oval(x!, y!, k! * 1.1, k! * 0.8, '#e8f2ff')),
      ),
    ),
    flake = (x: number, y: number, s: number, a: number) =>
      line(
        many(3, i => {
          const [c, k] = [Math.cos(i * 1.047 + x) * s, Math.sin(i * 1.047 + x) * s]
          return `M${(x - c).toFixed(1)} ${(y - k).toFixed(1)}L${(x + c).toFixed(1)} ${(y + k).toFixed(1)}`
        }),
        '#ffffff',
        s * 0.3,
        `opacity="${a}"`,
      ),
    flurry =
      blur(
        16,
        shape('M566 90H780L770 470H576Z', linear(0, 90, 0, 470, [0, '#ffffff', 0.5], [1, '#ffffff', 0])),
      ) + many(70, i => flake(546 + r() * 250, 104 + r() * 370, i % 4 ? 3 + r() * 3 : 7 + r() * 4, 0.95))

  // ---- the queen: plait, glittering cape, a hand that has just let go ----
  const hair = '#f6e2a8',
    ice = '#7ad0f0',
    strand = (x: number, y: number, s: number, side: number) =>
      round(
        { ...sun, shade: '#a8703c' },
        4,
        shape(
          soft(
            `${x},${y - 30 * s} ${x + side * 34 * s},${y - 16 * s} ${x + side * 38 * s},${y + 14 * s} ${x + side * 6 * s},${y + 36 * s} ${x - side * 16 * s},${y + 16 * s}`,
          ),
          hair,
        ),
      ),
    plait = many(8, i => {
      const [x, y, s] = [150 + Math.sin(i * 0.5) * 9, 240 + i * 36, 1.06 - i * 0.055]
      return strand(x - 7, y, s, -1) + strand(x + 7, y + 17, s, 1)
    }),
    cape = soft('92,214! 60,228 6,262 -30,330 -60,560! 330,560! 316,420 290,310 250,256 206,226 176,214!'),
    queen =
      round(sun, 14, shape(cape, linear(0, 220, 0, 560, [0, '#b8f0ff'], [0.4, ice], [1, '#3f8ad8']))) +
      clip(
        cape,
        line(
          'M60 240Q10 380 0 560M100 240Q70 400 76 560M206 240Q240 400 236 560M240 262Q290 400 300 560',
          '#ffffff',
          3,
          'opacity=".45"',
        ),
        scatter(3, 34, q => spark(q() * 320, 250 + q() * 290, 4 + q() * 10, '#ffffff', 'opacity=".9"')),
      ) +
      round(sun, 5, shape('M112 170H162L172 236H102Z', '#f6cdb4')) +
      round(sun, 12, limb('252,276 326,300 384,262', [66, 50, 38], ice)) +
      line('M270 262Q330 290 372 250', '#ffffff', 3, 'opacity=".5"') +
      group(
        'translate(386 258) rotate(-52) scale(1.02)',
        hand(lamp, '#f6cdb4', {
          fingers: [
            [-16, 2],
            [-4, 3],
            [8, 4],
            [24, 6],
          ],
          thumb: [-62, 12],
        }),
      ) +
      round(sun, 4, oval(77, 142, 9, 16, '#f6cdb4'), oval(201, 142, 9, 16, '#f6cdb4')) +
      round(
        { ...sun, shade: '#a8703c' },
        14,
        shape(soft('138,52 184,64 208,104 204,150 186,190 156,214 122,212 92,188 74,150 72,104 94,64'), hair),
      ) +
      many(11, i =>
        line(
          `M${96 + i * 8.6} ${70 - Math.sin(i / 3.2) * 12}Q${74 + i * 13} 140 ${136 + i * 1.4} 206`,
          i % 2 ? '#fff8dc' : '#c8985a',
          2.6,
          'opacity=".7"',
        ),
      ) +
      plait +
      round(sun, 3, shape(soft('128,520! 172,520! 168,540 134,540'), '#3f8ad8'))
  const magic =
    line('M446 178Q510 210 528 140T606 76', '#ffffff', 5, 'opacity=".75"') +
    line('M440 186Q560 190 506 100T616 56', '#a8ecff', 3, 'opacity=".9"') +
    scatter(9, 26, q => spark(440 + q() * 170, 56 + q() * 120, 4 + q() * 12)) +
    glow(452, 172, 90, '#e8fbff', 0.8)
  return (
    land +
    meadow +
    flurry +
    snowman +
    carrot +
    // A dusting of snow round his feet, summer everywhere else.
    haze(672, 512, 160, 18, '#ffffff', 0.95) +
    cloud +
    many(22, i => flake(560 + r() * 224, 130 + r() * 340, i % 3 ? 3.4 : 7, 0.9)) +
    magic +
    queen +
    grass(8, 546, 34, '#2a7a4c', 60) +
    vignette(0.2, '#0c2a5a')
  )
}
