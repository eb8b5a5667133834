import { openScreen } from '../../core/navigation'
import { createScreenWorld } from '../../core/screenWorld'
import type { AppThunk } from '../../core/store'
import { videos } from '../../rewards/videos'
import type { LevelStartWorld } from './levelStart'

/** The game as the way into a level finds it. */
export const createLevelStartWorld = (): AppThunk<LevelStartWorld> => dispatch => ({
  ...dispatch(createScreenWorld()),
  videos,
  openLevel: ({ level, cinemaType }) => openScreen('QuestionScreen', { lvl: level, cinemaType }),
})
