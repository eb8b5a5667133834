import type { OpenDialog } from '../core/dialogs'
import type { WonPrize } from './earnPrize'
import type { WheelIndex } from './prizes'

/** What lies over the wheels, one at a time. */
export type WheelsDialog =
  | { name: 'prize'; wheel: WheelIndex; won: WonPrize }
  /** The dollars do not open the wheel, but coins do. */
  | { name: 'openForCoins'; wheel: WheelIndex }
  | { name: 'shop' }
  | { name: 'rating' }

export type WheelsDialogs = {
  open: OpenDialog<WheelsDialog>
  replace(dialog: WheelsDialog): void
  close(name?: WheelsDialog['name']): void
}
