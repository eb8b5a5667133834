/*
 * Applies the partner actions to the cinema state without altering the old one. Most cases go
 * through one helper that copies the list and the character with the given id; the others reorder
 * the list, set the count of free photo parts or hand the state back as it is. Photos are found by
 * id too, except where an action gives their place.
 */
import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import { changeAt } from '../changeAt'
import type { CinemaState } from '../cinemaState'
import type * as partnersActions from './partnersActions'
import type { CardGamePerson } from './partnersState'

export type PartnersAction = ActionsOf<typeof partnersActions>

export function partnersReducer(cinema: CinemaState, action: PartnersAction): CinemaState {
  const persons = cinema.cardGamePersons
  // `changes` gets the current character, so a new value can build on the old one. An id that
  // nobody has changes no character, though the state and its list are still new objects.
  const change = (id: number, changes: (person: CardGamePerson) => Partial<CardGamePerson>): CinemaState => ({
    ...cinema,
    cardGamePersons: persons.map(person => (person.id === id ? { ...person, ...changes(person) } : person)),
  })

  switch (action.type) {
    case ActionTypes.SET_CARD_GAME_PERSON_AVAILABLE:
      return change(action.payload, () => ({ available: true }))
    case ActionTypes.SET_CARD_GAME_PERSON_UNLOCKED_STATUS:
      return change(action.payload, () => ({ locked: false }))
    case ActionTypes.SET_CARD_GAME_PERSON_LEVEL_DATA: {
      const { personId, gameLevel } = action.payload
      // Level 0 is ignored: the same state object comes back.
      return gameLevel ? change(personId, () => ({ currentLevel: gameLevel })) : cinema
    }
    case ActionTypes.SET_CARD_GAME_MAN_ON_FIRST_POSITION: {
      // The others keep their order: moving 3 in 1, 2, 3 gives 3, 1, 2. An unknown id leaves the
      // order as it was.
      const first = persons.filter(person => person.id === action.payload)
      const others = persons.filter(person => person.id !== action.payload)
      return { ...cinema, cardGamePersons: [...first, ...others] }
    }
    case ActionTypes.SET_CARD_GAME_PERSON_PHOTO_OPEN: {
      const { personId, photoId, value: part } = action.payload
      return change(personId, ({ photos }) => ({
        photos: photos?.map(photo =>
          photo.id === photoId ? { ...photo, openParts: [...photo.openParts, part] } : photo,
        ),
      }))
    }
    case ActionTypes.SET_CARD_GAME_PERSON_PHOTO_VIDEOS: {
      const { personId, photoId, videos } = action.payload
      return change(personId, ({ photos }) => ({
        photos: photos?.map(photo => (photo.id === photoId ? { ...photo, videos } : photo)),
      }))
    }
    case ActionTypes.SET_CARD_GAME_PERSON_PHOTO_VIEWED:
      return change(action.payload.personId, () => ({ photosViewed: action.payload.value }))
    case ActionTypes.SET_CARD_GAME_PERSON_PHOTO_STATUS: {
      // A place from 0, not an id: among photos with the ids 1 and 2, place 1 is photo 2.
      const { personId, photoIndex, value: viewed } = action.payload
      return change(personId, ({ photos = [] }) => ({
        photos: changeAt(photos, photoIndex, photo => ({ ...photo, viewed })),
      }))
    }
    case ActionTypes.SET_CARD_GAME_PERSON_CHAT_STARTED:
      return change(action.payload.personId, () => ({ chatStarted: action.payload.value }))
    case ActionTypes.SET_CARD_GAME_PERSON_CHAT:
      // The optional field takes no null, so a chat that is over is held as undefined.
      return change(action.payload.personId, () => ({ chat: action.payload.chat ?? undefined }))
    case ActionTypes.SET_CARD_GAME_OPEN_PHOTO_ATTEMPTS:
      return { ...cinema, openPhotoAttempts: action.payload.value }
    default:
      return cinema
  }
}
