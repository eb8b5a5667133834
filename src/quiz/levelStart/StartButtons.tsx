import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { isSmall } from '../play/sizes'

/** The size of the card before a level. What points at its buttons has the same, and so finds them. */
export const startCard = {
  height: isSmall ? 400 : 450,
  justifyContent: 'space-evenly',
  paddingBottom: 82,
} as const

type Props = { onStart?: () => void; onStartWithVideo?: () => void }

/** At the foot of the card. */
export const StartButtons = ({ onStart, onStartWithVideo }: Props) => (
  <View style={styles.row}>
    {onStart && (
      <PlateButton
        face="redBorderBtn"
        title={t('play')}
        width={metrics.width * (onStartWithVideo ? 0.34 : 0.5)}
        height={60}
        onPress={onStart}
      />
    )}
    {onStartWithVideo && (
      <View style={styles.withVideo}>
        <PlateButton
          face="blueBorderBtn"
          title={t('play')}
          label={`${t('play')}: ${t('watchVideoBtn')}`}
          customTitleStyle={styles.title}
          leftIconInTitle={images.prize50}
          leftIconInTitleStyles={styles.hint}
          rightIconInTitle={images.whiteAdIcon}
          rightIconInTitleStyles={styles.video}
          width={metrics.width * 0.44}
          height={60}
          inset={12}
          onPress={onStartWithVideo}
        />
        <Image source={images.badgeX2} style={styles.badge} />
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 14,
    left: 14,
    right: 14,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
  },
  withVideo: { marginLeft: 'auto' },
  title: { fontSize: 19 },
  hint: { width: 28, height: 28, marginRight: 5 },
  video: { width: 24, height: 19, marginLeft: 6 },
  badge: { position: 'absolute', top: -14, left: -10, width: 36, height: 36, pointerEvents: 'none' },
})
