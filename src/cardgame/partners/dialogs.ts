import type { OpenDialog } from '../../core/dialogs'

/** What lies over the partners, one at a time. */
export type PartnersDialog =
  /** What opens a partner who cannot be played yet. */
  | { name: 'access'; partnerId: number }
  /** The coins of the day have been credited. */
  | { name: 'gift'; coins: number }

export type PartnersDialogs = {
  open: OpenDialog<PartnersDialog>
  close(name?: PartnersDialog['name']): void
}
