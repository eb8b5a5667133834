import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { crown, scatter, spark } from '../toon.ts'

const sunny: Lamp = { from: [0.35, -0.94], rim: '#fff8c0', shade: '#4a3a6a', edge: 1, depth: 0.42 }

/** Looking up an old oak: a stout little bear hangs from a blue balloon beside a hole that drips with honey, bees pour out, and on the ground a tiny piglet walks up and down under an open umbrella. */
export default function balloonAndBees(): string {
  const r = dice(60)
  // ---- the oak leans away above us ----
  const trunk = soft(
      '-20,560! 20,430 90,300 150,170 196,40 210,-30! 400,-30! 384,60 372,170 372,290 400,420 470,560!',
    ),
    bark = '#a8744a',
    bough = (d: string, w: number[]) => lit(sunny, 3, shape(ribbon(points(d), w, 30), bark)),
    oak =
      bough('330,130 430,70 540,44 660,58 760,30', [66, 46, 32, 22, 9]) +
      bough('200,120 110,80 30,90 -40,60', [60, 42, 30, 20]) +
      lit(sunny, 5, shape(trunk, linear(0, 0, 470, 0, [0, '#6a4440'], [0.5, bark], [1, '#e0b070']))) +
      clip(
        trunk,
        many(13, i =>
          line(
            `M${-10 + i * 38} 560Q${70 + i * 27} 330 ${180 + i * 17} -20`,
            i % 2 ? '#6a4038' : '#d8a468',
            5,
            'opacity=".45"',
          ),
        ),
        scatter(4, 20, q =>
          oval(60 + q() * 360, q() * 530, 12 + q() * 20, 5 + q() * 8, '#7ab04a', 'opacity=".55"'),
        ),
      )
  // ---- the hole, golden inside, honey running down the bark ----
  const hole =
    lit(sunny, 3, shape(soft('238,196 262,150 306,144 338,176 340,232 310,268 264,262 240,234'), '#c88a50')) +
    shape(
      soft('252,198 270,164 304,158 326,186 326,228 304,252 270,248 254,226'),
      radial(290, 226, 70, [0, '#ffc83a'], [0.5, '#b8601f'], [1, '#4a2030']),
    ) +
    glow(290, 226, 90, '#ffc83a', 0.7) +
    lit(
      sunny,
      2.4,
      shape(
        soft(
          '250,232! 270,246 300,250 330,234! 336,262 334,300 324,314 314,298 314,272! 302,270 302,338 292,356 282,338 282,272! 270,268 270,296 260,306 250,292',
        ),
        linear(0, 232, 0, 356, [0, '#ffe06a'], [1, '#f0981f']),
      ),
    ) +
    line('M258 250V286M290 264V332M324 252V296', '#fffbd8', 4, 'opacity=".8"')
  const bee = (x: number, y: number, s: number, turn: number) =>
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed()}) scale(${s.toFixed(2)})`,
      oval(-3, -10, 6, 9, '#ffffff', 'opacity=".85" transform="rotate(-20 -3 -10)"'),
      oval(6, -10, 5, 8, '#ffffff', 'opacity=".85" transform="rotate(24 6 -10)"'),
      oval(0, 0, 13, 9, '#ffc82a'),
      line('M-4-8V8M3-8V8', '#3a2434', 4),
      oval(10, -1, 5, 5, '#3a2434'),
      line('M-13 0h-5', '#3a2434', 2),
    )
  /** Dotted loops that a bee has flown. */
  const loop = (d: string) =>
    `<path d="${d}" fill="none" stroke="#fffbe0" stroke-width="2.6" stroke-dasharray="1 9" stroke-linecap="round" opacity=".9"/>`

  // ---- balloon and bear, both from below ----
  const [bx, by] = [590, 104],
    balloon =
      lit(
        sunny,
        4,
        shape(
          soft(
            `${bx},${by - 96} ${bx + 66},${by - 72} ${bx + 88},${by - 8} ${bx + 58},${by + 58} ${bx + 12},${by + 92}! ${bx - 12},${by + 92}! ${bx - 58},${by + 58} ${bx - 88},${by - 8} ${bx - 66},${by - 72}`,
          ),
          radial(bx + 26, by - 44, 160, [0, '#a8e4ff'], [0.4, '#4aa8f4'], [1, '#1f58b8']),
        ),
        shape(`M${bx - 9} ${by + 90}L${bx - 15} ${by + 106}H${bx + 15}L${bx + 9} ${by + 90}Z`, '#3a88d8'),
      ) +
      shape(
        soft(
          `${bx + 34},${by - 74} ${bx + 62},${by - 48} ${bx + 68},${by - 14} ${bx + 58},${by - 16} ${bx + 48},${by - 46}`,
        ),
        '#ffffff',
        'opacity=".75"',
      )
  const honey = '#e8a83f',
    bear =
      lit(
        sunny,
        3.4,
        // Soles first: that is how one sees him from down here.
        limb('-30,60 -48,104 -44,134', [50, 46, 42], honey) + limb('30,60 52,98 54,126', [50, 46, 42], honey),
        shape(soft('-70,146 -62,122 -34,120 -20,142 -32,164 -60,164'), light(honey, 0.2)) +
          shape(soft('30,138 40,114 68,112 82,134 72,156 44,158'), light(honey, 0.2)),
        shape(soft('-64,40 -70,76 -40,104 40,104 70,76 64,40 0,20'), honey),
        limb('-40,-26 -82,-10 -104,-36', [38, 34, 28], '#d8403f'),
        limb('-100,-32 -114,-50', [28, 26], honey),
        limb('38,-30 70,-84 50,-134', [38, 34, 28], '#d8403f'),
        shape(shag('-60,60 -66,10 -50,-36 50,-36 66,10 60,60 0,74', 2, 50), '#e8484a'),
      ) +
      line('M-62 54Q0 78 62 54', '#a82a3a', 4) +
      lit(sunny, 2.4, limb('50,-134 44,-152', [28, 28], honey)) +
      lit(
        sunny,
        3.4,
        oval(-56, -108, 19, 19, honey) + oval(26, -128, 19, 19, honey),
        shape(
          soft('-74,-62 -66,-100 -34,-122 8,-120 36,-94 38,-56 12,-28 -44,-28'),
          radial(-10, -96, 100, [0, '#ffd888'], [0.5, honey], [1, '#b87830']),
        ),
      ) +
      hairs(4, 26, [-56, -108, 76, 60], honey, 10) +
      oval(-50, 144, 11, 9, '#b87830', 'opacity=".6"') +
      oval(58, 136, 11, 9, '#b87830', 'opacity=".6"')

  // ---- the piglet with the umbrella ----
  const pink = '#ffb0b8',
    piglet =
      lit(
        sunny,
        2.4,
        limb('-12,-18 -20,-2', [15, 13], pink) + limb('12,-18 18,-6', [15, 13], pink),
        shape(soft('-27,-14! -28,-44 -18,-66 18,-66 28,-44 27,-14! 0,-6'), '#6aa86a'),
        limb('20,-56 40,-60 46,-84', [13, 12, 10], '#6aa86a') + oval(47, -90, 7, 7, pink),
        limb('-20,-56 -38,-46 -46,-30', [13, 12, 9], '#6aa86a'),
        shape(soft('-22,-106 -36,-146 -26,-148 -8,-116'), pink) +
          shape(soft('22,-106 32,-148 22,-148 6,-116'), pink),
        shape(soft('-30,-84 -28,-110 0,-122 28,-110 30,-84 16,-64 -16,-64'), pink),
      ) + many(3, i => line(`M-26 ${-50 + i * 14}Q0 ${-42 + i * 14} 26 ${-50 + i * 14}`, '#3f7a4a', 4)),
    umbrella =
      lit(
        sunny,
        3,
        line('M0 44V-66Q0-70 0-74', '#7a4a38', 5),
        shape(
          soft(
            '-104,-30! -88,-84 -44,-116 0,-124 44,-116 88,-84 104,-30! 88,-44 70,-32! 52,-46 35,-32! 18,-46 0,-32! -18,-46 -35,-32! -52,-46 -70,-32! -88,-44',
          ),
          linear(-104, 0, 104, 0, [0, '#c8304a'], [0.6, '#f0584a'], [1, '#ffa07a']),
        ),
        line('M0-124V-138', '#7a4a38', 5),
      ) +
      line(
        'M0-122Q-30-90-35-34M0-122Q30-90 35-34M-4-122Q-66-100-70-34M4-122Q66-100 70-34',
        '#fff0d0',
        2.4,
        'opacity=".7"',
      )

  return (
    sky([0, '#4ab0f0'], [0.5, '#b8e8fa'], [0.85, '#fffbd8']) +
    glow(690, 70, 420, '#fffff0', 0.95) +
    cloud(800, 250, 330, '#ffffff', '#a8d4f0', 5) +
    cloud(500, 330, 230, '#ffffff', '#b0dcf4', 8, 0.8) +
    crown(2, 800, 440, 260, 150, '#8ac85a') +
    crown(4, 560, 460, 220, 110, '#9ad068') +
    crown(12, 940, 400, 170, 170, '#70b850') +
    shape(
      soft('300,500! 480,474 680,470 860,480 980,494! 980,560! 300,560!'),
      linear(0, 470, 0, H, [0, '#d8f070'], [1, '#5aa848']),
    ) +
    oak +
    hole +
    crown(6, 60, 34, 300, 130, '#6ab048') +
    crown(8, 330, -14, 360, 110, '#78bc50') +
    crown(11, 780, 4, 250, 90, '#80c458') +
    line(`M${bx} ${by + 86}Q${bx - 4} ${by + 120} ${bx + 8} ${by + 150}`, '#ffffff', 3) +
    group(`translate(${bx} ${by}) scale(.84) translate(${-bx} ${-by})`, balloon) +
    blur(6, oval(566, 520, 74, 9, '#3f7a3a', 'opacity=".45"')) +
    group('translate(560 340) rotate(-5) scale(.82)', bear) +
    // Bees: a river out of the hole, some already round his ears.
    loop('M330 200Q400 150 430 210T500 250Q460 190 420 250T380 330') +
    loop('M640 300Q720 260 730 340T660 380Q690 420 740 400') +
    many(15, i => {
      const t = i / 14
      return bee(
        338 + t * 150 + (r() - 0.5) * 40,
        190 + Math.sin(t * 6) * 36 + t * 60 + (r() - 0.5) * 30,
        0.7 + r() * 0.5,
        (r() - 0.5) * 60,
      )
    }) +
    [
      [650, 296, 1.2, 160],
      [684, 372, 1, 200],
      [740, 396, 1.1, 180],
      [452, 330, 1.2, -20],
      [470, 420, 1, 20],
      [236, 300, 1, 60],
      [222, 170, 0.9, 200],
      [640, 200, 0.8, 140],
    ]
      .map(([x, y, s, t]) => bee(x!, y!, s!, t!))
      .join('') +
    blur(5, oval(776, 522, 60, 8, '#3f7a3a', 'opacity=".6"')) +
    group('translate(776 520) scale(1.1)', piglet) +
    group('translate(828 398) rotate(9) scale(1.02)', umbrella) +
    group(
      'translate(420 508)',
      lit(
        sunny,
        2.4,
        shape(
          soft('-32,20! -38,-10 -26,-34 26,-34 38,-10 32,20!'),
          linear(-36, 0, 36, 0, [0, '#c87a48'], [0.5, '#f0a868'], [1, '#a85a3a']),
        ),
        shape(soft('-30,-34 0,-44 30,-34 30,-26 -30,-26'), '#e0985a'),
      ),
      shape(soft('-26,-36 0,-42 26,-36 28,-22 20,-8 12,-24 -4,-26 -10,0 -18,-22'), '#ffc83a'),
    ) +
    grass(7, 552, 36, dark('#5aa848', 0.2), 130) +
    scatter(9, 26, q => spark(q() * W, q() * 460, 3 + q() * 8, '#fffff0', 'opacity=".9"')) +
    vignette(0.3, '#2a3a4a')
  )
}
