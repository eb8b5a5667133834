import { freeHand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  curve,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** The ring is the lamp: all that is near it shines on the side that looks to the left. */
const ringlight: Glow = { from: 190, sun: '#ffc060', shade: '#04141c', lit: 0.95, dim: 1 },
  flesh = '#7c9a92',
  [ringX, ringY, R] = [352, 246, 172]

type Place = [x: number, y: number, z: number]
/** A place on the ring: `a` runs round it, `s` from its near edge (1) to its far one (-1); seen a little from the left. */
const on = (a: number, s: number, r: number) => {
  const [x, y, z] = [Math.cos(a) * r, Math.sin(a) * r, s * 46],
    [c, k] = [Math.cos(0.56), Math.sin(0.56)],
    [px, pz] = [x * c + z * k, z * c - x * k],
    [ct, st] = [Math.cos(0.12), Math.sin(0.12)],
    [py, qz] = [y * ct - pz * st, pz * ct + y * st],
    near = 1 + qz / 1500
  return [px * near, py * near, qz] as Place
}
/** Polished gold: fire from below and dark between two bright bands are mirrored in it. */
const gold = (t: number) => {
  const ramp = [
      '#2a0c06',
      '#7a3410',
      '#d07a1c',
      '#ffc848',
      '#fff8d0',
      '#f0a830',
      '#8a4414',
      '#ff8a2a',
      '#ffd878',
    ],
    u = Math.max(0, Math.min(0.999, t)) * (ramp.length - 1)
  return mix(ramp[Math.floor(u)]!, ramp[Math.floor(u) + 1]!, u % 1)
}
const ring = () => {
  const steps = 210,
    faces: { z: number; art: string }[] = []
  /** A small piece between two angles and two places across the band; its normal tells what is mirrored in it. */
  const face = (a: number, b: number, s: number, e: number, r: (s: number) => number, inner: boolean) => {
    const [p, q, far, t]: [Place, Place, Place, Place] = [
        on(a, s, r(s)),
        on(b, s, r(s)),
        on(b, e, r(e)),
        on(a, e, r(e)),
      ],
      corners = [p, q, far, t],
      [ux, uy, uz] = [q[0] - p[0], q[1] - p[1], q[2] - p[2]],
      [vx, vy, vz] = [t[0] - p[0], t[1] - p[1], t[2] - p[2]],
      n: Place = [uy * vz - uz * vy, uz * vx - ux * vz, ux * vy - uy * vx],
      l = Math.hypot(...n) * (inner ? 1 : -1),
      [nx, ny, nz] = n.map(c => c / l) as Place
    if (nz < 0) return
    const up = 2 * nz * -ny,
      color = gold(0.5 + up * 0.42 + nx * 0.1)
    faces.push({
      z: corners.reduce((sum, c) => sum + c[2], 0),
      art: shape(poly(corners.map((c): Pt => [c[0], c[1]])), color, `stroke="${color}" stroke-width="1"`),
    })
  }
  for (let i = 0; i < steps; i++) {
    const [a, b] = [i, i + 1].map(k => (k / steps) * Math.PI * 2) as [number, number]
    for (let k = 0; k < 12; k++) {
      const [s, e] = [k / 6 - 1, (k + 1) / 6 - 1]
      face(a, b, s, e, v => R + 15 * (1 - Math.abs(v) ** 2.6), false)
      face(a, b, s, e, v => R - 3 + 3 * v * v, true)
    }
  }
  return faces
    .sort((a, b) => a.z - b.z)
    .map(f => f.art)
    .join('')
}
/** Letters of an invented hand along the outside: bows, tall stems, hooks and dots. */
const script = (from: number, to: number, d: number, s0: number, high: number) => {
  const r = dice(from > 1.5 ? 9 : 4),
    n = Math.round(Math.abs(to - from) / 0.14)
  const sign = (i: number) => {
    const a = from + ((to - from) * i) / n,
      w = ((to - from) / n) * 0.9,
      at = (u: number, v: number) => {
        const p = on(a + u * w, s0 + v * high, d)
        return [p[0], p[1]] as Pt
      },
      k = Math.floor(r() * 6)
    return (
      curve(
        [
          [at(0, 0.9), at(0, -0.3), at(0.5, -0.5), at(0.8, 0), at(0.5, 0.4), at(0, 0.1)],
          [at(0, -0.9), at(0.05, 0.2), at(0.3, 0.5), at(0.6, 0.1), at(0.62, -0.4), at(0.9, 0.4)],
          [at(0.7, -0.4), at(0.2, -0.3), at(0.1, 0.2), at(0.5, 0.5), at(0.85, 0.1), at(0.8, -0.8)],
          [at(0, -0.2), at(0.2, 0.4), at(0.4, -0.1), at(0.6, 0.4), at(0.9, -0.3)],
          [at(0.8, 0.9), at(0.6, -0.2), at(0.2, -0.4), at(0, 0.1), at(0.5, 0.5)],
          [at(0.1, 0.4), at(0.5, 0.5), at(0.6, 0), at(0.2, -0.1), at(0.6, -0.5), at(1, -0.3)],
        ][k]!,
      ) + curve([at(0.3, -1.05 + (k % 2) * 0.2), at(0.5, -1.15 + (k % 2) * 0.2)])
    )
  }
  return many(n, sign)
}

/** A golden ring stands on wet rock, fiery letters run round it, and through it a burning eye looks at us. Out of the dark a gaunt creature with pale round eyes reaches for it. */
export default function itLooksThroughTheRing(): string {
  const r = dice(1954),
    hole = poly(
      Array.from({ length: 60 }, (_, i): Pt => {
        const p = on((i / 60) * Math.PI * 2, -1, R - 1)
        return [p[0], p[1]]
      }),
    )
  const eye =
    rect(
      -260,
      -260,
      520,
      520,
      radial(0, 0, 210, [0, '#ffe27a'], [0.34, '#ff8a1e'], [0.72, '#a82408'], [1, '#2a0606']),
    ) +
    blur(
      1.4,
      many(64, i => {
        const a = (i / 64) * Math.PI * 2 + r() * 0.06,
          l = 100 + r() * 80,
          [c, s] = [Math.cos(a), Math.sin(a)]
        return line(
          `M${c * 62} ${s * 46}Q${c * l * 0.7 - s * 12} ${s * l * 0.6 + c * 12} ${c * l} ${s * l * 0.84 - 14}`,
          ['#ffd860', '#ff7a18', '#ffb030', '#c83410'][i % 4]!,
          2 + r() * 4,
          'opacity=".7"',
        )
      }),
    ) +
    haze(0, 0, 165, 92, '#ffc03a', 0.95) +
    haze(0, 0, 80, 66, '#fffbd0', 0.9) +
    blur(1.5, shape(soft('0,-82! 15,-30 17,0 15,30 0,82! -15,30 -17,0 -15,-30'), '#120204')) +
    line('M0-78Q-20 0 0 78', '#fff4b0', 2.4, 'opacity=".8"')
  const letters = script(1.75, 4.3, R + 14, 0.1, 0.5) + script(1.15, -1.25, R - 4, 0, 0.52)

  // ---- the creature: eyes like lamps, the rest lost in the dark ----
  const look = (x: number, s: number) =>
    group(
      `translate(${x} 2)`,
      oval(0, 2, 40, 37, '#0c1c20', 'opacity=".75"'),
      round({ ...ringlight, lit: 0.3, dim: 0.6 }, 5, oval(0, 0, 33, 32, '#d4ece4')),
      oval(-7, 3, 19, 20, radial(-7, 5, 20, [0, '#8af0f4'], [0.7, '#2a8a9c'], [1, '#0c3440'])),
      oval(-7, 3, 9, 10, '#040c10'),
      // The ring is mirrored in it.
      `<ellipse cx="-13" cy="-4" rx="5" ry="7" fill="none" stroke="#ffc848" stroke-width="3"/>`,
      line(`M${-s * 34} -14Q0 -44 ${s * 34} -12`, mix(flesh, '#04141c', 0.5), 7),
    )
  const creature = haze(-6, 10, 150, 170, '#04121a', 0.9) + look(-52, -1) + look(40, 1)

  // ---- his hand: knuckles and bones, the fingers nearly round the gold ----
  const hand =
    freeHand(
      ringlight,
      flesh,
      '800,368 780,350 740,330 706,328 690,352 702,386 744,412 790,416',
      [
        ['770,380 830,404 930,446 1030,500', [66, 50, 64, 96]],
        ['730,352 690,306 640,262 592,262 560,280', [30, 23, 20, 24, 17, 12], 0.5],
        ['724,364 668,330 612,306 566,318 538,342', [32, 24, 21, 25, 18, 12], 0.5],
        ['724,378 668,360 616,352 576,372 556,398', [30, 23, 20, 24, 17, 12], 0.5],
        ['732,392 690,392 650,396 622,418 610,440', [26, 20, 17, 20, 15, 10], 0.5],
        ['780,400 736,428 690,452 656,452', [34, 26, 20, 13], -0.4],
      ],
      { size: 7, nails: '#2c3a34' },
    ) +
    shape(soft('800,412! 880,436 960,476 1000,520! 940,520 860,462'), '#04141c', 'opacity=".35"') +
    line(
      'M752 366Q820 390 900 424M748 380Q800 398 850 420M742 350Q760 352 778 362',
      '#b8d0c0',
      3,
      'opacity=".4"',
    ) +
    line('M752 372Q820 396 900 431M712 352q-8 8-6 18M716 372q-9 6-9 16', '#1c3a3c', 2.6, 'opacity=".55"')
  return (
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#0a1c28'], [0.5, '#123440'], [1, '#04121a'])) +
    rough(
      { grain: [120, 70], height: 0.9, from: 200, seed: 5, fine: 3 },
      rect(0, 0, 960, 540, radial(ringX, ringY, 620, [0, '#5a4a34'], [0.4, '#1c3c44'], [1, '#05141c'])),
    ) +
    haze(ringX, ringY, 430, 330, '#ff9a30', 0.4) +
    group('translate(748 176) rotate(-6) scale(1.06)', creature) +
    // The rock it stands on, golden where the ring shines.
    rough(
      { grain: [90, 26], height: 0.8, from: 250, seed: 11, fine: 3 },
      shape(
        soft('-30,440! 120,420 300,432 520,424 700,448 990,436! 990,580! -30,580!'),
        radial(ringX, 440, 520, [0, '#c87a30'], [0.35, '#5a4a44'], [1, '#0a1a20']),
      ),
    ) +
    haze(ringX, 446, 230, 26, '#ffd070', 0.85) +
    // Wet stone mirrors it.
    blur(5, oval(ringX, 494, 110, 34, 'none', 'stroke="#ffb040" stroke-width="13" opacity=".5"')) +
    group(
      `translate(${ringX} ${ringY})`,
      glow(0, 0, 330, '#ffa030', 0.5),
      clip(hole, eye),
      ring(),
      blur(4, line(letters, '#ff5a10', 8, 'opacity=".9"')),
      line(letters, '#fff0a0', 2.6),
    ) +
    hand +
    many(26, () => {
      const s = 1 + r() * 2.4
      return oval(60 + r() * 600, r() * 440, s, s, '#ffc060', `opacity="${(0.3 + r() * 0.6).toFixed(2)}"`)
    }) +
    vignette(0.5, '#02080e')
  )
}
