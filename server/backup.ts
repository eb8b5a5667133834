import { statSync } from 'node:fs'
import { resolve } from 'node:path'
import { sql } from 'kysely'
import { attempt } from './attempt.ts'
import { readDatabase } from './database/openDatabase.ts'
import { readSettings } from './settings.ts'

// Copies the SQLite file as it is at one moment, also while the server runs.
await attempt(async () => {
  const settings = readSettings()
  const [name] = process.argv.slice(2)
  if (settings.databaseUrl) throw new Error('PostgreSQL is backed up with its own pg_dump.')
  if (!name) throw new Error('Say where the copy goes: npm run backup -- copy.sqlite')
  const copy = resolve(name)
  if (statSync(copy, { throwIfNoEntry: false })?.size)
    throw new Error(`${copy} is there already. Choose another name.`)
  const db = readDatabase(settings)
  await sql`vacuum into ${copy}`.execute(db).finally(() => db.destroy())
  console.log(`${copy} holds the database now.`)
})
