import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  clip,
  dark,
  foliage,
  glow,
  group,
  H,
  letters,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const day: Glow = { from: 220, sun: '#fff6c0', shade: '#5a2a3a', lit: 0.75, dim: 0.65 },
  honey = '#f4b63a'

/** Inside a rabbit's burrow: the round yellow bottom of a bear in a red shirt is stuck fast in the door hole and kicks, the rabbit pushes with all his strength; licked-out honey pots lie about, and a piglet and a grey donkey look in at the window. */
export default function stuckInTheDoor(): string {
  // ---- walls of earth, roots, beams ----
  const burrow =
    rough(
      { grain: 90, height: 0.35, seed: 6, from: 220 },
      rect(0, 0, W, H, linear(0, 0, 0, 440, [0, '#c88a54'], [0.6, '#e8b878'], [1, '#c08050'])),
    ) +
    many(6, i => {
      const x = [70, 262, 640, 742, 880, 940][i]!
      return shape(
        ribbon(
          points(
            `${x},-20 ${x + 14 - i * 5},40 ${x - 16 + i * 7},${80 + (i % 3) * 30} ${x + 6},${120 + (i % 3) * 46}`,
          ),
          [22, 15, 9, 2],
          20,
        ),
        '#8a5234',
      )
    }) +
    rect(0, 428, W, 120, linear(0, 428, 0, H, [0, '#a85f3c'], [1, '#5a2a30'])) +
    many(14, i =>
      line(`M${430 + (i - 6.5) * 84} 428L${430 + (i - 6.5) * 170} 560`, '#6a3030', 3, 'opacity=".6"'),
    ) +
    line('M0 428H960', '#ffd8a0', 3, 'opacity=".6"')

  // ---- the window and who looks in ----
  const pane = 'M52 196a88 88 0 1 0 176 0a88 88 0 1 0-176 0Z',
    piglet = group(
      'translate(106 232)',
      round(
        day,
        4,
        shape(soft('-20,-20! -34,-60 -20,-66 -4,-30!'), '#f49ab0'),
        shape(soft('20,-20! 34,-60 20,-66 4,-30!'), '#f49ab0'),
      ),
      round(day, 8, shape(soft('0,-34 26,-26 34,0 24,26 0,34 -24,26 -34,0 -26,-26'), '#ffb4c4')),
      oval(-11, -6, 4, 6, '#3a1430'),
      oval(11, -6, 4, 6, '#3a1430'),
      line('M-18-20l9-5M18-20l-9-5', '#a83a5a', 3),
      round(day, 3, oval(0, 7, 8, 6, '#f48aa4')),
      oval(0, 20, 5, 5, '#8a1c44'),
      many(3, i => line(`M${-30 + i} ${38 + i * 10}H${30 - i}`, i % 2 ? '#e85a8a' : '#a82f6a', 8)),
    ),
    donkey = group(
      'translate(180 204)',
      round(
        day,
        7,
        shape(soft('-24,-30! -46,-84 -30,-96 -8,-46!'), '#8a94b4'),
        shape(soft('20,-34! 46,-86 62,-74 36,-26!'), '#8a94b4'),
      ),
      round(day, 10, shape(soft('0,-50 32,-38 38,0 30,60 0,74 -30,60 -38,0 -32,-38'), '#98a2c0')),
      round(day, 8, shape(soft('0,24 30,30 36,54 24,76 0,82 -24,76 -36,54 -30,30'), '#d8d0dc')),
      shape(soft('-14,-46! -22,-70 -4,-66! 4,-82 10,-60! 22,-62 14,-42! 0,-30'), '#241f34'),
      oval(-14, -2, 5, 7, '#241f34'),
      oval(14, -2, 5, 7, '#241f34'),
      line('M-26-8Q-16-14-6-10M26-8Q16-14 6-10', '#4a5074', 5),
      oval(-10, 50, 4, 5, '#6a5a78'),
      oval(10, 50, 4, 5, '#6a5a78'),
    ),
    window =
      clip(
        pane,
        rect(40, 100, 200, 200, linear(0, 100, 0, 290, [0, '#5ac0f0'], [1, '#e8fbd8'])),
        foliage(80, 190, 70, 50, '#5ac05a', 3),
        foliage(220, 180, 60, 60, '#4ab05a', 7),
        rect(40, 230, 200, 60, '#8ad86a'),
        donkey,
        piglet,
      ) +
      `<circle cx="140" cy="196" r="94" fill="none" stroke="#5a2c30" stroke-width="21"/><circle cx="140" cy="196" r="94" fill="none" stroke="#a8643c" stroke-width="15"/>` +
      line('M52 170A92 92 0 0 1 120 104', '#ffd8a0', 4) +
      beam([150, 200], [420, 560], 130, 330, '#fff6c0', 0.38, 14)

  // ---- the door: a hole in the earth, framed with wood ----
  const cx = 452,
    cy = 218,
    door =
      many(12, i => {
        const a = (i / 12) * Math.PI * 2
        return group(
          `translate(${(cx + Math.cos(a) * 178).toFixed(1)} ${(cy + Math.sin(a) * 172).toFixed(1)}) rotate(${((a * 180) / Math.PI + 90).toFixed()})`,
          round(day, 6, rect(-50, -22, 100, 44, i % 2 ? '#a8643c' : '#96552f', 'rx="9"')),
          line('M-36-8H30M-30 6H38', '#6a3430', 2, 'opacity=".5"'),
          oval(-38, 0, 4, 4, '#ffd08a'),
        )
      }) + oval(cx, cy, 160, 154, '#3a1c24')

  // ---- the bear's better half ----
  const leg = (s: number) => {
    const x = cx + s * 66
    return (
      round(
        day,
        13,
        limb(`${x},${cy + 84} ${x + s * 26},${cy + 136} ${x + s * 44},${cy + 168}`, [92, 84, 76], honey),
      ) +
      group(
        `translate(${x + s * 56} ${cy + 182}) rotate(${s * -16})`,
        round(day, 11, oval(0, 0, 50, 57, light(honey, 0.08))),
        round(day, 6, oval(0, 4, 33, 39, '#ffdc8a')),
        dashes('M-33 4a33 39 0 1 0 66 0a33 39 0 1 0-66 0Z', dark(honey, 0.3), 2.4, '7 5'),
      )
    )
  }
  const bear =
    round(
      { ...day, shade: '#5a0c24' },
      14,
      shape(
        soft(
          `${cx - 156},${cy + 6} ${cx - 132},${cy - 92} ${cx},${cy - 152} ${cx + 132},${cy - 92} ${cx + 156},${cy + 6} ${cx + 130},${cy + 80}! ${cx},${cy + 20} ${cx - 130},${cy + 80}!`,
        ),
        '#e0343a',
      ),
    ) +
    line(
      `M${cx - 92} ${cy - 104}Q${cx - 70} ${cy - 60} ${cx - 96} ${cy - 30}M${cx + 92} ${cy - 104}Q${cx + 70} ${cy - 60} ${cx + 96} ${cy - 30}M${cx} ${cy - 140}V${cy - 96}`,
      '#8a1430',
      5,
      'opacity=".5"',
    ) +
    round(
      day,
      27,
      shape(
        soft(
          `${cx},${cy - 88} ${cx + 86},${cy - 70} ${cx + 142},${cy} ${cx + 138},${cy + 76} ${cx + 84},${cy + 136} ${cx},${cy + 146} ${cx - 84},${cy + 136} ${cx - 138},${cy + 76} ${cx - 142},${cy} ${cx - 86},${cy - 70}`,
        ),
        honey,
      ),
    ) +
    // The hem of the shirt has slipped up.
    round(
      { ...day, shade: '#5a0c24' },
      5,
      shape(
        soft(
          `${cx - 146},${cy - 10}! ${cx - 90},${cy - 76} ${cx},${cy - 96} ${cx + 90},${cy - 76} ${cx + 146},${cy - 10}! ${cx + 134},${cy - 40} ${cx + 84},${cy - 100} ${cx},${cy - 122} ${cx - 84},${cy - 100} ${cx - 134},${cy - 40}`,
        ),
        '#f04a4a',
      ),
    ) +
    round(day, 8, oval(cx, cy - 66, 29, 26, light(honey, 0.14))) +
    // A patch where he was mended.
    round(day, 4, shape(`M${cx + 34} ${cy - 40}l54 10l-10 52l-54-10Z`, '#e8944a')) +
    dashes(`M${cx + 38} ${cy - 34}l45 8l-9 44l-45-8Z`, '#fff0c0', 3, '7 6') +
    leg(-1) +
    leg(1)
  const wiggle = line(
    `M${cx - 176} ${cy + 150}q-20 12-22 34M${cx - 160} ${cy + 196}q-14 12-14 28M${cx + 176} ${cy + 190}q18 12 18 32`,
    '#fff6d8',
    5,
    'opacity=".85"',
  )

  // ---- the rabbit ----
  const fur = '#c8c06a',
    belly = '#f4ecc0'
  const rabbit =
    haze(810, 530, 150, 16, '#3a1420', 0.6) +
    // Both ears are flung back by the effort.
    round(day, 8, shape(soft('772,150! 800,80 862,40 916,44 918,74 870,104 820,166!'), fur)) +
    shape(soft('796,132! 822,88 868,60 902,58! 880,86 836,122'), '#f0a89a') +
    round(day, 8, shape(soft('752,148! 742,74 772,14 808,10 820,44 806,100 786,158!'), fur)) +
    shape(soft('764,132! 760,76 782,34 800,28! 800,74 782,134'), '#f0a89a') +
    round(day, 15, limb('808,340 870,430 842,530', [116, 104, 74], fur)) +
    round(day, 14, shape(soft('770,262 822,258 866,310 890,390 866,440 800,440 750,400 736,320'), fur)) +
    shape(soft('752,300! 790,330 806,400 786,432 752,402 738,330'), belly, 'opacity=".9"') +
    round(day, 9, oval(898, 410, 27, 26, '#fffaf0')) +
    round(day, 8, limb('846,528 800,534 772,536', [32, 30, 24], fur)) +
    round(
      day,
      15,
      shape(
        soft(
          '770,130 812,140 836,176 832,222 800,254 758,258 722,246 700,226 690,206 706,190 726,178 736,150',
        ),
        fur,
      ),
    ) +
    round(day, 8, shape(soft('694,206 716,194 750,204 768,230 752,254 724,250 702,234'), belly)) +
    round(day, 4, oval(693, 203, 11, 9, '#f0788a')) +
    // Eyes shut tight, teeth clenched.
    line('M728 178Q742 190 756 176M732 172l-9-7M746 170l2-10', '#3a1c2c', 5) +
    line('M718 158Q738 144 760 156', '#6a5a2c', 6) +
    shape(soft('704,230! 724,238 742,230! 738,246 712,244'), '#ffffff') +
    line('M704 230Q724 240 742 230M716 236v9M727 237v9', '#6a2434', 2.6) +
    line('M716 214l-34 8M718 222l-30 16', '#fffaf0', 2.6)
  const push = (at: string, hx: number, hy: number) =>
    round(day, 9, limb(at, [50, 42, 34], fur)) +
    round(
      day,
      5,
      ...[-1, 0, 1].map(i => limb(`${hx + 12},${hy + i * 9} ${hx - 16},${hy + i * 17}`, [23, 18], fur)),
      oval(hx + 10, hy, 20, 20, fur),
    )
  const arms = push('800,296 700,296 616,240', 600, 232) + push('792,324 690,350 622,316', 604, 306),
    sweat = [
      [676, 128, -30],
      [700, 96, -10],
      [664, 168, -50],
    ]
      .map(([x, y, t]) =>
        shape('M0-16Q12 4 0 10Q-12 4 0-16Z', '#d8f4ff', `transform="translate(${x} ${y}) rotate(${t})"`),
      )
      .join('')

  // ---- the reason for it all ----
  const word = (w: string, k: number) =>
    w
      .split('')
      .map((l, i) =>
        group(
          `translate(${((i - w.length / 2) * 15 + 2) * k} ${(i % 2) * 3 - 7 * k}) scale(${k})`,
          line(letters[l]!, '#5a2434', 2.8),
        ),
      )
      .join('')
  const pot = (x: number, y: number, k: number, turn: number, c: string, label = true) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      round(day, 10, shape(soft('-44,-98! 44,-98! 62,-70 66,-30 50,0! -50,0! -66,-30 -62,-70'), c)),
      round(day, 5, rect(-52, -112, 104, 20, light(c, 0.16), 'rx="9"')),
      oval(0, -111, 43, 8, '#7a3a24'),
      round(
        { ...day, shade: '#c8581f', lit: 1 },
        4,
        shape(
          soft(
            '-46,-112! 0,-104 46,-112! 48,-84 40,-58 32,-84 20,-92 14,-66 6,-48 -4,-66 -8,-90 -26,-90 -30,-76 -38,-74 -44,-90',
          ),
          '#ffb42a',
        ),
      ),
      label
        ? shape(soft('-46,-44! 46,-46! 48,-14! -46,-12!'), '#fff4d8') +
            group('translate(0 -28)', word('HUNNY', 0.95))
        : '',
    )
  const pots =
    haze(150, 520, 190, 18, '#3a1420', 0.6) +
    pot(66, 478, 0.92, 0, '#8a9ad0', false) +
    pot(150, 522, 1.36, 0, '#c8704a') +
    pot(330, 536, 0.8, -82, '#7ab08a', false) +
    oval(352, 526, 44, 8, '#ffb42a') +
    oval(338, 523, 14, 2.4, '#fff2b0')
  return (
    burrow +
    window +
    door +
    bear +
    wiggle +
    pots +
    rabbit +
    arms +
    sweat +
    glow(190, 210, 240, '#fff6c0', 0.2) +
    scatter(4, 30, r =>
      oval(
        180 + r() * 320,
        180 + r() * 330,
        1.8,
        1.8,
        '#fffbe0',
        `opacity="${(0.3 + r() * 0.5).toFixed(2)}"`,
      ),
    ) +
    rect(0, 0, W, H, radial(440, 240, 640, [0.55, '#3a1024', 0], [1, '#3a1024', 0.4])) +
    vignette(0.2, '#2a0c1c')
  )
}
