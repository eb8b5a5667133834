import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { partnerById } from '../../core/cinema/partners/partnerById'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { PressArea } from '../../ui/widgets/PressArea'
import { AccessButton } from './AccessButton'
import { Appearance } from './Appearance'
import { Figure } from './Figure'
import type { PartnerPlace } from './PartnersCarousel'
import { Phone } from './Phone'
import { card, isLow } from './sizes'
import { usePartners, useProgress } from './usePartners'

/** A partner on the carousel, with a few words about her or him. */
export const PartnerCard = memo(({ partnerId, isNear, ...place }: PartnerPlace) => {
  const partner = useAppSelector(partnerById(partnerId))
  return <View style={styles.page}>{isNear && partner && <Card partner={partner} {...place} />}</View>
})

type CardProps = Omit<PartnerPlace, 'partnerId' | 'isNear'> & { partner: CardGamePerson }

function Card({ partner, isFirst, isInView }: CardProps) {
  const { pressPicture } = usePartners()
  const name = t(partner.name)
  return (
    <>
      <View style={styles.light} />
      <PressArea
        label={name}
        disabled={partner.locked}
        onPress={() => pressPicture(partner.id)}
        style={styles.figure}
      >
        <Figure partner={partner} height={card.tall} isMoving={isInView} isPremiumStill />
      </PressArea>
      <Appearance partner={partner} />
      {!!partner.photos?.length && (
        <View style={styles.phone}>
          <Phone partner={partner} isInView={isInView} isFirst={isFirst} />
        </View>
      )}
      <View style={styles.block}>
        <View style={styles.head}>
          <FitText style={styles.name}>{name}</FitText>
          <Progress partner={partner} />
        </View>
        <FitText lines={4} style={styles.text}>
          {t(partner.description)}
        </FitText>
        <AccessButton partner={partner} width={160} />
      </View>
    </>
  )
}

function Progress({ partner }: { partner: CardGamePerson }) {
  const progress = useProgress(partner)
  if (progress === null) return null
  return (
    <View style={styles.chip}>
      <FitText style={styles.progress}>{`${t('progress')}: ${progress}%`}</FitText>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { width: metrics.width, height: '100%' },
  light: {
    position: 'absolute',
    bottom: card.standing - 24,
    alignSelf: 'center',
    width: metrics.width * 0.8,
    height: 48,
    backgroundImage: `radial-gradient(closest-side, ${colors.lightBlue14}90, ${colors.lightBlue14}00)`,
  },
  figure: {
    position: 'absolute',
    bottom: card.standing,
    alignSelf: 'center',
    width: card.tall * 0.4,
    height: card.tall,
  },
  phone: { position: 'absolute', right: metrics.width * 0.08, bottom: card.standing - 6 },
  block: {
    position: 'absolute',
    bottom: card.bottom,
    left: 20,
    right: 20,
    height: card.block,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: isLow ? 8 : 12,
    borderWidth: 2,
    borderRadius: 25,
    borderColor: colors.lightBlue27,
    backgroundColor: colors.quizPink6,
  },
  head: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  name: texts.title,
  chip: {
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: colors.lightBlue40,
  },
  progress: { ...texts.caption, color: colors.white },
  text: { ...texts.explanation, fontSize: isLow ? 14 : 16, lineHeight: isLow ? 17 : 20 },
})
