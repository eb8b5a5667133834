/*
 * Puts the reducers of the single concerns together into one reducer for the whole cinema slice.
 * An action passes through all of them in a row, each receiving the state that the one before
 * returned. The exception is the action that replaces the whole slice, which is answered before
 * any concern sees it.
 */
import type { ActionsOf } from '../actionsOf'
import { ActionTypes } from '../actionTypes'
import { type BoostersAction, boostersReducer } from './boosters/boostersReducer'
import { type BuildingsAction, buildingsReducer } from './buildings/buildingsReducer'
import { type ChestsAction, chestsReducer } from './chests/chestsReducer'
import { type CinemaState, initialCinemaState } from './cinemaState'
import { type PartnersAction, partnersReducer } from './partners/partnersReducer'
import { type PostersAction, postersReducer } from './posters/postersReducer'
import { type RoadAction, roadReducer } from './road/roadReducer'
import { type SafeAction, safeReducer } from './safe/safeReducer'
import type * as wholeCinemaActions from './setNewCinemaState'
import { type StoryAction, storyReducer } from './story/storyReducer'
import { type StreetAction, streetReducer } from './street/streetReducer'
import { type WalletAction, walletReducer } from './wallet/walletReducer'
import { type WheelsAction, wheelsReducer } from './wheels/wheelsReducer'

/**
 * A new concern has to join both this union and `concerns`: the cast there keeps the compiler from
 * noticing one that is missing from the list.
 */
export type CinemaAction =
  | ActionsOf<typeof wholeCinemaActions>
  | BoostersAction
  | BuildingsAction
  | ChestsAction
  | PartnersAction
  | PostersAction
  | RoadAction
  | SafeAction
  | StoryAction
  | StreetAction
  | WalletAction
  | WheelsAction

/** Each concern leaves alone what it does not know, so at most one of them changes the slice. */
const concerns = [
  boostersReducer,
  buildingsReducer,
  chestsReducer,
  partnersReducer,
  postersReducer,
  roadReducer,
  safeReducer,
  storyReducer,
  streetReducer,
  walletReducer,
  wheelsReducer,
] as ((cinema: CinemaState, action: CinemaAction) => CinemaState)[]

export function cinemaReducer(cinema: CinemaState = initialCinemaState, action: CinemaAction): CinemaState {
  // Without a payload the current state stays.
  if (action.type === ActionTypes.SET_NEW_CINEMA_STATE) return action.payload ?? cinema
  // The fold starts with `cinema` itself, so an action that no concern knows gives back the same
  // object.
  return concerns.reduce((current, concern) => concern(current, action), cinema)
}
