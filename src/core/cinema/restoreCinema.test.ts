/*
 * Checks how stored records become a playable cinema state: sound values must survive, and damaged
 * or lacking ones must fall back to what a new player finds. New states come from `newCinema`,
 * which itself runs through `restoreCinema`, so both paths share their defaults. Further tests
 * cover the rules for older records, among them buildings, characters, the safe and the wheels.
 * Time is fixed for all restoring, since the bonus depends on it.
 */
import type { RemoteConfigValues } from '../remoteConfigKeys'
import * as cinemaActions from './cinemaActions'
import { cinemaReducer } from './cinemaReducer'
import type { CinemaState } from './cinemaState'
import { newCinema, restoreCinema, withoutSeriesCinema } from './restoreCinema'

/**
 * The moment that counts as now in each restore; the bonus times at the end are measured against
 * it.
 */
const NOW = Date.parse('2024-05-05T12:00:00Z')

const restore = (stored: object, config: RemoteConfigValues = {}) => restoreCinema(stored, config, NOW)
/**
 * Joined in list order, so a comparison checks the places of the characters as well as who is
 * there.
 */
const names = ({ cardGamePersons }: CinemaState) => cardGamePersons.map(person => person.name).join(' ')
/**
 * A stored character with the least that the tests need. Its 20 levels are meant to differ from
 * today's number for some characters, which shows whose stored maximum is replaced.
 */
const person = (id: number, more: object = {}) => ({ id, currentLevel: 1, maxLevel: 20, ...more })

/**
 * The order for new players without premium characters and without a configured first partner.
 */
const TWELVE = 'emma cathy james liloo melissa matt mari chris jane jessica josh mia'

describe('a new player', () => {
  test('finds three open cinemas and the twelve characters', () => {
    const cinema = newCinema({}, NOW)
    expect(cinema.list.map(({ opened, maxLevel }) => [opened, maxLevel])).toEqual([
      [true, 21],
      [true, 18],
      [true, 16],
    ])
    // One look for each of the 21 levels of the first cinema.
    expect(Object.entries(cinema.list[0].levelStyles)).toHaveLength(21)
    expect(names(cinema)).toBe(TWELVE)
    expect(cinema.cardGamePersons.filter(({ available }) => available)).toHaveLength(4)
    expect(cinema).toMatchObject({ totalDollarsCount: 100, maxDollarsCount: 1000, safeReward: 210 })
  })

  test('follows the remote configuration', () => {
    const cinema = newCinema(
      {
        initial_safe_value: 100,
        cinema_price: 5,
        cinema_level: 6,
        premium_characters: true,
        card_game_persons_available: true,
        first_part_photo_free: true,
        card_game_first_person: 9,
      },
      NOW,
    )
    // The reward is three times the configured value, 3 * 100; without one it is 210, as above.
    // The free photo part is granted because nobody has an uncovered one yet.
    expect(cinema).toMatchObject({ safeReward: 300, openPhotoAttempts: 1 })
    // `newCinema` passes the price on only if a level is configured too, so both are set here.
    expect(cinema.list[1]).toMatchObject({ openingCost: 5, openingLevels: 6 })
    // Josh, id 9, has traded places with Emma, who now stands where he stood, before Mia. Merlin,
    // Deni and Lara stand right behind Cathy, Liloo and Mari.
    expect(names(cinema)).toBe(
      'josh cathy merlin james liloo deni melissa matt mari lara chris jane jessica emma mia',
    )
    // Even the setting that makes characters available leaves Mia out.
    expect(cinema.cardGamePersons.filter(({ available }) => !available).map(({ name }) => name)).toEqual([
      'mia',
    ])
  })
})

