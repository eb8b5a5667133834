import { type BoostersState, noBoosters } from './boosters/boostersState'
import { type BuildingsState, newBuildings } from './buildings/buildingsState'
import { type ChestsState, newChests } from './chests/chestsState'
import { noPartners, type PartnersState } from './partners/partnersState'
import { newSafe, type SafeState } from './safe/safeState'
import { noStory, type StoryState } from './story/storyState'
import { newStreet, type StreetState } from './street/streetState'
import { newWallet, type WalletState } from './wallet/walletState'
import { newWheels, type WheelsState } from './wheels/wheelsState'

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

// The records inside are shared with the screens that hold them, and most changes happen in place: a holder sees the
// new values at once. Only the slice itself is a new object after each change.

/** What the game knows before the start has read the device: built anew each time, since changes happen in place. */
export const initialCinemaState = (): CinemaState => ({
  ...newWallet(),
  ...newSafe(),
  ...newBuildings(),
  ...noBoosters(),
  ...newStreet(),
  ...newChests(),
  ...newWheels(),
  ...noPartners(),
  ...noStory(),
})
