import { type ComponentProps, useEffect, useState } from 'react'
import { watchAppActivity } from '../../platform/events'
import { CountdownTimer } from './CountdownTimer'

type Props = Omit<ComponentProps<typeof CountdownTimer>, 'time'> & {
  /** Milliseconds since the epoch. */
  until: number
}

/** Counts down to a moment. It looks at the clock anew when the player comes back to the game. */
export function CountdownTo({ until, ...timer }: Props) {
  const [left, setLeft] = useState(() => until - Date.now())
  useEffect(() => {
    const read = () => setLeft(until - Date.now())
    read()
    return watchAppActivity(activity => activity === 'active' && read())
  }, [until])
  return <CountdownTimer {...timer} time={left} />
}
