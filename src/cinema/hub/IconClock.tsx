import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { colors } from '../../resources/colors'
import { CountdownTo } from '../../ui/widgets/CountdownTo'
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
export const IconClock = ({ until, label, plate, isDark, side }: Props) => (
  <View style={[styles.clock, { [side]: 2 }]}>
    <Image source={plate} resizeMode="stretch" style={styles.plate} />
    <CountdownTo
      until={until}
      label={label}
      disabledHours
      numberStyle={[styles.digits, isDark && styles.dark]}
    />
  </View>
)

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
