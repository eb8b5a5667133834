import { useEffect } from 'react'
import { roomInSafe } from '../../core/cinema/safe/roomInSafe'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { RewardReceivedModal } from '../../rewards/RewardReceivedModal'
import { useHub } from '../useHub'
import { CinemaChestModal } from './CinemaChestModal'
import { ProceedsModal } from './ProceedsModal'
import { COLLECT_PRICE } from './proceeds'
import { type DrawBuilding, UpgradeCinemaLevelModal } from './UpgradeCinemaLevelModal'
import { UpgradeCinemaModal } from './UpgradeCinemaModal'

/** Everything about money that can lie over the street. */
export function EconomyDialogs({ Building }: { Building: DrawBuilding }) {
  const { dialogs, works, proceeds, cinemaChest, fingerHints } = useHub()
  const dialog = useModel(dialogs, state => state.dialog)
  const isLevelPaid = useModel(works, state => state.isPaying)
  const pointsAtMaximum = useModel(works, state => state.pointsAtMaximum)
  const areProceedsPaid = useModel(proceeds, state => state.isPaying)
  const chestOpensAt = useModel(cinemaChest, state => state.opensAt)
  const costsCoins = useAppSelector(state => !!state.app.remoteConfig.collectors_modal)

  const upgrade = dialog?.name === 'upgrade' ? dialog.offer : null
  const building = dialog?.name === 'buildingLevel' ? dialog.cinema : null
  const collected = dialog?.name === 'proceeds' ? dialog : null
  const { dollars = 0, received } = collected ?? {}
  const taken = useAppSelector(state => Math.min(dollars, roomInSafe(state.cinema)))
  const doubled = useAppSelector(state => Math.min(2 * dollars, roomInSafe(state.cinema)))
  const isOffering = !!collected && received === undefined
  // Visitors or a video may have filled the safe before it was the collectors' turn.
  const isUseless = isOffering && taken === 0
  useEffect(() => {
    if (isUseless) proceeds.decline()
  }, [isUseless, proceeds])
  return (
    <>
      <UpgradeCinemaModal
        visible={!!upgrade}
        offer={upgrade}
        pointsAtMaximum={pointsAtMaximum}
        onSwitch={isMaximum => upgrade && works.offer(upgrade.cinema, upgrade.element, isMaximum)}
        onBuy={works.buy}
        onWatchVideo={works.watchVideoFor}
        onClose={() => dialogs.close('upgrade')}
      />
      <UpgradeCinemaLevelModal
        visible={building !== null}
        cinema={building ?? 0}
        Building={Building}
        isPaying={isLevelPaid}
        onBuy={() => building !== null && works.buyLevel(building)}
        onWatchVideo={() => building !== null && works.watchVideoForLevel(building)}
        onClose={() => {
          dialogs.close('buildingLevel')
          fingerHints.remindOfUpgrade()
        }}
      />
      <ProceedsModal
        visible={isOffering && !isUseless}
        dollars={taken}
        doubled={doubled}
        price={costsCoins ? COLLECT_PRICE : 0}
        isPaying={areProceedsPaid}
        onTake={() => (costsCoins ? proceeds.takeForCoins(dollars) : proceeds.take(dollars))}
        onDouble={() => proceeds.watchVideo(dollars)}
        onClose={proceeds.decline}
      />
      <RewardReceivedModal
        visible={received !== undefined}
        type="dollars"
        chestRewardCount={received ?? 0}
        onClose={() => dialogs.close('proceeds')}
      />
      <CinemaChestModal
        visible={dialog?.name === 'cinemaChest'}
        prize={dialog?.name === 'cinemaChest' ? dialog.prize : undefined}
        opensAt={chestOpensAt}
        onWatchVideo={cinemaChest.watchVideo}
        onClose={() => dialogs.close('cinemaChest')}
      />
    </>
  )
}
