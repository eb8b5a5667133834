import type { StoryChapter } from './storyState'

export const storyLineChapters: StoryChapter[] = [
  {
    id: 1,
    parts: [
      { id: 1, status: 'open' },
      { id: 2, status: 'closed' },
      { id: 3, status: 'closed' },
      { id: 4, status: 'closed' },
      { id: 5, status: 'closed' },
    ],
  },
  { id: 2, parts: [] },
]
