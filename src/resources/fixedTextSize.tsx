import { Animated, StyleSheet, Text, type TextProps } from 'react-native'

// The kit has no setting for this, so its text components are replaced for the whole game.
const KitText = Text

function FixedText({ style, ...props }: TextProps) {
  return (
    <KitText
      allowFontScaling={false}
      // Lines of about the same length: no word is left alone in the last one.
      textBreakStrategy="balanced"
      lineBreakStrategyIOS="push-out"
      style={[styles.text, style]}
      {...props}
    />
  )
}

Object.defineProperty(require('react-native'), 'Text', { value: FixedText })
Object.defineProperty(Animated, 'Text', { value: Animated.createAnimatedComponent(FixedText) })

// Android would leave room for accents above the first line, and a title would hang too low in its button.
const styles = StyleSheet.create({ text: { includeFontPadding: false } })
