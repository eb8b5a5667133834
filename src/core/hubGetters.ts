import type { HubGetters } from './routes'
import type { RootState } from './store'

export const hubGetters = (getState: () => RootState): HubGetters => ({
  getCurrentDollarsCount: () => getState().cinema.totalDollarsCount,
  getLastEarningsAt: () => getState().cinema.lastEarningsAt,
})
