import { sendErrorInfo } from '../analytics'
import { checkConnection } from '../app/checkConnection'
import { t } from '../language'
import { emptyOutbox } from '../outbox/outbox'
import type { CinemaType } from '../protocol'
import { createScreenModel } from '../screenModel'
import type { ScreenWorld } from '../screenWorld'
import type { AppThunk } from '../store'
import * as levelsActions from './levelsActions'
import { playsActors } from './nextLevel'

/** A player who has no levels yet waits so long for them, and is told then; they are still taken. */
const PATIENCE = 7000
/** Before what has failed is asked for again; twice as long after each further failure. */
const SHORTEST_PAUSE = 2000
const LONGEST_PAUSE = 60_000

export type LevelListsState = {
  /** The first answers are still on their way. A street without levels waits for them, but no longer. */
  isWaiting: boolean
}

/**
 * Keeps the levels of the three cinemas up to date in the `levels` slice. Each list stands there as soon as it
 * arrives; what does not arrive stays as the device has it, and is asked for until it does.
 */
export function createLevelLists(world: ScreenWorld) {
  const model = createScreenModel<LevelListsState>({ isWaiting: true }, world.after)

  function ask(types: readonly CinemaType[], pause: number, onAnswer = () => {}) {
    model.when(world.dispatch(fetchLists(types)), missing => {
      onAnswer()
      if (missing.length) model.after(pause, () => ask(missing, Math.min(2 * pause, LONGEST_PAUSE)))
    })
  }

  return {
    get: model.get,
    watch: model.watch,
    /** For the street's opening, and whenever the connection or the account is a new one. */
    load() {
      model.forgetPlans()
      model.change({ isWaiting: true })
      const stopWatchdog = model.after(PATIENCE, () => {
        model.change({ isWaiting: false })
        world.track('slow_loading_levels_data')
        // With levels to play there is nothing that the player should try again.
        if (!world.game().levels.list.movie) world.tell(`${t('error')}! ${t('tryAgain')}`)
      })
      ask(['movie', 'tv', 'mult'], SHORTEST_PAUSE, () => {
        stopWatchdog()
        model.change({ isWaiting: false })
      })
    },
  }
}

/** Resolves with the cinemas whose levels have not arrived. Never rejects. */
const fetchLists =
  (types: readonly CinemaType[]): AppThunk<Promise<CinemaType[]>> =>
  async dispatch => {
    // Lives and stars are right once the back end knows how the last levels ended.
    await dispatch(emptyOutbox())
    const answers = await Promise.all(types.map(type => dispatch(fetchList(type))))
    const missing = types.filter((_, index) => !answers[index])
    if (types.includes('movie') && !missing.includes('movie')) await dispatch(chooseActors())
    return missing
  }

const fetchList =
  (type: CinemaType): AppThunk<Promise<boolean>> =>
  async dispatch => {
    try {
      return !!(await dispatch(levelsActions.getLevels({ type })))
    } catch (error) {
      sendErrorInfo(`lvl_${type}_err ${JSON.stringify(error)}`)
      dispatch(checkConnection())
      return false
    }
  }

/** The actors levels take the place of the films levels where the back end has enough of them. */
const chooseActors = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const request = levelsActions.getActorsLevels((dispatch, { data }) => {
    const isActorsQuiz = playsActors(getState().levels.list.movie, data.levels)
    if (isActorsQuiz) dispatch(levelsActions.setLevels(data.levels, 'movie'))
    dispatch(levelsActions.setActorsQuiz(isActorsQuiz))
  })
  return dispatch(request).catch(error => {
    sendErrorInfo(error)
    dispatch(levelsActions.setActorsQuiz(false))
  })
}
