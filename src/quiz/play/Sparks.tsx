import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { images } from '../../resources/images'
import { useNativeDriver } from '../dialogs/motion'

/** Where each star lands, in points from the middle, and how large it is. */
const stars = [
  [-150, -34, 20],
  [-104, -58, 26],
  [-52, -44, 16],
  [-14, -70, 24],
  [40, -48, 18],
  [84, -64, 26],
  [138, -36, 20],
  [-120, 42, 16],
  [-30, 50, 20],
  [62, 46, 16],
  [124, 40, 22],
] as const

/** Stars that burst out behind a right answer. */
export function Sparks() {
  const flight = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const run = Animated.timing(flight, {
      toValue: 1,
      duration: 620,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    })
    run.start()
    return () => run.stop()
  }, [flight])
  const opacity = flight.interpolate({ inputRange: [0, 0.1, 0.6, 1], outputRange: [0, 1, 1, 0] })
  const along = (distance: number) =>
    flight.interpolate({ inputRange: [0, 1], outputRange: [distance * 0.25, distance] })
  return (
    <View aria-hidden style={styles.middle}>
      {stars.map(([x, y, size]) => (
        <Animated.Image
          key={x}
          source={images.oneStarFull}
          style={[
            styles.star,
            { width: size, height: size, marginLeft: -size / 2, marginTop: -size / 2 },
            { opacity, transform: [{ translateX: along(x) }, { translateY: along(y) }] },
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  middle: { position: 'absolute', left: '50%', top: '50%', width: 0, height: 0, pointerEvents: 'none' },
  star: { position: 'absolute' },
})
