import '../../core/testing/fakePlatform'

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { CountdownTimer } from './CountdownTimer'
import { CountUpNumber } from './CountUpNumber'
import { ImageButton } from './ImageButton'
import { LivesCounter } from './LivesCounter'
import { TextField } from './TextField'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const wait = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds))

test('a quick double tap presses a button once, and a rapid one twice', async () => {
  const buy = jest.fn()
  const upgrade = jest.fn()
  await render(
    <>
      <ImageButton title="Buy" onPress={buy} />
      <ImageButton title="Upgrade" rapid onPress={upgrade} />
    </>,
  )
  for (const name of ['Buy', 'Buy', 'Upgrade', 'Upgrade'])
    await fireEvent.press(screen.getByRole('button', { name }))
  expect(buy).toHaveBeenCalledTimes(1)
  expect(upgrade).toHaveBeenCalledTimes(2)

  await wait(400)
  await fireEvent.press(screen.getByRole('button', { name: 'Buy' }))
  expect(buy).toHaveBeenCalledTimes(2)
})

test('the second half of a double tap presses no button that has come under the finger', async () => {
  const buy = jest.fn()
  await render(
    <>
      <ImageButton title="Send" />
      <ImageButton title="Buy" onPress={buy} />
    </>,
  )
  const tap = (name: string, pageX: number) =>
    fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX, pageY: 400 } })
  await tap('Send', 100)
  await tap('Buy', 104)
  expect(buy).not.toHaveBeenCalled()
  await tap('Buy', 200)
  expect(buy).toHaveBeenCalledTimes(1)
})

test('a counter without its plus takes no presses', async () => {
  const open = jest.fn()
  await render(<LivesCounter currentLifes={3} isPlusEnebled={false} onPress={open} />)
  await fireEvent.press(screen.getByRole('button', { name: /: 3/ }))
  expect(open).not.toHaveBeenCalled()
})

test('what a player writes keeps its size when the system asks for larger letters', async () => {
  await render(<TextField label="Name" />)
  expect(screen.getByLabelText('Name').props.allowFontScaling).toBe(false)
})

describe('CountdownTimer', () => {
  const shown = () => screen.getByRole('timer').props['aria-label']

  test('reports the end one second after it reads zero', async () => {
    const end = jest.fn()
    await render(<CountdownTimer time={1500} onTimerEnd={end} />)
    expect(shown()).toBe('00:00:01')
    await wait(2999)
    expect(shown()).toBe('00:00:00')
    expect(end).not.toHaveBeenCalled()
    await wait(5000)
    expect(end).toHaveBeenCalledTimes(1)
  })

  test('takes another time at once and keeps its beat', async () => {
    await render(<CountdownTimer time={3_600_000} disabledHours />)
    await wait(1000)
    expect(shown()).toBe('59:59')
    await wait(400)
    await screen.rerender(<CountdownTimer time={360_000_000} disabledHours />)
    expect(shown()).toBe('100:00:00')
    await wait(600)
    expect(shown()).toBe('99:59:59')
  })
})

describe('CountUpNumber', () => {
  const texts = async (steps: number) => {
    const seen = [screen.getByTestId('number')]
    const read = () => seen[0].props.children
    const all = [read()]
    for (let step = 0; step < steps; step++) {
      await wait(100)
      seen[0] = screen.getByTestId('number')
      all.push(read())
    }
    return all.join(' ')
  }
  const draw = (text: string) => <Text testID="number">{text}</Text>

  test.each([
    ['up in equal steps', { from: 0, to: 3, speed: 720 }, '0 0 1 1 2 2 2 3 3'],
    ['down to a plain zero', { from: 3, to: 0, speed: 700 }, '3 3 2 2 1 1 0 0'],
    ['nowhere without time', { from: 2, to: 9, speed: 0 }, '2 2'],
  ])('counts %s', async (_, numbers, expected) => {
    const complete = jest.fn()
    await render(
      <CountUpNumber {...numbers} onComplete={complete}>
        {draw}
      </CountUpNumber>,
    )
    expect(await texts(expected.split(' ').length - 1)).toBe(expected)
    await wait(100)
    expect(complete).toHaveBeenCalledTimes(1)
  })
})
