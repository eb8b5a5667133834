import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, Text, View } from 'react-native'
import { sendErrorInfo } from '../../core/analytics'
import { t } from '../../core/language'
import type { QuizQuestion } from '../../core/protocol'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { ImageButton } from '../../ui/widgets/ImageButton'
import { useNativeDriver } from '../dialogs/motion'
import { screenHeight, screenWidth, stillHeight, stillWidth } from './sizes'

type Move = { from: number; to: number; duration: number }
type CameraPath = { scale: Move; x?: Move; y?: Move }

/** How the camera travels over a still: nearer or farther, and a little to the side. */
export const cameraPaths: readonly CameraPath[] = [
  { scale: { from: 1.15, to: 1, duration: 6000 } },
  { scale: { from: 1.25, to: 1, duration: 7000 }, x: { from: -35, to: 0, duration: 6000 } },
  { scale: { from: 1, to: 1.25, duration: 6000 }, y: { from: 0, to: -20, duration: 6000 } },
  { scale: { from: 1.25, to: 1, duration: 6000 }, y: { from: -20, to: 0, duration: 6000 } },
]

type Props = {
  question: Pick<QuizQuestion, 'screen_shot' | 'screen_shot_thumb' | 'id_image'>
  /** The player is looking at it: the camera moves, and the wait for the picture counts. */
  isCurrent?: boolean
  hasCamera?: boolean
  /** Left out: nothing is offered when the picture does not come. */
  onWriteToUs?: () => void
  onLoad?: () => void
}

/** The picture screen of a question: the still over its blurred preview, and a notice until one of them has come. */
export function FilmStill({ question, isCurrent = true, hasCamera = false, onWriteToUs, onLoad }: Props) {
  const { screen_shot, screen_shot_thumb, id_image } = question
  const [hasPicture, setHasPicture] = useState(false)
  const preview = useRef(new Animated.Value(0)).current
  const still = useRef(new Animated.Value(0)).current
  const camera = useCamera(hasCamera, isCurrent)

  const appear = (opacity: Animated.Value) => {
    setHasPicture(true)
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver }).start()
  }
  return (
    <View style={styles.screen}>
      <Image source={images.cardPlaceholder} resizeMode="stretch" style={styles.frame} />
      <View style={styles.opening}>
        {!hasPicture && onWriteToUs && <MissingPicture isCurrent={isCurrent} onWriteToUs={onWriteToUs} />}
        <Animated.Image
          source={{ uri: screen_shot_thumb }}
          resizeMode="cover"
          blurRadius={5}
          onLoad={() => appear(preview)}
          onError={() => sendErrorInfo(`image_low_err_${id_image}`)}
          style={[styles.picture, { opacity: preview }]}
        />
        <Animated.Image
          source={{ uri: screen_shot }}
          resizeMode="cover"
          onLoad={() => {
            appear(still)
            onLoad?.()
          }}
          onError={() => sendErrorInfo(`image_main_err_${id_image}`)}
          style={[styles.picture, { opacity: still, transform: camera }]}
        />
      </View>
    </View>
  )
}

function useCamera(isOn: boolean, isRunning: boolean) {
  const [path] = useState(() => cameraPaths[Math.floor(Math.random() * cameraPaths.length)])
  const values = useRef({
    scale: new Animated.Value(path.scale.from),
    x: new Animated.Value(path.x?.from ?? 0),
    y: new Animated.Value(path.y?.from ?? 0),
  }).current
  useEffect(() => {
    if (!isOn || !isRunning) return
    const moves = Object.entries(path).map(([part, { to, duration }]) =>
      Animated.timing(values[part as keyof typeof values], {
        toValue: to,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver,
      }),
    )
    const travel = Animated.parallel(moves)
    travel.start()
    return () => travel.stop()
  }, [isOn, isRunning, path, values])
  return isOn ? [{ scale: values.scale }, { translateX: values.x }, { translateY: values.y }] : []
}

const WAIT = 5

/** Counts the seconds from the moment when the player sees it, and then offers to write to the makers. */
function MissingPicture({ isCurrent, onWriteToUs }: { isCurrent: boolean; onWriteToUs: () => void }) {
  const [left, setLeft] = useState(WAIT)
  useEffect(() => {
    if (!isCurrent || left === 0) return
    const timer = setTimeout(() => setLeft(left - 1), 1000)
    return () => clearTimeout(timer)
  }, [isCurrent, left])
  return (
    <View style={styles.notice}>
      <Image source={images.cinemaIcon} style={styles.projector} />
      <FitText lines={2} style={styles.question}>
        {t('notLoad')}
      </FitText>
      {left > 0 ? (
        <View style={styles.badge}>
          <Text style={styles.seconds}>{left}</Text>
        </View>
      ) : (
        <ImageButton
          background={images.buyCoinsBtn}
          title={t('writeUs')}
          customTitleStyle={styles.write}
          onPress={onWriteToUs}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { width: screenWidth, height: screenHeight, alignItems: 'center', justifyContent: 'center' },
  frame: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  opening: { width: stillWidth, height: stillHeight, borderRadius: 4, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  notice: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    gap: 8,
  },
  projector: { width: 70, height: 70 },
  question: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: 16,
    textAlign: 'center',
    color: colors.mainTextColor,
  },
  badge: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lightBlue22,
  },
  seconds: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: 17,
    fontVariant: ['tabular-nums'],
    color: colors.white,
  },
  write: { fontSize: 16, color: colors.white },
})
