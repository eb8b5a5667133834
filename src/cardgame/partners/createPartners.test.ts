import { answerCoins, keepAccount } from '../../core/testing/answerCoins'
import { mockEvents, takeRequests } from '../../core/testing/fakePlatform'
import { allPartners, playPartners } from '../testing/testPartners'

const coins = (count: number) => ({ levels: { coins: count } })
const forDollars = { app: { remoteConfig: { card_game_check_available_type: 3 } } }
const MELISSA = 12
const MIA = 7
const HOUR = 3600

test('a start now takes the coins before it opens the partner, and once for two presses', async () => {
  answerCoins(0)
  const game = playPartners(coins(150))
  game.pressPicture(MELISSA)
  expect(game.dialog()).toEqual({ name: 'access', partnerId: MELISSA })
  takeRequests()
  game.startNow(MELISSA)
  game.startNow(MELISSA)
  expect([game.get().isPaying, game.partner(MELISSA).available]).toEqual([true, false])
  await game.wait(1)
  game.startNow(MELISSA)
  await game.wait(1)
  expect(takeRequests().filter(({ url }) => url.includes('remove_coins'))).toHaveLength(1)
  expect([game.partner(MELISSA).available, game.dialog(), game.ways]).toEqual([
    true,
    null,
    [['free run', MELISSA]],
  ])
  game.beginRun()
  game.play(MELISSA)
  expect(game.ways.at(-1)).toEqual(['game', MELISSA])
})

test.each([
  ['too few coins', 149, 0],
  ['a refusal', 150, null],
])('%s opens nobody, and the dialog stays', async (_, count, answer) => {
  answerCoins(answer)
  const game = playPartners(coins(count))
  game.openAccess(MELISSA)
  game.startNow(MELISSA)
  await game.wait(1)
  expect([game.partner(MELISSA).available, game.ways, game.get().isPaying]).toEqual([false, [], false])
  expect(game.dialog()?.name).toBe('access')
})

test.each([
  [149_999, false, 149_999],
  [150_000, true, 0],
])('with $ %i an investment of $ 150 000 opens the partner: %s', (totalDollarsCount, opens, left) => {
  const game = playPartners({ ...forDollars, cinema: { totalDollarsCount } })
  game.openAccess(MELISSA)
  game.invest(MELISSA)
  game.invest(MELISSA)
  expect([game.partner(MELISSA).available, game.cinema().totalDollarsCount]).toEqual([opens, left])
  expect([game.dialog(), game.ways]).toEqual([null, opens ? [['game', MELISSA]] : []])
})

test('whoever invests while the coins for the same partner are on their way pays with dollars alone', async () => {
  const game = playPartners({ ...forDollars, ...coins(150), cinema: { totalDollarsCount: 150_000 } })
  keepAccount(150)
  game.openAccess(MELISSA)
  game.startNow(MELISSA)
  game.invest(MELISSA)
  await game.wait(1)
  expect([game.levels().coins, game.ways]).toEqual([150, [['game', MELISSA]]])
})

test('the hidden partner comes for coins, and her next run is free', async () => {
  answerCoins(0)
  const game = playPartners(coins(3500))
  await game.wait(0)
  expect(game.hiddenPartner.get().appearsAt).toBe(game.now() + 175 * HOUR * 1000)
  game.pressPicture(MIA)
  expect(game.ways).toEqual([])
  game.unlock(MIA)
  await game.wait(1)
  expect(game.partner(MIA)).toMatchObject({ locked: false, available: true })
  expect([game.hiddenPartner.get().appearsAt, game.ways]).toEqual([null, []])
  game.play(MIA)
  expect(game.ways).toEqual([['free run', MIA]])

  const later = playPartners({ kept: Object.fromEntries(game.memory) })
  await later.wait(1)
  later.play(MIA)
  later.beginRun()
  later.play(MIA)
  expect(later.ways).toEqual([
    ['free run', MIA],
    ['game', MIA],
  ])
})

test('the hidden partner appears after 175 hours, also when the game was closed meanwhile', async () => {
  const first = playPartners()
  await first.wait(174 * HOUR)
  expect(first.partner(MIA).locked).toBe(true)
  const kept = Object.fromEntries(first.memory)
  await first.wait(HOUR)
  expect(first.partner(MIA)).toMatchObject({ locked: false, available: false })

  const early = playPartners({ kept })
  await early.wait(0)
  expect(early.partner(MIA).locked).toBe(true)
  const damaged = playPartners({ kept: { hidden_person7_timer_start: 'soon' } })
  await damaged.wait(0)
  expect(damaged.partner(MIA).locked).toBe(false)
  const firstOfAll = playPartners({ persons: allPartners().reverse() })
  expect(firstOfAll.partner(MIA).locked).toBe(false)
})

test('premium partners of the slider chat; on the carousel they play', () => {
  const MERLIN = 15
  const withChat = { app: { remoteConfig: { card_game_messenger: true } } }
  const slider = playPartners(withChat)
  slider.pressPicture(MERLIN)
  slider.play(MERLIN)
  expect(slider.ways).toEqual([
    ['chat', MERLIN],
    ['chat', MERLIN],
  ])
  const carousel = playPartners({ screen: 'carousel' })
  carousel.pressPicture(MERLIN)
  carousel.openPhone(MERLIN)
  expect(carousel.ways).toEqual([
    ['game', MERLIN],
    ['photos', MERLIN],
  ])
})

test('the finger leaves the phone for good once it was pressed', async () => {
  const withChat = { app: { remoteConfig: { card_game_messenger: true } } }
  const game = playPartners(withChat)
  await game.wait(0)
  expect(game.get().pointsAtPhone).toBe(true)
  game.openPhone(2)
  expect(game.get().pointsAtPhone).toBe(false)
  const again = playPartners({ ...withChat, kept: Object.fromEntries(game.memory) })
  await again.wait(0)
  expect(again.get().pointsAtPhone).toBe(false)
})

test('a partner who is asked for comes into view a moment later; one who is not there moves nothing', async () => {
  const game = playPartners({ swipeToId: 5 })
  await game.wait(0.3)
  expect(game.get().inView).toBe(0)
  await game.wait(0.1)
  expect(game.get().inView).toBe(8)
  game.goTo(15)
  expect(game.get().inView).toBe(8)
  const other = playPartners({ screen: 'carousel', swipeToId: 99 })
  await other.wait(1)
  expect(other.get().inView).toBe(0)
})

test('every opening is reported, the first one also by a name of its own', async () => {
  mockEvents.length = 0
  const game = playPartners()
  await game.wait(0)
  const again = playPartners({ screen: 'carousel', kept: Object.fromEntries(game.memory) })
  await again.wait(0)
  expect(mockEvents).toEqual(['fb_mobile_tutorial_completion', 'fb_mobile_tutorial_completion'])
  expect([game.log.events, again.log.events]).toEqual([['card_game_slider_first_start'], []])
})
