import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import { changeAt } from '../changeAt'
import type { CinemaState } from '../cinemaState'
import type * as storyActions from './storyActions'

export type StoryAction = ActionsOf<typeof storyActions>

export function storyReducer(cinema: CinemaState, action: StoryAction): CinemaState {
  if (action.type !== ActionTypes.STORY_LINE_SET_PART_STATUS) return cinema
  const { chapter, part, status } = action.payload
  return {
    ...cinema,
    storyLineChapters: changeAt(cinema.storyLineChapters, chapter, told => ({
      ...told,
      parts: changeAt(told.parts, part, old => ({ ...old, status })),
    })),
  }
}
