import * as authActions from '../auth/authActions'
import { fakeServer, takeRequests } from '../testing/fakePlatform'
import { createTestWorld } from '../testing/testWorld'
import { createLevelLists } from './createLevelLists'
import { leaveAccount } from './levelsActions'

const level = { id: 1, number: 1, status: 'open' }
const user = { lifes: { count: 5, max_count: 5, seconds_to_renew: 0 }, coins: 0 }
const list = { body: { data: { levels: [level], user } } }

function open(state = { auth: { accessToken: 'token' } }) {
  takeRequests()
  const { world, clock, store, log } = createTestWorld({ state })
  const lists = createLevelLists(world)
  lists.load()
  const arrived = () =>
    Object.entries(store.getState().levels.list).flatMap(([type, known]) => (known ? type : []))
  return { lists, arrived, store, log, wait: clock.wait, isWaiting: () => lists.get().isWaiting }
}

test('a list that is refused once is asked for again, and keeps nobody waiting', async () => {
  let refusals = 0
  fakeServer.answer = ({ query }) =>
    query?.type === 'movie' && !refusals++ ? { status: 500, body: {} } : list
  const { arrived, isWaiting, wait } = open()
  expect(isWaiting()).toBe(true)
  await wait(1)
  expect([isWaiting(), arrived()]).toEqual([false, ['tv', 'mult']])
  await wait(2)
  expect(arrived()).toEqual(['movie', 'tv', 'mult'])
  takeRequests()
  await wait(1000)
  expect(takeRequests()).toEqual([])
})

test('the lists come with a late token', async () => {
  fakeServer.answer = () => list
  const { arrived, store, wait } = open({ auth: {} } as never)
  await wait(1)
  store.dispatch(authActions.setAccessToken('late'))
  await wait(2)
  expect(arrived()).toEqual(['movie', 'tv', 'mult'])
})

test('a silent back end is waited for no longer than the player has patience', async () => {
  fakeServer.answer = () => new Promise(() => {})
  const { isWaiting, log, wait } = open()
  await wait(7)
  expect([isWaiting(), log.events, log.notices]).toEqual([
    false,
    ['slow_loading_levels_data'],
    ['Error! Try again'],
  ])
})

test('a player who can play hears nothing of a list that takes longer', async () => {
  fakeServer.answer = ({ query }) => (query?.type === 'movie' ? list : new Promise(() => {}))
  const { arrived, log, wait } = open()
  await wait(7)
  expect([arrived(), log.notices]).toEqual([['movie'], []])
})

test('actors levels of an account that the device has left do not come back with a late answer', async () => {
  let answerLate = () => {}
  fakeServer.answer = ({ url, query }) => {
    const isOld = query?.access_token === 'old'
    const levels = [
      { ...level, status: isOld ? 'open' : 'won' },
      { ...level, number: 2 },
    ]
    const answer = { body: { data: { levels, user } } }
    if (!isOld || !url.endsWith('levels_actors/')) return answer
    return new Promise(resolve => {
      answerLate = () => resolve(answer)
    })
  }
  const { lists, store, wait } = open({ auth: { accessToken: 'old' } })
  await wait(1)
  store.dispatch(authActions.setAccessToken('new'))
  store.dispatch(leaveAccount())
  lists.load()
  await wait(1)
  answerLate()
  await wait(1)
  expect(store.getState().levels.list.movie?.[0].status).toBe('won')
})
