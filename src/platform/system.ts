import { reloadAppAsync } from 'expo'
import * as Haptics from 'expo-haptics'
import * as SplashScreen from 'expo-splash-screen'
import * as StoreReview from 'expo-store-review'
import { Platform, Vibration } from 'react-native'
import type { HapticKind, System } from './system.types'

const haptics: Record<HapticKind, () => Promise<void>> = {
  notificationWarning: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  // Many motors of Android phones are too slow for it and would hum.
  selection: async () => {
    if (Platform.OS === 'ios') await Haptics.selectionAsync()
  },
}

SplashScreen.preventAutoHideAsync().catch(() => {})

export const system: System = {
  restart: () => void reloadAppAsync(),
  watchTakeover() {},
  hideSplash: () => SplashScreen.hide(),
  setLanguage() {},
  haptic: kind => void haptics[kind]().catch(() => Vibration.vibrate(30)),
  isReviewAvailable: () => StoreReview.isAvailableAsync(),
  requestReview: () => StoreReview.requestReview(),
}
