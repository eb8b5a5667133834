export type StoryPartStatus = 'closed' | 'available' | 'open' | 'passed'
export type StoryPart = { id: number; status: StoryPartStatus }
export type StoryChapter = { id: number; parts: StoryPart[] }

export type StoryState = { storyLineChapters: StoryChapter[] }

export const initialStory: StoryState = { storyLineChapters: [] }
