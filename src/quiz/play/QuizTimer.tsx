import { useEffect, useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { clockText } from './clockText'
import { COUNTDOWN } from './sizes'
import { useLevel, useLevelState } from './useLevel'

const PILL = 0.9 * metrics.width - 70
const COUNTER = 96
const TRACK = PILL - COUNTER - 18
const FILL = TRACK - 4
/** From here on the clock warns. */
const LAST_SECONDS = 10
const BEAT = [{ scale: 1.22 }, { scale: 1 }]

/** The row with the question's number and the level's time. */
export function QuizTimer() {
  const { level } = useLevel().entry
  const current = useLevelState(state => state.current)
  const secondsLeft = useLevelState(state => state.secondsLeft)
  const secondsInAll = useLevelState(state => state.secondsInAll)
  const isRunning = useLevelState(state => state.stage === 'playing' && !state.holds.length)
  const isUrgent = secondsLeft <= LAST_SECONDS

  const reach = (seconds: number) => ({ x: (Math.max(0, seconds) / secondsInAll - 1) * FILL })

  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <Image source={images.timerBG} resizeMode="stretch" style={styles.face} />
        <View style={styles.room}>
          <FitText style={styles.counter}>{`${current + 1} ${t('of')} ${level.questions_count}`}</FitText>
        </View>
        <View style={styles.track}>
          <Image source={images.scaleBG} resizeMode="stretch" style={styles.face} />
          <View style={styles.window}>
            <Moving
              // On its way to the next second while the clock runs.
              poses={[reach(secondsLeft), reach(secondsLeft - (isRunning ? 1 : 0))]}
              duration={1000}
            >
              <Image source={images.timerScale} resizeMode="stretch" style={styles.fill} />
            </Moving>
          </View>
          <Image source={images.leftScaleBorder} style={[styles.cap, { left: -8 }]} />
          <Image source={images.rightScaleBorder} style={[styles.cap, { right: -8 }]} />
        </View>
      </View>
      <View role="timer" style={styles.clock}>
        <Moving
          // Each of the last seconds makes the clock throb.
          round={secondsLeft}
          poses={isUrgent && isRunning ? BEAT : []}
          duration={500}
          pace="ease-out"
        >
          <Text style={[styles.time, isUrgent && styles.urgent]}>{clockText(secondsLeft)}</Text>
        </Moving>
        <WonSeconds />
      </View>
    </View>
  )
}

function WonSeconds() {
  const isUsed = useAppSelector(state => state.questions.hints.timeHint === 'used')
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    setIsShown(isUsed)
    if (!isUsed) return
    const timer = setTimeout(() => setIsShown(false), 15_000)
    return () => clearTimeout(timer)
  }, [isUsed])
  return isShown ? <Text style={styles.won}>{`+15 ${t('sec')}`}</Text> : null
}

const styles = StyleSheet.create({
  row: {
    height: COUNTDOWN,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  pill: { width: PILL, height: 30, flexDirection: 'row', alignItems: 'center' },
  room: { width: COUNTER, paddingHorizontal: 10, flexDirection: 'row', justifyContent: 'center' },
  counter: { ...texts.counter, fontSize: 15 },
  track: { width: TRACK, height: 14 },
  window: {
    position: 'absolute',
    left: 2,
    top: 0,
    width: FILL,
    height: 14,
    borderRadius: 5,
    overflow: 'hidden',
  },
  fill: { width: FILL, height: 14 },
  cap: { position: 'absolute', top: -3, width: 20, height: 20 },
  clock: { width: 60, alignItems: 'center' },
  time: { ...texts.counter, fontSize: 22 },
  urgent: { color: colors.red1 },
  won: { ...texts.caption, position: 'absolute', top: 25, fontSize: 12, color: colors.green1 },
})
