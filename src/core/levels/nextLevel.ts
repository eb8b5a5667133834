import type { QuizLevel } from '../protocol'
import type { RootState } from '../store'

/** The level to play next: the first open one. */
export const nextLevel = (levels: readonly QuizLevel[] | null): QuizLevel | null =>
  levels?.find(({ status }) => status === 'open') ?? null

/** The number of the films level to play next, or of the last one once all are played; 0 while the levels are unknown. */
export function filmsLevel({ levels }: Pick<RootState, 'levels'>): number {
  const films = levels.list.movie
  return nextLevel(films)?.number ?? films?.length ?? 0
}

/** Every level of the category has been played. */
export function isAllPlayed(levels: readonly QuizLevel[] | null): boolean {
  const last = levels?.at(-1)
  return !!last && last.status !== 'open'
}

/** The actors levels take the place of the films levels for as long as there are enough of them. */
export function playsActors(films: readonly QuizLevel[] | null, actors: readonly QuizLevel[]): boolean {
  const next = nextLevel(films)
  return !!next && next.number <= actors.length
}
