import { StyleSheet } from 'react-native'
import { t } from '../core/language'
import { FitText } from '../platform/FitText'
import { colors } from '../resources/colors'
import { metrics } from '../resources/metrics'
import { texts } from '../ui/texts'

/** Stands beside dollars of which some were lost. */
export const SafeOverflowNote = () => (
  <FitText lines={2} style={styles.text}>
    {t('safeOverflow')}
  </FitText>
)

const styles = StyleSheet.create({
  text: {
    ...texts.explanation,
    maxWidth: metrics.width - 80,
    fontSize: 16,
    lineHeight: 20,
    color: colors.quizPink3,
  },
})
