import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { clipped } from '../../ui/clipped'
import { texts } from '../../ui/texts'
import { LeaveButton } from '../LeaveButton'
import { AvatarStrip } from './AvatarStrip'
import { Foyer } from './Foyer'
import { GiftLabel } from './GiftLabel'
import { PartnerPage } from './PartnerPage'
import { PartnersCarousel } from './PartnersCarousel'
import { PartnersDialogs } from './PartnersDialogs'
import { ceiling } from './sizes'
import { PartnersContext, useNewPartners, usePartners } from './usePartners'

/** The partners in the foyer, one at a time, and all their portraits below. */
export function CardGameSliderScreen() {
  const partners = useNewPartners('slider')
  return (
    <PartnersContext value={partners}>
      <View style={styles.screen}>
        <Foyer />
        <PartnersCarousel Page={PartnerPage} arrows={arrows} />
        <PremiumLabel />
        <GiftLabel />
        <LeaveButton onPress={partners.close} />
        <AvatarStrip />
        <PartnersDialogs />
      </View>
    </PartnersContext>
  )
}

const arrows = {
  pictures: ['newLeftArrow', 'newRightArrow'],
  size: { width: 40, height: 78 },
  top: metrics.height * 0.42,
  edge: -2,
} as const

/** The device mostly knows of the gift before anybody has read this. */
const appear = [{ opacity: 0 }, {}]

/** Marks premium partners while no gift hangs in its place. */
function PremiumLabel() {
  const partners = usePartners()
  const inView = useModel(partners, state => state.inView)
  const isGiftThere = useModel(partners.dailyGift, state => state.stage !== 'unknown')
  const isPremium = useAppSelector(state => !!state.cinema.cardGamePersons[inView]?.premium)
  if (!isPremium || isGiftThere) return null
  return (
    <Moving poses={appear} duration={300} delay={400} style={styles.premium}>
      <Image source={images.premiumLabel} style={styles.ribbon} />
      <FitText style={styles.word}>{t('premium').toUpperCase()}</FitText>
      <FitText style={styles.word}>{t('character').toUpperCase()}</FitText>
    </Moving>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: clipped, backgroundColor: colors.darkBlue26 },
  premium: {
    position: 'absolute',
    top: ceiling + 8,
    alignSelf: 'center',
    width: 219,
    height: 44.4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 28,
    paddingTop: 4,
  },
  ribbon: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  word: { ...texts.caption, fontSize: 12, color: colors.white, maxWidth: 68 },
})
