import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../core/language'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { texts } from '../ui/texts'
import { ImageButton } from '../ui/widgets/ImageButton'

type Props = {
  heartCount: number
  /** In coins. */
  heartCost: number
  /** Percent saved. */
  discountType?: number
  disabled?: boolean
  onBuyPress: () => void
}

/** Lives for coins, as a row of the shop. */
export const LivesOfferTile = ({ heartCount, heartCost, discountType, disabled, onBuyPress }: Props) => (
  <View style={styles.tile}>
    <Image source={images.buyOptionsBG} resizeMode="stretch" style={styles.face} />
    <Image source={images.heartIcon2} style={styles.heart} />
    <Text style={styles.count}>{heartCount}</Text>
    <View style={styles.room} />
    {discountType && (
      <View style={styles.discount}>
        <Image source={images.discountIcon} style={styles.badge} />
        <Text style={styles.percent}>{`-${discountType}%`}</Text>
      </View>
    )}
    <ImageButton
      background={images.borderRedSmallBtn}
      leftIconInTitle={images.coinIcon}
      leftIconInTitleStyles={styles.coin}
      title={String(heartCost)}
      label={`${t('lifes')}: ${heartCount}, ${t('coins')}: ${heartCost}`}
      customTitleStyle={styles.cost}
      container={[styles.button, disabled && styles.off]}
      disabled={disabled}
      onPress={onBuyPress}
    />
  </View>
)

const styles = StyleSheet.create({
  tile: {
    width: 0.9 * metrics.width - 50,
    height: 56,
    marginVertical: 6,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  heart: { width: 35, height: 31, marginRight: 8 },
  count: { ...texts.label, fontSize: 20 },
  room: { flex: 1 },
  discount: { width: 51, height: 53, marginRight: 6, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', width: 51, height: 53 },
  percent: { ...texts.label, fontSize: 13, color: colors.darkBlue25 },
  button: { width: 96, height: 43, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.5 },
  coin: { width: 26, height: 24, marginRight: 5 },
  cost: { fontSize: 18, color: colors.white },
})
