import { useEffect } from 'react'
import { useAppSelector } from '../core/store'
import { useModel } from '../core/useModel'
import { OrvikaAdModal } from '../rewards/OrvikaAdModal'
import { prepareVideos } from '../rewards/rewardedVideo'
import { videos } from '../rewards/videos'

/** Lies over every screen and shows what stands in for a rewarded video. */
export function PromotionHost() {
  const userId = useAppSelector(state => state.auth.userId)
  const isShown = useModel(videos, state => state.stage === 'promotion')
  useEffect(() => prepareVideos(userId), [userId])
  return <OrvikaAdModal visible={isShown} onClose={videos.closePromotion} />
}
