// What all partners do alike: they blink, smile, breathe, and start and end their moves gently.
import type { LayerTable, Pair } from '../builder'
import { pictureFrame } from '../pictures'

export type PartnerLayer = LayerTable & {
  /** Closed lids: the frames on which they begin to fall; a pair keeps them shut until its second frame. */
  blinks?: readonly (number | Pair)[]
  /** An open mouth: since when and until when it is seen. It may be seen where the loop starts again. */
  smiles?: Pair
  /** The trunk, which rises a little with each breath. */
  breathes?: true
  /** Steam, which rises and fades again and again. */
  steams?: true
}

/** Frames from one breath to the next, about. */
const BREATH = 110

/** Lids fall from their upper edge and rise again: faded in, they would leave two pairs of eyes. */
function lids(blinks: NonNullable<PartnerLayer['blinks']>): Pick<LayerTable, 'opacity' | 'scale'> {
  const times = blinks.map(blink => (typeof blink === 'number' ? ([blink, blink + 4] as const) : blink))
  return {
    opacity: [
      [0, 0, 'hold'],
      ...times.flatMap(([from, until]) => [[from, 100, 'hold'] as const, [until + 3, 0, 'hold'] as const]),
    ],
    scale: [
      [0, [100, 100], 'hold'],
      ...times.flatMap(([from, until]) => [
        [from, [100, 62], 'out'] as const,
        [from + 2, [100, 100], 'hold'] as const,
        [until, [100, 100], 'in'] as const,
        [until + 3, [100, 62], 'hold'] as const,
      ]),
      [times.at(-1)![1] + 4, [100, 100]],
    ],
  }
}

/** The mouth opens downwards over the closed one. */
function mouth([from, until]: Pair): Pick<LayerTable, 'opacity' | 'scale'> {
  const isSeenFirst = from > until
  const opens = [
    [from, [100, 60], 'out'],
    [from + 6, [100, 100], 'hold'],
  ] as const
  const closes = [
    [until, [100, 100], 'soft'],
    [until + 6, [100, 60], 'hold'],
  ] as const
  return {
    opacity: isSeenFirst
      ? [
          [0, 100, 'hold'],
          [until + 6, 0, 'hold'],
          [from, 100, 'hold'],
        ]
      : [
          [0, 0, 'hold'],
          [from, 100, 'hold'],
          [until + 6, 0, 'hold'],
        ],
    scale: isSeenFirst ? [...closes, ...opens] : [...opens, ...closes],
  }
}

function breaths(frames: number): NonNullable<LayerTable['scale']> {
  const count = Math.round(frames / BREATH)
  const half = frames / count / 2
  return Array.from({ length: 2 * count + 1 }, (_, index) => [
    Math.floor(index * half),
    index % 2 ? [100.4, 101] : [100, 100],
    'soft',
  ])
}

/** Frames that a wisp of steam lasts, about. */
const WISP = 72

function wisps([x, y]: Pair, frames: number): Pick<LayerTable, 'place' | 'opacity'> {
  const count = Math.round(frames / WISP)
  const starts = Array.from({ length: count }, (_, index) => Math.floor((index * frames) / count))
  const length = Math.floor(frames / count) - 1
  return {
    place: [
      ...starts.flatMap(start => [
        [start, [x, y + 10], 'even'] as const,
        [start + length, [x + 4, y - 16], 'hold'] as const,
      ]),
      [frames, [x, y + 10]],
    ],
    opacity: starts.flatMap(start => [
      [start, 0, 'soft'] as const,
      [start + length * 0.4, 75, 'soft'] as const,
      [start + length, 0, 'hold'] as const,
    ]),
  }
}

/** The layers of a partner's document, which lasts `frames`. */
export const act = (layers: PartnerLayer[], frames: number): LayerTable[] =>
  layers.map(({ blinks, smiles, breathes, steams, ...layer }) => {
    const moves = { ease: 'flow' as const, ...layer }
    if (breathes) return { ...moves, scale: breaths(frames) }
    if (steams) return { ...moves, ...wisps(layer.place as Pair, frames) }
    if (!layer.picture || (!blinks && !smiles)) return moves
    // Lids hang from their upper edge, lips from a point above their middle.
    const [width, height] = pictureFrame(layer.picture)
    const [x, y] = layer.place as Pair
    const hinge = (blinks ? 0.5 : 0.3) * height
    return {
      ...moves,
      joint: [width / 2, height / 2 - hinge],
      place: [x, y - hinge],
      ...(blinks ? lids(blinks) : mouth(smiles!)),
    }
  })
