import { getPlatformSize } from '../../core/platformSize'
import { metrics } from '../../resources/metrics'

const { width, height } = metrics

export const isLow = height <= 640

export const topMargin = getPlatformSize(0, 0, 42)
export const bottomMargin = getPlatformSize(12, 12, 32)
export const HEADER = isLow ? 64 : 76
/** The column of the meter beside the chat. */
export const METER = 43

/** Where the player answers. */
export const FOOT = isLow ? 182 : 204

/** The height that is left for what has been said. */
export const logHeight = height - topMargin - HEADER - FOOT - bottomMargin

/** Of the photo in the chat, and of the photos before it. */
export const bubbleWidth = isLow ? 160 : 190
export const photoWidth = Math.min(231, (height - topMargin - HEADER - bottomMargin - 250) / 1.5, width * 0.6)
