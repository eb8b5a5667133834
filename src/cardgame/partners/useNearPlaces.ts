import { useRef } from 'react'

/** Which places can be seen now or after the next swipe. The one that was in view before still leaves. */
export function useNearPlaces(inView: number): (place: number) => boolean {
  const places = useRef({ now: inView, before: inView })
  if (places.current.now !== inView) places.current = { now: inView, before: places.current.now }
  const { before } = places.current
  return place => Math.abs(place - inView) <= 1 || place === before
}
