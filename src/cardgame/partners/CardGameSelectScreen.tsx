import { StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { clipped } from '../../ui/clipped'
import { Headline } from '../../ui/dialogs/Headline'
import { SideLamps } from '../../ui/dialogs/light'
import { LeaveButton } from '../LeaveButton'
import { stageLight } from '../stageLight'
import { GiftLabel } from './GiftLabel'
import { PartnerCard } from './PartnerCard'
import { PartnersCarousel } from './PartnersCarousel'
import { PartnersDialogs } from './PartnersDialogs'
import { card, HEADROOM } from './sizes'
import { PartnersContext, useNewPartners } from './usePartners'

/** The partners one after another, each with a few words. */
export function CardGameSelectScreen() {
  const partners = useNewPartners('carousel')
  return (
    <PartnersContext value={partners}>
      <View style={styles.screen}>
        <SideLamps style={styles.lamps} />
        <View style={styles.title}>
          <Headline size={26}>{t('selectPartner')}</Headline>
        </View>
        <PartnersCarousel Page={PartnerCard} arrows={arrows} />
        <GiftLabel />
        <LeaveButton onPress={partners.close} />
        <PartnersDialogs />
      </View>
    </PartnersContext>
  )
}

const arrows = {
  pictures: ['leftArrow', 'rightArrow'],
  size: { width: 49, height: 51 },
  top: metrics.height - card.standing - card.tall / 2,
  edge: 26,
} as const

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    overflow: clipped,
    backgroundColor: colors.dark,
    backgroundImage: stageLight,
  },
  lamps: { top: 0, bottom: 0 },
  title: { position: 'absolute', top: HEADROOM, left: 50, right: 50 },
})
