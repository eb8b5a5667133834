import assert from 'node:assert/strict'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { after, test } from 'node:test'
import type { TokenPair, UserProfile, Visit } from '../../src/core/protocol.ts'
import { readSettings } from '../settings.ts'
import { signedTokens } from '../tokens.ts'
import { phone, startBackEnd } from './backEnd.ts'

const backEnd = await startBackEnd()
after(() => backEnd.stop())

const player = phone(backEnd.url, 'honest')
await player.register()
const neighbour = phone(backEnd.url, 'neighbour')
await neighbour.register()
const { token, refresh_token } = player.tokens!
const { clientSecret, tokenSecret } = readSettings({})
const [id, ...rest] = token.split('.')
const expired = signedTokens(tokenSecret, -1).pairFor({ id: Number(id), key: rest[0] }).token

const off = 'lifetime_token_off'
const client = `client_id=mobile_app_1&client_secret=${clientSecret}`
test('refuses what makes no sense, changes nothing and goes on', async t => {
  const cases: [name: string, request: string, status: number, alias: string][] = [
    ['no token', 'GET user/?', 400, off],
    ['a made-up token', 'GET user/?access_token=1.abc.9999999999.def', 400, off],
    ['a token for another player', `GET user/?access_token=${[Number(id) + 1, ...rest].join('.')}`, 400, off],
    ['an expired token', `GET user/?access_token=${expired}`, 400, off],
    ['a refresh token for access', `GET user/?access_token=${refresh_token}`, 400, off],
    ['two tokens', `GET user/?access_token=${token}&access_token=${token}`, 400, off],
    [
      'an access token for a refresh',
      `GET refresh_token?${client}&refresh_token=${token}`,
      400,
      'unknown_refresh_token',
    ],
    [
      'a wrong client secret',
      'GET token/?client_id=mobile_app_1&client_secret=guess&udid=x',
      400,
      'unknown_client',
    ],
    ['no device id', `GET token/?${client}&udid=`, 400, 'invalid_input'],
    ['negative coins', 'POST add_coins/?count_coins=-5', 400, 'invalid_input'],
    ['a negative payment', 'POST remove_coins/?count_coins=-5', 400, 'invalid_input'],
    ['too many coins', 'POST add_coins/?count_coins=10001', 400, 'invalid_input'],
    ['endless coins', 'POST add_coins/?count_coins=Infinity', 400, 'invalid_input'],
    ['half a coin', 'POST add_coins/?count_coins=0.5', 400, 'invalid_input'],
    ['coins in words', 'POST add_coins/?count_coins=ten', 400, 'invalid_input'],
    ['coins twice', 'POST add_coins/?count_coins=5&count_coins=5', 400, 'invalid_input'],
    ['no coins', 'POST add_coins/?', 400, 'invalid_input'],
    ['a misspelt name', 'POST add_coins/?count_coins=5&coins=5', 400, 'invalid_input'],
    ['an unknown kind', 'GET levels/?type=opera', 400, 'invalid_input'],
    ['an unknown level', 'POST levels/?id_level=999999', 404, 'unknown_level'],
    ['the end of an unknown level', 'POST end_level/?id_level=999999&status_level=won', 404, 'unknown_level'],
    ['free lives', 'GET swap_custom?add_lifes=5&price=0', 400, 'unknown_offer'],
    ['a path for a layer', 'POST create_cinema?string_cinema=../../secret', 400, 'unknown_layer'],
    ['a forged social login', 'GET facebook/?fb_token=stand-in.Robin.abc', 400, 'social_token_refused'],
    ['an unknown path', 'GET everything/?', 404, 'not_found'],
    ['a path without its slash', 'GET user?', 404, 'not_found'],
    ['a broken address', 'GET user/%ff?', 400, 'invalid_input'],
  ]
  for (const [name, request, status, alias] of cases) {
    await t.test(name, async () => {
      const [method, path] = request.split(' ')
      const own = /access_token|client_id/.test(path) || alias === off ? '' : `&access_token=${token}`
      const response = await fetch(`${backEnd.url}/crm/api/v1/${path}${own}`, { method, redirect: 'error' })
      const body = (await response.json()) as { alias: string }
      assert.deepEqual([response.status, body.alias], [status, alias])
      assert.equal(response.headers.get('access-control-allow-origin'), '*')
    })
  }
  for (const [name, body, type] of [
    ['a broken body', '{', 'application/json'],
    ['a poisoned body', '{"__proto__": {}}', 'application/json'],
    ['a body without its members', '{}', 'application/json'],
    ['a text for a body', 'hello', 'text/plain'],
  ]) {
    await t.test(name, async () => {
      const address = `${backEnd.url}/crm/api/v1/girls_photos?access_token=${token}`
      const response = await fetch(address, { method: 'POST', body, headers: { 'Content-Type': type } })
      assert.ok(response.status >= 400 && response.status < 500)
      assert.ok(((await response.json()) as { alias: string }).alias)
    })
  }
  const { coins, lifes } = await player.get<UserProfile>('user/')
  assert.deepEqual([coins, lifes], [100, 5])
})

