import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** How something stands at one moment of a movement. What is left out is as it would be without one. */
export type Pose = {
  /** When, from 0 to 1; the first and the last need not tell. */
  at?: number
  /** Points to the right and down. */
  x?: number
  y?: number
  /** Degrees. */
  turn?: number
  scale?: number
  opacity?: number
}

/** x and y of both points. */
export type Curve = readonly [number, number, number, number]

export type MovingProps = {
  /** A movement starts anew when they change. None: it stands still. */
  poses: readonly Pose[]
  /** Another number starts the same movement once more. */
  round?: number
  /** Milliseconds. */
  duration: number
  delay?: number
  /** Over the whole movement; even when left out. Four numbers are the control points of a curve. */
  pace?: 'linear' | 'ease-in-out' | 'ease-out' | 'ease-in' | Curve
  loops?: boolean
  /** While this is false, it waits in its first pose, or where it has come to. */
  isRunning?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
