import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import { changeAt } from '../changeAt'
import type { CinemaState } from '../cinemaState'
import { posterProfit } from '../posters/posterProfit'
import type * as buildingsActions from './buildingsActions'
import { changeCinema } from './changeCinema'

export type BuildingsAction = ActionsOf<typeof buildingsActions>

export function buildingsReducer(cinema: CinemaState, action: BuildingsAction): CinemaState {
  const { list } = cinema
  const [films] = list

  switch (action.type) {
    case ActionTypes.UPGRADE_CINEMA: {
      const { index, element, free, payload: upgrade } = action
      const { level, cost } = upgrade
      const profit = upgrade.profit + (index === 0 ? posterProfit(films.posters) : 0)
      const upgraded = changeCinema(
        cinema,
        index,
        element === 'cashier'
          ? { cashierLevel: level, cashierProfit: profit }
          : { kioskLevel: level, kioskProfit: profit },
      )
      return free ? upgraded : { ...upgraded, totalDollarsCount: cinema.totalDollarsCount - cost }
    }
    case ActionTypes.UPGRADE_CINEMA_LEVEL: {
      // The last one may have been paid for twice: with coins, while its video was on the way.
      const { level, maxLevel } = list[action.index]
      return changeCinema(cinema, action.index, { level: Math.min(level + 1, maxLevel) })
    }
    case ActionTypes.SET_LEVEL_VIDEOS:
      return changeCinema(cinema, action.index, { levelVideos: action.count })
    case ActionTypes.BUY_NEW_CINEMA:
      return changeCinema(cinema, action.payload, { opened: true })
    case ActionTypes.SET_CINEMA_LEVEL_STYLE: {
      const { cinema: index, level, style } = action.payload
      return changeCinema(cinema, index, { levelStyles: { ...films.levelStyles, [level]: style } })
    }
    case ActionTypes.UPDATE_CINEMA_LEVEL_STYLE: {
      const { cinema: index, index: level, value } = action.payload
      return changeCinema(cinema, index, { levelStyles: { ...films.levelStyles, [level]: value } })
    }
    case ActionTypes.SET_CINEMA_AD_COUNT_UPGRADE_VARIANT:
      return changeCinema(cinema, 0, { adCountUpgradeVariant: action.payload.count })
    case ActionTypes.SET_CINEMA_VIP_UPGRADE_VARIANT:
      return changeCinema(cinema, 0, { vipUpgradeVariant: action.payload })
    case ActionTypes.OPEN_MARKETING:
      return changeCinema(cinema, action.payload.indexCinema, { isOpenMarketing: true })
    case ActionTypes.SET_MARKETING_VIDEOS:
      return changeCinema(cinema, action.index, { marketingVideos: action.count })
    case ActionTypes.UPDATE_MARKETING: {
      const { indexCinema, indexMarketing } = action.payload
      const { marketingData } = list[indexCinema]
      return changeCinema(cinema, indexCinema, {
        marketingData: changeAt(marketingData, indexMarketing, steps => steps + 1),
      })
    }
    default:
      return cinema
  }
}
