/** Ends a subscription. Calling it twice does no harm. */
export type Unsubscribe = () => void

export type AppActivity = 'active' | 'inactive' | 'background'
export type WatchAppActivity = (onChange: (activity: AppActivity) => void) => Unsubscribe

export type Network = {
  /** Reports the present state once right after subscribing, then every change. */
  watch(onChange: (connected: boolean) => void): Unsubscribe
}

/**
 * Android's back button, and Escape in the browser. The handler registered last is asked first; the first that
 * answers true has dealt with the press.
 */
export type WatchBackButton = (onBack: () => boolean) => Unsubscribe

export type KeyboardChange = { height: number; duration: number }
export type Keyboard = {
  /** Height 0 tells that the keyboard leaves. */
  watch(onChange: (change: KeyboardChange) => void): Unsubscribe
  dismiss(): void
}
