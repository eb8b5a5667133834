import '../../core/testing/fakePlatform'

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '../../core/store'
import { mockSounds } from '../../core/testing/fakePlatform'
import { CloseButton } from './CloseButton'
import { Dialog } from './Dialog'

const onClose = jest.fn()

/** Its owner drops the prize together with the dialog. */
function Owner() {
  const [prize, setPrize] = useState<string | undefined>('A chest')
  const close = () => {
    onClose()
    setPrize(undefined)
  }
  return (
    <Dialog visible={!!prize} onClose={close}>
      <CloseButton />
      <Text>{prize}</Text>
    </Dialog>
  )
}

test('a dialog closes once, with its sound, and keeps its content while it fades', async () => {
  jest.useFakeTimers()
  await render(
    <Provider store={createAppStore()}>
      <Owner />
    </Provider>,
  )
  const close = screen.getByRole('button', { name: 'Close' })
  await fireEvent.press(close)
  expect(screen.getByText('A chest')).toBeTruthy()
  await act(async () => void jest.advanceTimersByTime(1000))
  expect(screen.queryByText('A chest')).toBeNull()
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(mockSounds).toEqual(['closePopup'])
})
