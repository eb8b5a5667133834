import type { CinemaType } from '../core/protocol'
import { createScreenModel } from '../core/screenModel'
import type { ScreenWorld } from '../core/screenWorld'

/** Films, series and cartoons, from left to right. */
export type CinemaIndex = 0 | 1 | 2
export const cinemaTypes: readonly CinemaType[] = ['movie', 'tv', 'mult']

export type StreetState = { inView: CinemaIndex }

/** The three cinemas side by side. */
export function createStreet(world: ScreenWorld, isLocked = () => false) {
  const model = createScreenModel<StreetState>({ inView: 0 }, world.after)
  return {
    get: model.get,
    watch: model.watch,
    /** Other numbers change nothing: there is no cinema beyond the ends of the street. */
    goTo(index: number) {
      if (cinemaTypes[index] && !isLocked()) model.change({ inView: index as CinemaIndex })
    },
  }
}

export type Street = ReturnType<typeof createStreet>
