import { Image, StyleSheet } from 'react-native'
import { t } from '../../core/language'
import { images } from '../../resources/images'
import { Pill, type PillProps } from './Pill'

const PLACES = [1, 2, 3, 4, 5]

export const LivesCounter = ({ currentLifes, ...pill }: PillProps & { currentLifes: number }) => (
  <Pill {...pill} label={`${t('lifes')}: ${currentLifes}`} minWidth={40}>
    {PLACES.map(place => (
      <Image
        key={place}
        source={place <= currentLifes ? images.heartItem : images.emptyHeartIcon}
        resizeMode="contain"
        style={styles.heart}
      />
    ))}
  </Pill>
)

const styles = StyleSheet.create({ heart: { width: 15, height: 20 } })
