import type { HintKind } from '../../core/levels/levelsState'
import type { LevelHints } from '../../core/questions/questionsState'

/** Which hints are used up: the 50/50 on this question, the others for the whole level. */
export const spentHints = (hints: LevelHints, questionId: number): Record<HintKind, boolean> => ({
  halfHint: hints.halfHint === 'used' && hints.hint2 === questionId,
  answerHint: hints.answerHint === 'used',
  timeHint: hints.timeHint === 'used',
})

/** The answers that the 50/50 has removed. Other questions may offer the same films; they are not touched. */
export const removedAnswers = (hints: LevelHints, questionId: number): readonly number[] =>
  (hints.hint2 === questionId && hints.answers) || []
