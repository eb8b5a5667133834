import { getPlatformSize } from '../../core/platformSize'
import { metrics } from '../../resources/metrics'

const { width, height } = metrics

/** What a notch takes at the top, and the home bar below. */
export const ceiling = getPlatformSize(0, 0, 50)
export const floor = getPlatformSize(6, 6, 30)

/** The daily gift hangs from the top; heads keep below it. */
export const HEADROOM = ceiling + 56

export const STRIP = 85
/** The lower edge of the name and the button. */
export const STRIP_TOP = floor + STRIP + 8

export const isLow = height <= 640

/** Where the partners of the slider stand, measured from the lower edge, and how tall they are there. */
export const standing = STRIP_TOP + (isLow ? 62 : 78)
export const tall = Math.min(height - standing - HEADROOM, width * 1.45)

/** The same on the carousel, above the block with the words; the title is over their heads. */
const block = isLow ? 168 : 184
const cardBottom = floor + 14
const cardStanding = cardBottom + block + 16
export const card = {
  block,
  bottom: cardBottom,
  standing: cardStanding,
  tall: Math.min(height - cardStanding - HEADROOM - 44, width * 1.35),
}
