import * as cinemaActions from '../../core/cinema/cinemaActions'
import { cardGamePersons } from '../../core/cinema/partners/cardGamePersons'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import type { makeState } from '../../core/testing/makeState'
import { createTestWorld } from '../../core/testing/testWorld'
import type { ChoiceScreen } from '../partners/access'
import { createPartners } from '../partners/createPartners'

type Setting = NonNullable<Parameters<typeof makeState>[0]> & {
  screen?: ChoiceScreen
  swipeToId?: number
  persons?: CardGamePerson[]
  kept?: Record<string, string>
}

/** All fifteen, in the order in which a new player meets them. */
export const allPartners = () => cardGamePersons({ withPremium: true, allAvailable: false })

/** A screen of choice without a view, which the player has just opened. */
export function playPartners({ screen = 'slider', swipeToId, persons, kept, ...state }: Setting = {}) {
  const { clock, store, memory, log, world } = createTestWorld({
    state: {
      ...state,
      auth: { accessToken: 'token' },
      cinema: { totalDollarsCount: 0, ...state.cinema, cardGamePersons: persons ?? allPartners() },
    },
    kept,
  })
  /** Where the player has gone from here. */
  const ways: unknown[] = []
  let beginRun = () => {}
  const partners = createPartners(
    {
      ...world,
      openGame(id, { hasFreeRun, onFreeRun }) {
        ways.push([hasFreeRun ? 'free run' : 'game', id])
        beginRun = onFreeRun
      },
      openChat: id => void ways.push(['chat', id]),
      openPhotos: id => void ways.push(['photos', id]),
      leave: () => void ways.push('back'),
    },
    screen,
    swipeToId,
  )
  const end = partners.begin()
  const leave = partners.enter()
  return {
    ...partners,
    leave() {
      leave()
      end()
    },
    store,
    earn: (dollars: number) => void store.dispatch(cinemaActions.addCinemaDollars(dollars, clock.now)),
    wait: clock.wait,
    now: () => clock.now,
    log,
    memory,
    ways,
    beginRun: () => beginRun(),
    cinema: () => store.getState().cinema,
    levels: () => store.getState().levels,
    partner: (id: number) => store.getState().cinema.cardGamePersons.find(person => person.id === id)!,
    dialog: () => partners.dialogs.get().dialog,
  }
}
