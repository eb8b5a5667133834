import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { partnerById } from '../../core/cinema/partners/partnerById'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Moving } from '../../platform/Moving'
import type { Pose } from '../../platform/moving.types'
import { pictures } from '../../platform/pictures'
import { serverUrl } from '../../platform/serverUrl'
import { images } from '../../resources/images'
import { Figure } from '../partners/Figure'
import type { CardRun } from './run'
import { floor, partnerHeight, partnerWidth, unit } from './sizes'

/** From the second level on, each has a costume of its own. */
const costume = (id: number, level: number) => `${serverUrl}/uploads/persons/${id}-${level}.png`

const leap = (height: number): Pose[] => [
  {},
  { at: 0.12, y: 4 * unit },
  { at: 0.35, y: -height },
  { at: 0.55, y: 2 * unit },
  { at: 0.75, y: -height / 2 },
  {},
]
const laugh: Pose[] = [0, -4, 2, -3, 2, -3, 2, -2, 0].map((turn, index) => ({
  turn,
  y: index % 2 ? -5 * unit : 0,
}))
const reactions = {
  idle: [],
  playing: [],
  resting: [],
  winning: leap(16 * unit),
  busted: laugh,
  won: leap(30 * unit),
}

/** Her legs are wide apart, and her elbow is out: as large as the others she would not fit beside the cards. */
const MIA = 7

/** Who deals the cards and looks on. */
export function Partner({ run }: { run: CardRun }) {
  const partner = useAppSelector(partnerById(run.partnerId))
  const stage = useModel(run, state => state.stage)
  const level = useModel(run, state => state.level)
  const { id = 0, maxLevel = 1 } = partner ?? {}

  useEffect(() => {
    pictures.prefetch(Array.from({ length: maxLevel - 1 }, (_, index) => costume(id, index + 2)))
  }, [id, maxLevel])

  return (
    <View style={styles.place}>
      <Moving
        poses={reactions[stage]}
        duration={stage === 'busted' ? 1100 : 800}
        delay={stage === 'busted' ? 150 : 0}
        pace="ease-in-out"
        style={[styles.figure, level === 1 && id === MIA && styles.mia]}
      >
        {level === 1 ? (
          partner && (
            <Figure
              partner={partner}
              height={id === MIA ? 0.92 * partnerHeight : partnerHeight}
              isMoving
              isPremiumStill
            />
          )
        ) : (
          <Portrait key={level} address={costume(id, level)} />
        )}
      </Moving>
    </View>
  )
}

const changed = [{ scale: 0.97, opacity: 0 }, {}]

/** A shape stands in for a picture that takes its time. */
function Portrait({ address }: { address: string }) {
  const [isThere, setIsThere] = useState(false)
  return (
    <>
      {!isThere && (
        <Moving poses={changed} duration={250} delay={500} style={[styles.whole, styles.shape]}>
          <Image source={images.personPlaceholder} resizeMode="contain" style={styles.whole} />
        </Moving>
      )}
      <Moving poses={isThere ? changed : []} duration={250} style={styles.whole}>
        <Image
          source={{ uri: address }}
          resizeMode="contain"
          onLoad={() => setIsThere(true)}
          style={[styles.whole, !isThere && styles.coming]}
        />
      </Moving>
    </>
  )
}

const styles = StyleSheet.create({
  place: {
    width: partnerWidth,
    height: partnerHeight,
    marginBottom: floor,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  figure: { width: partnerHeight / 2, height: '100%', alignItems: 'center', justifyContent: 'flex-end' },
  mia: { left: 7 * unit },
  whole: { width: '100%', height: '100%' },
  shape: { position: 'absolute' },
  coming: { opacity: 0 },
})
