import { Image, StyleSheet, Text } from 'react-native'
import { t } from '../../core/language'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { SideLamps } from '../../ui/dialogs/light'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'

type Props = DialogProps & { coins: number }

/** Thanks for the visit that has opened a poster. */
export const PosterGiftModal = ({ visible, onClose, coins }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('movieAddTitle')} image={images.bgChestOpen}>
    <SideLamps style={styles.lamps} />
    <Headline lines={3} style={styles.title}>
      {t('movieAddTitle')}
    </Headline>
    <Moving poses={pop} duration={450} pace="ease-out" style={styles.gift}>
      <Image source={images.coinsCashBack} style={styles.coins} />
      <Text style={styles.amount}>{coins}</Text>
    </Moving>
    <PlateButton face="roundedBlueBtn" title={t('takeReward')} width={220} height={62} />
  </Dialog>
)

const pop = [{ scale: 0.6, opacity: 0 }, { at: 0.6, scale: 1.08 }, {}]

const SIZE = Math.min(metrics.width, metrics.height * 0.5)

const styles = StyleSheet.create({
  lamps: { top: '12%', bottom: '12%' },
  title: { maxWidth: metrics.width * 0.8 },
  gift: { width: SIZE, height: SIZE },
  coins: { width: '100%', height: '100%' },
  amount: {
    ...texts.title,
    position: 'absolute',
    top: SIZE * 0.575,
    width: '100%',
    fontSize: SIZE * 0.11,
    lineHeight: SIZE * 0.14,
    textAlign: 'center',
  },
})
