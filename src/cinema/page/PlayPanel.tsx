import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { isAllPlayed, nextLevel } from '../../core/levels/nextLevel'
import { dollarsRender } from '../../core/money'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { type LevelReward, levelReward } from '../../quiz/level/levelReward'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { useLandmark } from '../../ui/landmarks'
import { texts } from '../../ui/texts'
import { ImageButton } from '../../ui/widgets/ImageButton'
import { type CinemaIndex, cinemaTypes } from '../street'
import { useHub } from '../useHub'
import { isLow, play } from './sizes'

/** The way into the cinema's next level, with what it pays. */
export function PlayPanel({ index }: { index: CinemaIndex }) {
  const { levelStart } = useHub()
  const cinemaType = cinemaTypes[index]
  const levels = useAppSelector(state => state.levels.list[cinemaType])
  const tuning = useAppSelector(state => state.app.remoteConfig)
  const landmark = useLandmark('play')
  const level = nextLevel(levels)
  if (!level) {
    const reason = levels ? isAllPlayed(levels) && t('allLevelsCompleted') : `${t('loading')}...`
    return reason ? (
      <FitText lines={2} style={styles.done}>
        {reason}
      </FitText>
    ) : null
  }
  return (
    <View ref={landmark}>
      <ImageButton
        background={images.buyCoinsBtn}
        label={`${t('play')}, ${t('level')} ${level.number}`}
        container={styles.button}
        pulses
        onPress={() => levelStart.press({ cinemaType, level })}
        leftAnimation={
          <View style={styles.inside}>
            <FitText style={styles.play}>{t('play')}</FitText>
            <Pay {...levelReward(cinemaType, level.number, tuning)} />
          </View>
        }
      />
    </View>
  )
}

/** So many fit beside the pictures; where there are more, all are smaller alike. */
const LETTERS = 17

function Pay({ dollars, coins }: LevelReward) {
  const title = `${t('prize')}: `
  const amount = dollarsRender(dollars, true)
  const letters = `${title}${amount} + ${coins ?? ''}`.length
  const size = { fontSize: 14 * Math.min(1, LETTERS / letters) }
  return (
    <View style={styles.pay}>
      <Text style={[texts.label, size]}>{title}</Text>
      <Image source={images.dollar} resizeMode="contain" style={styles.dollar} />
      <Text style={[texts.label, size]}>{amount}</Text>
      {coins !== null && (
        <>
          <Text style={[texts.label, size]}> + </Text>
          <Image source={images.coinIcon} resizeMode="contain" style={styles.coin} />
          <Text style={[texts.label, size]}>{coins}</Text>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  button: {
    width: 220,
    height: play.height,
    alignItems: 'center',
    justifyContent: 'center',
  },
  inside: { alignItems: 'center', paddingTop: isLow ? 6 : 0 },
  play: {
    ...texts.title,
    fontSize: isLow ? 21 : 26,
    lineHeight: isLow ? 23 : 32,
    textShadowColor: `${colors.dark}80`,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 1,
  },
  pay: { flexDirection: 'row', alignItems: 'center' },
  dollar: { width: 22, height: 15, marginRight: 4 },
  coin: { width: 17, height: 16, marginRight: 3 },
  done: { ...texts.title, width: 300, lineHeight: 28, textAlign: 'center', color: colors.lightYellow1 },
})
