import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing } from 'react-native'

/** Breathes gently, to draw the eye to the one thing to press. */
export function Pulse({ children }: { children: ReactNode }) {
  const breath = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(breath, {
        toValue,
        duration: 800,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      })
    const loop = Animated.loop(Animated.sequence([move(1), move(0)]))
    loop.start()
    return () => loop.stop()
  }, [breath])
  const scale = breath.interpolate({ inputRange: [0, 1], outputRange: [1, 1.06] })
  return <Animated.View style={{ flexGrow: 1, transform: [{ scale }] }}>{children}</Animated.View>
}
