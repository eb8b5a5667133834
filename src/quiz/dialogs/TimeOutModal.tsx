/*
 * Offers a choice when the time is up: watch a video, or leave by the way out that `Crossroads`
 * draws. The video button calls `onWatchVideo` and does nothing else, so starting the video,
 * adding the time and hiding the dialog are up to the caller. The 15 seconds are only a label here
 * and have to agree with what the caller grants.
 */
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { FitText } from '../../platform/FitText'
import { images } from '../../resources/images'
import { Crossroads } from '../../ui/dialogs/Crossroads'
import { texts } from '../../ui/texts'
import type { DialogProps } from '../../ui/widgets/Dialog'
import { PressArea } from '../../ui/widgets/PressArea'

/** Closing means giving up. */
type Props = DialogProps & { onWatchVideo: () => void }

/** The level's time has run out; a video brings some more. */
export const TimeOutModal = ({ onWatchVideo, ...dialog }: Props) => (
  <Crossroads
    {...dialog}
    title={t('timeOver')}
    text={t('notGiveUp')}
    picture={images.timeOutClock}
    wayOut={t('noThanks')}
  >
    <PressArea onPress={onWatchVideo} style={styles.button}>
      <Image source={images.buyHeartBtn} resizeMode="stretch" style={styles.face} />
      <Image source={images.youtubeRed} style={styles.video} />
      <View style={styles.texts}>
        <FitText style={styles.seconds}>{`+15 ${t('sec')}`}</FitText>
        <FitText style={styles.price}>{t('forVideo').replace('\n', ' ')}</FitText>
      </View>
    </PressArea>
  </Crossroads>
)

/**
 * `face` is taken out of the row and stands first among the children, so it lies behind the icon
 * and the texts. The bottom padding of 8 raises these by 4 above the button's middle.
 */
const styles = StyleSheet.create({
  button: {
    width: 244,
    height: 96,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 28,
    paddingBottom: 8,
  },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  video: { width: 42, height: 34 },
  texts: { flexShrink: 1, alignItems: 'flex-start' },
  seconds: { ...texts.label, fontSize: 27, lineHeight: 32 },
  price: { ...texts.label, fontSize: 14, lineHeight: 18 },
})
