import { existsSync, readFileSync, rmSync } from 'node:fs'
import { genres, imageKeys } from '../../src/resources/imageKeys.ts'
import { callCrew } from './crew.ts'
import type { Entry, Job } from './draw.ts'
import { copiesOf } from './fileNames.ts'
import { copyFonts } from './fonts.ts'
import { isInMap, listFiles, listModules } from './plan.ts'
import { write } from './write.ts'

/**
 * What the last runs left in `App/`: for each module its sources' hash, and its files with the hash of their drawing. A
 * module whose files are not all drawn has no hash yet.
 */
type State = Record<string, { sum: string; files: Files }>
type Files = Record<string, { entry: Entry; sum?: string }>

export type Result = {
  drawn: number
  /** All files by their module's path in `art/`. */
  files: Record<string, [file: string, entry: Entry][]>
  /** Keys of the image map that have a picture. */
  keys: Set<string>
  problems: string[]
}

/** Its promise tells whether the file is there. */
type Task = Job & PromiseWithResolvers<boolean> & { path: string }

/** What the server hands out picture by picture; all the rest is part of the game's bundle. */
const isServed = (file: string) => /^(uploads|lottie)\//.test(file)
const withCopies = (file: string) => [file, ...Object.values(copiesOf(file))]

/** Draws what changed since the last run in the project at `root`; with `only`, in modules whose path has such a word. */
export const drawChanged = async (root: URL, only: string[] = []): Promise<Result> =>
  (await openWorkshop(root, only)).done

/**
 * Begins to draw. Who plays meanwhile gets the pictures in the order in which players meet them; what the bundle does not
 * hold gives way to everything else that the machine does.
 */
export async function openWorkshop(root: URL, only: string[] = [], { meanwhile = false } = {}) {
  const app = new URL('App/', root)
  copyFonts(app)
  const memory = new URL('.cache/art.json', root)
  const problems: string[] = []
  const before: State = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {}
  const after: State = {}
  const tasks: Task[] = []

  for (const module of listModules(root, problems)) {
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
        const own = Object.entries(await listFiles(module)).map(([file, entry]): Task => {
          const known = old?.files[file]?.sum
          files[file] = { entry, sum: known }
          return { path, module: url, sources: sum, file, entry, before: known, ...Promise.withResolvers() }
        })
        tasks.push(...own)
        after[path] = { sum: '', files }
        Promise.all(own.map(({ promise }) => promise)).then(all => {
          if (all.every(Boolean)) after[path].sum = sum
        })
      } catch (error) {
        if (old) after[path] = old
        problems.push(`art/${path}: ${(error as Error).stack}`)
      }
  }

  tidy(before, after, app)

  const ofBundle = tasks.filter(({ file }) => !isServed(file))
  const served = tasks.filter(({ file }) => isServed(file))
  // What players meet last takes longest: drawn first, it lets the workers finish together.
  const queue = meanwhile ? [...ofBundle, ...served] : [...served.toReversed(), ...ofBundle]
  const coming = new Map(tasks.map(task => [task.file, task]))
  let [drawn, saved] = [0, 0]
  const save = () => {
    write(memory, JSON.stringify(after))
    saved = Date.now()
  }

  const crew = callCrew(queue, app, ({ path, file, resolve }, { sum, isNew, error }) => {
    if (error) problems.push(`art/${path}, ${file}: ${error}`)
    else after[path].files[file].sum = sum
    if (isNew) drawn++
    coming.delete(file)
    resolve(!error)
    // Whoever stops half-way goes on from there.
    if (Date.now() - saved > 2000) save()
  })

  const bundled = Promise.all(ofBundle.map(({ promise }) => promise)).then(() => {
    if (meanwhile) crew.stepAside()
    const pictures = claimFiles(after, app, problems)
    writeImageMap(pictures, app)
    return pictures
  })

  const done = crew.done.then(async (): Promise<Result> => {
    const pictures = await bundled
    save()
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
  })

  return {
    /** All that the game's bundle holds is drawn. */
    bundled,
    done,
    /** Files that are still to come. */
    coming: () => [...coming.keys()].flatMap(withCopies),
    /** Draws a file next if it is still to come, and waits for it. */
    async finish(file: string) {
      const task = coming.get(file) ?? coming.get(file.replace(/f?(\d+)s?\.jpg$/, '$1.jpg'))
      const place = task ? queue.indexOf(task) : -1
      if (place > 0) queue.unshift(...queue.splice(place, 1))
      await task?.promise
    },
  }
}

/** Deletes files that no module draws any more. */
function tidy(before: State, after: State, app: URL) {
  const filesOf = (state: State) => Object.values(state).flatMap(({ files }) => Object.keys(files))
  const kept = new Set(filesOf(after))
  for (const file of filesOf(before))
    if (!kept.has(file)) for (const old of withCopies(file)) rmSync(new URL(old, app), { force: true })
}

/** The image map's entries: keys and genres with their files. */
function claimFiles(state: State, app: URL, problems: string[]): Map<string, string> {
  const owners = new Map<string, string>()
  const found = new Map<string, string>()
  /** Where two keys have the same picture, the game takes along one of the files. */
  const first = new Map<string, string>()
  const known = new Set([...Object.values(imageKeys).flat(), ...genres.map(alias => `genres/${alias}`)])
  for (const [path, { files }] of Object.entries(state))
    for (const [file, { entry, sum }] of Object.entries(files)) {
      if (owners.has(file)) problems.push(`${file} is drawn by art/${owners.get(file)} and by art/${path}`)
      owners.set(file, path)
      if (!isInMap(entry) || !existsSync(new URL(file, app))) continue
      const key = entry.kind === 'genres' ? `genres/${entry.name}` : entry.name
      const drawing = sum ?? file
      if (!first.has(drawing)) first.set(drawing, file)
      if (known.has(key)) found.set(key, first.get(drawing)!)
      else problems.push(`art/${path}: the game asks for no picture named ${entry.name}`)
    }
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
  write(file, text)
}
