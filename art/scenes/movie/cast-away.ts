import { pinch } from '../bodies.ts'
import { blaze } from '../elements.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { blend, patchy, rough } from '../surface.ts'
import { fade } from '../toon.ts'

const fire: Glow = { from: 150, sun: '#ffd08a', shade: '#1c1030', lit: 0.85, dim: 0.9 }

/** A volleyball of radius 150 round 0, 0 with a face: a red handprint, eyes and mouth wiped into its palm, straw for hair. */
function friend(): string {
  const r = dice(4),
    print = '#b02a24',
    ball = 'M-150 0a150 150 0 1 0 300 0a150 150 0 1 0-300 0Z'
  const finger = (at: string, w: number[]) => {
    const [x, y] = points(at).at(-1)!,
      tip = w.at(-1)! / 2
    return shape(ribbon(points(at), w, 16, true), print) + oval(x, y, tip, tip * 1.3, print)
  }
  return (
    // The straw behind and, later, before the hole at the top.
    many(26, i => {
      const a = -0.95 + (i / 25) * 1.9 + r() * 0.1,
        l = 56 + r() * 62
      return line(
        `M${a * 30} -138Q${a * 60} ${-150 - l * 0.5} ${a * 92 + r() * 16} ${-146 - l * (1.1 - a * a * 0.4)}`,
        ['#e8b85a', '#b8803a', '#8a5a2c', '#f4d488'][i % 4]!,
        3 + r() * 4,
      )
    }) +
    round({ ...fire, dim: 0.78 }, 34, shape(ball, '#e8dcc8')) +
    clip(
      ball,
      // Seams: three panels for each of the directions.
      line(
        'M-150-40Q-20-92 128-84M-150 34Q-30-6 150-18M-60-150Q-96-110-98-64M20-150Q-10-110-16-84M-96 150Q-30 96-16 4M-10 150Q48 100 60-8M90 130Q122 80 124-14M60-84Q66-50 62-10',
        '#8a6a54',
        4,
        'opacity=".75"',
      ),
      line(
        'M-150-37Q-20-89 128-81M-150 37Q-30-3 150-15M-93 150Q-27 96-13 4M-7 150Q51 100 63-8',
        '#fff8e8',
        2,
        'opacity=".6"',
      ),
      blend(
        'multiply',
        0.94,
        patchy(
          { grain: 26, cover: 0.82, edge: 5, seed: 5 },
          shape(soft('-62,30 -66,-10 -40,-34 4,-40 48,-30 66,0 62,50 34,86 -10,94 -46,74'), print),
          finger('-46,-14 -62,-60 -72,-96', [30, 27, 20]),
          finger('-14,-24 -20,-84 -24,-124', [32, 28, 21]),
          finger('18,-24 24,-84 28,-120', [32, 28, 21]),
          finger('46,-10 66,-56 78,-90', [28, 24, 18]),
          finger('-44,58 -92,34 -116,2', [34, 29, 22]),
        ),
      ),
      // Eyes, nose and mouth.
      [-1, 1]
        .map(
          s =>
            oval(s * 25 + 2, 6, 14, 17, '#efe2cc') +
            oval(s * 25 - 2, 9, 6, 8, '#2a1420') +
            oval(s * 25 - 5, 5, 2, 2.4, '#ffffff'),
        )
        .join(''),
      line('M0 22Q-8 34 2 36', '#efe2cc', 5),
      line('M-26 54Q2 72 32 50', '#efe2cc', 8),
      // Dirt of a long journey.
      blend(
        'multiply',
        0.5,
        patchy({ grain: 60, cover: 0.4, edge: 3, seed: 9 }, rect(-150, -150, 300, 300, '#a8805a')),
      ),
    ) +
    many(12, i => {
      const a = -0.8 + (i / 11) * 1.6
      return line(
        `M${a * 26} -132Q${a * 52} -158 ${a * 74 + r() * 14} ${-176 - r() * 26}`,
        ['#f4d488', '#c8903f'][i % 2]!,
        3.4 + r() * 2,
      )
    })
  )
}

