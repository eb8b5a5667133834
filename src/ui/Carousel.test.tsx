import '../core/testing/fakePlatform'

import { act, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { Carousel } from './Carousel'

// Only then does the strip move here.
jest.mock('./motion', () => ({ useNativeDriver: false }))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const WIDTH = 400

/** A finger on its way from one place to another. */
const finger = (from: number, to: number, time: number) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        previousPageX: from,
        previousPageY: 0,
        currentPageX: to,
        currentPageY: 0,
        currentTimeStamp: time,
      },
    ],
  },
})

test.each([
  ['turns the page', false, -WIDTH],
  ['leads back to it where the strip has been locked meanwhile', true, 0],
])('a swipe %s', async (_, isLocked, end) => {
  let index = 0
  const goTo = (next: number) => {
    if (!isLocked) index = next
  }
  const strip = (isLocked: boolean) => (
    <Carousel pageWidth={WIDTH} index={index} onChange={goTo} isLocked={isLocked}>
      {['films', 'series'].map(name => (
        <Text key={name}>{name}</Text>
      ))}
    </Carousel>
  )
  const { rerender } = await render(strip(false))
  const rest = () => act(async () => void jest.advanceTimersByTime(3000))
  await rest()
  const { props, children } = screen.root!
  await act(async () => {
    props.onMoveShouldSetResponder(finger(300, 280, 16))
    props.onResponderGrant(finger(300, 280, 16))
    props.onResponderMove(finger(280, 100, 100))
  })
  await rerender(strip(isLocked))
  await act(async () => props.onResponderEnd(finger(100, 100, 200)))
  await rerender(strip(isLocked))
  await rest()
  const places = children.map(row => typeof row !== 'string' && StyleSheet.flatten(row.props.style).transform)
  expect(places).toEqual([[{ translateX: end }]])
})
