import { getPlatformSize } from '../core/platformSize'
import { metrics } from '../resources/metrics'

const { width, height } = metrics

/** Less room for everything around the wheel. */
export const isLow = height <= 700

export const header = { top: getPlatformSize(6, 10, 48), height: isLow ? 48 : 56 }
const statusTop = header.top + header.height
export const status = { top: statusTop, height: 50, width: Math.min(width - 20, 420) }
export const tabs = { height: Math.round((width * (isLow ? 137 : 174)) / 750) }

/** The lever's column at the right edge. */
export const lever = { width: isLow ? 72 : 86 }

const top = status.top + status.height
const room = height - tabs.height - top
/** The pointer's part beside the wheel, in widths of the wheel. */
const POINTER = 0.085

const size = Math.round(Math.min(room - 12, (width - lever.width) / (0.5 + POINTER)))
/** Of the wheel's face. Its hub stands at the left edge of the window, or a little inside of a wide one. */
export const wheel = {
  size,
  left: Math.round(Math.max(-size / 2, width - lever.width - size * (1 + POINTER))),
  top: Math.round(top + (room - size) / 2),
}

/** Pictures around the wheel are drawn for a face of 495 points. */
export const scale = size / 495
