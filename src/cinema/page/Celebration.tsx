import { StyleSheet } from 'react-native'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { useHub } from '../useHub'
import { CELEBRATION_TIME } from './marketing'

/** Languages that have a badge of their own. */
const badges = {
  ru: 'marketingFinish_ru',
  es: 'marketingFinish_es',
  id: 'marketingFinish_id',
  en: 'marketingFinish_en',
} as const

/** A badge over the darkened street: a campaign was a success. */
export function Celebration() {
  const isOn = useModel(useHub().marketing, state => state.celebrates !== null)
  const locale = useAppSelector(state => state.app.locale)
  if (!isOn) return null
  return (
    <Moving poses={dusk} duration={CELEBRATION_TIME} style={styles.street}>
      <Animation source={badges[locale as 'en'] ?? badges.en} autoPlay style={styles.badge} />
    </Moving>
  )
}

const dusk = [{ opacity: 0 }, { at: 0.06 }, { at: 0.92 }, { opacity: 0 }]

const SIZE = Math.min(metrics.width * 0.95, 460)

const styles = StyleSheet.create({
  street: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.dark}99`,
    pointerEvents: 'none',
  },
  badge: { width: SIZE, height: SIZE },
})
