import * as appActions from '../../core/app/appActions'
import * as cinemaActions from '../../core/cinema/cinemaActions'
import { FIRST_MAN } from '../../core/cinema/partners/cardGamePersons'
import * as levelsActions from '../../core/levels/levelsActions'
import { deliver, emptyOutbox } from '../../core/outbox/outbox'
import type { AgeBand, Sex } from '../../core/protocol'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import type { LevelChoice } from '../../quiz/levelStart/levelStart'
import type { PlayerDialogs } from './dialogs'

export type Answers = { sex: Sex; age: AgeBand }

/** The films level before which players are asked where the game begins without dialogs. */
const LEVEL = 4

/** Asks a new player once for age and sex. Whoever closes it is not asked again. */
export function createQuestionnaire(
  world: ScreenWorld,
  dialogs: PlayerDialogs,
  /** The player has dealt with it. */
  onEnd = () => {},
) {
  let isOver = false
  let isOpen = false
  let goOn = () => {}
  // The second one is left from an earlier questionnaire.
  const asked = [StorageKeys.IS_GENDER_MODAL_SHOWED, StorageKeys.IS_GENRES_MODAL_SHOWED].map(world.read)
  const kept = Promise.all(asked).then(texts => {
    isOver ||= texts.some(Boolean)
  })
  const tuning = () => world.game().app.remoteConfig
  const isDue = () => !isOver && !isOpen && !world.game().levels.ageSexSelected

  function open(isOnWay = false) {
    isOpen = true
    dialogs.open({ name: 'questionnaire', isOnWay })
  }

  function end() {
    isOver = true
    isOpen = false
    dialogs.close('questionnaire')
    world.write(StorageKeys.IS_GENDER_MODAL_SHOWED, 'true')
    world.dispatch(appActions.sendCustomEvent({ type: 'sex_age' }))
    goOn()
    onEnd()
  }

  return {
    /**
     * Learns from the back end who the player is, and asks what it does not know. The first connection after a start
     * without one is no moment to lose.
     */
    async offer(isFirstConnection: boolean) {
      const isLater = !!tuning().start_without_modals && !isFirstConnection
      // Answers of an earlier start may still be on their way.
      await world.dispatch(emptyOutbox())
      const profile = await world.dispatch(levelsActions.getUserData()).catch(() => undefined)
      await kept
      if (profile && !isLater && isDue()) open()
    },
    /** For the way into a level: resolves when the player has dealt with it; null when nothing is to be asked. */
    askBefore({ cinemaType, level }: LevelChoice): Promise<void> | null {
      if (!tuning().start_without_modals || cinemaType !== 'movie' || level.number !== LEVEL || !isDue())
        return null
      open(true)
      return new Promise(resolve => {
        goOn = resolve
      })
    },
    confirm(answers: Answers) {
      if (!isOpen) return
      end()
      world.dispatch(deliver(levelsActions.updateUserData(answers)))
      if (answers.sex === 'female' && tuning().show_woman_on_card_game_intro === false)
        world.dispatch(cinemaActions.setManOnFirstPositionInCardGame(FIRST_MAN))
      world.track('age_scr_confirm')
    },
    close() {
      if (!isOpen) return
      end()
      world.track('age_scr_skip')
    },
  }
}

export type Questionnaire = ReturnType<typeof createQuestionnaire>
