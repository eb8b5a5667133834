import { Animated, Image, Pressable, StyleSheet, View } from 'react-native'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import type { Pose } from '../../platform/moving.types'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { usePress } from '../../ui/widgets/usePress'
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

/** They lie over the open face. */
const verdicts = { right: images.correctAnswer, missed: images.correctAnswer, wrong: images.wrongAnswer }

/** A right answer jumps, a wrong one shakes its head; the one that was missed lights up twice. */
const jumps: Record<AnswerLook, Pose[]> = {
  right: [{ scale: 1 }, { at: 0.3, scale: 1.06 }, { at: 0.6, scale: 0.985 }, { scale: 1 }],
  wrong: [
    { x: 0 },
    { at: 0.15, x: -9 },
    { at: 0.35, x: 8 },
    { at: 0.55, x: -6 },
    { at: 0.75, x: 4 },
    { x: 0 },
  ],
  open: [],
  missed: [],
}
const lights: Pose[] = [
  { opacity: 0 },
  { at: 700 / 1600, opacity: 0 },
  { at: 0.5, opacity: 1 },
  { at: 1300 / 1600, opacity: 0.2 },
  { opacity: 1 },
]

export function AnswerButton({ title, look = 'open', isRemoved = false, disabled = false, onPress }: Props) {
  const { area, feedback } = usePress({ disabled, onPress, label: title })
  const isLong = title.length > LONG
  return (
    <View style={styles.row}>
      <Image source={images.answerCableShape} resizeMode="stretch" style={styles.cable} />
      <Pressable {...area} style={styles.plate}>
        <Animated.View style={[styles.inside, feedback]}>
          {look === 'right' && <Sparks />}
          <Moving poses={jumps[look]} duration={420} style={styles.inside}>
            <Image source={images.answerShape} resizeMode="stretch" style={styles.face} />
            {look !== 'open' && (
              <Moving
                poses={look === 'missed' ? lights : []}
                duration={1600}
                pace="ease-in-out"
                style={styles.face}
              >
                <Image source={verdicts[look]} resizeMode="stretch" style={styles.face} />
              </Moving>
            )}
            <View style={[styles.words, isRemoved && styles.removed]}>
              <FitText lines={isLong ? 2 : 1} style={[styles.title, isLong && styles.long]}>
                {title}
              </FitText>
            </View>
          </Moving>
        </Animated.View>
      </Pressable>
    </View>
  )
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
  title: { ...texts.message, fontSize: isSmall ? 16 : 19, lineHeight: isSmall ? 18 : 22 },
  long: { fontSize: longLine * 0.87, lineHeight: longLine },
})
