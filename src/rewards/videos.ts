import { isRewardedAdAvailable } from '../core/ads'
import { createScreenWorld } from '../core/screenWorld'
import { store } from '../core/store'
import { playRewardedVideo } from './rewardedVideo'
import { createVideoOffers } from './videoOffers'

/** The rewarded videos of the running game, for every screen. */
export const videos = createVideoOffers({
  ...store.dispatch(createScreenWorld()),
  isVideoAvailable: isRewardedAdAvailable,
  playVideo: placement => playRewardedVideo(store.getState().auth.userId, placement),
})
