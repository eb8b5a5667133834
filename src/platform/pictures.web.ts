/// <reference path="./imageLoader.d.ts" />
import { Asset } from 'expo-asset'
import type { ImageSourcePropType } from 'react-native'
import loader, { ImageUriCache } from 'react-native-web/dist/modules/ImageLoader'
import type { Pictures } from './pictures.types'

const addressOf = (source: ImageSourcePropType) =>
  typeof source === 'number' ? Asset.fromModule(source).uri : (source as { uri: string }).uri

/** So many pictures stay at hand, the last ones: a level and its result need that many. */
const HELD = 100
const held: number[] = []

/** `Image.prefetch` would hold every picture for as long as the game runs. */
const fetchPicture = (address: string) =>
  new Promise<boolean>(resolve => {
    const end = (isThere: boolean) => {
      held.push(request)
      if (held.length > HELD) loader.abort(held.shift()!)
      resolve(isThere)
    }
    const request = loader.load(
      address,
      () => {
        // Known, and free to be forgotten.
        ImageUriCache.add(address)
        ImageUriCache.remove(address)
        end(true)
      },
      () => end(false),
    )
  })

const prefetch = (addresses: readonly string[]) => Promise.all(addresses.map(fetchPicture))

export const pictures: Pictures = {
  prefetch,
  prepare: sources => prefetch(sources.flatMap(source => (source ? [addressOf(source)] : []))),
}
