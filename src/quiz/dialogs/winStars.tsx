import { useEffect, useRef } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { AnimationKey } from '../../animations/catalogue'
import { Animation } from '../../platform/Animation'
import type { AnimationHandle } from '../../platform/animation.types'
import { Moving } from '../../platform/Moving'
import { system } from '../../platform/system'
import { metrics } from '../../resources/metrics'
import { useNativeDriver } from '../../ui/motion'
import { useSound } from '../../ui/useSound'

export const STARS_WIDTH = Math.min(metrics.width * 0.8, metrics.height * 0.42)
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
  const playSound = useSound()
  const depth = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const land = () => {
      system.haptic('impactLight')
      playSound('switchSound')
      depth.setValue(5)
      Animated.spring(depth, { toValue: 0, tension: 300, friction: 6, useNativeDriver }).start()
    }
    const timers = Array.from({ length: stars }, (_, star) => setTimeout(land, LANDING + NEXT * star))
    return () => {
      timers.forEach(clearTimeout)
      depth.stopAnimation()
    }
  }, [stars, depth, playSound])
  return depth
}

// ---- Stars on their way to the chest

const flights = ['flyingStarLeft', 'flyingStarCenter', 'flyingStarRight'] as const
const FLIGHT = 800
/** Each sets out once its big twin has landed. */
const start = (star: number) => LANDING + 130 + 400 * star
export const FIRST_ARRIVAL = start(0) + FLIGHT
/** In the documents, of their height: where the stars set out and where they arrive. */
const START = 132 / 950
const ARRIVAL = 915 / 950

type FlyingStarsProps = {
  count: number
  /** Heights in the surrounding view; it tells the goal only after its first layout. */
  from: number
  to?: number
  /** How far beside the middle they arrive. */
  aside: number
}

/** The stars won fly down one after the other. */
export const FlyingStars = ({ count, to, ...way }: FlyingStarsProps) =>
  to !== undefined &&
  flights
    .slice(0, count)
    .map((source, index) => <FlyingStar key={source} source={source} index={index} to={to} {...way} />)

function FlyingStar({
  source,
  index,
  from,
  to,
  aside,
}: Required<Omit<FlyingStarsProps, 'count'>> & { source: AnimationKey; index: number }) {
  const player = useRef<AnimationHandle>(null)
  useEffect(() => {
    const timer = setTimeout(() => player.current?.play(), start(index))
    return () => clearTimeout(timer)
  }, [index])
  const height = (to - from) / (ARRIVAL - START)
  return (
    <Moving
      poses={[{ x: 0 }, { x: aside }]}
      duration={FLIGHT}
      delay={start(index)}
      pace="ease-in"
      style={[styles.flight, { top: from - START * height, width: (height * 400) / 950, height }]}
    >
      <Animation ref={player} source={source} speed={1.4} style={StyleSheet.absoluteFill} />
    </Moving>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, alignSelf: 'center', width: STARS_WIDTH, height: STARS_HEIGHT },
  flight: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
})
