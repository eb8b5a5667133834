import { Image, StyleSheet, View } from 'react-native'
import type { CinemaElement } from '../../core/cinema/buildings/buildingsActions'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { useLandmark } from '../../ui/landmarks'
import { texts } from '../../ui/texts'
import { PressArea } from '../../ui/widgets/PressArea'
import type { CinemaIndex } from '../street'
import { useHub } from '../useHub'
import { side } from './sizes'

type Props = { index: CinemaIndex; element: CinemaElement; level: number }

/** Stands over the ticket office or the kiosk while it can be raised. */
export function ElementBadge({ index, element, level }: Props) {
  const { works } = useHub()
  const isRising = useModel(works, state => state[element] === index)
  const landmark = useLandmark(element === 'cashier' ? 'ticketOffice' : 'kiosk')
  const name = t(element === 'cashier' ? 'ticketOffice' : 'popcornKiosk')
  if (isRising) return <Animation source="upgradeCinema" autoPlay style={styles.place} />
  return (
    <View ref={landmark} style={styles.place}>
      <PressArea
        label={`${name}, ${t('level')} ${level}: ${t('upgrade')}`}
        onPress={() => works.offer(index, element)}
        style={styles.badge}
      >
        <Image source={images.upgradeArrow} style={styles.arrow} />
        <View style={styles.plate}>
          <Image source={images.upgradeBtn} resizeMode="stretch" style={styles.face} />
          <View style={styles.level}>
            <Image source={images.rectangleUpgrade} resizeMode="stretch" style={styles.face} />
            <FitText style={styles.number}>{String(level)}</FitText>
          </View>
          <FitText style={styles.title}>{t('upgrade')}</FitText>
        </View>
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { width: 0.26 * side, height: 0.25 * side },
  badge: { flex: 1, height: 0.25 * side, alignItems: 'center', justifyContent: 'flex-end' },
  arrow: { width: 32, height: 32, marginBottom: 2 },
  plate: {
    width: '100%',
    height: 27,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 5,
  },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  level: { width: 27, height: 27, marginLeft: -3, alignItems: 'center', justifyContent: 'center' },
  // Within the shield, also from level 100 on.
  number: { ...texts.label, maxWidth: 22, fontSize: 13, color: colors.white },
  title: { ...texts.label, flex: 1, fontSize: 14, textAlign: 'center', marginLeft: 1 },
})
