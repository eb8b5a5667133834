import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import type { SafeModel } from './createSafe'
import { NewSafeTypeModal, SafeSecurityInfoModal, SafeTypesModal } from './SafeInfoModals'
import { SafeUpgradedModal } from './SafeUpgradedModal'
import { SafeUpgradeModal } from './SafeUpgradeModal'

export function SafeDialogs({ safe }: { safe: SafeModel }) {
  const dialog = useModel(safe.dialogs, state => state.dialog)
  const kind = useAppSelector(state => state.cinema.safeType) as 1 | 2 | 3
  const part = dialog?.name === 'upgrade' || dialog?.name === 'upgraded' ? dialog.part : undefined
  const close = () => safe.dialogs.close()
  return (
    <>
      <SafeUpgradeModal visible={dialog?.name === 'upgrade'} safe={safe} part={part} onClose={close} />
      <SafeSecurityInfoModal visible={dialog?.name === 'securityInfo'} onClose={close} />
      <SafeTypesModal visible={dialog?.name === 'kinds'} onClose={close} />
      <SafeUpgradedModal visible={dialog?.name === 'upgraded'} part={part} onClose={close} />
      <NewSafeTypeModal visible={dialog?.name === 'newKind'} kind={kind} onClose={close} />
    </>
  )
}
