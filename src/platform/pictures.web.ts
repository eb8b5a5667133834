import { Asset } from 'expo-asset'
import { Image, type ImageSourcePropType } from 'react-native'
import type { Pictures } from './pictures.types'

const addressOf = (source: ImageSourcePropType) =>
  typeof source === 'number' ? Asset.fromModule(source).uri : (source as { uri: string }).uri

const load = async (source: ImageSourcePropType) => {
  const image = new window.Image()
  image.crossOrigin = 'anonymous'
  image.src = addressOf(source)
  await image.decode()
  return image
}

const prefetch = (urls: readonly string[]) =>
  Promise.all(urls.map(url => Image.prefetch(url).then(Boolean, () => false)))

export const pictures: Pictures = {
  prefetch,
  prepare: sources => prefetch(sources.flatMap(source => (source ? [addressOf(source)] : []))),
  async compose(layers) {
    const images = await Promise.all(layers.map(load))
    const canvas = document.createElement('canvas')
    canvas.width = Math.max(0, ...images.map(image => image.naturalWidth))
    canvas.height = Math.max(0, ...images.map(image => image.naturalHeight))
    const brush = canvas.getContext('2d')
    if (!brush) throw new Error('This browser has no canvas to draw on')
    for (const image of images) brush.drawImage(image, 0, 0)
    return canvas.toDataURL('image/png').slice('data:image/png;base64,'.length)
  },
}
