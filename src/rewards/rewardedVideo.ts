import {
  presentRewardedAd,
  type RewardedPlacement,
  removeAllIronSourceListener,
  showRewardedAd,
} from '../core/ads'

/** Some services tell the reward after the close. */
const LATE_REWARD = 700

/** Gets the ad service ready, so that a video is there when the player asks for one. */
export function prepareVideos(userId: number | undefined) {
  removeAllIronSourceListener()
  showRewardedAd(userId, {})
}

/** Resolves once the video has been closed: true when it was watched to its end. Rejects when none can be shown. */
export async function playRewardedVideo(
  userId: number | undefined,
  placement: RewardedPlacement,
): Promise<boolean> {
  removeAllIronSourceListener()
  let wasWatched = false
  let isClosed = false
  let finish = (_watched: boolean) => {}
  const end = new Promise<boolean>(resolve => {
    finish = resolve
  })
  const isReady = await showRewardedAd(userId, {
    onRewarded() {
      wasWatched = true
      if (isClosed) finish(true)
    },
    onClosed() {
      isClosed = true
      if (wasWatched) finish(true)
      else setTimeout(() => finish(wasWatched), LATE_REWARD)
    },
  })
  if (!isReady) throw new Error('The video service does not start')
  presentRewardedAd(placement)
  return end
}
