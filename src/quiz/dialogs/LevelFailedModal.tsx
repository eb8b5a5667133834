import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { SignPanel } from '../../ui/dialogs/SignPanel'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { isSmall } from '../play/sizes'
import { type FilmsButton, FilmsLink } from './FilmsLink'

type Props = DialogProps & {
  /** Questions before the one at which the level was lost. */
  passedQuestions: number
  questionCount: number
  /** Null in the actors quiz, which has no films. */
  films: FilmsButton | null
  onTryAgain: () => void
}

/** Tells how far the player has come, and invites to another try. */
export const LevelFailedModal = ({
  visible,
  onClose,
  passedQuestions,
  questionCount,
  films,
  onTryAgain,
}: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('lvlFailed')}>
    <SignPanel title={t('lvlFailed')} tubes="red">
      <Text style={styles.count}>
        <Text style={styles.passed}>{passedQuestions}</Text> {t('of')} {questionCount}
      </Text>
      <View style={styles.way}>
        {Array.from({ length: questionCount }, (_, index) => (
          <View
            key={index}
            style={[
              styles.step,
              index < passedQuestions && styles.done,
              index === passedQuestions && styles.lost,
            ]}
          />
        ))}
      </View>
      {films && <FilmsLink {...films} />}
      <FitText lines={2} style={styles.close}>
        {t('closeToGoal')}
      </FitText>
      <PlateButton
        face="tryAgainBtn"
        title={t('tryAgain')}
        width={210}
        height={60}
        pulses
        onPress={onTryAgain}
      />
    </SignPanel>
    <Image source={images.bottomLogo} resizeMode="contain" style={styles.logo} />
  </Dialog>
)

const styles = StyleSheet.create({
  count: { ...texts.label, fontSize: 24, color: colors.lightBlue3 },
  passed: { fontSize: 44, color: colors.lightYellow1 },
  way: { flexDirection: 'row', alignSelf: 'stretch', gap: 5, marginTop: 6, marginBottom: 14 },
  step: {
    flex: 1,
    height: 12,
    borderRadius: 6,
    backgroundColor: colors.darkBlue26,
    boxShadow: `inset 0 2px 3px ${colors.dark}`,
  },
  done: {
    backgroundColor: colors.lightYellow2,
    boxShadow: `inset 0 2px 0 ${colors.lightYellow1}, 0 0 8px ${colors.orange}66`,
  },
  lost: {
    backgroundColor: colors.red1,
    boxShadow: `inset 0 2px 0 ${colors.quizPink3}, 0 0 8px ${colors.red}`,
  },
  close: { ...texts.message, marginVertical: isSmall ? 8 : 14 },
  logo: { width: isSmall ? 100 : 120, height: isSmall ? 80 : 96, marginTop: isSmall ? 8 : 24 },
})
