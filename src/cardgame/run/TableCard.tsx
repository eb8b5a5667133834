import { useEffect, useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { AnimationKey } from '../../animations/catalogue'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import type { AnimationHandle } from '../../platform/animation.types'
import { Moving } from '../../platform/Moving'
import type { Pose } from '../../platform/moving.types'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PressArea } from '../../ui/widgets/PressArea'
import { type CardValue, prizeCards } from './cards'
import { type Card, isUp } from './dealer'
import type { CardRun } from './run'
import { shufflePath } from './shufflePath'
import { cardHeight, cardWidth, placeX, placeY, unit } from './sizes'

/** How each card turns up its face. Before that, all look the same. */
const documents: Record<CardValue, AnimationKey> = {
  coins10: 'card10coins',
  coins20: 'card20coins',
  coins30: 'card30coins',
  dollars200: 'card200dollars',
  dollars500: 'card500dollars',
  dollars1000: 'card1000dollars',
  dollars2000: 'card2000dollars',
  chestPart1: 'cardChestElement1',
  busted: 'cardBusted',
}

/** The partner deals from the hand. */
const fromHand = (place: number): Pose[] => {
  const hand = { x: -placeX(place) - 60 * unit, y: 70 * unit - placeY(place) }
  return [
    { ...hand, turn: -160, scale: 0.35, opacity: 0 },
    { at: 0.2, x: hand.x * 0.8, y: hand.y * 0.8 - 12 * unit, turn: -120, scale: 0.55 },
    { at: 0.8, turn: 5, scale: 1.08 },
    {},
  ]
}
const toHand = (place: number): Pose[] => [
  {},
  { x: -placeX(place) - 40 * unit, y: 60 * unit - placeY(place), turn: -50, scale: 0.5, opacity: 0 },
]
/** In even steps of a sine, so that it has no corners. */
const sway = (place: number) =>
  Array.from({ length: 17 }, (_, step) => ({ turn: (place ? 1.8 : 2.6) * Math.sin((step / 8) * Math.PI) }))
const lift: Pose[] = [{}, { at: 0.4, y: -10, scale: 1.17 }, { at: 0.8, y: 0, scale: 1.04 }, { scale: 1.06 }]

const nameOf = (value: CardValue) =>
  value === 'busted' ? t('creamPie') : prizeCards[value].title || t('legendaryChest')

/** One of the four places on the table and the card that lies there. */
export function TableCard({ run, place }: { run: CardRun; place: number }) {
  const card = useModel(run.dealer, state => state.cards[place])
  const isTaken = useModel(run.dealer, state => state.taken === place)
  const canTake = useModel(run.dealer, state => state.canTake)
  const arrivals = useModel(run.dealer, state => state.arrivals)
  const areAway = useModel(run.dealer, state => state.areAway)
  const shuffle = useModel(run.dealer, state => state.shuffle)
  const isIdle = useModel(run, state => state.stage === 'idle')
  return (
    <PressArea
      label={isUp(card) ? nameOf(card.value) : `${t('selectCard')}: ${place + 1}`}
      disabled={!canTake && !isIdle}
      onPress={() => run.takeCard(place)}
      style={[styles.place, { left: placeX(place), top: placeY(place) }, isTaken && styles.front]}
    >
      <Moving
        poses={shuffle ? shufflePath(place, shuffle) : []}
        duration={shuffle ? shuffle.pace * shuffle.swaps.length : 0}
      >
        <Moving
          poses={areAway ? toHand(place) : fromHand(place)}
          round={arrivals}
          duration={400}
          delay={areAway ? 0 : 200 * place}
          pace={areAway ? 'ease-in' : 'ease-out'}
        >
          <Moving
            poses={isTaken ? lift : isIdle || (canTake && run.form !== 'shells') ? sway(place) : []}
            duration={isTaken ? 600 : 2400}
            loops={!isTaken}
          >
            <Faces card={card} isTaken={isTaken} />
          </Moving>
        </Moving>
      </Moving>
    </PressArea>
  )
}

/** A card at rest is a picture; the document that turns it up lies ready below. */
function Faces({ card, isTaken }: { card: Card; isTaken: boolean }) {
  const { value, turns } = card
  const player = useRef<AnimationHandle>(null)
  /** The last turn that has come to its end. */
  const [ended, setEnded] = useState(0)
  const isDealtAnew = turns < ended
  if (isDealtAnew) setEnded(0)
  const isTurning = isUp(card) && ended !== turns
  useEffect(() => {
    if (isTurning) player.current?.play()
    else player.current?.reset()
  }, [isTurning])
  return (
    <View style={[styles.card, isTaken && !isTurning && styles.lit]}>
      <Animation
        ref={player}
        source={documents[value]}
        onEnd={outcome => outcome === 'finished' && setEnded(turns)}
        style={styles.card}
      />
      {!isTurning && (
        <Image
          source={isUp(card) ? images[`cardFace_${value}`] : images.cardBack}
          style={[styles.card, styles.still]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', width: cardWidth, height: cardHeight },
  front: { zIndex: 1 },
  still: { position: 'absolute' },
  card: { width: cardWidth, height: cardHeight },
  lit: { borderRadius: 16 * unit, boxShadow: `0 0 ${24 * unit}px ${colors.lightYellow1}` },
})
