import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  clip,
  glow,
  group,
  H,
  letters,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const above: Glow = { from: 270, sun: '#e8fff0', shade: '#1c1050', lit: 0.75, dim: 0.75 },
  metal: Glow = { ...above, lit: 1, shade: '#2a2460' }

/** Inside a slot machine full of little green men with three eyes the steel claw has caught a toy spaceman by his helmet; a cowboy doll with a pull string hangs on to his legs, a child's name scrawled on the sole of his boot. */
export default function chosenByTheClaw(): string {
  // ---- behind the glass: the lights of the arcade, out of focus ----
  const hall =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#1a1450'], [0.6, '#3a1c78'], [1, '#0f3a5a'])) +
    scatter(5, 46, r => {
      const c = ['#ff4ac8', '#3ad8ff', '#ffd23a', '#8a5aff', '#4aff9a'][Math.floor(r() * 5)]!,
        s = 10 + r() * 26
      return oval(r() * W, 40 + r() * 300, s, s, c, `opacity="${(0.16 + r() * 0.3).toFixed(2)}"`)
    }) +
    // Frame of the machine with bulbs, and rails for the crane.
    rect(0, 0, W, 30, linear(0, 0, 0, 30, [0, '#ff5a9a'], [1, '#a81f78'])) +
    many(20, i => oval(26 + i * 48, 15, 7, 7, i % 2 ? '#fff6b0' : '#ffb84a')) +
    many(10, i => glow(74 + i * 96, 15, 34, '#fff0a0', 0.6)) +
    rect(0, 40, W, 9, '#8a94d0') +
    rect(0, 40, W, 3, '#e8f0ff') +
    beam([480, 30], [480, 560], 130, 620, '#c8ffe0', 0.75, 12)

  // ---- the little green men ----
  const skin = '#7ae04a'
  const man = (x: number, y: number, k: number, turn: number, open: boolean) => {
    const look = (480 - x) / 620
    return group(
      `translate(${x} ${y}) scale(${k}) rotate(${turn})`,
      round(above, 9, shape(soft('-34,44! 0,54 34,44! 62,78 74,300! -74,300! -62,78'), '#3a6ae0')),
      round(above, 5, shape(soft('-42,44! 0,60 42,44! 46,62 0,80 -46,62'), '#7a4ac8')),
      round(above, 5, limb('0,-52 4,-74 0,-88', [9, 7, 7], skin), oval(0, -92, 10, 10, skin)),
      round(
        above,
        6,
        shape(soft('-52,-14! -98,-34 -92,0 -56,18!'), skin),
        shape(soft('52,-14! 98,-34 92,0 56,18!'), skin),
      ),
      round(
        above,
        13,
        shape(soft('0,-58 40,-50 64,-16 60,24 34,50 0,56 -34,50 -60,24 -64,-16 -40,-50'), skin),
      ),
      [-1, 0, 1]
        .map(
          s =>
            oval(s * 33, -14 - (s ? 0 : 5), 17.5, 19.5, '#ffffff') +
            oval(s * 33 + look * 8, -23 - (s ? 0 : 5), 8, 9, '#14243a') +
            oval(s * 33 + look * 8 - 3, -27 - (s ? 0 : 5), 2.6, 3, '#ffffff'),
        )
        .join(''),
      open
        ? oval(0, 28, 12, 14, '#14503a') + oval(0, 36, 7, 5, '#ff7a8a')
        : line('M-24 20Q0 42 24 20', '#14603a', 5.4),
    )
  }
  const row = (y: number, k: number, gap: number, shift: number, seed: number) =>
    scatter(seed, Math.ceil(W / gap) + 1, (r, i) =>
      man(i * gap + shift + r() * 12, y + r() * 18, k, r() * 16 - 8, r() < 0.5),
    )
  const crowd =
    row(350, 0.42, 92, 6, 3) +
    rect(
      0,
      300,
      W,
      240,
      linear(0, 300, 0, 500, [0, '#2a1c70', 0], [0.3, '#2a1c70', 0.4], [1, '#2a1c70', 0]),
    ) +
    row(412, 0.62, 134, -20, 5)

  // ---- the claw ----
  const prong = (s: number) =>
    group(
      `translate(480 92) scale(${s} 1)`,
      round(
        metal,
        5,
        shape(soft('4,-14! 50,-12 92,16 104,62 92,100 56,128! 74,92 78,62 64,32 36,14 4,12!'), '#c8d4f8'),
      ),
      round(metal, 2.4, oval(78, 26, 8, 8, '#6a74a8')),
    )
  const claw =
    line('M480 40V76', '#5a5f98', 12) +
    dashes('M480 40V76', '#c8d0f4', 12, '4 5') +
    round(metal, 5, rect(432, 30, 96, 26, '#c8d0f0', 'rx="8"')) +
    round(metal, 6, shape(soft('444,70! 516,70! 510,98 480,110 450,98'), '#d8e0f8'))

  // ---- the spaceman from behind ----
  const white = '#f4f6ff',
    lime = '#8ae03a',
    violet = '#8a4ad0'
  const arm = (s: number) =>
      group(
        `translate(480 0) scale(${s} 1)`,
        round(above, 8, limb('54,206 106,212 122,166', [44, 40, 36], white)),
        round(above, 5, limb('100,212 112,210', [42, 41], lime)),
        round(above, 5, oval(123, 150, 20, 21, white)),
        round(
          above,
          4,
          limb('110,144 100,126', [13, 11], white),
          limb('120,136 116,114', [13, 11], white),
          limb('131,138 136,116', [13, 11], white),
        ),
      ),
    wing = (s: number) =>
      group(
        `translate(480 0) scale(${s} 1)`,
        round(above, 6, shape('M34 196L150 250L154 282L38 246Z', violet)),
        shape('M118 235L150 250L154 282L122 272Z', '#ff4a4a'),
        many(3, i =>
          shape(`M${60 + i * 18} ${208 + i * 8.4}l9 4.200l3.400 32l-9-2.800Z`, '#ffffff', 'opacity=".85"'),
        ),
        oval(152, 266, 6, 6, s < 0 ? '#ff4a4a' : '#4aff7a'),
      )
  const legs =
    round(
      above,
      8,
      limb('456,292 450,350 452,400', [46, 42, 40], white),
      limb('504,292 510,350 508,400', [46, 42, 40], white),
    ) + round(above, 5, rect(432, 326, 40, 15, lime, 'rx="6"'), rect(488, 326, 40, 15, lime, 'rx="6"'))
  const ranger =
    arm(-1) +
    arm(1) +
    legs +
    round(
      above,
      13,
      shape(
        soft('480,166 530,172 558,194 552,240 528,276 526,306! 434,306! 432,276 408,240 402,194 430,172'),
        white,
      ),
    ) +
    round(above, 5, shape('M428 284H532L528 308H432Z', '#3a3a6a')) +
    wing(-1) +
    wing(1) +
    round(above, 9, shape(soft('436,184! 524,184! 528,220 518,262! 442,262! 432,220'), light(white, 0.1))) +
    shape('M446 200H514V214H446Z', lime) +
    shape('M458 224H502L496 250H464Z', violet) +
    oval(452, 254, 5, 5, '#ff4a4a') +
    oval(508, 254, 5, 5, '#4ad0ff') +
    // Hood and helmet.
    round(
      above,
      9,
      shape(soft('480,100 506,106 518,130 512,156 496,170! 464,170! 448,156 442,130 454,106'), violet),
    ) +
    oval(
      480,
      132,
      58,
      55,
      radial(
        462,
        108,
        80,
        [0, '#ffffff', 0.55],
        [0.4, '#c8f4ff', 0.12],
        [0.85, '#a8e8ff', 0.2],
        [1, '#ffffff', 0.7],
      ),
    ) +
    line('M438 118Q446 92 472 86', '#ffffff', 7, 'opacity=".9"') +
    round(metal, 4, shape(soft('424,170! 480,188 536,170! 540,182 480,202 420,182'), '#b8c4e8'))

  // ---- the cowboy hangs on to him ----
  const leather = '#8a4f2c',
    shirt = '#f8c83a',
    hold = (s: number) =>
      group(
        `translate(480 0) scale(${s} 1)`,
        round(above, 7, limb('36,440 66,392 44,352', [34, 30, 25], shirt)),
        [0, 1, 2].map(i => line(`M${50 - i * 4} ${378 + i * 14}l24-6`, '#e0483a', 2.6)).join(''),
        round(above, 5, limb('44,348 30,336 12,338', [24, 20, 15], '#f4b88a')),
      )
  const sole = (x: number, y: number, turn: number, s: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s} 1)`,
      round(above, 7, limb('0,-40 0,-8', [58, 60], '#3a62b8')),
      round(
        above,
        7,
        shape(soft('0,-62 32,-48 38,-10 28,22 30,54 16,74 -16,74 -30,54 -28,22 -38,-10 -32,-48'), leather),
      ),
      shape(soft('0,-52 24,-40 29,-8 20,22 -20,22 -29,-8 -24,-40'), '#c88a54'),
      round(above, 3, shape(soft('-20,32! 20,32! 22,52 10,65 -10,65 -22,52'), '#5a3024')),
    )
  const name = 'ANDY'
    .split('')
    .map((l, i) =>
      group(
        `translate(${-8 + (i % 2) * 3} ${-47 + i * 17.5}) scale(1.2 ${i === 1 ? -0.95 : 0.95}) rotate(${[-6, 5, -4, 7][i]}) ${i === 1 ? 'translate(0 -14)' : ''}`,
        line(letters[l]!, '#241430', 2.8),
      ),
    )
    .join('')
  const jeans = round(
    above,
    10,
    limb('462,506 420,528 392,470', [58, 54, 44], '#3a62b8'),
    limb('498,506 544,526 574,470', [58, 54, 44], '#3a62b8'),
    oval(480, 512, 46, 24, '#3a62b8'),
  )
  const cowboy =
    jeans +
    hold(-1) +
    hold(1) +
    round(
      above,
      10,
      shape(soft('480,392 516,398 530,420 524,470 520,502! 440,502! 436,470 430,420 444,398'), shirt),
    ) +
    many(4, i => line(`M${446 + i * 23} 404V500M436 ${424 + i * 24}H526`, '#e0483a', 2.4, 'opacity=".8"')) +
    // A cow hide waistcoat, the ring of the pull string.
    round(above, 8, shape(soft('450,398! 480,408 510,398! 518,440 514,496! 446,496! 442,440'), '#fffaf4')) +
    [
      [466, 428, 12, 9],
      [500, 450, 10, 13],
      [462, 476, 13, 8],
      [498, 484, 9, 7],
    ]
      .map(([x, y, a, b]) =>
        shape(
          soft(`${x! - a!},${y} ${x! - 2},${y! - b!} ${x! + a!},${y! - 3} ${x! + 4},${y! + b!}`),
          '#241a34',
        ),
      )
      .join('') +
    line('M482 452Q494 470 486 486', '#fffaf0', 3) +
    `<circle cx="486" cy="497" r="10" fill="none" stroke="#f4f8ff" stroke-width="5"/>` +
    round(above, 7, oval(480, 376, 27, 27, '#7a3f24')) +
    round(
      above,
      8,
      shape(soft('446,364! 442,328 456,312 480,320 504,312 518,328 514,364! 480,374'), leather),
    ) +
    round(
      above,
      6,
      shape(soft('388,350! 424,366 480,360 536,366 572,350! 556,384 480,392 404,384'), light(leather, 0.1)),
    ) +
    dashes('M394 356Q430 386 480 388T566 356', '#f4d8a0', 3, '8 6')
  const boots =
    sole(392, 458, 24, 1) + sole(574, 452, -20, -1) + group('translate(574 452) rotate(-20)', name)
  return (
    hall +
    crowd +
    haze(480, 500, 300, 60, '#c8ffe0', 0.35) +
    claw +
    prong(-0.7) +
    ranger +
    cowboy +
    boots +
    prong(-1) +
    prong(1) +
    man(90, 474, 0.98, 8, true) +
    man(250, 500, 0.9, -4, false) +
    man(708, 498, 0.92, 6, true) +
    man(872, 470, 1, -8, false) +
    scatter(7, 16, r => spark(300 + r() * 360, 50 + r() * 300, 3 + r() * 7, '#f0fff4')) +
    clip(
      'M0 0H960V540H0Z',
      shape('M60-20L-40 560H60L180-20ZM230-20L120 560H150L262-20Z', '#ffffff', 'opacity=".07"'),
    ) +
    vignette(0.45, '#0c0630')
  )
}
