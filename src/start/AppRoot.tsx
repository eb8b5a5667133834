import { lazy, Suspense, useEffect, useState } from 'react'
import { LogBox } from 'react-native'
import { Provider } from 'react-redux'
import { getCurrentLocale, i18n, setI18Global, t } from '../core/language'
import { readText } from '../core/persistence'
import { crashReporterDsn } from '../core/settings'
import { StorageKeys } from '../core/storageKeys'
import { store } from '../core/store'
import { loadFonts } from '../platform/loadFonts'
import { option } from '../platform/options'
import { pictures } from '../platform/pictures'
import { system } from '../platform/system'
import { crashReporter } from '../platform/vendors'
import { standInTexts } from '../platform/vendors/standInTexts'
import { entryImages } from '../resources/entryImages'
import { displayFont, otherFonts } from '../resources/fonts'
import { AppNavigator } from './AppNavigator'
import { GlobalController } from './GlobalController'
import { startUp } from './startUp'

crashReporter.start(crashReporterDsn)
LogBox.ignoreAllLogs()
// Too large to come beside the game's code, and early enough for the first screen.
pictures.prepare([entryImages.mainBg])

/**
 * All widgets in all their states, or all dialogs of the quiz, for whoever builds the next one. Players' builds leave
 * both out.
 */
const KitPage =
  (__DEV__ || process.env.EXPO_PUBLIC_PAGE === 'kit') && option('kit') !== undefined
    ? lazy(() => (option('kit') === 'quiz' ? import('./DialogsPage') : import('./KitPage')))
    : null

let isPrepared = false
// Without its fonts the game is plain, but it can be played.
const preparation = Promise.allSettled([settleLanguage(), loadFonts(displayFont)]).then(() => {
  isPrepared = true
  // Its first requests are on their way while the first screen is drawn.
  if (!KitPage) store.dispatch(startUp())
  loadFonts(otherFonts).catch(() => {})
})

/** Draws nothing until the language is settled: screens take their texts and pictures from it. */
export function AppRoot() {
  const [localeIsDone, setLocaleIsDone] = useState(isPrepared)
  useEffect(() => {
    preparation.then(() => setLocaleIsDone(true))
  }, [])
  if (!localeIsDone) return null
  if (KitPage)
    return (
      <Provider store={store}>
        <Suspense>
          <KitPage />
        </Suspense>
      </Provider>
    )
  return (
    <Provider store={store}>
      <GlobalController />
      <AppNavigator />
    </Provider>
  )
}

async function settleLanguage() {
  const chosen = await readText(StorageKeys.LOCALE)
  await (chosen ? setI18Global(chosen) : getCurrentLocale())
  system.setLanguage(i18n.locale)
  standInTexts.t = t
}
