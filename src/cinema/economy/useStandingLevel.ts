import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import type { CinemaIndex } from '../street'
import { useHub } from '../useHub'

/** The building level that the player sees: a new one counts from its payment on, and shows after its construction. */
export function useStandingLevel(cinema: CinemaIndex): number {
  const isBuilding = useModel(useHub().works, state => state.construction === cinema)
  const level = useAppSelector(state => state.cinema.list[cinema].level)
  return isBuilding ? level - 1 : level
}
