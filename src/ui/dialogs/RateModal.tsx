import { type ReactNode, useEffect, useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native'
import * as appActions from '../../core/app/appActions'
import { t } from '../../core/language'
import { writeText } from '../../core/persistence'
import { isPlatformAndroid } from '../../core/platformSize'
import { StorageKeys } from '../../core/storageKeys'
import { useAppDispatch } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { showNotice } from '../../platform/notice'
import { system } from '../../platform/system'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { failureReason } from '../failureReason'
import { texts } from '../texts'
import { Dialog, type DialogProps, useCloseDialog } from '../widgets/Dialog'
import { Panel } from '../widgets/Panel'
import { PressArea } from '../widgets/PressArea'
import { TextField } from '../widgets/TextField'
import { PlateButton, TextButton } from './buttons'
import { Headline } from './Headline'

type Props = DialogProps & {
  /** Once for each comment. The player is thanked when it resolves, and can send it again when it rejects. */
  onSendFeedback: (comment: { text: string; rating: number }) => Promise<unknown>
}

const STARS = [1, 2, 3, 4, 5]

/** Asks for a rating: five stars lead to the store, fewer to a comment for the makers of the game. */
export const RateModal = ({ visible, onClose, onSendFeedback }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('areYouLikeNortavel')}>
    <Steps onSendFeedback={onSendFeedback} />
  </Dialog>
)

function Steps({ onSendFeedback }: Pick<Props, 'onSendFeedback'>) {
  const [rating, setRating] = useState(0)
  const [step, setStep] = useState<'rate' | 'comment' | 'thanks'>('rate')

  // The player sees his stars for a moment, and may still choose others.
  useEffect(() => {
    if (!rating || rating === 5) return
    const timer = setTimeout(() => setStep('comment'), 600)
    return () => clearTimeout(timer)
  }, [rating])

  if (step === 'rate') return <Rate rating={rating} onRate={setRating} />
  if (step === 'comment')
    return (
      <Comment
        onSend={async text => {
          await onSendFeedback({ text, rating })
          setStep('thanks')
        }}
      />
    )
  return (
    <Step picture={images.likeLogo} title={t('thanks')}>
      <FitText lines={2} style={texts.explanation}>
        {t('youCommentImportantForUs')}
      </FitText>
      <PlateButton face="buyCoinsBtn" title={t('continue')} width={210} height={64} />
    </Step>
  )
}

function Rate({ rating, onRate }: { rating: number; onRate: (rating: number) => void }) {
  const close = useCloseDialog()
  const dispatch = useAppDispatch()
  const rateInStore = () => {
    if (isPlatformAndroid()) dispatch(appActions.getNotificationAfterReview())
    system.requestReview().catch(() => {})
    close()
  }
  const postpone = () => {
    close()
    writeText(StorageKeys.PRESS_CANCEL_STORE_REVIEW, 'true')
  }
  return (
    <Step picture={images.nortavelRateLogo} title={t('areYouLikeNortavel')}>
      <View role="radiogroup" style={styles.stars}>
        {STARS.map(star => (
          <PressArea
            key={star}
            role="radio"
            checked={star === rating}
            label={String(star)}
            rapid
            onPress={() => onRate(star)}
            style={styles.star}
          >
            <Image source={star <= rating ? images.activeStar : images.passiveStar} style={styles.starFace} />
            <Text style={styles.number}>{star}</Text>
          </PressArea>
        ))}
      </View>
      {rating === 5 && (
        <>
          <FitText lines={2} style={texts.explanation}>
            {t('rateInStore')}
          </FitText>
          <View>
            <PlateButton
              face="buyCoinsBtn"
              title={t('rateApp')}
              width={210}
              height={64}
              onPress={rateInStore}
            />
            <Image source={images.greenArrow} style={styles.arrow} />
          </View>
        </>
      )}
      <TextButton title={t('rateLater')} onPress={postpone} />
    </Step>
  )
}

function Comment({ onSend }: { onSend: (text: string) => Promise<void> }) {
  const [text, setText] = useState('')
  const [isSending, setIsSending] = useState(false)
  const send = async () => {
    if (!text) return
    setIsSending(true)
    try {
      await onSend(text)
    } catch (error) {
      setIsSending(false)
      showNotice(t(failureReason(error)))
    }
  }
  return (
    <Step picture={images.commentLogo} title={t('giveComment')}>
      <TextField
        multiline
        label={t('giveComment')}
        placeholder={t('typeComment')}
        value={text}
        onChangeText={setText}
        style={styles.field}
      />
      <PlateButton
        face="buyCoinsBtn"
        title={t('sendComment')}
        width={210}
        height={64}
        disabled={isSending}
        onPress={send}
      />
      <TextButton title={t('notNow')} />
    </Step>
  )
}

type StepProps = { picture: ImageSourcePropType | undefined; title: string; children: ReactNode }

const Step = ({ picture, title, children }: StepProps) => (
  <Panel style={styles.panel}>
    <Image source={picture} style={styles.picture} />
    <Headline size={26}>{title}</Headline>
    {children}
  </Panel>
)

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 12, marginTop: 80, paddingTop: 78, paddingBottom: 12 },
  picture: { position: 'absolute', top: -80, width: 150, height: 150 },
  stars: { flexDirection: 'row', gap: 8 },
  star: { alignItems: 'center' },
  starFace: { width: 48, height: 48 },
  number: { ...texts.caption, color: colors.lightBlue1 },
  arrow: { position: 'absolute', right: -44, top: 14, width: 46, height: 38 },
  field: { alignSelf: 'stretch' },
})
