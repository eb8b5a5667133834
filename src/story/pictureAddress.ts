import { serverUrl } from '../platform/serverUrl'

/** The pictures of the story come from the back end; scripts name them by part and number. */
export const pictureAddress = (name: string) => `${serverUrl}/uploads/storyline/${name}.jpg`
