import { resolve } from 'node:path'
import { sql } from 'kysely'
import { readDatabase } from './database/openDatabase.ts'
import { readSettings } from './settings.ts'

// Copies the SQLite file as it is at one moment, also while the server runs.
const settings = readSettings()
const [copy] = process.argv.slice(2)
if (settings.databaseUrl) throw new Error('PostgreSQL is backed up with its own pg_dump.')
if (!copy) throw new Error('Say where the copy goes: npm run backup -- copy.sqlite')
const db = readDatabase(settings)
await sql`vacuum into ${resolve(copy)}`.execute(db)
await db.destroy()
console.log(`${resolve(copy)} holds the database now.`)
