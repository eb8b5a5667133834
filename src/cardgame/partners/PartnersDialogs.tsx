import { partnerById } from '../../core/cinema/partners/partnerById'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { RewardReceivedModal } from '../../rewards/RewardReceivedModal'
import { accessPrice, positionOf } from './access'
import { OpenAccessModal } from './OpenAccessModal'
import { usePartners } from './usePartners'

/** Everything that can lie over the partners. */
export function PartnersDialogs() {
  const partners = usePartners()
  const { dialogs, screen } = partners
  const dialog = useModel(dialogs, state => state.dialog)
  const isPaying = useModel(partners, state => state.isPaying)
  const refusals = useModel(partners, state => state.refusals)
  const id = dialog?.name === 'access' ? dialog.partnerId : 0
  const partner = useAppSelector(partnerById(id))
  const unit = useAppSelector(state => accessPrice(screen, state, positionOf(state, id)).in)
  const count = useAppSelector(state => accessPrice(screen, state, positionOf(state, id)).count)
  return (
    <>
      <OpenAccessModal
        visible={!!partner}
        partner={partner}
        price={{ in: unit, count }}
        isPaying={isPaying}
        refusals={refusals}
        onStartNow={() => partners.startNow(id)}
        onInvest={() => partners.invest(id)}
        onClose={() => dialogs.close('access')}
      />
      <RewardReceivedModal
        visible={dialog?.name === 'gift'}
        type="coins"
        chestRewardCount={dialog?.name === 'gift' ? dialog.coins : 0}
        onClose={() => dialogs.close('gift')}
      />
    </>
  )
}
