import { buildServer } from './app.ts'
import { readSettings } from './settings.ts'

const settings = readSettings()
const server = await buildServer(settings)
console.log(`Nortavel's back end listens at ${await server.listen({ port: settings.port, host: '::' })}`)

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => server.close().then(() => process.exit(0)))
}
