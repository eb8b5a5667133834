export type PlatformOS = 'ios' | 'android'

export type Device = {
  getPlatformOS(): PlatformOS
  /** An iPhone whose screen has a notch. */
  hasNotch(): boolean
  model(): string
  systemVersion(): string
  appVersion(): string
  /** The device's language and region as one text, such as "pt-BR". */
  locale(): string
  randomUuid(): string
  /** The identifier that the maker's store gives to this device, or null. */
  uniqueId(): Promise<string | null>
  advertisingId(): Promise<string | null>
}
