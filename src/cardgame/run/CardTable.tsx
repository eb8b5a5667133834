import { Image, StyleSheet, View } from 'react-native'
import { partnerById } from '../../core/cinema/partners/partnerById'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { prizeCards } from './cards'
import type { CardRun } from './run'
import { tableHeight, tableWidth, unit, wayToCard, wayToSlot } from './sizes'
import { TableCard } from './TableCard'

const places = [0, 1, 2, 3]

/** The four cards, and the cup once the partner's last level is reached. */
export function CardTable({ run }: { run: CardRun }) {
  const hasCup = useHasCup(run)
  return (
    <View style={styles.table}>
      {places.map(place => (
        <TableCard key={place} run={run} place={place} />
      ))}
      {hasCup && <Cup run={run} />}
      <CreamPie run={run} />
      <FlyingPrize run={run} />
    </View>
  )
}

/** The cup stands where the last cards have lain. */
export function useHasCup(run: CardRun) {
  const isWon = useModel(run, state => state.stage === 'won')
  const areAway = useModel(run.dealer, state => state.areAway)
  return isWon && areAway
}

/** Milliseconds from the card to its slot. */
export const PRIZE_FLIGHT = 800

/** What has just been won, on its way to the others. */
function FlyingPrize({ run }: { run: CardRun }) {
  const prize = useModel(run, state => state.arriving)
  const count = useModel(run, state => state.rewards.length)
  const taken = useModel(run.dealer, state => state.taken)
  if (!prize || taken === null) return null
  const { x, y } = wayToCard(taken)
  const slot = wayToSlot(count - 1)
  return (
    <Moving
      poses={[
        { x, y, scale: 0.6, opacity: 0 },
        { at: 0.15, x, y: y - 14 * unit, scale: 1.5 },
        { at: 0.4, x, y: y - 20 * unit, scale: 1.4 },
        { at: 0.97, ...slot, scale: 0.5 },
        { ...slot, scale: 0.5, opacity: 0 },
      ]}
      duration={PRIZE_FLIGHT}
      pace="ease-in"
      style={styles.prize}
    >
      <Image source={images[prizeCards[prize].image]} resizeMode="contain" style={styles.sign} />
    </Moving>
  )
}

/** A bust does not stay on its card. */
function CreamPie({ run }: { run: CardRun }) {
  const isBusted = useModel(run, state => state.stage === 'busted')
  const taken = useModel(run.dealer, state => state.taken)
  if (!isBusted || taken === null) return null
  const { x, y } = wayToCard(taken)
  return (
    <Moving
      poses={[
        { x, y, scale: 0.3, opacity: 0 },
        { at: 0.02, x, y, scale: 0.35 },
        { at: 0.1, x: x * 0.3, y: y * 0.3 - 24 * unit, scale: 1.25, turn: 12 },
        { at: 0.14, scale: 1.1, turn: 8 },
        { at: 0.19, scale: 1.18, turn: 9 },
        { at: 0.5, y: 10 * unit, scale: 1.16, turn: 6 },
        { at: 0.9, y: 150 * unit, scale: 1.1, turn: -4 },
        { y: 190 * unit, scale: 1, turn: -6, opacity: 0 },
      ]}
      duration={2100}
      style={styles.pie}
    >
      <Image source={images.creamPie} style={styles.cream} />
    </Moving>
  )
}

const popUp = [{ scale: 0.2, opacity: 0 }, { at: 0.55, scale: 1.15 }, { at: 0.8, scale: 0.96 }, {}]

function Cup({ run }: { run: CardRun }) {
  const winDescription = useAppSelector(state => partnerById(run.partnerId)(state)?.winDescription)
  return (
    <Moving poses={popUp} duration={700} pace="ease-out" style={styles.win}>
      <View style={styles.cup}>
        <Image source={images.cupImage} style={styles.picture} />
        <View style={styles.ribbon}>
          <FitText style={styles.winning}>{t('winning')}</FitText>
        </View>
      </View>
      <FitText lines={5} style={styles.story}>
        {winDescription ? t(winDescription) : ''}
      </FitText>
    </Moving>
  )
}

const styles = StyleSheet.create({
  table: { width: tableWidth, height: tableHeight },
  pie: {
    position: 'absolute',
    left: (tableWidth - 190 * unit) / 2,
    top: (tableHeight - 199 * unit) / 2,
    zIndex: 2,
    pointerEvents: 'none',
  },
  cream: { width: 190 * unit, height: 199 * unit },
  prize: {
    position: 'absolute',
    left: tableWidth / 2 - 32,
    top: tableHeight / 2 - 27,
    zIndex: 2,
    pointerEvents: 'none',
  },
  sign: { width: 64, height: 54 },
  win: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  cup: { width: 161 * unit, height: 113 * unit, marginBottom: 16 * unit },
  picture: { width: '100%', height: '100%' },
  ribbon: {
    position: 'absolute',
    top: 66 * unit,
    left: 26 * unit,
    right: 26 * unit,
    height: 24 * unit,
    alignItems: 'center',
    justifyContent: 'center',
  },
  winning: { ...texts.label, fontSize: 16 * unit },
  story: { ...texts.message, fontSize: 16 * unit, lineHeight: 20 * unit },
})
