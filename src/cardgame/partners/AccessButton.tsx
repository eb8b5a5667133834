import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { PlateButton } from '../../ui/dialogs/buttons'
import { CoinButton } from '../CoinButton'
import { UNLOCK_PRICE } from './access'
import { useAccess, usePartners } from './usePartners'

type Props = { partner: CardGamePerson; width: number }

/** What the player can do with a partner: play, open, or bring out of hiding. */
export function AccessButton({ partner: { id, premium }, width }: Props) {
  const partners = usePartners()
  const access = useAccess(id)
  const isPaying = useModel(partners, state => state.isPaying)
  const refusals = useModel(partners, state => state.refusals)
  if (access === 'hidden')
    return (
      <CoinButton
        face="blueBtnLong"
        title={t('openBy')}
        price={UNLOCK_PRICE}
        width={195}
        height={50}
        isWaiting={isPaying}
        refusals={refusals}
        onPress={() => partners.unlock(id)}
      />
    )
  if (access === 'closed')
    return (
      <PlateButton
        face="blueBtnWithBorder"
        title={t('open')}
        width={width}
        height={50}
        onPress={() => partners.openAccess(id)}
      />
    )
  return (
    <PlateButton
      face={premium && partners.screen === 'slider' ? 'goldButton' : 'blueStartGameBtn'}
      title={t('play')}
      width={width}
      height={50}
      onPress={() => partners.play(id)}
    />
  )
}
