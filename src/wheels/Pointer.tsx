import { memo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { Moving } from '../platform/Moving'
import { images } from '../resources/images'
import { pointerPoses } from './pointerPoses'
import { scale, wheel } from './sizes'
import { TURN_TIME } from './turn'

type Props = { turn: { degrees: number; round: number } | null }

/** Shows what has been won. */
export const Pointer = memo(({ turn }: Props) => (
  <Moving
    poses={turn ? pointerPoses(turn.degrees) : []}
    round={turn?.round}
    duration={TURN_TIME}
    style={styles.pivot}
  >
    <Image source={images.fortuneArrow} style={styles.arrow} />
  </Moving>
))

const [width, height] = [78 * scale, 61.5 * scale]
/** The star on which it turns, from its tip. */
const PIVOT = 0.667 * width

const styles = StyleSheet.create({
  pivot: {
    position: 'absolute',
    // The tip lies on the rim, where the pegs are.
    left: wheel.left + wheel.size * 0.935,
    top: wheel.top + (wheel.size - height) / 2,
    width: 2 * PIVOT,
    height,
    pointerEvents: 'none',
  },
  arrow: { width, height },
})
