import { cardGamePerson } from '../../core/cinema/partners/cardGamePersons'
import { partnerAtWheels } from './popupPartners'

const person = (id: number, more = {}) => ({
  ...cardGamePerson(id, { withPremium: true, allAvailable: false }),
  ...more,
})
const [emma, cathy, merlin, james, melissa] = [2, 6, 15, 8, 12].map(id => person(id))
const atTheTop = { currentLevel: 10 }

test.each([
  ['the first one', [emma, cathy], 2],
  ['the first one though closed', [melissa, emma], 12],
  ['no other who is closed', [person(2, atTheTop), melissa, cathy], 6],
  ['nobody whose last level is reached, nor a premium partner', [person(2, atTheTop), merlin, james], 8],
  ['the first one again when all levels are won', [person(2, atTheTop), person(6, atTheTop), merlin], 2],
])('at the wheels plays %s', (_, partners, id) => {
  expect(partnerAtWheels(partners).id).toBe(id)
})
