import LottieView from 'lottie-react-native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import type { AnimationDocument } from '../animations/builder'
import { catalogue, loadAnimation } from '../animations/catalogue'
import type { AnimationProps } from './animation.types'
import { type AnimationPicture, useAnimationRun } from './useAnimationRun'

export function Animation(props: AnimationProps) {
  const { source, loop = false, speed = 1, style, ref } = props
  const [document, setDocument] = useState<AnimationDocument>()
  const picture = useRef<AnimationPicture | null>(null)
  const catchUp = useEffectEvent(useAnimationRun(props, ref, picture))

  useEffect(() => {
    let left = false
    setDocument(undefined)
    loadAnimation(source).then(
      loaded => !left && setDocument(loaded),
      () => {},
    )
    return () => {
      left = true
    }
  }, [source])

  const attach = (view: LottieView | null) => {
    const { frames } = catalogue[source]
    picture.current = view && {
      playFrom: frame => view.play(Math.floor(frame), frames),
      stopAt: frame => {
        if (frame === 0) view.reset()
        else view.pause()
      },
    }
    if (view) catchUp()
  }
  return (
    <View style={[{ pointerEvents: 'none' }, style]}>
      {document && (
        <LottieView
          ref={attach}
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
