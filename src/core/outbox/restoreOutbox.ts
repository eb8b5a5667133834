import { flag, listOf, oneOf, type Reader, record, text, whole } from '../readers'
import type { KeptRequest } from './outboxReducer'

type StoredRequest = Pick<KeptRequest, 'requestId' | 'method' | 'options' | 'data'> & { endpoint: string }

/** The server judges what is in there. */
const anything: Reader<Record<string, never>> = value =>
  value && typeof value === 'object' ? (value as Record<string, never>) : undefined

const storedRequest = record<StoredRequest>(
  { requestId: text, endpoint: text },
  { method: oneOf('get', 'post', 'put', 'patch', 'delete'), options: anything, data: anything },
)

const hasLevel = record<{ id_level: number }>({ id_level: whole() })

/** Earlier versions of the game kept nothing but the ends of levels. */
const storedLevelEnd = record<{ requestId: string; isActorsQuiz: boolean; report: Record<string, never> }>({
  requestId: text,
  isActorsQuiz: flag,
  report: value => (hasLevel(value) ? anything(value) : undefined),
})

function requestOfLevelEnd(value: unknown): StoredRequest | undefined {
  const kept = storedLevelEnd(value)
  return (
    kept && {
      requestId: kept.requestId,
      endpoint: kept.isActorsQuiz ? 'api/v1/end_level_actor/' : 'api/v1/end_level/',
      method: 'post',
      options: { params: kept.report },
    }
  )
}

export const restoreOutbox = listOf<KeptRequest>(value => storedRequest(value) ?? requestOfLevelEnd(value))
