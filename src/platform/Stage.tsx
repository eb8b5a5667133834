import type { ReactNode } from 'react'
import { experimental_LayoutConformance as LayoutConformance, StyleSheet, View } from 'react-native'
import { stageMargins } from '../resources/stageSize'
import { OverlayHost } from './overlay'

/** On a phone the game fills the window. Views get the sizes there that a browser gives them. */
export const Stage = ({ children }: { children: ReactNode }) => (
  <LayoutConformance mode="strict">
    <View style={styles.stage}>{children}</View>
    <OverlayHost />
  </LayoutConformance>
)

const styles = StyleSheet.create({
  stage: {
    flex: 1,
    paddingTop: stageMargins.top,
    paddingBottom: stageMargins.bottom,
    backgroundColor: '#0f1c39',
  },
})
