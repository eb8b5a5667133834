import type { StyleProp, TextStyle } from 'react-native'

/** A text that is written smaller when it would not fit its room on so many lines. */
export type FitTextProps = { children: string; style?: StyleProp<TextStyle>; lines?: number }
