import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera } from '../room.ts'

/** Dusk on a plain of black rock and glowing cracks: a traveller in steel armour walks towards us, a tiny green child floats beside him in an egg of metal. */
export default function armourAndCradle(): string {
  const r = dice(66),
    lamp: Lamp = { from: [-0.82, -0.57], rim: '#eafff0', shade: '#0c1a2a', depth: 0.55, fine: 0.7 },
    cam = camera({ eye: [0, 1, 0], tilt: -6.7 }),
    plate = linear(-8, 0, 8, 0, [0, '#f4fbff'], [0.3, '#a8bccc'], [0.6, '#5f7486'], [1, '#34465a']),
    steel = (x: number) => linear(x - 4, 0, x + 4, 0, [0, '#e4f0f8'], [0.45, '#8fa4b6'], [1, '#3c5066']),
    brown = '#6a5444'
  // The ground has burst into plates; it glows in the cracks between them.
  const floor = cam.sheet([0, 0, 0], [1, 0, 0], [0, 0, 1]),
    rows = many(9, i => `${5 * 1.24 ** i} `)
      .trim()
      .split(' ')
      .map(Number),
    wave = (x: number, k: number) =>
      rows[k]! *
      (1 + 0.075 * Math.sin(x * (2.6 / rows[k]!) * 3 + k * 2.1) + 0.05 * Math.sin(x * (9 / rows[k]!) + k)),
    cracks = rows.map((z, k) => {
      const step = z * 0.09
      let d = ''
      for (let x = -z * 0.62; x < z * 0.62; x += step) {
        const jag = (r() - 0.5) * z * 0.03
        d += `${d ? 'L' : 'M'}${x.toFixed(2)} ${(wave(x, k) + jag).toFixed(2)}`
      }
      if (k < 8)
        for (let x = -z * 0.6 + r() * z * 0.1; x < z * 0.6; x += z * (0.14 + r() * 0.13)) {
          const [a, b] = [wave(x, k), wave(x, k + 1)]
          d += `M${x.toFixed(2)} ${a.toFixed(2)}l${((r() - 0.5) * z * 0.06).toFixed(2)} ${((b - a) * 0.45).toFixed(2)}L${(x + (r() - 0.5) * z * 0.05).toFixed(2)} ${b.toFixed(2)}`
        }
      const w = 26 / z
      return (
        line(floor(d), '#ff4a14', w * 2.4, 'opacity=".5"') +
        line(floor(d), '#ff8a2a', w * 1.2) +
        line(floor(d), '#ffe49a', w * 0.45)
      )
    })
  const helmet =
    shape(
      soft(
        '-7,-2 -6.8,-7 -4,-10.8 0,-11.8 4,-10.8 6.8,-7 7,-2 7.2,4! 5.6,8.6! 2.6,9.6 0,9.8 -2.6,9.6 -5.6,8.6! -7.2,4!',
      ),
      plate,
    ) +
    shape('M-6.4-2.6Q0-4.6 6.4-2.6L6.1 .4Q3 .4 1.2 1.4L1 9.6H-1L-1.2 1.4Q-3 .4-6.1 .4Z', '#0a1018') +
    shape('M-5.4-2Q-3-3-1-3L-2.4-.8L-5.6-.6Z', '#4a6a7a', 'opacity=".8"') +
    shape(soft('-6.6,1.2! -2,2.4 -2,8.4! -5.2,7.8!'), '#c8d8e4', 'opacity=".35"') +
    line('M-4.4-9.6Q0-11.4 4.4-9.6M-7 .8L-6.4 5M7 .8L6.4 5', '#2c3e50', 0.5) +
    oval(8, -4, 0.9, 2.6, '#3c5064') +
    line('M8-6V-12', '#3c5064', 0.7)
  const chest =
    shape('M-8 30H8V34.5H-8Z', '#4a3428') +
    shape('M-8.4 3L8 28L6 30L-9 6Z', '#8a6444') +
    many(5, i => rect(-6.6 + i * 3, 5.4 + i * 4.7, 2.2, 3.4, '#c8a070')) +
    shape(soft('-6.8,3 -0.6,2.4 -0.6,13! -6,12 -7.4,7'), plate) +
    shape(soft('6.8,3 0.6,2.4 0.6,13! 6,12 7.4,7'), plate) +
    shape('M-2.4 6L0 4.6L2.4 6V11L0 13.6L-2.4 11Z', '#d8e8f0') +
    shape(soft('-4,15 4,15 3.4,21 0,22.6 -3.4,21'), plate) +
    oval(0, 32.2, 2, 1.6, '#b8c8d4')
  // The child in its shell: 0,0 is the middle of the rim.
  const ear = (s: 1 | -1) =>
    shape(
      soft(`${s * 16},-26 ${s * 36},-42 ${s * 66},-44! ${s * 54},-26 ${s * 34},-12 ${s * 18},-12`),
      '#7fb060',
    ) +
    shape(
      soft(`${s * 20},-25 ${s * 38},-36 ${s * 56},-38! ${s * 46},-27 ${s * 32},-18 ${s * 20},-17`),
      '#e8a08a',
    )
  const cradle =
    blur(10, oval(0, 150, 66, 8, '#0a0c14', 'opacity=".8"')) +
    glow(0, 74, 66, '#7fe8ff', 0.6) +
    lit(
      lamp,
      2,
      shape(
        soft('-78,-4! -66,-44 -34,-74 20,-82 56,-62 76,-24 78,-4!'),
        linear(-78, 0, 78, 0, [0, '#dce8f0'], [0.5, '#8a9cac'], [1, '#3a4a5c']),
      ),
    ) +
    oval(0, -12, 66, 44, '#1c2430') +
    shape(soft('-52,-4 -34,-32 0,-38 34,-32 52,-4 30,14 -30,14'), '#c8a888') +
    lit(
      { ...lamp, edge: 0.6 },
      1.4,
      ear(-1),
      ear(1),
      shape(soft('-44,14 -34,-4 0,-8 34,-4 44,14 36,34 -36,34'), '#b89468'),
      shape(
        soft('0,-46 20,-40 27,-24 22,-8 10,0 -10,0 -22,-8 -27,-24 -20,-40'),
        radial(-8, -34, 52, [0, '#b4dc88'], [0.6, '#86b864'], [1, '#4a7a4a']),
      ),
      shape(soft('-20,0 0,-5 20,0 26,10 0,16 -26,10'), '#d8b88c'),
    ) +
    many(2, i => {
      const s = i ? 1 : -1
      return (
        oval(s * 11.5, -21, 7.6, 8.2, '#140c14') +
        oval(s * 11.5 - 2.6, -24, 2.6, 2.8, '#ffffff') +
        oval(s * 11.5 + 2, -17.6, 1.3, 1.3, '#a8c8ff')
      )
    }) +
    line('M-4-6Q0-4 4-6M-1.5-12H1.5M-12-36Q0-39 12-36M-8-40Q0-42 8-40', '#4a7040', 1.6) +
    oval(-8, 14, 6, 4, '#8ac068') +
    oval(9, 14, 6, 4, '#8ac068') +
    lit(
      lamp,
      2,
      shape(
        soft('-80,-2! -40,12 40,12 80,-2! 74,32 44,66 0,76 -44,66 -74,32'),
        linear(-80, 0, 80, 0, [0, '#f0f8fc'], [0.35, '#a4b6c4'], [1, '#35465a']),
      ),
    ) +
    line('M-74 20Q0 44 74 20M-46 62Q0 44 46 62', '#4a5c70', 2) +
    oval(0, 34, 9, 5, '#7fe8ff')
  const [hx, hy, hh] = [372, 520, 452]
  return (
    sky([0, '#0c3a4e'], [0.3, '#2a7a84'], [0.5, '#a8d0a0'], [0.62, '#ffdf8a'], [0.7, '#ff9a4a']) +
    glow(196, 300, 420, '#fff0a8', 0.9) +
    oval(196, 296, 66, 66, '#fffbe0') +
    many(6, i =>
      oval(
        [330, 520, 700, 160, 820, 610][i]!,
        [120, 86, 150, 176, 96, 206][i]!,
        [200, 150, 190, 140, 120, 160][i]!,
        [6, 4, 7, 4, 3, 4][i]!,
        '#ffe9b0',
        'opacity=".45"',
      ),
    ) +
    // A ship with two great engines has set down far away.
    shape(
      'M520 380L596 268L606 274L618 264L632 276L722 380Z',
      linear(0, 264, 0, 380, [0, '#2a5a64'], [1, '#b88a58']),
    ) +
    line('M610 272L604 296L614 318L602 344M622 274L634 300', '#ff8a3a', 4) +
    blur(
      7,
      many(8, i =>
        oval(
          612 + i * i * 2.6,
          258 - i * 17,
          13 + i * 5,
          11 + i * 3,
          '#5a5a64',
          `opacity="${0.8 - i * 0.08}"`,
        ),
      ),
    ) +
    glow(612, 268, 60, '#ff8a3a', 0.8) +
    ridge(9, 366, 34, '#3f706e', '#c8965a') +
    ridge(4, 378, 20, '#2f5054', '#8a6a4a') +
    fog(366, 60, '#ffd08a', 0.5) +
    group(
      'translate(760 372) scale(1.1)',
      lit(
        lamp,
        1.4,
        shape('M-92-18L-60-42L-20-56L34-58L56-40L96-34L108-18L60-8H-70Z', '#5a707c'),
        shape('M-20-56L-8-74H16L34-58Z', '#6a828e'),
      ),
      lit(
        lamp,
        1.4,
        shape(soft('-70,-34! 0,-38! 0,-10! -70,-8! -80,-20'), '#8298a4'),
        shape(soft('40,-32! 92,-34! 92,-10! 40,-10! 32,-20'), '#8298a4'),
      ),
      line('M-46-8L-54 6M-6-8V6M70-8L78 6', '#2c3e4a', 6),
      oval(-78, -21, 5, 10, '#ffb45a'),
    ) +
    rect(0, 376, 960, 170, linear(0, 376, 0, 540, [0, '#a8683c'], [0.18, '#4a3a44'], [1, '#141420'])) +
    cracks.join('') +
    many(30, () => {
      const y = 396 + r() ** 0.7 * 140,
        s = (y - 376) * 0.13,
        x = r() * 960
      return (Math.abs(x - 420) < 130 || Math.abs(x - 640) < 90) && y > 470
        ? ''
        : shape(
            soft(
              `${x - s},${y}! ${x - s * 0.8},${y - s * 0.6} ${x - s * 0.1},${y - s} ${x + s * 0.9},${y - s * 0.5} ${x + s * 1.3},${y}!`,
            ),
            '#1c1a28',
          ) +
            line(
              `M${x - s * 0.9} ${y - s * 0.3}Q${x - s * 0.7} ${y - s * 0.8} ${x - s * 0.1} ${y - s * 0.96}`,
              '#e8a060',
              Math.max(1, s * 0.16),
            )
    }) +
    many(24, () =>
      oval(r() * 960, 200 + r() * 300, 1.4 + r() * 1.6, 1.4 + r() * 1.6, '#ffb45a', 'opacity=".85"'),
    ) +
    blur(
      10,
      shape(
        `M${hx - 60} ${hy + 4}L${hx + 60} ${hy + 4}L${hx + 420} ${hy + 26}H${hx + 120}Z`,
        '#06060e',
        'opacity=".8"',
      ),
    ) +
    actor(hx, hy, hh, pose(0, [-22, -8], [20, 30, 1, 0.94], [-7, -2, 0.98, 0.92], [9, 2, 1.02, 1.02]), {
      lamp,
      style: 'bald',
      mood: 'none',
      skin: '#5a4a42',
      top: brown,
      legs: '#54483e',
      shoes: '#2c2420',
      bulk: 1.12,
      chest,
      hat: helmet,
      behind:
        line('M-16 34L14-20', '#2c2420', 2.2) +
        line('M8-10L15-22M12-16L17-15', '#8a9cac', 1.4) +
        shape(
          soft('-6,-1 6,-1 12,8 16,34 22,66! 14,70 4,66 -6,70 -14,65 -18,68! -14,34 -11,8'),
          dark('#6a4a3a', 0.25),
        ) +
        line('M-10 20L-13 62M11 20L16 62M13 30L20 60', dark('#6a4a3a', 0.55), 0.8),
    }) +
    // Plates on shoulders, arms and legs.
    group(
      `translate(${hx} ${hy}) scale(${hh / 100})`,
      lit(
        lamp,
        0.5,
        shape(soft('-9.6,-44 -4.6,-44 -4.8,-32 -7,-29 -10,-32'), steel(-7)),
        shape(soft('9.2,-44 4.4,-44 5,-32 7.6,-29 10.4,-32'), steel(7)),
        shape(soft('-10.4,-22 -6.6,-22 -7,-9 -10,-9'), steel(-8)),
        shape(soft('7.6,-22 11.6,-22 11.4,-9 8.4,-9'), steel(10)),
        group('translate(-8.6 -77.4)', shape(soft('-4.4,0 -1,-4.6 4,-3.4 4,4 -1,6.6! -5,6'), steel(0))),
        group('translate(8.8 -77.4)', shape(soft('4.4,0 1,-4.6 -4,-3.4 -4,4 1,6.6! 5,6'), steel(0))),
        group('translate(-15.3 -53) rotate(7)', shape('M-2.6-4.6H2.6L2 4.8H-2.2Z', steel(0))),
        group('translate(18.5 -53) rotate(-29)', shape('M-2.6-4.6H2.6L2.2 4.8H-2Z', steel(0))),
      ),
      shape('M10-45H13.4L14-33H10.6Z', '#3a2a22'),
    ) +
    group('translate(640 348) scale(1.16)', cradle) +
    vignette(0.5, '#06101c')
  )
}
