/*
 * Lays out a level's reward in one row: the title, the dollars and, where there are any, the
 * coins. Only null leaves the coins out, so an amount of 0 would still be shown.
 */
import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { CountedNumber } from '../../ui/dialogs/CountedNumber'
import { texts } from '../../ui/texts'
import type { LevelReward } from '../level/levelReward'

/** What a won level pays. Dollars stand without groups of digits here. */
export const RewardRow = ({ dollars, coins }: LevelReward) => (
  <View style={styles.row}>
    <Text style={styles.title}>{t('reward')}</Text>
    <View style={styles.item}>
      <Image source={images.threeDollars} resizeMode="contain" style={styles.dollars} />
      <CountedNumber to={dollars} format={amount => `$ ${amount}`} style={styles.amount} />
    </View>
    {coins !== null && (
      <View style={styles.item}>
        <Image source={images.coinIcon} style={styles.coin} />
        <CountedNumber to={coins} style={styles.amount} />
      </View>
    )}
  </View>
)

/**
 * Worked out once, when the module loads, so a later change of width has no effect. A width of 379
 * gets the smaller letters, 380 the larger.
 */
const isNarrow = metrics.width < 380

/**
 * `space-evenly` spreads whatever parts are there, so the row stays balanced without coins. The
 * shared text styles are spread first, so that the sizes here win.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: `${colors.darkBlue26}b0`,
  },
  title: { ...texts.caption, fontSize: isNarrow ? 12 : 14 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dollars: { width: 42, height: 36 },
  coin: { width: 32, height: 32 },
  amount: { ...texts.label, fontSize: isNarrow ? 18 : 22 },
})
