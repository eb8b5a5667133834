import type { FilmsCinema } from '../../core/cinema/buildings/buildingsState'
import { initialBuildings } from '../../core/cinema/buildings/buildingsState'
import type { CinemaState } from '../../core/cinema/cinemaState'
import type { makeState } from '../../core/testing/makeState'
import { createTestWorld } from '../../core/testing/testWorld'
import type { Interstitials } from '../../rewards/interstitials'
import { createTestVideos } from '../../rewards/testing/testVideos'
import type { VideoWorld } from '../../rewards/videoOffers'
import { checkStreetTasks } from '../../story/tasks'
import { createHub } from '../hub/createHub'

type Setting = Omit<NonNullable<Parameters<typeof makeState>[0]>, 'cinema'> & {
  cinema?: Partial<Omit<CinemaState, 'list'>>
  /** The films cinema; the others are new. */
  films?: Partial<FilmsCinema>
  kept?: Record<string, string>
  videos?: Partial<VideoWorld>
  interstitials?: Partial<Interstitials>
}

/** The street's screen without a view, for a player who knows it. Nothing is earned until the test calls `enter`. */
export function playStreet({ films, cinema, kept, videos, interstitials, ...state }: Setting = {}) {
  const [first, ...others] = initialBuildings.list
  const list = [{ ...first, ...films }, ...others] as CinemaState['list']
  const { world, clock, store, log, memory } = createTestWorld({
    state: {
      ...state,
      auth: { accessToken: 'token', ...state.auth },
      app: { trainingComplete: true, ...state.app },
      cinema: { totalDollarsCount: 0, maxDollarsCount: 1e6, ...cinema, list },
    },
    kept,
  })
  /** Films whose pages were opened. */
  const filmPages: number[] = []
  /** Screens and levels that the street has led to. */
  const opened: string[] = []
  const offers = createTestVideos(world, videos)
  const hub = createHub({
    ...world,
    videos: offers,
    interstitials: { load() {}, isReady: () => true, play: async () => true, ...interstitials },
    openFilm: filmId => void filmPages.push(filmId),
    openLevel: ({ cinemaType, level }) => void opened.push(`${cinemaType} ${level.number}`),
    openScreen: name => void opened.push(name),
    checkTasks: () => checkStreetTasks(world),
    whyNoNotifications: async () => null,
    openNotificationSettings() {},
    askWhetherLiked: async () => true,
    requestStoreReview() {},
    shareGame: async () => 'shared',
  })
  return {
    ...hub,
    videos: offers,
    enter: hub.openingHours.enter,
    wait: clock.wait,
    after: clock.after,
    now: () => clock.now,
    store,
    dispatch: store.dispatch,
    log,
    memory,
    filmPages,
    opened,
    cinema: () => store.getState().cinema,
    dollars: () => store.getState().cinema.totalDollarsCount,
    dialog: () => hub.dialogs.get().dialog,
  }
}
