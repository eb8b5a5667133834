import { checkConnection } from '../core/app/checkConnection'
import { registerAnonymously } from '../core/auth/registration'
import { getRemoteConfigData } from '../core/remoteConfig'
import type { AppThunk } from '../core/store'

/** Looks whether the server can be reached; after a loss, fetches what the start of the game could not. */
export const recoverConnection = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await dispatch(checkConnection()))) return
  await dispatch(getRemoteConfigData())
  if (!getState().auth.accessToken) await dispatch(registerAnonymously())
}
