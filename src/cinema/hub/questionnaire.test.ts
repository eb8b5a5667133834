import { setUserLivesCoins } from '../../core/levels/levelsChanges'
import { fakeServer, takeRequests } from '../../core/testing/fakePlatform'
import { playStreet } from '../testing/testStreet'

const profile = (add_age: boolean) => ({
  lifes: 5,
  coins: 100,
  add_cat: false,
  add_age,
  sex: null,
  age: null,
})
const later = { app: { remoteConfig: { start_without_modals: true } } }
const answers = { sex: 'female', age: 'very_old+' } as const

async function connect(setting: Parameters<typeof playStreet>[0] = {}, isKnown = false) {
  takeRequests()
  fakeServer.answer = () => ({ body: { data: profile(isKnown) } })
  const street = playStreet(setting)
  street.visits.noteConnection(true)
  await street.wait(0)
  return street
}
const sent = (endpoint: string) => takeRequests().filter(({ url }) => url.endsWith(endpoint))

test('a new player is asked once, whether he answers or not', async () => {
  for (const end of ['confirm', 'close'] as const) {
    const { questionnaire, visits, dialog, wait, memory } = await connect()
    expect(dialog()?.name).toBe('questionnaire')
    questionnaire[end](answers)
    visits.noteConnection(true)
    await wait(0)
    expect(dialog()).toBeNull()

    const next = await connect({ kept: Object.fromEntries(memory) })
    expect(next.dialog()).toBeNull()
  }
  expect((await connect({}, true)).dialog()).toBeNull()
})

test('answers that cannot be sent are kept until they can', async () => {
  const { questionnaire, store, wait } = await connect()
  fakeServer.answer = () => undefined
  questionnaire.confirm(answers)
  await wait(1)
  expect(store.getState().outbox).toMatchObject([{ endpoint: 'api/v1/user/', options: { params: answers } }])
})

test('where the game begins without dialogs, the fourth films level waits for the answer', async () => {
  const { levelStart, questionnaire, dialog, wait } = await connect(later)
  expect(dialog()).toBeNull()
  const press = (number: number) =>
    levelStart.press({ cinemaType: 'movie', level: { id: 1, number, type: 'movie' } as never })
  press(3)
  expect(levelStart.get().dialog).toBe('start')
  levelStart.close()
  // At once: a press on Play is answered also where other dialogs would wait for a better moment.
  press(4)
  expect([levelStart.get().dialog, dialog()?.name]).toEqual([null, 'questionnaire'])
  questionnaire.close()
  await wait(0)
  expect(levelStart.get().dialog).toBe('start')
  expect(sent('api/v1/user_events/')).toHaveLength(1)
})

test('whoever is faster than his device is asked again, and can close the question', async () => {
  const { levelStart, questionnaire, dialog, wait } = playStreet({
    ...later,
    kept: { isGenderModalShowed: 'true' },
  })
  levelStart.press({ cinemaType: 'movie', level: { id: 1, number: 4, type: 'movie' } as never })
  await wait(1)
  expect(dialog()?.name).toBe('questionnaire')
  questionnaire.close()
  await wait(0)
  expect([levelStart.get().dialog, dialog()]).toEqual(['start', null])
})

test('a life that comes while the player waits for one leads to the question, not under it', async () => {
  const { levelStart, dialog, store, wait } = await connect(later)
  store.dispatch(setUserLivesCoins({ lifes: 0, coins: 0 }))
  levelStart.press({ cinemaType: 'movie', level: { id: 1, number: 4, type: 'movie' } as never })
  expect(levelStart.get().dialog).toBe('outOfLives')
  store.dispatch(setUserLivesCoins({ lifes: 1, coins: 0 }))
  levelStart.noteLife()
  await wait(1)
  expect([levelStart.get().dialog, dialog()?.name]).toEqual([null, 'questionnaire'])
})

test('a first connection after a start without one is the moment to ask', async () => {
  const street = playStreet(later)
  fakeServer.answer = () => ({ body: { data: profile(false) } })
  street.visits.noteConnection(false)
  street.visits.noteConnection(true)
  await street.wait(0)
  expect(street.dialog()?.name).toBe('questionnaire')
})