test('what is up to date comes back as it was', () => {
  // Plays through actions of many areas so that a field dropped or reset by restoring shows up in
  // the comparison. The order counts for some: posters must be set before one is chosen, and one
  // chosen before the visit opens it.
  const played = [
    cinemaActions.setNewMaxDollarsCount(200_000, false),
    cinemaActions.addCinemaDollars(150_000.5),
    cinemaActions.addEarnedInLevels(80),
    cinemaActions.upgradeCinemaSafeCapacityToValue(20),
    cinemaActions.upgradeCinemaSafeSecurity(),
    cinemaActions.onUpgradeCinema(2, 'kiosk', { level: 7, profit: 4.5, cost: 50 }),
    cinemaActions.upgradeCinemaLevel(0),
    cinemaActions.updateCinemaStyle(0, 3, 6),
    cinemaActions.setCinemaAdCountUpgradeVariant({ count: 1 }),
    cinemaActions.setCinemaVipUpgradeVariant(true),
    cinemaActions.openMarketing(2),
    cinemaActions.updateMarketing(2, 8),
    cinemaActions.setPosters([1, 2, 3].map(id => ({ img: `${id}.jpg`, id_orvika: id }))),
    cinemaActions.openPoster(1),
    cinemaActions.openByOrvika(NOW),
    cinemaActions.buyPosters(),
    cinemaActions.setRoadStatus(0, 'building', 3),
    cinemaActions.setBoosterTime(NOW),
    cinemaActions.addAviableTap(50),
    cinemaActions.updateCinemaAnimation(),
    cinemaActions.addPieceOfChest(1),
    cinemaActions.addChest(2),
    cinemaActions.incrementEpicChestAdCount(),
    cinemaActions.removeWheelRotate(0),
    cinemaActions.openFortuneWheel(2),
    cinemaActions.setWheelsRotationCounter(1, 2),
    cinemaActions.setWheelRotationCounter(3),
    cinemaActions.openPieceOfSector(3, 5, 1),
    cinemaActions.holdWheelPrize(3, 6),
    cinemaActions.setCardGamePersonUnlocked(7),
    cinemaActions.setCardGamePersonAvailable(7),
    cinemaActions.setCardGamePersonLevelData(6, 4),
    cinemaActions.setCardGamePersonPhotoOpen(6, 2, 1),
    cinemaActions.setCardGamePersonPhotoStatus(6, 1, true),
    cinemaActions.setCardGamePersonPhotoViewed(6, true),
    cinemaActions.setCardGamePersonChatStarted(6, true),
    cinemaActions.setCardGamePersonChat(6, { photoIndex: 1, answers: [3, 1] }),
    cinemaActions.setCardGameOpenPhotoAttempts(2),
    cinemaActions.storyLineSetPartStatus(0, 1, 'passed'),
  ].reduce(cinemaReducer, newCinema({}, NOW))
  // The trip through JSON stands for saving and loading. The random closing time of the poster
  // does no harm, as both sides come from the same played state.
  expect(restore(JSON.parse(JSON.stringify(played)))).toEqual(played)
})

const fresh = newCinema({}, NOW)

// Each row holds a name, a damaged record, the part to look at and what must be left there. Damage
// stays local: of three cinemas stored as 7, level 4 and level 99, the first starts at 1, the
// second keeps 4 and the third is cut to its last level, 16. Text is not turned into numbers, so
// '900' dollars become the usual 100. A capacity of 0 is worked out anew from the kind and level
// of the safe.
test.each<[string, object, (cinema: CinemaState) => unknown, unknown]>([
  ['dollars', { totalDollarsCount: '900' }, cinema => cinema.totalDollarsCount, 100],
  [
    'a capacity of 0',
    { safeType: 2, safeLvl: 3, maxDollarsCount: 0 },
    cinema => cinema.maxDollarsCount,
    208_000,
  ],
  ['a list of cinemas', { list: 5 }, cinema => cinema.list, fresh.list],
  [
    'a cinema',
    { list: [7, { level: 4 }, { level: 99 }] },
    cinema => cinema.list.map(({ level }) => level),
    [1, 4, 16],
  ],
  ['a building level', { list: [{ level: '4', kioskLevel: 5 }] }, cinema => cinema.list[0].level, 3],
  ['posters', { list: [{ posters: [null, 3, {}] }] }, cinema => cinema.list[0].posters, []],
  [
    'campaigns',
    { list: [{ marketingData: [2, null, -1] }] },
    cinema => cinema.list[0].marketingData,
    [2, 0, 0, 0, 0, 0, 0, 0, 0],
  ],
  [
    'a road and a look',
    { list: [{ road: { level: 4, status: 1 }, levelStyles: { 2: 'red', 3: 5 } }] },
    ({ list: [{ road, levelStyles }] }) => [road, levelStyles[2], levelStyles[3]],
    [{ level: 4, maxLevel: 9, status: 'available' }, 1, 5],
  ],
  [
    'chests',
    { storeInfo: { piecesOfChests: [1, 'x', 3] }, chestList: [{ paymentCount: 4 }, null] },
    ({ storeInfo, chestList }) => [storeInfo, chestList.map(chest => chest.paymentCount)],
    [{ completedChests: [0, 0, 0], piecesOfChests: [1, 0, 3] }, [4, 100, 300]],
  ],
  [
    'wheels',
    { fortuneWheelsInfoV2: [{ attempts: -2 }, { attempts: 4, closedSectors: [8, { countWatched: 100 }] }] },
    ({ fortuneWheelsInfoV2: [main, coins] }) => [main, coins.attempts, coins.closedSectors.slice(0, 2)],
    [
      fresh.fortuneWheelsInfoV2[0],
      4,
      [
        { position: 1, countWatched: 0 },
        { position: 4, countWatched: 100 },
      ],
    ],
  ],
  [
    'a character',
    {
      cardGamePersons: [
        { id: 6, currentLevel: {}, photos: [null, { id: 2, openParts: [1, 9], videos: 1 }] },
        4,
        { id: 99 },
      ],
    },
    ({ cardGamePersons: persons }) => [persons.length, persons[0].currentLevel, persons[0].photos],
    [
      12,
      1,
      [
        { id: 1, openParts: [], viewed: false },
        { id: 2, openParts: [1], viewed: false, videos: 1 },
      ],
    ],
  ],
  [
    'the story',
    { storyLineChapters: [{ parts: [{ status: 'passed' }, { status: 'lost' }, 0] }, null] },
    ({ storyLineChapters }) => storyLineChapters.map(({ parts }) => parts.map(({ status }) => status)),
    [['passed', 'closed', 'closed', 'closed', 'closed'], []],
  ],
  ['a bonus', { boosterTimer: 'soon' }, cinema => cinema.boosterTimer, null],
])('of %s that came to harm, what is sound stays', (_, stored, look, left) => {
  // `look` narrows the state to the damaged part, so a row need not spell out the rest.
  expect(look(restore(stored))).toEqual(left)
})

