import { fork } from 'node:child_process'
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { genres, imageKeys } from '../../src/resources/imageKeys.ts'
import type { Done, Entry, Job } from './draw.ts'
import { listFiles, listModules, type Module } from './plan.ts'
import { cutPoster, posterOf } from './posters.ts'

/**
 * What the last run left in `App/`: for each module its sources' hash, its files with the hash of their drawing, and for
 * stills what their poster was cut from.
 */
type State = Record<string, { sum: string; files: Files; poster?: string }>
type Files = Record<string, { entry: Entry; sum?: string }>

export type Result = {
  drawn: number
  /** All files by their module's path in `art/`. */
  files: Record<string, [file: string, entry: Entry][]>
  /** Keys of the image map that have a picture. */
  keys: Set<string>
  problems: string[]
}

/** Draws what changed since the last run in the project at `root`; with `only`, in modules whose path has such a word. */
export async function drawChanged(root: URL, only: string[] = []): Promise<Result> {
  const app = new URL('App/', root)
  const memory = new URL('.cache/art.json', root)
  const problems: string[] = []
  const before: State = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {}
  const after: State = {}
  const jobs: Job[] = []

  const modules = listModules(root, problems)
  for (const module of modules) {
    const { url, path, sum } = module
    const old = before[path]
    const chosen = !only.length || only.some(word => path.includes(word))
    if (
      old &&
      (!chosen || (old.sum === sum && Object.keys(old.files).every(file => existsSync(new URL(file, app)))))
    )
      after[path] = old
    else if (chosen)
      try {
        const files: Files = {}
        for (const [file, entry] of Object.entries(await listFiles(module))) {
          const known = old?.files[file]?.sum
          files[file] = { entry, sum: known }
          jobs.push({ module: url, file, entry, before: known })
        }
        after[path] = { sum, files, poster: old?.poster }
      } catch (error) {
        if (old) after[path] = old
        problems.push(`art/${path}: ${(error as Error).stack}`)
      }
  }

  const drawn = await draw(jobs, modules, after, app, problems)
  await cutPosters(modules, after, app)
  const pictures = claimFiles(before, after, app, problems)
  writeImageMap(pictures, app)
  mkdirSync(new URL('.', memory), { recursive: true })
  writeFileSync(memory, JSON.stringify(after))
  return {
    drawn,
    keys: new Set(pictures.keys()),
    problems,
    files: Object.fromEntries(
      Object.entries(after).map(([path, { files }]) => [
        path,
        Object.entries(files).map(([file, { entry }]) => [file, entry]),
      ]),
    ),
  }
}

/** Shares the jobs out among one process for each core, and gives the number of files that were made anew. */
async function draw(queue: Job[], modules: Module[], state: State, app: URL, problems: string[]) {
  const paths = new Map(modules.map(({ url, path }) => [url, path]))
  let count = 0
  const worker = () =>
    new Promise<void>(resolve => {
      const helper = fork(new URL('draw.ts', import.meta.url), [app.href])
      let job: Job | undefined
      const next = () => {
        job = queue.shift()
        if (job) helper.send(job)
        else helper.disconnect()
      }
      const fail = (reason: string) => {
        const path = paths.get(job!.module)!
        state[path].sum = '' // drawn again in the next run
        problems.push(`art/${path}, ${job!.file}: ${reason}`)
      }
      helper.on('message', ({ file, sum, drawn, error }: Done) => {
        if (error) fail(error)
        else state[paths.get(job!.module)!].files[file].sum = sum
        if (drawn) count++
        next()
      })
      helper.on('exit', (code, signal) => {
        const broken = code !== 0 || signal
        if (broken) fail('the renderer gave up; is a blur or another filter outside the picture?')
        resolve(broken ? worker() : undefined)
      })
      next()
    })
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), queue.length) }, worker))
  return count
}

async function cutPosters(modules: Module[], state: State, app: URL) {
  await Promise.all(
    modules.map(async ({ path, still, focus = 50 }) => {
      const drawing = still && state[path]?.files[still]?.sum
      if (!drawing) return
      const origin = `${drawing} ${focus}`
      if (state[path].poster === origin && existsSync(new URL(posterOf(still), app))) return
      if (await cutPoster({ still, focus }, app)) state[path].poster = origin
    }),
  )
}

/** Deletes files that no module draws any more, and gives the image map's entries: keys and genres with their files. */
function claimFiles(before: State, after: State, app: URL, problems: string[]): Map<string, string> {
  const owners = new Map<string, string>()
  const found = new Map<string, string>()
  const known = new Set([...Object.values(imageKeys).flat(), ...genres.map(alias => `genres/${alias}`)])
  for (const [path, { files }] of Object.entries(after))
    for (const [file, { entry }] of Object.entries(files)) {
      if (owners.has(file)) problems.push(`${file} is drawn by art/${owners.get(file)} and by art/${path}`)
      owners.set(file, path)
      if ((entry.kind !== 'images' && entry.kind !== 'genres') || !existsSync(new URL(file, app))) continue
      const key = entry.kind === 'genres' ? `genres/${entry.name}` : entry.name
      if (known.has(key)) found.set(key, file)
      else problems.push(`art/${path}: the game asks for no picture named ${entry.name}`)
    }
  for (const { files } of Object.values(before))
    for (const file of Object.keys(files))
      if (!owners.has(file))
        for (const old of [file, file.replace('.jpg', 's.jpg'), posterOf(file)])
          rmSync(new URL(old, app), { force: true })
  return found
}

/** The bundler finds pictures through calls of `require` that spell the path out. None is made before it is needed. */
function writeImageMap(pictures: Map<string, string>, app: URL) {
  const table = (names: readonly string[], prefix = '') =>
    names
      .filter(name => pictures.has(prefix + name))
      .map(name => `get ${name}() { return require('./${pictures.get(prefix + name)}') },\n`)
      .join('')
  const text =
    '// Written by the picture workshop.\n' +
    `export const images = {\n${table(Object.values(imageKeys).flat())}genresIcons: {\n${table(genres, 'genres/')}} }\n`
  const file = new URL('images.ts', app)
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return // the bundler watches the file
  mkdirSync(app, { recursive: true })
  writeFileSync(file, text)
}
