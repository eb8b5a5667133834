/*
 * Holds the table of built-in characters and turns its short entries into full records for the
 * game. New players get the whole list in table order, while `completePartners` fetches single
 * characters and missing photos for lists already stored. Both ways go through `toCardGamePerson`,
 * so a character looks the same however it joins.
 */
import type { CharacterKey } from '../../../resources/translations/characters.en'
import type { CardGamePerson } from './partnersState'

/** What the remote configuration decides about the characters. */
export type PersonChoice = {
  /**
   * Affects the whole list only; `cardGamePerson` finds a premium character without it.
   */
  withPremium: boolean
  /** Characters that are otherwise offered for money are there from the start. */
  allAvailable: boolean
}

/** Whoever has a description also has a name. */
type PersonName = {
  /**
   * `emmaDescription` gives `emma`; a key without that ending gives `never` and drops out of the
   * union.
   */
  [Key in CharacterKey]: Key extends `${infer Name}Description` ? Name : never
}[CharacterKey]

type BuiltInPerson = {
  id: number
  name: PersonName
  /**
   * `'configured'` takes its value from `allAvailable`.
   */
  available: boolean | 'configured'
  maxLevel?: number
  /**
   * How many photos to make; without it the record has no photo fields at all.
   */
  photos?: number
} & Pick<CardGamePerson, 'gender' | 'locked' | 'premium'>

/**
 * Stored lists are matched by `id`, so an id must not change or be used again.
 */
const builtInPersons: BuiltInPerson[] = [
  { id: 2, name: 'emma', available: true, photos: 1 },
  { id: 6, name: 'cathy', available: true, photos: 2 },
  { id: 15, name: 'merlin', available: true, photos: 2, premium: true },
  { id: 8, name: 'james', available: true, photos: 1, gender: 'male' },
  { id: 10, name: 'liloo', available: true },
  { id: 13, name: 'deni', available: true, photos: 2, premium: true },
  { id: 12, name: 'melissa', available: 'configured' },
  { id: 11, name: 'matt', available: 'configured', gender: 'male' },
  { id: 5, name: 'mari', available: 'configured', photos: 1 },
  { id: 14, name: 'lara', available: true, photos: 2, premium: true },
  { id: 3, name: 'chris', available: 'configured', photos: 1 },
  { id: 4, name: 'jane', available: 'configured', photos: 1 },
  { id: 1, name: 'jessica', available: 'configured', photos: 1, maxLevel: 7 },
  { id: 9, name: 'josh', available: 'configured', gender: 'male', maxLevel: 12 },
  { id: 7, name: 'mia', available: false, locked: true, maxLevel: 6 },
]

/** The characters in the order in which a new player meets them; every call makes new records. */
export const cardGamePersons = (choice: PersonChoice): CardGamePerson[] =>
  builtInPersons
    .filter(person => choice.withPremium || !person.premium)
    .map(person => toCardGamePerson(person, choice))

/**
 * The id has to be in the table, otherwise reading the entry throws.
 */
export const cardGamePerson = (id: number, choice: PersonChoice): CardGamePerson =>
  toCardGamePerson(builtInPersons.find(person => person.id === id)!, choice)

/** James, whom women meet first. */
export const FIRST_MAN = 8

export const personIds = builtInPersons.map(({ id }) => id)

/**
 * Photo ids count from 1, so `newPhotos(2).slice(1)` is the photo with id 2 for someone who has
 * the first.
 */
const newPhotos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1, openParts: [], viewed: false }))

const toCardGamePerson = (
  { id, name, available, maxLevel = 10, photos, premium, ...rest }: BuiltInPerson,
  { allAvailable }: PersonChoice,
): CardGamePerson => ({
  id,
  girlImageNumber: id,
  name,
  description: `${name}Description`,
  winDescription: `${name}WinText`,
  available: available === 'configured' ? allAvailable : available,
  currentLevel: 1,
  maxLevel,
  chatStarted: false,
  ...rest,
  ...(photos && { photos: newPhotos(photos), photosViewed: false }),
  ...(premium && { premium, cardGameBlocked: premium }),
})
