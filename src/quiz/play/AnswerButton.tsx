import { useEffect, useRef } from 'react'
import { Animated, Easing, Image, Pressable, StyleSheet, View } from 'react-native'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { usePress } from '../../ui/widgets/usePress'
import { useNativeDriver } from '../dialogs/motion'
import { Sparks } from './Sparks'
import { answerHeight, answerRow, isSmall } from './sizes'

export type AnswerLook = 'open' | 'right' | 'wrong' | 'missed'

type Props = {
  title: string
  /** `missed`: the right answer, which the player has not found. */
  look?: AnswerLook
  /** Removed by the 50/50; it can still be pressed. */
  isRemoved?: boolean
  disabled?: boolean
  onPress?: () => void
}

/** Longer titles take two lines. */
const LONG = 26

const faces = {
  open: images.answerShape,
  missed: images.answerShape,
  right: images.correctAnswer,
  wrong: images.wrongAnswer,
}

export function AnswerButton({ title, look = 'open', isRemoved = false, disabled = false, onPress }: Props) {
  const { area, feedback } = usePress({ disabled, onPress, label: title })
  const { jump, light } = useVerdict(look)
  const isLong = title.length > LONG
  return (
    <View style={styles.row}>
      <Image source={images.answerCableShape} resizeMode="stretch" style={styles.cable} />
      <Pressable {...area} style={styles.plate}>
        <Animated.View style={[styles.inside, feedback]}>
          {look === 'right' && <Sparks />}
          <Animated.View style={[styles.inside, jump]}>
            <Image source={faces[look]} resizeMode="stretch" style={styles.face} />
            {look === 'missed' && (
              <Animated.Image
                source={images.correctAnswer}
                resizeMode="stretch"
                style={[styles.face, { opacity: light }]}
              />
            )}
            <View style={[styles.words, isRemoved && styles.removed]}>
              <FitText lines={isLong ? 2 : 1} style={[styles.title, isLong && styles.long]}>
                {title}
              </FitText>
            </View>
          </Animated.View>
        </Animated.View>
      </Pressable>
    </View>
  )
}

/** A right answer jumps, a wrong one shakes its head; the one that was missed lights up twice. */
function useVerdict(look: AnswerLook) {
  const move = useRef(new Animated.Value(0)).current
  useEffect(() => {
    if (look === 'open') return
    const duration = { right: 420, wrong: 420, missed: 1600 }[look]
    const run = Animated.timing(move, {
      toValue: 1,
      duration,
      easing: look === 'missed' ? Easing.inOut(Easing.ease) : Easing.linear,
      useNativeDriver,
    })
    run.start()
    return () => run.stop()
  }, [move, look])

  const jump = {
    right: {
      transform: [
        { scale: move.interpolate({ inputRange: [0, 0.3, 0.6, 1], outputRange: [1, 1.06, 0.985, 1] }) },
      ],
    },
    wrong: {
      transform: [
        {
          translateX: move.interpolate({
            inputRange: [0, 0.15, 0.35, 0.55, 0.75, 1],
            outputRange: [0, -9, 8, -6, 4, 0],
          }),
        },
      ],
    },
    open: null,
    missed: null,
  }[look]
  const light = move.interpolate({
    inputRange: [0, 700 / 1600, 0.5, 1300 / 1600, 1],
    outputRange: [0, 0, 1, 0.2, 1],
  })
  return { jump, light }
}

const longLine = Math.min(22, (answerHeight - 11) / 2)

const styles = StyleSheet.create({
  row: {
    width: metrics.width,
    height: answerRow,
    justifyContent: 'center',
  },
  cable: {
    position: 'absolute',
    left: 0,
    top: (answerRow - answerHeight) / 2,
    width: 20,
    height: answerHeight,
  },
  // Rounds the frame that shows the keyboard's focus.
  plate: { height: answerHeight, marginHorizontal: 18, borderRadius: 16 },
  inside: { flex: 1, justifyContent: 'center' },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  words: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 32,
    paddingBottom: 4,
  },
  removed: { opacity: 0.22 },
  title: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: isSmall ? 16 : 19,
    lineHeight: isSmall ? 18 : 22,
    textAlign: 'center',
    color: colors.snow,
  },
  long: { fontSize: longLine * 0.87, lineHeight: longLine },
})
