import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, scatter, spark } from '../toon.ts'

const lampshade: Lamp = { from: [0.45, -0.9], rim: '#fff0b8', shade: '#4a1f3a', edge: 1, depth: 0.45 }

/** A chase along the skirting board: on the last wagon of a toy train a beagle lays rail after rail in front of himself at full speed; ahead, on the red engine, rides a penguin with a diamond. */
export default function railsInAHurry(): string {
  // ---- the living room flies past: wallpaper, skirting, legs of the furniture ----
  const room =
    rect(0, 0, W, 400, linear(0, 0, 0, 400, [0, '#e8b45a'], [1, '#f8dc98'])) +
    many(25, i => rect(i * 40 - 6, 0, 17, 400, i % 2 ? '#d8843f' : '#a8c07a', 'opacity=".75"')) +
    many(25, i =>
      many(6, j =>
        group(
          `translate(${i * 40 + 22} ${30 + j * 66 + (i % 2) * 33})`,
          oval(0, 0, 4, 4, '#e0603f'),
          oval(-6, 5, 4, 2.4, '#7a9a58'),
          oval(6, 5, 4, 2.4, '#7a9a58'),
        ),
      ),
    ) +
    glow(742, 60, 330, '#fff6c0', 0.9) +
    // A standard lamp, a picture of cheese, an armchair.
    rect(736, 110, 11, 290, '#8a4a30') +
    lit(
      lampshade,
      3,
      shape(
        soft('676,120! 700,36! 784,36! 808,120! 742,130'),
        linear(0, 36, 0, 126, [0, '#ffd87a'], [1, '#fff6c8']),
      ),
    ) +
    many(7, i => line(`M${680 + i * 20} 124v11`, '#e8903a', 3)) +
    lit(lampshade, 3, rect(282, 50, 146, 104, '#a8603a', 'rx="4"'), rect(294, 62, 122, 80, '#a8d0e0')) +
    shape('M310 132L384 92L404 108V132Z', '#ffc83a') +
    shape('M310 132H404V136H310Z', '#e8983a') +
    oval(350, 122, 5, 5, '#e8983a') +
    oval(380, 112, 6, 6, '#e8983a') +
    oval(390, 126, 3.4, 3.4, '#e8983a') +
    lit(
      lampshade,
      4,
      shape(soft('20,400! 10,250 30,190 70,170 170,170 210,190 220,250 226,400!'), '#5a8a8a'),
      shape(soft('-20,400! -24,290 0,262 40,270 56,300 56,400!'), '#6a9c98'),
      shape(soft('196,400! 196,300 212,272 250,264 272,290 270,400!'), '#6a9c98'),
    ) +
    shape(soft('70,250 110,236 164,250 170,300 118,312 64,300'), '#e8a04a') +
    rect(0, 366, W, 40, linear(0, 366, 0, 406, [0, '#fff6e4'], [0.5, '#e8d0b0'], [1, '#b8907a'])) +
    rect(0, 376, W, 3, '#b8907a', 'opacity=".6"') +
    rect(0, 404, W, H - 404, linear(0, 404, 0, H, [0, '#b8503f'], [0.5, '#8a3040'], [1, '#4a1a34'])) +
    // The carpet's pattern drawn out by speed.
    many(26, i =>
      rect(
        ((i * 97) % 1000) - 60,
        416 + ((i * 31) % 110),
        60 + ((i * 53) % 130),
        3.4,
        i % 3 ? '#e8a05a' : '#6a8a7a',
        'opacity=".5" rx="2"',
      ),
    )
  const whoosh = many(22, i =>
    rect(
      ((i * 173) % 1000) - 80,
      20 + ((i * 83) % 350),
      90 + ((i * 61) % 160),
      2.6,
      '#fffbe8',
      'opacity=".45" rx="1"',
    ),
  )

  // ---- the track: laid up to here and not a hand's breadth further ----
  const floor = 470,
    rail = (x1: number, x2: number) =>
      many(Math.ceil((x2 - x1) / 21), i => rect(x1 + i * 21, floor + 1, 12, 9, '#7a4a30', 'rx="2"')) +
      rect(x1, floor - 6, x2 - x1, 6, linear(0, floor - 6, 0, floor, [0, '#ffffff'], [1, '#8a94b0'])),
    wheel = (x: number, r: number) =>
      lit(lampshade, 1.6, oval(x, floor - 6 - r, r, r, '#3a3048')) +
      oval(x, floor - 6 - r, r * 0.62, r * 0.62, '#e8b84a') +
      line(
        `M${x - r * 0.6} ${floor - 6 - r}H${x + r * 0.6}M${x} ${floor - 6 - r * 1.6}V${floor - 6 - r * 0.4}`,
        '#8a5a2a',
        2.6,
      )

  // ---- the engine with its thief ----
  const red = '#e0383a',
    engine =
      lit(
        lampshade,
        3,
        rect(700, 412, 220, 20, '#2f2a48', 'rx="4"'),
        rect(
          784,
          344,
          126,
          70,
          linear(0, 344, 0, 414, [0, '#ff8a6a'], [0.4, red], [1, '#8a1a38']),
          'rx="20"',
        ),
        shape(soft('836,346! 832,304! 822,292! 864,292! 854,304! 852,346!'), '#2f2a48'),
        shape(soft('796,346 800,322 816,322 820,346'), '#ffd04a'),
        rect(700, 330, 84, 84, red, 'rx="5"'),
        shape('M904 432L944 460H890Z', '#ffd04a'),
      ) +
      [806, 838, 870].map(x => rect(x, 344, 4, 70, '#ffd04a')).join('') +
      rect(712, 342, 60, 34, '#4a1a3a', 'rx="4"') +
      oval(912, 378, 9, 12, '#fffbd8') +
      wheel(730, 21) +
      wheel(790, 21) +
      wheel(846, 15) +
      wheel(888, 15) +
      line('M728 442H792', '#c8d0e0', 7)
  const penguin =
    lit(
      lampshade,
      2.6,
      shape(soft('-30,4! -38,-50 -32,-104 -14,-126 14,-126 32,-104 38,-50 30,4!'), '#23203c'),
      shape(soft('-12,2! -18,-44 -4,-84 18,-92 30,-60 28,2!'), '#fffaf0'),
      limb('-24,-84 -50,-58 -56,-34', [19, 16, 8], '#23203c'),
      limb('24,-84 50,-88 64,-104', [18, 15, 9], '#2f2b4c'),
      shape(soft('24,-120! 58,-110 24,-102!'), '#f0a03a'),
      // A red rubber glove for a comb: nobody will take him for a penguin.
      shape(soft('-27,-112! -30,-130 -24,-142! 0,-146 22,-142! 28,-128 27,-112! 0,-120'), '#f0384a'),
      ...[-22, -9, 5, 18].map((x, i) =>
        limb(`${x},-136 ${x - 2 + i},${-166 - (i % 3) * 6}`, [13, 11], '#f0384a'),
      ),
    ) +
    oval(14, -108, 3.6, 4.4, '#ffffff') +
    oval(15, -108, 2.2, 3, '#14122a')
  const diamond = (x: number, y: number, s: number) =>
    glow(x, y, s * 4, '#c8f4ff', 1) +
    shape(
      `M${x - s} ${y - s * 0.3}L${x - s * 0.55} ${y - s * 0.8}H${x + s * 0.55}L${x + s} ${y - s * 0.3}L${x} ${y + s}Z`,
      '#a8ecff',
    ) +
    shape(
      `M${x - s * 0.3} ${y - s * 0.3}L${x} ${y - s * 0.8}L${x + s * 0.3} ${y - s * 0.3}L${x} ${y + s}Z`,
      '#ffffff',
    ) +
    line(`M${x - s} ${y - s * 0.3}H${x + s}`, '#5ab0e0', 1.6) +
    spark(x + s * 0.5, y - s * 0.7, s * 0.9)

  // ---- the beagle: crouched on a flat wagon, a rail in each paw, the box of rails beside him ----
  const coat = '#f0d4a0',
    ear = '#6a3a30',
    dog =
      lit(
        lampshade,
        3,
        limb('-84,-40 -108,-70 -104,-104', [15, 11, 5], coat),
        shape(soft('-96,2! -100,-40 -70,-74 -20,-86 34,-84 56,-60 50,-30 10,-16 -30,-10 -40,4!'), coat),
        limb('-66,-34 -28,-40 -26,-10', [54, 40, 26], coat),
        shape(soft('-46,4! -44,-14 -10,-16 6,-4 4,6!'), light(coat, 0.4)),
        limb('36,-70 78,-44 112,-14', [34, 28, 22], dark(coat, 0.12)),
      ) +
      lit(
        lampshade,
        3,
        shape(soft('20,-118 4,-92 -18,-62 -34,-54 -38,-76 -22,-110 4,-136'), ear),
        shape(
          soft('10,-78 2,-112 16,-142 46,-150 70,-138 82,-118 116,-112 126,-96 116,-82 70,-74 36,-66'),
          coat,
        ),
        shape(soft('30,-128 22,-96 0,-68 -14,-62 -16,-84 2,-118 20,-142'), ear),
      ) +
      oval(122, -102, 13, 11, '#2a1a2c') +
      oval(118, -106, 4, 3, '#fff', 'opacity=".8"') +
      eye(62, -122, 12, 0.7, 0.7, '#2a1a2c', 0.4) +
      eye(84, -120, 10.4, 0.7, 0.7, '#2a1a2c', 0.4) +
      // Brows say everything.
      line('M46-144L74-138M80-138L98-142', '#4a2a28', 6) +
      lit(
        lampshade,
        3,
        limb('28,-66 84,-26 132,10', [36, 29, 23], coat),
        oval(136, 14, 14, 11, light(coat, 0.3)),
      )
  const loose = (x: number, y: number, t: number, len: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      many(Math.floor(len / 21), i => rect(5 + i * 21, 2, 12, 9, '#7a4a30', 'rx="2"')),
      rect(0, -5, len, 6, linear(0, -5, 0, 1, [0, '#ffffff'], [1, '#8a94b0'])),
    )
  const wagon =
    lit(
      lampshade,
      3,
      rect(72, 402, 264, 24, linear(0, 402, 0, 426, [0, '#5ab86a'], [1, '#1f6a58']), 'rx="5"'),
    ) +
    rect(72, 410, 264, 4, '#ffe08a') +
    wheel(112, 18) +
    wheel(162, 18) +
    wheel(254, 18) +
    wheel(302, 18) +
    lit(lampshade, 2.4, shape('M84 404L74 348H148L142 404Z', '#c88a4a')) +
    many(5, i =>
      group(
        `translate(${84 + i * 13} 352) rotate(${-78 + i * 9})`,
        rect(0, -3, 44 + (i % 2) * 12, 5, '#e8eef8'),
      ),
    ) +
    rect(80, 362, 62, 7, '#8a4a30')
  return (
    room +
    whoosh +
    blur(6, rect(60, 476, 860, 14, '#2a0f2a', 'opacity=".5"')) +
    rail(-20, 424) +
    rail(648, 980) +
    wagon +
    group('translate(232 402) scale(1.26)', dog) +
    // One rail touches down, the next two are in the air.
    loose(404, 436, 14, 84) +
    loose(500, 396, -24, 63) +
    loose(560, 452, 32, 63) +
    lit(lampshade, 2, oval(407, 428, 15, 12, light(coat, 0.3))) +
    many(7, i =>
      oval(
        838 - i * 40,
        262 - i * 20 - (i % 2) * 8,
        14 + i * 6,
        12 + i * 5,
        '#ffffff',
        `opacity="${0.85 - i * 0.11}"`,
      ),
    ) +
    group('translate(740 336) scale(1.16)', penguin) +
    engine +
    diamond(816, 206, 19) +
    // Things jump off the track: a cup, a cracker, a spanner.
    group(
      'translate(560 318) rotate(-24)',
      lit(
        lampshade,
        2,
        shape(soft('-20,-18! 20,-18! 16,16 -16,16'), '#ffffff'),
        limb('18,-8 32,-4 16,8', [6, 5, 6], '#ffffff'),
      ),
      rect(-19, -6, 37, 5, '#4a90d8'),
    ) +
    scatter(6, 11, r => oval(560 + r() * 60, 270 + r() * 34, 4 + r() * 4, 3 + r() * 3, '#a8603a')) +
    group(
      'translate(474 300) rotate(18)',
      lit(lampshade, 2, rect(-20, -15, 40, 30, '#f0c070', 'rx="5"')),
      many(6, i => oval(-11 + (i % 3) * 11, -6 + Math.floor(i / 3) * 12, 1.8, 1.8, '#a8703a')),
    ) +
    scatter(9, 30, r =>
      spark(90 + r() * 240, 448 + r() * 26, 3 + r() * 8, r() < 0.5 ? '#ffe06a' : '#ffffff'),
    ) +
    vignette(0.42, '#2a0f2c')
  )
}
