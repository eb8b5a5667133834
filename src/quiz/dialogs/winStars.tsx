import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import type { AnimationKey } from '../../animations/catalogue'
import { Animation } from '../../platform/Animation'
import type { AnimationHandle } from '../../platform/animation.types'
import { system } from '../../platform/system'
import { metrics } from '../../resources/metrics'
import { useMove, useNativeDriver } from './motion'

export const STARS_WIDTH = Math.min(metrics.width * 0.68, metrics.height * 0.38)
export const STARS_HEIGHT = (STARS_WIDTH * 200) / 480

const rows: AnimationKey[] = ['threeGrayStars', 'oneGoldStar', 'twoGoldStars', 'threeGoldStars']
/** When the first star of the row has fallen into its place, and the time from one to the next. */
const LANDING = 470
const NEXT = 367

export const StarRow = ({ stars }: { stars: number }) => (
  <Animation source={rows[stars] ?? rows[0]} autoPlay style={styles.row} />
)

/** The weight of the landing stars: what they fall on gives way a little each time. */
export function useLandings(stars: number) {
  const depth = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const land = () => {
      system.haptic('impactLight')
      depth.setValue(5)
      Animated.spring(depth, { toValue: 0, tension: 300, friction: 6, useNativeDriver }).start()
    }
    const timers = Array.from({ length: stars }, (_, star) => setTimeout(land, LANDING + NEXT * star))
    return () => {
      timers.forEach(clearTimeout)
      depth.stopAnimation()
    }
  }, [stars, depth])
  return depth
}

// ---- Stars on their way to the chest

const flights = ['flyingStarLeft', 'flyingStarCenter', 'flyingStarRight'] as const
const BETWEEN = 400
const FLIGHT = 800
/** In the documents, of their height: where the stars set out and where they arrive. */
const START = 150 / 950
const ARRIVAL = 890 / 950

type FlyingStarsProps = {
  count: number
  /** Heights in the surrounding view. */
  from: number
  to: number
  /** How far beside the middle they arrive. */
  aside: number
}

/** The stars won fly down one after the other. */
export const FlyingStars = ({ count, ...way }: FlyingStarsProps) =>
  flights
    .slice(0, count)
    .map((source, index) => <FlyingStar key={source} source={source} index={index} {...way} />)

function FlyingStar({
  source,
  index,
  from,
  to,
  aside,
}: Omit<FlyingStarsProps, 'count'> & { source: AnimationKey; index: number }) {
  const translateX = useMove({
    to: aside,
    duration: FLIGHT,
    delay: BETWEEN * index,
    easing: Easing.in(Easing.quad),
  })
  const player = useRef<AnimationHandle>(null)
  useEffect(() => {
    const timer = setTimeout(() => player.current?.play(), BETWEEN * index)
    return () => clearTimeout(timer)
  }, [index])
  const height = (to - from) / (ARRIVAL - START)
  return (
    <Animated.View
      style={[
        styles.flight,
        { top: from - START * height, width: (height * 400) / 950, height, transform: [{ translateX }] },
      ]}
    >
      <Animation ref={player} source={source} speed={1.4} style={StyleSheet.absoluteFill} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { width: STARS_WIDTH, height: STARS_HEIGHT },
  flight: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
})
