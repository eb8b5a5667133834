import { useRef } from 'react'
import { showNotice } from '../platform/notice'

const TAPS = 10

/**
 * The tenth tap on something that looks inert asks the question; so does each further one until it is answered. For
 * developers, hence not translated.
 */
export function useHiddenGesture(question: string, onConfirm: () => void) {
  const taps = useRef(0)
  const forget = () => {
    taps.current = 0
  }
  const press = () => {
    if (taps.current < TAPS - 1) {
      taps.current++
      return
    }
    showNotice('Внимание', question, [
      { text: 'Да', onPress: onConfirm },
      { text: 'Нет', style: 'cancel', onPress: forget },
    ])
  }
  return { press, forget }
}
