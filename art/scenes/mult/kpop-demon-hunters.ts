import { type Glow, haze, round } from '../form.ts'
import {
  beam,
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
import { scatter, spark } from '../toon.ts'

const gold: Glow = { from: 270, sun: '#fff0b0', shade: '#2a0a3a', lit: 0.8, dim: 0.8 }

/** A concert stage under the curved roof of an old Korean palace: three microphones stand in the light, but the shadows on the silk behind them are swords; below, a sea of fans holds its breath. */
export default function shadowsOfSwords(): string {
  const jade = '#1f8a80',
    red = '#d8403f'
  // ---- the eaves: tiles, painted beams, lanterns ----
  const roof =
    round(
      gold,
      9,
      shape(soft('-20,14! 200,56 480,66 760,56 980,14! 980,70! 760,100 480,106 200,100 -20,70!'), '#2a3a5c'),
    ) +
    many(33, i => {
      const x = i * 30,
        y = 98 - ((x - 480) / 480) ** 2 * 26
      return round(gold, 2, oval(x, y, 12, 12, '#4a6a88')) + oval(x, y, 5, 5, '#1c2848')
    }) +
    many(24, i => {
      const x = 20 + i * 40,
        y = 114 - ((x - 480) / 480) ** 2 * 24
      return (
        rect(x - 13, y, 26, 22, jade) +
        oval(x, y + 11, 8, 8, i % 2 ? '#ffc84a' : '#f07a5a') +
        oval(x, y + 11, 3, 3, '#fffbe0')
      )
    })
  const lantern = (x: number, y: number) =>
    line(`M${x} 90V${y - 34}`, '#ffd070', 2.6) +
    glow(x, y, 100, '#ff9a5a', 0.7) +
    round(gold, 6, oval(x, y, 30, 35, '#f0604a')) +
    line(
      `M${x} ${y - 34}V${y + 34}M${x - 17} ${y - 28}Q${x - 28} ${y} ${x - 17} ${y + 28}M${x + 17} ${y - 28}Q${x + 28} ${y} ${x + 17} ${y + 28}`,
      '#ffc07a',
      2.4,
    ) +
    line(`M${x} ${y + 36}v30`, '#ffd070', 6)
  const silk =
    rect(170, 120, 620, 290, linear(0, 120, 0, 410, [0, '#ffb070'], [0.5, '#ffe2a8'], [1, '#f09a70'])) +
    many(12, i => rect(170 + i * 52, 120, 20, 290, '#c8584a', 'opacity=".13"')) +
    glow(480, 290, 300, '#fffbe0', 0.8)
  /** Three blades of different make: straight, curved, and broad at the tip. */
  const ink = '#6a1f3c',
    swords = [
      'M-9 60H9V28H32V16H9L8-130L0-156L-8-130L-9 16H-32V28H-9Z',
      'M-8 60H10V28H30V16H12Q14-70 42-150Q-6-90-9 16H-30V28H-8Z',
      'M-8 60H8V28H30V16H8L22-112L0-156L-22-112L-8 16H-30V28H-8Z',
    ]
      .map((d, i) => group(`translate(${318 + i * 190} 342) scale(1.4)`, shape(d, ink, 'opacity=".86"')))
      .join('')
  const mic = (x: number, y: number, c: string) =>
    group(
      `translate(${x} ${y})`,
      haze(0, 2, 66, 10, '#2a0a2c', 0.8),
      round(gold, 4, rect(-5, -150, 10, 150, '#5a6a88'), oval(0, 0, 38, 8, '#4a5878')),
      group(
        'translate(0 -152) rotate(-14)',
        round(gold, 5, shape('M-13-8H13L8 54H-8Z', c)),
        round(gold, 6, oval(0, -24, 23, 25, '#d8dce8')),
        line('M-20-30H20M-22-20H22M-10-46V-2M10-46V-2', '#7a84a0', 2.4),
        rect(-18, -8, 36, 8, '#ffc84a', 'rx="4"'),
      ),
    )
  const fan = (x: number, y: number, s: number, up: boolean, c: string) =>
    (up
      ? line(`M${x + s * 1.4} ${y + s * 2}L${x + s * 1.2} ${y - s * 1.4}`, '#1c0f34', s * 0.55) +
        glow(x + s * 1.2, y - s * 2.6, s * 2.4, c, 0.7) +
        rect(x + s * 1.05, y - s * 3.4, s * 0.34, s * 1.9, light(c, 0.5), `rx="${s * 0.17}"`)
      : '') +
    oval(x, y, s, s * 1.12, '#1c0f34') +
    shape(
      soft(
        `${x - s * 2},${y + s * 5} ${x - s * 1.7},${y + s * 1.6} ${x},${y + s} ${x + s * 1.7},${y + s * 1.6} ${x + s * 2},${y + s * 5}`,
      ),
      '#1c0f34',
    )
  const crowd = (seed: number, y: number, s: number, n: number) =>
    scatter(seed, n, (r, i) =>
      fan(
        (i + 0.2 + r() * 0.6) * (W / n),
        y + r() * s * 0.6,
        s,
        r() < 0.55,
        ['#4ae0c0', '#ffc84a', '#ff7a5a'][Math.floor(r() * 3)]!,
      ),
    )
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#14304a'], [1, '#2a1038'])) +
    silk +
    swords +
    [130, 800]
      .map(
        x =>
          round(gold, 9, rect(x, 120, 40, 300, red)) +
          rect(x - 6, 396, 52, 24, dark(jade, 0.2)) +
          rect(x, 134, 40, 17, jade),
      )
      .join('') +
    roof +
    lantern(70, 206) +
    lantern(890, 206) +
    shape('M60 408H900L980 476V560H-20V476Z', linear(0, 408, 0, H, [0, '#b8604a'], [1, '#3a143c'])) +
    line(
      many(9, i => `M${140 + i * 85} 410L${(i - 4) * 130 + 480} 500`),
      '#6a2a38',
      2.6,
      'opacity=".6"',
    ) +
    many(3, i => beam([200 + i * 280, 90], [300 + i * 180, 440], 14, 110, '#fff0c0', 0.4, 7)) +
    mic(236, 440, red) +
    mic(420, 448, jade) +
    mic(610, 440, '#e8a03a') +
    crowd(5, 490, 22, 15) +
    crowd(11, 530, 30, 11) +
    scatter(6, 34, r => spark(r() * W, 130 + r() * 290, 2 + r() * 6, '#fff0b0')) +
    vignette(0.38, '#0c0424')
  )
}
