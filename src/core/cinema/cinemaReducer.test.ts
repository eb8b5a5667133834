/*
 * Runs actions through the whole cinema reducer and compares the state that comes out. `play`
 * starts from a default state with a few fields replaced and feeds it the actions in order, so a
 * test reads as a short history of a game. Where a test looks at the state between two steps, it
 * keeps that state and calls `cinemaReducer` itself. Identity counts as well as content: a refused
 * payment has to hand back the same object, while the last test demands a new object for every
 * action in its record.
 */
import type { PosterRecord } from '../protocol'
import { makeState } from '../testing/makeState'
import type { CinemaList } from './buildings/buildingsState'
import * as cinemaActions from './cinemaActions'
import { type CinemaAction, cinemaReducer } from './cinemaReducer'
import type { CinemaState } from './cinemaState'
import { partnerById } from './partners/partnerById'

/**
 * Milliseconds, the unit of a poster's start and finish.
 */
const HOUR = 3_600_000

/**
 * `start` names just the fields that matter to a test; the rest comes from `makeState`. The
 * actions apply from left to right, each to the result of the one before.
 */
const play = (start: Partial<CinemaState>, ...actions: CinemaAction[]) =>
  actions.reduce(cinemaReducer, makeState({ cinema: start }).cinema)

/**
 * Ids, not places in the list: cathy has id 6 but stands second for a new player.
 */
const CATHY = 6
const JAMES = 8

/**
 * The image is made from the id, so it shows which poster a slot has taken: id 7 gives `7.jpg`.
 */
const posters = (...ids: number[]): PosterRecord[] => ids.map(id => ({ img: `${id}.jpg`, id_orvika: id }))

test('the safe takes dollars up to its capacity, and gives no more than it holds', () => {
  // 800 + 500 would be 1300, but the default safe holds 1000. The second argument is the time of
  // the earning.
  const full = play({ totalDollarsCount: 800 }, cinemaActions.addCinemaDollars(500, 7))
  expect(full).toMatchObject({ totalDollarsCount: 1000, lastEarningsAt: 7 })

  // One dollar too many spends nothing at all, and `toBe` asks for the very same object. Exactly
  // 1000 is still allowed and leaves 0.
  expect(cinemaReducer(full, cinemaActions.spendDollars(1001))).toBe(full)
  expect(cinemaReducer(full, cinemaActions.spendDollars(1000)).totalDollarsCount).toBe(0)
})

// A row has a title, the fields to start from, an action and the fields expected after it. The
// rows sit at the borders of the rules: level 20 is the last of a safe, so one more step leads
// from kind 1 to kind 2 at level 1 with security 1, while kind 3 has no successor and stays. A
// positive tap count replaces the old one, so 30 becomes 50 and not 80. Nine pieces and one more
// give a chest and a count of 0.
test.each<[string, Partial<CinemaState>, CinemaAction, Partial<CinemaState>]>([
  [
    'the next kind of safe begins anew',
    { safeType: 1, safeLvl: 20, safeSecurity: 4 },
    cinemaActions.upgradeCinemaSafeCapacity(),
    { safeType: 2, safeLvl: 1, safeSecurity: 1 },
  ],
  [
    'the last safe ends at its top level',
    { safeType: 3, safeLvl: 20 },
    cinemaActions.upgradeCinemaSafeCapacity(),
    { safeType: 3, safeLvl: 20 },
  ],
  [
    'full security stays',
    { safeSecurity: 10 },
    cinemaActions.upgradeCinemaSafeSecurityToValue(9),
    { safeSecurity: 10 },
  ],
  [
    'security rises to a value',
    { safeSecurity: 8 },
    cinemaActions.upgradeCinemaSafeSecurityToValue(10),
    { safeSecurity: 10 },
  ],
  [
    'a grant of taps replaces the rest',
    { tapCountEnable: 30 },
    cinemaActions.addAviableTap(50),
    { tapCountEnable: 50 },
  ],
  ['no tap below 0', { tapCountEnable: 0 }, cinemaActions.addAviableTap(-1), { tapCountEnable: 0 }],
  ['a grant of nothing', { tapCountEnable: 30 }, cinemaActions.addAviableTap(), { tapCountEnable: 0 }],
  [
    'the tenth piece makes a chest',
    { storeInfo: { completedChests: [0, 0, 0], piecesOfChests: [0, 9, 0] } },
    cinemaActions.addPieceOfChest(1),
    { storeInfo: { completedChests: [0, 1, 0], piecesOfChests: [0, 0, 0] } },
  ],
  [
    'no chest to open',
    { storeInfo: { completedChests: [0, 0, 0], piecesOfChests: [0, 9, 0] } },
    cinemaActions.openChest(1),
    { storeInfo: { completedChests: [0, 0, 0], piecesOfChests: [0, 9, 0] } },
  ],
])('%s', (_, start, action, end) => {
  // `toMatchObject` ignores fields that the row does not name, but compares an array in full, with
  // its length.
  expect(play(start, action)).toMatchObject(end)
})

