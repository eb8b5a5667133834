import { colors } from '../resources/colors'
import { fonts } from '../resources/fonts'
import type { Pose } from './moving.types'

/** How an actor's caption looks and rises, from the upper edge of its picture. */
export const captionTop = 60
export const captionPath: readonly Pose[] = [
  { opacity: 0 },
  { y: -5, at: 0.25 },
  { y: -15, at: 0.75 },
  { y: -20, opacity: 0 },
]
export const captionStyle = {
  fontFamily: fonts.CCGlyphorLower,
  fontSize: 21,
  color: colors.white,
  textShadowColor: colors.dark,
  textShadowOffset: { width: 0, height: 1.5 },
  textShadowRadius: 3,
} as const
