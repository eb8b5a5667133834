import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const morning: Glow = { from: 320, sun: '#fff0b8', shade: '#3a1f4a', lit: 0.7, dim: 0.75 }

/** The alarm has rung in a fire station for very small firefighters: helmets swing on low hooks above three dog baskets, one hook is empty, and wet paw prints run over the floor and out of the open gate into the morning. */
export default function pawsToTheRescue(): string {
  const paw = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) scale(${k} ${k * 0.56}) rotate(${turn})`,
      shape(soft('0,-16 22,0 28,20 12,28 0,24 -12,28 -28,20 -22,0'), '#4a7aa8'),
      many(4, i => oval(-30 + i * 20, i % 3 ? -34 : -18, 9, 13, '#4a7aa8')),
      oval(-7, 2, 6, 4, '#d8f4ff', 'opacity=".8"'),
    )
  const gate =
    rect(590, 90, 330, 320, linear(0, 90, 0, 410, [0, '#7ad0f0'], [0.6, '#ffe8b0'], [1, '#ffd080'])) +
    glow(780, 270, 250, '#fffbe0', 1) +
    oval(780, 280, 44, 44, '#fffdf0') +
    shape(soft('590,350! 680,310 760,330 850,300 920,324! 920,410! 590,410!'), '#7ab870') +
    shape('M720 410L766 332H782L840 410Z', '#e8c890') +
    many(4, i => rect(590, 70 + i * 20, 330, 20, i % 2 ? '#c83f3a' : '#e0574a')) +
    line('M584 410V66H926V410', '#8a3038', 14)
  const helmet = (x: number, y: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(1.36)`,
      line('M0-56V-34', '#e8c070', 7),
      round(
        morning,
        9,
        shape(soft('-50,14! -46,-24 -20,-46 20,-46 46,-24 50,14!'), c),
        shape(soft('-70,18 -48,6 48,6 70,18 44,28 -44,28'), light(c, 0.12)),
      ),
      line('M0-44V8M-24-38Q-32-16-30 6M24-38Q32-16 30 6', dark(c, 0.25), 5),
      line('M-38 26Q0 76 38 26', '#5a3a44', 4),
    )
  const basket = (x: number, c: string) =>
    group(
      `translate(${x} 396) scale(.86)`,
      blur(6, oval(0, 38, 86, 10, '#2a1030', 'opacity=".6"')),
      oval(0, -2, 74, 21, '#8a5a3a'),
      round(morning, 7, shape(soft('-62,0! -40,-14 0,-18 40,-14 62,0! 40,10 -40,10'), c)),
      round(morning, 8, shape(soft('-78,-4! -40,16 0,18 40,16 78,-4! 68,40! -68,40!'), '#d89a5a')),
      many(9, i => line(`M${-60 + i * 15} 12v24`, '#a8683a', 4)),
      line('M-70 26H70', '#a8683a', 4),
    )
  const hose =
    many(
      4,
      i =>
        `<circle cx="520" cy="250" r="${20 + i * 10}" fill="none" stroke="${i % 2 ? '#f0d09a' : '#d8a870'}" stroke-width="9"/>`,
    ) + round(morning, 4, limb('560,262 566,330 556,356', [11, 11, 17], '#d8a870'))
  const bell =
    round(morning, 7, shape(soft('460,108! 474,60 500,42 526,60 540,108! 500,116'), '#ffc83a')) +
    oval(500, 118, 10, 10, '#b8702a') +
    line('M446 70q-14 16-8 36M554 70q14 16 8 36M430 58q-20 26-10 58M570 58q20 26 10 58', '#fff0b0', 4)
  return (
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#5a3a58'], [1, '#b8707a'])) +
    many(96, i =>
      rect(
        (i % 16) * 66 - (Math.floor(i / 16) % 2) * 33,
        Math.floor(i / 16) * 68,
        63,
        65,
        '#d88a80',
        `opacity="${(0.12 + ((i * 7) % 5) * 0.05).toFixed(2)}"`,
      ),
    ) +
    gate +
    shape('M0 410H960V540H0Z', linear(0, 410, 0, H, [0, '#e0a890'], [1, '#8a5a6a'])) +
    line(
      many(9, i => `M${760 + (i - 4) * 60} 410L${760 + (i - 4) * 250} 540`),
      '#7a4a5a',
      2,
      'opacity=".4"',
    ) +
    beam([780, 300], [430, 560], 200, 460, '#fff0b0', 0.5, 10) +
    rect(40, 150, 410, 15, '#8a5040', 'rx="5"') +
    helmet(116, 236, '#3f9a8a') +
    line('M242 160v30q0 15 16 15', '#e8c070', 7) +
    helmet(368, 236, '#e8803a') +
    basket(100, '#8ad0c0') +
    basket(242, '#f0d080') +
    basket(384, '#f0a880') +
    hose +
    bell +
    // From the middle basket out into the world.
    [
      [262, 462, 1.02, 80],
      [346, 506, 1.04, 76],
      [430, 458, 0.92, 70],
      [508, 494, 0.9, 64],
      [576, 448, 0.76, 56],
      [640, 468, 0.7, 50],
      [690, 430, 0.54, 40],
      [736, 440, 0.48, 34],
    ]
      .map(([x, y, k, t]) => paw(x!, y!, k!, t!))
      .join('') +
    scatter(6, 26, r =>
      oval(280 + r() * 400, 440 + r() * 80, 3 + r() * 5, 1.6 + r() * 2, '#6aa0c8', 'opacity=".8"'),
    ) +
    // A bucket that somebody ran into.
    group(
      'translate(850 470) rotate(78)',
      round(morning, 7, shape('M-42-44H42L32 40H-32Z', '#e84a44')),
      oval(0, -44, 42, 13, '#7a2434'),
    ) +
    haze(880, 512, 90, 12, '#4a7aa8', 0.9) +
    vignette(0.3, '#2a1030')
  )
}
