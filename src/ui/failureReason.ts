import { ApiError } from '../core/api/apiCall'

/** Why a request failed, as the player is told: the server refused it, or was never asked. */
export const failureReason = (error: unknown) =>
  error instanceof ApiError && error.response ? 'error' : 'noConnection'
