import type { UsePressFeedback } from './pressFeedback.types'

// The page's own style sheet sets these measures while something is pressed: the browser does so at once, however busy
// the game is.
const answer = {
  area: { dataSet: { press: '' }, delayPressIn: 0 },
  feedback: {
    transform: [{ scale: 'var(--press-scale, 1)' }],
    filter: 'brightness(var(--press-light, 1))',
    transitionProperty: 'transform, filter',
    transitionDuration: 'var(--press-time, 0s)',
    transitionTimingFunction: 'cubic-bezier(0.3, 1.9, 0.5, 1)',
  },
}

export const usePressFeedback = (() => answer) as unknown as UsePressFeedback
