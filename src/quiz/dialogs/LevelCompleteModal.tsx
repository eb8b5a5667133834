import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { Dialog } from '../../ui/widgets/Dialog'
import { FeedbackModal } from '../../ui/widgets/FeedbackModal'
import { Panel } from '../../ui/widgets/Panel'
import { PressArea } from '../../ui/widgets/PressArea'
import type { LevelCompleteModalProps } from '../dialogs.types'
import { PlateButton } from './buttons'
import { FilmsLink } from './FilmsLink'
import { Headline } from './Headline'
import { LevelChest } from './LevelChest'
import { Rays, SideLamps } from './light'
import { RewardRow } from './RewardRow'
import { StarsScale } from './StarsScale'
import { FlyingStars, STARS_HEIGHT, STARS_WIDTH, StarRow, useLandings } from './winStars'

/** The result of a won level. */
export function LevelCompleteModal({ visible, onClose, ...result }: LevelCompleteModalProps) {
  const title = `${t('level')} ${result.levelNumber} ${t('completed')}!`
  return (
    <Dialog visible={visible} onClose={onClose} label={title}>
      <Result title={title} {...result} />
    </Dialog>
  )
}

type ResultProps = Omit<LevelCompleteModalProps, 'visible' | 'onClose'> & { title: string }

function Result({ title, stars, hasFlyingStars, reward, films, chest, ...tell }: ResultProps) {
  const [panel, setPanel] = useState<{ top: number; bottom: number }>()
  const noteShown = useEffectEvent(tell.onShown)
  useEffect(() => noteShown(), [])
  return (
    <View style={styles.column}>
      <SideLamps height={metrics.height * 0.72} />
      <Animation source="fireworks" autoPlay loop style={styles.fireworks} />
      <View style={styles.header}>
        <Headline size={isSmall ? 25 : 30} style={styles.title}>
          {title}
        </Headline>
        <CloseButton />
      </View>
      <Animated.View
        onLayout={({ nativeEvent: { layout } }) =>
          setPanel({ top: layout.y, bottom: layout.y + layout.height })
        }
        style={{ transform: [{ translateY: useLandings(stars) }] }}
      >
        <View style={styles.light}>{stars > 0 && <Rays size={STARS_WIDTH * 1.3} />}</View>
        <Panel style={styles.panel}>
          <StarRow stars={stars} />
          {films && <FilmsLink {...films} />}
          <StarsScale count={stars} />
          {reward && <RewardRow {...reward} />}
          <PlateButton
            face="tryAgainBtn"
            title={t('further')}
            width={230}
            height={60}
            onPress={tell.onNext}
          />
          {stars < 3 && (
            <PlateButton
              face="restartBtn"
              title={t('restart')}
              width={190}
              height={46}
              onPress={tell.onPlayAgain}
            />
          )}
        </Panel>
      </Animated.View>
      {chest ? <LevelChest {...chest} /> : <View style={styles.noChest} />}
      <Faults />
      {hasFlyingStars && panel && (
        <FlyingStars count={stars} from={panel.top} to={panel.bottom + 60} aside={chest ? 98 : 0} />
      )}
    </View>
  )
}

/** Whoever has seen a mistake in the level can write about it. */
function Faults() {
  const [isWriting, setIsWriting] = useState(false)
  return (
    <View style={styles.faults}>
      <Image source={images.spider} style={styles.bug} />
      <FitText lines={2} style={styles.question}>
        {t('findBug')}
      </FitText>
      <PressArea onPress={() => setIsWriting(true)} style={styles.write}>
        <Text style={styles.writeText}>{t('writeUs')}</Text>
      </PressArea>
      <FeedbackModal visible={isWriting} onClose={() => setIsWriting(false)} />
    </View>
  )
}

const isSmall = metrics.height <= 600

const styles = StyleSheet.create({
  column: { width: metrics.width, height: metrics.height, alignItems: 'center', justifyContent: 'center' },
  fireworks: { position: 'absolute', top: 0, width: metrics.width, height: metrics.width },
  header: {
    width: metrics.width * 0.92,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: STARS_HEIGHT * 0.55,
  },
  title: { color: colors.lightYellow1 },
  light: { position: 'absolute', alignSelf: 'center', top: 0, width: 0, height: 0 },
  panel: { alignItems: 'center', gap: 6, marginTop: 0 },
  noChest: { height: 96 },
  faults: {
    width: metrics.width * 0.9,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  bug: { width: 30, height: 30 },
  question: { fontFamily: fonts.RubikRegular, fontSize: 13, lineHeight: 16, color: colors.lightBlue3 },
  write: { height: 32, paddingHorizontal: 10, justifyContent: 'center', borderRadius: 10 },
  writeText: {
    fontFamily: fonts.RubikMedium,
    fontSize: 13,
    color: colors.white,
    textDecorationLine: 'underline',
  },
})
