import type { ActionsOf } from '../actionsOf'
import type * as wholeCinemaActions from './actions/wholeCinema'
import { type CinemaState, initialCinemaState } from './cinemaState'
import { type BoosterAction, boosters } from './reducers/boosters'
import { type BuildingAction, buildings } from './reducers/buildings'
import { type ChestAction, chests } from './reducers/chests'
import { type PartnerAction, partners } from './reducers/partners'
import { type PosterAction, posters } from './reducers/posters'
import { type RoadAction, road } from './reducers/road'
import { type SafeAction, safe } from './reducers/safe'
import { type StoryLineAction, storyLine } from './reducers/storyLine'
import { type WalletAction, wallet } from './reducers/wallet'
import { type WheelAction, wheels } from './reducers/wheels'

export type CinemaAction =
  | ActionsOf<typeof wholeCinemaActions>
  | BoosterAction
  | BuildingAction
  | ChestAction
  | PartnerAction
  | PosterAction
  | RoadAction
  | SafeAction
  | StoryLineAction
  | WalletAction
  | WheelAction

/** Each concern leaves alone what it does not know, so at most one of them changes the slice. */
const concerns = [wallet, buildings, safe, boosters, posters, road, chests, wheels, partners, storyLine] as ((
  cinema: CinemaState,
  action: CinemaAction,
) => CinemaState)[]

export function cinemaReducer(cinema: CinemaState = initialCinemaState(), action: CinemaAction): CinemaState {
  if (action.type === 'SET_NEW_CINEMA_STATE') return action.payload ?? cinema
  return concerns.reduce((current, concern) => concern(current, action), cinema)
}
