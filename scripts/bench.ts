// Measures the game beside an empty app of the same kit, and the back end beside a bare server, in one run.
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, chromium as launcher, type Page } from 'playwright-core'
import { buildServer } from '../server/app.ts'
import { benchServer } from '../server/bench.ts'
import { readSettings } from '../server/settings.ts'
import { buildPage } from './buildPage.ts'
import { bundle, compress, draw } from './bundle.ts'
import { chromium } from './chromium.ts'
import { root } from './lib.ts'

const ROUNDS = 9
const PHONE = { width: 390, height: 844 }

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

async function build(page: 'empty' | 'animations', folder: string) {
  const output = join(folder, page)
  await buildPage(page, output)
  await compress(output)
  return output
}

async function serve(webDir: string, dataDir: string) {
  const server = await buildServer({ ...readSettings(), webDir, dataDir })
  const url = await server.listen({ port: 0, host: '127.0.0.1' })
  return { url, close: () => server.close() }
}

/** Opens the address in a fresh profile and waits until a button can be pressed. */
async function open(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: PHONE })
  const page = await context.newPage()
  let script = 0
  page.on('response', async response => {
    if (response.url().endsWith('.js')) script += Number(response.headers()['content-length'] ?? 0)
  })
  await page.goto(url, { waitUntil: 'commit' })
  await page.getByRole('button').first().waitFor()
  const button = await page.evaluate(() => performance.now())
  await page.waitForTimeout(500)
  const devtools = await context.newCDPSession(page)
  await devtools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devtools.send('Runtime.getHeapUsage')
  await context.close()
  return { button, script: script / 1024, memory: usedSize / 1024 / 1024 }
}

/** How long each frame takes while the page is left alone. */
async function slowFrames(page: Page, seconds = 5) {
  const frames = await page.evaluate(
    duration =>
      new Promise<number[]>(resolve => {
        const lengths: number[] = []
        let last = performance.now()
        const end = last + duration
        const next = (now: number) => {
          lengths.push(now - last)
          last = now
          if (now < end) requestAnimationFrame(next)
          else resolve(lengths)
        }
        requestAnimationFrame(next)
      }),
    seconds * 1000,
  )
  return `${frames.filter(length => length > 20).length} of ${frames.length}`
}

/** From the first start into the first level. */
async function enterLevel(page: Page, url: string) {
  await page.goto(url)
  await page.getByRole('button', { name: 'Play', exact: true }).click()
  await page.getByRole('button', { name: 'Play, Level 1' }).click()
  await page.getByRole('dialog').waitFor()
  await page.keyboard.press('Escape')
  await page.waitForTimeout(1500)
}

async function answerTwice(page: Page) {
  for (const key of ['1', '2']) {
    await page.keyboard.press(key)
    await page.waitForTimeout(2500)
  }
}

/** Everything at once: a finished cinema with its ten visitors and two streams of money, and a booster on its run. */
async function enterStreet(page: Page, url: string) {
  const finished = { level: 18, cashierProfit: 50, kioskProfit: 40 }
  const cinema = { tapCountEnable: 50, maxDollarsCount: 1e6, list: [{}, finished, {}] }
  await page.addInitScript(
    kept => {
      for (const [key, text] of Object.entries(kept)) localStorage.setItem(key, text)
    },
    { cinemas_data_v3: JSON.stringify(cinema), training_data: '{"step":0,"complete":true}' },
  )
  await page.goto(`${url}/?video=short&push=denied`)
  await page.getByRole('button', { name: 'Play', exact: true }).click()
  await page.getByRole('button', { name: 'Series cinema' }).click()
  await page.waitForTimeout(1500)
  await page.getByRole('button', { name: 'Booster x2' }).click()
  const video = page.getByRole('button', { name: 'Close', exact: true })
  await video.waitFor()
  await video.waitFor({ state: 'detached' })
}

