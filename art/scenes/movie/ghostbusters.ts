import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  curve,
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
  type Pt,
  rect,
  shape,
  sky,
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'

/** Violet evening: from a roof four people with humming backpacks aim orange beams at a marshmallow giant in a sailor's cap between the houses. */
export default function marshmallowGiant(): string {
  const r = dice(84),
    lamp: Lamp = { from: [0, -1], rim: '#ffb45a', shade: '#2a1c5e', depth: 0.5 },
    white = linear(0, -300, 0, 220, [0, '#fffaf0'], [0.6, '#e8dcf0'], [1, '#a890d0'])
  const puff = (d: string) =>
    lit({ from: [-0.3, -0.9], rim: '#ffffff', shade: '#6a4ab0', depth: 0.6 }, 5, shape(soft(d), white))
  const giant =
    puff('-118,250 -122,130 -70,90 -14,120 -10,250') +
    puff('118,250 122,130 70,90 14,120 10,250') +
    // Arms: one raised in anger, one reaching for a house.
    puff('-96,-60 -150,-76 -202,-44 -214,16 -190,56 -158,48 -150,6 -108,10') +
    puff('-214,44 -196,30 -164,34 -152,62 -166,90 -200,92 -220,70') +
    puff('96,-60 150,-70 190,-110 204,-170 178,-196 146,-180 134,-130 92,-100') +
    puff('160,-176 172,-202 204,-206 224,-184 216,-154 188,-146 164,-156') +
    puff('0,-104 84,-92 132,-24 134,70 90,140 0,156 -90,140 -134,70 -132,-24 -84,-92') +
    line('M-92 60Q0 96 92 60M-80 108Q0 134 80 108', '#a890d0', 4, 'opacity=".5"') +
    // Sailor's collar and knot.
    shape(soft('-86,-84! -40,-70 0,-64 40,-70 86,-84! 74,-40 34,-26 0,-4! -34,-26 -74,-40'), '#2f5fc8') +
    line('M-76-48Q-40-34-3-14M76-48Q40-34 3-14', '#ffffff', 4) +
    shape(soft('0,-14 -26,-2 -30,34! 0,8 30,34! 26,-2'), '#e8404e') +
    puff('0,-220 62,-206 86,-156 76,-104 30,-78 -30,-78 -76,-104 -86,-156 -62,-206') +
    shape(
      soft('-70,-200! -76,-232 -40,-256 0,-262 40,-256 76,-232 70,-200! 0,-190'),
      linear(0, -262, 0, -190, [0, '#ffffff'], [1, '#c8b8e4']),
    ) +
    shape(soft('-72,-212! 0,-200 72,-212! 74,-192 0,-180 -74,-192'), '#2f5fc8') +
    shape(soft('60,-196 84,-186 92,-160! 74,-170 62,-158! 58,-180'), '#2f5fc8') +
    oval(-28, -156, 11, 15, '#2a1c4e') +
    oval(28, -156, 11, 15, '#2a1c4e') +
    oval(-25, -161, 4, 5, '#ffffff') +
    oval(31, -161, 4, 5, '#ffffff') +
    line('M-48-184L-14-172M48-184L14-172', '#2a1c4e', 7) +
    shape(soft('-36,-122 0,-130 36,-122 26,-96 0,-90 -26,-96'), '#5a1c4e') +
    shape('M-26-122Q0-129 26-122L22-114Q0-120-22-114Z', '#ffffff') +
    oval(-58, -130, 13, 8, '#ffa8b8', 'opacity=".7"') +
    oval(58, -130, 13, 8, '#ffa8b8', 'opacity=".7"')
  const house = (x: number, w: number, top: number, c: string, near: 1 | -1) =>
    rect(
      x,
      top,
      w,
      540 - top,
      linear(
        x,
        0,
        x + w,
        0,
        near > 0 ? [0, dark(c, 0.45)] : [0, light(c, 0.12)],
        near > 0 ? [1, light(c, 0.12)] : [1, dark(c, 0.45)],
      ),
    ) +
    rect(x - 6, top - 10, w + 12, 14, light(c, 0.25)) +
    rect(x - 3, top + 62, w + 6, 5, light(c, 0.15)) +
    many(Math.floor(w / 30) * 9, i => {
      const n = Math.floor(w / 30),
        wx = x + 10 + (i % n) * ((w - 12) / n),
        wy = top + 18 + Math.floor(i / n) * 48
      return (
        rect(wx - 2, wy - 2, 19, 32, dark(c, 0.5)) +
        rect(wx, wy, 15, 28, r() < 0.42 ? '#ffd27a' : '#4a4a92') +
        line(`M${wx} ${wy + 14}h15`, dark(c, 0.5), 2)
      )
    })
  // A crackling beam: two threads that wind round each other.
  const ray = ([x1, y1]: Pt, [x2, y2]: Pt, seed: number) => {
    const q = dice(seed),
      n = 16
    const thread = (amp: number, phase: number) =>
      curve(
        Array.from({ length: n + 1 }, (_, i): Pt => {
          const t = i / n,
            a =
              Math.sin(t * 15 + phase) * amp * Math.sin(t * Math.PI) +
              (q() - 0.5) * 7 * Math.sin(t * Math.PI),
            l = Math.hypot(x2 - x1, y2 - y1)
          return [x1 + (x2 - x1) * t - ((y2 - y1) / l) * a, y1 + (y2 - y1) * t + ((x2 - x1) / l) * a]
        }),
      )
    const a = thread(9, seed),
      b = thread(13, seed + 2.4)
    return (
      blur(5, line(a, '#ff6a1f', 13, 'opacity=".8"')) +
      line(b, '#8ac8ff', 2.4) +
      line(a, '#ff8a2a', 6.5) +
      line(a, '#fff6c0', 2.8)
    )
  }
  const pack =
    lit(
      lamp,
      0.8,
      shape(soft('-6.6,2 6.6,2 7.6,12 6.4,27 -6.4,27 -7.6,12'), '#3a3a5e'),
      oval(0, 20, 5, 5, '#6a6a9a'),
      rect(-5.4, 4, 4, 8, '#8a8ab4'),
      rect(1, 4, 4.6, 6, '#5a5a88'),
    ) +
    oval(0, 20, 2.6, 2.6, '#ff5a4a') +
    many(4, i => oval(-3.6 + i * 2.4, 14, 0.7, 0.7, '#7fe0ff'))
  const hunter = (
    x: number,
    h: number,
    skin: string,
    hair: string,
    flip: boolean,
    style: 'short' | 'curls' = 'short',
  ) =>
    figure(x, 566, h, pose(flip ? -4 : 4, [-26, 60, 0.8], [48, 136], [-14, -8], [15, 8]), {
      view: 'back',
      hidden: [true, false],
      flip,
      lamp,
      skin,
      hair,
      style,
      top: '#c8a878',
      legs: '#b09068',
      shoes: '#2a2040',
      behind: pack,
      bulk: 1.1,
      hold: [undefined, line('M-9 6L7-10', '#2c2c4e', 3) + line('M3-6L9-12', '#8a8ab4', 1.6)],
    })
  const muzzles: Pt[] = [
      [325, 337],
      [473, 326],
      [527, 326],
      [675, 339],
    ],
    target: Pt[] = [
      [452, 232],
      [476, 238],
      [494, 238],
      [514, 232],
    ]
  return (
    sky([0, '#2a1c62'], [0.4, '#7a3f9a'], [0.7, '#e87a8a'], [0.9, '#ffc08a']) +
    stars(7, 50, 160) +
    cloud(170, 90, 320, '#b86ab0', '#5a3a8e', 3, 0.6) +
    cloud(760, 130, 340, '#c8789a', '#6a4090', 6, 0.6) +
    skyline(6, 420, 200, '#6a4a9a', '#ffd08a', 0.6) +
    fog(400, 90, '#ffb89a', 0.45) +
    group('translate(482 296) scale(.98)', giant) +
    house(-20, 184, 96, '#8a5a9a', 1) +
    house(166, 88, 196, '#6a5aa8', 1) +
    house(790, 190, 70, '#a05a80', -1) +
    house(692, 98, 170, '#7a5aa4', -1) +
    fog(470, 70, '#ff9a8a', 0.35, 4) +
    // The roof's edge with four people on it.
    shape('M0 478H960V540H0Z', linear(0, 478, 0, 540, [0, '#6a4a90'], [1, '#241a50'])) +
    rect(0, 470, W, 12, '#ffb08a') +
    many(16, i => rect(i * 62, 486, 56, 20, '#3a2a70', 'opacity=".6"')) +
    muzzles.map((m, i) => ray(m, target[i]!, i * 7 + 3)).join('') +
    glow(484, 230, 110, '#ffb04a', 0.9) +
    many(12, i =>
      line(
        `M484 230l${Math.cos(i * 0.52) * (26 + r() * 34)} ${Math.sin(i * 0.52) * (26 + r() * 34)}`,
        '#fff0b0',
        2.2,
      ),
    ) +
    hunter(216, 262, '#e0a884', '#4a3228', false) +
    hunter(360, 274, '#d89a78', '#6a4a34', false, 'curls') +
    hunter(628, 274, '#8a5a48', '#241824', true) +
    hunter(768, 258, '#e8b490', '#8a6a3a', true) +
    muzzles.map(([x, y]) => glow(x, y, 30, '#ffe08a', 0.9)).join('') +
    vignette(0.45, '#140a3a')
  )
}
