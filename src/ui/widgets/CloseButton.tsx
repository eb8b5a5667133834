import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../core/language'
import { getPlatformSize } from '../../core/platformSize'
import { images } from '../../resources/images'
import { stageMargins } from '../../resources/stageSize'
import { useCloseDialog } from './Dialog'
import { PressArea } from './PressArea'

const around = { top: 12, bottom: 12, left: 12, right: 12 }
const top = stageMargins.top + getPlatformSize(12, 12, 58)
const corner = { position: 'absolute', zIndex: 1, top, right: 12 } as const

type Props = {
  onPress?: () => void
  /** Hangs in the upper right corner of a dialog that fills the screen. */
  isInCorner?: boolean
  style?: StyleProp<ViewStyle>
}

/** The red cross of a dialog or a screen. Without `onPress` it closes the dialog in which it stands. */
export function CloseButton({ onPress, isInCorner, style }: Props) {
  const close = useCloseDialog()
  return (
    <PressArea
      label={t('close')}
      hitSlop={around}
      onPress={onPress ?? close}
      style={[isInCorner && corner, style]}
    >
      <Image source={images.closeIcon} style={{ width: 30, height: 30 }} />
    </PressArea>
  )
}
