import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { panelCorner } from '../../ui/widgets/Panel'
import { StartButtons, startCard } from './StartButtons'

/** Inside `LevelStartModal`. */
type Props = DialogProps & { onStartWithVideo: () => void }

/** Leaves of the card before a level only the start with a video, and says what it is good for. */
export const StartModalHintOverlay = ({ onStartWithVideo, ...dialog }: Props) => (
  <Dialog {...dialog} label={t('watchVideo')}>
    <View style={styles.card}>
      <CloseButton style={panelCorner} />
      <View style={styles.bubble}>
        <Image source={images.hintShape} style={styles.lamp} />
        <Image source={images.prize50Icon} style={styles.hint} />
        <FitText style={texts.message}>{t('watchVideo')}</FitText>
        <Animation source="introArrow" autoPlay loop style={styles.arrow} />
      </View>
      <StartButtons onStartWithVideo={onStartWithVideo} />
    </View>
  </Dialog>
)

const styles = StyleSheet.create({
  // The lamps at the foot of the card take room as well.
  card: { width: metrics.width * 0.9, height: startCard.height, marginBottom: 17 },
  bubble: { position: 'absolute', right: 0, bottom: 78, width: 190, alignItems: 'center', gap: 8 },
  hint: { width: 84, height: 84 },
  arrow: { width: 40, height: 90 },
  // Its cord reaches beyond the upper edge of the window.
  lamp: { position: 'absolute', bottom: 190, width: 138.5, height: 442.5, pointerEvents: 'none' },
})
