import { sendErrorInfo, sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import * as levelsActions from '../../core/levels/levelsActions'
import { emptyOutbox } from '../../core/outbox/outbox'
import type { AppThunk } from '../../core/store'
import { showNotice } from '../../platform/notice'
import { playsActors } from './nextLevel'

/** The player is told when the lists take longer; they are still taken. */
const PATIENCE = 7000

/** Fetches the levels of the three cinemas. What does not arrive stays as the device has it. Never rejects. */
export const loadLevelLists = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const watchdog = setTimeout(() => {
    sendEvent('slow_loading_levels_data')
    showNotice(`${t('error')}! ${t('tryAgain')}`)
  }, PATIENCE)
  // The back end opens the next level once it knows how the last one ended.
  await dispatch(emptyOutbox())
  await Promise.all(
    (['movie', 'tv', 'mult'] as const).map(type =>
      dispatch(levelsActions.getLevels({ type })).catch(error =>
        sendErrorInfo(`lvl_${type}_err ${JSON.stringify(error)}`),
      ),
    ),
  )
  clearTimeout(watchdog)

  const answer = await dispatch(levelsActions.getActorsLevels()).catch(sendErrorInfo)
  const actors = answer?.data.levels ?? []
  const isActorsQuiz = playsActors(getState().levels.list.movie, actors)
  if (isActorsQuiz) dispatch(levelsActions.setLevels(actors, 'movie'))
  dispatch(levelsActions.setActorsQuiz(isActorsQuiz))
}
