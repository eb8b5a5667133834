import type { PosterRecord } from '../protocol'
import { makeState } from '../testing/makeState'
import * as cinemaActions from './cinemaActions'
import { type CinemaAction, cinemaReducer } from './cinemaReducer'
import type { CinemaState } from './cinemaState'

const HOUR = 3_600_000

const play = (start: Partial<CinemaState>, ...actions: CinemaAction[]) =>
  actions.reduce(cinemaReducer, makeState({ cinema: start }).cinema)

const posters = (...ids: number[]): PosterRecord[] => ids.map(id => ({ img: `${id}.jpg`, id_orvika: id }))

test('the safe takes dollars up to its capacity, and gives no more than it holds', () => {
  const full = play({ totalDollarsCount: 800 }, cinemaActions.addCinemaDollars(500, 7))
  expect(full).toMatchObject({ totalDollarsCount: 1000, lastEarningsAt: 7 })

  expect(cinemaReducer(full, cinemaActions.useDollars(1001))).toBe(full)
  expect(cinemaReducer(full, cinemaActions.useDollars(1000)).totalDollarsCount).toBe(0)
})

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
  expect(play(start, action)).toMatchObject(end)
})

test('a ticket office earns more with open posters, in the films cinema alone', () => {
  const start = makeState().cinema
  const open = { isOpen: true, image: '', idOrvika: 1 }
  start.list[0].posters = [open, open, { ...open, isOpen: false }]
  start.totalDollarsCount = 1000
  const upgrade = { level: 5, profit: 40, cost: 900 }

  const upgraded = [
    cinemaActions.onUpgradeCinema(0, 'cashier', upgrade, false),
    cinemaActions.onUpgradeCinema(1, 'cashier', upgrade, true),
  ].reduce(cinemaReducer, start)

  expect(upgraded.list[0]).toMatchObject({ cashierLevel: 5, cashierProfit: 60 })
  expect(upgraded.list[1]).toMatchObject({ cashierLevel: 5, cashierProfit: 40 })
  expect(upgraded.totalDollarsCount).toBe(100)
})

test('a screen that holds a cinema sees its new building level, but not a new ticket office', () => {
  const start = makeState().cinema
  const held = start.list[0]

  const built = cinemaReducer(start, cinemaActions.upgradeCinemaLevel(0))
  cinemaReducer(built, cinemaActions.onUpgradeCinema(0, 'cashier', { level: 9, profit: 1, cost: 0 }))

  expect(built).not.toBe(start)
  expect(held).toMatchObject({ level: 2, cashierLevel: 1 })
})

test('a poster opens through the Orvika app, stays for its time and makes room for another', () => {
  let cinema = play({}, cinemaActions.setPosters(posters(1, 2, 3, 4, 5), 0), cinemaActions.openPoster(1))
  expect(cinema.list[0].posters.map(slot => slot.idOrvika)).toEqual([1, 2, 3])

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

  cinema = cinemaReducer(cinema, cinemaActions.setPosters(posters(6, 7, 8), HOUR))
  expect(cinema.list[0].posters.map(slot => slot.idOrvika)).toEqual([6, 2, 8])
  cinema = cinemaReducer(cinema, cinemaActions.setPosters(posters(6, 7, 8), 15 * HOUR))
  expect(cinema.list[0].posters[1]).toEqual({ isOpen: false, image: '7.jpg', idOrvika: 7 })
})

test('the road grows by one stage', () => {
  const { list } = play(
    {},
    cinemaActions.setRoadStatus(0, 'building', 3),
    cinemaActions.setRoadBuildingCompleted(0),
  )
  expect(list[0].road).toEqual({ level: 4, maxLevel: 9, status: 'completed' })
})

test('a closed sector opens after its videos; unfinished ones are forgotten', () => {
  const watch = (sector: number) => cinemaActions.openPieceOfSector(1, sector, 3)
  const { fortuneWheelsInfoV2 } = play(
    {},
    ...[watch(0), watch(0), watch(0), watch(1), watch(1)],
    cinemaActions.clearSectorsOpenProgress([1, 3, 3, undefined]),
  )
  expect(fortuneWheelsInfoV2[1].closedSectors.map(sector => sector.countWatched)).toEqual([
    100, 0, 0, 0, 0, 0,
  ])
})

test('a character’s photo and chat change in the record that the messenger holds', () => {
  const start = makeState().cinema
  const cathy = start.cardGamePersons.find(person => person.name === 'cathy')!

  const later = [
    cinemaActions.setCardGamePersonPhotoOpen(cathy.id, 2, 1),
    cinemaActions.setCardGamePersonPhotoOpen(cathy.id, 2, 2),
    cinemaActions.setCardGamePersonChatStarted(cathy.id, true),
    cinemaActions.setCardGamePersonLevelData(cathy.id, 4),
    cinemaActions.setCardGamePersonLevelData(cathy.id, 0),
    cinemaActions.setManOnFirstPositionInCardGame(8),
  ].reduce(cinemaReducer, start)

  expect(cathy).toMatchObject({ chatStarted: true, currentLevel: 4 })
  expect(cathy.photos!.map(photo => photo.openParts)).toEqual([[], [1, 2]])
  expect(later.cardGamePersons.slice(0, 3).map(person => person.name)).toEqual(['james', 'emma', 'cathy'])
  expect(later.cardGamePersons).toContain(cathy)
})

test('a change never reaches what the next new player gets', () => {
  play(
    {},
    cinemaActions.incrementEpicChestAdCount(),
    cinemaActions.storyLineSetPartStatus(0, 2, 'open'),
    cinemaActions.addWheelRotate(),
    cinemaActions.setCinemaLevelStyle({ cinema: 0, level: 2, style: 4 }),
  )
  const { chestList, storyLineChapters, fortuneWheelsInfoV2, list } = makeState().cinema
  expect(chestList[0].paymentCount).toBe(1)
  expect(storyLineChapters[0].parts[2].status).toBe('closed')
  expect(fortuneWheelsInfoV2[0].attempts).toBe(0)
  expect(list[0].levelStyles[2]).toBe(1)
})
