import { Image, StyleSheet, View } from 'react-native'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { CountdownTo } from '../../ui/widgets/CountdownTo'
import { usePartners } from './usePartners'

/** Tells over a hidden partner when she will appear. */
export function Appearance({ partner }: { partner: CardGamePerson }) {
  const appearsAt = useModel(usePartners().hiddenPartner, state => state.appearsAt)
  if (!partner.locked || !appearsAt) return null
  const text = `${t(partner.name)} ${t('showAfter')}`
  return (
    <View style={styles.box}>
      <FitText style={styles.text}>{text}</FitText>
      <View style={styles.row}>
        <Image source={images.clockIcon} resizeMode="contain" style={styles.clock} />
        <CountdownTo until={appearsAt} label={text} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: '42%',
    alignSelf: 'center',
    maxWidth: 240,
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1.5,
    borderRadius: 16,
    borderColor: colors.lightBlue27,
    backgroundColor: `${colors.darkBlue26}d9`,
  },
  text: texts.label,
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  clock: { width: 20, height: 25 },
})
