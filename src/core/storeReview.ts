import { system } from '../platform/system'
import { askYesOrNo } from './askYesOrNo'
import { t } from './language'
import { isPlatformIos } from './platformSize'
import type { ScreenWorld } from './screenWorld'
import { StorageKeys } from './storageKeys'

/** On iPhones, whoever does not like the game is not led to the store. */
export const askWhetherLiked = () => askYesOrNo(t('likeApp'))

export async function requestStoreReview() {
  if (await system.isReviewAvailable()) system.requestReview()
}

export type RatingWorld = ScreenWorld & {
  askWhetherLiked(): Promise<boolean>
  requestStoreReview(): void
}

/** The system's own questions, a moment later. */
export function askOnIphone(world: RatingWorld) {
  world.write(StorageKeys.IOS_RATE_MODAL, 'true')
  world.after(1000, async () => {
    if (await world.askWhetherLiked()) world.requestStoreReview()
    else world.write(StorageKeys.PRESS_CANCEL_STORE_REVIEW, 'true')
  })
}

/** Asks for a rating unless the player has been asked before. `openDialog` shows the game's own on Android. */
export async function askForRating(world: RatingWorld, openDialog: () => void) {
  const { IOS_RATE_MODAL, ANDROID_RATE_MODAL, PRESS_CANCEL_STORE_REVIEW } = StorageKeys
  if (isPlatformIos()) {
    if (!(await world.read(IOS_RATE_MODAL))) askOnIphone(world)
    return
  }
  const isKnown = await world.read(ANDROID_RATE_MODAL)
  if (isKnown && !(await world.read(PRESS_CANCEL_STORE_REVIEW))) return
  world.write(ANDROID_RATE_MODAL, 'true')
  world.after(200, openDialog)
}
