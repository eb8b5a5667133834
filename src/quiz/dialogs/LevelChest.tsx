import { useEffect, useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { analyticsEvents, sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { Rays } from '../../ui/dialogs/light'
import { texts } from '../../ui/texts'
import { useSound } from '../../ui/useSound'
import { CountUpNumber } from '../../ui/widgets/CountUpNumber'
import { PressArea } from '../../ui/widgets/PressArea'
import type { FilledChest } from '../level/levelState'
import { ChestBar } from './ChestBar'
import { ChestOpenedModal, type LevelChestOffer } from './ChestOpenedModal'
import { ChestPreviewModal } from './ChestPreviewModal'

/**
 * The strip with the level chest. Pressed while it is full, it opens `ChestOpenedModal`, otherwise `ChestPreviewModal`;
 * both lie over the level-complete dialog, which stays.
 */
export type LevelChestProps = {
  /** Counts up from `starsBefore` to `stars`. */
  chest: FilledChest
  /** Null while the chest is not full. */
  offer: LevelChestOffer | null
  /** A finger taps at the full chest. */
  hasFingerTap: boolean
  /** The coins can be taken without a video. */
  hasFreeButton: boolean
  onTake: () => void
  onMultiply: () => void
}

/** The finger has always pointed at these numbers, too. */
const ROUND = [10, 20, 30]

/** A full chest trembles all the time, any other one when it is pressed. */
const tremble = [{ turn: -2 }, { turn: 2 }, { turn: -2 }]
const knock = [{ turn: 0 }, { turn: -2 }, { turn: 2 }, { turn: -2 }, { turn: 0 }]

type Props = LevelChestProps & {
  /** Milliseconds until the first new star arrives. */
  countsAfter: number
}

/** Collects the stars of all levels. Once it is full, the player opens it. */
export function LevelChest({ chest, offer, countsAfter, ...buttons }: Props) {
  const [open, setOpen] = useState<'full' | 'preview' | null>(null)
  const close = () => setOpen(null)
  const playSound = useSound()
  const [isCounting, setIsCounting] = useState(countsAfter === 0)
  useEffect(() => {
    const timer = setTimeout(() => {
      setIsCounting(true)
      playSound('gotCoinsSound')
    }, countsAfter)
    return () => clearTimeout(timer)
  }, [countsAfter, playSound])
  const isFull = offer !== null
  const isTrembling = isFull && isCounting
  const [knocks, setKnocks] = useState(0)

  const press = () => {
    setOpen(isFull ? 'full' : 'preview')
    if (isFull) sendEvent(analyticsEvents.chestModalOpen)
    else setKnocks(knocks + 1)
  }
  const takeAndClose = (take: () => void) => () => {
    close()
    take()
  }
  const progress = `${chest.stars} ${t('of')} ${chest.goal}`
  return (
    <View style={styles.strip}>
      <View style={styles.texts}>
        <FitText style={texts.label}>{t('chestWithPrize')}</FitText>
        <ChestBar {...chest} width={BAR} delay={countsAfter} />
        <View aria-label={progress} style={styles.count}>
          <Image source={images.smallStar} style={styles.star} />
          <Text style={styles.number}>
            <CountUpNumber
              from={chest.starsBefore}
              to={isCounting ? chest.stars : chest.starsBefore}
              speed={(2400 * chest.stars) / chest.goal}
            />{' '}
            {t('of')} {chest.goal}
          </Text>
        </View>
      </View>
      <PressArea label={`${t('chestWithPrize')}, ${progress}`} onPress={press} style={styles.chest}>
        {isTrembling && <Rays size={120} source={images.chestShape} time={40_000} />}
        <Moving
          round={knocks}
          poses={isTrembling ? tremble : knocks ? knock : []}
          duration={isTrembling ? 160 : 240}
          loops={isTrembling}
        >
          <Image source={images.chestImage} style={styles.picture} />
        </Moving>
        {isCounting && ((isFull && buttons.hasFingerTap) || ROUND.includes(chest.stars)) && (
          <Animation source="fingerTap" autoPlay loop style={styles.finger} />
        )}
      </PressArea>
      {offer && (
        <ChestOpenedModal
          visible={open === 'full'}
          onClose={close}
          offer={offer}
          hasFreeButton={buttons.hasFreeButton}
          onTake={takeAndClose(buttons.onTake)}
          onMultiply={takeAndClose(buttons.onMultiply)}
        />
      )}
      <ChestPreviewModal visible={open === 'preview'} onClose={close} />
    </View>
  )
}

const BAR = 181
const CHEST = 96
const GAP = 14
/** How far the chest's middle lies beside the middle of the strip. */
export const CHEST_ASIDE = (BAR + GAP) / 2

const styles = StyleSheet.create({
  strip: {
    width: metrics.width * 0.9,
    height: CHEST,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: GAP,
  },
  texts: { width: BAR, gap: 6 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  star: { width: 20, height: 20 },
  number: { ...texts.counter, fontSize: 15, color: colors.lightBlue3 },
  chest: { width: CHEST, height: CHEST, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 88, height: 88 },
  finger: { position: 'absolute', right: -14, bottom: -14, width: 70, height: 70 },
})
