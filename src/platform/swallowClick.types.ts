/** Call it at the end of a swipe: what lies under the finger has not been pressed. */
export type SwallowClick = () => void
