import { Asset } from 'expo-asset'
import { Image, type ImageSourcePropType } from 'react-native'
import type { Pictures } from './pictures.types'

const addressOf = (source: ImageSourcePropType) =>
  typeof source === 'number' ? Asset.fromModule(source).uri : (source as { uri: string }).uri

const prefetch = (urls: readonly string[]) =>
  Promise.all(urls.map(url => Image.prefetch(url).then(Boolean, () => false)))

export const pictures: Pictures = {
  prefetch,
  prepare: sources => prefetch(sources.flatMap(source => (source ? [addressOf(source)] : []))),
}
