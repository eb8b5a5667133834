import { animation, type LayerTable } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

// Figures of the films take turns: each slides in, brakes, waits a moment and makes room for the next.

/** The hero who sets off at frame `enters`. */
const parade = (enters: number): Partial<LayerTable> => ({
  opacity: { [enters]: 0, [enters + 4]: 100, [enters + 28]: 100, [enters + 32]: 0 },
  place: {
    [enters]: [123, 134],
    [enters + 10]: [377, 134],
    [enters + 12]: [385, 134],
    [enters + 14]: [373.4, 134],
    [enters + 28]: [377, 134],
    [enters + 32]: [625, 134],
  },
  turn: { [enters + 10]: 0, [enters + 12]: 5, [enters + 14]: 0, [enters + 28]: 0, [enters + 32]: 10 },
})

/** The last hero also stands there at the start, so that a repeat joins. */
const last: Partial<LayerTable> = {
  opacity: { 5: 100, 9: 0, 157: 0, 161: 100 },
  place: {
    5: [377, 134],
    9: [625, 134],
    157: [123, 134],
    167: [377, 134],
    169: [385, 134],
    171: [373.4, 134],
  },
  turn: { 5: 0, 9: 10, 167: 0, 169: 5, 171: 0 },
}

/** Front to back, with the number of the picture. */
const heroes = [
  [4, 'seventh', parade(135)],
  [5, 'fourth', parade(67)],
  [6, 'fifth', parade(90)],
  [7, 'sixth', parade(113)],
  [8, 'third', parade(45)],
  [9, 'second', parade(23)],
  [10, 'first', parade(0)],
  [11, 'eighth', last],
] as const

/** A dot of the caption comes on at these frames, for a little over a second. */
const flashes = (...starts: number[]) =>
  Object.fromEntries(
    starts.flatMap(on => [
      [on, 0],
      [on + 1, 100],
      [on + 29, 100],
      [on + 30, 0],
    ]),
  )
const dots = [flashes(25, 83, 140), flashes(18, 76, 133), flashes(12, 69, 126)]

type Language = 'ru' | 'en' | 'es' | 'id'
function loader(language: Language): LayerTable[] {
  const caption = ({ ru: [315, 296], en: [307, 294], es: [315, 296], id: [315, 276] } as const)[language]
  const dotsAt = language === 'en' ? [499, 471, 445] : [523, 495, 469]
  const picture = (number: number) => `loader_${language === 'ru' ? 'ru' : 'en'}_${number}` as PictureName
  return [
    ...dots.map(
      (opacity, i): LayerTable => ({
        name: `dot ${3 - i}`,
        picture: picture(i),
        place: [dotsAt[i], 300],
        opacity,
      }),
    ),
    { name: 'caption', picture: `loader_${language}_3`, place: caption },
    ...heroes.map(
      ([number, name, moves]): LayerTable => ({
        name: `${name} hero`,
        picture: picture(number),
        // Two are cut closer than the others and stand a little further left.
        ...((number === 4 || number === 8) && { joint: [98, 97.5] }),
        ...moves,
      }),
    ),
  ]
}

export default {
  loader_ru: () => animation('loader', catalogue.loader_ru, loader('ru')),
  loader_en: () => animation('loader', catalogue.loader_en, loader('en')),
  loader_es: () => animation('loader', catalogue.loader_es, loader('es')),
  loader_id: () => animation('loader', catalogue.loader_id, loader('id')),
} satisfies Documents
