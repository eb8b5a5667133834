import { pinch } from '../bodies.ts'
import { profile } from '../folk.ts'
import { type Glow, haze, heads, round } from '../form.ts'
import {
  clip,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

const lamp: Glow = { from: 340, sun: '#ffd88a', shade: '#1a0c2c', lit: 0.95, dim: 0.95 },
  ink = '#2a0f1c'

/** A kiss as a small picture of film, 200 x 140 around 0, 0, dark against the light of the lamp. */
function kiss(i: number): string {
  const frame = 'M-100-70H100V70H-100Z',
    him = shape(soft(heads.man), ink),
    her = shape(soft(heads.woman), ink)
  const hat = shape(soft('-84,-26! -40,-34 -38,-66 -10,-78 30,-70 36,-36 74,-22! 20,-14 -40,-16'), ink),
    waves = shape(soft('-20,-58 -60,-46 -74,0 -64,40 -84,70 -50,92 -26,60 -20,10'), ink),
    bun = shape(soft('-6,-60 -50,-48 -62,-10 -40,20 -20,0'), ink) + oval(-62, -34, 22, 20, ink),
    helmet = shape(soft('-62,-12! -54,-62 0,-78 44,-56 54,-18! 0,-28'), ink)
  const tinted = (art: string) => art.replaceAll(ink, '#94402c')
  const pairs = [
    [hat, waves],
    ['', bun],
    [helmet, waves],
    ['', bun],
  ][i % 4]!
  return (
    shape(frame, linear(0, -70, 0, 70, [0, '#fff4c0'], [0.6, '#ffc45c'], [1, '#f0883c'])) +
    clip(
      frame,
      [
        oval(52, -34, 24, 24, '#fffdf0') +
          line('M-100 46Q0 34 100 46M-100 56H100', '#c8642c', 3, 'opacity=".6"'),
        many(4, k => line(`M${-80 + k * 54}-70V70`, '#e08a3c', 7, 'opacity=".5"')) +
          line('M-100-10H100', '#e08a3c', 7, 'opacity=".5"'),
        many(7, k => line(`M${-100 + k * 34}-70l-30 140`, '#fffdf0', 3, 'opacity=".7"')),
        shape('M-100 70L-40 0L10 40L60-10L100 30V70Z', '#d87a34', 'opacity=".6"'),
      ][i % 4]!,
      // Two tones, or the heads would melt into one.
      group(
        `scale(${i % 2 ? -1 : 1} 1)`,
        group('translate(34 14) rotate(-20) scale(-.84 .84)', tinted(pairs[1]! + her)),
        group('translate(-35 10) rotate(13) scale(.86)', pairs[0]! + him),
      ),
    )
  )
}
/** A strip of film that runs down from y = 0: pictures 140 high between two rows of holes. */
const strip = (count: number, first = 0) =>
  rect(-136, -10, 272, count * 156 + 20, '#3a1418') +
  rect(
    -136,
    -10,
    272,
    count * 156 + 20,
    linear(-136, 0, 136, 0, [0, '#ffb05a', 0.35], [0.5, '#ffb05a', 0], [1, '#ffb05a', 0.45]),
  ) +
  many(count * 4, i => many(2, s => rect(s ? 110 : -127, 4 + i * 39, 17, 24, '#ffe6a4', 'rx="4"'))) +
  many(count, i => group(`translate(0 ${78 + i * 156})`, kiss(first + i)))

/** Scissors whose rings lie in the hand of `pinch`; they point to the right and stand open. */
const scissors = () =>
  [-1, 1]
    .map(s =>
      group(
        `translate(112 2) rotate(${s * 9})`,
        `<ellipse cx="-30" cy="${s * 17}" rx="25" ry="14" fill="none" stroke="#3a2430" stroke-width="9"/>`,
        round(
          lamp,
          2,
          shape(soft(`-14,${s * 9}! 20,${s * 2} 120,${s * -5}! 30,${s * -9} -10,${s * -2}!`), '#e8e4f0'),
        ),
      ),
    )
    .join('') + oval(128, 2, 5, 5, '#8a8498')

/** The projector: two reels on a green iron body. */
const projector = () => {
  const reel = (x: number, y: number, r: number) =>
    round(lamp, 6, oval(x, y, r, r, '#6a6478')) +
    oval(x, y, r * 0.84, r * 0.84, '#2c1a28') +
    many(5, i =>
      oval(
        x + Math.cos(i * 1.257) * r * 0.56,
        y + Math.sin(i * 1.257) * r * 0.56,
        r * 0.2,
        r * 0.2,
        '#8a5a3c',
      ),
    ) +
    round(lamp, 3, oval(x, y, r * 0.17, r * 0.17, '#b8b0c0'))
  return (
    round(lamp, 12, shape(soft('700,210! 880,210! 900,240 900,600! 690,600! 690,240'), '#3a6a60')) +
    many(6, i => rect(730, 262 + i * 17, 110, 7, '#ffb84a', 'rx="3"')) +
    reel(782, 128, 84) +
    reel(914, 330, 66)
  )
}

/** In the projection booth a small boy holds a strip of film against the lamp: picture after picture, a kiss. An old hand with scissors is about to cut it out. */
export default function cutOut(): string {
  const skin = '#e8a87c'
  const brick = many(12, j =>
    many(13, i =>
      rect(
        i * 84 - (j % 2) * 42 - 20,
        j * 48 - 8,
        80,
        44,
        ['#4a2230', '#54283a', '#402030'][(i * 5 + j * 3) % 3]!,
        'rx="4"',
      ),
    ),
  )
  return (
    rect(0, 0, 960, 540, '#24101c') +
    rough({ grain: 40, height: 0.5 }, brick) +
    haze(520, 220, 520, 380, '#ff9a3c', 0.55) +
    // Snippets on a line, the reels.
    line('M-20 40Q200 66 420 36', '#1c0c18', 4) +
    [64, 146, 330]
      .map((x, i) =>
        group(`translate(${x} ${50 - i * 3}) rotate(${(i - 1) * 4}) scale(.24)`, strip(2 + (i % 2), i)),
      )
      .join('') +
    projector() +
    // The lamp behind the film.
    glow(500, 230, 420, '#ffcf6a', 0.95) +
    // ---- the boy ----
    round(
      lamp,
      20,
      shape(soft('-40,600! -30,520 40,470 110,446 220,446 290,486 330,560 340,600!'), '#5a6a94'),
    ) +
    round(lamp, 8, shape(soft('106,440! 160,462 226,436! 242,462 180,490 100,466!'), '#f4ecdc')) +
    round(lamp, 10, shape(soft('126,350! 204,350! 212,452! 170,466 118,452!'), mix(skin, '#5a2040', 0.25))) +
    group(
      'translate(176 300) rotate(-9) scale(2.2)',
      profile({ skin, mouth: 'laugh', iris: '#4a2a1c', brow: '#2a161c' }),
      round(
        lamp,
        5,
        shape(
          soft(
            '38,-34! 42,-52 20,-66 -8,-68 -40,-54 -54,-22 -48,14 -36,30! -26,22 -26,0 -16,-8! -12,-24 4,-30 22,-38',
          ),
          '#2e1a20',
        ),
      ),
      line('M26-54Q-8-62-34-36M18-46Q-6-50-28-24M-40-14Q-44 4-38 16', '#a8603a', 2.2, 'opacity=".7"'),
    ) +
    // ---- the film ----
    group('translate(520 -74) rotate(3)', strip(4)) +
    // His hand on its edge.
    round(lamp, 10, shape(ribbon(points('230,580 300,500 366,424'), [90, 72, 52], 18, true), '#5a6a94')) +
    group('translate(352 438) rotate(-42) scale(.92)', pinch(lamp, skin, { closed: true })) +
    // ---- an old hand with scissors ----
    round(lamp, 14, shape(ribbon(points('1010,560 930,498 862,444'), [150, 124, 84], 18, true), '#e8dcc8')) +
    group(
      'translate(872 446) rotate(16) scale(-1.32 1.32)',
      pinch(lamp, '#c88a64', { closed: true, held: scissors() }),
      line('M14-14Q34-20 48-18M20-4Q40-10 56-8', '#6a3434', 2, 'opacity=".5"'),
    ) +
    vignette(0.5, '#10060e')
  )
}
