import { Image, StyleSheet, View } from 'react-native'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import type { ChestProgress } from '../level/levelState'

type Props = ChestProgress & { width: number; starsBefore?: number /** Milliseconds. */; delay?: number }

/** How far the level chest is filled; the bar grows after it has appeared. */
export function ChestBar({ stars, goal, width, starsBefore = 0, delay }: Props) {
  const share = (count: number) => Math.min(1, count / goal)
  return (
    <View style={[styles.track, { width }]}>
      <Image source={images.sliderBackground} resizeMode="stretch" style={styles.ground} />
      <Moving
        poses={[{ x: width * share(starsBefore) }, { x: width * share(stars) }]}
        duration={2000 * share(stars)}
        delay={delay}
        pace="ease-in-out"
        style={[styles.filling, { width, left: -width }]}
      />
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
