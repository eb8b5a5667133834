import type { Dialogs } from '../../core/dialogs'
import type { ScreenWorld } from '../../core/screenWorld'
import type { LevelStart } from '../../quiz/levelStart/levelStart'
import type { Picker } from '../page/picker'
import type { Tutorial } from '../tutorial/createTutorial'
import type { HubDialog } from './createHub'

const uncalled: readonly HubDialog['name'][] = ['questionnaire', 'payoutNews', 'bonusLevelNews', 'proceeds']

/** It comes by itself, and not in answer to a press. */
const canWait = (dialog: HubDialog) =>
  uncalled.includes(dialog.name) && !(dialog.name === 'questionnaire' && dialog.isOnWay)

/** What the player has just closed may lead away from the street, or to a dialog of its own. */
const MOMENT = 500

type Speakers = {
  isOnTop(): boolean
  dialogs: Dialogs<HubDialog>
  levelStart: Pick<LevelStart, 'get' | 'watch'>
  picker: Pick<Picker, 'get' | 'watch'>
  tutorial: Pick<Tutorial, 'get' | 'watch' | 'isDue' | 'follow'>
}

/**
 * One thing at a time speaks to the player: another screen, the way into a level, a lesson, a dialog. The answer is to
 * be called whenever something has changed that these models do not know.
 */
export function speakInTurn(
  world: Pick<ScreenWorld, 'after'>,
  { isOnTop, dialogs, levelStart, picker, tutorial }: Speakers,
) {
  let isMoment = false

  function makeRoom() {
    tutorial.follow()
    // A lesson comes with the player's return and leads there anew. If both came at once, it would lie over the dialog.
    if (tutorial.isDue() && !isOnTop()) dialogs.close('upgrade')
    const isCovered = !isOnTop() || levelStart.get().dialog !== null
    const isBusy = isMoment || picker.get().isOpen || tutorial.isDue()
    const { lesson } = tutorial.get()
    dialogs.admit(dialog => {
      if (isCovered) return false
      return lesson ? dialog.name === 'upgrade' : !isBusy || !canWait(dialog)
    })
  }

  function followEnd(watch: (onChange: () => void) => void, isOpen: () => boolean) {
    let wasOpen = false
    watch(() => {
      if (isOpen() === wasOpen) return
      wasOpen = isOpen()
      if (!wasOpen) {
        isMoment = true
        world.after(MOMENT, () => {
          isMoment = false
          makeRoom()
        })
      }
      makeRoom()
    })
  }
  followEnd(levelStart.watch, () => levelStart.get().dialog !== null)
  followEnd(picker.watch, () => picker.get().isOpen)
  tutorial.watch(makeRoom)
  dialogs.watch(() => !dialogs.get().dialog && tutorial.follow())
  return makeRoom
}
