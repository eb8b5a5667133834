import { type ColumnType, type Generated, type Kysely, sql } from 'kysely'
import type { Migration } from 'kysely/migration'
import type { AgeBand, Sex } from '../../src/core/protocol.ts'

/** Times are milliseconds since the epoch. */
export type Tables = {
  players: {
    id: Generated<number>
    /** Digest of the device's id: whoever knows the id itself is that player. */
    device_key: ColumnType<string, string, never>
    coins: number
    lifes: number
    /** When the wait for the next life began; null while the lives are full. */
    lifes_since: number | null
    sex: Sex | null
    age: AgeBand | null
    /** One digit per level number: the stars won, 0 for a level not won. */
    movie_stars: string
    tv_stars: string
    mult_stars: string
    /** Ids of the levels whose questions went out and whose end was not reported yet, as " 1007 2003". */
    attempts: string
    /** 1 for players whose films category plays the actors quiz. */
    actors_quiz: number
    /** JSON texts, as last reported. */
    device: string | null
    cinemas: string | null
    /** How many requests have got an answer that is kept. */
    answered: Generated<number>
  }
  /** What a change answered, for the repeats of its request. A new one takes the place of the player's oldest. */
  answers: { player_id: number; place: number; request: string; answer: string }
  social_accounts: { account: string; player_id: number }
  /** `request` names the request apart from all others of the player; null when the game gave it no name. */
  reports: { player_id: number; kind: string; content: string; created_at: number; request: string | null }
}

/** So many answers are kept for each player, for however long: one that was lost is asked for again before others. */
export const KEPT_ANSWERS = 200

export const migrations = (dialect: 'sqlite' | 'postgres'): Record<string, Migration> => ({
  '001 players': {
    async up(db: Kysely<unknown>) {
      const id =
        dialect === 'sqlite'
          ? 'integer primary key autoincrement'
          : 'integer generated always as identity primary key'
      await sql`create table players (
        id ${sql.raw(id)},
        device_key text not null unique,
        coins integer not null,
        lifes integer not null,
        lifes_since bigint,
        sex text,
        age text,
        movie_stars text not null,
        tv_stars text not null,
        mult_stars text not null,
        attempts text not null,
        actors_quiz integer not null,
        device text,
        cinemas text
      )`.execute(db)
      await sql`create table answers (
        player_id integer not null references players (id),
        request text not null,
        answer text not null,
        expires_at bigint not null,
        primary key (player_id, request)
      )`.execute(db)
      await sql`create index answers_expire on answers (expires_at)`.execute(db)
      await sql`create table social_accounts (
        account text primary key,
        player_id integer not null references players (id)
      )`.execute(db)
      await sql`create table reports (
        player_id integer not null references players (id),
        kind text not null,
        content text not null,
        created_at bigint not null
      )`.execute(db)
      await sql`create index reports_by_kind on reports (kind, created_at)`.execute(db)
    },
  },
  '002 answers stay': {
    async up(db: Kysely<unknown>) {
      await sql`create table kept_answers (
        player_id integer not null references players (id),
        place integer not null,
        request text not null,
        answer text not null,
        primary key (player_id, place)
      )`.execute(db)
      await sql`insert into kept_answers
        select player_id, row_number() over (partition by player_id order by age desc) - 1, request, answer
        from (
          select *, row_number() over (partition by player_id order by expires_at desc) as age from answers
        ) as aged
        where age <= ${KEPT_ANSWERS}`.execute(db)
      await sql`drop table answers`.execute(db)
      await sql`alter table kept_answers rename to answers`.execute(db)
      await sql`create unique index answers_by_request on answers (player_id, request)`.execute(db)
      await sql`alter table players add column answered integer not null default 0`.execute(db)
      await sql`update players
        set answered = (select count(*) from answers where player_id = players.id)`.execute(db)

      await sql`create index accounts_by_player on social_accounts (player_id)`.execute(db)
      await sql`create index letters_by_player on reports (player_id, created_at)
        where kind = 'support'`.execute(db)
    },
  },
  '003 reports count once': {
    async up(db: Kysely<unknown>) {
      await sql`alter table reports add column request text`.execute(db)
      await sql`create unique index reports_by_request on reports (player_id, request)`.execute(db)
    },
  },
})
