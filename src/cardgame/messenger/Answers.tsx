/*
 * Shows the options for the current question and, after a press, the verdict on the one chosen. A
 * press goes to the messenger, and everything drawn here is derived from its stage, photoIndex and
 * answers; the component keeps no state of its own. The same buttons serve both phases, so the
 * colours and the stamp appear in place.
 */
import { Image, StyleSheet, Text } from 'react-native'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { PressArea } from '../../ui/widgets/PressArea'
import { hasGoneWrong, OPTIONS, optionKey } from './conversation'
import { Foot } from './Foot'
import type { Messenger } from './messenger'
import { isLow } from './sizes'

const arrive = [{ y: 30, opacity: 0 }, { at: 0.7, y: -3 }, {}]
/**
 * The sign turns in from nothing, overshoots to 1.3 and settles in the empty pose, its natural
 * place and size.
 */
const stamp = [{ scale: 0, turn: -40 }, { at: 0.6, scale: 1.3 }, {}]

/** What the player can say; the chosen answer shows at once whether it is right. */
export function Answers({ messenger }: { messenger: Messenger }) {
  const { partnerId } = messenger
  const isAsking = useModel(messenger, state => state.stage === 'asking')
  const photoIndex = useModel(messenger, state => state.photoIndex)
  const answers = useModel(messenger, state => state.answers)
  // Stays the same when an answer is judged. With two answers given, step 3 is asked; once the
  // third is in the list and the stage has moved on, the length itself is 3. The keys and texts
  // therefore hold still during the verdict, and the next question, step 4, gets new keys and
  // arrives afresh.
  const step = isAsking ? answers.length + 1 : answers.length
  // 0 means that nothing is chosen yet: being falsy, it also keeps the options from being dimmed.
  // An option numbered 0 would break this.
  const chosen = isAsking ? 0 : answers.at(-1)
  // Not evaluated while a question is open, when there is no choice to colour.
  const isBad = !isAsking && hasGoneWrong(partnerId, { photoIndex, answers })
  return (
    <Foot>
      <Text style={styles.prompt}>{t('selectAnswer')}</Text>
      {OPTIONS.map(option => (
        <Moving
          key={`${step} ${option}`}
          poses={arrive}
          duration={320}
          delay={60 * option}
          pace="ease-out"
          style={styles.place}
        >
          <PressArea
            rapid
            disabled={!isAsking}
            onPress={() => messenger.answer(option)}
            style={[
              styles.answer,
              chosen === option && (isBad ? styles.wrong : styles.right),
              !!chosen && chosen !== option && styles.other,
            ]}
          >
            <FitText lines={2} style={styles.text}>
              {t(optionKey(partnerId, photoIndex, step, option))}
            </FitText>
          </PressArea>
          {chosen === option && (
            <Moving poses={stamp} duration={300} pace="ease-out" style={styles.verdict}>
              <Image source={isBad ? images.falseAnswer : images.trueAnswer} style={styles.sign} />
            </Moving>
          )}
        </Moving>
      ))}
    </Foot>
  )
}

/**
 * The sign is centred on the answer's left edge by -45 / 2 and in its height by (48 - 45) / 2 =
 * 1.5, or -1.5 on low screens, so the height has to be fixed.
 */
const HEIGHT = isLow ? 42 : 48
const SIGN = 45

const styles = StyleSheet.create({
  prompt: { ...texts.caption, textAlign: 'center', marginTop: isLow ? 7 : 10, marginBottom: 2 },
  place: { marginTop: 6, marginHorizontal: 30 },
  answer: {
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderWidth: 1.5,
    borderRadius: 16,
    borderColor: colors.lightBlue28,
    backgroundColor: colors.lightBlue26,
  },
  right: { borderColor: colors.green1, backgroundColor: colors.green2 },
  wrong: { borderColor: colors.quizPink3, backgroundColor: colors.red3 },
  other: { opacity: 0.45 },
  text: { ...texts.label, fontSize: 15.5, lineHeight: 19, textAlign: 'center' },
  verdict: { position: 'absolute', left: -SIGN / 2, top: (HEIGHT - SIGN) / 2, pointerEvents: 'none' },
  sign: { width: SIGN, height: SIGN },
})
