import { type Lamp, lit } from '../actors.ts'
import { attire } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  fog,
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
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { bareTree, both } from '../props.ts'
import { patchy, rough } from '../surface.ts'

const moon: Glow = { from: 318, sun: '#ffe9d8', shade: '#140c34', lit: 0.7, dim: 0.85 },
  rim: Lamp = { from: [0.7, -0.7], rim: '#fff0dc', shade: '#140c34', edge: 1, depth: 0.5 },
  leather = '#c42a3c',
  skin = '#fbcfae'

/** A stone of the graveyard: round-headed, or a cross. */
const stone = (x: number, y: number, w: number, h: number, c: string, turn: number, cross = false) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    blur(6, oval(-w * 0.2, 2, w * 0.8, 7, '#0a0620', 'opacity=".7"')),
    round(
      moon,
      w * 0.07,
      shape(
        cross
          ? `M${-w * 0.13} 4V${-h * 0.58}H${-w * 0.44}V${-h * 0.78}H${-w * 0.13}V${-h}H${w * 0.13}V${-h * 0.78}H${w * 0.44}V${-h * 0.58}H${w * 0.13}V4Z`
          : `M${-w / 2} 4V${-h + w * 0.4}A${w / 2} ${w * 0.4} 0 0 1 ${w / 2} ${-h + w * 0.4}V4Z`,
        c,
      ),
    ),
    cross
      ? ''
      : many(3, i =>
          line(`M${-w * 0.26} ${-h * 0.6 + i * h * 0.13}H${w * (0.26 - i * 0.06)}`, dark(c, 0.45), 2.6),
        ),
  )

/** He comes out of the mist with the moon behind him: a coat, two hands with claws, eyes and teeth. */
function stranger(): string {
  const coat = '#1c1236',
    hand = (s: number) =>
      many(5, i => {
        const a = (-50 + i * 25 + (i ? 0 : -18)) * (Math.PI / 180),
          l = i ? 34 - Math.abs(i - 2.4) * 3 : 24,
          at = (k: number, bend: number) =>
            `${(s * Math.sin(a + bend) * l * k).toFixed(1)},${(Math.cos(a + bend) * l * k + 8).toFixed(1)}`
        return shape(
          ribbon(points(`0,4 ${at(0.5, 0)} ${at(0.85, 0.06)} ${at(1.25, 0.24)}`), [11, 8, 6, 0], 14),
          coat,
        )
      }) + oval(0, 8, 10, 12, coat)
  const arm = (s: number) =>
    shape(
      ribbon(
        points(`${s * 44},-232 ${s * 86},-196 ${s * 104},-150 ${s * 128},-112`),
        [42, 38, 30, 20],
        20,
        true,
      ),
      coat,
    ) + group(`translate(${s * 130} -110) rotate(${-s * 26})`, hand(s))
  return group(
    'translate(706 470) scale(1.16)',
    shape(
      both('0,-100! 50,-100! 62,-30 92,60! 0,60!'),
      linear(0, -100, 0, 40, [0, coat], [0.5, coat, 0.9], [1, coat, 0]),
    ),
    lit(
      { from: [0, -1], rim: '#ffd8c0', shade: '#140c34', edge: 0.9, depth: 0 },
      1.6,
      arm(-1),
      arm(1),
      shape(both('0,-262 26,-262 56,-240 60,-190 50,-120 52,-90! 0,-90!'), coat),
      // Collar, ears, hair that runs down to a point.
      shape(both('0,-372 22,-368 37,-344 38,-318 30,-286 14,-266 0,-262'), coat),
      shape('M34-326L48-344L38-306ZM-34-326L-48-344L-38-306Z', coat),
      shape('M-16-262L-58-286L-64-228L0-196L64-228L58-286L16-262L0-240Z', '#2a1a48'),
    ),
    // What little light there is falls on brow, cheeks and chin.
    shape(
      soft('-26,-338 -14,-346 0,-334! 14,-346 26,-338 30,-318 24,-290 10,-272 -10,-272 -24,-290 -30,-318'),
      radial(8, -316, 60, [0, '#8a7aa8', 0.95], [0.5, '#5a4c84', 0.8], [1, '#2a1e50', 0.5]),
    ),
    shape(soft('-28,-328! -14,-326 -3,-316! -5,-306 -18,-306 -28,-314'), '#160c30'),
    shape(soft('28,-328! 14,-326 3,-316! 5,-306 18,-306 28,-314'), '#160c30'),
    shape(soft('-4,-314 0,-322 4,-314 6,-298 0,-294 -6,-298'), '#6e5f96', 'opacity=".7"'),
    [-15, 15]
      .map(
        x =>
          glow(x, -314, 24, '#ff5a3a', 0.9) +
          oval(x, -314, 5.6, 3.4, '#ffd24a') +
          oval(x, -314, 1.6, 3.2, '#5a1010'),
      )
      .join(''),
    shape(soft('-15,-286! 0,-289 15,-286! 8,-276 -8,-276'), '#2c0a20'),
    shape('M-11-287L-8.4-273L-5.6-288ZM11-287L8.4-273L5.6-288Z', '#ffffff'),
    line('M-5-287.5H5', '#e8dcf0', 2.4),
  )
}

