import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useModel } from '../../core/useModel'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { useHub } from '../useHub'

/** The multiplier that a run without a video has begun with: it flies up, stays for a moment and fades. */
export function BoosterAlert() {
  const { boosters } = useHub()
  const multiplier = useModel(boosters, state => state.alert)
  return multiplier === null ? null : <Flight multiplier={multiplier} onEnd={boosters.endAlert} />
}

const FLIGHT = 1000
const STAY = 2000
const FADE = 500
const TIME = FLIGHT + STAY + FADE

function Flight({ multiplier, onEnd }: { multiplier: number; onEnd: () => void }) {
  useEffect(() => {
    const timer = setTimeout(onEnd, TIME)
    return () => clearTimeout(timer)
  }, [onEnd])
  return (
    <View style={styles.sky}>
      <Moving poses={way} duration={TIME} style={styles.place}>
        <Image source={images[`boost${multiplier}x` as 'boost2x']} resizeMode="contain" style={styles.face} />
      </Moving>
    </View>
  )
}

const { width, height } = metrics
const SIZE = 143

/** From a dot at the left edge to its place above the cinema. `part` of the flight runs from 0 to 1. */
const onWay = (part: number, fromLeft: number, size: number) => {
  const left = fromLeft * (0.5 * width - 74)
  const top = 0.2 * height * (1 - part)
  return {
    at: (part * FLIGHT) / TIME,
    // It grows around its middle.
    x: left - (SIZE - size) / 2,
    y: top - (SIZE - size) / 2,
    scale: size / SIZE,
  }
}
const end = onWay(1, 1, SIZE)
const way = [
  onWay(0, -0.1, 10),
  onWay(0.2, 0, 56.6),
  onWay(0.4, 0.25, 103.2),
  onWay(0.5, 0.375, 126.5),
  onWay(0.6, 0.5, 129.8),
  onWay(0.8, 0.75, 136.4),
  end,
  { ...end, at: (FLIGHT + STAY) / TIME },
  { ...end, at: 1, opacity: 0 },
]

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  place: { position: 'absolute', top: 0.2 * height, left: 0 },
  face: { width: SIZE, height: SIZE },
})
