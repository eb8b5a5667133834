import { createDialogs } from './dialogs'
import { createClock } from './testing/clock'

test('one dialog shows at a time, the others wait for their turn', async () => {
  const clock = createClock()
  const dialogs = createDialogs<{ name: 'prize'; coins: number } | { name: 'shop' }>(clock.after)
  const name = () => dialogs.get().dialog?.name

  dialogs.open({ name: 'prize', coins: 20 }, { delay: 200 })
  dialogs.open({ name: 'shop' })
  await clock.wait(1)
  expect(name()).toBe('shop')
  dialogs.close('prize')
  expect(name()).toBe('shop')
  dialogs.close('shop')
  expect(dialogs.get().dialog).toEqual({ name: 'prize', coins: 20 })
  dialogs.close()
  expect(name()).toBeUndefined()
})

test('a dialog makes room for whatever covers its screen, and comes back before the others', () => {
  const dialogs = createDialogs<{ name: 'prize' | 'news' | 'offer' }>(createClock().after)
  const name = () => dialogs.get().dialog?.name
  dialogs.open({ name: 'prize' })
  dialogs.admit(({ name }) => name === 'offer')
  dialogs.open({ name: 'news' })
  expect(name()).toBeUndefined()
  dialogs.open({ name: 'offer' })
  expect(name()).toBe('offer')
  dialogs.admit(() => true)
  expect(name()).toBe('offer')
  dialogs.close()
  expect(name()).toBe('prize')
  dialogs.close()
  expect(name()).toBe('news')
})

test('what has made room can be closed meanwhile; what has not shown yet stays', () => {
  const dialogs = createDialogs<{ name: 'offer' | 'news'; part?: number }>(createClock().after)
  dialogs.open({ name: 'offer', part: 1 })
  dialogs.open({ name: 'offer', part: 2 })
  dialogs.admit(() => false)
  dialogs.close('news')
  dialogs.close('offer')
  dialogs.close('offer')
  dialogs.admit(() => true)
  expect(dialogs.get().dialog).toEqual({ name: 'offer', part: 2 })
})
