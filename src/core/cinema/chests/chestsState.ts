import type { TextKey } from '../../../resources/translations'
import { counters, members, places, whole } from '../../readers'
import { chestList } from './chestList'

export type StoreChest = {
  title: TextKey
  /** Key of a picture. */
  chestImage: string
  prizeType: 'list' | 'cinemaUpgrade'
  prizeList?: { image: string; dimenssions: { width: number; height: number } }[]
  /** Rewarded videos to watch, or coins to pay. */
  paymentType: 'add' | 'coins'
  paymentCount: number
}

export type ChestsRecord = {
  /** One counter per chest of the shop. */
  storeInfo: { completedChests: number[]; piecesOfChests: number[] }
  chestList: StoreChest[]
  /** Watched towards the next epic chest. */
  epicChestVideos: number
}

export const initialChests: ChestsRecord = {
  storeInfo: { completedChests: [0, 0, 0], piecesOfChests: [0, 0, 0] },
  chestList,
  epicChestVideos: 0,
}

const storedCounters = members<ChestsRecord['storeInfo']>({
  completedChests: counters(3),
  piecesOfChests: counters(3),
})

const storedChests = members<ChestsRecord>({
  storeInfo: value => ({ ...initialChests.storeInfo, ...storedCounters(value) }),
  // What a chest holds is the game's affair; only its price changes in play.
  chestList: places(chestList, members<Pick<StoreChest, 'paymentCount'>>({ paymentCount: whole(1) })),
  epicChestVideos: whole(),
})

export const restoreChests = (stored: unknown): ChestsRecord => ({
  ...initialChests,
  ...storedChests(stored),
})
