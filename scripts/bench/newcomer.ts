import { spawn } from 'node:child_process'
import { mkdir, rm } from 'node:fs/promises'
import { delimiter, join } from 'node:path'
import type { Browser } from 'playwright-core'
import { root, run } from '../lib.ts'
import { knowsStreet, PHONE } from './lib.ts'

const PORT = '8089'

/** A fresh clone of the last commit, on a machine that has never bundled or drawn anything. */
export async function benchNewcomer(browser: Browser, folder: string) {
  const clone = join(folder, 'clone')
  await run('git', ['clone', '--quiet', root, clone])
  const machine = async (name: string, path = ownPath()) => {
    await mkdir(join(folder, name))
    return { ...process.env, PORT, PATH: path, TMPDIR: join(folder, name) }
  }

  let began = performance.now()
  const seconds = () => ((performance.now() - began) / 1000).toFixed(1)
  const start = spawn('npm', ['start'], {
    cwd: clone,
    env: await machine('start'),
    detached: true,
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  try {
    const url = `http://localhost:${PORT}`
    while (!(await fetch(url).catch(() => undefined))) {
      if (start.exitCode !== null) throw new Error('The game did not start')
      await new Promise(resolve => setTimeout(resolve, 100))
    }
    const page = await browser.newPage({ viewport: PHONE })
    page.setDefaultTimeout(120_000)
    await page.addInitScript(kept => void Object.assign(localStorage, kept), knowsStreet)
    await page.goto(`${url}/?push=denied`)
    await page.getByRole('button', { name: 'Play', exact: true }).press('Enter')
    await page.getByRole('button', { name: 'Play, Level 1' }).click()
    await page.waitForFunction(() =>
      Array.from(document.images).some(
        ({ src, naturalWidth }) => /quiz\/\d+\.jpg$/.test(src) && naturalWidth,
      ),
    )
    console.log(`A newcomer sees the first level ${seconds()} s after "npm start"`)
    await page.close()
  } finally {
    if (start.exitCode === null) process.kill(-start.pid!, 'SIGTERM')
  }

  for (const place of ['App', '.cache']) await rm(join(clone, place), { recursive: true })
  const env = await machine('art', [join(clone, 'node_modules/.bin'), ownPath()].join(delimiter))
  for (const what of ['All pictures from nothing', 'Pictures when nothing has changed']) {
    began = performance.now()
    await run('node', ['art/workshop/main.ts'], { cwd: clone, env, stdio: ['ignore', 'ignore', 'inherit'] })
    console.log(`${what}: ${seconds()} s`)
  }
}

/** Without the programs of this project's packages. */
const ownPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .filter(place => !place.includes('node_modules'))
    .join(delimiter)
