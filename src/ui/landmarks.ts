import { type ComponentRef, useCallback, useRef } from 'react'
import type { View } from 'react-native'
import { placeOf } from '../platform/placeOf'
import type { Place } from '../platform/placeOf.types'
import { metrics } from '../resources/metrics'

/** What lessons and hints may point at, whichever screen draws it. */
export type Landmark =
  | 'play'
  | 'ticketOffice'
  | 'kiosk'
  | 'upgradeBuilding'
  | 'looks'
  | 'progress'
  | 'previousCinema'
  | 'nextCinema'
  | 'booster'
  | 'dollars'
  | 'safe'
  | 'door'
  | 'wheel'
  | 'cardGame'
  | 'shop'
  | 'events'

/** Cinemas side by side each have their own. */
const views = new Map<Landmark, Set<ComponentRef<typeof View>>>()

/** Give it to one view as its `ref`. */
export function useLandmark(name: Landmark | undefined) {
  const known = useRef<ComponentRef<typeof View>>(null)
  return useCallback(
    (view: ComponentRef<typeof View> | null) => {
      if (!name) return
      const alike = views.get(name) ?? new Set()
      views.set(name, alike)
      // The browser's views tell their end by null, and would never call a clean-up returned from here.
      if (known.current) alike.delete(known.current)
      if (view) alike.add(view)
      known.current = view
    },
    [name],
  )
}

/** Where it stands now; null while the player cannot see it. */
export async function findLandmark(name: Landmark): Promise<Place | null> {
  const places = await Promise.all([...(views.get(name) ?? [])].map(placeOf))
  const isInView = ({ x, width }: Place) => width > 0 && x + width / 2 > 0 && x + width / 2 < metrics.width
  return places.find(isInView) ?? null
}
