import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { type AnimationKey, catalogue } from '../../animations/catalogue'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { useLandmark } from '../../ui/landmarks'
import { PressArea } from '../../ui/widgets/PressArea'
import { useHub } from '../useHub'
import { column } from './places'

/** A video for a run of money. Each run leads to a higher multiplier. */
export function BoosterButton() {
  const { boosters } = useHub()
  const { multiplier, isButtonHidden, isChanging } = useModel(boosters, state => state)
  const landmark = useLandmark('booster')
  const arrival = useAppSelector(({ app }) =>
    app.remoteConfig.boosters_animation ? arrivalOf(multiplier) : undefined,
  )
  useEffect(() => {
    if (isChanging && !arrival) boosters.endChange()
  }, [isChanging, arrival, boosters])

  return (
    <View ref={landmark} style={styles.face}>
      {isButtonHidden ? null : isChanging && arrival ? (
        <Animation source={arrival} autoPlay onEnd={boosters.endChange} style={styles.arrival} />
      ) : (
        <PressArea label={`${t('boostPrice')} x${multiplier}`} onPress={boosters.press}>
          <Image
            source={images[`boost${multiplier}x` as 'boost2x']}
            resizeMode="contain"
            style={styles.face}
          />
        </PressArea>
      )}
    </View>
  )
}

/** The first and the highest multiplier come without a celebration. */
function arrivalOf(multiplier: number): AnimationKey | undefined {
  const key = `boost${multiplier}x`
  return key in catalogue ? (key as AnimationKey) : undefined
}

const styles = StyleSheet.create({
  face: { width: column.booster, height: column.booster },
  // As wide as the window; it ends where the button stands.
  arrival: {
    position: 'absolute',
    top: column.booster / 2 - 150,
    right: 0,
    width: metrics.width,
    height: 300,
    pointerEvents: 'none',
  },
})
