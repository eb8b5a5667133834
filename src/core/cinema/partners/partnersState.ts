import type { CharacterKey } from '../../../resources/translations/characters.en'

export type PersonPhoto = {
  id: number
  /** Numbers of the uncovered parts, 1 to 4. */
  openParts: number[]
  viewed: boolean
  /** Watched towards the next part. */
  videos?: number
}

/** A chat that the player has begun and not ended yet. */
export type PersonChat = {
  /** The place of the photo that it is about, from 0. */
  photoIndex: number
  /** The option chosen at each step so far, 1 to 3. Only the last may be a wrong one. */
  answers: readonly number[]
}

export type CardGamePerson = {
  id: number
  girlImageNumber: number
  name: CharacterKey
  description: CharacterKey
  winDescription: CharacterKey
  available: boolean
  locked?: boolean
  currentLevel: number
  maxLevel: number
  gender?: 'male'
  photos?: PersonPhoto[]
  photosViewed?: boolean
  chatStarted: boolean
  chat?: PersonChat
  premium?: true
  /** Never the partner of the card game's popup. */
  cardGameBlocked?: true
}

export type PartnersRecord = {
  cardGamePersons: CardGamePerson[]
  /** Photo parts that may be uncovered for free. */
  openPhotoAttempts: number
}

export const initialPartners: PartnersRecord = { cardGamePersons: [], openPhotoAttempts: 0 }
