import assert from 'node:assert/strict'
import { test } from 'node:test'
import { readSettings } from '../settings.ts'
import { readContent } from './content.ts'
import { levelBook } from './levelBook.ts'

test('the films cinema gets posters of films, others every day', () => {
  const { contentDir, uploadsDir } = readSettings({})
  const book = levelBook(readContent(contentDir), uploadsDir)
  const weeks = Array.from({ length: 60 }, (_, day) => book.posters('', day * 86_400_000))
  for (const [day, posters] of weeks.entries()) {
    assert.ok(posters.every(({ id_orvika }) => book.film(id_orvika)?.type === 'movie'))
    assert.notDeepEqual(posters, weeks[day - 1])
  }
})
