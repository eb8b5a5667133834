import { type ReactNode, useEffect, useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { sendErrorInfo } from '../../core/analytics'
import { t } from '../../core/language'
import type { QuizQuestion } from '../../core/protocol'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import type { Pose } from '../../platform/moving.types'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { ImageButton } from '../../ui/widgets/ImageButton'
import { screenHeight, screenWidth, stillHeight, stillWidth } from './sizes'

/** How the camera travels over a still: nearer or farther, and a little to the side. */
const cameraPaths: readonly { zoom: Pose[]; time: number; way: Pose[] }[] = [
  { zoom: [{ scale: 1.15 }, { scale: 1 }], time: 6000, way: [] },
  { zoom: [{ scale: 1.25 }, { scale: 1 }], time: 7000, way: [{ x: -35 }, { x: 0 }] },
  { zoom: [{ scale: 1 }, { scale: 1.25 }], time: 6000, way: [{ y: 0 }, { y: -20 }] },
  { zoom: [{ scale: 1.25 }, { scale: 1 }], time: 6000, way: [{ y: -20 }, { y: 0 }] },
]
const WAY_TIME = 6000

const appearing: Pose[] = [{ opacity: 0 }, { opacity: 1 }]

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
  const [hasPreview, setHasPreview] = useState(false)
  const [hasStill, setHasStill] = useState(false)
  return (
    <View style={styles.screen}>
      <Image source={images.cardPlaceholder} resizeMode="stretch" style={styles.frame} />
      <View style={styles.opening}>
        {!hasPreview && !hasStill && onWriteToUs && (
          <MissingPicture isCurrent={isCurrent} onWriteToUs={onWriteToUs} />
        )}
        <Moving poses={appearing} duration={250} isRunning={hasPreview} style={styles.picture}>
          <Image
            source={{ uri: screen_shot_thumb }}
            resizeMode="cover"
            blurRadius={5}
            onLoad={() => setHasPreview(true)}
            onError={() => sendErrorInfo(`image_low_err_${id_image}`)}
            style={styles.picture}
          />
        </Moving>
        <Moving poses={appearing} duration={250} isRunning={hasStill} style={styles.picture}>
          <Camera isOn={hasCamera} isRunning={isCurrent}>
            <Image
              source={{ uri: screen_shot }}
              resizeMode="cover"
              onLoad={() => {
                setHasStill(true)
                onLoad?.()
              }}
              onError={() => sendErrorInfo(`image_main_err_${id_image}`)}
              style={styles.picture}
            />
          </Camera>
        </Moving>
      </View>
    </View>
  )
}

type CameraProps = { isOn: boolean; isRunning: boolean; children: ReactNode }

function Camera({ isOn, isRunning, children }: CameraProps) {
  const [{ zoom, time, way }] = useState(() => cameraPaths[Math.floor(Math.random() * cameraPaths.length)])
  const move = { pace: 'ease-in-out', isRunning, style: styles.picture } as const
  return (
    <Moving {...move} poses={isOn ? zoom : []} duration={time}>
      <Moving {...move} poses={isOn ? way : []} duration={WAY_TIME}>
        {children}
      </Moving>
    </Moving>
  )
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
  question: { ...texts.explanation, fontSize: 16 },
  badge: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lightBlue22,
  },
  seconds: { ...texts.counter, fontSize: 17 },
  write: { fontSize: 16, color: colors.white },
})
