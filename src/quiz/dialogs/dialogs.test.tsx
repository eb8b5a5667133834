/*
 * Renders dialogs on a fake platform and checks what the player sees and which callbacks run. The
 * tests share one store and a few helpers: `show` puts a dialog into the store's provider, `wait`
 * moves the fake clock, and `press` finds a button by its accessible name. The fake platform is
 * imported first, so that whatever it sets up on loading is there before the dialogs load.
 */
import '../../core/testing/fakePlatform'

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import type { QuizLevel } from '../../core/protocol'
import { createAppStore } from '../../core/store'
import { mockEvents, mockKept, mockNotices, takeRequests } from '../../core/testing/fakePlatform'
import { makeState } from '../../core/testing/makeState'
import { links } from '../../platform/links'
import { system } from '../../platform/system'
import { OrvikaAdModal } from '../../rewards/OrvikaAdModal'
import { OutOfLivesModal } from '../../shop/OutOfLivesModal'
import { RateModal } from '../../ui/dialogs/RateModal'
import { LevelStartModal } from '../levelStart/LevelStartModal'
import { makeQuestion } from '../testing/testLevel'
import { GoodJobModal } from './GoodJobModal'
import { LeaderBoardModal } from './LeaderBoardModal'
import { LevelCompleteModal } from './LevelCompleteModal'
import { LevelFilmsModal } from './LevelFilmsModal'

// Jest lifts this call above the imports, so the dialogs already load with the silent function.
// Nothing but `playSound` exists in the replaced module.
jest.mock('../../core/sounds', () => ({ playSound() {} }))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

/**
 * Made once for the file. The five-star test expects exactly one call, which matters when another
 * test is to reach the store.
 */
const review = jest.fn(async () => {})
Object.assign(system, { haptic() {}, requestReview: review })

const store = createAppStore(makeState())
/**
 * The provider is given as a wrapper, so `screen.rerender` keeps the same store around the new
 * dialog.
 */
const show = (dialog: ReactElement) =>
  render(dialog, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> })
/**
 * Timers fire inside `act`, so the state they change is rendered before the next line. The fake
 * clock also moves `Date.now()`.
 */
