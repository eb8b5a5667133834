import { View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { PressArea } from '../../ui/widgets/PressArea'
import { useHub } from '../useHub'
import { side } from './sizes'

/** Where the next element of the films cinema blinks, by building level: hundredths of the building's side. */
const AREAS: Record<number, [left: number, bottom: number, width: number, height: number, isPair?: boolean]> =
  {
    2: [65, 5, 20, 27],
    3: [21, 24, 58, 54],
    4: [6, 8, 17, 25, true],
    5: [30, 7, 11, 14, true],
    6: [28, 70, 44, 16],
    7: [28, 53, 44, 17],
    8: [20, 42, 12, 28, true],
    9: [20, 67, 60, 18],
    10: [0, 4, 18, 14, true],
    11: [0, 12, 13, 31, true],
    12: [7, 31, 19, 21, true],
    13: [8, 50, 18, 20, true],
    14: [9, 29, 14, 14, true],
    15: [9, 52, 14, 13, true],
    16: [7, 64, 18, 19, true],
    17: [37, 82, 26, 17],
    18: [9, 41, 14, 9, true],
    19: [32, 2, 36, 25],
    20: [27, 39, 46, 21],
  }

/** The blinking element can be pressed like the consultant's button. */
export function NextElementAreas({ level }: { level: number }) {
  const { picker } = useHub()
  const isOn = useAppSelector(state => !!state.app.remoteConfig.is_open_cinema_upgrade_on_blink)
  const area = AREAS[level]
  if (!isOn || !area) return null
  const [left, bottom, width, height, isPair] = area.map(part => (Number(part) / 100) * side)
  return (isPair ? [left, side - left - width] : [left]).map(left => (
    <View key={left} style={{ position: 'absolute', left, bottom }}>
      <PressArea label={t('upgradeCinema')} onPress={picker.open} style={{ width, height }} />
    </View>
  ))
}
