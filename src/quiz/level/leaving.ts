import * as appActions from '../../core/app/appActions'
import * as cinemaActions from '../../core/cinema/cinemaActions'
import { StorageKeys } from '../../core/storageKeys'
import { showDialog } from './dialogs'
import { type Level, tuning } from './level'
import { stopMusic } from './music'
import { advanceTutorial } from './results'

/** Without a connection the street shows what the device knows. */
const PATIENCE = 1500

/** Leaves for good: fetches the new level list on the way, asks for a rating where it is due, and returns to the street. */
export function leaveLevel(level: Level, { withTutorial = false } = {}) {
  const { entry, state, world } = level
  if (state.stage === 'left') return
  if (withTutorial && state.result?.isPlayedOut && !state.isResultSeen) advanceTutorial(level)
  level.forgetPlans()
  level.change({ stage: 'left' })
  let isGone = false
  const go = () => {
    if (isGone) return
    isGone = true
    level.when(isRatingDue(level), isDue =>
      isDue ? showDialog(level, { name: 'rate' }) : returnToStreet(level),
    )
  }
  // The list shows the new stars and the next level only once the back end knows of them.
  const list = Promise.resolve(level.reported)
    .catch(() => {})
    .then(() => world.refreshLevels(entry))
  level.when(list, go, go)
  level.after(PATIENCE, go)
}

async function isRatingDue(level: Level): Promise<boolean> {
  const { entry, world } = level
  const { number } = entry.level
  if (world.platform() !== 'android') return false
  const firstLevel = Number(tuning(level).lvl_rate_app_modal_android) || 10
  if (number !== firstLevel && number !== 30) return false
  const wasPutOff = !!(await world.read(StorageKeys.PRESS_CANCEL_STORE_REVIEW))
  if (number !== firstLevel) return wasPutOff
  if (!wasPutOff && (await world.read(StorageKeys.ANDROID_RATE_MODAL))) return false
  world.write(StorageKeys.ANDROID_RATE_MODAL, 'true')
  return true
}

export function returnToStreet(level: Level) {
  const { entry, world } = level
  stopMusic(level)
  level.forgetPlans()
  level.change({ stage: 'left', dialog: null, nextDialog: null })
  world.goBack()
  world.dispatch(cinemaActions.updateCinemaAnimation())
  world.play('bgSound')
  if (entry.level.number === 3) offerNotifications(level)
}

/** Once, when the player has come to like the game. */
async function offerNotifications(level: Level) {
  const { world } = level
  if (tuning(level).hide_own_push_alert || (await world.read(StorageKeys.PUSH_QUESTION_MODAL))) return
  world.write(StorageKeys.PUSH_QUESTION_MODAL, 'true')
  const pushError = await world.whyNoNotifications()
  if (pushError === null) return
  world.after(1200, () => world.dispatch(appActions.setBonusPushModal({ visible: true, pushError })))
}
