import { noteConnection, orRegister, registerAnonymously } from '../auth/registration'
import type { AppThunk } from '../store'
import * as appActions from './appActions'

/**
 * Finds out whether the game can reach the server and is known there, and notes it in the state. Resolves with true
 * when it is back after a loss, so that the caller can fetch what was missed.
 */
export const checkConnection = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const wasOnline = getState().app.connectionStatus
  if (getState().auth.accessToken) {
    const answer = dispatch(orRegister(dispatch(appActions.checkInternetConnection())))
    return (await dispatch(noteConnection(answer))) && !wasOnline
  }
  // The start of the game is still at it.
  if (wasOnline) return false
  return dispatch(registerAnonymously())
}
