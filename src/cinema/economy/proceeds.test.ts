import * as cinemaActions from '../../core/cinema/cinemaActions'
import { answerCoins } from '../../core/testing/answerCoins'
import { fakeServer } from '../../core/testing/fakePlatform'
import { playStreet } from '../testing/testStreet'

const HOUR = 3_600_000
/** With the first safe, 525 dollars an hour. */
const played = { cashierLevel: 17, kioskLevel: 4 }

/** The game is started `hours` after the last credit, and the player comes to the street. */
async function comeBack(hours: number, setting: Parameters<typeof playStreet>[0] = {}) {
  const street = playStreet({
    ...setting,
    films: played,
    cinema: { maxDollarsCount: 1000, lastEarningsAt: 1_000_000 - hours * HOUR },
  })
  street.enter()
  await street.wait(2)
  return street
}

test.each([
  [0.5, undefined],
  [0.9, 473],
  [40, 525],
  [-1, undefined],
])('after %d hours the collectors bring %p dollars', async (hours, dollars) => {
  const { dialog } = await comeBack(hours)
  expect(dialog()).toEqual(dollars ? { name: 'proceeds', dollars } : null)
})

test('the collectors fill the safe with what they offer, and do not come to a full one', async () => {
  const setting = {
    app: { remoteConfig: { collectors_modal: true, dollars_collection_coefficient: 1700 } },
    levels: { coins: 90 },
  }
  answerCoins(60)
  const street = await comeBack(5, setting)
  street.dispatch(cinemaActions.addCinemaDollars(700, street.now()))
  // No visitor takes up the room meanwhile.
  await street.wait(60)
  street.proceeds.takeForCoins(5475)
  await street.wait(0)
  expect(street.dialog()).toMatchObject({ received: 300 })
  await street.wait(6)
  expect([street.dollars(), street.cinema().maxDollarsCount]).toEqual([1000, 1000])

  street.dialogs.close()
  street.dispatch(cinemaActions.spendDollars(50))
  street.openingHours.noteActivity('background')
  await street.wait(3600)
  street.openingHours.noteActivity('active')
  await street.wait(2)
  expect(street.dialog()).toBeNull()
})

test('where the bonus of a booster leaves the collectors no room, it comes in itself', async () => {
  const { boosters, openingHours, wait, dispatch, dialog, dollars, cinema } = await comeBack(0)
  boosters.press()
  await wait(10)
  dispatch(cinemaActions.spendDollars(dollars()))
  openingHours.noteActivity('background')
  await wait(3600)
  openingHours.noteActivity('active')
  await wait(6)
  expect([dialog(), dollars(), cinema().totalEarnedInLevels]).toEqual([null, 1000, 0])
})

test('the amount shown is paid, twice over for a video', async () => {
  for (const isDouble of [false, true]) {
    const { proceeds, dialog, dollars, wait } = await comeBack(5)
    if (isDouble) proceeds.watchVideo(525)
    else for (let press = 0; press < 2; press++) proceeds.take(525)
    await wait(6)
    expect([dollars(), dialog()]).toEqual([isDouble ? 1000 : 525, null])
  }
})

test('the coin button waits for its answer, and keeps the offer when the coins are not taken', async () => {
  const state = { app: { remoteConfig: { collectors_modal: true } }, levels: { coins: 30 } }
  answerCoins(null)
  const { proceeds, dialog, dollars, wait } = await comeBack(5, state)
  const offer = { name: 'proceeds', dollars: 975 }
  expect(dialog()).toEqual(offer)
  proceeds.takeForCoins(975)
  await wait(5)
  expect([dialog(), dollars(), proceeds.get().isPaying]).toEqual([offer, 0, false])
  answerCoins(0)
  proceeds.takeForCoins(975)
  proceeds.takeForCoins(975)
  await wait(5)
  expect([dialog(), dollars()]).toEqual([{ ...offer, received: 975 }, 975])
})

test('whoever has gone elsewhere when the coins are taken has the dollars, also when the game ends there', async () => {
  answerCoins(0)
  const first = await comeBack(5, { levels: { coins: 30 } })
  first.proceeds.takeForCoins(525)
  first.openingHours.noteActivity('background')
  await first.wait(5)
  const { totalEarnedInLevels } = first.cinema()
  const next = playStreet({ cinema: { totalEarnedInLevels } })
  next.enter()
  await next.wait(6)
  expect(next.dollars()).toBe(525)
})

test.each([true, false])(
  'proceeds paid for while another screen opens are not offered again (told of: %s)',
  async collectors_modal => {
    const setting = { app: { remoteConfig: { collectors_modal } }, levels: { coins: 90 } }
    answerCoins(60)
    const { proceeds, visits, dialogs, dialog, dollars, wait } = await comeBack(5, setting)
    const offer = dialog() as { name: 'proceeds'; dollars: number }
    const leave = visits.enter()
    proceeds.takeForCoins(offer.dollars)
    leave()
    await wait(5)
    expect(dialog()).toBeNull()
    visits.enter()
    await wait(1)
    expect(dialog()).toEqual(collectors_modal ? { ...offer, received: offer.dollars } : null)
    dialogs.close()
    await wait(10)
    expect([dialog(), dollars()]).toEqual([null, offer.dollars])
  },
)

