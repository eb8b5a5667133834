import type { Middleware } from 'redux'
import { device } from '../../platform/device'
import { sendHttp } from '../../platform/http'
import type { HttpError, HttpResponse } from '../../platform/http.types'
import { sendErrorInfo } from '../analytics'
import * as authActions from '../auth/authActions'
import { t } from '../language'
import { ApiConfig } from '../settings'
import type { AppDispatch, RootState } from '../store'
import {
  type ApiAction,
  type ApiCall,
  ApiError,
  type ApiRequest,
  type ApiResponse,
  CALL_API,
  refusalAlias,
} from './apiCall'

const ATTEMPTS = 4
const TIMEOUT = 15_000

type Waiter = {
  request: ApiRequest
  resolve: (response: ApiResponse | Promise<ApiResponse>) => void
  reject: (error: unknown) => void
}

/** Turns actions that carry an `ApiCall` into requests to the server; every other action passes. */
export function createApiMiddleware(): Middleware<object, RootState> {
  return ({ dispatch: plainDispatch, getState }) => {
    const dispatch = plainDispatch as AppDispatch
    /** The refresh of the access token that is under way. */
    let refresh: ApiAction | undefined
    /** Requests that wait for it, in the order in which they were refused. */
    let waiters: Waiter[] = []

    async function perform(action: ApiAction) {
      const call = action[CALL_API]
      const { accessToken, refreshToken } = getState().auth
      const endpoint = typeof call.endpoint === 'function' ? call.endpoint(getState()) : call.endpoint
      if (typeof endpoint !== 'string') throw new Error('Specify a string endpoint URL.')
      if (!accessToken && !call.accessFree) return undefined

      const request = prepare(call, endpoint, accessToken)
      let response: ApiResponse
      try {
        response = await sendRepeatedly(request, error => {
          if (action === refresh || !isExpiry(error)) throw error
          return sendWithNewToken(request, refreshToken)
        })
      } catch (error) {
        call.onErrorCallback?.(error as ApiError)
        sendErrorInfo(error)
        throw error
      }
      call.onSuccessCallback?.(response)
      call.onSuccessDispatch?.(dispatch, response)
      call.redirectOnSuccess?.()
      return response.body
    }

    function sendWithNewToken(request: ApiRequest, refreshToken: string | undefined) {
      const held = getState().auth.accessToken
      // The refusal came late: another call has renewed the token meanwhile, and the old pair is worth nothing.
      if (!refresh && held && held !== request.query?.access_token) return send(withToken(request, held))
      const sent = new Promise<ApiResponse>((resolve, reject) => waiters.push({ request, resolve, reject }))
      if (!refresh) void renewToken(refreshToken)
      return sent
    }

    async function renewToken(refreshToken: string | undefined) {
      const action = authActions.getAccessTokenByRefreshToken(refreshToken)
      refresh = action
      let settle: (waiter: Waiter) => void
      try {
        const { data } = (await dispatch(action))!
        authActions.takeTokens(dispatch, data)
        settle = ({ request, resolve }) => resolve(send(withToken(request, data.token)))
      } catch (error) {
        settle = ({ reject }) => reject(error)
      }
      const served = waiters
      waiters = []
      refresh = undefined
      served.forEach(settle)
    }

    return next => action => {
      if (!isApiAction(action)) return next(action)
      const answer = perform(action)
      // Many callers do not wait for the answer; a failure is no error of theirs.
      answer.catch(() => {})
      return answer
    }
  }
}

const isApiAction = (action: unknown): action is ApiAction => !!action && CALL_API in (action as object)

function prepare(call: ApiCall, endpoint: string, accessToken: string | undefined): ApiRequest {
  const { method = 'get', accessFree, data = {}, requestId = device.randomUuid() } = call
  const { params, headers, ...others } = call.options ?? {}
  return {
    timeout: TIMEOUT,
    ...others,
    url: endpoint.includes(ApiConfig.DOMAIN) ? endpoint : ApiConfig.DOMAIN + endpoint,
    method,
    query: { lang: t('lang'), ...params, ...(accessFree ? {} : { access_token: accessToken }) },
    // The server recognises a repeat by its request id, so that it takes or gives coins once.
    headers: { 'Content-Type': 'application/json', 'X-Request-Id': requestId, ...headers },
    body: method === 'get' || method === 'delete' ? undefined : data,
  }
}

const withToken = (request: ApiRequest, access_token: string): ApiRequest => ({
  ...request,
  query: { ...request.query, access_token },
})

const isExpiry = (error: ApiError) =>
  error.response?.status === 400 && refusalAlias(error) === 'lifetime_token_off'

/** `onRefusal` decides what becomes of a first attempt that the server has refused. */
async function sendRepeatedly(request: ApiRequest, onRefusal: (error: ApiError) => Promise<ApiResponse>) {
  for (let attempt = 1; ; attempt++) {
    try {
      return await send(request)
    } catch (error) {
      const { response, timedOut } = error as ApiError
      const unanswered = !response || timedOut
      if (!unanswered && attempt === 1) return onRefusal(error as ApiError)
      if (!unanswered || attempt === ATTEMPTS) throw error
    }
  }
}

const withBody = ({ data, ...response }: HttpResponse): ApiResponse => ({ ...response, body: data })

async function send(request: ApiRequest): Promise<ApiResponse> {
  try {
    return withBody(await sendHttp(request))
  } catch (error) {
    const { message, reason, response } = error as HttpError
    throw new ApiError(message, request, {
      response: response && withBody(response),
      timedOut: reason === 'timeout',
      cancelled: reason === 'cancelled',
    })
  }
}
