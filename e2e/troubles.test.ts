import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { button, openGame, openHub } from './support.ts'

const asks = (path: string, type?: string) => (url: URL) =>
  url.pathname.endsWith(path) && (!type || url.searchParams.get('type') === type)

/** Refuses the first request for this. */
const refuseOnce = (what: (url: URL) => boolean) => (page: Page) =>
  page.route(what, route => route.fulfill({ status: 500, json: {} }), { times: 1 })

const levelOne = (page: Page) => button(page, 'Play, Level 1')

test('a registration that is refused once is made up for', async () => {
  const page = await openGame({ prepare: refuseOnce(asks('/token/')) })
  await button(page, 'Play').waitFor()
  await page.waitForResponse(response => asks('/token/')(new URL(response.url())) && response.ok())
  await button(page, 'Play').click()
  await levelOne(page).waitFor()
})

test('the street opens without a list that is refused once, which follows', async () => {
  const page = await openHub({ prepare: refuseOnce(asks('/levels/', 'movie')) })
  await page.getByText('Loading...').last().waitFor()
  await levelOne(page).waitFor()
})

test('a network that swallows everything does not hold up Play for long', async () => {
  const page = await openGame({ prepare: page => page.route('**/{crm,remote-config}**', () => {}) })
  await button(page, 'Play').waitFor()
})
