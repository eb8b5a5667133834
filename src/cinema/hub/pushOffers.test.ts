import { createDialogs } from '../../core/dialogs'
import { createTestWorld } from '../../core/testing/testWorld'
import type { PlayerDialog } from './dialogs'
import { createPushOffers } from './pushOffers'

function play(reason: string | null, kept = {}, remoteConfig = {}) {
  const { world, clock, store, log } = createTestWorld({ state: { app: { remoteConfig } }, kept })
  const dialogs = createDialogs<PlayerDialog>(clock.after)
  const openNotificationSettings = jest.fn()
  const offers = createPushOffers(
    { ...world, whyNoNotifications: async () => reason, openNotificationSettings },
    dialogs,
  )
  return { offers, dialogs, store, log, wait: clock.wait, openNotificationSettings }
}

test.each([
  ['allowed already', null, {}, null],
  ['the system can ask', 'undetermined', {}, { name: 'payoutNews', canAsk: true }],
  ['refused', 'denied', {}, { name: 'payoutNews', canAsk: false }],
  ['offered before', 'denied', { push_cinema_modal: 'true' }, null],
])('news of payouts, %s', async (_, reason, kept, dialog) => {
  const { offers, dialogs, wait } = play(reason, kept)
  offers.offerPayoutNews()
  await wait(2)
  expect(dialogs.get().dialog).toEqual(dialog)
})

test('where the system asks no more, its settings open', async () => {
  const { offers, dialogs, openNotificationSettings } = play('denied')
  offers.offerBonusLevelNews('denied')
  await offers.accept(false)
  expect(dialogs.get().dialog).toBeNull()
  expect(openNotificationSettings).toHaveBeenCalledTimes(1)
})
