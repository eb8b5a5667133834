import type { CinemaType, QuizLevel, QuizQuestion } from '../../core/protocol'
import type { RemoteConfigValues } from '../../core/remoteConfigKeys'
import type { makeState } from '../../core/testing/makeState'
import { createTestWorld } from '../../core/testing/testWorld'
import { createTestVideos } from '../../rewards/testing/testVideos'
import type { VideoWorld } from '../../rewards/videoOffers'
import { createLevelMachine } from '../level/levelMachine'
import type { LevelWorld } from '../level/levelWorld'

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
  videoService?: Partial<VideoWorld>
}

/** A level of ten questions and 60 seconds, opened and ready for the first answer; answer 1 is always right. */
export async function playLevel(setting: Setting = {}) {
  const { number = 8, cinemaType = 'movie', tuning = {}, state, kept, world, videoService } = setting
  const test = createTestWorld({
    state: {
      ...state,
      levels: { coins: 100, ...state?.levels },
      app: { remoteConfig: tuning, trainingComplete: true, ...state?.app },
    },
    kept,
  })
  const { clock, log, store } = test
  const videos = createTestVideos(test.world, videoService)
  const reports: Record<string, unknown>[] = []
  const counts = { coinsWon: 0, coinsSpent: 0, timesGone: 0, requests: 0 }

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
      ...test.world,
      videos,
      spendCoins: count => {
        counts.coinsSpent += count
      },
      addCoins: count => {
        counts.coinsWon += count
      },
      loadQuestions: async () => {
        counts.requests++
        return Array.from({ length: 10 }, (_, index) => makeQuestion(index + 1))
      },
      sendReport: async report => {
        reports.push(report)
        return 2
      },
      refreshLevels: async () => {},
      prefetch() {},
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
    videos,
    store,
    memory: test.memory,
    log,
    reports,
    counts,
    wait: clock.wait,
    play,
    win: () => play(...Array(10).fill(true)),
    lives: () => store.getState().levels.life.count,
    dialog: () => game.get().dialog?.name,
  }
}
