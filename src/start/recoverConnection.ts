import { checkConnection } from '../core/app/checkConnection'
import { reportVisit } from '../core/auth/registration'
import { getRemoteConfigData } from '../core/remoteConfig'
import type { AppThunk } from '../core/store'

/** Looks whether the server can be reached; after a loss, makes up for what the start of the game could not do. */
export const recoverConnection = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await dispatch(checkConnection()))) return
  await dispatch(getRemoteConfigData())
  if (!getState().auth.userId) dispatch(reportVisit()).catch(() => {})
}
