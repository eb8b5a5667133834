import { ActionTypes } from '../actionTypes'
import { callApi } from '../api/apiCall'
import { callAccount } from '../levels/accountCall'
import { removeText, writeText } from '../persistence'
import type { Answer, DeviceRecord, TokenPair, Visit } from '../protocol'
import { ApiConfig } from '../settings'
import { StorageKeys } from '../storageKeys'
import type { AppDispatch } from '../store'

export const setAccessToken = (payload: string) => ({ type: ActionTypes.SET_ACCESS_TOKEN, payload })
export const setRefreshToken = (payload: string) => ({ type: ActionTypes.SET_REFRESH_TOKEN, payload })
export const setUserId = (payload: number) => ({ type: ActionTypes.SET_USER_ID, payload })

// ---- Tokens

export type StoredTokens = { accessToken: string; refreshToken: string }

function storeTokens({ token, refresh_token }: TokenPair) {
  if (!token || !refresh_token) throw new Error('The answer holds no tokens')
  const tokens: StoredTokens = { accessToken: token, refreshToken: refresh_token }
  writeText(StorageKeys.OAUTH_DATA, JSON.stringify(tokens))
}

export function takeTokens(dispatch: AppDispatch, tokens: TokenPair) {
  storeTokens(tokens)
  dispatch(setAccessToken(tokens.token))
  dispatch(setRefreshToken(tokens.refresh_token))
}

const client = { client_id: ApiConfig.CLIENT_ID, client_secret: ApiConfig.CLIENT_SECRET }

/** Registers the device anonymously. The answer may come late: its tokens are taken only while `isDue`. */
export const getAccessToken = (device: DeviceRecord, isDue = () => true) =>
  callApi<Answer<TokenPair>>({
    endpoint: 'api/v1/token/',
    accessFree: true,
    options: { params: { ...device, ...client } },
    onSuccessDispatch: (dispatch, { body }) => {
      if (!isDue()) return
      takeTokens(dispatch, body.data)
      removeText(StorageKeys.USER_REGISTERED_BY)
    },
  })

/** Trades the token of the player's social account for tokens of the game. */
export const getAccessTokenByFBToken = (fb_token: string) =>
  callApi<Answer<TokenPair>>({
    endpoint: 'api/v1/facebook/',
    options: { params: { fb_token } },
    onSuccessDispatch: (dispatch, { body }) => {
      takeTokens(dispatch, body.data)
      writeText(StorageKeys.USER_REGISTERED_BY, 'facebook')
    },
  })

/** Sent by the back-end client alone, which puts the new pair into the state. */
export const getAccessTokenByRefreshToken = (refresh_token: string | undefined) =>
  callApi<Answer<TokenPair>>({
    endpoint: 'api/v1/refresh_token',
    accessFree: true,
    options: { params: { ...client, refresh_token } },
    onSuccessDispatch: (_, { body }) => storeTokens(body.data),
  })

// ---- Reports

/** Tells the server the device's push token and advertising identifiers. */
export const registerDevice = (device: DeviceRecord) =>
  callApi<unknown>({ endpoint: 'api/v1/device', method: 'post', options: { params: device } })

export const sendVisitAction = (params: Pick<DeviceRecord, 'lang' | 'time_zone'>) =>
  callAccount<Answer<Visit>>(
    { endpoint: 'api/v1/visit', method: 'post', options: { params } },
    (dispatch, { data }) => dispatch(setUserId(data.id_user)),
  )

/** Sets the player's progress on the server back to the beginning. */
export const removeProgress = () => callApi<unknown>({ endpoint: 'api/v1/clear_progress' })
