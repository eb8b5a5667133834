import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  cloud,
  glow,
  group,
  H,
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
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { sample, scatter, spark } from '../toon.ts'

const moonlight: Lamp = { from: [0.1, -0.99], rim: '#fff8d0', shade: '#3a1f78', edge: 1, depth: 0.5 }

/** Before an enormous moon a girl seen from behind lifts a wand amid whirling ribbons of light; her two tails of hair never end, and a black cat watches from the balcony rail. */
export default function ribbonsOfLight(): string {
  const [mx, my, R] = [500, 232, 214],
    gold = '#ffd45a'
  const moon =
    glow(mx, my, 460, '#ffb8e0', 0.9) +
    oval(mx, my, R, R, radial(mx - 50, my - 70, R * 1.5, [0, '#fffff0'], [0.6, '#fff0b0'], [1, '#ffc88a'])) +
    [
      [-110, -60, 34],
      [-70, 60, 22],
      [100, -110, 26],
      [128, 30, 40],
      [40, 130, 30],
      [-140, 30, 14],
      [20, -160, 16],
    ]
      .map(([x, y, s]) => oval(mx + x!, my + y!, s!, s! * 0.84, '#f4c88a', 'opacity=".4"'))
      .join('')

  /** A band of light that turns over in the air: wide, thin, wide again. */
  const band = (d: string, w: number, a: string, b: string) => {
    const way = points(d)
    return (
      blur(9, shape(ribbon(way, [4, w, 8, w * 1.2, 6, w, 3], 60), a, 'opacity=".6"')) +
      shape(
        ribbon(way, [2, w, w * 0.25, w * 1.2, w * 0.2, w, 1], 70),
        linear(200, 40, 800, 500, [0, a], [0.5, b], [1, a]),
      ) +
      shape(ribbon(way, [1, w * 0.3, 1, w * 0.3, 1, w * 0.3, 0.5], 70), '#ffffff', 'opacity=".75"')
    )
  }

  // ---- the girl, about 360 tall; 0, 0 lies between her feet ----
  const skin = '#ffdcc0',
    white = '#fffaff',
    tail = (d: string, widths: number[]) => {
      const way = points(d),
        strand = (k: number) => {
          const mid = sample(way, 26)
          return `M${mid.map(([x, y], i) => `${(x + Math.sin(i * 0.4) * k).toFixed(1)} ${(y + k * 0.5).toFixed(1)}`).join('L')}`
        }
      return (
        lit(moonlight, 3, shape(ribbon(way, widths, 60, true), gold)) +
        line(strand(4), '#fff2b0', 3) +
        line(strand(-5), '#d8944a', 2.2, 'opacity=".8"')
      )
    }
  const girl =
    lit(
      moonlight,
      3,
      // Legs: one stretched to the toe, the other bent.
      limb('14,-170 30,-96 24,-26', [36, 28, 16], skin),
      limb('-14,-170 -52,-120 -24,-62', [36, 28, 18], skin),
      limb('28,-92 25,-50 23,-18', [30, 26, 16], '#e8386a'),
      shape(soft('14,-24 32,-24 30,4 22,22! 14,2'), '#e8386a'),
      limb('-50,-118 -38,-88 -22,-60', [28, 25, 17], '#e8386a'),
      shape(soft('-32,-64 -16,-66 2,-44 4,-32! -18,-46'), '#e8386a'),
      // Arms in long gloves: the right one high with the wand.
      limb('-28,-268 -62,-240 -86,-260', [18, 15, 11], white),
      oval(-90, -264, 8, 8, white),
      limb('28,-268 52,-306 60,-352', [18, 15, 11], white),
    ) +
    lit(
      moonlight,
      3,
      shape(soft('-26,-176! -20,-216 -30,-274 0,-286 30,-274 20,-216 26,-176! 0,-170'), white),
      // Pleats fly out.
      shape(
        'M-22-206L22-206L74-158L52-164L48-146L28-160L16-142L0-158L-18-142L-28-160L-50-146L-52-164L-76-160Z',
        '#3a5ad8',
      ),
      shape(soft('-22,-212! 0,-206 22,-212! 24,-200! 0,-194 -24,-200!'), '#ffd8ec'),
      shape(soft('-30,-276! -34,-250 0,-232! 34,-250 30,-276! 0,-288'), '#3a5ad8'),
    ) +
    line('M-30-252L0-237L30-252', white, 2.6) +
    lit(
      moonlight,
      3,
      // The bow at her back.
      shape(soft('0,-200 -40,-224 -56,-204 -42,-184'), '#ff5a8a'),
      shape(soft('0,-200 40,-224 56,-204 42,-184'), '#ff5a8a'),
      limb('-4,-198 -22,-168 -18,-140', [10, 14, 18], '#ff7aa4'),
      limb('4,-198 26,-166 24,-136', [10, 14, 18], '#ff7aa4'),
      oval(0, -200, 8, 8, '#ff8ab0'),
      limb('0,-282 4,-298', [15, 15], skin),
      shape(soft('-24,-312 -28,-336 -8,-360 18,-358 34,-334 28,-310 14,-296 -10,-296'), gold),
    ) +
    line('M4-358Q2-326 4-298M-12-354Q-22-330-18-306M20-352Q28-330 22-308', '#e0a04a', 2.4) +
    [-24, 28]
      .map(
        x =>
          lit(moonlight, 2.4, oval(x, -356, 15, 14, '#ffdc6a')) +
          line(`M${x - 7}-356a7 7 0 1 1 7 7`, '#d8944a', 2.2) +
          oval(x + (x < 0 ? 5 : -5), -345, 4, 4, '#ff5a7a'),
      )
      .join('')
  const wand =
    glow(68, -404, 150, '#ffd0f0', 1) +
    lit(
      moonlight,
      2,
      line('M58-346L66-388', '#ff7ab0', 7),
      shape(soft('88,-436 60,-438 44,-414 54,-388 82,-384! 66,-398 66,-420 88,-436!'), '#ffe06a'),
    ) +
    spark(78, -410, 34, '#ffffff') +
    spark(78, -410, 16, '#fff0a0')

  // ---- the balcony and the cat ----
  const rail =
    lit(
      moonlight,
      3,
      rect(-10, 462, 980, 18, '#8a6ac8', 'rx="5"'),
      many(25, i =>
        shape(
          soft(
            `${4 + i * 40},480! ${-3 + i * 40},498 ${7 + i * 40},516 ${4 + i * 40},560! ${18 + i * 40},560! ${15 + i * 40},516 ${25 + i * 40},498 ${18 + i * 40},480!`,
          ),
          '#6a4aac',
        ),
      ),
    ) + line('M-10 464H970', '#fff0d8', 3)
  const cat =
    lit(
      moonlight,
      2.6,
      shape(ribbon(points('26,-8 60,12 64,44 44,58 52,76'), [15, 13, 11, 9, 5], 24, true), '#2a2050'),
      shape(soft('-34,4! -32,-34 -20,-66 8,-72 28,-46 36,-10 32,4!'), '#2a2050'),
      shape(
        soft('-40,-84 -40,-116 -32,-122 -14,-104 10,-104 28,-122 36,-114 34,-84 20,-62 -24,-62'),
        '#2a2050',
      ),
    ) +
    // It looks up at her; the crescent on its brow shines.
    line('M-14-95a9 9 0 1 0 12-2', '#ffe06a', 4) +
    glow(-6, -92, 26, '#ffe06a', 0.7) +
    oval(-22, -82, 6, 7, '#ff8a9a') +
    oval(12, -82, 6, 7, '#ff8a9a') +
    oval(-21, -83, 2.6, 5, '#2a1038') +
    oval(13, -83, 2.6, 5, '#2a1038') +
    line('M-5-72L-9-69M-5-72L-1-69M-40-74L-58-78M-40-70L-56-68M30-74L48-78M30-70L46-68', '#c8b0f0', 1.6)

  return (
    sky([0, '#241468'], [0.45, '#6a2fa8'], [0.85, '#ff8ac0']) +
    stars(5, 170, 400) +
    cloud(90, 210, 320, '#c88ae8', '#5a38b0', 3, 0.7) +
    cloud(900, 260, 340, '#d890e8', '#6a3fb4', 8, 0.7) +
    moon +
    blur(1, skyline(6, 452, 110, '#4a2f98', '#ffd8a0', 0.8)) +
    rect(-10, 430, 980, 130, linear(0, 430, 0, 480, [0, '#3f2790', 0], [1, '#3f2790'])) +
    // A red lattice tower between the roofs.
    line(
      'M176 460L200 300L224 460M184 410H216M190 370H210M180 440L214 410M220 440L186 410M200 300V276',
      '#ff6a7a',
      4,
    ) +
    band('40,420 150,300 330,330 470,420 650,440 800,330 900,150', 34, '#ff6ac0', '#ffc0f0') +
    tail('526,106 620,90 700,160 690,270 770,340 860,320 930,370', [16, 30, 30, 27, 22, 15, 2]) +
    tail('474,108 380,84 290,140 300,250 220,330 130,300 50,350', [16, 30, 30, 27, 22, 15, 2]) +
    group('translate(500 452) scale(.97)', girl, wand) +
    band('250,80 300,200 420,300 560,300 640,220 760,180 860,60', 26, '#ff8ad0', '#fff0ff') +
    scatter(8, 70, r => spark(r() * W, r() * 440, 2 + r() ** 3 * 17, r() < 0.5 ? '#ffffff' : '#ffd0f0')) +
    scatter(12, 12, r => {
      const x = 60 + r() * 840,
        y = 40 + r() * 370,
        s = 5 + r() * 9
      return shape(
        `M${x} ${y + s}C${x - s * 2} ${y - s * 0.6} ${x - s * 0.7} ${y - s * 1.5} ${x} ${y - s * 0.4}C${x + s * 0.7} ${y - s * 1.5} ${x + s * 2} ${y - s * 0.6} ${x} ${y + s}Z`,
        '#ff9ad0',
        'opacity=".85"',
      )
    }) +
    rail +
    group('translate(800 464) scale(1.12)', cat) +
    rect(0, 420, W, H - 420, linear(0, 420, 0, H, [0, '#1a0c4a', 0], [1, '#1a0c4a', 0.45])) +
    vignette(0.42, '#140840')
  )
}
