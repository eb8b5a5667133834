import { getPlatformSize } from '../../core/platformSize'
import { metrics } from '../../resources/metrics'
import { PHOTO_SHAPE } from './Photograph'

const { width, height } = metrics

const topMargin = getPlatformSize(10, 16, 46)
const bottomMargin = getPlatformSize(6, 6, 30)
const isLow = height <= 640
/** The row below the photograph. */
export const WAYS = isLow ? 76 : 92
export const TITLE = isLow ? 64 : 84

/** As large as the title above and the buttons below let it be. */
export const photoWidth = Math.min(
  width - 60,
  (height - topMargin - bottomMargin - TITLE - WAYS) / PHOTO_SHAPE,
)

/** Title, photograph and buttons stand in the middle of the screen. */
export const top = Math.max(topMargin, (height - bottomMargin - TITLE - WAYS - photoWidth * PHOTO_SHAPE) / 2)
