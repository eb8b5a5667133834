import { Image, StyleSheet, Text, View } from 'react-native'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { PANEL_ROOM, PicturePanel } from '../../ui/dialogs/PicturePanel'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps, useCloseDialog } from '../../ui/widgets/Dialog'
import { CoinButton } from '../CoinButton'
import { type AccessPrice, START_NOW_PRICE } from './access'

type Props = DialogProps & {
  partner: CardGamePerson | undefined
  price: AccessPrice
  isPaying: boolean
  refusals: number
  onStartNow: () => void
  onInvest: () => void
}

/** What opens a partner who cannot be played yet. */
export const OpenAccessModal = ({ visible, onClose, partner, ...offer }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('openAccess')}>
    {partner && <Offer partner={partner} {...offer} />}
  </Dialog>
)

type OfferProps = Omit<Props, keyof DialogProps> & { partner: CardGamePerson }

function Offer({ partner, price, isPaying, refusals, onStartNow, onInvest }: OfferProps) {
  const isForDollars = price.in === 'dollars'
  const isAffordable = useAppSelector(state => state.cinema.totalDollarsCount >= price.count)
  const close = useCloseDialog()
  return (
    <PicturePanel picture={<Portrait partner={partner} />} title={t('openAccess')}>
      <FitText lines={3} style={styles.text}>
        {t(isForDollars ? 'investText' : 'girlAccessModal')}
      </FitText>
      <View style={styles.price}>
        {isForDollars && <Text style={texts.caption}>{t('amountInvestment')}</Text>}
        <View style={styles.row}>
          {isForDollars && <Image source={images.dollar} style={styles.note} />}
          <Text style={styles.amount}>{isForDollars ? dollarsRender(price.count) : `${price.count}%`}</Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <CoinButton
          face="blueBtn"
          title={t('startGameFor')}
          price={START_NOW_PRICE}
          width={WIDE_BUTTON}
          height={50}
          isWaiting={isPaying}
          refusals={refusals}
          onPress={onStartNow}
        />
        <View style={isForDollars && !isAffordable && styles.dim}>
          <PlateButton
            face="blueBtn"
            title={t(isForDollars ? 'invest' : 'ok')}
            width={BUTTON}
            height={50}
            disabled={isForDollars && !isAffordable}
            onPress={isForDollars ? onInvest : close}
          />
        </View>
      </View>
    </PicturePanel>
  )
}

const Portrait = ({ partner }: { partner: CardGamePerson }) => (
  <View style={styles.frame}>
    <Image
      source={images[`personPreview${partner.girlImageNumber}`]}
      resizeMode="cover"
      style={styles.face}
    />
    <View style={styles.name}>
      <FitText style={styles.nameText}>{t(partner.name)}</FitText>
    </View>
  </View>
)

const GAP = 8
const BUTTON = (PANEL_ROOM - GAP) * 0.42
const WIDE_BUTTON = (PANEL_ROOM - GAP) * 0.58

const styles = StyleSheet.create({
  frame: {
    width: 116,
    height: 138,
    overflow: 'hidden',
    borderWidth: 4,
    borderRadius: 14,
    borderColor: colors.white,
    backgroundColor: colors.lightBlue40,
  },
  face: { width: '100%', height: '100%' },
  name: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.dark}80`,
  },
  nameText: texts.label,
  text: texts.explanation,
  price: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: 10,
    borderRadius: 16,
    backgroundColor: `${colors.darkBlue26}b0`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { width: 44, height: 27 },
  amount: { ...texts.label, fontSize: 26, color: colors.lightYellow1 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
  dim: { opacity: 0.3 },
})
