import { serverUrl } from '../platform/serverUrl'

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so every name is written out. The values given
// here serve development; a build for players sets its own.

export const ApiConfig = {
  /** Stands before every endpoint. */
  DOMAIN: `${serverUrl}/crm/`,
  CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID || 'mobile_app_1',
  CLIENT_SECRET: process.env.EXPO_PUBLIC_CLIENT_SECRET || 'nortavel_development_01',
} as const

/** Where the crash reporter sends its reports; empty in development. */
export const crashReporterDsn = process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN || ''

/** The app's keys at the ad-mediation service. */
export const adAppKeys = {
  ios: process.env.EXPO_PUBLIC_AD_KEY_IOS || '00000000',
  android: process.env.EXPO_PUBLIC_AD_KEY_ANDROID || '00000000',
} as const

/** Orvika, the maker's app for choosing films. The game's server stands in for its site and its links. */
export const orvika = {
  site: process.env.EXPO_PUBLIC_ORVIKA_SITE || serverUrl,
  /** Links below this address open the app, or its store page where it is missing. */
  links: process.env.EXPO_PUBLIC_ORVIKA_LINKS || `${serverUrl}/open`,
  appId: process.env.EXPO_PUBLIC_ORVIKA_APP_ID || 'com.orvika',
  appStoreId: process.env.EXPO_PUBLIC_ORVIKA_APP_STORE_ID || '0000000000',
} as const

/** The maker's news of films, which players can subscribe to. */
export const filmNews = process.env.EXPO_PUBLIC_FILM_NEWS || `${serverUrl}/orvika`

/** What players send to their friends leads to the game's page in the store of whoever opens it. */
export const storePage = {
  deepLink: `${serverUrl}/store`,
  domain: process.env.EXPO_PUBLIC_GAME_LINKS || `${serverUrl}/open`,
  androidPackage: 'com.nortavel.game',
  iosBundle: 'com.nortavel.game',
  iosStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '0000000000',
} as const

/** What the links at the foot of the settings open: the publisher's own pages in a build for players. */
export const documents = {
  privacyPolicy: process.env.EXPO_PUBLIC_PRIVACY_POLICY || `${serverUrl}/documents/privacy-policy.html`,
  rightHolders: process.env.EXPO_PUBLIC_RIGHT_HOLDERS || `${serverUrl}/documents/right-holders.html`,
  termsOfUse: process.env.EXPO_PUBLIC_TERMS_OF_USE || `${serverUrl}/documents/terms-of-use.html`,
} as const
