import '../core/testing/fakePlatform'

import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { UPGRADE_CAPACITY } from '../core/ads'
import { cardGamePersons } from '../core/cinema/partners/cardGamePersons'
import { setCardGamePersonLevelData } from '../core/cinema/partners/partnersActions'
import type { CardGamePerson } from '../core/cinema/partners/partnersState'
import { navigationRef } from '../core/navigation'
import { createAppStore } from '../core/store'
import { makeState } from '../core/testing/makeState'
import { adService } from '../platform/vendors'
import type { VideoOffer } from '../rewards/videoOffers'
import { videos } from '../rewards/videos'
import { wheelVideos } from '../wheels/wheelVideos'
import { PromotionHost } from './PromotionHost'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const CardGame = ({ visible, partnerIds }: { visible: boolean; partnerIds: readonly number[] }) => (
  <Text>{visible ? `plays ${partnerIds}` : 'gone'}</Text>
)

/** The host with these partners, in a game without videos. Resolves with a way to ask for one. */
async function renderHost(partners: CardGamePerson[]) {
  Object.assign(adService, {
    removeRewardedListeners() {},
    setConsent() {},
    init: () => Promise.reject(new Error('No videos in tests')),
    isRewardedAvailable: async () => false,
  })
  const store = createAppStore(
    makeState({
      app: { remoteConfig: { is_card_game_ad: true } },
      cinema: { cardGamePersons: partners },
    }),
  )
  await render(
    <Provider store={store}>
      <PromotionHost CardGame={CardGame} />
    </Provider>,
  )
  const askForVideo = (offer: VideoOffer) =>
    act(async () => {
      videos.ask(offer)
      await jest.advanceTimersByTimeAsync(1000)
    })
  return { store, askForVideo }
}

const [emma, cathy] = cardGamePersons({ withPremium: false, allAvailable: false })

test('at the four wheels a partner stays until the end of the game, and makes room for the next one', async () => {
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: '', name: 'FortuneWheelsScreen' })
  const { store, askForVideo } = await renderHost([emma, cathy])
  await askForVideo(wheelVideos.spin)
  screen.getByText(`plays ${emma.id}`)
  await act(async () => void store.dispatch(setCardGamePersonLevelData(emma.id, emma.maxLevel)))
  screen.getByText(`plays ${emma.id}`)

  await act(async () => videos.closePromotion())
  screen.getByText('gone')
  await askForVideo(wheelVideos.spin)
  screen.getByText(`plays ${cathy.id}`)
  await act(async () => videos.closePromotion())
})

test('no cards are dealt to whoever raises his safe: it may have no room for their dollars', async () => {
  const { askForVideo } = await renderHost([emma])
  for (const placement of [UPGRADE_CAPACITY, 'upgradeSecurity'] as const) {
    await askForVideo({ ...wheelVideos.spin, placement })
    expect([videos.get().stage, screen.queryByText(/plays/)]).toEqual(['promotion', null])
    await act(async () => videos.closePromotion())
  }
})
