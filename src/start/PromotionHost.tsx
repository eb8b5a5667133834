import { useEffect } from 'react'
import { useAppSelector } from '../core/store'
import { useModel } from '../core/useModel'
import { OrvikaAdModal } from '../rewards/OrvikaAdModal'
import { prepareVideos } from '../rewards/rewardedVideo'
import { NoVideoModal, VideoLoadingModal } from '../rewards/VideoWaitModals'
import { videos } from '../rewards/videos'

/** Lies over every screen and shows what comes before a rewarded video, or stands in for one. */
export function PromotionHost() {
  const userId = useAppSelector(state => state.auth.userId)
  const stage = useModel(videos, state => state.stage)
  const isMissing = useModel(videos, state => state.isMissing)
  useEffect(() => prepareVideos(userId), [userId])
  return (
    <>
      <VideoLoadingModal visible={stage === 'loading'} onClose={videos.stopLoading} />
      <NoVideoModal visible={isMissing} onClose={videos.closeNotice} />
      <OrvikaAdModal visible={stage === 'promotion'} onClose={videos.closePromotion} />
    </>
  )
}
