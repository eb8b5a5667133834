import { createContext, useContext } from 'react'
import type { Wheels } from './createWheels'

export const WheelsContext = createContext<Wheels | null>(null)

/** The models of the wheels' screen, for every view on it. */
export function useWheels(): Wheels {
  const wheels = useContext(WheelsContext)
  if (!wheels) throw new Error('There are no wheels around this view')
  return wheels
}
