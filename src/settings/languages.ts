import type { Language } from '../resources/translations'

export type LanguageEntry = { title: string; locale: Language }

/** Each language in its own words, in the order of the list. */
export const languages: readonly LanguageEntry[] = [
  { title: 'Русский', locale: 'ru' },
  { title: 'English', locale: 'en' },
  { title: 'Español', locale: 'es' },
  { title: 'bahasa Indonesia', locale: 'id' },
  { title: 'Deutsche', locale: 'de' },
  { title: 'Portuguesa', locale: 'pt' },
]

export const languageTitle = (locale: string) => languages.find(entry => entry.locale === locale)?.title ?? ''
