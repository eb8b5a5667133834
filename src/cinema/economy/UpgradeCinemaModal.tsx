import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import { useAppSelector } from '../../core/store'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { PANEL_ROOM, PicturePanel } from '../../ui/dialogs/PicturePanel'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { SlideSwitch } from '../../ui/widgets/SlideSwitch'
import { FreeButton } from './FreeButton'
import { type UpgradeOffer, upgradeOffer } from './upgradeOffer'

type Props = DialogProps & {
  offer: UpgradeOffer | null
  /** A finger points at the maximum, and then at the video that makes it free. */
  pointsAtMaximum: boolean
  onSwitch: (isMaximum: boolean) => void
  onBuy: (offer: UpgradeOffer) => void
  onWatchVideo: (offer: UpgradeOffer) => void
}

const faces = {
  cashier: { title: 'ticketOffice', picture: images.upgradeCashier },
  kiosk: { title: 'popcornKiosk', picture: images.upgradeKiosk },
} as const

/** Raises a ticket office or a kiosk, for dollars or for a video. */
export const UpgradeCinemaModal = ({ visible, onClose, offer, ...rest }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={offer ? t(faces[offer.element].title) : undefined}>
    {offer && <Offer offer={offer} {...rest} />}
  </Dialog>
)

type OfferProps = Omit<Props, keyof DialogProps | 'offer'> & { offer: UpgradeOffer }

function Offer({ offer, pointsAtMaximum, onSwitch, onBuy, onWatchVideo }: OfferProps) {
  const isAffordable = useAppSelector(state => state.cinema.totalDollarsCount > offer.cost)
  const showsWay = useAppSelector(state => !!state.app.remoteConfig.neon_lvl_line_in_upgrade_modal)
  const isMaximumMore = useAppSelector(
    state =>
      pointsAtMaximum && upgradeOffer(state.cinema, { ...offer, isMaximum: true }).level > offer.from + 1,
  )
  const { title, picture } = faces[offer.element]
  return (
    <PicturePanel
      picture={<Image source={picture} resizeMode="contain" style={styles.picture} />}
      title={t(title)}
    >
      <View style={styles.levels}>
        <Text style={styles.level}>{t('level')}</Text>
        {(offer.isMaximum || showsWay) && (
          <>
            <Text style={styles.level}>{offer.from}</Text>
            <Image source={images.arrowRightRed} style={styles.arrow} />
          </>
        )}
        <Fresh of={offer.level}>
          <Text style={[styles.level, styles.next]}>{offer.level}</Text>
        </Fresh>
      </View>
      <View style={styles.profit}>
        <Image source={images.dollar} style={styles.note} />
        <View style={styles.amounts}>
          <FitText style={texts.caption}>{t('profit')}</FitText>
          <FitText style={texts.label}>{`${dollarsRender(offer.profit)} / 4 ${t('seconds2')}`}</FitText>
        </View>
        <Fresh of={offer.gain}>
          <Text style={styles.gain}>{`+ ${dollarsRender(offer.gain)}`}</Text>
        </Fresh>
      </View>
      <SlideSwitch
        labels={['x1', t('maximum')]}
        chosen={offer.isMaximum ? 1 : 0}
        onChoose={side => onSwitch(side === 1)}
      >
        {isMaximumMore && !offer.isMaximum && (
          <Animation source="fingerTap" autoPlay loop style={styles.finger} />
        )}
      </SlideSwitch>
      <View style={styles.buttons}>
        <PlateButton
          face={isAffordable ? 'neonBlueSmall' : 'neonNotLight'}
          title={dollarsRender(offer.cost)}
          width={BUTTON}
          disabled={!isAffordable}
          onPress={() => onBuy(offer)}
        />
        <FreeButton
          width={BUTTON}
          isPointedAt={isMaximumMore && offer.isMaximum}
          onPress={() => onWatchVideo(offer)}
        />
      </View>
    </PicturePanel>
  )
}

const pop = [{ scale: 1 }, { at: 0.3, scale: 1.25 }, { scale: 1 }]

/** Greets a new number with a small jump. */
const Fresh = ({ of, children }: { of: number; children: React.ReactNode }) => (
  <Moving poses={pop} round={of} duration={260} pace="ease-out">
    {children}
  </Moving>
)

const BUTTON = Math.min(150, PANEL_ROOM / 2 - 4)

const styles = StyleSheet.create({
  picture: { width: 140, height: 140 },
  levels: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  level: { ...texts.label, color: colors.lightBlue3 },
  next: { fontSize: 22, color: colors.white },
  arrow: { width: 24, height: 18 },
  profit: {
    alignSelf: 'stretch',
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: `${colors.darkBlue26}b0`,
  },
  note: { width: 44, height: 27 },
  amounts: { flex: 1, alignItems: 'flex-start' },
  gain: { ...texts.label, color: colors.green1 },
  finger: { position: 'absolute', top: 8, width: 76, height: 76 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
})