test('a ticket office earns more with open posters, in the films cinema alone', () => {
  const { list } = makeState().cinema
  const open = { isOpen: true, image: '', idOrvika: 1 }
  const [films, series, cartoons] = list
  const start = {
    list: [{ ...films, posters: [open, open, { ...open, isOpen: false }] }, series, cartoons] as CinemaList,
    totalDollarsCount: 1000,
  }
  const upgrade = { level: 5, profit: 40, cost: 900 }

  // The last argument decides about the payment: with false the 900 is taken from the 1000, with
  // true nothing is taken. Had both upgrades been charged, the dollars could not end at 100.
  const upgraded = play(
    start,
    cinemaActions.onUpgradeCinema(0, 'cashier', upgrade, false),
    cinemaActions.onUpgradeCinema(1, 'cashier', upgrade, true),
  )

  // Two of the three posters are open, which lifts the profit of 40 to 60. The series cinema keeps
  // the plain 40.
  expect(upgraded.list[0]).toMatchObject({ cashierLevel: 5, cashierProfit: 60 })
  expect(upgraded.list[1]).toMatchObject({ cashierLevel: 5, cashierProfit: 40 })
  expect(upgraded.totalDollarsCount).toBe(100)
})

test('a poster opens through the Orvika app, stays for its time and makes room for another', () => {
  // Five posters are offered for three slots, so 4 and 5 are left out. `openPoster` takes the
  // slot, counted from 0, and has to come before `openByOrvika`, which opens the slot chosen
  // there.
  let cinema = play({}, cinemaActions.setPosters(posters(1, 2, 3, 4, 5), 0), cinemaActions.openPoster(1))
  expect(cinema.list[0].posters.map(slot => slot.idOrvika)).toEqual([1, 2, 3])

  // The fixed random value of 0.5 makes the poster's time 14 hours, counted from the start at 100.
  cinema = cinemaReducer(
    cinema,
    cinemaActions.openByOrvika(100, () => 0.5),
  )
  expect(cinema.list[0]).toMatchObject({ cashierProfit: 13, kioskProfit: 13 })
  expect(cinema.list[0].posters[1]).toMatchObject({
    isOpen: true,
    openInOrvika: false,
    start: 100,
    finish: 100 + 14 * HOUR,
  })

  // After one hour slot 1 is still open and keeps poster 2, while its neighbours change. Poster 7,
  // which is meant for that slot, is passed over and not moved to another.
  cinema = cinemaReducer(cinema, cinemaActions.setPosters(posters(6, 7, 8), HOUR))
  expect(cinema.list[0].posters.map(slot => slot.idOrvika)).toEqual([6, 2, 8])
  // The poster finishes 100 ms after hour 14, so at hour 15 its time is over. Slot 1 now takes
  // poster 7, closed and without a start or finish.
  cinema = cinemaReducer(cinema, cinemaActions.setPosters(posters(6, 7, 8), 15 * HOUR))
  expect(cinema.list[0].posters[1]).toEqual({ isOpen: false, image: '7.jpg', idOrvika: 7 })
})

test('the road grows by one stage', () => {
  // Building begins at level 3, and completing it adds one, which gives 4.
  const { list } = play(
    {},
    cinemaActions.setRoadStatus(0, 'building', 3),
    cinemaActions.setRoadBuildingCompleted(0),
  )
  expect(list[0].road).toEqual({ level: 4, maxLevel: 9, status: 'completed' })
})

test('a closed sector opens after its videos; unfinished ones are forgotten', () => {
  // The arguments are the wheel, the sector counted from 0, and the 3 videos that the sector
  // takes.
  const watch = (sector: number) => cinemaActions.openPieceOfSector(1, sector, 3)
  // Sector 0 gets its three videos and ends at 100, which the clearing leaves alone. Sector 1 has
  // two of three and falls back to 0. The list for the clearing has one place per wheel and may
  // lack a number, as for the last wheel here.
  const { fortuneWheelsInfoV2 } = play(
    {},
    ...[watch(0), watch(0), watch(0), watch(1), watch(1)],
    cinemaActions.clearSectorsOpenProgress([1, 3, 3, undefined]),
  )
  expect(fortuneWheelsInfoV2[1].closedSectors.map(sector => sector.countWatched)).toEqual([
    100, 0, 0, 0, 0, 0,
  ])
})

