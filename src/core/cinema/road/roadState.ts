export type RoadStatus = 'available' | 'building' | 'completed'

/** `level` counts the stages built. */
export type Road = { level: number; maxLevel: number; status: RoadStatus }

export const initialRoad: Road = { level: 0, maxLevel: 9, status: 'available' }
