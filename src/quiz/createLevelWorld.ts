import { send2LevelPassed, send10LevelPassed, sendAchievedLevel, sendErrorInfo } from '../core/analytics'
import { requireAnswer } from '../core/api/requireAnswer'
import { checkConnection } from '../core/app/checkConnection'
import { t } from '../core/language'
import * as levelsActions from '../core/levels/levelsActions'
import { openHub } from '../core/navigation'
import { deliver } from '../core/outbox/outbox'
import { getPlatformOS } from '../core/platformSize'
import type { ActorsLevelEndReport, LevelEndReport } from '../core/protocol'
import { whyNoNotifications } from '../core/push'
import {
  finishActorsQuizLevel,
  finishQuizLevel,
  getActorsQuizQuestions,
  getQuizQuestions,
} from '../core/questions/questionsActions'
import { createScreenWorld } from '../core/screenWorld'
import type { AppThunk } from '../core/store'
import { askWhetherLiked, requestStoreReview } from '../core/storeReview'
import { showNotice } from '../platform/notice'
import { pictures } from '../platform/pictures'
import { videos } from '../rewards/videos'
import type { LevelEntry, Question } from './level/levelState'
import type { LevelWorld } from './level/levelWorld'

/** The game as a level finds it: store, back end, device and vendors' services. */
export const createLevelWorld =
  ({ isActorsQuiz }: LevelEntry): AppThunk<LevelWorld> =>
  dispatch => ({
    ...dispatch(createScreenWorld()),
    videos,
    spendCoins: count => dispatch(levelsActions.spendSmallChange(count)),
    addCoins: count =>
      void dispatch(levelsActions.addUserCoins({ count_coins: count })).catch(error => {
        sendErrorInfo(error)
        showNotice(t('rewardRefused'), `${t('coins')}: −${count}`)
      }),

    loadQuestions({ level }) {
      const params = { id_level: level.id }
      const questions: Promise<readonly Question[]> = isActorsQuiz
        ? requireAnswer(dispatch(getActorsQuizQuestions(params)))
        : requireAnswer(dispatch(getQuizQuestions(params)))
      return dispatch(noteFailure(questions))
    },
    async sendReport(report) {
      const end = isActorsQuiz
        ? finishActorsQuizLevel(report as ActorsLevelEndReport)
        : finishQuizLevel(report as LevelEndReport)
      const { data } = await dispatch(deliver(end))
      return data?.starsCount ?? 3
    },
    refreshLevels: ({ level }) =>
      isActorsQuiz
        ? dispatch(levelsActions.getActorsLevelsAndSet())
        : dispatch(levelsActions.getLevels({ type: level.type })),
    prefetch: addresses => void pictures.prefetch(addresses),

    markLevelPassed(number) {
      if (number === 2) send2LevelPassed()
      if (number === 10) send10LevelPassed()
      sendAchievedLevel(number)
    },
    platform: getPlatformOS,
    askWhetherLiked,
    requestStoreReview,
    whyNoNotifications,
    goBack: () => openHub(),
  })

/** A request that failed may be the first sign of a lost connection. */
const noteFailure =
  <Answer>(answer: Promise<Answer>): AppThunk<Promise<Answer>> =>
  dispatch => {
    answer.catch(() => dispatch(checkConnection()))
    return answer
  }
