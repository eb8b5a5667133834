import { device } from '../../platform/device'
import { type ApiAction, CALL_API, callApi, isOffline, isRefusedForGood } from '../api/apiCall'
import { requireAnswer } from '../api/requireAnswer'
import { takeTurns } from '../api/takeTurns'
import { checkConnection } from '../app/checkConnection'
import type { AppThunk } from '../store'
import { type KeptRequest, setOutbox } from './outboxReducer'

/**
 * Sends a request that must arrive: `dispatch(deliver(sendFeedback(letter)))`. The device keeps it, also while the game
 * is closed, until the server has taken it once or refuses it for good. Nobody has to wait for the answer; it rejects
 * when the request is refused, or has to be sent later.
 */
export const deliver =
  <Body>(action: ApiAction<Body>): AppThunk<Promise<Body>> =>
  (dispatch, getState) => {
    const request: KeptRequest = { ...(action as ApiAction)[CALL_API], requestId: device.randomUuid() }
    dispatch(setOutbox([...getState().outbox, request]))
    const answer = dispatch(sendAsFarAs(request))
    answer.catch(error => isOffline(error) && dispatch(checkConnection()))
    return answer as Promise<Body>
  }

/** Sends what has not arrived yet. Never rejects. */
export const emptyOutbox = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const lastOfEach = new Map(getState().outbox.map(request => [lineOf(request), request]))
  return Promise.allSettled(Array.from(lastOfEach.values(), last => dispatch(sendAsFarAs(last))))
}

/** These change the lives: one that was won does not fit before the back end knows of the one that was lost. */
const ofLives: KeptRequest['endpoint'][] = [
  'api/v1/end_level/',
  'api/v1/end_level_actor/',
  'api/v1/swap_custom',
]
const lineOf = ({ endpoint }: KeptRequest) => (ofLives.includes(endpoint) ? 'lives' : endpoint)

/** Each other endpoint has its own: there, requests arrive in order, and a fault holds up no others. */
const lines = new Map<KeptRequest['endpoint'], ReturnType<typeof takeTurns>>()

/** Sends the requests of one line, oldest first, and resolves with the answer to the last. */
const sendAsFarAs =
  (last: KeptRequest): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const line = lineOf(last)
    const inTurn = lines.get(line) ?? takeTurns()
    lines.set(line, inTurn)
    return inTurn(async () => {
      const waiting = getState().outbox.filter(request => lineOf(request) === line)
      for (const request of waiting.slice(0, waiting.indexOf(last) + 1)) {
        const answer = requireAnswer(dispatch(callApi(request)))
        await answer.catch(error => {
          if (!isRefusedForGood(error, request.requestId)) throw error
        })
        dispatch(setOutbox(getState().outbox.filter(kept => kept !== request)))
        if (request === last) return answer
      }
    })
  }
