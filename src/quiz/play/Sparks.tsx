import { Image, StyleSheet, View } from 'react-native'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'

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

/** The stars come into sight on the first part of their way, and fade on the last. */
const flights = stars.map(([x, y]) =>
  [
    { at: 0, opacity: 0 },
    { at: 0.1, opacity: 1 },
    { at: 0.6, opacity: 1 },
    { at: 1, opacity: 0 },
  ].map(({ at, opacity }) => ({ at, opacity, x: x * (0.25 + 0.75 * at), y: y * (0.25 + 0.75 * at) })),
)

/** Stars that burst out behind a right answer. */
export const Sparks = () => (
  <View aria-hidden style={styles.middle}>
    {stars.map(([x, , size], index) => (
      <Moving key={x} poses={flights[index]} duration={620} pace="ease-out" style={styles.star}>
        <Image
          source={images.oneStarFull}
          style={{ width: size, height: size, marginLeft: -size / 2, marginTop: -size / 2 }}
        />
      </Moving>
    ))}
  </View>
)

const styles = StyleSheet.create({
  middle: { position: 'absolute', left: '50%', top: '50%', width: 0, height: 0, pointerEvents: 'none' },
  star: { position: 'absolute' },
})
