import { StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { SafeOverflowNote } from '../../rewards/SafeOverflowNote'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { Rays, SideLamps } from '../../ui/dialogs/light'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { Contents } from './BankGiftModal'

type Props = DialogProps & {
  dollars: number
  coins: number
  /** The safe has not had room for all the dollars. */
  overflows: boolean
}

/** Shows what a gift of the bank has brought. */
export const BankRewardModal = ({ visible, onClose, dollars, coins, overflows }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('youReceived')} image={images.cinemaBg} silent>
    <View style={styles.column}>
      <SideLamps style={styles.lamps} />
      <Headline size={34}>{t('youReceived')}</Headline>
      <View style={styles.light}>
        <Rays size={280} time={10_000} />
        <Moving poses={pop} duration={420} pace="ease-out">
          <Contents dollars={dollars} coins={coins} />
        </Moving>
      </View>
      {overflows && <SafeOverflowNote />}
      <PlateButton face="neonLightBlueButton" title={t('continue')} width={200} height={62} />
    </View>
  </Dialog>
)

const pop = [{ scale: 0.7 }, { at: 0.6, scale: 1.6 }, { scale: 1.4 }]

const styles = StyleSheet.create({
  column: { width: metrics.width, height: 420, alignItems: 'center', justifyContent: 'space-between' },
  lamps: { top: 20, bottom: 20 },
  light: { width: 280, height: 220, alignItems: 'center', justifyContent: 'center' },
})
