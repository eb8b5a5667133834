import { type ChildProcess, fork } from 'node:child_process'
import { availableParallelism, constants, setPriority } from 'node:os'
import type { Done, Job } from './draw.ts'

/** Shares the jobs out among one process for each core, the first of the queue first, and reports each that ends. */
export function callCrew<One extends Job>(queue: One[], app: URL, report: (job: One, done: Done) => void) {
  const helpers = new Set<ChildProcess>()
  let isAside = false
  const stepAside = ({ pid }: ChildProcess) => pid && setPriority(pid, constants.priority.PRIORITY_LOW)

  const work = () =>
    new Promise<void>(resolve => {
      const helper = fork(new URL('draw.ts', import.meta.url), [app.href])
      helpers.add(helper)
      if (isAside) stepAside(helper)
      let job: One | undefined
      const next = () => {
        job = queue.shift()
        if (job) helper.send(job)
        else helper.disconnect()
      }
      helper.on('message', (done: Done) => {
        report(job!, done)
        next()
      })
      helper.on('exit', (code, signal) => {
        helpers.delete(helper)
        const isBroken = code !== 0 || signal
        if (isBroken)
          report(job!, { error: 'the renderer gave up; is a blur or another filter outside the picture?' })
        resolve(isBroken ? work() : undefined)
      })
      next()
    })

  return {
    done: Promise.all(Array.from({ length: Math.min(availableParallelism(), queue.length) }, work)),
    /** From now on, whatever else the machine does goes first. */
    stepAside() {
      isAside = true
      helpers.forEach(stepAside)
    },
  }
}
