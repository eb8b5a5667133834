import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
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

  // ---- the children: dark against the dial, only their edges lit; all fly to the right ----
  const ink = '#2c2560'
  const flyer = (
    x: number,
    y: number,
    k: number,
    turn: number,
    body: string,
    hat: string,
    arms: [string, string],
    legs: [string, string],
    thing = '',
  ) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      thing,
      lit(
        { ...face, from: [-0.5, -0.86], edge: 0.9, depth: 0.2 },
        2,
        limb(arms[0], [13, 11, 8], dark(ink, 0.4)),
        limb(legs[0], [19, 14, 8], dark(ink, 0.4)),
        limb(legs[1], [20, 15, 8], ink),
        shape(soft(body), ink),
        rect(36, -16, 16, 14, ink),
        shape(soft('46,-22 44,-38 58,-50 76,-48 84,-36 92,-28 87,-24 88,-17 80,-8 64,-6 52,-10'), ink),
        hat,
        limb(arms[1], [14, 12, 8], light(ink, 0.08)),
      ),
    )
  const shirt = '-26,-12! 0,-18 36,-22 46,-8 38,12 4,14 -26,10!',
    gown = '44,-20 20,-20 -20,-22 -70,-30 -104,-34! -98,-10 -108,14! -60,14 -10,16 34,14 46,-2'
  const pan = flyer(
      700,
      140,
      1.12,
      -16,
      '48,-20 20,-20 -20,-16 -44,-24! -38,-8! -50,2! -36,8! -42,22! 0,16 36,14 48,-2',
      shape(soft('40,-38! 50,-58 70,-62 104,-46! 84,-42 62,-36'), ink) +
        shape(soft('54,-56! 30,-78 2,-86! 22,-66 46,-50!'), '#e8503f'),
      ['40,-6 70,8 108,-4', '34,-10 14,14 -6,0'],
      ['-24,-4 -66,-22 -112,-14', '-24,4 -70,14 -118,26'],
    ),
    girl = flyer(
      588,
      262,
      1.04,
      -8,
      gown,
      shape(soft('44,-34 52,-54 74,-54 82,-44 66,-40 56,-28 46,-10 22,-2 -6,-8! 16,-16 34,-26'), ink) +
        shape(soft('50,-50! 30,-64 22,-52! 34,-42!'), '#7ac0ff'),
      ['40,-4 74,10 108,2', '34,-8 70,22 98,34'],
      ['-70,-16 -110,-20 -132,-14', '-70,2 -112,4 -138,12'],
    ),
    hatted = flyer(
      456,
      196,
      0.86,
      -12,
      gown,
      shape('M46-48L58-90L96-80L84-38Z', ink) +
        line('M38-52L94-34', ink, 8) +
        line('M49-56L86-46', '#e8503f', 5),
      ['40,-4 72,14 100,8', '34,-12 62,-44 70,-80'],
      ['-70,-16 -110,-22 -132,-18', '-70,2 -112,6 -136,14'],
      line('M64-60L90-130', ink, 4) +
        group(
          'translate(-4 22)',
          shape(
            soft('46,-148! 60,-186 104,-200 140,-176 150,-132! 130,-142 114,-134! 100,-150 84,-140! 66,-156'),
            ink,
          ),
        ),
    ),
    small = flyer(
      446,
      352,
      0.78,
      -18,
      shirt,
      shape(soft('42,-30 48,-54 72,-58 88,-44 74,-40 62,-38'), ink),
      ['40,-4 72,4 100,-8', '30,-8 4,20 -24,30'],
      ['-20,-4 -60,-16 -100,-6', '-20,4 -62,18 -100,34'],
      group(
        'translate(-36 44) rotate(24)',
        oval(0, 0, 15, 18, '#a8643a'),
        oval(0, -24, 14, 13, '#c07a48'),
        oval(-11, -35, 5, 5, '#a8643a'),
        oval(11, -35, 5, 5, '#a8643a'),
        oval(-14, 16, 7, 10, '#a8643a'),
        oval(14, 16, 7, 10, '#a8643a'),
        oval(-19, -4, 6, 9, '#a8643a'),
        oval(19, -4, 6, 9, '#a8643a'),
      ),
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
