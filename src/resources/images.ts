import type { ImageSourcePropType } from 'react-native'
import { images as drawn } from '../../App/images'
import type { Genre, ImageKey } from './imageKeys'

/** A picture by its key; a key whose picture is not drawn yet answers nothing, and the view stays empty. */
type Images = Readonly<Partial<Record<ImageKey, ImageSourcePropType>>> & {
  readonly genresIcons: Readonly<Partial<Record<Genre, ImageSourcePropType>>>
}

export const images: Images = drawn
