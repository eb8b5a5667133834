import { type Lamp, pose, suitFront } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** What a witness sees last: two agents in black suits and sunglasses, the elder holds up a small silver stick that flashes red; behind them a crashed saucer smokes in a maize field. */
export default function lookHere(): string {
  const r = dice(97),
    flash: Lamp = { from: [0, 0.3], rim: '#ff9a8a', shade: '#040a1c', depth: 0.8, edge: 0.7 },
    left: Lamp = { ...flash, from: [0.92, 0.2] },
    right: Lamp = { ...flash, from: [-0.92, 0.2] },
    metal = { from: 250, sun: '#e8fff4', shade: '#06142c', lit: 0.9, dim: 0.95 }
  // ---- the wreck ----
  const saucer = group(
    'translate(486 236) rotate(-13)',
    glow(0, 0, 260, '#5cffc0', 0.55),
    round(
      { ...metal, sun: '#ffffff' },
      12,
      shape(soft('-74,-18! -64,-60 -24,-84 24,-84 64,-60 74,-18!'), '#5cc8b0'),
    ),
    oval(-26, -56, 17, 9, '#ffffff', 'opacity=".7"'),
    // Somebody small still sits inside.
    shape(soft('8,-22! 6,-40 10,-50 24,-52 34,-44 34,-30 30,-22!'), '#1c5c54'),
    oval(18, -42, 3.6, 5, '#0a2024'),
    oval(28, -42, 3.6, 5, '#0a2024'),
    round(
      metal,
      13,
      rough(
        { grain: [50, 16], height: 0.25, seed: 4 },
        shape(soft('-230,8 -150,-20 -74,-30 74,-30 150,-20 230,8 150,34 60,48 -60,48 -150,34'), '#8c9cb4'),
      ),
    ),
    line('M-74-26L-92 36M74-26L92 36M0-30V48M-160-14L-170 24M160-14L170 24', '#2c3c58', 2.6, 'opacity=".7"'),
    many(13, i => {
      const a = Math.PI * (0.06 + i * 0.073),
        x = -Math.cos(a) * 196,
        y = 8 + Math.sin(a) * 20
      return glow(x, y, 24, i % 2 ? '#8affc8' : '#ffd87a', 0.95) + oval(x, y, 5, 4, '#fffdf0')
    }),
    shape('M120-20L176-8L160 20L128 10L142 0Z', '#0a1428'),
  )
  const stalk = (x: number, y: number, h: number, c: string) =>
    line(`M${x} ${y}Q${x + 4} ${y - h * 0.5} ${x + 2} ${y - h}`, '#1c4c44', h * 0.035) +
    line(
      many(5, i => `M${x + 2} ${y - h}l${((i - 2) * h * 0.05).toFixed(1)} ${(-h * 0.13).toFixed(1)}`),
      '#d8b060',
      2,
    ) +
    many(6, i => {
      const s = i % 2 ? 1 : -1,
        py = y - h * (0.16 + i * 0.13),
        l = h * (0.3 + r() * 0.14)
      return shape(
        soft(
          `${x},${py}! ${x + s * l * 0.5},${py - l * 0.5} ${x + s * l},${py + l * (0.05 + r() * 0.3)}! ${x + s * l * 0.5},${py - l * 0.26}`,
        ),
        c,
      )
    }) +
    shape(
      soft(
        `${x + 3},${y - h * 0.44} ${x + h * 0.08},${y - h * 0.56} ${x + h * 0.05},${y - h * 0.68}! ${x + 1},${y - h * 0.58}`,
      ),
      '#e8b840',
    )
  const row = (y: number, h: number, n: number, c: string, gap?: [number, number]) =>
    many(n, i => {
      const x = ((i + r() * 0.7) * 980) / n
      return gap && x > gap[0] && x < gap[1] ? '' : stalk(x, y + r() * 10, h * (0.85 + r() * 0.3), c)
    })
  // ---- the agents ----
  const shades = (turn: number) => {
    const lens = (x: number, w: number) => {
      const d = soft(
        `${x - w},-11! ${x + w},-11! ${x + w - 1},8 ${x + w * 0.4},15 ${x - w * 0.4},15 ${x - w + 1},8`,
      )
      return (
        shape(d, '#06070f') +
        glow(x + 2, 0, 17, '#ff4a3c', 0.95) +
        oval(x + 2, 0, 4, 4, '#fff0e0') +
        line(`M${x - w + 3} -7L${x - w * 0.2} -9`, '#8c9cc8', 2.4)
      )
    }
    const m = turn * 15
    return lens(m - 24, 22) + lens(m + 24, 20) + line(`M${m - 50}-9H${m + 48}`, '#06070f', 6)
  }
  const stick =
    round(metal, 0.5, shape('M-1.5 5V-11H1.5V5Z', '#c8d0e0')) +
    line('M-1.5-7H1.5M-1.5 1H1.5', '#4a5678', 0.5) +
    round(metal, 0.4, shape('M-1.9-10.6H1.9L1.4-14.4H-1.4Z', '#8c98b4'))
  const agent = (
    x: number,
    h: number,
    lamp: Lamp,
    turn: number,
    o: {
      skin: string
      hair: string
      mouth: 'calm' | 'wry'
      age?: number
      arm: [number, number, number?, number?][]
      stick?: boolean
      bulk: number
    },
  ) =>
    figure(x, 560, h, pose(0, o.arm[0]!, o.arm[1]!, [-6, -3], [6, 3]), {
      on: 'hips',
      bust: true,
      lamp,
      bulk: o.bulk,
      skin: o.skin,
      top: '#1a2036',
      legs: '#1a2036',
      face: face({
        skin: o.skin,
        hair: o.hair,
        style: 'crop',
        turn,
        eyes: 'none',
        mouth: o.mouth,
        age: o.age,
        over: shades(turn),
      }),
      chest: suitFront('#1a2036', '#f4f6ff', '#080a14'),
      hold: [undefined, o.stick ? stick : undefined],
    })
  const burst = Array.from({ length: 40 }, (_, i): Pt => {
    const a = (i / 40) * 6.2832,
      d = i % 2 ? 34 : 130 + ((i * 53) % 130)
    return [480 + Math.cos(a) * d, 222 + Math.sin(a) * d * 0.9]
  })
  return (
    sky([0, '#040c24'], [0.4, '#0c3048'], [0.7, '#2c7a80'], [1, '#0a1c2c']) +
    stars(13, 170, 260) +
    ridge(6, 300, 40, '#123c50', '#1c5c68') +
    [0, 1, 2, 3, 4]
      .map(i => haze(620 + i * 26, 200 - i * 44, 40 + i * 16, 30 + i * 9, '#9cb8c0', 0.5 - i * 0.07))
      .join('') +
    row(330, 66, 44, '#1c6454') +
    fog(320, 50, '#7ad8c0', 0.3) +
    saucer +
    round(
      metal,
      12,
      rough(
        { grain: 24, height: 0.8, seed: 5 },
        shape(soft('200,372! 300,318 400,300 520,296 640,292 740,318 800,372!'), '#3c4448'),
      ),
    ) +
    row(392, 120, 24, '#1a5a4a', [240, 730]) +
    rect(0, 384, 960, 160, linear(0, 384, 0, 540, [0, '#1c3c40'], [1, '#06101c'])) +
    row(470, 190, 12, '#16483e', [150, 820]) +
    agent(268, 800, left, 0.34, {
      skin: '#e0a88c',
      hair: '#7a6c68',
      mouth: 'calm',
      age: 0.7,
      bulk: 1.12,
      arm: [
        [-9, -4],
        [46, 140, 0.86, 0.8],
      ],
      stick: true,
    }) +
    agent(700, 830, right, -0.34, {
      skin: '#8a5844',
      hair: '#14101c',
      mouth: 'wry',
      bulk: 1.04,
      arm: [
        [-14, 30, 1, 0.9],
        [10, 5],
      ],
    }) +
    // The flash fills the middle and turns everything red for a moment.
    rect(
      0,
      0,
      960,
      540,
      radial(480, 222, 620, [0, '#ff4a3c', 0.6], [0.35, '#ff2a3c', 0.26], [1, '#ff2a4a', 0]),
    ) +
    blur(5, shape(poly(burst), '#ffb0a0', 'opacity=".75"')) +
    haze(480, 222, 110, 100, '#ffffff', 0.95) +
    oval(480, 222, 22, 22, '#ffffff') +
    vignette(0.5, '#04061a')
  )
}
