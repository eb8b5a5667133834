import type { Unsubscribe } from './events.types'

/** App analytics and the social service's event log. Fire and forget. */
export type AnalyticsService = {
  logEvent(name: string, parameters?: Record<string, unknown>): void
  logScreen(name: string): void
  logSocialEvent(name: string, parameters?: Record<string, unknown>): void
}

/** Reports what nobody has caught. */
export type CrashReporter = { start(dsn: string): void }

export type RemoteConfigService = {
  /** Fetches every key anew and puts the answer in force. */
  fetchAndActivate(): Promise<void>
  /** Each key with its raw text. */
  all(): Record<string, string>
}

/** 'undetermined' for as long as the system will still put the question; after 'denied' only its settings help. */
export type PushPermission = 'authorised' | 'provisional' | 'denied' | 'undetermined'
export type PushMessage = { data?: Record<string, string> }
export type PushService = {
  requestPermission(): Promise<PushPermission>
  permission(): Promise<PushPermission>
  token(): Promise<string>
  launchMessage(): Promise<PushMessage | null>
  onOpened(handler: (message: PushMessage) => void): Unsubscribe
  setBadge(count: number): void
  /** The app's page in the system settings. */
  openSettings(): void
}

export type SocialLogin = {
  /** The access token of the player's account, or null when the player turned back. */
  logIn(permissions: readonly string[]): Promise<string | null>
  logOut(): void
  attributionId(): Promise<string | null>
}

export type RewardedEvent = 'rewarded' | 'closed' | 'closedByError'
export type InterstitialEvent = 'loaded' | 'loadFailed' | 'shown' | 'showFailed' | 'closed'
/** The ad-mediation service. A video's reward event can come before or after its close event. */
export type AdService = {
  setConsent(consent: boolean): void
  init(appKey: string, userId: string, options?: { validateIntegration?: boolean }): Promise<void>
  isRewardedAvailable(): Promise<boolean>
  initRewarded(): void
  showRewarded(placement: string): void
  onRewarded(event: RewardedEvent, handler: () => void): void
  removeRewardedListeners(): void
  loadInterstitial(): void
  showInterstitial(placement: string): void
  onInterstitial(event: InterstitialEvent, handler: () => void): void
  removeInterstitialListeners(): void
  advertiserId(): Promise<string | null>
}
