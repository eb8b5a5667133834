import { mkdirSync, renameSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

/** A reader never meets half a file, also while two runs overlap. */
export function write(file: URL, data: string | Uint8Array) {
  const target = fileURLToPath(file)
  mkdirSync(new URL('.', file), { recursive: true })
  writeFileSync(`${target}.${process.pid}`, data)
  renameSync(`${target}.${process.pid}`, target)
}
