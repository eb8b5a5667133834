import { useEffect, useState } from 'react'
import { requireAnswer } from '../../core/api/requireAnswer'
import { createCinemaImage } from '../../core/cinema/cinemaActions'
import { useAppDispatch, useAppSelector } from '../../core/store'
import { pictures } from '../../platform/pictures'
import { type BuildingLayer, buildingText } from './buildingLayers'

/**
 * The address of one picture of all layers, which the back end makes where the configuration wants it. Null until it is
 * there, or when it does not come: the layers themselves show the same.
 */
export function useBuildingPicture(layers: readonly BuildingLayer[], level: number): string | null {
  const dispatch = useAppDispatch()
  const isOnline = useAppSelector(state => !!state.app.remoteConfig.cinema_constructor_online)
  const text = buildingText(layers, level)
  const [made, setMade] = useState({ text: '', address: '' })
  useEffect(() => {
    if (!isOnline) return
    let isOutdated = false
    const fetch = async () => {
      const answer = await requireAnswer(dispatch(createCinemaImage({ string_cinema: text })))
      const [isThere] = await pictures.prefetch([answer.data.url])
      if (isThere && !isOutdated) setMade({ text, address: answer.data.url })
    }
    fetch().catch(() => {})
    return () => {
      isOutdated = true
    }
  }, [dispatch, isOnline, text])
  return made.text === text ? made.address : null
}
