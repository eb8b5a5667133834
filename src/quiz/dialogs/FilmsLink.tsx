import { Image, StyleSheet, View } from 'react-native'
import { analyticsEvents, sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { hitSlope } from '../../ui/theme'
import { PressArea } from '../../ui/widgets/PressArea'

/** `isNew`: an arrow points at it, since the player has never opened a films list. */
export type FilmsButton = { isNew: boolean; onPress: () => void }

/** Leads to the list of the level's films. */
export function FilmsLink({ isNew, onPress }: FilmsButton) {
  const open = () => {
    onPress()
    sendEvent(analyticsEvents.filmsButtonTap)
  }
  return (
    <View style={styles.row}>
      {isNew && <Animation source="arrowRedSmall" autoPlay loop style={styles.pointer} />}
      <PressArea hitSlop={hitSlope.standardBigSlope} onPress={open} style={styles.link}>
        <FitText style={styles.text}>{t('levelFilmsList')}</FitText>
        <Image source={images.arrowDown} style={styles.arrow} />
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 28 },
  pointer: { width: 55, height: 29, marginRight: 4 },
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...texts.caption, fontSize: 15, color: colors.lightBlue24, textDecorationLine: 'underline' },
  arrow: { width: 16, height: 12 },
})
