import { type ComponentRef, useRef, useState } from 'react'
import { Animated, Image, Platform, Pressable, StyleSheet, type TextInput, View } from 'react-native'
import { requireAnswer } from '../../core/api/requireAnswer'
import * as appActions from '../../core/app/appActions'
import { t } from '../../core/language'
import { getPlatformSize } from '../../core/platformSize'
import { useAppDispatch } from '../../core/store'
import { Animation } from '../../platform/Animation'
import { keyboard } from '../../platform/events'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { failureReason } from '../failureReason'
import { texts } from '../texts'
import { Dialog } from './Dialog'
import { FeedbackSentView } from './FeedbackSentView'
import { ImageButton } from './ImageButton'
import { Panel } from './Panel'
import { PanelHeader } from './PanelHeader'
import { TextField } from './TextField'
import { useKeyboardMeasure } from './useKeyboardMeasure'

type Props = {
  visible: boolean
  onClose: () => void
  /** Stands before the message, such as the question that it is about. */
  data?: { levelNumber: number; imageUrl: string; questionId: number }
}

// A browser leaves the field by itself; there, the tap may have been on a field.
const dismissKeyboard = Platform.OS === 'web' ? undefined : keyboard.dismiss

/** Height of the message's field, and of all around it while the player types. */
const LETTER = 120
const LEAST_LETTER = 48
const REST_OF_FORM = 320

const isMessageValid = (message: string) => message.trim() !== ''

/** A letter to the makers of the game. What is typed stays until it has been sent, also while the form is closed. */
export function FeedbackModal({ visible, onClose, data }: Props) {
  const dispatch = useAppDispatch()
  const [name, setName] = useState('')
  const [email, setEmail] = useState('')
  const [message, setMessage] = useState('')
  const [state, setState] = useState<'idle' | 'sending' | 'sent'>('idle')
  const [warning, setWarning] = useState<'typeCorrectMessage' | 'noConnection' | 'error'>()
  const isInvalid = warning === 'typeCorrectMessage'

  const write = (text: string) => {
    setMessage(text)
    if (isInvalid && isMessageValid(text)) setWarning(undefined)
  }

  const send = async () => {
    keyboard.dismiss()
    if (!isMessageValid(message)) return setWarning('typeCorrectMessage')
    setWarning(undefined)
    setState('sending')
    const text = data ? `${JSON.stringify(data)} | ${message}` : message
    try {
      await requireAnswer(dispatch(appActions.sendFeedback({ text, name, email })))
    } catch (error) {
      setState('idle')
      return setWarning(failureReason(error))
    }
    setName('')
    setEmail('')
    setMessage('')
    setState('sent')
  }

  const close = () => {
    if (state === 'sent') setState('idle')
    onClose()
  }

  // The keyboard takes half a small screen: the form gives up what it can spare.
  const introduction = useKeyboardMeasure(30, () => 0)
  const gap = useKeyboardMeasure(20, () => 9)
  const letter = useKeyboardMeasure(LETTER, height =>
    Math.max(LEAST_LETTER, Math.min(LETTER, metrics.height - height - REST_OF_FORM)),
  )
  const emailField = useRef<ComponentRef<typeof TextInput>>(null)
  const messageField = useRef<ComponentRef<typeof TextInput>>(null)
  return (
    <Dialog visible={visible} onClose={close} label={t('feedback')}>
      {state === 'sent' ? (
        <FeedbackSentView />
      ) : (
        <Panel>
          <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={styles.panel}>
            <PanelHeader
              icon={<Image source={images.spider} style={styles.spider} />}
              title={t('feedback')}
            />
            <Animated.View style={[styles.introduction, { height: introduction, marginTop: gap }]}>
              <FitText lines={2} style={styles.description}>
                {t('feedbackDescription')}
              </FitText>
            </Animated.View>
            <View aria-live="polite" style={styles.warning}>
              {warning && (
                <>
                  <Image source={images.warningIcon} style={styles.warningIcon} />
                  <FitText style={styles.warningText}>{t(warning)}</FitText>
                </>
              )}
            </View>
            <View style={styles.fields}>
              <TextField
                label={t('namePlaceholder')}
                value={name}
                onChangeText={setName}
                autoComplete="name"
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => emailField.current?.focus()}
              />
              <TextField
                ref={emailField}
                label={t('emailPlaceholder')}
                value={email}
                onChangeText={setEmail}
                keyboardType="email-address"
                autoCapitalize="none"
                autoComplete="email"
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => messageField.current?.focus()}
              />
              <Animated.View style={{ height: letter }}>
                <TextField
                  ref={messageField}
                  label={t('messagePlaceholder')}
                  value={message}
                  onChangeText={write}
                  multiline
                  style={[styles.letter, isInvalid && styles.invalid]}
                />
              </Animated.View>
              {state === 'sending' ? (
                <View accessible role="progressbar" aria-label={t('loading')} style={styles.send}>
                  <Animation source="buttonSpinner" autoPlay loop style={styles.spinner} />
                </View>
              ) : (
                <ImageButton
                  background={images.longBlueBtn}
                  title={t(warning && !isInvalid ? 'tryAgain' : 'send')}
                  customTitleStyle={styles.sendTitle}
                  container={styles.send}
                  rapid
                  onPress={send}
                />
              )}
            </View>
          </Pressable>
        </Panel>
      )}
    </Dialog>
  )
}

const styles = StyleSheet.create({
  panel: { cursor: 'auto' },
  spider: { width: 42, height: 42 },
  introduction: { justifyContent: 'flex-end', overflow: 'hidden' },
  description: { ...texts.note, fontSize: 14, lineHeight: 15, color: colors.mainTextColor },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 30 },
  warningIcon: { width: 20, height: 20 },
  warningText: { fontFamily: fonts.RubikMedium, fontSize: 14, color: colors.quizPink3 },
  fields: { gap: 10 },
  letter: { height: '100%' },
  invalid: { borderColor: colors.red },
  send: {
    alignSelf: 'center',
    width: metrics.width * getPlatformSize(0.8, 0.8, 0.7),
    height: 54,
    marginTop: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  sendTitle: { fontSize: 20, color: colors.white },
  spinner: { width: 42, height: 42 },
})
