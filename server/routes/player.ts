import type { FastifyInstance } from 'fastify'
import { LIFE_OFFERS, MAX_LIVES } from '../../src/core/agreedRules.ts'
import type { AgeBand, CoinBalance, LivesAndCoins, Sex, UserProfile } from '../../src/core/protocol.ts'
import { withLives } from '../player/lives.ts'
import type { Player, Rule } from '../player/playerStore.ts'
import { Refusal } from '../Refusal.ts'
import type { Services } from '../services.ts'
import { cinemaType, type Lang, languageOf, oneOf, query, requestName, whole } from './input.ts'

/** More than anybody wins, and less than the database's column holds. */
const MOST_COINS = 1_000_000_000

export function playerRoutes(app: FastifyInstance, { players, book }: Services) {
  app.get('/user/', { schema: query() }, async ({ bearer }) => ({
    data: profile(await players.read(bearer)),
  }))

  app.post<{ Querystring: { sex: Sex; age: string } }>(
    '/user/',
    // A plus that was not encoded arrives as a blank.
    {
      schema: query({
        sex: oneOf('female', 'male'),
        age: oneOf('young', 'old', 'very_old', 'very_old+', 'very_old '),
      }),
    },
    ({ query, bearer }) => {
      const answers = { sex: query.sex, age: query.age.replace(' ', '+') as AgeBand }
      return players.change(bearer, undefined, player => ({
        changes: answers,
        data: profile({ ...player, ...answers }),
      }))
    },
  )

  app.get<{ Querystring: Lang }>(
    '/favorite_list/',
    { schema: query({ type: cinemaType }) },
    async ({ query }) => ({
      data: book.genres(languageOf(query)),
    }),
  )

  app.get('/swap/', { schema: query() }, request =>
    players.change(request.bearer, requestName(request), buyLives(LIFE_OFFERS.one)),
  )

  app.get<{ Querystring: { add_lifes: number; price: number } }>(
    '/swap_custom',
    { schema: query({ add_lifes: whole(1, MAX_LIVES), price: whole(0, MOST_COINS) }) },
    async request => {
      const { add_lifes, price } = request.query
      const offer = [LIFE_OFFERS.five, LIFE_OFFERS.free].find(
        offer => offer.lives === add_lifes && offer.price === price,
      )
      if (!offer) throw new Refusal('unknown_offer')
      return players.change(request.bearer, requestName(request), buyLives(offer))
    },
  )

  app.post<{ Querystring: { count_coins: number } }>(
    '/add_coins/',
    { schema: query({ count_coins: whole(0, 10_000) }) },
    request => {
      const addCoins: Rule = ({ coins }) => balance(Math.min(MOST_COINS, coins + request.query.count_coins))
      return players.change(request.bearer, requestName(request), addCoins)
    },
  )

  app.post<{ Querystring: { count_coins: number } }>(
    '/remove_coins/',
    { schema: query({ count_coins: whole(0, MOST_COINS) }) },
    request => {
      const removeCoins: Rule = player => balance(payFrom(player, request.query.count_coins))
      return players.change(request.bearer, requestName(request), removeCoins)
    },
  )
}

/** All or nothing: nobody pays for lives that don't fit. */
function buyLives({ lives, price }: { lives: number; price: number }): Rule {
  return player => {
    if (player.lifes + lives > MAX_LIVES) throw new Refusal('max_lifes')
    const coins = payFrom(player, price)
    const bought = withLives(player.lifes + lives, player.lifes_since)
    return { changes: { coins, ...bought }, data: { lifes: bought.lifes, coins } satisfies LivesAndCoins }
  }
}

function payFrom({ coins }: Player, price: number) {
  if (coins < price) throw new Refusal('not_enough_coins')
  return coins - price
}

const balance = (coins: number) => ({ changes: { coins }, data: { coin: coins } satisfies CoinBalance })

const profile = ({ lifes, coins, sex, age }: Player): UserProfile => ({
  lifes,
  coins,
  add_cat: false,
  add_age: age !== null,
  sex,
  age,
})
