import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type { PosterSlot } from './posterSlot'
import type * as postersActions from './postersActions'

export type PostersAction = ActionsOf<typeof postersActions>

const SLOTS = 3

export function postersReducer(cinema: CinemaState, action: PostersAction): CinemaState {
  const [films, series, cartoons] = cinema.list

  switch (action.type) {
    case ActionTypes.SET_POSTERS:
      action.payload.slice(0, SLOTS).forEach((poster, index) => {
        if (isFree(films.posters[index], action.now))
          films.posters[index] = { isOpen: false, image: poster.img, idOrvika: poster.id_orvika }
      })
      return { ...cinema, list: [films, series, cartoons] }
    case ActionTypes.SET_POSTER_IN_ORVIKA:
      films.posters.forEach((slot, index) => {
        slot.openInOrvika = index === action.payload
      })
      films.posters = [...films.posters]
      return { ...cinema, list: [films, series, cartoons] }
    case ActionTypes.OPENED_BY_ORVIKA: {
      const { start, finish } = action
      const slots = films.posters.map(slot => {
        if (!slot.openInOrvika) return slot
        return slot.isOpen
          ? { ...slot, openInOrvika: false }
          : { ...slot, isOpen: true, openInOrvika: false, start, finish }
      })
      // The visit itself is rewarded too, until the next upgrade.
      const rewarded = {
        ...films,
        posters: slots,
        cashierProfit: films.cashierProfit + 10,
        kioskProfit: films.kioskProfit + 10,
      }
      return { ...cinema, list: [rewarded, series, cartoons] }
    }
    case ActionTypes.OPEN_POSTERS:
      films.isOpenPoster = true
      return { ...cinema, list: [films, series, cartoons] }
    default:
      return cinema
  }
}

/** May the slot take a poster of the current list? */
function isFree(slot: PosterSlot | undefined, now: number) {
  if (!slot || (!slot.isOpen && !slot.openInOrvika)) return true
  return slot.finish !== undefined && slot.finish < now
}
