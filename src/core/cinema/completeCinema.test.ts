/*
 * Checks how a stored cinema record of any age becomes a full state of today. `complete` runs
 * `completeCinema` at a fixed time on records that hold just the fields a test is about. The tests
 * go from new players and records that are up to date to older ones, and then through the parts:
 * buildings, characters, safe, wheels and the timed bonus.
 */
import type { RemoteConfigValues } from '../remoteConfigKeys'
import type { CinemaState } from './cinemaState'
import { completeCinema, newCinema, withoutSeriesCinema } from './completeCinema'
import type { StoredCinema, StoredPerson } from './storedCinema'

/**
 * Fixed, because whether a bonus still runs depends on the distance to this moment.
 */
const NOW = Date.parse('2024-05-05T12:00:00Z')

const complete = (stored: StoredCinema, config: RemoteConfigValues = {}) =>
  completeCinema(stored, config, NOW)
const names = ({ cardGamePersons }: CinemaState) => cardGamePersons.map(person => person.name).join(' ')
/**
 * No built-in character has 20 levels, so a 20 in the result shows that the stored `maxLevel` was
 * left alone.
 */
const person = (id: number, name: string, more: Partial<StoredPerson> = {}) =>
  ({ id, name, currentLevel: 1, maxLevel: 20, ...more }) as StoredPerson