test('takes letters of 64 KB, and says no to an address beyond all measure', async () => {
  await player.post('support/', { text: 'a'.repeat(64_000) })
  const endless = fetch(`${backEnd.url}/crm/api/v1/user/?access_token=${'a'.repeat(500_000)}`)
  assert.notEqual(
    await endless.then(
      ({ status }) => status,
      () => 'cut off',
    ),
    200,
  )
  await player.get('user/')
})

test('lets pages of any origin ask', async () => {
  const headers = {
    Origin: 'http://elsewhere',
    'Access-Control-Request-Headers': 'content-type,x-request-id',
  }
  const { status, headers: allowed } = await fetch(`${backEnd.url}/crm/api/v1/user/`, {
    method: 'OPTIONS',
    headers,
  })
  assert.equal(status, 204)
  assert.match(allowed.get('access-control-allow-headers') ?? '', /content-type.*x-request-id/i)
})

test('after a loss of all data, old tokens lead to a player of their own', async () => {
  const empty = await startBackEnd()
  try {
    // The first to come gets the id that the old player had.
    const newcomer = phone(empty.url, 'newcomer')
    await newcomer.register()
    await newcomer.post('add_coins/', { count_coins: 500 })
    const { id_user } = await newcomer.post<Visit>('visit')
    assert.equal(id_user, Number(id))

    const returning = phone(empty.url, 'honest')
    returning.tokens = { token, refresh_token }
    assert.equal((await returning.get<UserProfile>('user/')).coins, 100)
    const own = (await returning.post<Visit>('visit')).id_user
    assert.notEqual(own, id_user)
    await returning.register()
    assert.equal((await returning.post<Visit>('visit')).id_user, own)
  } finally {
    await empty.stop()
  }
})

test('asks the social service whose token it is, and whether it was meant for this game', async () => {
  const accounts: Record<string, object> = {
    good: { is_valid: true, app_id: 'ours', user_id: '7' },
    foreign: { is_valid: true, app_id: 'theirs', user_id: '7' },
    stale: { is_valid: false, app_id: 'ours', user_id: '7' },
  }
  const service = createServer((request, response) => {
    const query = new URL(request.url ?? '', 'http://service').searchParams
    const data =
      query.get('access_token') === 'ours|secret' ? accounts[query.get('input_token') ?? ''] : undefined
    response.end(JSON.stringify({ data }))
  })
  await new Promise<void>(resolve => service.listen(0, '127.0.0.1', resolve))
  const socialCheckUrl = `http://127.0.0.1:${(service.address() as AddressInfo).port}/check`
  const strict = await startBackEnd({ socialCheckUrl, socialAppId: 'ours', socialAppSecret: 'secret' })
  try {
    const device = phone(strict.url, 'social')
    await device.register()
    assert.ok((await device.get<TokenPair>('facebook/', { fb_token: 'good' })).token)
    for (const fb_token of ['foreign', 'stale', 'unheard of']) {
      const { body } = await device.ask('GET', 'facebook/', { fb_token })
      assert.deepEqual(body, { alias: 'social_token_refused' })
    }
    service.close()
    service.closeAllConnections()
    const { status } = await device.ask('GET', 'facebook/', { fb_token: 'good' })
    assert.equal(status, 503)
  } finally {
    await strict.stop()
    service.close()
  }
})
