import { useEffect, useRef, useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import * as cinemaActions from '../../core/cinema/cinemaActions'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import { useAppDispatch, useAppSelector } from '../../core/store'
import { Animation } from '../../platform/Animation'
import { watchAppActivity } from '../../platform/events'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { useLandmark } from '../../ui/landmarks'
import { texts } from '../../ui/texts'
import { CountdownTimer } from '../../ui/widgets/CountdownTimer'
import { PressArea } from '../../ui/widgets/PressArea'
import { incomeBonusLeft } from './incomeBonus'
import { isSafePointedAt } from './isSafePointedAt'

/** Greets every change. */
const hop = [{ scale: 1 }, { scale: 1.16, at: 0.35 }, { scale: 1 }]

/** The player's dollars, how full they make the safe, and the way to it. */
export function DollarsScale({ onSafe }: { onSafe: () => void }) {
  const dollars = useAppSelector(state => state.cinema.totalDollarsCount)
  const capacity = useAppSelector(state => state.cinema.maxDollarsCount)
  const bonus = useIncomeBonus()
  return (
    <View ref={useLandmark('dollars')} style={styles.bar}>
      <Image
        source={bonus ? images.RoundedRectangleGreenGlow : images.dollarsScaleBgNew}
        resizeMode="stretch"
        style={styles.face}
      />
      <Moving poses={hop} round={Math.floor(dollars)} duration={240} pace="ease-out" style={styles.notes}>
        <Image source={images.dollars} resizeMode="contain" style={styles.notesFace} />
      </Moving>
      <View style={styles.middle}>
        <View style={styles.row}>
          <FitText style={styles.amount}>{dollarsRender(dollars)}</FitText>
          {bonus && (
            <View style={styles.bonus}>
              <Image source={images.boostPrize} style={styles.bolt} />
              <CountdownTimer
                time={bonus.left}
                disabledHours
                onTimerEnd={bonus.end}
                numberStyle={styles.time}
              />
            </View>
          )}
        </View>
        <Fill share={Math.min(1, dollars / capacity || 0)} />
      </View>
      <Safe isFull={dollars >= capacity} onPress={onSafe} />
    </View>
  )
}

/** What is left of the ten minutes of higher income; the device's clock decides, also after a pause. */
function useIncomeBonus() {
  const dispatch = useAppDispatch()
  const began = useAppSelector(state => state.cinema.boosterTimer)
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    if (began) setNow(Date.now())
    return watchAppActivity(activity => activity === 'active' && setNow(Date.now()))
  }, [began])

  const end = () => dispatch(cinemaActions.setBoosterTime(null))
  const left = incomeBonusLeft(began, now)
  const isOver = !!began && !left
  useEffect(() => {
    if (isOver) dispatch(cinemaActions.setBoosterTime(null))
  }, [isOver, dispatch])
  return left ? { left, end } : null
}

function Fill({ share }: { share: number }) {
  const way = useRef({ from: 0, to: 0 })
  if (share !== way.current.to) way.current = { from: way.current.to, to: share }
  const { from, to } = way.current
  const place = (part: number) => ({ x: (part - 1) * FULL })
  return (
    <View style={styles.track}>
      <Moving poses={[place(from), place(to)]} duration={1000} pace="ease-out" style={styles.fill}>
        <Image source={images.dollarsScale} resizeMode="stretch" style={styles.green} />
        <Image source={images.scaleSliderNew} style={styles.slider} />
      </Moving>
    </View>
  )
}

function Safe({ isFull, onPress }: { isFull: boolean; onPress: () => void }) {
  const logic = useAppSelector(state => state.app.remoteConfig.safe_logic)
  const type = useAppSelector(state => state.cinema.safeType)
  const level = useAppSelector(state => state.cinema.safeLvl)
  const capacity = useAppSelector(state => state.cinema.maxDollarsCount)
  const hasLevels = logic !== 0
  const isPointedAt = useAppSelector(isSafePointedAt)
  return (
    <View ref={useLandmark('safe')} style={styles.safe}>
      <PressArea label={`${t('safes')}: ${dollarsRender(capacity)}`} onPress={onPress} style={styles.press}>
        {isFull && !hasLevels ? (
          <Animation source="newSafe" autoPlay loop style={styles.shaking} />
        ) : (
          <Image
            source={logic ? images[`safe${type}` as 'safe1'] : images.safeClosed}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
      </PressArea>
      {hasLevels && (
        <>
          <View style={styles.badge}>
            <Image source={images.rectangleUpgrade} style={styles.shield} />
            <Text style={styles.level}>{level}</Text>
          </View>
          {isFull ? (
            <Animation source="redDollar" autoPlay loop style={styles.sign} />
          ) : (
            <Image source={images.upgradeArrowUp} style={styles.sign} />
          )}
        </>
      )}
      {isPointedAt && <Animation source="tap" autoPlay loop style={styles.tap} />}
    </View>
  )
}

const W = metrics.width
const HEIGHT = 60
const SAFE = W * 0.14
/** The fill of a full safe. */
const FULL = W * 0.58
const SLIDER = 10

const styles = StyleSheet.create({
  bar: { width: W * 0.9, height: HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: W * 0.03 },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  notes: { width: W * 0.1, height: 30, marginRight: 6 },
  notesFace: { width: '100%', height: '100%' },
  middle: { width: FULL + SLIDER, gap: 3 },
  row: { height: 27, flexDirection: 'row', alignItems: 'center', gap: 10 },
  amount: { ...texts.label, fontSize: 24 },
  bonus: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bolt: { width: 26, height: 26 },
  time: { fontSize: 16, color: colors.green1 },
  track: {
    height: 13,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 7,
    backgroundColor: `${colors.darkBlue26}80`,
  },
  fill: { width: FULL + SLIDER, flexDirection: 'row', alignItems: 'center' },
  green: { width: FULL, height: 9 },
  slider: { width: SLIDER, height: 13, marginLeft: -2 },
  safe: { position: 'absolute', right: 4, width: SAFE, height: SAFE },
  press: { width: SAFE, height: SAFE },
  picture: { width: SAFE, height: SAFE },
  shaking: { width: SAFE * 1.5, height: SAFE * 1.5, margin: -SAFE / 4 },
  badge: {
    position: 'absolute',
    top: -8,
    left: -12,
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  shield: { ...StyleSheet.absoluteFill, width: 25, height: 25 },
  level: { ...texts.label, fontSize: 12 },
  sign: { position: 'absolute', top: -10, right: -8, width: 26, height: 26, pointerEvents: 'none' },
  tap: { position: 'absolute', top: 0, left: 0, width: SAFE * 1.3, height: SAFE * 1.3 },
})
