import * as appActions from '../../core/app/appActions'
import { reportVisitAndAsk } from '../../core/auth/registration'
import { isPlatformIos } from '../../core/platformSize'
import { askForNotifications } from '../../core/pushPermission'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import type { PlayerDialogs } from './dialogs'

export type PushWorld = ScreenWorld & {
  /** Null where notifications are allowed. */
  whyNoNotifications(): Promise<string | null>
  openNotificationSettings(): void
}

const DELAY = 1200

/** All moments at which the street asks for notifications. `isCalm` tells whether nothing else wants an answer. */
export function createPushOffers(world: PushWorld, dialogs: PlayerDialogs, isCalm: () => boolean) {
  let filmsLevel: number | undefined
  let isDue = false
  const asksEarly = () => !world.game().app.remoteConfig.ios_check_push_after_first_lvl

  /** The question comes over everything, so it waits for its moment. */
  const askWhenCalm = () =>
    world.after(DELAY, () => {
      if (!isDue || !isCalm()) return
      isDue = false
      world.dispatch(reportVisitAndAsk()).catch(() => {})
    })

  function closeBoth() {
    dialogs.close('payoutNews')
    dialogs.close('bonusLevelNews')
    world.dispatch(appActions.setBonusPushModal({ visible: false, pushError: '' }))
  }

  return {
    /** On iPhones the question follows the questionnaire. */
    noteQuestionnaire() {
      isDue = isPlatformIos() && asksEarly()
      askWhenCalm()
    },
    /** The player is on the street, and this films level comes next. */
    noteFilmsLevel(number: number | undefined) {
      const isFirstWon = filmsLevel !== undefined && filmsLevel !== 2 && number === 2
      filmsLevel = number ?? filmsLevel
      if (isFirstWon && !asksEarly()) isDue = true
      if (isDue) askWhenCalm()
    },
    /** The player has just doubled his proceeds. Once for all. */
    async offerPayoutNews() {
      if (await world.read(StorageKeys.PUSH_CINEMA_MODAL)) return
      world.write(StorageKeys.PUSH_CINEMA_MODAL, 'true')
      const reason = await world.whyNoNotifications()
      if (reason !== null)
        dialogs.open({ name: 'payoutNews', canAsk: reason === 'undetermined' }, { delay: DELAY })
    },
    /** A quiz level has left word that it is time. */
    offerBonusLevelNews: (reason: string) =>
      dialogs.open({ name: 'bonusLevelNews', canAsk: reason === 'undetermined' }),
    /** The player wants them. Where the system asks no more, its settings are the way. */
    async accept(canAsk: boolean) {
      if (canAsk) await world.dispatch(askForNotifications())
      closeBoth()
      if (!canAsk) world.openNotificationSettings()
    },
    close: closeBoth,
  }
}
