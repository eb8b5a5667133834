import type { Browser, Page } from 'playwright-core'

export const PHONE = { width: 390, height: 844 }

/** Hands out a bundle beside a back end of its own, and gives the address. */
export type Serve = (webDir: string) => Promise<string>

/** What a phone keeps once its player has had the lessons on the street. */
export const knowsStreet = { training_data: '{"step":16,"complete":true}' }

/** A new player who knows the street, with these records of his cinemas. */
export async function openStreet(browser: Browser, url: string, cinemas: object = {}) {
  const page = await browser.newPage({ viewport: PHONE })
  await page.addInitScript(
    kept => {
      for (const [key, text] of Object.entries(kept)) localStorage.setItem(key, text)
    },
    { ...knowsStreet, cinemas_data_v3: JSON.stringify(cinemas) },
  )
  await page.goto(`${url}/?video=short&push=denied`)
  await press(page, 'Play')
  return page
}

export async function press(page: Page, name: string | RegExp) {
  // The screen before has to come to rest.
  await page.waitForTimeout(1000)
  await page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .click()
}
