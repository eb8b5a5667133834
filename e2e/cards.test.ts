import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { button, openHub } from './support.ts'

async function openStreet(setting: { options?: string; tuning?: Record<string, unknown> } = {}) {
  let configured: Promise<unknown> | undefined
  const page = await openHub({
    ...setting,
    async prepare(page) {
      configured = page.waitForResponse(/remote-config/)
    },
  })
  await configured
  // The first partner of all waits behind the door.
  await page.evaluate(() => {
    Math.random = () => 0
  })
  return page
}

async function choice(page: Page) {
  await page.getByText('Choose a card', { exact: true }).waitFor()
  return button(page, /^Choose a card/)
}

/** Keeps an eye on the prize from the moment it is shown, and answers with the card that hides it in the end. */
async function followPrize(page: Page): Promise<Locator> {
  const prize = await button(page, /^(\d\d|\$ \d+|Legendary chest)$/).elementHandle()
  const end = await prize!.evaluate(async card => {
    for (;;) {
      await new Promise(requestAnimationFrame)
      const ways = card
        .getAnimations({ subtree: true })
        .map(({ effect }) => (effect as KeyframeEffect).getKeyframes())
      const shuffle = ways.find(poses => poses.length > 20)
      if (!shuffle) continue
      const { e: x, f: y } = new DOMMatrix(String(shuffle.at(-1)?.transform))
      const start = card.getBoundingClientRect()
      return { x: start.x + x, y: start.y + y }
    }
  })
  for (const card of await (await choice(page)).all()) {
    const { x, y } = (await card.boundingBox())!
    if (Math.hypot(x - end.x, y - end.y) < 5) return card
  }
  throw new Error('The prize has left the table')
}

const hands = {
  mouse: (target: Locator) => target.click(),
  // Unlike a click, a key does not wait until the button can be pressed.
  keyboard: (target: Locator) =>
    target.and(target.page().locator(':not([aria-disabled="true"])')).press('Enter'),
}

describe('cards', { concurrency: 2 }, () => {
  for (const [hand, press] of Object.entries(hands)) {
    async function openCardGame(page: Page) {
      await press(button(page, /^Card game/))
      await press(button(page, 'Play'))
    }
    async function takePrizes(page: Page) {
      await press(button(page, 'Collect prizes and quit'))
      await press(button(page, 'Collect reward'))
    }

    test(`a sharp eye wins the shell game by ${hand}`, async () => {
      const page = await openStreet()
      await openCardGame(page)
      await press(await followPrize(page))
      await takePrizes(page)
      await button(page, 'Play').waitFor()
    })

    test(`four cards by ${hand}`, async () => {
      const page = await openStreet({ tuning: { card_game_shake: false } })
      await openCardGame(page)
      await press((await choice(page)).last())
      await takePrizes(page)
      await button(page, 'Play').waitFor()
    })

    test(`a card game earns what a missing video would have earned, by ${hand}`, async () => {
      const page = await openStreet({ options: 'push=denied&video=none' })
      await press(button(page, /chest/i))
      await press(button(page, 'Open chest'))
      await press((await choice(page)).first())
      await takePrizes(page)
      await button(page, 'Collect reward').waitFor()
      await page.getByText('1000$').or(page.getByText('2000$')).or(page.getByText('3000$')).waitFor()
    })
  }

  test('no card is turned up before the player can see the table', async () => {
    const page = await openStreet()
    await page.route(/newCardGameBg/, async route => {
      await page.waitForTimeout(3000)
      await route.continue()
    })
    await button(page, /^Card game/).press('Enter')
    await button(page, 'Play').press('Enter')
    const faceDown = await page.waitForFunction(() => {
      const cards = document.querySelectorAll('[aria-label^="Choose a card"]')
      return Array.from(cards).filter(card => !card.closest('[aria-hidden="true"]')).length
    })
    assert.equal(await faceDown.jsonValue(), 4)
  })
})
