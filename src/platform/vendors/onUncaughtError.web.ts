export function onUncaughtError(report: (error: unknown) => void) {
  window.addEventListener('error', event => report(event.error ?? event.message))
  window.addEventListener('unhandledrejection', event => report(event.reason))
}
