import type { AnalyticsService } from '../vendors.types'

type LoggedEvent = { kind: 'event' | 'screen' | 'social'; name: string; parameters?: Record<string, unknown> }

const KEPT = 1000

/** The latest events, oldest first. In the browser it stands as `eventLog` on the window. */
const eventLog: LoggedEvent[] = []
Object.assign(globalThis, { eventLog })

function log(event: LoggedEvent) {
  eventLog.push(event)
  if (eventLog.length > KEPT) eventLog.shift()
}

export const analyticsService: AnalyticsService = {
  logEvent: (name, parameters) => log({ kind: 'event', name, parameters }),
  logScreen: name => log({ kind: 'screen', name }),
  logSocialEvent: (name, parameters) => log({ kind: 'social', name, parameters }),
}
