// Motor cars in perspective, for a camera of `room.ts`. A car is its outline from the side, drawn out to its width.
import { sample } from '../people/draw.ts'
import { blur, clip, dark, light, linear, many, mix, type Pt, points, shape } from './kit.ts'
import { type camera, disc, type Spot } from './room.ts'

export interface Build {
  /** From the foot of the nose over the roof to the foot of the tail, in metres: pieces of body or glass. `!` marks a corner. */
  line: [at: string, glass?: 'glass'][]
  /** Half the width, the height of the waist above which the sides lean inwards, and by how much. */
  wide: number
  waist: number
  lean?: number
  /** How much narrower nose and tail are than the middle. */
  taper?: number
  /** Axles along the length, radius of the tyres, hubs. */
  axles: [number, number]
  tyre: number
  hub?: string
  /** Height of the sill. */
  sill?: number
}
export const builds = {
  van: {
    line: [
      ['0.06,0.34! 0,0.5 0.02,1.02! 0.1,1.12 0.7,1.28!'],
      ['0.7,1.28! 1.28,1.94!', 'glass'],
      ['1.28,1.94! 1.5,2.04 2.6,2.1 4.4,2.08 4.66,2.02! 4.74,1.2 4.76,0.4!'],
    ],
    wide: 0.99,
    waist: 1.2,
    lean: 0.1,
    taper: 0.05,
    axles: [0.86, 3.7],
    tyre: 0.36,
    sill: 0.36,
  },
  /** A long American saloon with a boot. */
  saloon: {
    line: [
      ['0.08,0.3! 0,0.42 0.02,0.78! 0.12,0.88 0.9,0.96 1.72,1.01!'],
      ['1.72,1.01! 2.2,1.36!', 'glass'],
      ['2.2,1.36! 2.5,1.41 3.2,1.41 3.5,1.36!'],
      ['3.5,1.36! 4.0,1.02!', 'glass'],
      ['4.0,1.02! 4.6,0.98 5.2,0.9! 5.3,0.7 5.28,0.46 5.2,0.32!'],
    ],
    wide: 0.98,
    waist: 0.94,
    lean: 0.5,
    taper: 0.1,
    axles: [1.0, 4.12],
    tyre: 0.34,
    sill: 0.28,
  },
  /** An open sports car: low, with a short screen. */
  spider: {
    line: [
      ['0.12,0.24! 0,0.4 0.06,0.56 0.4,0.7 1.1,0.83 1.74,0.88!'],
      ['1.74,0.88! 2.12,1.2!', 'glass'],
      ['2.12,1.2! 2.14,1.17 1.86,0.88!'],
      ['1.86,0.88! 2.6,0.86 3.1,0.88 3.9,0.88 4.32,0.8! 4.42,0.6 4.4,0.4 4.32,0.26!'],
    ],
    wide: 0.9,
    waist: 0.8,
    lean: 0.4,
    taper: 0.14,
    axles: [0.86, 3.5],
    tyre: 0.33,
    sill: 0.24,
  },
} satisfies Record<string, Build>

/**
 * A car whose middle stands at `spot`. `heading` is where its nose points: 0 at us, 90 to the right, -90 to the left, 180 away;
 * `pitch` lifts the nose. Gives the drawing and the sheets for what is painted on it, measured in metres: `side` from the nose
 * and from the ground up, `front` and `back` from the middle to the right and from the ground up.
 */
