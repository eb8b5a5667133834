import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, Text, View } from 'react-native'
import { analyticsEvents, sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { CountUpNumber } from '../../ui/widgets/CountUpNumber'
import { PressArea } from '../../ui/widgets/PressArea'
import type { LevelChestProps } from '../dialogs.types'
import { ChestBar } from './ChestBar'
import { ChestOpenedModal } from './ChestOpenedModal'
import { ChestPreviewModal } from './ChestPreviewModal'
import { Rays } from './light'
import { useNativeDriver } from './motion'

/** The finger has always pointed at these numbers, too. */
const ROUND = [10, 20, 30]

type Props = LevelChestProps & {
  /** Milliseconds until the first new star arrives. */
  countsAfter: number
}

/** Collects the stars of all levels. Once it is full, the player opens it. */
export function LevelChest({ chest, offer, countsAfter, ...buttons }: Props) {
  const [open, setOpen] = useState<'full' | 'preview' | null>(null)
  const close = () => setOpen(null)
  const [isCounting, setIsCounting] = useState(countsAfter === 0)
  useEffect(() => {
    const timer = setTimeout(() => setIsCounting(true), countsAfter)
    return () => clearTimeout(timer)
  }, [countsAfter])
  const isFull = offer !== null
  const { tilt, wobble } = useWobble(isFull && isCounting)

  const press = () => {
    setOpen(isFull ? 'full' : 'preview')
    if (isFull) sendEvent(analyticsEvents.chestModalOpen)
    else wobble()
  }
  const takeAndClose = (take: () => void) => () => {
    close()
    take()
  }
  const progress = `${chest.stars} ${t('of')} ${chest.goal}`
  return (
    <View style={styles.strip}>
      <View style={styles.texts}>
        <FitText style={styles.title}>{t('chestWithPrize')}</FitText>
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
        {isFull && isCounting && <Rays size={120} source={images.chestShape} time={40_000} />}
        <Animated.Image
          source={images.chestImage}
          style={[styles.picture, { transform: [{ rotate: tilt }] }]}
        />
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

/** A full chest trembles all the time, any other one when it is pressed. */
function useWobble(isFull: boolean) {
  // -1 stands upright, 0 leans to the left, 1 to the right.
  const lean = useRef(new Animated.Value(-1)).current
  const move = (toValue: number) =>
    Animated.timing(lean, { toValue, duration: 80, easing: Easing.inOut(Easing.ease), useNativeDriver })
  // biome-ignore lint/correctness/useExhaustiveDependencies: `move` holds nothing of its own
  useEffect(() => {
    if (!isFull) return
    const tremble = Animated.loop(Animated.sequence([move(1), move(0)]), {
      iterations: -1,
      resetBeforeIteration: false,
    })
    tremble.start()
    return () => {
      tremble.stop()
      lean.setValue(-1)
    }
  }, [isFull])
  return {
    tilt: lean.interpolate({ inputRange: [-1, 0, 1], outputRange: ['0deg', '-2deg', '2deg'] }),
    wobble: () => Animated.sequence([move(1), move(0), move(-1)]).start(),
  }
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
  title: { fontFamily: fonts.CCGlyphorLower, fontSize: 18, color: colors.white },
  count: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  star: { width: 20, height: 20 },
  number: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: 15,
    fontVariant: ['tabular-nums'],
    color: colors.lightBlue3,
  },
  chest: { width: CHEST, height: CHEST, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 88, height: 88 },
  finger: { position: 'absolute', right: -14, bottom: -14, width: 70, height: 70 },
})
