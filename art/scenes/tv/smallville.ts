import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { haze } from '../form.ts'
import {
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
  type Pt,
  rect,
  ribbon,
  rush,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { patchy } from '../surface.ts'
import { fade } from '../toon.ts'

/** At dusk in Kansas a boy in a red jacket runs between the maize and the railway and overtakes the express; green meteors fall behind the water tower. */
export default function fasterThanTheTrain(): string {
  const r = dice(2001),
    lamp: Lamp = { from: [0.86, -0.5], rim: '#ffe08a', shade: '#1c2450', depth: 0.6 },
    horizon = 300
  const meteor = (x: number, y: number, l: number, w: number) => {
    const [dx, dy] = [-0.83 * l, -0.56 * l]
    return (
      shape(
        ribbon(
          [
            [x + dx, y + dy],
            [x + dx / 2, y + dy / 2],
            [x, y],
          ],
          [0.5, w * 0.7, w * 1.7],
          8,
        ),
        linear(x + dx, y + dy, x, y, [0, '#b8ff8a', 0], [0.6, '#7aff8a', 0.6], [1, '#f4ffd0']),
      ) +
      glow(x, y, w * 7, '#6aff7a', 0.85) +
      oval(x, y, w * 1.1, w * 1.1, '#fffff0')
    )
  }
  // The farm: barn, silo, water tower, all against the last light.
  const farm =
    shape('M120 300V246L146 222L172 246V300ZM182 300V214Q196 196 210 214V300Z', '#5a2c4c') +
    line('M172 246L146 222L120 246', '#ffb06a', 2) +
    rect(138, 262, 16, 38, '#ffd890') +
    line('M742 300L752 206M796 300L786 206M748 250H790M745 276L792 232M793 276L746 232', '#4a2850', 4) +
    shape(soft('740,206! 738,166 746,158! 769,142 792,158! 800,166 798,206! 769,214'), '#5a2c50') +
    line('M798 168Q802 190 798 204', '#ffb06a', 2.4)

  // ---- the train, in the rush of its own wind ----
  const train =
    shape(
      'M-60 160H612Q690 164 716 236L724 296Q724 314 700 314H-60Z',
      linear(0, 160, 0, 314, [0, '#f4f0e8'], [0.3, '#b8bcc8'], [0.55, '#5a6488'], [1, '#2c3058']),
    ) +
    rect(-60, 190, 640, 46, '#1c2448') +
    many(13, i =>
      rect(-50 + i * 50, 194, 38, 38, linear(0, 194, 0, 232, [0, '#fff3c0'], [1, '#ffb85a']), 'rx="4"'),
    ) +
    many(9, i =>
      shape(
        soft(
          `${-38 + i * 71},232! ${-34 + i * 71},214 ${-26 + i * 71},206 ${-18 + i * 71},214 ${-14 + i * 71},232!`,
        ),
        '#5a3450',
      ),
    ) +
    rect(-60, 252, 770, 13, '#e0a03a') +
    shape('M606 176Q662 180 684 224L612 226Z', '#1c2448') +
    line('M616 184Q656 190 672 216', '#ffd890', 3) +
    many(18, i => oval(-40 + i * 42, 320, 13, 13, '#1c1c38')) +
    glow(712, 270, 130, '#fff0a8', 0.95) +
    oval(706, 270, 11, 13, '#fffbe0')
  const rails =
    shape(`M-10 326H970V360H-10Z`, linear(0, 326, 0, 360, [0, '#6a4a5c'], [1, '#3c2c48'])) +
    many(46, i => rect(i * 22 - 6, 332, 12, 12, '#2c2038')) +
    line('M0 333H960', '#f4d8a0', 3)

  // ---- maize, bent by the draught ----
  const stalk = (x: number, y: number, h: number, c: string) => {
    const lean = h * (0.1 + r() * 0.12),
      at = (t: number): Pt => [x + lean * t * t, y - h * t]
    const leaf = (t: number, s: number) => {
      const [px, py] = at(t),
        l = h * (0.3 + r() * 0.12),
        fall = 0.1 + r() * 0.5
      return shape(
        ribbon(
          [
            [px, py],
            [px + s * l * 0.4, py - l * 0.5],
            [px + s * l * 0.82, py - l * 0.36],
            [px + s * l * 1.1 + lean * 0.3, py + l * fall],
          ],
          [h * 0.016, h * 0.046, h * 0.036, 0.4],
          9,
        ),
        r() < 0.45 ? light(c, 0.34) : r() < 0.5 ? c : dark(c, 0.22),
      )
    }
    const [tx, ty] = at(1)
    return (
      many(3, i => leaf(0.2 + i * 0.24, i % 2 ? 1 : -1)) +
      shape(ribbon([at(0), at(0.5), at(1)], [h * 0.04, h * 0.032, h * 0.016], 8), dark(c, 0.12)) +
      group(
        `translate(${(x + lean * 0.3).toFixed()} ${(y - h * 0.5).toFixed()}) rotate(18)`,
        oval(0, 0, h * 0.034, h * 0.1, '#ffd04a'),
        shape(
          `M${-h * 0.04} ${h * 0.1}Q${-h * 0.05} ${-h * 0.02} 0 ${-h * 0.02}Q${h * 0.02} ${h * 0.06} ${h * 0.03} ${h * 0.1}Z`,
          light(c, 0.2),
        ),
      ) +
      many(4, i => leaf(0.32 + i * 0.17, i % 2 ? -1 : 1)) +
      many(5, i =>
        line(
          `M${tx} ${ty}q${(i - 2) * h * 0.02} ${-h * 0.06} ${(i - 1) * h * 0.045} ${-h * 0.11}`,
          '#ffd88a',
          h * 0.012,
        ),
      )
    )
  }
  const run = pose(17, [-66, 14], [52, 140], [-30, -104], [70, 8], -6)
  const boy = (x: number, ghost = false) =>
    figure(x, 474, 316, run, {
      lamp,
      view: 'side',
      skin: '#f0b890',
      hair: '#2c2028',
      mood: ghost ? 'none' : 'calm',
      top: '#d8242c',
      legs: '#2f4a8a',
      shoes: '#8a5a34',
      chest:
        shape(soft('2,0! 5,2 6.6,10 6,22 5.4,30! 3,30! 3.4,14'), '#2f5ab0') +
        line('M2.6 1Q4 14 3.2 30', '#8a1420', 0.7),
      behind: shape(soft('-5,24! -2,33! -10,36 -17,32! -12,29'), '#b81c28'),
    })
  return (
    sky([0, '#1c2a5c'], [0.26, '#5a4a8a'], [0.44, '#e07a6a'], [0.56, '#ffc87a']) +
    patchy(
      { grain: [320, 40], cover: 0.46, edge: 3, seed: 3 },
      rect(0, -10, 960, 330, linear(0, 0, 0, 300, [0, '#8a6aa8'], [1, '#ffd890'])),
    ) +
    glow(880, horizon, 420, '#ffdc8a', 0.95) +
    oval(880, horizon - 8, 46, 46, '#fff6c8') +
    meteor(300, 120, 330, 8) +
    meteor(520, 66, 190, 5) +
    meteor(96, 190, 170, 4.4) +
    meteor(660, 140, 240, 6) +
    meteor(868, 96, 150, 4) +
    meteor(424, 30, 90, 3) +
    rect(0, horizon - 2, 960, 40, linear(0, horizon, 0, 340, [0, '#a8743c'], [1, '#6a4a3c'])) +
    farm +
    rails +
    rush(11, 0.4, group('translate(-76 14)', train)) +
    rush(
      26,
      0.6,
      many(18, () =>
        rect(r() * 700, 170 + r() * 150, 60 + r() * 160, 2 + r() * 3, '#fff6d0', 'opacity=".7"'),
      ),
    ) +
    // The path he runs on, then maize on both sides of him.
    rect(0, 356, 960, 190, linear(0, 356, 0, 540, [0, '#c8843c'], [0.5, '#8a5434'], [1, '#4a2c34'])) +
    rush(
      3,
      0.3,
      many(50, i => stalk(-10 + i * 20, 400 + r() * 8, 66 + r() * 22, '#5a7c3c')),
    ) +
    haze(470, 490, 300, 22, '#1c1430', 0.6) +
    // What the eye still sees of where he was.
    many(3, i => fade(0.52 - i * 0.14, rush(10 + i * 8, 0.5, boy(430 - i * 72, true)))) +
    boy(506) +
    clip(
      'M0 400H960V540H0Z',
      rush(
        12,
        1,
        patchy({ grain: [120, 26], cover: 0.6, edge: 3, seed: 9 }, haze(300, 486, 330, 36, '#ffdca0', 0.95)),
      ),
    ) +
    // The nearest row opens where he runs.
    rush(
      2.6,
      0.5,
      many(26, i => {
        const x = -40 + i * 41,
          far = Math.abs(x - 500) / 480
        return stalk(x, 566 + r() * 10, 74 + far ** 1.6 * 250 + r() * 30, '#5f8238')
      }),
    ) +
    vignette(0.42, '#0c1034')
  )
}
