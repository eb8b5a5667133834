import type { Page } from 'playwright-core'
import type { QuizQuestion } from '../src/core/protocol.ts'
import { button, dialog } from './support.ts'

/** Plays the level that a press leads to. The answers are pressed by their numbers, as players with a keyboard do. */
export async function enterLevel(page: Page, press: () => Promise<unknown>) {
  const questions = page.waitForResponse(
    response => response.url().includes('/levels/') && response.request().method() === 'POST',
  )
  await press()
  const list: QuizQuestion[] = await (await questions).json()
  const count = list.length

  async function give(isRight: boolean, index: number) {
    const { answers, true_answ } = list[index]
    const place = answers.findIndex(({ id }) => (id === true_answ.id) === isRight)
    const open = page.getByRole('button', { name: answers[place].title, exact: true, disabled: false })
    await page.getByText(`${index + 1} of ${count}`, { exact: true }).waitFor()
    await open.waitFor()
    // A dialog that is on its way out still takes the keys.
    do await page.keyboard.press(String(place + 1))
    while (await open.isVisible())
    await page.clock.fastForward(isRight ? 1000 : 2000)
  }
  return {
    count,
    give,
    async closeLesson() {
      await dialog(page, /Identify/).waitFor()
      await page.keyboard.press('Escape')
      await dialog(page, /Identify/).waitFor({ state: 'hidden' })
    },
    /** Answers all questions, and comes back to the street. */
    async win() {
      for (let index = 0; index < count; index++) await give(true, index)
      // The configuration decides what comes before the result.
      while (!(await button(page, 'Next').isVisible())) {
        await page.clock.fastForward(500)
        if (await page.getByRole('textbox', { name: 'Your name' }).isVisible())
          await page.keyboard.type('Ada\n')
        await button(page, 'Continue')
          .click({ timeout: 100 })
          .catch(() => {})
      }
      await button(page, 'Next').click()
    },
  }
}
