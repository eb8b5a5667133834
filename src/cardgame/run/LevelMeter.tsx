import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { images } from '../../resources/images'
import { useNativeDriver } from '../../ui/motion'

type Props = {
  level: number
  maxLevel: number
  /** Once it has shown the last level for a while and is gone. */
  onGone: () => void
}

const HEIGHT = 285

/** A tube that fills as the run climbs, by one mark for each level and to the brim with the last. */
export function LevelMeter({ level, maxLevel, onGone }: Props) {
  const [filled] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(1))
  const marks = maxLevel + 1
  const step = HEIGHT / marks - 2

  const move = useEffectEvent(() => {
    const isFull = level >= maxLevel
    const fill = Animated.timing(filled, {
      toValue: isFull ? HEIGHT : (level - 1) * step,
      duration: 400,
      useNativeDriver,
    })
    const fade = Animated.timing(opacity, { toValue: 0, duration: 1000, delay: 900, useNativeDriver })
    const whole = isFull ? Animated.sequence([fill, fade]) : fill
    whole.start(({ finished }) => finished && isFull && onGone())
    return whole
  })
  const levelBefore = useRef(level)
  useEffect(() => {
    if (level === levelBefore.current) return
    levelBefore.current = level
    const movement = move()
    return () => movement.stop()
  }, [level])

  return (
    <Animated.View style={[styles.tube, { opacity }]}>
      <Image source={images.rateGradient} style={styles.filling} />
      <Animated.View style={[styles.cover, { transform: [{ translateY: Animated.multiply(filled, -1) }] }]}>
        <Image source={images.rateInnerBg} style={styles.dark} />
      </Animated.View>
      <Image source={images.rateBorder} style={styles.glass} />
      <Image source={images.innerShadow} style={styles.shine} />
      {Array.from({ length: marks }, (_, index) => (
        <View key={index} style={[styles.mark, { top: 3 + HEIGHT - (index + 1) * step - 2 }]}>
          <Image source={images.rateLine} style={styles.line} />
        </View>
      ))}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  tube: { width: 24, height: 311.5, borderRadius: 8, overflow: 'hidden', pointerEvents: 'none' },
  filling: { position: 'absolute', top: 3.1, right: 2.2, width: 20.5, height: 303.5 },
  cover: { position: 'absolute', top: 3, left: 1.75 },
  dark: { width: 20.5, height: HEIGHT },
  glass: { position: 'absolute', top: 0, left: -2, width: 28, height: 311.5, borderRadius: 6 },
  shine: { position: 'absolute', top: 7, right: 8, width: 6, height: 275, opacity: 0.7 },
  mark: { position: 'absolute', right: 6 },
  line: { width: 7.5, height: 2, opacity: 0.5 },
})
