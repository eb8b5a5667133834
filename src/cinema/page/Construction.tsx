import { useEffect, useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { useAppSelector } from '../../core/store'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { CONSTRUCTION_TIME } from '../economy/works'
import type { CinemaIndex } from '../street'
import { side } from './sizes'

/** Steps in which the percentage climbs to the new level, one every half second. */
const STEPS = 5
const STEP_TIME = 500

const radiance = [1, 1.5, 1, 1.5, 1, 1.5, 1].map((scale, index) => ({ scale, turn: index * 60 }))

/** Dust and light over a building that rises from `level` to the next. */
export function Construction({ index, level }: { index: CinemaIndex; level: number }) {
  const maxLevel = useAppSelector(state => state.cinema.list[index].maxLevel)
  const [step, setStep] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setStep(count => Math.min(STEPS, count + 1)), STEP_TIME)
    return () => clearInterval(timer)
  }, [])
  return (
    <View style={styles.site}>
      <Moving poses={radiance} duration={CONSTRUCTION_TIME} style={styles.radiance}>
        <Image source={images.upgradingRadiance} style={styles.light} />
      </Moving>
      <Animation source="upgradeCinema" autoPlay loop style={styles.works} />
      <Text style={styles.percent}>{Math.round((100 * (level + step / STEPS)) / maxLevel)}%</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  site: {
    position: 'absolute',
    bottom: -0.08 * side,
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  radiance: { position: 'absolute', width: side / 2, height: side / 2 },
  light: { width: '100%', height: '100%' },
  works: { ...StyleSheet.absoluteFill },
  percent: {
    ...texts.title,
    fontSize: 44,
    textShadowColor: colors.dark,
    textShadowOffset: { width: 0, height: 3 },
    textShadowRadius: 8,
  },
})
