import { network } from '../../platform/events'
import { isOffline } from '../api/apiCall'
import type { AppThunk } from '../store'
import * as appActions from './appActions'

/**
 * Finds out whether the server can be reached and notes it in the state. Resolves with true when the connection is
 * back after a loss, so that the caller can fetch what was missed.
 */
export const checkConnection = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  try {
    const answer = await dispatch(appActions.checkInternetConnection())
    // Nothing was sent while no access token is held, so only the device itself can tell.
    const isReachable = answer !== undefined || (await network.isConnected())
    const isBack = isReachable && !getState().app.connectionStatus
    dispatch(appActions.setNetworkStatus(isReachable))
    return isBack
  } catch (error) {
    if (isOffline(error)) dispatch(appActions.setNetworkStatus(false))
    return false
  }
}
