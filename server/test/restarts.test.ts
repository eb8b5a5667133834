import assert from 'node:assert/strict'
import { once } from 'node:events'
import { connect } from 'node:net'
import { test } from 'node:test'
import pg from 'pg'
import type { CoinBalance } from '../../src/core/protocol.ts'
import { phone, startBackEnd } from './backEnd.ts'

test('ends although a connection stays silent', { timeout: 10_000 }, async () => {
  const backEnd = await startBackEnd()
  const silent = connect(Number(new URL(backEnd.url).port), '127.0.0.1')
  await once(silent, 'connect')
  await Promise.all([once(silent, 'close'), backEnd.stop()])
})

test('outlives a restart of PostgreSQL', { skip: !process.env.TEST_DATABASE_URL }, async () => {
  const backEnd = await startBackEnd()
  const owner = new pg.Client(backEnd.place.databaseUrl)
  await owner.connect()
  try {
    const player = phone(backEnd.url, 'steadfast')
    await player.register()
    // Keeps a connection in use: the payment waits for the player's record.
    await owner.query('begin')
    await owner.query('select * from players for update')
    const interrupted = player.ask('POST', 'add_coins/', { count_coins: 1 })
    const others = 'from pg_stat_activity where datname = current_database() and pid <> pg_backend_pid()'
    while (!(await owner.query(`select 1 ${others} and wait_event_type = 'Lock'`)).rowCount);
    await owner.query(`select pg_terminate_backend(pid) ${others}`)
    assert.equal((await interrupted).status, 500)
    await owner.query('rollback')
    assert.equal((await player.post<CoinBalance>('add_coins/', { count_coins: 1 })).coin, 101)
  } finally {
    await owner.end()
    await backEnd.stop()
  }
})
