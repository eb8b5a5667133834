import { useEffect, useRef, useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import type { HintKind } from '../../core/levels/levelsState'
import { Animation } from '../../platform/Animation'
import type { AnimationHandle } from '../../platform/animation.types'
import { watchAppActivity } from '../../platform/events'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { PressArea } from '../../ui/widgets/PressArea'
import { HINT_PRICES } from '../level/hints'
import { isSmall } from './sizes'

type Props = {
  hint: HintKind
  /** Used up: it shows a still icon and takes no presses. */
  disabled?: boolean
  /** Free uses left; they stand in the place of the price. */
  freeUses?: number
  /** Answers false when the player cannot have the hint: the button shakes its head. */
  onPress: () => unknown
}

const headShake = [{ x: 0 }, { x: -6 }, { x: 5 }, { x: -3 }, { x: 0 }]

const stills = {
  halfHint: images.halfHintDisabled,
  answerHint: images.answerHintDisabled,
  timeHint: images.timeHintDisabled,
}

export function HintButton({ hint, disabled = false, freeUses = 0, onPress }: Props) {
  const [refusals, setRefusals] = useState(0)
  const press = () => onPress() === false && setRefusals(refusals + 1)
  return (
    <Moving round={refusals} poses={refusals ? headShake : []} duration={320}>
      <PressArea label={t(hint)} disabled={disabled} onPress={press} style={styles.button}>
        <Image source={images.hintBG} resizeMode="stretch" style={styles.face} />
        {disabled ? (
          <Image source={stills[hint]} resizeMode="contain" style={styles.still} />
        ) : (
          <MovingIcon hint={hint} />
        )}
        <View style={styles.price}>
          {freeUses > 0 ? (
            <View style={styles.badge}>
              <Text style={styles.uses}>{freeUses}</Text>
            </View>
          ) : (
            <>
              <Image source={images.coinIcon} resizeMode="contain" style={styles.coin} />
              <Text style={styles.number}>{HINT_PRICES[hint]}</Text>
            </>
          )}
        </View>
      </PressArea>
    </Moving>
  )
}

/** Moves once when it appears, and again when the player comes back to the game. */
function MovingIcon({ hint }: { hint: HintKind }) {
  const icon = useRef<AnimationHandle>(null)
  useEffect(() => watchAppActivity(activity => activity === 'active' && icon.current?.play()), [])
  return <Animation ref={icon} source={hint} autoPlay style={styles.icon} />
}

const scale = isSmall ? 0.9 : 1

const styles = StyleSheet.create({
  button: { width: 98.5 * scale, height: 63 * scale, alignItems: 'center' },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  icon: { width: 60 * scale, height: 60 * scale, marginTop: -21 * scale },
  still: { width: 42 * scale, height: 42 * scale, marginTop: -12 * scale, marginBottom: 9 * scale },
  price: {
    position: 'absolute',
    bottom: 8 * scale,
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  coin: { width: 21, height: 19 },
  number: { ...texts.label, fontSize: 16 },
  badge: {
    minWidth: 30,
    height: 20,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green2,
  },
  uses: { ...texts.label, fontSize: 14 },
})
