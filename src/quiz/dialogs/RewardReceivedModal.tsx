/*
 * Shows a reward as a picture and a counted number, with one button that closes the dialog. The
 * outer component keeps `visible` and `onClose` for the dialog and hands the rest to the content,
 * where the type of the reward selects picture and number format. It is display only: no balance
 * is changed here.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { Dialog, useCloseDialog } from '../../ui/widgets/Dialog'
import type { RewardReceivedModalProps } from '../dialogs.types'
import { PlateButton } from './buttons'
import { CountedNumber } from './CountedNumber'
import { Headline } from './Headline'
import { Rays, SideLamps } from './light'
import { useMove } from './motion'

/** Confirms coins or dollars that the player has just been given. */
export const RewardReceivedModal = ({ visible, onClose, ...reward }: RewardReceivedModalProps) => (
  <Dialog visible={visible} onClose={onClose} label={t('youReceived')} image={images.cinemaBg} silent>
    <Reward {...reward} />
  </Dialog>
)

type RewardProps = Pick<RewardReceivedModalProps, 'chestRewardCount' | 'type'>

/**
 * Picture and format are chosen by two separate tests of `type`: coins are written by `String`,
 * dollars by `dollarsRender`. A further type would need a case in both.
 */
function Reward({ chestRewardCount, type }: RewardProps) {
  // Runs once, when the content appears. The easing starts slowly, so the halfway value is reached
  // only after about two thirds of the second.
  const pulse = useMove({ from: 0.01, to: 1, duration: 1000, easing: Easing.in(Easing.ease) })
  // Swells and shrinks back in one run: 0.25 gives 1.25, 0.5 gives 1.5, 0.75 gives 1.25 again, and
  // the end is the picture's own size.
  const scale = pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.5, 1] })
  return (
    <View style={styles.column}>
      <SideLamps style={styles.lamps} />
      <Headline size={34}>{t('youReceived')}</Headline>
      <View style={styles.light}>
        <Rays size={280} time={10_000} />
        <Animated.Image
          source={type === 'coins' ? images.threeCoins : images.someDollars}
          resizeMode="contain"
          style={[styles.prize, { transform: [{ scale }] }]}
        />
        <CountedNumber
          to={chestRewardCount}
          format={type === 'dollars' ? dollarsRender : String}
          style={styles.amount}
        />
      </View>
      <Continue />
    </View>
  )
}

/**
 * A component of its own so that the hook runs beneath `Dialog`; in `RewardReceivedModal` it would
 * run outside of it. The hook is called during rendering, and its result becomes the press
 * handler.
 */
const Continue = () => (
  <PlateButton
    face="neonLightBlueButton"
    title={t('continue')}
    width={200}
    height={62}
    onPress={useCloseDialog()}
  />
)

/**
 * `light` is as large as the rays, 280. They take no room in it, so picture and number are centred
 * over them as if they stood alone.
 */
const styles = StyleSheet.create({
  lamps: { top: 30, bottom: 30 },
  column: { width: metrics.width, height: 460, alignItems: 'center', justifyContent: 'space-between' },
  light: { width: 280, height: 280, alignItems: 'center', justifyContent: 'center', gap: 16 },
  prize: { width: 112, height: 98 },
  amount: {
    fontFamily: fonts.CCGlyphorLower,
    fontSize: 44,
    color: colors.white,
    textShadowColor: colors.darkOrange,
    textShadowOffset: { width: 0, height: 3 },
    textShadowRadius: 2,
  },
})
