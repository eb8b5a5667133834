import type { Browser, Page } from 'playwright-core'
import { openStreet, PHONE, press, type Serve } from './lib.ts'

type Screen = {
  /** The buttons on the way from the street. */
  way: (string | RegExp)[]
  /** What the device keeps of the player's cinemas. */
  cinemas?: object
  /** Until it is as busy as it gets. */
  prepare?: (page: Page) => Promise<unknown>
  /** What goes on while the frames are counted. */
  play?: (page: Page) => Promise<unknown>
}

const withPartner = { cardGamePersons: [{ id: 2 }] }

const screens: Record<string, Screen> = {
  'in a level': { way: ['Play, Level 1', 'Close'], play: answerTwice },
  'on a busy street': {
    way: ['Series cinema', 'Booster x2'],
    cinemas: busyCinemas(),
    prepare: watchVideo,
    play: knock,
  },
  'between the partners': { way: [/^Card game/], play: swipe },
  'while cards are shuffled': { way: [/^Card game/, 'Play'], cinemas: withPartner },
  'in a chat': { way: [/^Card game/], cinemas: withPartner, prepare: openChat, play: answerChat },
  'in the story': { way: [/^Events/, 'Continue'], play: readOn },
  'on the wheels': { way: ['Wheel of Fortune'] },
}

async function answerTwice(page: Page) {
  for (const key of ['1', '2']) {
    await page.keyboard.press(key)
    await page.waitForTimeout(2500)
  }
}

/** A finished cinema has ten visitors and two streams of money. */
function busyCinemas() {
  const finished = { level: 18, cashierProfit: 50, kioskProfit: 40 }
  return { tapCountEnable: 50, maxDollarsCount: 1e6, list: [{}, finished, {}] }
}

async function watchVideo(page: Page) {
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

async function openChat(page: Page) {
  // Chance decides who stands there at first.
  await page.getByRole('tab', { name: 'Emma' }).press('Enter')
  for (const name of ['See photo', 'Open photo']) await press(page, name)
}

async function answerChat(page: Page) {
  const answers = page.getByText('Select answer:').locator('..').getByRole('button')
  await answers.first().press('Enter')
}

async function readOn(page: Page) {
  for (let time = 0; time < 5; time++) {
    const next = page.getByRole('button', { name: /^(Continue|Reply)$/ }).last()
    await next.press('Enter', { timeout: 900 }).catch(() => {})
    await page.waitForTimeout(900)
  }
}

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

/** Frames that come late, on each of the screens and while twenty animations play. */
export async function benchFrames(browser: Browser, serve: Serve, game: string, animations: string) {
  const url = await serve(game)
  for (const [name, { way, cinemas, prepare, play }] of Object.entries(screens)) {
    const page = await openStreet(browser, url, cinemas)
    for (const name of way) await press(page, name)
    await prepare?.(page)
    await page.waitForTimeout(1500)
    const [slow] = await Promise.all([slowFrames(page), play?.(page)])
    console.log(`Frames over 20 ms ${name}: ${slow}`)
    await page.close()
  }
  const page = await browser.newPage({ viewport: PHONE })
  await page.goto(await serve(animations))
  await page.waitForFunction(() => document.querySelectorAll('svg').length >= 20)
  await page.waitForTimeout(1500)
  console.log(`Frames over 20 ms while twenty animations play: ${await slowFrames(page)}`)
  await page.close()
}
