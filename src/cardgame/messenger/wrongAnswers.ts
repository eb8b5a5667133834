/** What leads nowhere at the steps 1 to 9 of each chat, by partner and by the place of the photo. */
const wrongAnswers: Readonly<Record<number, readonly string[]>> = {
  1: ['- 2 2 12 13 12 23 23 12'],
  2: ['- 3 1 13 23 12 12 12 12'],
  3: ['- 2 1 13 12 12 23 12 23'],
  4: ['- 2 1 23 23 12 23 12 12'],
  5: ['- 2 1 12 12 13 12 13 23'],
  6: ['- 2 3 12 12 12 13 12 12', '- 3 1 23 23 12 23 23 12'],
  8: ['- 1 2 13 12 13 13 12 12'],
  13: ['- 2 1 12 13 13 12 23 13', '- 3 3 12 13 23 12 12 12'],
  14: ['- 2 3 13 13 12 12 13 13', '- 1 23 12 13 12 12 23 12'],
  15: ['- 3 1 23 13 13 23 12 12', '- 2 2 12 23 23 13 13 23'],
}

/** Whether the option, 1 to 3, ends the chat at this step. */
export const isWrong = (partnerId: number, photoIndex: number, step: number, option: number) =>
  !!wrongAnswers[partnerId]?.[photoIndex]?.split(' ')[step - 1]?.includes(String(option))
