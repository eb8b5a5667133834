export type Cancel = () => void
/** Runs something once, later; the answer cancels it. Tests move this clock by hand. */
export type After = (milliseconds: number, run: () => void) => Cancel

/** A piece of a screen's state with the means to move it on. Views watch it, tests play it. */
export type ScreenModel<State extends object> = ReturnType<typeof createScreenModel<State>>

export function createScreenModel<State extends object>(initial: State, after: After) {
  let state = initial
  const watchers = new Set<() => void>()
  let plans = new Set<Cancel>()
  return {
    get: () => state,
    change(changes: Partial<State>) {
      state = { ...state, ...changes }
      for (const onChange of watchers) onChange()
    },
    watch(onChange: () => void): Cancel {
      watchers.add(onChange)
      return () => watchers.delete(onChange)
    },
    /** As the `after` it was made with, until `forgetPlans` cancels it. */
    after(milliseconds: number, run: () => void): Cancel {
      const kept = plans
      const stop = after(milliseconds, () => {
        kept.delete(cancel)
        run()
      })
      const cancel = () => {
        kept.delete(cancel)
        stop()
      }
      kept.add(cancel)
      return cancel
    },
    /** Takes up a result, unless `forgetPlans` has come first. */
    when<Result>(result: Promise<Result>, next: (result: Result) => void, onFailure = () => {}) {
      const made = plans
      result.then(
        value => made === plans && next(value),
        () => made === plans && onFailure(),
      )
    },
    /** Drops every timer and every awaited result. */
    forgetPlans() {
      const dropped = plans
      plans = new Set()
      for (const cancel of dropped) cancel()
    },
  }
}
