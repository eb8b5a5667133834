import './fakePlatform'

import type { ScreenWorld } from '../screenWorld'
import { createAppStore } from '../store'
import { createClock } from './clock'
import { makeState } from './makeState'

type Setting = {
  state?: Parameters<typeof makeState>[0]
  /** What the device has kept. */
  kept?: Record<string, string>
}

/** A game for screen models: its clock stands until the test moves it, chance always draws the lowest. */
export function createTestWorld({ state, kept = {} }: Setting = {}) {
  const clock = createClock()
  const store = createAppStore(makeState(state))
  const memory = new Map(Object.entries(kept))
  const log = { events: [] as string[], sounds: [] as string[], notices: [] as string[] }
  const world: ScreenWorld = {
    now: () => clock.now,
    random: () => 0,
    after: clock.after,
    game: store.getState,
    dispatch: store.dispatch,
    read: async key => memory.get(key) ?? null,
    write: (key, text) => void memory.set(key, text),
    remove: key => void memory.delete(key),
    play: sound => void log.sounds.push(sound),
    stop() {},
    stopAllSounds() {},
    feel() {},
    track: event => void log.events.push(event),
    tell: title => void log.notices.push(title),
    tellOffline: () => void log.notices.push('offline'),
  }
  return { world, clock, store, memory, log }
}
