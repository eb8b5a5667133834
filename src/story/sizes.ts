import { getPlatformSize } from '../core/platformSize'
import { metrics } from '../resources/metrics'

/** The story's pages are 390 x 845 points; bubbles and buttons grow with them. */
export const unit = metrics.width / 390
const PAGE = 845
/** A page fills the window. What does not fit is cut off evenly. */
const scale = Math.max(unit, metrics.height / PAGE)

/** Where a height on a page stands in the window. */
export const onScreen = (height: number) => metrics.height / 2 + (height - PAGE / 2) * scale

/** Clear of an iPhone's camera. */
export const topEdge = getPlatformSize(0, 0, 45)
