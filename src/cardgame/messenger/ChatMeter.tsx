/*
 * Shows the number of right answers as the level of a tube, with icons at the steps that uncover a
 * part of the photo. The count comes from the messenger's state; a change of it animates the level
 * and makes the icons reached so far jump.
 */
import { useEffect, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { useModel } from '../../core/useModel'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { useNativeDriver } from '../../ui/motion'
import { markGap, Tube, tubeHeights } from '../Tube'
import { partAt, rightAnswers, STEPS } from './conversation'
import type { Messenger } from './messenger'
import { logHeight } from './sizes'

const steps = Array.from({ length: STEPS }, (_, index) => index + 1)
const gap = markGap('Big', STEPS)
/**
 * Levels meet their marks except the last, which goes to the brim. Were STEPS 10, the gap would be
 * 42: nine answers would stand at 378, and the tenth at 440 instead of 420.
 */
const heightAt = (answers: number) => (answers < STEPS ? answers * gap : tubeHeights.Big)

/** Climbs with each right answer, past the photo's parts. */
export function ChatMeter({ messenger }: { messenger: Messenger }) {
  const count = useModel(messenger, state => rightAnswers(messenger.partnerId, state))
  // Starts at the present count, so a chat that is resumed does not fill up from empty.
  const [filled] = useState(() => new Animated.Value(heightAt(count)))
  useEffect(() => {
    const movement = Animated.timing(filled, { toValue: heightAt(count), duration: 400, useNativeDriver })
    movement.start()
    // Stops a running climb before the next one takes over the same value.
    return () => movement.stop()
  }, [count, filled])
  return (
    <View style={styles.meter}>
      <Tube size="Big" filled={filled} marks={STEPS} />
      {steps.map(step => {
        const part = partAt(step)
        // Steps that uncover nothing have a mark on the tube but no icon.
        if (!part) return null
        return (
          <Moving
            key={part}
            poses={count >= step ? jump : []}
            duration={500}
            delay={250}
            style={[styles.part, { top: 3 + tubeHeights.Big - step * gap - HEIGHT / 2 }]}
          >
            <Image source={images[`photoIcon_${part}`]} style={styles.icon} />
          </Moving>
        )
      })}
    </View>
  )
}

const HEIGHT = 37
/**
 * Ends at 1.08, so icons that have been reached stay a little larger than the rest.
 */
const jump = [{}, { at: 0.4, scale: 1.45, turn: -8 }, { at: 0.75, scale: 0.95 }, { scale: 1.08 }]

/**
 * Shrinks the whole meter where the log is too low for it: at a logHeight of 400 the scale is 384
 * / 466.5, about 0.82. It never grows beyond 1.
 */
const styles = StyleSheet.create({
  meter: {
    width: 24,
    pointerEvents: 'none',
    transform: [{ scale: Math.min(1, (logHeight - 16) / (tubeHeights.Big + 26.5)) }],
  },
  part: { position: 'absolute', left: -0.5 },
  icon: { width: 25, height: HEIGHT },
})
