import { metrics } from '../../resources/metrics'
import { isLow, play } from '../page/sizes'

/** The icons on both sides of a cinema. Where the window is low they are smaller, so that the building shows. */
export const column = {
  top: Math.max(134, Math.round(0.2 * metrics.height)),
  icon: isLow ? 48 : 66,
  booster: isLow ? 68 : 92,
  gap: isLow ? 6 : 14,
}

/** The icons on both sides of Play, as high as its button. */
export const beside = {
  width: Math.min(66, (metrics.width - 220) / 2 - 6),
  height: play.height,
  bottom: play.bottom,
}
