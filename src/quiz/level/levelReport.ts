import type { ActorsLevelEndReport, LevelEndReport, LevelOutcome, QuizQuestion } from '../../core/protocol'
import { currentQuestion, errors, type Level } from './level'
import type { Question } from './levelState'
import type { LevelReport } from './levelWorld'

/** What the back end is told of an attempt. `isPlayedOut`: its answers decided it, so each of them is reported. */
export function levelReport(
  level: Level,
  outcome: LevelOutcome,
  isPlayedOut: boolean,
  playedSeconds: number,
): LevelReport {
  const { entry, state, world } = level
  const { hint1, hint2, hint3 } = world.game().questions.hints
  const wrong = errors(level).map(({ questionId }) => questionId)
  const common = { id_level: entry.level.id, time_lost: playedSeconds, status_level: outcome }

  if (entry.isActorsQuiz) {
    const [lose1, lose2, lose3] = wrong
    return { ...common, lose1, lose2, lose3, hint1, hint2, hint3 } satisfies ActorsLevelEndReport
  }

  const film = (id: number) => state.questions.find(question => question.id === id) as QuizQuestion
  const [first, second, third] = wrong.map(id => film(id).screen_shot)
  const report: LevelEndReport = {
    ...common,
    count_ads: state.videos,
    count_null_ads: 0,
    // An attempt that was given up names the picture at which it ended.
    image_lose: first ?? (isPlayedOut ? undefined : still(currentQuestion(level))),
    image_lose2: second,
    image_lose3: third,
    hint1,
    hint2,
    hint3,
  }
  if (isPlayedOut)
    for (const { questionId, isRight } of state.given) {
      const { number, screen_shot } = film(questionId)
      report[`q${number}_image`] = screen_shot
      report[`q${number}_status`] = isRight
    }
  return report
}

const still = (question: Question | undefined) =>
  question && 'screen_shot' in question ? question.screen_shot : undefined
