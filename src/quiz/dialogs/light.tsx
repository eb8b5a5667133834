import { Animated, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Animation } from '../../platform/Animation'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { degrees, useLoop } from './motion'

type RaysProps = {
  size: number
  source?: ImageSourcePropType /** Milliseconds of a full turn. */
  time?: number
}

/** Slowly turning light behind what the player has won; it takes no room. */
export function Rays({ size, source = images.bigChestShape, time = 20_000 }: RaysProps) {
  const rotate = degrees(useLoop(time), 0, 360)
  return (
    <View style={styles.middle}>
      <Animated.Image source={source} style={{ width: size, height: size, transform: [{ rotate }] }} />
    </View>
  )
}

/** Lamps that run up both sides of the window. */
export const SideLamps = ({ height }: { height: number }) => (
  <View style={[styles.sides, { width: metrics.width, height }]}>
    <Animation source="winGlowLeft" autoPlay loop style={[styles.lamps, { height }]} />
    <Animation source="winGlowRight" autoPlay loop style={[styles.lamps, { height }]} />
  </View>
)

const tubes = {
  red: [images.failedLvlLeftShape, images.failedLvlRightShape],
  blue: [images.startLevelLeftShape, images.startLvlRightShape],
}

/** Neon tubes down both edges of the panel in which they stand. */
export const SideTubes = ({ color }: { color: keyof typeof tubes }) =>
  tubes[color].map((source, side) => (
    <Image
      key={source as number}
      source={source}
      resizeMode="stretch"
      style={[styles.tube, side ? { right: -13 } : { left: -13 }]}
    />
  ))

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  sides: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  lamps: { width: 23 },
  tube: { position: 'absolute', top: '10%', width: 24, height: '80%' },
})
