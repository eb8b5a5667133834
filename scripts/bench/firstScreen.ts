import type { Browser } from 'playwright-core'
import { PHONE, type Serve } from './lib.ts'

const ROUNDS = 9

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

/** Notes in the page when a button can be pressed: whoever asks from outside asks in steps of up to 500 ms. */
function noteButton() {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('[role=button]')?.getBoundingClientRect().width) return
    observer.disconnect()
    requestAnimationFrame(() => setTimeout(() => performance.mark('button')))
  })
  observer.observe(document, { childList: true, subtree: true })
}

/** Opens the address in a fresh profile and waits until a button can be pressed. */
async function open(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: PHONE })
  const page = await context.newPage()
  await page.addInitScript(noteButton)
  const devtools = await context.newCDPSession(page)
  // Only what the page itself works, however busy the machine is.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  await page.goto(url, { waitUntil: 'commit' })
  await page.waitForFunction(() => performance.getEntriesByName('button').length, undefined, { polling: 20 })
  const { metrics } = await devtools.send('Performance.getMetrics')
  const work = metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000
  const [button, script] = await page.evaluate(() => [
    performance.getEntriesByName('button')[0].startTime,
    performance
      .getEntriesByType('resource')
      .reduce(
        (sum, one) =>
          sum + (one.name.endsWith('.js') ? (one as PerformanceResourceTiming).encodedBodySize : 0),
        0,
      ),
  ])
  await page.waitForTimeout(500)
  await devtools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devtools.send('Runtime.getHeapUsage')
  await context.close()
  return { button, work, script: script / 1024, memory: usedSize / 1024 / 1024 }
}

/** The way to the first button, beside an app of the same kit that shows one button and nothing else. */
export async function benchFirstScreen(browser: Browser, serve: Serve, game: string, empty: string) {
  const apps = await Promise.all(
    Object.entries({ game, 'empty app': empty }).map(async ([name, folder]) => ({
      name,
      url: await serve(folder),
      rounds: [] as Awaited<ReturnType<typeof open>>[],
    })),
  )
  for (let round = 0; round < ROUNDS; round++)
    for (const app of apps) app.rounds.push(await open(browser, app.url))
  const rows = apps.map(({ name, rounds }) => {
    const middle = (key: 'button' | 'work' | 'script' | 'memory') => median(rounds.map(one => one[key]))
    return {
      name,
      'first button ms': Math.round(middle('button')),
      'of it work': Math.round(middle('work')),
      'script KB': Math.round(middle('script')),
      'memory MB': +middle('memory').toFixed(1),
    }
  })
  console.table(rows)
  const times = (key: 'first button ms' | 'of it work') => (rows[0][key] / rows[1][key]).toFixed(2)
  console.log(
    `First button: ${times('first button ms')} times the empty app's time, ${times('of it work')} times its work`,
  )
}
