import { option } from '../options'
import { askPlayer } from '../SystemDialog'
import type { PushMessage, PushPermission, PushService } from '../vendors.types'
import { standInTexts } from './standInTexts'

/** The browser keeps the answer like a phone's system does: the question comes once. */
const ANSWER = 'system.notifications'

const answered = (): PushPermission => {
  if (option('push') === 'denied') return 'denied'
  return (localStorage.getItem(ANSWER) as PushPermission | null) ?? 'undetermined'
}

/** `window.dispatchEvent(new CustomEvent('push-opened', { detail: { data } }))` opens a message. */
const watch = (name: string, handler: (message: PushMessage) => void) => {
  const listen = (event: Event) => handler((event as CustomEvent<PushMessage>).detail)
  window.addEventListener(name, listen)
  return () => window.removeEventListener(name, listen)
}

export const pushService: PushService = {
  async requestPermission() {
    if (answered() === 'undetermined') {
      const { t } = standInTexts
      const allow = { text: t('allow') }
      const refuse = { text: t('dontAllow'), style: 'cancel' as const }
      const button = await askPlayer(t('requestNotificationTitle'), undefined, [refuse, allow])
      localStorage.setItem(ANSWER, button === allow ? 'authorised' : 'denied')
    }
    return answered()
  },
  permission: async () => answered(),
  token: async () => 'browser',
  launchMessage: async () => null,
  onMessage: handler => watch('push-received', handler),
  onOpened: handler => watch('push-opened', handler),
  setBadge(count) {
    if (count) navigator.setAppBadge?.(count)
    else navigator.clearAppBadge?.()
  },
  openSettings: () => {
    localStorage.removeItem(ANSWER)
  },
}
