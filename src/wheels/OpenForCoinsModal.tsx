import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../core/language'
import { useModel } from '../core/useModel'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { PlateButton } from '../ui/dialogs/buttons'
import { Headline } from '../ui/dialogs/Headline'
import { texts } from '../ui/texts'
import { CloseButton } from '../ui/widgets/CloseButton'
import { Dialog } from '../ui/widgets/Dialog'
import { OPENING_COINS } from './prices'
import type { WheelIndex } from './prizes'
import { useWheels } from './useWheels'

type Props = { wheel: WheelIndex | undefined }

/** The dollars do not open the wheel, but coins do. */
export function OpenForCoinsModal({ wheel }: Props) {
  const { purchases, dialogs } = useWheels()
  const isPaying = useModel(purchases, state => state.isPaying)
  return (
    <Dialog
      visible={wheel !== undefined}
      onClose={() => dialogs.close('openForCoins')}
      label={t('notEnoughDollars')}
      silent
    >
      <View style={styles.panel}>
        <Image source={images.backGroundBuyWheelModal} resizeMode="stretch" style={styles.board} />
        <Headline size={26} lines={2}>
          {t('notEnoughDollars')}
        </Headline>
        <Text style={styles.text}>{t('notEnoughDollarsDescr')}</Text>
        <PlateButton
          face="blueBorderButton"
          title={t('openBy')}
          rightIconInTitle={images.coinIcon}
          rightIconInTitleStyles={styles.coin}
          rightCostText={OPENING_COINS}
          rightCostTextStyles={styles.price}
          width={240}
          height={70}
          isWaiting={isPaying}
          onPress={() => wheel !== undefined && purchases.openForCoins(wheel)}
        />
        <CloseButton style={styles.close} />
      </View>
    </Dialog>
  )
}

const WIDTH = Math.min(metrics.width, 420)

const styles = StyleSheet.create({
  panel: {
    width: WIDTH,
    height: (WIDTH * 427) / 390,
    paddingTop: WIDTH * 0.42,
    paddingBottom: WIDTH * 0.11,
    paddingHorizontal: WIDTH * 0.16,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  board: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  text: texts.explanation,
  coin: { width: 32, height: 32, marginHorizontal: 6 },
  price: { ...texts.label, fontSize: 22, bottom: 0, marginRight: 0 },
  close: { position: 'absolute', top: WIDTH * 0.215, right: WIDTH * 0.02 },
})