const wait = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds))
/**
 * Throws when no button or more than one fits, so finding it is already a check. Absence has to be
 * tested with `queryByRole`.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name })
const press = (name: string | RegExp) => fireEvent.press(button(name))
const nothing = () => {}

describe('the praise', () => {
  test.each([
    ['by itself', false],
    ['at a tap, and not a second time', true],
  ])('closes %s', async (_, isTapped) => {
    const close = jest.fn()
    await show(<GoodJobModal visible onClose={close} />)
    await wait(1000)
    if (isTapped) await press('Continue')
    expect(close).toHaveBeenCalledTimes(isTapped ? 1 : 0)
    // Plays the parent's part: after a tap the dialog is hidden, and its own timer must not close
    // it again. Without a tap it stays visible and has to close itself within these two seconds.
    await screen.rerender(<GoodJobModal visible={!isTapped} onClose={close} />)
    await wait(2000)
    expect(close).toHaveBeenCalledTimes(1)
  })
})

describe('the result', () => {
  const result = {
    visible: true,
    onClose: nothing,
    levelNumber: 8,
    stars: 2,
    hasFlyingStars: true,
    reward: { dollars: 600, coins: 20 },
    films: null,
    onShown: nothing,
    onNext: nothing,
    onPlayAgain: nothing,
  }
  // The 2 taken off is the `stars` of `result`, won in this level; the two have to change
  // together. Each call makes new mocks, so counts do not carry over. A null offer goes with a
  // chest that is not full.
  const chestOf = (stars: number, offer: { coins: number; factor: number; coinsByVideo: number } | null) => ({
    chest: { goal: 10, starsBefore: stars - 2, stars },
    offer,
    hasFingerTap: true,
    hasFreeButton: true,
    onTake: jest.fn(),
    onMultiply: jest.fn(),
  })

  test('offers another try only below three stars', async () => {
    await show(<LevelCompleteModal {...result} chest={null} />)
    expect(button('Play again')).toBeTruthy()
    await screen.rerender(<LevelCompleteModal {...result} stars={3} chest={null} />)
    expect(screen.queryByRole('button', { name: 'Play again' })).toBeNull()
  })

  test('opens a full chest, and hands over its coins once', async () => {
    const chest = chestOf(10, { coins: 20, factor: 3, coinsByVideo: 60 })
    await show(<LevelCompleteModal {...result} chest={chest} />)
    await press(/Treasure chest, 10 of 10/)
    // The element is looked up once and pressed twice, like a double tap on a button that is still
    // on its way out.
    const take = button('Get: 20')
    await fireEvent.press(take)
    await fireEvent.press(take)
    expect(chest.onTake).toHaveBeenCalledTimes(1)
    await wait(500)
    expect(screen.queryByRole('button', { name: 'Get: 20' })).toBeNull()
  })

  test('explains a chest that is not full', async () => {
    await show(<LevelCompleteModal {...result} chest={chestOf(6, null)} />)
    await press(/Treasure chest, 6 of 10/)
    expect(screen.getByText(/Collect stars/)).toBeTruthy()
    expect(screen.queryByRole('button', { name: 'Get: 20' })).toBeNull()
  })
})

describe('the leaderboard', () => {
  // Nothing is laid out in the test renderer, so the table learns its height only from this event.
  const measure = (height: number) =>
    fireEvent(screen.getByTestId('table'), 'layout', { nativeEvent: { layout: { height } } })

  async function open(userName: string | null) {
    const keepName = jest.fn()
    await show(
      <LeaderBoardModal
        visible
        onClose={nothing}
        levelNumber={3}
        levelSeconds={60}
        experience={1500}
        userName={userName}
        asksForName
        onName={keepName}
      />,
    )
    await measure(600)
    return keepName
  }

  test('asks for a nickname at the end, and takes no empty one', async () => {
    const keepName = await open(null)
    expect(screen.queryByText('Your name:')).toBeNull()
    await wait(6000)
    // Several elements can carry this label; the last one is taken as the field.
    const field = screen.getAllByLabelText('Your name').at(-1)!
    // Two spaces count as empty: Confirm must not pass them on.
    await fireEvent.changeText(field, '  ')
    await press('Confirm')
    expect(keepName).not.toHaveBeenCalled()
    await wait(400)
    await fireEvent.changeText(field, 'Greta')
    await press('Confirm')
    expect(keepName).toHaveBeenCalledWith('Greta')
    // The keyboard has taken up a part of the table, and gives it back.
    await measure(300)
    await measure(600)
    await wait(6000)
    expect(screen.queryByText('Your name:')).toBeNull()
  })

  test('knows the nickname when another cinema asks for it', async () => {
    // Nothing is typed in this test, so the name handed over can only be the one given as a prop.
    const keepName = await open('Greta')
    await wait(6000)
    await press('Confirm')
    expect(keepName).toHaveBeenCalledWith('Greta')
  })
})

// `as const` keeps the categories as literal types, which `cinemaType` requires. Two categories
// share one path.
test.each([
  ['movie', 'movie'],
  ['mult', 'movie'],
  ['tv', 'tv-show'],
] as const)('a film of the category %s opens its page', async (cinemaType, path) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true)
  await show(
    <LevelFilmsModal
      visible
      onClose={nothing}
      questions={[makeQuestion(1)]}
      given={[{ questionId: 101, answerId: 2, isRight: false }]}
      cinemaType={cinemaType}
    />,
  )
  // The verdict shows that the answer was matched: `makeQuestion(1)` has to carry the id 101, or
  // the row would have no mark.
  expect(screen.getByText('Wrong')).toBeTruthy()
  await fireEvent.press(screen.getByRole('link', { name: /Film 1/ }))
  // Takes the last call, since the same method is spied on in each of the three cases.
  expect(open.mock.lastCall?.[0]).toContain(`/ru/${path}/1/fromNortavel`)
  expect(mockEvents).toContain('film_tap_redirect_to_orvika')
})

describe('the rating', () => {
  const star = (number: number) => fireEvent.press(screen.getByRole('radio', { name: String(number) }))

  test('sends a comment once', async () => {
    const send = jest.fn()
    await show(<RateModal visible onClose={nothing} onSendFeedback={send} />)
    await star(3)
    await wait(700)
    const sendButton = button('Send')
    await fireEvent.press(sendButton)
    // Without a comment Send does nothing, although a rating has been chosen.
    expect(send).not.toHaveBeenCalled()
    await wait(400)
    await fireEvent.changeText(screen.getByLabelText('What could be better?'), 'More westerns')
    await fireEvent.press(sendButton)
    await fireEvent.press(sendButton)
    // Comparing the whole list of calls checks the number of calls and their content at once.
    expect(send.mock.calls).toEqual([[{ text: 'More westerns', rating: 3 }]])
    expect(screen.getByText('Thank you!')).toBeTruthy()
  })

  test('keeps a comment that could not be sent', async () => {
    // Only the first call fails. Later ones return undefined, which the dialog takes as success.
    const send = jest.fn().mockRejectedValueOnce(new Error('offline'))
    await show(<RateModal visible onClose={nothing} onSendFeedback={send} />)
    await star(2)
    await wait(700)
    await fireEvent.changeText(screen.getByLabelText('What could be better?'), 'More westerns')
    await press('Send')
    expect(mockNotices.at(-1)?.[0]).toBe('Internet connection required')
    expect(screen.queryByText('Thank you!')).toBeNull()
    await wait(400)
    // The comment is not typed again. As an empty one is not sent, the second call shows that the
    // text outlived the failure.
    await press('Send')
    expect(send).toHaveBeenCalledTimes(2)
    expect(screen.getByText('Thank you!')).toBeTruthy()
  })

  test('leads to the store with five stars, also when the first choice was another', async () => {
    const close = jest.fn()
    await show(<RateModal visible onClose={close} onSendFeedback={async () => {}} />)
    await star(3)
    await wait(300)
    // Changes the choice 300 ms after the first one, sooner than the 700 ms the other tests wait
    // for the comment field.
    await star(5)
    await wait(1000)
    await press('Rate')
    expect(review).toHaveBeenCalledTimes(1)
    expect(close).toHaveBeenCalledTimes(1)
    // The first choice of three stars must not have sent anything.
    expect(takeRequests()).toEqual([])
  })

  test('remembers that it was put off', async () => {
    await show(<RateModal visible onClose={nothing} onSendFeedback={async () => {}} />)
    await press('Maybe later')
    await wait(1000)
    expect(mockKept.get('press_cancel_store_review')).toBe('true')
  })
})

test('the promotion can be closed after eight seconds', async () => {
  const close = jest.fn()
  await show(<OrvikaAdModal visible onClose={close} />)
  // The label counts down: 8 at once, 1 after seven seconds, no number after eight. Presses before
  // that must leave the dialog open.
  await press('Close: 8')
  await wait(7000)
  await press('Close: 1')
  expect(close).not.toHaveBeenCalled()
  await wait(1000)
  await press('Close')
  expect(close).toHaveBeenCalledTimes(1)
})

test('the wait for a life goes by the clock, and begins anew with another time', async () => {
  // Counts from the fake clock at the moment of the call, so a later call starts a new wait. 3661
  // seconds are an hour, a minute and a second.
  const dialog = (secondsLeft: number) => (
    <OutOfLivesModal
      visible
      onClose={nothing}
      onGetLives={nothing}
      nextLifeAt={Date.now() + 1000 * secondsLeft}
    />
  )
  const shown = () => screen.getByRole('timer').props['aria-label']
  await show(dialog(3661))
  expect(shown()).toBe('Free life in 01:01:01')
  // The game was in the background.
  jest.setSystemTime(Date.now() + 60_000)
  await wait(1000)
  expect(shown()).toBe('Free life in 01:00:00')
  await screen.rerender(dialog(2))
  // Waits longer than the two seconds left, to see the display stop at zero.
  await wait(5000)
  expect(shown()).toBe('Free life in 00:00:00')
})

describe('before a level', () => {
  const level: QuizLevel = {
    id: 1,
    number: 6,
    type: 'movie',
    status: 'open',
    seconds: 60,
    questions_count: 10,
    starsCount: 0,
  }
  const start = {
    visible: true,
    onClose: nothing,
    isActorsQuiz: false,
    reward: { dollars: 500, coins: null },
    chest: { goal: 10, stars: 4 },
    hasWonHint: false,
    hintFrequency: 3,
    onStart: nothing,
    onStartWithVideo: nothing,
  }
  const invitation = () => screen.queryByText(/Watch a video/)

  // The third column overrides props of `start`, the second fields of `level`. Of the levels with
  // two ways to play, 6 is a multiple of the `hintFrequency` of 3 and 7 is not; a frequency of 0
  // points at none.
  test.each([
    ['level 5', { number: 5 }, {}, 1, false],
    ['level 6', { number: 6 }, {}, 2, true],
    ['level 7', { number: 7 }, {}, 2, false],
    ['level 6 with no level to point at', { number: 6 }, { hintFrequency: 0 }, 2, false],
    ['actors on level 6', { number: 6 }, { isActorsQuiz: true }, 1, false],
  ])('%s', async (_, changes, setting, waysToPlay, isPointedAt) => {
    await show(<LevelStartModal {...start} {...setting} level={{ ...level, ...changes }} />)
    expect(screen.getAllByRole('button', { name: /^Play/ })).toHaveLength(waysToPlay)
    // Needed for the negative cases too: at once, the invitation might merely not have appeared
    // yet.
    await wait(300)
    expect(!!invitation()).toBe(isPointedAt)
  })

  test('a hint won by a video leads into the level, and back to the card where none can begin', async () => {
    const play = jest.fn()
    await show(<LevelStartModal {...start} level={level} hasWonHint onStart={play} />)
    await wait(300)
    expect(invitation()).toBeNull()
    await press('Collect reward')
    expect(play).toHaveBeenCalledTimes(1)
    // `play` is a mock that begins no level and the dialog stays visible, so it has to find its
    // way back to the card.
    await wait(300)
    expect(screen.queryByRole('button', { name: 'Collect reward' })).toBeNull()
  })
})
