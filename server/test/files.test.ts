import assert from 'node:assert/strict'
import { mkdirSync, mkdtempSync, readdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { after, test } from 'node:test'
import sharp from 'sharp'
import type {
  ActorQuestion,
  ActorsLevelList,
  CinemaPicture,
  LevelList,
  LevelStars,
  QuizQuestion,
} from '../../src/core/protocol.ts'
import { phone, startBackEnd } from './backEnd.ts'

const folder = mkdtempSync(join(tmpdir(), 'nortavel-files-'))
const write = (path: string, content: string | Buffer) => {
  mkdirSync(join(folder, path, '..'), { recursive: true })
  writeFileSync(join(folder, path), content)
}
write('web/index.html', '<title>Nortavel</title>')
write('web/_expo/entry-0123456789abcdef0123456789abcdef.js', 'play()')
write('config.json', '{"play_button_style": 3, "nested": {"a": [1]}}')
for (let actor = 901; actor <= 930; actor++) write(`uploads/quiz/${actor}.jpg`, 'portrait')
const pixel = (background: string) =>
  sharp({ create: { width: 2, height: 1, channels: 4, background } }).png()
write('images/10-1.png', await pixel('#ff0000').toBuffer())
write(
  'images/11-2.png',
  // Covers the right half alone.
  await pixel('#00000000')
    .composite([{ input: await pixel('#0000ff').resize(1, 1).toBuffer(), left: 1, top: 0 }])
    .toBuffer(),
)

const backEnd = await startBackEnd({
  actorsQuiz: true,
  remoteConfig: join(folder, 'config.json'),
  uploadsDir: join(folder, 'uploads'),
  imagesDir: join(folder, 'images'),
  webDir: join(folder, 'web'),
})
after(async () => {
  await backEnd.stop()
  rmSync(folder, { recursive: true })
})
const player = phone(backEnd.url, 'player')
await player.register()

test('serves the game: the page fresh, what has a digest in its name for ever', async () => {
  for (const [path, status, cache] of [
    ['/', 200, 'no-cache'],
    ['/some/screen', 200, 'no-cache'],
    ['/_expo/entry-0123456789abcdef0123456789abcdef.js', 200, 'public, max-age=31536000, immutable'],
    ['/_expo/entry-gone.js', 404, null],
    ['/uploads/quiz/901.jpg', 200, 'public, max-age=3600'],
    ['/crm/uploads/quiz/901.jpg', 200, 'public, max-age=3600'],
    ['/uploads/quiz/1.jpg', 404, null],
    ['/uploads/..%2fconfig.json', 403, null],
  ] as const) {
    const response = await fetch(backEnd.url + path, { headers: { Accept: 'text/html,*/*' } })
    assert.deepEqual([path, response.status, response.headers.get('cache-control')], [path, status, cache])
  }
})

test('while pictures are being drawn, a level shows them and the player waits for them', async () => {
  const uploadsDir = join(folder, 'new/uploads')
  const titanic = 'uploads/quiz/101.jpg'
  const server = await startBackEnd({
    uploadsDir,
    workshop: { coming: () => [titanic], finish: async file => write(`new/${file}`, 'just drawn') },
  })
  const newcomer = phone(server.url, 'newcomer')
  await newcomer.register()
  const questions = await newcomer.post<QuizQuestion[]>('levels/', { id_level: 1001 })
  assert.deepEqual(
    [...new Set(questions.map(({ screen_shot }) => screen_shot))],
    [`${server.url}/${titanic}`],
  )
  assert.equal(await (await fetch(`${server.url}/${titanic}?again=1`)).text(), 'just drawn')
  await server.stop()
})

test('gives the remote configuration as it is now, and as it was while the file is broken', async () => {
  const read = async () => (await fetch(`${backEnd.url}/remote-config`)).json()
  assert.deepEqual(await read(), { play_button_style: '3', nested: '{"a":[1]}' })
  write('config.json', '{"play_button_style": 2}')
  assert.deepEqual(await read(), { play_button_style: '2' })
  write('config.json', '{"play_button_style": ')
  assert.deepEqual(await read(), { play_button_style: '2' })
})

test('composes a building from its layers, from the bottom up', async () => {
  const compose = (string_cinema: string) => player.ask('POST', 'create_cinema', { string_cinema })
  const { url } = await player.post<CinemaPicture>('create_cinema', { string_cinema: '10-1,         11-2' })
  const image = sharp(Buffer.from(await (await fetch(url)).arrayBuffer())).removeAlpha()
  assert.deepEqual([...(await image.raw().toBuffer())], [255, 0, 0, 0, 0, 255])
  for (const text of ['10-1, 12-1', '10-1, 10-2', '10-1;', '']) {
    assert.deepEqual(await compose(text), { status: 400, body: { alias: 'unknown_layer' } })
  }

  // One picture for each set of layers, in whatever order they come.
  const again = await player.post<CinemaPicture>('create_cinema', { string_cinema: '11-2, 10-1' })
  assert.equal(again.url, url)
  // Another server may be asked for it, but not for a building that no player had made.
  rmSync(join(backEnd.place.dataDir, 'cinemas'), { recursive: true })
  assert.equal((await fetch(url)).status, 200)
  assert.equal((await fetch(`${backEnd.url}/uploads/cinemas/10-1.png`)).status, 404)
})

test('keeps the buildings that were wanted last, and makes an older one again', async () => {
  const cinemas = join(backEnd.place.dataDir, 'cinemas')
  const build = (string_cinema: string) => player.post<CinemaPicture>('create_cinema', { string_cinema })
  const [{ url: old }, { url: popular }] = [await build('10-1'), await build('10-1, 11-2')]
  for (let other = 1; other <= 600; other++) writeFileSync(join(cinemas, `${other}.png`), '')
  for (const name of readdirSync(cinemas)) utimesSync(join(cinemas, name), name === '10-1.png' ? 1 : 2, 2)
  assert.equal((await fetch(popular)).status, 200)

  await build('11-2')
  const kept = readdirSync(cinemas)
  assert.deepEqual(
    [kept.length, ...['10-1.png', '10-1_11-2.png', '11-2.png'].map(name => kept.includes(name))],
    [500, false, true, true],
  )
  assert.equal((await fetch(old)).status, 200)
})

test('the pages of films and of the promotion lead back into the game; the way there leads nowhere else', async () => {
  const page = await fetch(`${backEnd.url}/ru/movie/101/fromNortavel`, {
    headers: { 'Accept-Language': 'ru-RU,en' },
  })
  assert.match(await page.text(), /<h1>Титаник<\/h1>.+fromOrvika=101/s)
  const open = async (link: string) => {
    const query = new URLSearchParams({ link })
    return (await fetch(`${backEnd.url}/open/?${query}`, { redirect: 'manual' })).headers.get('location')
  }
  assert.equal(
    await open('https://films.example/ru/tv-show/501/fromNortavel'),
    '/ru/tv-show/501/fromNortavel',
  )
  assert.equal(await open('https://films.example//evil.example'), '/')

  const promotion = await fetch(`${backEnd.url}/open/?link=https://films.example/?fortuneWheel=main`)
  assert.match(await promotion.text(), /"\/ru\/movie\/\d+\/fromNortavel".+"nortavel:\/\//s)
})

test('asks who is who where the actors quiz is on, with the progress of the film levels', async () => {
  const { levels } = await player.get<ActorsLevelList>('levels_actors/', { type: 'movie' })
  assert.equal(levels.length, (await player.get<LevelList>('levels/', { type: 'movie' })).levels.length)
  for (const { id } of levels) {
    const questions = await player.get<ActorQuestion[]>('one_levels_actors/', { id_level: id })
    assert.equal(new Set(questions.map(({ title }) => title)).size, 10)
    for (const { title, answers, true_answ } of questions) {
      assert.equal(title.split('\n').length, 3)
      assert.equal(new Set(answers.map(({ image }) => image)).size, 2)
      assert.ok(answers.some(answer => answer.id === true_answ.id))
    }
  }
  const report = { id_level: levels[3].id, time_lost: 30, lose1: 400401, hint1: '', hint2: '', hint3: '' }
  const end = await player.post<LevelStars>('end_level_actor/', { ...report, status_level: 'won' })
  assert.deepEqual(end, { starsCount: 2 })
  const films = (await player.get<LevelList>('levels/', { type: 'movie' })).levels
  assert.deepEqual([films[3].status, films[3].starsCount], ['won', 2])
})
