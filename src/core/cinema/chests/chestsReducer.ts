import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type * as chestsActions from './chestsActions'

export type ChestsAction = ActionsOf<typeof chestsActions>

const PIECES_OF_A_CHEST = 10

export function chestsReducer(cinema: CinemaState, action: ChestsAction): CinemaState {
  const { completedChests, piecesOfChests } = cinema.storeInfo
  const counted = (): CinemaState => ({
    ...cinema,
    storeInfo: { completedChests: [...completedChests], piecesOfChests: [...piecesOfChests] },
  })
  const [epicChest] = cinema.chestList

  switch (action.type) {
    case ActionTypes.ADD_CHEAST_PIECE: {
      const { chestIndex } = action.payload
      piecesOfChests[chestIndex] += 1
      if (piecesOfChests[chestIndex] >= PIECES_OF_A_CHEST) {
        piecesOfChests[chestIndex] -= PIECES_OF_A_CHEST
        completedChests[chestIndex] += 1
      }
      return counted()
    }
    case ActionTypes.OPEN_CHEST:
      if (completedChests[action.payload.chestIndex] > 0) completedChests[action.payload.chestIndex] -= 1
      return counted()
    case ActionTypes.ADD_CHEST:
      completedChests[action.payload.chestIndex] += 1
      return counted()
    case ActionTypes.SET_EPIC_CHEST_AD_COUNT:
      epicChest.paymentCount += 1
      return { ...cinema, chestList: [...cinema.chestList] }
    case ActionTypes.SET_INITIAL_EPIC_CHEST_AD_COUNT:
      epicChest.paymentCount = action.payload
      return { ...cinema, chestList: [...cinema.chestList] }
    default:
      return cinema
  }
}
