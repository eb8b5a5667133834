import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../core/language'
import { dollarsRender } from '../core/money'
import { useAppSelector } from '../core/store'
import { useModel } from '../core/useModel'
import { FitText } from '../platform/FitText'
import { Moving } from '../platform/Moving'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { PlateButton } from '../ui/dialogs/buttons'
import { texts } from '../ui/texts'
import { openingPrice } from './prices'
import type { WheelIndex } from './prizes'
import { isLow, tabs } from './sizes'
import { useWheels } from './useWheels'

/** The curtain before a wheel that the player has not opened yet. */
export function ClosedWheel() {
  const { spin } = useWheels()
  const wheel = useModel(spin, state => state.wheel)
  return <Curtain key={wheel} wheel={wheel} />
}

const rise = [{}, { y: -metrics.height }]

function Curtain({ wheel }: { wheel: WheelIndex }) {
  const { purchases } = useWheels()
  const isOpen = useAppSelector(state => state.cinema.fortuneWheelsInfoV2[wheel].isOpen)
  const [wasOpen] = useState(isOpen)
  const price = useAppSelector(state => openingPrice(state, wheel))
  const dollars = useAppSelector(state => state.cinema.totalDollarsCount)
  if (wasOpen) return null
  return (
    <Moving poses={isOpen ? rise : []} duration={1600} pace="ease-in" style={styles.curtain}>
      <Image source={images.fortuneScreenCover} resizeMode="stretch" style={styles.cloth} />
      {!isOpen && (
        <View style={styles.offer}>
          <View style={styles.row}>
            <Image source={images.dollar} resizeMode="contain" style={styles.note} />
            <FitText style={styles.price}>{dollarsRender(price)}</FitText>
          </View>
          <PlateButton
            face="blueBorderButton"
            title={t('openWheel')}
            width={230}
            height={70}
            pulses={price !== undefined && dollars >= price}
            onPress={() => purchases.open(wheel)}
          />
        </View>
      )}
    </Moving>
  )
}

const styles = StyleSheet.create({
  curtain: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: metrics.height - tabs.height + 10,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  cloth: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  offer: { alignItems: 'center', gap: isLow ? 4 : 10, marginBottom: isLow ? 34 : 60 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { width: 46, height: 30 },
  price: { ...texts.label, fontSize: 28 },
})
