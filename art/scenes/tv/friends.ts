import { actor, type Lamp, type Limb, type Look, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  fog,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  skyline,
  soft,
  stars,
  vignette,
} from '../kit.ts'

/** Night in a park: six friends with bright umbrellas on an orange sofa, a lit fountain behind them, a floor lamp beside them. */
export default function sofaAtTheFountain(): string {
  const r = dice(94),
    lamp: Lamp = { from: [0.55, -0.84], rim: '#ffe9b0', shade: '#0c1c4a', depth: 0.42 },
    orange = '#e0702a',
    stone = '#9fb6d8'
  const jet = (x: number, y: number, w: number, h: number) =>
    many(7, i => {
      const k = (i - 3) / 3
      return line(
        `M${x} ${y}C${x + k * w * 0.2} ${y - h * 1.25} ${x + k * w * 0.8} ${y - h * 1.1} ${x + k * w} ${y + h * 0.2 + Math.abs(k) * 8}`,
        i % 2 ? '#ffffff' : '#bfe8ff',
        2.6,
        'opacity=".62"',
      )
    }) +
    many(60, () => {
      const k = r() * 2 - 1,
        t = r()
      return oval(
        x + k * w * t,
        y - h * 1.05 * (1 - (t * 1.3 - 0.35) ** 2) + r() * 12,
        1.6,
        2.2,
        '#ffffff',
        'opacity=".75"',
      )
    })
  const bowl = (x: number, y: number, w: number, h: number) =>
    shape(
      `M${x - w} ${y}Q${x - w * 0.7} ${y + h} ${x - w * 0.14} ${y + h}H${x + w * 0.14}Q${x + w * 0.7} ${y + h} ${x + w} ${y}Z`,
      linear(x - w, 0, x + w, 0, [0, dark(stone, 0.45)], [0.6, light(stone, 0.25)], [1, dark(stone, 0.25)]),
    ) +
    oval(x, y, w, w * 0.09, light(stone, 0.35)) +
    oval(x, y + 1, w * 0.93, w * 0.065, '#4ab0e8') +
    many(13, i =>
      line(
        `M${x - w * 0.94 + (i * w * 1.88) / 12} ${y + 4}v${12 + ((i * 7) % 5) * 7}`,
        '#d8f4ff',
        2.4,
        'opacity=".55"',
      ),
    )
  const umbrella = (x: number, y: number, w: number, turn: number, color: string, stick = 120) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      line(`M0-8V${stick}`, '#2a1c38', 4.4),
      line(`M0 ${-w * 0.52}v-10`, '#2a1c38', 4),
      shape(
        `M${-w} 0C${-w * 0.9} ${-w * 0.72} ${w * 0.9} ${-w * 0.72} ${w} 0Q${w * 0.8} ${-w * 0.12} ${w * 0.6} 0Q${w * 0.4} ${-w * 0.12} ${w * 0.2} 0Q0 ${-w * 0.12} ${-w * 0.2} 0Q${-w * 0.4} ${-w * 0.12} ${-w * 0.6} 0Q${-w * 0.8} ${-w * 0.12} ${-w} 0Z`,
        linear(-w, 0, w, 0, [0, dark(color, 0.3)], [0.6, color], [1, light(color, 0.4)]),
      ),
      shape(
        `M0 ${-w * 0.545}Q${w * 0.42} ${-w * 0.4} ${w * 0.6} 0Q${w * 0.4} ${-w * 0.12} ${w * 0.2} 0Q${w * 0.16} ${-w * 0.36} 0 ${-w * 0.545}Z`,
        light(color, 0.28),
      ),
      line(
        `M0 ${-w * 0.545}Q${-w * 0.42} ${-w * 0.4} ${-w * 0.6} 0M0 ${-w * 0.545}Q${-w * 0.16} ${-w * 0.36} ${-w * 0.2} 0`,
        dark(color, 0.45),
        1.6,
      ),
    )
  const sit = (
    x: number,
    turn: number,
    look: Partial<Look> & Pick<Look, 'top' | 'legs'>,
    arms = pose(0, [-12, 30, 1, 0.8], [12, -30, 1, 0.8], [-7, -4, 0.34], [7, 4, 0.34]),
  ) => actor(x, 402, 300, { ...arms, lean: turn * 3 }, { on: 'hips', lamp, mood: 'smile', turn, ...look })
  const knees: [Limb, Limb] = [
      [-7, -4, 0.34],
      [7, 4, 0.34],
    ],
    cheer = pose(0, [-34, -166], [12, -30, 1, 0.8], ...knees),
    sip = pose(0, [-12, 30, 1, 0.8], [16, -150, 0.9, 0.75], ...knees),
    lounge = pose(0, [-12, 30, 1, 0.8], [78, 100, 1, 0.9], ...knees),
    mug = shape('M-5.4-2.4H1L.4 4.4H-4.8Z', '#fff6ea') + oval(-2.2, -2.4, 3.2, 0.9, '#6a3a24')
  const knit = (c: string) => line('M-7 8H7M-7 14H7M-6.5 20H6.5', c, 1.6)
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 400, [0, '#0c1446'], [0.6, '#23409a'], [1, '#4a86c8'])) +
    stars(6, 110, 190) +
    skyline(41, 250, 190, '#16225e', '#ffd27a', 0.75) +
    fog(250, 100, '#5a9ad8', 0.4) +
    blur(
      2.6,
      many(9, i => foliage(40 + i * 112, 262 + (i % 3) * 8, 84, 60, i % 2 ? '#17506a' : '#164268', i)),
    ) +
    rect(0, 300, 960, 240, linear(0, 300, 0, 540, [0, '#3f86a8'], [0.4, '#26588a'], [1, '#142a60'])) +
    // The fountain: light from below, two bowls and a wide basin.
    glow(480, 230, 330, '#8fdcff', 0.85) +
    jet(480, 96, 62, 52) +
    rect(
      464,
      100,
      32,
      230,
      linear(464, 0, 496, 0, [0, dark(stone, 0.3)], [0.6, light(stone, 0.3)], [1, stone]),
    ) +
    bowl(480, 122, 74, 30) +
    jet(480, 190, 190, 66) +
    bowl(480, 212, 140, 44) +
    shape('M96 330Q480 270 864 330V376H96Z', '#5ac4f0') +
    many(46, () => oval(130 + r() * 700, 318 + r() * 40, 10 + r() * 26, 1.6, '#e8fbff', 'opacity=".55"')) +
    jet(196, 322, 76, 120) +
    jet(764, 322, 76, 120) +
    shape(
      'M70 344Q480 318 890 344V392H70Z',
      linear(0, 330, 0, 392, [0, light(stone, 0.4)], [0.3, stone], [1, dark(stone, 0.4)]),
    ) +
    many(15, i =>
      line(
        `M${110 + i * 53} ${336 - Math.sin((i / 14) * 3.14) * 8}V392`,
        dark(stone, 0.5),
        2,
        'opacity=".5"',
      ),
    ) +
    // Paving with the light of the lamp on it.
    rect(0, 386, 960, 160, linear(0, 386, 0, 540, [0, '#4a6aa8'], [1, '#1c2a62'])) +
    line(
      many(17, i => `M${480 + (i - 8) * 70} 386L${480 + (i - 8) * 150} 540`) +
        'M0 410H960M0 444H960M0 490H960',
      '#1c2a62',
      2,
      'opacity=".6"',
    ) +
    blur(24, oval(620, 476, 330, 40, '#ffc878', 'opacity=".6"')) +
    blur(7, oval(480, 500, 330, 13, '#0c1440', 'opacity=".8"')) +
    // Two stand behind the sofa, each under an umbrella.
    umbrella(252, 126, 100, 7, '#e8364e', 112) +
    actor(278, 500, 350, pose(0, [-30, 170], [14, 40], [-4, -2], [4, 2]), {
      lamp,
      face: face({ hair: '#2a1a20', style: 'quiff', turn: 0.5, mouth: 'smile', worry: 0.3 }),
      top: '#3a7a5a',
      legs: '#2c3050',
      chest: knit('#e8d48a'),
    }) +
    umbrella(716, 122, 100, -7, '#f8c62a', 116) +
    actor(688, 500, 342, pose(0, [-14, -40], [30, -170], [-4, -2], [4, 2]), {
      lamp,
      face: face({
        hair: '#f0cf7a',
        style: 'long',
        turn: -0.5,
        mouth: 'laugh',
        lips: '#d8506a',
        iris: '#4a90c8',
      }),
      top: '#b85aa8',
      legs: '#6a3a8a',
      waist: 0.84,
      chest: many(9, i => oval(-4.5 + (i % 3) * 4.5, 8 + Math.floor(i / 3) * 7, 1, 1, '#ffe9a0')),
    }) +
    // The sofa: rolled arms, three cushions, a fringe.
    shape(
      soft('206,300! 212,286 300,276 480,268 660,276 748,286 754,300! 762,420! 198,420!'),
      linear(0, 268, 0, 420, [0, light(orange, 0.42)], [0.3, orange], [1, dark(orange, 0.4)]),
    ) +
    line('M214 290Q480 258 746 290', light(orange, 0.6), 3.5) +
    many(14, i => oval(250 + i * 35.4, 322 + (i % 2) * 16, 3.4, 3.4, dark(orange, 0.45))) +
    rect(214, 398, 532, 42, linear(0, 398, 0, 440, [0, light(orange, 0.35)], [1, dark(orange, 0.18)])) +
    sit(
      344,
      0.4,
      {
        face: face({
          hair: '#1f1620',
          style: 'long',
          turn: 0.4,
          mouth: 'grin',
          lips: '#c83a4e',
          iris: '#3a70c0',
        }),
        top: '#c8344a',
        legs: '#2a3a6a',
        waist: 0.84,
      },
      cheer,
    ) +
    sit(436, 0.3, {
      face: face({ hair: '#6a4630', style: 'parted', turn: 0.3, mouth: 'wry', worry: 0.4 }),
      top: '#f4ecd8',
      legs: '#7a6a58',
      chest:
        shape('M-7 2L-3 0L0 14L3 0L7 2V31H-7Z', '#4a64a8') + shape('M-1 1H1L1.6 10L0 13L-1.6 10Z', '#e8a02a'),
    }) +
    sit(
      528,
      -0.3,
      {
        face: face({
          hair: '#b8804a',
          style: 'waves',
          turn: -0.3,
          mouth: 'smile',
          lips: '#c8505a',
          iris: '#4a80b0',
        }),
        top: '#8fd0c0',
        legs: '#34508a',
        waist: 0.84,
        chest: line('M-3 1Q0 6 3 1', '#ffffff', 1.4),
        hold: ['', mug],
      },
      sip,
    ) +
    sit(
      616,
      -0.4,
      {
        face: face({ hair: '#1c141c', style: 'crop', turn: -0.4, mouth: 'grin', jaw: 1.06 }),
        top: '#7a4630',
        legs: '#3a4468',
        chest: shape('M-3 0L-2 31H2L3 0Z', '#f0e8e0'),
      },
      lounge,
    ) +
    // Cushions' front edge with three seams, then the arms.
    shape(
      soft('198,436! 480,430 762,436! 766,486! 194,486!'),
      linear(0, 432, 0, 486, [0, orange], [1, dark(orange, 0.45)]),
    ) +
    line(
      many(95, i => `M${200 + i * 5.9} 484v${11 + (i % 3) * 2}`),
      '#ffb45a',
      2.4,
      'opacity=".85"',
    ) +
    many(4, i => {
      const x = 344 + [0, 92, 184, 272][i]!,
        c = ['#2a3a6a', '#7a6a58', '#34508a', '#3a4468'][i]!
      return many(2, k => {
        const s = k ? 1 : -1,
          lx = x + s * 14
        return (
          shape(
            soft(
              `${lx - 13},410 ${lx},402 ${lx + 13},410 ${lx + 11},460 ${lx + 9 + s * 2},500! ${lx - 9 + s * 2},500! ${lx - 11},460`,
            ),
            linear(0, 404, 0, 500, [0, light(c, 0.25)], [0.25, c], [1, dark(c, 0.4)]),
          ) +
          shape(
            soft(
              `${lx - 9 + s * 2},498 ${lx + 9 + s * 2},498 ${lx + 12 + s * 5},510 ${lx + s * 4},514 ${lx - 12 + s * 5},510`,
            ),
            ['#1c1428', '#4a2c24', '#f4ecf0', '#2a1c24'][i]!,
          )
        )
      })
    }) +
    many(2, i =>
      group(
        `translate(${i ? 770 : 190} 0) scale(${i ? -1 : 1} 1)`,
        shape(
          soft('-26,352 -10,334 18,336 30,354 30,372! 28,492! -20,492! -22,376'),
          linear(
            -26,
            0,
            30,
            0,
            i ? [0, light(orange, 0.5)] : [0, dark(orange, 0.2)],
            [0.5, orange],
            [1, dark(orange, 0.35)],
          ),
        ),
        oval(4, 360, 19, 19, mix(orange, '#ffffff', 0.12)),
        line('M4 360m-12 0a12 12 0 1 0 24 0a12 12 0 1 0-24 0', dark(orange, 0.4), 2),
        rect(-14, 490, 10, 14, '#3a1c20'),
      ),
    ) +
    // Lamp on the right, a closed and an open umbrella on the ground.
    glow(858, 196, 230, '#ffc860', 0.9) +
    rect(854, 226, 7, 270, linear(854, 0, 861, 0, [0, '#ffe0a0'], [1, '#6a4420'])) +
    oval(857, 498, 32, 7, '#7a5228') +
    shape('M806 232L830 158H886L910 232Z', linear(0, 158, 0, 232, [0, '#fff3c0'], [1, '#ffbe5a'])) +
    oval(858, 232, 52, 6, '#fff8dc') +
    line(
      many(18, i => `M${808 + i * 5.9} 234v9`),
      '#ffe0a0',
      2,
    ) +
    umbrella(96, 462, 88, -58, '#3f8ff0', 70) +
    vignette(0.45, '#060a2c')
  )
}
