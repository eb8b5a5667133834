import { fortuneWheels } from './content/fortuneWheels'

// The records below are shared with the screens that hold them, and most changes happen in place: a holder sees the
// new values at once. Only the slice itself is a new object after each change.

export type PosterSlot = {
  isOpen: boolean
  image: string
  /** The film's id in the Orvika catalogue. */
  idOrvika: number
  /** The player went to the Orvika app to open this poster; one slot at most. */
  openInOrvika?: boolean
  /** While open: when its time began and ends, in milliseconds since the epoch. */
  start?: number
  finish?: number
}

export type RoadStatus = 'available' | 'building' | 'completed'

/** `level` counts the stages built. */
export type Road = { level: number; maxLevel: number; status: RoadStatus }

export type CinemaRecord = {
  opened: boolean
  /** Terms of opening; without meaning once the cinema is open. */
  openingCost?: number
  openingLevels?: number
  /** Building level. */
  level: number
  maxLevel: number
  cashierLevel: number
  kioskLevel: number
  maxCashierLevel: number
  maxKioskLevel: number
  /** Dollars, with fractions. */
  cashierProfit: number
  kioskProfit: number
  isOpenMarketing: boolean
  /** Campaigns run, one counter for each of the nine. */
  marketingData: number[]
}

/** The films cinema has posters, a road and a building that the player composes. */
export type FilmsCinema = CinemaRecord & {
  posters: PosterSlot[]
  isOpenPoster: boolean
  /** Always empty; part of the stored record. */
  urlCinema: string
  road: Road
  /** The look chosen for each building level. */
  levelStyles: Record<number, number>
  /** Videos watched towards the hidden look of the current building level. */
  adCountUpgradeVariant: number
  vipUpgradeVariant: boolean
}

/** Films (`movie`), series (`tv`) and cartoons (`mult`). */
export type CinemaList = [FilmsCinema, CinemaRecord, CinemaRecord]

export type ClosedSector = {
  /** 0 to 11. */
  position: number
  /** Videos watched towards opening it; 100 once open. */
  countWatched: number
}

export type FortuneWheelRecord = {
  /** Spins available. */
  attempts: number
  isOpen: boolean
  /** Extra spins paid for today; each one makes the next dearer. */
  countRotates?: number
  closedSectors: ClosedSector[]
}

export type PersonPhoto = {
  id: number
  /** Numbers of the uncovered parts, 1 to 4. */
  openParts: number[]
  viewed: boolean
}

export type CardGamePerson = {
  id: number
  girlImageNumber: number
  /** Keys of texts. */
  name: string
  description: string
  winDescription: string
  available: boolean
  locked?: boolean
  currentLevel: number
  maxLevel: number
  gender?: 'male'
  photos?: PersonPhoto[]
  photosViewed?: boolean
  chatStarted: boolean
  premium?: true
  /** Never the partner of the card game's popup. */
  cardGameBlocked?: true
}

export type StoryPartStatus = 'closed' | 'available' | 'open' | 'passed'
export type StoryPart = { id: number; status: StoryPartStatus }
export type StoryChapter = { id: number; parts: StoryPart[] }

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

export type CinemaState = {
  /** Dollars keep their fractions; screens show the whole part. */
  totalDollarsCount: number
  /** What the safe holds at most. */
  maxDollarsCount: number
  safeType: number
  safeLvl: number
  safeSecurity: number
  safeMaxLvl: number
  safeMaxSecurity: number
  safeReward: number | false
  /** Part of the stored record; nothing reads it. */
  levelDollarPay: number
  /** Dollars won in the quiz and not yet paid out at the cinema. */
  totalEarnedInLevels: number
  /** Milliseconds since the epoch; 0 before the first credit. */
  lastEarningsAt: number
  /** Paying taps left on the cinema's door. */
  tapCountEnable: number
  list: CinemaList
  /** A run of fast visitors and flying dollars is on. */
  booster: boolean
  /** When the ten minutes of higher income began, as ISO 8601 text. */
  boosterTimer: string | null
  /** Flips to have the cinemas drawn again. */
  updateCinemaAnimation: boolean
  blockedCinemaScroll: boolean

  /** One counter per chest of the shop. */
  storeInfo: { completedChests: number[]; piecesOfChests: number[] }
  chestList: StoreChest[]
  /** Main wheel, coins wheel, girls wheel, VIP wheel. */
  fortuneWheelsInfoV2: FortuneWheelRecord[]
  /** Spins of the main wheel won by videos today. */
  wheelTotalRotationsPerDay: number
  cardGamePersons: CardGamePerson[]
  /** Photo parts that may be uncovered for free. */
  openPhotoAttempts: number
  storyLineChapters: StoryChapter[]
}

const newCinema = (): CinemaRecord => ({
  opened: false,
  level: 1,
  maxLevel: 1,
  cashierLevel: 1,
  kioskLevel: 1,
  maxCashierLevel: 1000,
  maxKioskLevel: 1000,
  cashierProfit: 3,
  kioskProfit: 3,
  isOpenMarketing: false,
  marketingData: Array(9).fill(0),
})

/** What the game knows before the start has read the device: built anew each time, since changes happen in place. */
export const initialCinemaState = (): CinemaState => ({
  totalDollarsCount: 100,
  maxDollarsCount: 1000,
  safeType: 1,
  safeLvl: 1,
  safeSecurity: 1,
  safeMaxLvl: 20,
  safeMaxSecurity: 10,
  safeReward: 210,
  levelDollarPay: 80,
  totalEarnedInLevels: 0,
  lastEarningsAt: 0,
  tapCountEnable: 0,
  list: [
    {
      ...newCinema(),
      opened: true,
      maxLevel: 19,
      posters: [],
      isOpenPoster: false,
      urlCinema: '',
      road: { level: 0, maxLevel: 9, status: 'available' },
      levelStyles: {},
      adCountUpgradeVariant: 0,
      vipUpgradeVariant: false,
    },
    { ...newCinema(), maxLevel: 13, openingCost: 25_000, openingLevels: 15 },
    { ...newCinema(), openingCost: 800_000, openingLevels: 30 },
  ],
  booster: false,
  boosterTimer: null,
  updateCinemaAnimation: false,
  blockedCinemaScroll: false,
  storeInfo: { completedChests: [0, 0, 0], piecesOfChests: [0, 0, 0] },
  chestList: [],
  fortuneWheelsInfoV2: fortuneWheels(),
  wheelTotalRotationsPerDay: 0,
  cardGamePersons: [],
  openPhotoAttempts: 0,
  storyLineChapters: [],
})
