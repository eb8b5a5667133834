// Runs a command beside a PostgreSQL of its own, whose address it finds in TEST_DATABASE_URL:
// `node scripts/withPostgres.ts node --test "server/**/*.test.ts"`.
import { execFileSync, spawn } from 'node:child_process'
import { chownSync, mkdtempSync, readdirSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** Debian keeps the programs apart, one folder for each version. */
function programs() {
  const versions = '/usr/lib/postgresql'
  try {
    const newest = readdirSync(versions).sort((a, b) => Number(b) - Number(a))[0]
    return join(versions, newest, 'bin')
  } catch {
    return execFileSync('pg_config', ['--bindir'], { encoding: 'utf8' }).trim()
  }
}

// PostgreSQL refuses to run as root; its package brings a user along.
const idOf = (flag: string) => Number(execFileSync('id', [flag, 'postgres'], { encoding: 'utf8' }))
const user = process.getuid?.() === 0 ? { uid: idOf('-u'), gid: idOf('-g') } : {}
const bin = programs()
const folder = mkdtempSync(join(tmpdir(), 'nortavel-postgres-'))
if (user.uid) chownSync(folder, user.uid, user.gid)
const data = join(folder, 'data')

const control = (program: string, ...args: string[]) =>
  execFileSync(join(bin, program), args, { ...user, cwd: folder, stdio: ['ignore', 'ignore', 'inherit'] })

let code = 1
try {
  control(
    'initdb',
    '--pgdata',
    data,
    '--username',
    'postgres',
    '--auth',
    'trust',
    '--encoding',
    'UTF8',
    '--no-sync',
  )
  // Reached through a socket in the folder alone, so that no port can be taken.
  const options = `-c listen_addresses='' -k ${folder} -c fsync=off -c max_connections=200`
  control('pg_ctl', 'start', '--wait', '--pgdata', data, '--log', join(folder, 'log'), '--options', options)
  const address = `postgresql://postgres@${encodeURIComponent(folder)}/postgres`

  const [command, ...args] = process.argv.slice(2)
  const child = spawn(command, args, {
    stdio: 'inherit',
    env: { ...process.env, TEST_DATABASE_URL: address },
  })
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => child.kill(signal))
  code = await new Promise<number>((resolve, reject) =>
    child.on('error', reject).on('exit', status => resolve(status ?? 1)),
  )
} finally {
  try {
    control('pg_ctl', 'stop', '--wait', '--mode', 'immediate', '--pgdata', data)
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
process.exitCode = code
