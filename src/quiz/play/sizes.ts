import { getPlatformSize } from '../../core/platformSize'
import { metrics } from '../../resources/metrics'

// The level's rows, from the top. The quiz lesson lays its own picture and answers exactly over them.

export const isSmall = metrics.height <= 600
const isLow = metrics.height <= 700

export const topMargin = getPlatformSize(5, 20, 40)
export const HEADER = 50
export const COUNTDOWN = 46
/** The strip under the hints keeps clear of the home bar. */
export const homeBar = getPlatformSize(0, 0, 35)
export const hintBar = isSmall ? 85 : 100

/** The picture screen, and the opening in which the still lies. */
export const screenWidth = metrics.width
export const screenHeight = Math.round(metrics.width * 0.6)
export const stillWidth = Math.floor(metrics.width * 0.932)
export const stillHeight = Math.floor(metrics.width * 0.532)

export const cardHeight = metrics.height - topMargin - HEADER - COUNTDOWN - hintBar - homeBar
const roomForAnswers = cardHeight - screenHeight - (isLow ? 8 : 30)
/** With the gap below it. */
export const answerRow = Math.min(Math.floor(roomForAnswers / 4), 80)
export const answerHeight = Math.min(answerRow - 5, 66)
