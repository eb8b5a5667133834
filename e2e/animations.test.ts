import assert from 'node:assert/strict'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { after, before, test } from 'node:test'
import { buildPage } from '../scripts/buildPage.ts'
import { openGame } from './support.ts'

let gallery: string
before(async () => {
  gallery = await mkdtemp(join(tmpdir(), 'nortavel-gallery-'))
  await buildPage('gallery', gallery)
})
after(() => rm(gallery, { recursive: true }))

test('every animation that is drawn gets its pictures and moves', async () => {
  const page = await openGame({ webDir: gallery, options: '' })
  const players = page.getByRole('figure')
  await players.first().waitFor()
  await players
    .nth((await players.count()) - 1)
    .locator('svg')
    .waitFor({ state: 'attached' })
  const faults = await players.evaluateAll(all =>
    Promise.all(
      all.map(async player => {
        const drawing = player.innerHTML
        const missing = await Promise.all(
          Array.from(player.querySelectorAll<SVGImageElement>('g image'), async ({ href }) => {
            const picture = new Image()
            picture.src = href.baseVal
            return picture.decode().then(
              () => [],
              () => [`no ${href.baseVal}`],
            )
          }),
        )
        for (let wait = 0; wait < 40 && player.innerHTML === drawing; wait++)
          await new Promise(resolve => setTimeout(resolve, 100))
        const still = player.innerHTML === drawing ? ['it stands still'] : []
        return [...missing.flat(), ...still].map(fault => `${player.getAttribute('aria-label')}: ${fault}`)
      }),
    ),
  )
  assert.deepEqual(faults.flat(), [])
})
