/** No phone is wider than this for its height: a wider window shows the game in its middle. */
const WIDEST = 9 / 16
/** Below this height texts and buttons would no longer fit; a lower window shows the whole stage smaller. */
const LEAST_HEIGHT = 568

/** Nor is any phone wider than this: a large window shows all of the stage larger, not more room between its parts. */
const MOST_WIDTH = 430

function measure(width: number, height: number) {
  const stageHeight = Math.max(height, LEAST_HEIGHT)
  const stageWidth = Math.min((width * stageHeight) / height, stageHeight * WIDEST)
  const zoom = Math.max(1, stageWidth / MOST_WIDTH)
  return { width: Math.round(stageWidth / zoom), height: Math.round(stageHeight / zoom) }
}

/** The size of the game's stage in points, read once: the screens compute their layouts from it when they load. */
export const stageSize: { readonly width: number; readonly height: number } = measure(
  window.innerWidth || 390,
  window.innerHeight || 844,
)

/** What the system covers of the stage. */
export const stageMargins = { top: 0, bottom: 0 }

/** How much larger or smaller the stage is drawn so that it fits the window as it is now. */
export const stageScale = () =>
  Math.min(window.innerWidth / stageSize.width, window.innerHeight / stageSize.height)
