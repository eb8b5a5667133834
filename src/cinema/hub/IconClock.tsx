import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { colors } from '../../resources/colors'
import { useTimeLeft } from '../../ui/useTimeLeft'
import { CountdownTimer } from '../../ui/widgets/CountdownTimer'
import { isLow } from '../page/sizes'

type Props = {
  /** Milliseconds since the epoch. */
  until: number
  /** What the time leads to. */
  label: string
  plate: ImageSourcePropType | undefined
  isDark?: boolean
  side: 'left' | 'right'
}

/** Counts down at the foot of a side icon. */
export function IconClock({ until, label, plate, isDark, side }: Props) {
  const left = useTimeLeft(until)
  return (
    <View style={[styles.clock, { [side]: 2 }]}>
      <Image source={plate} resizeMode="stretch" style={styles.plate} />
      <CountdownTimer
        label={label}
        time={left}
        disabledHours
        numberStyle={[styles.digits, isDark && styles.dark]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  clock: {
    position: 'absolute',
    bottom: 0,
    height: 18,
    paddingHorizontal: 5,
    justifyContent: 'center',
  },
  plate: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  digits: { fontSize: isLow ? 10 : 11 },
  dark: { color: colors.darkBlue26 },
})
