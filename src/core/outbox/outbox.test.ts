import '../testing/fakePlatform'

import { sendFeedback } from '../app/appActions'
import { earnLife } from '../levels/levelsActions'
import { finishWrites } from '../persistence'
import type { LevelEndReport } from '../protocol'
import { finishQuizLevel } from '../questions/questionsActions'
import { restoreGame } from '../restoreGame'
import { createAppStore } from '../store'
import { fakeServer, mockKept, takeRequests } from '../testing/fakePlatform'
import { deliver, emptyOutbox } from './outbox'

const report = (id_level: number): LevelEndReport => ({
  id_level,
  time_lost: 30,
  status_level: 'won',
  count_ads: 0,
  count_null_ads: 0,
  hint1: '',
  hint2: '',
  hint3: '',
})
const levelEnd = (id_level: number) => deliver(finishQuizLevel(report(id_level)))
const letter = (text: string) => deliver(sendFeedback({ text }))

async function start() {
  await finishWrites()
  const store = createAppStore({ auth: { accessToken: 'token' } })
  await store.dispatch(restoreGame())
  takeRequests()
  return store
}
const sent = () =>
  takeRequests()
    .filter(({ url }) => /end_level|support/.test(url))
    .map(({ query, headers }) => [query!.id_level ?? query!.text, headers!['X-Request-Id']])
const stars = { body: { data: { starsCount: 2 } } }

beforeEach(() => mockKept.clear())

test('what could not be sent outlives the game and arrives once, in order', async () => {
  fakeServer.answer = () => undefined
  const offline = await start()
  for (const request of [levelEnd(1), levelEnd(2), letter('Hi')])
    await expect(offline.dispatch(request)).rejects.toThrow()
  const [first] = sent()

  fakeServer.answer = ({ query }) =>
    query!.id_level === 2 ? { status: 404, body: { alias: 'unknown_level' } } : stars
  const online = await start()
  expect(await online.dispatch(levelEnd(3))).toEqual(stars.body)
  const requests = sent()
  expect(requests.map(([what]) => what)).toEqual([1, 2, 3])
  expect(requests[0]).toEqual(first)
  await online.dispatch(emptyOutbox())
  expect(sent()).toMatchObject([['Hi', expect.anything()]])
  await finishWrites()
  expect(mockKept.get('unsent_level_reports')).toBe('[]')
})

test('a fault at one endpoint holds up its own requests alone', async () => {
  const store = await start()
  fakeServer.answer = ({ url }) => (url.endsWith('support/') ? { status: 500, body: '' } : stars)
  await expect(store.dispatch(letter('First'))).rejects.toThrow()
  await expect(store.dispatch(letter('Second'))).rejects.toThrow()
  expect(await store.dispatch(levelEnd(1))).toEqual(stars.body)

  sent()
  fakeServer.answer = () => stars
  await store.dispatch(emptyOutbox())
  expect(sent().map(([what]) => what)).toEqual(['First', 'Second'])
})

test('a life that was won is booked after the level that had cost one: before, it would not fit', async () => {
  fakeServer.answer = () => undefined
  const store = await start()
  for (const request of [levelEnd(1), earnLife()]) await expect(store.dispatch(request)).rejects.toThrow()

  let lives = 5
  fakeServer.answer = async ({ url }) => {
    if (url.endsWith('end_level/')) {
      await new Promise(resolve => setTimeout(resolve, 5))
      lives--
    } else if (url.endsWith('swap_custom')) {
      if (lives === 5) return { status: 400, body: { alias: 'max_lifes' } }
      lives++
    }
    return { body: { data: { lifes: lives, coins: 0 } } }
  }
  await store.dispatch(emptyOutbox())
  expect(lives).toBe(5)
})

test('the ends of levels that an earlier version has kept are sent; damaged ones hold up nothing', async () => {
  const kept = { requestId: 'a', isActorsQuiz: false, report: report(1) }
  mockKept.set('unsent_level_reports', JSON.stringify([null, { ...kept, report: 7 }, kept]))
  fakeServer.answer = () => stars
  const store = await start()
  await store.dispatch(emptyOutbox())
  expect(sent()).toEqual([[1, 'a']])
})
