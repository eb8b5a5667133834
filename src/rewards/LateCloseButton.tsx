import { useEffect, useState } from 'react'
import { Image, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'
import { t } from '../core/language'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { texts } from '../ui/texts'
import { hitSlope } from '../ui/theme'
import { PressArea } from '../ui/widgets/PressArea'

const SECONDS = 8

/** How long what stands in for a video still has to stay; counted anew with each showing. */
export function useSecondsLeft(isShown: boolean) {
  const [secondsLeft, setSecondsLeft] = useState(SECONDS)
  useEffect(() => {
    if (!isShown) return
    const timer = setInterval(() => setSecondsLeft(left => Math.max(0, left - 1)), 1000)
    return () => {
      clearInterval(timer)
      setSecondsLeft(SECONDS)
    }
  }, [isShown])
  return secondsLeft
}

type Props = { secondsLeft: number; onPress: () => void; style?: StyleProp<ViewStyle> }

/** Shows the seconds until it can be pressed. */
export const LateCloseButton = ({ secondsLeft, onPress, style }: Props) => (
  <PressArea
    label={secondsLeft ? `${t('close')}: ${secondsLeft}` : t('close')}
    disabled={secondsLeft > 0}
    hitSlop={hitSlope.standardSmallSlope}
    onPress={onPress}
    style={[styles.button, style]}
  >
    {secondsLeft ? (
      <Text style={styles.seconds}>{secondsLeft}</Text>
    ) : (
      <Image source={images.closeIcon} style={styles.cross} />
    )}
  </PressArea>
)

const styles = StyleSheet.create({
  button: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: `${colors.dark}80`,
  },
  seconds: { ...texts.label, fontSize: 14 },
  cross: { width: 30, height: 30 },
})
