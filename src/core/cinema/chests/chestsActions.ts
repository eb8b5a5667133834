import { ActionTypes } from '../../actionTypes'

// Chests of the shop: 0 epic, 1 legendary, 2 premium upgrade.

/** Ten pieces make a chest. */
export const addPieceOfChest = (chestIndex: number) => ({
  type: ActionTypes.ADD_CHEAST_PIECE,
  payload: { chestIndex },
})

export const openChest = (chestIndex: number) => ({ type: ActionTypes.OPEN_CHEST, payload: { chestIndex } })

export const addChest = (chestIndex: number) => ({ type: ActionTypes.ADD_CHEST, payload: { chestIndex } })

/** The epic chest asks for one video more. */
export const incrementEpicChestAdCount = () => ({ type: ActionTypes.SET_EPIC_CHEST_AD_COUNT })

export const setInitialEpicChestAdCount = (count: number) => ({
  type: ActionTypes.SET_INITIAL_EPIC_CHEST_AD_COUNT,
  payload: count,
})

/** Videos that the player has watched towards the next epic chest. */
export const setEpicChestVideos = (count: number) => ({
  type: ActionTypes.SET_EPIC_CHEST_VIDEOS,
  payload: count,
})
