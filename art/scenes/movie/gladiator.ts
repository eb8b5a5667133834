import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  birds,
  cloud,
  dark,
  dice,
  fog,
  foliage,
  glow,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'

/** Golden evening: a man in Roman armour walks home through ripe wheat, his hand gliding over the ears; cypresses stand round a stone house. */
export default function handOverWheat(): string {
  const r = dice(18),
    lamp: Lamp = { from: [0.75, -0.66], rim: '#fff0b0', shade: '#4a1c3a', depth: 0.55, edge: 1, fine: 0.7 }
  // An ear of wheat on its stalk: grains in pairs, long beards.
  const ear = (x: number, y: number, k: number, bend: number, c: string) => {
    const at = (t: number) => [x + bend * t * t, y - t * 150 * k] as const
    const [tx, ty] = at(1)
    return (
      line(`M${x} ${y + 120 * k}Q${x} ${y - 60 * k} ${at(0.7)[0]} ${at(0.7)[1]}`, dark(c, 0.25), 2.6 * k) +
      line(
        many(5, i => {
          const [px, py] = at(0.74 + i * 0.07)
          return `M${px} ${py}l${(-13 + bend * 0.12) * k} ${-40 * k}M${px} ${py}l${(13 + bend * 0.12) * k} ${-40 * k}`
        }),
        light(c, 0.3),
        0.9 * k,
        'opacity=".7"',
      ) +
      many(6, i => {
        const [px, py] = at(0.7 + i * 0.06),
          s = (7.4 - i * 0.7) * k
        return shape(
          soft(
            `${px},${py + s} ${px - s * 1.15},${py - s * 0.3} ${px - s * 0.7},${py - s * 1.9}! ${px},${py - s * 0.6} ${px + s * 0.7},${py - s * 1.9}! ${px + s * 1.15},${py - s * 0.3}`,
          ),
          i % 2 ? light(c, 0.22) : c,
        )
      }) +
      oval(tx, ty, 2.4 * k, 5 * k, light(c, 0.3))
    )
  }
  const field = (y: number, h: number, n: number, c: string) =>
    many(n, i => {
      const x = ((i + r()) / n) * (W + 20) - 10,
        l = h * (0.7 + r() * 0.5),
        b = 2 + r() * h * 0.24,
        tone = mix(c, r() < 0.5 ? '#fff0a8' : '#b0602a', r() * 0.4)
      return (
        line(`M${x} ${y}Q${x} ${y - l * 0.6} ${x + b} ${y - l}`, tone, Math.max(1.4, h * 0.03)) +
        oval(x + b, y - l, h * 0.035 + 1, h * 0.11 + 1.6, tone, `transform="rotate(14 ${x + b} ${y - l})"`)
      )
    })
  const cypress = (x: number, y: number, h: number) =>
    shape(
      soft(
        `${x},${y - h}! ${x + h * 0.07},${y - h * 0.66} ${x + h * 0.1},${y - h * 0.3} ${x + h * 0.05},${y} ${x - h * 0.05},${y} ${x - h * 0.1},${y - h * 0.3} ${x - h * 0.07},${y - h * 0.66}`,
      ),
      linear(x - h * 0.1, 0, x + h * 0.1, 0, [0, '#3a3a4e'], [0.6, '#5a6a4e'], [1, '#e0b460']),
    )
  const house =
    shape('M640 236L646 200H752L764 236Z', linear(0, 200, 0, 236, [0, '#e08a5a'], [1, '#a8503e'])) +
    rect(646, 234, 112, 56, linear(646, 0, 758, 0, [0, '#b88468'], [1, '#ffe2a8'])) +
    rect(756, 252, 62, 38, linear(756, 0, 818, 0, [0, '#b88468'], [1, '#ffe2a8'])) +
    shape('M752 254L758 238H812L824 254Z', '#c8684a') +
    many(3, i => rect(662 + i * 30, 250, 11, 16, '#6a3a44')) +
    shape('M776 290V270Q786 260 796 270V290Z', '#6a3a44')
  const plates = many(
    4,
    i =>
      line(
        `M${-7.6 + i * 0.3} ${8 + i * 5.4}Q0 ${11 + i * 5.4} ${7.6 - i * 0.3} ${8 + i * 5.4}`,
        '#3a2430',
        0.7,
      ) +
      line(
        `M${-7.4 + i * 0.3} ${9 + i * 5.4}Q0 ${12 + i * 5.4} ${7.4 - i * 0.3} ${9 + i * 5.4}`,
        '#c89a6a',
        0.4,
        'opacity=".8"',
      ),
  )
  const strips = many(
    9,
    i =>
      shape(
        `M${-8 + i * 1.8} 31L${-9.6 + i * 2.15} 46H${-7.8 + i * 2.15}L${-6.4 + i * 1.8} 31Z`,
        i % 2 ? '#7a4636' : '#5a3030',
      ) + oval(-8.5 + i * 2.15, 44.4, 0.5, 0.5, '#ffd27a'),
  )
  return (
    sky([0, '#e8925a'], [0.25, '#ffc070'], [0.5, '#ffe8a8']) +
    sun(842, 150, 38, '#fffbe4', '#fff0b0') +
    cloud(200, 110, 340, '#ffd8a0', '#e09a78', 4, 0.75) +
    cloud(560, 70, 260, '#ffe0b0', '#e8a880', 8, 0.6) +
    many(5, i => oval(640 + i * 66, 190 + ((i * 31) % 40), 130, 3, '#fff3c8', 'opacity=".6"')) +
    ridge(5, 270, 60, '#d89a80', '#f0c090') +
    ridge(9, 286, 34, '#c08460', '#e8b070') +
    fog(270, 50, '#fff0b8', 0.5) +
    many(6, i => foliage(560 + i * 54, 284, 30, 17, '#a8985a', i, 1)) +
    house +
    cypress(612, 292, 118) +
    cypress(634, 292, 92) +
    cypress(846, 290, 128) +
    cypress(872, 292, 100) +
    cypress(588, 294, 76) +
    rect(0, 286, W, 260, linear(0, 286, 0, 540, [0, '#ffdc88'], [0.4, '#e8a84a'], [1, '#8a4a2e'])) +
    // A path that his eyes follow to the house.
    shape(
      soft('716,290! 728,290! 700,318 640,352 560,420 420,540! 260,540! 470,400 600,340 690,312'),
      '#ffe6a8',
      'opacity=".5"',
    ) +
    field(326, 26, 110, '#f0bc58') +
    field(372, 42, 90, '#e8b04c') +
    field(428, 64, 70, '#dca040') +
    figure(400, 700, 660, pose(2, [-14, -2], [42, 60], [-6, -4], [8, 4]), {
      view: 'back',
      lamp,
      skin: '#c8845a',
      hair: '#3a2424',
      style: 'short',
      top: '#6a4038',
      legs: '#7a4a3a',
      shoes: '#3a2430',
      bare: true,
      sleeves: 'short',
      bulk: 1.18,
      behind:
        plates +
        line('M-7.6 12H7.6M-7.8 28H7.8', '#2c1a28', 1.2) +
        strips +
        shape(soft('-9,1 -2,-2 2,2 -1,14 -3,34 -6,52! -12,50! -12,26 -12,8'), '#a82c38') +
        line('M-6 6Q-9 26-9 49M-3 6Q-5 24-7 46', '#6a1830', 0.7) +
        oval(-5, 3, 1.6, 1.6, '#ffd27a') +
        shape('M8.5 26L11 25L15 48L13.4 49Z', '#4a2c2c') +
        rect(7.4, 21, 3, 6, '#d8a04a'),
    }) +
    field(500, 92, 60, '#d0903a') +
    many(24, i => {
      const x = ((i * 397) % 960) + r() * 20
      return ear(x, 560 + r() * 40, 0.86 + r() * 0.25, 26 + r() * 30, mix('#f0b848', '#b86a2e', r() * 0.6))
    }) +
    many(13, i =>
      ear(
        520 + i * 27 + r() * 12,
        530 + r() * 22 - (i > 1 && i < 7 ? 18 : 0),
        1.2,
        (i < 5 ? -1 : 1) * (20 + r() * 22),
        mix('#ffd060', '#d88a38', r() * 0.7),
      ),
    ) +
    glow(842, 150, 420, '#fff0a8', 0.35) +
    many(40, () => {
      const s = 0.8 + r() * 1.8
      return oval(r() * W, 180 + r() * 320, s, s, '#fffbd8', 'opacity=".8"')
    }) +
    birds(4, 200, 210, 130, 4, '#8a4a44') +
    vignette(0.4, '#4a1430')
  )
}
