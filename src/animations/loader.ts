import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'

// A film steps through a lit gate and brings six genres in turn; the seventh step shows the first again.
const genres = [
  'loader_rocket',
  'loader_hat',
  'loader_ghost',
  'loader_heart',
  'loader_lens',
  'loader_mask',
] as const
const { frames } = catalogue.loader_en
const pitch = 250
const move = 9
const steps = genres.map((_, step) => Math.round((step * frames) / genres.length))

/** Windows between a genre and the gate after a step: 3 is the furthest to the right, -2 lies out of sight at the left. */
const slot = (genre: number, step: number) => ((genre - step + 2 + 12) % 6) - 2

/** A value for each slot, reached by the moves of the film. */
function bySlot<Value>(genre: number, value: (slot: number) => Value): Track<Value> {
  return steps.flatMap((frame, step) => {
    const [from, to] = [slot(genre, step - 1), slot(genre, step)]
    // From the left end it goes round to the right end, unseen.
    return [
      [frame, value(from), to > from ? 'hold' : 'spring'],
      [frame + move, value(to), 'hold'],
    ] as const
  })
}

const film: LayerTable[] = [
  ...genres.map((picture, genre): LayerTable => {
    const arrival = steps[genre] + move
    return {
      name: picture.replace('loader_', ''),
      picture,
      place: bySlot(genre, at => [375 + at * pitch, 125] as const),
      scale: bySlot(genre, at => (at === 0 ? 112 : 72)),
      opacity: bySlot(genre, at => (at === 0 ? 100 : 60)),
      turn: [
        [arrival, 0, 'soft'],
        [arrival + 5, 9, 'soft'],
        [arrival + 11, -7, 'soft'],
        [arrival + 17, 0],
      ],
    }
  }),
  {
    name: 'film',
    picture: 'loader_strip',
    // Every window looks the same, so the film steps back unseen before each move.
    place: steps.flatMap(frame => [
      [frame, [500, 125], 'spring'] as const,
      [frame + move, [500 - pitch, 125], 'hold'] as const,
    ]),
  },
]

/** The dots light up one after another, three times in a run. */
const dots = [0, 1, 2].map(
  (dot): LayerTable => ({
    name: `dot ${dot + 1}`,
    picture: 'loader_dot',
    place: [526 + dot * 27, 294],
    opacity: [0, 1, 2].flatMap(round => {
      const start = round * 61 + 6 + dot * 11
      return [
        [start, 15, 'out'],
        [start + 5, 100, 'hold'],
        [round * 61 + 50, 100],
        [round * 61 + 57, 15, 'hold'],
      ] as const
    }),
  }),
)

const loader = (caption: 'loader_ru' | 'loader_en' | 'loader_es' | 'loader_id') => () =>
  animation(
    'loader',
    catalogue[caption],
    [
      ...dots,
      { name: 'caption', picture: caption, place: [346, 294] },
      { name: 'gate', picture: 'loader_gate', place: [375, 125] },
      { name: 'fade', picture: 'loader_fade', place: [375, 125] },
      { name: 'strip', scene: ['strip', 750, 250], place: [375, 125], matte: 'fade' },
    ],
    { strip: film },
  )

export default {
  loader_ru: loader('loader_ru'),
  loader_en: loader('loader_en'),
  loader_es: loader('loader_es'),
  loader_id: loader('loader_id'),
} satisfies Documents