/** Ten more visitors come running. */
async function knock(page: Page) {
  const door = await page.getByRole('button', { name: 'Knock on the door' }).boundingBox()
  for (let time = 0; time < 25 && door; time++) {
    await page.mouse.click(door.x + door.width / 2, door.y + door.height / 2)
    await page.waitForTimeout(170)
  }
}

async function meetPartners(page: Page, url: string) {
  await page.addInitScript(() => localStorage.setItem('training_data', '{"step":16,"complete":true}'))
  await page.goto(`${url}/?push=denied`)
  await page.getByRole('button', { name: 'Play', exact: true }).click()
  await page.getByRole('button', { name: /^Card game/ }).click()
  await page.getByRole('tab').first().waitFor()
  await page.waitForTimeout(2500)
}

/** From one partner to the next, with a finger. */
async function swipe(page: Page) {
  for (let time = 0; time < 4; time++) {
    await page.mouse.move(300, 400)
    await page.mouse.down()
    await page.mouse.move(60, 405, { steps: 10 })
    await page.mouse.up()
    await page.waitForTimeout(1000)
  }
}

const folder = await mkdtemp(join(tmpdir(), 'nortavel-bench-'))
const browser = await launcher.launch({ executablePath: chromium() })
const servers: { url: string; close: () => Promise<unknown> }[] = []
try {
  await draw().catch(() => {})
  await bundle('web')
  const places = { game: join(root, 'build/web'), 'empty app': await build('empty', folder) }
  type App = { name: string; url: string; rounds: Awaited<ReturnType<typeof open>>[] }
  const apps: App[] = []
  for (const [name, place] of Object.entries(places)) {
    const server = await serve(place, join(folder, `data of ${name}`))
    servers.push(server)
    apps.push({ name, url: server.url, rounds: [] })
  }
  for (let round = 0; round < ROUNDS; round++)
    for (const app of apps) app.rounds.push(await open(browser, app.url))
  const row = ({ name, rounds }: App) => {
    const [button, script, memory] = (['button', 'script', 'memory'] as const).map(key =>
      median(rounds.map(one => one[key])),
    )
    return {
      name,
      'first button ms': Math.round(button),
      'script KB': Math.round(script),
      'memory MB': +memory.toFixed(1),
    }
  }
  const rows = apps.map(row)
  console.table(rows)
  console.log(
    `First button: ${(rows[0]['first button ms'] / rows[1]['first button ms']).toFixed(2)} times the empty app's time`,
  )

  const level = await browser.newPage({ viewport: PHONE })
  await enterLevel(level, apps[0].url)
  const [slowInLevel] = await Promise.all([slowFrames(level), answerTwice(level)])
  console.log(`Frames over 20 ms during a level: ${slowInLevel}`)
  await level.close()

  const street = await browser.newPage({ viewport: PHONE })
  await enterStreet(street, apps[0].url)
  const [slowOnStreet] = await Promise.all([slowFrames(street), knock(street)])
  console.log(`Frames over 20 ms on a busy street: ${slowOnStreet}`)
  await street.close()

  const partners = await browser.newPage({ viewport: PHONE })
  await meetPartners(partners, apps[0].url)
  const [slowWithPartners] = await Promise.all([slowFrames(partners), swipe(partners)])
  console.log(`Frames over 20 ms between the partners: ${slowWithPartners}`)
  await partners.close()

  const animations = await serve(await build('animations', folder), join(folder, 'data'))
  servers.push(animations)
  const page = await browser.newPage({ viewport: PHONE })
  await page.goto(animations.url)
  await page.waitForFunction(() => document.querySelectorAll('svg').length >= 20)
  await page.waitForTimeout(1500)
  console.log(`Frames over 20 ms while twenty animations play: ${await slowFrames(page)}`)
} finally {
  await browser.close()
  for (const server of servers) await server.close()
  await rm(folder, { recursive: true, force: true })
}
console.table(await benchServer())
