import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const morning: Glow = { from: 292, sun: '#fffbd0', shade: '#2a2a6a', lit: 0.8, dim: 0.65 },
  fur: Glow = { ...morning, shade: '#c8581f', dim: 0.6 },
  yellow = '#ffd42a',
  ink = '#2a1c34'

/** After the thunderstorm a boy in a red cap and his yellow companion, a tail like a lightning bolt, ears with black tips, look up from behind at a golden bird that flies over the rainbow; the boy has lifted a red and white ball to it. */
export default function birdOverTheRainbow(): string {
  const bands = ['#ff5a6a', '#ff9a4a', '#ffe05a', '#6ae07a', '#4ac0ff', '#8a7aff']
  const heaven =
    sky([0, '#2a6ac0'], [0.4, '#6ac4ec'], [0.72, '#e8fbe0']) +
    glow(590, 110, 420, '#fff6b8', 0.95) +
    // The storm draws off to both sides.
    cloud(60, 120, 420, '#9aa8d8', '#4a5494', 4) +
    cloud(900, 90, 420, '#a8b4e0', '#4a5494', 7) +
    cloud(930, 250, 300, '#d8e0f8', '#7a88c4', 9) +
    blur(
      3,
      ...bands.map(
        (c, i) =>
          `<circle cx="470" cy="560" r="${452 - i * 15}" fill="none" stroke="${c}" stroke-width="16" opacity=".62"/>`,
      ),
    ) +
    many(9, i => shape(`M590 90L${-180 + i * 180} 600L${-110 + i * 180} 600Z`, '#ffffff', 'opacity=".1"'))
  const feather = (x: number, y: number, turn: number, l: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape(soft(`0,-6! ${l * 0.5},-11 ${l},0! ${l * 0.5},9 0,6!`), c),
    )
  const bird =
    glow(598, 88, 130, '#fff2a0', 1) +
    group(
      'translate(598 92) rotate(-14) scale(.86)',
      many(5, i =>
        feather(
          -26,
          4,
          150 + i * 13,
          78 - i * 5,
          ['#ff7a3a', '#ffb83a', '#6ad08a', '#ffb83a', '#ff7a3a'][i]!,
        ),
      ),
      many(6, i => feather(4, -4, -128 + i * 17, 96 - i * 9, i % 2 ? '#ffc83a' : '#ff9a2e')),
      many(6, i => feather(10, 0, -66 + i * 16, 92 - i * 8, i % 2 ? '#ffe06a' : '#ffb02e')),
      round(
        { ...morning, shade: '#e8581f' },
        5,
        shape(soft('-34,6! -10,-12 20,-12 44,-20 56,-18 70,-10! 56,-6 46,4 16,14 -10,14'), '#ffd24a'),
      ),
      shape(soft('44,-18! 36,-36 46,-30! 52,-42 54,-18!'), '#ff7a3a'),
      oval(52, -12, 2.4, 2.4, ink),
    )
  const land =
    shape(soft('-20,400! 140,350 320,380 500,352 700,384 860,350 980,380! 980,560! -20,560!'), '#8ad0a0') +
    many(9, i => foliage(30 + i * 112, 400 - (i % 2) * 10, 60, 32, '#5ab87a', i)) +
    rect(0, 410, W, 140, linear(0, 410, 0, 540, [0, '#7ae06a'], [1, '#2a9a5a'])) +
    grass(5, 470, 44, '#3aa85a', 190) +
    scatter(8, 60, r => {
      const [x, y] = [r() * W, 420 + r() * 110]
      return oval(x, y, 2, 2.6, '#ffffff', 'opacity=".9"')
    })

  // ---- the boy ----
  const vest = '#3a78d8',
    red = '#f0343c',
    boy =
      // The arm that lifts the ball.
      round(morning, 13, limb('190,470 96,420 104,300', [96, 76, 58], '#fff8f0')) +
      round(morning, 7, limb('104,304 106,262', [54, 50], '#f4c09a')) +
      round(morning, 14, shape(soft('210,420! 320,396 440,420! 520,456 560,560! 90,560! 130,456'), vest)) +
      round(morning, 10, limb('520,470 566,560', [92, 84], '#fff8f0')) +
      shape(soft('210,420! 320,396 440,420! 446,452 320,470 204,452!'), '#fffaf0') +
      round(morning, 11, shape(soft('200,492! 320,480 440,492! 452,560! 190,560!'), '#3a9a5a')) +
      line('M214 440L200 560M428 440L444 560', '#f8d05a', 13) +
      round(morning, 7, shape(soft('268,370! 372,370! 378,420 320,436 262,420'), '#f4c09a')) +
      round(morning, 7, oval(202, 310, 18, 27, '#f4c09a'), oval(438, 310, 18, 27, '#f4c09a')) +
      // Hair sticks out below the cap.
      round(
        { ...morning, shade: '#0c0828' },
        8,
        shape(
          soft(
            '196,270! 184,330 160,352! 200,356 190,388! 232,378 240,412! 274,390 300,418! 328,392 362,414! 376,384 416,396! 414,362 462,360! 446,330 446,270! 320,240',
          ),
          '#2a2038',
        ),
      )
  const cap =
    round(
      morning,
      19,
      shape(soft('192,286! 186,200 230,142 320,122 410,142 454,200 448,286! 320,312'), red),
    ) +
    round(morning, 8, shape(soft('192,262! 320,296 448,262! 450,292! 320,328 190,292!'), '#fff8f0')) +
    line(
      'M320 124Q316 200 320 300M250 142Q226 200 230 284M390 142Q414 200 410 284',
      dark(red, 0.35),
      3.4,
      'opacity=".6"',
    ) +
    round(morning, 4, oval(320, 124, 14, 8, '#fff8f0')) +
    // The opening with its strap.
    shape(soft('276,296! 280,262 320,248 360,262 364,296! 320,306'), '#2a2038') +
    line('M272 300Q320 314 368 300', '#fff8f0', 10)

  // ---- the ball ----
  const sphere = 'M46 194a62 62 0 1 0 124 0a62 62 0 1 0-124 0Z',
    ball =
      glow(108, 194, 150, '#ffffff', 0.8) +
      group(
        'rotate(-14 108 194)',
        round(
          { ...morning, lit: 1 },
          12,
          shape(sphere, '#fdfdff'),
          clip(sphere, rect(40, 126, 140, 64, '#f0303c')),
        ),
        clip(sphere, line('M40 196Q108 208 176 196', ink, 11)),
        oval(108, 202, 20, 20, ink),
        oval(108, 202, 13, 13, '#ffffff'),
        oval(82, 158, 17, 9, '#ffffff', 'opacity=".85" transform="rotate(-32 82 158)"'),
      ),
    glove =
      round(morning, 8, shape(soft('74,246 108,240 142,246 148,276 132,296 84,296 68,276'), '#3aa86a')) +
      [
        [66, 252, 44, 214],
        [88, 254, 84, 226],
        [112, 254, 114, 228],
        [146, 252, 172, 218],
      ]
        .map(
          ([x, y, tx, ty]) =>
            round(
              morning,
              5,
              limb(
                `${x},${y} ${(x! + tx!) / 2 + (x! - 108) * 0.14},${(y! + ty!) / 2} ${tx},${ty}`,
                [24, 22, 18],
                '#f4c09a',
              ),
            ) +
            round(
              morning,
              4,
              limb(`${x! * 0.8 + 21.6},${y! + 20} ${x! + (tx! - x!) * 0.1},${y! - 2}`, [27, 25], '#3aa86a'),
            ),
        )
        .join('')

  // ---- the companion on his shoulder ----
  const bolt =
      'M640 470L706 424L682 400L772 336L738 306L872 210L930 320L840 356L866 388L762 434L782 456L672 500Z',
    ear = (d: string, tip: string) =>
      round(fur, 9, shape(soft(d), yellow)) +
      round({ ...morning, shade: '#0c0828' }, 5, shape(soft(tip), ink))
  const body = soft(
      '584,320 648,330 690,380 702,450 680,510 630,540 540,540 492,508 476,450 490,380 524,332',
    ),
    skull = soft(
      '584,150 650,164 692,212 700,270 676,324 630,350 584,356 530,350 488,322 472,290 466,264 476,214 520,164',
    )
  const mate =
    round(fur, 10, shape(bolt, yellow)) +
    clip(bolt, shape('M620 480L700 410L730 440L660 520Z', '#a85a2a')) +
    line('M742 306L872 212L928 318', '#fff8b0', 4, 'opacity=".8"') +
    ear(
      '524,208! 470,150 436,84 430,30 450,18 500,56 556,122 584,186!',
      '430,66! 424,26 438,12 462,24 496,54! 476,78 452,80',
    ) +
    ear(
      '618,186! 640,120 684,62 734,28 748,44 734,100 696,160 656,212!',
      '690,58! 716,32 742,18 754,34 746,78! 724,80 704,72',
    ) +
    round(fur, 17, shape(body, yellow)) +
    // Two brown stripes on the back.
    clip(
      body,
      round(
        fur,
        4,
        shape(soft('506,410! 580,424 690,402! 700,424! 584,448 500,432!'), '#a85a2a'),
        shape(soft('498,466! 580,482 700,460! 700,484! 584,506 500,488!'), '#a85a2a'),
      ),
    ) +
    round(fur, 9, limb('500,400 462,430 440,420', [46, 40, 30], yellow)) +
    round(fur, 19, shape(skull, yellow)) +
    // Turned a little: one cheek, the tip of the nose, an eye.
    clip(
      skull,
      round(fur, 5, oval(498, 300, 25, 27, '#f0443a')),
      oval(484, 246, 14, 20, ink),
      oval(480, 238, 5, 6, '#ffffff'),
    ) +
    oval(465, 270, 5, 4, ink) +
    haze(584, 200, 70, 24, '#fff8c0', 0.4)
  const flash = (d: string) => line(d, '#fffbd0', 8, 'opacity=".6"') + line(d, '#ffffff', 3)
  return (
    heaven +
    bird +
    land +
    ball +
    boy +
    cap +
    glove +
    mate +
    flash('M716 250l22 16l-6 14l26 18M900 176l12-26l14 8l14-28M470 338l-16 10l4 10l-18 12') +
    scatter(6, 18, r => spark(640 + r() * 290, 150 + r() * 320, 4 + r() * 8, '#fffbe0')) +
    rect(0, 0, W, 540, radial(440, 180, 700, [0.55, '#1a2a6a', 0], [1, '#1a2a6a', 0.35])) +
    vignette(0.2, '#0c1444')
  )
}
