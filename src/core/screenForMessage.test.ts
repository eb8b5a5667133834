import { screenForMessage } from './screenForMessage'

test.each([
  ['EventsScreen', 'EventsScreen'],
  ['CardGameSelectScreen', 'CardGameSelectScreen'],
  ['QuestionScreen', 'CinemaScreen'], // needs a level
  ['RootScreen', 'CinemaScreen'],
  ['ForeignScreen', undefined],
  ['constructor', undefined],
])('a notification for %s opens %s', (name, screen) => {
  expect(screenForMessage(name)).toBe(screen)
})
