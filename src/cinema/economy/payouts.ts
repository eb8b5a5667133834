import type { CinemaElement } from '../../core/cinema/buildings/buildingsActions'
import * as cinemaActions from '../../core/cinema/cinemaActions'
import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import type { CinemaIndex } from '../street'
import { hasElement, isWorking } from './elements'
import { isIncomeRaised } from './incomeBonus'

/** Milliseconds from take-off to landing. */
export const FLIGHT_TIME = 4000 / 3

/** A banknote, or several one after another. The view flies them by itself: the model changes only with the list. */
export type Flight = {
  id: string
  cinema: CinemaIndex
  /** Tickets fly from the ticket office, popcorn from the kiosk. */
  element: CinemaElement
  isFromDoor?: boolean
  /** Dollars on each; with 0 it flies without a number. */
  amount: number
  /** When the first takes off, in milliseconds since the epoch. This may lie ahead. */
  at: number
  /** Without end for the streams. */
  times: number
}

/** The flights over each cinema. */
export type PayoutsState = { flights: readonly (readonly Flight[])[] }

export type PayoutsWorld = Pick<ScreenWorld, 'after' | 'now' | 'game' | 'dispatch'> & {
  /** Number of the films level to play next; the last one once all are played. */
  filmsLevel(): number
  /** The story may have waited for so many dollars. */
  checkTasks?(): void
}

type Buildings = {
  /** The building level that the player sees. */
  standingLevel(cinema: CinemaIndex): number
  isBuilding(cinema: CinemaIndex): boolean
}

/** Dollars that land together. Those won in levels wait in a pot of their own until then. */
type Landing = { dollars: number; fromLevels?: boolean }

const cinemas = [0, 1, 2] as const

/** Take-offs of the packs of one payout, in milliseconds. */
const PACKS = [0, 900, 1300, 1700, 2100]
const PACK_GAP = 400
const PUSHED = 25
const DOOR_FLIGHTS = 30
const FOREVER = Number.POSITIVE_INFINITY

