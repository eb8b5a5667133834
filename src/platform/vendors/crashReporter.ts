import type { CrashReporter } from '../vendors.types'
import { onUncaughtError } from './onUncaughtError'

/** Sends each kind of error once a start, so that a fault in a loop does not flood the service. */
function sender(dsn: string) {
  const { protocol, username, host, pathname } = new URL(dsn)
  const project = pathname.split('/').pop()
  const address = `${protocol}//${host}/api/${project}/store/?sentry_version=7&sentry_key=${username}`
  const sent = new Set<string>()
  return (error: unknown) => {
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error))
    const kind = `${name}: ${message}`
    if (sent.has(kind)) return
    sent.add(kind)
    const event = {
      timestamp: new Date().toISOString(),
      platform: 'javascript',
      level: 'error',
      exception: { values: [{ type: name, value: message }] },
      extra: { stack },
    }
    fetch(address, { method: 'POST', body: JSON.stringify(event) }).catch(() => {})
  }
}

export const crashReporter: CrashReporter = {
  start(dsn) {
    if (dsn) onUncaughtError(sender(dsn))
  },
}