test('a character keeps its photos, chat and level', () => {
  // A photo is opened by its number, from 1, but marked as viewed by its place, from 0, so 2 and 1
  // mean the same photo here. The level of 0 that follows the 4 must not lower it.
  const cinema = play(
    {},
    cinemaActions.setCardGamePersonPhotoOpen(CATHY, 2, 1),
    cinemaActions.setCardGamePersonPhotoOpen(CATHY, 2, 2),
    cinemaActions.setCardGamePersonPhotoStatus(CATHY, 1, true),
    cinemaActions.setCardGamePersonChatStarted(CATHY, true),
    cinemaActions.setCardGamePersonLevelData(CATHY, 4),
    cinemaActions.setCardGamePersonLevelData(CATHY, 0),
    cinemaActions.setManOnFirstPositionInCardGame(JAMES),
  )
  // James moves to the front and the others shift back by one; a mere swap with emma would leave
  // cathy second.
  expect(cinema.cardGamePersons.slice(0, 3).map(({ name }) => name)).toEqual(['james', 'emma', 'cathy'])
  expect(partnerById(CATHY)({ cinema })).toMatchObject({
    chatStarted: true,
    currentLevel: 4,
    photos: [
      { openParts: [], viewed: false },
      { openParts: [1, 2], viewed: true },
    ],
  })
})

/**
 * These two are left out of the record below, so no new state is asked of them.
 */
type Announcement = 'SET_CINEMA_DOLLARS_BOOSTER' | 'SET_COLLECTING_FLAG'

