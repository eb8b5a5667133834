import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import { changeAt } from '../changeAt'
import type { CinemaState } from '../cinemaState'
import type * as chestsActions from './chestsActions'

export type ChestsAction = ActionsOf<typeof chestsActions>

const PIECES_OF_A_CHEST = 10

export function chestsReducer(cinema: CinemaState, action: ChestsAction): CinemaState {
  const { completedChests, piecesOfChests } = cinema.storeInfo
  const add = (place: number, { chests = 0, pieces = 0 }): CinemaState => ({
    ...cinema,
    storeInfo: {
      completedChests: changeAt(completedChests, place, count => count + chests),
      piecesOfChests: changeAt(piecesOfChests, place, count => count + pieces),
    },
  })
  const setVideosOfEpicChest = (change: (videos: number) => number): CinemaState => ({
    ...cinema,
    chestList: changeAt(cinema.chestList, 0, chest => ({
      ...chest,
      paymentCount: change(chest.paymentCount),
    })),
  })

  switch (action.type) {
    case ActionTypes.ADD_CHEAST_PIECE: {
      const { chestIndex } = action.payload
      const isLastPiece = piecesOfChests[chestIndex] + 1 >= PIECES_OF_A_CHEST
      return add(chestIndex, isLastPiece ? { chests: 1, pieces: 1 - PIECES_OF_A_CHEST } : { pieces: 1 })
    }
    case ActionTypes.OPEN_CHEST: {
      const { chestIndex } = action.payload
      return completedChests[chestIndex] > 0 ? add(chestIndex, { chests: -1 }) : cinema
    }
    case ActionTypes.ADD_CHEST:
      return add(action.payload.chestIndex, { chests: 1 })
    case ActionTypes.SET_EPIC_CHEST_AD_COUNT:
      return setVideosOfEpicChest(videos => videos + 1)
    case ActionTypes.SET_INITIAL_EPIC_CHEST_AD_COUNT:
      return setVideosOfEpicChest(() => action.payload)
    case ActionTypes.SET_EPIC_CHEST_VIDEOS:
      return { ...cinema, epicChestVideos: action.payload }
    default:
      return cinema
  }
}
