import '../core/testing/fakePlatform'

import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { cardGamePersons } from '../core/cinema/partners/cardGamePersons'
import { setCardGamePersonLevelData } from '../core/cinema/partners/partnersActions'
import { navigationRef } from '../core/navigation'
import { createAppStore } from '../core/store'
import { makeState } from '../core/testing/makeState'
import { adService } from '../platform/vendors'
import { videos } from '../rewards/videos'
import { wheelVideos } from '../wheels/wheelVideos'
import { PromotionHost } from './PromotionHost'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const CardGame = ({ visible, partnerIds }: { visible: boolean; partnerIds: readonly number[] }) => (
  <Text>{visible ? `plays ${partnerIds}` : 'gone'}</Text>
)

test('at the four wheels a partner stays until the end of the game, and makes room for the next one', async () => {
  Object.assign(adService, {
    removeRewardedListeners() {},
    setConsent() {},
    init: () => Promise.reject(new Error('No videos in tests')),
    isRewardedAvailable: async () => false,
  })
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: '', name: 'FortuneWheelsScreen' })
  const [emma, cathy] = cardGamePersons({ withPremium: false, allAvailable: false })
  const store = createAppStore(
    makeState({
      app: { remoteConfig: { is_card_game_ad: true } },
      cinema: { cardGamePersons: [emma, cathy] },
    }),
  )
  await render(
    <Provider store={store}>
      <PromotionHost CardGame={CardGame} />
    </Provider>,
  )
  const askForVideo = () =>
    act(async () => {
      videos.ask(wheelVideos.spin)
      await jest.advanceTimersByTimeAsync(1000)
    })
  await askForVideo()
  screen.getByText(`plays ${emma.id}`)
  await act(async () => void store.dispatch(setCardGamePersonLevelData(emma.id, emma.maxLevel)))
  screen.getByText(`plays ${emma.id}`)

  await act(async () => videos.closePromotion())
  screen.getByText('gone')
  await askForVideo()
  screen.getByText(`plays ${cathy.id}`)
})
