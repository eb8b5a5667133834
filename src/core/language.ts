import { device } from '../platform/device'
import de from '../resources/translations/interface.de'
import en, { type InterfaceKey } from '../resources/translations/interface.en'
import es from '../resources/translations/interface.es'
import id from '../resources/translations/interface.id'
import pt from '../resources/translations/interface.pt'
import ru from '../resources/translations/interface.ru'
import { writeText } from './persistence'
import { StorageKeys } from './storageKeys'

/** The six languages of the game. */
export type Locale = 'en' | 'ru' | 'es' | 'id' | 'de' | 'pt'

type Table = Readonly<Record<string, string | undefined>>
const tables: Record<Locale, Table> = { en, ru, es, id, de, pt }

/** `locale` is the language in force. It changes only at the start: screens load pictures and texts once. */
export const i18n: { locale: Locale } = { locale: 'en' }

/** Keys are often composed, so any text passes; the known ones are suggested. */
type TextKey = InterfaceKey | (string & {})

/** The text of a key in the player's language, else in English. */
export const t = (key: TextKey): string => tables[i18n.locale][key] ?? tables.en[key] ?? ''

/** Ukrainian players are shown Russian, all others without a table English. */
const localeOfCode = new Map<string, Locale>([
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
