import { globSync, readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { Entry } from './draw.ts'
import type { Family } from './family.ts'
import { imageFile } from './fileNames.ts'
import { hash, sourcesHasher, toolsHash } from './sources.ts'

export type Module = { url: string; path: string; sum: string; still?: string; focus?: number }

/** Every module that draws something, with the hash of its sources; `problems` gathers what cannot be drawn. */
export function listModules(root: URL, problems: string[]): Module[] {
  const art = new URL('art/', root)
  const find = (...patterns: string[]) =>
    globSync(patterns, { cwd: fileURLToPath(art) })
      .filter(path => !path.endsWith('.test.ts'))
      .sort()
  const films = readFilms(new URL('server/content/films/', root))
  const tools = toolsHash()
  const sourcesHash = sourcesHasher()
  const module = (path: string): Module => {
    const url = new URL(path, art).href
    return { url, path, sum: hash(tools, sourcesHash(url)) }
  }
  const stills = find('scenes/{movie,tv,mult}/*.ts').flatMap(path => {
    const alias = basename(path, '.ts')
    const film = films.get(alias)
    if (!film) problems.push(`art/${path}: no film in server/content/films has this alias`)
    return film ? { ...module(path), still: `uploads/quiz/${film.id}.jpg`, focus: film.focus } : []
  })
  return [...find('families/*.ts', '*/files/*.ts').map(module), ...stills]
}

type Film = { id: number; alias: string; focus?: number }
function readFilms(folder: URL): Map<string, Film> {
  const records = globSync('*.json', { cwd: fileURLToPath(folder) }).flatMap(name =>
    JSON.parse(readFileSync(new URL(name, folder), 'utf8')),
  ) as Film[]
  return new Map(records.map(film => [film.alias, film]))
}

/** The files that a module draws, by their path in `App/`. */
export async function listFiles({ url, path, sum, still }: Module): Promise<Record<string, Entry>> {
  if (still) return { [still]: { kind: 'still' } }
  const { default: content } = await import(`${url}?${sum}`) // a changed module is read again
  if (!content) throw new Error('no default export')
  if (path.includes('/files/'))
    return Object.fromEntries(Object.keys(content).map(name => [name, { kind: 'file', name }]))
  const folders: Record<keyof Family, (name: string) => string> = {
    images: key => `images/${imageFile(key)}`,
    genres: alias => `images/genres/${alias}.png`,
    animations: name => `lottie/${name}.png`,
    app: name => `app/${name}.png`,
  }
  return Object.fromEntries(
    (Object.keys(folders) as (keyof Family)[]).flatMap(kind =>
      Object.keys((content as Family)[kind] ?? {}).map(name => [folders[kind](name), { kind, name }]),
    ),
  )
}
