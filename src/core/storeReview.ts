import { showNotice } from '../platform/notice'
import { system } from '../platform/system'
import { t } from './language'
import { isPlatformIos } from './platformSize'
import type { ScreenWorld } from './screenWorld'
import { StorageKeys } from './storageKeys'

/** On iPhones, whoever does not like the game is not led to the store. */
export const askWhetherLiked = () =>
  new Promise<boolean>(resolve =>
    showNotice(t('likeApp'), undefined, [
      { text: t('no'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('yes'), onPress: () => resolve(true) },
    ]),
  )

export async function requestStoreReview() {
  if (await system.isReviewAvailable()) system.requestReview()
}

export type RatingWorld = ScreenWorld & {
  askWhetherLiked(): Promise<boolean>
  requestStoreReview(): void
}

/** Asks for a rating unless the player has been asked before. `openDialog` shows the game's own on Android. */
export async function askForRating(world: RatingWorld, openDialog: () => void) {
  const { IOS_RATE_MODAL, ANDROID_RATE_MODAL, PRESS_CANCEL_STORE_REVIEW } = StorageKeys
  if (isPlatformIos()) {
    if (await world.read(IOS_RATE_MODAL)) return
    world.write(IOS_RATE_MODAL, 'true')
    world.after(1000, async () => {
      if (await world.askWhetherLiked()) world.requestStoreReview()
      else world.write(PRESS_CANCEL_STORE_REVIEW, 'true')
    })
    return
  }
  const isKnown = await world.read(ANDROID_RATE_MODAL)
  if (isKnown && !(await world.read(PRESS_CANCEL_STORE_REVIEW))) return
  world.write(ANDROID_RATE_MODAL, 'true')
  world.after(200, openDialog)
}
