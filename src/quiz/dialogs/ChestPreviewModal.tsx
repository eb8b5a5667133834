import { Image, StyleSheet } from 'react-native'
import { t } from '../../core/language'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { SideLamps } from '../../ui/dialogs/light'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'

type Props = DialogProps

/** Tells what the stars are collected for. */
export const ChestPreviewModal = (dialog: Props) => (
  <Dialog {...dialog} label={t('chestWithPrize')} image={images.darkBlueBg} containerStyle={styles.column}>
    <SideLamps style={styles.lamps} />
    <Headline size={28} lines={2}>
      {t('accumulateStars')}
    </Headline>
    <Image source={images.chestPreview} resizeMode="contain" style={styles.picture} />
    <PlateButton face="neonBlueSmall" title={t('close')} width={180} height={62} />
  </Dialog>
)

const styles = StyleSheet.create({
  lamps: { top: '15%', bottom: '15%' },
  column: { gap: 26 },
  picture: { width: 300, height: 270 },
})
