import './testing/fakePlatform'

import { remoteConfigService } from '../platform/vendors'
import { getRemoteConfigData } from './remoteConfig'
import { remoteConfigKeys } from './remoteConfigKeys'
import { createAppStore } from './store'

const complete = Object.fromEntries(remoteConfigKeys.map(key => [key, 'true']))

test.each([
  ['a complete tuning is taken over', { ...complete, safe_logic: '2', foreign: '1' }, 143],
  ['a tuning without one of its keys is dropped whole', { ...complete, safe_logic: '' }, 1],
  ['a tuning with a text that is not JSON is dropped whole', { ...complete, safe_logic: 'two' }, 1],
])('%s', async (_, texts, size) => {
  Object.assign(remoteConfigService, { fetchAndActivate: async () => {}, all: () => texts })
  const store = createAppStore()
  store.dispatch({ type: 'SET_REMOTE_CONFIG_DATA', payload: { safe_logic: 1 } })
  await store.dispatch(getRemoteConfigData())
  const { remoteConfig } = store.getState().app
  expect([Object.keys(remoteConfig).length, remoteConfig.safe_logic]).toEqual([size, size === 1 ? 1 : 2])
})
