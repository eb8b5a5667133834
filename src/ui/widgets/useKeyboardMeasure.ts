import { useEffect, useEffectEvent, useRef } from 'react'
import { Animated } from 'react-native'
import { keyboard } from '../../platform/events'

const AT_ONCE = 50

/** A length that is another one while the keyboard is there; `shown` gets the keyboard's height. */
export function useKeyboardMeasure(hidden: number, shown: (height: number) => number) {
  const measure = useRef(new Animated.Value(hidden)).current
  const move = useEffectEvent((height: number, duration: number) =>
    Animated.timing(measure, {
      toValue: height ? shown(height) : hidden,
      duration: duration || AT_ONCE,
      useNativeDriver: false,
    }).start(),
  )
  useEffect(() => keyboard.watch(({ height, duration }) => move(height, duration)), [])
  return measure
}
