import type { ReactNode } from 'react'
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'
import { metrics } from '../../resources/metrics'
import { stageMargins } from '../../resources/stageSize'
import { useKeyboardMeasure } from './useKeyboardMeasure'

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  /** Fills the frame behind the contents. */
  image?: ImageSourcePropType
  children?: ReactNode
}

const { top, bottom } = stageMargins

/** The frame of a dialog: as large as the screen, with the contents clear of keyboard, camera and Android's menu bar. */
export function ModalContainer({ containerStyle, image, children }: Props) {
  const paddingBottom = useKeyboardMeasure(bottom, height => bottom + height)
  return (
    <Animated.View style={[styles.frame, containerStyle, { paddingBottom }]}>
      {image && <Image source={image} resizeMode="cover" style={styles.image} />}
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  frame: { width: metrics.width, height: top + metrics.height + bottom, paddingTop: top },
  image: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
})
