import { Image, StyleSheet, View } from 'react-native'
import { useAppSelector } from '../../core/store'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import type { Pose } from '../../platform/moving.types'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PressArea } from '../../ui/widgets/PressArea'
import type { AnswerLook } from './AnswerButton'
import { portraitUnit } from './sizes'

type Props = { image: string; place: number; look: AnswerLook; disabled: boolean; onPress: () => void }

/** The right answer that was missed draws the eye. */
const dip: Pose[] = [
  { opacity: 1 },
  { at: 0.5, opacity: 1 },
  { at: 1300 / 1600, opacity: 0.2 },
  { opacity: 1 },
]

/** A portrait that is an answer. */
export function ActorAnswerButton({ image, place, look, disabled, onPress }: Props) {
  const isStamped = useAppSelector(state => !!state.app.remoteConfig.actor_quiz_animation)

  const rim = { open: colors.white, right: colors.green2, missed: colors.green2, wrong: colors.red }[look]
  return (
    <PressArea label={`${place}`} disabled={disabled} onPress={onPress}>
      <Moving
        poses={look === 'missed' && !isStamped ? dip : []}
        duration={1600}
        pace="ease-in-out"
        style={[styles.photo, isStamped ? styles.framed : { borderColor: rim }]}
      >
        <Image source={{ uri: image }} resizeMode="cover" style={styles.picture} />
      </Moving>
      {isStamped && (
        <View style={styles.over}>
          <Image source={images.actorBorder} resizeMode="stretch" style={styles.border} />
          {(look === 'right' || look === 'wrong') && (
            <Animation
              source={look === 'right' ? 'trueAnswer' : 'falseAnswer'}
              autoPlay
              style={styles.stamp}
            />
          )}
        </View>
      )}
    </PressArea>
  )
}

const width = 0.43 * portraitUnit
const border = 0.46 * portraitUnit
const stamp = 0.476 * portraitUnit

const styles = StyleSheet.create({
  photo: {
    width,
    height: 1.8 * width,
    borderWidth: 3.5,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.darkBlue4,
    boxShadow: `0 4px 10px ${colors.dark}88`,
  },
  framed: { borderWidth: 0 },
  picture: { width: '100%', height: '100%' },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  border: { position: 'absolute', width: border, height: border * 1.7847 },
  stamp: {
    position: 'absolute',
    width: stamp,
    height: stamp * (730 / 380),
    // The document leaves room for the badge that hangs over the lower edge.
    transform: [{ translateY: stamp * (32 / 380) }],
  },
})
