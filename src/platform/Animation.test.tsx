import { act, render } from '@testing-library/react-native'
import { createRef } from 'react'
import { Animation } from './Animation'
import type { AnimationHandle, AnimationProps } from './animation.types'
import { Troupe } from './Troupe'

// Documents come by parts of the bundle, which tests do not have.
jest.mock('../animations/loadAnimation', () => ({ loadAnimation: async () => ({}) }))

const mockTold: string[] = []
jest.mock('lottie-react-native', () => {
  const tell =
    (order: string) =>
    (...frames: number[]) =>
      mockTold.push([order, ...frames].join(' '))
  return {
    __esModule: true,
    default: class extends jest.requireActual('react').Component {
      play = tell('play')
      pause = tell('pause')
      reset = tell('reset')
      render = () => null
    },
  }
})

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const wait = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)))
/** What the native player was told since the last look. */
const told = () => mockTold.splice(0)

/** An animation of 56 frames, 24 a second. */
async function show(props: Partial<AnimationProps>) {
  const ref = createRef<AnimationHandle>()
  const draw = (opacity: number) => (
    <Animation source="buttonBlink" {...props} ref={ref} style={{ opacity }} />
  )
  const { rerender } = await render(draw(1))
  await wait(0)
  return { ref, redraw: () => rerender(draw(0.5)) }
}

test('a loop runs whole, however often it is drawn, held or started anew', async () => {
  const { ref, redraw } = await show({ autoPlay: true, loop: true })
  expect(told()).toEqual(['reset', 'play'])
  await redraw()
  expect(told()).toEqual([])
  await wait(500)
  ref.current?.pause()
  ref.current?.resume()
  expect(told()).toEqual(['pause', 'play'])
  ref.current?.play()
  expect(told()).toEqual(['reset', 'play'])
})

test('a run ends with the last whole picture, and the next begins with the first', async () => {
  const { ref } = await show({ autoPlay: true })
  await wait(5000)
  expect(told()).toEqual(['play 0 55', 'play 54 55'])
  ref.current?.play()
  await wait(1000)
  ref.current?.pause()
  ref.current?.resume()
  expect(told()).toEqual(['play 0 55', 'pause', 'play 24 55'])
})

test('whoever is half-way when the street comes into view walks on from there', async () => {
  const actor = { id: 'a', source: 'buttonBlink', at: Date.now() - 1000, times: 1, speed: 1 } as const
  const size = { width: 10, height: 10 }
  await render(<Troupe actors={[actor]} picture={size} stage={size} left={() => 0} />)
  await wait(0)
  expect(told()).toEqual(['play 24 55'])
})
