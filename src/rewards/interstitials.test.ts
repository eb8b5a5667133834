import type * as ads from '../core/ads'
import { createInterstitials } from './interstitials'

const mockLoaded: Parameters<typeof ads.showInterstitialAd>[1][] = []
jest.mock('../core/ads', () => ({
  showInterstitialAd: (_: string, callbacks: (typeof mockLoaded)[number]) => void mockLoaded.push(callbacks),
}))

test('one interstitial is played at a time, and the next is loaded after it', async () => {
  const { load, isReady, play } = createInterstitials('levelStart', () => {})
  await expect(play()).rejects.toThrow()
  load()
  expect(isReady()).toBe(false)
  const show = jest.fn()
  mockLoaded[0].onLoaded?.(show)
  const end = play()
  mockLoaded[0].onClosed?.()
  expect([await end, show.mock.calls.length, isReady(), mockLoaded.length]).toEqual([true, 1, false, 2])
})
