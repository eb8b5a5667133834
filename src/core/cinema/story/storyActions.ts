import { ActionTypes } from '../../actionTypes'
import type { StoryPartStatus } from './storyState'

/** Chapter and part count from 0. */
export const storyLineSetPartStatus = (chapter: number, part: number, status: StoryPartStatus) => ({
  type: ActionTypes.STORY_LINE_SET_PART_STATUS,
  payload: { chapter, part, status },
})
