import { Image, StyleSheet, View } from 'react-native'
import { MovingFigure } from '../../cardgame/partners/Figure'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { stageMargins } from '../../resources/stageSize'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { PressArea } from '../../ui/widgets/PressArea'
import { useHub } from '../useHub'
import { guestPortrait } from './guestPortrait'

/** Somebody from the card game takes an interest in the player's cinema. A tap beside the button declines. */
export function Guest() {
  const { tutorial } = useHub()
  const isNew = useAppSelector(state => !!state.app.remoteConfig.new_card_game_intro)
  return (
    <View style={styles.night}>
      <PressArea label={t('close')} onPress={tutorial.press} style={styles.everywhere} />
      {isNew ? <Visitor /> : <Introduction />}
    </View>
  )
}

/** Stands in the light and asks for the owner. */
function Visitor() {
  const { tutorial } = useHub()
  return (
    <View style={styles.stage}>
      <Image source={images.blueIntroShape} resizeMode="contain" style={styles.light} />
      <Moving poses={rise} duration={400} pace="ease-out" style={styles.question}>
        <Image source={images.trainingReplica4} resizeMode="stretch" style={styles.face} />
        <FitText style={styles.words}>{t('youAreOwner')}</FitText>
        <Image source={images.introCommentArrow} style={styles.tail} />
      </Moving>
      <MovingFigure number={14} height={TALL} isMoving />
      <PlateButton face="blueStartGameBtn" title={t('yes')} width={190} pulses onPress={tutorial.accept} />
    </View>
  )
}

/** The adviser tells of somebody who waits at the side. */
function Introduction() {
  const { tutorial } = useHub()
  const portrait = useAppSelector(guestPortrait)
  const isMan = useAppSelector(
    ({ app, levels }) => levels.sex === 'female' && !app.remoteConfig.show_woman_on_card_game_intro,
  )
  return (
    <View style={styles.foot}>
      <Moving poses={fromLeft} duration={400} pace="ease-out" style={styles.news}>
        <Image source={images.trainingReplica4} resizeMode="stretch" style={styles.face} />
        <FitText lines={2} style={styles.words}>
          {t('cinemaStar')}
        </FitText>
        <FitText style={styles.invitation}>{t(isMan ? 'becomeAcquaintedHim' : 'becomeAcquainted')}</FitText>
      </Moving>
      <Image source={images[portrait]} resizeMode="contain" style={styles.portrait} />
      <Moving poses={fromLeft} duration={400} pace="ease-out" style={styles.adviser}>
        <Image source={images.trainingManSmall} resizeMode="contain" style={styles.man} />
      </Moving>
      <PlateButton
        face="redButtonBig"
        title={t('becomeAcquaintedIntro')}
        width={180}
        wrapperStyle={styles.besideAdviser}
        pulses
        onPress={tutorial.accept}
      />
    </View>
  )
}

const { width, height } = metrics
const rise = [{ y: 40, opacity: 0 }, {}]
const fromLeft = [{ x: -width }, {}]

const TALL = Math.min(0.62 * height, 1.25 * width)
const MAN = Math.min(130, 0.18 * height)
const MAN_WIDTH = MAN * (152 / 143)

const styles = StyleSheet.create({
  night: { ...StyleSheet.absoluteFill, backgroundColor: '#090d17f2' },
  everywhere: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', outlineWidth: 0 },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  stage: {
    ...StyleSheet.absoluteFill,
    top: stageMargins.top,
    bottom: stageMargins.bottom,
    // On the round floor that the light ends in.
    paddingBottom: 0.11 * width,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 14,
    pointerEvents: 'box-none',
  },
  light: { position: 'absolute', bottom: 0, width, height: 1.78 * width, pointerEvents: 'none' },
  question: {
    width: 297,
    height: 80,
    justifyContent: 'center',
    paddingHorizontal: 14,
    pointerEvents: 'none',
  },
  tail: { position: 'absolute', left: 40, bottom: -20, width: 24, height: 23.5 },
  words: { ...texts.message, fontSize: 19, lineHeight: 24, color: colors.darkGray1 },
  invitation: { ...texts.message, color: colors.darkGray1 },
  foot: {
    ...StyleSheet.absoluteFill,
    bottom: stageMargins.bottom + 70,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 24,
    pointerEvents: 'box-none',
  },
  news: {
    width: 0.86 * width,
    height: 0.34 * width,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingBottom: 6,
    pointerEvents: 'none',
  },
  portrait: { height: 300, width: 130 },
  adviser: { position: 'absolute', left: 8, bottom: -70, pointerEvents: 'none' },
  man: { width: MAN_WIDTH, height: MAN },
  besideAdviser: { marginLeft: 8 + MAN_WIDTH },
})
