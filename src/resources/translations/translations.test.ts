import { type Language, translations } from './index'
import english from './interface.en'

const { en, ...others } = translations
const tables = Object.entries(others) as [Language, Record<string, string>][]

/** These stay English outside the Russian table. */
const alwaysEnglish = ['openPhoto', 'selectAnswer', 'premium', 'character']

/** Words that read the same as in English. */
const sameWord: Partial<Record<Language, string[]>> = {
  de: 'Okay Level In Version Feedback Bank Events Bonus Booster Start! Logo Website'.split(' '),
  es: ['Error', 'No'],
  id: ['Level', 'Bank', 'Bonus', 'Logo'],
}

const numbers = (text = '') => (text.match(/\d+/g) ?? []).sort()

describe.each(tables)('%s', (language, table) => {
  test('has the keys of the English table, and a text wherever that has one', () => {
    expect(Object.keys(table).sort()).toEqual(Object.keys(en).sort())
    expect(Object.keys(en).filter(key => en[key].trim() && !table[key].trim())).toEqual([])
  })

  test('states the same numbers as the English texts', () => {
    expect(Object.keys(en).filter(key => `${numbers(en[key])}` !== `${numbers(table[key])}`)).toEqual([])
  })

  test('leaves no interface text in English', () => {
    const kept = language === 'ru' ? [] : alwaysEnglish
    const isEnglish = (key: string) =>
      /\b(the|you|your|and|with)\b/i.test(table[key]) ||
      (table[key] === en[key] && /\p{L}/u.test(en[key]) && !sameWord[language]?.includes(en[key]))
    expect(Object.keys(english).filter(isEnglish)).toEqual(kept)
  })
})
