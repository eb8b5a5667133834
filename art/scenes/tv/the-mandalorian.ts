import { attire, pinch } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { spark } from '../toon.ts'

const jump: Glow = { from: 285, sun: '#d8f4ff', shade: '#0a1440', lit: 0.85, dim: 0.85 },
  cabin: Glow = { from: 215, sun: '#ffe0a0', shade: '#141440', lit: 0.7, dim: 0.8 },
  green = '#8fc06a',
  steel = '#8c9cb4'

/** The little one from behind: long ears, a few white hairs, the collar of a coat too big for him; 0, 0 is the middle of his head. */
function foundling(): string {
  const ear = (s: number) =>
    group(
      `scale(${s} 1)`,
      round(cabin, 9, shape(soft('58,-34! 110,-56 170,-62 232,-44! 206,-10 160,20 104,34 62,26!'), green)),
      shape(soft('84,-26 130,-44 180,-48 212,-40 180,-20 130,0 92,4'), '#d88a84', 'opacity=".4"'),
      line('M70-2Q140 6 214-38', dark(green, 0.35), 3, 'opacity=".55"'),
    )
  const wool = '#d8bc94'
  return (
    round(cabin, 20, shape(both('0,66 60,66 116,92 150,150 164,240 0,240'), wool)) +
    line('M-60 110Q-76 170-70 240M60 110Q76 170 70 240M0 96V240', dark(wool, 0.35), 4, 'opacity=".5"') +
    ear(1) +
    ear(-1) +
    round(cabin, 18, shape(both('0,-84 50,-76 80,-44 84,-2 70,44 36,72 0,78'), green)) +
    // Wrinkles and down.
    line('M-46 30Q0 42 46 30M-38 46Q0 58 38 46', dark(green, 0.4), 3, 'opacity=".5"') +
    many(17, i =>
      line(
        `M${-48 + i * 6} ${-70 - Math.sin((i / 16) * 3.14) * 10}q${(i - 8) * 1.6} -12 ${(i - 8) * 2.6} -20`,
        '#f4f8ec',
        1.6,
        'opacity=".7"',
      ),
    ) +
    // Thick rolled collar.
    round(
      cabin,
      13,
      shape(soft('-98,84! -60,62 0,76 60,62 98,84! 92,124 0,142 -92,124'), light(wool, 0.25)),
    ) +
    many(13, i =>
      line(
        `M${-84 + i * 14} ${86 + Math.sin((i / 12) * 3.14) * 10}l${(i - 6) * 0.8} 32`,
        dark(wool, 0.25),
        2.4,
        'opacity=".4"',
      ),
    )
  )
}

/** A helmet of bare steel with a slit like a T; what it looks at is mirrored in it. 0, 0 lies between where eyes would be. */
function helmet(): string {
  const shell = both('0,-150 58,-144 100,-112 120,-58 124,10 118,84 100,132! 62,146 0,150'),
    slit = both('0,-38 56,-36 100,-26! 98,12! 60,20 26,26! 21,128! 0,130')
  return (
    round(
      jump,
      20,
      shape(
        shell,
        linear(
          -120,
          0,
          120,
          0,
          [0, '#4a5878'],
          [0.3, '#c8d4e4'],
          [0.42, '#f8fcff'],
          [0.6, steel],
          [1, '#5a6a90'],
        ),
      ),
    ) +
    clip(
      shell,
      // Streaks of light run over the dome.
      many(7, i =>
        shape(
          soft(
            `${-90 + i * 28},-60! ${-70 + i * 23},-130 ${-50 + i * 18},-146! ${-62 + i * 22},-120 ${-80 + i * 29},-58!`,
          ),
          '#ffffff',
          `opacity="${i % 2 ? 0.5 : 0.2}"`,
        ),
      ),
      shape(both('0,-70 70,-66 124,-44! 126,-34! 70,-52 0,-56'), '#3a486a', 'opacity=".7"'),
      line('M-124-40Q0-76 124-40', '#f4faff', 3, 'opacity=".8"'),
    ) +
    relief(
      { ...jump, lit: 0.6, dim: 0.8 },
      14,
      3,
      many(2, i =>
        group(
          `scale(${i ? -1 : 1} 1)`,
          shape(soft('34,44! 66,34 106,32! 104,84 84,124 34,132!'), '#ffffff', 'opacity=".55"'),
        ),
      ),
    ) +
    line(slit, '#eaf4ff', 7, 'opacity=".7"') +
    shape(slit, linear(0, -38, 0, 130, [0, '#141a34'], [0.3, '#05060f'], [1, '#0c1024'])) +
    clip(
      slit,
      // Ears, eyes and a ball in the dark glass.
      group(
        'translate(30 -6) scale(.34)',
        shape(soft('-30,-16! -110,-50 -170,-40! -120,10 -40,18!'), '#5a8a5a') +
          shape(soft('30,-16! 110,-50 170,-40! 120,10 40,18!'), '#5a8a5a'),
        oval(0, 0, 54, 46, '#6a9c62'),
        oval(-22, 2, 15, 17, '#0a0810') +
          oval(22, 2, 15, 17, '#0a0810') +
          oval(-27, -4, 5, 5, '#ffffff') +
          oval(17, -4, 5, 5, '#ffffff'),
      ),
      shape('M-104-44L-60-44L-84 20H-104Z', '#a8c8f0', 'opacity=".3"'),
    ) +
    many(4, i =>
      line(`M${(i % 2 ? 1 : -1) * 44} ${140 - Math.floor(i / 2) * 7}h${(i % 2 ? 1 : -1) * 26}`, '#2a3454', 3),
    )
  )
}

