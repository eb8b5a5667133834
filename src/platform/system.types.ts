export type HapticKind =
  | 'notificationWarning'
  | 'notificationError'
  | 'notificationSuccess'
  | 'impactLight'
  /** The shortest pulse, for things that click past. */
  | 'selection'

export type System = {
  /** Starts the game anew, as if it had been closed and opened. */
  restart(): void
  /**
   * `onTakeover` runs when the player opens the game a second time beside this one; browsers let him. `stopSaving` runs
   * whenever another run may have kept something since, also just before this one ends. Call it once.
   */
  watchTakeover(stopSaving: () => void, onTakeover: () => void): void
  hideSplash(): void
  /** Tells screen readers which language the game speaks. */
  setLanguage(language: string): void
  haptic(kind: HapticKind): void
  isReviewAvailable(): Promise<boolean>
  requestReview(): Promise<void>
}
