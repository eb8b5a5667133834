import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import { MINUTE } from '../../core/time'
import type { PlayerDialogs } from './dialogs'
import type { UsageTime } from './usageTime'

export type NoticesState = {
  /** A few words that go by themselves. */
  toast: string | null
  /** A bar that stays until the player has dealt with it. */
  label: 'feedback' | 'filmNews' | null
}

const TOAST_TIME = 2000

/** What the street tells quietly, without a dialog. */
export function createNotices(
  world: ScreenWorld,
  dialogs: PlayerDialogs,
  usage: Pick<UsageTime, 'before' | 'stop'>,
) {
  const model = createScreenModel<NoticesState>({ toast: null, label: null }, world.after)

  function endFeedback(event: string) {
    model.change({ label: null })
    world.write(StorageKeys.FEED_BACK_LABEL, 'false')
    world.track(event)
  }

  return {
    get: model.get,
    watch: model.watch,
    /** Players who know the game are asked for faults, and once that is done, offered news of films. */
    async offerLabel() {
      const used = await usage.before()
      if (used === null) return
      if (!(await world.read(StorageKeys.FEED_BACK_LABEL))) {
        if (used < 4 * MINUTE) return
        model.change({ label: 'feedback' })
        world.track('feedback_label_label_show')
      } else if (world.game().app.remoteConfig.telegram_label && used >= 6 * MINUTE) {
        model.change({ label: 'filmNews' })
        world.track('telegram_label_show')
      }
    },
    writeFeedback() {
      endFeedback('feedback_label_write')
      dialogs.open({ name: 'feedback' })
    },
    closeFeedback: () => endFeedback('feedback_label_close'),
    /** Taken up or not, it does not come back. */
    closeFilmNews() {
      model.change({ label: null })
      usage.stop()
    },
    /** While one shows, others are dropped. */
    toast(text: string, time = TOAST_TIME) {
      if (model.get().toast) return
      model.change({ toast: text })
      model.after(time, () => model.change({ toast: null }))
    },
  }
}

export type Notices = ReturnType<typeof createNotices>
