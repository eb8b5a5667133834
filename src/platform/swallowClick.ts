import type { SwallowClick } from './swallowClick.types'

/** Phones end a press when a swipe begins. */
export const swallowClick: SwallowClick = () => {}
