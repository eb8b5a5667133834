import type { ReactNode } from 'react'
import { type ColorValue, Image, StyleSheet } from 'react-native'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PressArea } from './PressArea'

export type PillProps = {
  onPress?: () => void
  /** Ends in a plus and takes presses. */
  isPlusEnebled?: boolean
  borderColor?: ColorValue
}

/** The frame of the counters in a screen's header. */
export function Pill({
  onPress,
  isPlusEnebled = true,
  borderColor = colors.darkBlueBorder,
  label,
  minWidth,
  children,
}: PillProps & { label: string; minWidth: number; children: ReactNode }) {
  return (
    <PressArea
      label={label}
      disabled={!isPlusEnebled}
      onPress={onPress}
      hitSlop={touch}
      style={[styles.pill, { borderColor, minWidth }]}
    >
      {children}
      {isPlusEnebled && <Image source={images.plusIcon} style={styles.plus} />}
    </PressArea>
  )
}

/** The slot in the header is 59 high. */
const touch = { top: 16, bottom: 16, left: 4, right: 4 }

const styles = StyleSheet.create({
  pill: {
    height: 27,
    maxWidth: 130,
    marginVertical: 16,
    paddingHorizontal: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 12,
    backgroundColor: colors.snow,
  },
  plus: { width: 20, height: 20, marginLeft: 4 },
})
