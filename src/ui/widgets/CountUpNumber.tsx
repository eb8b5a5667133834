import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from 'react'
import { Text } from 'react-native'

type Props = {
  from?: number
  to: number
  /** Milliseconds of the whole count. */
  speed: number
  /** Milliseconds between two steps. */
  delay?: number
  /** Decimals. */
  digits?: number
  /** One step after the last number has appeared. */
  onComplete?: () => void
  /** Draws the number in another way than as plain text. */
  children?: (text: string) => ReactNode
}

/** Runs up from one number to another, in the style of the text that it stands in. */
export function CountUpNumber({ from = 0, to, speed, delay = 100, digits = 0, onComplete, children }: Props) {
  const [counter, setCounter] = useState(from)
  const complete = useEffectEvent(() => onComplete?.())
  const start = useEffectEvent(() => {
    const steps = Math.ceil(speed / delay)
    const increment = (to - from) / steps
    let step = 0
    setCounter(from)
    const timer = setInterval(() => {
      if (step < steps) {
        step++
        setCounter(value => value + increment)
        return
      }
      clearInterval(timer)
      complete()
    }, delay)
    return () => clearInterval(timer)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another stretch of numbers counts anew
  useLayoutEffect(() => start(), [from, to])

  // Steps add up to a little less than zero at times.
  const text = counter.toFixed(digits).replace(/^-(?=[0.]+$)/, '')
  return children ? children(text) : <Text>{text}</Text>
}
