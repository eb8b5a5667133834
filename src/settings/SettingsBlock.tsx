import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { sendEvent } from '../core/analytics'
import { t } from '../core/language'
import { writeText } from '../core/persistence'
import { restartGame } from '../core/restartGame'
import { StorageKeys } from '../core/storageKeys'
import { useAppSelector } from '../core/store'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { texts } from '../ui/texts'
import { ImageButton } from '../ui/widgets/ImageButton'
import { type LanguageEntry, languageTitle } from './languages'
import { SelectLanguageModal } from './SelectLanguageModal'
import { SettingsModal } from './SettingsModal'
import type { Account } from './useAccount'

type Props = {
  account: Account
  languages: readonly LanguageEntry[]
  addCoins?: () => void
  openCardGame?: () => void
  userId?: number
}

/** Sign-in and settings at the foot of a start screen, with the dialogs behind them. */
export function SettingsBlock({ account, languages, ...developerMenu }: Props) {
  const locale = useAppSelector(state => state.app.locale)
  const [dialog, setDialog] = useState<'settings' | 'language'>()
  const [chosen, setChosen] = useState<string>()
  const currentLocale = chosen ?? locale

  const closeSettings = () => {
    setDialog(undefined)
    sendEvent('settings_tap')
  }
  const changeLanguage = async (code: string) => {
    setChosen(code)
    setDialog(undefined)
    await writeText(StorageKeys.LOCALE, code)
    setTimeout(restartGame, 200)
  }
  return (
    <View style={styles.block}>
      {account.offersSignIn && (
        <View style={styles.offer}>
          <Text style={styles.text}>{`${t('saveProgress')}:`}</Text>
          <ImageButton
            background={images.roundedBlueBtn}
            leftIconInTitle={images.facebook}
            leftIconInTitleStyles={styles.account}
            title={t('signIn')}
            customTitleStyle={styles.signIn}
            container={styles.pill}
            onPress={account.signIn}
          />
        </View>
      )}
      <ImageButton
        background={images.settingsBtn}
        label={t('settings')}
        hitSlop={{ top: 6, bottom: 14, left: 14, right: 14 }}
        container={styles.settings}
        onPress={() => setDialog('settings')}
      />
      <SettingsModal
        visible={dialog === 'settings'}
        currentLanguage={languageTitle(currentLocale)}
        onSelectLanguagePress={() => setDialog('language')}
        showFbLogoutButton={!account.offersSignIn}
        fbLogout={account.signOut}
        removeProgress={account.removeProgress}
        onClose={closeSettings}
        {...developerMenu}
      />
      <SelectLanguageModal
        visible={dialog === 'language'}
        languages={languages}
        currentLocale={currentLocale}
        onChoseLanguage={changeLanguage}
        onClose={() => setDialog(undefined)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10 },
  offer: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 8,
    paddingBottom: 10,
    paddingHorizontal: 18,
    borderRadius: 20,
    backgroundColor: `${colors.dark}99`,
  },
  text: { ...texts.message, fontSize: 16, lineHeight: 21 },
  pill: { width: 150, height: 46, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  account: { width: 28, height: 28, marginRight: 8 },
  signIn: { fontSize: 16, color: colors.white },
  settings: { width: 44, height: 44 },
})
