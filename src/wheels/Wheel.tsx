import { useRef, useState } from 'react'
import { Animated, Easing, Image, PanResponder, StyleSheet, Text, View } from 'react-native'
import { t } from '../core/language'
import { useAppSelector } from '../core/store'
import { useModel } from '../core/useModel'
import { Animation } from '../platform/Animation'
import { Moving } from '../platform/Moving'
import type { ImageKey } from '../resources/imageKeys'
import { images } from '../resources/images'
import { stageScale } from '../resources/stageSize'
import { useNativeDriver } from '../ui/motion'
import { texts } from '../ui/texts'
import { PressArea } from '../ui/widgets/PressArea'
import { Pointer } from './Pointer'
import { closedSectors, type Shutter } from './prices'
import type { WheelIndex } from './prizes'
import { wheel as place, scale } from './sizes'
import { SECTOR, TURN_PACE, TURN_TIME } from './turn'
import { useWheels } from './useWheels'

const faces = ['wheel_', 'girlsWheel_', 'vip_wheel_'] as const

/** It prints its prizes in the player's language. */
const faceOf = (wheel: WheelIndex, locale: string) =>
  wheel === 1 ? images.coinsWheel : images[`${faces[wheel && wheel - 1]}${locale}` as ImageKey]

/** The wheel in view with its pointer. `wind` from 0 to 1 is how far the lever is pulled: it draws the wheel back. */
export function Wheel({ wind }: { wind: Animated.Value }) {
  const { spin } = useWheels()
  const wheel = useModel(spin, state => state.wheel)
  const turn = useModel(spin, state => state.turn)
  const sector = useModel(spin, state => state.sector)
  const hasWon = useModel(spin, state => state.stage === 'won')
  const locale = useAppSelector(state => state.app.locale)
  const { tilt, grip } = useTilt()

  const from = SECTOR * (turn ? turn.from : sector)
  const lean = Animated.add(tilt, Animated.multiply(wind, -WOUND))
  const rotate = lean.interpolate({ inputRange: [-360, 360], outputRange: ['-360deg', '360deg'] })
  return (
    <>
      <View style={styles.ring} {...grip}>
        <Image source={images.fortuneShadow} style={styles.shadow} />
        <Animated.View style={[styles.face, { transform: [{ rotate }] }]}>
          <Moving
            key={wheel}
            poses={[{ turn: from }, { turn: from + (turn?.degrees ?? 0) }]}
            round={turn?.round}
            duration={TURN_TIME}
            pace={TURN_PACE}
          >
            <Image source={faceOf(wheel, locale)} style={styles.disc} />
            <Moving poses={blink} duration={1400} loops style={styles.lights}>
              <Image source={images.wheelRimLights} style={styles.picture} />
            </Moving>
            <Covers wheel={wheel} />
          </Moving>
        </Animated.View>
      </View>
      {hasWon && (
        <Moving poses={flash} duration={1500} pace="ease-in-out" style={styles.light}>
          <Image source={images.wheelSectorLight} style={styles.lit} />
        </Moving>
      )}
      <Pointer turn={turn} />
      <Keyholes />
    </>
  )
}

/** On and off, like the lamps around a cinema's name. */
const blink = [
  { opacity: 0 },
  { at: 0.46, opacity: 0 },
  { at: 0.5, opacity: 1 },
  { at: 0.96, opacity: 1 },
  { opacity: 0 },
]

/** The sector that has won lights up. */
const flash = [
  { opacity: 0 },
  { opacity: 1 },
  { opacity: 0.35 },
  { opacity: 1 },
  { opacity: 0.35 },
  { opacity: 1 },
]

/** Degrees by which a wheel at full tension has been drawn back. */
const WOUND = 11
const DEGREES_PER_POINT = 30 / 200

/** A wheel at rest gives way to a finger and swings back. */
function useTilt() {
  const [tilt] = useState(() => new Animated.Value(0))
  const [grip] = useState(() => {
    let start = 0
    const letGo = () =>
      Animated.timing(tilt, { toValue: 0, duration: 1100, easing: Easing.bounce, useNativeDriver }).start()
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > 2,
      onPanResponderGrant: () =>
        tilt.stopAnimation(value => {
          start = value
        }),
      onPanResponderMove: (_, { dy }) => tilt.setValue(start + (dy / stageScale()) * DEGREES_PER_POINT),
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo,
    })
  })
  return { tilt, grip: grip.panHandlers }
}

