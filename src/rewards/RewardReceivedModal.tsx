import { Image, StyleSheet, View } from 'react-native'
import { t } from '../core/language'
import { dollarsRender } from '../core/money'
import { Moving } from '../platform/Moving'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { PlateButton } from '../ui/dialogs/buttons'
import { CountedNumber } from '../ui/dialogs/CountedNumber'
import { Headline } from '../ui/dialogs/Headline'
import { Rays, SideLamps } from '../ui/dialogs/light'
import { texts } from '../ui/texts'
import { Dialog, type DialogProps } from '../ui/widgets/Dialog'

type Props = DialogProps & {
  chestRewardCount: number
  type: 'coins' | 'dollars'
}

/** Confirms coins or dollars that the player has just been given. */
export const RewardReceivedModal = ({ visible, onClose, ...reward }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('youReceived')} image={images.cinemaBg} silent>
    <Reward {...reward} />
  </Dialog>
)

type RewardProps = Pick<Props, 'chestRewardCount' | 'type'>

const pulse = [{ scale: 1 }, { scale: 1.5 }, { scale: 1 }]

function Reward({ chestRewardCount, type }: RewardProps) {
  return (
    <View style={styles.column}>
      <SideLamps style={styles.lamps} />
      <Headline size={34}>{t('youReceived')}</Headline>
      <View style={styles.light}>
        <Rays size={280} time={10_000} />
        <Moving poses={pulse} duration={1000} pace="ease-in">
          <Image
            source={type === 'coins' ? images.threeCoins : images.someDollars}
            resizeMode="contain"
            style={styles.prize}
          />
        </Moving>
        <CountedNumber
          to={chestRewardCount}
          format={type === 'dollars' ? dollarsRender : String}
          style={styles.amount}
        />
      </View>
      <PlateButton face="neonLightBlueButton" title={t('continue')} width={200} height={62} />
    </View>
  )
}

const styles = StyleSheet.create({
  lamps: { top: 30, bottom: 30 },
  column: { width: metrics.width, height: 460, alignItems: 'center', justifyContent: 'space-between' },
  light: { width: 280, height: 280, alignItems: 'center', justifyContent: 'center', gap: 16 },
  prize: { width: 112, height: 98 },
  amount: {
    ...texts.label,
    fontSize: 44,
    textShadowColor: colors.darkOrange,
    textShadowOffset: { width: 0, height: 3 },
    textShadowRadius: 2,
  },
})
