import type { Lamp } from '../actors.ts'
import { shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  cloud,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { eye, scatter } from '../toon.ts'

/** On the ridge of an old Korean roof a shaggy little goblin with one horn offers a persimmon to a young woman in a hanbok; its blue will-o'-the-wisps light them, the moon stands behind. */
export default function persimmonOnTheRoof(): string {
  const lamp: Lamp = { from: [0, -1], rim: '#fff0c8' },
    moon: Glow = { from: 280, sun: lamp.rim, shade: '#0c1440', lit: 0.7, dim: 0.85 },
    cheek: Glow = { ...moon, shade: '#7a3a6a', dim: 0.5 }
  const flame = (x: number, y: number, s: number) =>
    glow(x, y, s * 3.4, '#3ac8ff', 0.65) +
    group(
      `translate(${x} ${y}) scale(${s / 30})`,
      shape(soft('0,30 -22,18 -24,-6 -10,-26 -2,-56! 8,-34 24,-12 22,18'), '#2a8af0'),
      shape(soft('0,28 -14,16 -15,-2 -4,-16 2,-34! 8,-18 15,-2 13,16'), '#7ae0ff'),
      shape(soft('0,24 -7,14 -5,2 1,-8! 7,2 7,14'), '#f4ffff'),
      oval(-6, 8, 2.2, 3.4, '#14408a'),
      oval(6, 8, 2.2, 3.4, '#14408a'),
    )
  // ---- the roof: a swung ridge, rows of round tiles that run down to us ----
  const ridgeY = (x: number) => 398 - 74 * ((x - 480) / 480) ** 2 * (Math.abs(x - 480) / 480),
    slope = `M-20 ${ridgeY(0)}${many(25, i => `L${i * 40} ${ridgeY(i * 40)}`)}L980 ${ridgeY(960)}V560H-20Z`,
    roof =
      shape(slope, linear(0, 380, 0, 540, [0, '#34508a'], [1, '#141c48'])) +
      many(27, i => {
        const x = (i - 13) * 37 + 480,
          foot = 480 + (x - 480) * 1.5,
          top = ridgeY(x)
        return (
          shape(
            `M${x - 10} ${top}L${foot - 16} 560H${foot + 16}L${x + 10} ${top}Z`,
            linear(x - 12, 0, x + 14, 0, [0, '#6a8ac8'], [0.4, '#46629c'], [1, '#1c2a5c']),
          ) +
          many(5, k => {
            const t = (k + 1) / 6,
              px = x + (foot - x) * t,
              py = top + (560 - top) * t,
              w = 10 + 6 * t
            return line(`M${px - w} ${py}Q${px} ${py + 6} ${px + w} ${py}`, '#10183c', 2.4)
          })
        )
      }) +
      // The ridge itself: courses of flat tiles, a row of round ends.
      many(4, k =>
        line(
          `M-20 ${ridgeY(0) + 12 - k * 9}${many(49, i => `L${i * 20} ${(ridgeY(i * 20) + 12 - k * 9).toFixed(1)}`)}`,
          ['#1c2a5c', '#5a7ab8', '#2c4076', '#88a8e0'][k]!,
          10,
        ),
      ) +
      many(31, i => {
        const x = i * 32
        return oval(x, ridgeY(x) + 18, 9, 9, '#5a7ab8') + oval(x, ridgeY(x) + 18, 4.6, 4.6, '#22326a')
      })
  const fur = '#3a9a84'
  /** The goblin sits and leans over; its feet dangle over the tiles. */
  const goblin = group(
    'translate(300 372)',
    blur(8, oval(6, 18, 110, 13, '#080c2c', 'opacity=".6"')),
    // A club with studs lies beside it.
    group(
      'translate(-118 -6) rotate(-58)',
      round(moon, 6, shape(soft('-16,-66 0,-84 16,-66 18,-20 9,50! -9,50! -18,-20'), '#a8643a')),
      many(9, i => oval(-9 + (i % 3) * 9, -62 + Math.floor(i / 3) * 19, 3.2, 3.2, '#ffd890')),
    ),
    ...[-1, 1].map(s =>
      round(
        moon,
        7,
        shape(
          soft(`${s * 22},-10! ${s * 66},-14 ${s * 72},18 ${s * 60},50! ${s * 36},50! ${s * 40},18`),
          dark(fur, 0.15),
        ),
        shape(soft(`${s * 32},44! ${s * 64},42 ${s * 80},56 ${s * 72},68 ${s * 30},66`), '#f0b06a'),
      ),
    ),
    round(moon, 16, shape(shag('0,-168 62,-140 92,-70 80,2 0,22 -80,2 -92,-70 -62,-140', 13, 74, 0.6), fur)),
    // Trousers of patchwork, tied with a rope.
    round(moon, 8, shape(soft('-82,-22! 0,-8 82,-22! 84,10 40,30 0,18 -40,30 -84,10'), '#c8503c')),
    shape('M20-12L50-18L54 14L26 18Z', '#f0b84a'),
    line('M22-8L30-6M50-14L44-10M52 8L46 8', '#5a2430', 2.4),
    line('M-82-24Q0-8 82-24', '#e8d098', 8),
    // Head: broad, with one horn, ears like leaves.
    ...[-1, 1].map(s =>
      round(
        moon,
        6,
        shape(
          soft(`${s * 60},-192! ${s * 116},-224 ${s * 132},-208 ${s * 112},-176 ${s * 66},-160!`),
          '#f0b06a',
        ),
      ),
    ),
    round(
      moon,
      13,
      shape(
        shag('0,-268 58,-252 84,-204 74,-152 32,-126 -32,-126 -74,-152 -84,-204 -58,-252', 11, 66, 0.4),
        fur,
      ),
    ),
    round(cheek, 10, shape(both('0,-228 46,-232 62,-196 52,-152 20,-136 0,-134'), '#f0b06a')),
    round(moon, 6, shape(soft('-20,-256! -26,-300 0,-338! 12,-300 22,-256! 0,-246'), '#fff0c8')),
    line('M-20-270Q0-262 19-270M-21-286Q0-278 15-286M-17-302Q-2-296 11-302', '#c8945a', 2.6),
    eye(-24, -196, 17, 0.85, -0.1, '#2a5a3c', 0.62),
    eye(28, -196, 17, 0.85, -0.1, '#2a5a3c', 0.62),
    line('M-44-222Q-26-234-8-220M12-220Q30-234 48-222', dark(fur, 0.4), 7),
    round(moon, 5, oval(6, -174, 15, 12, '#e8904a')),
    shape(soft('-30,-158! 4,-148 38,-160! 28,-140 4,-134 -20,-140'), '#7a2438'),
    shape('M-14-154L-7-142L-1-152ZM14-152L20-143L26-156Z', '#fff8ec'),
    oval(-46, -172, 11, 8, '#f0705a', 'opacity=".5"'),
    oval(54, -172, 10, 8, '#f0705a', 'opacity=".5"'),
    // The arm with its gift.
    round(moon, 8, shape(shag('-70,-110 -102,-70 -96,-20 -76,-12 -62,-30 -54,-88', 7, 34, 0.6), fur)),
    round(moon, 5, shape(soft('-98,-24 -76,-28 -62,-16 -66,2 -84,8 -100,-4'), '#f0b06a')),
    round(moon, 8, shape(shag('52,-112 104,-92 152,-108 164,-90 150,-72 100,-58 50,-66', 7, 40, 0.6), fur)),
    round(moon, 5, shape(soft('150,-108! 174,-112 200,-104 214,-96 206,-84 180,-76 154,-76!'), '#f0b06a')),
  )
  const persimmon = group(
    'translate(500 250)',
    glow(0, 0, 70, '#ff9a3a', 0.5),
    round(moon, 7, oval(0, 0, 29, 25, '#ff7a28')),
    shape(soft('0,-28 8,-20 26,-20! 10,-14 0,-10 -10,-14 -26,-20! -8,-20'), '#4a8a4a'),
    line('M0-24V-34', '#6a4a2c', 4),
    oval(-10, -6, 5, 3.4, '#fff0c8', 'opacity=".8"'),
  )
  // ---- the woman sits sideways and looks at the gift: wide skirt, short jacket, a long plait ----
  const lady = group(
    'translate(664 378)',
    blur(8, oval(0, 16, 140, 13, '#080c2c', 'opacity=".6"')),
    round(
      moon,
      16,
      shape(
        soft('-34,-142! 34,-142! 74,-92 118,-26 134,18! 40,34 -70,30 -136,12! -108,-50 -66,-84'),
        '#e8487a',
      ),
    ),
    many(9, i =>
      line(
        `M${-26 + i * 6.6}-138Q${-70 + i * 18}-70 ${-118 + i * 30} ${12 + (i % 2) * 9}`,
        '#8a1c54',
        2.4,
        'opacity=".6"',
      ),
    ),
    round(
      moon,
      9,
      shape(soft('-38,-136! -42,-190 -26,-214 0,-220 28,-214 44,-186 38,-136! 0,-128'), '#fff2d8'),
    ),
    shape(soft('-16,-214! 4,-172 22,-214! 12,-214 3,-190 -6,-214'), '#e8487a'),
    line('M2-174Q-12-140-6-100M4-174Q12-140 16-110', '#e8487a', 7),
    // Sleeve and hand reach for it.
    round(
      moon,
      8,
      shape(soft('26,-204! 44,-182 28,-146 -24,-120 -92,-126! -96,-154! -44,-160 -6,-176'), '#fff2d8'),
    ),
    shape('M-94-154L-104-153L-101-126L-91-126Z', '#7a4ac8'),
    round(cheek, 4, shape(soft('-102,-148! -128,-150 -142,-142 -134,-132 -104,-128!'), '#f4c4a0')),
    // Head in profile, turned to the left; a ribbon ends the plait.
    round(moon, 8, shape(soft('40,-246! 62,-208 62,-150 50,-96! 34,-96! 38,-150 28,-206!'), '#1c1434')),
    many(7, i => line(`M${42 + (i % 2)} ${-214 + i * 17}q8 8 18 2`, '#5a4a80', 2.4)),
    shape('M32-98H54L66-58L46-72L28-56Z', '#e8484a'),
    round(moon, 4, shape(soft('-8,-232! 18,-232! 18,-202! -6,-202!'), '#e8b490')),
    round(
      cheek,
      8,
      shape(
        soft(
          '4,-314 -26,-306 -38,-284 -37,-268 -45,-256 -37,-250! -39,-243 -36,-238 -35,-228 -20,-222 4,-232 28,-256 28,-294',
        ),
        '#f4c4a0',
      ),
    ),
    round(
      moon,
      8,
      shape(
        soft('-34,-288! -26,-314 6,-326 38,-310 46,-272 38,-232 22,-224! 14,-246 10,-272 -6,-294!'),
        '#1c1434',
      ),
    ),
    line('M-22-302Q8-318 34-296M-12-298Q16-306 36-276', '#5a4a80', 2.4),
    oval(-25, -268, 3, 4.6, '#1c1434'),
    line('M-34-271Q-26-278-16-271', '#1c1434', 2.6),
    line('M-35-284Q-26-289-16-284', '#3a2848', 2.8),
    line('M-37-240Q-30-236-24-242', '#c8384c', 3.4),
    oval(-15, -252, 8, 6, '#f0705a', 'opacity=".4"'),
  )
  const palace = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      shape('M-70 0V-40H70V0Z', dark(c, 0.25)),
      many(6, i => shape(`M${-58 + i * 21}-6V-32H${-46 + i * 21}V-6Z`, '#ffc86a', 'opacity=".85"')),
      shape(soft('-112,-50! -66,-52 -40,-78! 40,-78! 66,-52 112,-50! 96,-36 -96,-36'), c),
      line('M-44-79H44', light(c, 0.3), 5),
    )
  return (
    sky([0, '#0c1248'], [0.5, '#2c3a8c'], [1, '#7a6ab8']) +
    stars(64, 120, 260) +
    glow(486, 158, 330, '#ffe0a8', 0.5) +
    oval(486, 158, 118, 118, '#ffeec0') +
    oval(450, 130, 26, 20, '#f0d498', 'opacity=".6"') +
    oval(524, 196, 34, 24, '#f0d498', 'opacity=".6"') +
    oval(514, 108, 13, 10, '#f0d498', 'opacity=".6"') +
    cloud(160, 120, 240, '#8a8ad8', '#4a4a9c', 5, 0.8) +
    cloud(850, 100, 230, '#8a8ad8', '#4a4a9c', 12, 0.8) +
    ridge(9, 324, 70, '#3c4a94', '#5a5aa4') +
    palace(120, 340, 0.8, '#2c3a7c') +
    palace(842, 338, 0.9, '#2c3a7c') +
    palace(480, 362, 0.8, '#34448c') +
    haze(480, 380, 600, 50, '#8a7ac8', 0.7) +
    roof +
    goblin +
    lady +
    persimmon +
    flame(92, 200, 25) +
    flame(170, 92, 18) +
    flame(842, 214, 24) +
    flame(778, 76, 17) +
    flame(480, 452, 22) +
    // A persimmon branch reaches in above, leaves fall.
    line('M970 20Q860 44 790 14M900 36Q880 60 860 66', '#241a3c', 9) +
    many(
      4,
      i =>
        oval(800 + i * 44, 34 + (i % 2) * 34, 14, 12, '#f0703a') +
        oval(796 + i * 44, 30 + (i % 2) * 34, 4, 3, '#ffe0a8'),
    ) +
    scatter(5, 16, q =>
      group(
        `translate(${(q() * 960).toFixed()} ${(q() * 480).toFixed()}) rotate(${(q() * 360).toFixed()})`,
        shape('M-9 0Q0-7 9 0Q0 7-9 0Z', q() < 0.5 ? '#f0904a' : '#d8485a', 'opacity=".85"'),
      ),
    ) +
    vignette(0.4, '#060828')
  )
}
