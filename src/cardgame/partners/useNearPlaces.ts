import { useEffect, useState } from 'react'

/** Milliseconds after which a swipe has come to rest. */
const REST = 700

/**
 * Which places can be seen now or with the next swipe. A new neighbour is drawn only once all has come to rest: its
 * figure would hold up the movement.
 */
export function useNearPlaces(inView: number): (place: number) => boolean {
  const [resting, setResting] = useState(inView)
  useEffect(() => {
    const timer = setTimeout(() => setResting(inView), REST)
    return () => clearTimeout(timer)
  }, [inView])
  return place => place === inView || Math.abs(place - resting) <= 1
}
