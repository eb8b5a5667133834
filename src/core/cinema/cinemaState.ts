import { type BoostersState, initialBoosters } from './boosters/boostersState'
import { type BuildingsState, initialBuildings } from './buildings/buildingsState'
import { type ChestsState, initialChests } from './chests/chestsState'
import { initialPartners, type PartnersState } from './partners/partnersState'
import { initialSafe, type SafeState } from './safe/safeState'
import { initialStory, type StoryState } from './story/storyState'
import { initialStreet, type StreetState } from './street/streetState'
import { initialWallet, type WalletState } from './wallet/walletState'
import { initialWheels, type WheelsState } from './wheels/wheelsState'

/** Everything about the cinemas and the side games, stored on the device as one record. */
export type CinemaState = WalletState &
  SafeState &
  BuildingsState &
  BoostersState &
  StreetState &
  ChestsState &
  WheelsState &
  PartnersState &
  StoryState

/** What the game knows before the start has read the device. */
export const initialCinemaState: CinemaState = {
  ...initialWallet,
  ...initialSafe,
  ...initialBuildings,
  ...initialBoosters,
  ...initialStreet,
  ...initialChests,
  ...initialWheels,
  ...initialPartners,
  ...initialStory,
}
