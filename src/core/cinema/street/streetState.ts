import { flag, members, whole } from '../../readers'

export type StreetState = {
  /** Paying taps left on the cinema's door. */
  tapCountEnable: number
  /** Flips with each return to the street; part of the stored record. */
  updateCinemaAnimation: boolean
  blockedCinemaScroll: boolean
}

export const initialStreet: StreetState = {
  tapCountEnable: 0,
  updateCinemaAnimation: false,
  blockedCinemaScroll: false,
}

const storedStreet = members<Omit<StreetState, 'blockedCinemaScroll'>>({
  tapCountEnable: whole(),
  updateCinemaAnimation: flag,
})

export const restoreStreet = (stored: unknown): StreetState => ({ ...initialStreet, ...storedStreet(stored) })
