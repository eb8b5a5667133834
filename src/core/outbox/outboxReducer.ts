import { ActionTypes } from '../actionTypes'
import type { ApiCall } from '../api/apiCall'

/** What it does with the answer holds for this run of the game; the device keeps the rest. */
export type KeptRequest = ApiCall & { requestId: string }

export const setOutbox = (requests: readonly KeptRequest[]) => ({ type: ActionTypes.SET_OUTBOX, requests })

/** Requests that the server has not taken yet, oldest first. */
export const outboxReducer = (
  outbox: readonly KeptRequest[] = [],
  action: ReturnType<typeof setOutbox>,
): readonly KeptRequest[] => (action.type === ActionTypes.SET_OUTBOX ? action.requests : outbox)
