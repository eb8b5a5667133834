import { device } from '../platform/device'

export const getPlatformOS = () => device.getPlatformOS()
export const isPlatformIos = () => getPlatformOS() === 'ios'
export const isPlatformAndroid = () => getPlatformOS() === 'android'

/** Picks a measure for Android, for iPhones, or for iPhones with a notch. */
export function getPlatformSize<Size>(android: Size, ios: Size, iosWithNotch: Size): Size {
  if (!isPlatformIos()) return android
  return device.hasNotch() ? iosWithNotch : ios
}
