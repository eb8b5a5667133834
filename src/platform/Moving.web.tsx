import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { MovingProps, Pose } from './moving.types'

const keyframe = ({ at, x = 0, y = 0, turn = 0, scale = 1, opacity = 1 }: Pose): Keyframe => ({
  offset: at,
  opacity,
  transform: `translate(${x}px, ${y}px) rotate(${turn}deg) scale(${scale})`,
})

/** Moves what it holds from pose to pose. The browser does so by itself, however busy the game is. */
export function Moving({
  poses,
  round,
  duration,
  delay = 0,
  pace = 'linear',
  loops = false,
  isRunning = true,
  style,
  children,
}: MovingProps) {
  const place = useRef<ComponentRef<typeof View>>(null)
  const run = useRef<Animation>(undefined)
  const path = JSON.stringify(poses)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round moves anew
  useLayoutEffect(() => {
    const element = place.current as unknown as HTMLElement
    if (path === '[]') return
    run.current = element.animate((JSON.parse(path) as Pose[]).map(keyframe), {
      duration,
      delay,
      easing: typeof pace === 'string' ? pace : `cubic-bezier(${pace})`,
      iterations: loops ? Number.POSITIVE_INFINITY : 1,
      fill: 'both',
    })
    return () => {
      run.current?.cancel()
      // To pause or play what is cancelled would bring it back.
      run.current = undefined
    }
  }, [path, round, duration, delay, pace, loops])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new movement stands still as well
  useLayoutEffect(() => {
    if (!isRunning) run.current?.pause()
    else if (run.current?.playState === 'paused') run.current.play()
  }, [isRunning, path, round, duration, delay, pace, loops])
  return (
    <View ref={place} style={style}>
      {children}
    </View>
  )
}
