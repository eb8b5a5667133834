import type { SwallowClick } from './swallowClick.types'

const swallow = (event: Event) => event.stopPropagation()

/** A mouse clicks on whatever it has dragged along. The click follows at once, or never. */
export const swallowClick: SwallowClick = () => {
  window.addEventListener('click', swallow, true)
  setTimeout(() => window.removeEventListener('click', swallow, true), 50)
}
