import { StyleSheet } from 'react-native'
import { colors } from '../resources/colors'
import { fonts } from '../resources/fonts'

/**
 * How a text looks, by what it is for: `<Text style={texts.label}>`. Where it must be larger or of another colour,
 * its style starts from here: `{ ...texts.label, fontSize: 24 }`.
 */
export const texts = StyleSheet.create({
  /** Names a panel or a page; `Headline` writes the large words above a dialog. */
  title: { fontFamily: fonts.CCGlyphorLower, fontSize: 24, color: colors.white },
  /** What a dialog tells or asks the player. */
  message: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
    color: colors.white,
  },
  /** Quieter sentences that explain a title, a picture or a choice. */
  explanation: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: 18,
    lineHeight: 23,
    textAlign: 'center',
    color: colors.lightBlue3,
  },
  /** Names and amounts in rows, tiles and badges. */
  label: { fontFamily: fonts.CCGlyphorLower, fontSize: 18, color: colors.white },
  /** A few small words beside something larger. */
  caption: { fontFamily: fonts.CCGlyphorLower, fontSize: 14, color: colors.lightBlue3 },
  /** Figures that run: each takes the same room, so the number stands still. */
  counter: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: 20,
    fontVariant: ['tabular-nums'],
    color: colors.white,
  },
  /** Plain small letters for years, versions and whatever nobody has to read. */
  note: { fontFamily: fonts.RubikRegular, fontSize: 13, color: colors.lightBlue1 },
  /** Opens a page outside the game. */
  link: {
    fontFamily: fonts.RubikRegular,
    fontSize: 14,
    textDecorationLine: 'underline',
    color: colors.lightBlue24,
  },
})
