import '../core/testing/fakePlatform'

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '../core/store'
import { mockKept, mockNotices } from '../core/testing/fakePlatform'
import { makeState } from '../core/testing/makeState'
import { SettingsModal } from './SettingsModal'

const answer = (text: string) =>
  act(async () => {
    const [, , buttons] = mockNotices.at(-1)!
    buttons?.find(button => button.text === text)?.onPress?.()
  })

const actions = {
  onSelectLanguagePress: jest.fn(),
  fbLogout: jest.fn(),
  removeProgress: jest.fn(),
  onClose: jest.fn(),
  addCoins: jest.fn(),
}

async function open() {
  const store = createAppStore(makeState())
  await render(
    <Provider store={store}>
      <SettingsModal visible currentLanguage="English" showFbLogoutButton={false} userId={7} {...actions} />
    </Provider>,
  )
}

async function tap(text: RegExp, times: number) {
  for (let tapped = 0; tapped < times; tapped++) await fireEvent.press(screen.getByText(text))
}

beforeEach(() => jest.clearAllMocks())

test('the tenth tap on the version asks about the gift, and so again after a refusal', async () => {
  await open()
  await tap(/1\.0\.0 7/, 9)
  expect(mockNotices).toHaveLength(0)
  await tap(/1\.0\.0 7/, 1)
  await answer('Нет')
  await tap(/1\.0\.0 7/, 9)
  expect(mockNotices).toHaveLength(1)
  await tap(/1\.0\.0 7/, 1)
  await answer('Да')
  expect(actions.addCoins).toHaveBeenCalledTimes(1)
  expect(actions.onClose).toHaveBeenCalledTimes(1)
})

test('both switches are kept together', async () => {
  await open()
  await fireEvent.press(screen.getByRole('switch', { name: 'Music' }))
  expect(JSON.parse(mockKept.get('sound_permission')!)).toEqual({
    isTuneAllowed: false,
    isSoundsAllowed: true,
  })
})
