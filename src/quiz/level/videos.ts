import { closeDialog, showDialog } from './dialogs'
import type { Level } from './level'

type Placement = Parameters<Level['world']['playVideo']>[0]

/** How long the dialog before it needs to leave. */
const BEFORE_VIDEO = 1000
const BEFORE_PROMOTION = 400

/**
 * Plays a rewarded video in the place of the present dialog. Without one, the game's own promotion earns the reward as
 * well. `onEarned` is told whether it was a real video.
 */
export function earnByVideo(
  level: Level,
  placement: Placement,
  onEarned: (byVideo: boolean) => void,
  onRefused: () => void,
) {
  const { world } = level
  if (!world.game().app.connectionStatus) return world.tellOffline()
  const promote = () => {
    world.track('custom_ad_show')
    level.onPromotionClosed = () => onEarned(false)
    showDialog(level, { name: 'promotion' }, BEFORE_PROMOTION)
  }
  world.stopAllSounds()
  closeDialog(level)
  level.when(
    world.isVideoAvailable(),
    isAvailable => {
      if (!isAvailable) return promote()
      level.after(BEFORE_VIDEO, () =>
        level.when(
          world.playVideo(placement),
          wasWatched => (wasWatched ? onEarned(true) : onRefused()),
          promote,
        ),
      )
    },
    promote,
  )
}

export function closePromotion(level: Level) {
  const earn = level.onPromotionClosed
  level.onPromotionClosed = undefined
  closeDialog(level)
  earn?.()
}
