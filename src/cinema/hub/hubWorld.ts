import { openScreen } from '../../core/navigation'
import { createScreenWorld } from '../../core/screenWorld'
import type { AppThunk } from '../../core/store'
import { videos } from '../../rewards/videos'
import type { HubWorld } from './createHub'

/** The game as the street finds it. */
export const createHubWorld = (): AppThunk<HubWorld> => dispatch => ({
  ...dispatch(createScreenWorld()),
  videos,
  openLevel: ({ level, cinemaType }) => openScreen('QuestionScreen', { lvl: level, cinemaType }),
})
