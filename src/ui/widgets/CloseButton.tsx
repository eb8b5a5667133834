import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../core/language'
import { images } from '../../resources/images'
import { useCloseDialog } from './Dialog'
import { PressArea } from './PressArea'

const around = { top: 12, bottom: 12, left: 12, right: 12 }

/** The red cross of the dialog that it stands in. */
export const CloseButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <PressArea label={t('close')} hitSlop={around} onPress={useCloseDialog()} style={style}>
    <Image source={images.closeIcon} style={{ width: 30, height: 30 }} />
  </PressArea>
)
