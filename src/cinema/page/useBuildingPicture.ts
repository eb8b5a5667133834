import { useEffect, useState } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { sendErrorInfo } from '../../core/analytics'
import { requireAnswer } from '../../core/api/requireAnswer'
import { createCinemaImage } from '../../core/cinema/cinemaActions'
import { type AppThunk, useAppDispatch } from '../../core/store'
import { pictures } from '../../platform/pictures'
import { images } from '../../resources/images'
import { type BuildingLayer, buildingText } from './buildingLayers'

export const layerPicture = ({ element, style }: BuildingLayer): ImageSourcePropType | undefined =>
  images[`cinemaNew1_${element}_${style}`]

/** One picture of all layers, from the back end or made here. */
const compose =
  (layers: readonly BuildingLayer[], level: number): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    if (getState().app.remoteConfig.cinema_constructor_online)
      try {
        const answer = await requireAnswer(
          dispatch(createCinemaImage({ string_cinema: buildingText(layers, level) })),
        )
        const [isThere] = await pictures.prefetch([answer.data.url])
        if (isThere) return answer.data.url
      } catch {
        // The device can do it as well.
      }
    const sources = layers.map(layerPicture).filter(source => source !== undefined)
    return `data:image/png;base64,${await pictures.compose(sources)}`
  }

/** Null until it is made, or when it cannot be: the layers themselves show the same. */
export function useBuildingPicture(layers: readonly BuildingLayer[], level: number): string | null {
  const dispatch = useAppDispatch()
  const text = buildingText(layers, level)
  const [made, setMade] = useState({ text: '', address: '' })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text names the layers
  useEffect(() => {
    let isOutdated = false
    dispatch(compose(layers, level)).then(address => !isOutdated && setMade({ text, address }), sendErrorInfo)
    return () => {
      isOutdated = true
    }
  }, [dispatch, text])
  return made.text === text ? made.address : null
}
