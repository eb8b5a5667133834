import type { ReactNode } from 'react'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'

/** The body of a dialog, on its row of lamps. */
export const Panel = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={styles.whole}>
    <View style={[styles.panel, style]}>{children}</View>
    <Image source={images.winLvlBottomShape} style={styles.foot} />
  </View>
)

/** Where the cross of a panel hangs, in a view of the panel's size. */
export const panelCorner = { position: 'absolute', zIndex: 1, top: -14, right: -4 } as const

const styles = StyleSheet.create({
  whole: { alignItems: 'center' },
  panel: {
    width: metrics.width * 0.9,
    paddingHorizontal: 18,
    paddingBottom: 20,
    borderWidth: 2,
    borderRadius: 26,
    borderColor: colors.lightBlue27,
    backgroundColor: colors.quizPink6,
    backgroundImage: `linear-gradient(${colors.darkBlue19}, ${colors.quizPink6} 45%, ${colors.darkBlue20})`,
    boxShadow: `0 10px 30px ${colors.dark}99, inset 0 2px 0 ${colors.lightBlue14}55`,
  },
  foot: { width: 300, height: 19, marginTop: -2 },
})
