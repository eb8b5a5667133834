import { Image, StyleSheet, Text } from 'react-native'
import { t } from '../../core/language'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../texts'
import { useCloseDialog } from './Dialog'
import { ImageButton } from './ImageButton'
import { Panel } from './Panel'

/** Thanks for a letter that has arrived. */
export const FeedbackSentView = () => (
  <Panel style={styles.panel}>
    <Image source={images.successIcon} style={styles.letter} />
    <FitText style={texts.title}>{t('messageSent')}</FitText>
    <Text style={styles.text}>{t('thanksForFeedback')}</Text>
    <ImageButton
      background={images.longBlueBtn}
      title={t('continue')}
      customTitleStyle={styles.button}
      onPress={useCloseDialog()}
    />
  </Panel>
)

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 14 },
  letter: { width: 120, height: 120, marginTop: -50 },
  text: {
    ...texts.note,
    marginBottom: 6,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.mainTextColor,
  },
  button: { fontSize: 18, color: colors.white },
})
