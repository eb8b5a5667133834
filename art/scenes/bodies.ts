// Hands with fingers, and sleeves, for people seen so near that the small ones of `actors.ts` would look like mittens.
import { half, type Lamp, lit } from './actors.ts'
import { emerge, type Glow, round } from './form.ts'
import {
  clip,
  dark,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  ribbon,
  shape,
  soft,
} from './kit.ts'

/** Direction of a finger in degrees (0 straight ahead, positive towards the little finger), how much it bends at each joint, its length. */
export type Finger = [turn: number, bend?: number, length?: number]
/**
 * A hand about 100 long that points to the right, its wrist at 0, 0; `fingers` from the index to the little one.
 * We see its back, or its palm with `palm`. Seen this way up it is a right hand's back with the thumb above; mirror it for the left.
 */
export const hand = (
  lamp: Lamp,
  skin: string,
  o: {
    fingers?: Finger[]
    thumb?: Finger
    palm?: boolean
    nails?: string
    glove?: boolean
    between?: string
  } = {},
) => {
  const fingers = o.fingers ?? [
      [-6, 4],
      [-1, 4],
      [4, 4],
      [11, 6],
    ],
    rad = Math.PI / 180,
    edge = mix(skin, '#6a2440', 0.5),
    widths = [16, 16.5, 15.5, 13.5],
    lengths = [0.94, 1.04, 0.97, 0.78]
  const finger = ([turn, bend = 4, length = 1]: Finger, from: Pt, w: number, l: number, thumb = false) => {
    let [x, y] = from,
      a = turn
    const way: Pt[] = [from]
    for (const part of thumb ? [22, 18, 8] : [22, 15, 9]) {
      x += Math.cos(a * rad) * part * l * length
      y += Math.sin(a * rad) * part * l * length
      way.push([x, y])
      a += bend
    }
    const tip = way.at(-1)!,
      body = ribbon(way, [w, w * 0.98, w * 0.9, w * 0.8], 14),
      nail = o.nails ?? mix(skin, '#ffe0e0', 0.45)
    return (
      shape(body, skin) +
      oval(tip[0], tip[1], w * 0.4, w * 0.4, skin) +
      (o.palm || o.glove
        ? ''
        : group(
            `translate(${tip[0].toFixed(1)} ${tip[1].toFixed(1)}) rotate(${(a - bend).toFixed(1)})`,
            oval(-1, 0, w * 0.34, w * 0.27, nail),
          ) +
          many(2, i => {
            const [px, py] = way[i + 1]!
            return line(
              `M${px} ${py - w * 0.22}q${w * 0.14} ${w * 0.22} 0 ${w * 0.44}`,
              edge,
              1,
              'opacity=".4"',
            )
          }))
    )
  }
  const thumb = o.thumb ?? [-38, 14],
    [lx, ly] = [Math.cos((thumb[0] + 4) * rad), Math.sin((thumb[0] + 4) * rad)]
  const palm = soft('-8,-18 10,-21 34,-27 50,-27 57,-8 56,12 50,27 30,27 10,20 -8,17')
  const fold = o.palm
    ? line('M50-10Q30-12 22 18M52 4Q34 2 14-12M20-20Q28-4 16 14', edge, 1.4, 'opacity=".5"')
    : line('M52-17Q44-16 40-12M54-4Q46-3 42-1M53 8Q46 8 42 8', edge, 1.6, 'opacity=".35"')
  const lid = (art: string) => lit({ ...lamp, edge: (lamp.edge ?? 0.85) * 0.7 }, 1.3, art)
  return (
    many(4, k => {
      const i = 3 - k // the little finger lies farthest
      return lid(finger(fingers[i]!, [48 - Math.abs(i - 1.3) * 2.4, -19 + i * 13], widths[i]!, lengths[i]!))
    }) +
    (o.between ?? '') +
    lid(shape(palm, skin) + oval(16, -12, 10, 10, skin) + finger(thumb, [16, -12], 18, 1.05, true)) +
    clip(
      palm,
      shape('M-20-2H70V40H-20Z', linear(0, -2, 0, 30, [0, dark(skin, 0.3), 0], [1, dark(skin, 0.3), 0.55])),
    ) +
    fold +
    line(
      `M${22 + lx * 6} ${-4 + ly * 6}L${16 + lx * 32 - ly * 8} ${-12 + ly * 32 + lx * 8}`,
      edge,
      1.8,
      'opacity=".45"',
    )
  )
}
/** A sleeve or a bare arm through points given as text, lit like a tube, with creases where it bends. */
export const sleeve = (lamp: Lamp, way: Pt[], widths: number[], color: string, creases = 3) => {
  const band = ribbon(way, widths, 24, true)
  return (
    lit(lamp, 1.6, shape(band, color)) +
    clip(
      band,
      many(creases, i => {
        const p = way[1]!,
          w = widths[Math.min(1, widths.length - 1)]!
        return line(
          `M${p[0] - w * 0.5} ${p[1] + (i - 1) * w * 0.26}q${w * 0.4} ${w * 0.18} ${w * 0.9} ${(i - 1) * w * 0.12}`,
          i % 2 ? light(color, 0.2) : dark(color, 0.4),
          w * 0.05,
          'opacity=".6"',
        )
      }),
    )
  )
}

