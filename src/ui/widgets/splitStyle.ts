import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

const INSIDE =
  /^(padding|border|background|justifyContent|alignItems|alignContent|flexDirection|flexWrap|gap|rowGap|columnGap|overflow|boxShadow|experimental_)/

/** Parts a view's style in two: its place and size, and how it looks and arranges what it holds. */
export function splitStyle(style: StyleProp<ViewStyle>): { place: ViewStyle; look: ViewStyle } {
  const parts: { place: Record<string, unknown>; look: Record<string, unknown> } = { place: {}, look: {} }
  for (const [name, value] of Object.entries(StyleSheet.flatten(style) ?? {}))
    parts[INSIDE.test(name) ? 'look' : 'place'][name] = value
  return parts as { place: ViewStyle; look: ViewStyle }
}
