import type { ComponentRef } from 'react'
import type { View } from 'react-native'

/** In points of the stage. */
export type Place = { x: number; y: number; width: number; height: number }
/** Without a size while it is not drawn. */
export type PlaceOf = (view: ComponentRef<typeof View>) => Promise<Place>
