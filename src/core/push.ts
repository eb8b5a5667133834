import { pushService } from '../platform/vendors'
import type { PushMessage, PushPermission } from '../platform/vendors.types'
import * as appActions from './app/appActions'
import { loadCode } from './loadCode'
import type { AppThunk } from './store'

/** Asks the player, unless the system has the answer already. Resolves with the push token, or null. Never rejects. */
export async function getNotificationPermission(): Promise<string | null> {
  try {
    const permission = await pushService.requestPermission()
    return permission === 'authorised' || permission === 'provisional' ? await pushService.token() : null
  } catch {
    return null
  }
}

/** Resolves when notifications are allowed and rejects otherwise; never asks the player. */
export async function checkNotificationPermission(): Promise<void> {
  const permission = await pushService.permission()
  if (permission !== 'authorised') throw new Error(`Notifications are ${permission}`)
}

/** Null: they are allowed. Empty: the device did not tell. Only while 'undetermined' can the system ask the player. */
export const whyNoNotifications = (): Promise<PushPermission | '' | null> =>
  pushService.permission().then(
    permission => (permission === 'authorised' ? null : permission),
    () => '',
  )

export const resetBadge = () => pushService.setBadge(0)

/** Opens the screens that notifications name. */
export function registerNotificationLissener() {
  const follow = async (message: PushMessage | null) => {
    const screen = message?.data?.screen
    if (screen) (await loadCode(() => import('./navigation'))).openNamedScreen(screen)
  }
  launchMessage().then(follow)
  pushService.onOpened(follow)
}

const launchMessage = () =>
  pushService
    .launchMessage()
    .catch(() => null)
    .finally(resetBadge)

// ---- Telling the server which notifications were opened

/** Message tokens that wait for their report. */
const unreported = new Set<string>()

export const registerNotificationLissenerPushEvent = (): AppThunk => dispatch => {
  const note = (message: PushMessage | null) => {
    const token = message?.data?.message_token
    if (!token) return
    unreported.add(token)
    dispatch(reportOpenedNotifications())
  }
  launchMessage().then(note)
  pushService.onOpened(message => {
    if (message.data?.message_token) resetBadge()
    note(message)
  })
}

/** The notification that launched the game is known before the access token, so its report waits for the token. */
export const reportOpenedNotifications = (): AppThunk => (dispatch, getState) => {
  if (!getState().auth.accessToken) return
  for (const message_token of unreported) dispatch(appActions.sendPushClickEvent({ message_token }))
  unreported.clear()
}
