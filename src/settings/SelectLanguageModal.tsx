import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../core/language'
import { FitText } from '../platform/FitText'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { texts } from '../ui/texts'
import { CloseButton } from '../ui/widgets/CloseButton'
import { Dialog } from '../ui/widgets/Dialog'
import { Panel } from '../ui/widgets/Panel'
import { PressArea } from '../ui/widgets/PressArea'
import type { LanguageEntry } from './languages'

type Props = {
  visible: boolean
  languages: readonly LanguageEntry[]
  currentLocale: string
  onChoseLanguage: (locale: LanguageEntry['locale']) => void
  onClose: () => void
}

export const SelectLanguageModal = ({
  visible,
  languages,
  currentLocale,
  onChoseLanguage,
  onClose,
}: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('language')}>
    <CloseButton style={styles.close} />
    <Panel style={styles.panel}>
      <View role="heading" style={styles.heading}>
        <FitText style={styles.title}>{t('language')}</FitText>
      </View>
      {languages.map(({ title, locale }) => {
        const isCurrent = locale === currentLocale
        return (
          <PressArea
            key={locale}
            role="radio"
            checked={isCurrent}
            disabled={isCurrent}
            onPress={() => onChoseLanguage(locale)}
            style={styles.row}
          >
            {isCurrent && (
              <>
                <Image source={images.selectOptionBg} resizeMode="stretch" style={styles.chosen} />
                <Image source={images.selectMark} style={styles.mark} />
              </>
            )}
            <Text style={texts.label}>{title}</Text>
          </PressArea>
        )
      })}
    </Panel>
  </Dialog>
)

const isLow = metrics.height <= 600
const ROW = metrics.width * 0.7

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginRight: metrics.width * 0.05, marginBottom: 12 },
  panel: { alignItems: 'center', gap: isLow ? 9 : 15, paddingTop: 34 },
  // The title stands on the upper edge of the panel.
  heading: { position: 'absolute', top: isLow ? -25 : -30, width: '80%', alignItems: 'center' },
  title: {
    ...texts.title,
    fontSize: isLow ? 29 : 33,
    lineHeight: isLow ? 38 : 44,
    textShadowColor: colors.dark,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
  row: { width: ROW, height: 41, alignItems: 'center', justifyContent: 'center' },
  chosen: { position: 'absolute', left: 0, top: 0, width: ROW, height: 41 },
  mark: { position: 'absolute', left: 5, top: 4.5, width: 32, height: 32 },
})
