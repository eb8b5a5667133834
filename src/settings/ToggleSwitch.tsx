import { useEffect, useRef, useState } from 'react'
import { Animated, Image, Pressable, StyleSheet } from 'react-native'
import { images } from '../resources/images'
import { useNativeDriver } from '../ui/motion'

type Props = {
  /** The position at first; the switch keeps its own from then on. */
  isOn: boolean
  label: string
  onSwitch: (isOn: boolean) => void
}

const TRACK = 90.5
const KNOB = 41

export function ToggleSwitch({ isOn: initial, label, onSwitch }: Props) {
  const [isOn, setIsOn] = useState(initial)
  const position = useRef(new Animated.Value(initial ? 1 : 0)).current
  useEffect(() => {
    const slide = Animated.spring(position, {
      toValue: isOn ? 1 : 0,
      tension: 180,
      friction: 14,
      useNativeDriver,
    })
    slide.start()
    return () => slide.stop()
  }, [isOn, position])

  const press = () => {
    setIsOn(!isOn)
    onSwitch(!isOn)
  }
  const off = position.interpolate({ inputRange: [0, 1], outputRange: [1, 0], extrapolate: 'clamp' })
  const on = position.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' })
  const travel = position.interpolate({ inputRange: [0, 1], outputRange: [0, TRACK - KNOB] })
  return (
    <Pressable role="switch" aria-checked={isOn} aria-label={label} onPress={press} style={styles.switch}>
      <Image source={images.switchBtnBG} style={styles.track} />
      <Animated.Image source={images.onIcon} style={[styles.mark, styles.onMark, { opacity: on }]} />
      <Animated.Image source={images.offIcon} style={[styles.mark, styles.offMark, { opacity: off }]} />
      <Animated.View style={[styles.knob, { transform: [{ translateX: travel }] }]}>
        <Image source={images.offBtn} style={styles.knob} />
        <Animated.Image source={images.onBtn} style={[styles.knob, { opacity: on }]} />
      </Animated.View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  switch: { width: TRACK, height: KNOB, borderRadius: KNOB / 2 },
  track: { width: TRACK, height: KNOB },
  mark: { position: 'absolute', top: 8, width: 24.6, height: 24.6 },
  onMark: { left: 13 },
  offMark: { right: 13 },
  knob: { position: 'absolute', left: 0, top: 0, width: KNOB, height: KNOB },
})
