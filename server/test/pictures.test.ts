import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import { cardGamePersons } from '../../src/core/cinema/partners/cardGamePersons.ts'
import type { ActorQuestion, ActorsLevelList, LevelList, QuizQuestion } from '../../src/core/protocol.ts'
import { phone, startBackEnd } from './backEnd.ts'

const backEnd = await startBackEnd({ actorsQuiz: true })
after(() => backEnd.stop())

test('every picture that the game asks for is there', async () => {
  const player = phone(backEnd.url, 'spectator')
  await player.register()
  const wanted = new Set<string>()

  for (const type of ['movie', 'tv', 'mult']) {
    for (const { id } of (await player.get<LevelList>('levels/', { type })).levels) {
      for (const { screen_shot, screen_shot_thumb, true_answ } of await player.post<QuizQuestion[]>(
        'levels/',
        {
          id_level: id,
        },
      )) {
        for (const picture of [screen_shot, screen_shot_thumb, true_answ.poster]) wanted.add(picture)
      }
    }
  }
  const { levels } = await player.get<ActorsLevelList>('levels_actors/', { type: 'movie' })
  for (const { id } of levels) {
    const questions = await player.get<ActorQuestion[]>('one_levels_actors/', { id_level: id })
    for (const { image } of questions.flatMap(({ answers }) => answers)) wanted.add(image)
  }
  assert.ok(wanted.size >= 3 * 360 + 30)

  // Partners in their roles, from the second game level on.
  for (const { id, maxLevel } of cardGamePersons({ withPremium: true, allAvailable: true })) {
    for (let level = 2; level <= maxLevel; level++)
      wanted.add(`${backEnd.url}/uploads/persons/${id}-${level}.png`)
  }
  const story = { 1: '123456789', 2: '123', 3: '12346', 4: '123456', 5: '12345' }
  for (const [part, pictures] of Object.entries(story)) {
    for (const picture of pictures) wanted.add(`${backEnd.url}/uploads/storyline/${part}-${picture}.jpg`)
  }

  const missing: string[] = []
  for (const address of wanted) {
    const { status, headers } = await fetch(address, { method: 'HEAD' })
    if (status !== 200 || !headers.get('content-type')?.startsWith('image/')) missing.push(address)
  }
  assert.deepEqual(missing, [])
})
