import type { ReactNode } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Rays, SideLamps } from '../../ui/dialogs/light'
import { texts } from '../../ui/texts'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'

export type LevelChestOffer = { coins: number; factor: number; coinsByVideo: number }

type Props = DialogProps & {
  offer: LevelChestOffer
  /** The coins can be taken without a video. */
  hasFreeButton: boolean
  onTake: () => void
  onMultiply: () => void
}

/** The full chest: its coins as they are, or many times as many for a video. */
export const ChestOpenedModal = ({ offer, hasFreeButton, onTake, onMultiply, ...dialog }: Props) => (
  <Dialog {...dialog} label={t('chestWithPrize')} image={images.cinemaBg} silent>
    <SideLamps style={styles.lamps} />
    <CloseButton isInCorner />
    <View style={styles.light}>
      <Rays size={CHEST * 1.5} />
      <Image source={images.bigChest} style={styles.chest} />
    </View>
    <View style={styles.offers}>
      {hasFreeButton && (
        <Offer coins={offer.coins} picture={<Image source={images.coinIcon} style={styles.coin} />}>
          <PlateButton
            face="neonBlueSmall"
            title={t('getReward')}
            label={`${t('getReward')}: ${offer.coins}`}
            width={148}
            height={60}
            onPress={onTake}
          />
        </Offer>
      )}
      <Offer
        coins={offer.coinsByVideo}
        picture={
          <>
            <Image source={images.threeCoins} resizeMode="contain" style={styles.coins} />
            <View style={styles.badge}>
              <Image source={images.bonusBg} style={styles.burst} />
              <Text style={styles.factor}>x{offer.factor}</Text>
            </View>
          </>
        }
      >
        <PlateButton
          face="neonRedSmall"
          title={t('getReward')}
          label={`${t('getReward')}: ${offer.coinsByVideo}, ${t('watchVideoBtn')}`}
          leftIconInTitle={images.youtubeRed}
          leftIconInTitleStyles={styles.video}
          inset={14}
          width={148}
          height={60}
          onPress={onMultiply}
        />
      </Offer>
    </View>
  </Dialog>
)

type OfferProps = { coins: number; picture: ReactNode; children: ReactNode }

const Offer = ({ coins, picture, children }: OfferProps) => (
  <View style={styles.offer}>
    <View style={styles.picture}>{picture}</View>
    <Text style={styles.amount}>{coins}</Text>
    {children}
  </View>
)

const CHEST = Math.min(metrics.width * 0.64, metrics.height * 0.36)

const styles = StyleSheet.create({
  lamps: { top: '15%', bottom: '15%' },
  light: { width: CHEST, height: CHEST, alignItems: 'center', justifyContent: 'center', marginBottom: 36 },
  chest: { width: CHEST, height: CHEST },
  offers: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  offer: { alignItems: 'center', gap: 4 },
  picture: { width: 100, height: 72, alignItems: 'center', justifyContent: 'flex-end' },
  coin: { width: 50, height: 50 },
  coins: { width: 80, height: 71 },
  badge: { position: 'absolute', top: -6, right: -16, width: 44, height: 44 },
  burst: { width: 44, height: 44 },
  factor: { ...texts.label, position: 'absolute', alignSelf: 'center', lineHeight: 44 },
  amount: { ...texts.label, fontSize: 32 },
  video: { width: 26, height: 21, marginRight: 6 },
})
