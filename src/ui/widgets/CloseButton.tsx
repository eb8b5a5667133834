import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../core/language'
import { images } from '../../resources/images'
import { useCloseDialog } from './Dialog'
import { PressArea } from './PressArea'

const around = { top: 12, bottom: 12, left: 12, right: 12 }

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle> }

/** The red cross of a dialog or a screen. Without `onPress` it closes the dialog in which it stands. */
export function CloseButton({ onPress, style }: Props) {
  const close = useCloseDialog()
  return (
    <PressArea label={t('close')} hitSlop={around} onPress={onPress ?? close} style={style}>
      <Image source={images.closeIcon} style={{ width: 30, height: 30 }} />
    </PressArea>
  )
}
