import { type Lamp, lit, pose, suitFront } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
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

/** The round stage of a fifties diner whose tables stand in open cars: a woman with a black bob and a man with a ponytail twist barefoot. */
export default function dinerTwist(): string {
  const r = dice(94),
    lamp: Lamp = { from: [0, -1], rim: '#fff0c0', shade: '#2a0c4a', depth: 0.5 }
  const tube = (d: string, c: string, w = 5) =>
    line(d, c, w * 4, 'opacity=".18"') +
    line(d, c, w * 2, 'opacity=".3"') +
    line(d, c, w) +
    line(d, '#ffffff', w * 0.4, 'opacity=".9"')
  // An open car as a booth: fins, chrome, two guests at a table with a little lamp.
  const car = (x: number, y: number, k: number, c: string) => {
    const guest = (gx: number, tone: string, hair: string) =>
      oval(gx, -84, 13, 15, tone) +
      shape(soft(`${gx - 14},-80 ${gx - 15},-94 ${gx},-104 ${gx + 15},-94 ${gx + 14},-80 ${gx},-92`), hair) +
      shape(
        soft(`${gx - 22},-40! ${gx - 20},-62 ${gx},-70 ${gx + 20},-62 ${gx + 22},-40!`),
        hair === '#f0c468' ? '#ff8ab0' : '#5a8ae0',
      )
    return group(
      `translate(${x} ${y}) scale(${k} ${Math.abs(k)})`,
      oval(0, 28, 170, 13, '#1a0834', 'opacity=".6"'),
      guest(-46, '#d8a080', '#f0c468') + guest(24, '#c08a6a', '#3a2030'),
      rect(-16, -60, 8, 26, '#ffe6a0') +
        glow(-12, -72, 60, '#ffcf7a', 0.9) +
        shape('M-26-60L-20-78H-4L2-60Z', '#fff3c8'),
      lit(
        lamp,
        2.4,
        shape(
          soft(
            '-166,-58! -120,-46 -60,-42 60,-42 84,-44 138,-36 168,-20 172,10 160,22 -160,22 -172,4 -170,-24',
          ),
          linear(0, -58, 0, 22, [0, light(c, 0.5)], [0.4, c], [1, dark(c, 0.45)]),
        ),
      ),
      line('M84-44L68-88H60', '#dfe8f6', 4),
      line('M-160-14Q0-4 164-8', '#ffffff', 4),
      line('M-160-8Q0 2 164-2', '#8a9ac8', 2),
      shape('M-90-14H60L40 8H-70Z', light(c, 0.65), 'opacity=".55"'),
      [-96, 100]
        .map(
          wx =>
            oval(wx, 20, 27, 27, '#241034') + oval(wx, 20, 17, 17, '#fff6ec') + oval(wx, 20, 9, 9, '#c8d4ec'),
        )
        .join(''),
      oval(160, -16, 8, 10, '#fff6c8') +
        glow(166, -16, 46, '#fff0b0', 0.8) +
        oval(-164, -34, 7, 5, '#ff4a4a'),
    )
  }
  const foot = (x: number) =>
    line(`M${x} 492q12-12 26-8M${x - 8} 500q14-18 40-14`, '#ffffff', 2, 'opacity=".55"')
  const dial = 'M150 486a330 62 0 1 0 660 0a330 62 0 1 0-660 0Z'
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#2a0c52'], [0.5, '#7a1c7e'], [1, '#2a0c4a'])) +
    many(26, i => rect(i * 37, 0, 34, 330, i % 2 ? '#8a2a8e' : '#6a1f7a', 'opacity=".5"')) +
    // Wall of lights and framed stars of the past, without names.
    many(5, i => {
      const x = 60 + i * 190
      return (
        lit(lamp, 2, rect(x, 92, 92, 112, '#ffcf5a')) +
        rect(
          x + 7,
          99,
          78,
          98,
          linear(
            0,
            99,
            0,
            197,
            [0, ['#3fb8c8', '#ff8a7a', '#ffd05a', '#8a7ae8', '#5ad0a0'][i]!],
            [1, '#3a1c6a'],
          ),
        ) +
        oval(x + 46, 142, 16, 19, '#f4c8a8') +
        shape(
          soft(
            `${x + 28},150 ${x + 28},126 ${x + 46},116 ${x + 64},126 ${x + 64},150 ${x + 60},134 ${x + 46},128 ${x + 32},134`,
          ),
          i % 2 ? '#fff0b0' : '#3a2030',
        ) +
        shape(`M${x + 16} 197Q${x + 46} 150 ${x + 76} 197Z`, i % 2 ? '#ff5a7a' : '#fff6ec')
      )
    }) +
    tube('M0 62H960', '#ff4fb0') +
    tube('M0 76H960', '#4fe0f0') +
    tube('M0 232H960', '#4fe0f0', 4) +
    // A jukebox at the back.
    group(
      'translate(480 322)',
      glow(0, -50, 150, '#ffa84a', 0.7),
      lit(lamp, 3, shape('M-52 0V-84Q-52-136 0-136Q52-136 52-84V0Z', '#8a2a3e')),
      tube('M-42 0V-82Q-42-126 0-126Q42-126 42-82V0', '#ffb84a', 4),
      shape('M-30-52V-82Q-30-108 0-108Q30-108 30-82V-52Z', '#2a0c4a'),
      many(5, i => line(`M${-20 + i * 10}-56V${-66 - (i % 3) * 12}`, '#4fe0f0', 4)),
      rect(-30, -44, 60, 36, '#ffe6a0'),
      many(4, i => line(`M-24 ${-37 + i * 8}H24`, '#c84a5e', 2)),
    ) +
    rect(0, 322, W, 220, linear(0, 322, 0, 540, [0, '#5a1c6a'], [1, '#1c0838'])) +
    many(60, i => {
      const row = Math.floor(i / 12),
        k = i % 12,
        y = 330 + row * row * 7 + row * 12,
        h = 12 + row * 10
      return (row + k) % 2
        ? shape(
            `M${480 + (k - 6) * (70 + row * 26)} ${y}h${70 + row * 26}l${(k - 5.5) * 8} ${h}h${-(78 + row * 26)}Z`,
            '#ff9ad0',
            'opacity=".2"',
          )
        : ''
    }) +
    car(150, 372, 0.92, '#e8304e') +
    car(812, 372, -0.92, '#2fb8c4') +
    // The stage is a huge speedometer.
    oval(480, 500, 340, 66, '#1a0834') +
    shape(dial, radial(480, 470, 340, [0, '#fff6e4'], [0.55, '#ffd8a8'], [1, '#e87a8a'])) +
    clip(
      dial,
      many(25, i => {
        const a = Math.PI * (0.04 + (i / 24) * 0.92),
          o = i % 4 ? 0.88 : 0.8
        return line(
          `M${480 - Math.cos(a) * 312} ${486 + Math.sin(a) * 57}L${480 - Math.cos(a) * 312 * o} ${486 + Math.sin(a) * 57 * o}`,
          '#7a1c4e',
          i % 4 ? 2.4 : 5,
        )
      }),
      shape('M480 482L676 522L484 492Z', '#e8304e'),
      oval(480, 486, 16, 5, '#7a1c4e'),
    ) +
    `<ellipse cx="480" cy="486" rx="330" ry="62" fill="none" stroke="#4fe0f0" stroke-width="5"/>` +
    beam([300, -20], [400, 500], 40, 230, '#ffe6f0', 0.42, 10) +
    beam([660, -20], [570, 500], 40, 230, '#fff0c0', 0.42, 10) +
    oval(372, 488, 74, 9, '#5a1c4e', 'opacity=".5"') +
    oval(594, 488, 76, 9, '#5a1c4e', 'opacity=".5"') +
    // She leans back with two fingers before her eyes, he points across his face.
    figure(346, 510, 410, pose(-7, [-52, -150], [66, 150], [-26, 24], [6, 30], 2), {
      view: 'front',
      turn: 0.7,
      lamp,
      skin: '#f4c8a8',
      hair: '#1c1030',
      style: 'bob',
      mood: 'calm',
      top: '#fffaf2',
      legs: '#2c2244',
      shoes: '#f4c8a8',
      waist: 0.82,
      hat:
        shape(soft('-6.4,-1 -6.4,-6 0,-9.4 6.4,-6 6.4,-1! 4,-2.6 -3,-2.6'), '#1c1030') +
        line('M.4 4.4Q2 5.6 3.6 4.2', '#d8203e', 1.2),
      chest: shape('M-3 0L0 7L3 0Z', '#f4c8a8') + line('M0 7V31M-5 1L-1.4 8M5 1L1.4 8', '#b8a8c8', 0.6),
    }) +
    figure(624, 510, 440, pose(9, [-64, -120], [104, 222, 0.55, 1.16], [-6, -32], [28, -22], 2), {
      view: 'front',
      turn: -0.7,
      lamp,
      skin: '#e8b08a',
      hair: '#2a1828',
      style: 'short',
      mood: 'calm',
      top: '#3a3058',
      legs: '#2f2748',
      shoes: '#e8b08a',
      bulk: 1.16,
      // Two fingers pass before his eyes.
      hold: [undefined, line('M0 0L-5.6-2.6M0 0L-4.6-5', '#e8b08a', 1.7)],
      chest: suitFront('#3a3058', '#fffaf2') + line('M0 2L-1.6 12M0 2L1.6 12', '#1c1030', 0.8),
      hat:
        shape(soft('5,-5 9,-4 12,2 11,9! 8.6,4 6,1'), '#2a1828') +
        shape(soft('-6.4,0 -6.8,-5 -2,-9.8 4,-9 6.8,-4 6.4,1 4.6,-4.4 0,-6.4 -4.8,-4'), '#2a1828') +
        oval(6.6, -3.4, 0.9, 1.3, '#ff4fb0'),
    }) +
    foot(290) +
    foot(660) +
    many(40, () => {
      const s = 1 + r() * 2.4
      return oval(
        r() * W,
        r() * 470,
        s,
        s,
        ['#ffe6a0', '#4fe0f0', '#ff8ad0'][Math.floor(r() * 3)]!,
        'opacity=".7"',
      )
    }) +
    vignette(0.5, '#12042e')
  )
}
