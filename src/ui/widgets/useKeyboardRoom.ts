import { useEffect, useRef } from 'react'
import { Animated } from 'react-native'
import { getPlatformSize, isPlatformIos } from '../../core/platformSize'
import { keyboard } from '../../platform/events'

const AT_ONCE = 50

/** Measures that lift the fields of a form above the keyboard: its introduction shrinks, its lower edge grows. */
export function useKeyboardRoom() {
  const room = useRef({
    topViewHeight: new Animated.Value(30),
    marginTopHeader: new Animated.Value(20),
    containerBottomPadding: new Animated.Value(0),
  }).current
  useEffect(
    () =>
      keyboard.watch(({ height, duration }) => {
        const isShown = height > 0
        const move = (value: Animated.Value, toValue: number, milliseconds: number) =>
          Animated.timing(value, { toValue, duration: milliseconds, useNativeDriver: false })
        const shown = isPlatformIos() ? duration : AT_ONCE
        const hidden = duration || AT_ONCE
        Animated.parallel([
          move(room.topViewHeight, isShown ? 0 : 30, isShown ? shown : hidden),
          move(room.marginTopHeader, isShown ? 9 : 20, isShown ? shown : hidden),
          move(room.containerBottomPadding, height / getPlatformSize(2, 2, 3), shown),
        ]).start()
      }),
    [room],
  )
  return room
}
