import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Moving } from '../../platform/Moving'
import { CoinsCounter } from '../../ui/widgets/CoinsCounter'
import type { CardRun } from './run'

const refuse = [0, -8, 8, -6, 6, -3, 0].map(x => ({ x }))

/** Shakes when the coins do not reach. */
export function Purse({ run }: { run: CardRun }) {
  const coins = useAppSelector(state => state.levels.coins)
  const refusals = useModel(run, state => state.refusals)
  return (
    <Moving poses={refusals ? refuse : []} round={refusals} duration={400}>
      <CoinsCounter coins={coins} isPlusEnebled={false} />
    </Moving>
  )
}
