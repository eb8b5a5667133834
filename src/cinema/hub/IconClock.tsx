import { useEffect, useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { watchAppActivity } from '../../platform/events'
import { colors } from '../../resources/colors'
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
  const [left, setLeft] = useState(() => until - Date.now())
  useEffect(() => {
    const read = () => setLeft(until - Date.now())
    read()
    return watchAppActivity(activity => activity === 'active' && read())
  }, [until])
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
