import { Image, StyleSheet, View } from 'react-native'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { useHub } from '../useHub'

/** A few words over the street, which go by themselves. */
export function Toast() {
  const text = useModel(useHub().notices, state => state.toast)
  return (
    <View aria-live="polite" style={styles.band}>
      {text && (
        <View style={styles.panel}>
          <Image source={images.shinyPopBg} resizeMode="stretch" style={styles.face} />
          <Image source={images.upgradeArrowUp} style={styles.icon} />
          <FitText style={styles.text}>{text}</FitText>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0.2 * metrics.height,
    width: '100%',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  panel: {
    minHeight: 62,
    maxWidth: metrics.width * 0.92,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 24,
  },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.95 },
  icon: { width: 35, height: 35 },
  text: { ...texts.label, fontSize: 21 },
})
