import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { texts } from '../texts'

type Props = { children: string; size?: number; lines?: number; style?: StyleProp<TextStyle> }

/** The title of a dialog, written like a lit sign. */
export const Headline = ({ children, size = 30, lines, style }: Props) => (
  <View role="heading" style={styles.room}>
    <FitText lines={lines} style={[styles.text, { fontSize: size, lineHeight: size * 1.2 }, style]}>
      {children}
    </FitText>
  </View>
)

const styles = StyleSheet.create({
  // The light behind what stands below does not fall on it.
  room: { zIndex: 1, alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center' },
  text: {
    ...texts.title,
    textAlign: 'center',
    textShadowColor: colors.dark,
    textShadowOffset: { width: 0, height: 3 },
    textShadowRadius: 1,
  },
})
