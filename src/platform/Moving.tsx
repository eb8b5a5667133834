import { useEffect, useMemo } from 'react'
import { Animated, Easing } from 'react-native'
import type { MovingProps, Pose } from './moving.types'

const paces = {
  linear: Easing.linear,
  'ease-in': Easing.in(Easing.ease),
  'ease-out': Easing.out(Easing.ease),
  'ease-in-out': Easing.inOut(Easing.ease),
}

/** Moves what it holds from pose to pose, without work for the game in each frame. */
export function Moving({
  poses,
  round = 0,
  duration,
  delay = 0,
  pace = 'linear',
  loops = false,
  isRunning = true,
  style,
  children,
}: MovingProps) {
  const path = JSON.stringify(poses)
  // biome-ignore lint/correctness/useExhaustiveDependencies: every movement begins at its first pose
  const progress = useMemo(() => new Animated.Value(0), [path, round])
  useEffect(() => {
    if (!isRunning || path === '[]') return
    const way = Animated.timing(progress, {
      toValue: 1,
      duration,
      delay,
      easing: typeof pace === 'string' ? paces[pace] : Easing.bezier(...pace),
      useNativeDriver: true,
    })
    const run = loops ? Animated.loop(way) : way
    run.start()
    return () => run.stop()
  }, [progress, path, duration, delay, pace, loops, isRunning])
  return <Animated.View style={[style, poses.length > 0 && along(progress, poses)]}>{children}</Animated.View>
}

function along(progress: Animated.Value, poses: readonly Pose[]) {
  const inputRange = poses.map(({ at }, index) => at ?? index / (poses.length - 1))
  const part = (read: (pose: Pose) => number | string) =>
    progress.interpolate({ inputRange, outputRange: poses.map(read) as number[] })
  return {
    opacity: part(({ opacity = 1 }) => opacity),
    transform: [
      { translateX: part(({ x = 0 }) => x) },
      { translateY: part(({ y = 0 }) => y) },
      { rotate: part(({ turn = 0 }) => `${turn}deg`) },
      { scale: part(({ scale = 1 }) => scale) },
    ],
  }
}
