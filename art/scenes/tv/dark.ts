import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { bareTree, both } from '../props.ts'
import { patchy, rough, wavy } from '../surface.ts'
import { scatter } from '../toon.ts'

const day: Glow = { from: 265, sun: '#fffbe0', shade: '#2a2a1c', lit: 0.6, dim: 0.9 },
  yellow = '#f6c61c'

/** A cooling tower with its cloud, its foot at 0, 0. */
const tower = (h: number, color: string) =>
  shape(
    both(`0,${-h}! ${h * 0.27},${-h}! ${h * 0.235},${-h * 0.72} ${h * 0.27},${-h * 0.4} ${h * 0.4},0! 0,0!`),
    linear(-h * 0.4, 0, h * 0.4, 0, [0, light(color, 0.3)], [0.45, color], [1, dark(color, 0.4)]),
  ) +
  many(7, i =>
    line(
      `M${(i - 3) * h * 0.08} ${-h}Q${(i - 3) * h * 0.066} ${-h * 0.7} ${(i - 3) * h * 0.12} 0`,
      dark(color, 0.25),
      1.4,
      'opacity=".4"',
    ),
  ) +
  oval(0, -h, h * 0.27, h * 0.035, dark(color, 0.45))

/** Somebody in a hooded raincoat with a lantern, from the boots at 0, 0 up to the hood, 420 high; from behind, or from the front with a beard in the dark of the hood. */
const hooded = (coat: string, front = false) => {
  const fold = dark(coat, 0.5)
  return (
    many(2, i =>
      round(
        day,
        6,
        shape(
          ribbon(points(`${i ? 27 : -27},-120 ${i ? 28 : -28},-60 ${i ? 29 : -29},-6`), [46, 42, 46], 12),
          front ? '#241f22' : '#40566c',
        ),
      ),
    ) +
    // The arm with the lantern is stretched out a little.
    round(day, 10, shape(ribbon(points('44,-296 104,-236 122,-176'), [52, 48, 40], 16, true), coat)) +
    round(day, 4, oval(124, -164, 14, 16, '#e0a888')) +
    line('M124-150V-134M108-120Q124-152 140-120', '#1c2422', 4) +
    rect(106, -122, 36, 50, '#ffe08a') +
    rect(114, -112, 20, 36, '#fffbe0') +
    line('M106-122H142V-72H106ZM124-122V-72', '#1c2422', 4) +
    round(day, 10, shape(ribbon(points('-44,-296 -92,-236 -98,-164'), [52, 48, 40], 16, true), coat)) +
    round(day, 4, oval(-98, -150, 14, 17, '#e0a888')) +
    round(day, 16, shape(both('0,-330 42,-322 80,-294 88,-230 94,-150 106,-92! 50,-84 0,-82'), coat)) +
    (front
      ? line('M0-322V-84', fold, 4) + many(4, i => oval(10, -290 + i * 48, 5, 5, '#8a8a80'))
      : line(
          'M0-300V-190M0-190L-9-84M0-190L9-84M-60-270Q-50-200-66-100M60-270Q50-200 66-100',
          fold,
          3,
          'opacity=".8"',
        )) +
    round(day, 14, shape(both('0,-432 42,-424 64,-384 62,-340 44,-312 0,-300'), coat)) +
    (front
      ? shape(both('0,-412 28,-404 42,-372 36,-338 0,-320'), '#0c100f') +
        shape(both('0,-376 16,-376 20,-356 14,-334 0,-322'), '#a87860') +
        shape(both('0,-350 20,-358 18,-330 8,-306 0,-302'), '#2c2420') +
        many(2, i => oval(i ? 9 : -9, -368, 3.4, 2.6, '#fff6d8'))
      : line('M0-430Q-8-370 0-302', fold, 3, 'opacity=".8"'))
  )
}

