import { Animated, Image, StyleSheet, View } from 'react-native'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import type { ChestProgress } from '../level/levelState'
import { useMove } from './motion'

/** How far the level chest is filled; the bar grows when it appears. */
export function ChestBar({ stars, goal, width }: ChestProgress & { width: number }) {
  const share = Math.min(1, stars / goal)
  const filled = useMove({ to: width * share, duration: 2000 * share })
  return (
    <View style={[styles.track, { width }]}>
      <Image source={images.sliderBackground} resizeMode="stretch" style={styles.ground} />
      <Animated.View style={[styles.filling, { width, left: -width, transform: [{ translateX: filled }] }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  track: { height: 13, overflow: 'hidden', borderRadius: 6.5 },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  filling: {
    position: 'absolute',
    top: 2,
    height: 9,
    borderRadius: 4.5,
    backgroundColor: colors.lightYellow2,
    backgroundImage: `linear-gradient(${colors.lightYellow1}, ${colors.orange})`,
  },
})
