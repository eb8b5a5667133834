import { stageSize } from './stageSize'

/** The game window's size in points, as it was when the game started. */
export const metrics = stageSize
