import type { CinemaElement } from '../../core/cinema/buildings/buildingsActions'
import type { CinemaRecord } from '../../core/cinema/buildings/buildingsState'
import type { CinemaIndex } from '../street'
import { levelOf, topLevelOf } from './upgradeOffer'

/** Building levels from which there is a ticket office and a kiosk. */
const OPENING = { cashier: [2, 3, 3], kiosk: [3, 4, 4] }

/** Does this building have the ticket office or the kiosk yet? */
export const hasElement = (cinema: CinemaIndex, element: CinemaElement, buildingLevel: number) =>
  buildingLevel >= OPENING[element][cinema]

export const canRise = (
  cinema: CinemaIndex,
  element: CinemaElement,
  buildingLevel: number,
  record: CinemaRecord,
) => hasElement(cinema, element, buildingLevel) && levelOf(record, element) < topLevelOf(record, element)

/**
 * Do visitors pay here? The films cinema sells its first tickets once the first level has been played.
 * `filmsLevel` is the number of the films level to play next; the last one once all are played.
 */
export const isWorking = (
  cinema: CinemaIndex,
  element: CinemaElement,
  buildingLevel: number,
  filmsLevel: number,
  opensEarly = false,
) =>
  hasElement(cinema, element, buildingLevel) &&
  (cinema !== 0 || element !== 'cashier' || filmsLevel > (opensEarly ? 0 : 1))
