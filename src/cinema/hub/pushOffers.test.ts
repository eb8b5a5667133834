import { createDialogs } from '../../core/dialogs'
import { takeRequests } from '../../core/testing/fakePlatform'
import { createTestWorld } from '../../core/testing/testWorld'
import type { PlayerDialog } from './dialogs'
import { createPushOffers } from './pushOffers'

function play(reason: string | null, kept = {}, remoteConfig = {}) {
  const { world, clock, store, log } = createTestWorld({
    state: { app: { remoteConfig }, auth: { accessToken: 'token' } },
    kept,
  })
  const dialogs = createDialogs<PlayerDialog>(clock.after)
  const openNotificationSettings = jest.fn()
  const offers = createPushOffers(
    { ...world, whyNoNotifications: async () => reason, openNotificationSettings },
    dialogs,
    () => !dialogs.get().dialog,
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

test('the question to iPhones waits until nothing else wants an answer', async () => {
  const { offers, dialogs, wait } = play('undetermined')
  const visits = () => takeRequests().filter(({ url }) => url.endsWith('api/v1/visit')).length
  takeRequests()
  dialogs.open({ name: 'feedback' })
  offers.noteQuestionnaire()
  await wait(2)
  expect(visits()).toBe(0)
  dialogs.close('feedback')
  offers.noteFilmsLevel(4)
  await wait(2)
  offers.noteFilmsLevel(4)
  await wait(2)
  expect(visits()).toBe(1)
})
