import type { FilmsCinema } from './buildings/buildingsState'
import type { CinemaState } from './cinemaState'
import type { CardGamePerson, PersonPhoto } from './partners/partnersState'

export type StoredPerson = Omit<CardGamePerson, 'chatStarted' | 'photos'> & {
  chatStarted?: boolean
  photos?: (Omit<PersonPhoto, 'viewed'> & { viewed?: boolean })[]
}

/** The four wheels of an earlier version, in the order of today, with other closed sectors. */
export type OldWheel = Pick<
  CinemaState['fortuneWheelsInfoV2'][number],
  'attempts' | 'isOpen' | 'closedSectors'
>

/** The cinema as any version of the game may have stored it: each member can be missing. */
export type StoredCinema = Partial<Omit<CinemaState, 'list' | 'cardGamePersons'>> & {
  list?: (Partial<FilmsCinema> | undefined)[]
  cardGamePersons?: (StoredPerson | null)[]
  fortuneWheelsInfo?: OldWheel[]
  /** Spins of the main wheel, from the time when there was no other. */
  fortuneAttemps?: number
}

/** The members that a record really has: null and nothing count as missing. */
export const present = <Kept extends object>(record: Kept | null | undefined): Partial<Kept> =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => value != null)) as Partial<Kept>

/** A stored list that holds something, or null. */
export const filledList = <Item>(list: Item[] | null | undefined): Item[] | null =>
  Array.isArray(list) && list.length ? list : null
