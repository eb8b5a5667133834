// Texts grow and shrink with the language, dialogs do not.
import assert from 'node:assert/strict'
import { openGame, test } from '../support.ts'
import { bundleForPhones, twinFolder } from './bundle.ts'
import { stopMovements } from './twin.ts'

/** Runs in the page: which texts of the topmost dialog are cut off, break in a word or are too small to read. */
function findCrampedTexts() {
  const dialog = [...document.querySelectorAll('[role="dialog"]')].at(-1)
  if (!dialog?.checkVisibility({ opacityProperty: true })) return ['is not there']
  const faults: string[] = []
  const nodes = document.createTreeWalker(dialog, NodeFilter.SHOW_TEXT)
  while (nodes.nextNode()) {
    const text = nodes.currentNode.textContent!
    const element = nodes.currentNode.parentElement!
    if (!text.trim() || !element.checkVisibility({ opacityProperty: true })) continue
    const size = Number.parseFloat(getComputedStyle(element).fontSize)
    const range = document.createRange()
    const linesFrom = (start: number, end: number) => {
      range.setStart(nodes.currentNode, start)
      range.setEnd(nodes.currentNode, end)
      return new Set([...range.getClientRects()].map(({ top }) => Math.round(top / size))).size
    }
    if (size < 10) faults.push(`too small: ${text}`)
    for (const { 0: word, index } of text.matchAll(/[^\s-]+/g))
      if (linesFrom(index, index + word.length) > 1) faults.push(`broken: ${word}`)
    range.selectNodeContents(nodes.currentNode)
    const { left, right } = range.getBoundingClientRect()
    const room = (element.closest('[role="button"], button') ?? dialog).getBoundingClientRect()
    if (left < room.left - 1 || right > room.right + 1) faults.push(`cut off: ${text}`)
  }
  return faults
}

for (const locale of ['en-US', 'ru-RU', 'es-ES', 'id-ID', 'de-DE', 'pt-BR'])
  test(`every dialog has room for its texts in ${locale}`, async () => {
    await bundleForPhones()
    const page = await openGame({
      webDir: twinFolder,
      options: 'kit=quiz&push=denied',
      locale,
      width: 360,
      height: 640,
      prepare: async page => {
        await page.clock.install()
        await page.addInitScript(stopMovements)
        // Neither pictures nor movements change the room for a text.
        await page.route(/\.(png|jpg|webp)|lottie/, route => route.abort())
      },
    })
    const buttons = page.getByRole('button')
    await buttons.first().waitFor()
    const faults: string[] = []
    for (const name of await buttons.allTextContents()) {
      await page.evaluate(place => location.assign(place), `#${encodeURIComponent(name)}`)
      await page.clock.runFor(500)
      faults.push(...(await page.evaluate(findCrampedTexts)).map(fault => `${name}: ${fault}`))
    }
    assert.deepEqual(faults, [])
  })
