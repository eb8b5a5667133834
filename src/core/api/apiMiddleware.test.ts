import '../testing/fakePlatform'

import type { HttpRequest } from '../../platform/http.types'
import { createAppStore } from '../store'
import { fakeServer, mockKept } from '../testing/fakePlatform'
import { type ApiCall, callApi, isOffline } from './apiCall'

let sent: HttpRequest[]
const answerWith = (answer: typeof fakeServer.answer) => {
  fakeServer.answer = request => {
    sent.push(request)
    return answer(request)
  }
}

const fine = { body: { data: 'fine' } }
const silence = () => undefined
const refusal = (status: number, alias: string) => ({ status, body: { alias } })
const expiry = refusal(400, 'lifetime_token_off')
const newPair = { body: { data: { token: 'new', refresh_token: 'new refresh' } } }

const isRefresh = ({ url }: HttpRequest) => url.endsWith('api/v1/refresh_token')
const paths = () => sent.map(({ url }) => url.split('/api/v1/')[1])

const playing = () => createAppStore({ auth: { accessToken: 'old', refreshToken: 'old refresh' } })
const get = (endpoint: string, call?: Partial<ApiCall>) =>
  callApi({ endpoint: `api/v1/${endpoint}`, ...call })

beforeEach(() => {
  sent = []
  mockKept.clear()
  answerWith(() => fine)
})

test('a request carries language, token, its own parameters and a JSON body', async () => {
  const body = await playing().dispatch(
    get('support/', { method: 'post', options: { params: { text: 'Hi', access_token: 'mine' } } }),
  )
  expect(body).toEqual(fine.body)
  expect(sent).toMatchObject([
    {
      method: 'post',
      query: { lang: 'en', text: 'Hi', access_token: 'old' },
      headers: { 'Content-Type': 'application/json' },
      body: {},
      timeout: 15_000,
    },
  ])
})

test('without a token only access-free calls go out', async () => {
  const store = createAppStore()
  const onSuccessCallback = jest.fn()
  expect(await store.dispatch(get('user/', { onSuccessCallback }))).toBeUndefined()
  expect(onSuccessCallback).not.toHaveBeenCalled()
  await store.dispatch(get('token/', { accessFree: true, options: { params: { lang: 'id' } } }))
  expect(sent.map(({ query }) => query)).toEqual([{ lang: 'id' }])
})

test('a request without an answer is sent four times, under one id', async () => {
  answerWith(silence)
  const onErrorCallback = jest.fn()
  const failure = await playing()
    .dispatch(get('visit', { onErrorCallback }))
    .catch(error => error)
  expect(isOffline(failure)).toBe(true)
  expect(onErrorCallback).toHaveBeenCalledTimes(1)
  expect(sent).toHaveLength(4)
  expect(new Set(sent.map(({ headers }) => headers?.['X-Request-Id'])).size).toBe(1)
})

test.each([
  ['another refusal', () => refusal(401, 'lifetime_token_off'), 1],
  ['an expiry after a repeat', () => (sent.length === 1 ? undefined : expiry), 2],
])('%s renews no token', async (_, outcome, attempts) => {
  answerWith(outcome)
  const failure = await playing()
    .dispatch(get('user/'))
    .catch(error => error)
  expect(isOffline(failure)).toBe(false)
  expect(sent).toHaveLength(attempts)
})

describe('when the access token has expired', () => {
  type Answer = Awaited<ReturnType<typeof fakeServer.answer>>
  let endRefresh: (answer: Answer) => void
  const answer = async (request: HttpRequest): Promise<Answer> => {
    if (isRefresh(request)) return refreshed
    return request.query?.access_token === 'old' ? expiry : fine
  }
  let refreshed: Promise<Answer>
  beforeEach(() => {
    refreshed = new Promise(resolve => {
      endRefresh = resolve
    })
    answerWith(answer)
  })
  const moment = () => new Promise(resolve => setTimeout(resolve, 5))

  test('all calls wait for one refresh and follow in order with the new token', async () => {
    const store = playing()
    const calls = ['first', 'second'].map(name => store.dispatch(get(name)))
    await moment()
    let heldAtResend: unknown
    answerWith(request => {
      heldAtResend ??= [store.getState().auth, mockKept.get('oauth_data')]
      return answer(request)
    })
    endRefresh(newPair)

    expect(await Promise.all(calls)).toEqual([fine.body, fine.body])
    expect(paths()).toEqual(['first', 'second', 'refresh_token', 'first', 'second'])
    expect(sent[2].query).toMatchObject({ refresh_token: 'old refresh', client_id: 'mobile_app_1' })
    expect(sent[3].headers).toEqual(sent[0].headers)
    const tokens = { accessToken: 'new', refreshToken: 'new refresh' }
    expect(heldAtResend).toEqual([tokens, JSON.stringify(tokens)])
  })

  test('a failed refresh fails every waiting call, and the next expiry tries again', async () => {
    const store = playing()
    const calls = ['first', 'second'].map(name => store.dispatch(get(name)))
    endRefresh(refusal(400, 'unknown_token'))
    const outcomes = await Promise.allSettled(calls)
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
    expect(store.getState().auth.accessToken).toBe('old')

    await store.dispatch(get('third')).catch(() => {})
    expect(paths().filter(path => path === 'refresh_token')).toHaveLength(2)
  })

  test('a refusal that arrives after the refresh uses the new token', async () => {
    const store = playing()
    let refuseLate = () => {}
    const held = new Promise<void>(resolve => {
      refuseLate = resolve
    })
    answerWith(async request => {
      if (request.url.endsWith('late') && request.query?.access_token === 'old') await held
      return answer(request)
    })
    const late = store.dispatch(get('late'))
    const early = store.dispatch(get('early'))
    endRefresh(newPair)
    await early
    refuseLate()
    expect(await late).toEqual(fine.body)
    expect(paths().filter(path => path === 'refresh_token')).toHaveLength(1)
  })
})
