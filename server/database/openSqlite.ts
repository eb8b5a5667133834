import { existsSync, mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import { DatabaseSync, type SQLInputValue } from 'node:sqlite'
import type { CompiledQuery, SqliteDatabase, SqliteStatement } from 'kysely'
import type { FastQueries } from './fastQueries.ts'

/** Milliseconds for others to let go of a file, such as a server that is just ending. */
const PATIENCE = 5000

/**
 * Node's own SQLite in the shape that the query layer expects, with a way around that layer for the
 * frequent queries: they run at once, so nothing else can happen on the connection in between.
 */
export function openSqlite(file: string, { toRead = false } = {}) {
  if (toRead && !existsSync(file))
    throw new Error(`There is no ${file} yet: the server makes it when it starts.`)
  const claim = toRead ? undefined : claimFile(file)
  const database = new DatabaseSync(file, { readOnly: toRead, timeout: PATIENCE })
  // With the write-ahead log a commit has reached the operating system when it returns, so it survives
  // the end of this process without a wait for the disk.
  if (!toRead) database.exec('pragma journal_mode = wal; pragma synchronous = normal')

  // The server's queries are few and fixed, so each is prepared once.
  const statements = new Map<string, SqliteStatement>()
  function prepare(sql: string) {
    const known = statements.get(sql)
    if (known) return known
    const statement = database.prepare(sql)
    const adapted: SqliteStatement = {
      reader: statement.columns().length > 0,
      all: parameters => statement.all(...(parameters as SQLInputValue[])),
      run: parameters => statement.run(...(parameters as SQLInputValue[])),
      iterate: parameters => statement.iterate(...(parameters as SQLInputValue[])),
    }
    statements.set(sql, adapted)
    return adapted
  }
  const query = <Row>({ sql, parameters }: CompiledQuery<Row>) => prepare(sql).all(parameters) as Row[]

  const transact: FastQueries['transact'] = ([one, other], decide) => {
    prepare('begin').run([])
    try {
      const { writes, result } = decide(query(one), query(other))
      for (const { sql, parameters } of writes) prepare(sql).run(parameters)
      prepare('commit').run([])
      return result
    } catch (error) {
      if (database.isTransaction) prepare('rollback').run([])
      throw error
    }
  }

  return {
    query,
    transact,
    // From here on as the query layer wants it.
    get inTransaction() {
      return database.isTransaction
    },
    prepare,
    close() {
      database.close()
      claim?.close()
    },
  } satisfies SqliteDatabase & Record<string, unknown>
}

/**
 * A file has one server, which holds its players in memory; anybody may read it meanwhile. The claim is a lock on a file
 * beside it, which ends with this process, however that ends.
 */
function claimFile(file: string) {
  mkdirSync(dirname(file), { recursive: true })
  const claim = new DatabaseSync(`${file}-server`, { timeout: PATIENCE })
  try {
    claim.exec('begin exclusive')
    return claim
  } catch (error) {
    claim.close()
    if (!/locked/.test((error as Error).message)) throw error
    throw new Error(`Another server uses ${file}. Stop it, or give this one a DATA_DIR of its own.`)
  }
}
