import type { AddressInfo } from 'node:net'
import { buildServer } from './app.ts'
import type { Settings } from './settings.ts'

/** Runs the back end until the process is told to end. */
export async function serve(settings: Settings) {
  const server = await buildServer(settings)
  // Phones nearby may play too; not every machine speaks IPv6.
  await server.listen({ port: settings.port, host: '::' }).catch(error => {
    if (error.code === 'EADDRINUSE') throw error
    return server.listen({ port: settings.port, host: '0.0.0.0' })
  })
  const { port } = server.server.address() as AddressInfo
  console.log(`Nortavel is at http://localhost:${port}`)

  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().then(() => process.exit(0)))
  }
}
