import { ActionTypes } from '../../actionTypes'
import { callApi } from '../../api/apiCall'
import type { CardGameReport, PhotoReport } from '../../protocol'
import type { PersonChat } from './partnersState'

// The characters of the card game, found by their id.

export const setCardGamePersonAvailable = (id: number) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_AVAILABLE,
  payload: id,
})

export const setCardGamePersonUnlocked = (id: number) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_UNLOCKED_STATUS,
  payload: id,
})

export const setCardGamePersonLevelData = (personId: number, gameLevel: number) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_LEVEL_DATA,
  payload: { personId, gameLevel },
})

export const setManOnFirstPositionInCardGame = (id: number) => ({
  type: ActionTypes.SET_CARD_GAME_MAN_ON_FIRST_POSITION,
  payload: id,
})

/** Uncovers a part, 1 to 4, of a photo. */
export const setCardGamePersonPhotoOpen = (personId: number, photoId: number, part: number) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_PHOTO_OPEN,
  payload: { personId, photoId, value: part },
})

/** Videos watched towards the next part of a photo. */
export const setCardGamePersonPhotoVideos = (personId: number, photoId: number, videos: number) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_PHOTO_VIDEOS,
  payload: { personId, photoId, videos },
})

export const setCardGamePersonPhotoViewed = (personId: number, value: boolean) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_PHOTO_VIEWED,
  payload: { personId, value },
})

/** The messenger has begun the conversation that leads to the photo at this place. */
export const setCardGamePersonPhotoStatus = (personId: number, photoIndex: number, value: boolean) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_PHOTO_STATUS,
  payload: { personId, photoIndex, value },
})

export const setCardGamePersonChatStarted = (personId: number, value: boolean) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_CHAT_STARTED,
  payload: { personId, value },
})

/** How far the chat with a partner has come; null: it is over. */
export const setCardGamePersonChat = (personId: number, chat: PersonChat | null) => ({
  type: ActionTypes.SET_CARD_GAME_PERSON_CHAT,
  payload: { personId, chat },
})

/** The new number of photo parts that may be uncovered for free. */
export const setCardGameOpenPhotoAttempts = (value: number) => ({
  type: ActionTypes.SET_CARD_GAME_OPEN_PHOTO_ATTEMPTS,
  payload: { value },
})

export const sendCardGameInfo = (data: CardGameReport) =>
  callApi({ endpoint: 'api/v1/girls_end', method: 'post', data })

export const sendCardGamePersonPhotoInfo = (data: PhotoReport) =>
  callApi({ endpoint: 'api/v1/girls_photos', method: 'post', data })
