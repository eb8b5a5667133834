/*
 * Keeps the poster slots, which belong to the first cinema of the list. A new film list fills the
 * free slots; choosing a poster marks its slot, and the return from the Orvika app opens the
 * marked one, so the mark must be set before that.
 */
import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import { changeCinema } from '../buildings/changeCinema'
import type { CinemaState } from '../cinemaState'
import type { PosterSlot } from './posterSlot'
import type * as postersActions from './postersActions'

export type PostersAction = ActionsOf<typeof postersActions>

const SLOTS = 3

export function postersReducer(cinema: CinemaState, action: PostersAction): CinemaState {
  const [films] = cinema.list

  switch (action.type) {
    case ActionTypes.SET_POSTERS: {
      const posters = action.payload.slice(0, SLOTS).map((poster, index) => {
        // Undefined while fewer slots exist, which counts as free.
        const slot = films.posters[index]
        return isFree(slot, action.now)
          ? { isOpen: false, image: poster.img, idOrvika: poster.id_orvika }
          : slot
      })
      // A list of two films leaves the third slot untouched.
      return changeCinema(cinema, 0, { posters: [...posters, ...films.posters.slice(posters.length)] })
    }
    case ActionTypes.SET_POSTER_IN_ORVIKA:
      // Marking one slot clears the mark on the others, which keeps it to one at most.
      return changeCinema(cinema, 0, {
        posters: films.posters.map((slot, index) => ({ ...slot, openInOrvika: index === action.payload })),
      })
    case ActionTypes.OPENED_BY_ORVIKA: {
      const { start, finish } = action
      return changeCinema(cinema, 0, {
        posters: films.posters.map(slot => {
          // A marked slot that is open already only loses its mark; its times are not extended.
          if (!slot.openInOrvika) return slot
          return slot.isOpen
            ? { ...slot, openInOrvika: false }
            : { ...slot, isOpen: true, openInOrvika: false, start, finish }
        }),
        // The visit itself is rewarded too, until the next upgrade.
        cashierProfit: films.cashierProfit + 10,
        kioskProfit: films.kioskProfit + 10,
      })
    }
    case ActionTypes.OPEN_POSTERS:
      return changeCinema(cinema, 0, { isOpenPoster: true })
    default:
      return cinema
  }
}

/** May the slot take a poster of the current list? */
function isFree(slot: PosterSlot | undefined, now: number) {
  // A closed slot that waits for the visit is held, so the chosen poster is not exchanged
  // meanwhile.
  if (!slot || (!slot.isOpen && !slot.openInOrvika)) return true
  return slot.finish !== undefined && slot.finish < now
}
