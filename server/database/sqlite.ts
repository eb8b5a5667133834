import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import { DatabaseSync, type SQLInputValue } from 'node:sqlite'
import type { SqliteDatabase, SqliteStatement } from 'kysely'

/** Node's own SQLite in the shape that the query layer expects. */
export function openSqlite(file: string): SqliteDatabase {
  mkdirSync(dirname(file), { recursive: true })
  const database = new DatabaseSync(file)
  // With the write-ahead log a commit has reached the operating system when it returns, so it survives
  // the end of this process without a wait for the disk.
  database.exec('pragma journal_mode = wal; pragma synchronous = normal; pragma busy_timeout = 5000')

  // The server's queries are few and fixed, so each is prepared once.
  const statements = new Map<string, SqliteStatement>()
  return {
    get inTransaction() {
      return database.isTransaction
    },
    prepare(sql) {
      let statement = statements.get(sql)
      if (!statement) {
        // A transaction that starts with a read could not write after another process has written.
        statement = prepare(database, sql === 'begin' ? 'begin immediate' : sql)
        statements.set(sql, statement)
      }
      return statement
    },
    close: () => database.close(),
  }
}

function prepare(database: DatabaseSync, sql: string): SqliteStatement {
  const statement = database.prepare(sql)
  return {
    reader: statement.columns().length > 0,
    all: parameters => statement.all(...(parameters as SQLInputValue[])),
    run: parameters => statement.run(...(parameters as SQLInputValue[])),
    iterate: parameters => statement.iterate(...(parameters as SQLInputValue[])),
  }
}
