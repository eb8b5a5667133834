import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  ribbon,
  ridge,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'

/** After sunset on a hill road above a sea of city lights: a woman in yellow and a man in shirt and tie leap in step beside a bench. */
export default function aboveTheLights(): string {
  const r = dice(146),
    lamp: Lamp = { from: [0.62, -0.78], rim: '#fff0c0', shade: '#3a1a6e', depth: 0.5, edge: 0.95, fine: 0.8 },
    step = pose(-9, [-104, -84], [78, 108], [-34, -14], [38, 66], 0)
  const valley = many(620, () => {
    const t = r() ** 0.8,
      y = 306 + t * 104,
      x = 480 + (Math.round((r() - 0.5) * 34) / 34) * W * (0.9 + t * 1.4) + (r() - 0.5) * 34,
      s = 0.7 + t * 1.5
    return oval(
      x,
      y,
      s * 1.2,
      s,
      ['#ffe6a0', '#ffc070', '#fff8e0', '#ff9a8a', '#a8d8ff'][Math.floor(r() * 5)]!,
      `opacity="${(0.45 + r() * 0.55).toFixed(2)}"`,
    )
  })
  const palm = (x: number, y: number, h: number, c: string) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + h * 0.04, y - h * 0.5],
          [x - h * 0.02, y - h],
        ],
        [h * 0.035, h * 0.024, h * 0.02],
        8,
      ),
      c,
    ) +
    many(11, i => {
      const a = -Math.PI * 1.12 + i * 0.385,
        l = h * 0.2
      return shape(
        ribbon(
          [
            [x - h * 0.02, y - h],
            [x + Math.cos(a) * l * 0.7, y - h + Math.sin(a) * l * 0.7 - 4],
            [x + Math.cos(a) * l * 1.2, y - h + Math.sin(a) * l * 0.6 + l * 0.5],
          ],
          [h * 0.012, h * 0.034, 1],
          8,
        ),
        c,
      )
    })
  const bench =
    lit(
      lamp,
      2,
      rect(96, 400, 200, 11, '#6a4a9a'),
      rect(96, 418, 200, 11, '#6a4a9a'),
      rect(90, 444, 212, 11, '#7a5aa8'),
      shape('M108 396H118V490H108ZM274 396H284V490H274Z', '#3c2a6a'),
    ) + line('M92 444Q80 436 92 424M300 444Q312 436 300 424', '#3c2a6a', 6)
  const post = 806
  const lantern =
    lit(
      lamp,
      2,
      shape(`M${post - 5} 486L${post - 3} 120H${post + 3}L${post + 6} 486Z`, '#3c2a6a'),
      rect(post - 14, 468, 28, 20, '#3c2a6a'),
    ) +
    line(`M${post} 122Q${post} 84 ${post - 36} 84`, '#3c2a6a', 6) +
    lit(
      lamp,
      1.4,
      shape(
        soft(`${post - 60},96! ${post - 52},80 ${post - 36},74 ${post - 20},80 ${post - 12},96!`),
        '#3c2a6a',
      ),
    ) +
    oval(post - 36, 98, 19, 8, '#fffbe0')
  const she = figure(394, 486, 322, step, {
    lamp,
    skin: '#f4bc98',
    hair: '#b0522e',
    style: 'long',
    mood: 'smile',
    turn: 0.5,
    top: '#ffd82c',
    sleeves: 'short',
    legs: '#f4bc98',
    bare: true,
    shoes: '#3a5ac8',
    waist: 0.78,
    bulk: 0.92,
    skirt: ['#ffd82c', 27, 20, -9],
    chest: shape('M-4 0Q0 7 4 0L3 -1H-3Z', '#f4bc98'),
  })
  const he = figure(594, 482, 348, step, {
    lamp,
    skin: '#e8ac88',
    hair: '#5a3a2e',
    mood: 'smile',
    turn: 0.5,
    top: '#f8f4ff',
    legs: '#4a4478',
    shoes: '#ffffff',
    chest:
      shape('M-1.2 1H1.2L1.8 18L0 21L-1.8 18Z', '#7a2c5a') +
      line('M-3.6-.4L0 3.4L3.6-.4', '#c8c0e0', 0.8) +
      line('M-7 32.4H7', '#2a2048', 2.6),
  })
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(
        0,
        0,
        0,
        320,
        [0, '#28206e'],
        [0.4, '#6a3aa8'],
        [0.72, '#d8609e'],
        [0.92, '#ff9a7a'],
        [1, '#ffd08a'],
      ),
    ) +
    stars(6, 90, 130) +
    many(6, i =>
      blur(
        11,
        shape(
          soft(
            `${i * 180 - 80},${190 + (i % 3) * 34} ${i * 180 + 60},${178 + (i % 3) * 34} ${i * 180 + 220},${192 + (i % 3) * 34} ${i * 180 + 60},${200 + (i % 3) * 34}`,
          ),
          i % 2 ? '#ff9ab0' : '#b85ab8',
          'opacity=".7"',
        ),
      ),
    ) +
    ridge(5, 306, 44, '#8a4a9e', '#5a3a98') +
    rect(0, 302, W, 120, linear(0, 302, 0, 410, [0, '#7a48a0'], [1, '#2a2068'])) +
    glow(480, 306, 460, '#ffb08a', 0.35) +
    valley +
    shape(soft('-20,352! 70,338 170,372 250,402! 250,440! -20,440!'), '#2c1f62') +
    shape(soft('980,340! 880,348 790,378 700,404! 700,440! 980,440!'), '#2c1f62') +
    palm(52, 362, 200, '#241a54') +
    palm(124, 380, 140, '#241a54') +
    palm(906, 366, 210, '#241a54') +
    // Guard rail, road and its line.
    rect(0, 404, W, 140, linear(0, 404, 0, 540, [0, '#6a4aa8'], [1, '#2c1f62'])) +
    rect(0, 398, W, 10, '#b890e0') +
    many(12, i => rect(20 + i * 84, 398, 7, 30, '#8a64c0')) +
    beam([post - 36, 96], [600, 520], 30, 520, '#fff0b8', 0.5, 12) +
    oval(560, 492, 400, 42, radial(560, 492, 400, [0, '#ffe6b8', 0.6], [1, '#ffe0b0', 0])) +
    shape('M0 522H960V530H0Z', '#ffd88a', 'opacity=".6"') +
    bench +
    glow(post - 36, 96, 110, '#fff0b0', 0.95) +
    lantern +
    blur(
      3,
      oval(350, 500, 84, 8, '#1c1248', 'opacity=".6"'),
      oval(556, 498, 90, 8, '#1c1248', 'opacity=".6"'),
    ) +
    he +
    she +
    many(24, () => {
      const s = 0.8 + r() * 1.6
      return oval(
        400 + r() * 400,
        120 + r() * 350,
        s,
        s,
        mix('#fff6d0', dark('#ffffff', 0), 0.5),
        'opacity=".7"',
      )
    }) +
    vignette(0.42, '#120a3c')
  )
}
