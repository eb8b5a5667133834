import { Image, type ImageStyle, StyleSheet, type ViewStyle } from 'react-native'
import type { ImageKey } from '../resources/imageKeys'
import { images } from '../resources/images'
import { PressArea } from '../ui/widgets/PressArea'

type Props = {
  pictures: readonly [left: ImageKey, right: ImageKey]
  size: ImageStyle & ViewStyle
  top: ViewStyle['top']
  /** Distance of each from its edge. */
  edge: number
  place: number
  /** What each place is called. */
  names: readonly string[]
  onGo: (place: number) => void
}

/** Lead to the neighbours of what is in view, as far as there are any. */
export const Arrows = ({ pictures, size, top, edge, place, names, onGo }: Props) =>
  ([-1, 1] as const).map((step, side) =>
    place + step < 0 || place + step >= names.length ? null : (
      <PressArea
        key={step}
        label={names[place + step]}
        onPress={() => onGo(place + step)}
        hitSlop={around}
        style={[styles.arrow, { top, [side ? 'right' : 'left']: edge }]}
      >
        <Image source={images[pictures[side]]} style={size} />
      </PressArea>
    ),
  )

const around = { top: 8, bottom: 8, left: 8, right: 8 }

const styles = StyleSheet.create({ arrow: { position: 'absolute' } })
