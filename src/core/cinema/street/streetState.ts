import { flag, members, whole } from '../../readers'

export type StreetRecord = {
  /** Paying taps left on the cinema's door. */
  tapCountEnable: number
  /** Flips with each return to the street; part of the stored record. */
  updateCinemaAnimation: boolean
  /** Part of the stored record; nothing sets or reads it. The street is locked while works are on. */
  blockedCinemaScroll: boolean
}

export const initialStreet: StreetRecord = {
  tapCountEnable: 0,
  updateCinemaAnimation: false,
  blockedCinemaScroll: false,
}

const storedStreet = members<Omit<StreetRecord, 'blockedCinemaScroll'>>({
  tapCountEnable: whole(),
  updateCinemaAnimation: flag,
})

export const restoreStreet = (stored: unknown): StreetRecord => ({
  ...initialStreet,
  ...storedStreet(stored),
})
