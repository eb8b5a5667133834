import { useModel } from '../../core/useModel'
import { RewardReceivedModal } from '../../rewards/RewardReceivedModal'
import { useHub } from '../useHub'
import { OldSafeModal } from './OldSafeModal'

export function StreetSafeDialogs() {
  const { dialogs, safe } = useHub()
  const dialog = useModel(dialogs, state => state.dialog)
  return (
    <>
      <OldSafeModal
        visible={dialog?.name === 'oldSafe'}
        stage={dialog?.name === 'oldSafe' ? dialog.stage : undefined}
        onUnlock={safe.unlock}
        onTake={safe.take}
        onWatchVideo={safe.watchVideo}
        onClose={() => dialogs.close('oldSafe')}
      />
      <RewardReceivedModal
        visible={dialog?.name === 'safeReward'}
        type="dollars"
        chestRewardCount={dialog?.name === 'safeReward' ? dialog.dollars : 0}
        onClose={safe.closeReward}
      />
    </>
  )
}
