import type { MoveFocus, WatchNumberKeys } from './focus.types'

export const moveFocus: MoveFocus = () => {}
export const watchNumberKeys: WatchNumberKeys = () => () => {}
