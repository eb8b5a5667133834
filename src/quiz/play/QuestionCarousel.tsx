import { useDeferredValue, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { watchNumberKeys } from '../../platform/focus'
import { Moving } from '../../platform/Moving'
import { metrics } from '../../resources/metrics'
import { QuestionCard } from './QuestionCard'
import { cardHeight } from './sizes'
import { useLevel, useLevelState } from './useLevel'

/** Cards beside the one on screen that exist: the one that leaves, and the two whose pictures load. */
const BEHIND = 1
const AHEAD = 2

/** The strip of questions. It moves on by itself after each answer. */
export function QuestionCarousel() {
  const level = useLevel()
  const questions = useLevelState(state => state.questions)
  const current = useLevelState(state => state.current)
  useEffect(
    () =>
      watchNumberKeys(number => {
        const { questions, current } = level.get()
        const answer = questions[current]?.answers[number - 1]
        if (answer) level.answer(answer.id)
      }),
    [level],
  )

  // The strip moves first; the next card is built on the way.
  const arrived = useDeferredValue(current)
  const first = Math.max(0, arrived - BEHIND)
  return (
    <Moving
      poses={[Math.max(0, current - 1), current].map(index => ({ x: -index * metrics.width }))}
      duration={380}
      pace="ease-in-out"
      style={styles.strip}
    >
      {questions.slice(first, arrived + AHEAD + 1).map((question, offset) => (
        <View key={question.id} style={[styles.place, { left: (first + offset) * metrics.width }]}>
          <QuestionCard question={question} index={first + offset} />
        </View>
      ))}
    </Moving>
  )
}

const styles = StyleSheet.create({
  strip: { width: metrics.width, height: cardHeight },
  place: { position: 'absolute', top: 0 },
})
