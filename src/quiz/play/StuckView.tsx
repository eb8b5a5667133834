import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { useLevel } from './useLevel'

/** The questions do not come: the player can ask for them again, or go back. */
export function StuckView() {
  const level = useLevel()
  const isOffline = useAppSelector(state => !state.app.connectionStatus)
  return (
    <View style={styles.page}>
      <Image source={images.cinemaIcon} style={styles.projector} />
      <FitText lines={2} style={styles.text}>
        {t(isOffline ? 'noConnection' : 'error')}
      </FitText>
      <PlateButton face="tryAgainBtn" title={t('tryAgain')} onPress={level.open} />
      <PlateButton face="restartBtn" title={t('goOut')} onPress={level.pressBack} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  projector: { width: 140, height: 140 },
  text: { ...texts.message, marginBottom: 12, paddingHorizontal: 30, fontSize: 24, lineHeight: 30 },
})
