import { useEffect, useRef, useState } from 'react'
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  Image,
  PanResponder,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native'
import { t } from '../core/language'
import { useAppSelector } from '../core/store'
import { useModel } from '../core/useModel'
import { Animation } from '../platform/Animation'
import { FitText } from '../platform/FitText'
import { colors } from '../resources/colors'
import type { ImageKey } from '../resources/imageKeys'
import { images } from '../resources/images'
import { stageScale } from '../resources/stageSize'
import { useNativeDriver } from '../ui/motion'
import { texts } from '../ui/texts'
import { isLow, lever, wheel as wheelPlace } from './sizes'
import type { SpinState } from './spin'
import { useWheels } from './useWheels'

const fillings: readonly ImageKey[] = [
  'powerRateInner',
  'powerRateInnerCoinsWheel',
  'powerRateInnerGirlsWheel',
  'powerRateInnerVipWheel',
]

const isUp = ({ stage }: SpinState) => stage === 'starting' || stage === 'turning'

/** Who presses it without a pull, by a key or a screen reader, pulls so far. */
const BY_KEY = 0.8
/** Of the ratchet, on the way up. */
const NOTCHES = 12

/** Pulled up and released, it turns the wheel. `wind` follows the pull from 0 to 1. */
export function Lever({ wind }: { wind: Animated.Value }) {
  const { spin } = useWheels()
  const wheel = useModel(spin, state => state.wheel)
  const isOpen = useAppSelector(state => state.cinema.fortuneWheelsInfoV2[wheel].isOpen)
  const isAway = useModel(spin, isUp)
  const [height] = useState(() => new Animated.Value(0))
  const [hints, setHints] = useState(1)

  const fall = (delay = 0) =>
    Animated.timing(height, {
      toValue: 0,
      duration: 900,
      delay,
      easing: Easing.bounce,
      useNativeDriver,
    }).start()
  const release = (power: number) => {
    Animated.spring(wind, { toValue: 0, tension: 90, friction: 5, useNativeDriver }).start()
    if (power > 0) spin.spin(power)
    // It stays up for as long as the wheel turns.
    if (!isUp(spin.get())) fall(power > 0 ? 50 : 0)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: it falls when the wheel has stopped
  useEffect(() => {
    if (!isAway) fall()
  }, [isAway])

  const wasPulled = useRef(false)
  const now = useRef({ release, isAway })
  now.current = { release, isAway }
  const [grip] = useState(() => {
    const shareOf = (dy: number) => Math.max(0, Math.min(1, -dy / stageScale() / WAY))
    let notch = 0
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        wasPulled.current = false
        return false
      },
      onMoveShouldSetPanResponder: (_, { dy }) => !now.current.isAway && Math.abs(dy) > 3,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        notch = 0
        wasPulled.current = true
        setHints(0)
        height.stopAnimation()
      },
      onPanResponderMove: (_, { dy }) => {
        const share = shareOf(dy)
        height.setValue(share)
        wind.setValue(share)
        const passed = Math.floor(share * NOTCHES)
        if (passed !== notch) spin.click()
        notch = passed
      },
      onPanResponderRelease: (_, { dy }) => now.current.release(shareOf(dy)),
      // The phone has taken the touch away.
      onPanResponderTerminate: () => now.current.release(0),
    })
  })

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    if (isAway) return
    if (nativeEvent?.pageX) {
      // A mouse that lets go after a pull presses as well.
      if (!wasPulled.current) setHints(count => count + 1)
      return
    }
    setHints(0)
    height.setValue(BY_KEY)
    release(BY_KEY)
  }
  // Out of reach behind the curtain.
  if (!isOpen) return null
  const lift = { transform: [{ translateY: Animated.multiply(height, -WAY) }] }
  return (
    <View style={styles.column}>
      <Text style={styles.mark}>MAX</Text>
      <View style={styles.gauge}>
        <Image source={images.powerRate} resizeMode="stretch" style={styles.frame} />
        <View style={styles.window}>
          <Image source={images[fillings[wheel]]} resizeMode="stretch" style={styles.filling} />
          <Animated.View style={[styles.shade, lift]} />
        </View>
        <View style={styles.track} {...grip.panHandlers}>
          <Animated.View style={[styles.knob, lift]}>
            <Pressable role="button" aria-label={t('power')} onPress={press} style={styles.touch}>
              <Image source={images.powerMarker} style={styles.face} />
            </Pressable>
          </Animated.View>
          {hints > 0 && <Animation key={hints} source="wheelPowerSlider" autoPlay style={styles.hint} />}
        </View>
      </View>
      <Text style={styles.mark}>MIN</Text>
      <View style={styles.name}>
        <FitText style={styles.power}>{t('power')}</FitText>
      </View>
    </View>
  )
}

const SCALE = isLow ? 0.72 : 1
const HEIGHT = 369 * SCALE
const KNOB = isLow ? 56 : 62
/** Points from rest to the top. */
const WAY = 351.5 * SCALE - KNOB * 0.82

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: 0,
    top: wheelPlace.top,
    height: wheelPlace.size,
    width: lever.width,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'box-none',
  },
  mark: { ...texts.caption, fontSize: 12, color: colors.lightBlue25 },
  gauge: { width: 46.5 * SCALE, height: HEIGHT },
  frame: { width: '100%', height: '100%' },
  window: {
    position: 'absolute',
    left: 8.5 * SCALE,
    top: 4 * SCALE,
    width: 29.5 * SCALE,
    height: 351.5 * SCALE,
    overflow: 'hidden',
    borderRadius: 15 * SCALE,
  },
  filling: { width: '100%', height: '100%' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.darkBlue26}b3` },
  track: {
    position: 'absolute',
    left: '50%',
    bottom: 2,
    width: lever.width,
    height: HEIGHT,
    marginLeft: -lever.width / 2,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  knob: { width: KNOB, height: KNOB },
  touch: { borderRadius: KNOB / 2 },
  face: { width: KNOB, height: KNOB },
  hint: { position: 'absolute', bottom: -36, width: 90 * SCALE, height: 270 * SCALE },
  name: {
    position: 'absolute',
    right: 9 - HEIGHT / 2,
    width: HEIGHT,
    height: 20,
    flexDirection: 'row',
    justifyContent: 'center',
    transform: [{ rotate: '-90deg' }],
  },
  power: { ...texts.caption, fontSize: 13, color: colors.lightBlue25 },
})
