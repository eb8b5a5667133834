import { useSyncExternalStore } from 'react'
import type { ScreenModel } from './screenModel'

/** Draws the view again when the selected value changes; select values as they stand in the state. */
export const useModel = <State extends object, Value>(
  model: Pick<ScreenModel<State>, 'get' | 'watch'>,
  select: (state: State) => Value,
): Value => useSyncExternalStore(model.watch, () => select(model.get()))
