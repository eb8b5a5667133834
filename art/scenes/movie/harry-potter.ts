import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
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
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** A boy with round glasses runs his luggage trolley, a snowy owl on top, into a brick pillar; a red engine steams behind it. */
export default function throughThePillar(): string {
  const r = dice(31),
    lamp: Lamp = { from: [0.5, -0.86], rim: '#ffe9b8', shade: '#3a1c4a', depth: 0.5 }
  // Bricks of a surface: rows of uneven colour.
  const bricks = (x: number, y: number, w: number, h: number, color: string, size = 15) =>
    many(Math.ceil(h / size), j =>
      many(Math.ceil(w / (size * 2.4)) + 1, i => {
        const bx = x + (i - (j % 2) * 0.5) * size * 2.4
        return r() < 0.75
          ? rect(
              bx + 1,
              y + j * size + 1,
              size * 2.4 - 2,
              size - 2,
              r() < 0.5 ? light(color, r() * 0.16) : dark(color, r() * 0.16),
            )
          : ''
      }),
    )
  const arch = (x: number) =>
    shape(`M${x} 400V190Q${x + 62} 96 ${x + 124} 190V400Z`, '#5a3040') +
    shape(
      `M${x + 9} 400V194Q${x + 62} 112 ${x + 115} 194V400Z`,
      linear(0, 120, 0, 400, [0, '#ffe9b0'], [1, '#f0a870']),
    ) +
    line(`M${x + 62} 130V400M${x + 9} 230H${x + 115}M${x + 9} 310H${x + 115}`, '#7a4650', 4)
  const engine =
    shape('M-128 70H128V104H-128Z', '#7a1626') +
    oval(0, -20, 112, 112, linear(0, -130, 0, 90, [0, '#ff7a5a'], [0.4, '#d02a36'], [1, '#6a1028'])) +
    oval(0, -20, 88, 88, radial(-20, -50, 130, [0, '#5a5a7e'], [0.7, '#2a2748'], [1, '#1c1634'])) +
    many(20, i => oval(Math.cos(i * 0.314) * 78, -20 + Math.sin(i * 0.314) * 78, 2.6, 2.6, '#8a8cb4')) +
    line('M-60-46H34M-60 6H34', '#1c1634', 9) +
    line('M-60-48H34M-60 4H34', '#7d80a8', 3) +
    oval(0, -20, 9, 9, '#ffcf5a') +
    shape('M-28-126L-22-172H22L28-126Z', '#2a2748') +
    rect(-30, -180, 60, 12, '#ffb84a') +
    glow(0, -104, 90, '#fff0b0', 0.9) +
    oval(0, -108, 17, 17, '#fffbe0') +
    [-1, 1]
      .map(
        s =>
          oval(s * 84, 88, 23, 23, '#3a2a4a') +
          oval(s * 84, 88, 15, 15, '#a8aac8') +
          shape(`M${s * 112} 60L${s * 126} 10H${s * 100}Z`, '#b02030'),
      )
      .join('') +
    shape('M-110 104H110L90 140H-90Z', '#2a1a38')
  const owl = lit(
    lamp,
    1.2,
    shape(soft('0,-40 15,-34 17,-18 15,0 0,5 -15,0 -17,-18 -15,-34'), '#f6f4f8'),
    many(14, i => oval(-10 + (i % 5) * 5, -14 + Math.floor(i / 5) * 5, 1.5, 0.9, '#9a94b4')),
    oval(-5.5, -28, 4.6, 4.6, '#ffd23a') +
      oval(6.5, -28, 4.6, 4.6, '#ffd23a') +
      oval(-4.6, -28, 2.3, 2.3, '#1c1634') +
      oval(7.2, -28, 2.3, 2.3, '#1c1634') +
      shape('M-1-25H3L1-19Z', '#5a4a5e'),
  )
  const cage = `${owl + line('M-26 6V-34Q-26-62 0-64Q26-62 26-34V6ZM-13 6V-36Q-12-60 0-64Q12-60 13-36V6M0 6V-64M-26-20H26', '#e0a83a', 2.2)}<circle cx="0" cy="-69" r="5" fill="none" stroke="#e0a83a" stroke-width="2.4"/>`
  const trunk = (x: number, y: number, w: number, h: number, c: string) =>
    lit(
      lamp,
      1.6,
      rect(x, y, w, h, c),
      rect(x, y + h * 0.3, w, 3, dark(c, 0.4)),
      rect(x + w * 0.18, y, 7, h, '#d8a050'),
      rect(x + w * 0.74, y, 7, h, '#d8a050'),
      rect(x + w * 0.46, y + h * 0.24, 12, 9, '#ffcf5a'),
    )
  const trolley =
    line('M-104-138H-92L-80-14H150', '#c0c6dc', 6) +
    trunk(-66, -66, 190, 50, '#8a4a36') +
    trunk(-52, -102, 140, 36, '#4a5a8e') +
    group('translate(24 -108) scale(1.12)', cage) +
    [-50, 118].map(x => oval(x, 0, 14, 14, '#2c2038') + oval(x, 0, 6, 6, '#c0c6dc')).join('')
  const wall = 'M508 0H700V452H508Z'
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#8a4a50'], [0.7, '#c87a5e'], [1, '#7a4050'])) +
    bricks(0, 60, W, 340, '#b0605a', 17) +
    arch(38) +
    arch(212) +
    arch(386) +
    // Glass roof on iron ribs.
    shape('M0 0H960V52Q480 104 0 52Z', linear(0, 0, 0, 90, [0, '#fff3c8'], [1, '#ffd08a'])) +
    many(15, i => line(`M${i * 70 - 10} 0L${i * 66 + 18} 90`, '#6a3a4a', 4)) +
    line('M0 52Q480 104 960 52M0 22Q480 60 960 22', '#6a3a4a', 7) +
    // The engine beyond the pillar.
    rect(700, 90, 260, 330, linear(0, 90, 0, 420, [0, '#ffdca0'], [1, '#b8707a'])) +
    group('translate(826 292) scale(1.02)', engine) +
    blur(
      9,
      ...many(
        12,
        i =>
          `${oval(820 + Math.sin(i * 2.3) * 70, 110 - (i % 4) * 22, 42 + (i % 3) * 12, 30, '#fff6e4', 'opacity=".62"')}|`,
      ).split('|'),
    ) +
    blur(
      10,
      ...many(7, i => `${oval(716 + i * 40, 424 - (i % 2) * 16, 46, 22, '#fff0e0', 'opacity=".6"')}|`).split(
        '|',
      ),
    ) +
    shape('M0 398H960V540H0Z', linear(0, 398, 0, 540, [0, '#d89a7a'], [1, '#5a3450'])) +
    many(9, i =>
      line(`M${480 + (i - 4) * 90} 398L${480 + (i - 4) * 210} 540`, '#7a4a54', 2, 'opacity=".5"'),
    ) +
    line('M0 426H960M0 470H960', '#7a4a54', 2, 'opacity=".5"') +
    many(4, i => beam([60 + i * 190, 20], [-20 + i * 190, 470], 46, 120, '#fff0b8', 0.32, 8)) +
    // Hanging clock: almost eleven.
    line('M330 60V110', '#4a2a3a', 5) +
    oval(330, 138, 33, 33, '#4a2a3a') +
    oval(330, 138, 27, 27, '#fff8e0') +
    line('M330 138L322 118M330 138L325 160', '#4a2a3a', 3.4) +
    oval(190, 494, 150, 10, '#2a1236', 'opacity=".45"') +
    oval(440, 492, 130, 8, '#2a1236', 'opacity=".45"') +
    clip('M0 0H512V440H492V540H0Z', group('translate(402 478)', trolley)) +
    clip(
      wall,
      shape(wall, linear(508, 0, 700, 0, [0, '#a04a44'], [0.55, '#c8644e'], [1, '#8a3a46'])),
      bricks(508, 0, 200, 452, '#b8564a'),
    ) +
    shape('M496 440H712V478H496Z', linear(0, 440, 0, 478, [0, '#d8a890'], [1, '#7a4a58'])) +
    // Where the trolley meets the wall, the bricks ripple like water.
    clip(
      `${wall}M496 440H712V478H496Z`,
      glow(512, 400, 150, '#ffe9a0', 0.95),
      many(
        5,
        i =>
          `<ellipse cx="508" cy="398" rx="${22 + i * 25}" ry="${46 + i * 27}" fill="none" stroke="#fff3c0" stroke-width="${4.4 - i * 0.7}" opacity="${0.95 - i * 0.17}"/>`,
      ),
    ) +
    many(26, () => {
      const a = r() * 6.3,
        d = 20 + r() * 120,
        s = 1 + r() * 2.4
      return oval(508 + Math.cos(a) * d, 390 + Math.sin(a) * d, s, s, '#fff6c8')
    }) +
    figure(204, 494, 268, pose(17, [66, 82], [58, 84], [-30, -78], [52, 2]), {
      view: 'side',
      lamp,
      hair: '#2a1c30',
      style: 'short',
      mood: 'calm',
      top: '#6a7aa8',
      legs: '#4a4468',
      shoes: '#e8e0e8',
      hat: `<circle cx="4.2" cy="-.2" r="2.3" fill="#e8f6ff" fill-opacity=".35" stroke="#1c1634" stroke-width=".8"/>${line('M2-.4L-1.4-.8', '#1c1634', 0.8)}${shape(soft('5.6,-3.4! 5.4,-7 7,-9.4! 2.6,-9.4 1.6,-11.6! -2,-9.6 -5.6,-10.6! -6.4,-7 -9.4,-5.6! -7.6,-3 -8.6,0! -4,-1 -1,-5 1.6,-3.4! 3,-5'), '#2a1c30')}`,
      behind:
        shape(soft('-2,-1 -14,2 -26,-2 -34,3 -33,8 -24,5 -14,8 -2,6'), '#a8283a') +
        line('M-10 1V7M-17 0V7M-24-1V5M-31 2V8', '#ffc23a', 2.2),
      chest: shape(soft('-4,-3 4,-3 5,1 0,3 -5,1'), '#c03444'),
    }) +
    vignette(0.45, '#260c2e')
  )
}
