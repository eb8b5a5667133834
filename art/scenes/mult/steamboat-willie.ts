/*
 * Composes one black-and-white cartoon picture as a string of SVG markup, without input or random
 * state of its own. Small helpers return fragments in local coordinates, larger constants join
 * these into steamer, cow, mouse and music, and the final return stacks the layers. Later text
 * paints over earlier text, so the order of joining decides what hides what. Sticks, teeth and
 * music share picture coordinates, so moving one of them means moving the others.
 */
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  cloud,
  foliage,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { worn } from '../surface.ts'
import { scatter } from '../toon.ts'

/**
 * The base light; a spread with one changed field makes variants, such as dim 0.35 for the smoke
 * or lit 1 for metal. The variant with the greyer sun serves the mouse's near-black parts.
 */
const noon: Glow = { from: 230, sun: '#ffffff', shade: '#14101c', lit: 0.8, dim: 0.7 },
  black: Glow = { ...noon, sun: '#c8c4d0', lit: 0.55 },
  ink = '#16121c'

/** In black and white on the deck of a river steamer: a mouse with round ears and short trousers, seen from behind, plays with two sticks on the teeth of an astonished cow; notes fly, the funnels puff in time, and in the wheelhouse the wheel turns by itself. */
export default function playedOnTheTeeth(): string {
  // The water rectangle comes after the bank and trees, so it cuts them off cleanly at y 330. Each
  // glint draws from r in the order x, y, width, colour; another order would give another pattern.
  const river =
    rect(0, 0, W, H, linear(0, 0, 0, 330, [0, '#9a98a4'], [1, '#f4f2f0'])) +
    cloud(420, 130, 300, '#ffffff', '#c8c6d0', 4) +
    cloud(860, 90, 260, '#ffffff', '#b8b6c4', 8) +
    shape(soft('-20,330! 160,270 340,300 520,262 720,302 980,270! 980,350! -20,350!'), '#a8a6b0') +
    many(9, i => foliage(250 + i * 84, 312 - (i % 3) * 7, 50, 32, '#7a7884', i)) +
    rect(0, 330, W, 80, linear(0, 330, 0, 400, [0, '#e8e6ec'], [1, '#8a8894'])) +
    scatter(5, 60, r =>
      oval(r() * W, 336 + r() * 60, 14 + r() * 34, 1.6, r() < 0.6 ? '#ffffff' : '#6a6874', 'opacity=".6"'),
    )

  // ---- the steamer: wheelhouse, funnels that sing, deck ----
  const funnel = (x: number, foot: number, h: number, lean: number) =>
    group(
      `translate(${x} ${foot}) rotate(${lean})`,
      round(noon, 8, rect(-23, -h, 46, h, '#3a3644')),
      rect(-23, -h * 0.62, 46, 17, '#f4f2f0'),
      round(
        noon,
        4,
        shape(
          soft(
            `-30,${-h + 8}! -40,${-h - 26}! -22,${-h - 10}! -12,${-h - 32}! 0,${-h - 12}! 12,${-h - 32}! 22,${-h - 10}! 40,${-h - 26}! 30,${-h + 8}!`,
          ),
          '#5a5664',
        ),
      ),
      ...[0, 1, 2].map(i =>
        round(
          { ...noon, dim: 0.35 },
          8,
          oval(-6 + i * 17, -h - 50 - i * 36, 19 + i * 8, 17 + i * 7, '#f8f6f4'),
        ),
      ),
    )
  // Eight spokes, 45 degrees apart, run from the hub to radius 88 and so stick out past the rim.
  // The rim is one circle stroked twice, 17 wide in dark and 10 wide in grey, which leaves 3.5 of
  // outline on either side.
  const wheel = group(
    'translate(126 186) rotate(11)',
    many(8, i =>
      group(
        `rotate(${i * 45})`,
        round(noon, 3, rect(-5, -88, 10, 88, '#5a4f58', 'rx="5"')),
        oval(0, -84, 8, 10, '#3a3240'),
      ),
    ),
    `<circle r="58" fill="none" stroke="#2a2430" stroke-width="17"/><circle r="58" fill="none" stroke="#8a808c" stroke-width="10"/>`,
    line('M-52-22A56 56 0 0 1-14-54', '#ffffff', 4),
    round(noon, 4, oval(0, 0, 17, 17, '#4a424e')),
  )
  // The wheel goes between the dark window and its frame, so it seems to stand inside. Each
  // whistle loses in height what it gains in y, so their feet share y 12: -30 + 42, -21 + 33, -12
  // + 24. The tops lie above zero until the return moves the cabin down by 40.
  const cabin =
    round(noon, 10, rect(-30, 30, 316, 400, '#e0dee4')) +
    many(9, i => line(`M${-10 + i * 34} 300V420`, '#a8a4b0', 3)) +
    rect(14, 76, 228, 214, linear(0, 76, 0, 290, [0, '#3a3644'], [1, '#7a7684'])) +
    wheel +
    line('M14 76H242V290H14Z', '#f8f6f4', 11) +
    line('M8 70H248V296H8Z', '#5a5664', 3) +
    round(noon, 8, rect(-40, 8, 344, 32, '#4a4654', 'rx="6"')) +
    // The three whistles on the roof.
    [176, 214, 252]
      .map((x, i) =>
        round({ ...noon, lit: 1 }, 4, rect(x - 10, -30 + i * 9, 20, 42 - i * 9, '#c8c4d0', 'rx="5"')),
      )
      .join('')
  // The rails start at x 286, where the cabin wall ends. The dark line at y 400 comes last and
  // covers the feet of the posts.
  const deck =
    rect(0, 398, W, 142, linear(0, 398, 0, H, [0, '#d0ced4'], [1, '#6a6674'])) +
    // Planks; each ends at the edge of the picture.
    many(15, i => {
      // The share of its full length that a plank can run before it leaves the side of the
      // picture. The outermost has offset 462: 480 / 462 - 1 is 0.039, over 1.2 gives 0.032, so it
      // ends at x 960, y 402.6. An offset of 198 gives more than 1 and is capped, reaching the
      // bottom. The middle plank has offset 0, and the 1 in its place avoids a division by zero.
      const t = Math.min(1, (480 / Math.abs((i - 7) * 66 || 1) - 1) / 1.2)
      return line(
        `M${480 + (i - 7) * 66} 398L${480 + (i - 7) * 66 * (1 + 1.2 * t)} ${398 + 142 * t}`,
        '#5a5664',
        2.6,
        'opacity=".7"',
      )
    }) +
    line('M286 344H960M286 370H960', '#f8f6f4', 7) +
    many(7, i => round(noon, 3, rect(300 + i * 84, 336, 13, 66, '#f4f2f4'))) +
    line('M0 400H960', '#3a3644', 4)

  // ---- the cow ----
  const hide = '#3a3640',
    snout = '#d8d2d8'
  // Painted from back to front: body, horns and ears, head, eyes, muzzle, then the dark mouth with
  // tongue and teeth on it. Both pupils sit 13 left of and 16 below their eye's centre, towards
  // the mouse. The tooth rows bend by half a sine wave, 3.1 being nearly pi: the upper row rises
  // from y 272 to 263 in the middle, the lower one sinks from 374 to 392.
  const cow =
    round(noon, 16, shape(soft('700,330! 800,300 900,330 990,360! 990,560! 690,560! 700,430'), hide)) +
    round(noon, 7, shape(soft('890,400 930,390 960,430 940,480 900,490 870,450'), '#f8f6f4')) +
    // Horns, ears, a tuft.
    round(
      noon,
      6,
      shape(soft('622,82! 580,70 566,26 584,10! 596,44 640,60!'), '#e8e4e8'),
      shape(soft('740,74! 786,58 796,14 776,2! 768,36 722,54!'), '#e8e4e8'),
    ) +
    round(
      noon,
      8,
      shape(soft('600,118! 548,96 502,110 490,138! 540,156 598,148!'), hide),
      shape(soft('764,110! 816,84 866,94 882,120! 832,144 768,142!'), hide),
    ) +
    round(
      noon,
      18,
      shape(
        soft('682,50 740,66 772,110 780,180 800,250 770,300 690,310 600,304 566,256 586,186 592,116 626,66'),
        hide,
      ),
    ) +
    shape(soft('684,54! 712,70 716,130 700,190 672,192 656,130 660,70'), '#f8f6f4') +
    // Eyes that turn towards the music.
    [636, 728]
      .map(
        x =>
          oval(x, 134, 33, 43, '#ffffff') +
          line(`M${x - 33} 134a33 43 0 1 0 66 0a33 43 0 1 0-66 0Z`, ink, 4) +
          oval(x - 13, 150, 15, 20, ink) +
          oval(x - 18, 142, 5, 6, '#ffffff') +
          line(`M${x - 22} 98l-10-14M${x} 90v-17M${x + 22} 98l10-14`, ink, 5),
      )
      .join('') +
    // The mouth is an instrument.
    round(
      noon,
      15,
      shape(
        soft('540,250 580,214 680,200 784,208 832,246 836,330 806,420 720,456 620,450 556,410 534,330'),
        snout,
      ),
    ) +
    shape(soft('560,280! 690,262 814,276! 816,340 790,404 710,430 626,424 574,396 554,340'), ink) +
    round(noon, 9, shape(soft('620,414! 640,366 690,350 744,364 766,408! 710,432 660,432'), '#a8a0a8')) +
    many(7, i =>
      round(
        noon,
        4,
        rect(568 + i * 35, 272 - Math.sin((i / 6) * 3.1) * 9, 32, 46 + (i % 2) * 4, '#fffefa', 'rx="7"'),
      ),
    ) +
    many(7, i =>
      round(
        noon,
        4,
        rect(584 + i * 31, 374 + Math.sin((i / 6) * 3.1) * 18, 28, 50 - i * 2.4, '#fffefa', 'rx="7"'),
      ),
    ) +
    round(
      noon,
      8,
      shape(soft('600,232 622,222 640,236 630,250 606,250'), '#4a444e'),
      shape(soft('732,228 752,218 772,228 768,244 742,244'), '#4a444e'),
    ) +
    line('M540 262Q526 280 530 300M836 256Q850 276 846 296', ink, 5)
  // A bell on a ribbon.
  const bell =
    round(noon, 6, shape(soft('700,462! 780,476 870,440! 874,462 786,500 704,486!'), '#f4f2f4')) +
    round({ ...noon, lit: 1 }, 7, shape(soft('766,492! 796,488! 816,536! 752,540!'), '#b8b4c0'))

  // ---- the mouse ----
  const stick = (x: number, y: number, x2: number, y2: number) =>
    line(`M${x} ${y}L${x2} ${y2}`, ink, 12) +
    line(`M${x} ${y}L${x2} ${y2}`, '#e8dcd0', 7) +
    round({ ...noon, lit: 1 }, 4, oval(x2, y2, 18, 16, '#8a848e'))
  // Palm first, then three fingers 12 apart. It has to follow its stick in the drawing, or the
  // stick would lie over the hand.
  const fist = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(black, 6, oval(0, 0, 21, 20, ink)),
      ...[-1, 0, 1].map(i => round(black, 4, limb(`-6,${i * 12} 14,${i * 12}`, [14, 13], '#241f2a'))),
    )
  // One arm is painted before the trunk and the other after the head, which puts them on different
  // sides of the body. The ears come before the head, so its disc covers their inner edges. The
  // second stick ends at 604,372, on the first lower tooth.
  const mouse =
    shape(ribbon(points('322,470 236,486 176,440 190,392 226,404'), [9, 8, 7, 6, 4], 30), ink) +
    round(black, 6, limb('394,400 470,352 482,262', [25, 22, 20], ink)) +
    stick(470, 268, 562, 214) +
    fist(484, 250, -40) +
    round(black, 13, shape(soft('346,364 396,376 416,420 414,470! 286,470! 284,420 298,376'), ink)) +
    // Short trousers with two buttons.
    round(noon, 12, shape(soft('284,446! 350,462 416,446! 438,500 444,560! 256,560! 264,500'), '#f0eef0')) +
    [322, 378]
      .map(
        x =>
          round(noon, 4, oval(x, 486, 14, 16, '#ffffff')) +
          line(`M${x - 14} 486a14 16 0 1 0 28 0a14 16 0 1 0-28 0Z`, ink, 3),
      )
      .join('') +
    line('M350 500V560', '#8a8694', 4) +
    round(black, 13, oval(262, 176, 67, 66, ink), oval(436, 168, 67, 66, ink)) +
    round(black, 19, oval(350, 288, 98, 92, ink)) +
    round(black, 7, limb('402,404 460,452 520,424', [25, 23, 20], ink)) +
    stick(512, 426, 604, 372) +
    fist(528, 416, -30) +
    // The mate's little cap.
    round(noon, 8, shape(soft('290,214! 296,170 350,154 404,168 412,210! 350,226'), '#f8f6f4')) +
    shape(soft('282,214! 350,230 420,210! 422,226 350,246 284,230'), '#5a5664') +
    oval(350, 152, 9, 7, '#5a5664')

  // ---- music ----
  const note = (x: number, y: number, k: number, turn: number, two = false) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      two
        ? line('M10-2V-46M52-8V-52', ink, 5) +
            shape('M7.500-48L54.500-56V-43L7.500-35Z', ink) +
            oval(0, 0, 13, 10, ink) +
            oval(42, -6, 13, 10, ink)
        : oval(0, 0, 13, 10, ink) + line('M10-2V-50Q14-34 30-28', ink, 5),
    )
  // A note's position is the centre of its first head, and turn and scale work round that point.
  const music =
    note(540, 190, 0.9, -12) +
    note(330, 84, 0.95, -8, true) +
    note(866, 206, 1.1, 12, true) +
    note(902, 70, 0.9, -10) +
    many(7, i => {
      // Seven strokes fan out round 604,366, just above the tip of the lower stick. As y grows
      // downwards, the angles from -2.9 to -0.38 cover the upper side, from left over the top to
      // right. Each stroke runs from radius 28 to 46.
      const a = -2.9 + i * 0.42
      return line(
        `M${604 + Math.cos(a) * 28} ${366 + Math.sin(a) * 28}L${604 + Math.cos(a) * 46} ${366 + Math.sin(a) * 46}`,
        i % 2 ? '#ffffff' : ink,
        5,
      )
    })
  // The funnel stands before the deck in this list, so the planking hides its foot at y 400. The
  // cow must precede bell, mouse and music, or her muzzle would cover the striking stick.
  return (
    toned(
      '#100e16',
      '#fbf8ee',
      river,
      funnel(474, 400, 284, 2),
      deck,
      group('translate(0 40)', cabin),
      haze(350, 536, 170, 16, '#1c1824', 0.5),
      cow,
      bell,
      mouse,
      music,
      vignette(0.25, '#0c0a12'),
    ) + worn(7, 0.35)
  )
}
