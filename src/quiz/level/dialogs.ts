import type { Level } from './level'
import type { LevelDialog } from './levelState'

/** What the player writes or buys is never taken out of his hands. */
const isPlayersOwn = (dialog: LevelDialog | null) => dialog?.name === 'shop' || dialog?.name === 'feedback'

/** Opens a dialog in the place of the present one, or after it where the player has opened that himself. */
export function showDialog(level: Level, dialog: LevelDialog, delay = 0) {
  if (isPlayersOwn(level.state.dialog)) return level.change({ nextDialog: dialog })
  if (!delay) return level.change({ dialog, nextDialog: null })
  level.change({ dialog: null, nextDialog: dialog })
  level.after(delay, () => level.state.nextDialog === dialog && closeDialog(level))
}

/** Closes the present dialog and opens the one that waits. */
export const closeDialog = (level: Level) =>
  level.change({ dialog: level.state.nextDialog, nextDialog: null })

/** A dialog that the player asks for; nothing happens while another is open or on its way. */
export function openByPlayer(level: Level, dialog: LevelDialog): boolean {
  if (level.state.dialog || level.state.nextDialog) return false
  level.change({ dialog })
  return true
}