/** All the money that flies to the safe. It is credited when it lands, by this clock. */
export function createPayouts(world: PayoutsWorld, buildings: Buildings) {
  const model = createScreenModel<PayoutsState>({ flights: [[], [], []] }, world.after)
  const inTheAir = new Set<Landing>()
  let waiting: (() => void)[] = []
  let isOpen = false
  let flown = 0
  let packsEnd = 0

  /** Pages watch their own list, so it stays the same where nothing changes. */
  const change = (next: (flights: readonly Flight[], cinema: CinemaIndex) => readonly Flight[]) =>
    model.change({ flights: cinemas.map(cinema => next(model.get().flights[cinema], cinema)) })

  function credit(dollars: number, fromLevels = 0) {
    world.dispatch(cinemaActions.addCinemaDollars(dollars, world.now()))
    if (fromLevels) world.dispatch(cinemaActions.addEarnedInLevels(-fromLevels))
    world.checkTasks?.()
  }

  function land(landing: Landing) {
    inTheAir.delete(landing)
    if (landing.dollars) credit(landing.dollars, landing.fromLevels ? landing.dollars : 0)
  }

  /** What lands at the same moment is credited together. */
  function fly(group: readonly Flight[], fromLevels = false) {
    const now = world.now()
    const landings = new Map<number, Landing>()
    for (const { at, times, amount } of group)
      for (let time = 1; time <= times; time++) {
        const delay = at - now + time * FLIGHT_TIME
        const landing = landings.get(delay) ?? { dollars: 0, fromLevels }
        landing.dollars += amount
        landings.set(delay, landing)
      }
    for (const [delay, landing] of landings) {
      inTheAir.add(landing)
      model.after(delay, () => land(landing))
    }
    change((flights, cinema) => {
      const added = group.filter(flight => flight.cinema === cinema)
      return added.length ? [...flights, ...added] : flights
    })
    model.after(Math.max(...landings.keys()), () =>
      change(flights =>
        flights.some(flight => group.includes(flight))
          ? flights.filter(flight => !group.includes(flight))
          : flights,
      ),
    )
  }

  /** Nothing takes off unseen. */
  function whenOpen(run: () => void) {
    if (isOpen) run()
    else waiting.push(run)
  }

  const nextId = () => String(++flown)

  // ---- The streams

  function profitOf(cinema: CinemaIndex, element: CinemaElement) {
    const { cashierProfit, kioskProfit } = world.game().cinema.list[cinema]
    return element === 'cashier' ? cashierProfit : kioskProfit
  }

  function streamOf(cinema: CinemaIndex, element: CinemaElement) {
    const { boosterTimer } = world.game().cinema
    const opensEarly = !!world.game().app.remoteConfig.next_intro_step_if_lvl_exit
    const buildingLevel = buildings.standingLevel(cinema)
    const works =
      !buildings.isBuilding(cinema) &&
      isWorking(cinema, element, buildingLevel, world.filmsLevel(), opensEarly)
    if (!works) return 0
    return Math.round(profitOf(cinema, element) * (isIncomeRaised(boosterTimer, world.now()) ? 1.5 : 1))
  }

  /** All streams fly in step, so that a round is one credit. */
  function round() {
    const landing = { dollars: 0 }
    change((flights, cinema) => {
      const streams = (['cashier', 'kiosk'] as const).flatMap(element => {
        const amount = streamOf(cinema, element)
        landing.dollars += amount
        if (!amount) return []
        const old = flights.find(({ id }) => id === element)
        if (old?.amount === amount) return [old]
        return [{ id: element, cinema, element, amount, at: old?.at ?? world.now(), times: FOREVER }]
      })
      const all = [...streams, ...flights.filter(({ times }) => times !== FOREVER)]
      const isSame = all.length === flights.length && all.every(flight => flights.includes(flight))
      return isSame ? flights : all
    })
    inTheAir.add(landing)
    model.after(FLIGHT_TIME, () => {
      land(landing)
      round()
    })
  }

  function pay(cinema: CinemaIndex, amount: number, fromLevels = false) {
    const dollars = Math.round(amount)
    if (dollars <= 0) return
    const start = Math.max(world.now(), packsEnd)
    const takeOffs = dollars > 5 ? PACKS : PACKS.slice(0, 1)
    packsEnd = start + takeOffs[takeOffs.length - 1] + PACK_GAP
    const packs = takeOffs.map((takeOff, pack) => ({
      id: nextId(),
      cinema,
      element: 'cashier' as const,
      // Whole dollars that add up.
      amount: Math.floor((dollars + pack) / takeOffs.length),
      at: start + takeOff,
      times: 1,
    }))
    fly(packs, fromLevels)
  }

  const payLevels = (cinema: CinemaIndex) =>
    whenOpen(() => {
      let flying = 0
      for (const { dollars, fromLevels } of inTheAir) if (fromLevels) flying += dollars
      pay(cinema, world.game().cinema.totalEarnedInLevels - flying, true)
    })

  return {
    get: model.get,
    watch: model.watch,
    /** The street lies open before the player: its cinemas earn, and what has waited flies. */
    open() {
      if (isOpen) return
      isOpen = true
      round()
      const ready = waiting
      waiting = []
      for (const start of ready) start()
    },
    /** Something covers the street, or the game leaves the foreground. What is in the air is credited. */
    close() {
      if (!isOpen) return
      isOpen = false
      model.forgetPlans()
      packsEnd = 0
      let dollars = 0
      let fromLevels = 0
      for (const landing of inTheAir) {
        dollars += landing.dollars
        if (landing.fromLevels) fromLevels += landing.dollars
      }
      inTheAir.clear()
      if (dollars) credit(dollars, fromLevels)
      model.change({ flights: [[], [], []] })
    },
    /** Flies an amount over a cinema; one payout follows the other. */
    pay(cinema: CinemaIndex, dollars: number) {
      if (isOpen) return pay(cinema, dollars)
      // The levels' pot keeps it, should the game be ended before the street lies open.
      world.dispatch(cinemaActions.addEarnedInLevels(dollars))
      payLevels(cinema)
    },
    /** Pays what quiz levels have earned. */
    payLevels,
    /** A shower of banknotes, every other pair of them with money. */
    push: (over: readonly CinemaIndex[] = cinemas) =>
      whenOpen(() => {
        const start = world.now() + 100
        fly(
          over.flatMap(cinema =>
            Array.from({ length: PUSHED }, (_, item) => {
              const element = item % 2 ? 'kiosk' : 'cashier'
              const amount = item % 4 < 2 ? profitOf(cinema, element) : 0
              return { id: nextId(), cinema, element, amount, at: start + 100 * item, times: 3 }
            }),
          ),
        )
      }),
    /** A knock on the door brings out a fifth of what visitors pay. */
    knock(cinema: CinemaIndex) {
      const flying = model.get().flights[cinema].filter(flight => flight.isFromDoor).length
      if (!isOpen || flying >= DOOR_FLIGHTS) return
      const buildingLevel = buildings.standingLevel(cinema)
      const elements = (['cashier', 'kiosk'] as const).filter(
        element => element === 'cashier' || hasElement(cinema, element, buildingLevel),
      )
      fly(
        elements.map(element => ({
          id: nextId(),
          cinema,
          element,
          isFromDoor: true,
          amount: Math.round(profitOf(cinema, element) / 5),
          at: world.now(),
          times: 1,
        })),
      )
    },
  }
}

export type Payouts = ReturnType<typeof createPayouts>
