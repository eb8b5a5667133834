import { members, oneOf, whole } from '../../readers'

export type RoadStatus = 'available' | 'building' | 'completed'

/** `level` counts the stages built. */
export type RoadRecord = { level: number; maxLevel: number; status: RoadStatus }

export const initialRoad: RoadRecord = { level: 0, maxLevel: 9, status: 'available' }

const storedMembers = members<Omit<RoadRecord, 'maxLevel'>>({
  level: whole(0, initialRoad.maxLevel),
  status: oneOf('available', 'building', 'completed'),
})

export const storedRoad = (value: unknown): RoadRecord => ({ ...initialRoad, ...storedMembers(value) })
