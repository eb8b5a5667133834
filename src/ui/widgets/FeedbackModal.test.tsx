import '../../core/testing/fakePlatform'

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '../../core/store'
import { fakeServer, takeRequests } from '../../core/testing/fakePlatform'
import { makeState } from '../../core/testing/makeState'
import { FeedbackModal } from './FeedbackModal'

const data = { levelNumber: 4, imageUrl: '/still.png', questionId: 17 }

async function open(accessToken?: string) {
  const onClose = jest.fn()
  const form = (visible: boolean) => (
    <Provider store={store}>
      <FeedbackModal visible={visible} onClose={onClose} data={data} />
    </Provider>
  )
  const store = createAppStore(makeState({ auth: { accessToken } }))
  await render(form(true))
  return { onClose, show: (visible: boolean) => act(async () => void screen.rerender(form(visible))) }
}
const message = () => screen.getByPlaceholderText('Your message')
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('a letter tells which question it is about, and thanks for it', async () => {
  fakeServer.answer = () => ({ body: {} })
  const { onClose } = await open('token')
  await press('Send')
  await screen.findByText('Please write a message')
  await fireEvent.changeText(message(), ' Wrong film ')
  expect(screen.queryByText('Please write a message')).toBeNull()
  await press('Send')
  await screen.findByText('Message sent')
  expect(takeRequests().map(request => request.query)).toMatchObject([
    { text: '{"levelNumber":4,"imageUrl":"/still.png","questionId":17} |  Wrong film ', name: '', email: '' },
  ])
  await press('Continue')
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('a letter that was never sent is no success, and stays while the form is closed', async () => {
  const { show } = await open()
  await fireEvent.changeText(message(), 'Hello')
  await press('Send')
  await screen.findByRole('button', { name: 'Try again' })
  expect(screen.queryByText('Message sent')).toBeNull()
  await show(false)
  await waitFor(() => expect(screen.queryByText('Feedback')).toBeNull())
  await show(true)
  expect(message().props.value).toBe('Hello')
})
