import { Image, StyleSheet } from 'react-native'
import { t } from '../core/language'
import { FitText } from '../platform/FitText'
import { images } from '../resources/images'
import { PlateButton } from '../ui/dialogs/buttons'
import { PicturePanel } from '../ui/dialogs/PicturePanel'
import { texts } from '../ui/texts'
import { Dialog, type DialogProps } from '../ui/widgets/Dialog'

/** Nobody holds more lives than there are places for them. */
export const LivesFullModal = (dialog: DialogProps) => (
  <Dialog {...dialog} label={t('maxLifeCountReached')}>
    <PicturePanel picture={<Image source={images.openedLifePrize} style={styles.heart} />} title={t('error')}>
      <FitText lines={3} style={texts.message}>
        {t('maxLifeCountReached')}
      </FitText>
      <PlateButton face="tryAgainBtn" title={t('continue')} width={200} height={60} />
    </PicturePanel>
  </Dialog>
)

const styles = StyleSheet.create({ heart: { width: 126, height: 110 } })
