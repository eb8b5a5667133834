import { device } from '../../platform/device'
import { type ApiError, callApi, isRefusedForGood, isUnclear } from '../api/apiCall'
import { takeTurns } from '../api/takeTurns'
import { finishWrites, keepsNothing } from '../persistence'
import type { Answer, CoinBalance } from '../protocol'
import type { AppThunk } from '../store'
import * as levelsChanges from './levelsChanges'
import type { OwedCoins } from './levelsState'

// Coins that a player has won are the player's from that moment on, whatever the connection does: the balance shown
// counts them, and the device keeps them until the back end has confirmed them. The same holds for small change spent
// in play. All of it is sent in order, one after the other.

/** One exchange of coins at a time. */
const inTurn = takeTurns()

type CoinAnswer = Answer<CoinBalance>

/** A tuning may multiply by a fraction; the back end knows whole coins alone. */
const owe = (coins: number): OwedCoins => ({ requestId: device.randomUuid(), coins: Math.round(coins) })

/**
 * Gives the player coins at once. Resolves with the back end's answer, or with nothing while it has not confirmed
 * them: they stay the player's and are sent again. Rejects when it refuses them for good.
 */
export const addUserCoins =
  ({ count_coins }: { count_coins: number }): AppThunk<Promise<CoinAnswer | undefined>> =>
  dispatch =>
    dispatch(settleLater(owe(count_coins)))

/** Takes small change at once, for what is used up on the spot, such as a hint. Nothing waits for the back end. */
export const spendSmallChange =
  (count_coins: number): AppThunk =>
  dispatch => {
    dispatch(settleLater(owe(-count_coins)))
  }

/**
 * Pays for something that lasts: hand it over when this resolves. Rejects when the coins were not taken, also for want
 * of a connection. The balance shown falls with the answer.
 */
export const removeUserCoins =
  (count_coins: number): AppThunk<Promise<CoinAnswer>> =>
  (dispatch, getState) =>
    inTurn(async () => {
      if (!getState().auth.accessToken) throw new Error('Nobody can pay before the device is registered')
      // The coins just won may be those that pay.
      await dispatch(sendOwedCoins())
      if (keepsNothing()) throw new Error('Another run of the game would not know what has been paid for')
      const payment: OwedCoins = { ...owe(-count_coins), unclearPayment: true }
      // Noted before it is sent: should the game be closed meanwhile, the coins come back.
      dispatch(levelsChanges.oweCoins(payment))
      await finishWrites()
      try {
        const answer = await dispatch(sendCoins(payment))
        dispatch(levelsChanges.confirmCoins(payment.requestId, answer.data.coin))
        return answer
      } catch (error) {
        if (!isUnclear(error)) dispatch(levelsChanges.forgetCoins(payment.requestId))
        throw error
      }
    })

/** Sends what the back end has not confirmed yet. Never rejects. */
export const settleOwedCoins = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  getState().levels.owedCoins.length
    ? inTurn(() => dispatch(sendOwedCoins())).then(
        () => {},
        () => {},
      )
    : Promise.resolve()

const settleLater =
  (owed: OwedCoins): AppThunk<Promise<CoinAnswer | undefined>> =>
  dispatch => {
    if (!owed.coins) return Promise.resolve(undefined)
    dispatch(levelsChanges.oweCoins(owed))
    const settled = inTurn(() => dispatch(sendOwedCoins(owed.requestId)))
      .catch(() => undefined)
      .then(outcome => {
        if (outcome instanceof Error) throw outcome
        return outcome
      })
    // Many callers do not wait; a refusal is no error of theirs.
    settled.catch(() => {})
    return settled
  }

/**
 * Sends the owed coins, oldest first, as far as the given ones. Resolves with the outcome of the last: an answer, or
 * the error with which they were refused for good. Rejects as soon as the back end cannot be asked.
 */
const sendOwedCoins =
  (lastId?: string): AppThunk<Promise<CoinAnswer | ApiError | undefined>> =>
  async (dispatch, getState) => {
    const owedNow = getState().levels.owedCoins
    const end = lastId ?? owedNow.at(-1)?.requestId
    if (!owedNow.some(owed => owed.requestId === end)) return undefined
    for (;;) {
      const owed = getState().levels.owedCoins.at(0)
      if (!owed) return undefined
      const outcome = await dispatch(settle(owed))
      if (owed.requestId === end) return outcome
    }
  }

const settle =
  (owed: OwedCoins): AppThunk<Promise<CoinAnswer | ApiError>> =>
  async dispatch => {
    try {
      const answer = await dispatch(sendCoins(owed))
      // A game that was closed meanwhile asks again: under the same name, so that they come back once.
      const back = owed.unclearPayment && { requestId: `${owed.requestId}-back`, coins: -owed.coins }
      if (back) dispatch(levelsChanges.oweCoins(back))
      dispatch(levelsChanges.confirmCoins(owed.requestId, answer.data.coin))
      // At once, since the same purchase may be next.
      return back ? dispatch(settle(back)) : answer
    } catch (error) {
      if (!isRefusedForGood(error, owed.requestId)) throw error
      dispatch(levelsChanges.forgetCoins(owed.requestId))
      return error
    }
  }

const sendCoins =
  ({ coins, requestId }: OwedCoins): AppThunk<Promise<CoinAnswer>> =>
  async dispatch => {
    const answer = await dispatch(
      callApi<CoinAnswer>({
        endpoint: coins > 0 ? 'api/v1/add_coins/' : 'api/v1/remove_coins/',
        method: 'post',
        options: { params: { count_coins: Math.abs(coins) } },
        requestId,
      }),
    )
    if (!answer?.data) throw new Error('The coins are not confirmed')
    return answer
  }
