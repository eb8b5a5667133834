import type { MoveFocus, WatchNumberKeys } from './focus.types'
import { DIALOGS } from './Modal'

/** The focus is moved for players who go from button to button; all others would wonder at its frame. */
let goesByTab = false
window.addEventListener(
  'keydown',
  event => {
    if (event.key === 'Tab') goesByTab = true
  },
  true,
)
window.addEventListener(
  'pointerdown',
  () => {
    goesByTab = false
  },
  true,
)

const hasDialog = () => !!document.getElementById(DIALOGS)?.childElementCount

export const moveFocus: MoveFocus = view => {
  if (!goesByTab || hasDialog()) return
  const element = view as unknown as HTMLElement | null
  element?.querySelector<HTMLElement>('[role="button"]')?.focus({ preventScroll: true })
}

export const watchNumberKeys: WatchNumberKeys = onNumber => {
  const listen = (event: KeyboardEvent) => {
    const number = Number(event.key)
    if (number > 0 && !event.repeat && !hasDialog()) onNumber(number)
  }
  window.addEventListener('keydown', listen)
  return () => window.removeEventListener('keydown', listen)
}
