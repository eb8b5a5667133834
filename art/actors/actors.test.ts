/*
 * Checks that the portrait files and the aliased records in actors.json match one to one, by name
 * and by image path.
 */
import { deepEqual } from 'node:assert/strict'
import { readdirSync, readFileSync } from 'node:fs'
import { test } from 'node:test'

test('each actor of the questions has the portrait of that name', async () => {
  const records: { id: number; alias?: string }[] = JSON.parse(
    readFileSync(new URL('../../server/content/actors.json', import.meta.url), 'utf8'),
  )
  const actors = records.flatMap(({ id, alias }) => (alias ? [[alias, `uploads/quiz/${id}.jpg`]] : []))
  const drawn = readdirSync(new URL('files/', import.meta.url)).map(async name => {
    const { default: files } = await import(`./files/${name}`)
    return [name.replace('.ts', ''), ...Object.keys(files)]
  })
  // Records and directory entries need not come in the same order, so both lists are sorted before
  // comparing.
  deepEqual((await Promise.all(drawn)).sort(), actors.sort())
})
