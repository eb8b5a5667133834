import { type Act, actor, hats, type Lamp, type Look } from '../actors.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  oval,
  points,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const face: Lamp = { from: [-0.1, -1], rim: '#fff0a8', shade: '#14143f', edge: 1, depth: 0.5 }

/** High over sleeping London a boy in a pointed cap leads three children in nightclothes through the air, past the great lit clock. */
export default function pastTheClock(): string {
  const r = dice(30),
    [cx, cy, R] = [560, 236, 196]
  // ---- the tower: the dial glows from inside ----
  const stone = '#b58a6a'
  const dial =
    glow(cx, cy, 420, '#ffd87a', 0.85) +
    rect(
      cx - 240,
      -20,
      480,
      600,
      linear(cx - 240, 0, cx + 240, 0, [0, '#5a4470'], [0.3, stone], [0.7, '#a87a68'], [1, '#3f3060']),
    ) +
    [-226, -206, 206, 226]
      .map(x =>
        rect(cx + x - 6, -20, 12, 600, linear(cx + x - 6, 0, cx + x + 6, 0, [0, '#f0c89a'], [1, '#6a4a62'])),
      )
      .join('') +
    Array.from({ length: 9 }, (_, i) =>
      shape(
        soft(
          `${cx - 190 + i * 48 - 15},${486}! ${cx - 190 + i * 48 - 15},456 ${cx - 190 + i * 48},438! ${cx - 190 + i * 48 + 15},456 ${cx - 190 + i * 48 + 15},486!`,
        ),
        '#3a2a58',
      ),
    ).join('') +
    rect(cx - 240, 490, 480, 12, '#e8c09a') +
    rect(cx - 240, 426, 480, 9, '#e8c09a') +
    [
      [-1, -1],
      [1, -1],
      [-1, 1],
      [1, 1],
    ]
      .map(
        ([a, b]) =>
          shape(
            `M${cx + a! * 196} ${cy + b! * 188}L${cx + a! * 196} ${cy + b! * 96}Q${cx + a! * 176} ${cy + b! * 168} ${cx + a! * 100} ${cy + b! * 188}Z`,
            '#6a4a68',
          ) + oval(cx + a! * 176, cy + b! * 168, 10, 10, '#ffd87a'),
      )
      .join('') +
    oval(cx, cy, R + 14, R + 14, '#4a3460') +
    oval(cx, cy, R + 9, R + 9, '#ffd070') +
    oval(cx, cy, R + 2, R + 2, '#4a3460') +
    oval(cx, cy, R, R, radial(cx, cy, R, [0, '#ffffff'], [0.55, '#fff6c8'], [1, '#ffd888'])) +
    oval(cx, cy, R * 0.68, R * 0.68, 'none', 'stroke="#8a6a5a" stroke-width="3"') +
    oval(cx, cy, R * 0.94, R * 0.94, 'none', 'stroke="#8a6a5a" stroke-width="2.4"') +
    Array.from({ length: 60 }, (_, i) => {
      const a = i * 0.10472,
        s = Math.sin(a),
        c = Math.cos(a)
      return line(
        `M${cx + s * R * 0.94} ${cy - c * R * 0.94}L${cx + s * R * (i % 5 ? 0.9 : 0.88)} ${cy - c * R * (i % 5 ? 0.9 : 0.88)}`,
        '#6a4a52',
        i % 5 ? 1.6 : 4,
      )
    }).join('') +
    ['XII', 'I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI']
      .map((t, i) =>
        group(
          `translate(${cx + Math.sin(i * 0.5236) * R * 0.79} ${cy - Math.cos(i * 0.5236) * R * 0.79}) rotate(${i * 30}) scale(1.5)`,
          [...t]
            .map((c, j) =>
              group(
                `translate(${(j - (t.length - 1) / 2) * 6.4} -7)`,
                line(
                  c === 'I' ? 'M0 0V14' : c === 'V' ? 'M-3 0L0 14L3 0' : 'M-3 0L3 14M3 0L-3 14',
                  '#4a3048',
                  2.2,
                ),
              ),
            )
            .join(''),
        ),
      )
      .join('') +
    Array.from({ length: 12 }, (_, i) =>
      line(
        `M${cx + Math.sin(i * 0.5236) * 34} ${cy - Math.cos(i * 0.5236) * 34}L${cx + Math.sin(i * 0.5236) * R * 0.66} ${cy - Math.cos(i * 0.5236) * R * 0.66}`,
        '#d8b080',
        1.8,
      ),
    ).join('') +
    group(
      `translate(${cx} ${cy}) rotate(240)`,
      shape(soft('-6,20! -8,-50 -15,-74 0,-106! 15,-74 8,-50 6,20!'), '#2a1f4a'),
    ) +
    group(
      `translate(${cx} ${cy}) rotate(12)`,
      shape(soft('-4,30! -6,-120 0,-170! 6,-120 4,30!'), '#2a1f4a'),
    ) +
    oval(cx, cy, 11, 11, '#2a1f4a')

  // ---- London far below: roofs, the river with its bridges, a thousand windows ----
  const roofs = (y: number, h: number, c: string, seed: number) => {
    const q = dice(seed)
    let art = '',
      x = -30
    while (x < W) {
      const w = 34 + q() * 46,
        t = y - q() * h,
        gable = q() < 0.6
      art +=
        shape(
          gable
            ? `M${x} 560V${t}L${x + w / 2} ${t - w * 0.36}L${x + w} ${t}V560Z`
            : `M${x} 560V${t}H${x + w}V560Z`,
          linear(0, t - 20, 0, t + 90, [0, light(c, 0.12)], [1, dark(c, 0.3)]),
        ) +
        (gable
          ? line(`M${x} ${t}L${x + w / 2} ${t - w * 0.36}L${x + w} ${t}`, '#a8b8f8', 1.6, 'opacity=".7"')
          : '') +
        rect(x + w * 0.66, t - w * 0.4, w * 0.14, w * 0.4, dark(c, 0.1))
      for (let k = 0; k < 5; k++)
        if (q() < 0.55) art += rect(x + 7 + q() * (w - 18), t + 10 + q() * 60, 5, 7, '#ffd87a')
      x += w
    }
    return art
  }

  // ---- the children: drawn standing, laid on the wind by turning them ----
  const skin = '#ffd4b0'
  const flyer = (
    x: number,
    y: number,
    h: number,
    turn: number,
    look: Partial<Look>,
    act: Act = {
      arms: [
        [-60, -50],
        [150, 168],
      ],
      legs: [
        [-10, -34],
        [12, -6],
      ],
    },
  ) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      actor(0, 0, h, act, {
        view: 'side',
        lamp: { ...face, from: [-0.9, -0.4] },
        skin,
        mood: 'smile',
        on: 'hips',
        top: '#fff',
        legs: '#fff',
        shoes: skin,
        ...look,
      }),
    )
  const cap =
    shape(soft('-8,-3 -8,-7 0,-11 -10,-20 -20,-22! 2,-17 7,-8 10,-4! 2,-5'), '#3fa84f') +
    shape(soft('-3,-8 -12,-16 -22,-17! -12,-11'), '#f0503f')
  const pan = flyer(748, 166, 214, 68, {
    top: '#5fb84f',
    legs: '#3f8a4a',
    shoes: '#8a5a34',
    hair: '#c8602f',
    sleeves: 'short',
    hat: cap,
    skirt: ['#5fb84f', 9, 9, -2],
  })
  const girl = flyer(
    566,
    272,
    188,
    66,
    { top: '#a8d0ff', legs: '#a8d0ff', hair: '#a8683a', style: 'long', skirt: ['#a8d0ff', 44, 12, -8] },
    {
      arms: [
        [60, 90],
        [120, 150],
      ],
      legs: [
        [-6, -20],
        [6, -14],
      ],
    },
  )
  const hatted = flyer(
    398,
    176,
    164,
    62,
    {
      top: '#8a8af0',
      legs: '#8a8af0',
      hair: '#4a2c28',
      hat: group('scale(.9)', hats.top('#2a2448', '#e8503f')),
      skirt: ['#8a8af0', 34, 10, -6],
      hold: [
        undefined,
        line('M0 10V-34', '#3a2a40', 1.8) +
          shape(soft('-20,-22! -12,-36 0,-40 12,-36 20,-22! 10,-26 0,-22 -10,-26'), '#4a3a6a'),
      ],
    },
    {
      arms: [
        [-40, -60],
        [150, 176],
      ],
      legs: [
        [-16, -40],
        [14, -10],
      ],
    },
  )
  const teddy = group(
    'scale(.9)',
    oval(0, 8, 5.4, 6.4, '#b5743f'),
    oval(0, -1, 4.6, 4.4, '#c8844a'),
    oval(-3.6, -4.6, 2, 2, '#b5743f'),
    oval(3.6, -4.6, 2, 2, '#b5743f'),
    oval(-6, 6, 2, 3.4, '#b5743f'),
    oval(6, 6, 2, 3.4, '#b5743f'),
    oval(-3, 15, 2.2, 3.4, '#b5743f'),
    oval(3, 15, 2.2, 3.4, '#b5743f'),
  )
  const small = flyer(
    372,
    352,
    138,
    60,
    { top: '#ffb0c0', legs: '#ffb0c0', hair: '#d89a4a', bulk: 1.2, hold: [teddy, undefined] },
    {
      arms: [
        [-70, -80],
        [130, 150],
      ],
      legs: [
        [-24, -50],
        [20, -10],
      ],
    },
  )

  /** Gold dust behind each of them. */
  const trail = (pts: string, seed: number) => {
    const way = points(pts)
    return scatter(seed, 70, q => {
      const t = q() * (way.length - 1),
        i = Math.min(way.length - 2, Math.floor(t)),
        k = t - i,
        a = way[i]!,
        b = way[i + 1]!
      return spark(
        a[0] + (b[0] - a[0]) * k + (q() - 0.5) * 26,
        a[1] + (b[1] - a[1]) * k + (q() - 0.5) * 26,
        2 + q() ** 3 * 11,
        q() < 0.6 ? '#fff6b0' : '#ffffff',
      )
    })
  }
  return (
    sky([0, '#0f1a5a'], [0.4, '#2a4ab0'], [0.7, '#6a88e0'], [1, '#a8a0e8']) +
    stars(9, 190, 330) +
    sun(118, 108, 46, '#fffbe0', '#a8c0ff') +
    oval(104, 98, 9, 8, '#e8e4d0') +
    oval(130, 120, 12, 10, '#e8e4d0') +
    cloud(70, 270, 280, '#a8b8f8', '#4a5cb8', 4, 0.75) +
    cloud(920, 330, 220, '#98a8f0', '#44549f', 7, 0.7) +
    roofs(420, 40, '#4a5aac', 3) +
    shape(soft('-20,470! 120,452 260,462 380,450! 400,560! -20,560!'), '#8fb0f4') +
    scatter(5, 40, q => oval(q() * 360, 462 + q() * 70, 5 + q() * 14, 1.4, '#ffe9a8', 'opacity=".8"')) +
    line('M60 560Q90 470 200 448', '#3a3a80', 9) +
    roofs(500, 36, '#343a86', 8) +
    dial +
    blur(
      6,
      group(
        'translate(26 30)',
        oval(570, 276, 90, 16, '#8a5a4a', 'opacity=".35"'),
        oval(700, 180, 70, 14, '#8a5a4a', 'opacity=".35"'),
      ),
    ) +
    trail('-10,330 110,330 220,280 300,220 420,200 560,200 660,196', 6) +
    trail('-10,440 120,430 240,420 330,380 480,330', 8) +
    hatted +
    small +
    girl +
    pan +
    roofs(556, 30, '#20245e', 15) +
    scatter(2, 8, () => oval(r() * 900, 500 + r() * 30, 3, 3, '#fff0b0')) +
    vignette(0.45, '#080c34') +
    // The fairy is no more than a spark ahead of them.
    glow(896, 84, 120, '#ffe06a', 1) +
    glow(896, 84, 50, '#fffbd0', 1) +
    [-1, 1]
      .map(s =>
        group(
          `translate(896 84) scale(${s} 1)`,
          shape(soft('2,0 10,-22 26,-24 22,-6'), '#fffbe0', 'opacity=".9"'),
          shape(soft('2,4 18,4 18,16 8,14'), '#fffbe0', 'opacity=".7"'),
        ),
      )
      .join('') +
    spark(896, 86, 27, '#ffffff')
  )
}
