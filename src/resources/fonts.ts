import type { FontSource } from 'expo-font'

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

/** The file of each family, to be loaded before the first text is drawn. */
export const fontFiles: Record<(typeof fonts)[keyof typeof fonts], FontSource> = {
  'Pacifico-Regular': require('../../App/fonts/Pacifico-Regular.ttf'),
  'Rubik-Regular': require('../../App/fonts/Rubik-Regular.ttf'),
  'Rubik-Medium': require('../../App/fonts/Rubik-Medium.ttf'),
  'Montserrat-Bold': require('../../App/fonts/Montserrat-Bold.ttf'),
  'Montserrat-ExtraBold': require('../../App/fonts/Montserrat-ExtraBold.ttf'),
  v_CCGlyphorLower: require('../../App/fonts/v_CCGlyphorLower.ttf'),
  'Rubik-Bold': require('../../App/fonts/Rubik-Bold.ttf'),
}
