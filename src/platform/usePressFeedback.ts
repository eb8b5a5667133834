import { useMemo, useRef } from 'react'
import { Animated } from 'react-native'
import type { UsePressFeedback } from './pressFeedback.types'

export const usePressFeedback: UsePressFeedback = () => {
  const depth = useRef(new Animated.Value(0)).current
  return useMemo(() => {
    const dip = (duration: number) => Animated.timing(depth, { toValue: 1, duration, useNativeDriver: true })
    const springBack = Animated.spring(depth, {
      toValue: 0,
      tension: 220,
      friction: 7,
      useNativeDriver: true,
    })
    return {
      area: {
        onPressIn: () => dip(60).start(),
        // A quick tap is seen as well.
        onPressOut: () => Animated.sequence([dip(40), springBack]).start(),
      },
      feedback: {
        opacity: depth.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8], extrapolate: 'clamp' }),
        transform: [{ scale: depth.interpolate({ inputRange: [0, 1], outputRange: [1, 0.93] }) }],
      },
    }
  }, [depth])
}
