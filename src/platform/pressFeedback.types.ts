import type { Animated, PressableProps, ViewStyle } from 'react-native'

/** `area` goes to the `Pressable`, `feedback` is the style of a `PressedView` inside it that dips and darkens. */
export type UsePressFeedback = () => {
  area: Pick<PressableProps, 'onPressIn' | 'onPressOut'>
  feedback: Animated.WithAnimatedValue<Pick<ViewStyle, 'opacity' | 'transform'>>
}
