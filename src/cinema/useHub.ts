import { createContext, useContext } from 'react'
import type { Hub } from './hub/createHub'

export const HubContext = createContext<Hub | null>(null)

/** The models of the street's screen, for every view on it. */
export function useHub(): Hub {
  const hub = useContext(HubContext)
  if (!hub) throw new Error('There is no street around this view')
  return hub
}
