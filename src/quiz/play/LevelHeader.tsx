import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { hitSlope } from '../../resources/theme'
import { CoinsCounter } from '../../ui/widgets/CoinsCounter'
import { LivesCounter } from '../../ui/widgets/LivesCounter'
import { PressArea } from '../../ui/widgets/PressArea'
import { HEADER, topMargin } from './sizes'
import { useLevel } from './useLevel'

export function LevelHeader() {
  const level = useLevel()
  const lives = useAppSelector(state => state.levels.life.count)
  const coins = useAppSelector(state => state.levels.coins)
  const { number } = level.entry.level
  // Beginners are not sent to the shop.
  const shop = { isPlusEnebled: number > 3, onPress: level.openShop }
  return (
    <View style={styles.header}>
      <BackButton onPress={level.pressBack} />
      <LivesCounter currentLifes={lives} {...shop} />
      <View role="heading" style={styles.room}>
        <FitText style={styles.title}>{`${t('level')} ${number}`}</FitText>
      </View>
      <CoinsCounter coins={coins} {...shop} />
    </View>
  )
}

export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <PressArea label={t('goOut')} hitSlop={hitSlope.standardSmallSlope} onPress={onPress} style={styles.back}>
    <Image source={images.backArrowIcon} resizeMode="contain" style={styles.arrow} />
  </PressArea>
)

const styles = StyleSheet.create({
  header: {
    height: HEADER,
    marginTop: topMargin,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  back: { width: 30, height: 36, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 22, height: 30 },
  room: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  title: { fontFamily: fonts.CCGlyphorLower, fontSize: 19, color: colors.white },
})
