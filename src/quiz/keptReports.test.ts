import '../core/testing/fakePlatform'

import type { LevelEndReport } from '../core/protocol'
import { createAppStore } from '../core/store'
import { fakeServer, mockKept, takeRequests } from '../core/testing/fakePlatform'
import { sendKeptReports, sendLevelReport } from './keptReports'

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
const start = () => createAppStore({ auth: { accessToken: 'token' } })
const sent = () =>
  takeRequests().map(({ query, headers }) => ({ level: query!.id_level, id: headers!['X-Request-Id'] }))

test('the ends of levels outlive the app and arrive once each, in order', async () => {
  fakeServer.answer = () => undefined
  const offline = start()
  for (const level of [1, 2])
    await expect(offline.dispatch(sendLevelReport(report(level), false))).rejects.toThrow()
  const [first] = sent()

  fakeServer.answer = ({ query }) =>
    query!.id_level === 2
      ? { status: 404, body: { alias: 'unknown_level' } }
      : { body: { data: { starsCount: 2 } } }
  const online = start()
  expect(await online.dispatch(sendLevelReport(report(3), false))).toBe(2)
  const requests = sent()
  expect(requests.map(({ level }) => level)).toEqual([1, 2, 3])
  expect(requests[0].id).toBe(first.id)
  expect(mockKept.get('unsent_level_reports')).toBe('[]')
  await online.dispatch(sendKeptReports())
  expect(sent()).toEqual([])
})

test.each(['{}', '[null]', '[{"requestId":"a","isActorsQuiz":false,"report":7}]'])(
  'kept reports that came to harm, such as %s, hold up no other',
  async kept => {
    mockKept.set('unsent_level_reports', kept)
    fakeServer.answer = () => ({ body: { data: { starsCount: 2 } } })
    expect(await start().dispatch(sendLevelReport(report(3), false))).toBe(2)
    expect(sent().map(({ level }) => level)).toEqual([3])
  },
)
