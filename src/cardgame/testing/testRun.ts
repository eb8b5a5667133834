import type { RemoteConfigValues } from '../../core/remoteConfigKeys'
import { takeRequests } from '../../core/testing/fakePlatform'
import { createTestWorld } from '../../core/testing/testWorld'
import { createTestVideos } from '../../rewards/testing/testVideos'
import type { VideoWorld } from '../../rewards/videoOffers'
import type { RunForm } from '../run/rules'
import { createRun } from '../run/run'

type Setting = {
  form?: RunForm
  partnerId?: number
  coins?: number
  config?: RemoteConfigValues
  kept?: Record<string, string>
  videos?: Partial<VideoWorld>
  /** What the player answers to the question before the exit. */
  isSure?: boolean
}

/** A card game without a view. Its chance is real, so a test finds cards by what they show. */
export function playRun({
  form = 'table',
  partnerId = 2,
  coins = 0,
  isSure = true,
  ...setting
}: Setting = {}) {
  const { world, clock, store, memory, log } = createTestWorld({
    state: {
      auth: { accessToken: 'token' },
      levels: { coins },
      app: { remoteConfig: setting.config ?? {} },
    },
    kept: setting.kept,
  })
  takeRequests()
  const questions: string[] = []
  const started: number[] = []
  let exits = 0
  const videos = createTestVideos(world, setting.videos)
  const run = createRun(
    {
      ...world,
      random: Math.random,
      videos,
      askYesOrNo: async (_title, question) => {
        questions.push(question)
        return isSure
      },
      leave: () => void exits++,
    },
    { partnerId, form, onStart: id => void started.push(id) },
  )
  const leave = run.enter()
  const cards = () => run.dealer.get().cards
  const take = async (isMeant: (value: string) => boolean) => {
    const place = cards().findIndex(({ value }) => isMeant(value))
    if (place < 0) return false
    run.takeCard(place)
    await clock.wait(0.8)
    return true
  }
  return {
    ...run,
    leave,
    cards,
    values: () => cards().map(({ value }) => value),
    /** Takes such a card and looks at it; whether there was one. */
    win: () => take(value => value !== 'busted'),
    bust: () => take(value => value === 'busted'),
    wait: clock.wait,
    closePromotion: videos.closePromotion,
    store,
    memory,
    log,
    questions,
    started,
    exits: () => exits,
    coins: () => store.getState().levels.coins,
    partner: () => store.getState().cinema.cardGamePersons.find(({ id }) => id === partnerId),
    reports: () =>
      takeRequests()
        .filter(({ url }) => url.includes('girls_end'))
        .map(({ body }) => body),
  }
}
