import '../../core/testing/fakePlatform'

import { initialBuildings } from '../../core/cinema/buildings/buildingsState'
import type { CinemaState } from '../../core/cinema/cinemaState'
import { makeState } from '../../core/testing/makeState'
import { allPartners } from '../testing/testPartners'
import { accessPrice, accessTo, type ChoiceScreen, isOpenToAll } from './access'

const game = (type: number | undefined, percent = 0) => {
  const [films, ...others] = initialBuildings.list
  const list = [{ ...films, level: percent, maxLevel: 100 }, ...others] as CinemaState['list']
  return makeState({ app: { remoteConfig: { card_game_check_available_type: type } }, cinema: { list } })
}
const places = Array.from({ length: 15 }, (_, place) => place)

test.each<[ChoiceScreen, number | undefined, number, number[]]>([
  ['carousel', undefined, 0, [0, 1]],
  ['carousel', 1, 19.9, [0, 1]],
  ['carousel', 1, 20, [0, 1, 2]],
  ['carousel', 1, 100, [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  ['carousel', 2, 59, [0, 1, 2, 4]],
  ['carousel', 3, 100, [0, 1]],
  ['carousel', 4, 100, []],
  ['slider', 0, 0, [0, 1, 2, 3]],
  ['slider', 1, 10, [0, 1, 2, 3, 4]],
  ['slider', 2, 30, [0, 1, 2, 3, 4, 6]],
  ['slider', 3, 100, [0, 1, 2, 3]],
])('%s, type %s, films cinema at %d %%: partners %j can be played', (screen, type, percent, expected) => {
  expect(places.filter(place => isOpenToAll(screen, game(type, percent), place))).toEqual(expected)
})

test.each<[ChoiceScreen, number | undefined, number, 'percent' | 'dollars', number]>([
  ['carousel', undefined, 5, 'percent', 50],
  ['slider', undefined, 5, 'percent', 20],
  ['carousel', 2, 3, 'dollars', 75_000],
  ['carousel', 2, 4, 'percent', 40],
  ['slider', 2, 6, 'percent', 30],
  ['slider', 3, 14, 'dollars', 350_000],
  ['slider', 9, 5, 'percent', 20],
])('%s, type %s: partner %i costs %s %i', (screen, type, place, unit, count) => {
  expect(accessPrice(screen, game(type), place)).toEqual({ in: unit, count })
})

test.each([
  [1, 'closed'],
  [2, 'playable'],
])('a partner at level %i of an earlier configuration is %s under a dearer one', (currentLevel, expected) => {
  const MELISSA = 12
  const cardGamePersons = allPartners().map(partner =>
    partner.id === MELISSA ? { ...partner, currentLevel } : partner,
  )
  expect(accessTo('slider', MELISSA)(makeState({ cinema: { cardGamePersons } }))).toBe(expected)
})
