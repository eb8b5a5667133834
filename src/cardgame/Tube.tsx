/*
 * Draws a vertical gauge by moving a cover, not by growing a bar. A full-height gradient lies
 * still, and the cover in front of it is raised by the animated value, which bares the gradient
 * from the bottom up. The caller owns and animates that value, in points from 0 to the height in
 * tubeHeights. The gap between marks is computed by an exported function, so a caller can stop the
 * filling level with a mark.
 */
import type { ReactNode } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { images } from '../resources/images'

/** How far the filling of each size can climb. */
export const tubeHeights = { '': 285, Big: 440 }

type Props = {
  /**
   * Also ends the keys of the four pictures, so a new size needs its own set of them.
   */
  size: keyof typeof tubeHeights
  /** How high the filling stands. */
  filled: Animated.Value
  marks: number
  /** Lies over the filling, below the marks. */
  children?: ReactNode
}

/** Points between two marks. */
export const markGap = (size: Props['size'], marks: number) => tubeHeights[size] / marks - 2

/** A glass tube that fills from below. */
export function Tube({ size, filled, marks, children }: Props) {
  const height = tubeHeights[size]
  // With size '' and 5 marks the gap is 285 / 5 - 2 = 55, so the tops of the marks run from 3 +
  // 285 - 55 - 2 = 231 up to 11, and the last one stays below the brim.
  const gap = markGap(size, marks)
  return (
    <View style={[styles.tube, { height: height + 26.5 }]}>
      <Image source={images[`rateGradient${size}`]} style={[styles.filling, { height: height + 18.5 }]} />
      <Animated.View style={[styles.cover, { transform: [{ translateY: Animated.multiply(filled, -1) }] }]}>
        <Image source={images[`rateInnerBg${size}`]} style={{ width: 20.5, height }} />
      </Animated.View>
      <Image source={images[`rateBorder${size}`]} style={[styles.glass, { height: height + 26.5 }]} />
      <Image source={images[`innerShadow${size}`]} style={[styles.shine, { height: height - 10 }]} />
      {children}
      {Array.from({ length: marks }, (_, index) => (
        <View key={index} style={[styles.mark, { top: 3 + height - (index + 1) * gap - 2 }]}>
          <Image source={images.rateLine} style={styles.line} />
        </View>
      ))}
    </View>
  )
}

/**
 * The tube's hidden overflow makes the raised cover vanish at the brim; without it the cover would
 * stick out above the glass.
 */
const styles = StyleSheet.create({
  tube: { width: 24, borderRadius: 8, overflow: 'hidden', pointerEvents: 'none' },
  filling: { position: 'absolute', top: 3.1, right: 2.2, width: 20.5 },
  cover: { position: 'absolute', top: 3, left: 1.75 },
  glass: { position: 'absolute', top: 0, left: -2, width: 28, borderRadius: 6 },
  shine: { position: 'absolute', top: 7, right: 8, width: 6, opacity: 0.7 },
  mark: { position: 'absolute', right: 6 },
  line: { width: 7.5, height: 2, opacity: 0.5 },
})