/** A finger without its light: flesh along a way, with a round tip. */
const bone = (skin: string, way: string, widths: number[]) => {
  const [x, y] = points(way).at(-1)!,
    w = widths.at(-1)! / 2
  return shape(ribbon(points(way), widths, 24, true), skin) + oval(x, y, w, w, skin)
}

/**
 * A hand seen from its thumb's side that points to the right, its wrist at 0, 0: thumb and forefinger hold `between` at 112, 4.
 * The other fingers are spread, or curled in with `closed`. `held` lies under the forefinger too, for what the whole hand holds.
 */
export const pinch = (
  glow: Glow,
  skin: string,
  o: { between?: string; held?: string; closed?: boolean; nails?: string; glove?: boolean } = {},
) => {
  const edge = mix(skin, '#6a2440', 0.5)
  const finger = (at: string, widths: number[], side = -1) => {
    const [[px, py], [x, y]] = points(at).slice(-2) as [Pt, Pt]
    return (
      round(glow, 5, bone(skin, at, widths)) +
      (o.glove
        ? ''
        : group(
            `translate(${x} ${y}) rotate(${((Math.atan2(y - py, x - px) * 180) / Math.PI).toFixed()})`,
            oval(0, side * widths.at(-1)! * 0.25, 5.4, 2.8, o.nails ?? mix(skin, '#ffe4e4', 0.6)),
          ))
    )
  }
  const index = ['40,-16 56,-22 84,-29 105,-15 113,1', [24, 22, 19, 16, 12.5]] as const,
    thumb = ['4,-2 40,20 72,21 104,9', [34, 26, 18, 14]] as const
  return (
    (o.closed
      ? finger('44,-6 76,8 82,24 64,32', [19, 17, 15, 13], 1) +
        finger('48,-12 84,-2 94,14 76,26', [20, 18, 16, 14], 1) +
        finger('52,-18 90,-12 102,4 84,18', [21, 18, 16, 14], 1)
      : finger('46,-16 74,-52 94,-66 112,-68', [17, 15, 13, 10]) +
        finger('50,-18 88,-50 116,-56 138,-48', [19, 17, 14, 11]) +
        finger('54,-20 92,-40 122,-38 142,-24', [20, 18, 15, 12])) +
    // The palm flows into both; their near parts come again on top of what they hold.
    round(
      glow,
      8,
      shape(soft('-12,-17 12,-20 38,-31 58,-32 70,-20 62,0 44,18 20,20 -12,17'), skin),
      bone(skin, index[0], [...index[1]]),
      bone(skin, thumb[0], [...thumb[1]]),
    ) +
    (o.held ?? '') +
    emerge([58, -22], [84, -26], finger(index[0], [...index[1]])) +
    (o.between ?? '') +
    emerge([24, 10], [56, 20], finger(thumb[0], [...thumb[1]], 1)) +
    line('M70-32q4 6 2 11M89-32q4 5 2 10', edge, 1.4, 'opacity=".4"')
  )
}

/**
 * A fist round an upright bar at x = 0 (a microphone, a handle), about 100 high, seen from the side of the fingers; its wrist lies at
 * 72, 56. `thing` is drawn inside the hand.
 */
