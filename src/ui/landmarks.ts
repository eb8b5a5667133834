import { type ComponentRef, useCallback } from 'react'
import type { View } from 'react-native'
import { placeOf } from '../platform/placeOf'
import type { Place } from '../platform/placeOf.types'

/** What lessons and hints may point at, whichever screen draws it. */
export type Landmark =
  | 'play'
  | 'ticketOffice'
  | 'kiosk'
  | 'upgradeBuilding'
  | 'booster'
  | 'safe'
  | 'door'
  | 'wheel'
  | 'cardGame'
  | 'shop'
  | 'events'

const views = new Map<Landmark, ComponentRef<typeof View>>()

/** Give it to the view as its `ref`. */
export const useLandmark = (name: Landmark | undefined) =>
  useCallback(
    (view: ComponentRef<typeof View> | null) => {
      if (!name || !view) return
      views.set(name, view)
      return () => {
        if (views.get(name) === view) views.delete(name)
      }
    },
    [name],
  )

/** Where it stands now; null while no screen shows it. */
export async function findLandmark(name: Landmark): Promise<Place | null> {
  const view = views.get(name)
  return view ? placeOf(view) : null
}