// The series cinema is the second in the list. Its level 9 and cashier level 70 must go, while its
// neighbours keep their levels 4 and 5.
test('the last version but one had another series cinema', () => {
  const stored = {
    totalDollarsCount: 900,
    list: [{ level: 4 }, { level: 9, cashierLevel: 70 }, { level: 5 }],
  }
  // `restore` gets no configuration here, so the opening cost of 5 below can only come from the
  // record that `withoutSeriesCinema` made.
  const { list, totalDollarsCount } = restore(withoutSeriesCinema(stored, { cinema_price: 5 }))
  expect(list.map(({ level, cashierLevel }) => [level, cashierLevel])).toEqual([
    [4, 1],
    [1, 1],
    [5, 1],
  ])
  expect(list[1]).toMatchObject({ opened: true, cashierProfit: 3, openingCost: 5, maxCashierLevel: 1000 })
  expect(totalDollarsCount).toBe(900)
})

// A kiosk at level 4 gives the first building level 3, and a cashier at 2 gives the second level
// 2. The third cinema stays at 1 despite the same kiosk.
test('buildings without a level get one from what stands inside, the cartoons cinema excepted', () => {
  const { list } = restore({
    list: [{ kioskLevel: 4 }, { cashierLevel: 2 }, { kioskLevel: 4 }],
  })
  expect(list.map(({ level }) => level)).toEqual([3, 2, 1])
  // A level that was stored is not derived again, even where the kiosk would give 3.
  expect(restore({ list: [{ level: 1, kioskLevel: 4 }] }).list[0].level).toBe(1)
})

describe('characters', () => {
  test('join a shorter list, each at its place', () => {
    // The null and the entry without an id hold their places until all newcomers are in. Josh goes
    // to place 4 while one gap still stands before him, so he ends up behind Cathy, not further
    // back.
    const stored = [person(2), null, person(6), { name: 'nobody' }, person(7)]
    expect(names(restore({ cardGamePersons: stored }))).toBe(
      'emma james matt liloo cathy josh mia mari chris melissa jessica jane',
    )
  })

  test('premium ones join where they stand for new players, once', () => {
    const config = { premium_characters: true }
    // The stored list has the twelve; the configuration then adds the three premium characters
    // where a new player would see them.
    const once = restore({ cardGamePersons: newCinema({}, NOW).cardGamePersons }, config)
    expect(names(once)).toBe(names(newCinema(config, NOW)))
    expect(names(restore(once, config))).toBe(names(once))
    // Premium characters who have joined stay, even when the configuration no longer asks for
    // them.
    expect(names(restore(once))).toBe(names(once))
  })

  test('get the photos and levels of today', () => {
    const photo = { id: 1, openParts: [1] }
    // Four cases in one record: a level beyond today's last, one that may stay beyond it, a
    // character with only one of its photos stored, and one without photos.
    const { cardGamePersons, openPhotoAttempts } = restore(
      {
        cardGamePersons: [
          person(1, { currentLevel: 9 }),
          person(2, { currentLevel: 12 }),
          person(6, { photos: [photo], photosViewed: true }),
          person(10),
        ],
      },
      { first_part_photo_free: true },
    )
    const byId = (id: number) => cardGamePersons.find(person => person.id === id)
    expect(byId(1)).toMatchObject({ maxLevel: 7, currentLevel: 7, chatStarted: false, photosViewed: false })
    expect(byId(2)).toMatchObject({ maxLevel: 10, currentLevel: 12 })
    // Photo 2 was not in the record, so the photos count as unseen again, while the uncovered part
    // of photo 1 remains.
    expect(byId(6)).toMatchObject({
      photosViewed: false,
      photos: [
        { id: 1, openParts: [1], viewed: false },
        { id: 2, openParts: [], viewed: false },
      ],
    })
    // Character 10 is not among those whose number of levels is renewed, so the stored 20 stands.
    expect(byId(10)).toMatchObject({ maxLevel: 20 })
    expect(byId(10)).not.toHaveProperty('photos')
    // A part is open already.
    expect(openPhotoAttempts).toBe(0)
  })
})

