import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import type { CinemaType, QuizLevel } from '../../core/protocol'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlayButton } from '../../ui/entry/PlayButton'
import { texts } from '../../ui/texts'
import { isAllPlayed, nextLevel } from './nextLevel'

/** The highest building level that has a picture of its own. */
const TOP_LEVELS = [19, 18, 16]

type Props = {
  index: 0 | 1 | 2
  type: CinemaType
  /** The others stand beside the screen and take no presses. */
  isShown: boolean
  onPlay: (level: QuizLevel) => void
}

/** One cinema of the street, with the way into its next level. */
export function CinemaHouse({ index, type, isShown, onPlay }: Props) {
  const buildingLevel = useAppSelector(state => state.cinema.list[index].level)
  const levels = useAppSelector(state => state.levels.list[type])
  const look = useAppSelector(state => state.app.remoteConfig.play_button_style)
  const level = nextLevel(levels)
  const picture: ImageSourcePropType | undefined =
    images[`cinema${index + 1}_${Math.min(buildingLevel, TOP_LEVELS[index])}` as 'cinema1_1']
  return (
    <View style={styles.page}>
      <View style={styles.ground}>
        <View style={styles.light} />
        <Image source={picture} resizeMode="contain" style={styles.building} />
      </View>
      <View style={styles.entry}>
        {level && (
          <>
            <View role="heading" style={styles.sign}>
              <FitText style={styles.level}>{`${t('level')} ${level.number}`}</FitText>
            </View>
            {isShown && <PlayButton look={look} picture={images.mainPlayBtn} onPress={() => onPlay(level)} />}
          </>
        )}
        {isAllPlayed(levels) && !level && (
          <FitText lines={2} style={styles.done}>
            {t('allLevelsCompleted')}
          </FitText>
        )}
      </View>
    </View>
  )
}

/** The houses stand on the pavement of the picture behind them. */
const HORIZON = 0.705 * metrics.height
const size = Math.min(metrics.width * 1.02, metrics.height * 0.5)

const styles = StyleSheet.create({
  page: { width: metrics.width, height: metrics.height },
  ground: {
    position: 'absolute',
    top: HORIZON + size * 0.08 - size,
    width: metrics.width,
    alignItems: 'center',
  },
  light: {
    position: 'absolute',
    bottom: -size * 0.02,
    width: size,
    height: size * 0.22,
    borderRadius: size,
    backgroundImage: 'radial-gradient(closest-side, #ffb64855, #ffb64800)',
  } as object,
  building: { width: size, height: size },
  entry: {
    position: 'absolute',
    top: HORIZON + size * 0.08,
    width: metrics.width,
    alignItems: 'center',
    gap: 2,
  },
  sign: {
    minWidth: 150,
    height: 40,
    paddingHorizontal: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2.5,
    borderRadius: 16,
    borderColor: colors.lightYellow2,
    backgroundColor: colors.darkBlue22,
    boxShadow: `0 0 14px ${colors.orange}77, 0 3px 0 ${colors.darkOrange}`,
  },
  level: { ...texts.label, fontSize: 21 },
  done: {
    ...texts.message,
    width: metrics.width * 0.8,
    fontSize: 22,
    lineHeight: 28,
    color: colors.lightYellow1,
  },
})
