import type { CinemaState } from '../../core/cinema/cinemaState'
import type { FortuneWheelRecord } from '../../core/cinema/wheels/wheelsState'
import { initialWheels } from '../../core/cinema/wheels/wheelsState'
import type { makeState } from '../../core/testing/makeState'
import { createTestWorld } from '../../core/testing/testWorld'
import { createTestVideos } from '../../rewards/testing/testVideos'
import type { VideoWorld } from '../../rewards/videoOffers'
import { createWheels, type WheelsWorld } from '../createWheels'
import type { WheelIndex } from '../prizes'

type Setting = Omit<NonNullable<Parameters<typeof makeState>[0]>, 'cinema'> & {
  cinema?: Partial<Omit<CinemaState, 'fortuneWheelsInfoV2'>>
  /** The wheel in view. */
  wheel?: WheelIndex
  record?: Partial<FortuneWheelRecord>
  kept?: Record<string, string>
  videos?: Partial<VideoWorld>
  world?: Partial<WheelsWorld>
}

/** The wheels without a view, open and without a spin unless `record` says otherwise. */
export function playWheels({ wheel = 0, record, cinema, kept, videos, world, ...state }: Setting = {}) {
  const fortuneWheelsInfoV2 = initialWheels.fortuneWheelsInfoV2.map((initial, index) => ({
    ...initial,
    ...(index === wheel && { isOpen: true, attempts: 0, ...record }),
  }))
  const { clock, store, memory, log, ...game } = createTestWorld({
    state: {
      ...state,
      auth: { accessToken: 'token', ...state.auth },
      cinema: { totalDollarsCount: 0, maxDollarsCount: 1e6, ...cinema, fortuneWheelsInfoV2 },
    },
    kept: { wheel_free_attempt: 'true', vip_wheel_free_attempt: 'true', ...kept },
  })
  const wheels = createWheels({
    ...game.world,
    videos: createTestVideos(game.world, videos),
    askWhetherLiked: async () => true,
    requestStoreReview() {},
    openPhotos() {},
    ...world,
  })
  const leave = wheels.enter()
  wheels.show(wheel)
  return {
    ...wheels,
    leave,
    wait: clock.wait,
    now: () => clock.now,
    log,
    memory,
    cinema: () => store.getState().cinema,
    levels: () => store.getState().levels,
    record: () => store.getState().cinema.fortuneWheelsInfoV2[wheel],
    dialog: () => wheels.dialogs.get().dialog,
  }
}