/** Lies across the whole wheel, so that its right end is a sector. */
const acrossTo = (sector: number) => [styles.strip, { transform: [{ rotate: `${-SECTOR * sector}deg` }] }]

function useClosedSectors(wheel: WheelIndex) {
  const tuning = useAppSelector(state => state.app.remoteConfig)
  const record = useAppSelector(state => state.cinema.fortuneWheelsInfoV2[wheel])
  return closedSectors(wheel, tuning, record)
}

const Covers = ({ wheel }: { wheel: WheelIndex }) =>
  useClosedSectors(wheel).map(closed => <Cover key={closed.place} {...closed} />)

/** The shutter of a closed sector. It fades when the sector opens. */
function Cover({ sector, watched, videos, isOpen }: Shutter) {
  const wasClosed = useRef(!isOpen).current
  if (isOpen && !wasClosed) return null
  return (
    <View style={acrossTo(sector)}>
      <Moving poses={isOpen ? gone : []} duration={500} style={styles.shutter}>
        <Image source={images.wheelClosedBlock} style={styles.slats} />
        <Text style={styles.count}>{`${watched}/${videos}`}</Text>
      </Moving>
    </View>
  )
}

const gone = [{}, { opacity: 0 }]

/** Where closed sectors take presses, while the wheel stands still. */
function Keyholes() {
  const { spin } = useWheels()
  const { wheel, stage, sector: atPointer, pointsAtSector } = useModel(spin, state => state)
  const isOpen = useAppSelector(state => state.cinema.fortuneWheelsInfoV2[wheel].isOpen)
  const closed = useClosedSectors(wheel).filter(
    ({ sector, isOpen }) => !isOpen && isInView(sector - atPointer),
  )
  if (stage !== 'rest' || !isOpen) return null
  return (
    <View style={styles.keyholes}>
      {closed.map(({ place, sector, watched, videos }) => (
        <View key={place} style={acrossTo(sector - atPointer)}>
          <PressArea
            label={`${t('watchVideoBtn')} ${watched}/${videos}`}
            onPress={() => spin.watchVideoFor(place)}
            style={styles.keyhole}
          />
        </View>
      ))}
      {pointsAtSector && <Animation source="fingerTap" autoPlay loop style={styles.finger} />}
    </View>
  )
}

/** The left half of the wheel lies beyond the edge of the window. */
const isInView = (sectors: number) => (sectors + 14) % 12 <= 4

const { size } = place
/** The face's picture is a square that ends at the rim. */
const RIM = 2 * scale
const STRIP = 120 * scale
const RING = 521 * scale

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    left: place.left - 12 * scale,
    top: place.top - 7 * scale,
    width: RING,
    height: RING,
  },
  light: {
    position: 'absolute',
    left: place.left + size / 2,
    top: place.top + size / 2 - 75 * scale,
    pointerEvents: 'none',
  },
  lit: { width: size / 2, height: 150 * scale },
  shadow: { width: RING, height: RING },
  face: { position: 'absolute', left: 12 * scale, top: 7 * scale, width: size, height: size },
  disc: { margin: RIM, width: size - 2 * RIM, height: size - 2 * RIM, borderRadius: size / 2 - RIM },
  picture: { width: size, height: size },
  lights: { ...StyleSheet.absoluteFill },
  strip: {
    position: 'absolute',
    top: (size - STRIP) / 2,
    width: size,
    height: STRIP,
    alignItems: 'flex-end',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  shutter: { width: size, height: STRIP, justifyContent: 'center' },
  slats: { position: 'absolute', width: size, height: size, top: (STRIP - size) / 2 },
  count: {
    ...texts.label,
    position: 'absolute',
    right: 57 * scale,
    width: 62 * scale,
    textAlign: 'center',
    fontSize: 18 * scale,
  },
  keyholes: {
    position: 'absolute',
    left: place.left,
    top: place.top,
    width: size,
    height: size,
    pointerEvents: 'box-none',
  },
  keyhole: { width: 0.42 * size, height: 0.19 * size, marginRight: 0.04 * size },
  finger: {
    position: 'absolute',
    top: size / 2 - 30,
    right: 0.14 * size,
    width: 100,
    height: 100,
    pointerEvents: 'none',
  },
})
