// Draws what changed since the last run into `App/` and rewrites the image map. See art/README.md.
import { parseArgs } from 'node:util'
import { imageKeys } from '../../src/resources/imageKeys.ts'
import { writeSheets } from './sheet.ts'
import { drawChanged } from './workshop.ts'

const { values: options, positionals: only } = parseArgs({
  allowPositionals: true,
  options: { missing: { type: 'boolean' }, sheet: { type: 'string', multiple: true } },
})
const root = new URL('../../', import.meta.url)
const started = performance.now()
const { drawn, files, keys, problems } = await drawChanged(root, only)
const seconds = ((performance.now() - started) / 1000).toFixed(1)
console.log(`art: ${drawn} drawn, ${Object.values(files).flat().length} in all, ${seconds} s`)

if (options.missing)
  for (const [feature, wanted] of Object.entries(imageKeys)) {
    const missing = wanted.filter(key => !keys.has(key))
    if (missing.length)
      console.log(`\n${feature}: ${missing.length} of ${wanted.length} missing\n${missing.join(' ')}`)
  }
for (const name of options.sheet ?? [])
  writeSheets(
    name,
    Object.entries(files).flatMap(([path, list]) => (path.includes(name) ? list : [])),
    root,
  )
for (const problem of problems) console.error(problem)
process.exitCode = problems.length ? 1 : 0
