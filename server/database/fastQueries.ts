import type { CompiledQuery } from 'kysely'

/** What a transaction does once it has read: more queries, and the result when they have held. */
export type Decision<Result> = { writes: CompiledQuery[]; result: Result }

/** The frequent queries, prepared once and run as directly as the database allows. */
export type FastQueries = {
  read<Row>(query: CompiledQuery<Row>): Row[] | Promise<Row[]>
  /** Reads, decides and writes as one step that no other request can come between. */
  transact<A, B, Result>(
    reads: [CompiledQuery<A>, CompiledQuery<B>],
    decide: (a: A[], b: B[]) => Decision<Result>,
  ): Result | Promise<Result>
}
