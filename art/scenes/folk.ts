// Cartoon folk: children's heads with large eyes, limbs bent through points, shaggy fur.
import {
  blob,
  dark,
  group,
  light,
  line,
  mix,
  oval,
  type Pt,
  points,
  radial,
  ribbon,
  shape,
  soft,
} from './kit.ts'
import { eye, sample, scatter } from './toon.ts'

/** An arm, leg or tail through points given as text, round at both ends. */
export const limb = (at: string, widths: number[], color: string) => {
  const way = points(at)
  return (
    shape(ribbon(way, widths, 20), color) +
    [0, -1]
      .map(i => oval(...(way.at(i)! as [number, number]), widths.at(i)! / 2, widths.at(i)! / 2, color))
      .join('')
  )
}

/** A closed outline of fur: `count` points, every second one a tuft that hangs down a little. */
export const shag = (at: string, tuft: number, count = 90, droop = 0.5) => {
  const pts = points(at),
    way = sample([...pts, pts[0]!], count + 1).slice(0, -1)
  return blob(
    way.map((p, i): Pt => {
      const a = way[(i + count - 1) % count]!,
        b = way[(i + 1) % count]!,
        l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1,
        k = i % 2 ? tuft : 0
      return [
        p[0] + ((b[1] - a[1]) / l) * k,
        p[1] - ((b[0] - a[0]) / l) * k + k * droop,
        i % 2 ? 1 : undefined,
      ]
    }),
  )
}
/** Short strokes of fur in a box. */
export const hairs = (
  seed: number,
  count: number,
  [x, y, w, h]: number[],
  color: string,
  len = 14,
  width = 2.2,
) =>
  scatter(seed, count, r => {
    const a = x! + r() * w!,
      b = y! + r() * h!,
      s = r() * 0.7 - 0.35
    return line(
      `M${a.toFixed(1)} ${b.toFixed(1)}q${(s * len * 0.3).toFixed(1)} ${len / 2} ${(s * len).toFixed(1)} ${len}`,
      r() < 0.5 ? light(color, 0.3) : dark(color, 0.3),
      width,
      'opacity=".6"',
    )
  })

export interface Face {
  skin: string
  /** -1 looks to the left edge, 1 to the right, as far as both eyes show. */
  turn?: number
  look?: [number, number]
  iris?: string
  mouth?: 'smile' | 'laugh' | 'oh' | 'calm'
  brow?: string
}
/** A child's head without hair, 100 high around 0, 0. */
export const kid = ({
  skin,
  turn = 0,
  look = [turn * 0.6, 0],
  iris = '#4a2c34',
  mouth = 'smile',
  brow = '#3a2430',
}: Face) => {
  const t = turn,
    red = '#a8344a',
    side = (s: number) => {
      const x = t * 17 + s * (19 - Math.abs(t) * 2),
        k = s * t > 0 ? 1 - Math.abs(t) * 0.22 : 1
      return (
        group(`translate(${x.toFixed(1)} 2) scale(${k.toFixed(2)} 1)`, eye(0, 0, 11, ...look, iris, 0.66)) +
        line(`M${x - 9 * k} ${-18 - s * t}Q${x} -24 ${x + 9 * k} ${-18 + s * t}`, brow, 4) +
        oval(x + s * 7 * k, 20, 7 * k, 5, '#ff7a7a', 'opacity=".4"')
      )
    }
  const mx = t * 20
  return (
    (Math.abs(t) < 0.9 || t < 0 ? oval(47 - Math.max(0, t) * 6, 8, 7, 10, mix(skin, '#c0505a', 0.15)) : '') +
    (Math.abs(t) < 0.9 || t > 0 ? oval(-47 - Math.min(0, t) * 6, 8, 7, 10, mix(skin, '#c0505a', 0.15)) : '') +
    shape(
      soft(
        `0,-52 34,-42 48,-8 ${45 + t * 2},20 ${25 + t * 6},43 ${t * 8},50 ${-25 + t * 6},43 ${-45 + t * 2},20 -48,-8 -34,-42`,
      ),
      radial(-12, -20, 90, [0, light(skin, 0.25)], [0.6, skin], [1, mix(skin, '#a04a5a', 0.3)]),
    ) +
    side(-1) +
    side(1) +
    line(`M${t * 25 - 3} 15Q${t * 25 + 1} 19 ${t * 25 + 4} 15`, mix(skin, '#a03a44', 0.55), 3) +
    {
      smile: line(`M${mx - 10} 28Q${mx} 37 ${mx + 10} 28`, red, 3.4),
      calm: line(`M${mx - 6} 31Q${mx} 33 ${mx + 6} 31`, red, 3.2),
      oh: oval(mx, 32, 5, 6.4, '#7a2438'),
      laugh:
        shape(soft(`${mx - 13},26! ${mx},29 ${mx + 13},26! ${mx + 7},40 ${mx - 7},40`), '#7a2438') +
        oval(mx, 39, 5, 2.6, '#ff7a84'),
    }[mouth]
  )
}
/** The same head from the side, looking to the right. */
export const profile = ({ skin, iris = '#4a2c34', mouth = 'smile', brow = '#3a2430' }: Face) => {
  const red = '#a8344a'
  return (
    shape(
      soft(
        '0,-52 26,-46 41,-28 44,-10 43,3 50,10 48,16 43,19 45,25 42,29 43,34 38,42 24,48 2,48 -22,38 -40,14 -44,-14 -28,-44',
      ),
      radial(10, -20, 80, [0, light(skin, 0.25)], [0.6, skin], [1, mix(skin, '#a04a5a', 0.3)]),
    ) +
    oval(28, 1, 8, 12, '#ffffff') +
    oval(31, 2, 5.4, 8.6, iris) +
    oval(32.4, -1.6, 2, 2.6, '#ffffff') +
    line('M19-8Q28-14 37-9', brow, 3) +
    line('M17-22Q28-30 38-24', brow, 4) +
    oval(20, 21, 9, 6, '#ff7a7a', 'opacity=".4"') +
    {
      smile: line('M42 29Q35 35 27 28', red, 3.2),
      calm: line('M42 30L33 30.6', red, 3.2),
      oh: oval(39, 31, 4, 5.4, '#7a2438'),
      laugh: shape(soft('43,26! 35,29 24,25! 28,37 38,38'), '#7a2438'),
    }[mouth] +
    oval(-12, 8, 8, 11, mix(skin, '#c0505a', 0.12)) +
    line('M-15 4Q-9 2-9 9', mix(skin, '#a03a44', 0.5), 2.4)
  )
}
