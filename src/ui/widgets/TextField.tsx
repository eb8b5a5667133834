import type { ComponentProps } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'

type Props = ComponentProps<typeof TextInput> & {
  /** Stands in the empty field, too, unless `placeholder` says otherwise. */
  label: string
}

/** A field that the player writes in. */
export const TextField = ({ label, multiline, style, ...input }: Props) => (
  <TextInput
    aria-label={label}
    placeholder={label}
    placeholderTextColor={colors.lightBlue1}
    selectionColor={colors.blue}
    // Like every text of the game: see fixedTextSize.tsx.
    allowFontScaling={false}
    multiline={multiline}
    style={[styles.field, multiline && styles.letter, style]}
    {...input}
  />
)

const styles = StyleSheet.create({
  field: {
    height: 44,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderRadius: 14,
    borderColor: colors.lightBlue22,
    backgroundColor: colors.darkBlue26,
    fontFamily: fonts.RubikRegular,
    // Smaller letters make iPhones zoom in on the field.
    fontSize: 16,
    color: colors.white,
  },
  letter: { height: 120, paddingVertical: 12, textAlignVertical: 'top' },
})
