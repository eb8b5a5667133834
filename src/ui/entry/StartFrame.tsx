import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { getPlatformSize } from '../../core/platformSize'
import { entryImages } from '../../resources/entryImages'
import { metrics } from '../../resources/metrics'
import { Logo } from './Logo'

type Props = { top?: ReactNode; play: ReactNode; children: ReactNode }

/** The street with the game's sign and the Play button; `children` stand at its foot. */
export const StartFrame = ({ top, play, children }: Props) => (
  <View style={styles.screen}>
    <Image source={entryImages.mainBg} resizeMode="cover" style={styles.background} />
    <View style={styles.middle}>
      <View style={styles.logo}>
        <Logo />
      </View>
      <View style={styles.play}>{play}</View>
    </View>
    <View style={styles.top}>{top}</View>
    <View style={styles.foot}>{children}</View>
  </View>
)

const { width, height } = metrics

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  middle: { width: width * 0.6, height: height * 0.95, alignItems: 'center' },
  logo: { position: 'absolute', left: 0, top: getPlatformSize(0, -5, 10) },
  play: { position: 'absolute', top: height / 2 - 43, minHeight: 85, alignItems: 'center' },
  top: { position: 'absolute', top: getPlatformSize(14, 14, 50) },
  foot: { position: 'absolute', bottom: height * 0.04, alignItems: 'center' },
})
