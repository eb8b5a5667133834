import { spawn } from 'node:child_process'
import { draw } from './bundle.ts'
import { root } from './lib.ts'

const port = process.env.PORT ?? '8080'
const gamePort = String(Number(port) + 1)

await draw().catch(() => {})
const children = [
  spawn('node', ['--watch', 'server/main.ts'], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, PORT: port },
  }),
  spawn('expo', ['start', '--web', '--port', gamePort], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      BROWSER: 'none',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL ?? `http://localhost:${port}`,
    },
  }),
]
console.log(
  `The game reloads on save at http://localhost:${gamePort}, its back end at http://localhost:${port}.`,
)

const stop = () => {
  for (const child of children) child.kill()
}
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stop)
// Neither is of use without the other.
for (const child of children)
  child.on('exit', code => {
    process.exitCode ||= code ?? 0
    stop()
  })
