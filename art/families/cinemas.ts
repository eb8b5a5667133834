// The three cinemas of the street as whole buildings, one picture for each building level.
import { building } from '../kit/cinema.ts'
import type { Picture } from '../kit/paint.ts'
import type { Family } from '../workshop/family.ts'

/** In drawing order, bottom first. */
const order = ['wings', 'hall', 'posters', 'roof', 'marquee', 'ticketOffice', 'popcornKiosk', 'lights']
/** What stands at level 1, and what each of the next levels adds. */
const start = ['hall', 'ticketOffice', 'popcornKiosk']
const additions = ['marquee', 'roof', 'wings', 'posters', 'lights']
/** Once everything stands, each further level rebuilds one part in the next, richer style. */
const rebuilt = ['hall', 'wings', 'roof', 'marquee', 'ticketOffice', 'popcornKiosk', 'posters', 'lights']

type Cinema = { levels: number; styles: readonly number[] }
const cinemas: readonly Cinema[] = [
  { levels: 21, styles: [1, 4, 5] },
  { levels: 18, styles: [2, 6, 4] },
  { levels: 16, styles: [3, 1, 5] },
]

function cinema({ styles }: Cinema, level: number): Picture {
  const standing = new Set([...start, ...additions.slice(0, level - 1)])
  const works = Math.max(0, level - 1 - additions.length)
  const rebuilds = (part: string) => {
    const place = rebuilt.indexOf(part)
    return Math.floor((works - place + rebuilt.length - 1) / rebuilt.length)
  }
  return building(
    order
      .filter(part => standing.has(part))
      .map(part => [part, styles[Math.min(rebuilds(part), styles.length - 1)]]),
    350,
  )
}

export default {
  images: Object.fromEntries(
    cinemas.flatMap((kind, index) =>
      Array.from({ length: kind.levels }, (_, i) => [
        `cinema${index + 1}_${i + 1}`,
        () => cinema(kind, i + 1),
      ]),
    ),
  ),
} satisfies Family
