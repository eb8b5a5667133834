export type StoreChest = {
  /** Key of a text. */
  title: string
  /** Key of a picture. */
  chestImage: string
  prizeType: 'list' | 'cinemaUpgrade'
  prizeList?: { image: string; dimenssions: { width: number; height: number } }[]
  /** Rewarded videos to watch, or coins to pay. */
  paymentType: 'add' | 'coins'
  paymentCount: number
}

export type ChestsState = {
  /** One counter per chest of the shop. */
  storeInfo: { completedChests: number[]; piecesOfChests: number[] }
  chestList: StoreChest[]
}

export const initialChests: ChestsState = {
  storeInfo: { completedChests: [0, 0, 0], piecesOfChests: [0, 0, 0] },
  chestList: [],
}
