import '../core/testing/fakePlatform'

import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createAppStore } from '../core/store'
import { fakeServer, mockKept, mockNotices } from '../core/testing/fakePlatform'
import { makeState } from '../core/testing/makeState'
import { useAccount } from './useAccount'

test('who cannot sign out for want of a connection is still signed in at the next start', async () => {
  mockKept.set('oauth_data', 'of the account').set('user_registered_by', 'facebook')
  const store = createAppStore(makeState({ auth: { accessToken: 'of the account' } }))
  const { result } = await renderHook(useAccount, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  })
  await act(() => result.current.signOut())
  expect([mockNotices.length, result.current.offersSignIn]).toEqual([1, false])
  expect([mockKept.get('oauth_data'), mockKept.get('user_registered_by')]).toEqual([
    'of the account',
    'facebook',
  ])

  fakeServer.answer = ({ url }) =>
    url.includes('/token/') ? { body: { data: { token: 'new', refresh_token: 'newer' } } } : undefined
  await act(() => result.current.signOut())
  expect([result.current.offersSignIn, store.getState().auth.accessToken]).toEqual([true, 'new'])
  expect([JSON.parse(mockKept.get('oauth_data')!).accessToken, mockKept.has('user_registered_by')]).toEqual([
    'new',
    false,
  ])
})