/** A crab on a stick, about 110 wide. */
const supper = () =>
  many(2, s =>
    group(
      `scale(${s ? -1 : 1} 1)`,
      many(3, i =>
        line(`M28 ${2 + i * 8}Q${54 + i * 2} ${-6 + i * 12} ${58 - i * 4} ${18 + i * 10}`, '#c84a24', 6),
      ),
      line('M26-8Q52-14 50-34', '#d8562c', 9),
      round(fire, 3, shape(soft('40,-34! 34,-58 50,-70 54,-52! 62,-66 70,-50 60,-32'), '#e8683a')),
    ),
  ) +
  round(fire, 8, shape(soft('-40,0 -28,-20 0,-26 28,-20 40,0 24,20 0,25 -24,20'), '#e05a30')) +
  [-9, 9].map(x => line(`M${x}-22V-33`, '#c84a24', 3) + oval(x, -35, 4, 4, '#2a1420')).join('')

/** By night in a cave, a volleyball with a face in a red handprint and straw for hair sits at the fire like a guest; a bearded castaway, of whom we see hand and shadow, offers it a roasted crab. */
export default function supperForTwo(): string {
  const r = dice(2000),
    skin = '#c87f56',
    warm: Glow = { ...fire, from: 20 },
    mouth = soft('700,-20! 690,70 730,150 800,214 880,238 980,240! 980,-20!')
  // The shadow of somebody who has not seen a barber for four years.
  const wild = (at: string, w: number) =>
      shape(ribbon(points(at), [w, w * 0.8, w * 0.45, 1], 12, true), '#1c0c20'),
    shadow =
      shape(
        soft(
          '20,560! 30,470 70,410 122,380! 100,300 84,200 104,110 160,66 226,64 264,92 276,128 276,150! 300,178 314,200 290,206! 296,214 292,220! 300,228 280,260 250,340! 300,400 330,470 344,560!',
        ),
        '#1c0c20',
      ) +
      // Hair that flies from the crown to the neck, a beard down to the chest.
      many(12, i => {
        const t = i / 11,
          [x, y] = [200 - Math.sin(t * 2.2) * 116, 70 + t * 200]
        return wild(
          `${x + 20},${y} ${x - 12 - t * 10},${y + 14} ${x - 26 - t * 14 - r() * 10},${y + 44} ${x - 30 - t * 10},${y + 74 + r() * 24}`,
          44,
        )
      }) +
      many(10, i =>
        wild(
          `${232 + i * 6},${222 + (i % 3) * 4} ${250 + i * 9},${270 - i * 2} ${262 + i * 11},${330 - i * 6} ${258 + i * 12 + r() * 14},${392 - i * 12 + r() * 14}`,
          34,
        ),
      ) +
      wild('270,216 300,218 318,230 330,250', 18)
  return (
    // ---- rock, the sea outside ----
    rough({ grain: [120, 90], height: 1.7, from: 150, seed: 7, fine: 2 }, rect(0, 0, 960, 540, '#6a4438')) +
    clip(
      mouth,
      sky([0, '#10204c'], [0.4, '#3a6a9c']),
      stars(5, 90, 160),
      glow(850, 70, 130, '#cfe4ff', 0.7),
      oval(850, 70, 25, 25, '#f4f8ff'),
      sea(150, '#4a86b4', '#1c3a6a', '#dcecff', 850, 5, 90),
    ) +
    line(mouth, '#2a1828', 9, 'opacity=".7"') +
    glow(330, 400, 620, '#ff9a3a', 0.75) +
    blur(4, group('translate(30 -16)', fade(0.74, shadow))) +
    // Days scratched into the rock.
    many(4, i =>
      line(`M${424 + i * 34} 60v34m7-33v33m7-34v34m-20-10l26-16`, '#ffd8a0', 2.6, 'opacity=".55"'),
    ) +
    // ---- floor ----
    rough(
      { grain: [150, 40], height: 1.2, from: 200, seed: 3 },
      shape(soft('-20,452! 200,436 420,446 640,430 980,446! 980,560! -20,560!'), '#7a4c34'),
    ) +
    haze(380, 480, 420, 90, '#ffb04a', 0.6) +
    // ---- the guest on a stump ----
    blur(10, oval(690, 470, 190, 26, '#160a1c', 'opacity=".7"')) +
    rough(
      { grain: [90, 40], height: 0.8, from: 170, seed: 12, fine: 2 },
      round(
        fire,
        12,
        shape(
          soft('524,430 560,402 640,392 720,394 790,404 824,440 838,486 780,508 660,514 540,506 506,476'),
          '#9a6a50',
        ),
      ),
    ) +
    blur(5, oval(690, 410, 104, 16, '#1c0c20', 'opacity=".7"')) +
    group('translate(676 282) rotate(-5) scale(.9)', friend()) +
    // ---- fire ----
    glow(372, 430, 190, '#ffcf6a', 0.9) +
    blaze(points('372,492 378,420 364,322'), [128, 112, 8], {
      seed: 6,
      lick: 52,
      count: 4,
      colors: ['#e8481c', '#ff8a24', '#ffc84a', '#fff6c8'],
    }) +
    many(4, i => {
      const [x1, y1, x2, y2] = [
        [268, 506, 470, 474],
        [276, 474, 482, 508],
        [322, 522, 430, 518],
        [300, 494, 448, 496],
      ][i]! as [number, number, number, number]
      return (
        round(
          fire,
          6,
          shape(
            ribbon(
              [
                [x1, y1],
                [(x1 + x2) / 2, (y1 + y2) / 2 + 3],
                [x2, y2],
              ],
              [24, 23, 20],
              8,
            ),
            ['#7a4430', '#6a3a2c', '#8a5034', '#5a2c24'][i]!,
          ),
        ) +
        oval(x1 - 1, y1, 8, 11, '#e8a86a') +
        oval(x1 - 1, y1, 4, 6, '#b87848')
      )
    }) +
    many(30, () => {
      const y = r() * 420
      return oval(
        372 + (r() - 0.5) * (440 - y) * 0.7,
        y,
        1.4 + r() * 2.4,
        1.4 + r() * 2.4,
        r() < 0.5 ? '#ffd88a' : '#ff8a3a',
      )
    }) +
    // The one parcel that stays closed.
    blur(6, oval(886, 512, 74, 12, '#160a1c', 'opacity=".7"')) +
    round(fire, 5, shape('M826 440L932 446L930 514L830 512Z', '#c89a68')) +
    shape('M826 440L848 424L944 428L932 446Z', '#e0b884') +
    shape('M872 443L892 426H904L886 444L885 513H872Z', '#f0d8a8', 'opacity=".8"') +
    many(2, i =>
      group(
        `translate(${i ? 893 : 863} 486) scale(${i ? 1 : -1} 1)`,
        shape(
          'M0 8Q4-18 26-26Q24-14 18-8Q24-8 24-6Q18 2 12 2Q16 4 14 6Q8 10 0 8Z',
          '#b8602c',
          'opacity=".8"',
        ),
      ),
    ) +
    // ---- the host ----
    line('M214 372L560 262', '#3a2024', 9) +
    line('M214 370L560 260', '#c8844a', 3) +
    group('translate(520 274) rotate(-8) scale(.8)', supper()) +
    round(warm, 12, shape(ribbon(points('-40,470 50,440 132,402'), [104, 92, 62], 18), skin)) +
    round(
      warm,
      8,
      shape(
        'M-40 400L30 376L44 396L58 380L66 420L84 424L76 450L94 470L70 484L72 508L50 500L40 530L-40 560Z',
        linear(-40, 400, 100, 520, [0, '#3a466a'], [1, '#8a94a8']),
      ),
    ) +
    round(warm, 5, shape(ribbon(points('104,414 140,398'), [74, 66], 6), '#c8bca8')) +
    line('M104 392l20 42M116 386l20 42', '#7a6a70', 2.4, 'opacity=".7"') +
    group('translate(126 404) rotate(-20) scale(1.06)', pinch(warm, skin, { closed: true })) +
    vignette(0.6, '#0c0618')
  )
}
