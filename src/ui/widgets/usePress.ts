import { useRef } from 'react'
import { Animated, type Insets, Platform, type PressableProps } from 'react-native'

/** A second press within this many milliseconds is a slip of the finger. */
const DOUBLE_TAP = 350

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
}

/**
 * How everything in the game answers a finger: it dips and darkens at once and springs back. `area` goes to the
 * `Pressable`, `feedback` to an `Animated.View` inside; the touch area itself keeps its size.
 */
export function usePress({
  onPress,
  disabled = false,
  rapid = false,
  label,
  role = 'button',
  checked,
  hitSlop,
}: PressOptions) {
  const depth = useRef(new Animated.Value(0)).current
  const lastPress = useRef(Number.NEGATIVE_INFINITY)

  const area = {
    role,
    disabled,
    hitSlop,
    'aria-label': label,
    'aria-checked': checked,
    // The browser's kit waits a little before it shows a press.
    ...(Platform.OS === 'web' && { delayPressIn: 0 }),
    onPressIn: () =>
      Animated.timing(depth, { toValue: 1, duration: 60, useNativeDriver: Platform.OS !== 'web' }).start(),
    onPressOut: () =>
      Animated.sequence([
        // A quick tap is seen as well.
        Animated.timing(depth, { toValue: 1, duration: 40, useNativeDriver: Platform.OS !== 'web' }),
        Animated.spring(depth, {
          toValue: 0,
          tension: 220,
          friction: 7,
          useNativeDriver: Platform.OS !== 'web',
        }),
      ]).start(),
    onPress() {
      const now = performance.now()
      if (!rapid && now - lastPress.current < DOUBLE_TAP) return
      lastPress.current = now
      onPress?.()
    },
  } satisfies PressableProps
  const feedback = {
    opacity: depth.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8], extrapolate: 'clamp' }),
    transform: [{ scale: depth.interpolate({ inputRange: [0, 1], outputRange: [1, 0.93] }) }],
  }
  return { area, feedback }
}
