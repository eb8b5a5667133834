import { randomUUID } from 'node:crypto'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import pg from 'pg'
import type { TokenPair } from '../../src/core/protocol.ts'
import { buildServer } from '../app.ts'
import { readSettings, type Settings } from '../settings.ts'

/** An empty database of its own: a new SQLite file, or a new database of TEST_DATABASE_URL's server. */
export async function freshDatabase() {
  const dataDir = await mkdtemp(join(tmpdir(), 'nortavel-test-'))
  const address = process.env.TEST_DATABASE_URL
  if (!address) {
    return { dataDir, databaseUrl: undefined, remove: () => rm(dataDir, { recursive: true, force: true }) }
  }
  const name = `test_${randomUUID().replaceAll('-', '')}`
  const asOwner = async (command: string) => {
    const client = new pg.Client(address)
    await client.connect()
    await client.query(command).finally(() => client.end())
  }
  await asOwner(`create database ${name}`)
  return {
    dataDir,
    databaseUrl: address.replace(/[^/]*$/, name),
    async remove() {
      await rm(dataDir, { recursive: true, force: true })
      await asOwner(`drop database ${name} with (force)`)
    },
  }
}

/** A running server on a database of its own. */
export async function startBackEnd(settings: Partial<Settings> = {}) {
  const { remove, ...place } = await freshDatabase()
  const app = await buildServer({ ...readSettings({}), ...place, ...settings })
  const url = await app.listen({ port: 0, host: '127.0.0.1' })
  return {
    url,
    place,
    async stop() {
      await app.close()
      await remove()
    },
  }
}

type Query = Record<string, string | number | boolean>
export type Reply = { status: number; body: unknown }

const CLIENT = { client_id: 'mobile_app_1', client_secret: readSettings({}).clientSecret }

/** A phone as the server sees it. With `twice` it sends every request again, as after a lost answer. */
export function phone(url: string, udid: string, { twice = false } = {}) {
  let tokens: TokenPair | undefined

  async function send(
    method: string,
    path: string,
    query: Query,
    body?: object,
    id = randomUUID(),
  ): Promise<Reply> {
    const address = `${url}/crm/api/v1/${path}?${new URLSearchParams(query as Record<string, string>)}`
    const request = {
      method,
      headers: { 'Content-Type': 'application/json', 'X-Request-Id': id },
      body: method === 'POST' ? JSON.stringify(body ?? {}) : undefined,
    }
    if (twice) await (await fetch(address, request)).text()
    const response = await fetch(address, request)
    return { status: response.status, body: await response.json() }
  }

  async function ask(method: string, path: string, query: Query = {}, body?: object) {
    const withToken = () => ({ lang: 'en', ...query, access_token: tokens?.token ?? '' })
    // The same request with a new token is still the same one: it may have been carried out.
    const id = randomUUID()
    const reply = await send(method, path, withToken(), body, id)
    if ((reply.body as { alias?: string }).alias !== 'lifetime_token_off') return reply
    await refresh()
    return send(method, path, withToken(), body, id)
  }

  async function register() {
    const { body } = await send('GET', 'token/', {
      ...CLIENT,
      udid,
      model: 'Phone',
      type: 'ios',
      time_zone: -180,
    })
    tokens = (body as { data: TokenPair }).data
  }

  async function refresh() {
    const query = { ...CLIENT, refresh_token: tokens?.refresh_token ?? '' }
    tokens = ((await send('GET', 'refresh_token', query)).body as { data: TokenPair }).data
  }

  return {
    register,
    ask,
    /** The answer's data; fails when the server refuses. */
    async get<Data>(path: string, query?: Query) {
      return dataOf<Data>(await ask('GET', path, query))
    },
    async post<Data>(path: string, query?: Query, body?: object) {
      return dataOf<Data>(await ask('POST', path, query, body))
    },
    get tokens() {
      return tokens
    },
    set tokens(pair) {
      tokens = pair
    },
  }
}

/** Question lists come without an envelope. */
function dataOf<Data>({ status, body }: Reply) {
  if (status !== 200) throw new Error(`The server answered ${status} ${JSON.stringify(body)}`)
  return (Array.isArray(body) ? body : (body as { data: unknown }).data) as Data
}
