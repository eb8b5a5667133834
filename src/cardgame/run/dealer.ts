import { type After, createScreenModel } from '../../core/screenModel'
import type { SoundKey } from '../../core/sounds'
import { allBusted, type CardValue, consolation, shuffled } from './cards'
import { afterShuffle, drawShuffle, type Shuffle } from './shuffle'

export type Card = {
  value: CardValue
  /** How often it has been turned over since it was dealt face down. */
  turns: number
}

export const isUp = ({ turns }: Card) => turns % 2 === 1

export type DealerState = {
  /** From the top left, in rows. */
  cards: readonly Card[]
  /** The place of the card that the player has turned over. */
  taken: number | null
  canTake: boolean
  /** Grows whenever cards fly in. */
  arrivals: number
  areAway: boolean
  /** The cards change places, face down. */
  shuffle: Shuffle | null
}

type DealerWorld = { after: After; random(): number; play(sound: SoundKey): void }

type Deal = {
  deck: readonly CardValue[]
  /** The cards lie there already, unless they fly in. */
  fliesIn?: boolean
  /** A hidden setting shows the faces from the beginning. */
  areOpen?: boolean
}

/** Milliseconds until all four have landed. */
const FLIGHT = 1000
/** A shell game turns its cards up one by one, then down again. */
const TURN = 500
const HIDE = 3000
const SHUFFLE = 5800

const faceDown = (value: CardValue): Card => ({ value, turns: 0 })
const newTable = { cards: allBusted.map(faceDown), taken: null, canTake: false, shuffle: null }

/** The four cards on the table and the hand that moves them. A new deal ends whatever the last one had planned. */
export function createDealer({ after, random, play }: DealerWorld) {
  const model = createScreenModel<DealerState>({ ...newTable, arrivals: 0, areAway: false }, after)
  /** The places in the order in which a shell game shows them. */
  let order = [0, 1, 2, 3]

  /** Turns over those that lie the other way. */
  function turn(isMeant: (place: number) => boolean, up: boolean) {
    const cards = model
      .get()
      .cards.map((card, place) =>
        isMeant(place) && isUp(card) !== up ? { ...card, turns: card.turns + 1 } : card,
      )
    model.change({ cards })
    play('card')
  }
  const allow = () => model.change({ canTake: true })
  const flyIn = () => model.change({ arrivals: model.get().arrivals + 1, areAway: false })

  function lay({ deck, fliesIn, areOpen = false }: Deal) {
    model.forgetPlans()
    const cards = shuffled(deck, random).map(value => ({ value, turns: areOpen ? 1 : 0 }))
    model.change({ ...newTable, cards })
    if (fliesIn) flyIn()
  }

  function shuffle(level: number) {
    const { cards } = model.get()
    const shuffle = drawShuffle(level, random)
    model.change({ shuffle })
    shuffle.swaps.forEach((_, index) => {
      model.after(index * shuffle.pace, () => play('card'))
    })
    model.after(shuffle.pace * shuffle.swaps.length, () => {
      const moved = [...cards]
      cards.forEach((card, place) => {
        moved[afterShuffle(place, shuffle)] = card
      })
      order = order.map(place => afterShuffle(place, shuffle))
      model.change({ cards: moved, shuffle: null, canTake: true })
    })
  }

  return {
    get: model.get,
    watch: model.watch,
    deal(given: Deal) {
      lay(given)
      if (given.fliesIn) model.after(FLIGHT, allow)
      else allow()
    },
    /** Shows the cards, hides them and shuffles them, at the higher levels longer and faster. */
    dealShells(given: Deal, level: number) {
      lay(given)
      order.forEach((shown, index) => {
        const time = TURN * (index + 1)
        model.after(time, () => turn(place => place === shown, true))
        model.after(HIDE + time, () => turn(place => place === shown, false))
      })
      model.after(SHUFFLE, () => shuffle(level))
    },
    /** Turns over the player's choice; null while none can be taken. */
    take(taken: number): CardValue | null {
      const { canTake, cards } = model.get()
      if (!canTake) return null
      model.change({ taken, canTake: false })
      turn(place => place === taken, true)
      return cards[taken].value
    },
    /** The cards that the player has left look as if there had been a way. */
    comfort() {
      const { cards, taken } = model.get()
      const faces = shuffled(consolation, random)
      model.change({
        cards: cards.map((card, place) =>
          place === taken ? card : { ...card, value: faces.pop() as CardValue },
        ),
      })
    },
    turnOthers: (delay: number) => model.after(delay, () => turn(place => place !== model.get().taken, true)),
    flyIn,
    /** Cards lie face down, and none can be taken. */
    clear() {
      model.forgetPlans()
      model.change(newTable)
      if (model.get().areAway) flyIn()
    },
    fadeOut() {
      model.forgetPlans()
      model.change({ areAway: true, canTake: false })
    },
    stop: model.forgetPlans,
  }
}
