import type { CinemaProgress } from '../../protocol'
import type { CinemaList } from './buildingsState'

/** The nine levels that the back end keeps. */
export const cinemaProgress = (list: CinemaList) =>
  Object.fromEntries(
    list.flatMap(({ level, cashierLevel, kioskLevel }, index) => [
      [`cinema_${index + 1}_lvl`, level],
      [`cinema_${index + 1}_kassa`, cashierLevel],
      [`cinema_${index + 1}_popcorn`, kioskLevel],
    ]),
  ) as CinemaProgress
