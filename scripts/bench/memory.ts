import type { Browser } from 'playwright-core'
import { openStreet, press, type Serve } from './lib.ts'

const ROUNDS = 5

/** Each opens something that Escape closes. */
const visits = [/^Coins: /, /^Safes/, /^Wheel of Fortune/, /^Card game/, /^Events/, 'Settings']

/** What the game holds after each round through its screens: after the second, nothing should grow. */
export async function benchMemory(browser: Browser, serve: Serve, game: string) {
  const page = await openStreet(browser, await serve(game))
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Performance.enable')
  const rows = []
  for (let round = 1; round <= ROUNDS; round++) {
    for (const name of visits) {
      await press(page, name)
      await page.waitForTimeout(500)
      await page.keyboard.press('Escape')
    }
    await page.waitForTimeout(1000)
    await devtools.send('HeapProfiler.collectGarbage')
    const { metrics } = await devtools.send('Performance.getMetrics')
    const measure = (name: string) => metrics.find(metric => metric.name === name)!.value
    rows.push({
      'memory MB': +(measure('JSHeapUsedSize') / 1024 / 1024).toFixed(1),
      nodes: measure('Nodes'),
      listeners: measure('JSEventListeners'),
    })
  }
  console.log('After each round through the screens:')
  console.table(rows)
  await page.close()
}
