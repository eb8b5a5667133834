import { animation, type LayerTable, type Pair, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

// The badge builds up, its number steps up by two, and it leaves for the button at the right edge. Places are offsets
// from the badge's middle.

/** Appears from `from` on, and leaves with the badge. */
const shown = (from: number, until: number): Track<number> => ({ [from]: 0, [until]: 100, 67: 100, 88: 0 })

/** They fly off as the number changes: where to, and how large. */
const sparks = [
  [-104, -62, 150],
  [-66, -112, 110],
  [4, -128, 170],
  [78, -108, 120],
  [112, -58, 160],
  [122, 12, 100],
  [-112, 6, 120],
] as const

type Multiplier = 4 | 6 | 8 | 10 | 12 | 14 | 16 | 18
function boost(to: Multiplier): LayerTable[] {
  const from = to - 2
  const [isWide, wasWide] = [to > 9, from > 9]
  const timesSign: Track<Pair> =
    isWide === wasWide ? [isWide ? -42.5 : -23.5, -19.774] : { 24: [-26.5, -19.774], 29: [-42.5, -19.774] }
  const part = (name: string, picture: PictureName, moves: Partial<LayerTable>): LayerTable => ({
    name,
    picture,
    parent: 'badge',
    ...moves,
  })
  return [
    { name: 'badge', place: { 67: [375, 150], 84: [701, 150] }, scale: { 67: 100, 84: 30 }, opacity: 0 },
    part('play sign', 'boost_0', {
      place: { 10: [5.499, 89.5], 16: [5.499, 68.501], 20: [5.499, 79.5] },
      opacity: shown(10, 20),
    }),
    part('label', 'boost_1', {
      place: { 4: [5.499, 49.5], 10: [5.499, 28.501], 14: [5.499, 39.5] },
      opacity: shown(4, 14),
    }),
    // Carries nothing yet: a place for a sign below the badge.
    { name: 'spare', parent: 'badge', place: [0, 15], opacity: 0 },
    ...sparks.map(
      ([x, y, size], i): LayerTable =>
        part(`spark ${i + 1}`, 'dollars_spark', {
          place: [
            [27, [6, -24], 'out'],
            [46, [x, y]],
          ],
          turn: { 27: 0, 46: 140 },
          scale: { 27: 0, 31: size, 38: size, 46: 0 },
        }),
    ),
    part('new number', `boost_n${to}`, {
      joint: isWide ? [43.846, 51.915] : [20.719, 50.917],
      place: [22.312, 2.5],
      scale: { 29: 120, 34: 100, 39: 120 },
      opacity: shown(28, 29),
    }),
    part('old number', `boost_n${from}` as PictureName, {
      joint: wasWide ? [47.484, 52.102] : [22.438, 51.1],
      place: [23.25, 2.6],
      scale: { 24: 100, 29: 120 },
      opacity: { 9: 0, 24: 100, 28: 100, 29: 0 },
    }),
    part('times sign', 'boost_4', { place: timesSign, opacity: shown(9, 24) }),
    // Twice, so that the number stands out from the notes.
    part('shadow', 'boost_5', { place: [3.499, 1.5], opacity: shown(9, 21) }),
    part('shadow again', 'boost_5', { place: [3.499, 1.5], opacity: shown(9, 21) }),
    part('right dollars', 'boost_6', {
      place: { 14: [25.499, -7.5], 21: [35.499, -17.5] },
      opacity: shown(14, 21),
    }),
    part('top dollars', 'boost_7', {
      place: { 10: [4.499, -18.5], 17: [4.499, -31.5] },
      opacity: shown(10, 17),
    }),
    part('left dollars', 'boost_8', {
      place: { 6: [-15.501, -7.5], 13: [-25.501, -17.5] },
      opacity: shown(6, 13),
    }),
    part('plate', 'boost_9', {
      place: { 5: [3.736, 24.434], 13: [3.736, -10.01], 18: [3.736, 4.434] },
      opacity: shown(5, 18),
    }),
    part('rays', 'boost_10', {
      place: [2.925, 6.623],
      scale: { 7: 0, 15: 100 },
      turn: { 0: 0, 88: 90 },
      opacity: { 67: 100, 88: 0 },
    }),
    part('glow', 'boost_11', {
      place: [2.359, -1.377],
      scale: { 0: 0, 9: 100 },
      opacity: { 67: 100, 88: 0 },
    }),
  ]
}
const boosted = (to: Multiplier) => () => animation('booster', catalogue[`boost${to}x`], boost(to))

export default {
  boost4x: boosted(4),
  boost6x: boosted(6),
  boost8x: boosted(8),
  boost10x: boosted(10),
  boost12x: boosted(12),
  boost14x: boosted(14),
  boost16x: boosted(16),
  boost18x: boosted(18),
} satisfies Documents
