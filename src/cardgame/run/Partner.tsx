import { useEffect, useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { partnerById } from '../../core/cinema/partners/partnerById'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import type { Pose } from '../../platform/moving.types'
import { pictures } from '../../platform/pictures'
import { serverUrl } from '../../platform/serverUrl'
import { images } from '../../resources/images'
import type { CardRun } from './run'
import { floor, partnerHeight, partnerWidth, unit } from './sizes'

/** Each level has a costume of its own; the first is part of the game. */
const portraitOf = (id: number, imageNumber: number, level: number) =>
  level === 1 ? images[`woman${imageNumber}_1`] : { uri: `${serverUrl}/uploads/persons/${id}-${level}.png` }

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

/** Who deals the cards and looks on. */
export function Partner({ run }: { run: CardRun }) {
  const partner = useAppSelector(partnerById(run.partnerId))
  const isAnimated = useAppSelector(state => !!state.app.remoteConfig.card_game_animated_person)
  const stage = useModel(run, state => state.stage)
  const level = useModel(run, state => state.level)
  const { id = 0, girlImageNumber: number = 0, maxLevel = 1 } = partner ?? {}

  useEffect(() => {
    const levels = Array.from({ length: maxLevel - 1 }, (_, index) => index + 2)
    pictures.prefetch(levels.map(level => `${serverUrl}/uploads/persons/${id}-${level}.png`))
  }, [id, maxLevel])

  return (
    <View style={styles.place}>
      <Moving
        poses={reactions[stage]}
        duration={stage === 'busted' ? 1100 : 800}
        delay={stage === 'busted' ? 150 : 0}
        pace="ease-in-out"
        style={styles.figure}
      >
        {isAnimated && level === 1 && number <= 12 ? (
          <Animation source={`character${number}` as 'character1'} autoPlay loop style={styles.whole} />
        ) : (
          <Portrait key={level} source={portraitOf(id, number, Math.min(level, maxLevel))} />
        )}
      </Moving>
    </View>
  )
}

const changed = [{ scale: 0.97, opacity: 0 }, {}]

/** A shape stands in until the picture is there. */
function Portrait({ source }: { source: ImageSourcePropType | undefined }) {
  const [isThere, setIsThere] = useState(false)
  return (
    <>
      {!isThere && (
        <Image source={images.personPlaceholder} resizeMode="contain" style={[styles.whole, styles.shape]} />
      )}
      <Moving poses={isThere ? changed : []} duration={250} style={styles.whole}>
        <Image
          source={source}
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
  figure: { width: partnerHeight / 2, height: '100%' },
  whole: { width: '100%', height: '100%' },
  shape: { position: 'absolute' },
  coming: { opacity: 0 },
})
