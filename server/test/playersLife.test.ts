import assert from 'node:assert/strict'
import { after, describe, test } from 'node:test'
import { setTimeout as sleep } from 'node:timers/promises'
import type {
  CinemaType,
  CoinBalance,
  GenreRecord,
  LevelList,
  LevelStars,
  LivesAndCoins,
  PosterRecord,
  QuizQuestion,
  UserProfile,
  Visit,
} from '../../src/core/protocol.ts'
import { phone, startBackEnd } from './backEnd.ts'

const backEnd = await startBackEnd({ accessTokenSeconds: 2 })
after(() => backEnd.stop())

/** Signs the device in and gives its player. */
async function signIn(device: ReturnType<typeof phone>, account: string) {
  const headers = { 'Content-Type': 'application/json' }
  const body = JSON.stringify({ account })
  const response = await fetch(`${backEnd.url}/dev/social-login`, { method: 'POST', headers, body })
  const { token } = (await response.json()) as { token: string }
  device.tokens = await device.get('facebook/', { fb_token: token })
  return (await device.post<Visit>('visit')).id_user
}

test('two accounts that sign in on one phone keep a player each', async () => {
  const [shared, other] = [phone(backEnd.url, 'shared'), phone(backEnd.url, 'other')]
  await shared.register()
  const ann = await signIn(shared, 'Ann')
  // Signing out is a new registration of the device.
  await shared.register()
  const ben = await signIn(shared, 'Ben')
  await shared.post('add_coins/', { count_coins: 7 })
  assert.notEqual(ben, ann)

  await other.register()
  assert.equal(await signIn(other, 'Ann'), ann)
  assert.equal((await other.get<UserProfile>('user/')).coins, 100)
  await other.register()
  assert.equal(await signIn(other, 'Ben'), ben)
  assert.equal((await other.get<UserProfile>('user/')).coins, 107)
})

test('an account takes over the levels won on a phone before the player signs in, but none of another account', async () => {
  const winLevels = async (device: ReturnType<typeof phone>, numbers: number[], q1_status: boolean) => {
    const { levels } = await device.get<LevelList>('levels/', { type: 'tv' })
    for (const number of numbers)
      await device.post('end_level/', { id_level: levels[number - 1].id, status_level: 'won', q1_status })
  }
  const starsOf = async (device: ReturnType<typeof phone>) =>
    (await device.get<LevelList>('levels/', { type: 'tv' })).levels.slice(0, 4).map(level => level.starsCount)
  const [older, newer, others] = ['older', 'newer', 'others'].map(udid => phone(backEnd.url, udid))
  await older.register()
  await signIn(older, 'Cleo')
  await winLevels(older, [1, 2], true)

  await newer.register()
  await winLevels(newer, [2, 3], false)
  await signIn(newer, 'Cleo')
  assert.deepEqual(await starsOf(older), [3, 3, 2, 0])

  await others.register()
  await signIn(others, 'Dan')
  await winLevels(others, [4], true)
  await others.register()
  await signIn(others, 'Cleo')
  assert.deepEqual(await starsOf(others), [3, 3, 2, 0])
})

