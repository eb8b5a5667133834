import { useEffect, useState } from 'react'
import { watchAppActivity } from '../platform/events'

/** Milliseconds until a time, for a countdown that begins now: read anew when the player comes back to the game. */
export function useTimeLeft(until: number) {
  const [left, setLeft] = useState(() => until - Date.now())
  useEffect(() => {
    const read = () => setLeft(until - Date.now())
    read()
    return watchAppActivity(activity => activity === 'active' && read())
  }, [until])
  return left
}
