import { createScreenContext } from '../../core/createScreenContext'
import { useModel } from '../../core/useModel'
import type { LevelMachine } from '../level/levelMachine'
import type { LevelState } from '../level/levelState'

export const [LevelContext, useLevel] = createScreenContext<LevelMachine>('level')

export const useLevelState = <Value>(select: (state: LevelState) => Value): Value =>
  useModel(useLevel(), select)
