import { useModel } from '../../core/useModel'
import { RewardReceivedModal } from '../../rewards/RewardReceivedModal'
import { useHub } from '../useHub'
import { BankGiftModal } from './BankGiftModal'
import { BankRewardModal } from './BankRewardModal'
import { MarketingModal } from './MarketingModal'
import { PosterGiftModal } from './PosterGiftModal'
import { PostersIntroModal } from './PostersIntroModal'

/** Everything that the cinemas themselves can lay over the street. */
export function PageDialogs() {
  const { dialogs, bankGifts, marketing, posters } = useHub()
  const dialog = useModel(dialogs, state => state.dialog)
  const gift = dialog?.name === 'bankGift' ? dialog : null
  const reward = dialog?.name === 'bankReward' ? dialog : null
  const campaigns = dialog?.name === 'marketing' ? dialog.cinema : null
  const intro = dialog?.name === 'postersIntro' ? dialog : null
  const posterGift = dialog?.name === 'posterGift' ? dialog : null
  const isMarketingPaid = useModel(marketing, state => state.isPaying)
  const coins = dialog?.name === 'doorCoins' ? dialog.coins : 0
  return (
    <>
      <BankGiftModal
        visible={!!gift}
        isReached={!!gift?.isReached}
        onTake={() => gift && bankGifts.take(gift.cinema, gift.number)}
        onWatchVideo={() => gift && bankGifts.watchVideo(gift.cinema, gift.number)}
        onClose={() => dialogs.close('bankGift')}
      />
      <BankRewardModal
        visible={!!reward}
        dollars={reward?.dollars ?? 0}
        coins={reward?.coins ?? 0}
        overflows={!!reward?.overflows}
        onClose={() => dialogs.close('bankReward')}
      />
      <RewardReceivedModal
        visible={!!coins}
        type="coins"
        chestRewardCount={coins}
        onClose={() => dialogs.close('doorCoins')}
      />
      <MarketingModal
        visible={campaigns !== null}
        cinema={campaigns ?? 0}
        isPaying={isMarketingPaid}
        onBuy={() => campaigns !== null && marketing.buy(campaigns)}
        onWatchVideo={() => campaigns !== null && marketing.watchVideo(campaigns)}
        onClose={() => dialogs.close('marketing')}
      />
      <PostersIntroModal visible={!!intro} onClose={() => posters.endExplanation(intro?.thenOpen)} />
      <PosterGiftModal visible={!!posterGift} coins={posterGift?.coins ?? 0} onClose={posters.endGift} />
    </>
  )
}
