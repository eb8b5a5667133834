import type { StyleProp, ViewStyle } from 'react-native'
import type { AnimationKey } from '../animations/catalogue'

/** One of many who play a document of the catalogue at the same time. */
export type Actor = {
  id: string
  source: AnimationKey
  /** When the first run begins, in milliseconds since the epoch. This may lie ahead. */
  at: number
  /** Runs, one right after the other; `Infinity` never ends. */
  times: number
  speed: number
  /** Rises over the picture in each run, and fades. */
  caption?: string
}

export type TroupeProps = {
  actors: readonly Actor[]
  /** The size of their pictures, which stand at the foot of the stage. */
  picture: { width: number; height: number }
  /** The stage; what reaches beyond it is cut off. */
  stage: { width: number; height: number }
  /** Left edge of an actor's picture in this run. */
  left: (actor: Actor, run: number) => number
  /** While this is false, nothing is drawn. */
  isRunning?: boolean
  style?: StyleProp<ViewStyle>
}
