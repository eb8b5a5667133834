import type { PlaceOf } from './placeOf.types'

export const placeOf: PlaceOf = view =>
  new Promise(resolve => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))
