import { createContext, useContext } from 'react'
import type { Story } from './createStory'

export const StoryContext = createContext<Story | null>(null)

/** The models of the story's screen, for every view on it. */
export function useStory(): Story {
  const story = useContext(StoryContext)
  if (!story) throw new Error('There is no story around this view')
  return story
}
