import { useMemo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Moving } from '../platform/Moving'
import type { Pose } from '../platform/moving.types'
import type { ImageKey } from '../resources/imageKeys'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { CONFETTI_TIME } from './spin'

const PIECES = 60
const KINDS = 16
const GRAVITY = 1.25 * metrics.height
const STEPS = 8

/** Thrown up from a lower corner, held back by the air, and drawn down again. */
function flight(isLeft: boolean): Pose[] {
  const up = metrics.height * (0.75 + 0.75 * Math.random())
  const aside = metrics.width * (0.15 + 0.95 * Math.random()) * (isLeft ? 1 : -1)
  const turn = (Math.random() - 0.5) * 1400
  return Array.from({ length: STEPS + 1 }, (_, step) => {
    const at = step / STEPS
    return {
      x: aside * (1 - (1 - at) ** 2),
      y: GRAVITY * at ** 2 - up * (2 * at - 0.6 * at ** 2),
      turn: turn * at,
      opacity: at < 0.75 ? 1 : (1 - at) * 4,
    }
  })
}

/** One burst from both lower corners. */
export function Confetti() {
  const pieces = useMemo(
    () =>
      Array.from({ length: PIECES }, (_, piece) => ({
        key: piece,
        isLeft: piece % 2 === 0,
        picture: `confetti${1 + (piece % KINDS)}` as ImageKey,
        size: 22 + 16 * Math.random(),
        delay: 260 * Math.random(),
        poses: flight(piece % 2 === 0),
      })),
    [],
  )
  return (
    <View aria-hidden style={styles.sky}>
      {pieces.map(({ key, isLeft, picture, size, delay, poses }) => (
        <Moving
          key={key}
          poses={poses}
          duration={CONFETTI_TIME + 500}
          delay={delay}
          style={[styles.piece, isLeft ? styles.left : styles.right]}
        >
          <Image source={images[picture]} style={{ width: size, height: size }} />
        </Moving>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', bottom: -40 },
  left: { left: -40 },
  right: { right: -40 },
})
