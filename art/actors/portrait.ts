import { photo, type Shot } from '../people/sculpt/photo.ts'

/** The file of an actor's portrait; a smaller `scale` gives a quick look. */
export const portrait = (actor: number, shot: () => Shot) => ({
  [`uploads/quiz/${actor}.jpg`]: (scale = 1) => photo(shot(), scale),
})
