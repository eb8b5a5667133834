import { execFileSync, spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

function find(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const places = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name)))
  return places.find(path => {
    try {
      accessSync(path, constants.X_OK)
      return true
    } catch {
      return false
    }
  })
}

/** The path of a Chromium to test with; installs one when the machine has none. `CHROMIUM` names another. */
export function chromium(): string {
  const present = find()
  if (present) return present
  console.log('Installing a browser to test with…')
  if (process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' })
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: ['ignore', 'ignore', 'inherit'] })
    const installed = find()
    if (installed) return installed
  }
  execFileSync('playwright-core', ['install', 'chromium'], { stdio: 'inherit' })
  return execFileSync(
    'node',
    ['-e', "import('playwright-core').then(p=>console.log(p.chromium.executablePath()))"],
    {
      encoding: 'utf8',
    },
  ).trim()
}
