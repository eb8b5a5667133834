import * as cinemaActions from '../../core/cinema/cinemaActions'
import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'

/** When the hidden partner appears, in milliseconds since the epoch; null: nobody is on the way. */
export type HiddenPartnerState = { appearsAt: number | null }

const MIA = 7
/** A week and seven hours. */
const HIDDEN_TIME = 630_000_000

/** One partner is hidden at first, and appears by herself some days after the player has met the others. */
export function createHiddenPartner(world: ScreenWorld) {
  const model = createScreenModel<HiddenPartnerState>({ appearsAt: null }, world.after)
  const key = StorageKeys.HIDDEN_PERSON7_TIMER_START

  function appear(id: number) {
    model.change({ appearsAt: null })
    world.dispatch(cinemaActions.setCardGamePersonUnlocked(id))
  }

  function look() {
    model.forgetPlans()
    const persons = world.game().cinema.cardGamePersons
    const hidden = persons.find(person => person.locked)
    if (!hidden) return model.change({ appearsAt: null })
    // Whoever stands first is there to be played.
    if (hidden === persons[0]) return appear(hidden.id)
    if (hidden.id !== MIA) return
    model.when(world.read(key), text => {
      if (!text) world.write(key, String(world.now()))
      const appearsAt = (text ? Number(text) : world.now()) + HIDDEN_TIME
      const left = appearsAt - world.now()
      if (left > 0) {
        model.change({ appearsAt })
        model.after(Math.min(left, HIDDEN_TIME), look)
      } else {
        world.write(key, '')
        appear(MIA)
      }
    })
  }

  return {
    get: model.get,
    watch: model.watch,
    /** Call it whenever the player comes back: timers stand still in the background. */
    look,
    leave: model.forgetPlans,
  }
}
