/*
 * Looks up the name, description and win text of every built-in character, premium ones included,
 * among the English texts.
 */
import { english } from '../../../resources/translations'
import { cardGamePersons } from './cardGamePersons'

test('every character is introduced, and has a text for the player’s win', () => {
  const keys = cardGamePersons({ withPremium: true, allAvailable: false }).flatMap(person => [
    person.name,
    person.description,
    person.winDescription,
  ])
  expect(keys.filter(key => !english[key])).toEqual([])
})
