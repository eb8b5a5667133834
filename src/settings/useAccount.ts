import { useEffect, useState } from 'react'
import { sendEvent } from '../core/analytics'
import { requireAnswer } from '../core/api/requireAnswer'
import * as appActions from '../core/app/appActions'
import * as authActions from '../core/auth/authActions'
import { describeDevice, generateUuid } from '../core/auth/deviceRecord'
import * as cinemaActions from '../core/cinema/cinemaActions'
import { i18n, t } from '../core/language'
import { eraseEverything, readText } from '../core/persistence'
import { checkNotificationPermissions } from '../core/pushPermission'
import { restartGame } from '../core/restartGame'
import { StorageKeys } from '../core/storageKeys'
import { type AppThunk, useAppDispatch, useAppSelector } from '../core/store'
import { showNotice } from '../platform/notice'
import { socialLogin } from '../platform/vendors'
import { failureReason } from '../ui/failureReason'
import { changeAccount } from './changeAccount'

/** What becomes of the player's account from the settings: tied to a social one, left, or set back to the start. */
export function useAccount() {
  const dispatch = useAppDispatch()
  const isConnected = useAppSelector(state => state.app.connectionStatus)
  const [isBusy, setIsBusy] = useState(false)
  const [offersSignIn, setOffersSignIn] = useState(false)
  useEffect(() => {
    readText(StorageKeys.USER_REGISTERED_BY).then(service => setOffersSignIn(service !== 'facebook'))
  }, [])

  /** Resolves with the success of the work; the screen shows its loader meanwhile, and a failure is told. */
  const wait = async (work: Promise<unknown>) => {
    setIsBusy(true)
    try {
      await work
      return true
    } catch (error) {
      showNotice(t(failureReason(error)))
      return false
    } finally {
      setIsBusy(false)
    }
  }

  const signIn = async () => {
    if (!isConnected) return showNotice(t('noConnection'))
    const token = await askSocialService()
    if (!token) return
    const getTokens = () => requireAnswer(dispatch(authActions.getAccessTokenByFBToken(token)))
    if (!(await wait(dispatch(changeAccount(getTokens))))) return
    setOffersSignIn(false)
    dispatch(checkNotificationPermissions())
    sendEvent('auth_success')
  }

  const signOut = async () => {
    sendEvent('sign_out')
    if (await wait(dispatch(changeAccount(() => dispatch(registerAnew()))))) setOffersSignIn(true)
  }

  const removeProgress = async () => {
    if (await wait(dispatch(startOver()))) setTimeout(restartGame, 200)
  }

  return { isBusy, offersSignIn, signIn, signOut, removeProgress }
}

export type Account = ReturnType<typeof useAccount>

/** The token of the player's social account, or null when the player turned back or the service failed. */
function askSocialService(): Promise<string | null> {
  socialLogin.logOut()
  const answer = socialLogin.logIn(['public_profile']).catch(() => null)
  sendEvent('auth_click')
  return answer
}

/** The device goes on as a player without an account; until it has new tokens, it keeps those of the account. */
const registerAnew = (): AppThunk<Promise<unknown>> => async dispatch => {
  const udid = await generateUuid()
  return dispatch(authActions.getAccessToken({ ...describeDevice(i18n.locale), udid }))
}

/** The device forgets everything once the server has. */
const startOver = (): AppThunk<Promise<void>> => async dispatch => {
  await requireAnswer(dispatch(authActions.removeProgress()))
  dispatch(appActions.resetIntroData())
  dispatch(cinemaActions.resetDollars())
  await eraseEverything()
}
