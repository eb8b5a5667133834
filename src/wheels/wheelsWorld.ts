import { openScreen } from '../core/navigation'
import { createScreenWorld } from '../core/screenWorld'
import type { AppThunk } from '../core/store'
import { askWhetherLiked, requestStoreReview } from '../core/storeReview'
import { videos } from '../rewards/videos'
import type { WheelsWorld } from './createWheels'

/** The game as the wheels find it. */
export const createWheelsWorld = (): AppThunk<WheelsWorld> => dispatch => ({
  ...dispatch(createScreenWorld()),
  videos,
  askWhetherLiked,
  requestStoreReview,
  openPhotos: partnerId => openScreen('CardGamePhotoScreen', { partnerId }),
})
