import { Text } from 'react-native'
import type { FitTextProps } from './fitText.types'

export const FitText = ({ children, style, lines = children.split('\n').length }: FitTextProps) => (
  <Text style={[{ flexShrink: 1 }, style]} numberOfLines={lines} adjustsFontSizeToFit minimumFontScale={0.5}>
    {children}
  </Text>
)
