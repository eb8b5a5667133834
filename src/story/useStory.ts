import { createScreenContext } from '../core/createScreenContext'
import type { Story } from './createStory'

export const [StoryContext, useStory] = createScreenContext<Story>('story')
