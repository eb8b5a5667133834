import { getPlatformSize } from '../../core/platformSize'
import { metrics } from '../../resources/metrics'

// The room's rows, from the top: counters, the partner beside the cards, what can be done, the prizes.

export const topMargin = getPlatformSize(8, 20, 46)
export const HEADER = 46
export const ACTIONS = 58
export const PANEL = 138
export const bottomMargin = getPlatformSize(10, 10, 30)

/** What is left for partner and cards. */
export const stageHeight = metrics.height - topMargin - HEADER - ACTIONS - PANEL - bottomMargin

/** Everything on the stage is measured in this: 1 on a phone of 360 points. */
export const unit = Math.min(metrics.width / 360, stageHeight / 345)

/** The theatre's boards end where its table begins; on high screens that is above the row of buttons. */
const stageEnd = topMargin + HEADER + stageHeight
export const floor = Math.max(0, stageEnd - 0.71 * metrics.height)
export const partnerWidth = 130 * unit
export const partnerHeight = Math.min(stageHeight - floor, 430 * unit)

export const BUBBLE = 46 * unit
export const GAP = 9 * unit
export const cardWidth = 91 * unit
export const cardHeight = (cardWidth * 183) / 125
export const tableWidth = 2 * cardWidth + GAP
export const tableHeight = 2 * cardHeight + GAP

export const meterWidth = 30 * unit
const stageWidth = partnerWidth + tableWidth + meterWidth

/** Left and top edge of a place on the table; they count from the top left, in rows. */
export const placeX = (place: number) => (place % 2) * (cardWidth + GAP)
export const placeY = (place: number) => Math.floor(place / 2) * (cardHeight + GAP)

/** From the middle of the table to the middle of a card. */
export const wayToCard = (place: number) => ({
  x: placeX(place) + (cardWidth - tableWidth) / 2,
  y: placeY(place) + (cardHeight - tableHeight) / 2,
})

const room = stageHeight - floor - tableHeight - BUBBLE - 12 * unit
/** The cards lie a little higher than the partner's feet. */
export const cardsFloor = floor + Math.max(0, 0.2 * room)

// The prizes won so far lie side by side at the foot of the screen.
export const SLOTS = 6
export const SLOT_GAP = 5
export const SLOT = Math.min(47, (metrics.width - 48) / SLOTS - SLOT_GAP)

/** From the middle of the table to the middle of a slot. */
export function wayToSlot(index: number) {
  const slots = SLOTS * (SLOT + SLOT_GAP) - SLOT_GAP
  const slotX = (metrics.width - slots) / 2 + Math.min(index, SLOTS - 1) * (SLOT + SLOT_GAP) + SLOT / 2
  const tableX = (metrics.width - stageWidth) / 2 + partnerWidth + tableWidth / 2
  return { x: slotX - tableX, y: cardsFloor + tableHeight / 2 + ACTIONS + 54 }
}
