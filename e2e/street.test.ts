import { test } from 'node:test'
import { button, openHub } from './support.ts'

const kept = JSON.stringify({
  totalDollarsCount: 1000,
  safeLvl: 4,
  maxDollarsCount: 7000,
  list: [{ level: 2 }],
})

test('a push of the switch raises the ticket office as far as the dollars reach, for good', async () => {
  const page = await openHub({
    prepare: page =>
      page.addInitScript(kept => {
        if (!localStorage.getItem('cinemas_data_v3')) localStorage.setItem('cinemas_data_v3', kept)
      }, kept),
  })
  await button(page, /^Ticket Office/).click()
  const { x, y, width, height } = (await page.getByRole('radio', { name: 'x1' }).boundingBox())!
  await page.mouse.move(x + width / 2, y + height / 2)
  await page.mouse.down()
  await page.mouse.move(x + width * 1.4, y + height / 2, { steps: 8 })
  await page.mouse.up()
  await page.getByRole('radio', { name: 'Max', checked: true }).waitFor()
  await button(page, '$ 840').click()
  await button(page, /^Ticket Office, Level 7/).waitFor()
  await page.reload()
  await button(page, /^Ticket Office, Level 7/).waitFor()
})
