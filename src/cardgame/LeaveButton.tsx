import { Image, StyleSheet } from 'react-native'
import { t } from '../core/language'
import { getPlatformSize } from '../core/platformSize'
import { images } from '../resources/images'
import { PressArea } from '../ui/widgets/PressArea'

const around = { top: 12, bottom: 12, left: 12, right: 12 }

/** The red cross in the corner of a screen. */
export const LeaveButton = ({ onPress }: { onPress: () => void }) => (
  <PressArea label={t('close')} hitSlop={around} onPress={onPress} style={styles.close}>
    <Image source={images.closeIcon} style={styles.cross} />
  </PressArea>
)

const styles = StyleSheet.create({
  close: { position: 'absolute', top: getPlatformSize(12, 12, 58), right: 8 },
  cross: { width: 30, height: 30 },
})
