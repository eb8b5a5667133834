import { useEffect, useRef } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { catalogue } from '../../animations/catalogue'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { useAppSelector } from '../../core/store'
import { Animation } from '../../platform/Animation'
import type { AnimationHandle } from '../../platform/animation.types'
import { images } from '../../resources/images'

/** Where the soles of the moving figures stand in their documents, in pixels from the top. */
const soles = [1418, 1426, 1438, 1438, 1452, 1376, 1423, 1431, 1421, 1412, 1443, 1431, 1331, 1413, 1450]
/** From the soles to the top of a tall figure's head, in the same pixels. */
const TALL = 1400

/** The outline shines, so its picture is larger than the figure. */
const hidden = (height: number) => ({ height: height * 1.04, marginBottom: height * -0.08 })

type Props = {
  partner: Pick<CardGamePerson, 'girlImageNumber' | 'locked' | 'premium'>
  /** Of a tall figure, in points. */
  height: number
  /** It moves; otherwise it waits in its pose. */
  isMoving: boolean
  /** A premium partner stands still here. */
  isPremiumStill?: boolean
}

/** A partner at work, full length. Whatever the figure, its feet stand on the lower edge, in the middle. */
export function Figure({
  partner: { girlImageNumber: number, locked, premium },
  height,
  isMoving,
  isPremiumStill,
}: Props) {
  const isAnimated = useAppSelector(state => !!state.app.remoteConfig.card_game_animated_person)
  if (isAnimated && !locked && !(premium && isPremiumStill))
    return <MovingFigure number={number} height={height} isMoving={isMoving} />
  return (
    <View style={[styles.place, { height }]}>
      <Image
        source={locked ? images.womanHidden : images[`woman${number}_1`]}
        resizeMode="contain"
        style={[{ width: height * 0.52, height }, locked && hidden(height)]}
      />
    </View>
  )
}

/** The same, whatever the configuration says. */
export function MovingFigure({
  number,
  height,
  isMoving,
}: { number: number } & Pick<Props, 'height' | 'isMoving'>) {
  const source = `character${number}` as 'character1'
  const film = catalogue[source]
  const scale = height / TALL
  const animation = useRef<AnimationHandle>(null)
  const hasBegun = useRef(false)
  useEffect(() => {
    if (!isMoving) return animation.current?.pause()
    if (hasBegun.current) animation.current?.resume()
    else animation.current?.play()
    hasBegun.current = true
  }, [isMoving])
  return (
    <View style={[styles.place, { height }]}>
      <Animation
        ref={animation}
        source={source}
        loop
        style={{
          width: film.width * scale,
          height: film.height * scale,
          marginBottom: (soles[number - 1] - film.height) * scale,
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'none' },
})
