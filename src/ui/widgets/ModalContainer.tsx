import type { ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { isPlatformAndroid } from '../../core/platformSize'
import { device } from '../../platform/device'
import { stageMargins } from '../../platform/stage'
import { metrics } from '../../resources/metrics'

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  /** Fills the frame behind the contents. */
  image?: ImageSourcePropType
  children?: ReactNode
}

/** The frame of a dialog: as large as the screen, with the contents clear of Android's camera and soft menu bar. */
export function ModalContainer({ containerStyle, image, children }: Props) {
  const size: ViewStyle = isPlatformAndroid()
    ? {
        height: device.realWindowHeight(),
        paddingTop: stageMargins.top,
        paddingBottom: device.softMenuBarHeight(),
      }
    : { height: metrics.height }
  return (
    <View style={[{ width: metrics.width }, size, containerStyle]}>
      {image && <Image source={image} resizeMode="cover" style={styles.image} />}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ image: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } })
