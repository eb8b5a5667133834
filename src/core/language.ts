import { device } from '../platform/device'
import { type Language, type TextKey, translations } from '../resources/translations'
import { writeText } from './persistence'
import { StorageKeys } from './storageKeys'

/** `locale` is the language in force. It changes only at the start: screens load pictures and texts once. */
export const i18n: { locale: Language } = { locale: 'en' }

/** The text of a key in the player's language, else in English. */
export const t = (key: TextKey): string => translations[i18n.locale][key] ?? translations.en[key] ?? ''

/** Ukrainian players are shown Russian, all others without a table English. */
const localeOfCode = new Map<string, Language>([
  ['en', 'en'],
  ['ru', 'ru'],
  ['uk', 'ru'],
  ['es', 'es'],
  ['id', 'id'],
  ['de', 'de'],
  ['pt', 'pt'],
])

/** Puts the language of a code in force and keeps it for the next start. */
export function setI18Global(code?: string | null) {
  i18n.locale = localeOfCode.get(code ?? '') ?? 'en'
  writeText(StorageKeys.LOCALE, i18n.locale)
}

/** Takes the device's language. */
export function getCurrentLocale() {
  setI18Global(device.locale().slice(0, 2))
}