/** In a cockpit at the speed of light a hunter in a steel helmet holds a little silver ball just out of reach; before him, seen from behind, a tiny green creature with very long ears stretches for it. */
export default function theSilverKnob(): string {
  const r = dice(50),
    [vx, vy] = [384, 150]
  // ---- stars drawn out to lines ----
  const streaks = many(190, () => {
    const a = r() * 6.283,
      d = 40 + r() ** 0.7 * 420,
      l = 40 + d * (0.3 + r() * 0.6),
      w = (0.006 + r() * 0.012) * (1 + r() ** 6 * 3),
      at = (t: number, dist: number): [number, number] => [
        vx + Math.cos(a + t) * dist,
        vy + Math.sin(a + t) * dist,
      ]
    return shape(
      poly([at(0, d), at(w, d + l * 0.75), at(0, d + l), at(-w, d + l * 0.75)]),
      ['#ffffff', '#a8e0ff', '#5aa8ff', '#d8f0ff'][Math.floor(r() * 4)]!,
      `opacity="${(0.35 + r() * 0.6).toFixed(2)}"`,
    )
  })
  const strut = (d: string, w: number) =>
    round(jump, 5, shape(d, '#2a3048')) + line(d, '#8ac8ff', w, 'opacity=".35"')
  const panel = (x: number, y: number, n: number, seed: number) =>
    many(n, i => {
      const c = ['#ffb43a', '#ff5a3a', '#5affb0', '#ffe9a0'][(i * 3 + seed) % 4]!
      return rect(x + (i % 5) * 23, y + Math.floor(i / 5) * 19, 14, 8, c, 'rx="2"')
    })
  const ball =
    round(jump, 9, oval(0, 0, 33, 33, '#c8d4e4')) +
    clip(
      'M-33 0a33 33 0 1 0 66 0a33 33 0 1 0-66 0Z',
      shape(soft('-40,6! 0,-4 40,6! 40,18 0,12 -40,18!'), '#2c3c64', 'opacity=".75"'),
      shape(soft('-26,-12 -10,-28 14,-26 2,-14 -16,-2'), '#ffffff'),
    )
  return (
    rect(
      0,
      0,
      960,
      540,
      radial(vx, vy, 620, [0, '#f0fcff'], [0.12, '#8ad0ff'], [0.4, '#2a6ae0'], [1, '#0c1a5c']),
    ) +
    streaks +
    glow(vx, vy, 240, '#ffffff', 0.9) +
    // ---- canopy ----
    strut('M-20-20H20L300 300L280 330L-20 70Z', 3) +
    strut('M700-20H748L540 320H514Z', 3) +
    strut('M980 130V176L600 330L594 310Z', 3) +
    round(
      jump,
      12,
      shape(soft('-20,330! 160,300 300,306 600,306 800,330 980,300! 980,560! -20,560!'), '#1c2038'),
    ) +
    panel(24, 372, 20, 1) +
    panel(850, 360, 12, 2) +
    oval(60, 490, 34, 34, '#0c1024') +
    `<circle cx="60" cy="490" r="30" fill="none" stroke="#5affb0" stroke-width="3"/>` +
    line('M60 490L80 470M36 490h48M60 466v48', '#5affb0', 2.4, 'opacity=".8"') +
    haze(60, 430, 200, 150, '#ffb050', 0.25) +
    // ---- the hunter ----
    round(
      jump,
      18,
      shape(soft('110,560! 120,430 190,360 290,326 470,326 570,366 620,440 640,560!'), '#5a4438'),
    ) +
    round(jump, 12, shape(soft('196,560! 210,400 290,352 384,372 478,352 556,400 572,560!'), steel)) +
    line('M384 380V560M220 460Q384 500 550 460', '#3a4868', 5, 'opacity=".7"') +
    round(jump, 12, shape(soft('96,480! 110,390 180,356 236,380 240,470! 170,500'), light(steel, 0.1))) +
    round(jump, 10, shape(soft('270,340! 384,300 498,340! 520,372 384,396 248,372'), '#6a4c3c')) +
    line('M276 356Q384 384 492 356M270 370Q384 398 498 370', '#3a2430', 4, 'opacity=".5"') +
    group('translate(384 190) rotate(4) scale(1.06)', helmet()) +
    // ---- glove and ball ----
    attire(
      jump,
      '#4a3a3c',
      'M560 420L561 421L560 422Z',
      [['530,600 548,500 556,420 566,350', [96, 92, 74, 56]]],
      14,
    ) +
    round(jump, 7, limb('554,436 562,384', [84, 74], light(steel, 0.15))) +
    group(
      'translate(570 336) rotate(-62) scale(1.12)',
      pinch(jump, '#b0683c', {
        glove: true,
        closed: true,
        between: group('translate(126 2) rotate(62)', ball),
      }),
    ) +
    spark(652, 176, 24) +
    // ---- the little one ----
    blur(14, oval(704, 470, 200, 70, '#0a0c24', 'opacity=".6"')) +
    group(
      'translate(704 392) rotate(-5) scale(.96)',
      round(cabin, 9, limb('-40,110 -84,50 -82,-46', [58, 52, 46], '#d8bc94')),
      round(cabin, 5, limb('-82,-44 -80,-80', [30, 29], green)),
      round(
        cabin,
        4,
        limb('-86,-84 -106,-116', [16, 12], green),
        limb('-80,-84 -80,-128', [16, 12], green),
        limb('-74,-84 -54,-114', [16, 12], green),
      ),
      foundling(),
    ) +
    vignette(0.42, '#060a24')
  )
}
