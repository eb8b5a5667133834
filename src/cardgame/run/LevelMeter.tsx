import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { useNativeDriver } from '../../ui/motion'
import { markGap, Tube, tubeHeights } from '../Tube'

type Props = {
  level: number
  maxLevel: number
  /** Once it has shown the last level for a while and is gone. */
  onGone: () => void
}

/** A tube that fills as the run climbs, by one mark for each level and to the brim with the last. */
export function LevelMeter({ level, maxLevel, onGone }: Props) {
  const [filled] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(1))
  const marks = maxLevel + 1

  const move = useEffectEvent(() => {
    const isFull = level >= maxLevel
    const fill = Animated.timing(filled, {
      toValue: isFull ? tubeHeights[''] : (level - 1) * markGap('', marks),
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
    <Animated.View style={{ opacity }}>
      <Tube size="" filled={filled} marks={marks} />
    </Animated.View>
  )
}
