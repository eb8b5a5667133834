export type PersonPhoto = {
  id: number
  /** Numbers of the uncovered parts, 1 to 4. */
  openParts: number[]
  viewed: boolean
}

export type CardGamePerson = {
  id: number
  girlImageNumber: number
  /** Keys of texts. */
  name: string
  description: string
  winDescription: string
  available: boolean
  locked?: boolean
  currentLevel: number
  maxLevel: number
  gender?: 'male'
  photos?: PersonPhoto[]
  photosViewed?: boolean
  chatStarted: boolean
  premium?: true
  /** Never the partner of the card game's popup. */
  cardGameBlocked?: true
}

export type PartnersState = {
  cardGamePersons: CardGamePerson[]
  /** Photo parts that may be uncovered for free. */
  openPhotoAttempts: number
}

export const initialPartners: PartnersState = { cardGamePersons: [], openPhotoAttempts: 0 }
