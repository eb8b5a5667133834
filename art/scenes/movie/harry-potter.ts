import type { Lamp } from '../actors.ts'
import { grip, hand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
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
  mix,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, type Sheet, tile } from '../room.ts'
import { fade } from '../toon.ts'

const sun: Glow = { from: 235, sun: '#fff4c8', shade: '#3a1c4a', lit: 0.8, dim: 0.8 },
  lamp: Lamp = { from: [-0.4, -0.9], rim: '#fff4d0', shade: '#3a1c4a', depth: 0.5 }

/** High above a stadium of cloth-hung towers, from the saddle of a broomstick: our hand in a scarlet robe closes on a small golden ball with silver wings. */
export default function theGoldenBall(): string {
  const r = dice(1997),
    cam = camera({ eye: [0, 25, 0], tilt: -2, roll: -9, shades: { right: -0.3, left: 0.08 } }),
    houses = [
      ['#f0c030', '#3a3030'],
      ['#2c5cb8', '#d8a060'],
      ['#c8283a', '#f4c03a'],
      ['#2a8a5a', '#d8e4e4'],
    ] as [string, string][]
  // ---- towers hung with the colours of four houses ----
  const tower = (x: number, z: number, h: number, house: number) => {
    const [a, b] = houses[house % 4]!,
      w = 7,
      cloth = (on: Sheet) =>
        many(4, i => shape(on(tile(i * 1.75, 0.6, 0.875, h - 0.6)), b)) +
        shape(on(`M0 0H${w}V2.4${many(7, i => `L${w - i - 0.5} 3.6L${w - i - 1} 2.4`)}Z`), a) +
        line(on(`M0 2.4${many(7, i => `L${i + 0.5} 3.6L${i + 1} 2.4`)}`), '#fff0c0', 1.6) +
        shape(
          on('M2.2 6H4.8V9.6L3.5 11.4L2.2 9.6Z'),
          mix(a, '#ffffff', 0.1),
          `stroke="#fff0c0" stroke-width="1.6"`,
        ) +
        shape(on('M3.5 7L4.1 8.2L3.5 9.6L2.9 8.2Z'), '#fff0c0')
    const peak: [number, number, number] = [x, h + 7, z],
      c = (dx: number, dz: number): [number, number, number] => [
        x + dx * (w / 2 + 0.5),
        h,
        z + dz * (w / 2 + 0.5),
      ],
      [px, py] = cam.at(...peak),
      s = cam.size(...peak)
    const [fx, fy] = cam.at(x, 0, z)
    return (
      haze(fx, fy, s * 6, s * 2, '#1c4a4a', 0.6) +
      cam.box([x, 0, z], [w, h, w], a, { front: cloth, left: cloth, right: cloth }) +
      // The roof: its far slope, the one towards the pitch, the near one.
      shape(cam.flat(c(-1, 1), c(1, 1), peak), dark(a, 0.3)) +
      shape(cam.flat(c(x > 0 ? -1 : 1, -1), c(x > 0 ? -1 : 1, 1), peak), light(a, 0.12)) +
      shape(cam.flat(c(-1, -1), c(1, -1), peak), b) +
      line(`M${px} ${py}l${s * 0.2} ${-s * 3}`, '#6a4a4a', Math.max(1.4, s * 0.16)) +
      shape(`M${px + s * 0.2} ${py - s * 3}l${s * 3.4} ${s * 0.3}l${-s * 3.3} ${s * 1.3}Z`, a)
    )
  }
  const ring = Array.from({ length: 7 }, (_, i) => {
    const a = -0.792 + i * 0.264,
      [x, z] = [Math.sin(a) * 62, 46 + Math.cos(a) * 74]
    return [x, z, 24 + ((i + 2) % 3) * 5, i] as const
  }).sort((a, b) => b[1] - a[1])
  const stands = ring.map(([x, z, h, i]) => tower(x, z, h, i)).join('')
  const goal = (x: number, h: number) => {
    const [bx, by] = cam.at(x, 0, 74),
      [tx, ty] = cam.at(x, h, 74),
      s = cam.size(x, h, 74)
    return (
      line(`M${bx} ${by}L${tx} ${ty}`, '#c88a30', 5) +
      line(`M${bx - 1} ${by}L${tx - 1} ${ty}`, '#ffe69a', 1.6) +
      `<circle cx="${tx}" cy="${(ty - s * 3).toFixed(1)}" r="${(s * 3).toFixed(1)}" fill="none" stroke="#c88a30" stroke-width="7"/><circle cx="${tx}" cy="${(ty - s * 3).toFixed(1)}" r="${(s * 3).toFixed(1)}" fill="none" stroke="#ffe69a" stroke-width="2.6"/>`
    )
  }
  // ---- the ball ----
  const feather = (i: number) => {
    const t = i / 6,
      l = 200 - t * 92,
      a = -34 + t * 42
    return group(
      `rotate(${a})`,
      shape(
        soft(`10,-5! ${l * 0.5},${-13 - t * 3} ${l},-3! ${l * 0.55},9 10,7!`),
        linear(0, 0, l, 0, [0, '#c8d4ec'], [0.5, '#ffffff'], [1, '#a8bce0']),
      ),
      line(`M12 1Q${l * 0.5}-5 ${l - 6}-3`, '#7a8ab8', 1.4),
    )
  }
  const wing = many(7, i => feather(6 - i)),
    blurWing = fade(0.4, blur(3, group('rotate(-16)', wing)))
  const ball = group(
    'translate(452 196)',
    glow(0, 0, 230, '#fff0a0', 0.9),
    group('translate(34 -20) rotate(-14)', blurWing, wing),
    group('translate(-34 -20) scale(-1 1) rotate(-10)', blurWing, wing),
    round(
      { ...sun, dim: 1 },
      12,
      oval(0, 0, 54, 54, radial(-14, -18, 76, [0, '#fff2a8'], [0.45, '#f4b82c'], [1, '#b8641c'])),
    ),
    clip(
      'M-54 0a54 54 0 1 0 108 0a54 54 0 1 0-108 0Z',
      line('M-60 6Q0 30 60 6M-60-14Q0-40 60-14', '#8a4a1c', 3),
      line('M-60 9Q0 33 60 9', '#fff0b0', 1.6),
      line(
        'M-20 20Q-34 0-18-24Q-4-10-14 4M20 20Q34 0 18-24Q4-10 14 4M0 22V-30M-44 14Q-50 0-40-18M44 14Q50 0 40-18',
        '#8a4a1c',
        2.6,
      ),
    ),
    oval(-20, -27, 13, 8, '#ffffff', 'opacity=".9" transform="rotate(-30 -20 -27)"'),
  )
  // ---- broomstick, hands, wide sleeves with a golden hem ----
  const skin = '#f0bc94',
    stick: Pt[] = points('330,600 352,480 380,380 398,312'),
    scarlet = '#c8243a'
  const reach =
    // The dark of the sleeve, the leather round the wrist, the hand, the sleeve.
    shape(soft('792,318 772,356 730,420 694,470 716,440 768,360'), '#4a1030') +
    group(
      'translate(662 338) rotate(-146) scale(1.66)',
      hand(lamp, skin, {
        fingers: [
          [-13, 9],
          [-4, 8],
          [6, 8],
          [17, 10],
        ],
        thumb: [-48, 18],
      }),
    ) +
    round(sun, 7, shape(soft('694,310! 730,336 800,380! 770,450! 700,402 646,368! 664,336'), '#9a6038')) +
    line('M684 318L640 372M712 336L672 386', '#4a2830', 4) +
    round(
      sun,
      16,
      shape(soft('806,300! 870,340 1030,400! 1030,660! 800,620 740,560 690,482! 716,452 770,372'), scarlet),
    ) +
    line('M806 302Q778 372 692 480', '#f4c03a', 10) +
    line('M816 316Q790 386 708 490', '#7a1030', 2, 'opacity=".6"') +
    line('M850 350Q840 440 780 560M920 390Q920 480 850 620', '#7a1030', 5, 'opacity=".5"')
  const hold =
    group('translate(352 470) rotate(14) scale(-1.06 1.06)', grip(sun, skin)) +
    round(
      sun,
      14,
      shape(soft('-60,426! 90,440 190,450 250,456! 274,500 250,560! 130,600 -60,640!'), scarlet),
    ) +
    line('M250 458Q274 506 250 560', '#f4c03a', 9) +
    line('M190 458Q214 510 180 570M100 448Q130 520 90 590', '#7a1030', 5, 'opacity=".5"')
  return (
    sky([0, '#2a7cd0'], [0.35, '#8accf0'], [0.62, '#f4f4da']) +
    cloud(210, 120, 360, '#ffffff', '#a8c4e8', 5) +
    cloud(800, 90, 380, '#ffffff', '#a8c4e8', 8) +
    group(
      'rotate(-9 480 270)',
      ridge(7, 330, 90, '#7aa4b8', '#a8c8b0', true),
      ridge(3, 340, 40, '#5a9a78', '#3a8a4a'),
      rect(-100, 335, 1200, 500, linear(0, 335, 0, 560, [0, '#8ac85a'], [1, '#3a9a3a'])),
      many(9, i =>
        shape(
          `M${480 + (i - 4.5) * 26} 335L${480 + (i - 4.5) * 420} 700L${480 + (i - 4) * 420} 700L${480 + (i - 4) * 26} 335Z`,
          '#ffffff',
          'opacity=".1"',
        ),
      ),
    ) +
    stands +
    goal(-16, 20) +
    goal(-5, 27) +
    goal(6, 20) +
    // Everything rushes past.
    many(34, i => {
      const a = i * 0.185 + r() * 0.1,
        [n, f] = [300 + r() * 160, 620 + r() * 200]
      return line(
        `M${452 + Math.cos(a) * n} ${196 + Math.sin(a) * n}L${452 + Math.cos(a) * f} ${196 + Math.sin(a) * f}`,
        '#ffffff',
        1.5 + r() * 3,
        'opacity=".4"',
      )
    }) +
    round(sun, 7, shape(ribbon(stick, [52, 42, 32, 24], 24), '#a8683c')) +
    line('M338 590Q356 470 390 340M352 590Q366 480 396 350', '#6a3c2c', 2, 'opacity=".7"') +
    oval(398, 314, 12, 7, '#e0a870', 'transform="rotate(14 398 314)"') +
    ball +
    hold +
    reach +
    vignette(0.35, '#1c1440')
  )
}
