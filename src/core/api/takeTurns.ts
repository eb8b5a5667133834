import { ApiError } from './apiCall'

/**
 * Gives a function that lets one exchange with the server follow the other. When one fails for want of a connection,
 * those that wait for it fail with it.
 */
export function takeTurns() {
  let lastTurn: Promise<unknown> | undefined
  return <Result>(exchange: () => Promise<Result>): Promise<Result> => {
    const unlessOffline = (error: unknown) => {
      if (error instanceof ApiError && error.response) return exchange()
      throw error
    }
    const turn = lastTurn ? lastTurn.then(exchange, unlessOffline) : exchange()
    lastTurn = turn
    const end = () => {
      if (lastTurn === turn) lastTurn = undefined
    }
    turn.then(end, end)
    return turn
  }
}
