import '../../core/testing/fakePlatform'

import type { CinemaType, QuizLevel, QuizQuestion } from '../../core/protocol'
import type { RemoteConfigValues } from '../../core/remoteConfigKeys'
import { createAppStore, type RootState } from '../../core/store'
import { makeState } from '../../core/testing/makeState'
import { createLevelMachine } from '../level/levelMachine'
import type { LevelWorld } from '../level/levelWorld'

type Timer = { at: number; run: () => void }

/** A clock that stands until the test moves it. */
function createClock() {
  const timers = new Set<Timer>()
  const clock = {
    now: 1_000_000,
    after(milliseconds: number, run: () => void) {
      const timer = { at: clock.now + milliseconds, run }
      timers.add(timer)
      return () => void timers.delete(timer)
    },
    async wait(seconds: number) {
      const end = clock.now + seconds * 1000
      for (;;) {
        await settle()
        const [next] = [...timers].filter(({ at }) => at <= end).sort((a, b) => a.at - b.at)
        if (!next) break
        timers.delete(next)
        clock.now = next.at
        next.run()
      }
      clock.now = end
    },
  }
  return clock
}

/** Lets answers that have come take effect. */
const settle = () => new Promise<void>(resolve => setImmediate(resolve))

export const makeQuestion = (number: number): QuizQuestion => ({
  id: 100 + number,
  number,
  id_image: number,
  screen_shot: `still${number}`,
  screen_shot_thumb: `thumb${number}`,
  // Neighbours offer the same films.
  answers: [1, 2, 3, 4].map(id => ({ id, title: `Film ${id}` })),
  true_answ: { id: 1, title: 'Film 1', year: 2000, poster: 'poster', orvika_id: 1 },
})

type Setting = {
  number?: number
  cinemaType?: CinemaType
  tuning?: RemoteConfigValues
  state?: Parameters<typeof makeState>[0]
  kept?: Record<string, string>
  world?: Partial<LevelWorld>
}

/** A level of ten questions and 60 seconds, opened and ready for the first answer; answer 1 is always right. */
export async function playLevel(setting: Setting = {}) {
  const { number = 8, cinemaType = 'movie', tuning = {}, state, kept = {}, world } = setting
  const clock = createClock()
  const preloaded: RootState = makeState({
    ...state,
    levels: { coins: 100, ...state?.levels },
    app: { remoteConfig: tuning, trainingComplete: true, ...state?.app },
  })
  const store = createAppStore(preloaded)
  const memory = new Map(Object.entries(kept))
  const log = { reports: [] as Record<string, unknown>[], events: [] as string[], sounds: [] as string[] }
  const counts = { coinsWon: 0, coinsSpent: 0, offlineNotices: 0, timesGone: 0, requests: 0 }

  const level: QuizLevel = {
    id: 7,
    number,
    type: cinemaType,
    status: 'open',
    seconds: 60,
    questions_count: 10,
    starsCount: 0,
  }
  const game = createLevelMachine(
    { level, cinemaType, isActorsQuiz: false },
    {
      now: () => clock.now,
      random: () => 0,
      after: clock.after,
      game: store.getState,
      change: action => void store.dispatch(action),
      spendCoins: count => {
        counts.coinsSpent += count
      },
      addCoins: count => {
        counts.coinsWon += count
      },
      read: async key => memory.get(key) ?? null,
      write: (key, text) => void memory.set(key, text),
      loadQuestions: async () => {
        counts.requests++
        return Array.from({ length: 10 }, (_, index) => makeQuestion(index + 1))
      },
      sendReport: async report => {
        log.reports.push(report)
        return 2
      },
      refreshLevels: async () => {},
      prefetch() {},
      isVideoAvailable: async () => true,
      playVideo: async () => true,
      play: sound => void log.sounds.push(sound),
      stop() {},
      stopAllSounds() {},
      feel() {},
      track: event => void log.events.push(event),
      tellOffline: () => {
        counts.offlineNotices++
      },
      markLevelPassed: passed => void log.events.push(`passed ${passed}`),
      platform: () => 'ios',
      askWhetherLiked: async () => true,
      requestStoreReview() {},
      whyNoNotifications: async () => null,
      goBack: () => {
        counts.timesGone++
      },
      ...world,
    },
  )
  game.open()
  await clock.wait(1)

  /** Answers, and waits until the result has been shown. */
  const play = async (...rights: boolean[]) => {
    for (const right of rights) {
      game.answer(right ? 1 : 2)
      await clock.wait(right ? 1 : 2)
    }
  }
  return {
    ...game,
    store,
    memory,
    log,
    counts,
    wait: clock.wait,
    play,
    win: () => play(...Array(10).fill(true)),
    lives: () => store.getState().levels.life.count,
    dialog: () => game.state().dialog?.name,
  }
}
