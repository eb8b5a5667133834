import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { OverlayHost } from './overlay'
import { askPlayer } from './SystemDialog'

test('the question closes with the answer that was pressed', async () => {
  await render(<OverlayHost />)
  const yes = { text: 'Yes' }
  let answer: Promise<unknown> = Promise.resolve()
  await act(async () => {
    answer = askPlayer('Sure?', undefined, [{ text: 'No', style: 'cancel' }, yes])
  })
  await fireEvent.press(screen.getByRole('button', { name: 'Yes' }))
  expect(await answer).toBe(yes)
  expect(screen.queryByText('Sure?')).toBeNull()
})
