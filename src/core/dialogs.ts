import { type After, createScreenModel } from './screenModel'

type Named = { name: string }

export type DialogState<Dialog extends Named> = { dialog: Dialog | null }

/** What a model needs to open the dialogs that it knows; its screen may have more of them. */
export type OpenDialog<Dialog extends Named> = (dialog: Dialog, options?: { delay?: number }) => void

/**
 * The dialogs of a screen, one at a time. `Dialog` is a union with a member for each: its name and what stands in it.
 * A dialog that is opened while another shows waits for its end.
 */
export function createDialogs<Dialog extends Named>(after: After) {
  const model = createScreenModel<DialogState<Dialog>>({ dialog: null }, after)
  const waiting: Dialog[] = []
  let isHeld = false

  const showNext = () => {
    const next = isHeld ? null : (waiting.shift() ?? null)
    model.change({ dialog: next })
  }
  const open: OpenDialog<Dialog> = (dialog, { delay = 0 } = {}) => {
    if (delay) {
      model.after(delay, () => open(dialog))
      return
    }
    waiting.push(dialog)
    if (!model.get().dialog) showNext()
  }

  return {
    get: model.get,
    watch: model.watch,
    open,
    /** Puts a dialog into the place of the one that shows, with nothing between them. */
    replace: (dialog: Dialog) => model.change({ dialog }),
    /** Something else covers the screen: what shows makes room, and comes first when the screen is free again. */
    hold(held: boolean) {
      if (held === isHeld) return
      isHeld = held
      const { dialog } = model.get()
      if (held && dialog) waiting.unshift(dialog)
      if (dialog || !held) showNext()
    },
    /** Closes the dialog of this name, if it is the one that shows; without a name, any. */
    close(name?: Dialog['name']) {
      const { dialog } = model.get()
      if (dialog && (!name || dialog.name === name)) showNext()
    },
  }
}

export type Dialogs<Dialog extends Named> = ReturnType<typeof createDialogs<Dialog>>
