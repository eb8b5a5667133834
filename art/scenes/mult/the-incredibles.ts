import { pose } from '../actors.ts'
import { beside, blaze } from '../elements.ts'
import { figure } from '../figure.ts'
import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { visage } from '../hair.ts'
import {
  beam,
  blur,
  clip,
  curve,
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
  rush,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { fade } from '../toon.ts'

const lamps: Glow = { from: 285, sun: '#ffd8a0', shade: '#4a0a34', lit: 0.75, dim: 0.75 },
  near: Glow = { from: 340, sun: '#ffd8b0', shade: '#1a1440', lit: 0.8, dim: 0.8 },
  red = '#e0262c',
  black = '#241a30'

interface Cut {
  /** Half the width of shoulders, waist and hips. */
  shoulders: number
  waist: number
  hips: number
  arms?: string[]
  thick?: number
  /** Size of the head; babies have large ones. */
  head?: number
}
/** A red suit with mask, gloves and boots on a dummy, 100 high, its soles at 0, 0. */
const suit = ({ shoulders: s, waist: w, hips: p, thick = 1, head = 1, arms = [] }: Cut) => {
  const t = 8 * thick
  return (
    [-p, p]
      .map(
        k =>
          round(
            lamps,
            2,
            limb(`${k * 0.5},-44 ${k * 0.74},-24 ${k * 0.8},-3`, [p * 1.02, p * 0.8, p * 0.5], red),
          ) +
          round(
            lamps,
            1.6,
            shape(
              soft(`${k * 0.38},-20! ${k * 1.14},-20! ${k * 1.04},-4 ${k * 1.5},0! ${k * 0.44},0!`),
              black,
            ),
          ),
      )
      .join('') +
    round(lamps, 3, rect(-2.6, -86, 5.2, 8, '#d8d4e4')) +
    round(
      lamps,
      3.4,
      shape(
        soft(
          `0,-82 ${s * 0.4},-82 ${s * 0.86},-79 ${s},-72 ${s * 0.82},-62 ${w},-50 ${p},-42 0,-36 ${-p},-42 ${-w},-50 ${-s * 0.82},-62 ${-s},-72 ${-s * 0.86},-79 ${-s * 0.4},-82`,
        ),
        red,
      ),
      ...arms.map(a => limb(a, [t * 1.15, t, t * 0.8], red)),
    ) +
    round(
      lamps,
      1.4,
      shape(soft(`${-p * 1.02},-46! 0,-44 ${p * 1.02},-46! ${p * 0.9},-38 0,-33 ${-p * 0.9},-38`), black),
    ) +
    line(`M${-w * 0.98} -48.500Q0 -46 ${w * 0.98} -48.500`, '#ffb02e', 2.6) +
    // A plain badge.
    oval(0, -68, s * 0.3 + 2, s * 0.2 + 1.4, black) +
    oval(0, -68, s * 0.3 + 0.4, s * 0.2 + 0.2, '#ffb02e') +
    oval(0, -68, s * 0.2, s * 0.1, '#ffe27a') +
    arms
      .map(a => {
        const way = points(a),
          [x, y] = way.at(-1)!,
          [u, v] = way.at(-2)!
        return round(
          lamps,
          1.4,
          limb(`${(x * 1.4 + u * 0.6) / 2},${(y * 1.4 + v * 0.6) / 2} ${x},${y}`, [t * 0.86, t * 0.9], black),
        )
      })
      .join('') +
    group(
      `translate(0 ${-84 + head * 84}) scale(${head})`,
      round(lamps, 2.4, shape(soft('0,-100 5,-98 6.4,-92 5,-86 0,-83 -5,-86 -6.4,-92 -5,-98'), '#e4e0ee')) +
        shape(
          soft(
            '-6.6,-94! -3,-95.600 0,-94 3,-95.600 6.6,-94! 5.600,-90 2.600,-89.600 0,-91.400 -2.600,-89.600 -5.600,-90',
          ),
          black,
        ) +
        [-2.8, 2.8].map(x => oval(x, -92.4, 1.5, 1, '#ffffff')).join(''),
    )
  )
}

/** In a hall of steel a very small tailor with a black bob and enormous round glasses inspects her new collection: five red suits with black masks, one huge, one with an endless arm, one that runs, one half invisible and a baby's, unharmed in the fire. */
export default function noCapes(): string {
  const floor = 462
  const hall =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#123a5c'], [0.6, '#2a7a94'], [1, '#0f2f50'])) +
    many(11, i => rect(i * 96 - 30, 0, 92, floor, i % 2 ? '#1c5a7c' : '#1a4f74', 'opacity=".7"')) +
    many(5, i => line(`M0 ${60 + i * 88}H960`, '#0e3050', 3, 'opacity=".6"')) +
    [66, 258, 738, 930]
      .map(
        x =>
          glow(x, 200, 60, '#3ac8e8', 0.3) +
          rect(x - 5, 30, 10, floor - 60, '#8af0ff', 'rx="5" opacity=".75"'),
      )
      .join('') +
    // A round gate, closed like a lens.
    oval(490, 250, 238, 238, '#0e3050') +
    oval(490, 250, 226, 226, radial(490, 200, 260, [0, '#8ae0e0'], [0.7, '#2f8aa4'], [1, '#1a5a80'])) +
    many(8, i => group(`translate(490 250) rotate(${i * 45})`, line('M40 0Q130 30 160 160', '#14507a', 4))) +
    many(24, i => oval(490 + Math.cos(i * 0.2618) * 232, 250 + Math.sin(i * 0.2618) * 232, 3, 3, '#8af0ff')) +
    rect(0, floor, W, H - floor, linear(0, floor, 0, H, [0, '#4ab0c0'], [0.3, '#1f5a80'], [1, '#0c2444'])) +
    line(`M0 ${floor}H960`, '#c8fff4', 3)
  const stand = (x: number, w: number) =>
    beam([x, -20], [x, floor + 10], w * 0.5, w * 1.5, '#fff3d0', 0.55, 8) +
    haze(x, floor + 16, w * 0.9, 16, '#fff3d0', 0.9) +
    oval(x, floor + 22, w * 0.62, 12, '#0e2c4c') +
    oval(x, floor + 16, w * 0.62, 12, '#7ad8dc') +
    oval(x, floor + 15, w * 0.54, 9, '#d8fff4')
  const put = (x: number, h: number, art: string) =>
    group(`translate(${x} ${floor + 30}) scale(${h / 100} ${-h / 260})`, fade(0.28, art)) +
    group(`translate(${x} ${floor + 14}) scale(${h / 100})`, art)

  const father = put(
    490,
    420,
    suit({
      shoulders: 27,
      waist: 11.5,
      hips: 10,
      thick: 1.5,
      arms: ['-22,-74 -33,-58 -17,-45', '22,-74 33,-58 17,-45'],
    }),
  )
  const mother = put(
      694,
      320,
      suit({ shoulders: 12, waist: 6.4, hips: 10, arms: ['-10,-76 -16,-62 -10,-48'], thick: 0.8 }),
    ),
    way = points(
      '716,244 768,220 800,150 770,84 690,60 640,96 664,140 730,130 790,70 860,62 894,110 886,170',
    ),
    longArm =
      round(lamps, 6, shape(ribbon(way, [26, 24, 23, 22, 22, 22, 22, 22, 22, 22, 21], 90), red)) +
      round(
        lamps,
        6,
        limb('892,138 886,172 880,196', [25, 26, 24], black),
        limb('880,190 866,214', [10, 8], black),
        limb('882,194 882,220', [10, 8], black),
        limb('886,190 898,214', [10, 8], black),
      )
  const girl = suit({
      shoulders: 11,
      waist: 6.6,
      hips: 8.6,
      arms: ['-9,-76 -15,-62 -16,-47', '9,-76 15,-62 16,-47'],
      thick: 0.8,
    }),
    daughter = put(
      806,
      262,
      emerge([0, -40], [0, -66], girl) +
        line('M-13-3L-9-44M13-3L9-44M-4-3L-2-40M4-3L2-40', '#d8fff4', 0.8, 'stroke-dasharray="2 2"'),
    )
  const baby = group(
    `translate(606 ${floor + 46})`,
    glow(0, -50, 130, '#ff9a2e', 0.9),
    blaze(points('0,4 -4,-50 4,-104'), [120, 96, 30], { seed: 4, lick: 30 }),
    group(
      'scale(1.05)',
      suit({
        shoulders: 17,
        waist: 15,
        hips: 16,
        arms: ['-15,-72 -30,-68 -36,-82', '15,-72 30,-68 36,-82'],
        thick: 1.5,
        head: 2.1,
      }),
    ),
    blaze(points('-30,10 -34,-14 -30,-34'), [34, 26, 8], { seed: 7, lick: 12 }),
    blaze(points('34,10 36,-10 32,-30'), [34, 26, 8], { seed: 9, lick: 12 }),
  )

  // The fastest one is hardly there.
  const runner = figure(382, 524, 168, pose(16, [-60, 20], [48, 132], [-30, -96], [64, 10]), {
      view: 'side',
      lamp: { from: [0.5, -0.86], rim: '#ffd8a0', shade: '#4a0a34' },
      skin: black,
      top: red,
      legs: red,
      boots: black,
      shoes: black,
      head: 1.2,
      chest: line('M-6 30H6', '#ffb02e', 2.4),
      face:
        oval(0, 0, 6.4, 7.8, '#e4e0ee') +
        shape(soft('0,-3.6! 4,-4 6.6,-3 6.4,0.6 3,1.4 0,0 -4,-1 -6.4,-2!'), black) +
        oval(3.8, -1.2, 1.2, 1, '#ffffff'),
    }),
    boy =
      blur(
        2,
        many(9, i =>
          line(
            `M-10 ${384 + i * 15}H${330 - ((i * 37) % 70)}`,
            i % 3 ? '#ff5a3a' : '#ffd8a0',
            7 - (i % 3) * 2,
            'opacity=".6"',
          ),
        ),
      ) +
      fade(0.5, rush(26, 0, group('translate(-46 0)', runner))) +
      runner

  // ---- the tailor ----
  const tapeWay = points('112,424 126,462 176,484 228,466 249,428'),
    tape = curve(tapeWay),
    edge = beside(tapeWay, [9, 9], -1)
  const tailor =
    group(
      'translate(172 262) scale(2.05)',
      visage(near, 'woman', { skin: '#f0c09c', hair: '#1c1428', lips: '#c83a4a' }),
      round(
        { ...near, sun: '#8aa8ff' },
        9,
        shape(
          soft('40,-24! 34,-50 4,-66 -36,-60 -60,-30 -64,12 -56,48! -30,56 0,52 26,46! 10,18 10,-20!'),
          '#1c1428',
        ),
      ),
      line('M-40-44Q0-62 26-40', '#8a9ae8', 3, 'opacity=".7"'),
      line('M26-4L-12-10', '#140c20', 6),
      oval(45, -6, 9, 22, '#140c20'),
      oval(46, -6, 5.6, 17, '#ffd8a0'),
      oval(29, -5, 22, 26, '#140c20'),
      oval(30, -5, 17, 21, linear(20, -26, 40, 18, [0, '#fff0d0'], [0.45, '#ff7a4a'], [1, '#8a1f3a'])),
      // What she sees: somebody in red.
      clip(
        'M13-5A17 21 0 0 1 47-5A17 21 0 0 1 13-5Z',
        shape(soft('30,-12 40,-10 44,0 36,14 36,30 24,30 24,14 16,0 20,-10'), '#a81430', 'opacity=".8"'),
        oval(30, -15, 4, 4.6, '#a81430', 'opacity=".8"'),
      ),
      line('M20-15Q24-23 32-23', '#ffffff', 3),
    ) +
    round(
      near,
      18,
      shape(soft('34,590! 58,480 104,432 130,424! 180,436 236,420! 276,440 300,500 310,590!'), '#3a2c54'),
    ) +
    line(tape, '#8a5a1f', 19) +
    line(tape, '#ffd84a', 16) +
    beside(tapeWay, [9, 9], 1)
      .map(([x, y], i) => line(`M${x} ${y}L${edge[i]}`, '#5a3a1f', 1.6))
      .join('') +
    shape('M240 424L258 428L250 520L232 516Z', '#ffd84a') +
    many(9, i => line(`M${243 - i} ${434 + i * 9}h9`, '#5a3a1f', 1.6))
  return (
    hall +
    stand(490, 190) +
    stand(694, 110) +
    stand(806, 90) +
    father +
    mother +
    longArm +
    daughter +
    baby +
    boy +
    tailor +
    vignette(0.4, '#08142e')
  )
}
