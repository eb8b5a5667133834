import { Image, StyleSheet } from 'react-native'
import { MAX_LIVES } from '../../core/agreedRules'
import { t } from '../../core/language'
import { images } from '../../resources/images'
import { Pill, type PillProps } from './Pill'

const PLACES = Array.from({ length: MAX_LIVES }, (_, index) => index + 1)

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
