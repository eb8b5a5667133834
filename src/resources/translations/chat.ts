type Option = [choice: string, reply: string]
type Step = [line: string, first: Option, second: Option, third: Option]
type Texts = [opening: string, Step, Step, Step, Step, Step, Step, Step, Step, Step]

type Prefix = `p_${number}_${number}`
export type ChatKey =
  `${Prefix}_message_${number}` | `${Prefix}_${'user' | 'person'}_answer_${number}_${number}`

/** The chat about one photo, under the keys that the messenger composes. The opening comes with the photo. */
export function chat(prefix: Prefix, [opening, ...steps]: Texts) {
  const texts: Record<ChatKey, string> = { [`${prefix}_message_0`]: opening }
  steps.forEach(([line, ...options], index) => {
    const step = index + 1
    texts[`${prefix}_message_${step}`] = line
    options.forEach(([choice, reply], option) => {
      texts[`${prefix}_user_answer_${step}_${option + 1}`] = choice
      texts[`${prefix}_person_answer_${step}_${option + 1}`] = reply
    })
  })
  return texts
}