export const grip = (glow: Glow, skin: string, thing = '', nails = mix(skin, '#ffe4e4', 0.6)) => {
  const digit = (at: string, w: number) => bone(skin, at, [w, w, w * 0.94, w * 0.84])
  const fingers = (
    [
      ['48,36 14,39 -12,35 -18,32', 16],
      ['52,18 14,22 -14,18 -21,14', 18],
      ['52,-2 14,3 -15,0 -23,-4', 18.5],
      ['48,-22 12,-15 -14,-17 -21,-21', 18],
    ] as [string, number][]
  ).map(([at, w]) => digit(at, w))
  const thumb = digit('54,-18 34,-41 4,-45 -14,-38', 18)
  return (
    thing +
    // The back of the hand flows into all of them.
    round(
      glow,
      8,
      shape(soft('34,-36 52,-36 66,-14 72,12 92,40 64,72 46,54 26,44'), skin),
      thumb,
      ...fingers,
    ) +
    fingers.map(f => emerge([50, 0], [22, 0], round(glow, 5, f))).join('') +
    emerge([54, -20], [38, -42], round(glow, 6, thumb)) +
    group('translate(-13 -39) rotate(162)', oval(0, 2, 6, 3.4, nails))
  )
}

/**
 * Clothes on somebody seen near: `body` is the outline of the trunk; each sleeve is a way from the shoulder to the wrist with its
 * widths, and flows out of the trunk.
 */
export const attire = (
  glow: Glow,
  color: string,
  body: string,
  sleeves: [way: string, widths: number[]][],
  size = 14,
) => {
  const arms = sleeves.map(([way, widths]) => shape(ribbon(points(way), widths, 30, true), color))
  return (
    round(glow, size, shape(body, color), ...arms) +
    arms
      .map((art, i) => {
        const [a, b] = points(sleeves[i]![0]) as [Pt, Pt]
        return emerge(half(a, b, 0.2), half(a, b, 1.3), round(glow, size * 0.65, art))
      })
      .join('')
  )
}
/** The same for sleeves that are all alike. */
export const garment = (
  glow: Glow,
  color: string,
  body: string,
  arms: string[],
  widths = [88, 76, 58, 44],
  size?: number,
) =>
  attire(
    glow,
    color,
    body,
    arms.map(way => [way, widths]),
    size,
  )

/** A finger as a way from inside the palm to its tip, its widths, and where its nail looks: -1 to 1 across the finger, none if left out. */
export type Digit = [way: string, widths: number[], nail?: number]
/**
 * A hand in any pose, drawn as it is needed: the outline of its palm, and the fingers that flow out of it; later ones lie on top.
 * `size` is how round it looks, as in `round`.
 */
export const freeHand = (
  glow: Glow,
  skin: string,
  palm: string,
  digits: Digit[],
  o: { size?: number; nails?: string } = {},
) => {
  const { size = 9, nails = mix(skin, '#ffe4e4', 0.6) } = o
  const nail = ([way, widths, side]: Digit) => {
    if (side === undefined) return ''
    const [[px, py], [x, y]] = points(way).slice(-2) as [Pt, Pt],
      w = widths.at(-1)!
    return group(
      `translate(${x} ${y}) rotate(${((Math.atan2(y - py, x - px) * 180) / Math.PI).toFixed()})`,
      oval(w * 0.08, side * w * 0.28, w * 0.36, w * (0.36 - Math.abs(side) * 0.16), nails),
    )
  }
  return (
    round(glow, size, shape(soft(palm), skin), ...digits.map(([way, widths]) => bone(skin, way, widths))) +
    digits
      .map(d => {
        const [a, b] = points(d[0]) as [Pt, Pt]
        return (
          emerge(half(a, b, 0.3), half(a, b, 1.2), round(glow, size * 0.6, bone(skin, d[0], d[1]))) + nail(d)
        )
      })
      .join('')
  )
}

/** A closed hand seen from outside, 54 high around 0, 0; its wrist lies below. `thing`, an upright handle or bone, runs through it. */
export const fist = (glow: Glow, skin: string, thing = '') =>
  thing +
  round(glow, 7, shape(soft('-24,-18 -14,-27 4,-28 20,-22 25,-2 20,18 4,26 -18,22 -27,4'), skin)) +
  line('M-22-13Q-4-18 20-13M-24 0Q-4-5 23 0M-21 12Q-4 9 21 12', dark(skin, 0.4), 2.6, 'opacity=".7"')
