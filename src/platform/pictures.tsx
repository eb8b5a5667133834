import { type ComponentRef, createRef } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { captureRef } from 'react-native-view-shot'
import { showOverlay } from './overlay'
import type { Pictures } from './pictures.types'

/** Draws the layers beside the window and takes a picture of them once all have loaded. */
function compose(layers: readonly ImageSourcePropType[]): Promise<string> {
  const sizes = layers.map(layer => Image.resolveAssetSource(layer) ?? { uri: '', width: 0, height: 0 })
  const width = Math.max(0, ...sizes.map(size => size.width ?? 0))
  const height = Math.max(0, ...sizes.map(size => size.height ?? 0))
  const canvas = createRef<ComponentRef<typeof View>>()
  return new Promise((resolve, reject) => {
    let waiting = layers.length
    const loaded = () => {
      if (--waiting) return
      captureRef(canvas, { format: 'png', result: 'base64' })
        .then(resolve, reject)
        .finally(() => close())
    }
    const close = showOverlay(
      <View ref={canvas} collapsable={false} style={[styles.canvas, { width, height }]}>
        {layers.map((layer, index) => (
          <Image
            key={`${index}-${sizes[index].uri}`}
            source={layer}
            style={StyleSheet.absoluteFill}
            fadeDuration={0}
            onLoad={loaded}
            onError={() => {
              close()
              reject(new Error(`A layer did not load: ${sizes[index].uri}`))
            }}
          />
        ))}
      </View>,
    )
  })
}

export const pictures: Pictures = {
  prefetch: urls => Promise.all(urls.map(url => Image.prefetch(url).then(Boolean, () => false))),
  prepare: async () => {},
  compose,
}

const styles = StyleSheet.create({ canvas: { position: 'absolute', left: 10000 } })
