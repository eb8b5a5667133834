import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads'
import autocannon, { type Request } from 'autocannon'
import Fastify from 'fastify'
import type { TokenPair } from '../src/core/protocol.ts'
import { buildServer } from './app.ts'
import { readSettings } from './settings.ts'

const CONNECTIONS = 50
const SECONDS = 5
const API = '/crm/api/v1'

/** Requests per second and the slowest hundredth, beside a bare server that answers the same list as a constant. */
export async function benchServer(seconds = SECONDS) {
  const dataDir = await mkdtemp(join(tmpdir(), 'nortavel-bench-'))
  const ours = await start({ dataDir })
  const players = await Promise.all(
    Array.from({ length: CONNECTIONS }, (_, index) => register(ours.url, index)),
  )
  const list = `${ours.url}${API}/levels/?lang=en&type=movie&access_token=`
  const bare = await start({ constant: await (await fetch(list + players[0])).text() })

  let count = 0
  const measure = async (name: string, server: Server, requests: Request[] = [{}]) => {
    const before = await server.work()
    const result = await autocannon({
      url: server.url,
      connections: CONNECTIONS,
      duration: seconds,
      requests,
    })
    const microseconds = Math.round((await server.work()) - before) / result.requests.total
    return {
      name,
      'per second': Math.round(result.requests.average),
      'p99 ms': result.latency.p99,
      // Steadier than the time on a busy machine.
      'processor µs': Number(microseconds.toFixed(1)),
      refused: result.non2xx + result.errors,
    }
  }
  const payments = (path: (player: string, id: number) => string) =>
    players.map(player => ({
      method: 'POST' as const,
      body: '{}',
      setupRequest: (request: Request) => {
        const id = ++count
        const headers = { 'content-type': 'application/json', 'x-request-id': String(id) }
        return { ...request, headers, path: `${API}${path(player, id)}&access_token=${player}` }
      },
    }))
  const answers = Array.from({ length: 10 }, (_, index) => {
    const picture = encodeURIComponent(`http://localhost/uploads/quiz/${101 + index}.jpg`)
    return `&q${index + 1}_image=${picture}&q${index + 1}_status=true`
  }).join('')
  const report = `&time_lost=40&status_level=won&count_ads=0&count_null_ads=0&hint1=&hint2=&hint3=${answers}`

  try {
    return [
      await measure('bare server, the same list', bare),
      await measure(
        'level lists',
        ours,
        players.map(player => ({ path: `${API}/levels/?lang=en&type=movie&access_token=${player}` })),
      ),
      await measure(
        'coin credits',
        ours,
        payments(() => '/add_coins/?lang=en&count_coins=20'),
      ),
      await measure(
        'level ends',
        ours,
        payments((_, id) => `/end_level/?lang=en&id_level=${1001 + (id % 40)}${report}`),
      ),
    ]
  } finally {
    await Promise.all([ours.stop(), bare.stop()])
    await rm(dataDir, { recursive: true, force: true })
  }
}

type Work = { dataDir: string } | { constant: string }

type Server = Awaited<ReturnType<typeof start>>

async function start(work: Work) {
  const worker = new Worker(new URL(import.meta.url), { workerData: work })
  const answer = <Kind>() =>
    new Promise<Kind>((resolve, reject) => worker.once('message', resolve).once('error', reject))
  return {
    url: await answer<string>(),
    /** Microseconds of processor time that the server has used. */
    work() {
      worker.postMessage('work')
      return answer<number>()
    },
    stop: () => worker.terminate(),
  }
}

async function serve(work: Work) {
  if ('dataDir' in work) return buildServer({ ...readSettings({}), dataDir: work.dataDir })
  const bare = Fastify()
  bare.get('/', async (_request, reply) => {
    reply.type('application/json; charset=utf-8')
    return work.constant
  })
  return bare
}

async function register(url: string, index: number) {
  const { clientId, clientSecret } = readSettings({})
  const query = new URLSearchParams({
    client_id: clientId,
    client_secret: clientSecret,
    udid: `bench ${index}`,
  })
  const { data } = (await (await fetch(`${url}${API}/token/?${query}`)).json()) as { data: TokenPair }
  return data.token
}

if (!isMainThread) {
  const server = await serve(workerData)
  parentPort?.on('message', () => {
    const { user, system } = process.threadCpuUsage()
    parentPort?.postMessage(user + system)
  })
  parentPort?.postMessage(await server.listen({ port: 0, host: '127.0.0.1' }))
} else if (import.meta.main) {
  console.table(await benchServer())
}
