import { type ReactNode, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { DIALOGS } from './Modal'
import { OverlayHost } from './overlay'
import { stageScale, stageSize } from './stage'

const watchWindow = (onChange: () => void) => {
  window.addEventListener('resize', onChange)
  return () => window.removeEventListener('resize', onChange)
}

/**
 * The game is upright. In a window wider than a phone it stands in the middle with a quiet backdrop around it; when
 * the window changes during a run, the stage is drawn larger or smaller as a whole, never stretched.
 */
export function Stage({ children }: { children: ReactNode }) {
  const scale = useSyncExternalStore(watchWindow, stageScale)
  return (
    <View style={styles.backdrop}>
      <View style={[styles.stage, { transform: [{ scale }] }]}>
        {children}
        <OverlayHost />
        <View nativeID={DIALOGS} style={styles.dialogs} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#0a1230',
    // A street at night, out of focus: two faint lamps on deep blue.
    backgroundImage:
      'radial-gradient(circle at 18% 22%, #2f478840, #2f478800 38%), radial-gradient(circle at 84% 74%, #7d330c33, #7d330c00 34%), linear-gradient(#0f1c39, #0a1230)',
  },
  stage: {
    width: stageSize.width,
    height: stageSize.height,
    flexShrink: 0,
    overflow: 'hidden',
    backgroundColor: '#0f1c39',
    boxShadow: '0 0 60px #00091e',
    // All texts of the game inherit it: no last word stands alone.
    textWrapStyle: 'balance',
  } as object,
  dialogs: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
