import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { FitText } from '../../platform/FitText'
import type { ImageKey } from '../../resources/imageKeys'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { Dialog } from '../../ui/widgets/Dialog'

type Props = { visible: boolean; locale: string; onStart: () => void }

/** The level starts with a hint won by a video. The only way out is the level. */
export const FreeHintModal = ({ visible, locale, onStart }: Props) => (
  <Dialog visible={visible} onClose={onStart} label={t('youStartWith')} silent>
    <Image source={images[`freeHintLabel_${locale}` as ImageKey]} style={styles.label} />
    <View style={styles.prize}>
      <Image source={images.prize50Reward} style={styles.picture} />
      <View style={styles.sign}>
        <FitText style={texts.message}>{t('youStartWith')}</FitText>
      </View>
    </View>
    <PlateButton face="redBorderBtn" title={t('getRewardChest')} width={220} height={64} onPress={onStart} />
  </Dialog>
)

const SIZE = Math.min(362.5, metrics.width * 0.94)

const styles = StyleSheet.create({
  label: { width: 244, height: 101 },
  prize: { width: SIZE, height: SIZE, alignItems: 'center', marginTop: 8, marginBottom: 16 },
  picture: { position: 'absolute', width: SIZE, height: SIZE },
  sign: {
    width: SIZE * 0.76,
    height: SIZE * 0.42,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 14,
  },
})
