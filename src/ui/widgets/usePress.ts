import { useRef } from 'react'
import type { GestureResponderEvent, Insets, PressableProps } from 'react-native'
import { usePressFeedback } from '../../platform/usePressFeedback'

/** A second press within this many milliseconds is a slip of the finger. */
const DOUBLE_TAP = 350
/** In points: so near, it is the same tap, though another button may have come under the finger by now. */
const SAME_PLACE = 30
const lastTap = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 }

/** The second half of a double tap, for whichever button. Presses by keyboard or screen reader have no place. */
function isSecondTap(event: GestureResponderEvent | undefined, now: number) {
  const { pageX: x, pageY: y } = event?.nativeEvent ?? {}
  if (!x || !y) return false
  const isSecond = now - lastTap.time < DOUBLE_TAP && Math.hypot(x - lastTap.x, y - lastTap.y) < SAME_PLACE
  Object.assign(lastTap, { time: now, x, y })
  return isSecond
}

export type PressOptions = {
  onPress?: () => void
  disabled?: boolean
  /** Takes every press, however quickly they follow: for upgrades, counters and the like. */
  rapid?: boolean
  /** What a screen reader says; needed where the button shows no text. */
  label?: string
  role?: 'button' | 'link' | 'switch' | 'radio' | 'tab' | 'checkbox'
  /** Whether it is the chosen one, for roles that know a choice. */
  checked?: boolean
  /** How far beyond its drawn bounds it takes touches. */
  hitSlop?: Insets
  /**
   * How far a finger may leave it without giving the press up. Phones measure from where it stood before it began to
   * move: what flies needs the whole screen.
   */
  pressRetentionOffset?: Insets
}

/**
 * How everything in the game answers a finger: it dips and darkens at once and springs back. `area` goes to the
 * `Pressable`, `feedback` to a `PressedView` inside; the touch area itself keeps its size.
 */
export function usePress({
  onPress,
  disabled = false,
  rapid = false,
  label,
  role = 'button',
  checked,
  hitSlop,
  pressRetentionOffset,
}: PressOptions) {
  const { area: touch, feedback } = usePressFeedback()
  const lastPress = useRef(Number.NEGATIVE_INFINITY)

  const area = {
    role,
    disabled,
    hitSlop,
    pressRetentionOffset,
    'aria-label': label,
    [role === 'tab' ? 'aria-selected' : 'aria-checked']: checked,
    ...touch,
    onPress(event) {
      const now = performance.now()
      const isSlip = isSecondTap(event, now) || now - lastPress.current < DOUBLE_TAP
      if (isSlip && !rapid) return
      lastPress.current = now
      onPress?.()
    },
  } satisfies PressableProps
  return { area, feedback }
}
