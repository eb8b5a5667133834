import type { LevelHints } from '../../core/questions/questionsState'

type Performance = { seconds: number; playedSeconds: number; rightAnswers: number; hints: LevelHints }

/** The player's points on the leaderboard: right answers, quickly and without hints. */
export function experience({ seconds, playedSeconds, rightAnswers, hints }: Performance) {
  const bonus = [hints.timeHint, hints.halfHint, hints.answerHint].reduce(
    (sum, hint) => sum + (hint === 'used' ? -25 : 25),
    0,
  )
  const half = seconds / 2
  const speed = 1 + (half - Math.min(playedSeconds, seconds)) / half
  const points = Math.floor((100 * rightAnswers + bonus) * 1.5 * speed)
  return points > 0 ? points : 100
}
