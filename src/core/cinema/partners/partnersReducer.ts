import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type * as partnersActions from './partnersActions'
import type { CardGamePerson } from './partnersState'

export type PartnersAction = ActionsOf<typeof partnersActions>

export function partnersReducer(cinema: CinemaState, action: PartnersAction): CinemaState {
  const persons = cinema.cardGamePersons
  /** Changes one character in place, in a new list of the same records. */
  const change = (id: number, edit: (person: CardGamePerson) => void): CinemaState => {
    for (const person of persons) if (person.id === id) edit(person)
    return { ...cinema, cardGamePersons: [...persons] }
  }

  switch (action.type) {
    case ActionTypes.SET_CARD_GAME_PERSON_AVAILABLE:
      return change(action.payload, person => {
        person.available = true
      })
    case ActionTypes.SET_CARD_GAME_PERSON_UNLOCKED_STATUS:
      return change(action.payload, person => {
        person.locked = false
      })
    case ActionTypes.SET_CARD_GAME_PERSON_LEVEL_DATA:
      return change(action.payload.personId, person => {
        if (action.payload.gameLevel) person.currentLevel = action.payload.gameLevel
      })
    case ActionTypes.SET_CARD_GAME_MAN_ON_FIRST_POSITION: {
      const first = persons.filter(person => person.id === action.payload)
      const others = persons.filter(person => person.id !== action.payload)
      return { ...cinema, cardGamePersons: [...first, ...others] }
    }
    case ActionTypes.SET_CARD_GAME_PERSON_PHOTO_OPEN:
      return change(action.payload.personId, person => {
        person.photos
          ?.find(photo => photo.id === action.payload.photoId)
          ?.openParts.push(action.payload.value)
      })
    case ActionTypes.SET_CARD_GAME_PERSON_PHOTO_VIEWED:
      return change(action.payload.personId, person => {
        person.photosViewed = action.payload.value
      })
    case ActionTypes.SET_CARD_GAME_PERSON_PHOTO_STATUS:
      return change(action.payload.personId, person => {
        const photo = person.photos?.[action.payload.photoIndex]
        if (photo) photo.viewed = action.payload.value
      })
    case ActionTypes.SET_CARD_GAME_PERSON_CHAT_STARTED:
      return change(action.payload.personId, person => {
        person.chatStarted = action.payload.value
      })
    case ActionTypes.SET_CARD_GAME_OPEN_PHOTO_ATTEMPTS:
      return { ...cinema, openPhotoAttempts: action.payload.value }
    default:
      return cinema
  }
}
