import { ApiError, refusalAlias } from '../core/api/apiCall'
import { requireAnswer } from '../core/api/requireAnswer'
import { readRecord, writeText } from '../core/persistence'
import type { ActorsLevelEndReport, LevelEndReport } from '../core/protocol'
import { finishActorsQuizLevel, finishQuizLevel } from '../core/questions/questionsActions'
import { flag, listOf, type Reader, record, text, whole } from '../core/readers'
import { StorageKeys } from '../core/storageKeys'
import type { AppThunk } from '../core/store'
import { device } from '../platform/device'

// The end of a level must reach the back end, or the next level stays closed: the device keeps each report until it has.

type KeptReport = { requestId: string } & (
  | { isActorsQuiz: true; report: ActorsLevelEndReport }
  | { isActorsQuiz: false; report: LevelEndReport }
)

let lastTurn: Promise<unknown> = Promise.resolve()

/** One after the other, so that reports arrive in the order of play. */
function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(task, task)
  lastTurn = turn
  return turn
}

const hasLevel = record<Pick<LevelEndReport, 'id_level'>>({ id_level: whole() })

const storedReports = listOf(
  record<{ requestId: string; isActorsQuiz: boolean; report: object }>({
    requestId: text,
    isActorsQuiz: flag,
    // The back end judges the rest.
    report: value => (hasLevel(value) ? (value as object) : undefined),
  }),
) as Reader<KeptReport[]>

const readKept = async () => (await readRecord(StorageKeys.UNSENT_LEVEL_REPORTS, storedReports)) ?? []
const writeKept = (reports: KeptReport[]) =>
  writeText(StorageKeys.UNSENT_LEVEL_REPORTS, JSON.stringify(reports))

/** Resolves with the level's stars. Rejects when the report has not arrived; `sendKeptReports` sends it again. */
export const sendLevelReport =
  (report: LevelEndReport | ActorsLevelEndReport, isActorsQuiz: boolean): AppThunk<Promise<number>> =>
  dispatch => {
    const kept = { requestId: device.randomUuid(), isActorsQuiz, report } as KeptReport
    return inTurn(async () => {
      await writeKept([...(await readKept()), kept])
      return dispatch(sendAll(kept.requestId))
    })
  }

/** Sends what has not arrived yet. Never rejects. */
export const sendKeptReports = (): AppThunk<Promise<void>> => dispatch =>
  inTurn(() => dispatch(sendAll())).then(
    () => {},
    () => {},
  )

/** Resolves with the stars of the report that is asked for. */
const sendAll =
  (asked?: string): AppThunk<Promise<number>> =>
  async dispatch => {
    let stars = 0
    let refusal: unknown
    for (let left = await readKept(); left.length; left = left.slice(1)) {
      const [{ requestId, isActorsQuiz, report }] = left
      const request = isActorsQuiz
        ? finishActorsQuizLevel(report, requestId)
        : finishQuizLevel(report, requestId)
      try {
        const answer = await requireAnswer(dispatch(request))
        if (requestId === asked) stars = answer.data?.starsCount ?? 3
      } catch (error) {
        if (!isRefusedForGood(error)) throw error
        // It must not hold up the next.
        if (requestId === asked) refusal = error
      }
      await writeKept(left.slice(1))
    }
    if (refusal) throw refusal
    return stars
  }

/** A refusal of the report itself; one that concerns the tokens passes. */
const isRefusedForGood = (error: unknown) =>
  error instanceof ApiError &&
  !!error.response &&
  error.response.status < 500 &&
  error.request.url.includes('/end_level') &&
  refusalAlias(error) !== 'lifetime_token_off'
