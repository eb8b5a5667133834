import type { FastifyInstance } from 'fastify'
import type { Services } from '../app.ts'
import { hostOf, query, whole } from './input.ts'

const PROGRESS = [1, 2, 3].flatMap(cinema =>
  ['lvl', 'kassa', 'popcorn'].map(part => `cinema_${cinema}_${part}`),
)

export function cinemaRoutes(app: FastifyInstance, { settings, players, book }: Services) {
  app.get('/get_afisha', { schema: query() }, async request => ({
    data: book.posters(hostOf(request, settings.publicUrl), Date.now()),
  }))

  app.get<{ Querystring: Record<string, unknown> }>(
    '/insert_users_cinemas',
    { schema: query({}, Object.fromEntries(PROGRESS.map(name => [name, whole(0, 1000)]))) },
    async ({ query, bearer }) => {
      await players.saveCinemas(bearer, Object.fromEntries(PROGRESS.map(name => [name, query[name]])))
      return { data: {} }
    },
  )
}