for (const twice of [false, true]) {
  describe(twice ? 'a life in which every request is sent twice' : 'a life', () => {
    const udid = `phone ${twice}`
    const player = phone(backEnd.url, udid, { twice })

    const list = (type: CinemaType, lang = 'en') => player.get<LevelList>('levels/', { type, lang })
    const level = async (type: CinemaType, number: number) => (await list(type)).levels[number - 1]

    /** Plays a level to its end with so many wrong answers. */
    async function play(type: CinemaType, number: number, outcome: 'won' | 'lose', wrong = 0) {
      const { id } = await level(type, number)
      const questions = await player.post<QuizQuestion[]>('levels/', { id_level: id })
      const answers = questions.flatMap(({ number, screen_shot }) => [
        [`q${number}_image`, screen_shot],
        [`q${number}_status`, String(number > wrong)],
      ])
      const report = { id_level: id, time_lost: 40, status_level: outcome, count_ads: 0, count_null_ads: 0 }
      const hints = { hint1: questions[0].id, hint2: '', hint3: '' }
      return player.post<LevelStars>('end_level/', { ...report, ...hints, ...Object.fromEntries(answers) })
    }

    test('begins with 100 coins, five lives and everything open', async () => {
      await player.register()
      assert.ok((await player.post<Visit>('visit', { time_zone: 180 })).id_user >= 1)
      await player.post('device', {
        model: 'Phone',
        os_version: '18',
        type: 'ios',
        lang: 'idid',
        push_token: 'p',
      })
      await player.get('insert_users_cinemas', { cinema_1_lvl: 1, cinema_1_kassa: 1, cinema_1_popcorn: 1 })
      assert.deepEqual(await player.get('user/'), {
        lifes: 5,
        coins: 100,
        add_cat: false,
        add_age: false,
        sex: null,
        age: null,
      } satisfies UserProfile)

      for (const [type, least] of [
        ['movie', 31],
        ['tv', 7],
        ['mult', 7],
      ] as const) {
        const { levels, user } = await list(type)
        assert.ok(levels.length >= least)
        assert.deepEqual(
          levels.map(({ number, status, starsCount, type }) => [number, status, starsCount, type]),
          levels.map((_, index) => [index + 1, 'open', 0, type]),
        )
        assert.ok(levels.every(({ genres }) => genres?.or?.length))
        assert.deepEqual(user, { lifes: { count: 5, max_count: 5, seconds_to_renew: 0 }, coins: 100 })
      }
      assert.deepEqual(await player.get('levels_actors/', { type: 'movie' }), { levels: [] })
      assert.ok((await player.get<PosterRecord[]>('get_afisha')).length >= 3)
    })

    test('asks ten questions with four answers, in the language of the request', async () => {
      const { id } = await level('movie', 1)
      const english = await player.post<QuizQuestion[]>('levels/', { id_level: id })
      const russian = await player.post<QuizQuestion[]>('levels/', { id_level: id, lang: 'ru' })
      assert.deepEqual(
        english.map(question => question.number),
        [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
      )
      const ids = new Set(english.flatMap(({ answers }) => answers.map(answer => answer.id)))
      assert.equal(ids.size, 40)
      for (const { answers, true_answ, screen_shot } of english) {
        assert.equal(new Set(answers.map(answer => answer.title)).size, 4)
        assert.ok(answers.some(({ id, title }) => id === true_answ.id && title === true_answ.title))
        assert.ok(screen_shot.startsWith(`${backEnd.url}/uploads/quiz/`))
      }
      assert.ok(russian.some(({ true_answ }) => /[а-я]/.test(true_answ.title)))
    })

    test('keeps the best stars of won levels; errors do not count in the training', async () => {
      assert.deepEqual(await play('movie', 1, 'won', 2), { starsCount: 3 })
      assert.deepEqual(await play('tv', 1, 'won', 1), { starsCount: 2 })
      assert.deepEqual(await play('tv', 1, 'won', 2), { starsCount: 1 })
      const { status, starsCount } = await level('tv', 1)
      assert.deepEqual([status, starsCount, (await level('tv', 2)).status], ['won', 2, 'open'])
    })

    test('a lost level stays open and costs one life, however often it is reported', async () => {
      await play('mult', 1, 'lose', 3)
      const { id, status } = await level('mult', 1)
      await player.post('end_level/', { id_level: id, status_level: 'lose', time_lost: 12 })
      const { lifes } = (await list('mult')).user
      assert.deepEqual([status, lifes.count], ['open', 4])
      assert.ok(lifes.seconds_to_renew > 1700 && lifes.seconds_to_renew <= 1800)
    })

    test('pays for hints and lives, and is refused what it cannot have', async () => {
      const balance = (path: string, count_coins: number) => player.post<CoinBalance>(path, { count_coins })
      assert.deepEqual(await balance('remove_coins/', 15), { coin: 85 })
      assert.deepEqual(await balance('remove_coins/', 5), { coin: 80 })
      assert.deepEqual(await balance('remove_coins/', 5), { coin: 75 })
      assert.deepEqual(await balance('add_coins/', 20), { coin: 95 })
      assert.deepEqual(await player.get('swap/'), { lifes: 5, coins: 85 } satisfies LivesAndCoins)

      const refused = async (path: string, query = {}) => {
        const { status, body } = await player.ask('GET', path, query)
        return [status, body]
      }
      assert.deepEqual(await refused('swap/'), [400, { alias: 'max_lifes' }])
      await play('tv', 2, 'lose')
      assert.deepEqual(await refused('swap_custom', { add_lifes: 5, price: 40 }), [
        400,
        { alias: 'max_lifes' },
      ])
      assert.deepEqual(await refused('swap_custom', { add_lifes: 1, price: 1 }), [
        400,
        { alias: 'unknown_offer' },
      ])
      assert.deepEqual(await player.get('swap_custom', { add_lifes: 1, price: 0 }), { lifes: 5, coins: 85 })

      for (let level = 2; level < 7; level++) await play('mult', level, 'lose')
      assert.deepEqual(await player.get('swap_custom', { add_lifes: 5, price: 40 }), { lifes: 5, coins: 45 })
      await balance('remove_coins/', 40)
      await play('mult', 2, 'lose')
      assert.deepEqual(await refused('swap/'), [400, { alias: 'not_enough_coins' }])
      const dear = await player.ask('POST', 'remove_coins/', { count_coins: 6 })
      assert.deepEqual(dear, { status: 400, body: { alias: 'not_enough_coins' } })
      const { lifes, coins } = await player.get<UserProfile>('user/')
      assert.deepEqual([lifes, coins], [4, 5])
    })

    test('answers the questionnaire and reports what it does', async () => {
      const profile = await player.post<UserProfile>('user/', { sex: 'female', age: 'very_old ' })
      assert.deepEqual([profile.sex, profile.age, profile.add_age], ['female', 'very_old+', true])
      assert.equal((await player.get<GenreRecord[]>('favorite_list/', { type: 'movie' })).length, 30)

      await player.post('support/', { text: 'Ещё! '.repeat(2000), name: 'Ada', email: 'ada@example.com' })
      await player.post('support/', { text: 'More', rating: 5 })
      await player.post('user_events/', { type: 'play' })
      await player.post('ads_int/', { reward_item: 'booster', id_level: 3 })
      await player.post('builds/', { duration: 3600 })
      for (const path of ['reviews/', 'builds_stop/', 'circle']) await player.post(path)
      await player.post('push_open/', {}, { message_token: 'abc' })
      const run = { name_girl: 'Emma', type_start: '', start_order_id: '', level_end: 4, count_busted: 1 }
      const busteds = [{ num_level: 4, type_exit: 'coins' }]
      await player.post('girls_end', {}, { ...run, finish: 'save', busteds, game_type: 'popup' })
      const photo = { name_girl: 'Emma', type_open: 'circle', num_photo: 2, part_photo: 4 }
      await player.post('girls_photos', {}, photo)
      await player.get('chek_connect/')
    })

    test('outlives its access token', async () => {
      const old = player.tokens?.token
      await sleep(2100)
      await player.get('user/')
      assert.notEqual(player.tokens?.token, old)
    })

    test('starts anew on request, as the same player', async () => {
      const { id_user } = await player.post<Visit>('visit')
      await player.get('clear_progress')
      await player.register()
      assert.equal((await player.post<Visit>('visit')).id_user, id_user)
      const { lifes, coins, add_age } = await player.get<UserProfile>('user/')
      assert.deepEqual([lifes, coins, add_age, (await level('movie', 1)).status], [5, 100, false, 'open'])
    })

    test('signs in with a social account, whose player comes back on another phone', async () => {
      const own = await signIn(player, udid)
      const other = phone(backEnd.url, `second ${udid}`, { twice })
      await other.register()
      const { id_user } = await other.post<Visit>('visit')
      assert.notEqual(id_user, own)
      assert.equal(await signIn(other, udid), own)
      await other.register()
      assert.equal((await other.post<Visit>('visit')).id_user, id_user)
    })
  })
}
