import type { CinemaState } from '../cinemaState'
import type { CinemaList } from './buildingsState'

/** The slice with some members of one cinema's record replaced. */
export function changeCinema<Index extends number>(
  cinema: CinemaState,
  index: Index,
  changes: Partial<CinemaList[Index]>,
): CinemaState {
  const list = [...cinema.list] as CinemaList
  list[index] = { ...list[index], ...changes }
  return { ...cinema, list }
}
