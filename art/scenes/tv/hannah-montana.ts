import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { glowOf } from '../figure.ts'
import { round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  beam,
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
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** In a closet full of show clothes a schoolgirl with brown hair lays her hand on a mirror framed in bulbs; in it she is a blonde singer on a lit stage. */
export default function starInTheMirror(): string {
  const r = dice(2006),
    skin = '#f4c09c',
    warm: Lamp = { from: [0.8, -0.6], rim: '#ffe9a8', shade: '#4a1450', depth: 0.5, fine: 0.7 },
    show: Lamp = { from: [-0.5, -0.85], rim: '#ffffff', shade: '#3a1a8a', depth: 0.5, fine: 0.7 }
  const trunk = soft('-40,58! -14,80 12,84! 34,106 58,140 74,190 70,260 80,400! -124,400! -116,200 -92,104')
  const arm = ribbon(points('-44,124 -4,214 74,192 128,138'), [84, 74, 48, 32], 26)
  /** Both girls: the same pose, looking to the right, one hand on the glass; `deco` is the stuff of the jacket. */
  const bust = (lamp: Lamp, top: string, deco: string, extra: string, locks: string) => {
    const g = glowOf(lamp)
    return (
      visage(g, 'woman', { skin, hair: '#6a4028', iris: '#3a8ac8', mouth: 'smile', lips: '#e0506a' }) +
      extra +
      round(g, 10, shape(trunk, top)) +
      clip(trunk, deco) +
      group(
        'translate(126 142) rotate(-64) scale(.66)',
        hand(lamp, skin, {
          fingers: [
            [-4, 1],
            [0, 1],
            [3, 1],
            [8, 1],
          ],
          thumb: [-34, 14],
          nails: '#ff7ab0',
        }),
      ) +
      round(g, 10, shape(arm, top), clip(arm, deco)) +
      round(g, 4, shape(soft('-44,52! -20,74 16,80! 22,98! -10,100 -52,78'), light(top, 0.2))) +
      locks
    )
  }
  const plaid = many(
    11,
    i =>
      line(
        `M-130 ${70 + i * 30}Q-20 ${94 + i * 30} 150 ${76 + i * 30}`,
        i % 2 ? '#fff0e0' : '#2a5a9a',
        6,
        'opacity=".65"',
      ) +
      line(
        `M${-126 + i * 25} 40Q${-112 + i * 25} 240 ${-128 + i * 25} 400`,
        i % 2 ? '#fff0e0' : '#2a5a9a',
        5,
        'opacity=".45"',
      ),
  )
  const sequins = many(300, () =>
    oval(
      -124 + r() * 256,
      60 + r() * 340,
      4.6,
      4.6,
      ['#ffffff', '#9affee', '#0a94b0', '#ffe98a'][Math.floor(r() * 4)]!,
      `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
    ),
  )
  const brown =
      tresses(
        '#74462a',
        [
          '8,-56 -44,-66 -76,-16 -78,60 -108,140 -100,216',
          '12,-57 -22,-50 -50,0 -50,70 -78,150 -70,222',
          '16,-57 2,-40 -20,-4 -22,50 -42,120 -34,190',
        ],
        { count: 110, width: 9, stray: 7, sheen: 0.17, sun: '#ffd890' },
      ) +
      tresses(
        '#7e4e2e',
        [
          '14,-57 0,-46 -12,-20 -16,14 -16,46',
          '16,-57 14,-50 4,-34 -4,-12 -8,10',
          '17,-57 28,-52 34,-42 33,-34 27,-26',
        ],
        { count: 40, width: 8, stray: 3, sheen: 0.3, sun: '#ffd890' },
      ),
    blonde =
      tresses(
        '#f0c050',
        [
          '8,-58 -52,-74 -88,-20 -74,50 -122,120 -92,196 -120,250',
          '12,-60 -26,-54 -58,0 -46,70 -88,140 -62,200 -84,256',
          '16,-60 2,-42 -24,-2 -14,60 -46,124 -22,176 -44,220',
        ],
        { seed: 4, deep: '#a85a18', count: 120, width: 10, stray: 10, sheen: 0.14, sun: '#fffbe0' },
      ) +
      tresses(
        '#f8d070',
        [
          '12,-60 -4,-50 -16,-20 -10,20 -22,60',
          '16,-60 14,-52 8,-34 4,-16 -2,4',
          '18,-60 32,-56 39,-44 39,-30 34,-18',
        ],
        { seed: 5, deep: '#a85a18', count: 44, width: 8, stray: 3, sheen: 0.3, sun: '#ffffff' },
      )
  const headset = line('M-6 10Q6 44 40 40', '#2a2040', 3) + oval(42, 40, 6, 5, '#2a2040')
  const corners: Pt[] = [
      [452, 34],
      [906, 6],
      [906, 560],
      [452, 520],
    ],
    glass = poly(corners)
  /** Clothes on a rail. */
  const rack = (x: number, y: number, w: number, n: number) =>
    line(`M${x} ${y}H${x + w}`, '#f4c8e8', 6) +
    many(n, i => {
      const cx = x + 14 + (i * (w - 28)) / (n - 1),
        c = ['#ff5aa0', '#3ac8d0', '#ffd04a', '#f4f0ff', '#a85ae8', '#ff7a4a'][(i * 5) % 6]!,
        l = 96 + ((i * 37) % 40)
      return (
        line(`M${cx} ${y}v12`, '#f4e0f4', 2.4) +
        shape(
          soft(
            `${cx - 4},${y + 12}! ${cx - 22},${y + 26} ${cx - 24},${y + l}! ${cx + 24},${y + l}! ${cx + 22},${y + 26} ${cx + 4},${y + 12}!`,
          ),
          linear(cx - 24, 0, cx + 24, 0, [0, light(c, 0.3)], [0.5, c], [1, dark(c, 0.35)]),
        ) +
        many(5, k => spark(cx - 16 + ((k * 13) % 32), y + 34 + k * 15, 5, '#ffffff', 'opacity=".8"'))
      )
    })
  return (
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#4a1460'], [0.5, '#a8327e'], [1, '#6a1c68'])) +
    // The closet: rails of glitter, a shelf of boots, a round carpet of light.
    rect(0, 0, 960, 24, '#3a1050') +
    rack(-20, 56, 470, 11) +
    rack(-20, 268, 470, 11) +
    rect(-10, 236, 470, 10, '#e88ac8') +
    rect(-10, 440, 470, 110, linear(0, 440, 0, 540, [0, '#e07ab8'], [1, '#7a2470'])) +
    blur(10, rect(0, 0, 450, 540, '#3a0c50', 'opacity=".35"')) +
    // The mirror's frame, then the stage that should not be in it.
    shape(
      'M420 4L940 -30V580L420 552Z',
      linear(420, 0, 940, 0, [0, '#ffe9b0'], [0.5, '#f0b040'], [1, '#a8602c']),
    ) +
    clip(
      glass,
      shape(glass, linear(0, 0, 0, 540, [0, '#1c1470'], [0.5, '#5a2ad0'], [1, '#12103c'])),
      many(7, i =>
        beam(
          [470 + i * 70, -10],
          [400 + i * 104, 430],
          10,
          100,
          ['#6af0ff', '#ff8ae0', '#ffe98a'][i % 3]!,
          0.75,
        ),
      ),
      glow(680, 470, 300, '#6ac8ff', 0.6),
      many(
        26,
        i =>
          oval(462 + i * 18, 500 + ((i * 29) % 22), 13, 15, '#0c0a30') +
          (i % 3 ? '' : line(`M${466 + i * 18} 520V${456 + ((i * 17) % 20)}`, '#0c0a30', 9)),
      ),
      many(70, () =>
        rect(
          460 + r() * 440,
          r() * 470,
          5,
          8,
          ['#ffe98a', '#ff7ac0', '#7af4ff'][Math.floor(r() * 3)]!,
          `transform="rotate(${(r() * 60).toFixed()} 680 260)"`,
        ),
      ),
      group('translate(752 190) scale(-1.5 1.5)', bust(show, '#1aa8c0', sequins, headset, blonde)),
      shape('M470 540L600 20H650L540 540Z', '#ffffff', 'opacity=".1"'),
    ) +
    line(glass, '#a8602c', 3) +
    many(22, i => {
      const side = i < 10 ? 0 : i < 16 ? 1 : 2,
        k = side === 0 ? i / 9 : side === 1 ? (i - 10) / 5 : (i - 16) / 5,
        [x, y] =
          side === 0 ? [436, 40 + k * 480] : side === 1 ? [470 + k * 420, 18 - k * 28] : [923, 40 + k * 480]
      return glow(x, y, 46, '#ffe9a0', 0.8) + oval(x, y, 10, 10, '#fffdf0')
    }) +
    group('translate(250 190) scale(1.5)', bust(warm, '#e8506a', plaid, '', brown)) +
    vignette(0.4, '#2a0c40')
  )
}
