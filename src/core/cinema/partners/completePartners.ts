import type { StoredPerson } from '../storedCinema'
import { cardGamePerson, newPhotos, type PersonChoice } from './cardGamePersons'
import type { CardGamePerson } from './partnersState'

const EMMA = 2
const CATHY = 6
const JAMES = 8
const JOSH = 9
const LILOO = 10
const MATT = 11
const MARI = 5
const MERLIN = 15
const DENI = 13
const LARA = 14

/** Photos that a character got after players had met it. */
const PHOTOS: Record<number, number> = { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1, [CATHY]: 2, [JAMES]: 1 }

/** Characters whose game has grown shorter or longer since. */
const WITH_NEW_LEVELS = [1, EMMA, 3, 4, MARI, CATHY, 7, JOSH]
/** These keep a level beyond the new last one. */
const UNCLAMPED = [EMMA, JOSH]

/** Adds the characters that have joined the game since the list was stored, each at its place. */
export function completePartners(stored: (StoredPerson | null)[], choice: PersonChoice): CardGamePerson[] {
  const persons = [...stored]
  const insert = (id: number, position: () => number) => {
    if (!persons.some(person => person?.id === id)) persons.splice(position(), 0, cardGamePerson(id, choice))
  }
  const behind = (id: number) => () => persons.findIndex(person => person?.id === id) + 1
  const atEnd = () => persons.length
  const beforeLast = () => persons.length - 1

  for (const id of [MARI, CATHY, EMMA, 3, 4, 7]) insert(id, atEnd)
  insert(JAMES, () => 1)
  insert(JOSH, () => 4)
  insert(MATT, behind(JAMES))
  insert(LILOO, () => 3)
  insert(12, beforeLast)
  insert(1, beforeLast)
  if (choice.withPremium) {
    insert(MERLIN, behind(CATHY))
    insert(DENI, behind(LILOO))
    insert(LARA, behind(MARI))
  }
  return persons.filter(person => !!person?.id).map(person => completePerson(person!, choice))
}

function completePerson(stored: StoredPerson, choice: PersonChoice): CardGamePerson {
  const person = { ...stored, chatStarted: stored.chatStarted ?? false } as CardGamePerson
  const missingPhotos = newPhotos(PHOTOS[person.id] ?? 0).slice(person.photos?.length ?? 0)
  if (missingPhotos.length) {
    person.photos = [...(person.photos ?? []), ...missingPhotos]
    person.photosViewed = false
  }
  if (person.photos) person.photos = person.photos.map(photo => ({ ...photo, viewed: photo.viewed ?? false }))

  if (WITH_NEW_LEVELS.includes(person.id)) {
    person.maxLevel = cardGamePerson(person.id, choice).maxLevel
    if (!UNCLAMPED.includes(person.id)) person.currentLevel = Math.min(person.currentLevel, person.maxLevel)
  }
  return person
}

/** The character that the remote configuration wants first changes places with the first. */
export function withFirstPartner(persons: CardGamePerson[], id: number | undefined): CardGamePerson[] {
  const position = persons.findIndex(person => person.id === Number(id))
  if (position < 1) return persons
  const swapped = [...persons]
  swapped[0] = persons[position]
  swapped[position] = persons[0]
  return swapped
}
