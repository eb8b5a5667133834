/*
 * Draws a bar that slides to a length set by the number of stars, and lights the earned marks once
 * it has arrived. The slide and the lighting do not know of each other: a timer of the same
 * duration as the slide sets `isFilled`, and each earned mark answers with a small spring. The
 * positions are all derived from one width, fixed when the module loads.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { useNativeDriver } from '../../ui/motion'

type Props = { count: number }

const WIDTH = metrics.width * 0.6
/**
 * Milliseconds, for the slide and for the timer alike. With two different values the stars would
 * light too early or too late.
 */
const SLIDE = 1500

/** The middle of each star's mark, and how far the bar reaches with so many stars: past the last that is earned. */
const MARKS = [0.6, 0.8, 0.9].map(share => WIDTH * share - 5)
/**
 * The index is the number of stars, so the first entry stands for none. With a WIDTH of 240 the
 * marks are at 139, 187 and 211, and two stars reach to 198, between the second and the third.
 */
const REACH = [0, 0.7, 0.825, 0.95].map(share => WIDTH * share)

/** Slides to the length of the stars won, and lights them. */
export function StarsScale({ count }: Props) {
  const [isFilled, setIsFilled] = useState(false)
  // Starts once, on appearing; a later change of `count` does not restart it. The cleanup drops
  // the timer if the view goes away before the slide ends.
  useEffect(() => {
    const timer = setTimeout(() => setIsFilled(true), SLIDE)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={styles.scale}>
      <View style={styles.track}>
        <Image source={images.scaleBG} resizeMode="stretch" style={styles.ground} />
        <Moving
          poses={[{ x: 10 }, { x: REACH[count] ?? 0 }]}
          duration={SLIDE}
          pace="ease-in-out"
          style={styles.filling}
        >
          <Image source={images.timerScale} resizeMode="stretch" style={styles.fillingFace} />
        </Moving>
      </View>
      <Image source={images.leftScaleBorder} style={[styles.cap, { left: -3 }]} />
      <Image source={images.rightScaleBorder} style={[styles.cap, { right: -3 }]} />
      {MARKS.map((middle, index) => (
        <View key={middle} style={[styles.mark, { left: middle - 10 }]}>
          <View style={styles.line} />
          <Mark isLit={isFilled && index < count} />
        </View>
      ))}
    </View>
  )
}

/**
 * A mark that is not lit rests at scale 1. Turning lit swaps the picture and starts the spring in
 * the same step.
 */
function Mark({ isLit }: { isLit: boolean }) {
  const scale = useRef(new Animated.Value(1)).current
  useEffect(() => {
    if (!isLit) return
    // The jump to double size gives the spring a way to go; from 1 to 1 nothing would move.
    scale.setValue(2)
    const land = Animated.spring(scale, { toValue: 1, tension: 160, friction: 5, useNativeDriver })
    land.start()
    return () => land.stop()
  }, [isLit, scale])
  return (
    <Animated.Image
      source={isLit ? images.oneStarFull : images.oneStarEmpty}
      style={[styles.star, { transform: [{ scale }] }]}
    />
  )
}

/**
 * `filling` lies just outside the track's left edge: with a WIDTH of 240 it starts at -234 and is
 * 234 wide. Its shift is therefore the visible length, and `overflow` hides the rest. Marks are 20
 * wide, hence the 10 taken off their middle.
 */
const styles = StyleSheet.create({
  scale: { width: WIDTH, height: 45 },
  track: {
    position: 'absolute',
    top: 6,
    left: 3,
    width: WIDTH - 6,
    height: 20,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 5,
  },
  ground: { position: 'absolute', left: -3, width: WIDTH, height: 14, borderRadius: 5 },
  filling: { position: 'absolute', left: 6 - WIDTH },
  fillingFace: { width: WIDTH - 6, height: 14, borderRadius: 5 },
  cap: { position: 'absolute', top: 6, width: 20, height: 20 },
  mark: { position: 'absolute', top: 0, width: 20, height: 47, alignItems: 'center' },
  line: { width: 2, height: 27, backgroundColor: '#b5c8eb99' },
  star: { width: 18, height: 18 },
})
