import { type StyleProp, Text, type TextStyle } from 'react-native'
import { CountUpNumber } from '../widgets/CountUpNumber'

type Props = {
  from?: number
  to: number
  format?: (amount: number) => string
  style?: StyleProp<TextStyle>
}

/** An amount that runs up while the player looks at it. Screen readers are told the whole of it at once. */
export const CountedNumber = ({ from, to, format = String, style }: Props) => (
  <Text aria-label={format(to)} style={[{ fontVariant: ['tabular-nums'] }, style]}>
    <CountUpNumber from={from} to={to} speed={900} delay={45}>
      {text => format(Number(text))}
    </CountUpNumber>
  </Text>
)
