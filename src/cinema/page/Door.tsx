import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import type { AnimationHandle } from '../../platform/animation.types'
import { useLandmark } from '../../ui/landmarks'
import { PressArea } from '../../ui/widgets/PressArea'
import { FingerHint } from '../hub/FingerHint'
import type { CinemaIndex } from '../street'
import { useHub } from '../useHub'
import { FIRST_LEVEL } from './door'
import { side } from './sizes'

type Props = { index: CinemaIndex; buildingLevel: number }

/** The entrance: knocking brings out money and visitors. */
export function Door({ index, buildingLevel }: Props) {
  const { door } = useHub()
  const isOn = useAppSelector(state => !!state.app.remoteConfig.tap_on_the_cinema_door)
  const landmark = useLandmark(index === 0 ? 'door' : undefined)
  if (!isOn || buildingLevel < FIRST_LEVEL) return null
  return (
    <View ref={landmark} style={styles.door}>
      <Light />
      <PressArea rapid label={t('knockOnDoor')} onPress={() => door.knock(index)} style={styles.area} />
      <FingerHint at="door" />
    </View>
  )
}

/** Flashes with every knock. */
function Light() {
  const knocks = useModel(useHub().door, state => state.knocks)
  const flash = useRef<AnimationHandle>(null)
  useEffect(() => {
    if (knocks) flash.current?.play()
  }, [knocks])
  // At rest it would show its first spark.
  if (!knocks) return null
  return <Animation ref={flash} source="doorTab" speed={2} style={styles.light} />
}

const WIDTH = 0.24 * side
const HEIGHT = 0.2 * side

const styles = StyleSheet.create({
  door: { position: 'absolute', left: (side - WIDTH) / 2, bottom: 0.03 * side, width: WIDTH, height: HEIGHT },
  area: { width: WIDTH, height: HEIGHT },
  light: { position: 'absolute', left: (WIDTH - 150) / 2, top: (HEIGHT - 150) / 2, width: 150, height: 150 },
})
