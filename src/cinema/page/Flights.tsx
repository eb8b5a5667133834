import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { dollarsRender } from '../../core/money'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { FLIGHT_TIME, type Flight } from '../economy/payouts'
import type { CinemaIndex } from '../street'
import { useHub } from '../useHub'
import { side } from './sizes'

/** The banknotes over a cinema. They are credited by their own clock: here they are only seen. */
export function Flights({ index }: { index: CinemaIndex }) {
  const { payouts, street } = useHub()
  const flights = useModel(payouts, state => state.flights[index])
  const isInView = useModel(street, state => state.inView === index)
  if (!isInView) return null
  return (
    <View style={styles.air}>
      {flights.map(flight => (
        <Banknote key={flight.id} flight={flight} />
      ))}
    </View>
  )
}

const rise = [
  { y: 0, opacity: 0 },
  { y: -5, opacity: 1, at: 0.25 },
  { y: -15, opacity: 1, at: 0.75 },
  { y: -20, opacity: 0 },
]

/** Each flight begins somewhere else along the street. */
const anyPlace = () => Math.floor(Math.random() * (side - 0.2 * side))

function Banknote({ flight: { element, amount, at, times } }: { flight: Flight }) {
  const [flown, setFlown] = useState(-1)
  const [left, setLeft] = useState(anyPlace)
  useEffect(() => {
    if (flown >= 0) return
    const timer = setTimeout(() => setFlown(0), Math.max(0, at - Date.now()))
    return () => clearTimeout(timer)
  }, [at, flown])
  if (flown < 0 || flown >= times) return null
  return (
    <View key={flown} style={[styles.flight, { left }]}>
      <Animation
        source={element === 'cashier' ? 'dollarsTickets' : 'dollarsPopcorn'}
        autoPlay
        speed={1.5}
        style={styles.note}
        onEnd={outcome => {
          if (outcome !== 'finished') return
          setLeft(anyPlace())
          setFlown(flown + 1)
        }}
      />
      {amount > 0 && (
        <Moving poses={rise} duration={FLIGHT_TIME} style={styles.label}>
          <Text style={styles.amount}>{dollarsRender(amount)}</Text>
        </Moving>
      )}
    </View>
  )
}

const height = 0.35 * metrics.height

const styles = StyleSheet.create({
  air: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  flight: { position: 'absolute', bottom: 0.1 * side, width: height / 2, height, alignItems: 'center' },
  note: { width: height / 2, height },
  label: { position: 'absolute', top: 60 },
  amount: {
    ...texts.label,
    fontSize: 21,
    textShadowColor: colors.dark,
    textShadowOffset: { width: 0, height: 1.5 },
    textShadowRadius: 3,
  },
})
