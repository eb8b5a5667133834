import type { FastifyInstance } from 'fastify'
import type { CinemaPicture } from '../../src/core/protocol.ts'
import { readLayers } from '../cinemaPictures.ts'
import { Refusal } from '../Refusal.ts'
import type { Services } from '../services.ts'
import { hostOf, query, text, whole } from './input.ts'

const PROGRESS = [1, 2, 3].flatMap(cinema =>
  ['lvl', 'kassa', 'popcorn'].map(part => `cinema_${cinema}_${part}`),
)

export function cinemaRoutes(app: FastifyInstance, { settings, players, book, buildings }: Services) {
  app.post<{ Querystring: { string_cinema: string } }>(
    '/create_cinema',
    { schema: query({ string_cinema: text(1000) }) },
    async request => {
      const layers = readLayers(request.query.string_cinema)
      if (!layers) throw new Refusal('unknown_layer')
      const host = hostOf(request, settings.publicUrl)
      await buildings.make(layers)
      const url = `${host}/uploads/cinemas/${buildings.publicName(layers)}`
      return { data: { url } satisfies CinemaPicture }
    },
  )

  app.get('/get_afisha', { schema: query() }, async request => ({
    data: book.posters(hostOf(request, settings.publicUrl), Date.now()),
  }))

  app.get<{ Querystring: Record<string, unknown> }>(
    '/insert_users_cinemas',
    { schema: query({}, Object.fromEntries(PROGRESS.map(name => [name, whole(0, 1_000_000)]))) },
    async ({ query, bearer }) => {
      await players.describe(bearer, 'cinemas', Object.fromEntries(PROGRESS.map(name => [name, query[name]])))
      return { data: {} }
    },
  )
}

/** Any of several servers can be asked for a building that another one composed. */
export function buildingRoutes(app: FastifyInstance, { buildings }: Services) {
  app.get<{ Params: { '*': string } }>('/uploads/cinemas/*', async ({ params }, reply) => {
    const layers = buildings.layersOf(params['*'])
    if (!layers) throw new Refusal('not_found', 404)
    return reply.sendFile(await buildings.make(layers), buildings.folder)
  })
}
