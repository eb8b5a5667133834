import './fixedTextSize'

/** Families by the name that styles use. */
export const fonts = {
  PacificoRegular: 'Pacifico-Regular',
  RubikRegular: 'Rubik-Regular',
  RubikMedium: 'Rubik-Medium',
  MontserratBold: 'Montserrat-Bold',
  MontserratExtraBold: 'Montserrat-ExtraBold',
  /** The display face of nearly every text. Its figures differ in width: counters set `fontVariant: ['tabular-nums']`. */
  CCGlyphorLower: 'v_CCGlyphorLower',
  RubikBold: 'Rubik-Bold',
} as const

/** The first screen waits for this one. */
export const displayFont = { v_CCGlyphorLower: require('../../App/fonts/v_CCGlyphorLower.ttf') }

/** Needed from the hub on. No text is set in Montserrat, so its large files are not loaded. */
export const otherFonts = {
  'Pacifico-Regular': require('../../App/fonts/Pacifico-Regular.ttf'),
  'Rubik-Regular': require('../../App/fonts/Rubik-Regular.ttf'),
  'Rubik-Medium': require('../../App/fonts/Rubik-Medium.ttf'),
  'Rubik-Bold': require('../../App/fonts/Rubik-Bold.ttf'),
  icomoon: require('../../App/fonts/icomoon.ttf'),
}
