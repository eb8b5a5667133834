import { GROWN, rowHeight } from './rowHeight'

/** So much of a row may be cut off: there is nothing in it but the room around the row. */
const MARGIN = 3

/**
 * How the leaderboard comes to rest once the player stands in it: at its top or at its end, with a gap between the rows
 * that leaves none of them half hidden. `room` is the height in which rows are seen.
 */
export function restOfTable(rank: number, rowCount: number, room: number) {
  const heights = Array.from({ length: rowCount }, (_, index) =>
    index + 1 === rank ? GROWN : rowHeight(index + 1),
  )
  const fromPlayerOn = heights.slice(rank - 1).reduce((sum, height) => sum + height, 0)
  const isAtTop = rank <= 4 || fromPlayerOn > room + MARGIN
  if (!isAtTop) heights.reverse()
  let whole = 0
  let left = room
  while (whole < rowCount && heights[whole] <= left + MARGIN) left -= heights[whole++]
  return { isAtTop, gap: whole && whole < rowCount ? Math.max(0, left / whole) : 0 }
}
