import { Fragment, useEffect, useEffectEvent, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { texts } from '../texts'
import { countdownText } from './countdownText'

type Props = {
  /** Milliseconds left. Another number replaces what is left; to begin the same number again, change the `key`. */
  time: number
  /** One second after the text reads zero. */
  onTimerEnd?: () => void
  /** What the time leads to; only screen readers say it. */
  label?: string
  /** Leaves out the hours while there are none. */
  disabledHours?: boolean
  numberStyle?: StyleProp<TextStyle>
  wrapperStyle?: StyleProp<ViewStyle>
}

/**
 * Counts seconds while it is shown. It does not look at the clock: after the game was in the background, its owner
 * hands over the time that is left then.
 */
export function CountdownTimer({
  time,
  onTimerEnd,
  label = '',
  disabledHours,
  numberStyle,
  wrapperStyle,
}: Props) {
  const [left, setLeft] = useState(time)
  const given = useRef(time)
  if (given.current !== time) {
    given.current = time
    setLeft(time)
  }

  const tick = useEffectEvent((stop: () => void) => {
    if (left > 0) return setLeft(value => value - 1000)
    stop()
    onTimerEnd?.()
  })
  useEffect(() => {
    const timer = setInterval(() => tick(() => clearInterval(timer)), 1000)
    return () => clearInterval(timer)
  }, [])

  const [hours, ...rest] = countdownText(left)
  const fields = disabledHours && hours === '00' ? rest : [hours, ...rest]
  const style = [texts.counter, numberStyle]
  return (
    <View
      accessible
      role="timer"
      aria-label={`${label} ${fields.join(':')}`.trim()}
      style={[styles.row, wrapperStyle]}
    >
      {fields.map((field, index) => (
        <Fragment key={index - fields.length}>
          {index > 0 && <Text style={style}>:</Text>}
          <Text style={style}>{field}</Text>
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: 6 },
})