// Each row gives a record, a configuration and the safe expected from them. With no kind stored,
// 2500 dollars lead to level 3, which holds 3000. 150,000 dollars exceed even level 20 with its
// 134,000, yet none are taken away. A stored capacity of 9000 stays although the level found from
// the dollars is 3. Under the old rule, 3001 dollars over a capacity of 3000 raise it to 9000 only
// if a kind was stored.
test.each<[string, object, RemoteConfigValues, Partial<CinemaState>]>([
  ['no safe yet', { totalDollarsCount: 2500 }, {}, { safeType: 1, safeLvl: 3, maxDollarsCount: 3000 }],
  [
    'a kind without a level',
    { totalDollarsCount: 2500, safeType: 1, maxDollarsCount: 9000 },
    {},
    { safeType: 1, safeLvl: 3, safeSecurity: 1, maxDollarsCount: 9000 },
  ],
  [
    'more dollars than the safe holds',
    { totalDollarsCount: 150_000 },
    {},
    { totalDollarsCount: 150_000, safeLvl: 20, maxDollarsCount: 134_000 },
  ],
  [
    'the old rule, with a kind',
    { totalDollarsCount: 3001, safeType: 1, maxDollarsCount: 3000 },
    { safe_logic: 0 },
    { maxDollarsCount: 9000, safeLvl: 1, safeMaxLvl: 20 },
  ],
  [
    'the old rule, without a kind',
    { totalDollarsCount: 3001, maxDollarsCount: 3000 },
    { safe_logic: 0 },
    { maxDollarsCount: 3000 },
  ],
])('safe: %s', (_, stored, config, safe) => {
  // Only the fields named in the row are compared.
  expect(restore(stored, config)).toMatchObject(safe)
})

test('wheels of earlier versions keep their spins and the videos of sectors that are still closed', () => {
  const old = { attempts: 0, isOpen: false, closedSectors: [] }
  const coinsWheel = {
    attempts: 2,
    isOpen: true,
    closedSectors: [
      { position: 1, countWatched: 5 },
      { position: 2, countWatched: 7 },
    ],
  }
  // Of the coins wheel, sector 1 is still closed and keeps its 5 videos. Sector 2 is no longer
  // among the closed ones, so its 7 are dropped; the sectors that the record did not have start at
  // 0.
  const fromFour = restore({ fortuneWheelsInfo: [old, coinsWheel, old, old] })
  expect(fromFour.fortuneWheelsInfoV2[1]).toEqual({
    attempts: 2,
    isOpen: true,
    countRotates: 0,
    closedSectors: [1, 4, 5, 6, 7, 11].map(position => ({ position, countWatched: position === 1 ? 5 : 0 })),
  })
  // The old field must not live on beside the new one, or it would be saved again with the state.
  expect(fromFour).not.toHaveProperty('fortuneWheelsInfo')

  // The oldest form had a single number of spins, which goes to the first wheel.
  const fromOne = restore({ fortuneAttemps: 3 })
  expect(fromOne.fortuneWheelsInfoV2[0].attempts).toBe(3)
  expect(fromOne).not.toHaveProperty('fortuneAttemps')
})

// Seen from noon, the first bonus began 10 minutes and 1 second ago and is over; the second began
// 9 minutes ago and still runs.
test.each([
  ['2024-05-05T11:49:59.000Z', null],
  ['2024-05-05T11:51:00.000Z', '2024-05-05T11:51:00.000Z'],
])('of the moments at the last end, only a running bonus lasts (%s)', (boosterTimer, left) => {
  // The two switches are reset in both rows, even while the timer is kept.
  expect(restore({ booster: true, blockedCinemaScroll: true, boosterTimer })).toMatchObject({
    booster: false,
    blockedCinemaScroll: false,
    boosterTimer: left,
  })
})
