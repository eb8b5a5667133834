import { Animated, Text, type TextProps } from 'react-native'

// The kit has no setting for this, so its text components are replaced for the whole game.
const KitText = Text

function FixedText(props: TextProps) {
  return <KitText allowFontScaling={false} {...props} />
}

Object.defineProperty(require('react-native'), 'Text', { value: FixedText })
Object.defineProperty(Animated, 'Text', { value: Animated.createAnimatedComponent(FixedText) })
