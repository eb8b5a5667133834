import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import type { QuizQuestion } from '../../core/protocol'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { Dialog, useCloseDialog } from '../../ui/widgets/Dialog'
import { PressArea } from '../../ui/widgets/PressArea'
import { AnswerButton } from './AnswerButton'
import { FilmStill } from './FilmStill'
import { COUNTDOWN, cardHeight, HEADER, hintBar, homeBar, screenHeight, topMargin } from './sizes'

type Props = { visible: boolean; question: QuizQuestion | undefined; onClose: () => void }

/** How the quiz is played: first the picture alone, then its answers, each where the level has them. */
export const QuizIntroModal = ({ visible, question, onClose }: Props) => (
  <Dialog
    visible={visible}
    label={t('defineName')}
    onClose={onClose}
    silent
    containerStyle={styles.page}
    image={images.questionsLevelBG}
  >
    {question && <Lesson question={question} />}
  </Dialog>
)

const appearing = [{ opacity: 0 }, { opacity: 1 }]

function Lesson({ question }: { question: QuizQuestion }) {
  const close = useCloseDialog()
  const [step, setStep] = useState<'picture' | 'answers'>('picture')
  const goOn = () => (step === 'picture' ? setStep('answers') : close())
  return (
    <View style={styles.veil}>
      <View style={[styles.card, styles.place]}>
        {step === 'picture' ? (
          <>
            <FilmStill question={question} />
            <View style={styles.below}>
              <Image source={images.topArrow} style={styles.arrow} />
              <FitText style={styles.task}>{t('defineName')}</FitText>
            </View>
          </>
        ) : (
          <Moving poses={appearing} duration={500} pace="ease-in-out" style={styles.card}>
            <View style={styles.above}>
              <FitText style={styles.task}>{t('selectVariant')}</FitText>
              <Image source={images.bottomArrow} style={styles.arrow} />
            </View>
            <View style={styles.answers}>
              {question.answers.map(({ id, title }) => (
                <AnswerButton key={id} title={title} disabled />
              ))}
            </View>
          </Moving>
        )}
      </View>
      <PressArea label={t('continue')} onPress={goOn} style={styles.everywhere} />
      <PressArea onPress={close} style={styles.close}>
        <FitText style={styles.closeText}>{t('close')}</FitText>
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { justifyContent: 'flex-start' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: `${colors.dark}dd`,
  },
  everywhere: { ...StyleSheet.absoluteFill, outlineWidth: 0 },
  place: { marginTop: topMargin + HEADER + COUNTDOWN },
  card: { width: metrics.width, height: cardHeight },
  below: { alignItems: 'center', marginTop: 24, paddingHorizontal: 20, gap: 16 },
  above: {
    height: screenHeight,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    gap: 16,
  },
  answers: { flex: 1, justifyContent: 'space-evenly' },
  arrow: { width: 60, height: 88 },
  task: { ...texts.message, fontSize: 26, lineHeight: 32 },
  close: { height: hintBar + homeBar, paddingHorizontal: 40, justifyContent: 'center' },
  closeText: { ...texts.label, fontSize: 20, color: colors.lightBlue21 },
})
