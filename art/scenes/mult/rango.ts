import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { wavy } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

const noon: Glow = { from: 262, sun: '#fff6b0', shade: '#3a1a3a', lit: 0.85, dim: 0.75 }

/** High noon in a dry western town: a big hat with a tin star lies in the dust, and from under its brim look the striped tail and the toes of a small gecko; the tap beside it gives its last drop. */
export default function underTheHat(): string {
  const cam = camera({
      eye: [0, 0.9, 0],
      turn: -14,
      tilt: -5,
      zoom: 0.92,
      shades: { right: -0.12, left: -0.3, front: -0.06 },
    }),
    at = (x: number, y: number, z: number) => cam.at(x, y, z) as [number, number]
  const desert =
    sky([0, '#2fa4b4'], [0.4, '#a8dccc'], [0.66, '#fff0c0']) +
    glow(640, -10, 460, '#fffbe0', 1) +
    oval(640, 34, 34, 34, '#ffffff') +
    mountain(560, 372, 120, 300, '#f0b080', '#c07a6a', 4) +
    mountain(900, 372, 150, 260, '#f4b888', '#b87068', 9, -1) +
    mountain(120, 372, 90, 340, '#f4c090', '#c88474', 12)
  const street =
    shape(
      cam.flat([-60, 0, 0.7], [60, 0, 0.7], [60, 0, 120], [-60, 0, 120]),
      linear(0, 350, 0, H, [0, '#ffe8b0'], [0.5, '#f0c080'], [1, '#c88a5a']),
    ) +
    // Mud that has forgotten the rain.
    line(
      scatter(7, 150, r => {
        const z = 1.4 + r() ** 2 * 16,
          x = -6 + r() * 12,
          [a, b, c] = [
            at(x, 0, z),
            at(x + (r() - 0.5) * 0.9, 0, z + (r() - 0.3) * 0.7),
            at(x + (r() - 0.5) * 1.6, 0, z + (r() - 0.5) * 1.3),
          ]
        return `M${a}L${b}L${c}`
      }),
      '#9a5a44',
      2,
      'opacity=".55"',
    )

  // ---- a town of planks ----
  const planks = (w: number, h: number) => (on: (d: string) => string) =>
    line(on(joints(0, 0, w, h, 9, 0.3)), '#6a3a34', 1.6, 'opacity=".5"')
  const pane = (x: number, y: number) => (on: (d: string) => string) =>
    shape(on(tile(x, y, 0.8, 0.8)), '#4a7a80') +
    line(on(`M${x + 0.4} ${y}v.8M${x} ${y + 0.4}h.8`), '#ffe8c0', 2.4)
  const shop = (
    x: number,
    z: number,
    w: number,
    h: number,
    d: number,
    wall: string,
    art: (on: (d: string) => string) => string = () => '',
  ) => {
    const side = x < 0 ? 'right' : 'left'
    return cam.box([x, 0, z], [w, h, d], wall, {
      front: on => planks(w, h)(on) + pane(w * 0.16, 0.8)(on) + pane(w * 0.6, 0.8)(on),
      [side]: (on: (d: string) => string) => planks(d, h)(on) + art(on),
    })
  }
  const door = (x: number, h: number, c: string) => (on: (d: string) => string) =>
    shape(on(tile(x, h - 1.7, 0.9, 1.7)), '#3a1f2a') +
    shape(on(tile(x, h - 1.2, 0.42, 0.8)), c) +
    shape(on(tile(x + 0.48, h - 1.2, 0.42, 0.8)), c) +
    many(3, i =>
      line(
        on(`M${x + 0.04} ${h - 1.05 + i * 0.2}h.34M${x + 0.52} ${h - 1.05 + i * 0.2}h.34`),
        dark(c, 0.4),
        1.6,
      ),
    )
  const porch = (x: number, z: number, d: number, s: number) =>
    shape(
      cam.flat(
        [x, 2.2, z - d / 2],
        [x + s * 1.1, 2, z - d / 2],
        [x + s * 1.1, 2, z + d / 2],
        [x, 2.2, z + d / 2],
      ),
      '#b85a44',
    ) +
    many(4, i =>
      line(
        `M${at(x + s * 1.05, 2, z - d / 2 + 0.1 + (i * (d - 0.2)) / 3)}L${at(x + s * 1.05, 0, z - d / 2 + 0.1 + (i * (d - 0.2)) / 3)}`,
        '#7a4434',
        5,
      ),
    )
  const town =
    shop(-6.2, 30, 4, 3.4, 6, '#e0a070', pane(2, 1)) +
    shop(7.2, 30, 4, 3, 6, '#d8905f', pane(2, 1)) +
    shop(-5.8, 21, 3.6, 4.2, 6, '#c87a54') +
    porch(-4, 21, 6, 1) +
    shop(6.4, 21.5, 3.6, 4.4, 6, '#d89a64', on => pane(0.8, 1)(on) + door(2.5, 4.4, '#e8b070')(on)) +
    shop(6.2, 13, 3.2, 4.6, 5.6, '#b8705a') +
    porch(4.6, 13, 5.6, -1) +
    shop(-5.4, 13.4, 3, 3.8, 5, '#e8b078', on => door(2, 3.8, '#5a9a94')(on))

  // ---- the hat, and who is under it ----
  const sand = '#e8b45a',
    stripe = '#8a4a34',
    tail = points('600,440 700,452 780,430 812,376 780,336 738,350 744,382'),
    tailLine = ribbon(tail, [66, 50, 40, 32, 24, 15, 5], 70),
    toes = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        round(
          noon,
          4,
          limb('60,-6 20,0 0,0', [30, 24, 20], sand),
          many(
            4,
            i =>
              limb(`0,0 ${-34 + Math.abs(i - 1.5) * 6},${-27 + i * 18}`, [12, 9], sand) +
              oval(-36 + Math.abs(i - 1.5) * 6, -28 + i * 18.6, 9, 8, sand),
          ),
        ),
      ),
    gecko =
      round(noon, 7, shape(tailLine, sand)) +
      clip(
        tailLine,
        sample(tail, 15)
          .map(([x, y], i, all) => {
            const [a, b] = all[Math.max(0, i - 1)]!,
              [dx, dy] = [x - a, y - b]
            return i ? line(`M${x - dy} ${y + dx}L${x + dy} ${y - dx}`, stripe, 12 - i * 0.5) : ''
          })
          .join(''),
      ) +
      toes(206, 470, -6) +
      toes(300, 498, -24)
  const felt = '#8a5238',
    star = Array.from({ length: 10 }, (_, i) => {
      const a = (i * Math.PI) / 5 - Math.PI / 2,
        d = i % 2 ? 19 : 42
      return `${(430 + Math.cos(a) * d).toFixed(1)} ${(352 + Math.sin(a) * d).toFixed(1)}`
    }).join('L'),
    hat =
      round(
        noon,
        16,
        shape(
          soft('282,424! 284,330 304,240 352,206 418,226 486,204 546,236 572,330 580,424! 430,446'),
          felt,
        ),
      ) +
      line('M352 210Q392 262 420 264Q456 260 486 208', dark(felt, 0.45), 8, 'opacity=".6"') +
      shape(soft('281,376! 430,400 580,376! 583,420! 430,444 280,420!'), '#3a2030') +
      round(
        noon,
        14,
        shape(
          soft(
            '156,396! 196,434 280,404 430,424 584,404 664,432 704,390! 696,446 610,474 430,484 250,474 166,448',
          ),
          felt,
        ),
      ) +
      round(noon, 4, shape(`M${star}Z`, '#e8ecf0')) +
      oval(430, 352, 9, 9, '#98a0b4')
  // ---- a tap with its last drop, over an empty bucket ----
  const tap =
    haze(826, 506, 100, 12, '#7a3a3a', 0.7) +
    round(noon, 5, line('M908 520V270Q908 250 886 250H838Q822 250 822 278', '#7a8a94', 22)) +
    round(noon, 3, line('M872 250V222M846 220H898', '#c8483a', 11)) +
    shape('M822 300q15 30 0 40q-15-10 0-40Z', '#4ac0f0') +
    round(noon, 7, shape('M770 422H874L860 506H784Z', '#a8b4b8')) +
    oval(822, 422, 52, 11, '#4a5460') +
    line('M775 446H869M780 480H864', '#6a7684', 3)
  return (
    desert +
    street +
    town +
    wavy({ grain: [120, 14], sway: 2.4 }, haze(560, 352, 330, 22, '#fffbe0', 0.9)) +
    haze(430, 484, 330, 24, '#7a3a3a', 0.7) +
    tap +
    gecko +
    hat +
    rect(
      0,
      0,
      W,
      H,
      radial(640, 60, 900, [0.3, '#fff6c0', 0.16], [0.6, '#7a2a3a', 0], [1, '#7a2a3a', 0.35]),
    ) +
    vignette(0.25, '#4a1430')
  )
}