/**
 * The built-in order without merlin, deni and lara, who are premium.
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
    expect(Object.entries(cinema.list[0].levelStyles)).toHaveLength(21)
    expect(names(cinema)).toBe(TWELVE)
    // These are emma, cathy, james and liloo; the others wait for the configuration, and mia is
    // not available in either case.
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
    // The reward is three times the configured value, 3 × 100. One free attempt is given because
    // no photo part is open yet.
    expect(cinema).toMatchObject({ safeReward: 300, openPhotoAttempts: 1 })
    // A configured price counts for a new player only together with its level; with one of the two
    // missing, both built-in values stay.
    expect(cinema.list[1]).toMatchObject({ openingCost: 5, openingLevels: 6 })
    // Josh, id 9, has changed places with emma, so she stands where he was, just before mia.
    expect(names(cinema)).toBe(
      'josh cathy merlin james liloo deni melissa matt mari lara chris jane jessica emma mia',
    )
    expect(cinema.cardGamePersons.filter(({ available }) => !available).map(({ name }) => name)).toEqual([
      'mia',
    ])
  })
})

test('what is up to date comes back as it was', () => {
  const stored = newCinema({}, NOW)
  // These values differ from those of a new player, so a completion that fell back to the defaults
  // would be noticed. The dollars are also far above what the safe holds and have a fraction, and
  // still must not be cut or rounded.
  stored.chestList[0].paymentCount = 7
  stored.fortuneWheelsInfoV2[2].attempts = 5
  stored.list[0].levelStyles[3] = 4
  stored.totalDollarsCount = 150_000.5
  // The trip through JSON gives the record the form it has when read from the device.
  expect(complete(JSON.parse(JSON.stringify(stored)))).toEqual(stored)
})

test('the last version but one had another series cinema', () => {
  const stored = {
    totalDollarsCount: 900,
    list: [{ level: 4 }, { level: 9, cashierLevel: 70 }, { level: 5 }],
  }
  // The price goes to `withoutSeriesCinema` alone, so the opening cost of 5 below has come through
  // the record. The old level 9 and ticket office level 70 are dropped, while the films and
  // cartoons cinemas keep their levels.
  const { list, totalDollarsCount } = complete(withoutSeriesCinema(stored, { cinema_price: 5 }))
  expect(list.map(({ level, cashierLevel }) => [level, cashierLevel])).toEqual([
    [4, 1],
    [1, 1],
    [5, 1],
  ])
  expect(list[1]).toMatchObject({ opened: true, cashierProfit: 3, openingCost: 5, maxCashierLevel: 1000 })
  expect(totalDollarsCount).toBe(900)
})

test('buildings without a level get one from what stands inside, the cartoons cinema excepted', () => {
  // A level of 1 is raised too when the inside is further on: a kiosk at 4 gives the films cinema
  // level 3. The same values leave the cartoons cinema at 1.
  const { list } = complete({
    list: [{ level: 1, kioskLevel: 4 }, { cashierLevel: 2 }, { level: 1, kioskLevel: 4 }],
  })
  expect(list.map(({ level }) => level)).toEqual([3, 2, 1])
})

describe('characters', () => {
  test('join a shorter list, each at its place', () => {
    // The null and the entry without an id are removed last, so they still count as places while
    // the others join. Josh is put at index 4 with the null before him, and ends up behind cathy.
    const stored = [
      person(2, 'emma'),
      null,
      person(6, 'cathy'),
      { name: 'nobody' } as StoredPerson,
      person(7, 'mia'),
    ]
    expect(names(complete({ cardGamePersons: stored }))).toBe(
      'emma james matt liloo cathy josh mia mari chris melissa jessica jane',
    )
  })

  test('premium ones join where they stand for new players, once', () => {
    const config = { premium_characters: true }
    const once = complete({ cardGamePersons: newCinema({}, NOW).cardGamePersons }, config)
    expect(names(once)).toBe(names(newCinema(config, NOW)))
    // A second run finds the premium ids present and adds nothing. Without the setting, those who
    // have already joined stay.
    expect(names(complete(once, config))).toBe(names(once))
    expect(names(complete(once))).toBe(names(once))
  })

  test('get the photos and levels of today', () => {
    const photo = { id: 1, openParts: [1] }
    // Jessica now has 7 levels, so her 9 is cut to 7, while emma may keep 12 of 10. Cathy lacks
    // her second photo; adding it also makes her photos count as not viewed again. Liloo has
    // neither photos to add nor a new number of levels.
    const { cardGamePersons, openPhotoAttempts } = complete(
      {
        cardGamePersons: [
          person(1, 'jessica', { currentLevel: 9 }),
          person(2, 'emma', { currentLevel: 12 }),
          person(6, 'cathy', { photos: [photo], photosViewed: true }),
          person(10, 'liloo'),
        ],
      },
      { first_part_photo_free: true },
    )
    const byId = (id: number) => cardGamePersons.find(person => person.id === id)
    expect(byId(1)).toMatchObject({ maxLevel: 7, currentLevel: 7, chatStarted: false, photosViewed: false })
    expect(byId(2)).toMatchObject({ maxLevel: 10, currentLevel: 12 })
    expect(byId(6)).toMatchObject({
      photosViewed: false,
      photos: [
        { id: 1, openParts: [1], viewed: false },
        { id: 2, openParts: [], viewed: false },
      ],
    })
    expect(byId(10)).toMatchObject({ maxLevel: 20 })
    expect(byId(10)).not.toHaveProperty('photos')
    // A part is open already.
    expect(openPhotoAttempts).toBe(0)
  })
})

// With the current rule the level follows from the dollars: 2500 need level 3, which holds 3000. A
// stored capacity of 9000 is kept even then, and dollars beyond the 134,000 of level 20 are not
// taken away. `safe_logic: 0` chooses the old rule, where 3001 dollars in a safe for 3000 raise it
// to 9000, but only if a kind is stored.
test.each<[string, StoredCinema, RemoteConfigValues, Partial<CinemaState>]>([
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
  expect(complete(stored, config)).toMatchObject(safe)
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
  // Today's closed sectors decide the result: position 1 is among them and keeps its 5, position 2
  // is not and its 7 is dropped. The old field must not live on beside the new one.
  const fromFour = complete({ fortuneWheelsInfo: [old, coinsWheel, old, old] })
  expect(fromFour.fortuneWheelsInfoV2[1]).toEqual({
    attempts: 2,
    isOpen: true,
    countRotates: 0,
    closedSectors: [1, 4, 5, 6, 7, 11].map(position => ({ position, countWatched: position === 1 ? 5 : 0 })),
  })
  expect(fromFour).not.toHaveProperty('fortuneWheelsInfo')

  // The oldest form had a single count of spins, which goes to the first wheel.
  const fromOne = complete({ fortuneAttemps: 3 })
  expect(fromOne.fortuneWheelsInfoV2[0].attempts).toBe(3)
  expect(fromOne).not.toHaveProperty('fortuneAttemps')
})

// A bonus lasts 600 seconds. The first one began 601 seconds before `NOW` and is over, the second
// 540 seconds before and keeps its start time. The two flags end in both cases.
test.each([
  ['2024-05-05T11:49:59.000Z', null],
  ['2024-05-05T11:51:00.000Z', '2024-05-05T11:51:00.000Z'],
])('of the moments at the last end, only a running bonus lasts (%s)', (boosterTimer, left) => {
  expect(complete({ booster: true, blockedCinemaScroll: true, boosterTimer })).toMatchObject({
    booster: false,
    blockedCinemaScroll: false,
    boosterTimer: left,
  })
})
