import './testing/fakePlatform'

import { asQuestion, i18n, setI18Global, t } from './language'
import { mockKept } from './testing/fakePlatform'

test.each([
  ['ru', 'ru', 'ru'],
  ['uk', 'ru', 'ru'],
  ['id', 'id', 'idid'],
  ['fr', 'en', 'en'],
  ['RU', 'en', 'en'],
  ['constructor', 'en', 'en'],
  [undefined, 'en', 'en'],
])('the code %s puts %s in force, which the server calls %s', async (code, locale, serverCode) => {
  await setI18Global(code)
  expect([i18n.locale, mockKept.get('locale'), t('lang')]).toEqual([locale, locale, serverCode])
})

test.each([
  ['en', 'Collect prizes and quit?'],
  ['es', '¿Recoger premios y salir?'],
])('asks in %s: %s', async (code, question) => {
  await setI18Global(code)
  expect(asQuestion(t('getRewardAndExit'))).toBe(question)
})
