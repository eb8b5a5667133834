import type { StoreChest } from './chestsState'

const prize = (image: string, width: number, height: number) => ({ image, dimenssions: { width, height } })

/** The shop's chests: epic, legendary, premium upgrade. */
export const chestList: StoreChest[] = [
  {
    title: 'epicChest',
    chestImage: 'storeChest0',
    prizeType: 'list',
    prizeList: [
      prize('coinIcon', 42.75, 28.5),
      prize('chestDollar', 37, 28.5),
      prize('wheelPrizex1', 28.5, 28.5),
      prize('pieceOfChest1', 27.5, 27.5),
    ],
    paymentType: 'add',
    paymentCount: 1,
  },
  {
    title: 'legendaryChest',
    chestImage: 'storeChest1',
    prizeType: 'list',
    prizeList: [
      prize('coinIcon', 42.75, 28.5),
      prize('chestDollar', 37, 28.5),
      prize('wheelPrizex1', 28.5, 28.5),
      prize('boostPrize', 27.5, 28.5),
      prize('pieceOfChest2', 27.5, 27.5),
    ],
    paymentType: 'coins',
    paymentCount: 100,
  },
  {
    title: 'premiumUpgrateChest',
    chestImage: 'storeChest2',
    prizeType: 'cinemaUpgrade',
    paymentType: 'coins',
    paymentCount: 300,
  },
]
