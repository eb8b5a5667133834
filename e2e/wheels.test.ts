import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { button, openHub, pullLever, test } from './support.ts'

const kept = {
  cinemas_data_v3: {
    totalDollarsCount: 5000,
    safeType: 2,
    safeLvl: 3,
    maxDollarsCount: 208_000,
    list: [{ level: 3 }],
    fortuneWheelsInfoV2: [{ attempts: 2 }],
  },
  wheel_free_attempt: 'true',
  IS_SHOWED_FIRST_GIRL: 'true',
}

async function openWheels(page: Page) {
  await button(page, 'Wheel of Fortune').click()
  await button(page, 'Power').waitFor()
}

test('the lever turns the wheel to a prize, and a reload in the middle of a spin loses none', async () => {
  const page = await openHub({ kept })
  // Every draw wins 5000 dollars.
  await page.evaluate(() => {
    Math.random = () => 0.2
  })
  await openWheels(page)
  await pullLever(page)
  await page.getByRole('dialog', { name: 'You received $ 5 000' }).waitFor()
  await button(page, 'Collect reward').click()
  await page.getByText('Available attempts:').waitFor()

  await pullLever(page)
  await page.waitForTimeout(1000)
  await page.reload()
  await page.getByText(/^\$ 15 \d{3}$/).waitFor()
  await openWheels(page)
  // It comes at midnight, an hour sooner or later when the clocks change.
  const left = new Date().setHours(24, 0, 0, 0) - Date.now()
  const hours = String(Math.floor(left / 3_600_000)).padStart(2, '0')
  await page.getByRole('timer', { name: `Until a new attempt ${hours}:` }).waitFor()
})

test('after a pull in vain, no finger asks for another one', async () => {
  const cinemas = { ...kept.cinemas_data_v3, fortuneWheelsInfoV2: [{ attempts: 0 }] }
  const page = await openHub({
    kept: { ...kept, cinemas_data_v3: cinemas, wheel_timer_start: String(Date.now()) },
  })
  await openWheels(page)
  await page.getByText('Until a new attempt').waitFor()
  const finger = button(page, 'Power').locator('xpath=../following-sibling::*')
  assert.equal(await finger.count(), 1)
  await pullLever(page)
  await page.waitForTimeout(500)
  assert.equal(await finger.count(), 0)
})

test('a lever that loses its touch falls back and spins nothing', async () => {
  const page = await openHub({ kept })
  await openWheels(page)
  const { y: rest } = (await button(page, 'Power').boundingBox())!
  /** It follows the finger, a frame later. */
  const reach = (y: number) =>
    page.waitForFunction(
      y => document.querySelector('[aria-label="Power"]')!.getBoundingClientRect().y === y,
      y,
    )
  const browser = await page.context().newCDPSession(page)
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchCancel',
    ...touchPoints: { x: number; y: number }[]
  ) => browser.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x: 346, y: rest + 30 })
  for (const pull of [20, 80, 140]) await touch('touchMove', { x: 346, y: rest + 30 - pull })
  await reach(rest - 120)
  await touch('touchCancel')
  await reach(rest)
  await page.getByText('2', { exact: true }).waitFor()
})
