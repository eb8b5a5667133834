import type { FastifyInstance, FastifyRequest } from 'fastify'
import { starsFor } from '../../src/core/agreedRules.ts'
import type { ActorsLevelEndReport, LevelOutcome, LevelStars } from '../../src/core/protocol.ts'
import { lifeRecord, takeLife } from '../player/lives.ts'
import type { Rule } from '../player/playerStore.ts'
import { withStars } from '../player/withStars.ts'
import { Refusal } from '../Refusal.ts'
import type { Services } from '../services.ts'
import {
  cinemaType,
  hostOf,
  type Lang,
  languageOf,
  levelId,
  type OfType,
  oneOf,
  query,
  requestName,
  text,
  whole,
} from './input.ts'

type OfLevel = Lang & { id_level: number }

const questionId = { type: 'string', pattern: '^\\d{0,12}$' }
const report = {
  id_level: levelId,
  status_level: oneOf('won', 'lose'),
}
// Nothing here depends on them, and a report must not fail for their sake.
const reportExtras = {
  time_lost: text(),
  hint1: questionId,
  hint2: questionId,
  hint3: questionId,
}
const address = text(2000)

export function quizRoutes(app: FastifyInstance, { settings, players, book }: Services) {
  app.get<{ Querystring: OfType }>(
    '/levels/',
    { schema: query({ type: cinemaType }) },
    async ({ query, bearer }) => {
      const now = Date.now()
      const player = await players.read(bearer, now)
      const levels = book.list(query.type, languageOf(query), player[`${query.type}_stars`])
      const user = JSON.stringify({ lifes: lifeRecord(player, now, players.period), coins: player.coins })
      return `{"data":{"levels":${levels},"user":${user}}}`
    },
  )

  app.get<{ Querystring: Lang }>(
    '/levels_actors/',
    { schema: query({ type: oneOf('movie') }) },
    async ({ query, bearer }) => {
      const player = await players.read(bearer)
      const levels = player.actors_quiz ? book.list('actors', languageOf(query), player.movie_stars) : '[]'
      return `{"data":{"levels":${levels}}}`
    },
  )

  app.post<{ Querystring: OfLevel }>('/levels/', { schema: query({ id_level: levelId }) }, openLevel)
  app.get<{ Querystring: OfLevel }>(
    '/one_levels_actors/',
    { schema: query({ id_level: levelId }) },
    openLevel,
  )

  /** Answers the questions and opens an attempt, whatever the player's lives: the game decides who may play. */
  async function openLevel(request: FastifyRequest<{ Querystring: OfLevel }>) {
    const { query, bearer } = request
    const { id_level } = query
    if (!book.findLevel(id_level)) throw new Refusal('unknown_level', 404)
    await players.change(bearer, undefined, ({ attempts }) => ({
      changes: { attempts: [...others(attempts, id_level), id_level].join(' ') },
      data: {},
    }))
    return book.questions(id_level, languageOf(query), hostOf(request, settings.publicUrl))
  }

  type FilmReport = OfLevel & { status_level: LevelOutcome } & Record<string, unknown>
  app.post<{ Querystring: FilmReport }>(
    '/end_level/',
    {
      schema: query(
        report,
        {
          ...reportExtras,
          count_ads: whole(0, 10_000),
          count_null_ads: whole(0, 10_000),
          image_lose: address,
          image_lose2: address,
          image_lose3: address,
        },
        { '^q\\d{1,3}_image$': address, '^q\\d{1,3}_status$': oneOf('true', 'false') },
      ),
    },
    request => {
      const verdicts = Object.keys(request.query).filter(name => name.endsWith('_status'))
      return endLevel(request, verdicts.filter(name => request.query[name] === 'false').length)
    },
  )

  app.post<{ Querystring: ActorsLevelEndReport }>(
    '/end_level_actor/',
    { schema: query(report, { ...reportExtras, lose1: questionId, lose2: questionId, lose3: questionId }) },
    request => {
      const { lose1, lose2, lose3 } = request.query
      return endLevel(request, [lose1, lose2, lose3].filter(Boolean).length)
    },
  )

  async function endLevel(
    request: FastifyRequest<{ Querystring: { id_level: number; status_level: LevelOutcome } }>,
    wrongAnswers: number,
  ) {
    const { id_level, status_level } = request.query
    const level = book.findLevel(id_level)
    if (!level) throw new Refusal('unknown_level', 404)
    const { type, number } = level
    const progress = `${type}_stars` as const

    const end: Rule = (player, now) => {
      const open = player.attempts.split(' ').includes(String(id_level))
      const attempts = others(player.attempts, id_level).join(' ')
      if (status_level === 'won') {
        const starsCount = starsFor(type, number, wrongAnswers)
        return {
          changes: { attempts, [progress]: withStars(player[progress], number, starsCount) },
          data: { starsCount } satisfies LevelStars,
        }
      }
      // Only the first report of an attempt costs a life.
      return {
        changes: { attempts, ...(open && takeLife(player, now)) },
        data: { starsCount: 0 } satisfies LevelStars,
      }
    }
    return players.change(request.bearer, requestName(request), end)
  }
}

const others = (attempts: string, level: number) =>
  attempts.split(' ').filter(id => id && id !== String(level))
