import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  pines,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { fade } from '../toon.ts'

/** Seen from inside the boot of a big black car at night: two brothers, lit from below by a lantern, bend over their arsenal; on the lid above them a star in a ring of signs is painted, one reaches for the shotgun, the other for the holy water. */
export default function theBootIsTheArsenal(): string {
  const below: Glow = { from: 90, sun: '#ffc878', shade: '#070a20', lit: 0.75, dim: 1 },
    lamp: Lamp = { from: [0, 1], rim: '#ffd08a', shade: '#0a0c24', depth: 0.6 },
    skin = '#d8a07c'

  // ---- the lid: a circle on its inner side, seen at a slant ----
  const lid = 'M-20-20H980V120Q740 168 480 172Q220 168-20 120Z',
    star = Array.from({ length: 5 }, (_, i) => {
      const a = (i * 144 - 90) * (Math.PI / 180)
      return `${Math.cos(a) * 100} ${Math.sin(a) * 100}`
    }).join('L')
  const signs = [
    'M-6-8H6M0-8V8M-6 2H6',
    'M-7 6Q0-14 7 6M-7 0H7',
    'M0-9V9M-6-4L6 4M6-4L-6 4',
    'M-6-8V8M6-8V8M-6 0H6',
    'M-7-6H7L-7 6H7',
  ]
  const trap = group(
    'translate(480 82) scale(3 .7)',
    ...[9, 3.4].map((w, k) =>
      fade(
        k ? 1 : 0.35,
        `<circle cx="0" cy="0" r="100" fill="none" stroke="${k ? '#ff6a4a' : '#ff2a1c'}" stroke-width="${w}"/><circle cx="0" cy="0" r="72" fill="none" stroke="${k ? '#ff6a4a' : '#ff2a1c'}" stroke-width="${w * 0.7}"/>`,
        group('scale(.72)', line(`M${star}Z`, k ? '#ff6a4a' : '#ff2a1c', w)),
        many(10, i =>
          line(
            signs[i % 5]!,
            k ? '#ff8a64' : '#ff2a1c',
            w * 0.6,
            `transform="rotate(${i * 36 + 18}) translate(0 -86) scale(.9)"`,
          ),
        ),
      ),
    ),
  )

  // ---- the brothers ----
  const bust = (
    x: number,
    y: number,
    coat: string,
    shirt: string,
    look: Parameters<typeof face>[0],
    more = '',
  ) =>
    group(
      `translate(${x} ${y}) scale(1.12)`,
      round(below, 16, shape(both('0,84 40,86 86,104 146,128 176,190 184,330! 0,330!'), coat)),
      shape(both('0,92 34,88! 26,170 10,260! 0,270'), shirt),
      round(below, 7, shape(both('0,40 34,44! 38,96 20,118! 0,124'), mix(skin, '#5a2030', 0.25))),
      round(
        below,
        6,
        shape(soft('-38,78! -78,96 -84,130! -56,140! -20,230! -22,160 -36,110'), light(coat, 0.12)),
        shape(soft('38,78! 78,96 84,130! 56,140! 20,230! 22,160 36,110'), light(coat, 0.12)),
      ),
      more,
      round(
        { ...below, dim: 0.7, lit: 0.6 },
        17,
        group('scale(11)', face({ skin, eyes: 'open', mouth: 'calm', ...look })),
      ),
    )
  const amulet =
    line('M-32 38L4 112L40 38', '#140c14', 4) +
    group(
      'translate(4 128) scale(1.15)',
      glow(0, 0, 40, '#ffc04a', 0.7),
      round(
        below,
        3,
        shape(
          soft('-16,-16! -22,-32 -10,-24! 0,-18 10,-24! 22,-32 16,-16! 15,6 8,18 0,24 -8,18 -15,6'),
          '#d8a03c',
        ),
      ),
      shape('M-9-4L-2-1L-8 3ZM9-4L2-1L8 3ZM-5 12H5L0 15Z', '#4a2414'),
    )
  const elder = group(
    'rotate(5 300 300)',
    bust(
      300,
      250,
      '#5a3c2c',
      '#2c3a4a',
      {
        hair: '#6a4a34',
        style: 'quiff',
        turn: 0.35,
        gaze: [0.5, 0.8],
        iris: '#4a8a4a',
        beard: 'stubble',
        jaw: 1.06,
        worry: -0.5,
      },
      amulet,
    ),
  )
  const younger = group(
    'rotate(-5 660 300)',
    bust(660, 236, '#3c4a34', '#7a2c2c', {
      hair: '#4a2c20',
      style: 'parted',
      turn: -0.35,
      gaze: [0.5, 0.8],
      iris: '#8a7a4a',
      jaw: 1.1,
      worry: 0.35,
      beard: 'stubble',
      // Hair down to the collar.
      under: shape(
        soft('0,-92 62,-60 68,0 74,40 62,70 30,66! 40,0 -40,0 -30,66! -62,70 -74,40 -68,0 -62,-60'),
        '#3c241c',
      ),
      over: shape(
        soft('-50,-50! -66,-20 -68,16 -76,46! -58,40 -53,14 -50,-10') +
          soft('50,-50! 64,-20 66,16 76,44! 58,40 54,14 52,-10'),
        '#4a2c20',
      ),
    }),
  )
  // ---- what lies in the boot, lit by the lantern in its middle ----
  const fromRight: Glow = { ...below, from: 320 },
    fromLeft: Glow = { ...below, from: 215 }
  const gun = group(
    'translate(300 492) rotate(-9)',
    blur(5, shape('M-240 10H260V30H-240Z', '#04040c', 'opacity=".8"')),
    round(
      fromRight,
      4,
      shape(soft('-250,-2! -150,-14 -60,-16! -60,12! -140,22 -236,52! -254,30'), '#8a4a28'),
    ),
    round(fromRight, 3, rect(-64, -18, 110, 30, '#5a6478', 'rx="4"')),
    round(
      fromRight,
      4,
      rect(40, -19, 220, 14, '#7a869c', 'rx="5"'),
      rect(40, -4, 220, 14, '#6a768c', 'rx="5"'),
    ),
    round(fromRight, 4, shape(soft('70,8! 170,8! 164,26 90,26'), '#8a4a28')),
    '<path d="M-50 12Q-40 40-12 12" fill="none" stroke="#5a6478" stroke-width="6"/>',
    oval(260, -12, 4, 6, '#0c0a14') + oval(260, 3, 4, 6, '#0c0a14'),
  )
  const flask = group(
    'translate(628 476) rotate(-12)',
    round(fromLeft, 8, shape(soft('-44,-50! 44,-50! 50,30 40,56 -40,56 -50,30'), '#c8d0dc')),
    round(fromLeft, 3, rect(-14, -72, 28, 24, '#8a94a8', 'rx="5"')),
    shape('M-6-34H6V-14H22V-2H6V36H-6V-2H-22V-14H-6Z', '#4a5468'),
  )
  const salt =
    group(
      'translate(866 494) rotate(72) scale(.86)',
      round(fromLeft, 8, rect(-42, -62, 84, 116, '#2c4a8a', 'rx="6"')),
      rect(-42, -30, 84, 46, '#f4ead4'),
      shape('M-14-24L0-2L14-24ZM-14 10L0-10L14 10Z', '#2c4a8a'),
      round(fromLeft, 3, oval(0, 54, 42, 12, '#e8e4dc')),
    ) +
    round(fromLeft, 6, shape(soft('690,540! 716,520 760,498 800,494 840,510 900,528 920,548!'), '#fffaf0')) +
    many(30, i => oval(680 + ((i * 53) % 250), 524 - ((i * 17) % 22), 1.8, 1.6, '#ffffff'))
  const lantern = group(
    'translate(478 446)',
    glow(0, 0, 330, '#ffb04a', 0.85),
    round(below, 3, rect(-34, 46, 68, 18, '#4a3a3c', 'rx="5"'), shape('M-30-44L-14-62H14L30-44Z', '#4a3a3c')),
    rect(-27, -44, 54, 92, linear(0, -44, 0, 48, [0, '#ffe9a0', 0.7], [1, '#ffb04a', 0.9]), 'rx="8"'),
    shape(soft('0,-30! 13,4 10,26 0,32 -10,26 -13,4'), '#fff6c8'),
    line('M-27-44V48M27-44V48M-30 0H30', '#3a2a30', 4),
    line('M-26-56Q0-100 26-56', '#4a3a3c', 5),
  )
  const rosary = many(22, i => {
    const a = i * 0.3
    return round(below, 1.6, oval(90 + Math.cos(a) * (70 - i), 440 + Math.sin(a) * 26, 5.4, 5, '#7a2c24'))
  })
  const arm = (at: string, coat: string) => shape(ribbon(points(at), [110, 92, 76, 62], 30, true), coat)
  const [left, right] = [
    arm('252,412 150,410 136,486 238,474', '#5a3c2c'),
    arm('708,402 812,396 838,464 762,456', '#3c4a34'),
  ]
  const grasp = hand(lamp, skin, {
    fingers: [
      [2, 12],
      [4, 12],
      [7, 13],
      [12, 14],
    ],
    thumb: [-30, 14],
  })
  return (
    sky([0, '#0a1230'], [0.5, '#2a4474'], [0.8, '#5a7a9c']) +
    stars(4, 90, 300) +
    oval(482, 226, 30, 30, '#f0f4e8') +
    glow(482, 226, 150, '#c8d8f0', 0.6) +
    pines(5, 420, 190, 16, '#0c1630') +
    fog(380, 90, '#8aa4c0', 0.4, 4) +
    shape(lid, linear(0, 0, 0, 170, [0, '#0a0c18'], [1, '#2c2430'])) +
    clip(lid, haze(480, 150, 420, 130, '#ff9a4a', 0.5), trap) +
    line('M-20 120Q220 168 480 172T980 120', '#8a90a8', 5) +
    round(below, 10, left) +
    round(below, 10, right) +
    elder +
    younger +
    // The edge of the boot: rubber, then black lacquer with the lantern's light in it.
    shape(
      'M-20 396Q220 426 480 428T980 396V560H-20Z',
      linear(0, 400, 0, 540, [0, '#3a2c30'], [0.3, '#2a1c24'], [1, '#100a14']),
    ) +
    line('M-20 396Q220 426 480 428T980 396', '#0a0a12', 15) +
    line('M-20 390Q220 420 480 422T980 390', '#b8886a', 3) +
    haze(486, 480, 420, 90, '#ffb45a', 0.5) +
    rosary +
    gun +
    salt +
    flask +
    emerge([232, 412], [196, 412], round(below, 10, left)) +
    emerge([728, 402], [764, 402], round(below, 10, right)) +
    group('translate(230 474) rotate(2)', grasp) +
    group('translate(770 456) rotate(180) scale(1 -1)', grasp) +
    lantern +
    vignette(0.5, '#04040e')
  )
}
