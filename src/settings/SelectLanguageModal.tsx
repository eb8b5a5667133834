import { Image, StyleSheet, Text } from 'react-native'
import { t } from '../core/language'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { SignPanel } from '../ui/dialogs/SignPanel'
import { texts } from '../ui/texts'
import { Dialog } from '../ui/widgets/Dialog'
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
    <SignPanel title={t('language')} style={styles.panel}>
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
    </SignPanel>
  </Dialog>
)

const isLow = metrics.height <= 600
const ROW = metrics.width * 0.7

const styles = StyleSheet.create({
  panel: { gap: isLow ? 9 : 15 },
  row: { width: ROW, height: 41, alignItems: 'center', justifyContent: 'center' },
  chosen: { position: 'absolute', left: 0, top: 0, width: ROW, height: 41 },
  mark: { position: 'absolute', left: 5, top: 4.5, width: 32, height: 32 },
})
