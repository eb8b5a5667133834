import { useEffect, useRef, useState } from 'react'
import { Animated, Image, StyleSheet } from 'react-native'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { useNativeDriver } from '../../ui/motion'
import { usePartners } from './usePartners'

const WIDTH = 1.685 * metrics.height
const ROOM = WIDTH - metrics.width

/** The long room in which the partners wait. It moves on a step with each swipe. */
export function Foyer() {
  const inView = useModel(usePartners(), state => state.inView)
  const count = useAppSelector(state => state.cinema.cardGamePersons.length)
  const [place] = useState(() => new Animated.Value(0))
  const last = useRef(inView)
  useEffect(() => {
    const steps = Math.sign(last.current - inView)
    last.current = inView
    if (!steps) return
    place.stopAnimation(from => {
      const toValue = Math.max(-ROOM, Math.min(0, from + (steps * ROOM) / count))
      Animated.timing(place, { toValue, duration: 1000, useNativeDriver }).start()
    })
  }, [place, inView, count])
  return (
    <Animated.View style={[styles.room, { transform: [{ translateX: place }] }]}>
      <Image source={images.cardGameSliderBg} resizeMode="stretch" style={styles.picture} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  room: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: metrics.height },
  picture: { width: '100%', height: '100%' },
})
