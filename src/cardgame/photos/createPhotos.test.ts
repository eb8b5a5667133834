import { answerCoins } from '../../core/testing/answerCoins'
import { takeRequests } from '../../core/testing/fakePlatform'
import type { makeState } from '../../core/testing/makeState'
import { createTestWorld } from '../../core/testing/testWorld'
import { createTestVideos } from '../../rewards/testing/testVideos'
import type { VideoWorld } from '../../rewards/videoOffers'
import { allPartners } from '../testing/testPartners'
import { createPhotos, waysToOpen } from './createPhotos'

type Setting = {
  coins?: number
  attempts?: number
  /** Open parts of the first photograph. */
  open?: number
  videos?: Partial<VideoWorld>
}

const CATHY = 6

function play({ coins = 0, attempts = 0, open = 0, videos }: Setting = {}) {
  const cardGamePersons = allPartners().map(partner => ({
    ...partner,
    photos: partner.photos?.map(photo =>
      photo.id === 1 ? { ...photo, openParts: [1, 2, 3, 4].slice(0, open) } : photo,
    ),
  }))
  const state: Parameters<typeof makeState>[0] = {
    auth: { accessToken: 'token' },
    levels: { coins },
    app: { remoteConfig: { card_game_photo_by_ad: true } },
    cinema: { cardGamePersons, openPhotoAttempts: attempts },
  }
  const { world, store, clock, log } = createTestWorld({ state })
  const photos = createPhotos({ ...world, videos: createTestVideos(world, videos) }, CATHY)
  const photo = (id: number) =>
    store.getState().cinema.cardGamePersons.find(partner => partner.id === CATHY)!.photos![id - 1]
  takeRequests()
  return {
    ...photos,
    wait: clock.wait,
    log,
    parts: (id = 1) => photo(id).openParts,
    videos: (id = 1) => photo(id).videos,
    ways: (id = 1) => waysToOpen(store.getState(), photo(id)),
    game: store.getState,
  }
}

const reports = () =>
  takeRequests()
    .filter(({ url }) => url.endsWith('girls_photos'))
    .map(({ body }) => body)
const report = (type_open: string, part_photo: number, num_photo = 1) => ({
  name_girl: 'cathy',
  type_open,
  num_photo,
  part_photo,
})

test.each<[number, number, string[]]>([
  [0, 0, ['video', 'coins']],
  [1, 0, ['video', 'coins']],
  [2, 0, ['coins']],
  [3, 0, ['coins']],
  [3, 1, ['attempt']],
  [4, 1, []],
])('with %i parts open and %i free attempts, the next one comes by %j', (open, attempts, ways) => {
  expect(play({ open, attempts }).ways()).toEqual(ways)
})

test('free attempts are used up one by one', () => {
  const game = play({ attempts: 1 })
  game.openByAttempt(1)
  game.openByAttempt(1)
  expect([game.parts(), game.game().cinema.openPhotoAttempts]).toEqual([[1], 0])
  expect(reports()).toEqual([report('circle', 1)])
})

test('coins are taken before a part opens, and once for two quick presses', async () => {
  answerCoins(350)
  const game = play({ coins: 700, open: 2 })
  game.openForCoins(1)
  game.openForCoins(1)
  expect([game.parts(), game.get().isPaying]).toEqual([[1, 2], true])
  await game.wait(1)
  expect([game.parts(), game.game().levels.coins]).toEqual([[1, 2, 3], 350])
  expect(reports()).toEqual([report('coins', 3)])

  answerCoins(null)
  game.openForCoins(1)
  await game.wait(1)
  expect([game.parts(), game.get().isPaying, game.log.notices]).toEqual([[1, 2, 3], false, ['Error']])
})

test('too few coins open nothing', async () => {
  answerCoins(0)
  const game = play({ coins: 349 })
  game.openForCoins(1)
  await game.wait(1)
  expect([game.parts(), game.get().refusals]).toEqual([[], 1])
})

test('one video opens the first part, two the second; each photograph counts its own', async () => {
  const game = play()
  const watch = async (photo: number) => {
    game.openByVideo(photo)
    await game.wait(1)
  }
  await watch(1)
  await watch(1)
  expect([game.parts(1), game.videos(1)]).toEqual([[1], 1])
  await watch(2)
  expect([game.parts(2), game.videos(1)]).toEqual([[1], 1])
  await watch(1)
  expect([game.parts(1), game.videos(1)]).toEqual([[1, 2], 0])
  await watch(1)
  expect(game.parts(1)).toEqual([1, 2])
  expect(reports()).toEqual([report('ad', 1), report('ad', 1, 2), report('ad', 2)])
})

test('a video that was left early counts for nothing', async () => {
  const game = play({ videos: { playVideo: async () => false } })
  game.openByVideo(1)
  await game.wait(1)
  expect([game.parts(), game.videos()]).toEqual([[], undefined])
})
