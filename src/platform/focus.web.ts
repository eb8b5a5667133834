import type { MoveFocus, WatchNumberKeys } from './focus.types'
import { DIALOGS } from './Modal'

/** A click leaves no mark, so the focus is moved for the keyboard alone. */
let usesKeyboard = false
window.addEventListener('keydown', () => (usesKeyboard = true), true)
window.addEventListener('pointerdown', () => (usesKeyboard = false), true)

const hasDialog = () => !!document.getElementById(DIALOGS)?.childElementCount

export const moveFocus: MoveFocus = view => {
  if (!usesKeyboard || hasDialog()) return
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
