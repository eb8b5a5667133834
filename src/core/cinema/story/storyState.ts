import { members, oneOf, places } from '../../readers'
import { storyLineChapters } from './storyLineChapters'

export type StoryPartStatus = 'closed' | 'available' | 'open' | 'passed'
export type StoryPart = { id: number; status: StoryPartStatus }
export type StoryChapter = { id: number; parts: StoryPart[] }

export type StoryRecord = { storyLineChapters: StoryChapter[] }

export const initialStory: StoryRecord = { storyLineChapters }

const storedPart = members<Pick<StoryPart, 'status'>>({
  status: oneOf('closed', 'available', 'open', 'passed'),
})

const storedStory = members<StoryRecord>({
  storyLineChapters: places(storyLineChapters, (chapter, { parts }) =>
    members<Pick<StoryChapter, 'parts'>>({ parts: places(parts, storedPart) })(chapter),
  ),
})

export const restoreStory = (stored: unknown): StoryRecord => ({ ...initialStory, ...storedStory(stored) })
