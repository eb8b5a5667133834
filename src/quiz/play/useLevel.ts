import { createContext, useContext, useSyncExternalStore } from 'react'
import type { LevelMachine } from '../level/levelMachine'
import type { LevelState } from '../level/levelState'

export const LevelContext = createContext<LevelMachine | null>(null)

export function useLevel(): LevelMachine {
  const level = useContext(LevelContext)
  if (!level) throw new Error('There is no level around this view')
  return level
}

/** Draws the view again when the selected value changes; select values as they stand in the state. */
export function useLevelState<Value>(select: (state: LevelState) => Value): Value {
  const level = useLevel()
  return useSyncExternalStore(level.watch, () => select(level.state()))
}
