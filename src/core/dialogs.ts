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
  /** Those among them that the player has seen: they have made room. */
  const aside = new Set<Dialog>()
  let mayShow = (_dialog: Dialog) => true

  function forget(dialog: Dialog) {
    waiting.splice(waiting.indexOf(dialog), 1)
    aside.delete(dialog)
  }
  const showNext = () => {
    const next = waiting.find(dialog => mayShow(dialog)) ?? null
    if (next) forget(next)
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
    /** The first such dialog among the one that shows and those that wait. */
    find: (isIt: (dialog: Dialog) => boolean) =>
      [model.get().dialog, ...waiting].find(dialog => dialog && isIt(dialog)) ?? null,
    /** Puts a dialog into the place of the one that shows, with nothing between them, or of one that waits. */
    replace(dialog: Dialog, old = model.get().dialog) {
      const place = old ? waiting.indexOf(old) : -1
      if (place < 0) return model.change({ dialog })
      if (aside.delete(waiting[place])) aside.add(dialog)
      waiting[place] = dialog
    },
    /**
     * Something else has the player's attention: from now on only these may show. What shows and may not makes room,
     * and comes first when it may again.
     */
    admit(isAdmitted: (dialog: Dialog) => boolean) {
      mayShow = isAdmitted
      const { dialog } = model.get()
      if (dialog && mayShow(dialog)) return
      if (dialog) {
        waiting.unshift(dialog)
        aside.add(dialog)
      }
      if (dialog || waiting.some(mayShow)) showNext()
    },
    /** Closes the dialog of this name, if it shows or has made room; without a name, the one that shows. */
    close(name?: Dialog['name']) {
      const { dialog } = model.get()
      if (dialog && (!name || dialog.name === name)) return showNext()
      for (const dialog of aside) if (dialog.name === name) forget(dialog)
    },
  }
}

export type Dialogs<Dialog extends Named> = ReturnType<typeof createDialogs<Dialog>>
