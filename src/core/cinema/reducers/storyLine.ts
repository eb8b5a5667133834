/*
 * Sets the status of a single part of the story, addressed by the places of its chapter and part
 * from 0. Other actions get the same state object back.
 */
import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type * as storyLineActions from '../actions/storyLine'
import type { CinemaState } from '../cinemaState'

export type StoryLineAction = ActionsOf<typeof storyLineActions>

export function storyLine(cinema: CinemaState, action: StoryLineAction): CinemaState {
  if (action.type !== ActionTypes.STORY_LINE_SET_PART_STATUS) return cinema
  const { chapter, part, status } = action.payload
  cinema.storyLineChapters[chapter].parts[part].status = status
  return { ...cinema, storyLineChapters: [...cinema.storyLineChapters] }
}
