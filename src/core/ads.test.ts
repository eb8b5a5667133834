import './testing/fakePlatform'

import { adService } from '../platform/vendors'
import type { RewardedEvent } from '../platform/vendors.types'
import {
  presentRewardedAd,
  type RewardedPlacement,
  removeAllIronSourceListener,
  showRewardedAd,
  UPGRADE_CAPACITY,
} from './ads'
import { finishWrites } from './persistence'
import { mockEvents, mockKept } from './testing/fakePlatform'

const handlers = new Map<RewardedEvent, () => void>()
Object.assign(adService, {
  setConsent() {},
  init: jest.fn(async () => {}),
  isRewardedAvailable: async () => true,
  initRewarded() {},
  showRewarded() {},
  removeRewardedListeners() {},
  onRewarded: (event: RewardedEvent, handler: () => void) => void handlers.set(event, handler),
})

async function watch(placement: RewardedPlacement, times: number) {
  for (; times > 0; times--) {
    presentRewardedAd(placement)
    handlers.get('rewarded')?.()
    await new Promise(resolve => setTimeout(resolve))
    await finishWrites()
  }
}

test('finished videos are counted up to 25, in all and by placement', async () => {
  const onRewarded = jest.fn()
  await showRewardedAd(undefined, { onRewarded })
  expect(adService.init).toHaveBeenCalledWith(expect.anything(), '0000', expect.anything())

  await watch(UPGRADE_CAPACITY, 5)
  await watch('cardGamePhotoOpen', 22)
  expect(onRewarded).toHaveBeenCalledTimes(27)
  expect(mockEvents.filter(name => name !== 'AdClick')).toEqual([
    'ad_success_sum_5',
    'ad_success_sum_5_upgradecapacity',
    'ad_success_sum_10',
    'ad_success_sum_15',
    'ad_success_sum_20',
    'ad_success_sum_25',
  ])
  expect(Object.fromEntries(mockKept)).toEqual({
    ad_success_counter: '25',
    AD_SUCCESS_UPGRADECAPACITY: '5',
  })
})

test('a screen that has gone before the service starts hears nothing of later videos', async () => {
  handlers.clear()
  const gone = jest.fn()
  const waiting = showRewardedAd(undefined, { onRewarded: gone, onAvailable: gone })
  removeAllIronSourceListener()
  expect(await waiting).toBe(false)
  expect(handlers.size).toBe(0)
  expect(gone).not.toHaveBeenCalled()
})
