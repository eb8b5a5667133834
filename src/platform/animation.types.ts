import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { AnimationKey } from '../animations/catalogue'

export type AnimationHandle = {
  /** From the first frame. */
  play(): void
  pause(): void
  resume(): void
  /** Shows the first frame again and stands still. */
  reset(): void
}

/**
 * Plays a document of the catalogue. A run lasts frames ÷ frame rate ÷ speed by the player's own clock, whatever
 * becomes of its pictures: rewards and turns of the game wait for `onEnd`.
 */
export type AnimationProps = {
  source: AnimationKey
  ref?: Ref<AnimationHandle>
  autoPlay?: boolean
  /** Milliseconds of the run that are over already when it begins by itself. */
  played?: number
  loop?: boolean
  speed?: number
  style?: StyleProp<ViewStyle>
  /** Once per run; a looped run ends only by being cancelled. */
  onEnd?: (outcome: 'finished' | 'cancelled') => void
}
