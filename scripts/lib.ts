import { type SpawnOptions, spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Runs a command of the project and rejects when it fails. */
export function run(command: string, args: string[], options: SpawnOptions = {}): Promise<void> {
  return new Promise((resolve, reject) => {
    spawn(command, args, { cwd: root, stdio: 'inherit', ...options })
      .on('error', reject)
      .on('exit', (code, signal) =>
        code === 0
          ? resolve()
          : reject(new Error(`${command} ${args.join(' ')} ended with ${signal ?? code}`)),
      )
  })
}

/** Runs a talkative command, and repeats what it said only when it fails. */
function runQuietly(command: string, args: string[], options: SpawnOptions = {}): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, { cwd: root, ...options, stdio: ['ignore', 'pipe', 'pipe'] })
    let output = ''
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', text => {
        output += text
      })
    child.on('error', reject).on('close', (code, signal) => {
      if (code === 0) return resolve()
      console.error(output)
      reject(new Error(`${command} ${args.join(' ')} ended with ${signal ?? code}`))
    })
  })
}

/** Whether there is a process of this number. */
export function isRunning(id: number) {
  try {
    return process.kill(id, 0)
  } catch {
    return false
  }
}

/** Changes when a file below the given places is added, removed or written. */
export function fingerprint(places: string[]): string {
  const hash = createHash('sha1')
  for (const place of places) {
    const path = join(root, place)
    if (!existsSync(path)) continue
    const files = statSync(path).isDirectory()
      ? readdirSync(path, { recursive: true, withFileTypes: true })
          .filter(entry => entry.isFile())
          .map(entry => join(entry.parentPath, entry.name))
          .sort()
      : [path]
    for (const file of files) {
      const { size, mtimeMs } = statSync(file)
      hash.update(`${file} ${size} ${mtimeMs}\n`)
    }
  }
  return hash.digest('hex')
}

/** Bundles the app in `cwd` for one platform, without a word unless it fails. */
export const exportApp = (
  platform: string,
  folder: string,
  cwd = root,
  settings: Record<string, string> = {},
) =>
  runQuietly('expo', ['export', '--platform', platform, '--output-dir', folder], {
    cwd,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...settings },
  })
