import { createHash } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'

export const hash = (...parts: (string | Uint8Array)[]) => {
  const sum = createHash('sha1')
  for (const part of parts) sum.update(part).update('\0')
  return sum.digest('hex').slice(0, 16)
}

type Source = { sum: string; imports: string[] }
function read(file: string): Source {
  // A file that is missing is reported when its module is loaded.
  const text = existsSync(new URL(file)) ? readFileSync(new URL(file), 'utf8') : ''
  if (!file.endsWith('.ts')) return { sum: hash(text), imports: [] }
  const code = text.replace(DRAWS_NOTHING, '').trim()
  const imports = code.matchAll(/(?:from|import)\s*\(?\s*'(\.[^']+)'/g)
  return { sum: hash(code), imports: Array.from(imports, ([, path]) => new URL(path, file).href) }
}

/** Imported types, and comments: whole blocks, and what follows a space and `//`. */
const DRAWS_NOTHING = /(?:^|\s+)(?:import type [^']*'.*'|\/\*(?:[^*]|\*(?!\/))*\*\/|\/\/(?: .*)?)$/gm

/** Changes when the way of making files from drawings does. */
export const toolsHash = () =>
  hash(...['encode.ts', '../kit/render.ts'].map(path => read(new URL(path, import.meta.url).href).sum))

/** Gives each module a hash that changes when it or anything that it imports from this project changes. */
export function sourcesHasher(): (module: string) => string {
  const sources = new Map<string, Source>()
  const source = (file: string) => {
    const known = sources.get(file) ?? read(file)
    sources.set(file, known)
    return known
  }
  return module => {
    const all = new Set([module])
    for (const file of all) for (const imported of source(file).imports) all.add(imported)
    return hash(...[...all].sort().map(file => source(file).sum))
  }
}
