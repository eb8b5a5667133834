import { sendEvent } from '../analytics'
import { ApiError, isOffline } from '../api/apiCall'
import * as appActions from '../app/appActions'
import { i18n } from '../language'
import { readText } from '../persistence'
import { isPlatformAndroid } from '../platformSize'
import { checkNotificationPermissions, sendDeviceInfo } from '../pushPermission'
import { StorageKeys } from '../storageKeys'
import type { AppThunk } from '../store'
import * as authActions from './authActions'
import { registrationRecord, timeZone } from './deviceRecord'

/** Milliseconds after which a registration counts as slow. */
const SLOW = 7000

/** Gets tokens for this device. Resolves with the success; without tokens the game counts as offline. */
export const registerAnonymously = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const slow = setTimeout(() => sendEvent('slow_loading_registration'), SLOW)
  const held = getState().auth.accessToken
  // Another attempt may have been faster, and the player has signed in to his account since.
  const isDue = () => getState().auth.accessToken === held
  const register = async () => dispatch(authActions.getAccessToken(await registrationRecord(), isDue))
  const isRegistered = await dispatch(noteConnection(insist(register)))
  clearTimeout(slow)
  if (isRegistered) {
    dispatch(reportVisit()).catch(() => {})
    sendEvent('success_get_access_token')
  } else dispatch(appActions.setNetworkStatus(false))
  return isRegistered
}

/** Milliseconds before a server that has failed is asked again. */
const PAUSES = [500, 1500]

/** Most faults of a server pass in a moment: nobody has lost his connection by them. */
async function insist<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  for (const pause of PAUSES)
    try {
      return await request()
    } catch (error) {
      if (!(error instanceof ApiError) || !error.response || error.response.status < 500) throw error
      await new Promise(resolve => setTimeout(resolve, pause))
    }
  return request()
}

/** As the request; a device whose tokens the server knows no longer is registered anew. */
export const orRegister =
  (request: Promise<unknown>): AppThunk<Promise<unknown>> =>
  dispatch =>
    request.catch(async error => {
      if (!isLockedOut(error) || !(await dispatch(registerAnonymously()))) throw error
    })

/** The tokens are not renewed any more: nothing would ever succeed again. */
const isLockedOut = (error: unknown) =>
  error instanceof ApiError &&
  error.response?.status === 400 &&
  error.request.url.endsWith('api/v1/refresh_token')

/** Notes whether a request reached the server. Resolves with its success. */
export const noteConnection =
  (request: Promise<unknown>): AppThunk<Promise<boolean>> =>
  async dispatch => {
    try {
      await request
      dispatch(appActions.setNetworkStatus(true))
      return true
    } catch (error) {
      if (isOffline(error)) dispatch(appActions.setNetworkStatus(false))
      return false
    }
  }

/** Tells the server that the player is here, then makes sure that it knows the device. */
export const reportVisit = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(sendVisit())
  dispatch(introduceDevice())
}

export const sendVisit = () => authActions.sendVisitAction({ lang: i18n.locale, time_zone: timeZone() })

/** The same at a moment when the player may be asked for notifications. */
export const reportVisitAndAsk = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(sendVisit())
  await dispatch(checkNotificationPermissions())
}

const introduceDevice = (): AppThunk<Promise<void>> => async dispatch => {
  // On iPhones the questionnaire about age and sex comes first.
  const mayAsk = isPlatformAndroid() || (await readText(StorageKeys.IS_GENDER_MODAL_SHOWED))
  await dispatch(mayAsk ? checkNotificationPermissions() : sendDeviceInfo())
}
