import LottieView from 'lottie-react-native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import type { AnimationDocument } from '../animations/builder'
import { catalogue } from '../animations/catalogue'
import { loadAnimation } from '../animations/loadAnimation'
import type { AnimationProps } from './animation.types'
import { type AnimationPicture, useAnimationRun } from './useAnimationRun'

export function Animation(props: AnimationProps) {
  const { source, loop = false, speed = 1, style, ref } = props
  const [loaded, setLoaded] = useState<{ source: string; document: AnimationDocument }>()
  const document = loaded?.source === source ? loaded.document : undefined
  const player = useRef<LottieView>(null)
  const picture = useRef<AnimationPicture | null>(null)
  const catchUp = useEffectEvent(useAnimationRun(props, ref, picture))

  useEffect(() => {
    let left = false
    loadAnimation(source).then(
      document => !left && document && setLoaded({ source, document }),
      () => {},
    )
    return () => {
      left = true
    }
  }, [source])

  useEffect(() => {
    if (!document) return
    const reset = () => player.current?.reset()
    const pause = () => player.current?.pause()
    // Layers that end with the document are gone at its very last frame.
    const last = catalogue[source].frames - 1
    const playOn = (frame: number) => player.current?.play(Math.min(Math.floor(frame), last - 1), last)
    picture.current = loop
      ? {
          playFrom(frame) {
            if (frame === 0) reset()
            // Given a range, a loop would keep to it for good.
            player.current?.play()
          },
          stopAt: frame => (frame === 0 ? reset() : pause()),
        }
      : {
          playFrom: playOn,
          stopAt: frame => (frame === 0 ? reset() : frame < last ? pause() : playOn(last)),
        }
    catchUp()
    return () => {
      picture.current = null
    }
  }, [document, source, loop])

  return (
    <View style={[{ pointerEvents: 'none' }, style]}>
      {document && (
        <LottieView
          ref={player}
          source={document as never}
          imageAssetsFolder="lottie"
          autoPlay={false}
          loop={loop}
          speed={speed}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>
  )
}
