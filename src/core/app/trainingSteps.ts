import type { RemoteConfigValues } from '../remoteConfigKeys'

// The configuration decides whether the tutorial of the street offers a booster early on or as its last step.

type Tuning = Pick<RemoteConfigValues, 'intro_boost_after_second'>

/** Where the tutorial rests until the next building level, whatever the player does meanwhile. */
export const PAUSE_STEP = 100

/** It introduces the card game. From here on no quiz level leads the tutorial on. */
export const cardGameStep = ({ intro_boost_after_second }: Tuning) => (intro_boost_after_second ? 15 : 16)

/** These go on with what the step before has opened: a restart begins with that one again. */
export const isSequel = (step: number, { intro_boost_after_second }: Tuning) =>
  (intro_boost_after_second ? [14] : [13, 15]).includes(step)
