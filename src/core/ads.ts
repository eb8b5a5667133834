import { device } from '../platform/device'
import { adService } from '../platform/vendors'
import { sendEvent, sendInterstitialShowed, sendRewardedShowed } from './analytics'
import { readCount, writeText } from './persistence'
import { adAppKeys } from './settings'
import { type StorageKey, StorageKeys } from './storageKeys'

/** Where a rewarded video is shown, by the name that the ad service knows. */
export type RewardedPlacement =
  | 'seconds'
  | 'chestOnLvlEndX3'
  | 'coins'
  | 'heart'
  | 'shopChest'
  | 'upgradingCinema'
  | 'collectProfit'
  | 'booster'
  | 'marketing'
  | 'chestOnCinema'
  | 'cinemaLevel'
  | 'bankPrize'
  | 'safe'
  | 'balloon'
  | 'quizLvlStartHint'
  | 'openHiddenUpgradeVariant'
  | 'wheelFortune'
  | 'wheelOpenSector'
  | 'cardGame'
  | 'cardGamePhotoOpen'
  | 'cardGameMessengerStart'
  | 'cardGameMessengerStartNewPhoto'
  | 'cardGameMessengerContinue'
  | typeof UPGRADE_CAPACITY
  | 'upgradeSecurity'

/** The ad service has this name with a Cyrillic letter in the place of the C. */
export const UPGRADE_CAPACITY = 'upgrade\u0421apacity'

export type InterstitialPlacement = 'levelStart' | 'levelFinish'

// ---- Rewarded videos

type RewardedCallbacks = {
  onRewarded?: () => void
  onAvailable?: () => void
  onUnavailable?: () => void
  /** Can come before or after `onRewarded`. */
  onClosed?: () => void
}

let currentPlacement: RewardedPlacement | undefined
/** Grows whenever the callbacks of earlier screens are dropped: also of those that still wait for the service. */
let turn = 0

/**
 * Gets the ad service ready for the screen in front. Call `removeAllIronSourceListener` first, or the callbacks of the
 * screens before run as well. Resolves with false when the service cannot start, or starts only after another screen has
 * taken over: then none of the callbacks is called.
 */
export async function showRewardedAd(
  userId: number | undefined,
  callbacks: RewardedCallbacks,
): Promise<boolean> {
  const ours = turn
  adService.setConsent(true)
  try {
    await adService.init(adAppKeys[device.getPlatformOS()], String(userId || '0000'), {
      validateIntegration: true,
    })
  } catch {
    return false
  }
  if (ours !== turn) return false
  adService.isRewardedAvailable().then(
    available => (available ? callbacks.onAvailable?.() : callbacks.onUnavailable?.()),
    () => callbacks.onUnavailable?.(),
  )
  adService.onRewarded('rewarded', () => {
    callbacks.onRewarded?.()
    sendRewardedShowed()
    countVideo(StorageKeys.AD_SUCCESS_COUNTER, n => `ad_success_sum_${n}`)
    countPlacement(currentPlacement)
  })
  const close = () => callbacks.onClosed?.()
  adService.onRewarded('closed', close)
  adService.onRewarded('closedByError', close)
  adService.initRewarded()
  return true
}

export const isRewardedAdAvailable = () => adService.isRewardedAvailable().catch(() => false)

/** Call it only while a video is available. */
export function presentRewardedAd(placement: RewardedPlacement) {
  currentPlacement = placement
  adService.showRewarded(placement)
}

export function removeAllIronSourceListener() {
  turn++
  adService.removeRewardedListeners()
}

// ---- Interstitials

type InterstitialCallbacks = {
  onLoaded?: (show: () => void) => void
  onLoadFailed?: () => void
  onClosed?: () => void
  onShown?: () => void
}

/** Loads an interstitial. The callbacks of an earlier call are forgotten. */
export function showInterstitialAd(placement: InterstitialPlacement, callbacks: InterstitialCallbacks) {
  adService.removeInterstitialListeners()
  adService.onInterstitial('loaded', () => callbacks.onLoaded?.(() => adService.showInterstitial(placement)))
  adService.onInterstitial('loadFailed', () => callbacks.onLoadFailed?.())
  adService.onInterstitial('shown', () => {
    callbacks.onShown?.()
    countVideo(StorageKeys.INTERSTITIAL_SUCCESS_COUNTER, n => `interstitial_success_sum_${n}`)
    sendInterstitialShowed()
  })
  const close = () => callbacks.onClosed?.()
  adService.onInterstitial('showFailed', close)
  adService.onInterstitial('closed', close)
  adService.loadInterstitial()
}

// ---- Counters

function countPlacement(placement: RewardedPlacement | undefined) {
  if (!placement) return
  const name = placement.replace('\u0421', 'C').toUpperCase()
  const key = (StorageKeys as Record<string, StorageKey>)[`AD_SUCCESS_${name}`]
  if (key) countVideo(key, n => `ad_success_sum_${n}_${name.toLowerCase()}`)
}

const LAST_COUNTED = 25

/** Every fifth video of an installation is an event, up to the last that is counted. */
async function countVideo(key: StorageKey, eventName: (count: number) => string) {
  const count = (await readCount(key)) + 1
  if (count > LAST_COUNTED) return
  if (count % 5 === 0) sendEvent(eventName(count))
  writeText(key, String(count))
}