/** The bank of the lake above y = 0: towers in steam, bare trees, a cave; whoever stands before it is drawn last. */
function bank(somebody: string): string {
  const rock = soft(
    '-20,10! -20,-96 70,-120 170,-104 260,-150 360,-200 480,-214 600,-196 690,-140 790,-116 890,-130 980,-100! 980,10!',
  )
  const cave = soft('330,8! 338,-70 372,-134 430,-170 500,-174 566,-150 610,-96 626,8!')
  return (
    group('translate(176 -70)', tower(200, '#7e908c')) +
    group('translate(790 -74)', tower(186, '#869892')) +
    patchy(
      { grain: [130, 60], cover: 0.72, edge: 3, seed: 4 },
      haze(200, -284, 170, 46, '#ffffff', 1),
      haze(820, -272, 170, 46, '#ffffff', 1),
    ) +
    [24, 78, 296, 352, 408, 566, 622, 674, 900, 948]
      .map((x, i) =>
        bareTree(
          x,
          -90 - (i % 4) * 9,
          190 + (i % 5) * 24,
          8 + (i % 3) * 3,
          mix('#4a5a52', '#8a9a90', (i % 3) * 0.35),
          i + 3,
        ),
      )
      .join('') +
    rough({ grain: [46, 30], height: 0.9, seed: 6 }, shape(rock, '#4c5a50')) +
    shape(rock, linear(0, -200, 0, 0, [0, '#dfe8d8', 0.28], [0.4, '#dfe8d8', 0], [1, '#0c1614', 0.7])) +
    shape(cave, radial(480, 0, 190, [0, '#22302c'], [0.6, '#0a1210'], [1, '#040808'])) +
    line('M338-70Q372-134 430-170Q500-180 566-150Q610-96 620-40', '#7a8a7c', 3, 'opacity=".5"') +
    scatter(5, 90, q =>
      group(
        `translate(${q() * 960} ${-2 - q() * 16}) rotate(${(q() * 180).toFixed()})`,
        oval(0, 0, 7, 3, ['#b8742c', '#8a4a24', '#d8a03c'][Math.floor(q() * 3)]!),
      ),
    ) +
    somebody
  )
}

/** Before a cave in the wood a boy in a yellow raincoat stands at a lake with a lantern, cooling towers steaming behind; but the water mirrors somebody else: a bearded stranger in a grey hood who looks at us. */
export default function strangerInTheLake(): string {
  const lit = glow(556, -72, 170, '#ffc84a', 0.75),
    shore = 292
  return (
    sky([0, '#8a9c94'], [0.3, '#c4d0c4'], [0.54, '#e4e8d8']) +
    group(
      `translate(0 ${shore})`,
      bank(
        blur(5, oval(480, 0, 90, 8, '#060c0a', 'opacity=".7"')) +
          group('translate(480 4) scale(.59)', hooded(yellow)) +
          lit,
      ),
    ) +
    // The lake: the same bank head down, trembling a little, and the wrong person.
    clip(
      `M0 ${shore}H960V560H0Z`,
      rect(0, shore, 960, 260, linear(0, shore, 0, 540, [0, '#b8c4b4'], [1, '#5a6c66'])),
      wavy(
        { grain: [220, 16], sway: 3, seed: 8 },
        group(
          `translate(0 ${shore + 4}) scale(1 -1)`,
          bank(group('translate(480 2) scale(.53)', hooded('#46525a', true)) + lit),
        ),
      ),
      rect(
        0,
        shore,
        960,
        260,
        linear(0, shore, 0, 540, [0, '#12302c', 0.5], [0.3, '#12302c', 0.14], [1, '#0a1a1c', 0.5]),
      ),
    ) +
    scatter(12, 46, q => {
      const t = q() ** 1.6
      return oval(
        q() * 960,
        shore + 6 + t * 240,
        (12 + t * 60) * (0.4 + q()),
        0.8 + t * 1.6,
        '#f0f6e8',
        `opacity="${(0.15 + q() * 0.3).toFixed(2)}"`,
      )
    }) +
    fog(shore - 6, 36, '#f0f4e8', 0.22) +
    vignette(0.45, '#0a120e')
  )
}
