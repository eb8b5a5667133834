import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  Animated,
  PanResponder,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { swallowClick } from '../platform/swallowClick'
import { stageScale } from '../resources/stageSize'
import { clipped } from './clipped'
import { useNativeDriver } from './motion'

type Props = {
  /** One for each page, drawn in this order; all stay drawn. */
  children: readonly ReactNode[]
  pageWidth: number
  /** The page in view; the strip moves there when it changes. */
  index: number
  /** The player has swiped to another page. */
  onChange: (index: number) => void
  /** Swiping is off; `index` still moves the strip. */
  isLocked?: boolean
  /** The strip is wider than its pages are: those beside the chosen one can be seen and pressed as well. */
  showsAll?: boolean
  style?: StyleProp<ViewStyle>
}

/** Pages side by side, of which one is in view. */
export function Carousel({
  children,
  pageWidth,
  index,
  onChange,
  isLocked = false,
  showsAll = false,
  style,
}: Props) {
  const [place] = useState(() => new Animated.Value(-index * pageWidth))
  const [isMoving, setIsMoving] = useState(false)
  const settle = (to: number) => {
    setIsMoving(true)
    Animated.spring(place, {
      toValue: -to * pageWidth,
      tension: 60,
      friction: 11,
      // Phones drop presses on a strip that moves, and unseen it would move on for half a second.
      restDisplacementThreshold: 0.5,
      restSpeedThreshold: 10,
      useNativeDriver,
    }).start(({ finished }) => finished && setIsMoving(false))
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the strip moves with the page alone
  useEffect(() => settle(index), [index, pageWidth])

  const now = useRef({ index, isLocked, onChange, settle, last: children.length - 1, pageWidth })
  now.current = { index, isLocked, onChange, settle, last: children.length - 1, pageWidth }
  /** Covered before the swipe was recognised, and not counted in its `dx`: all of a quick one. */
  const begun = useRef(0)
  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        begun.current = dx
        // Several pages beside each other are too low to scroll up and down.
        const slope = showsAll ? 1 : 2
        return !now.current.isLocked && Math.abs(dx) > 12 && Math.abs(dx) > slope * Math.abs(dy)
      },
      onPanResponderGrant: () => setIsMoving(true),
      onPanResponderMove: (_, { dx }) =>
        place.setValue(dx / stageScale() - now.current.index * now.current.pageWidth),
      onPanResponderEnd: (_, { dx: way, vx }) => {
        const dx = (begun.current + way) / stageScale()
        swallowClick()
        const { index, isLocked, last, onChange, settle, pageWidth } = now.current
        const isFar = Math.abs(dx) > pageWidth * 0.3 || Math.abs(vx) > 0.4
        const pages = isFar ? Math.sign(dx) * Math.max(1, Math.round(Math.abs(dx) / pageWidth)) : 0
        const next = Math.max(0, Math.min(last, index - pages))
        // Whatever locks the strip may have come in the middle of the swipe.
        if (next === index || isLocked) settle(index)
        else onChange(next)
      },
      onPanResponderTerminate: () => now.current.settle(now.current.index),
    }),
  )
  return (
    <View style={[styles.window, style]} {...swipe.panHandlers}>
      <Animated.View
        style={[styles.strip, { width: pageWidth * children.length, transform: [{ translateX: place }] }]}
      >
        {children.map((page, place) => (
          <View
            key={place}
            aria-hidden={!showsAll && place !== index}
            style={[{ width: pageWidth }, !showsAll && !isMoving && place !== index && styles.beside]}
          >
            {page}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: clipped },
  // Nothing moves there, and the keyboard does not reach it.
  beside: Platform.select({ web: { contentVisibility: 'hidden' } as object, default: {} }),
  strip: { flex: 1, flexDirection: 'row' },
})
