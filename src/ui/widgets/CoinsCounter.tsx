import { type ColorValue, Image, StyleSheet, Text } from 'react-native'
import { t } from '../../core/language'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../texts'
import { Pill, type PillProps } from './Pill'

type Props = PillProps & { coins?: number; textColor?: ColorValue }

export const CoinsCounter = ({ coins = 0, textColor = colors.darkBlueText, ...pill }: Props) => (
  <Pill {...pill} label={`${t('coins')}: ${coins}`} minWidth={60}>
    <Image source={images.coinIcon} style={styles.coin} />
    <Text style={[styles.number, { color: textColor }]}>{coins}</Text>
  </Pill>
)

const styles = StyleSheet.create({
  coin: { width: 25, height: 25, marginRight: 3 },
  number: { ...texts.counter, fontSize: 15 },
})
