import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { catalogue } from '../animations/catalogue'
import type { AnimationHandle, AnimationProps } from './animation.types'

/** What draws a document. Its pictures may come late or never: nothing waits for it. */
export type AnimationPicture = {
  playFrom(frame: number): void
  stopAt(frame: number): void
}

type Run = { startedAt: number; played: number; timer?: ReturnType<typeof setTimeout> }

/**
 * Keeps the time of an animation's runs and moves the picture along. `picture` may arrive while a run is under way:
 * call `catchUp` then. No notice comes after the view has gone.
 */
export function useAnimationRun(
  { source, autoPlay = false, played = 0, loop = false, speed = 1, onEnd }: AnimationProps,
  ref: Ref<AnimationHandle> | undefined,
  picture: { current: AnimationPicture | null },
) {
  const { frames, frameRate } = catalogue[source]
  const length = (frames / frameRate / speed) * 1000
  const run = useRef<Run | null>(null)
  const lastFrame = useRef(0)
  const end = useEffectEvent((outcome: 'finished' | 'cancelled') => onEnd?.(outcome))

  const methods = useRef<AnimationHandle & { start(played: number): void; catchUp(): void; stop(): void }>(
    null,
  )
  methods.current = {
    play: () => methods.current?.start(0),
    start(played) {
      methods.current?.stop()
      run.current = { startedAt: 0, played }
      methods.current?.resume()
    },
    pause() {
      const current = run.current
      if (!current?.timer) return
      clearTimeout(current.timer)
      current.timer = undefined
      current.played += performance.now() - current.startedAt
      picture.current?.stopAt(frameAt(current.played))
    },
    resume() {
      const current = run.current
      if (!current || current.timer) return
      current.startedAt = performance.now()
      // A looped run has no end of its own; its timer only marks that it is under way.
      const left = loop ? 2 ** 31 - 1 : length - current.played
      current.timer = setTimeout(() => {
        run.current = null
        // Layers that end with the document are gone at its very last frame.
        lastFrame.current = frames - 0.01
        picture.current?.stopAt(lastFrame.current)
        end('finished')
      }, left)
      picture.current?.playFrom(frameAt(current.played))
    },
    reset() {
      methods.current?.stop()
      lastFrame.current = 0
      picture.current?.stopAt(0)
    },
    /** Ends the run under way without touching the picture. */
    stop() {
      const current = run.current
      if (!current) return
      clearTimeout(current.timer)
      run.current = null
      end('cancelled')
    },
    catchUp() {
      const current = run.current
      if (!current) picture.current?.stopAt(lastFrame.current)
      else if (!current.timer) picture.current?.stopAt(frameAt(current.played))
      else picture.current?.playFrom(frameAt(current.played + performance.now() - current.startedAt))
    },
  }
  const frameAt = (played: number) => ((played % length) / length) * frames

  useImperativeHandle(ref, () => ({
    play: () => methods.current?.play(),
    pause: () => methods.current?.pause(),
    resume: () => methods.current?.resume(),
    reset: () => methods.current?.reset(),
  }))
  // biome-ignore lint/correctness/useExhaustiveDependencies: another document is another run
  useEffect(() => {
    if (autoPlay) methods.current?.start(played)
    return () => {
      clearTimeout(run.current?.timer)
      run.current = null
    }
  }, [autoPlay, source])

  return () => methods.current?.catchUp()
}
