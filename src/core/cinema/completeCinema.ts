import type { RemoteConfigValues } from '../remoteConfigKeys'
import { completeBuildings } from './buildings/completeBuildings'
import { chestList } from './chests/chestList'
import { type CinemaState, initialCinemaState } from './cinemaState'
import { cardGamePersons } from './partners/cardGamePersons'
import { completePartners, withFirstPartner } from './partners/completePartners'
import type { CardGamePerson } from './partners/partnersState'
import { completeSafe } from './safe/completeSafe'
import { filledList, present, type StoredCinema } from './storedCinema'
import { storyLineChapters } from './story/storyLineChapters'
import { completeWheels } from './wheels/completeWheels'

/** How long a timed bonus raises the income, in milliseconds. */
const BONUS_TIME = 600_000

/** The cinema of someone who plays for the first time. */
export function newCinema(config: RemoteConfigValues, now: number): CinemaState {
  const [films, series, cartoons] = initialCinemaState.list
  const price = (cost: number | undefined, levels: number | undefined) =>
    cost && levels ? { openingCost: cost } : {}
  return completeCinema(
    {
      ...initialCinemaState,
      safeReward: config.initial_safe_value ? 3 * config.initial_safe_value : initialCinemaState.safeReward,
      list: [
        films,
        { ...series, ...price(config.cinema_price, config.cinema_level) },
        { ...cartoons, ...price(config.cinema_price_3, config.cinema_level_3) },
      ],
    },
    config,
    now,
  )
}

/** The series cinema begins anew for those who come from the version before last. */
export const withoutSeriesCinema = (stored: StoredCinema, config: RemoteConfigValues): StoredCinema => {
  const [films, , cartoons] = stored.list ?? []
  return { ...stored, list: [films, { openingCost: config.cinema_price }, cartoons] }
}

/** Brings a stored record of any version up to date: what it has stays, what it lacks is added. */
export function completeCinema(stored: StoredCinema, config: RemoteConfigValues, now: number): CinemaState {
  const { fortuneWheelsInfo, fortuneAttemps, ...kept } = stored
  const cinema = { ...initialCinemaState, ...present(kept) } as CinemaState

  const choice = {
    withPremium: !!config.premium_characters,
    allAvailable: !!config.card_game_persons_available,
  }
  const metPersons = filledList(stored.cardGamePersons)
  const persons = metPersons ? completePartners(metPersons, choice) : cardGamePersons(choice)
  const hasFreePhotoPart = !!config.first_part_photo_free && !persons.some(hasOpenPhotoPart)

  return {
    ...cinema,
    ...completeSafe(stored, config, cinema),
    list: completeBuildings(stored.list, config),
    fortuneWheelsInfoV2: completeWheels(stored),
    cardGamePersons: withFirstPartner(persons, config.card_game_first_person),
    openPhotoAttempts: (metPersons && cinema.openPhotoAttempts) || (hasFreePhotoPart ? 1 : 0),
    storyLineChapters: filledList(stored.storyLineChapters) ?? storyLineChapters,
    chestList: filledList(stored.chestList) ?? chestList,
    // What lasts only for a moment has ended with the last run.
    booster: false,
    blockedCinemaScroll: false,
    boosterTimer: isBonusRunning(stored.boosterTimer, now) ? stored.boosterTimer! : null,
  }
}

const hasOpenPhotoPart = (person: CardGamePerson) => !!person.photos?.some(photo => photo.openParts.length)

const isBonusRunning = (start: string | null | undefined, now: number) =>
  !!start && now - Date.parse(start) < BONUS_TIME
