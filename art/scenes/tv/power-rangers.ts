import { type Act, actor, type Lamp } from '../actors.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** In a quarry, seen from the ground: five fighters in red, black, pink, blue and yellow with closed helmets strike a pose, a coloured explosion behind each. */
export default function fiveColoursInTheQuarry(): string {
  const r = dice(1993),
    lamp: Lamp = { from: [0, -1], rim: '#fffbe0', shade: '#1c1440', depth: 0.55, fine: 0.8 }
  const helmet = (c: string, crest: string) =>
    shape(
      soft('0,-9.4 5.4,-8 7.6,-2.6 7,3.4 4.6,7.4 0,8.8 -4.6,7.4 -7,3.4 -7.6,-2.6 -5.4,-8'),
      radial(-2, -4, 14, [0, light(c, 0.5)], [0.45, c], [1, dark(c, 0.5)]),
    ) +
    shape(soft('-6.6,-2.6! 0,-1.4 6.6,-2.6! 6,1.2 0,2.8 -6,1.2'), '#120e22') +
    line('M-5-1.2Q0 0 3-.8', '#8fb8ff', 0.8, 'opacity=".8"') +
    shape(soft('-3.4,4 0,3.4 3.4,4 2.4,7 0,7.8 -2.4,7'), '#e4eaf6') +
    line('M-1.8 5.4H1.8M-1.4 6.6H1.4', '#7a88a8', 0.4) +
    shape(soft(crest), light(c, 0.2)) +
    oval(-3.4, -6, 1.5, 0.9, '#ffffff', 'opacity=".8" transform="rotate(-30 -3.4 -6)"')
  const fighter = (x: number, y: number, h: number, c: string, crest: string, act: Act, flip = false) =>
    blur(8, oval(x, y, h * 0.3, 9, '#2a1430', 'opacity=".55"')) +
    actor(x, y, h, act, {
      lamp,
      flip,
      skin: '#f4f6ff',
      top: c,
      legs: c,
      shoes: '#f4f6ff',
      boots: '#f4f6ff',
      bulk: 1.1,
      waist: 0.9,
      face: helmet(c, crest),
      chest:
        shape('M-7.4 3L0 13L7.4 3L8 8L0 19L-8 8Z', '#ffffff') +
        line('M-7 31H7', '#ffffff', 4.4) +
        oval(0, 31, 2.6, 2.6, '#ffd23a') +
        oval(0, 31, 1.5, 1.5, '#b87a10'),
    })
  // Smoke in one colour, hot at its heart, throwing stones and sparks.
  const blast = (x: number, y: number, s: number, c: string, seed: number) => {
    const q = dice(seed)
    return (
      glow(x, y - s * 0.5, s * 1.5, light(c, 0.3), 0.9) +
      blur(
        4,
        many(26, i => {
          const a = -Math.PI * (0.06 + q() * 0.88),
            d = Math.sqrt(q()) * s,
            px = x + Math.cos(a) * d * 0.74,
            py = y + Math.sin(a) * d * 1.1 + s * 0.1,
            k = s * (0.2 + q() * 0.12) * (1.2 - d / s / 2),
            tone = i < 9 ? dark(c, 0.25) : c
          return oval(
            px,
            py,
            k,
            k * 0.94,
            radial(
              px - k * 0.2,
              py - k * 0.4,
              k * 1.3,
              [0, light(tone, 0.6)],
              [0.5, tone],
              [1, dark(tone, 0.38)],
            ),
          )
        }),
      ) +
      glow(x, y, s * 0.8, '#fffbe0', 0.9) +
      many(14, () => {
        const a = -Math.PI * (0.1 + q() * 0.8),
          d = s * (0.9 + q() * 0.5)
        return line(
          `M${x + Math.cos(a) * d * 0.8} ${y + Math.sin(a) * d}l${Math.cos(a) * 16} ${Math.sin(a) * 20}`,
          q() < 0.5 ? '#fff3b0' : light(c, 0.5),
          2.6,
        )
      })
    )
  }
  // Steps of rock, cut by machines.
  const cliff = (seed: number, y: number, h: number, c: string) => {
    const q = dice(seed),
      pts: string[] = []
    let x = -20
    while (x < 990) {
      const w = 40 + q() * 70,
        t = y - h * (0.35 + (0.65 * Math.abs(x - 480) ** 1.1) / 700) * (0.8 + q() * 0.3)
      pts.push(`${x} ${t}L${x + w * 0.9} ${t + 5}`)
      x += w
    }
    const d = `M-20 560L${pts.join('L')}L990 560Z`
    return (
      shape(d, linear(0, y - h, 0, y, [0, light(c, 0.25)], [1, c])) +
      clip(
        d,
        many(7, i =>
          line(
            `M-20 ${y - h + 30 + i * h * 0.17 + q() * 9}Q480 ${y - h + 44 + i * h * 0.17} 990 ${y - h + 24 + i * h * 0.17}`,
            dark(c, 0.22),
            3.4,
            'opacity=".6"',
          ),
        ),
        many(60, () => {
          const px = q() * 960,
            py = y - q() * h
          return line(`M${px} ${py}l${4 - q() * 8} ${14 + q() * 26}`, dark(c, 0.3), 2, 'opacity=".5"')
        }),
      )
    )
  }
  // Two pairs stand mirrored beside the leader.
  const outer: Act = {
    arms: [
      [-120, -60],
      [40, 150],
    ],
    legs: [
      [-34, 6],
      [40, -2],
    ],
  }
  const inner: Act = {
    arms: [
      [-70, -150],
      [70, 20],
    ],
    legs: [
      [-30, -6],
      [34, 0],
    ],
  }
  return (
    sky([0, '#2f8ad8'], [0.5, '#a8e0f4'], [0.8, '#fff3d0']) +
    cloud(240, 90, 300, '#ffffff', '#a8d4f0', 3, 0.8) +
    cloud(730, 60, 260, '#ffffff', '#a8d4f0', 6, 0.8) +
    cliff(4, 410, 300, '#d8b890') +
    cliff(9, 440, 180, '#b88a6a') +
    blast(150, 430, 168, '#f0c020', 1) +
    blast(812, 430, 168, '#ff6aa8', 2) +
    blast(312, 420, 186, '#3a3a54', 3) +
    blast(652, 420, 186, '#2a6af0', 4) +
    blast(480, 410, 216, '#f0303a', 5) +
    rect(0, 430, 960, 110, linear(0, 430, 0, 540, [0, '#d8a878'], [1, '#7a4a44'])) +
    many(70, () => {
      const t = r() ** 1.5,
        y = 438 + t * 96,
        s = 3 + t * 16,
        x = r() * 960
      return (
        shape(
          `M${x - s} ${y}L${x - s * 0.4} ${y - s * 0.7}L${x + s * 0.5} ${y - s * 0.6}L${x + s} ${y}Z`,
          '#c89468',
        ) + shape(`M${x} ${y}L${x + s * 0.5} ${y - s * 0.6}L${x + s} ${y}Z`, '#7a4a44')
      )
    }) +
    fighter(166, 474, 316, '#f8c81e', '-1,-12 1,-12 2,-8 0,-6 -2,-8', outer) +
    fighter(798, 474, 316, '#ff5f9e', '-1,-12 1,-12 2,-8 0,-6 -2,-8', outer, true) +
    fighter(316, 496, 372, '#34344c', '-5,-11 0,-9 5,-11 3,-7 -3,-7', inner) +
    fighter(646, 496, 372, '#2a6af0', '-5,-11 0,-9 5,-11 3,-7 -3,-7', inner, true) +
    fighter(480, 526, 452, '#ee2a38', '-1.4,-13 1.4,-13 2.4,-8 0,-5 -2.4,-8', {
      arms: [
        [-44, -160],
        [148, 164],
      ],
      legs: [
        [-32, -8],
        [34, 4],
      ],
    }) +
    many(22, () => {
      const x = r() * 960,
        y = r() * 380,
        s = 4 + r() * 9
      return group(
        `translate(${x} ${y}) rotate(${r() * 360})`,
        shape(`M${-s} ${s * 0.4}L${-s * 0.2} ${-s}L${s} ${-s * 0.2}L${s * 0.4} ${s}Z`, '#8a5a4a'),
      )
    }) +
    vignette(0.3, '#2a1040')
  )
}
