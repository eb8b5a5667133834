import { showNotice } from '../platform/notice'
import { sendEvent } from './analytics'
import * as authActions from './auth/authActions'
import { deviceReport } from './auth/deviceRecord'
import { t } from './language'
import { readText, writeText } from './persistence'
import { isPlatformAndroid } from './platformSize'
import { checkNotificationPermission, getNotificationPermission } from './push'
import { StorageKeys } from './storageKeys'
import type { AppThunk } from './store'

/** Tells the server about this device. Nobody waits for the answer. */
export const sendDeviceInfo =
  (pushToken?: string | null): AppThunk<Promise<void>> =>
  async dispatch => {
    const report = await deviceReport(pushToken)
    dispatch(authActions.registerDevice(report)).catch(() => {})
  }

/** Reports the device with its push token where notifications are allowed. iPhones ask the player for that once. */
export const checkNotificationPermissions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const ask = async () => dispatch(sendDeviceInfo(await getNotificationPermission()))
  const isAllowed = await checkNotificationPermission().then(
    () => true,
    () => false,
  )
  if (isAllowed) return ask()
  if (isPlatformAndroid() || (await readText(StorageKeys.PERMISSIONS_CLICKED)))
    return dispatch(sendDeviceInfo())

  sendEvent('push_modal_opened')
  const noteQuestion = () => writeText(StorageKeys.PERMISSIONS_CLICKED, 'true')
  if (getState().app.remoteConfig.hide_own_push_alert) {
    noteQuestion()
    return ask()
  }
  showNotice(t('requestNotificationTitle'), t('requestNotificationDesc'), [
    {
      text: t('dontAllow'),
      onPress() {
        dispatch(sendDeviceInfo())
        noteQuestion()
        sendEvent('push_denied')
      },
    },
    {
      text: t('allow'),
      onPress() {
        ask()
        noteQuestion()
        sendEvent('push_allowed')
      },
    },
  ])
}
