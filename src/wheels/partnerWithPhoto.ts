import { PARTS } from '../cardgame/photos/parts'
import type { CardGamePerson } from '../core/cinema/partners/partnersState'

/** These come first, as long as nobody has looked at their first photograph. */
const FAVOURITES = ['jessica', 'cathy']

/** The partner whose photograph a free attempt points to; none when all are uncovered. */
export function partnerWithPhoto(persons: readonly CardGamePerson[]): CardGamePerson | undefined {
  const hasPhoto = (parts: number) => (person: CardGamePerson) =>
    !!person.photos?.some(({ openParts }) => openParts.length < parts)
  return (
    FAVOURITES.map(name => persons.find(person => person.name === name)).find(
      favourite => favourite?.photos?.[0]?.openParts.length === 0,
    ) ??
    persons.findLast(hasPhoto(1)) ??
    persons.findLast(hasPhoto(PARTS))
  )
}
