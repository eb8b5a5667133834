import { type BoostersRecord, initialBoosters } from './boosters/boostersState'
import { type BuildingsRecord, initialBuildings } from './buildings/buildingsState'
import { type ChestsRecord, initialChests } from './chests/chestsState'
import { initialPartners, type PartnersRecord } from './partners/partnersState'
import { initialSafe, type SafeRecord } from './safe/safeState'
import { initialStory, type StoryRecord } from './story/storyState'
import { initialStreet, type StreetRecord } from './street/streetState'
import { initialWallet, type WalletRecord } from './wallet/walletState'
import { initialWheels, type WheelsRecord } from './wheels/wheelsState'

/** Everything about the cinemas and the side games, stored on the device as one record. */
export type CinemaState = WalletRecord &
  SafeRecord &
  BuildingsRecord &
  BoostersRecord &
  StreetRecord &
  ChestsRecord &
  WheelsRecord &
  PartnersRecord &
  StoryRecord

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
