import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { blur, dark, glow, group, line, linear, many, oval, rect, shape, soft, vignette, W } from '../kit.ts'
import { scatter } from '../toon.ts'

const tubes: Lamp = { from: [0, -1], rim: '#fffbe0', shade: '#2f2a5a', edge: 1, depth: 0.42 }

/** Over the ears of a rabbit in uniform and a fox in a loud shirt one looks at the counter, where a sloth lifts his rubber stamp with endless slowness. */
export default function slowStamp(): string {
  const fur = '#a8865f',
    pale = '#e8d0a4'
  /** A sloth behind his desk; the head is at 0, 0. `hand` draws his right arm. */
  const sloth = (tie: string, hand: string) =>
    lit(
      tubes,
      3,
      shape(soft('-104,190! -104,120 -84,74 -40,52 40,52 84,74 104,120 104,190!'), '#f4f0ff'),
      shape('M-24 54L0 84L24 54L12 46H-12Z', '#ffffff'),
      shape('M-8 68H8L14 150L0 168L-14 150Z', tie),
      shape(soft('-62,-8 -58,-46 -24,-66 24,-66 58,-46 62,-8 56,28 26,56 -26,56 -56,28'), fur),
      shape(soft('-14,-64 -22,-80 -4,-74 4,-86 10,-72 26,-78 16,-62'), fur),
    ) +
    shape(soft('-50,-2 -40,-32 -10,-40 0,-34 10,-40 40,-32 50,-2 42,28 18,46 -18,46 -42,28'), pale) +
    shape(soft('-52,14 -44,-10 -16,-16 -8,-2 -20,10 -40,20'), '#6a4a44') +
    shape(soft('52,14 44,-10 16,-16 8,-2 20,10 40,20'), '#6a4a44') +
    // Half-closed lids.
    [-24, 24]
      .map(
        x =>
          oval(x, -2, 9, 9, '#ffffff') +
          oval(x, 1, 5, 6, '#2a1a2a') +
          oval(x - 2, -1, 1.8, 1.8, '#fff') +
          shape(`M${x - 10} -1Q${x} -4 ${x + 10} -1L${x + 10} -12H${x - 10}Z`, '#8a6450'),
      )
      .join('') +
    shape(soft('-11,10 0,5 11,10 6,19 -6,19'), '#3a2430') +
    line('M-30 24Q-14 38 0 30Q14 38 30 24', '#6a3a3a', 3.6) +
    hand

  // ---- the near sloth stamps: a long arm in a white sleeve, three claws round the wood ----
  const stamp =
    lit(
      tubes,
      3,
      limb('84,92 146,92 158,34', [46, 40, 34], '#f4f0ff'),
      limb('158,36 156,10 146,-12', [28, 26, 24], fur),
      group(
        'translate(142 -26) rotate(-8)',
        rect(-10, -38, 20, 42, '#b8603a', 'rx="8"'),
        oval(0, -42, 15, 14, '#d07a44'),
        rect(-27, 2, 54, 16, '#8a4430', 'rx="3"'),
        rect(-25, 18, 50, 7, '#e0483f'),
      ),
      limb('156,-14 134,-24 118,-16', [13, 11, 5], '#f0e4c8'),
      limb('158,-24 136,-36 120,-30', [13, 11, 5], '#f0e4c8'),
      limb('158,-34 138,-48 122,-44', [13, 11, 5], '#f0e4c8'),
    ) + line('M108-6Q100 6 106 18M180-4Q188 8 182 20', '#ffffff', 3, 'opacity=".5"')
  const rest = lit(
    tubes,
    3,
    limb('-84,100 -104,142 -70,168', [44, 38, 30], '#f4f0ff'),
    oval(-58, 168, 22, 12, fur),
  )

  // ---- the hall: windows of the other desks, number board, blinds with evening sun ----
  const desk = (x: number, k: number, tie: string) =>
    group(
      `translate(${x} 224) scale(${k})`,
      sloth(tie, ''),
      rect(-150, 128, 300, 90, linear(0, 128, 0, 200, [0, '#d89a5a'], [1, '#8a5040'])),
      rect(-150, 122, 300, 10, '#ffd89a'),
      group(
        'translate(-96 84)',
        rect(-30, -26, 60, 48, '#4a5a7a', 'rx="5"'),
        rect(-5, 20, 10, 20, '#3a4666'),
      ),
    )
  const hall =
    rect(0, 0, W, 420, linear(0, 0, 0, 400, [0, '#2f8a8a'], [0.5, '#58b8a4'], [1, '#a0d8b0'])) +
    many(13, i => line(`M${i * 80} 0V400`, '#2a7a80', 2, 'opacity=".35"')) +
    rect(0, 0, W, 34, '#1f5a6a') +
    [170, 480, 790]
      .map(x => glow(x, 30, 230, '#fffde0', 0.75) + rect(x - 84, 20, 168, 13, '#ffffff', 'rx="6"'))
      .join('') +
    // Number display: 52 is being served, and nobody remembers since when.
    lit(tubes, 2, rect(42, 62, 152, 74, '#2a2f4a', 'rx="8"')) +
    line('M92 78H70V97H92V118H70M104 78H126V97H104V118H126M160 88L172 98L160 108', '#ff6a4a', 6) +
    // Clock.
    lit(tubes, 2, oval(832, 108, 42, 42, '#e8483f'), oval(832, 108, 34, 34, '#fff8e8')) +
    many(12, i => group(`translate(832 108) rotate(${i * 30})`, rect(-1.4, -31, 2.8, 7, '#4a3a5a'))) +
    line('M832 108V84M832 108L850 118', '#2a1f40', 4.6) +
    // Palm leaf poster with a moon of paper leaves.
    lit(tubes, 2, rect(654, 66, 92, 118, '#ffe8b0', 'rx="3"')) +
    shape(soft('664,172! 676,140 700,152 716,126 736,172!'), '#5aa85a') +
    oval(716, 98, 14, 14, '#ff9a4a') +
    desk(232, 0.62, '#3a7ac8') +
    desk(892, 0.56, '#c85a9a')

  // ---- the counter runs across the picture ----
  const counter =
    rect(0, 366, W, 190, linear(0, 366, 0, 540, [0, '#c8784a'], [1, '#5a2f48'])) +
    shape('M-10 344H970V376H-10Z', linear(0, 344, 0, 376, [0, '#ffe0a8'], [1, '#e09a5a'])) +
    rect(0, 374, W, 5, '#7a3f40', 'opacity=".7"') +
    // Heaps of forms, ink pad, bell.
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map(i => rect(92 + (i % 3) * 4, 338 - i * 7, 96, 7, i % 2 ? '#ffffff' : '#e0dcf4'))
      .join('') +
    lit(tubes, 2, rect(586, 342, 92, 14, '#3a4a7a', 'rx="4"'), rect(592, 338, 80, 6, '#e0483f')) +
    shape('M428 358L444 340H548L560 358Z', '#ffffff') +
    line('M456 346H520M452 352H534', '#a8a0c8', 2.4) +
    lit(
      tubes,
      2,
      shape(
        'M776 352Q778 320 808 318Q838 320 840 352Z',
        linear(776, 0, 840, 0, [0, '#fff0a8'], [0.5, '#f0b03a'], [1, '#a8602f']),
      ),
      rect(770, 350, 76, 8, '#5a4a6a', 'rx="3"'),
      oval(808, 315, 6, 5, '#fff0a8'),
    )

  // ---- the customers, from behind ----
  const grey = '#9aa0bc',
    rabbit =
      lit(
        { ...tubes, from: [0.3, -0.95] },
        3,
        group(
          'rotate(-7)',
          shape(soft('-34,-120 -44,-190 -36,-250 -20,-262 -4,-238 -4,-170 -10,-120'), grey),
        ),
        group('rotate(9)', shape(soft('34,-120 44,-190 38,-250 22,-262 6,-238 4,-170 10,-120'), grey)),
        group('rotate(-7)', shape(soft('-38,-236 -36,-252 -20,-263 -6,-244 -14,-234 -26,-240'), '#3a3a58')),
        group('rotate(9)', shape(soft('38,-236 38,-252 22,-263 8,-244 14,-234 28,-240'), '#3a3a58')),
        shape(soft('-78,20! -80,-30 -56,-56 -20,-64 20,-64 56,-56 80,-30 78,20!'), '#34508f'),
        shape(soft('-50,-84 -44,-118 -16,-136 16,-136 44,-118 50,-84 34,-56 -34,-56'), grey),
        shape(soft('-60,-76 -50,-98 -34,-70 -40,-58'), grey) +
          shape(soft('60,-76 50,-98 34,-70 40,-58'), grey),
        shape(soft('-40,-62 0,-50 40,-62 42,-48 0,-34 -42,-48'), '#24386a'),
        line('M-52-44L-60 20M52-44L60 20M-60-8H60', '#1f2a50', 8),
      ) +
      oval(-66, -34, 9, 6, '#ffd04a') +
      oval(66, -34, 9, 6, '#ffd04a')
  const orange = '#e8783a',
    fox =
      lit(
        { ...tubes, from: [-0.3, -0.95] },
        3,
        shape(soft('-54,-196 -70,-262 -62,-282 -36,-262 -10,-214'), orange),
        shape(soft('54,-196 74,-258 68,-280 40,-262 10,-214'), orange),
        shape(soft('-68,-250 -68,-276 -60,-284 -44,-268 -54,-252'), '#4a2430'),
        shape(soft('70,-250 74,-270 68,-282 50,-268 58,-250'), '#4a2430'),
        shape(soft('-120,20! -124,-50 -96,-96 -36,-116 36,-116 96,-96 124,-50 120,20!'), '#4a9a4a'),
        shape(soft('-36,-104 -30,-140 30,-140 36,-104 0,-94'), '#c8602f'),
        shape(
          soft(
            '-70,-176 -58,-210 -20,-228 20,-228 58,-210 70,-176 96,-146 66,-140 34,-118 -34,-118 -66,-140 -96,-146',
          ),
          orange,
        ),
        shape(soft('-46,-110 0,-94 46,-110 54,-92 0,-74 -54,-92'), '#7ac85a'),
      ) +
      scatter(5, 26, r => {
        const x = -104 + r() * 208,
          y = -74 + r() * 90
        return group(
          `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 360).toFixed()})`,
          shape(soft('0,-13 5,-3 0,9 -5,-3'), r() < 0.5 ? '#f4e06a' : dark('#4a9a4a', 0.35)),
        )
      })

  return (
    hall +
    blur(10, rect(-20, 300, 1000, 46, '#1f4a5a', 'opacity=".45"')) +
    group('translate(476 202) scale(1.22)', sloth('#c8503f', rest + stamp)) +
    counter +
    blur(
      8,
      oval(214, 540, 130, 40, '#2a1438', 'opacity=".5"'),
      oval(740, 540, 170, 40, '#2a1438', 'opacity=".5"'),
    ) +
    group('translate(252 530) scale(1.12)', rabbit) +
    group('translate(764 546) scale(1.16)', fox) +
    // The ticket with their number is far too high.
    lit(tubes, 3, limb('306,540 352,528 376,494', [42, 34, 24], '#34508f'), oval(380, 484, 15, 15, grey)) +
    group(
      'translate(384 456) rotate(-8) scale(1.2)',
      shape('M-26-18H26V18L20 14L14 18L8 14L2 18L-4 14L-10 18L-16 14L-26 18Z', '#fff8e0'),
      line('M-14-6H-2L-8 8M6-6H16V2H6V8H16', '#4a3a5a', 3),
    ) +
    vignette(0.42, '#14203a')
  )
}
