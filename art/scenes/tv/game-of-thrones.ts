import { actor, cloak, type Lamp, lit, pose } from '../actors.ts'
import {
  beam,
  blur,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { snow } from '../toon.ts'

/** A throne forged of swords in a hall without a roof; snow drifts in, a dragon passes overhead, a pale-haired woman walks up the steps. */
export default function throneOfSwords(): string {
  const r = dice(99),
    cam = camera({ eye: [0, 1.1, 0], tilt: -7 }),
    lamp: Lamp = { from: [0.4, -0.92], rim: '#f4fbff', shade: '#141c38', depth: 0.5 },
    stone = '#66789a',
    FAR = 21
  // A side wall of arches; its upper edge has fallen in.
  const wall = (s: 1 | -1) => {
    const on = s < 0 ? cam.leftWall(-6.2, 9, 1) : cam.rightWall(6.2, 9, FAR),
      x = (z: number) => (s < 0 ? z - 1 : FAR - z),
      tops = [0.2, 1.1, 0.4, 2.3, 1.6, 3.4, 2.2, 1, 0.3, 1.7, 0.6, 0]
    const rim = tops.map((t, i) => `${x(1 + i * 1.82).toFixed(2)} ${t + (s > 0 ? (i % 3) * 0.5 : 0)}`)
    return (
      shape(
        on(`M${rim.join('L')}L${x(FAR)} 9L${x(1)} 9Z`),
        linear(480 + s * 480, 0, 480 + s * 130, 0, [0, dark(stone, 0.62)], [1, light(stone, 0.2)]),
      ) +
      line(on(joints(0, 3.6, 20, 5.4, 1.2, 0.6, 0.5)), dark(stone, 0.6), 1.4, 'opacity=".35"') +
      many(6, i => {
        const z = 3.6 + i * 3,
          a = x(z - 0.75),
          b = x(z + 0.75),
          m = (a + b) / 2
        return (
          shape(on(`M${a} 7.4V4.4Q${a} 3.4 ${m} 2.9Q${b} 3.4 ${b} 4.4V7.4Z`), '#c8dcf0') +
          line(on(`M${a} 7.4V4.4Q${a} 3.4 ${m} 2.9Q${b} 3.4 ${b} 4.4V7.4`), light(stone, 0.5), 4) +
          line(on(`M${m} 3V7.4M${a} 5.2H${b}`), dark(stone, 0.4), 3)
        )
      }) +
      line(on(`M${rim.join('L')}`), '#f4faff', 7)
    )
  }
  const column = (x: number, z: number, h: number) =>
    cam.box([x, 0, z], [1.5, 0.5, 1.5], stone) +
    cam.box([x, 0.5, z], [1, h, 1], light(stone, 0.1)) +
    cam.box([x, 0.5 + h, z], [1.08, 0.14, 1.08], '#eef6ff')
  // One sword, its hilt at 0,0, pointing up.
  const sword = (x: number, y: number, l: number, turn: number, w = 5) =>
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)})`,
      shape(
        `M${-w} 0L${-w * 0.8} ${-l * 0.86}L0 ${-l}V0Z`,
        ['#c4d4e8', '#a8bad4', '#dce8f6'][Math.floor(r() * 3)]!,
      ),
      shape(
        `M${w} 0L${w * 0.8} ${-l * 0.86}L0 ${-l}V0Z`,
        ['#5a6c90', '#465878', '#6c80a6'][Math.floor(r() * 3)]!,
      ),
    )
  const hilt = (x: number, y: number, turn: number, k = 1) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      line('M0 4V-17', '#2c2a3e', 5),
      line('M-11 0H11', '#b8c8de', 5),
      oval(0, -20, 4.4, 4.4, '#d8b46a'),
    )
  const fan = (count: number, l: number, spread: number, y: number, w: number) =>
    many(count, i => {
      const t = (i / (count - 1)) * 2 - 1,
        long = l * (1 - 0.34 * t * t) * (0.86 + r() * 0.24)
      return sword(t * 58, y + Math.abs(t) * 16, long, t * spread + (r() - 0.5) * 7, w)
    })
  const throne = lit(
    lamp,
    1.2,
    fan(19, 300, 50, -60, 5.5),
    fan(17, 250, 40, -50, 6),
    fan(13, 205, 27, -44, 7),
    fan(9, 165, 14, -40, 8),
    many(9, i => hilt((i - 4) * 26, -206 - (4 - Math.abs(i - 4)) * 16 + (i % 2) * 12, (i - 4) * 10, 0.9)),
    // Seat, arms and base: blades laid side by side.
    shape('M-96-86H96L112 0H-112Z', '#2c3654'),
    many(17, i => sword(-104 + i * 13, 2, 84 + (i % 3) * 5, (8 - i) * -0.9, 6)),
    shape('M-72-100H72L92-80H-92Z', linear(0, -100, 0, -80, [0, '#8ea2c4'], [1, '#d4e2f4'])),
    many(2, i =>
      group(
        `scale(${i ? 1 : -1} 1)`,
        shape('M70-146L126-134L122-118L72-126Z', '#3c4a6c'),
        many(5, k => sword(128 - k * 7, -116 + k * 3, 62, 262 + k * 3, 4.6)),
        many(4, k => sword(88 + k * 11, -56, 74, 7 - k * 2, 5)),
        hilt(132, -128, 104, 0.8),
      ),
    ),
  )
  // The dragon has settled behind the throne: two wings, a long neck, a horned head that watches the woman.
  const hide = '#222d54',
    wing = (s: 1 | -1) =>
      group(
        `translate(${480 + s * 40} 250) scale(${s} 1)`,
        shape(
          'M0 0C40-90 96-180 190-246C196-250 204-250 208-244L240-200C300-170 350-110 372-30C330-58 300-50 282-12C256-44 214-38 196 10C160-30 110-14 84 50L0 60Z',
          linear(0, -240, 240, 60, [0, light(hide, 0.26)], [0.5, hide], [1, dark(hide, 0.4)]),
        ),
        line(
          'M200-242C250-180 270-100 282-14M200-242C204-150 204-70 196 8M200-242C160-140 110-40 84 46M200-242C290-190 350-110 370-34',
          light(hide, 0.36),
          4,
        ),
        line('M0 0C40-90 96-180 198-246', light(hide, 0.45), 9),
        shape('M194-240L188-276L210-246Z', light(hide, 0.6)),
      ),
    head =
      shape('M0-24L76-66L26-8ZM8-12L80-30L24 8ZM8 4L66 12L14 22ZM-16-28L18-58L4-20Z', '#7a8cb6') +
      shape(soft('4,12 -24,24 -62,31 -98,30 -106,22! -70,20 -40,16 -8,4'), dark(hide, 0.35)) +
      shape('M-98 24L-94 12L-88 23L-80 13L-74 24L-66 14L-60 24L-50 15L-46 25Z', '#dce6f4') +
      shape(
        soft(
          '14,-22 -8,-33! -32,-30 -50,-18 -84,-14 -106,-14 -119,-4! -114,7 -96,8 -70,9 -40,14 -8,24! 18,20',
        ),
        light(hide, 0.08),
      ) +
      shape('M-110 6L-106 17L-100 7L-92 18L-86 7L-76 19L-70 8L-58 20L-52 10L-40 22L-34 12Z', '#f0f6ff') +
      shape('M-52-17L-34-30L-10-30L-28-17Z', light(hide, 0.3)) +
      shape('M-44-12Q-34-19-22-13Q-34-7-44-12Z', '#ffb43a') +
      oval(-33, -13, 1.7, 4, '#2a1020') +
      line('M-108-7L-102-9M-92-13L-60-12M-16 0L-4 10M-10-10L4-4', dark(hide, 0.5), 2.2),
    neck = '470,300 520,250 610,210 668,150 652,100 612,82',
    dragon =
      wing(-1) +
      wing(1) +
      lit(
        { ...lamp, edge: 0.6 },
        2.4,
        many(11, i => {
          const [x, y] = [
            [560, 226],
            [592, 206],
            [622, 186],
            [646, 160],
            [656, 132],
            [650, 106],
            [634, 86],
            [616, 76],
            [600, 70],
            [540, 236],
            [520, 246],
          ][i]!
          return shape(`M${x! - 4} ${y! + 8}L${x! + 18} ${y! - 16}L${x! + 14} ${y! + 10}Z`, dark(hide, 0.2))
        }),
        shape(ribbon(points(neck), [96, 80, 58, 46, 40, 40], 22), hide),
        group('translate(618 84) scale(1.22) rotate(-7)', head),
      )
  const [tx, ty] = cam.at(0, 1.26, 14.6)
  return (
    sky([0, '#7f9ac4'], [0.4, '#c4d8ee'], [0.7, '#eef6ff']) +
    glow(560, 80, 460, '#ffffff', 0.95) +
    cloud(170, 170, 480, '#f4f9ff', '#9ab2d4', 4, 0.8) +
    cloud(830, 130, 420, '#ffffff', '#a8bede', 8, 0.8) +
    fog(240, 120, '#ffffff', 0.5) +
    // The end of the hall: what is left of a great window.
    shape(
      cam.wall(FAR, 9, -6.2)('M0 3.4L1 2L1.8 2.6L3 .8L3.6 2.4V9H8.8V1.6L10 .4L11 2.2L12.4 1.4V9H0Z'),
      linear(0, 120, 0, 420, [0, '#8ea4c8'], [1, '#b8cce4']),
    ) +
    wall(-1) +
    wall(1) +
    shape(
      cam.floor(0, -6.2, FAR)(tile(0, 0, 12.4, 21)),
      linear(0, 370, 0, 540, [0, '#e4eefa'], [0.5, '#9fb4d4'], [1, '#4a5c86']),
    ) +
    line(cam.floor(0, -6.2, FAR)(joints(0, 0, 12.4, 20, 1.24, 1.6)), '#5a6e98', 1.6, 'opacity=".4"') +
    dragon +
    column(-4.2, 15, 5.6) +
    column(4.2, 15, 3) +
    column(-4.2, 10, 2.4) +
    column(4.2, 10, 6) +
    fog(372, 60, '#ffffff', 0.5, 7) +
    // Steps, then the throne in a shaft of light.
    cam.box([0, 0, 14], [7, 0.42, 5], '#8a9cc0') +
    cam.box([0, 0.42, 14.4], [5.6, 0.42, 3.8], '#98aace') +
    cam.box([0, 0.84, 14.8], [4.4, 0.42, 2.8], '#a8badc') +
    beam([560, -40], [470, 470], 90, 330, '#ffffff', 0.12, 12) +
    group(`translate(${tx} ${ty}) scale(.84)`, throne) +
    shape(
      soft(
        `${tx - 210},${ty + 9} ${tx - 120},${ty - 6} ${tx - 60},${ty + 5} ${tx + 30},${ty - 2} ${tx + 130},${ty - 8} ${tx + 214},${ty + 10} ${tx},${ty + 20}`,
      ),
      '#f6fbff',
    ) +
    blur(9, shape('M250 474L400 462H600L760 478L700 500L560 488L440 506Z', '#2a3a66', 'opacity=".4"')) +
    shape(
      soft('-20,500 60,486 150,506 230,532 260,560 -20,560'),
      linear(0, 486, 0, 540, [0, '#ffffff'], [1, '#a8bcdc']),
    ) +
    shape(
      soft('980,486 880,494 800,516 700,540 700,560 980,560'),
      linear(0, 486, 0, 540, [0, '#ffffff'], [1, '#a8bcdc']),
    ) +
    blur(4, oval(292, 512, 60, 7, '#2a3a66', 'opacity=".6"')) +
    actor(292, 512, 232, pose(0, [-12, -6], [12, 6], [-4, -2], [4, 2]), {
      view: 'back',
      lamp,
      hair: '#f4ecd8',
      style: 'long',
      top: '#4a2230',
      legs: '#2c1c2c',
      waist: 0.8,
      skirt: ['#4a2230', 46, 16, 3],
      behind:
        cloak('#7a2438', 76, 3, 'back') +
        shape(soft('-6,-10 0,-12 6,-10 8,2 6,16 2,22! -2,22! -6,16 -8,2'), '#f4ecd8') +
        many(8, i =>
          oval(i % 2 ? 0.9 : -0.9, 2 + i * 3.6, 2.6 - i * 0.12, 2.6, i % 2 ? '#fffaf0' : '#dccfb0'),
        ),
    }) +
    snow(12, 260, 0.95) +
    vignette(0.5, '#101a3a')
  )
}
