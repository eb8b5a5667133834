import { StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { Carousel } from '../../ui/Carousel'
import { clipped } from '../../ui/clipped'
import { Headline } from '../../ui/dialogs/Headline'
import { SideLamps } from '../../ui/dialogs/light'
import { Arrows } from '../Arrows'
import { LeaveButton } from '../LeaveButton'
import { spotlight } from '../spotlight'
import { GiftLabel } from './GiftLabel'
import { PartnerCard } from './PartnerCard'
import { PartnersDialogs } from './PartnersDialogs'
import { card, HEADROOM } from './sizes'
import { useNearPlaces } from './useNearPlaces'
import { PartnersContext, useNewPartners, usePartners } from './usePartners'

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
        <Cards />
        <GiftLabel />
        <LeaveButton onPress={partners.close} />
        <PartnersDialogs />
      </View>
    </PartnersContext>
  )
}

function Cards() {
  const partners = usePartners()
  const persons = useAppSelector(state => state.cinema.cardGamePersons)
  const inView = useModel(partners, state => state.inView)
  const isOnTop = useModel(partners, state => state.isOnTop)
  const isNear = useNearPlaces(inView)
  return (
    <>
      <Carousel pageWidth={metrics.width} index={inView} onChange={partners.goTo} style={styles.cards}>
        {persons.map(({ id }, place) => (
          <PartnerCard
            key={id}
            partnerId={id}
            isFirst={place === 0}
            isInView={isOnTop && place === inView}
            isNear={isNear(place)}
          />
        ))}
      </Carousel>
      <Arrows
        pictures={['leftArrow', 'rightArrow']}
        size={styles.arrow}
        top={metrics.height - card.standing - card.tall / 2}
        edge={26}
        place={inView}
        names={persons.map(({ name }) => t(name))}
        onGo={partners.goTo}
      />
    </>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    overflow: clipped,
    backgroundColor: colors.dark,
    backgroundImage: spotlight,
  },
  lamps: { top: 0, bottom: 0 },
  title: { position: 'absolute', top: HEADROOM, left: 50, right: 50 },
  cards: { ...StyleSheet.absoluteFill },
  arrow: { width: 49, height: 51 },
})
