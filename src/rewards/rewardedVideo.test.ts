import '../core/testing/fakePlatform'

import { adService } from '../platform/vendors'
import { playRewardedVideo } from './rewardedVideo'

test('a video service that does not start keeps nobody waiting', async () => {
  Object.assign(adService, {
    setConsent() {},
    removeRewardedListeners() {},
    init: () => Promise.reject(new Error('no connection')),
  })
  await expect(playRewardedVideo(7, 'seconds')).rejects.toThrow()
})
