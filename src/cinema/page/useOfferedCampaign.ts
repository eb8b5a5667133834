import { useAppSelector } from '../../core/store'
import type { CinemaIndex } from '../street'
import { offeredCampaign } from './marketing'

/** The campaign to run next, and how many of its steps are made. */
export function useOfferedCampaign(cinema: CinemaIndex) {
  const steps = useAppSelector(state => state.cinema.list[cinema].marketingData)
  const isOneByOne = useAppSelector(state => !!state.app.remoteConfig.consistently_marketing_update)
  const campaign = offeredCampaign(steps, isOneByOne)
  return { campaign, step: steps[campaign] }
}
