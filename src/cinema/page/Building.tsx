import { Image, type ImageSourcePropType, StyleSheet } from 'react-native'
import { useAppSelector } from '../../core/store'
import { Flattened } from '../../platform/Flattened'
import { Moving } from '../../platform/Moving'
import type { ImageKey } from '../../resources/imageKeys'
import { images } from '../../resources/images'
import type { CinemaIndex } from '../street'
import { buildingLayers } from './buildingLayers'
import { useBuildingPicture } from './useBuildingPicture'

type Props = {
  index: CinemaIndex
  /** As it stands; the next one may be paid for already. */
  level: number
}

/** A cinema as it stands at its building level, as large as the square around it. */
export const Building = ({ index, level }: Props) =>
  index === 0 ? <FilmsBuilding level={level} /> : <FinishedBuilding index={index} level={level} />

function FilmsBuilding({ level }: { level: number }) {
  const styles = useAppSelector(state => state.cinema.list[0].levelStyles)
  const layers = buildingLayers(level, styles)
  const picture = useBuildingPicture(layers, level)
  if (picture) return <Layer source={{ uri: picture }} />
  return (
    <Flattened>
      {layers.map(({ element, style }) => (
        <Layer key={element} source={images[`cinemaNew1_${element}_${style}`]} />
      ))}
    </Flattened>
  )
}

/** The series and the cartoons cinema have one picture for each level. */
const TOP_PICTURES = { 1: 18, 2: 16 }

const FinishedBuilding = ({ index, level }: { index: 1 | 2; level: number }) => (
  <Layer source={images[`cinema${index + 1}_${Math.min(level, TOP_PICTURES[index])}` as ImageKey]} />
)

const Layer = ({ source }: { source: ImageSourcePropType | undefined }) => (
  <Image source={source} resizeMode="contain" fadeDuration={0} style={layouts.layer} />
)

const blink = [{ opacity: 0.1 }, { opacity: 1, at: 0.27 }, { opacity: 1, at: 0.53 }, { opacity: 0.1 }]

/** What the next level adds, blinking in its place and in the style that is chosen for it. */
export function NextElement({ index, level }: Props) {
  const maxLevel = useAppSelector(state => state.cinema.list[index].maxLevel)
  const style = useAppSelector(state => state.cinema.list[0].levelStyles[level + 1] ?? 1)
  const source =
    index === 0
      ? // Not every premium look has a picture of its own here.
        (images[`cinemaNext1_${level}_${style}` as ImageKey] ?? images[`cinemaNext1_${level}_1` as ImageKey])
      : images[`cinemaNext${index + 1}_${level}` as ImageKey]
  if (!source || level >= maxLevel) return null
  return (
    <Moving poses={blink} duration={1500} pace="ease-in-out" loops style={layouts.layer}>
      <Layer source={source} />
    </Moving>
  )
}

const layouts = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', pointerEvents: 'none' } as object,
})
