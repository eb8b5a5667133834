import { hats, type Lamp, lit, pose, suitFront } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'

/** Night in a maize field: two agents in black suits and sunglasses raise a small silver stick that flashes red before a baffled farmer; a saucer has crashed behind them. */
export default function redFlash(): string {
  const r = dice(97),
    lamp: Lamp = { from: [0.85, -0.5], rim: '#ff8a7a', shade: '#04101c', depth: 0.55, edge: 1 },
    toLeft: Lamp = { ...lamp, from: [-0.85, -0.5] }
  const maize = (x: number, y: number, h: number, c: string, seed: number) => {
    const q = dice(seed)
    return (
      line(`M${x} ${y}Q${x + 3} ${y - h * 0.5} ${x + 2} ${y - h}`, dark(c, 0.1), h * 0.035 + 1) +
      line(
        many(5, i => `M${x + 2} ${y - h}l${(i - 2) * h * 0.045} ${-h * 0.13}`),
        '#c8a85a',
        1.6,
      ) +
      many(6, i => {
        const s = i % 2 ? 1 : -1,
          py = y - h * (0.2 + i * 0.125),
          l = h * (0.3 + q() * 0.14)
        return shape(
          soft(
            `${x},${py}! ${x + s * l * 0.5},${py - l * 0.5} ${x + s * l},${py + l * (0.05 + q() * 0.3)}! ${x + s * l * 0.5},${py - l * 0.28}`,
          ),
          i % 3 ? c : light(c, 0.16),
        )
      }) +
      shape(
        soft(
          `${x + 3},${y - h * 0.46} ${x + h * 0.07},${y - h * 0.56} ${x + h * 0.05},${y - h * 0.66}! ${x + 2},${y - h * 0.58}`,
        ),
        '#e8c04a',
      )
    )
  }
  const row = (y: number, h: number, n: number, c: string, gap?: [number, number]) =>
    many(n, i => {
      const x = (i + r() * 0.8) * (W / n)
      return gap && x > gap[0] && x < gap[1]
        ? ''
        : maize(x, y + r() * 12, h * (0.85 + r() * 0.3), mix(c, '#0a2c3a', r() * 0.35), i * 7 + h)
    })
  const saucer = group(
    'translate(630 286) rotate(-17) scale(.94)',
    glow(0, 0, 260, '#7affd0', 0.7),
    lit(
      { from: [-0.2, -1], rim: '#e8fff8', shade: '#0a2438', depth: 0.6 },
      3,
      shape(
        soft('-66,-16! -56,-52 -20,-72 20,-72 56,-52 66,-16!'),
        linear(0, -72, 0, -16, [0, '#d8fff4'], [1, '#4ab8a8']),
      ),
    ),
    oval(-22, -50, 13, 8, '#ffffff', 'opacity=".6"'),
    lit(
      { from: [-0.2, -1], rim: '#e8fff8', shade: '#0a2438', depth: 0.6 },
      4,
      shape(
        soft('-186,4 -120,-18 -60,-26 60,-26 120,-18 186,4 120,26 50,38 -50,38 -120,26'),
        linear(0, -26, 0, 38, [0, '#c4d8e4'], [0.45, '#7a94ac'], [1, '#24405a']),
      ),
    ),
    many(11, i => {
      const a = Math.PI * (0.08 + i * 0.084),
        x = -Math.cos(a) * 160,
        y = 6 + Math.sin(a) * 16
      return (
        glow(x, y, 26, i % 2 ? '#8affc8' : '#ffe08a', 0.9) +
        oval(x, y, 5.4, 4.4, i % 2 ? '#e8fff0' : '#fff6c8')
      )
    }),
    line('M-60-20L-74 28M60-20L74 28M0-26V38', '#3f5c78', 2, 'opacity=".8"'),
    shape('M96-16L140-6L128 14L104 8L112-2Z', '#12243a'),
  )
  const glasses = (turn: number) =>
    shape(
      soft(`${turn - 5},-1.8! ${turn - 0.6},-1.8! ${turn - 1},0.9 ${turn - 3},1.5 ${turn - 4.8},0.8`),
      '#06080f',
    ) +
    shape(
      soft(`${turn + 0.6},-1.8! ${turn + 5},-1.8! ${turn + 4.8},0.8 ${turn + 3},1.5 ${turn + 1},0.9`),
      '#06080f',
    ) +
    line(`M${turn - 5}-1.6H${turn + 5}`, '#06080f', 0.9) +
    line(`M${turn + 1.4}-1L${turn + 2.6} .6M${turn - 4}-1L${turn - 2.8} .6`, '#ff8a8a', 0.6)
  const stick =
    shape('M-1.5 5V-12H1.5V5Z', linear(-1.5, 0, 1.5, 0, [0, '#8a9ab4'], [0.5, '#ffffff'], [1, '#6a7a98'])) +
    rect(-2, -15, 4, 4, '#ff4a4a') +
    line('M-1.5-4H1.5M-1.5-1H1.5', '#3a4a66', 0.6)
  return (
    sky([0, '#061428'], [0.45, '#0f3a52'], [0.75, '#2a7a80']) +
    stars(13, 150, 260) +
    oval(130, 84, 34, 34, '#e8f8f0') +
    glow(130, 84, 150, '#c8f0e8', 0.5) +
    ridge(6, 330, 40, '#1c5a68', '#2a7a7c') +
    group(
      'translate(830 322)',
      rect(-36, -56, 72, 60, '#7a2c3a'),
      shape('M-46-54L-26-88H26L46-54Z', '#3a2038'),
      rect(-10, -34, 20, 38, '#3a1c30'),
      rect(52, -110, 30, 114, '#3f5a6a'),
      oval(67, -110, 15, 11, '#5a7a88'),
    ) +
    // The furrow that the saucer has ploughed.
    row(372, 70, 46, '#2f7a62') +
    fog(352, 50, '#7ad8c0', 0.3) +
    shape(
      soft('380,430! 470,372 600,336 720,330 800,372 850,430!'),
      linear(0, 330, 0, 430, [0, '#4a5a5a'], [1, '#24484a']),
    ) +
    blur(
      10,
      ...many(
        7,
        i =>
          `${oval(700 + i * 13, 230 - i * 30, 20 + i * 8, 18 + i * 5, '#8ab8bc', `opacity="${0.5 - i * 0.055}"`)}|`,
      ).split('|'),
    ) +
    saucer +
    many(16, () => {
      const x = 430 + r() * 380,
        y = 350 + r() * 50,
        s = 5 + r() * 9
      return shape(
        soft(`${x - s},${y} ${x - s * 0.4},${y - s} ${x + s * 0.7},${y - s * 0.7} ${x + s},${y + s * 0.2}`),
        '#2c3a40',
      )
    }) +
    row(424, 104, 26, '#276a54', [250, 760]) +
    rect(0, 424, W, 120, linear(0, 424, 0, 540, [0, '#24484a'], [1, '#0a1824'])) +
    row(478, 150, 18, '#1f5a48', [180, 830]) +
    // The flash: everything near it turns red for a moment.
    rect(
      0,
      0,
      W,
      540,
      radial(550, 166, 470, [0, '#ff3a3a', 0.62], [0.5, '#ff2a4a', 0.2], [1, '#ff2a4a', 0]),
    ) +
    many(18, i => {
      const a = i * 0.349
      return line(
        `M${550 + Math.cos(a) * 26} ${166 + Math.sin(a) * 26}L${550 + Math.cos(a) * (90 + (i % 3) * 46)} ${166 + Math.sin(a) * (90 + (i % 3) * 46)}`,
        '#ffc8b8',
        i % 2 ? 2 : 4,
        'opacity=".75"',
      )
    }) +
    oval(340, 528, 190, 12, '#040a14', 'opacity=".7"') +
    oval(760, 528, 90, 10, '#040a14', 'opacity=".7"') +
    figure(258, 530, 384, pose(0, [-8, 8], [10, -6], [-5, -2], [6, 3]), {
      lamp,
      skin: '#e0a68a',
      hair: '#6a5a58',
      mood: 'calm',
      turn: 0.6,
      top: '#1c2338',
      legs: '#181e32',
      shoes: '#080c18',
      bulk: 1.16,
      chest: suitFront('#1c2338', '#f8fbff', '#0a0e1a'),
      hat: glasses(1.3) + line('M-4.6 3.4l1 .6M4.6 3.4l-.6.6', '#9a5a4e', 0.4),
    }) +
    figure(416, 532, 398, pose(1, [-10, 6], [64, 128], [-7, -3], [8, 4]), {
      lamp,
      skin: '#8a5442',
      hair: '#14101c',
      mood: 'smile',
      turn: 0.6,
      top: '#1c2338',
      legs: '#181e32',
      shoes: '#080c18',
      bulk: 1.04,
      chest: suitFront('#1c2338', '#f8fbff', '#0a0e1a'),
      hat: glasses(1.3),
      hold: [undefined, stick],
    }) +
    glow(550, 164, 90, '#ff5a4a', 1) +
    oval(550, 164, 13, 13, '#ffffff') +
    beam([550, 164], [812, 226], 14, 150, '#ff8a7a', 0.55, 8) +
    // The farmer: dungarees, straw hat, open mouth.
    figure(764, 532, 350, pose(-5, [-30, -60], [30, 70], [-10, -4], [9, 6], -4), {
      view: 'front',
      turn: -0.7,
      lamp: toLeft,
      skin: '#f0a890',
      hair: '#c89a6a',
      mood: 'shock',
      top: '#c8584a',
      legs: '#3f5f9a',
      shoes: '#4a3028',
      bulk: 1.3,
      hat: hats.brim('#e8c06a', '#a85a3a'),
      chest:
        shape('M-5 10H5L6.6 33H-6.6Z', '#3f5f9a') +
        line('M-4.6 10L-5-1M4.6 10L5-1', '#3f5f9a', 1.8) +
        rect(-3, 14, 6, 6, '#557ab8') +
        oval(-4.2, 11.4, 0.8, 0.8, '#ffd86a') +
        oval(4.2, 11.4, 0.8, 0.8, '#ffd86a'),
    }) +
    maize(60, 560, 250, '#12443c', 3) +
    maize(912, 566, 270, '#12443c', 5) +
    maize(18, 570, 200, '#0e3834', 8) +
    vignette(0.5, '#020812')
  )
}
