type Timer = { at: number; run: () => void }

/** A clock that stands until the test moves it. */
export function createClock() {
  const timers = new Set<Timer>()
  const clock = {
    now: 1_000_000,
    after(milliseconds: number, run: () => void) {
      const timer = { at: clock.now + milliseconds, run }
      timers.add(timer)
      return () => void timers.delete(timer)
    },
    async wait(seconds: number) {
      const end = clock.now + seconds * 1000
      for (;;) {
        await settle()
        const [next] = [...timers].filter(({ at }) => at <= end).sort((a, b) => a.at - b.at)
        if (!next) break
        timers.delete(next)
        clock.now = next.at
        next.run()
      }
      clock.now = end
    },
  }
  return clock
}

/** Lets answers that have come take effect. */
const settle = () => new Promise<void>(resolve => setImmediate(resolve))