test.each([
  [{ body: { data: { coin: 60 } } }, { name: 'proceeds', dollars: 946, received: 946 }],
  [
    { status: 400, body: { alias: 'not_enough_coins' } },
    { name: 'shop', shelf: 'coins' },
  ],
])('what comes in while the coins are asked for belongs to the offer', async (answer, next) => {
  let send = (_: typeof answer) => {}
  const sent = new Promise<typeof answer>(resolve => {
    send = resolve
  })
  fakeServer.answer = () => sent
  const setting = {
    app: { remoteConfig: { collectors_modal: true, dollars_collection_coefficient: 50 } },
    levels: { coins: 90 },
  }
  const { proceeds, openingHours, dialogs, dialog, wait } = await comeBack(0.9, setting)
  proceeds.takeForCoins(473)
  openingHours.noteActivity('background')
  await wait(0.9 * 3600)
  openingHours.noteActivity('active')
  await wait(2)
  send(answer)
  await wait(1)
  expect(dialog()).toEqual(next)
  if (next.name === 'proceeds') return
  dialogs.close()
  expect(dialog()).toEqual({ name: 'proceeds', dollars: 946 })
})

test('an absence counts from the moment the game left the foreground, and only once', async () => {
  const { openingHours, dialogs, dialog, cinema, wait, now } = await comeBack(0.01)
  openingHours.noteActivity('background')
  const leftAt = now()
  await wait(3600)
  expect(cinema().lastEarningsAt).toBe(leftAt)
  openingHours.noteActivity('active')
  await wait(2)
  expect(dialog()).toEqual({ name: 'proceeds', dollars: 525 })
  dialogs.close()
  openingHours.noteActivity('background')
  openingHours.noteActivity('active')
  await wait(2)
  expect(dialog()).toBeNull()
})

test('a look at the street that ends before the collectors arrive does not count as their visit', async () => {
  const lastEarningsAt = 1_000_000 - 5 * HOUR
  const { enter, openingHours, wait, cinema, dollars } = playStreet({
    films: { level: 3 },
    cinema: { lastEarningsAt },
  })
  enter()
  await wait(0.5)
  openingHours.noteActivity('background')
  expect([dollars() > 0, cinema().lastEarningsAt]).toEqual([true, lastEarningsAt])
})

test('collectors who have to wait for their turn come once and bring more', async () => {
  const { openingHours, dialogs, dialog, wait } = await comeBack(0.01)
  dialogs.open({ name: 'shop' })
  for (let absence = 0; absence < 2; absence++) {
    openingHours.noteActivity('background')
    await wait(0.9 * 3600)
    openingHours.noteActivity('active')
    await wait(2)
  }
  dialogs.close()
  expect(dialog()).toEqual({ name: 'proceeds', dollars: 2 * 473 })
  dialogs.close()
  expect(dialog()).toBeNull()
})

test('the collectors do not follow the player into a level', async () => {
  const { openingHours, dialog, wait } = await comeBack(0.01)
  openingHours.noteActivity('background')
  await wait(3600)
  openingHours.noteActivity('active')
  const leave = openingHours.enter()
  leave()
  await wait(60)
  expect(dialog()).toBeNull()
  openingHours.enter()
  await wait(2)
  expect(dialog()?.name).toBe('proceeds')
})

test('the collectors let the player end what stands in for a video, so that another one can double their dollars', async () => {
  let hasVideo = false
  const street = await comeBack(0.01, { videos: { isVideoAvailable: async () => hasVideo } })
  const { picker, openingHours, dialog, wait } = street
  picker.unlockByVideo()
  await wait(1)
  openingHours.noteActivity('background')
  await wait(3600)
  openingHours.noteActivity('active')
  await wait(10)
  expect(dialog()).toBeNull()
  street.videos.closePromotion()
  await wait(2)
  expect(dialog()?.name).toBe('proceeds')
  hasVideo = true
  street.proceeds.watchVideo(525)
  await wait(2)
  expect(dialog()?.name).not.toBe('proceeds')
})

test('an offer outlives a video left early and the end of the game, until it is taken or declined', async () => {
  const first = await comeBack(5, { videos: { playVideo: async () => false } })
  first.proceeds.watchVideo(525)
  await first.wait(2)
  expect([first.dialog(), first.dollars()]).toEqual([{ name: 'proceeds', dollars: 525 }, 0])

  const restart = (memory: ReadonlyMap<string, string>) =>
    comeBack(0.01, { kept: Object.fromEntries(memory) })
  for (const end of ['take', 'decline'] as const) {
    const next = await restart(first.memory)
    expect(next.dialog()).toEqual({ name: 'proceeds', dollars: 525 })
    next.proceeds[end](525)
    expect((await restart(next.memory)).dialog()).toBeNull()
  }
})
