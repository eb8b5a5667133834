import { readContent } from '../quiz/content.ts'
import { readSettings } from '../settings.ts'

// Names every fault of the content with file and line, for editors and for the build.
const { films, problems } = readContent(readSettings().contentDir)
for (const problem of problems) console.error(problem)
console.log(
  `${films.length} films, ${films.filter(film => film.scene).length} of them with a picture to guess`,
)
if (problems.length) process.exitCode = 1
