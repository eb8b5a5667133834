import * as Application from 'expo-application'
import { randomUUID } from 'expo-crypto'
import * as ExpoDevice from 'expo-device'
import { getLocales } from 'expo-localization'
import { Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import type { Device } from './device.types'

const isIos = Platform.OS === 'ios'
/** An iPhone without a notch keeps 20 points for its status bar. */
const PLAIN_STATUS_BAR = 20

export const device: Device = {
  getPlatformOS: () => (isIos ? 'ios' : 'android'),
  hasNotch: () => isIos && (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR,
  model: () => ExpoDevice.modelName ?? 'unknown',
  systemVersion: () => ExpoDevice.osVersion ?? '',
  appVersion: () => Application.nativeApplicationVersion ?? '',
  locale: () => getLocales()[0]?.languageTag ?? '',
  randomUuid: randomUUID,
  uniqueId: async () => (isIos ? Application.getIosIdForVendorAsync() : Application.getAndroidId()),
  // Reading the advertising identifier needs the ad service's own kit.
  advertisingId: async () => null,
}
