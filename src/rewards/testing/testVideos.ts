import type { ScreenWorld } from '../../core/screenWorld'
import { createVideoOffers, type VideoWorld } from '../videoOffers'

/** Rewarded videos that are there and watched to their end at once, unless `service` says otherwise. */
export const createTestVideos = (world: ScreenWorld, service: Partial<VideoWorld> = {}) =>
  createVideoOffers({
    ...world,
    isVideoAvailable: async () => true,
    playVideo: async () => true,
    ...service,
  })
