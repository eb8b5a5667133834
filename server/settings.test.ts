import assert from 'node:assert/strict'
import { test } from 'node:test'
import { readSettings } from './settings.ts'

test('a server for players starts with nothing of a developer machine', () => {
  const needed = { PUBLIC_URL: 'https://play.example/', CLIENT_SECRET: 'client', TOKEN_SECRET: 'token' }
  const production = { NODE_ENV: 'production', ...needed }
  const { publicUrl, socialSecret } = readSettings(production)
  assert.deepEqual([publicUrl, socialSecret], ['https://play.example', undefined])
  for (const name of Object.keys(needed)) {
    assert.throws(() => readSettings({ ...production, [name]: '' }), new RegExp(`${name} must be set`))
  }
})
