import { StyleSheet, View } from 'react-native'
import type { AnimationKey } from '../../animations/catalogue'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'

const animations: Partial<Record<string, AnimationKey>> = {
  ru: 'loader_ru',
  es: 'loader_es',
  id: 'loader_id',
}

/** Stands in the place of a whole screen that waits. `locale` is that of the `app` slice. */
export const Loader = ({ locale }: { locale?: string }) => (
  <View accessible role="progressbar" aria-label={t('loading')} style={styles.screen}>
    <Animation source={animations[locale ?? ''] ?? 'loader_en'} autoPlay loop style={styles.animation} />
  </View>
)

const WIDTH = Math.min(metrics.width, 420)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.darkBlue3,
    // Towards its edges it is as dark as the screens before and after it.
    backgroundImage: `radial-gradient(circle, ${colors.darkBlue3}, ${colors.darkBlue26} 70%)`,
  },
  // The documents are 750 x 340.
  animation: { width: WIDTH, height: (WIDTH * 340) / 750 },
})
