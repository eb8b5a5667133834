import type { ImageSourcePropType } from 'react-native'

export type Pictures = {
  /** Resolves when the pictures are in the cache; one that fails counts as false. */
  prefetch(urls: readonly string[]): Promise<boolean[]>
  /** Draws the layers over one another and gives the PNG as base64 text. */
  compose(layers: readonly ImageSourcePropType[]): Promise<string>
}
