import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import { posterProfit } from '../posters/posterProfit'
import type * as buildingsActions from './buildingsActions'
import type { CinemaList } from './buildingsState'

export type BuildingsAction = ActionsOf<typeof buildingsActions>

export function buildingsReducer(cinema: CinemaState, action: BuildingsAction): CinemaState {
  const { list } = cinema
  /** The same records in a new list. */
  const changed = (): CinemaState => ({ ...cinema, list: [...list] })

  switch (action.type) {
    case ActionTypes.UPGRADE_CINEMA: {
      const { index, element, free, payload: upgrade } = action
      const { level, cost } = upgrade
      const profit = upgrade.profit + (index === 0 ? posterProfit(list[0].posters) : 0)
      // A new record in the same list: those who hold the old record keep the old values.
      if (element === 'cashier') list[index] = { ...list[index], cashierLevel: level, cashierProfit: profit }
      else if (element === 'kiosk') list[index] = { ...list[index], kioskLevel: level, kioskProfit: profit }
      else return { ...cinema }
      return { ...cinema, totalDollarsCount: cinema.totalDollarsCount - (free ? 0 : cost) }
    }
    case ActionTypes.UPGRADE_CINEMA_LEVEL:
      list[action.index].level = (list[action.index].level || 1) + 1
      return { ...cinema }
    case ActionTypes.BUY_NEW_CINEMA: {
      list[action.payload].opened = true
      const opened = [...list] as CinemaList
      opened[action.payload] = { ...list[action.payload] }
      return { ...cinema, list: opened }
    }
    case ActionTypes.SET_CINEMA_LEVEL_STYLE: {
      const { cinema: index, level, style } = action.payload
      list[index].levelStyles[level] = style
      return changed()
    }
    case ActionTypes.UPDATE_CINEMA_LEVEL_STYLE: {
      const { cinema: index, index: level, value } = action.payload
      const dressed = [...list] as CinemaList
      dressed[index] = { ...list[index], levelStyles: { ...list[index].levelStyles, [level]: value } }
      return { ...cinema, list: dressed }
    }
    case ActionTypes.SET_CINEMA_AD_COUNT_UPGRADE_VARIANT:
      list[0].adCountUpgradeVariant = action.payload.count
      return changed()
    case ActionTypes.SET_CINEMA_VIP_UPGRADE_VARIANT:
      list[0].vipUpgradeVariant = action.payload
      return changed()
    case ActionTypes.OPEN_MARKETING:
      list[action.payload.indexCinema].isOpenMarketing = true
      return changed()
    case ActionTypes.UPDATE_MARKETING: {
      const { indexCinema, indexMarketing } = action.payload
      list[indexCinema].marketingData = list[indexCinema].marketingData.map((campaigns, index) =>
        index === indexMarketing ? campaigns + 1 : campaigns,
      )
      return changed()
    }
    default:
      return cinema
  }
}
