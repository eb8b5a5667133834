// Measures the game, or what is named: `npm run bench -- screen frames`.
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium as launcher } from 'playwright-core'
import { buildServer } from '../server/app.ts'
import { benchServer } from '../server/bench.ts'
import { readSettings } from '../server/settings.ts'
import { benchFirstScreen } from './bench/firstScreen.ts'
import { benchFrames } from './bench/frames.ts'
import { benchMemory } from './bench/memory.ts'
import { benchNewcomer } from './bench/newcomer.ts'
import { buildPage } from './buildPage.ts'
import { bundle, compress, draw } from './bundle.ts'
import { chromium } from './chromium.ts'
import { root } from './lib.ts'

const folder = await mkdtemp(join(tmpdir(), 'nortavel-bench-'))
const browser = await launcher.launch({ executablePath: chromium() })
const ends: (() => Promise<unknown>)[] = [
  () => browser.close(),
  () => rm(folder, { recursive: true, force: true }),
]

async function game() {
  await draw().catch(() => {})
  await bundle('web')
  return join(root, 'build/web')
}

async function page(name: 'empty' | 'animations') {
  const output = join(folder, name)
  await buildPage(name, output)
  await compress(output)
  return output
}

async function serve(webDir: string) {
  const dataDir = await mkdtemp(join(folder, 'data-'))
  const server = await buildServer({ ...readSettings(), webDir, dataDir })
  ends.unshift(() => server.close())
  return server.listen({ port: 0, host: '127.0.0.1' })
}

const parts: Record<string, () => Promise<unknown>> = {
  screen: async () => benchFirstScreen(browser, serve, await game(), await page('empty')),
  frames: async () => benchFrames(browser, serve, await game(), await page('animations')),
  memory: async () => benchMemory(browser, serve, await game()),
  server: async () => console.table(await benchServer()),
  start: () => benchNewcomer(browser, folder),
}

const asked = process.argv.slice(2)
try {
  for (const [name, measure] of Object.entries(parts))
    if (!asked.length || asked.includes(name)) await measure()
} finally {
  for (const end of ends) await end()
}
