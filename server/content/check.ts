import { readFileSync } from 'node:fs'
import { remoteConfigKeys } from '../../src/core/remoteConfigKeys.ts'
import { readContent } from '../quiz/content.ts'
import { readSettings } from '../settings.ts'

// Names every fault of the content with file and line, for editors and for the build.
const { contentDir, remoteConfig } = readSettings()
const { films, problems } = readContent(contentDir)
const switches: object = JSON.parse(readFileSync(remoteConfig, 'utf8'))
const missing = remoteConfigKeys.filter(key => !(key in switches))
if (missing.length)
  problems.push(`${remoteConfig} lacks ${missing.join(', ')}: games take none of its values`)
for (const problem of problems) console.error(problem)
console.log(
  `${films.length} films, ${films.filter(film => film.scene).length} of them with a picture to guess`,
)
if (problems.length) process.exitCode = 1