test('every change leaves a state that was kept as it was', () => {
  // Some actions need something to work on: `openChest(1)` needs a finished chest, and the posters
  // fill the slot that `openPoster(0)` picks. With nine pieces there, `addPieceOfChest(1)` also
  // goes through the step that makes a chest.
  const start = play(
    { storeInfo: { completedChests: [0, 1, 0], piecesOfChests: [0, 9, 0] } },
    cinemaActions.setPosters(posters(1, 2, 3), 0),
  )
  // Frozen all through, so a change in place throws.
  const { cinema } = makeState({ cinema: start })
  // The key type demands an entry for every other action type, so a new action does not compile
  // until it is added here. The compiler does not check that an entry's action belongs to its key.
  // The leading space in one key is part of that action's type and has to stay.
  const changes: Record<Exclude<CinemaAction['type'], Announcement>, CinemaAction> = {
    SET_NEW_CINEMA_STATE: cinemaActions.setNewCinemaState(makeState().cinema),
    SET_CINEMA_DOLLARS: cinemaActions.addCinemaDollars(500),
    USE_DOLLARS: cinemaActions.spendDollars(10),
    RESET_DOLLARS: cinemaActions.resetDollars(),
    SET_EARNED_IN_LEVELS: cinemaActions.addEarnedInLevels(80),
    RESET_EARNED_DOLLARS: cinemaActions.resetEarnedDollars(),
    SET_NEW_MAX_DOLLARS_COUNT: cinemaActions.setNewMaxDollarsCount(2000, false),
    UPGRADE_CINEMA_SAFE_CAPACITY: cinemaActions.upgradeCinemaSafeCapacity(),
    UPGRADE_CINEMA_SAFE_CAPACITY_TO_VALUE: cinemaActions.upgradeCinemaSafeCapacityToValue(5),
    UPGRADE_CINEMA_SAFE_SECURITY: cinemaActions.upgradeCinemaSafeSecurity(),
    UPGRADE_CINEMA_SAFE_SECURITY_TO_VALUE: cinemaActions.upgradeCinemaSafeSecurityToValue(5),
    UPGRADE_CINEMA: cinemaActions.onUpgradeCinema(0, 'kiosk', { level: 2, profit: 4, cost: 50 }),
    UPGRADE_CINEMA_LEVEL: cinemaActions.upgradeCinemaLevel(0),
    SET_LEVEL_VIDEOS: cinemaActions.setLevelVideos(1, 1),
    BUY_NEW_CINEMA: cinemaActions.buyCinema(1),
    SET_CINEMA_LEVEL_STYLE: cinemaActions.setCinemaLevelStyle({ cinema: 0, level: 2, style: 4 }),
    UPDATE_CINEMA_LEVEL_STYLE: cinemaActions.updateCinemaStyle(0, 3, 5),
    SET_CINEMA_AD_COUNT_UPGRADE_VARIANT: cinemaActions.setCinemaAdCountUpgradeVariant({ count: 1 }),
    SET_CINEMA_VIP_UPGRADE_VARIANT: cinemaActions.setCinemaVipUpgradeVariant(true),
    OPEN_MARKETING: cinemaActions.openMarketing(1),
    SET_MARKETING_VIDEOS: cinemaActions.setMarketingVideos(0, 1),
    UPDATE_MARKETING: cinemaActions.updateMarketing(0, 8),
    SET_CINEMA_BOOSTER: cinemaActions.setCinemaBooster(true),
    SET_BOOSTER_TIME: cinemaActions.setBoosterTime(0),
    ADD_TAP_COUNT_ENABLE: cinemaActions.addAviableTap(50),
    SET_BLOCKED_CINEMA_SCROLL: cinemaActions.setBlockedCinemaScroll(true),
    UPDATE_CINEMA_ANIMATION: cinemaActions.updateCinemaAnimation(),
    SET_POSTERS: cinemaActions.setPosters(posters(4, 5, 6), 0),
    SET_POSTER_IN_ORVIKA: cinemaActions.openPoster(0),
    OPENED_BY_ORVIKA: cinemaActions.openByOrvika(),
    OPEN_POSTERS: cinemaActions.buyPosters(),
    SET_ROAD_STATUS: cinemaActions.setRoadStatus(0, 'building', 0),
    SET_ROAD_BUILDING_COMPLETED: cinemaActions.setRoadBuildingCompleted(0),
    ADD_CHEAST_PIECE: cinemaActions.addPieceOfChest(1),
    OPEN_CHEST: cinemaActions.openChest(1),
    ADD_CHEST: cinemaActions.addChest(1),
    SET_EPIC_CHEST_AD_COUNT: cinemaActions.incrementEpicChestAdCount(),
    SET_INITIAL_EPIC_CHEST_AD_COUNT: cinemaActions.setInitialEpicChestAdCount(2),
    SET_EPIC_CHEST_VIDEOS: cinemaActions.setEpicChestVideos(1),
    ADD_FORTUNE_WHEELS_ATTEMPTS: cinemaActions.addWheelRotate(),
    REMOVE_ROTATE_WHEEL: cinemaActions.removeWheelRotate(1),
    OPEN_FORTUNE_WHEEL: cinemaActions.openFortuneWheel(2),
    SET_WHEELS_ROTATION_COUNTER: cinemaActions.setWheelsRotationCounter(1, 1),
    SET_WHEEL_ROTATION_COUNTER: cinemaActions.setWheelRotationCounter(1),
    OPEN_PIECE_OF_SECTOR: cinemaActions.openPieceOfSector(1, 0, 3),
    CLEAR_SECTORS_OPENS_PROGRESS: cinemaActions.clearSectorsOpenProgress([1, 3, 3, 3]),
    HOLD_WHEEL_PRIZE: cinemaActions.holdWheelPrize(3, 4),
    SET_CARD_GAME_PERSON_AVAILABLE: cinemaActions.setCardGamePersonAvailable(7),
    SET_CARD_GAME_PERSON_UNLOCKED_STATUS: cinemaActions.setCardGamePersonUnlocked(7),
    SET_CARD_GAME_PERSON_LEVEL_DATA: cinemaActions.setCardGamePersonLevelData(CATHY, 4),
    ' SET_CARD_GAME_MAN_ON_FIRST_POSITION': cinemaActions.setManOnFirstPositionInCardGame(JAMES),
    SET_CARD_GAME_PERSON_PHOTO_OPEN: cinemaActions.setCardGamePersonPhotoOpen(CATHY, 1, 1),
    SET_CARD_GAME_PERSON_PHOTO_VIDEOS: cinemaActions.setCardGamePersonPhotoVideos(CATHY, 1, 1),
    SET_CARD_GAME_PERSON_PHOTO_VIEWED: cinemaActions.setCardGamePersonPhotoViewed(CATHY, true),
    SET_CARD_GAME_PERSON_PHOTO_STATUS: cinemaActions.setCardGamePersonPhotoStatus(CATHY, 0, true),
    SET_CARD_GAME_PERSON_CHAT_STARTED: cinemaActions.setCardGamePersonChatStarted(CATHY, true),
    SET_CARD_GAME_PERSON_CHAT: cinemaActions.setCardGamePersonChat(CATHY, { photoIndex: 0, answers: [] }),
    SET_CARD_GAME_OPEN_PHOTO_ATTEMPTS: cinemaActions.setCardGameOpenPhotoAttempts(2),
    STORY_LINE_SET_PART_STATUS: cinemaActions.storyLineSetPartStatus(0, 1, 'available'),
  }
  // Every action starts from the same frozen state, not from the result of the one before. The
  // values have to bring a real change, since an action that is refused may hand back the same
  // object and fail here.
  for (const action of Object.values(changes)) expect(cinemaReducer(cinema, action)).not.toBe(cinema)
})