/** Midnight between the graves: a vampire comes towards a blonde girl in a red jacket; only we see the sharpened stake that she holds ready behind her back. */
export default function stakeBehindHerBack(): string {
  // ---- she, from behind ----
  const jacket = soft(
      '262,226! 352,220! 420,246 462,270 480,330 462,430 452,500 456,580! 204,580! 208,500 196,430 178,330 194,272 226,248',
    ),
    back = attire(
      moon,
      leather,
      jacket,
      [
        ['410,276 476,316 506,380 512,436', [44, 84, 70, 52]],
        ['246,276 190,316 164,420 156,570', [44, 84, 70, 58]],
      ],
      15,
    ),
    seams =
      line(
        'M226 262Q330 300 436 260M330 222V560M250 300Q236 420 246 560M412 300Q426 420 414 560',
        dark(leather, 0.45),
        2.6,
        'opacity=".75"',
      ) + line('M228 266Q330 304 434 264', light(leather, 0.4), 1.4, 'opacity=".7"'),
    forearm = round(
      moon,
      12,
      shape(ribbon(points('520,440 498,474 446,464 396,440'), [54, 68, 56, 46], 26, true), leather),
      oval(515, 446, 33, 32, leather),
    ),
    creases = line(
      'M500 420q18 6 32-4M486 440q22 12 44 2M470 448q12 14 8 34',
      dark(leather, 0.5),
      2.6,
      'opacity=".7"',
    )
  const head =
    round(moon, 8, shape(soft('292,150! 376,150! 368,210 374,250! 290,250! 298,210'), '#e0a68c')) +
    round(moon, 3, oval(274, 150, 9, 16, skin), oval(392, 150, 9, 16, skin)) +
    shape(soft('262,150 270,88 300,54 334,44 368,54 398,88 406,150'), '#eec05c') +
    tresses(
      '#f0c45a',
      [
        '300,62 266,90 264,150 300,214',
        '322,50 302,90 306,150 320,222',
        '346,50 364,90 360,150 348,222',
        '368,62 402,90 404,150 368,214',
      ],
      { count: 60, width: 10, stray: 2, sheen: 0.34, sun: '#fffbe0', deep: '#7a4a34' },
    ) +
    tresses(
      '#f4cc66',
      [
        '318,92 262,96 214,160 196,260 206,352',
        '322,104 280,120 246,190 232,280 226,376',
        '330,112 304,140 276,210 266,300 250,360',
      ],
      { count: 46, width: 9, stray: 5, sheen: 0.4, sun: '#fffbe0', deep: '#7a4a34' },
    ) +
    round(moon, 3, shape(soft('306,84 328,88 342,108 330,122 306,112 300,96'), leather))

  // ---- the stake in her fist: we see the palm's side, the fingers close round it ----
  const stake =
      round(moon, 6, shape('M-15-96L0-170L15-96L17 96Q0 104-17 96Z', '#d89a5c')) +
      shape('M-15-96L0-170L15-96Q6-86 2-98Q-6-84-15-96Z', '#ffe0a8') +
      shape('M0-170L15-96Q6-86 2-98Z', '#d89a5c', 'opacity=".7"') +
      line('M-6-84L-7 92M5-88L6 94M11-60L12 40', '#8a5030', 2.2, 'opacity=".8"'),
    finger = (y: number, w: number, tuck: number) =>
      round(
        moon,
        4,
        shape(
          ribbon(points(`34,${y - 4} -4,${y - 5} -26,${y} -24,${y + 1}`), [w, w, w, w * 0.9], 16, true),
          skin,
        ),
        oval(-25, y, w * 0.5, w * 0.5, skin),
      ) + oval(24 + tuck, y - 2, 6, 4.4, '#a81f3a'),
    fist = group(
      'translate(352 420) rotate(-7) scale(1.08)',
      blur(8, shape('M-4-140L30-100L32 110L0 120Z', '#3a0a28', 'opacity=".55"')),
      round(moon, 8, shape(soft('10,-36 46,-40 70,-16 74,20 50,42 16,42'), skin)),
      stake,
      finger(33, 19, -4),
      finger(12, 21, 0),
      finger(-10, 22, 1),
      finger(-32, 21, -2),
      // The thumb lies over them.
      round(
        moon,
        5,
        shape(ribbon(points('62,-8 46,-34 18,-42 -2,-28'), [26, 24, 20, 17], 20, true), skin),
        oval(-1, -29, 8.6, 8.6, skin),
      ),
      group('translate(0 -31) rotate(146)', oval(0, -2, 6.6, 4.6, '#a81f3a')),
    )
  return (
    sky([0, '#1a1240'], [0.4, '#3a2a78'], [0.7, '#8a5a9c'], [0.85, '#e89a9a']) +
    stars(5, 80, 240) +
    glow(706, 170, 420, '#ffc8b0', 0.75) +
    oval(706, 170, 148, 148, radial(690, 140, 190, [0, '#fffbec'], [0.7, '#ffe8cc'], [1, '#ffc8a4'])) +
    clip(
      'M558 170a148 148 0 1 0 296 0a148 148 0 1 0-296 0Z',
      patchy(
        { grain: 90, cover: 0.4, edge: 3, seed: 6 },
        oval(706, 170, 148, 148, '#e8b090', 'opacity=".5"'),
      ),
    ) +
    ridge(4, 350, 46, '#4a347c', '#5a3f84') +
    bareTree(60, 430, 440, 42, '#1c1238', 3, 0.14) +
    bareTree(920, 420, 360, 30, '#1f143e', 7, -0.16) +
    many(9, i =>
      stone(
        [20, 108, 196, 470, 530, 612, 800, 856, 936][i]!,
        382 + (i % 3) * 10,
        38 + (i % 3) * 7,
        58 + (i % 4) * 12,
        '#6a5498',
        (i % 5) * 4 - 8,
        i % 4 === 1,
      ),
    ) +
    fog(390, 70, '#f0b0b8', 0.45) +
    shape(
      soft('-20,420! 200,402 480,412 760,400 980,414! 980,560! -20,560!'),
      linear(0, 400, 0, H, [0, '#5a3f7c'], [0.5, '#2c1e54'], [1, '#140c30']),
    ) +
    stone(560, 462, 74, 104, '#7a64a4', -5) +
    stone(880, 486, 104, 170, '#7a64a4', 6, true) +
    haze(706, 440, 200, 36, '#0a0620', 0.6) +
    stranger() +
    grass(3, 492, 30, '#24184c', 120) +
    patchy(
      { grain: [240, 60], cover: 0.55, edge: 2.4, seed: 9 },
      shape(
        `M0 380H${W}V${H}H0Z`,
        linear(0, 380, 0, H, [0, '#ffc4c0', 0], [0.5, '#ffc4c0', 0.6], [1, '#c890b8', 0.7]),
      ),
    ) +
    rough(
      { grain: [70, 50], height: 0.6, from: 315, seed: 4 },
      shape('M-10 560L4 404Q8 366 44 364H96Q128 368 130 404L146 560Z', '#8a74b0'),
    ) +
    lit(rim, 3, back, seams, forearm) +
    lit(rim, 2, head) +
    creases +
    fist +
    vignette(0.5, '#080420')
  )
}