export function car(
  cam: ReturnType<typeof camera>,
  build: Build,
  [x, y, z]: Spot,
  heading: number,
  color: string,
  o: {
    pitch?: number
    glass?: string
    shine?: string
    floor?: string
    /** Discs that make up a tyre: more for a car seen very near. */
    tread?: number
  } = {},
) {
  const rad = Math.PI / 180,
    [fx, fz] = [Math.sin(heading * rad), -Math.cos(heading * rad)],
    [cp, sp] = [Math.cos((o.pitch ?? 0) * rad), Math.sin((o.pitch ?? 0) * rad)],
    { taper = 0, lean = 0, sill = 0.3, tyre, axles } = build,
    pieces = build.line.map(([at, glass]) => ({
      pts: sample(points(at), glass ? 4 : 26),
      glass,
    })),
    outline = pieces.flatMap(p => p.pts),
    long = Math.max(...outline.map(p => p[0])),
    shine = o.shine ?? '#ffffff'
  const wide = (u: number, v: number) =>
    build.wide -
    taper * Math.abs((u / long) * 2 - 1) ** 4 -
    lean * Math.max(0, v - build.waist) -
    0.1 * Math.max(0, sill + 0.16 - v)
  /** u from the nose, v above the ground, s to the side. */
  const spot = (u: number, v: number, s: number): Spot => {
    const [a, b] = [long / 2 - u, v],
      [f, up] = [a * cp - b * sp, a * sp + b * cp]
    return [x + fx * f - fz * s, y + up, z + fz * f + fx * s]
  }
  const see = (u: number, v: number, s: number) => cam.at(...spot(u, v, s))
  // The side that looks at us: its edges turn the other way round.
  const turned = (a: Pt, b: Pt, c: Pt) => (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0])
  const seen = [1, -1].find(
      s =>
        turned(see(1, 0.4, s * build.wide), see(3, 0.4, s * build.wide), see(3, 0.9, s * build.wide)) * s < 0,
    ),
    hand = seen ?? 1
  const side = cam.drape((u, v) => spot(u, v, hand * wide(u, v)))
  // Nose and tail: how far in they lie at each height.
  const top = outline.reduce((best, p, i) => (p[1] > outline[best]![1] ? i : best), 0)
  const inset = (from: Pt[]) => (v: number) => {
    const i = from.findIndex(p => p[1] >= v)
    if (i < 1) return from[i < 0 ? from.length - 1 : 0]![0]
    const [a, b] = [from[i - 1]!, from[i]!]
    return a[0] + ((b[0] - a[0]) * (v - a[1])) / (b[1] - a[1] || 1)
  }
  const [nose, tail] = [inset(outline.slice(0, top + 1)), inset(outline.slice(top).reverse())],
    front = cam.drape((s, v) => spot(nose(v) - 0.005, v, -s)),
    back = cam.drape((s, v) => spot(tail(v) + 0.005, v, s))

  const wheel = (u: number, s: number, from: number, to: number) =>
    many(o.tread ?? 7, (i, last = (o.tread ?? 7) - 1) => {
      const out = s * (from + ((to - from) * i) / last)
      return shape(
        cam.drape((a, b) => spot(a, b, out))(disc(u, tyre, tyre)),
        i === last ? '#24202e' : '#14111c',
      )
    })
  const hub = (u: number) => {
    const on = cam.drape((a, b) => spot(a, b, hand * (build.wide - 0.01))),
      metal = build.hub ?? '#c8d0e0',
      [, t] = see(u, tyre * 1.6, hand * build.wide),
      [, b] = see(u, tyre * 0.4, hand * build.wide)
    return (
      shape(
        on(disc(u, tyre, tyre * 0.66)),
        linear(0, t, 0, b, [0, light(metal, 0.5)], [1, dark(metal, 0.45)]),
      ) +
      shape(on(disc(u, tyre, tyre * 0.5)), dark(metal, 0.35)) +
      many(8, i => {
        const a = (i / 8) * Math.PI * 2
        return shape(
          on(disc(u + Math.cos(a) * tyre * 0.36, tyre + Math.sin(a) * tyre * 0.36, tyre * 0.1)),
          dark(metal, 0.7),
        )
      }) +
      shape(on(disc(u, tyre, tyre * 0.2)), light(metal, 0.4))
    )
  }
  // What spans the width: bonnet, panes, roof; brighter the more it looks up.
  const strips = pieces
    .flatMap(({ pts, glass }) =>
      pts.slice(1).map((q, i) => {
        const p = pts[i]!,
          [w1, w2] = [wide(...(p as [number, number])), wide(...(q as [number, number]))],
          corners = [
            see(p[0], p[1], w1),
            see(q[0], q[1], w2),
            see(q[0], q[1], -w2),
            see(p[0], p[1], -w1),
          ] as const,
          len = Math.hypot(q[0] - p[0], q[1] - p[1]) || 1,
          up = (q[0] - p[0]) / len // 1 looks to the sky, 0 ahead or back, below 0 to the ground
        const tone = glass
          ? (o.glass ?? '#5a86a8')
          : up > 0
            ? mix(color, shine, 0.06 + up ** 3 * 0.34)
            : dark(color, 0.1 - up * 0.4)
        const at = spot((p[0] + q[0]) / 2, (p[1] + q[1]) / 2, 0)
        return {
          far: cam.size(...at),
          art:
            turned(corners[0], corners[1], corners[2]) < 0
              ? shape(
                  cam.flat(
                    spot(p[0], p[1], w1),
                    spot(q[0], q[1], w2),
                    spot(q[0], q[1], -w2),
                    spot(p[0], p[1], -w1),
                  ),
                  tone,
                  `stroke="${tone}" stroke-width=".8"`,
                )
              : '',
        }
      }),
    )
    .sort((a, b) => a.far - b.far)
  const path = outline.map(p => `${p[0].toFixed(3)} ${p[1].toFixed(3)}`).join('L'),
    panel = side(`M${path}Z`),
    mid = (build.waist + sill) / 2 + 0.06,
    band = (from: number, to: number, tone: string) =>
      shape(
        side(
          `M-.2 ${from}${many(24, i => `L${((long + 0.4) * i) / 23 - 0.2} ${from}`)}${many(24, i => `L${long + 0.2 - ((long + 0.4) * i) / 23} ${to}`)}Z`,
        ),
        tone,
      ),
    arch = (u: number) => {
      const r = tyre * 1.16
      return `M${u - r} ${sill - 0.02}V${tyre}C${u - r} ${tyre + r * 1.33} ${u + r} ${tyre + r * 1.33} ${u + r} ${tyre}V${sill - 0.02}Z`
    }
  const art =
    blur(
      7,
      shape(
        cam.flat(
          ...([
            [-0.1, 1.05],
            [long + 0.1, 1.05],
            [long + 0.1, -1.05],
            [-0.1, -1.05],
          ].map(([u, s]) => {
            const p = spot(u!, 0, s! * build.wide)
            return [p[0], y - 0.01, p[2]]
          }) as Spot[]),
        ),
        o.floor ?? '#140c24',
        'opacity=".75"',
      ),
    ) +
    axles.map(u => wheel(u, -hand, build.wide - 0.02, build.wide - 0.26)).join('') +
    axles.map(u => wheel(u, hand, build.wide - 0.26, build.wide - 0.04)).join('') +
    strips.map(s => s.art).join('') +
    (seen
      ? shape(panel, color, `stroke="${color}" stroke-width="1"`) +
        clip(
          panel,
          // Sky on the shoulder, the dark edge of the land below it, the ground's own light at the sill.
          band(build.waist - 0.02, 3, mix(color, shine, 0.16)),
          band(build.waist - 0.07, build.waist + 0.02, mix(color, shine, 0.42)),
          many(5, i => band(sill - 0.1, mid - i * 0.035, dark(color, 0.08 + i * 0.07))),
          band(sill - 0.1, sill + 0.07, dark(color, 0.5)),
        ) +
        axles
          .map(
            u =>
              shape(side(arch(u)), '#0c0a14') + wheel(u, hand, build.wide - 0.2, build.wide - 0.02) + hub(u),
          )
          .join('')
      : '')
  return { art, side, front, back, see, spot, wide, long, hand }
}
