import assert from 'node:assert/strict'
import { test } from 'node:test'
import { type Lives, lifeRecord, renewLives, takeLife, withLives } from './lives.ts'

const PERIOD = 1_800_000
const at = (lifes: number, lifes_since: number | null): Lives => ({ lifes, lifes_since })

test('a life returns after each whole wait, until there are five', () => {
  for (const [name, before, now, after, secondsLeft] of [
    ['full', at(5, null), 9_000_000, at(5, null), 0],
    ['just before', at(4, 0), PERIOD - 1, at(4, 0), 1],
    ['just then', at(3, 0), PERIOD, at(4, PERIOD), 1800],
    ['two waits and a bit', at(1, 0), 2 * PERIOD + 500, at(3, 2 * PERIOD), 1800],
    ['the fifth ends the wait', at(3, 0), 9 * PERIOD, at(5, null), 0],
    ['a clock set back', at(4, PERIOD), 0, at(4, PERIOD), 1800],
  ] as const) {
    const lives = renewLives(before, now, PERIOD)
    assert.deepEqual(lives, after, name)
    assert.equal(lifeRecord(lives, now, PERIOD).seconds_to_renew, secondsLeft, name)
  }
})

test('the wait begins with the first life lost, and a bought one does not restart it', () => {
  let lives = takeLife(at(5, null), 1000)
  assert.deepEqual(lives, at(4, 1000))
  lives = takeLife(lives, 5000)
  assert.deepEqual(lives, at(3, 1000))
  lives = withLives(4, lives.lifes_since)
  assert.deepEqual(lives, at(4, 1000))
  assert.deepEqual(withLives(5, lives.lifes_since), at(5, null))
  assert.deepEqual(takeLife(at(0, 7), 9), at(0, 7))
})
