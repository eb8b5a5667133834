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

/** The question that stands over two portraits takes up to three lines. */
export const portraitTitle = isLow
  ? { fontSize: 26, lineHeight: 30, marginBottom: 10 }
  : { fontSize: 31, lineHeight: 36, marginBottom: 30 }
const roomForPortraits = cardHeight - 3 * portraitTitle.lineHeight - portraitTitle.marginBottom
/** Portraits, their frames and stamps are measured in this: the screen's width, or less where it is low. */
export const portraitUnit = Math.min(metrics.width, roomForPortraits / 0.92)
/** The badge of a stamp hangs so far below the frame. */
export const portraitBadge = 0.09 * portraitUnit

const roomForAnswers = cardHeight - screenHeight - (isLow ? 8 : 30)
/** With the gap below it. */
export const answerRow = Math.min(Math.floor(roomForAnswers / 4), 80)
export const answerHeight = Math.min(answerRow - 5, 66)
