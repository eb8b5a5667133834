import { useEffect, useRef } from 'react'
import { Animated, Easing, Platform } from 'react-native'

/** Phones move transforms and opacities without troubling the game's own code; browsers cannot. */
export const useNativeDriver = Platform.OS !== 'web'

type Stretch = {
  from?: number
  to: number
  duration: number
  delay?: number
  easing?: (at: number) => number
}

/** Moves once, as soon as the view appears. */
export function useMove({ from = 0, to, duration, delay, easing = Easing.inOut(Easing.ease) }: Stretch) {
  const value = useRef(new Animated.Value(from)).current
  useEffect(() => {
    const move = Animated.timing(value, { toValue: to, duration, delay, easing, useNativeDriver })
    move.start()
    return () => move.stop()
  }, [value, to, duration, delay, easing])
  return value
}

/** Runs from 0 to 1 again and again while the view is shown. */
export function useLoop(duration: number) {
  const value = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const turn = Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver })
    const loop = Animated.loop(turn)
    loop.start()
    return () => loop.stop()
  }, [value, duration])
  return value
}

export const degrees = (turn: Animated.Value, from: number, to: number) =>
  turn.interpolate({ inputRange: [0, 1], outputRange: [`${from}deg`, `${to}deg`] })
